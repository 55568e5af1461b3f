export { isExerciseEligible, type PainToday } from './eligibility';
export { etiquettePenalty, type StationUse, stationOf } from './etiquette';
export { exercisePopularity, type PopularityTier, popularityOf } from './popularity';
