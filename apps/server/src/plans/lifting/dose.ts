import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';
import { estimateBlockSeconds, manualExerciseDose, type ReasonToken } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import type { MuscleNeed } from './muscle-needs';

/** How much of an exercise is planned, before its load. */
export type Dose = {
  readonly sets: number;
  readonly repRange: [number, number];
  readonly restSeconds: number;
  /** Reps in reserve. */
  readonly targetRir: number;
  /** Of one set that is held instead of counted. */
  readonly durationSeconds: number | null;
  readonly reasons: readonly ReasonToken[];
};

const HEAVY_PATTERNS: readonly MovementPattern[] = [
  'squat',
  'hinge',
  'horizontal_push',
  'horizontal_pull',
  'vertical_push',
  'vertical_pull',
  'dip',
];
/** Moves of the own body that are too hard for many reps. */
const HARD_BODYWEIGHT_PATTERNS: readonly MovementPattern[] = ['vertical_pull', 'dip'];
const EASY_BODYWEIGHT_REPS: [number, number] = [10, 20];
const HARD_BODYWEIGHT_REPS: [number, number] = [4, 10];
const PRESSING_BODYWEIGHT_REPS: [number, number] = [8, 15];
const BAND_REPS: [number, number] = [12, 20];

/** In sessions this short nobody has time for long rests. */
const SHORT_SESSION_MINUTES = 30;
const SHORT_REST_SECONDS = 60;
const SORE_RIR = 4;

/** Whether an exercise is one of the big lifts that a session is built on. */
export const isBigLift = ({ pattern, muscles }: Pick<ExerciseRecord, 'pattern' | 'muscles'>): boolean =>
  HEAVY_PATTERNS.includes(pattern) &&
  muscles.some(({ muscleId, role }) => role === 'direct' && muscleId !== 'deltoid_posterior');

export function doseOf(exercise: ExerciseRecord, need: MuscleNeed, today: Today, demand: Demand): Dose {
  const usual = manualExerciseDose(exercise, today.profile, today.now);
  const isSore = need.state === 'sore';
  const fewerSets = demand.fewerSets + (need.state === 'fresh' ? 0 : 1);
  const isShort = today.profile.durationMinutes <= SHORT_SESSION_MINUTES;
  const rir = isBigLift(exercise) ? demand.heavyRir : demand.rir;
  return {
    sets: Math.max(1, usual.sets - fewerSets),
    repRange: repRangeOf(exercise, usual.repRange),
    restSeconds: isShort ? Math.min(SHORT_REST_SECONDS, usual.restSeconds) : usual.restSeconds,
    targetRir: isSore ? Math.max(SORE_RIR, rir) : rir,
    durationSeconds: exercise.logging === 'duration' ? exercise.defaultDurationSeconds : null,
    reasons: [
      ...need.reasons,
      ...(isSore ? [{ code: 'MODERATE_SORENESS_REDUCED_DEMAND' }] : []),
      ...(need.state === 'taxed' ? [{ code: 'RECENTLY_TAXED_REDUCED_DOSE' }] : []),
    ],
  };
}

export const doseSeconds = (dose: Dose, exercise: ExerciseRecord): number =>
  estimateBlockSeconds(dose, exercise);

/** Where no weight can be chosen, the reps follow from how hard the movement is by itself. */
function repRangeOf(
  { loadSemantics, pattern }: ExerciseRecord,
  usual: readonly [number, number],
): [number, number] {
  if (loadSemantics === 'band') return BAND_REPS;
  if (loadSemantics !== 'bodyweightOnly') return [...usual];
  if (HARD_BODYWEIGHT_PATTERNS.includes(pattern)) return HARD_BODYWEIGHT_REPS;
  return HEAVY_PATTERNS.includes(pattern) && pattern !== 'squat' && pattern !== 'hinge'
    ? PRESSING_BODYWEIGHT_REPS
    : EASY_BODYWEIGHT_REPS;
}
