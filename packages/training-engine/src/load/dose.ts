import type { TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';
import { clamp } from '../basics/numbers';
import type { PlanBlock } from '../basics/session';
import {
  HIGH_REP_ISOLATION_MUSCLES,
  HIGH_REP_ISOLATION_RANGE,
  type ResolvedTrainingFormula,
  resolveTrainingFormula,
} from '../profile/formula';
import { tempoSecondsPerRep } from './tempo';
import { secondsOfWarmupSets } from './warmup-sets';

export type RepRange = readonly [number, number];

/** What bounds every prescription. */
export const PRESCRIPTION_LIMITS = Object.freeze({
  minimumReps: 4,
  maximumReps: 20,
  maximumLoadIncreaseFraction: 0.1,
  maximumAssistanceReductionFraction: 0.1,
});

/** Reps above the range that come first where the next load step is too big. */
export const REP_EXTENSION_FOR_COARSE_STEPS = 4;

/** Exercises logged as a hold that grows longer. */
export const HOLD_EXERCISE_IDS: readonly string[] = Object.freeze([
  'plank',
  'side_plank',
  'hollow_hold',
  'wall_sit',
]);
export const HOLD_STEP_SECONDS = 5;
/** From here on a harder variation does more than a longer hold. */
export const HOLD_CAP_SECONDS = 60;

const STRENGTH_MODALITIES: readonly string[] = ['resistance', 'calisthenics'];
const COMPOUND_PATTERNS: readonly MovementPattern[] = [
  'dip',
  'horizontal_push',
  'horizontal_pull',
  'vertical_pull',
  'vertical_push',
  'squat',
  'hinge',
];

const USUAL_REP_RANGE: RepRange = [8, 12];
const USUAL_SECONDS_PER_REP = 3;
const TRANSITION_SECONDS = 30;
const SIDE_CHANGE_SECONDS = 15;
const DRILL_REST_SECONDS = 60;
const MOST_SETS = 6;

/** What an exercise that the user adds by hand starts with. */
export type ExerciseDose = {
  readonly sets: number;
  readonly repRange: RepRange;
  readonly restSeconds: number;
};

type TimedBlock = Pick<PlanBlock, 'sets' | 'restSeconds'> &
  Partial<Pick<PlanBlock, 'repRange' | 'durationSeconds' | 'tempo' | 'warmupSets' | 'suggestedLoadKg'>>;
type TimedExercise = Pick<
  ExerciseRecord,
  'unilateral' | 'setupSeconds' | 'rampSeconds' | 'defaultDurationSeconds'
>;

/** How long a block takes, from setting up to the change to the next exercise. */
export function estimateBlockSeconds(block: TimedBlock, exercise: TimedExercise): number {
  const { sets, restSeconds } = block;
  const sides = exercise.unilateral ? 2 : 1;
  return (
    secondsBeforeWork(block, exercise) +
    sets * setSeconds(block, exercise) * sides +
    Math.max(0, sets - 1) * restSeconds +
    (exercise.unilateral ? SIDE_CHANGE_SECONDS * sets : 0) +
    TRANSITION_SECONDS
  );
}

/** Until the first work set of a block begins: to set up, and for the lighter sets before it. */
export const secondsBeforeWork = (
  { restSeconds, suggestedLoadKg, warmupSets }: TimedBlock,
  { setupSeconds, rampSeconds }: TimedExercise,
): number =>
  setupSeconds +
  (warmupSets?.length ? secondsOfWarmupSets(warmupSets, restSeconds, suggestedLoadKg) : rampSeconds);

/** A rep range within the limits, whatever was stored; the usual one when it was none. */
export function boundRepRange(value: unknown): [number, number] {
  if (!isRepRange(value)) return [...USUAL_REP_RANGE];
  return [boundReps(value[0]), boundReps(value[1])];
}

/** The reps as planned, be it triples; only what is no range gives way to the usual one. */
export const plannedRepRange = (value: unknown): [number, number] =>
  isRepRange(value) ? [...value] : boundRepRange(value);

/** Whether a value is two numbers in order. */
const isRepRange = (value: unknown): value is RepRange =>
  Array.isArray(value) && value.length === 2 && value.every(Number.isFinite) && value[0] <= value[1];

/** Whether an exercise takes the compound reps and rest. Face pulls move like rows, but only for the back of the shoulder. */
export function isPrescriptionCompound(exercise: Pick<ExerciseRecord, 'muscles' | 'pattern'>): boolean {
  const [target, ...others] = exercise.muscles.filter(({ role }) => role === 'direct');
  return (
    others.length > 0 ||
    (COMPOUND_PATTERNS.includes(exercise.pattern) && target?.muscleId !== 'deltoid_posterior')
  );
}

/** The rep range that the user's formula gives an exercise. */
export function baseRepRange(
  exercise: Pick<ExerciseRecord, 'muscles' | 'pattern'>,
  profile: TrainingProfile,
  formula: ResolvedTrainingFormula = resolveTrainingFormula(profile),
): [number, number] {
  if (isPrescriptionCompound(exercise)) return boundRepRange(formula.compoundRepRange);
  return wantsHighReps(exercise, profile, formula)
    ? [...HIGH_REP_ISOLATION_RANGE]
    : boundRepRange(formula.isolationRepRange);
}

/** Sets, reps and rest of an exercise that the user adds by hand. */
export function manualExerciseDose(
  exercise: Pick<ExerciseRecord, 'muscles' | 'pattern' | 'modality'>,
  profile: TrainingProfile,
  now: string,
): ExerciseDose {
  const formula = resolveTrainingFormula(profile, now);
  const strengthRest = isPrescriptionCompound(exercise)
    ? formula.compoundRestSeconds
    : formula.isolationRestSeconds;
  return {
    sets: clamp(formula.setsPerExercise, 1, MOST_SETS),
    repRange: baseRepRange(exercise, profile, formula),
    restSeconds: STRENGTH_MODALITIES.includes(exercise.modality) ? strengthRest : DRILL_REST_SECONDS,
  };
}

function setSeconds({ durationSeconds, repRange, tempo }: TimedBlock, exercise: TimedExercise): number {
  if (durationSeconds !== undefined && durationSeconds !== null) return durationSeconds;
  const secondsPerRep = tempo ? tempoSecondsPerRep(tempo) : USUAL_SECONDS_PER_REP;
  return Math.max(exercise.defaultDurationSeconds, (repRange?.[1] ?? 0) * secondsPerRep);
}

const boundReps = (reps: number): number =>
  clamp(Math.round(reps), PRESCRIPTION_LIMITS.minimumReps, PRESCRIPTION_LIMITS.maximumReps);

/** Small muscles do well on high reps, unless the user chose the range or trains for something else. */
function wantsHighReps(
  { muscles }: Pick<ExerciseRecord, 'muscles'>,
  { goal }: TrainingProfile,
  { customized }: ResolvedTrainingFormula,
): boolean {
  if (customized.includes('isolationRepMin') || customized.includes('isolationRepMax')) return false;
  const target = muscles.find(({ role }) => role === 'direct')?.muscleId;
  const isGrowthGoal = goal === 'hypertrophy' || goal === 'general';
  return isGrowthGoal && target !== undefined && HIGH_REP_ISOLATION_MUSCLES.includes(target);
}
