import type { AppLocale } from '@velmo/contracts';
import { intlLanguageTag, languageParts } from './language-tag';
import { textSettings, usesWesternDigits } from './text-settings';

/** The language tag with which numbers and dates of a locale are formatted: Gregorian, in the digits of the screen. */
export function formatLocale(locale: AppLocale): string {
  const { locale: current, languageTag } = textSettings();
  const tag = locale === current ? languageTag : locale;
  const known = usesWesternDigits(locale) ? westernTags : arabicTags;
  const remembered = known.get(tag);
  if (remembered !== undefined) return remembered;

  const formattingTag = withCalendarAndDigits(intlLanguageTag(tag), usesWesternDigits(locale));
  known.set(tag, formattingTag);
  return formattingTag;
}

/** Likewise for dates: Arabic of no country has the months and the weeks of the user's own. */
export function dateLocale(locale: AppLocale): string {
  const { activeCountry } = textSettings();
  const tag = formatLocale(locale);
  return activeCountry ? tag.replace(/^ar(?=-u-|$)/, `ar-${activeCountry}`) : tag;
}

/** A number as it is shown; a missing one is a dash. */
export function number(
  value: number | null,
  locale: AppLocale,
  maximumFractionDigits = 0,
  minimumFractionDigits = 0,
): string {
  if (value === null) return '—';
  const fractions = Math.min(minimumFractionDigits, maximumFractionDigits);
  const shown = numberFormatter(locale, maximumFractionDigits, fractions).format(value);
  return locale === 'en' ? shown : shown.replaceAll(',', textSettings().thousandsSign);
}

// By language tag. Asking the phone what it accepts is slow.
const westernTags = new Map<string, string>();
const arabicTags = new Map<string, string>();

const numberFormatters = new Map<string, Intl.NumberFormat>();

function withCalendarAndDigits(tag: string, western: boolean): string {
  if (tag.includes('-u-')) return tag;
  const digits = languageParts(tag).language === 'ar' ? `-nu-${western ? 'latn' : 'arab'}` : '';
  const extended = `${tag}-u-ca-gregory${digits}`;
  return canFormat(extended) ? extended : tag;
}

function canFormat(tag: string): boolean {
  try {
    new Intl.DateTimeFormat(tag).format(0);
    return true;
  } catch {
    return false;
  }
}

function numberFormatter(locale: AppLocale, maximum: number, minimum: number): Intl.NumberFormat {
  const tag = formatLocale(locale);
  const numberingSystem = numberingSystemOf(locale, tag);
  const key = `${tag} ${numberingSystem} ${minimum} ${maximum}`;
  const known = numberFormatters.get(key);
  if (known) return known;
  // Some countries' Arabic has "1.234,5"; the app's other texts, and its fields, have a point everywhere.
  const formatter = new Intl.NumberFormat(locale === 'en' ? tag : 'ar', {
    maximumFractionDigits: maximum,
    minimumFractionDigits: minimum,
    ...(numberingSystem && { numberingSystem }),
  });
  numberFormatters.set(key, formatter);
  return formatter;
}

/** A language that is shown over the English texts keeps its own usual digits. */
function numberingSystemOf(locale: AppLocale, tag: string): 'latn' | 'arab' | undefined {
  if (locale !== 'en') return usesWesternDigits(locale) ? 'latn' : 'arab';
  return languageParts(tag).language === 'en' ? 'latn' : undefined;
}
