/*
 * Lookup tables that turn a word standing before a food into a number or a standard measure.
 * Weights, volumes, counts and parts give numbers, and measures give one Arabic word for many
 * spellings. Keys are in the folded form, "كوبايه" and not "كوباية", so a text has to be folded
 * before it is looked up, and a key with a capital or a ة would not match folded text. Two smaller
 * tables deal with Arabic words that end as a dual does: those that aren't one, and those whose
 * singular is written out. The tables are built once, when the module loads, by the helper at the
 * end.
 */
import { COUNTING_WORDS } from '@velmo/localisation';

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
  'of',
  'اكلت',
  'كلت',
  'شربت',
  'فطرت',
  'اتغديت',
  'اتعشيت',
];

/** How many grams each is. */
export const WEIGHT_WORDS: ReadonlyMap<string, number> = wordsFor([
  [1, 'رشه sprinkle pinch'],
  [1, 'g gr grm grs gm gms gram grams ج جم جرم جرام جرامات جرامين غرام غرامات غم غ'],
  [1000, 'kilo kilos kg kgs كيلو كيلوجرام كيلوغرام كجم كغ كلغ'],
  [200, 'اوقيه وقيه'],
  [28.35, 'oz ounce ounces اونصه'],
  [453.6, 'lb lbs رطل ارطال رطلين'],
]);

/** How many millilitres each is. */
export const VOLUME_WORDS: ReadonlyMap<string, number> = wordsFor([
  [1, 'ml مل ملي ملليلتر'],
  [5, 'squeeze عصره'],
  [10, 'drizzle'],
  [30, 'splash dash'],
  [10, 'cl'],
  [100, 'dl'],
  [568, 'pint pints'],
  [1000, 'l ltr liter litre liters litres لتر'],
]);

/**
 * The words listed here come after the shared counting words, so where both have the same word,
 * the number given here wins. Articles count as 1 and "dozen" is 12, a number like the others and
 * no measure. Beware of near twins in the next table: "تلاتين" is 30, but "تلتين" without the alef
 * is two thirds.
 */
export const MEAL_TEXT_NUMBER_WORDS: ReadonlyMap<string, number> = new Map([
  ...COUNTING_WORDS,
  ...wordsFor([
    [1, 'a an another'],
    [2, 'couple جوج اثنتين ثنتين تنين etneen etnein etnen itneen itnein'],
    [3, 'talata talat'],
    [11, 'حداشر eleven'],
    [12, 'اتناشر اطناشر twelve dozen دسته درزن'],
    [13, 'تلتاشر thirteen'],
    [14, 'اربعتاشر fourteen'],
    [15, 'خمستاشر fifteen'],
    [16, 'ستاشر sixteen'],
    [17, 'سبعتاشر seventeen'],
    [18, 'تمنتاشر تمانتاشر eighteen'],
    [19, 'تسعتاشر nineteen'],
    [20, 'عشرين عشرون twenty'],
    [30, 'تلاتين ثلاثين ثلاثون thirty'],
    [40, 'اربعين اربعون forty'],
    [50, 'خمسين خمسون fifty'],
    [60, 'ستين ستون sixty'],
    [70, 'سبعين سبعون seventy'],
    [80, 'تمانين ثمانين ثمانون eighty'],
    [90, 'تسعين تسعون ninety'],
  ]),
]);

/**
 * A plural in these rows is worth one part, as its singular is: "quarters" and "ارباع" are 0.25,
 * not some number of quarters. Arabic duals hold their count already and so have rows of their
 * own: "نص" is 0.5 but "نصين" is 1, and "تلت" is 1 / 3 but "تلتين" is 2 / 3. Putting a dual beside
 * its singular would halve it. Thirds and sixths are not rounded, so compare them with some
 * tolerance.
 */
export const PART_WORDS: ReadonlyMap<string, number> = wordsFor([
  [0.5, 'half halves nos noss نص نصف انصاص'],
  [1, 'نصين'],
  [2 / 3, 'تلتين ثلثين تلتي ثلثي ثلثا'],
  [1 / 3, 'third thirds تلت ثلث'],
  [0.2, 'fifth fifths'],
  [1 / 6, 'sixth sixths سدس'],
  [0.125, 'eighth eighths'],
  [0.25, 'quarter quarters rob3 robo3 ربع تربع ارباع'],
]);

/** What food is served, sold or taken in, by the word for one: in Arabic, and how names of portions write it. */
export const MEASURE_WORDS: ReadonlyMap<string, string> = wordsFor([
  [
    'كوبايه',
    'كوبايه كوبايات كبايه كبايات كبايتين كوب اكواب كوبايتين كوبين كوبان كاس كيسان kobaya kobayet kobbayet kobbaya kobayt kobayten cup cups cupful cupfuls glass glasses كاسه كاسات كاستين كاسين قلاص جلاص قدح اقداح قدحين',
  ],
  ['مج', 'مج مجات mug mugs'],
  ['ورقه', 'ورقه ورقتين ورقات'],
  // What one person is served.
  [
    'حصه',
    'حصه حصتين حصص نفر نفرين انفار وجبه وجبتين portion portions serving servings helping helpings order orders nest nests',
  ],
  // A third of a cup at most, and a spoon of sugar in it.
  [
    'فنجان',
    'فنجان فناجين فنجانين فنجال فنجالين فناجيل استكانه استكان استكانين استكانتين بياله بيالات بيالتين',
  ],
  [
    'معلقه',
    'معلقه معالق ملعقه ملاعق معلقتين ملعقتين ملعقتان ملعقتا ملعقتي ma3la2a ma3la2et ma3le2et ma3la2 ma3ale2 ma3la2ten ma3la2teen ma3le2ten ma3le2teen spoon spoons tbsp tsp tablespoon tablespoons teaspoon teaspoons spoonful spoonfuls',
  ],
  ['طبق', 'طبق اطباق طبقين طبقان صحن صحنين صحنان ماعون طبسيل taba2 tabaa2 tab2 tabak plate plates'],
  ['سلطانيه', 'سلطانيه سلطانيات سلطانيتين زبديه زبديتين زلافه زلافتين زلايف وعاء bowl bowls katori'],
  [
    'علبه',
    'علبه علب علبتين بوكس بوكسات قوطي قواطي عبوه عبوات عبوتين 3elba 3elbet can cans tin tins pot pots box boxes carton cartons punnet punnets tub tubs block blocks',
  ],
  ['كانز', 'كانز كانزات كانزين'],
  [
    'كيس',
    'كيس اكياس كيسين باكو باكوين باكوهات باكت باكته باكتتين باكيت باكيتات bag bags packet packets pack packs sachet sachets',
  ],
  ['برطمان', 'برطمان برطمانات برطمانين jar jars'],
  ['عود', 'عود عيدان عودين stalk stalks spear spears'],
  ['حلقه', 'حلقه حلقات حلقتين ring rings'],
  ['ازازه', 'ازازه ازايز ازازتين زجاجه زجاجتين قنينه قناني قنينتين قاروره قارورتين قوارير bottle bottles'],
  ['حفنه', 'حفنه حفنات حفنتين كف كمشه كمشتين handful handfuls fistful fistfuls'],
  [
    'قطعه',
    'قطعه قطع قطعتين قطعتا قطعتي قطعتان pc pcs 2et3a حته حتت حتتين 7eta 7etteen 7etet 7etat 7etatt piece pieces',
  ],
  ['حبه', 'حبه حبات حبتين حبتان حبتا حبتي ثمره ثمرات ثمرتين حبايه حبايات حبايتين فحل فحول'],
  [
    'شريحه',
    'شريحه حز حزوز سلايس شرايح شرائح شريحتين شريحتان شريحتا شريحتي slice slices rasher rashers shari7a shari7et shara2e7 sharayeh shara7a',
  ],
  ['صباع', 'صباع صوابع اصابع صباعين finger fingers soba3 saba3 sawabe3'],
  ['قرص', 'قرص اقراص قرصين patty patties 2ors 2orseen ors orseen 2ras'],
  ['سيخ', 'سيخ اسياخ سيخين skewer skewers'],
  ['مثلث', 'مثلث مثلثات مثلثين متلت متلتات متلتين triangle triangles'],
  ['مربع', 'مربع مربعات مربعين square squares'],
  ['مكعب', 'مكعب مكعبات مكعبين cube cubes'],
  ['قالب', 'قالب قوالب قالبين لوح الواح bar bars'],
  ['بوله', 'بوله بولات بولتين bola bolat كوره كور كورتين'],
  ['سكوب', 'سكوب سكوبين scoop scoops'],
  ['كبشه', 'كبشه كبشتين كبشات كبش مغرفه مغرفتين مغارف ملاس ملاسين ladle ladles'],
  ['حزمه', 'حزمه حزم حزمتين ربطه ربطتين عنقود عناقيد عنقودين bunch bunches'],
  ['شقه', 'شقه شقق شقتين شيف شيفين شقفه شقف شقفتين wedge wedges'],
  ['كوز', 'كوز كيزان كوزين عرنوس عرانيس ear ears cob cobs'],
  // Less than one eats of it.
  ['شويه', 'شويه شوي شويات bit little few lil smear scrape scraping dollop knob'],
  ['لفه', 'لفه لفات لفتين'],
  [
    'لقمه',
    'لقمه لقم لقيمه لقيمتين لقمتين لقمات forkful forkfuls mouthful mouthfuls بق بقين رشفه رشفتين شفطه شفطتين bite bites sip sips gulp gulps swig swigs',
  ],
  ['زهره', 'زهره زهرات زهرتين floret florets'],
  ['فص', 'فص فصوص فصين clove cloves'],
]);

/** Words that end as "two of them" does and don't say two. */
export const NOT_TWO: ReadonlySet<string> = new Set([
  'بروتين',
  'كرياتين',
  'كريتين',
  'تمرين',
  'جيلاتين',
  'روتين',
  'فناجين',
  'جراتان',
  'اوفالتين',
  'كلمنتين',
  'كليمنتين',
  'فلورنتين',
]);

/**
 * Duals as keys, each with the word for one of it. The value is written out because cutting the
 * ending isn't always enough: "فطيرتين" without its last three letters lacks the ه of "فطيره", and
 * "beidten" has to become the Arabic "بيض". Some keys are measures too: "kobayten" leads to
 * "كوبايه" in both tables, but only its place in this one tells that there are two. A value need
 * not be the standard measure either: "كوب" and "حته" are themselves keys of `MEASURE_WORDS`,
 * which leads them on to "كوبايه" and "قطعه".
 */
export const TWO_WITHOUT_LETTER: ReadonlyMap<string, string> = new Map([
  ['رغيفين', 'رغيف'],
  ['رغيفان', 'رغيف'],
  ['كوبان', 'كوب'],
  ['طبقان', 'طبق'],
  ['صحنان', 'صحن'],
  ['سندوتشين', 'سندوتش'],
  ['ساندوتشين', 'سندوتش'],
  ['وركين', 'ورك'],
  ['صدرين', 'صدر'],
  ['جناحين', 'جناح'],
  ['2orseen', 'قرص'],
  ['orseen', 'قرص'],
  ['7etteen', 'حته'],
  ['ma3la2ten', 'معلقه'],
  ['ma3la2teen', 'معلقه'],
  ['ma3le2ten', 'معلقه'],
  ['ma3le2teen', 'معلقه'],
  ['kobayten', 'كوبايه'],
  ['عيشين', 'عيش'],
  ['توستين', 'توست'],
  ['بسكوتين', 'بسكوت'],
  ['بسكويتين', 'بسكويت'],
  ['فطيرتين', 'فطيره'],
  ['كريبين', 'كريب'],
  ['شايين', 'شاي'],
  ['عصيرين', 'عصير'],
  ['زباديين', 'زبادي'],
  ['بيبسيين', 'بيبسي'],
  ['حواوشيين', 'حواوشي'],
  ['كشريين', 'كشري'],
  ['برجرين', 'برجر'],
  ['كرواسونين', 'كرواسون'],
  ['beidten', 'بيض'],
  ['beidteen', 'بيض'],
  ['bedteen', 'بيض'],
  ['bedten', 'بيض'],
  ['beidtein', 'بيض'],
]);

/**
 * It must stay a function declaration: the tables above call it while the module loads, and a
 * `const` arrow function down here would not be initialised by then.
 */
function wordsFor<Meaning>(table: readonly (readonly [Meaning, string])[]): ReadonlyMap<string, Meaning> {
  // The row [30, 'splash dash'] becomes the entries splash → 30 and dash → 30. Words are split at
  // single spaces, so a phrase such as "i ate" can't be a key, and a doubled space would add an
  // empty one. A word that stands in two rows silently keeps the meaning of the later row.
  return new Map(
    table.flatMap(([meaning, words]) => words.split(' ').map((word) => [word, meaning] as const)),
  );
}
