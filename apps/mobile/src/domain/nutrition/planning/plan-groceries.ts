import type { LocalizedText } from '@velmo/contracts';
import type { FoodRecord, NutritionPlan } from '@velmo/nutrition';

/** What the week's meals need of one thing. */
export type GroceryRow = { readonly name: string; readonly grams: number };

/** Of an ingredient, or of a food that is bought as it is. */
type Names = LocalizedText | FoodRecord['names'];

type FindFood = (id: string) => FoodRecord | undefined;

const MIN_GRAMS = 5;
const MAX_ROWS = 60;
/** It comes from the tap, and would lead the list. */
const WATER = /^(?:(?:hot|cold|warm|boiling|tap) )?water\b/i;

/** What to buy for a plan, the heaviest first. Dishes are bought as their ingredients; what has one name is one thing. */
export function planGroceries(
  { days }: Pick<NutritionPlan, 'days'>,
  find: FindFood,
  nameOf: (names: Names) => string,
): GroceryRow[] {
  const gramsByName = new Map<string, number>();
  for (const { foodId, grams } of days.flatMap(({ meals }) => meals.flatMap(({ items }) => items))) {
    for (const part of partsOf(foodId, grams, find(foodId))) {
      if (WATER.test(part.names.en)) continue;
      const name = boughtAs(nameOf(part.names));
      gramsByName.set(name, (gramsByName.get(name) ?? 0) + part.grams);
    }
  }
  return [...gramsByName]
    .map(([name, grams]) => ({ name, grams }))
    .filter(({ grams }) => grams >= MIN_GRAMS)
    .sort((one, other) => other.grams - one.grams)
    .slice(0, MAX_ROWS);
}

/** Boiled eggs, an omelette and egg whites are one box of eggs, and each milk is milk. */
function boughtAs(name: string): string {
  if (/\beggs?\b/i.test(name)) return 'Eggs';
  if (/(?:^| )بيض(?: |$)/.test(name)) return 'بيض';
  const bought = name.replace(IN_ARABIC, '').replace(IN_ENGLISH, '').trim();
  return bought === name ? name : bought.charAt(0).toUpperCase() + bought.slice(1);
}

const IN_ARABIC =
  / (?:مسلوق|مشوي|مقلي|مطبوخ|محمر|تدميس|مصفا|جاف|ني[ءئ]?|كامل الدسم|نصف? دسم|خالي الدسم|بالجلد|(?:من غير|دون|بدون) جلد|قليل الدسم)[ةه]?(?= |$)/g;
const IN_ENGLISH =
  /\b(?:boiled|grilled|fried|cooked|roast(?:ed)?|baked|steamed|stewed|fresh|full-cream|half-cream|skimmed) | \(.*\)|,.*| with(?:out)? skin/gi;

type Part = { readonly names: Names; readonly grams: number };

function partsOf(foodId: string, grams: number, food: FoodRecord | undefined): Part[] {
  const { kind, servingG, ingredients = [] } = food?.meta ?? {};
  if (kind !== 'dish' || !servingG || ingredients.length === 0) {
    return [{ names: food?.names ?? { ar: foodId, en: foodId }, grams }];
  }
  return ingredients.map(({ names, g }) => ({
    names: { en: names.en, ar: names.ar || names.en },
    grams: (g * grams) / servingG,
  }));
}
