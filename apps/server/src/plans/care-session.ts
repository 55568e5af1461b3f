import type { CareArea, CareMode, TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  CARE_PROGRAMS,
  type CareEntry,
  type CareStage,
  careStage,
  estimateBlockSeconds,
  isBarredByCare,
  isExerciseEligible,
  type PlanBlock,
  type SessionPlan,
} from '@velmo/training-engine';
import { sessionPlan } from './session-plan';
import type { Today } from './today';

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
 * Drills of one area that another can't take. A narrow canal wants the back bent and a disc wants it straight: with both,
 * it stays in between.
 */
const HARMFUL: Readonly<Partial<Record<CareArea, readonly string[]>>> = {
  stenosis: [
    'prone_lying',
    'prone_on_elbows',
    'prone_press_up',
    'standing_back_extension',
    'prone_cobra_lift',
  ],
  sciatica: ['knee_to_chest', 'seated_flexion_stretch', 'childs_pose'],
  hernia: ['modified_curl_up'],
  ab_separation: ['modified_curl_up'],
  neck_disc: ['modified_curl_up', 'head_lift_brace', 'supine_chin_tuck_lift'],
};

/** The drills of the stages that the user has come to; null while care mode is off. */
export function careSession(today: Today): SessionPlan | null {
  const care = activeCareMode(today.profile);
  if (!care) return null;
  const minutes = Math.max(SHORTEST_MINUTES, care.sessionMinutes);
  const drills = drillsOf(care, today, 'CARE_DRILL');
  const chosen = fitting([...drills.filter(isCore), ...drills.filter((drill) => !isCore(drill))], minutes);
  if (chosen.length === 0) return null;
  const inOrder = PARTS.flatMap((part) => drills.filter(({ entry }) => entry.part === part));
  return sessionPlan(today, {
    focus: 'care',
    title: { ar: 'جلسة عناية', en: 'Care session' },
    blocks: inOrder.flatMap(({ entry }) => chosen.find((drill) => drill.entry === entry)?.block ?? []),
    minutes,
  });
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

const isCore = ({ entry }: Drill): boolean => entry.core === true;

/** All that the programs of the user's areas may ask for: to do it isn't to train a part of the split. */
export function careDrillIds(profile: TrainingProfile): ReadonlySet<string> {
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
    return CARE_PROGRAMS[area].stages[stage].entries.flatMap((entry) => {
      const exercise = possibleExercise(entry, today, (one) => harmsOther(one, area, care));
      if (!exercise) return [];
      return [{ entry, area, stage, block: careBlock(entry, exercise, { area, stage, code }) }];
    });
  });
  const longest = Math.max(0, ...byArea.map((drills) => drills.length));
  const inTurns = Array.from({ length: longest }, (_, row) =>
    byArea.flatMap((drills) => drills[row] ?? []),
  ).flat();
  const firstOf = new Map(inTurns.map((drill) => [drill.block.exerciseId, drill] as const).reverse());
  return inTurns.filter((drill) => firstOf.get(drill.block.exerciseId) === drill);
}

/** The drill, or what may stand in for it where the kit is missing. */
function possibleExercise(
  entry: CareEntry,
  today: Today,
  isHarmful: (exercise: ExerciseRecord) => boolean,
): ExerciseRecord | undefined {
  const { request, equipment, feedback } = today;
  // Care keeps strain out of lifting; its own drills are chosen for the area.
  const { profile } = request;
  return [entry.id, ...(entry.alt ?? [])]
    .flatMap((id) => exerciseById(id) ?? [])
    .find((exercise) => isExerciseEligible(exercise, profile, equipment, feedback) && !isHarmful(exercise));
}

/** Whether an area's drill is too much for another one that is looked after, and no drill of that one too. */
const harmsOther = ({ id, ...exercise }: ExerciseRecord, own: CareArea, care: CareMode): boolean =>
  care.areas.some((area) => {
    const { entries } = CARE_PROGRAMS[area].stages[careStage(care, area)];
    if (area === own || entries.some((entry) => entry.id === id)) return false;
    const isBarred = isBarredByCare({ id, ...exercise }, { careMode: { ...care, areas: [area] } });
    return isBarred || (HARMFUL[area]?.includes(id) ?? false);
  });

function careBlock(
  entry: CareEntry,
  exercise: ExerciseRecord,
  { area, stage, code }: { readonly area: CareArea; readonly stage: CareStage; readonly code: string },
): PlanBlock {
  const isWalk = entry.part === 'walk';
  const dose = doseOf(entry, entry.sets);
  return {
    ...dose,
    exerciseId: exercise.id,
    targetRir: TARGET_RIR,
    suggestedLoadKg: null,
    estimatedSeconds: isWalk ? (entry.minutes ?? 0) * 60 : estimateBlockSeconds(dose, exercise),
    sidePolicy: exercise.unilateral ? 'both' : 'bilateral',
    reasons: [{ code: isWalk ? 'CARE_WALK' : code, args: { area, stage } }],
    ...(isWalk && { role: 'finisher' as const, intensity: 'easy' as const }),
  };
}

function doseOf({ reps = 0, hold, minutes }: CareEntry, sets: number) {
  return {
    sets,
    repRange: [reps, reps] as [number, number],
    restSeconds: sets > 1 ? REST_SECONDS : 0,
    durationSeconds: hold ?? (minutes === undefined ? null : minutes * 60),
  };
}

/** The drills in their order, as long as there is time for them. */
function fitting(drills: readonly Drill[], minutes: number): Drill[] {
  let seconds = minutes * 60;
  return drills.flatMap((drill) => {
    const fitting = drill.block.estimatedSeconds > seconds ? shorterWalk(drill, seconds) : drill;
    if (fitting) seconds -= fitting.block.estimatedSeconds;
    return fitting ?? [];
  });
}

const SHORTEST_WALK_SECONDS = 300;

/** A few minutes on one's feet are worth more than none. */
function shorterWalk(drill: Drill, seconds: number): Drill | undefined {
  if (drill.entry.part !== 'walk' || seconds < SHORTEST_WALK_SECONDS) return undefined;
  const walk = Math.floor(seconds / 60) * 60;
  return { ...drill, block: { ...drill.block, durationSeconds: walk, estimatedSeconds: walk } };
}
