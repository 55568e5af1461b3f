import type { LocalizedText } from '@velmo/contracts';
import { normalizeFoodSearch } from '../search/normalize-food-search';

export type DislikePreset = LocalizedText & { readonly id: string };

/** What many people don't eat. The ids are words that the planner looks for. */
export const DISLIKE_PRESETS: readonly DislikePreset[] = Object.freeze([
  { id: 'fish', ar: 'سمك', en: 'Fish' },
  { id: 'seafood', ar: 'مأكولات بحرية', en: 'Seafood' },
  { id: 'liver', ar: 'كبدة', en: 'Liver' },
  { id: 'offal', ar: 'سقط (ممبار، كوارع…)', en: 'Organ meats (tripe…)' },
  { id: 'lamb', ar: 'ضاني', en: 'Lamb' },
  { id: 'eggplant', ar: 'بتنجان', en: 'Eggplant' },
  { id: 'okra', ar: 'بامية', en: 'Okra' },
  { id: 'molokhia', ar: 'ملوخية', en: 'Molokhia' },
  { id: 'mushroom', ar: 'مشروم', en: 'Mushrooms' },
  { id: 'spicy', ar: 'حار', en: 'Spicy' },
  { id: 'onion', ar: 'بصل', en: 'Onion' },
  { id: 'garlic', ar: 'توم', en: 'Garlic' },
]);

/** What wishes leave out by other words than their own: "no red meat", "less salt". */
const MEANT: readonly DislikePreset[] = [
  { id: 'beef', ar: 'لحمة بقري', en: 'beef' },
  { id: 'dairy', ar: 'ألبان', en: 'dairy' },
  { id: 'مخلل', ar: 'مخلل', en: 'pickles' },
  { id: 'جبنه مالحه', ar: 'جبنة مالحة', en: 'salty cheese' },
];

/** How to show a word that the planner looks for, which was folded: «كبدة» for «كبده». */
export function dislikeName(word: string): LocalizedText {
  const known = [...DISLIKE_PRESETS, ...MEANT].find(
    ({ id, ar }) => id === word || normalizeFoodSearch(ar) === word,
  );
  if (known) return known;
  const said = word.replace(FOLDED_END, 'ة');
  return { ar: said, en: said };
}
/** «فواكه» alone is spelled so. */
const FOLDED_END = /(?<!(?<!\p{L})فواك)ه(?!\p{L})/gu;
