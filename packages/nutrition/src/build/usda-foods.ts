import { documentNutrientKeys } from '../foods/food-documents';
import type { FoodTables, UsdaFood } from './tables';

export type UsdaFoodOf = (id: number) => UsdaFood;

const FIBER = documentNutrientKeys.indexOf('fiberG');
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
  for (const food of usda) if (WITHOUT_FIBER.has(food.group)) foods.set(food.id, withoutFiber(food));
  for (const [id, relative] of borrowed) foods.set(id, filledFrom(measured(id), measured(relative)));
  return measured;
}

/** Only plants have fibre, so that of meat and fish is known though nobody measures it. */
function withoutFiber(food: UsdaFood): UsdaFood {
  return { ...food, v: food.v.map((value, at) => (at === FIBER ? (value ?? 0) : value)) };
}

function filledFrom(food: UsdaFood, relative: UsdaFood): UsdaFood {
  return { ...food, v: documentNutrientKeys.map((_, at) => food.v[at] ?? relative.v[at] ?? null) };
}
