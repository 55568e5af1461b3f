import { dayOrUtcDay } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import {
  assessLifts,
  COMPARISON_DAYS,
  comparedSets,
  type LiftAssessment,
} from '../../progress/lift-assessments';
import { foodCards } from './food-cards';
import { historyCards } from './history-cards';
import { liftCards } from './lift-cards';
import { type NutritionDay, nutritionDays } from './nutrition-days';
import type { RecommendationCard } from './recommendation-card';
import type { RecommendationQuestion } from './recommendation-question';

export type Recommendations = {
  readonly cards: readonly RecommendationCard[];
  /** The last seven days, newest first. */
  readonly nutritionDays: readonly NutritionDay[];
  readonly assessments: readonly LiftAssessment[];
  /** Finished workouts with sets that were compared. */
  readonly completedSessions: number;
  readonly comparisonWindowDays: number;
};

/** What the coach suggests to look at, from eight weeks of training and seven days of food. */
export function deriveRecommendations(question: RecommendationQuestion): Recommendations {
  const { now, timezone, profile, catalog = EXERCISES } = question;
  if (Number.isNaN(Date.parse(now))) throw new RangeError('Invalid recommendation date');
  const day = dayOrUtcDay(now, timezone);
  const sets = comparedSets(question.sets, question.sessions, now);
  const assessments = assessLifts(sets, now, catalog);
  const completedSessions = new Set(sets.map(({ sessionId }) => sessionId)).size;
  const days = nutritionDays(question);
  return {
    cards: [
      ...liftCards({ now, day, sets, assessments, completedSessions, catalog }),
      ...(profile ? historyCards(question, profile, sets, completedSessions, day) : []),
      ...(question.nutritionEnabled ? foodCards(days, question.targets, day) : []),
    ],
    nutritionDays: days,
    assessments,
    completedSessions,
    comparisonWindowDays: COMPARISON_DAYS,
  };
}
