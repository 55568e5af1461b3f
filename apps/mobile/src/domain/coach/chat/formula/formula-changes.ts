/*
 * Builds partial formula changes that hold new absolute values, not differences. Relative wishes
 * start from the formula that holds now, so applying one twice needs the updated formula in
 * between. feltAs then compares a finished change with that same formula.
 */
import { clamp, type TrainingFormulaChange } from '@velmo/contracts';
import type { ResolvedTrainingFormula } from '@velmo/training-engine';

/** What people wish of the rules by which all workouts are prescribed, as changes of what holds now. */

type Formula = ResolvedTrainingFormula;
export type FormulaChange = Partial<TrainingFormulaChange>;
type Range = readonly [number, number];

const withReserve = ({ targetRir }: Formula, change: number) => ({
  targetRir: clamp(targetRir + change, 0, 4),
});

/** Every workout harder, and easier. */
export const hardened = (formula: Formula): FormulaChange => withReserve(formula, -1);
/**
 * Volume shrinks by a tenth of its current value, so a multiplier of 1 becomes 0.9 and still eases
 * when targetRir is already 4.
 */
export const eased = (formula: Formula): FormulaChange => ({
  ...withReserve(formula, 1),
  ...weeklyVolume(formula.weeklyVolumeMultiplier * 0.9),
});

/** Who leaves more reps in reserve lifts less. */
export const lighter = (formula: Formula): FormulaChange => withReserve(formula, 1);

export const withVolume = (formula: Formula, change: 1 | -1): FormulaChange =>
  weeklyVolume(formula.weeklyVolumeMultiplier + 0.15 * change);

/**
 * Rounding comes after the clamp and drops floating-point noise: 1.4 + 0.15 ends at 1.5.
 */
const weeklyVolume = (multiplier: number) => ({
  weeklyVolumeMultiplier: Math.round(clamp(multiplier, 0.5, 1.5) * 100) / 100,
});

export const repRanges = (compound: Range, isolation: Range = compound): FormulaChange => ({
  compoundRepMin: compound[0],
  compoundRepMax: compound[1],
  isolationRepMin: isolation[0],
  isolationRepMax: isolation[1],
});
/**
 * Runs at module load, so it must stay below repRanges.
 */
export const FEW_REPS = repRanges([5, 8], [8, 12]);
export const MANY_REPS = repRanges([10, 15], [12, 20]);

const MOST_SETS = 5;
export const withSets = (sets: number): FormulaChange => ({ setsPerExercise: clamp(sets, 1, MOST_SETS) });

/**
 * One argument serves both kinds, yet the caps differ: 300 gives 300 and 240.
 */
export const rests = (compound: number, isolation = compound): FormulaChange => ({
  compoundRestSeconds: clamp(compound, 30, 300),
  isolationRestSeconds: clamp(isolation, 30, 240),
});

const EFFORT = ['targetRir', 'weeklyVolumeMultiplier'] as const;

/** How a change feels that is all about effort; undefined for any other. */
export function feltAs(change: FormulaChange, formula: Formula): 'easier' | 'harder' | undefined {
  if (Object.keys(change).some((key) => !EFFORT.some((effort) => effort === key))) return undefined;
  // Keys the change leaves out keep the formula's value and so compare as equal.
  const { targetRir, weeklyVolumeMultiplier } = { ...formula, ...change };
  const isEasier =
    (targetRir ?? 0) > formula.targetRir || (weeklyVolumeMultiplier ?? 1) < formula.weeklyVolumeMultiplier;
  const isHarder =
    (targetRir ?? 0) < formula.targetRir || (weeklyVolumeMultiplier ?? 1) > formula.weeklyVolumeMultiplier;
  // Equal flags mean mixed directions or no difference, as when hardened meets a targetRir of 0.
  return isEasier === isHarder ? undefined : isEasier ? 'easier' : 'harder';
}
