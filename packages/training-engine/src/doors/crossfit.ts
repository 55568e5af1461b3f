export { BENCHMARKS, type BenchmarkWod } from '../styles/crossfit/benchmark-table';
export { benchmarkById, benchmarkRecords, isBenchmarkPr } from '../styles/crossfit/benchmarks';
export { CROSSFIT_REASON_TEXT } from '../styles/crossfit/reason-texts';
export {
  CROSSFIT_SKILLS,
  crossfitSettings,
  defaultCrossfitLevel,
  type ResolvedCrossfitSettings,
} from '../styles/crossfit/settings';
export {
  type Wod,
  type WodMovement,
  wodDirectMuscles,
  wodExerciseIds,
  wodOfPlan,
} from '../styles/crossfit/wod';
export {
  isForTime,
  SCORING,
  TIER_NAMES,
  TIER_SHORT_NAMES,
  timeDomainOf,
  WOD_FORMAT_NAMES,
  type WodScoring,
  wodScoring,
} from '../styles/crossfit/wod-formats';
export { withScoresOf, withWodScore, wodScoreValue } from '../styles/crossfit/wod-score';
export { LEVEL_PLAN, WOD_TEMPLATES, type WodTemplate } from '../styles/crossfit/wod-templates';
export { describeCrossfitCoachChange, wodHeadline } from '../styles/crossfit/wod-texts';
