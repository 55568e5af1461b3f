import { energyFloorKcal, SEX_COEFFICIENT } from '@velmo/nutrition';
import { computeSmartTargets, type SmartTargetsState } from './smart-targets';

/** Suggestions may take a tenth of the energy away in all, never more. */
const MIN_TARGET_SHARE = 0.9;

/** How low the weekly reviews may bring a target. */
export function lowestReviewedKcal(state: SmartTargetsState, targetKcal: number, now: string): number {
  const safeLimitKcal =
    state.nutritionReview?.settings.safeLimitKcal ??
    (computeSmartTargets(state, now)?.floorKcal ||
      energyFloorKcal(0, SEX_COEFFICIENT[state.nutritionBody?.sex ?? 'male']));
  return Math.round(Math.max(safeLimitKcal, targetKcal * MIN_TARGET_SHARE));
}
