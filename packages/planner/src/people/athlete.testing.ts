import {
  type CalisthenicsLadderId,
  type CareCheckIn,
  clamp,
  dayInZone,
  type EquipmentProfile,
  MS_PER_DAY,
  type PlanBundleRequest,
  type SetEvent,
  shiftDate,
} from '@velmo/contracts';
import {
  type ExerciseRecord,
  exerciseById,
  ladderStepOf,
  type MovementPattern,
} from '@velmo/exercise-catalog';
import {
  autoregulateNextSet,
  careStageAdvice,
  createSetEvent,
  emptyImplementKg,
  hasListedLoads,
  isLoweredSlowly,
  loadClassOf,
  loadedEquipmentId,
  loadStepAtKg,
  loadToKg,
  type PlanBlock,
  resolveTrainingFormula,
  roundPlannedLoadKg,
  SLOW_SHARE,
  takesExternalLoad,
  withCareStage,
} from '@velmo/training-engine';
import { workoutOfDay } from '../plan-day';
import type { PlannedWorkout } from '../planned-workout';
import { type PlanningRequest, readPlanningRequest } from '../planning-request';
import { todayOf } from '../today';
import { toldByPlan } from '../told-by-plan';
import { atUsualPace } from '../usual-pace';
import { uuid } from './history.testing';

/**
 * Somebody who does what the plan says and gets stronger all the while. A model: whether loads follow them is sure,
 * single kilos aren't.
 */
export type Athlete = {
  /** What they press once from the bench on the first day. */
  readonly benchKg: number;
  readonly bodyKg: number;
  /** How much stronger each week makes them, as a share of the first day's strength. */
  readonly weeklyGain: number;
  /** Whether they tell how many reps were left. */
  readonly rates: boolean;
  /** Whether they only tick off what a set asks for, which is the bottom of its range. */
  readonly ticks?: boolean;
  /** Whether they tell after each care session that their pain stays low, and move on as soon as they may. */
  readonly checksIn?: boolean;
  /** Every which session they leave out. */
  readonly skipsEach?: number;
  /** Every which session they come to tired. */
  readonly tiredEach?: number;
  readonly unit?: 'kg' | 'lb';
  /** The only dumbbells that they have. */
  readonly dumbbellsKg?: readonly number[];
  /** The only kettlebells. */
  readonly kettlebellsKg?: readonly number[];
  /** The step of each calisthenics ladder on which they can just begin, and how many steps a week brings. */
  readonly ladders?: {
    readonly steps: Readonly<Partial<Record<CalisthenicsLadderId, number>>>;
    readonly perWeek: number;
  };
};

export type TrainedDay = {
  readonly date: string;
  /** Counted from 0. */
  readonly week: number;
  readonly workout: PlannedWorkout | null;
  readonly sets: readonly SetEvent[];
};

const KG_PER_POUND = 0.453_592_37;
/** Each set takes some strength from the next one of the exercise. */
const LOST_PER_SET = 0.02;
/** On a ladder, where each rep is hard. */
const LADDER_LOST_PER_SET = 0.07;
/** Good days and bad ones. */
const DAILY_CHANGE = 0.025;
const TIRED_SHARE = 0.85;
const SECONDS_PER_SET = 150;
const SECONDS_BETWEEN_ROUNDS = 8;
const HOURS_TO_TRAINING = 10;
const MS_PER_HOUR = 3_600_000;

/** The workout of a day, which by itself is planned from all that was logged before it. */
type WorkoutOf = (request: PlanningRequest, date: string) => PlannedWorkout | null;
export const newWorkout: WorkoutOf = (request, date) =>
  workoutOfDay(todayOf(request, date, 0, request.events));

/** Does what each day says. */
export function trainedDays(
  body: PlanBundleRequest,
  athlete: Athlete,
  weeks: number,
  workoutOn = newWorkout,
): TrainedDay[] {
  const firstRequest = readPlanningRequest(body);
  const firstDate = dayInZone(firstRequest.timezone, Date.parse(body.now)) ?? body.now.slice(0, 10);
  let { events, workouts: told, careCheckIns, profile } = firstRequest;
  let workouts = 0;
  return Array.from({ length: 7 * weeks }, (_, day) => {
    const now = new Date(Date.parse(body.now) + day * MS_PER_DAY).toISOString();
    const request = { ...firstRequest, now, events, workouts: told, careCheckIns, profile };
    const date = shiftDate(firstDate, day);
    const workout = workoutOn(request, date);
    if (workout) workouts += 1;
    const isSkipped = workouts % (athlete.skipsEach ?? Number.POSITIVE_INFINITY) === 0;
    const isTired = workouts % (athlete.tiredEach ?? Number.POSITIVE_INFINITY) === 0;
    const today = { ...request, day, energy: isTired ? TIRED_SHARE : 1 };
    const sets = workout && !isSkipped ? setsOfDay(workout.plan.blocks, athlete, today) : [];
    const sessionId = uuid(4, day);
    if (workout) told = new Map([...told, [sessionId, { sessionId, ...toldByPlan(workout.plan) }]]);
    events = [...events, ...atUsualPace(sets, told)];
    if (athlete.checksIn && workout?.plan.focus === 'care' && !isSkipped) {
      careCheckIns = [
        ...careCheckIns,
        { sessionId, atUtc: now, painBefore: 1, painAfter: 1, redFlag: false },
      ];
      profile = atNextStages(profile, careCheckIns, now);
    }
    return { date, week: Math.floor(day / 7), workout, sets };
  });
}

function atNextStages(
  profile: PlanningRequest['profile'],
  checkIns: readonly CareCheckIn[],
  now: string,
): PlanningRequest['profile'] {
  const { careMode } = profile;
  const moved = careMode?.areas.reduce((care, area) => {
    const { action, stage } = careStageAdvice({ care, area, checkIns, now });
    return action === 'advance' ? withCareStage(care, area, stage === 1 ? 2 : 3, now) : care;
  }, careMode);
  return moved && moved !== careMode ? { ...profile, careMode: moved } : profile;
}

type Day = Pick<PlanBundleRequest, 'now' | 'profile' | 'equipment'> & {
  readonly day: number;
  /** Share of their strength that they have today. */
  readonly energy: number;
};

function setsOfDay(blocks: readonly PlanBlock[], athlete: Athlete, today: Day): SetEvent[] {
  const startMs = Date.parse(today.now) + HOURS_TO_TRAINING * MS_PER_HOUR;
  const sets = blocks.flatMap((block) => setsOfBlock(inRounds(block, blocks), athlete, today));
  return sets.map((set, place) => {
    const occurredAtUtc = new Date(startMs + place * SECONDS_PER_SET * 1000).toISOString();
    return { ...set, id: uuid(5, 1000 * today.day + place), occurredAtUtc, recordedAtUtc: occurredAtUtc };
  });
}

/** Where each round of a workout for time has other reps, the plan counts one and names the rounds. */
function inRounds(block: PlanBlock, all: readonly PlanBlock[]): PlanBlock {
  const isInWod = block.reasons.some(({ code }) => code === 'CROSSFIT_MOVE');
  const { scheme } =
    all.flatMap(({ reasons }) => reasons).find(({ code }) => code === 'CROSSFIT_WOD')?.args ?? {};
  if (!isInWod || scheme === undefined) return block;
  const rounds = String(scheme).split('-').map(Number);
  const sets = rounds.map((reps) => ({
    kind: 'straight' as const,
    reps,
    rpe: 8,
    loadKg: block.suggestedLoadKg,
  }));
  return { ...block, setPlan: { exerciseId: block.exerciseId, sets } };
}

function setsOfBlock(block: PlanBlock, athlete: Athlete, today: Day): SetEvent[] {
  const { now, profile, equipment, day, energy } = today;
  const exercise = exerciseById(block.exerciseId);
  if (!exercise) return [];
  const form = energy * (1 + (athlete.weeklyGain * day) / 7) * (1 + DAILY_CHANGE * Math.sin(day * 2.3));
  const { autoregulateSets } = resolveTrainingFormula(profile, now);
  const sides = block.sidePolicy === 'both' ? (['left', 'right'] as const) : (['bilateral'] as const);
  const isFor = (code: string) => block.reasons.some((reason) => reason.code === code);
  const usual = {
    exerciseId: exercise.id,
    userId: profile.id,
    sessionId: uuid(4, day),
    occurredAtUtc: now,
    restBeforeSeconds: isFor('CROSSFIT_MOVE') ? SECONDS_BETWEEN_ROUNDS : SECONDS_PER_SET,
    ...(isFor('CROSSFIT_TECHNIQUE') && { kind: 'technique' as const }),
  };
  const isListed = hasListedLoads(exercise, equipment);
  let changedKg: number | null = null;
  return Array.from({ length: block.sets }, (_, index) => {
    const onLadder = mostOnLadder(exercise, athlete, day, index);
    if (block.durationSeconds !== null) {
      const durationSeconds = Math.min(block.durationSeconds, onLadder ?? block.durationSeconds);
      return sides.map((side) => createSetEvent({ ...usual, side, durationSeconds }));
    }
    const goal = goalOf(block, index);
    const loadKg = changedKg ?? goal.loadKg;
    const strength = form * (1 - LOST_PER_SET * index);
    const { reps, rir, load } = effortOf(
      exercise,
      { ...goal, loadKg },
      athlete,
      strength,
      equipment,
      onLadder,
      isLoweredSlowly(block.tempo) ? SLOW_SHARE : 1,
    );
    const told = athlete.rates ? { rir, effortSource: 'reportedRir' as const } : {};
    const set = createSetEvent({ ...usual, reps, ...told });
    const doneKg = loadToKg(load) ?? 0;
    const next = goalOf(block, index + 1);
    // What was changed stands for the sets that were planned with the same load.
    const isSame = next.loadKg === goal.loadKg;
    if (!isSame) changedKg = null;
    else if (goal.loadKg === null) changedKg = doneKg;
    if (autoregulateSets && load) {
      const change = autoregulateNextSet({
        // The phone counts what was left beyond the wished reserve as reps, too.
        completed: {
          loadKg: doneKg,
          reps: athlete.rates ? reps + Math.max(0, rir - block.targetRir) : reps,
          rir: athlete.rates ? rir : null,
        },
        planned: { loadKg: isSame ? doneKg : (next.loadKg ?? 0), reps: next.reps[0] },
        repRange: block.repRange,
        incrementKg: loadStepAtKg(doneKg, exercise, equipment),
        // Nobody goes on with dumbbells that they don't have.
        ...(isListed && { atHand: (kg: number) => roundPlannedLoadKg(kg, exercise, equipment) }),
        assistance: exercise.loadSemantics === 'assistance',
      });
      changedKg = change?.loadKg ?? changedKg;
    }
    return sides.map((side) => ({ ...set, side, load: { ...set.load, ...load } }));
  }).flat();
}

type Goal = {
  readonly reps: readonly [number, number];
  readonly rir: number;
  readonly loadKg: number | null;
};

function goalOf({ setPlan, repRange, targetRir, suggestedLoadKg }: PlanBlock, index: number): Goal {
  const planned = setPlan?.sets[index];
  if (!planned) return { reps: repRange, rir: targetRir, loadKg: suggestedLoadKg };
  return { reps: [planned.reps, planned.reps], rir: 10 - (planned.rpe ?? 8), loadKg: planned.loadKg };
}

/** Up to the top of the range, as long as the reps that are to be left are left; for its bottom they try harder. */
function effortOf(
  exercise: ExerciseRecord,
  { reps: [low, high], rir, loadKg }: Goal,
  athlete: Athlete,
  form: number,
  equipment: EquipmentProfile,
  onLadder: number | undefined,
  shareOfReps: number,
) {
  const isLoaded = takesExternalLoad(exercise) && exercise.loadSemantics !== 'band';
  const ownLoadKg = () => firstLoadKg(exercise, high + rir, athlete, form, equipment);
  const load = isLoaded ? loadAtHand(loadKg ?? ownLoadKg(), exercise, athlete, equipment) : null;
  const most = onLadder ?? mostReps(exercise, load && loadToKg(load), athlete, form);
  const possible = Math.floor(most * shareOfReps);
  const wished = athlete.ticks ? low : clamp(possible - rir, low, high);
  const reps = clamp(Math.min(possible, wished), 1, 100);
  return { reps, rir: clamp(possible - reps, 0, 5), load };
}

/**
 * Reps or seconds on a step of a ladder: the least that it trains for who has just come to it, some more than its goal for
 * who has come a step further. Undefined for what is on no ladder, or where only strength counts.
 */
export function mostOnLadder(
  { id, loadSemantics }: Pick<ExerciseRecord, 'id' | 'loadSemantics'>,
  { ladders }: Athlete,
  day: number,
  index = 0,
): number | undefined {
  const place = ladderStepOf(id);
  if (!place || !ladders || loadSemantics === 'addedToBodyweight') return undefined;
  const { target, exit } = place.step;
  const reached = (ladders.steps[place.ladder.id] ?? 0) + (ladders.perWeek * day) / 7 - place.index;
  const ahead = id in AS_HIGH_AS_NEEDED ? Math.max(0, reached) : reached;
  const most = ahead < 0 ? target[0] * (1 + 2.5 * ahead) : target[0] + (1.25 * exit - target[0]) * ahead;
  return Math.max(1, Math.floor(most * (1 - LADDER_LOST_PER_SET * index)));
}

/** How often they can do it. */
export function mostReps(
  exercise: ExerciseRecord,
  loadKg: number | null,
  athlete: Athlete,
  form: number,
): number {
  const { loadSemantics, bodyweightFraction } = exercise;
  const easiest = AS_HIGH_AS_NEEDED[exercise.id];
  if (easiest !== undefined && easiest !== bodyweightFraction) {
    const asItIs = mostReps({ ...exercise, id: '' }, loadKg, athlete, form);
    const easy = mostReps({ ...exercise, id: '', bodyweightFraction: easiest }, loadKg, athlete, form);
    return Math.max(asItIs, Math.min(easy, REPS_OF_CHOICE));
  }
  const bodyKg = (bodyweightFraction ?? 0) * athlete.bodyKg;
  if (loadKg === null && bodyKg === 0) return repsAt(OWN_WEIGHT_RATIO * form);
  const armKg =
    loadSemantics === 'perDumbbell' || ARM_RAISES.includes(exercise.pattern) ? besideKg(exercise) : 0;
  const movedKg =
    loadSemantics === 'assistance'
      ? Math.max(5, athlete.bodyKg - (loadKg ?? 0))
      : bodyKg + armKg + (loadKg ?? 0);
  const lowered = ladderStepOf(exercise.id)?.step.type === 'eccentric' ? LOWERED_SHARE : 1;
  const strongKg = mostKg(exercise, athlete) * form * lowered;
  return repsAt(((strongKg + armKg + (isForLegs(exercise) ? bodyKg : 0)) * legsUsed(exercise)) / movedKg);
}

/** Who finds it hard leans on something higher. */
const AS_HIGH_AS_NEEDED: Readonly<Record<string, number>> = {
  incline_pushup: 0.36,
  inverted_row: 0.45,
  ring_row: 0.3,
};
const REPS_OF_CHOICE = 25;

/** Everybody can lower more than they can lift. */
const LOWERED_SHARE = 1.4;

/** What an arm weighs that is raised with the dumbbell in its hand. */
const ARM_KG = 2.5;
const ARM_RAISES: readonly MovementPattern[] = [
  'shoulder_abduction',
  'shoulder_flexion',
  'horizontal_abduction',
];
/** Legs carry the body along with each dumbbell. */
const CARRIED_KG: Readonly<Partial<Record<MovementPattern, number>>> = {
  squat: 15,
  lunge: 10,
  plantar_flexion: 20,
};
const besideKg = ({ pattern }: ExerciseRecord): number =>
  ARM_RAISES.includes(pattern) ? ARM_KG : (CARRIED_KG[pattern] ?? 0);

/** What is done with the own weight and has no share of it, such as a crunch, goes about fifteen times at first. */
const OWN_WEIGHT_RATIO = 1.5;

/** How often something goes that is so many times lighter than what goes once. */
const repsAt = (ratio: number): number => Math.max(30 * (ratio - 1), 37 - 36 / ratio);

/** Nobody holds more than that in front of them. */
const HEAVIEST_IN_HANDS_KG = 40;

/** What somebody takes who has to find their load. */
function firstLoadKg(
  exercise: ExerciseRecord,
  reps: number,
  athlete: Athlete,
  form: number,
  equipment: EquipmentProfile,
): number {
  const strongKg = (mostKg(exercise, athlete) * form * legsUsed(exercise)) / (1 + reps / 30);
  const isHeld = exercise.loadSemantics === 'perDumbbell' && exercise.oneImplement === true;
  const ownKg =
    exercise.loadSemantics === 'addedToBodyweight' ? (exercise.bodyweightFraction ?? 0) * athlete.bodyKg : 0;
  const kg =
    exercise.loadSemantics === 'assistance'
      ? athlete.bodyKg * 0.4
      : Math.min(Math.max(0, strongKg - ownKg), isHeld ? HEAVIEST_IN_HANDS_KG : strongKg);
  return roundPlannedLoadKg(kg, exercise, equipment, 'down');
}

/** In the unit of the athlete, and no heavier than wished where the steps are big. */
function loadAtHand(
  wishedKg: number,
  exercise: ExerciseRecord,
  { unit = 'kg', dumbbellsKg, kettlebellsKg }: Athlete,
  equipment: EquipmentProfile,
) {
  const { loadSemantics } = exercise;
  const isKettlebell = loadClassOf(exercise, equipment) === 'kettlebell';
  const owned = isKettlebell ? kettlebellsKg : loadSemantics === 'perDumbbell' ? dumbbellsKg : undefined;
  if (owned) return { value: owned.findLast((kg) => kg <= wishedKg) ?? owned[0] ?? 1, unit: 'kg' as const };
  const step = unit === 'lb' ? 5 : 0.25;
  const barKg =
    loadSemantics === 'barTotal' ? emptyImplementKg(equipment, loadedEquipmentId(exercise, equipment)) : 0;
  const steps = Math.max(wishedKg, barKg ?? 0) / (unit === 'lb' ? KG_PER_POUND : 1) / step;
  const whole = loadSemantics === 'barTotal' ? Math.round(steps) : Math.floor(steps + 0.005);
  return { value: Math.max(1, whole) * step, unit };
}

/**
 * A squat on one leg leaves the other one's strength out, and so do a hinge and a hip thrust with more than the body to lift; a kick
 * is counted by what one leg does.
 */
const legsUsed = ({ pattern, unilateral, loadSemantics }: ExerciseRecord): number => {
  if (!unilateral) return 1;
  if (pattern === 'hinge') return loadSemantics === 'bodyweightOnly' ? 1 : 0.6;
  if (pattern === 'hip_extension') return loadSemantics === 'perDumbbell' ? 0.6 : 1;
  return pattern === 'squat' ? 0.5 : 1;
};

const isForLegs = ({ pattern }: ExerciseRecord): boolean =>
  ['squat', 'lunge', 'hinge', 'hip_extension'].includes(pattern);

/** What they move once, as the exercise counts its load. */
function mostKg({ id, pattern, loadSemantics, oneImplement }: ExerciseRecord, { benchKg }: Athlete): number {
  const hands = oneImplement ? 1.6 : 2.4;
  const equivalent = { perDumbbell: hands, plateLoadedPerSide: 2 }[loadSemantics as string] ?? 1;
  const machine = /leg_press/.test(id) ? 1.8 : /kickback/.test(id) && pattern === 'hip_extension' ? 0.2 : 1;
  return (benchKg * (SHARE_OF_BENCH[pattern] ?? 0.4) * machine) / equivalent;
}

const SHARE_OF_BENCH: Readonly<Partial<Record<MovementPattern, number>>> = {
  squat: 1.3,
  hinge: 1.4,
  squat_press: 0.65,
  olympic_lift: 0.9,
  getup: 0.5,
  lunge: 0.7,
  hip_extension: 1.4,
  horizontal_push: 1,
  dip: 1.1,
  vertical_push: 0.65,
  horizontal_pull: 0.9,
  vertical_pull: 1,
  knee_extension: 0.8,
  knee_flexion: 0.6,
  plantar_flexion: 1.3,
  scapular_elevation: 1.2,
  scapular_depression: 2,
  shoulder_abduction: 0.3,
  horizontal_abduction: 0.3,
  horizontal_adduction: 0.6,
};
