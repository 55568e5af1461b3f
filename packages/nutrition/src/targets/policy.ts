import type { NutritionGoal } from '@velmo/contracts';

/** What the energy targets rest on. A suggestion carries the version, so that an old one can be explained. */
export const nutritionPolicy = Object.freeze({
  version: 'starting-adult-policy-v2',
  proteinGPerKgByGoal: Object.freeze({ maintain: 1.6, gain: 1.6, lose: 2 }),
  fatEnergyFraction: 0.25,
  /** The change for a goal without a weekly pace. */
  energyChangeFraction: 0.1,
  kcalPerKgBodyMass: 7700,
  maxLossFractionPerWeek: 0.01,
  maxLossKgPerWeek: 1,
  maxGainFractionPerWeek: 0.005,
  maxGainKgPerWeek: 0.5,
  /** Nobody is told to eat less. The two are named for the equation's constant of each sex. */
  minEnergyKcalCoefficientMinus161: 1200,
  minEnergyKcalCoefficient5: 1500,
  sedentaryActivityFactor: 1.2,
  /** What may be carried over from yesterday. */
  rolloverCapKcal: 200,
  fiberGPer1000Kcal: 14,
  freeSugarMaxEnergyFraction: 0.1,
  saturatedFatMaxEnergyFraction: 0.1,
  sodiumMaxMg: 2000,
  /** Most people have more than the ideal, and so do the app's own plans: only from here on is there a warning. */
  sodiumHighMg: 4000,
  waterMlPerKg: 35,
  waterMinMl: 1500,
  waterMaxMl: 4000,
  /** Counted with the first and the last. */
  minTrendDays: 14,
  minCompleteDays: 10,
  minWeighIns: 6,
  /** One step of the weekly review. */
  trendChangeKcal: 100,
} as const);

/** The fastest weekly change of weight that the targets will aim at, in kilograms. */
export function maxGoalRateKgPerWeek(goal: NutritionGoal, weightKg: number): number {
  const { maxLossFractionPerWeek, maxLossKgPerWeek, maxGainFractionPerWeek, maxGainKgPerWeek } =
    nutritionPolicy;
  return goal === 'lose'
    ? Math.min(weightKg * maxLossFractionPerWeek, maxLossKgPerWeek)
    : Math.min(weightKg * maxGainFractionPerWeek, maxGainKgPerWeek);
}

/** The energy a day that a weekly change of weight, in kilograms, takes. */
export const dailyKcalOf = (rateKgPerWeek: number): number =>
  (rateKgPerWeek * nutritionPolicy.kcalPerKgBodyMass) / 7;

/** The weekly change of weight, in kilograms, that so much more or less energy a day should bring. */
export const paceOf = (dailyKcal: number): number =>
  (Math.abs(dailyKcal) * 7) / nutritionPolicy.kcalPerKgBodyMass;
