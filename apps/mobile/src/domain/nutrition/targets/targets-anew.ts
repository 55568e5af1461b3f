import type { NutritionFormula } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { withRenewedTargets } from '../reviews/trend-review';
import { averageTargets } from './average-targets';
import { withSafeLimit } from './safe-limit';
import { withReviewBounds } from './trend-consent';
import { isAcceptedKept, withOffset } from './trend-offset';

/** Brings the app's own targets, and the weekly reviews, to what somebody has just told of their body, goal, pace or job. */
export function withTargetsAnew(before: AppState, told: AppState, now: string): AppState {
  const isKept = isAcceptedKept(before, told.nutritionBody, told.nutritionPrefs?.jobActivity);
  const state = withSafeLimit(isKept ? told : withNothingAccepted(told, now), now);
  const targets = averageTargets(state, now);
  if (!targets) return told;
  const isSameAim =
    isKept &&
    before.nutritionBody?.goal === told.nutritionBody?.goal &&
    before.nutritionFormula?.rateKgPerWeek === told.nutritionFormula?.rateKgPerWeek;
  const renewed = withRenewedTargets(state, targets);
  return isSameAim ? renewed : withReviewBounds(renewed, now);
}

/** Less isn't worth a question. */
const WORTH_ASKING_KCAL = 100;

/** What a day's energy would be if it was worked out today, where that is far from the goal that stands. */
export function betterGoalKcal(state: AppState, now: string): number | undefined {
  const { energyKcal } = withTargetsAnew(state, state, now).targets;
  return Math.abs(energyKcal - state.targets.energyKcal) < WORTH_ASKING_KCAL ? undefined : energyKcal;
}

/** What of the formula the grams of a day follow, while its energy stays. */
const OF_MACROS: readonly (keyof NutritionFormula)[] = ['proteinGPerKg', 'fatEnergyFraction', 'carbStyle'];

/** Brings the app's own targets to a change of how somebody wants to eat. */
export function withTargetsOfPreferences(before: AppState, told: AppState, now: string): AppState {
  const [old, formula] = [before.nutritionFormula, told.nutritionFormula];
  const isNewAim =
    (before.nutritionPrefs?.jobActivity ?? 'desk') !== (told.nutritionPrefs?.jobActivity ?? 'desk') ||
    old?.rateKgPerWeek !== formula?.rateKgPerWeek;
  if (isNewAim) return withTargetsAnew(before, told, now);
  const targets = OF_MACROS.some((key) => old?.[key] !== formula?.[key]) ? averageTargets(told, now) : null;
  return targets
    ? withRenewedTargets(told, withOffset(targets, told.targets.energyKcal - targets.energyKcal))
    : told;
}

function withNothingAccepted(state: AppState, now: string): AppState {
  const { nutritionReview: review } = state;
  if (!review) return state;
  const { estimateOffsetKcal: _estimate, ...kept } = review.settings;
  return { ...state, nutritionReview: { ...review, settings: { ...kept, trendBaselineAtUtc: now } } };
}
