import type { LocalizedText } from '@velmo/contracts';
import { dryWeight, type FoodRecord, type NutritionPlan } from '@velmo/nutrition';

/** What the week's meals need of one thing. */
export type GroceryRow = {
  readonly name: string;
  readonly grams: number;
  /** Of what is bought by the piece. */
  readonly pieces?: number;
};

/** Of an ingredient, or of a food that is bought as it is. */
type Names = LocalizedText | FoodRecord['names'];

type FindFood = (id: string) => FoodRecord | undefined;

const EGGS = 'Eggs';
const MIN_GRAMS = 15;
const MAX_ROWS = 60;
/** It comes from the tap, and would lead the list; so would a cup of tea or coffee, which is hardly more. */
const WATER = /^(?:(?:hot|cold|warm|boiling|tap) )?(?:water|tea|coffee)\b(?! creamer)/i;

/** What to buy for a plan, the heaviest first. Dishes are bought as their ingredients, each of them once. */
export function planGroceries(
  { days }: Pick<NutritionPlan, 'days'>,
  find: FindFood,
  nameOf: (names: Names) => string,
): GroceryRow[] {
  // Two foods are one thing where English calls them the same, or the user's language does.
  const things = new Map<string, GroceryRow>();
  for (const { foodId, grams } of days.flatMap(({ meals }) => meals.flatMap(({ items }) => items))) {
    for (const part of partsOf(foodId, grams, find(foodId))) {
      const { en } = part.names;
      const name = boughtAs(nameOf(part.names));
      if (!WATER.test(en)) add(things, boughtAs(en), { name, grams: part.grams, ...eggsIn(en, part.grams) });
    }
  }
  const rows = new Map<string, GroceryRow>();
  for (const row of things.values()) add(rows, row.name, row);
  return [...rows.values()]
    .map((row) => (row.pieces === undefined ? row : { ...row, pieces: Math.ceil(row.pieces) }))
    .filter(({ grams }) => grams >= MIN_GRAMS)
    .sort((one, other) => other.grams - one.grams)
    .slice(0, MAX_ROWS);
}

/** Of the names of one thing the shortest says the least of how it is cooked. */
function add(rows: Map<string, GroceryRow>, key: string, more: GroceryRow): void {
  const row = rows.get(key);
  const pieces = (row?.pieces ?? 0) + (more.pieces ?? 0);
  rows.set(key, {
    name: row && row.name.length <= more.name.length ? row.name : more.name,
    grams: (row?.grams ?? 0) + more.grams,
    ...(pieces > 0 && { pieces }),
  });
}

const EGG_G = 50;
const EGG_WHITE_G = 33;

/** Nobody buys eggs by weight, and of some only the white is eaten. */
const eggsIn = (name: string, grams: number): Pick<GroceryRow, 'pieces'> =>
  boughtAs(name) === EGGS ? { pieces: grams / (/\bwhites?\b/i.test(name) ? EGG_WHITE_G : EGG_G) } : {};

/** Boiled eggs, an omelette and egg whites are one box of eggs, and each milk is milk. */
function boughtAs(name: string): string {
  if (/\b(?:eggs?(?! noodles)|omelette)\b/i.test(name)) return EGGS;
  if (/(?:^| )بيض(?: |$)/.test(name)) return 'بيض';
  const bought = name.replace(IN_ARABIC, '').replace(IN_ENGLISH, '').trim();
  return bought === name ? name : bought.charAt(0).toUpperCase() + bought.slice(1);
}

const IN_ARABIC =
  / (?:مسلوق|مشوي|مقلي|مطبوخ|محمر|تدميس|مصفا|مصفي|معصج|سوتيه|شواية|في الفرن|بالفرن|بالمقلاة|على الطاسة|(?:من غير|دون|بدون|بلا) زيت|جاف|ني[ءئ]?|كامل الدسم|نصف? دسم|خالي الدسم|بالجلد|بجلده|(?:من غير|دون|بدون) جلد|قليل الدسم|لايت|سادة|مضروبة)[ةه]?(?= |$)/g;
const IN_ENGLISH =
  /\b(?:boiled|grilled|fried|pan-seared|cooked|(?:oven-)?roast(?:ed)?|baked|steamed|stewed|fresh|full-cream|full-fat|half-cream|(?:semi-)?skimmed|plain|low-fat|fat-free|brown(?= lentils)) | \(.*\)| rolls$|,.*| with(?:out)? skin/gi;

type Part = { readonly names: Names; readonly grams: number };

function partsOf(foodId: string, grams: number, food: FoodRecord | undefined): Part[] {
  const { kind, servingG, ingredients = [] } = food?.meta ?? {};
  if (kind !== 'dish' || !servingG || ingredients.length === 0) {
    return [{ names: food?.names ?? { ar: foodId, en: foodId }, grams: boughtGrams(food, grams) }];
  }
  return ingredients.map(({ names, g, dryG = g }) => ({
    names: { en: names.en, ar: names.ar || names.en },
    grams: (dryG * grams) / servingG,
  }));
}

const DRY_GROUPS = ['grains', 'legumes', 'pasta_noodles'];

/** Rice, pasta and beans are cooked with water, and bought without it. */
function boughtGrams(food: FoodRecord | undefined, grams: number): number {
  const isDryBefore = food?.state === 'cooked' && DRY_GROUPS.includes(food.meta?.group ?? '');
  return isDryBefore ? dryWeight(grams, food.nutrientsPer100g.energyKcal ?? 0) : grams;
}
