import type { AppState } from '../../../state/app-state';
import { computeSmartTargets, type SmartTargetsState } from './smart-targets';
import { emptyNutritionReview } from './trend-consent';

// The least that the app tells somebody to eat. It is worked out from body and training when they get new targets, and
// stands until then, whatever the scales say from day to day.

/** Less than this is a weigh-in or a workout, no other body. */
const NOTABLE_KCAL = 50;

/** What holds of it once it is worked out again. */
export const settledLimitKcal = (knownKcal: number | undefined, workedOutKcal: number): number =>
  knownKcal !== undefined && Math.abs(workedOutKcal - knownKcal) < NOTABLE_KCAL ? knownKcal : workedOutKcal;

export const knownLimitKcal = ({ nutritionReview }: Pick<AppState, 'nutritionReview'>): number | undefined =>
  nutritionReview?.settings.safeLimitKcal;

/** What it would be with new targets; undefined where the app may not work any out. */
export function limitOfTodayKcal(state: SmartTargetsState, now: string): number | undefined {
  const { nutritionReview: _known, ...body } = state;
  const worked = computeSmartTargets(body, now);
  return worked?.status === 'ok' ? settledLimitKcal(knownLimitKcal(state), worked.floorKcal) : undefined;
}

/** With the limit that belongs to new targets. */
export function withSafeLimit<State extends SmartTargetsState>(state: State, now: string): State {
  const { nutritionReview: review = emptyNutritionReview() } = state;
  const safeLimitKcal = limitOfTodayKcal(state, now);
  return safeLimitKcal === undefined || safeLimitKcal === review.settings.safeLimitKcal
    ? state
    : { ...state, nutritionReview: { ...review, settings: { ...review.settings, safeLimitKcal } } };
}
