import { energyFloorKcal } from '@velmo/nutrition';

/** Suggestions may take a tenth of the energy away in all, never more. */
const MIN_TARGET_SHARE = 0.9;

/** Targets go by such steps, so that one at the least somebody may eat can be a little lower. */
const TARGET_STEP_KCAL = 5;

/** How low the weekly reviews may bring a target; `coefficient` is the energy equation's constant of the user's sex. */
export function lowestReviewedKcal(targetKcal: number, restingKcal: number, coefficient: number): number {
  const lowest = Math.max(energyFloorKcal(restingKcal, coefficient), targetKcal * MIN_TARGET_SHARE);
  return lowest - targetKcal < TARGET_STEP_KCAL ? Math.min(lowest, targetKcal) : lowest;
}
