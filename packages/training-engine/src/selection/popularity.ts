import type { TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord, Popularity } from '@velmo/exercise-catalog';

/** How common an exercise is among users with the same goal and experience. */
export type PopularityTier = Popularity | 'occasional';

type TierScores = Readonly<Record<PopularityTier, number>>;

/** On top for everyone who trains for strength. */
export const STRENGTH_STAPLES: readonly string[] = Object.freeze([
  'barbell_squat',
  'barbell_bench',
  'barbell_deadlift',
  'barbell_ohp',
  'barbell_row',
  'weighted_pullup',
]);

/** On top for those past their first months who train to grow or in general. */
export const BARBELL_STAPLES: readonly string[] = Object.freeze([
  'barbell_bench',
  'barbell_squat',
  'barbell_rdl',
  'barbell_deadlift',
]);

/** What a tier adds when exercises are picked. */
export const POPULARITY_BONUS: TierScores = Object.freeze({
  top: 0.55,
  everyday: 0.4,
  common: 0.15,
  occasional: 0,
});

/** What a tier adds to the quality of a plan. */
export const POPULARITY_QUALITY: TierScores = Object.freeze({
  top: 0.9,
  everyday: 0.6,
  common: 0.2,
  occasional: -0.4,
});

/** What a tier adds when an exercise is replaced. */
export const POPULARITY_SWAP: TierScores = Object.freeze({
  top: 1,
  everyday: 0.7,
  common: 0.3,
  occasional: 0,
});

export function popularityOf(
  { id, popularity }: Pick<ExerciseRecord, 'id' | 'popularity'>,
  goal: TrainingProfile['goal'],
  experience: TrainingProfile['experience'],
): PopularityTier {
  const isExperienced = experience === 'intermediate' || experience === 'advanced';
  const isGrowthGoal = goal === 'hypertrophy' || goal === 'general';
  if (goal === 'strength' && STRENGTH_STAPLES.includes(id)) return 'top';
  if (isGrowthGoal && isExperienced && BARBELL_STAPLES.includes(id)) return 'top';
  return popularity ?? 'occasional';
}

/** The bonus of an exercise when exercises are picked. */
export function exercisePopularity(
  exercise: Pick<ExerciseRecord, 'id' | 'popularity'>,
  goal: TrainingProfile['goal'],
  experience: TrainingProfile['experience'],
): number {
  return POPULARITY_BONUS[popularityOf(exercise, goal, experience)];
}
