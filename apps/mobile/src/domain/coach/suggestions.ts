import type { ProgramAdjustmentProposal } from '@velmo/contracts';
import { type DeloadAssessment, isStuck } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { partsOf } from '../../state/parts-of';
import { rememberedAnswer, withinTheHour } from '../basics/remembered-answer';
import { completeNutritionDays } from '../nutrition/reviews/food-days';
import { isBodySpared, type ToldPregnancy } from '../person/body/pregnancy';
import { deloadNeed, needsLighterWeek, type TiredBody } from '../progress/readiness/tiredness';
import { type AdjustedState, proposalFor } from './adjustments/adjustment-inputs';
import type { RecommendationCard } from './cards/recommendation-card';
import { deriveRecommendations, logRecommendations, type Recommendations } from './cards/recommendations';
import { unaskedRecalibration } from './engine/recalibration';
import { deriveWeeklyReview, type WeeklyReview } from './review/weekly-review';

/** All that the coach has to say about the log. */
export type Suggestions = {
  readonly result: Recommendations;
  readonly review: WeeklyReview;
  /** Whether a lighter week is due. */
  readonly deload: DeloadAssessment;
  /** Changes of the program that wait for the user's yes. */
  readonly proposals: readonly ProgramAdjustmentProposal[];
  /** The days whose food log the user has confirmed as complete. */
  readonly completeDays: readonly string[];
};

const FIELDS = [
  'id',
  'timezone',
  'sets',
  'sessions',
  'meals',
  'targets',
  'nutritionEnabled',
  'nutritionReview',
  'profile',
  'equipment',
  'bodyweights',
  'programAdjustments',
  'feedback',
  'feedbackReportedAtUtc',
  'liftGoals',
  'muscleGoals',
  'recommendationsDismissed',
  'nutritionBody',
  'nutritionFormula',
  'pregnancy',
] as const satisfies readonly (keyof AppState)[];

export const suggestionFields = partsOf(...FIELDS);

/** Made once for all screens, and anew only when something that it reads has changed. */
export const suggestionsOf = rememberedAnswer(
  FIELDS,
  (state, now): Suggestions => {
    const completeDays = completeNutritionDays(state);
    const question = { ...state, now, completeNutritionDays: completeDays };
    const review = deriveWeeklyReview(question);
    const isSpared = isBodySpared(state);
    const recalibration = isSpared ? undefined : unaskedRecalibration(state, now);
    const all = deriveRecommendations({ ...question, recalibration });
    const result = { ...all, cards: suited(all.cards, state, now) };
    // Whoever is pregnant isn't asked to train more, or harder.
    const proposals = isSpared ? [] : proposalsOf(state, result, now);
    return { result, review, deload: deloadNeed(state, now), proposals, completeDays };
  },
  withinTheHour,
);

/** The cards that the log alone brings: all tabs ask for them, each time that one is opened. */
export const recommendationCards = rememberedAnswer(
  [
    'id',
    'timezone',
    'sets',
    'sessions',
    'meals',
    'targets',
    'nutritionEnabled',
    'nutritionReview',
    'nutritionBody',
    'nutritionFormula',
    'bodyweights',
    'pregnancy',
    'equipment',
    'profile',
    'feedback',
    'feedbackReportedAtUtc',
  ],
  (state, now): readonly RecommendationCard[] => {
    const { cards } = logRecommendations({
      ...state,
      now,
      completeNutritionDays: completeNutritionDays(state),
    });
    return suited(cards, state, now);
  },
  withinTheHour,
);

const SEEN = 'suggestion:';

/** Whether the coach suggests something that the user has neither looked at nor put aside. */
export const hasNewSuggestion = (state: AppState, now: string): boolean =>
  recommendationCards(state, now).some(
    ({ id, asksNothing }) =>
      !asksNothing && !state.recommendationsDismissed.includes(id) && !state.seenTips?.includes(SEEN + id),
  );

/** The user has looked at these cards, which stay until they are put aside. */
export function withSuggestionsSeen(state: AppState, cards: readonly RecommendationCard[]): AppState {
  const { seenTips = [] } = state;
  const seen = cards.map(({ id }) => SEEN + id);
  if (seen.every((tip) => seenTips.includes(tip))) return state;
  return { ...state, seenTips: [...seenTips.filter((tip) => !tip.startsWith(SEEN)), ...seen] };
}

/** In a pregnancy and soon after it lifts may stall, and a muscle may wait. Who is offered a lighter week needs that first. */
function suited(
  cards: readonly RecommendationCard[],
  state: TiredBody & ToldPregnancy,
  now: string,
): readonly RecommendationCard[] {
  if (isBodySpared(state)) return cards.filter(({ category }) => category === 'nutrition');
  const isTold = cards.some(({ isOfWideStall }) => isOfWideStall) && needsLighterWeek(state, now);
  return isTold ? cards.filter(({ isOfWideStall }) => !isOfWideStall) : cards;
}

/** One for each thing that would change, whichever exercises ask for it. */
function proposalsOf(
  state: AdjustedState,
  { assessments }: Recommendations,
  now: string,
): ProgramAdjustmentProposal[] {
  const proposals = new Map<string, ProgramAdjustmentProposal>();
  for (const { exerciseId, assessment } of assessments) {
    if (!isStuck(assessment.status)) continue;
    const proposal = proposalFor(state, exerciseId, assessment, now);
    // Who needs a lighter week is offered one, and not fewer sets for each muscle beside it.
    if (proposal.kind === 'lighterWeek') continue;
    const subject = proposal.changes
      .map((change) => (change.field === 'weeklyTarget' ? change.muscleId : change.field))
      .join(' ');
    if (proposal.status === 'proposed' && !proposals.has(subject)) proposals.set(subject, proposal);
  }
  return [...proposals.values()];
}
