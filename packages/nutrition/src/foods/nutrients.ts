import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';

const { closedRecord, numberIn, text } = checks;

const amount = (max: number) => z.nullable(numberIn(0, max));

/** Per 100 g on a food, for the eaten grams in a meal. Null is a missing value, which is never written as 0. */
export const nutrientsSchema = closedRecord({
  energyKcal: amount(20_000),
  proteinG: amount(10_000),
  carbG: amount(10_000),
  fatG: amount(10_000),
  fiberG: amount(10_000),
  sodiumMg: amount(1_000_000),
});
export type Nutrients = z.infer<typeof nutrientsSchema>;

export const nutrientKeys = Object.freeze([
  'energyKcal',
  'proteinG',
  'carbG',
  'fatG',
  'fiberG',
  'sodiumMg',
] as const satisfies readonly (keyof Nutrients)[]);

/** Protein, carbohydrate and fat in 100 g: rounding on the packet may add up to a little more than the whole. */
export const MAX_PRINTED_MACROS_G = 105;

/** Labels tell one or the other. */
export const SODIUM_MG_PER_G_SALT = 400;

/** Nothing eaten: where sums begin. */
export const emptyNutrients = (): Nutrients => ({
  energyKcal: 0,
  proteinG: 0,
  carbG: 0,
  fatG: 0,
  fiberG: 0,
  sodiumMg: 0,
});

/** Further nutrients or amino acids by their key, each in the unit that its key ends with. */
export const amountMapSchema = z.record(text(0, 40), numberIn(0, 1_000_000));
export type AmountMap = z.infer<typeof amountMapSchema>;

/** The value, when it is finite and at least 0, or above 0 where it must be positive. */
export function requireFinite(value: number, label: string, positive = false): number {
  if (Number.isFinite(value) && (positive ? value > 0 : value >= 0)) return value;
  throw new Error(`${label} must be a ${positive ? 'positive' : 'nonnegative'} finite number`);
}

export function validateNutrients(nutrients: Nutrients): void {
  for (const key of nutrientKeys) {
    const value = nutrients[key];
    if (value !== null) requireFinite(value, key);
  }
}

export function scaleNutrients(nutrients: Nutrients, factor: number): Nutrients {
  requireFinite(factor, 'factor');
  validateNutrients(nutrients);
  return mapNutrients(nutrients, (value) => value * factor);
}

/** The vector with each known value changed. */
export function mapNutrients(nutrients: Nutrients, change: (value: number) => number): Nutrients {
  const changed = (value: number | null) => (value === null ? null : change(value));
  return {
    energyKcal: changed(nutrients.energyKcal),
    proteinG: changed(nutrients.proteinG),
    carbG: changed(nutrients.carbG),
    fatG: changed(nutrients.fatG),
    fiberG: changed(nutrients.fiberG),
    sodiumMg: changed(nutrients.sodiumMg),
  };
}

/** Amounts that can't be one are left out. */
export function scaleMicros(micros: AmountMap, factor: number): AmountMap {
  requireFinite(factor, 'factor');
  const amounts = Object.entries(micros).filter(([, value]) => Number.isFinite(value) && value >= 0);
  return Object.fromEntries(amounts.map(([key, value]) => [key, value * factor]));
}

/** A negative amount counts as none. */
export function scaleAmino(amino: AmountMap, factor: number): AmountMap {
  requireFinite(factor, 'factor');
  return Object.fromEntries(Object.entries(amino).map(([key, value]) => [key, Math.max(0, value) * factor]));
}
