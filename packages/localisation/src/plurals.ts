import type { AppLocale } from '@velmo/contracts';
import { COUNT_MESSAGES } from './count-messages';
import { toWesternDigits } from './digits';
import { governed } from './governed-duals';
import { usesWesternDigits } from './text-settings';

export { COUNT_MESSAGES };

export type PluralCategory = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';
export type PluralForms = Readonly<Partial<Record<PluralCategory, string>> & { other: string }>;
export type CountKey = keyof typeof COUNT_MESSAGES;
export type MessageValues = Readonly<Record<string, string | number>>;

/** Each base locale's name in itself. */
export const REGIONAL_LABELS: Readonly<Record<AppLocale, string>> = Object.freeze({
  ar: 'العربية الفصحى',
  'ar-EG': 'العربية المصرية',
  en: 'English',
});

/** "3 sets", "مجموعتين": a count with its noun. */
export function countMessage(key: CountKey, count: number, locale: AppLocale): string {
  return pluralMessage(count, COUNT_MESSAGES[key][locale], locale);
}

/** "set" or "sets": the English noun alone, for a figure that is drawn apart from it. */
export const englishNoun = (key: CountKey, count: number): string =>
  COUNT_MESSAGES[key].en[englishCategory(count)].replace('{count} ', '');

/**
 * Fills the form that the count asks for. `exact` holds whole sentences for single counts, under the count
 * as text, and wins over the categories.
 */
export function pluralMessage(
  count: number,
  forms: PluralForms,
  locale: AppLocale,
  values: MessageValues = {},
  exact: Readonly<Record<string, string>> = {},
): string {
  if (!Number.isFinite(count)) throw new RangeError('Message count must be finite');
  const template = exact[String(count)] ?? forms[cardinalCategory(count, locale)] ?? forms.other;
  return interpolateMessage(template, { ...values, count }, locale);
}

/** The plural category of a number as it is shown: with at most three fraction digits, its sign aside. */
export function cardinalCategory(count: number, locale: AppLocale): PluralCategory {
  const shown = Math.round(Math.abs(count) * 1000) / 1000;
  return locale === 'en' ? englishCategory(shown) : arabicCategory(shown);
}

/** Replaces each "{name}" that has a value; numbers take the grouping of the locale, and all the user's digits. */
export function interpolateMessage(template: string, values: MessageValues, locale: AppLocale): string {
  const filled = template.replace(/\{([A-Za-z_][A-Za-z0-9_]*)\}/g, (placeholder, name: string) => {
    const value = Object.hasOwn(values, name) ? values[name] : undefined;
    if (value === undefined) return placeholder;
    return typeof value === 'number' ? decimalFormat(locale).format(value) : value;
  });
  const shown = locale === 'ar' ? governed(filled) : filled;
  return locale !== 'en' && usesWesternDigits(locale) ? toWesternDigits(shown) : shown;
}

function englishCategory(count: number): 'one' | 'other' {
  return count === 1 ? 'one' : 'other';
}

function arabicCategory(count: number): PluralCategory {
  if (count === 0) return 'zero';
  if (count === 1) return 'one';
  if (count === 2) return 'two';
  if (!Number.isInteger(count)) return 'other';
  const rest = count % 100;
  if (rest >= 3 && rest <= 10) return 'few';
  return rest >= 11 ? 'many' : 'other';
}

const decimalFormats = new Map<AppLocale, Intl.NumberFormat>();

function decimalFormat(locale: AppLocale): Intl.NumberFormat {
  const known = decimalFormats.get(locale);
  if (known) return known;
  const format = new Intl.NumberFormat(locale === 'en' ? 'en' : `${locale}-u-nu-arab`);
  decimalFormats.set(locale, format);
  return format;
}
