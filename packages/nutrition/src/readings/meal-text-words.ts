/** What people mean by the names that they write, folded as `normalizeFoodSearch` does. */

export const MEAL_TEXT_LOAF_WORDS: ReadonlyMap<string, string> = new Map([
  ['رغيف', 'عيش'],
  ['ارغفه', 'عيش'],
  ['رغفان', 'عيش'],
  ['loaf', 'bread'],
  ['loaves', 'bread'],
  ['sandwichat', 'سندوتش'],
  ['regheef', 'عيش'],
  ['ra8eef', 'عيش'],
  ['reghif', 'عيش'],
  ['raghif', 'عيش'],
  ['rghef', 'عيش'],
  ['regheefen', 'عيش'],
  ['بيضات', 'بيض'],
]);

/** A slice of it is one of toast. */
export const MEAL_TEXT_LOAVES: ReadonlyMap<string, string> = new Map(
  Object.entries({
    توست: ['عيش', 'خبز', 'bread', 'white bread'],
    'توست اسمر': ['عيش اسمر', 'خبز اسمر', 'خبز بر', 'brown bread'],
  }).flatMap(([toast, loaves]) => loaves.map((loaf) => [loaf, toast] as const)),
);

/** How names say what is said of one or of several: "بيضتين مسلوقين" are boiled eggs, "ورك فرخه" a leg of chicken. */
export const NAMED_AS: ReadonlyMap<string, string> = new Map([
  ['فرخه', 'فراخ'],
  ['سمكه', 'سمك'],
  ['منقوشه', 'مناقيش'],
  ['منقوشتين', 'مناقيش'],
  // No "رقي", as watermelons are called in Iraq, with an "and".
  ['ورقي', 'leafy'],
  ['ورقيات', 'leafy'],
  ['egs', 'eggs'],
  ...['taook', 'taouk', 'tawouk', 'taouq'].map((said) => [said, 'tawook'] as const),
  ['yog', 'yogurt'],
  ['yogs', 'yogurt'],
  ['chiken', 'chicken'],
  ['chikn', 'chicken'],
  ['chkn', 'chicken'],
  ...['مسلوق', 'مقلي', 'مشوي', 'محمر'].flatMap((word) => [
    [`${word}ه`, word] as const,
    [`${word}ين`, word] as const,
    [`${word}تين`, word] as const,
    [`${word}تان`, word] as const,
  ]),
]);

/** What people mean who say no more than this. */
export const MEAL_TEXT_DEFAULT_FOODS: ReadonlyMap<string, string> = new Map(
  Object.entries({
    'grilled chicken breast': ['chicken', 'فراخ'],
    'tea with sugar': ['sweet tea', 'شاي بسكر'],
    'tea without sugar': ['tea', 'شاي', 'شاي بنعناع', 'شاي بالنعناع'],
    'egyptian white rice': ['rice', 'رز', 'ارز'],
    'black coffee': ['coffee', 'coffees'],
    'بتنجان مقلي': ['بتنجان', 'باذنجان', 'بدنجان', 'betengan', 'bedengan', 'btengan'],
    'شوربه فراخ': ['مرقه', 'مرق', 'شوربه'],
    توست: ['عيش توست', 'sliced bread'],
    'خضار مشكل مسلوق': ['خضار', 'خضروات', 'خضره', 'steamed veg', 'steamed vegetables'],
    'بطاطس محمره': ['بطاطس'],
    'baked beans': ['beans'],
    فاصوليا: ['فاصولياء'],
    'محشي كرنب': ['كرنب'],
    'فول سوداني': ['ful sudani', 'fol sudani', 'foul sudani', 'ful sodani'],
    'محشي ورق عنب': ['grape leaves', 'vine leaves'],
    'شاي بلبن': ['شاي باللبن', 'شاي بحليب', 'شاي بالحليب'],
    'فول بالزيت والليمون': ['فول', 'فول مدمس', 'foul', 'foul medames'],
    'chicken curry': ['curry'],
    'green bell pepper': ['peppers'],
    'red bell pepper': ['bell pepper', 'bell peppers'],
    'vegetable soup': ['soup'],
    'بطاطا مشويه': ['بطاطا'],
    'بطاطا حلوه مسلوقه': ['بطاطا مسلوقه'],
    همبرجر: ['برجر'],
    'سندوتش هوت دوج': ['هوت دوج'],
    // Its sesame has to be told.
    'حمص بالطحينه': ['حمص'],
    'مكرونه بالصلصه': ['مكرونه', 'معكرونه', 'مكرونا', 'باستا', 'pasta'],
    'سلطه طحينه': ['طحينه', 'طحينيه'],
    'egg white': ['whites'],
    'عصير برتقان': ['عصير', 'juice'],
    'كباب مشوي': ['كباب', 'kabab', 'kebab'],
  }).flatMap(([food, words]) => words.map((word) => [word, food] as const)),
);

/** What people mean by a half or a quarter of it: the bird, and not its breast. */
export const PARTS_OF_A_WHOLE: ReadonlyMap<string, string> = new Map(
  [
    'فراخ',
    'فرخه',
    'fera5',
    'firakh',
    'ferakh',
    'farakh',
    'frakh',
    'فراخ مشويه',
    'فرخه مشويه',
    'فرخ مشويه',
    'فرخه مشوي',
    'فراخ مشوية',
    'chicken',
    'grilled chicken',
  ].map((said) => [said, 'فراخ مشويه']),
);

/** Words for a size, with how the names of portions begin theirs. */
export const SIZE_WORDS: ReadonlyMap<string, string> = new Map([
  ['صغير', 'صغير'],
  ['صغيره', 'صغير'],
  ['صغيرين', 'صغير'],
  ['صغيرتين', 'صغير'],
  ['صغار', 'صغير'],
  ...['صغنن', 'صغننه', 'صغنون', 'صغنونه', 'صغنتوته', 'صغيور', 'صغيوره'].map(
    (said) => [said, 'صغير'] as const,
  ),
  ['وسط', 'وسط'],
  ['متوسط', 'وسط'],
  ['متوسطه', 'وسط'],
  ['وصط', 'وسط'],
  ['كبير', 'كبير'],
  ['كبيره', 'كبير'],
  ['كبيرين', 'كبير'],
  ['كبيرتين', 'كبير'],
  ['كبار', 'كبير'],
  ['kebir', 'كبير'],
  ['kebeer', 'كبير'],
  ['kebira', 'كبير'],
  ['kbeer', 'كبير'],
  ['so8ayar', 'صغير'],
  ['so3ayar', 'صغير'],
  ['so3ayara', 'صغير'],
  ['so8ayara', 'صغير'],
  ['soghayar', 'صغير'],
  ['sghayar', 'صغير'],
  ['wasat', 'وسط'],
  ['kber', 'كبير'],
  ['kbir', 'كبير'],
  ['soghayra', 'صغير'],
  ['soghayara', 'صغير'],
  ['small', 'small'],
  ['medium', 'medium'],
  ['large', 'large'],
  ['big', 'large'],
  ['grande', 'large'],
  ['venti', 'venti'],
  ['tall', 'medium'],
  // as cafés and fast food write them in Arabic
  ...['قراندي', 'جراندي', 'غراندي', 'جراند', 'لارج', 'لارچ'].map((said) => [said, 'كبير'] as const),
  ...['ميديم', 'ميديوم', 'مديم', 'تول', 'ريجولار', 'ريغولار'].map((said) => [said, 'وسط'] as const),
  ['سمول', 'صغير'],
  ['فينتي', 'venti'],
  ['فنتي', 'venti'],
  ['عايلي', 'عايلي'],
  ['family', 'family'],
  ['mini', 'mini'],
  ['ميني', 'mini'],
]);

/** Any of these in a text, even inside a word, asks for a raw or dry food. */
export const MEAL_TEXT_RAW_WORDS: readonly string[] = [
  'raw',
  'dry',
  'ني',
  'نيه',
  'نيء',
  'نييه',
  'ناشف',
  'ناشفه',
  'جاف',
  'جافه',
];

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
