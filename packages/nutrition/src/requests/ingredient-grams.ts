import type { FoodPlanTextIntent } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';

export type IngredientGrams = {
  /** Whole; null when no weight can be worked out. */
  readonly grams: number | null;
  /** Whether the user said a weight, or a volume or count that has one. */
  readonly quantityBasis: 'stated_grams' | 'converted' | 'unspecified';
  /** The grams rest on an assumed density or portion. */
  readonly approximate: boolean;
};

const HOUSEHOLD_ML = Object.freeze({ cup: 240, tbsp: 15, tsp: 5 });
const MAX_GRAMS = 10_000;
const PIECE = /piece|large|medium|small|loaf|حبه|رغيف|egg|بيضه/i;
const UNSPECIFIED: IngredientGrams = { grams: null, quantityBasis: 'unspecified', approximate: false };

export function ingredientGrams(
  { quantity, unit }: Pick<FoodPlanTextIntent['ingredients'][number], 'quantity' | 'unit'>,
  { densityGPerMl, portions }: Pick<FoodRecord, 'densityGPerMl' | 'portions'>,
): IngredientGrams {
  if (quantity === null) return UNSPECIFIED;
  switch (unit) {
    case 'g':
      return stated(quantity);
    case 'kg':
      return stated(quantity * 1000);
    case 'ml':
      return converted(quantity * (densityGPerMl ?? 1), densityGPerMl === undefined);
    case 'l':
      return converted(quantity * 1000 * (densityGPerMl ?? 1), densityGPerMl === undefined);
    case 'cup':
    case 'tbsp':
    case 'tsp':
      // Flour and lettuce fill a cup too differently to guess.
      return densityGPerMl === undefined
        ? UNSPECIFIED
        : converted(quantity * HOUSEHOLD_ML[unit] * densityGPerMl, true);
    default: {
      const piece = portions.find(({ names }) => PIECE.test(`${names.en} ${names.ar}`));
      const portion = piece ?? (unit === 'serving' ? portions[0] : undefined);
      return portion ? converted(quantity * portion.grams, true) : UNSPECIFIED;
    }
  }
}

const stated = (grams: number): IngredientGrams => ({
  grams: wholeGrams(grams),
  quantityBasis: 'stated_grams',
  approximate: false,
});

const converted = (grams: number, approximate: boolean): IngredientGrams => ({
  grams: wholeGrams(grams),
  quantityBasis: 'converted',
  approximate,
});

const wholeGrams = (grams: number): number => Math.round(Math.min(grams, MAX_GRAMS));
