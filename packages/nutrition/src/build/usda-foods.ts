import { type DocumentNutrientKey, documentNutrientKeys } from '../foods/food-documents';
import type { FoodTables, UsdaFood } from './tables';

export type UsdaFoodOf = (id: number) => UsdaFood;

const placeOf = (key: DocumentNutrientKey): number => documentNutrientKeys.indexOf(key);

const CARB = placeOf('carbG');
const FIBER = placeOf('fiberG');
const SUGAR = placeOf('sugarG');
const WITHOUT_FIBER = new Set([
  'Beef Products',
  'Poultry Products',
  'Lamb, Veal, and Game Products',
  'Finfish and Shellfish Products',
]);

/** Looks up foods, with the gaps in their values closed where a relative or common sense can. */
export function usdaFoodsById({ usda, borrowed }: Pick<FoodTables, 'usda' | 'borrowed'>): UsdaFoodOf {
  const foods = new Map(usda.map((food) => [food.id, food]));
  const measured = (id: number) => {
    const food = foods.get(id);
    if (!food) throw new Error(`No values for USDA food ${id}; run scripts/import-foods.ts`);
    return food;
  };
  for (const food of usda) foods.set(food.id, withPlainZeros(food));
  for (const [id, relative] of borrowed) foods.set(id, filledFrom(measured(id), measured(relative)));
  return measured;
}

/** Only plants have fibre, and sugar is a carbohydrate: where there can be none, nobody measures it. */
function withPlainZeros(food: UsdaFood): UsdaFood {
  const isZero = (at: number) =>
    (at === FIBER && WITHOUT_FIBER.has(food.group)) || (at === SUGAR && food.v[CARB] === 0);
  return { ...food, v: documentNutrientKeys.map((_, at) => food.v[at] ?? (isZero(at) ? 0 : null)) };
}

function filledFrom(food: UsdaFood, relative: UsdaFood): UsdaFood {
  const v = documentNutrientKeys.map((_, at) => food.v[at] ?? relative.v[at] ?? null);
  return { ...food, v: v.with(SUGAR, food.v[SUGAR] ?? sugarLikeIn(relative, food)) };
}

/** As much of the carbohydrates is sugar as in the relative, so that a drier food has more of it. */
function sugarLikeIn({ v: relative }: UsdaFood, { v }: UsdaFood): number | null {
  const [carbG, sugarG, ownCarbG] = [relative[CARB], relative[SUGAR], v[CARB]];
  if (!carbG || typeof sugarG !== 'number' || typeof ownCarbG !== 'number') return sugarG ?? null;
  return ownCarbG * Math.min(1, sugarG / carbG);
}
