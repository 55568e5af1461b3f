import { CALISTHENICS_KIT_TWINS, CALISTHENICS_LADDERS, ladderStepOf } from '@velmo/exercise-catalog';

const STEPS = CALISTHENICS_LADDERS.flatMap(({ steps }) => steps);

/** Every exercise that stands on a ladder, or does the work of one that does. */
export const CALISTHENICS_EXERCISE_IDS: ReadonlySet<string> = new Set([
  ...STEPS.map(({ exerciseId }) => exerciseId),
  ...Object.values(CALISTHENICS_KIT_TWINS),
]);

/** The steps before a big jump: their target must be hit in two sessions running. */
export const CALISTHENICS_CONFIRM_EXIT: ReadonlySet<string> = new Set([
  ...STEPS.filter(({ type }) => type === 'eccentric').map(({ exerciseId }) => exerciseId),
  'bodyweight_bulgarian_split_squat',
  'archer_squat',
  'box_pistol_squat',
  'shrimp_squat',
  'bodyweight_single_leg_rdl',
  'slider_hamstring_curl',
]);

/** The steps at the foot of the pull ladder, which only prepare for pulling. */
export const CALISTHENICS_PREP_STEPS: ReadonlySet<string> = new Set(['wger_182', 'scapular_pullup']);

/** The exercise of the ladder step whose work an exercise does; any other exercise is its own. */
export const ladderStepId = (exerciseId: string): string =>
  ladderStepOf(exerciseId)?.step.exerciseId ?? exerciseId;
