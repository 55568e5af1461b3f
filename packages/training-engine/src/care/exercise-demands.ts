import { type BodyDemand, type ExerciseRecord, everyKitHas, SEATED_MACHINES } from '@velmo/exercise-catalog';

/** Kit for a user who stays in a chair or wheelchair. */
const OWN_CHAIR_EQUIPMENT: ReadonlySet<string> = new Set([
  'bodyweight',
  'dumbbells',
  'bands',
  'cable',
  'kettlebell',
  'plates',
  'wall',
  'towel',
  'ball',
  'chair',
  'light_ball',
  'mini_band',
]);

/** Whether the exercise asks for it of the body. */
export const demands =
  (demand: BodyDemand) =>
  (exercise: Pick<ExerciseRecord, 'demands'>): boolean =>
    exercise.demands.includes(demand);

export const needsStanding = demands('standing');
export const needsFloor = demands('floor');
export const needsTwoHands = demands('bothHands');
export const isOnKnees = demands('kneeling');
export const leavesSeat = demands('leavingSeat');
export const isLegMove = demands('legWork');
export const isArmMove = demands('armWork');
export const isImpact = demands('impact');

/** Whether every way of doing the exercise has a machine with a seat. */
export const onSeatedMachine = (exercise: ExerciseRecord): boolean => everyKitHas(exercise, SEATED_MACHINES);

/** Whether the exercise can be done in a wheelchair or on the user's own chair. */
export const fromOwnChair = ({ equipmentAlternatives }: ExerciseRecord): boolean =>
  equipmentAlternatives.some((kit) => kit.every((item) => OWN_CHAIR_EQUIPMENT.has(item)));
