import { aminoKeys, type DocumentNutrientKey, documentNutrientKeys } from '../foods/food-documents';
import type { FoodTables, UsdaFood } from './tables';

export type UsdaFoodOf = (id: number) => UsdaFood;

const placeOf = (key: DocumentNutrientKey): number => documentNutrientKeys.indexOf(key);

const CARB = placeOf('carbG');
const FIBER = placeOf('fiberG');
const SUGAR = placeOf('sugarG');
const PROTEIN = placeOf('proteinG');
const TRYPTOPHAN = aminoKeys.indexOf('trp');
/** A share of the protein of beef. */
const BEEF_TRYPTOPHAN = 0.011;
const WHOLES: Readonly<Partial<Record<DocumentNutrientKey, DocumentNutrientKey>>> = {
  sugarG: 'carbG',
  satFatG: 'fatG',
  transFatG: 'fatG',
  monoFatG: 'fatG',
  polyFatG: 'fatG',
  omega3Ala: 'fatG',
  epaDhaG: 'fatG',
};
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
  for (const food of usda) foods.set(food.id, withTryptophan(withPlainZeros(food)));
  for (const [id, relative] of borrowed) foods.set(id, filledFrom(measured(id), measured(relative)));
  return measured;
}

/** Only plants have fibre, and sugar is a carbohydrate: where there can be none, nobody measures it. */
function withPlainZeros(food: UsdaFood): UsdaFood {
  const isZero = (at: number) =>
    (at === FIBER && WITHOUT_FIBER.has(food.group)) || (at === SUGAR && food.v[CARB] === 0);
  return { ...food, v: documentNutrientKeys.map((_, at) => food.v[at] ?? (isZero(at) ? 0 : null)) };
}

/** Most ground beef is listed with half the tryptophan that beef has, as if mincing it made a poor protein of it. */
function withTryptophan(food: UsdaFood): UsdaFood {
  const usual = (food.v[PROTEIN] ?? 0) * BEEF_TRYPTOPHAN;
  if (!food.aa || !food.name.startsWith('Beef, ground')) return food;
  return { ...food, aa: food.aa.map((grams, at) => (at === TRYPTOPHAN ? Math.max(grams, usual) : grams)) };
}

function filledFrom(food: UsdaFood, relative: UsdaFood): UsdaFood {
  return {
    ...food,
    v: documentNutrientKeys.map((key, at) => food.v[at] ?? valueLikeIn(relative, key, food)),
  };
}

/** A drier food has more sugar than its relative, a leaner one less saturated fat: a part follows its whole. */
function valueLikeIn({ v: relative }: UsdaFood, key: DocumentNutrientKey, { v }: UsdaFood): number | null {
  const value = relative[placeOf(key)] ?? null;
  const whole = WHOLES[key];
  if (value === null || whole === undefined) return value;
  const [relativeWhole, ownWhole] = [relative[placeOf(whole)], v[placeOf(whole)]];
  if (!relativeWhole || typeof ownWhole !== 'number') return value;
  return ownWhole * Math.min(1, value / relativeWhole);
}
