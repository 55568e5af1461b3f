import { type ExerciseRecord, isEasier, isUnloaded } from '@velmo/exercise-catalog';
import { isBigLift, isMobilityModality, mainMuscle, SKILL_TIERS } from '@velmo/training-engine';
import { isStrengthWork } from './lift-kinds';

type Relation = (other: ExerciseRecord, exercise: ExerciseRecord) => boolean;

/**
 * The other forms of an exercise that ask at least as much of the body: what hurts or is too hard does so with another grip
 * too, and on the treadmill as on the street.
 */
export const isNearForm: Relation = (other, exercise) =>
  other.pattern === exercise.pattern &&
  other.loadSemantics === exercise.loadSemantics &&
  exercise.demands.every((demand) => other.demands.includes(demand)) &&
  (other.bodyweightFraction ?? 0) >= (exercise.bodyweightFraction ?? 0) &&
  SKILL_TIERS.indexOf(other.skillTier) >= SKILL_TIERS.indexOf(exercise.skillTier);

/**
 * What nobody does in the place of exercises that are too hard: their other forms, and what asks for more on the same muscle.
 * Whoever squats with a bar from week to week goes on with it and the like, however hard the leg press is for them.
 */
export function asHardAs(
  tooHard: readonly ExerciseRecord[],
  practised: readonly ExerciseRecord[],
): (exercise: ExerciseRecord) => boolean {
  const goesAnyway = practised.filter((each) => !tooHard.includes(each));
  const isShown = (exercise: ExerciseRecord, other: ExerciseRecord) =>
    goesAnyway.some((each) => isHarderForm(each, other) && !isEasier(each, exercise));
  return (exercise) =>
    !goesAnyway.includes(exercise) &&
    tooHard.some(
      (other) =>
        isOfKind(exercise, other) &&
        (isNearForm(exercise, other) || (isHarderForm(exercise, other) && !isShown(exercise, other))),
    );
}

/**
 * A lift that is too hard tells of lifts alone: warm-ups, stretches and bikes go without any strength. A drill tells only of
 * those for the same muscle, since drills of all kinds share a pattern.
 */
const isOfKind: Relation = (other, exercise) => {
  if (isStrengthWork(exercise)) return isStrengthWork(other);
  return !isMobilityModality(exercise.modality) || mainMuscle(other) === mainMuscle(exercise);
};

/** Those that ask for more on the same muscle. */
const isHarderForm: Relation = (other, exercise) =>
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
