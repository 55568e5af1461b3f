import type { LocalizedText } from '@velmo/contracts';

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
  { id: 'mushroom', ar: 'مشروم', en: 'Mushroom' },
  { id: 'spicy', ar: 'حار', en: 'Spicy' },
  { id: 'onion', ar: 'بصل', en: 'Onion' },
  { id: 'garlic', ar: 'توم', en: 'Garlic' },
]);
