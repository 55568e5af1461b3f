export { askedBeside } from '../load/asked-beside';
export { isFarTooFew, otherBandReason } from '../load/band-advice';
export { isBigLift, isForTrunkMuscles, mainMuscle, TRUNK_MUSCLES } from '../load/big-lifts';
export { bodyKgBesideLoad } from '../load/body-beside-load';
export {
  baseRepRange,
  boundRepRange,
  type ExerciseDose,
  estimateBlockSeconds,
  HOLD_CAP_SECONDS,
  HOLD_EXERCISE_IDS,
  HOLD_STEP_SECONDS,
  isPrescriptionCompound,
  manualExerciseDose,
  plannedRepRange,
  secondsBeforeWork,
} from '../load/dose';
export {
  barEquivalentOf,
  EMPTY_IMPLEMENT_KG,
  emptyBarKg,
  emptyImplementKg,
  FREE_WEIGHT_STEP_KG,
  hasListedLoads,
  inLoadSteps,
  KETTLEBELL_SIZES_KG,
  type LoadClass,
  lightestLoadKg,
  loadClassOf,
  loadInUnitKg,
  loadStepAtKg,
  loadsInUnitKg,
  mostHeldKg,
  POUND_STEP_KG,
  plannedLoadStepKg,
  type RoundingDirection,
  roundPlannedLoadKg,
  stepInUnitKg,
  takesExternalLoad,
} from '../load/load-steps';
export {
  autoregulateNextSet,
  DAYS_TO_TRY_AGAIN,
  type NextSetChange,
  repTolerance,
  tooHeavyKg,
  wasFarTooHeavy,
} from '../load/next-set';
export {
  type BestOneRepMax,
  bestEstimatedOneRepMax,
  comparableExerciseHistory,
  E1RM_MAX_REPS,
  estimatedOneRepMax,
  estimateOneRepMax,
  loadForReps,
  oneRepMaxFactor,
  REPS_TO_DOUBLE,
  repsAtLoad,
  showsStrength,
  tellsOfMax,
} from '../load/one-rep-max';
export {
  LOST_REPS,
  MOST_REPS,
  noWeakerThanLater,
  REPS_JUST_SHORT,
  REPS_UNCOUNTED,
  RIR_OF_CAREFUL,
  RIR_UNCOUNTED,
  repsAgain,
  repsEased,
  repsLeaving,
  repsToAdd,
} from '../load/reps-again';
export { countDoneSets, type ShortenedSession, shortenActiveSession } from '../load/session-shortening';
export {
  STARTING_LIFT_SLOT_TEXT,
  STARTING_LIFT_SLOTS,
  STARTING_LIFT_VARIATIONS,
  type StartingLiftConvention,
  type StartingLiftSlot,
  type StartingLiftVariation,
} from '../load/starting-lift-tables';
export {
  activeStartingLifts,
  type StartingLiftPrescription,
  sameStartingLiftMovement,
  startingLiftAgeDays,
  startingLiftBounds,
  startingLiftCapKg,
  startingLiftConfidence,
  startingLiftE1rmKg,
  startingLiftInputError,
  startingLiftPrescription,
  startingLiftReference,
  startingLiftRepFloor,
  startingLiftUnusual,
  startingLiftVariation,
} from '../load/starting-lifts';
export {
  formatTempo,
  isLoweredSlowly,
  repsAtUsualPace,
  SLOW_LOWERING,
  SLOW_SHARE,
  tempoFor,
  tempoSecondsPerRep,
} from '../load/tempo';
export {
  REST_AFTER_LIGHT_SET_SECONDS,
  restAfterWarmupSet,
  smartWarmupCount,
  type WarmupSet,
  warmupSetsFor,
} from '../load/warmup-sets';
