import { partsOf } from '../../../state/parts-of';
import { trendAllowed } from '../targets/trend-consent';
import { type NutritionProposal, nutritionReviewProposal, TARGETS_AWAITED } from './trend-review';

/** How the weekly look at the targets stands. */
export type ReviewStatus = 'ready' | 'paused' | 'data' | 'ok' | 'other';

const LACKS_DATA = [
  'need_six_weigh_ins_and_ten_complete_intake_days',
  'need_two_weeks_of_observations',
  'weight_observation_gap',
];

const PAUSED = ['adaptation_paused_or_review_required', 'paused_in_ramadan', TARGETS_AWAITED];

export function reviewStatus({
  status,
  deltaKcal,
  reasons,
}: Pick<NutritionProposal, 'status' | 'deltaKcal' | 'reasons'>): ReviewStatus {
  if (status === 'proposal' && deltaKcal !== 0) return 'ready';
  if (reasons.some((reason) => PAUSED.includes(reason))) return 'paused';
  if (reasons.some((reason) => LACKS_DATA.includes(reason))) return 'data';
  return reasons.includes('no_change_needed') ? 'ok' : 'other';
}

/** What a look at the targets is made of. */
export const reviewParts = partsOf(
  'nutritionReview',
  'nutritionBody',
  'nutritionEnabled',
  'nutritionPrefs',
  'nutritionFormula',
  'profile',
  'pregnancy',
  'timezone',
  'meals',
  'bodyweights',
  'bodyFacts',
  'sessions',
  'sets',
  'healthImports',
  'targets',
  'ramadan',
);

/** Whether a change of the targets waits for the user's word. */
export const isReviewReady = (state: ReturnType<typeof reviewParts>, now: string): boolean =>
  trendAllowed(state, now) && reviewStatus(nutritionReviewProposal(state, now)) === 'ready';
