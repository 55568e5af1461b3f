import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';

/** A load that can be lifted so often is half of what can be lifted once. */
export const REPS_TO_DOUBLE = 30;
/** Beyond so many, more of them tell little of heavier loads. */
const MOST_TELLING_REPS = 20;
/** What a pull-up moves at least before any weight is added. */
export const LIGHTEST_BODY_KG = 45;
/** A raised arm weighs as much as the first dumbbells, so that the next ones are less of a step than they seem. */
const ARM_KG = 2.5;
const ARM_RAISES: readonly MovementPattern[] = [
  'shoulder_abduction',
  'shoulder_flexion',
  'horizontal_abduction',
];
/** What else is lifted with each dumbbell, where it isn't the arms alone that move. */
const BESIDE_DUMBBELL_KG: Readonly<Partial<Record<MovementPattern, number>>> = {
  ...Object.fromEntries(ARM_RAISES.map((pattern) => [pattern, ARM_KG])),
  squat: 15,
  lunge: 10,
  plantar_flexion: 20,
};

/** What goes once, with what is moved of the body, by how often a load went. */
export const shownByReps = (kg: number, reps: number, exercise: ExerciseRecord): number =>
  (ownKgOf(exercise) + kg) * (1 + Math.min(MOST_TELLING_REPS, reps) / REPS_TO_DOUBLE);

/** What is moved beside the load. */
export const ownKgOf = ({ loadSemantics, pattern }: ExerciseRecord): number => {
  if (loadSemantics === 'addedToBodyweight') return LIGHTEST_BODY_KG;
  if (loadSemantics === 'perDumbbell') return BESIDE_DUMBBELL_KG[pattern] ?? 0;
  return ARM_RAISES.includes(pattern) ? ARM_KG : 0;
};
