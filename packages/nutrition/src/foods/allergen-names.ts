import type { Allergen, LocalizedText } from '@velmo/contracts';

/** In the order in which they are listed. */
export const ALLERGEN_NAMES: Readonly<Record<Allergen, LocalizedText>> = Object.freeze({
  milk: { ar: 'لبن', en: 'Milk' },
  egg: { ar: 'بيض', en: 'Egg' },
  wheat: { ar: 'قمح', en: 'Wheat' },
  peanut: { ar: 'فول سوداني', en: 'Peanut' },
  sesame: { ar: 'سمسم', en: 'Sesame' },
  fish: { ar: 'سمك', en: 'Fish' },
  soy: { ar: 'صويا', en: 'Soy' },
  tree_nut: { ar: 'مكسرات', en: 'Tree nuts' },
  shellfish: { ar: 'جمبري وقشريات تانية ومحار', en: 'Shellfish' },
});
