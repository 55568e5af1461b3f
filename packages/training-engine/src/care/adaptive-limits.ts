import type { AdaptiveLimits, TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import {
  demands,
  fromOwnChair,
  isArmMove,
  isImpact,
  isLegMove,
  isOnKnees,
  leavesSeat,
  needsFloor,
  needsStanding,
  needsTwoHands,
  onSeatedMachine,
} from './exercise-demands';

/** Whether what the user's body allows rules the exercise out. */
export function adaptiveExcluded(exercise: ExerciseRecord, limits: AdaptiveLimits | undefined): boolean {
  if (!limits) return false;
  return (
    (limits.noImpact === true && isImpact(exercise)) ||
    (limits.osteoporosis === true && strainsWeakBones(exercise)) ||
    (limits.noLegWork === true && (isLegMove(exercise) || needsStanding(exercise))) ||
    (limits.seatedOnly && !worksSeated(exercise, limits.canTransfer === true)) ||
    // Care drills move from the floor to the bed. A lunge is half the way down, on one leg.
    (limits.noFloor === true &&
      (needsFloor(exercise) || exercise.pattern === 'lunge') &&
      exercise.modality !== 'rehab') ||
    (limits.arm !== undefined && (needsTwoHands(exercise) || bendsFromEitherHand(exercise))) ||
    (limits.leg !== undefined && needsBothLegs(exercise))
  );
}

/** The profile with every exercise of the catalog excluded that its limits rule out. */
export function applyAdaptiveLimits(
  profile: TrainingProfile,
  catalog: readonly ExerciseRecord[] = EXERCISES,
): TrainingProfile {
  const excluded = catalog.filter((exercise) => adaptiveExcluded(exercise, profile.adaptiveLimits));
  if (excluded.length === 0) return profile;
  const excludedExerciseIds = [...new Set([...profile.excludedExerciseIds, ...excluded.map(({ id }) => id)])];
  return { ...profile, excludedExerciseIds };
}

/**
 * Vertebrae break where the back bends or turns, and above all with a weight, a jolt or two straight legs pulling at it.
 * Squats and presses that hold it upright are what bones need.
 */
const strainsWeakBones = (exercise: ExerciseRecord): boolean =>
  demands('roundedSpine')(exercise) ||
  demands('twistedSpine')(exercise) ||
  demands('turnedChest')(exercise) ||
  demands('liftedHead')(exercise) ||
  demands('explosive')(exercise) ||
  isHeadDown(exercise) ||
  isDeepOnOneLeg(exercise) ||
  (exercise.pattern === 'hip_flexion' && exercise.modality !== 'rehab') ||
  (['hinge', 'trunk_lateral_flexion'].includes(exercise.pattern) &&
    exercise.loadSemantics !== 'bodyweightOnly') ||
  // On a Roman chair or a machine the back begins folded forward.
  (exercise.pattern === 'trunk_extension' && !needsFloor(exercise)) ||
  (exercise.pattern === 'horizontal_pull' && demands('loadedSpine')(exercise));

/** From handstands to push-ups with the hips up: a slip lands on the head and neck. */
export const isHeadDown = ({ demands, pattern }: Pick<ExerciseRecord, 'demands' | 'pattern'>): boolean =>
  pattern === 'handstand' || (pattern === 'vertical_push' && demands.includes('bodyOnArms'));

/** Squats far down with the weight on one leg, out of which one falls. */
export const isDeepOnOneLeg = ({ demands, skillTier }: ExerciseRecord): boolean =>
  demands.includes('deepKneeBend') && skillTier !== 'beginner';

/** Whether a user who stays seated can do it; `canTransfer` is one who can move to a machine or a mat. */
function worksSeated(exercise: ExerciseRecord, canTransfer: boolean): boolean {
  const isDrill = exercise.modality === 'rehab';
  if (needsStanding(exercise) || leavesSeat(exercise) || exercise.modality === 'cardio') return false;
  if (needsFloor(exercise) && !(isDrill && canTransfer)) return false;
  return canTransfer || isDrill || fromOwnChair(exercise);
}

/** A weight in one hand works the other side of the trunk: with a single hand, one side would never get its turn. */
const bendsFromEitherHand = (exercise: ExerciseRecord): boolean =>
  exercise.unilateral &&
  !isLegMove(exercise) &&
  !isArmMove(exercise) &&
  (exercise.loadSemantics === 'perDumbbell' ||
    (exercise.pattern === 'trunk_lateral_flexion' && exercise.loadSemantics !== 'bodyweightOnly'));

const needsBothLegs = (exercise: ExerciseRecord): boolean =>
  needsStanding(exercise) ||
  isOnKnees(exercise) ||
  isImpact(exercise) ||
  (isLegMove(exercise) && !exercise.unilateral && !onSeatedMachine(exercise) && !isCurledLying(exercise));

/** A band pulls at one foot as well as at both. */
const isCurledLying = ({ demands, loadSemantics, pattern }: ExerciseRecord): boolean =>
  pattern === 'knee_flexion' && loadSemantics === 'band' && demands.includes('onBelly');
