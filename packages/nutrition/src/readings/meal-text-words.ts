/** What people mean by the names that they write, folded as `normalizeFoodSearch` does. */

export const MEAL_TEXT_LOAF_WORDS: ReadonlyMap<string, string> = new Map([
  ['رغيف', 'عيش'],
  ['ارغفه', 'عيش'],
  ['loaf', 'bread'],
  ['loaves', 'bread'],
  ['ساندوتش', 'سندوتش'],
  ['ساندويتش', 'سندوتش'],
  ['سندويتش', 'سندوتش'],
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
