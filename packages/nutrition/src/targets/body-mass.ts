import { MS_PER_DAY } from '@velmo/contracts';
import { bodyMassIndex, isPositive } from './body-rules';

export type BmiCategory =
  'underweight' | 'normal' | 'overweight' | 'obesity_class_1' | 'obesity_class_2' | 'obesity_class_3';

export type GoalDifficulty = 'easy' | 'medium' | 'hard' | 'ultra';

/** Each class with the index below which it ends. */
const BMI_CLASSES: readonly (readonly [number, BmiCategory])[] = [
  [18.5, 'underweight'],
  [25, 'normal'],
  [30, 'overweight'],
  [35, 'obesity_class_1'],
  [40, 'obesity_class_2'],
];

/** Each band with the percentage below which it ends. */
const DIFFICULTY_BANDS: readonly (readonly [number, GoalDifficulty])[] = [
  [5, 'easy'],
  [10, 'medium'],
  [15, 'hard'],
];

export function calculateBmi(weightKg: number, heightCm: number): number {
  if (!isPositive(weightKg) || !isPositive(heightCm)) {
    throw new Error('Weight and height must be positive numbers');
  }
  return bodyMassIndex(weightKg, heightCm);
}

/** The class of an adult's index. */
export function bmiCategory(bmi: number): BmiCategory {
  if (!isPositive(bmi)) throw new Error('BMI must be a positive number');
  return BMI_CLASSES.find(([end]) => bmi < end)?.[1] ?? 'obesity_class_3';
}

export type GoalTimeline = {
  readonly weeks: number;
  /** The day of UTC on which the weight is reached. */
  readonly targetDate: string;
};

/** When a weight is reached at a steady pace; null where the numbers can't tell. */
export function goalTimeline({
  now,
  currentKg,
  targetKg,
  rateKgPerWeek,
}: {
  readonly now: string;
  readonly currentKg: number;
  readonly targetKg: number;
  readonly rateKgPerWeek: number;
}): GoalTimeline | null {
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs) || ![currentKg, targetKg, rateKgPerWeek].every(isPositive)) return null;
  const weeks = Math.abs(currentKg - targetKg) / rateKgPerWeek;
  const reached = new Date(nowMs + Math.ceil(weeks * 7) * MS_PER_DAY);
  // A pace of a gram a year leads past the last date there is.
  if (Number.isNaN(reached.getTime())) return null;
  return { weeks, targetDate: reached.toISOString().slice(0, 10) };
}

/** How far two weights lie apart, measured by the second. */
export function goalDifficulty(
  firstKg: number,
  secondKg: number,
): { readonly percent: number; readonly band: GoalDifficulty } {
  if (!isPositive(firstKg) || !isPositive(secondKg)) throw new Error('Weights must be positive numbers');
  const percent = (Math.abs(firstKg - secondKg) / secondKg) * 100;
  return { percent, band: DIFFICULTY_BANDS.find(([end]) => percent < end)?.[1] ?? 'ultra' };
}
