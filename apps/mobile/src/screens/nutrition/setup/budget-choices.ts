import type { LocalizedText } from '@velmo/contracts';

/** Where prices are known, or near enough. */
export const BUDGET_COUNTRIES: readonly string[] = Object.freeze(
  'EG SA AE KW QA BH OM JO LB IQ SY PS YE MA DZ TN LY SD TR US GB DE FR'.split(' '),
);

/** The levels of spending from the first on, for countries that have no names of their own for them. */
export const BUDGET_TIER_LABELS: readonly LocalizedText[] = Object.freeze([
  { ar: 'اقتصادي جداً', en: 'Very economical' },
  { ar: 'اقتصادي', en: 'Economical' },
  { ar: 'متوسط', en: 'Moderate' },
  { ar: 'مريح', en: 'Comfortable' },
  { ar: 'مفتوح', en: 'No limit' },
]);
