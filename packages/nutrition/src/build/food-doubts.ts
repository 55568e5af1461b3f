/*
 * Lists, as sentences, what looks wrong about a food: values that don't add up, portions too
 * heavy, a serving too dear for its cost tier, or a yield that doesn't fit its ingredients. The
 * checks share no state; their lists are joined into one. The price check runs for curated foods
 * alone, and the yield check needs both a recipe and a lookup of USDA foods.
 */
import type { FoodRecord } from '../foods/food';
import { foodCost } from '../foods/food-cost';
import type { FoodTableRow, Recipe, UsdaFood } from './tables';

/** What a cook or a dietitian would ask about a food; empty for most. */
export function foodDoubts(food: FoodRecord, recipe?: Recipe, usdaFood?: (id: number) => UsdaFood): string[] {
  return [
    ...valueDoubts(food),
    ...portionDoubts(food),
    ...(food.meta?.tier === 'curated' ? priceDoubts(food) : []),
    ...(recipe && usdaFood ? yieldDoubts(food, recipe, usdaFood) : []),
  ];
}

export function recipesById(rows: readonly FoodTableRow[]): Map<string, Recipe> {
  return new Map(rows.flatMap(({ i, recipe }) => (recipe ? [[i, recipe] as const] : [])));
}

function valueDoubts({ nutrientsPer100g, micros, meta }: FoodRecord): string[] {
  const { energyKcal, proteinG, carbG, fatG, fiberG } = nutrientsPer100g;
  // Without all four main values the sums below can't be made, so this doubt stands alone.
  if (energyKcal === null || proteinG === null || carbG === null || fatG === null)
    return ['A main value is missing'];
  const doubts: string[] = [];
  if (fiberG === null && meta?.tier === 'curated') doubts.push('Fibre is missing');
  const macros = proteinG + carbG + fatG;
  if (macros > 101) doubts.push(`${macros.toFixed(0)} g of macros in 100 g`);
  // Fibre gives half the energy of other carbohydrates.
  const expected = 4 * (proteinG + carbG) - 2 * (fiberG ?? 0) + 9 * fatG + 7 * (micros?.alcoholG ?? 0);
  // A fifth either way is allowed, and at least 20 kcal, so that foods with little energy aren't
  // doubted for a small gap: at 400 kcal expected, 320 to 480 pass.
  if (Math.abs(expected - energyKcal) > Math.max(20, 0.2 * expected)) {
    doubts.push(`${energyKcal} kcal, where the macros give ${expected.toFixed(0)}`);
  }
  return doubts;
}

function portionDoubts({ portions, nutrientsPer100g, meta }: FoodRecord): string[] {
  const heavy = portions.filter(({ grams }) => grams > 900 && meta?.group !== 'drinks');
  const servingKcal = ((meta?.servingG ?? 0) * (nutrientsPer100g.energyKcal ?? 0)) / 100;
  return [
    ...heavy.map(({ names, grams }) => `"${names.en}" weighs ${grams} g`),
    ...(servingKcal > 1100 ? [`A serving has ${servingKcal.toFixed(0)} kcal`] : []),
  ];
}

/** The dearest serving, in Egyptian pounds, that each cost tier can pay for. */
const TIER_LIMITS = [45, 75, 135, 260, 800];

function priceDoubts(food: FoodRecord): string[] {
  const { costTier = 1, servingG = 100 } = food.meta ?? {};
  const cost = foodCost(food, servingG, 'EG') ?? 0;
  // Tiers count from 1, so tier 3 reads the third limit, 135. A tier outside the list gets 0, and
  // then any cost is doubted.
  const limit = TIER_LIMITS[costTier - 1] ?? 0;
  return cost > limit ? [`A serving costs ${cost.toFixed(0)} pounds, much for cost tier ${costTier}`] : [];
}

/** Dry goods take up some twice their weight in water; soups and drinks take any. */
function yieldDoubts(
  { meta }: FoodRecord,
  { items, yieldG }: Recipe,
  usdaFood: (id: number) => UsdaFood,
): string[] {
  const parts = items.map(([id, grams]) => ({ grams, isDry: isDryGood(usdaFood(id)) }));
  const raw = parts.reduce((sum, { grams }) => sum + grams, 0);
  // With 100 g of dry rice and 20 g of oil, raw is 120 and soaked 350, so a yield under 54 g or
  // over 385 g is doubted.
  const soaked = parts.reduce((sum, { grams, isDry }) => sum + grams * (isDry ? 3.3 : 1), 0);
  const isWatery = ['soup', 'stew', 'drink', 'drinks', 'dessert'].includes(meta?.group ?? '');
  if (yieldG < raw * 0.45) return [`${raw.toFixed(0)} g of ingredients cook down to ${yieldG} g`];
  return yieldG > soaked * 1.1 && !isWatery ? [`${raw.toFixed(0)} g of ingredients give ${yieldG} g`] : [];
}

/**
 * Nulls and missing values count as 0. Raw rice, with 7 g of protein, 79 g of carbohydrate and 1 g
 * of fat, is dry at 86.
 */
function isDryGood({ v }: UsdaFood): boolean {
  const [, protein = 0, carb = 0, fat = 0] = v;
  return (protein ?? 0) + (carb ?? 0) > 70 && (fat ?? 0) < 25;
}
