import { type BodyForEnergy, energyFloorKcal, restingEnergyKcal, SEX_COEFFICIENT } from '@velmo/nutrition';
import { computeSmartTargets, type SmartTargetsState } from './smart-targets';

/** Suggestions may take a tenth of the energy away in all, never more. */
const MIN_TARGET_SHARE = 0.9;

/** How low the weekly reviews may bring a target: what the body needs at rest and burns in training stays. */
export function lowestReviewedKcal(
  state: SmartTargetsState,
  targetKcal: number,
  now: string,
  /** What a form tells of the body, where it may not be known otherwise. */
  typed?: BodyForEnergy,
): number {
  const coefficient = typed?.coefficient ?? SEX_COEFFICIENT[state.nutritionBody?.sex ?? 'male'];
  const neededKcal = computeSmartTargets(state, now)?.floorKcal || (typed ? restingEnergyKcal(typed) : 0);
  return Math.round(Math.max(energyFloorKcal(neededKcal, coefficient), targetKcal * MIN_TARGET_SHARE));
}
