import { energyFloorKcal } from '@velmo/nutrition';

/** Suggestions may take a tenth of the energy away in all, never more. */
const MIN_TARGET_SHARE = 0.9;

/** How low the weekly reviews may bring a target; `coefficient` is the energy equation's constant of the user's sex. */
export const lowestReviewedKcal = (targetKcal: number, neededKcal: number, coefficient: number): number =>
  Math.max(energyFloorKcal(neededKcal, coefficient), targetKcal * MIN_TARGET_SHARE);
