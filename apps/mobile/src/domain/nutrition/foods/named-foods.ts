/*
 * Fills gaps in advice texts with example foods that suit the user. Each list is keyed by the name
 * of its gap, and withNamedFoods looks up only the lists that the text mentions, has nameableList
 * drop what the user may not eat, removes the sentences left without an example, and then puts the
 * names in. Order within a list matters, since only the first five that remain are named: of the
 * eight calciumFoods, rocket appears only when one before it is ruled out.
 */
import type { LocalizedText } from '@velmo/contracts';
import { interpolateMessage } from '@velmo/localisation';
import { type NamedFood, nameableList } from './allowed-foods';
import { PROTEIN_FOODS } from './protein-foods';

/**
 * The id decides whether a food may be named, while ar and en are only the words shown. An id that
 * the database doesn't know is dropped silently, so its words would never appear.
 */
const SARDINES = { id: 'sardines-canned-oil', ar: 'سردين', en: 'sardines' };
const SALMON = { id: 'salmon-grilled', ar: 'سالمون', en: 'salmon' };
const EGGS = { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' };
const LIVER = { id: 'beef-liver-fried', ar: 'كبدة', en: 'liver' };
/**
 * Shares its id with MEAT below, so both are allowed or ruled out together and differ only in the
 * English wording.
 */
const RED_MEAT = { id: 'beef-boiled', ar: 'لحمة', en: 'red meat' };
const LENTILS = { id: 'lentils-boiled', ar: 'عدس', en: 'lentils' };
const FUL = { id: 'fava-stewed', ar: 'فول', en: 'ful' };
const MILK = { id: 'milk-full-cream', ar: 'لبن', en: 'milk' };
const YOGURT = { id: 'yogurt-full-cream', ar: 'زبادي', en: 'yogurt' };
const CHICKEN = { id: 'chicken-breast-grilled', ar: 'فراخ', en: 'chicken' };
const CHICKPEAS = { id: 'chickpeas-boiled', ar: 'حمص', en: 'chickpeas' };
const PUMPKIN_SEEDS = { id: 'pumpkin-seeds-roasted', ar: 'لب أبيض', en: 'pumpkin seeds' };
const ALMONDS = { id: 'almonds', ar: 'لوز', en: 'almonds' };
const SPINACH = { id: 'spinach-boiled', ar: 'سبانخ', en: 'spinach' };
const BANANA = { id: 'banana', ar: 'موز', en: 'a banana' };
/**
 * One food stands for a whole kind here: whoever can't have cucumber isn't told "vegetables"
 * either. FISH hangs on canned tuna in the same way.
 */
const VEGETABLES = { id: 'cucumber', ar: 'خضار', en: 'vegetables' };
/**
 * The same record as FUL under a more general English word, so a list should hold only one of the
 * two.
 */
const BEANS = { id: 'fava-stewed', ar: 'فول', en: 'beans' };
const COTTAGE_CHEESE = { id: 'cheese-cottage', ar: 'جبنة قريش', en: 'cottage cheese' };
const OATS = { id: 'oats-water', ar: 'شوفان', en: 'oats' };
const RICE = { id: 'rice-white-cooked', ar: 'رز', en: 'rice' };
const BREAD = { id: 'bread-baladi', ar: 'عيش', en: 'bread' };
const MEAT = { id: 'beef-boiled', ar: 'لحمة', en: 'meat' };
const FISH = { id: 'tuna-canned-water', ar: 'سمك', en: 'fish' };

/** What texts give as examples, the best first. */
export const NAMED_FOODS = Object.freeze({
  vitaminDFoods: [
    SARDINES,
    SALMON,
    EGGS,
    { id: 'milk-full-cream', ar: 'لبن بفيتامين د', en: 'milk with added vitamin D' },
  ],
  ironFoods: [LIVER, RED_MEAT, LENTILS, FUL],
  calciumFoods: [
    MILK,
    YOGURT,
    { id: 'cheese-white-full-fat', ar: 'جبنة', en: 'cheese' },
    { id: 'sardines-canned-oil', ar: 'سردين بعضمه', en: 'sardines with bones' },
    { id: 'molokhia-boiled', ar: 'ملوخية', en: 'molokhia' },
    { id: 'arugula', ar: 'جرجير', en: 'rocket (arugula)' },
    { id: 'tahini', ar: 'طحينة', en: 'tahini' },
    { id: 'milk-soy', ar: 'لبن صويا بالكالسيوم', en: 'soy milk with added calcium' },
  ],
  b12Foods: [LIVER, SARDINES, RED_MEAT, EGGS, MILK],
  folateFoods: [SPINACH, LENTILS, FUL, CHICKPEAS],
  magnesiumFoods: [PUMPKIN_SEEDS, ALMONDS, SPINACH, FUL, OATS],
  potassiumFoods: [
    { id: 'banana', ar: 'موز', en: 'bananas' },
    { id: 'potato-boiled', ar: 'بطاطس', en: 'potatoes' },
    FUL,
    { id: 'tomato', ar: 'طماطم', en: 'tomatoes' },
    YOGURT,
  ],
  vitaminAFoods: [
    { id: 'carrot', ar: 'جزر', en: 'carrots' },
    { id: 'sweet-potato-baked', ar: 'بطاطا', en: 'sweet potatoes' },
    SPINACH,
    EGGS,
  ],
  vitaminCFoods: [
    { id: 'guava', ar: 'جوافة', en: 'guavas' },
    { id: 'orange', ar: 'برتقال', en: 'oranges' },
    { id: 'strawberries', ar: 'فراولة', en: 'strawberries' },
    { id: 'pepper-green', ar: 'فلفل رومي', en: 'bell peppers' },
  ],
  plantOmegaFoods: [
    { id: 'oil-flaxseed', ar: 'زيت حار', en: 'flaxseed oil' },
    { id: 'walnuts', ar: 'عين جمل', en: 'walnuts' },
  ],
  zincFoods: [RED_MEAT, LIVER, CHICKEN, LENTILS, CHICKPEAS, PUMPKIN_SEEDS],
  fiberFoods: [
    FUL,
    LENTILS,
    { id: 'apple', ar: 'فاكهة', en: 'fruit' },
    VEGETABLES,
    { id: 'bread-baladi', ar: 'عيش بلدي بدل الأبيض', en: 'baladi bread instead of white' },
  ],
  proteinFoods: PROTEIN_FOODS,
  cheapFoods: [BEANS, LENTILS, EGGS, COTTAGE_CHEESE],
  plateFoods: [CHICKEN, FISH, LENTILS, EGGS],
  mainFoods: [CHICKEN, FISH, MEAT, EGGS, FUL, LENTILS],
  starchFoods: [RICE, BREAD, { id: 'potato-boiled', ar: 'بطاطس', en: 'potatoes' }, OATS],
  dairyFoods: [MILK, YOGURT, COTTAGE_CHEESE],
  fatFoods: [
    { id: 'oil-sunflower', ar: 'زيت', en: 'oil' },
    ALMONDS,
    { id: 'tahini', ar: 'طحينة', en: 'tahini' },
    { id: 'cheese-white-full-fat', ar: 'جبنة', en: 'cheese' },
  ],
  iftarFoods: [
    { id: 'dates', ar: 'تمر', en: 'dates' },
    { id: 'apple', ar: 'فاكهة', en: 'fruit' },
  ],
  powderFoods: [{ id: 'whey-protein', ar: 'البروتين البودرة', en: 'protein powder' }],
  milkFoods: [MILK, YOGURT, { id: 'milk-soy', ar: 'لبن صويا', en: 'soy milk' }],
  lowCarbFoods: [EGGS, CHICKEN, FISH, COTTAGE_CHEESE],
  fillingFoods: [BEANS, EGGS, YOGURT, VEGETABLES, OATS],
  quickFoods: [YOGURT, BANANA, OATS],
  lightFoods: [
    YOGURT,
    EGGS,
    { id: 'cucumber', ar: 'خيار', en: 'cucumber' },
    { id: 'apple', ar: 'تفاح', en: 'apples' },
  ],
  snackFoods: [
    YOGURT,
    BANANA,
    { id: 'peanuts-roasted', ar: 'حفنة سوداني', en: 'a handful of peanuts' },
    { id: 'lupin-boiled', ar: 'ترمس', en: 'lupin beans (termes)' },
  ],
  energyFoods: [RICE, BREAD, { id: 'potato-boiled', ar: 'بطاطس', en: 'potatoes' }],
  completeFoods: [MEAT, CHICKEN, FISH, EGGS, MILK],
  meatlessFoods: [BEANS, LENTILS, CHICKPEAS, EGGS, MILK],
  oilyFishFoods: [SARDINES, SALMON],
  breakfastFoods: [BEANS, EGGS, COTTAGE_CHEESE, YOGURT],
  lysineFoods: [BEANS, LENTILS, EGGS, MILK, MEAT],
  methionineFoods: [BREAD, RICE, EGGS, MILK],
  tryptophanFoods: [MILK, EGGS, PUMPKIN_SEEDS, OATS],
  richFoods: [
    ALMONDS,
    { id: 'peanut-butter', ar: 'زبدة فول سوداني', en: 'peanut butter' },
    MILK,
    { id: 'dates', ar: 'تمر', en: 'dates' },
    RICE,
    { id: 'oil-olive', ar: 'زيت زيتون', en: 'olive oil' },
  ],
  sweetFoods: [
    { id: 'dates', ar: 'تلات تمرات', en: 'three dates' },
    { id: 'apple', ar: 'حبة فاكهة', en: 'a piece of fruit' },
    { id: 'chocolate-milk-bar', ar: 'مربعين شوكولاتة', en: 'two squares of chocolate' },
  ],
  everydayFoods: [
    VEGETABLES,
    { id: 'fava-stewed', ar: 'بقوليات', en: 'beans' },
    FISH,
    { id: 'bread-baladi', ar: 'عيش بلدي', en: 'brown bread' },
  ],
} satisfies Record<string, readonly NamedFood[]>);

/**
 * Names foods where a text has a gap such as "{ironFoods}": only those that the user may eat. Where none is left, the
 * sentence isn't said.
 */
export function withNamedFoods(
  text: LocalizedText,
  state: Parameters<typeof nameableList>[0],
  now: string,
): LocalizedText {
  // The English text alone decides whether there is anything to fill, so both languages need the
  // same gaps. Every key of NAMED_FOODS has to end in "Foods", or a text with only that gap would
  // be returned here unfilled.
  if (!text.en.includes('Foods}')) return text;
  // Pairs each gap in the text with its list of names, or with undefined when the user may have
  // none of its foods. Gaps that the text doesn't use cost no lookup.
  const named = Object.entries(NAMED_FOODS)
    .filter(([gap]) => text.en.includes(`{${gap}}`))
    .map(([gap, foods]) => [gap, nameableList(state, now, foods)] as const);
  // Sentences must be dropped while the gaps still stand in them, before the names go in. When
  // nothing of oilyFishFoods may be named, "Rest well. Try {oilyFishFoods}." becomes "Rest well."
  // One empty gap is enough to drop a sentence, even if it has another that could be filled, and a
  // text may end up empty.
  const said = (language: keyof LocalizedText) =>
    text[language]
      .split(SENTENCE_END)
      .filter((sentence) => !named.some(([gap, foods]) => !foods && sentence.includes(`{${gap}}`)))
      .join(' ');
  // Gaps without foods get no value here, which is fine because said has already removed the
  // sentences that hold them.
  const foodsIn = (language: keyof LocalizedText) =>
    Object.fromEntries(named.flatMap(([gap, foods]) => (foods ? [[gap, foods[language]]] : [])));
  // Each language is filtered and filled on its own, so sentences may be split differently in
  // Arabic and English, but a gap has to sit in a sentence that can be left out in both.
  return {
    ar: interpolateMessage(said('ar'), foodsIn('ar'), 'ar-EG'),
    en: interpolateMessage(said('en'), foodsIn('en'), 'en'),
  };
}
/**
 * The lookbehind consumes only the space, so each sentence keeps its closing mark and joining with
 * a space restores the text. "1.5" stays whole because no space follows the point, but an
 * abbreviation such as "e.g. " counts as an end and would split its sentence. The constant is read
 * only when withNamedFoods runs, so that function can't be called before this module has loaded to
 * its end.
 */
const SENTENCE_END = /(?<=[.!?؟]) /;
