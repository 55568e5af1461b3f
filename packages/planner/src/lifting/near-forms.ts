import { EXERCISES, type ExerciseRecord, exerciseById, isEasier, isUnloaded } from '@velmo/exercise-catalog';
import { isBigLift, mainMuscle, SKILL_TIERS } from '@velmo/training-engine';

/**
 * The other forms of exercises that ask at least as much of the body: what hurts or is too hard does so with another grip
 * too, and on the treadmill as on the street.
 */
export const nearForms = (exerciseIds: readonly string[]): string[] => relatives(exerciseIds, isNearForm);

/** What nobody does in the place of exercises that are too hard: those that ask for more on the same muscle. */
export const harderForms = (exerciseIds: readonly string[]): string[] => relatives(exerciseIds, isHarderForm);

type Relation = (other: ExerciseRecord, exercise: ExerciseRecord) => boolean;

const relatives = (exerciseIds: readonly string[], isRelative: Relation): string[] =>
  exerciseIds
    .flatMap((id) => exerciseById(id) ?? [])
    .flatMap((exercise) => EXERCISES.filter((other) => isRelative(other, exercise)).map(({ id }) => id));

export const isNearForm: Relation = (other, exercise) =>
  other.pattern === exercise.pattern &&
  other.loadSemantics === exercise.loadSemantics &&
  exercise.demands.every((demand) => other.demands.includes(demand)) &&
  (other.bodyweightFraction ?? 0) >= (exercise.bodyweightFraction ?? 0) &&
  SKILL_TIERS.indexOf(other.skillTier) >= SKILL_TIERS.indexOf(exercise.skillTier);

export const isHarderForm: Relation = (other, exercise) =>
  (other.pattern === exercise.pattern ||
    (isBigLift(exercise) && mainMuscle(other) === mainMuscle(exercise))) &&
  isEasier(exercise, other) &&
  (other.skillTier !== exercise.skillTier || isHeavyByItself(other)) &&
  !isBodyInPlaceOfLoad(other, exercise);

/** There is a lighter dumbbell, band or cable for every arm. A bar and a body weigh what they weigh, and legs carry one. */
const isHeavyByItself = ({ demands, loadSemantics }: ExerciseRecord): boolean =>
  demands.includes('legWork') || HEAVY_BY_THEMSELVES.includes(loadSemantics);

const HEAVY_BY_THEMSELVES: readonly ExerciseRecord['loadSemantics'][] = [
  'barTotal',
  'bodyweightOnly',
  'addedToBodyweight',
];

/** Who can't push a heavy sledge away still squats without any weight, on both legs. */
const isBodyInPlaceOfLoad: Relation = (other, exercise) =>
  other.pattern === exercise.pattern &&
  other.demands.includes('legWork') &&
  other.unilateral === exercise.unilateral &&
  isUnloaded(other) &&
  !isUnloaded(exercise);
