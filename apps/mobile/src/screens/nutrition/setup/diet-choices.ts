import type { Allergen, LocalizedText } from '@velmo/contracts';

/** What the user may be allergic to, in the words that they would use. */
export const ALLERGEN_CHOICES: readonly (LocalizedText & { readonly id: Allergen })[] = Object.freeze([
  { id: 'milk', ar: 'لبن ومنتجاته', en: 'Milk and dairy' },
  { id: 'egg', ar: 'بيض', en: 'Egg' },
  { id: 'wheat', ar: 'قمح', en: 'Wheat' },
  { id: 'peanut', ar: 'فول سوداني', en: 'Peanut' },
  { id: 'tree_nut', ar: 'مكسرات', en: 'Tree nuts' },
  { id: 'sesame', ar: 'سمسم/طحينة', en: 'Sesame' },
  { id: 'fish', ar: 'سمك', en: 'Fish' },
  { id: 'shellfish', ar: 'جمبري وكابوريا ومحار', en: 'Shellfish' },
  { id: 'soy', ar: 'صويا', en: 'Soy' },
]);
