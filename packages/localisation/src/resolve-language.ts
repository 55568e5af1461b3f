import type { AppLocale } from '@velmo/contracts';
import { arabicFallbackTag, canonicalLanguageTag, languageParts } from './language-tag';
import { catalogTag } from './languages';

/** One entry of the phone's list of preferred languages. */
export type DeviceLocale = {
  readonly languageTag: string;
  readonly regionCode: string | null;
  readonly measurementSystem: 'metric' | 'us' | 'uk' | null;
};

export type LanguageResolution = {
  readonly locale: AppLocale;
  /** The tag that the app reports and formats with. */
  readonly languageTag: string;
  /** The first tag that was asked for, "en" when there is none. */
  readonly requestedTag: string;
  /** Another language than the requested one is shown. */
  readonly fallback: boolean;
  /** The language is shown only in part: over English, or as Standard Arabic with regional words. */
  readonly partial: boolean;
};

/** The part of the app's state that decides its language. */
export type LanguageSettings = {
  readonly locale: AppLocale;
  readonly languageTag?: string;
  /** "system" follows the phone; otherwise the tag that the user chose. */
  readonly languagePreference?: string;
  readonly region?: { readonly country: string };
};

/** The Arab countries whose Arabic can be chosen, each with the name of its variety. */
export const ARABIC_REGIONS: Readonly<Record<string, string>> = Object.freeze({
  EG: 'مصري',
  SA: 'سعودي',
  AE: 'إماراتي',
  KW: 'كويتي',
  QA: 'قطري',
  BH: 'بحريني',
  OM: 'عُماني',
  JO: 'أردني',
  LB: 'لبناني',
  SY: 'سوري',
  PS: 'فلسطيني',
  IQ: 'عراقي',
  YE: 'يمني',
  SD: 'سوداني',
  LY: 'ليبي',
  TN: 'تونسي',
  DZ: 'جزائري',
  MA: 'مغربي',
  MR: 'موريتاني',
  SO: 'صومال — عربي',
  DJ: 'جيبوتي — عربي',
  KM: 'جزر القمر — عربي',
  SS: 'جنوب السودان — عربي',
  TD: 'تشاد — عربي',
});

/** The countries whose English can be chosen. */
export const ENGLISH_REGIONS: Readonly<Record<string, string>> = Object.freeze({
  US: 'English (US)',
  GB: 'English (UK)',
  AU: 'English (Australia)',
  CA: 'English (Canada)',
  NZ: 'English (New Zealand)',
  IE: 'English (Ireland)',
  ZA: 'English (South Africa)',
  IN: 'English (India)',
  SG: 'English (Singapore)',
  NG: 'English (Nigeria)',
  PH: 'English (Philippines)',
});

/**
 * The language that the app speaks: the first of the phone's languages that it knows, or the chosen one.
 * The hint is the user's country; it gives an Arabic without a country its variety.
 */
export function resolveLanguage(
  preference: string,
  devices: readonly DeviceLocale[],
  regionHint?: string,
): LanguageResolution {
  const followsPhone = preference === 'system';
  const candidates = followsPhone ? devices : [{ languageTag: preference, regionCode: null }];
  const requestedTag = canonicalLanguageTag(candidates[0]?.languageTag ?? 'en') ?? 'en';

  for (const { languageTag, regionCode } of candidates) {
    const tag = canonicalLanguageTag(languageTag);
    const shown = tag && shownLanguage(tag, followsPhone ? (regionHint ?? regionCode) : null);
    if (shown) return { ...shown, requestedTag, fallback: tag !== requestedTag };
  }
  return { locale: 'en', languageTag: 'en', requestedTag, fallback: requestedTag !== 'en', partial: false };
}

/** Brings the state's language in line with its preference. The same record comes back when nothing changes. */
export function applyLanguagePreference<State extends LanguageSettings>(
  state: State,
  devices: readonly DeviceLocale[],
): State {
  // States saved before there was a preference hold the chosen language in their locale.
  const languagePreference = state.languagePreference ?? state.locale;
  const { locale, languageTag } = resolveLanguage(
    languagePreference,
    devices,
    knownCountry(state.region?.country),
  );
  const unchanged =
    locale === state.locale &&
    languageTag === state.languageTag &&
    languagePreference === state.languagePreference;
  return unchanged ? state : { ...state, locale, languageTag, languagePreference };
}

/** The user's Arab country, as a key of `ARABIC_REGIONS`: the chosen one, else that of the phone's first language. */
export function arabMarket(devices: readonly DeviceLocale[], country?: string): string | undefined {
  const code = (knownCountry(country) ?? deviceRegion(devices))?.toUpperCase();
  return code !== undefined && Object.hasOwn(ARABIC_REGIONS, code) ? code : undefined;
}

export function isEgyptianMarket(devices: readonly DeviceLocale[], country?: string): boolean {
  return arabMarket(devices, country) === 'EG';
}

/** The region that the phone's first language names, as it is written there. */
export function deviceRegion([first]: readonly DeviceLocale[]): string | undefined {
  if (first?.regionCode) return first.regionCode;
  const tag = first && canonicalLanguageTag(first.languageTag);
  return tag ? languageParts(tag).region : undefined;
}

/** Nothing for a country that the user left open. */
export function knownCountry(country: string | undefined): string | undefined {
  return country === 'OTHER' ? undefined : country || undefined;
}

type ShownLanguage = Pick<LanguageResolution, 'locale' | 'languageTag' | 'partial'>;

function shownLanguage(tag: string, regionOfUser: string | null): ShownLanguage | undefined {
  const { language, script } = languageParts(tag);
  if (language === 'en' && (script === undefined || script === 'Latn')) {
    return { locale: 'en', languageTag: tag, partial: false };
  }
  const arabicTag = arabicFallbackTag(tag);
  if (arabicTag) return shownArabic(tag, arabicTag, regionOfUser);
  return catalogTag(tag) ? { locale: 'en', languageTag: tag, partial: true } : undefined;
}

function shownArabic(tag: string, arabicTag: string, regionOfUser: string | null): ShownLanguage {
  const { language, region: ownRegion } = languageParts(tag);
  const named = languageParts(arabicTag).region ?? (language === 'ar' ? regionOfUser : null);
  const region = named && /^([a-z]{2}|\d{3})$/i.test(named) ? named.toUpperCase() : undefined;
  const isStandardOrEgyptian = language === 'ar' || language === 'arz' || language === 'arb';
  return {
    locale: region === 'EG' ? 'ar-EG' : 'ar',
    languageTag: language === 'ar' && !ownRegion && region ? `ar-${region}` : tag,
    partial: !isStandardOrEgyptian || (region !== undefined && region !== 'EG'),
  };
}
