import type { AppLocale } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { countryInfo } from '@velmo/nutrition';

/** Other currencies go by their codes. */
const ARABIC_NAMES: Readonly<Record<string, string>> = {
  EGP: 'جنيه',
  SAR: 'ريال',
  AED: 'درهم',
  KWD: 'دينار',
  USD: 'دولار',
};

/** An amount of money. Cents count below 100 alone. */
export function formatMoney(amount: number | null, currency: string, locale: AppLocale): string {
  if (amount === null || !Number.isFinite(amount)) return '—';
  const size = Math.abs(amount);
  const cents = Math.round(size * 100);
  const hasCents = size < 100 && cents % 100 !== 0;
  const digits = hasCents ? number(cents / 100, locale, 2, 2) : number(Math.round(size), locale);
  const sign = amount < 0 ? '-' : '';
  if (locale !== 'en') return `${sign}${digits} ${ARABIC_NAMES[currency] ?? currency}`;
  return currency === 'USD' ? `${sign}$${digits}` : `${sign}${digits} ${currency}`;
}

let localNames: ReadonlyMap<string, string> | undefined;

/** The same with the currency's own Arabic name: in a sentence a code would turn the numbers around. */
export function localMoney(amount: number | null, currency: string, locale: AppLocale): string {
  const shown = formatMoney(amount, currency, locale);
  if (locale === 'en') return shown;
  localNames ??= new Map(Object.values(countryInfo).map((info) => [info.currency, info.currencyNameAr]));
  return shown.replace(currency, localNames.get(currency) ?? currency);
}

/** Likewise for an estimate, where cents would only feign exactness. */
export const roughMoney = (amount: number | null, currency: string, locale: AppLocale): string =>
  localMoney(amount !== null && amount >= 3 ? Math.round(amount) : amount, currency, locale);
