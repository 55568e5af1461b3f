import {
  type CareArea,
  type CareMode,
  groupBy,
  MS_PER_DAY,
  onceEach,
  PLAN_BUNDLE_MAX_ALTERNATIVES,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  type BlockAlternative,
  CARE_PROGRAMS,
  type CareEntry,
  type CareStage,
  careGentleBlocks,
  careStage,
  estimateBlockSeconds,
  isNextCareGentle,
  lightestLoadKg,
  loadToKg,
  type PlanBlock,
  performedSets,
  type SessionPlan,
  seatedDrills,
  takesExternalLoad,
} from '@velmo/training-engine';
import { loadAtHand } from './lifting/loads-at-hand';
import { bodyKgOf } from './lifting/too-heavy';
import { mobilityBlocks } from './light/drill-sessions';
import { plainBlock } from './plain-block';
import type { PlanningRequest } from './planning-request';
import { secondsOf, sessionPlan, withBlocks } from './session-plan';
import { hurtsToday, type Today, todayNow } from './today';
import { repsAskedOf } from './usual-pace';

type Drill = {
  readonly entry: CareEntry;
  readonly area: CareArea;
  readonly stage: CareStage;
  readonly block: PlanBlock;
};

const SHORTEST_MINUTES = 10;
const REST_SECONDS = 30;
const TARGET_RIR = 4;
const PRIMERS = 2;
/** The order of a care session, whatever areas its drills are for. */
const PARTS: readonly CareEntry['part'][] = ['warmup', 'main', 'cooldown', 'walk'];

/**
 * The drills of the stages that the user has come to; null while care mode is off. After a session that was too much, or
 * where something hurts today, one set of each is enough.
 */
export function careSession(today: Today): SessionPlan | null {
  const plan = wholeSession(today);
  return plan && needsGentleCare(today) ? withBlocks(plan, careGentleBlocks(plan.blocks)) : plan;
}

export function needsGentleCare(today: Today): boolean {
  const { careCheckIns, events } = today.request;
  return hurtsToday(today) || isNextCareGentle({ careCheckIns, sets: events });
}

/**
 * What may take the place of each drill that hurts: another form of it, or else the drills whose turn it isn't yet. A phone
 * shows them until its next plan comes.
 */
export function careAlternatives({ blocks }: SessionPlan, today: Today): BlockAlternative[][] {
  const care = activeCareMode(today.profile);
  const drills = care ? drillsOf(care, today, 'CARE_DRILL') : [];
  const isOpen = ({ exerciseId }: PlanBlock) => !blocks.some((block) => block.exerciseId === exerciseId);
  const isGentle = needsGentleCare(today);
  return blocks.map(({ exerciseId }) => {
    const drill = drills.find(({ block }) => block.exerciseId === exerciseId);
    if (!drill || drill.entry.part === 'walk') return [];
    const { entry, area, stage } = drill;
    const forms = [entry.id, ...(entry.alt ?? [])]
      .flatMap((id) => exerciseById(id) ?? [])
      .filter((exercise) => today.allows(exercise))
      .map((exercise) => careBlock(entry, exercise, today, { area, stage, code: 'CARE_DRILL' }));
    const others = drills.filter((each) => each.entry.part === entry.part).map(({ block }) => block);
    return [...forms, ...others]
      .filter(isOpen)
      .filter((block, place, all) => all.findIndex((each) => each.exerciseId === block.exerciseId) === place)
      .slice(0, PLAN_BUNDLE_MAX_ALTERNATIVES)
      .map((block) => ({
        exerciseId: block.exerciseId,
        kind: 'variation',
        block: isGentle ? (careGentleBlocks([block])[0] ?? block) : block,
      }));
  });
}

/** The same for a phone that gets no plans. */
export const careAlternativesNow = (plan: SessionPlan, request: PlanningRequest): BlockAlternative[][] =>
  careAlternatives(plan, todayNow(request));

function wholeSession(today: Today): SessionPlan | null {
  const care = activeCareMode(today.profile);
  if (!care) return null;
  const minutes = Math.max(SHORTEST_MINUTES, care.sessionMinutes);
  const drills = drillsOf(care, today, 'CARE_DRILL').filter(({ block }) => !isTooSoon(block, today));
  const chosen = fitting(drills, minutes, turnOf(today));
  if (chosen.length === 0) return null;
  const inOrder = PARTS.flatMap((part) => drills.filter(({ entry }) => entry.part === part));
  const blocks = inOrder.flatMap(({ entry }) => chosen.find((drill) => drill.entry === entry)?.block ?? []);
  const spareSeconds = minutes * 60 - secondsOf(blocks);
  // Limits can leave a single drill of a program; the rest of the body still wants to be moved.
  const isShort = chosen.length < FEWEST_DRILLS && spareSeconds > MOST_SPARE * minutes * 60;
  const more = isShort ? mobilityBlocks(today, spareSeconds, undefined) : [];
  return sessionPlan(today, {
    focus: 'care',
    title: { ar: 'جلسة عناية', en: 'Care session' },
    blocks: [
      ...blocks,
      ...more.filter(({ exerciseId }) => !blocks.some((own) => own.exerciseId === exerciseId)),
    ],
    minutes,
  });
}

const DAYS_TO_REST = 1.3;

/** What is done with a weight wants a day between, as all lifting does. */
function isTooSoon({ exerciseId }: PlanBlock, { log, now }: Today): boolean {
  const exercise = exerciseById(exerciseId);
  const sinceMs = Date.parse(now) - DAYS_TO_REST * MS_PER_DAY;
  return (
    exercise !== undefined &&
    takesExternalLoad(exercise) &&
    log.some((set) => set.exerciseId === exerciseId && Date.parse(set.occurredAtUtc) >= sinceMs)
  );
}

/** Two short drills that prepare the areas for lifting. */
export function carePrimers(today: Today): PlanBlock[] {
  const care = activeCareMode(today.profile);
  if (!care) return [];
  return drillsOf(care, today, 'CARE_PRIMER')
    .filter(({ entry }) => entry.primer)
    .slice(0, PRIMERS)
    .map(({ block, entry }) => {
      const primer: PlanBlock = { ...block, sets: 1, role: 'warmup' };
      const exercise = exerciseById(block.exerciseId);
      return exercise
        ? { ...primer, estimatedSeconds: estimateBlockSeconds(doseOf(entry, 1), exercise) }
        : primer;
    });
}

/** The log but for sessions of care drills alone: to do them isn't to train a part of the split. */
export function withoutCareSessions(log: readonly SetEvent[], profile: TrainingProfile): readonly SetEvent[] {
  const drills = careDrillIds(profile);
  if (drills.size === 0) return log;
  const lifting = new Set(
    log
      .filter(({ exerciseId }) => !drills.has(exerciseId) && !exerciseById(exerciseId)?.sessionRole)
      .map(({ sessionId }) => sessionId),
  );
  return log.filter(({ sessionId }) => lifting.has(sessionId));
}

/** All that the programs of the user's areas may ask for. */
function careDrillIds(profile: TrainingProfile): ReadonlySet<string> {
  const areas = activeCareMode(profile)?.areas ?? [];
  const entries = areas.flatMap((area) =>
    Object.values(CARE_PROGRAMS[area].stages).flatMap((stage) => stage.entries),
  );
  return new Set(entries.flatMap(({ id, alt }) => [id, ...(alt ?? [])]));
}

/** The first drills of all areas in turns, so that none waits for the others. */
function drillsOf(care: CareMode, today: Today, code: string): Drill[] {
  const byArea = care.areas.map((area) => {
    const stage = careStage(care, area);
    const { entries } = CARE_PROGRAMS[area].stages[stage];
    const ofChair = today.profile.adaptiveLimits?.seatedOnly ? seatedDrills(area) : [];
    const others = ofChair.filter(({ id }) => !entries.some((entry) => entry.id === id));
    return [...entries, ...others].flatMap((entry) => {
      const exercise = possibleExercise(entry, today);
      if (!exercise) return [];
      return [{ entry, area, stage, block: careBlock(entry, exercise, today, { area, stage, code }) }];
    });
  });
  const longest = Math.max(0, ...byArea.map((drills) => drills.length));
  const inTurns = Array.from({ length: longest }, (_, row) =>
    byArea.flatMap((drills) => drills[row] ?? []),
  ).flat();
  const firstOf = new Map(inTurns.map((drill) => [drill.block.exerciseId, drill] as const).reverse());
  return inTurns.filter((drill) => firstOf.get(drill.block.exerciseId) === drill);
}

/** The drill, or what may stand in for it where it doesn't suit the place, or another area. */
const possibleExercise = ({ id, alt = [] }: CareEntry, { allows }: Today): ExerciseRecord | undefined =>
  [id, ...alt].flatMap((each) => exerciseById(each) ?? []).find((exercise) => allows(exercise));

function careBlock(
  entry: CareEntry,
  exercise: ExerciseRecord,
  today: Today,
  { area, stage, code }: { readonly area: CareArea; readonly stage: CareStage; readonly code: string },
): PlanBlock {
  const isWalk = entry.part === 'walk';
  const due = { ...entry, reps: repsDue(entry, exercise, today) };
  const block = plainBlock(exercise, { ...doseOf(due, entry.sets), targetRir: TARGET_RIR }, today, [
    { code: isWalk ? 'CARE_WALK' : code, args: { area, stage } },
  ]);
  if (!isWalk) return { ...block, suggestedLoadKg: lightLoadKg(exercise, today) };
  return { ...block, estimatedSeconds: (entry.minutes ?? 0) * 60, role: 'finisher', intensity: 'easy' };
}

/** Of their own weight, what sore people squat and walk with many times over. */
const SHARE_OF_BODY = 0.1;
const CARRIED_BY_LEGS: readonly ExerciseRecord['pattern'][] = ['squat', 'carry'];

/** What the last care session had, and at first what hardly weighs anything; null where the machine tells. */
function lightLoadKg(exercise: ExerciseRecord, today: Today): number | null {
  const { equipment, request } = today;
  if (exercise.loadSemantics !== 'perDumbbell') return null;
  const last = setsOfCare(today).findLast(({ exerciseId }) => exerciseId === exercise.id);
  const lastKg = last ? loadToKg(last.load) : null;
  if (lastKg) return lastKg;
  const lightestKg = lightestLoadKg(exercise, equipment);
  const kg = CARRIED_BY_LEGS.includes(exercise.pattern) ? SHARE_OF_BODY * bodyKgOf(request) : 0;
  return loadAtHand(Math.max(lightestKg, kg), exercise, today, 'down');
}

/** Who once did fewer than were asked gets there one by one, whenever some were left. */
function repsDue({ reps = 0 }: CareEntry, { id }: ExerciseRecord, today: Today): number {
  const sets = setsOfCare(today).filter((set) => set.exerciseId === id && set.reps !== null);
  const sessions = [...groupBy(sets, ({ sessionId }) => sessionId).values()].map((done) => ({
    most: Math.max(...done.map((set) => set.reps ?? 0)),
    wasLast: done.some(({ rir }) => rir === 0),
    asked: repsAskedOf(done[0], today.workouts) ?? 0,
  }));
  const last = sessions.at(-1);
  if (!last || !sessions.some(({ most, asked }) => most < asked)) return reps;
  return Math.min(reps, Math.max(1, last.wasLast ? last.most : last.most + 1));
}

/** What was lifted in other workouts is too much here. */
const setsOfCare = onceEach(({ log, now, profile }: Today) => {
  const others = new Set(withoutCareSessions(log, profile));
  return performedSets(log, now).filter((set) => !others.has(set));
});

function doseOf({ reps = 0, hold, minutes }: CareEntry, sets: number) {
  return {
    sets,
    repRange: [reps, reps] as [number, number],
    restSeconds: sets > 1 ? REST_SECONDS : 0,
    durationSeconds: hold ?? (minutes === undefined ? null : minutes * 60),
  };
}

/**
 * The core drills, then others in turns, as many as there is time for, and a walk at the end. From a quarter of an hour on
 * some minutes are kept for it: on one's feet they are worth more than another stretch.
 */
function fitting(drills: readonly Drill[], minutes: number, turn: number): Drill[] {
  const [walk] = drills.filter(({ entry }) => entry.part === 'walk');
  const others = drills.filter(({ entry }) => entry.part !== 'walk' && !entry.core);
  const core = drills.filter(isCoreDrill);
  // Once all areas are to get strong, what prepares each of them for it would fill a short session by itself.
  const work = core.every(({ stage }) => stage === 3)
    ? core.filter(({ entry }, place) => place > 0 && entry.part === 'main')
    : [];
  const inTurn = new Set([...core.slice(0, 1), ...from(turn, work), ...core, ...from(turn, others)]);
  const seconds = minutes * 60;
  let left = seconds - (walk && minutes >= MINUTES_WITH_WALK ? SHORTEST_WALK_SECONDS : 0);
  const chosen = [...inTurn].filter(({ block }) => {
    const fits = block.estimatedSeconds <= left;
    if (fits) left -= block.estimatedSeconds;
    return fits;
  });
  const spare = seconds - secondsOf(chosen.map(({ block }) => block));
  return [...chosen, ...(walk && spare >= SHORTEST_WALK_SECONDS ? [walkOf(walk, spare)] : [])];
}

const from = (turn: number, drills: readonly Drill[]): readonly Drill[] => {
  const start = turn % Math.max(1, drills.length);
  return [...drills.slice(start), ...drills.slice(0, start)];
};

/** It moves on with each session that is done, so that one that was missed waits as it was shown. */
const turnOf = (today: Today): number => new Set(setsOfCare(today).map(({ sessionId }) => sessionId)).size;

const MINUTES_WITH_WALK = 15;
/** A session of so many is for what hurts alone: nobody circles their wrists for a knee. */
const FEWEST_DRILLS = 3;
/** Of the time that the user keeps for care. */
const MOST_SPARE = 0.25;
const SHORTEST_WALK_SECONDS = 300;

const isCoreDrill = ({ entry }: Drill): boolean => entry.core === true && entry.part !== 'walk';

/** In whole minutes. */
function walkOf(drill: Drill, seconds: number): Drill {
  const walk = Math.min(drill.block.estimatedSeconds, Math.floor(seconds / 60) * 60);
  return { ...drill, block: { ...drill.block, durationSeconds: walk, estimatedSeconds: walk } };
}
