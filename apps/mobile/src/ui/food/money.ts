import type { AppLocale } from '@velmo/contracts';
import { cardinalCategory, number } from '@velmo/localisation';
import { countryInfo } from '@velmo/nutrition';

/** Other currencies go by their codes. */
const ARABIC_NAMES: Readonly<Record<string, string>> = {
  EGP: 'جنيه',
  SAR: 'ريال',
  AED: 'درهم',
  KWD: 'دينار',
  USD: 'دولار',
};

/** After 3 to 10, and after 11 to 99. Egyptian Arabic has «٥ جنيه», as every other count of money. */
const STANDARD_FORMS: Readonly<Record<string, { readonly few: string; readonly many: string }>> = {
  جنيه: { few: 'جنيهات', many: 'جنيهًا' },
  'جنيه إسترليني': { few: 'جنيهات إسترلينية', many: 'جنيهًا إسترلينيًا' },
  ريال: { few: 'ريالات', many: 'ريالًا' },
  درهم: { few: 'دراهم', many: 'درهمًا' },
  دينار: { few: 'دنانير', many: 'دينارًا' },
  دولار: { few: 'دولارات', many: 'دولارًا' },
  ليرة: { few: 'ليرات', many: 'ليرة' },
  شيكل: { few: 'شواكل', many: 'شيكلًا' },
};

/** An amount of money. Cents count below 100 alone. */
export const formatMoney = (amount: number | null, currency: string, locale: AppLocale): string =>
  moneyText(amount, currency, locale, ARABIC_NAMES[currency]);

let localNames: ReadonlyMap<string, string> | undefined;

/** The same with the currency's own Arabic name: in a sentence a code would turn the numbers around. */
export const localMoney = (amount: number | null, currency: string, locale: AppLocale): string =>
  moneyText(amount, currency, locale, arabicCurrency(currency));

/** "USD", in Arabic «دولار». */
export const currencyName = (currency: string, locale: AppLocale): string =>
  locale === 'en' ? currency : (arabicCurrency(currency) ?? currency);

function arabicCurrency(currency: string): string | undefined {
  localNames ??= new Map(Object.values(countryInfo).map((info) => [info.currency, info.currencyNameAr]));
  return ARABIC_NAMES[currency] ?? localNames.get(currency);
}

/** Likewise for an estimate, where cents would only feign exactness. */
export const roughMoney = (amount: number | null, currency: string, locale: AppLocale): string =>
  localMoney(amount === null ? null : roundedCost(amount), currency, locale);

function roundedCost(amount: number): number {
  if (amount >= 3) return Math.round(amount);
  return amount >= 1 ? Math.round(amount * 2) / 2 : amount;
}

function moneyText(
  amount: number | null,
  currency: string,
  locale: AppLocale,
  arabicName = currency,
): string {
  if (amount === null || !Number.isFinite(amount)) return '—';
  const size = Math.abs(amount);
  const cents = Math.round(size * 100);
  const hasCents = size < 100 && cents % 100 !== 0;
  const shown = hasCents ? cents / 100 : Math.round(size);
  const digits = hasCents ? number(shown, locale, 2, 2) : number(shown, locale);
  const sign = amount < 0 ? '-' : '';
  if (locale !== 'en') return `${sign}${digits} ${countedName(arabicName, shown, locale)}`;
  return currency === 'USD' ? `${sign}$${digits}` : `${sign}${digits} ${currency}`;
}

function countedName(name: string, count: number, locale: AppLocale): string {
  const category = cardinalCategory(count, locale);
  const isCounted = locale === 'ar' && (category === 'few' || category === 'many');
  return (isCounted && STANDARD_FORMS[name]?.[category]) || name;
}
