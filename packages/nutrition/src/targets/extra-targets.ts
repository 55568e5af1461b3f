import { fiberTargetG } from '../intakes/reference-intakes';
import { isPositive, waterEstimateMl } from './body-rules';
import { nutritionPolicy } from './policy';

/** The day's limits beside energy and macros. */
export type ExtraTargets = {
  readonly fiberMinG: number;
  readonly freeSugarMaxG: number;
  readonly saturatedFatMaxG: number;
  readonly sodiumMaxMg: number;
  /** Null without a weight. */
  readonly waterEstimateMl: number | null;
};

export function calculateExtraTargets({
  energyKcal,
  weightKg,
}: {
  readonly energyKcal: number;
  readonly weightKg?: number | undefined;
}): ExtraTargets {
  if (!isPositive(energyKcal)) throw new Error('Energy target must be a positive number');
  const { freeSugarMaxEnergyFraction, saturatedFatMaxEnergyFraction } = nutritionPolicy;
  return {
    fiberMinG: fiberTargetG(energyKcal),
    freeSugarMaxG: (energyKcal * freeSugarMaxEnergyFraction) / 4,
    saturatedFatMaxG: (energyKcal * saturatedFatMaxEnergyFraction) / 9,
    sodiumMaxMg: nutritionPolicy.sodiumMaxMg,
    waterEstimateMl: isPositive(weightKg) ? waterEstimateMl(weightKg) : null,
  };
}
