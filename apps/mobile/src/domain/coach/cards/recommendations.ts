import { dayOrUtcDay } from '@velmo/contracts';
import { comparedSets, type LiftAssessment, liftAssessments } from '../../progress/strength/lift-assessments';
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
};

/** What the coach suggests to look at, from eight weeks of training and seven days of food. */
export const deriveRecommendations = (question: RecommendationQuestion): Recommendations =>
  recommend(question, historyCards);

/** The same without what takes a look at years of training. */
export const logRecommendations = (question: RecommendationQuestion): Recommendations =>
  recommend(question, () => []);

function recommend(question: RecommendationQuestion, ofHistory: typeof historyCards): Recommendations {
  const { now, timezone, sets, sessions } = question;
  if (Number.isNaN(Date.parse(now))) throw new RangeError('Invalid recommendation date');
  const day = dayOrUtcDay(now, timezone);
  const compared = comparedSets(sets, sessions, now);
  const completedSessions = new Set(compared.map(({ sessionId }) => sessionId)).size;
  const assessments = liftAssessments(question, now);
  const days = nutritionDays(question);
  return {
    cards: [
      ...liftCards({ now, day, sets: compared, assessments, completedSessions }),
      ...ofHistory(question, completedSessions, day),
      ...(question.nutritionEnabled ? foodCards(days, question, day) : []),
    ],
    nutritionDays: days,
    assessments,
    completedSessions,
  };
}
