import type { LocalizedText } from '@velmo/contracts';
import { interpolateMessage } from '@velmo/localisation';
import { type NamedFood, nameableList } from './allowed-foods';
import { PROTEIN_FOODS } from './protein-foods';

/** What texts give as examples, the best first. */
export const NAMED_FOODS = Object.freeze({
  vitaminDFoods: [
    { id: 'sardines-canned-oil', ar: 'سردين', en: 'sardines' },
    { id: 'salmon-grilled', ar: 'سالمون', en: 'salmon' },
    { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
    { id: 'milk-full-cream', ar: 'لبن بفيتامين د', en: 'milk with added vitamin D' },
  ],
  ironFoods: [
    { id: 'beef-liver-fried', ar: 'كبدة', en: 'liver' },
    { id: 'beef-boiled', ar: 'لحمة', en: 'red meat' },
    { id: 'lentils-boiled', ar: 'عدس', en: 'lentils' },
    { id: 'fava-stewed', ar: 'فول', en: 'ful' },
  ],
  calciumFoods: [
    { id: 'milk-full-cream', ar: 'لبن', en: 'milk' },
    { id: 'yogurt-full-cream', ar: 'زبادي', en: 'yogurt' },
    { id: 'cheese-white-full-fat', ar: 'جبنة', en: 'cheese' },
    { id: 'sardines-canned-oil', ar: 'سردين بعضمه', en: 'sardines with bones' },
    { id: 'molokhia-boiled', ar: 'ملوخية', en: 'molokhia' },
    { id: 'arugula', ar: 'جرجير', en: 'rocket (arugula)' },
  ],
  zincFoods: [
    { id: 'beef-boiled', ar: 'لحمة', en: 'red meat' },
    { id: 'beef-liver-fried', ar: 'كبدة', en: 'liver' },
    { id: 'chicken-breast-grilled', ar: 'فراخ', en: 'chicken' },
    { id: 'lentils-boiled', ar: 'عدس', en: 'lentils' },
    { id: 'chickpeas-boiled', ar: 'حمص', en: 'chickpeas' },
    { id: 'pumpkin-seeds-roasted', ar: 'لب أبيض', en: 'pumpkin seeds' },
  ],
  fiberFoods: [
    { id: 'fava-stewed', ar: 'فول', en: 'ful' },
    { id: 'lentils-boiled', ar: 'عدس', en: 'lentils' },
    { id: 'apple', ar: 'فاكهة', en: 'fruit' },
    { id: 'cucumber', ar: 'خضار', en: 'vegetables' },
    { id: 'bread-baladi', ar: 'عيش بلدي بدل الأبيض', en: 'baladi bread instead of white' },
  ],
  proteinFoods: PROTEIN_FOODS,
  cheapFoods: [
    { id: 'fava-stewed', ar: 'فول', en: 'beans' },
    { id: 'lentils-boiled', ar: 'عدس', en: 'lentils' },
    { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
    { id: 'cheese-cottage', ar: 'جبنة قريش', en: 'cottage cheese' },
  ],
  fillingFoods: [
    { id: 'fava-stewed', ar: 'فول', en: 'beans' },
    { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
    { id: 'yogurt-full-cream', ar: 'زبادي', en: 'yogurt' },
    { id: 'cucumber', ar: 'خضار', en: 'vegetables' },
    { id: 'oats-water', ar: 'شوفان', en: 'oats' },
  ],
  quickFoods: [
    { id: 'yogurt-full-cream', ar: 'زبادي', en: 'yogurt' },
    { id: 'banana', ar: 'موز', en: 'a banana' },
    { id: 'oats-water', ar: 'شوفان', en: 'oats' },
  ],
  energyFoods: [
    { id: 'rice-white-cooked', ar: 'رز', en: 'rice' },
    { id: 'bread-baladi', ar: 'عيش', en: 'bread' },
    { id: 'potato-boiled', ar: 'بطاطس', en: 'potatoes' },
  ],
  completeFoods: [
    { id: 'beef-boiled', ar: 'لحمة', en: 'meat' },
    { id: 'chicken-breast-grilled', ar: 'فراخ', en: 'chicken' },
    { id: 'tuna-canned-water', ar: 'سمك', en: 'fish' },
    { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
    { id: 'milk-full-cream', ar: 'لبن', en: 'milk' },
  ],
  meatlessFoods: [
    { id: 'fava-stewed', ar: 'فول', en: 'beans' },
    { id: 'lentils-boiled', ar: 'عدس', en: 'lentils' },
    { id: 'chickpeas-boiled', ar: 'حمص', en: 'chickpeas' },
    { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
    { id: 'milk-full-cream', ar: 'لبن', en: 'milk' },
  ],
  oilyFishFoods: [
    { id: 'sardines-canned-oil', ar: 'سردين', en: 'sardines' },
    { id: 'salmon-grilled', ar: 'سالمون', en: 'salmon' },
  ],
  breakfastFoods: [
    { id: 'fava-stewed', ar: 'فول', en: 'beans' },
    { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
    { id: 'cheese-cottage', ar: 'جبنة قريش', en: 'cottage cheese' },
    { id: 'yogurt-full-cream', ar: 'زبادي', en: 'yogurt' },
  ],
  lysineFoods: [
    { id: 'fava-stewed', ar: 'فول', en: 'beans' },
    { id: 'lentils-boiled', ar: 'عدس', en: 'lentils' },
    { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
    { id: 'milk-full-cream', ar: 'لبن', en: 'milk' },
    { id: 'beef-boiled', ar: 'لحمة', en: 'meat' },
  ],
  methionineFoods: [
    { id: 'bread-baladi', ar: 'عيش', en: 'bread' },
    { id: 'rice-white-cooked', ar: 'رز', en: 'rice' },
    { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
    { id: 'milk-full-cream', ar: 'لبن', en: 'milk' },
  ],
  tryptophanFoods: [
    { id: 'milk-full-cream', ar: 'لبن', en: 'milk' },
    { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
    { id: 'pumpkin-seeds-roasted', ar: 'لب أبيض', en: 'pumpkin seeds' },
    { id: 'oats-water', ar: 'شوفان', en: 'oats' },
  ],
  richFoods: [
    { id: 'almonds', ar: 'لوز', en: 'almonds' },
    { id: 'peanut-butter', ar: 'زبدة فول سوداني', en: 'peanut butter' },
    { id: 'milk-full-cream', ar: 'لبن', en: 'milk' },
    { id: 'dates', ar: 'تمر', en: 'dates' },
    { id: 'rice-white-cooked', ar: 'رز', en: 'rice' },
    { id: 'oil-olive', ar: 'زيت زيتون', en: 'olive oil' },
  ],
  everydayFoods: [
    { id: 'cucumber', ar: 'خضار', en: 'vegetables' },
    { id: 'fava-stewed', ar: 'بقوليات', en: 'beans' },
    { id: 'tuna-canned-water', ar: 'سمك', en: 'fish' },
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
  if (!text.en.includes('Foods}')) return text;
  const named = Object.entries(NAMED_FOODS)
    .filter(([gap]) => text.en.includes(`{${gap}}`))
    .map(([gap, foods]) => [gap, nameableList(state, now, foods)] as const);
  const said = (language: keyof LocalizedText) =>
    text[language]
      .split(SENTENCE_END)
      .filter((sentence) => !named.some(([gap, foods]) => !foods && sentence.includes(`{${gap}}`)))
      .join(' ');
  const foodsIn = (language: keyof LocalizedText) =>
    Object.fromEntries(named.flatMap(([gap, foods]) => (foods ? [[gap, foods[language]]] : [])));
  return {
    ar: interpolateMessage(said('ar'), foodsIn('ar'), 'ar-EG'),
    en: interpolateMessage(said('en'), foodsIn('en'), 'en'),
  };
}
const SENTENCE_END = /(?<=[.!?؟]) /;
