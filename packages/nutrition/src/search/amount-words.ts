/** What people write before a food to say how much of it, folded as `normalizeFoodSearch` does. */

/** What may stand before a food and says nothing of it. */
export const MEAL_TEXT_LEAD_INS: readonly string[] = [
  'i ate',
  'i had',
  'i drank',
  'for breakfast',
  'for lunch',
  'for dinner',
  'some',
  'a bit of',
  'a little',
  'of',
  'اكلت',
  'كلت',
  'شربت',
  'فطرت',
  'اتغديت',
  'اتعشيت',
  'شويه',
  'حته',
  'حتت',
  'حبه',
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

/** Words that say "one of them", of what one mostly eats several. */
export const SINGLE_WORDS: ReadonlySet<string> = new Set(['بيضه', 'تمره', 'بلحه']);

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
  ['حتتين', ''],
  ['معلقتين', ''],
  ['كوبين', ''],
  ['طبقين', ''],
  ['علبتين', ''],
  ['قطعتين', ''],
  ['شريحتين', ''],
  ['صباعين', ''],
  ['سكوبين', ''],
]);

/** Words for what food is served or sold in, with the word that the names of portions have. */
export const MEASURE_WORDS: ReadonlyMap<string, string> = new Map(
  Object.entries({
    معلقه: 'معلقه معالق ملعقه ملاعق معلقتين',
    كوبايه: 'كوبايتين كوبين',
    طبق: 'طبق اطباق طبقين',
    علبه: 'علبه علب علبتين',
    قطعه: 'قطعه قطع قطعتين',
    شريحه: 'شريحه شرايح شرائح شريحتين',
    صباع: 'صباع صوابع صباعين',
    كبشه: 'كبشه',
    سلطانيه: 'سلطانيه',
    // A third of a cup at most, and a spoon of sugar in it.
    فنجان: 'فنجان فناجين',
    سكوب: 'سكوب سكوبين',
    كيس: 'كيس',
    كانز: 'كانز',
    tablespoon: 'spoon spoons tablespoon tablespoons tbsp',
    plate: 'plate plates',
    bowl: 'bowl bowls',
    slice: 'slice slices',
    piece: 'piece pieces',
    scoop: 'scoop scoops',
  }).flatMap(([measure, words]) => words.split(' ').map((word) => [word, measure] as const)),
);

export const KILO_WORDS: ReadonlySet<string> = new Set(['kilo', 'kilos', 'kg', 'كيلو', 'كجم']);

/** How many millilitres each is. */
export const VOLUME_WORDS: ReadonlyMap<string, number> = new Map([
  ['ml', 1],
  ['مل', 1],
  ['ملي', 1],
  ['liter', 1000],
  ['litre', 1000],
  ['لتر', 1000],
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
];
