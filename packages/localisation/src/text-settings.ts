import type { AppLocale } from '@velmo/contracts';
import { arabicFallbackTag, canonicalLanguageTag, languageParts } from './language-tag';
import { knownCountry } from './resolve-language';

export type Numerals = 'arabic' | 'western';

/**
 * How the whole app writes its texts. The only state of this package besides the language pack: the store keeps
 * it in step with the user's settings, and every function that makes a text reads it.
 */
export type TextSettings = {
  readonly locale: AppLocale;
  readonly languageTag: string;
  /** Arabic is written with 0 to 9. */
  readonly westernDigits: boolean;
  /** Between the thousands of a number in western digits. */
  readonly thousandsSign: string;
  /** The country whose Arabic exercise names are used; "auto" follows the language and the user's country. */
  readonly terminologyCountry: string;
  readonly activeCountry: string | undefined;
};

/** The part of the app's state that the text settings come from. */
export type TextPreferences = {
  readonly locale: AppLocale;
  readonly languageTag?: string | undefined;
  readonly numerals?: Numerals | undefined;
  readonly exerciseTerminologyCountry?: string | undefined;
  readonly region?: { readonly country: string } | undefined;
};

let settings: TextSettings = Object.freeze({
  locale: 'ar-EG',
  languageTag: 'ar-EG',
  westernDigits: false,
  thousandsSign: ',',
  terminologyCountry: 'auto',
  activeCountry: undefined,
});

export function textSettings(): TextSettings {
  return settings;
}

/** Takes over all settings at once, as the store does on every render. */
export function applyTextPreferences(state: TextPreferences): void {
  setLanguageTag(state.languageTag, state.locale);
  setNumerals(state.numerals, state.locale, state.languageTag, state.region?.country);
  setExerciseTerminologyCountry(state.exerciseTerminologyCountry);
  setActiveCountry(state.region?.country);
}

export function setLanguageTag(languageTag: string | undefined, locale: AppLocale): void {
  change({ locale, languageTag: canonicalLanguageTag(languageTag ?? locale) ?? locale });
}

export function setNumerals(
  numerals: Numerals | undefined,
  locale: AppLocale,
  languageTag = settings.languageTag,
  country?: string,
): void {
  const isWestern = effectiveNumerals(numerals, languageTag, country) === 'western';
  const readsTenthsAfterComma =
    locale !== 'en' && effectiveNumerals(undefined, languageTag, country) === 'western';
  // "3,650 kg" would be three and a half there.
  change({
    westernDigits: locale !== 'en' && isWestern,
    thousandsSign: readsTenthsAfterComma ? '\u00a0' : ',',
  });
}

export function setExerciseTerminologyCountry(country: string | undefined): void {
  change({ terminologyCountry: country ?? 'auto' });
}

export function setActiveCountry(country: string | undefined): void {
  change({ activeCountry: knownCountry(country) });
}

/**
 * The chosen digits, else those that are usual where the language is spoken: for Standard Arabic, which belongs to no
 * country, where the user lives.
 */
export function effectiveNumerals(
  numerals: Numerals | undefined,
  languageTag: string,
  country?: string,
): Numerals {
  if (numerals) return numerals;
  const { region = country } = languageParts(arabicFallbackTag(languageTag) ?? languageTag);
  return region && WESTERN_DIGIT_COUNTRIES.has(region) ? 'western' : 'arabic';
}

export function usesWesternDigits(locale: AppLocale): boolean {
  return locale === 'en' || settings.westernDigits;
}

/** The Maghreb, Mauritania and Western Sahara. */
const WESTERN_DIGIT_COUNTRIES = new Set(['MA', 'DZ', 'TN', 'LY', 'MR', 'EH']);

function change(changes: Partial<TextSettings>): void {
  settings = { ...settings, ...changes };
}
