export {
  harmfulTo,
  isExerciseAllowed,
  isExerciseEligible,
  SKILL_TIERS,
  worksInjury,
} from '../selection/eligibility';
export { etiquettePenalty, type StationUse, stationOf } from '../selection/etiquette';
export { isForYoungerYears } from '../selection/late-years';
export { exercisePopularity, type PopularityTier, popularityOf } from '../selection/popularity';
export { isCardioPossible, isWalkPossible } from '../selection/possible-cardio';
