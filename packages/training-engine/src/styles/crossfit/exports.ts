export { BENCHMARKS, type BenchmarkMovement, type BenchmarkWod } from './benchmark-table';
export { benchmarkById, benchmarkRecords, isBenchmarkPr } from './benchmarks';
export { CROSSFIT_REASON_TEXT } from './reason-texts';
export { CROSSFIT_SKILLS, type CrossfitSettings, crossfitSettings, defaultCrossfitLevel } from './settings';
export { type Wod, type WodMovement, wodDirectMuscles, wodExerciseIds, wodOfPlan } from './wod';
export {
  isForTime,
  SCORING,
  TIER_NAMES,
  type TimeDomain,
  timeDomainOf,
  WOD_FORMAT_NAMES,
  type WodScoring,
  type WodUnit,
  wodScoring,
} from './wod-formats';
export { withWodScore, wodScoreValue } from './wod-score';
export { describeCrossfitCoachChange, wodHeadline } from './wod-texts';
