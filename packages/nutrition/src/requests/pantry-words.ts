import type { PantryUnit } from '@velmo/contracts';
import { COUNTING_WORDS } from '@velmo/localisation';

/** What people write about the food that they have at home, folded as `normalizeFoodSearch` does. */

export type Amount = { readonly quantity: number; readonly unit: PantryUnit };

const byWord = <Value>(rows: readonly (readonly [Value, string])[]): ReadonlyMap<string, Value> =>
  new Map(rows.flatMap(([value, words]) => words.split(' ').map((word) => [word, value] as const)));

const UNIT_WORDS = byWord<PantryUnit>([
  ['g', 'g gm gr gram grams جرام جم جرامات غرام'],
  ['kg', 'kg kilo kilos kilogram kilograms كيلو كجم كيلوجرام كيلوجرامات'],
  ['ml', 'ml مل ملي مللي'],
  ['l', 'l liter litre liters لتر'],
  ['cup', 'cup cups كوب كوباي كوبايه كوبايات كوبايتين كوبين'],
  ['tbsp', 'tbsp tablespoon tablespoons معلقه ملعقه معلقتين معالق ملاعق'],
  ['tsp', 'tsp teaspoon teaspoons'],
  ['piece', 'piece pieces pcs loaf loaves حبه حبات قطعه قطع رغيف ارغفه'],
]);

const AMOUNT_WORDS: ReadonlyMap<string, number> = new Map([
  ...COUNTING_WORDS,
  ...byWord([
    [12, 'dozen دسته'],
    [0.5, 'half نص نصف'],
    [0.25, 'quarter ربع'],
    [1 / 3, 'تلت'],
    [2 / 3, 'تلتين'],
  ]),
]);

const DUAL_WORDS: ReadonlyMap<string, Amount> = new Map([
  ['كوبين', { quantity: 2, unit: 'cup' }],
  ['كوبايتين', { quantity: 2, unit: 'cup' }],
  ['معلقتين', { quantity: 2, unit: 'tbsp' }],
  ['رغيفين', { quantity: 2, unit: 'piece' }],
  ['علبتين', { quantity: 2, unit: 'piece' }],
  ['كيلوين', { quantity: 2, unit: 'kg' }],
]);

/** Words that say nothing of the food. */
export const FILLER_WORDS: ReadonlySet<string> = new Set(
  `i have only just got some and with the of at home make me a meal what can cook for to want need breakfast lunch
  dinner snack big small large medium fresh
  عندي معايا بس فقط و في البيت اعمل ايه اكل اكله وجبه ممكن من عايز عايزه عاوز عاوزه محتاج محتاجه نفسي حابب حابه حاجه شويه اطبخ بيه بيهم دول ده دي فطار فطور غدا
  غداء عشا عشاء سناك عشان علشان كبير كبيره صغير صغيره وسط
  an ve my our we has am is are there in fridge can cans tin tins pack packs slice slices انا لدي عنده عندها عندنا اعاني فيه اريد التلاجه الثلاجه كمان برضه الا علبه علب كيس اكياس باكت شريحه شرايح
  few couple leftover leftovers cooked frozen sliced minced chopped old white bag bags pot pots jar jars box bunch bottle مع باقي بايت بايته امبارح`.split(
    /\s+/,
  ),
);

/** A word as it stands and, when enough of it stays, without "and". */
const withAndWithoutAnd = (word: string, longerThan: number): string[] =>
  word.length > longerThan && word.startsWith('و') ? [word, word.slice(1)] : [word];

export function unitOf(word = ''): PantryUnit | undefined {
  return withAndWithoutAnd(word, 2).flatMap((form) => UNIT_WORDS.get(form) ?? [])[0];
}

/** The two units that a word such as "كوبايتين" stands for. */
export function dualAmount(word: string): Amount | undefined {
  return withAndWithoutAnd(word, 1).flatMap((form) => DUAL_WORDS.get(form) ?? [])[0];
}

/** "تلت" is a third, but three before a plural: "تلت كوباية" and "تلت بيضات". */
const THREE_OF = /(?:ات|معالق|ملاعق|قطع|ارغفه)$/;

/** The number that a word says, with the word after it to tell alike ones apart. */
export function parseNumber(word: string, next = ''): number | undefined {
  if (/^و?تلت$/.test(word) && THREE_OF.test(next)) return 3;
  return withAndWithoutAnd(word, 1).flatMap((form) =>
    /^\d+(?:[.,]\d+)?$/.test(form) ? Number(form.replace(',', '.')) : (AMOUNT_WORDS.get(form) ?? []),
  )[0];
}
