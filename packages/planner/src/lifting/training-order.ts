import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';
import { isBigLift, mainMuscle } from '@velmo/training-engine';
import { isHipThrust, kindOf } from './lift-kinds';
import type { PlannedLift } from './planned-lift';

/**
 * The heaviest comes first, with a press between squats and deadlifts; a back and hands that have rowed pull no heavy bar from
 * the floor; what tires least comes last.
 */
const ORDER: readonly MovementPattern[] = [
  'squat',
  'horizontal_push',
  'hinge',
  'horizontal_pull',
  'vertical_push',
  'vertical_pull',
  'dip',
  'lunge',
  'hip_extension',
  'horizontal_adduction',
  'shoulder_extension',
  'knee_extension',
  'knee_flexion',
  'shoulder_abduction',
  'horizontal_abduction',
  'elbow_extension',
  'elbow_flexion',
  'scapular_elevation',
  'hip_abduction',
  'hip_adduction',
  'plantar_flexion',
  'trunk_extension',
];
/**
 * What the user wants to bring up goes before everything, unless it is a small exercise: that waits for the first big lift, and
 * for those that its tired muscle would spoil.
 */
const FOCUS_EARLY = -100;
const FIRST_LIFT = -200;
const JUST_AFTER = 0.01;
/** A second raise comes after others have let the shoulder rest, and still before the trunk. */
const TWIN_LATER = 5;

/** The exercises as a coach would have them done. */
export function inTrainingOrder(lifts: readonly PlannedLift[]): PlannedLift[] {
  const big = lifts.map(({ exercise }) => exercise).filter(isBigLift);
  const isTwin = ({ exercise }: PlannedLift) =>
    lifts.find((each) => kindOf(each.exercise) === kindOf(exercise))?.exercise !== exercise;
  const usualRank = (lift: PlannedLift) => {
    const { exercise } = lift;
    // Without a barbell on the back the deadlift is the heaviest, and without any squat every hinge on both legs.
    const isHeaviest =
      exercise.pattern === 'hinge' &&
      !isOnOneLeg(exercise) &&
      exercise.loadSemantics !== 'bodyweightOnly' &&
      !big.some(
        ({ pattern, loadSemantics }) =>
          pattern === 'squat' && (exercise.progressionFamily !== 'deadlift' || loadSemantics === 'barTotal'),
      );
    // A second press waits until the other big lifts are done; of two the one with the bar comes first, then the flat one.
    const alike = big.filter(({ pattern }) => pattern === exercise.pattern);
    const [first] = [...alike].sort((one, other) => weightOf(other) - weightOf(one));
    const later = first === exercise ? 0 : ORDER.length + (isTwin(lift) ? TWIN_LATER : 0);
    const place = (isHeaviest ? -1 : placeOf(exercise)) + later;
    return place - weightOf(exercise) / ORDER.length;
  };
  const bigLifts = lifts.filter(({ exercise }) => isBigLift(exercise) && !isOnOneLeg(exercise));
  const wished = lifts.filter(
    (lift) => isWished(lift) && (isBigLift(lift.exercise) || isHipThrust(lift.exercise)),
  );
  const firstRank = Math.min(...(wished.length > 0 ? wished : bigLifts).map(usualRank));
  const rank = (lift: PlannedLift): number => {
    const usual = usualRank(lift);
    if (usual === firstRank) return FIRST_LIFT;
    const isBig = isBigLift(lift.exercise);
    if (!isWished(lift) || (!isBig && isTwin(lift))) return usual;
    // Nobody presses much after four sets for the triceps.
    const helped = isBig ? [] : bigLifts.filter(({ exercise }) => works(exercise, lift.need.muscleId));
    return Math.max(usual + FOCUS_EARLY, ...helped.map((each) => rank(each) + JUST_AFTER));
  };
  return lifts
    .map((lift) => ({ lift, rank: rank(lift) }))
    .sort((one, other) => one.rank - other.rank)
    .map(({ lift }) => lift);
}

/** What only helps a muscle that the user wants more of has its usual place. */
const isWished = ({ exercise, need }: PlannedLift): boolean =>
  need.isWished && mainMuscle(exercise) === need.muscleId;

const works = ({ muscles }: ExerciseRecord, muscleId: MuscleId): boolean =>
  muscles.some((muscle) => muscle.muscleId === muscleId && muscle.setCredit > 0);

const weightOf = (exercise: ExerciseRecord): number =>
  2 * Number(exercise.loadSemantics === 'barTotal' || isPullUp(exercise)) + Number(exercise.angle === 'flat');

/** Long sets on one leg after the other leave little for what is heavier, lunges among it. */
const isOnOneLeg = ({ pattern, unilateral }: ExerciseRecord): boolean => pattern === 'hinge' && unilateral;

/** The own body gets no lighter for arms that have rowed. */
const isPullUp = ({ demands, pattern }: ExerciseRecord): boolean =>
  pattern === 'vertical_pull' && demands.includes('hanging');

function placeOf(exercise: ExerciseRecord): number {
  if (isOnOneLeg(exercise)) return ORDER.length + ORDER.indexOf('lunge') + 0.5;
  if (isPullUp(exercise)) return ORDER.indexOf('horizontal_pull') - 0.5;
  const place = ORDER.indexOf(exercise.pattern);
  return place < 0 ? ORDER.length : place;
}
