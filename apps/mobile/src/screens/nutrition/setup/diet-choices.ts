import type { Allergen, LocalizedText } from '@velmo/contracts';

type Named<Id> = LocalizedText & { readonly id: Id };

/** What the user may be allergic to, in the words that they would use. */
export const ALLERGEN_CHOICES: readonly Named<Allergen>[] = Object.freeze([
  { id: 'milk', ar: 'لبن وألبان', en: 'Milk' },
  { id: 'egg', ar: 'بيض', en: 'Egg' },
  { id: 'wheat', ar: 'قمح', en: 'Wheat' },
  { id: 'peanut', ar: 'فول سوداني', en: 'Peanut' },
  { id: 'tree_nut', ar: 'مكسرات', en: 'Tree nuts' },
  { id: 'sesame', ar: 'سمسم/طحينة', en: 'Sesame' },
  { id: 'fish', ar: 'سمك', en: 'Fish' },
  { id: 'shellfish', ar: 'جمبري ومأكولات بحرية', en: 'Shellfish' },
  { id: 'soy', ar: 'صويا', en: 'Soy' },
]);

/** What many people don't eat. The ids are words that the planner looks for. */
export const DISLIKE_PRESETS: readonly Named<string>[] = Object.freeze([
  { id: 'fish', ar: 'سمك', en: 'Fish' },
  { id: 'seafood', ar: 'مأكولات بحرية', en: 'Seafood' },
  { id: 'liver', ar: 'كبدة', en: 'Liver' },
  { id: 'offal', ar: 'سقط (ممبار، كوارع…)', en: 'Offal' },
  { id: 'lamb', ar: 'ضاني', en: 'Lamb' },
  { id: 'eggplant', ar: 'بتنجان', en: 'Eggplant' },
  { id: 'okra', ar: 'بامية', en: 'Okra' },
  { id: 'molokhia', ar: 'ملوخية', en: 'Molokhia' },
  { id: 'mushroom', ar: 'مشروم', en: 'Mushroom' },
  { id: 'spicy', ar: 'حار', en: 'Spicy' },
  { id: 'onion', ar: 'بصل', en: 'Onion' },
  { id: 'garlic', ar: 'توم', en: 'Garlic' },
]);
