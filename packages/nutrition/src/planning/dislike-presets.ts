import type { LocalizedText } from '@velmo/contracts';
import { foldedNames } from '../foods/decode-food';
import { databaseFoods } from '../foods/food-database';
import { isArabicWord, normalizeFoodSearch } from '../search/normalize-food-search';
import { FAVISM } from './disliked-words';

export type DislikePreset = LocalizedText & { readonly id: string };

/** What many people don't eat. The ids are words that the planner looks for. */
export const DISLIKE_PRESETS: readonly DislikePreset[] = Object.freeze([
  { id: 'fish', ar: 'سمك', en: 'Fish' },
  { id: 'seafood', ar: 'مأكولات بحرية', en: 'Seafood' },
  { id: 'liver', ar: 'كبدة', en: 'Liver' },
  { id: 'offal', ar: 'سقط (ممبار، كوارع…)', en: 'Organ meats and feet (tripe, trotters…)' },
  { id: 'lamb', ar: 'ضاني', en: 'Lamb' },
  { id: 'eggplant', ar: 'بتنجان', en: 'Eggplant' },
  { id: 'okra', ar: 'بامية', en: 'Okra' },
  { id: 'molokhia', ar: 'ملوخية', en: 'Molokhia' },
  { id: 'mushroom', ar: 'مشروم', en: 'Mushrooms' },
  { id: 'spicy', ar: 'حار', en: 'Spicy' },
  { id: 'onion', ar: 'بصل', en: 'Onion' },
  { id: 'garlic', ar: 'توم', en: 'Garlic' },
]);

/** What wishes leave out by other words than their own, as in "no red meat" and "less salt", and foods that have longer names. */
const MEANT: readonly DislikePreset[] = [
  { id: 'beef', ar: 'لحمة بقري', en: 'beef' },
  { id: 'dairy', ar: 'ألبان', en: 'dairy' },
  { id: 'مخلل', ar: 'مخلل', en: 'pickles' },
  { id: 'جبنه مالحه', ar: 'جبنة مالحة', en: 'Salty cheese' },
  { id: 'egg', ar: 'بيض', en: 'eggs' },
  { id: 'milk', ar: 'لبن', en: 'milk' },
  { id: 'cheese', ar: 'جبنة', en: 'cheese' },
  { id: 'yogurt', ar: 'زبادي', en: 'yogurt' },
  { id: 'chicken', ar: 'فراخ', en: 'chicken' },
  { id: 'tuna', ar: 'تونة', en: 'tuna' },
  { id: 'shrimp', ar: 'جمبري', en: 'shrimp' },
  { id: 'rice', ar: 'رز', en: 'rice' },
  { id: 'bread', ar: 'عيش', en: 'bread' },
  { id: 'pasta', ar: 'مكرونة', en: 'pasta' },
  { id: 'beans', ar: 'فول', en: 'beans' },
  { id: 'legumes', ar: 'بقوليات', en: 'legumes' },
  { id: FAVISM, ar: 'فول وطعمية (أنيميا الفول)', en: 'fava beans and falafel (favism)' },
];

/** How to show a word that the planner looks for, which was folded: «كبدة» for «كبده», and «بصل» for "onions". */
export function dislikeName(word: string): LocalizedText {
  const isMeant = (name: string) => withoutPlural(normalizeFoodSearch(name)) === withoutPlural(word);
  const known = [...DISLIKE_PRESETS, ...MEANT].find(
    ({ id, ar, en }) => id === word || isMeant(ar) || isMeant(en),
  );
  if (known) return known;
  const said = word.replace(FOLDED_END, 'ة');
  const names = databaseFoods().find((food) =>
    foldedNames(food)?.[0]
      .split('|')
      .some((name) => withoutPlural(name) === withoutPlural(word)),
  )?.names;
  return isArabicWord(word)
    ? { ar: said, en: names?.en ?? said }
    : { ar: names?.arEG ?? names?.ar ?? said, en: said };
}
const withoutPlural = (folded: string): string => folded.replace(/(?<=[a-z]{2}o)es$|(?<=[a-z]{2}[^s])s$/, '');
/** «فواكه» alone is spelled so. */
const FOLDED_END = /(?<!(?<!\p{L})فواك)ه(?!\p{L})/gu;
