/**
 * Metabolic equivalents: 1 is rest, about 1 kcal a kilogram an hour. An underscore between digits is a decimal
 * point.
 */
export const MET_TABLE = Object.freeze({
  resistance_light: 3.5,
  resistance_moderate: 5,
  resistance_vigorous: 6,
  circuit_moderate: 5,
  circuit_vigorous: 7.5,
  walking_3_2_kmh: 2.8,
  walking_4_8_kmh: 3.8,
  walking_5_6_kmh: 4.8,
  walking_6_4_kmh: 5.5,
  running_6_4_kmh: 6.5,
  running_8_kmh: 8.5,
  running_9_7_kmh: 9.3,
  running_11_3_kmh: 11,
  running_12_9_kmh: 12,
  cycling_stationary_light: 4,
  cycling_stationary_moderate: 6,
  cycling_stationary_vigorous: 10.3,
  elliptical_moderate: 5,
  rowing_machine_moderate: 5,
  rowing_machine_vigorous: 11,
  stair_climber: 9.3,
  jump_rope: 11.8,
  swimming_laps_moderate: 5.8,
  swimming_laps_vigorous: 9.8,
} as const);

/**
 * A workout is reckoned as resistance training, whatever was done in it.
 */
const MET_BY_INTENSITY = Object.freeze({
  light: MET_TABLE.resistance_light,
  moderate: MET_TABLE.resistance_moderate,
  vigorous: MET_TABLE.resistance_vigorous,
});
export type WorkoutIntensity = keyof typeof MET_BY_INTENSITY;

/** A stride as a share of the height. */
const STRIDE_SHARE = 0.414;
/**
 * About 4.8 km/h, the pace whose MET value the steps use; the two have to change together.
 */
const WALKING_METRES_PER_SECOND = 1.34;

type Activity = { readonly weightKg: number; readonly minutes: number };

/** What an activity burns on top of rest, in kilocalories. */
export function estimateActivityEnergyKcal({
  weightKg,
  minutes,
  met,
}: Activity & { readonly met: number }): number {
  requireNonNegative(weightKg, 'Weight');
  requireNonNegative(minutes, 'Minutes');
  requireNonNegative(met, 'MET');
  // One MET is taken off for rest, and a value below 1 gives 0. For 80 kg, 30 minutes and a MET of
  // 5 it is 4 × 80 × 30 / 60 = 160 kcal.
  return (Math.max(0, met - 1) * weightKg * minutes) / 60;
}

export const estimateWorkoutEnergyKcal = ({
  weightKg,
  minutes,
  intensity,
}: Activity & { readonly intensity: WorkoutIntensity }): number =>
  estimateActivityEnergyKcal({ weightKg, minutes, met: MET_BY_INTENSITY[intensity] });

/**
 * Goes from steps to metres to minutes of walking. For 10,000 steps, 180 cm and 80 kg that is 7452
 * m, about 92.7 minutes and about 346 kcal.
 */
export function estimateStepEnergyKcal({
  steps,
  heightCm,
  weightKg,
}: {
  readonly steps: number;
  readonly heightCm: number;
  readonly weightKg: number;
}): number {
  // Checked before they are multiplied, since two negative values would give a plausible distance.
  // The weight is checked in the call below.
  requireNonNegative(steps, 'Steps');
  requireNonNegative(heightCm, 'Height');
  const metres = steps * (heightCm / 100) * STRIDE_SHARE;
  const minutes = metres / WALKING_METRES_PER_SECOND / 60;
  return estimateActivityEnergyKcal({ weightKg, minutes, met: MET_TABLE.walking_4_8_kmh });
}

function requireNonNegative(value: number, label: string): void {
  // NaN is not below 0, so the comparison alone would let it pass.
  if (!Number.isFinite(value) || value < 0) throw new Error(`${label} must be a non-negative number`);
}
