import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';
import { searchableFoods } from '../built-in/searchable-foods';
import type { FoodRecord } from '../foods/food';

const { lenientRecord, listOf, positiveNumber, text } = checks;

const MAX_CANDIDATES = 10;
/** A model may name a food, but never say what is in it. */
const NUTRIENT_KEYS = ['calories', 'energyKcal', 'proteinG', 'nutrients', 'nutrientSnapshot'];

const words = listOf(text(0, 300), 0, 20);
const portionGrams = positiveNumber().check(z.lte(5000));

const foodScanCandidateSchema = lenientRecord({
  observedName: text(0, 300),
  likelyCatalogFoodIds: words,
  preparationCandidates: words,
  visibleComponents: words,
  hiddenIngredientsUnknown: words,
  /** Low and high grams. */
  portionRangeG: z.optional(
    z.tuple([portionGrams, portionGrams]).check(z.refine(([low, high]) => low <= high)),
  ),
});

/** One food that a vision model sees on a plate. */
export type FoodScanCandidate = z.infer<typeof foodScanCandidateSchema>;

/** The candidates that can be used, and how many can't. */
export function validateFoodScanCandidates(
  list: unknown,
  foods: readonly FoodRecord[] = searchableFoods,
): { readonly candidates: FoodScanCandidate[]; readonly rejected: number } {
  if (!Array.isArray(list)) throw new Error('Food scan candidates must be an array');
  const foodIds = new Set(foods.map(({ id }) => id));
  const candidates = list.slice(0, MAX_CANDIDATES).flatMap((element: unknown) => {
    const { data } = foodScanCandidateSchema.safeParse(element);
    const isUsable = data?.likelyCatalogFoodIds.every((id) => foodIds.has(id)) && !claimsNutrients(element);
    return data && isUsable ? [data] : [];
  });
  return { candidates, rejected: list.length - candidates.length };
}

const claimsNutrients = (element: unknown) =>
  typeof element === 'object' && element !== null && NUTRIENT_KEYS.some((key) => key in element);
