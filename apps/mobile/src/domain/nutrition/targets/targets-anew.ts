import type { AppState } from '../../../state/app-state';
import { averageTargets } from '../planning/week-plan';
import { withRenewedTargets } from '../reviews/trend-review';
import { withReviewBounds } from './trend-consent';
import { isAcceptedKept } from './trend-offset';

/** Brings the app's own targets, and the weekly reviews, to what somebody has just told of their body, goal, pace or job. */
export function withTargetsAnew(before: AppState, told: AppState, now: string): AppState {
  const isKept = isAcceptedKept(before, told.nutritionBody, told.nutritionPrefs?.jobActivity);
  const state = isKept ? told : withNothingAccepted(told, now);
  const targets = averageTargets(state, now);
  if (!targets) return told;
  const isSameAim =
    isKept &&
    before.nutritionBody?.goal === told.nutritionBody?.goal &&
    before.nutritionFormula?.rateKgPerWeek === told.nutritionFormula?.rateKgPerWeek;
  const renewed = withRenewedTargets(state, targets);
  return isSameAim ? renewed : withReviewBounds(renewed, now);
}

function withNothingAccepted(state: AppState, now: string): AppState {
  const { nutritionReview: review } = state;
  if (!review) return state;
  const { estimateOffsetKcal: _estimate, ...kept } = review.settings;
  return { ...state, nutritionReview: { ...review, settings: { ...kept, trendBaselineAtUtc: now } } };
}
