import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';

/** A raised arm weighs as much as the first dumbbells, so that the next ones are less of a step than they seem. */
const ARM_KG = 2.5;
const ARM_RAISES: readonly MovementPattern[] = [
  'shoulder_abduction',
  'shoulder_flexion',
  'horizontal_abduction',
];
/** Where it isn't the arms alone that move. */
const BESIDE_DUMBBELL_KG: Readonly<Partial<Record<MovementPattern, number>>> = {
  ...Object.fromEntries(ARM_RAISES.map((pattern) => [pattern, ARM_KG])),
  squat: 15,
  lunge: 10,
  plantar_flexion: 20,
};
/** A leg that hinges by itself carries the other one, too. */
const OTHER_LEG_KG = 5;

/** What is lifted of the body with each dumbbell, or with a light stack: the load alone would exaggerate every step. */
export const bodyKgBesideLoad = ({
  loadSemantics,
  pattern,
  unilateral,
}: Pick<ExerciseRecord, 'loadSemantics' | 'pattern' | 'unilateral'>): number => {
  if (loadSemantics === 'perDumbbell') {
    return unilateral && pattern === 'hinge' ? OTHER_LEG_KG : (BESIDE_DUMBBELL_KG[pattern] ?? 0);
  }
  return ARM_RAISES.includes(pattern) ? ARM_KG : 0;
};
