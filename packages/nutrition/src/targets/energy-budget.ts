import { clamp } from '@velmo/contracts';
import { isPositive } from './body-rules';
import { nutritionPolicy } from './policy';

export type EnergyBudget = {
  readonly baseKcal: number;
  readonly exerciseKcal: number;
  readonly rolloverKcal: number;
  readonly totalKcal: number;
};

/** A day's energy for those who eat back what they burn. */
export function dailyEnergyBudget({
  baseTargetKcal,
  eatBackExercise,
  exerciseNetKcal,
  rolloverKcal,
}: {
  readonly baseTargetKcal: number;
  readonly eatBackExercise: boolean;
  /** What today's exercise burnt on top of rest. */
  readonly exerciseNetKcal?: number;
  readonly rolloverKcal?: number;
}): EnergyBudget {
  if (!isPositive(baseTargetKcal)) throw new Error('Base target must be a positive number');
  const exerciseKcal = eatBackExercise && isPositive(exerciseNetKcal) ? exerciseNetKcal : 0;
  const carriedKcal = capRollover(rolloverKcal ?? 0);
  return {
    baseKcal: baseTargetKcal,
    exerciseKcal,
    rolloverKcal: carriedKcal,
    totalKcal: baseTargetKcal + exerciseKcal + carriedKcal,
  };
}

/** What yesterday left over for today, when yesterday's food log is complete. */
export function rolloverKcal({
  enabled,
  yesterdayComplete,
  yesterdayTargetKcal,
  yesterdayConsumedKcal,
}: {
  readonly enabled: boolean;
  readonly yesterdayComplete: boolean;
  readonly yesterdayTargetKcal: number;
  readonly yesterdayConsumedKcal: number;
}): number {
  return enabled && yesterdayComplete ? capRollover(yesterdayTargetKcal - yesterdayConsumedKcal) : 0;
}

const capRollover = (kcal: number) =>
  Number.isFinite(kcal) ? clamp(kcal, 0, nutritionPolicy.rolloverCapKcal) : 0;
