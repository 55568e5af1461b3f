import type { NamedFood } from './allowed-foods';

/** What has much protein and is easy to get. */
export const PROTEIN_FOODS: readonly NamedFood[] = Object.freeze([
  { id: 'egg-hard-boiled', ar: 'بيض', en: 'eggs' },
  { id: 'tuna-canned-water', ar: 'تونة', en: 'tuna' },
  { id: 'fava-stewed', ar: 'فول', en: 'ful' },
  { id: 'yogurt-full-cream', ar: 'زبادي', en: 'yogurt' },
  { id: 'chicken-breast-grilled', ar: 'فراخ', en: 'chicken' },
  { id: 'lentils-boiled', ar: 'عدس', en: 'lentils' },
  { id: 'chickpeas-boiled', ar: 'حمص', en: 'chickpeas' },
]);
