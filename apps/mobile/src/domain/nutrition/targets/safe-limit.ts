import type { AppState } from '../../../state/app-state';
import { computeSmartTargets } from './smart-targets';
import { emptyNutritionReview } from './trend-consent';

/** Less than this is a weigh-in or a workout, no other body. */
const NOTABLE_KCAL = 50;

/** What holds of the least that somebody is told to eat, once it is worked out again. */
export const settledLimitKcal = (knownKcal: number | undefined, workedOutKcal: number): number =>
  knownKcal !== undefined && Math.abs(workedOutKcal - knownKcal) < NOTABLE_KCAL ? knownKcal : workedOutKcal;

export const knownLimitKcal = ({ nutritionReview }: Pick<AppState, 'nutritionReview'>): number | undefined =>
  nutritionReview?.settings.safeLimitKcal;

/**
 * Brings the least that the app tells somebody to eat to their body of today. Only what they agree to does so: a set-up, new
 * targets, a review. Between these it stands, whatever the scales say.
 */
export function withSafeLimit(state: AppState, now: string): AppState {
  const { nutritionReview: review = emptyNutritionReview() } = state;
  const { safeLimitKcal: known, ...settings } = review.settings;
  const worked = computeSmartTargets({ ...state, nutritionReview: { ...review, settings } }, now);
  if (worked?.status !== 'ok') return state;
  const safeLimitKcal = settledLimitKcal(known, worked.floorKcal);
  return safeLimitKcal === known
    ? state
    : { ...state, nutritionReview: { ...review, settings: { ...settings, safeLimitKcal } } };
}
