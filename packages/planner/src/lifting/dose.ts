import { groupBy, MS_PER_DAY, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, ladderStepOf, type MovementPattern } from '@velmo/exercise-catalog';
import {
  estimateBlockSeconds,
  fewestRepsInCare,
  HOLD_CAP_SECONDS,
  HOLD_EXERCISE_IDS,
  HOLD_STEP_SECONDS,
  isBigLift,
  isForTrunkMuscles,
  manualExerciseDose,
  movesLikeWhatHurt,
  olderAdult,
  type PlanBlock,
  type ReasonToken,
  rirInCare,
  SLOW_LOWERING,
  setsOfExercise,
  type Tempo,
  tempoFor,
  volumeTier,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { fewestWithoutStrain } from './heavier-load';
import { isWeighed } from './lift-kinds';
import type { MuscleNeed } from './muscle-need';
import { mostSlowReps, slowReps } from './outgrown';
import { type RepDay, repDayOf, repsOfDay } from './rep-days';
import { isShortSession, isVeryShortSession } from './short-sessions';

/** How much of an exercise is planned, before its load. */
export type Dose = {
  readonly sets: number;
  readonly repRange: [number, number];
  /** Of a set, where they may be more than usual, since nothing heavier is near. */
  readonly mostReps?: number;
  /** What leads up to its load, once that is known. */
  readonly warmupSets?: PlanBlock['warmupSets'];
  readonly suggestedLoadKg?: number | null;
  readonly restSeconds: number;
  /** Reps in reserve. */
  readonly targetRir: number;
  /** Of one set that is held instead of counted. */
  readonly durationSeconds: number | null;
  /** Where heavy days and days with more reps take turns. */
  readonly repDay?: RepDay | undefined;
  /** The day before had more reps too, and tired legs put off the heavy one: were each lighter than the last, none would work. */
  readonly isVolumeAgain?: true;
  /** For who trains with one. */
  readonly tempo?: Tempo | undefined;
  readonly reasons: readonly ReasonToken[];
};

/** Moves of the own body that are too hard for many reps. */
const HARD_BODYWEIGHT_PATTERNS: readonly MovementPattern[] = ['vertical_pull', 'dip'];
const EASY_BODYWEIGHT_REPS: [number, number] = [10, 20];
const HARD_BODYWEIGHT_REPS: [number, number] = [4, 10];
const PRESSING_BODYWEIGHT_REPS: [number, number] = [8, 15];
/** Few people do eight push-ups in their first weeks. */
const FIRST_PRESSING_REPS: [number, number] = [6, 12];
const PRESSING_BODYWEIGHT_PATTERNS: readonly MovementPattern[] = [
  'horizontal_push',
  'horizontal_pull',
  'vertical_push',
  'dip',
];
const BAND_REPS: [number, number] = [12, 20];
const BENT_OVER_FAMILIES: readonly string[] = ['hinge', 'horizontal_pull'];
const LIGHTER_REPS: [number, number] = [6, 10];
const ACCESSORY_REPS: [number, number] = [8, 12];
/** After more pulls from the floor than these the back is no longer flat. */
const MOST_DEADLIFTS: [number, number] = [5, 8];

/** An exercise isn't worth setting up for less, unless its muscle is sore. */
export const FEWEST_SETS = 2;
const SHORT_REST_SECONDS = 60;
const SHORTEST_REST_SECONDS = 45;
const SHORTEST_REST_OF_BIG_LIFT_SECONDS = 90;
/** Who trains for strength rests for minutes, and with a heavy bar never less than this, however short the session. */
const REST_OF_HEAVY_WORK_SECONDS = 180;
const SHORTEST_REST_OF_HEAVY_BAR_SECONDS = 120;
const LONGEST_REST_OF_LIGHT_WORK_SECONDS = 90;
/** Many light reps are what lasting muscles are made of, with short rests between them; a heavy squat is no balance drill. */
const GOAL_RESTS: Readonly<
  Partial<Record<TrainingProfile['goal'], { readonly big: number; readonly small: number }>>
> = {
  endurance: { big: 60, small: 45 },
  stability: { big: 90, small: 60 },
  cardio: { big: 90, small: 60 },
};
export const SORE_RIR = 4;

export function doseOf(exercise: ExerciseRecord, need: MuscleNeed, today: Today, demand: Demand): Dose {
  const usual = manualExerciseDose(exercise, today.profile, today.now);
  const isSore = need.state === 'sore';
  // A tired user does fewer exercises, not one set of each.
  const sets = Math.max(Math.min(FEWEST_SETS, usual.sets), usual.sets - demand.fewerSets);
  const careRir = rirInCare(exercise, today);
  const rir = Math.max(isBigLift(exercise) || demand.isAllEased ? demand.heavyRir : demand.rir, careRir);
  const hold = holdOf(exercise, today, demand);
  const older = olderAdult(today.profile, today.now);
  const isSlow = slowReps(exercise, today, demand) !== null;
  const leastRir = Math.max(careRir, isSore ? SORE_RIR : 0);
  const targetRir = Math.max(leastRir, rir);
  const [low, high] = repRangeOf(exercise, usual.repRange, today, demand);
  // Slow reps end earlier, and so take less time than as many quick ones would at that pace.
  const range: [number, number] = isSlow
    ? [low, Math.min(high, Math.max(low, mostSlowReps(exercise, today)))]
    : [low, high];
  // Without anything heavier there are no heavy days.
  const nextRepDay = isSlow ? undefined : repDayOf(exercise, range, targetRir, today, demand);
  // Nor has anybody one on the day after a long run.
  const isVolumeAgain = nextRepDay === 'heavy' && need.state !== 'fresh';
  const repDay = isVolumeAgain ? 'volume' : nextRepDay;
  const isFull =
    (need.state === 'fresh' || (need.state === 'taxed' && demand.fewerSets > 0)) &&
    !movesLikeWhatHurt(exercise, today.profile, today.now);
  const tempo = isSlow
    ? SLOW_LOWERING
    : tempoFor(exercise, today.profile, { compound: isBigLift(exercise), older });
  return {
    sets: isFull ? sets : Math.max(isSore ? 1 : Math.min(FEWEST_SETS, sets), sets - 1),
    repRange: repsOfDay(range, repDay),
    restSeconds: restOf(exercise, usual.restSeconds, today.profile, demand),
    targetRir,
    durationSeconds: hold?.seconds ?? null,
    ...(repDay && { repDay }),
    ...(isVolumeAgain && { isVolumeAgain }),
    ...(tempo && { tempo }),
    reasons: [
      ...need.reasons,
      ...(hold?.reasons ?? []),
      ...(isSlow ? [{ code: 'SLOWER_REPS_FOR_LOAD' }] : []),
      ...(!hold && targetRir > Math.max(leastRir, demand.rir) ? [{ code: 'HEAVY_LIFT_EASED_TODAY' }] : []),
      ...careReasons(careRir, rir),
      ...(isSore ? [{ code: 'MODERATE_SORENESS_REDUCED_DEMAND' }] : []),
      ...(need.state === 'taxed' ? [{ code: 'RECENTLY_TAXED_REDUCED_DOSE' }] : []),
    ],
  };
}

const EXTRA_REPS_IN_CARE = 4;
export const MOST_REPS_IN_CARE = 16;

/** Why sets are easy that put a sore area to work. */
export const careReasons = (careRir: number, rir: number): ReasonToken[] =>
  careRir > 0 ? [{ code: 'CARE_AREA_WORKS_EASY', args: { rir } }] : [];

/** More reps make the load a light one. */
function inCare(
  [low, high]: readonly [number, number],
  exercise: ExerciseRecord,
  today: Today,
): [number, number] {
  const fewest = Math.max(low, fewestRepsInCare(exercise, today), fewestWithoutStrain(today.profile));
  return [fewest, fewest > low ? Math.max(high, fewest + EXTRA_REPS_IN_CARE) : high];
}

/** What was done within so many days was done after a break that ended in the last week. */
const DAYS_SINCE_BREAK = 7;

/** How long to hold on: a little longer than every set of last time, up to a minute. */
function holdOf(
  { id, defaultDurationSeconds, logging }: ExerciseRecord,
  { now, asksAt, request }: Today,
  demand: Demand,
): { readonly seconds: number; readonly reasons: readonly ReasonToken[] } | null {
  if (logging !== 'duration') return null;
  const usual = { seconds: defaultDurationSeconds, reasons: [] };
  if (demand.isLightOn(asksAt)) return usual;
  const done = setsOfExercise(request.events, now, id).filter(({ durationSeconds }) => durationSeconds);
  // What went before a break is no measure for the first week after it.
  const daysAgo = (Date.parse(now) - Date.parse(done.at(-1)?.occurredAtUtc ?? '')) / MS_PER_DAY;
  if (demand.isBack && !(daysAgo < DAYS_SINCE_BREAK)) return usual;
  const held = [...groupBy(done, ({ sessionId }) => sessionId).values()];
  const sessions = held.map(heldInEachSet);
  const heldSeconds = sessions.at(-1) ?? 0;
  if (heldSeconds < defaultDurationSeconds) return usual;
  // What isn't held gets no longer by itself, but not shorter again either; nor does a hold in that week, or on an easy day.
  if (!HOLD_EXERCISE_IDS.includes(id) || demand.isBack || demand.isAllEased) {
    return { ...usual, seconds: Math.min(heldSeconds, HOLD_CAP_SECONDS) };
  }
  if (heldSeconds >= HOLD_CAP_SECONDS) {
    return { seconds: HOLD_CAP_SECONDS, reasons: [{ code: 'HOLD_CAP_REACHED' }] };
  }
  // Who fell short of what the time before asked for tries it again.
  const asked = (sessions.at(-2) ?? 0) + HOLD_STEP_SECONDS;
  const isShort = sessions.length > 1 && heldSeconds < asked;
  const seconds = Math.min(
    HOLD_CAP_SECONDS,
    isShort ? Math.min(asked, heldSeconds + HOLD_STEP_SECONDS) : heldSeconds + HOLD_STEP_SECONDS,
  );
  // Who has held one of them as long is told of no longer ones.
  const isLonger = (held.at(-1) ?? []).every(({ durationSeconds }) => seconds > (durationSeconds ?? 0));
  return { seconds, reasons: isLonger ? [{ code: 'HOLD_PROGRESSION', args: { seconds } }] : [] };
}

/** What a more tired trunk still held in its last set, it could have held before; of two sides the weaker one decides. */
const heldInEachSet = (sets: readonly SetEvent[]): number =>
  Math.min(...new Map(sets.map(({ side, durationSeconds }) => [side, durationSeconds ?? 0])).values());

/** Who wants more sets in the same time rests a little less between them. */
function restOf(
  exercise: ExerciseRecord,
  usualSeconds: number,
  { durationMinutes, goal }: TrainingProfile,
  demand: Demand,
): number {
  const isChosen = demand.formula.customized.some((key) => key.endsWith('RestSeconds'));
  const ofGoal = isChosen ? undefined : GOAL_RESTS[goal]?.[isBigLift(exercise) ? 'big' : 'small'];
  const seconds = ofGoal
    ? Math.min(ofGoal, shortSessionRest(durationMinutes))
    : Math.min(usualSeconds, longestRest(exercise, durationMinutes, demand));
  const shortest = isBigLift(exercise) ? SHORTEST_REST_OF_BIG_LIFT_SECONDS : SHORTEST_REST_SECONDS;
  const shorter = 5 * Math.round(seconds / Math.max(1, demand.volume) / 5);
  return Math.min(seconds, Math.max(shortest, shorter));
}

/** Bands and most moves of the own body tire nobody for minutes. */
const isLight = ({ loadSemantics, pattern }: ExerciseRecord): boolean =>
  loadSemantics === 'band' ||
  (loadSemantics === 'bodyweightOnly' && !HARD_BODYWEIGHT_PATTERNS.includes(pattern));

/** Nothing takes the breath away like a squat with a bar, or one that is pulled up from the floor. */
const isBarOnLegs = ({ loadSemantics, pattern }: ExerciseRecord): boolean =>
  loadSemantics === 'barTotal' && (pattern === 'squat' || pattern === 'hinge');

/** Only the big lifts need minutes, and only where there are some. */
function longestRest(exercise: ExerciseRecord, minutes: number, { formula }: Demand): number {
  const most = shortSessionRest(minutes);
  if (most < Number.POSITIVE_INFINITY) {
    const isHeavy = isBigLift(exercise) && formula.compoundRestSeconds >= REST_OF_HEAVY_WORK_SECONDS;
    if (isBarOnLegs(exercise) && !isVeryShortSession(minutes)) return SHORTEST_REST_OF_BIG_LIFT_SECONDS;
    if (!isHeavy || isLight(exercise)) return most;
    return exercise.loadSemantics === 'barTotal'
      ? SHORTEST_REST_OF_HEAVY_BAR_SECONDS
      : SHORTEST_REST_OF_BIG_LIFT_SECONDS;
  }
  if (isBigLift(exercise)) {
    return isLight(exercise) && formula.customized.length === 0
      ? Math.min(formula.compoundRestSeconds, LONGEST_REST_OF_LIGHT_WORK_SECONDS)
      : formula.compoundRestSeconds;
  }
  return isForTrunkMuscles(exercise)
    ? Math.min(SHORT_REST_SECONDS, formula.isolationRestSeconds)
    : formula.isolationRestSeconds;
}

/** The longest rest that a session of this length has time for. */
export function shortSessionRest(minutes: number): number {
  if (isVeryShortSession(minutes)) return SHORTEST_REST_SECONDS;
  return isShortSession(minutes) ? SHORT_REST_SECONDS : Number.POSITIVE_INFINITY;
}

export const doseSeconds = (dose: Dose, exercise: ExerciseRecord): number => {
  const [fewest, most] = dose.repRange;
  return estimateBlockSeconds({ ...dose, repRange: [fewest, dose.mostReps ?? most] }, exercise);
};

/** Where no weight can be chosen, the reps follow from how hard the movement is by itself. */
function repRangeOf(
  exercise: ExerciseRecord,
  usual: readonly [number, number],
  today: Today,
  { hasChosenReps }: Demand,
): [number, number] {
  const { profile, now } = today;
  const { autoPlan, id, loadSemantics, pattern, progressionFamily, skillTier } = exercise;
  // What plans give only to who comes from an easier or a harder form of it.
  const form = autoPlan === false && !isWeighed(exercise) ? ladderStepOf(id) : undefined;
  if (form) return [Math.min(FIRST_PRESSING_REPS[0], form.step.target[0]), form.step.target[1]];
  if (loadSemantics === 'band') return BAND_REPS;
  if (loadSemantics === 'bodyweightOnly') {
    const isHard = isBigLift(exercise) && HARD_BODYWEIGHT_PATTERNS.includes(pattern);
    // Nor does anybody begin with sixteen glute-ham raises, however much they lift.
    if (isHard || skillTier === 'advanced') return HARD_BODYWEIGHT_REPS;
    if (!PRESSING_BODYWEIGHT_PATTERNS.includes(pattern)) return EASY_BODYWEIGHT_REPS;
    return volumeTier(profile, now) === 'beginner' ? FIRST_PRESSING_REPS : PRESSING_BODYWEIGHT_REPS;
  }
  // Heavy fives are for squats, deadlifts and presses with a bar; small muscles, dumbbells and a bent back only get sore. Who
  // learns them does so with a lighter one.
  const isForTheBar =
    isBigLift(exercise) &&
    loadSemantics === 'barTotal' &&
    !BENT_OVER_FAMILIES.includes(progressionFamily) &&
    volumeTier(profile, now) !== 'beginner';
  const isAsUsual = hasChosenReps || isForTheBar || usual[0] >= LIGHTER_REPS[0];
  const ofKind = isAsUsual ? usual : isBigLift(exercise) ? LIGHTER_REPS : ACCESSORY_REPS;
  const isTooLong = progressionFamily === 'deadlift' && !hasChosenReps && ofKind[1] > MOST_DEADLIFTS[1];
  const range = isTooLong && profile.goal !== 'endurance' ? MOST_DEADLIFTS : ofKind;
  return inCare(range, exercise, today);
}
