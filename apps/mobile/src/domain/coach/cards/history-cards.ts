import { blockCard, failureCard, fewerWorkoutsCard, recalibrationCard } from './habit-cards';
import { focusEndingCard, untrainedCard } from './muscle-cards';
import type { RecommendationCard } from './recommendation-card';
import type { RecommendationQuestion } from './recommendation-question';

/** Fewer finished workouts say nothing about muscles or blocks. */
const FEWEST_SESSIONS = 4;

/** What the training history suggests, each with a request that the coach can answer. */
export function historyCards(
  question: RecommendationQuestion,
  completedSessions: number,
  day: string,
): RecommendationCard[] {
  const hasHistory = completedSessions >= FEWEST_SESSIONS;
  return [
    hasHistory ? untrainedCard(question, day) : undefined,
    focusEndingCard(question.profile, question.now),
    fewerWorkoutsCard(question, day),
    failureCard(question, day),
    hasHistory ? blockCard(question, day) : undefined,
    recalibrationCard(question, day),
  ].filter((card) => card !== undefined);
}
