/*
 * Brings the separate judges together under the names of the demands and runs them all over an
 * exercise. The result is a copy of the exercise with the list of demands that held; the object
 * passed in stays as it was.
 */
import type { BodyDemand, ExerciseRecord } from '@velmo/exercise-catalog/making';
import { needsBothHands } from './hands';
import { isArmMove, isLegMove } from './limbs';
import {
  isBodyOnArms,
  isHanging,
  isKneeling,
  isOnBack,
  isOnBelly,
  isOnFloor,
  isOnOneLeg,
  isStanding,
  isWeightOnHands,
  leavesSeat,
} from './postures';
import { archesSpine, liftsHead, roundsSpine, turnsChest, twistsSpine } from './spine';
import {
  bendsKneeDeep,
  isExplosive,
  isImpact,
  loadsSpine,
  reachesFar,
  strainsGroin,
  strainsNeck,
  strainsShoulder,
} from './strains';
import type { Judged } from './words';

/**
 * The Record type makes the compiler ask for a judge as soon as BodyDemand gains a member, so a
 * new demand can't be left out unnoticed.
 */
const JUDGES: Readonly<Record<BodyDemand, (exercise: Judged) => boolean>> = {
  standing: isStanding,
  onOneLeg: isOnOneLeg,
  floor: isOnFloor,
  onBelly: isOnBelly,
  onBack: isOnBack,
  kneeling: isKneeling,
  weightOnHands: isWeightOnHands,
  bodyOnArms: isBodyOnArms,
  hanging: isHanging,
  bothHands: needsBothHands,
  leavingSeat: leavesSeat,
  legWork: isLegMove,
  armWork: isArmMove,
  impact: isImpact,
  explosive: isExplosive,
  loadedSpine: loadsSpine,
  roundedSpine: roundsSpine,
  archedSpine: archesSpine,
  twistedSpine: twistsSpine,
  turnedChest: turnsChest,
  liftedHead: liftsHead,
  deepKneeBend: bendsKneeDeep,
  strainedShoulder: strainsShoulder,
  strainedNeck: strainsNeck,
  longReach: reachesFar,
  strainedGroin: strainsGroin,
};
/**
 * Keys come in the order written above, and withDemands keeps it, so moving an entry in JUDGES
 * reorders the demands in the records.
 */
const DEMANDS = Object.keys(JUDGES) as BodyDemand[];

/** Writes into the record what the exercise asks of the body. */
export const withDemands = (exercise: Judged): ExerciseRecord => ({
  ...exercise,
  demands: DEMANDS.filter((demand) => JUDGES[demand](exercise)),
});
