/** What people write around the foods of a meal, folded as `normalizeFoodSearch` does. */

/** What may stand before a food and says nothing of it. */
export const MEAL_TEXT_LEAD_INS: readonly string[] = [
  'i ate',
  'i had',
  'i drank',
  'for breakfast',
  'for lunch',
  'for dinner',
  'اكلت',
  'كلت',
  'شربت',
  'فطرت',
  'اتغديت',
  'اتعشيت',
  'some',
  'a bit of',
  'a little',
  'شويه',
  'حته',
  'حبه',
  'of',
];

export const MEAL_TEXT_GRAM_UNITS: readonly string[] = [
  'g',
  'gm',
  'gms',
  'gram',
  'grams',
  'جم',
  'جرام',
  'جرامات',
  'غرام',
];

export const MEAL_TEXT_NUMBER_WORDS: ReadonlyMap<string, number> = new Map([
  ['a', 1],
  ['an', 1],
  ['one', 1],
  ['واحد', 1],
  ['واحده', 1],
  ['two', 2],
  ['couple', 2],
  ['اتنين', 2],
  ['اثنين', 2],
  ['three', 3],
  ['تلاته', 3],
  ['ثلاثه', 3],
  ['تلات', 3],
  ['four', 4],
  ['اربعه', 4],
  ['اربع', 4],
  ['five', 5],
  ['خمسه', 5],
  ['خمس', 5],
  ['six', 6],
  ['سته', 6],
  ['half', 0.5],
  ['نص', 0.5],
  ['نصف', 0.5],
  ['quarter', 0.25],
  ['ربع', 0.25],
]);

/** Words that say "two of them", with what they are two of. */
export const MEAL_TEXT_DUAL_WORDS: ReadonlyMap<string, string> = new Map([
  ['بيضتين', 'بيض'],
  ['رغيفين', 'عيش'],
  ['طعميتين', 'طعميه'],
  ['سندوتشين', 'سندوتش'],
  ['تمرتين', 'تمر'],
  ['موزتين', 'موز'],
  ['كوبايتين', ''],
  ['حبتين', ''],
  ['معلقتين', ''],
  ['كوبين', ''],
]);

export const MEAL_TEXT_CUP_WORDS: readonly string[] = [
  'cup',
  'cups',
  'glass',
  'glasses',
  'mug',
  'mugs',
  'كوبايه',
  'كوبايات',
  'كوب',
  'كبايه',
  'فنجان',
];

export const MEAL_TEXT_LOAF_WORDS: ReadonlyMap<string, string> = new Map([
  ['رغيف', 'عيش'],
  ['ارغفه', 'عيش'],
  ['loaf', 'bread'],
  ['loaves', 'bread'],
]);

/** What people mean who say no more than this. */
export const MEAL_TEXT_DEFAULT_FOODS: ReadonlyMap<string, string> = new Map([
  ['chicken', 'grilled chicken breast'],
  ['فراخ', 'grilled chicken breast'],
  ['sweet tea', 'tea with sugar'],
  ['شاي بسكر', 'tea with sugar'],
  ['tea', 'tea without sugar'],
  ['شاي', 'tea without sugar'],
  ['rice', 'egyptian white rice'],
  ['رز', 'egyptian white rice'],
]);

/** Any of these in a text, even inside a word, asks for a raw or dry food. */
export const MEAL_TEXT_RAW_WORDS: readonly string[] = ['raw', 'ني', 'نيء', 'dry', 'ناشف'];

/** Groups whose raw and dry foods nobody eats as they are. */
export const RAW_AVOID_GROUPS: ReadonlySet<string> = new Set([
  'meat',
  'poultry',
  'fish_seafood',
  'eggs',
  'grains',
  'legumes',
  'pasta_noodles',
  'rice_grain',
]);
