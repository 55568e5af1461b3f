import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { etiquettePenalty, isBigLift, stationOf } from '@velmo/training-engine';
import { isHipThrust, isWeighed } from '../lift-kinds';
import { isPull } from '../stand-ins';
import { isGym } from '../weights-at-home';
import { isWished } from '../wishes';
import { type Choice, isForTrunk, isForYoungBacks, NEVER } from './choice';

/** What an exercise adds to those that are planned already. */
export const besideOthers = (
  exercise: ExerciseRecord,
  planned: readonly ExerciseRecord[],
  choice: Choice,
): number =>
  trunkTwice(exercise, planned, choice) +
  secondHipThrust(exercise, planned, choice) +
  bridgeAfterHinge(exercise, planned, choice) +
  secondExtension(exercise, planned, choice) +
  secondCurl(exercise, planned, choice) +
  secondRaise(exercise, planned, choice) +
  secondPullOnStack(exercise, planned, choice) +
  secondRowByHand(exercise, planned, choice) +
  secondPullUp(exercise, planned, choice) +
  straightArmsAlone(exercise, planned, choice) +
  secondHeavyBack(exercise, planned, choice) +
  backAfterHinge(exercise, planned, choice) -
  keptFromOthers(exercise, planned, choice);

type Beside = (exercise: ExerciseRecord, planned: readonly ExerciseRecord[], choice: Choice) => number;

/** An older trunk that was held steady needs no crunches after it. */
const trunkTwice: Beside = (exercise, planned, { isOlder }) =>
  isOlder && isForTrunk(exercise) && isForYoungBacks(exercise) && planned.some(isForTrunk) ? NEVER : 0;

/** After hip thrusts with a bar those with a dumbbell are only lighter; a kickback is something else. */
const secondHipThrust: Beside = (exercise, planned) =>
  isHipThrust(exercise) && planned.some(isHipThrust) ? -5 : 0;

/** Hips that have hinged on one leg gain nothing from a bridge on one leg, with the floor under it. */
const bridgeAfterHinge: Beside = (exercise, planned) =>
  exercise.pattern === 'hip_extension' &&
  exercise.unilateral &&
  !isWeighed(exercise) &&
  planned.some(({ pattern, unilateral }) => pattern === 'hinge' && unilateral)
    ? NEVER
    : 0;

/** Of two triceps extensions one has the arms behind the head or is done lying, whatever is in the hands. */
const secondExtension: Beside = (exercise, planned) =>
  [isBehindHead, isLyingExtension].some((isMeant) => isMeant(exercise) && planned.some(isMeant)) ? -2 : 0;

/** After a curl with a bar one with another bar is the same again; with the thumbs up it works more of the arm. */
const secondCurl: Beside = (exercise, planned) =>
  exercise.pattern === 'elbow_flexion' &&
  planned.some((each) => each.pattern === exercise.pattern && worksForearms(each) === worksForearms(exercise))
    ? -2
    : 0;

const worksForearms = ({ muscles }: ExerciseRecord): boolean =>
  muscles.some(({ muscleId, setCredit }) => muscleId === 'forearms' && setCredit > 0.5);

/** An arm that is raised to the side does the same work with a dumbbell, a cable or a band. */
const secondRaise: Beside = ({ pattern }, planned) =>
  pattern === 'shoulder_abduction' && planned.some((each) => each.pattern === pattern) ? NEVER : 0;

const isBehindHead = ({ demands, pattern }: ExerciseRecord): boolean =>
  pattern === 'elbow_extension' && demands.includes('strainedShoulder');

const isLyingExtension = ({ demands, pattern }: ExerciseRecord): boolean =>
  pattern === 'elbow_extension' && demands.includes('onBack');

/** After a row or a pulldown at the cable another on a stack is the same again; a dumbbell, a bar or straight arms ask for more. */
const secondPullOnStack: Beside = (exercise, planned) =>
  isPullOnStack(exercise) && planned.some((each) => isPullOnStack(each) && each.pattern === exercise.pattern)
    ? -1.5
    : 0;

const isPullOnStack = (exercise: ExerciseRecord): boolean =>
  isPull(exercise) && exercise.loadSemantics === 'machineStack' && isBigLift(exercise);

/** One hand rows the same way whatever the other one leans on. */
const secondRowByHand: Beside = (exercise, planned) =>
  isRowByHand(exercise) && planned.some(isRowByHand) ? NEVER : 0;

const isRowByHand = ({ loadSemantics, pattern, unilateral }: ExerciseRecord): boolean =>
  pattern === 'horizontal_pull' && unilateral && loadSemantics === 'perDumbbell';

/** After pull-ups another grip is the same again: a back has more from a row. */
const secondPullUp: Beside = (exercise, planned) =>
  isPullUp(exercise) && planned.some(isPullUp) ? NEVER : 0;

/** Who wants more of their lats pulls something heavy down before straight arms do. */
const straightArmsAlone: Beside = ({ pattern }, planned, { today }) =>
  pattern === 'shoulder_extension' &&
  isWished('lats', today) &&
  !planned.some((each) => each.pattern === 'vertical_pull')
    ? -2
    : 0;

const isPullUp = ({ demands, pattern }: ExerciseRecord): boolean =>
  pattern === 'vertical_pull' && demands.includes('hanging');

/** Who squats with a bar for size has more of a hinge that leaves the floor alone. */
const secondHeavyBack: Beside = (exercise, planned, { today: { profile } }) =>
  profile.goal !== 'strength' && exercise.progressionFamily === 'deadlift' && planned.some(isBarSquat)
    ? -3
    : 0;

/** A back that has held the weight of a hinge needs no extensions after it; the hamstrings gain more from a curl. */
const backAfterHinge: Beside = ({ pattern }, planned) =>
  pattern === 'trunk_extension' && planned.some((each) => each.pattern === 'hinge') ? NEVER : 0;

const isBarSquat = ({ loadSemantics, pattern }: ExerciseRecord): boolean =>
  pattern === 'squat' && loadSemantics === 'barTotal';

/** In a full gym small exercises aren't worth standing in line for. */
const QUEUE = 1.2;

/** What it keeps from others in the gym; infinite when it asks too much of them. At home nobody waits. */
const keptFromOthers: Beside = (exercise, planned, { today: { equipment, request, isFirst } }) => {
  if (!isGym(equipment)) return 0;
  const crowded = isFirst && request.options.crowdedGym === true;
  const use = stationOf(exercise, equipment);
  const others = planned.map((each) => stationOf(each, equipment));
  const isSecondCable = use.cableStacks > 0 && others.some(({ cableStacks }) => cableStacks > 0);
  if (crowded && isSecondCable) return Number.POSITIVE_INFINITY;
  const waits = crowded && use.station !== 'free' && !isBigLift(exercise);
  const penalty = etiquettePenalty({ use, planned: others, crowded, dualCableLastSession: false });
  return (penalty ?? Number.POSITIVE_INFINITY) + (waits ? QUEUE : 0);
};
