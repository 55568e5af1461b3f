import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';
import { type FoodRecord, gramRangeSchema } from '../foods/food';
import { type Nutrients, requireFinite, scaleNutrients } from '../foods/nutrients';

const { closedRecord, numberIn, text } = checks;

const quantityUnitSchema = z.enum(['g', 'ml', 'piece', 'serving', 'household']);
export type QuantityUnit = z.infer<typeof quantityUnitSchema>;

/** How much of a food a meal holds. */
export const quantitySchema = closedRecord({
  /** In `unit`. */
  value: numberIn(0, 10_000),
  unit: quantityUnitSchema,
  /** The food's portion that the amount counts in. */
  servingId: z.optional(text(1, 200)),
  /** 0 only where calories were typed without a food. */
  resolvedEdibleGrams: numberIn(0, 10_000),
  /** How the grams were found; the food's version where they follow from the food. */
  conversionVersion: text(1, 200),
  estimateRangeG: z.optional(gramRangeSchema),
});
export type Quantity = z.infer<typeof quantitySchema>;

export type QuantityRequest = {
  readonly value: number;
  /** Grams when absent. */
  readonly unit?: QuantityUnit;
  readonly servingId?: string;
  /** The amount includes what isn't eaten, such as bones and peel. */
  readonly grossWeight?: boolean;
};

type Grams = { readonly grams: number; readonly rangeG?: readonly [number, number] };

/** The edible grams that an amount of a food stands for. */
export function resolveQuantity(food: FoodRecord, request: QuantityRequest): Quantity {
  requireFinite(request.value, 'quantity', true);
  const { grams, rangeG } = request.grossWeight
    ? edibleOf(food, gramsOf(food, request))
    : gramsOf(food, request);
  return {
    value: request.value,
    unit: request.unit ?? 'g',
    ...(request.servingId !== undefined && { servingId: request.servingId }),
    resolvedEdibleGrams: requireFinite(grams, 'edible grams', true),
    conversionVersion: food.version,
    ...(rangeG && { estimateRangeG: [...rangeG] }),
  };
}

export function nutrientsForGrams(food: FoodRecord, grams: number): Nutrients {
  return scaleNutrients(food.nutrientsPer100g, requireFinite(grams, 'grams') / 100);
}

function gramsOf(food: FoodRecord, { value, unit = 'g', servingId }: QuantityRequest): Grams {
  if (unit === 'g') return { grams: value };
  if (unit === 'ml') {
    if (food.densityGPerMl === undefined) throw new Error(`Density is unknown for ${food.id}`);
    return { grams: value * requireFinite(food.densityGPerMl, 'density', true) };
  }
  const portion = food.portions.find(({ id }) => id === servingId);
  if (!portion) throw new Error(`Choose a valid portion for ${food.id}`);
  return times({ grams: requireFinite(portion.grams, 'portion grams', true), ...rangeOf(portion) }, value);
}

function edibleOf({ edibleFraction }: FoodRecord, grams: Grams): Grams {
  if (edibleFraction !== undefined && edibleFraction > 0 && edibleFraction <= 1) {
    return times(grams, edibleFraction);
  }
  throw new Error('Edible fraction is unknown or invalid');
}

const rangeOf = ({ rangeG }: { readonly rangeG?: [number, number] | undefined }) =>
  rangeG ? { rangeG } : {};

function times({ grams, rangeG }: Grams, factor: number): Grams {
  if (!rangeG) return { grams: grams * factor };
  return { grams: grams * factor, rangeG: [rangeG[0] * factor, rangeG[1] * factor] };
}
