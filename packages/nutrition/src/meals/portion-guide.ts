/*
 * Holds three fixed tables, in Arabic and English, for judging a portion by eye: by hand, by
 * household vessel and by everyday object. Nothing here calculates. The amounts stand inside the
 * sentences, so no code can read them as numbers, and a changed amount has to be typed into both
 * languages. The tables are built once when the module loads, and they keep the order in which
 * they are written.
 */
import type { LocalizedText } from '@velmo/contracts';

/** For those who log without a kitchen scale. */
export type HandMeasure = {
  /**
   * Limited to the union below, so a new hand measure needs its id there first.
   */
  readonly id: HandMeasureId;
  readonly names: LocalizedText;
  /**
   * How to size the food by hand, with sample foods. Some entries also give an amount, such as ≈ 1
   * cup for the fist; the palm gives none.
   */
  readonly describes: LocalizedText;
};
/**
 * The compiler refuses an id outside this list, but it doesn't notice an id that has no entry in
 * the table or has two.
 */
export type HandMeasureId = 'palm' | 'fist' | 'cupped_hand' | 'thumb' | 'thumb_tip' | 'two_fingers';

/**
 * The freeze is shallow: entries can't be added, removed or reordered at run time, but the objects
 * inside are guarded by their readonly types alone. The type argument has each literal checked as
 * a HandMeasure.
 */
export const HAND_MEASURES: readonly HandMeasure[] = Object.freeze<HandMeasure[]>([
  {
    id: 'palm',
    names: { ar: 'كف الإيد', en: 'Palm' },
    describes: {
      ar: 'قد كف إيدك وفي تُخنه، من غير الصوابع: لحمة، فراخ، سمك، كبدة',
      en: 'The size and thickness of your palm, without the fingers: meat, chicken, fish, liver',
    },
  },
  {
    id: 'fist',
    names: { ar: 'قبضة الإيد', en: 'Fist' },
    describes: {
      ar: 'قبضة إيدك المقفولة ≈ كوب: رز، مكرونة، فول، خضار مطبوخ، فاكهة',
      en: 'A closed fist ≈ 1 cup: rice, pasta, ful, cooked vegetables, fruit',
    },
  },
  {
    id: 'cupped_hand',
    names: { ar: 'ملو الكف', en: 'Cupped hand' },
    describes: {
      ar: 'اللي يملا كف إيدك وصوابعك مضمومة: مكسرات، لب، بلح، فاكهة مجففة، نص حصة رز',
      en: 'What fits in a cupped hand: nuts, seeds, dates, dried fruit, half a portion of rice',
    },
  },
  {
    id: 'thumb',
    names: { ar: 'الإبهام', en: 'Thumb' },
    describes: {
      ar: 'صباعك الكبير كله ≈ معلقة أكل: زيت، سمنة، زبدة، طحينة، زبدة فول سوداني',
      en: 'Whole thumb ≈ 1 tablespoon: oil, ghee, butter, tahini, peanut butter',
    },
  },
  {
    id: 'thumb_tip',
    names: { ar: 'طرف الإبهام', en: 'Thumb tip' },
    describes: {
      ar: 'من طرف صباعك الكبير لأول مفصل ≈ معلقة صغيرة: زيت، سكر، عسل',
      en: 'Thumb tip to the first knuckle ≈ 1 teaspoon: oil, sugar, honey',
    },
  },
  {
    id: 'two_fingers',
    names: { ar: 'صباعين', en: 'Two fingers' },
    describes: {
      ar: 'قد صباعين جنب بعض (السبابة والوسطى): حتة جبنة (≈٣٠ جم)',
      en: 'The size of your index and middle fingers together: a piece of cheese (≈30 g)',
    },
  },
]);

export type HouseholdMeasure = {
  /**
   * A plain string, unlike the hand measures' ids, so the compiler catches neither a misspelt id
   * nor a repeated one.
   */
  readonly id: string;
  readonly names: LocalizedText;
  /**
   * Weights are given per food, because one volume weighs differently: a tablespoon is ≈ 13.5 g of
   * oil but ≈ 12.5 g of sugar.
   */
  readonly note: LocalizedText;
};

/**
 * The entries lean on each other, so change related ones together. Three teaspoons make a
 * tablespoon: for oil 3 × 4.5 g = 13.5 g and 3 × 40 kcal = 120 kcal. Sugar agrees only roughly, 3
 * × 4 g = 12 g against 12.5 g, because the figures are rounded.
 */
export const HOUSEHOLD_MEASURES: readonly HouseholdMeasure[] = Object.freeze<HouseholdMeasure[]>([
  {
    id: 'tbsp',
    names: { ar: 'معلقة أكل (١٥ مل)', en: 'Tablespoon (15 ml)' },
    note: {
      ar: 'زيت ≈ ١٣٫٥ جم (١٢٠ سعرة) · سكر ≈ ١٢٫٥ جم · رز مطبوخ ≈ ١٥ جم · طحينة ≈ ١٥ جم',
      en: 'Oil ≈ 13.5 g (120 kcal) · sugar ≈ 12.5 g · cooked rice ≈ 15 g · tahini ≈ 15 g',
    },
  },
  {
    id: 'tsp',
    names: { ar: 'معلقة صغيرة (٥ مل)', en: 'Teaspoon (5 ml)' },
    note: {
      ar: 'سكر ≈ ٤ جم (١٦ سعرة) · زيت ≈ ٤٫٥ جم (٤٠ سعرة) · عسل ≈ ٧ جم',
      en: 'Sugar ≈ 4 g (16 kcal) · oil ≈ 4.5 g (40 kcal) · honey ≈ 7 g',
    },
  },
  {
    id: 'glass',
    names: { ar: 'كوباية', en: 'Glass (kobaya)' },
    note: {
      ar: 'غالباً ٢٠٠–٢٥٠ مل. المللي الواحد من اللبن وزنه حوالي ١٫٠٣ جم.',
      en: 'Usually 200–250 ml. Milk ≈ 1.03 g per ml.',
    },
  },
  {
    id: 'tea_glass',
    names: { ar: 'كوباية شاي / فنجان', en: 'Tea glass / coffee cup' },
    note: {
      ar: 'كوباية الشاي الصغيرة ≈ ١٢٠–١٥٠ مل؛ فنجان القهوة التركي ≈ ٦٠–٨٠ مل',
      en: 'Small tea glass ≈ 120–150 ml; Turkish coffee cup ≈ 60–80 ml',
    },
  },
  {
    id: 'ladle',
    names: { ar: 'كبشة / مغرفة', en: 'Ladle (kebsha)' },
    note: { ar: 'كبشة مليانة طبيخ أو شوربة ≈ ٢٠٠–٢٥٠ جم', en: 'A full ladle of stew or soup ≈ 200–250 g' },
  },
  {
    id: 'rice_plate',
    names: { ar: 'طبق رز', en: 'Plate of rice' },
    note: {
      ar: 'طبق عادي: حوالي ٢٠٠–٢٥٠ جم مطبوخ (٢٦٠–٣٣٠ سعرة)',
      en: 'A normal flat plate ≈ 200–250 g cooked (≈ 260–330 kcal)',
    },
  },
  {
    id: 'bowl',
    names: { ar: 'طبق عميق / سلطانية', en: 'Deep bowl' },
    note: { ar: '≈ ٣٠٠–٣٥٠ مل شوربة أو فول أو زبادي', en: '≈ 300–350 ml of soup, ful or yogurt' },
  },
  {
    id: 'egg',
    names: { ar: 'بيضة', en: 'Egg' },
    note: {
      ar: 'المتوسطة ≈ ٥٠ جم من غير قشر (≈ ٧٠ سعرة، ٦ جم بروتين)',
      en: 'Medium ≈ 50 g without shell (≈ 70 kcal, 6 g protein)',
    },
  },
  {
    id: 'yogurt_cup',
    names: { ar: 'علبة زبادي', en: 'Yogurt cup' },
    note: {
      ar: 'الصغيرة ≈ ١٠٥ جم، الكبيرة ≈ ١٧٠ جم. الوزن مكتوب على الغطا',
      en: 'Small ≈ 105 g, large ≈ 170 g; the lid says how much',
    },
  },
  {
    id: 'tuna_can',
    names: { ar: 'علبة تونة', en: 'Can of tuna' },
    note: {
      ar: 'غالباً ١٤٠–١٨٥ جم بالمية أو الزيت، وحوالي ١١٠–١٣٠ جم بعد التصفية',
      en: 'Usually 140–185 g with the liquid, about 110–130 g drained',
    },
  },
]);

/**
 * These have no id, so an entry can be told apart only by its position or its text. Some repeat
 * amounts from the tables above: the matchbox and the two fingers both stand for ≈ 30 g of cheese,
 * and the bottle cap and the thumb tip both for ≈ 1 teaspoon of oil.
 */
export const VISUAL_COMPARISONS: readonly LocalizedText[] = Object.freeze<LocalizedText[]>([
  {
    ar: 'كوتشينة ≈ ٨٥ جم لحمة أو فراخ أو سمك مطبوخ',
    en: 'A deck of cards ≈ 85 g of cooked meat, chicken or fish',
  },
  { ar: 'قد كورة تنس: حوالي ١٠٠ جم رز مطبوخ', en: 'A tennis ball ≈ 100 g of cooked rice' },
  {
    ar: 'قد ماوس الكمبيوتر: بطاطساية متوسطة، حوالي ١٥٠ جم',
    en: 'A computer mouse ≈ a medium potato (≈ 150 g)',
  },
  {
    ar: 'كورة جولف ≈ معلقتين أكل من زبدة الفول السوداني أو الطحينة',
    en: 'A golf ball ≈ 2 tablespoons of peanut butter or tahini',
  },
  { ar: 'علبة كبريت صغيرة ≈ ٣٠ جم جبنة', en: 'A small matchbox ≈ 30 g of cheese' },
  { ar: 'غطا إزازة ≈ معلقة صغيرة زيت', en: 'A bottle cap ≈ 1 teaspoon of oil' },
]);
