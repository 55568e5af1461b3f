export {
  type LanguageGroup,
  type LanguageOption,
  languageOptions,
  matchesLanguage,
} from '../language-options';
export {
  activePackCoverage,
  activePackTag,
  type LanguagePack,
  packText,
  packVersion,
  setLanguagePack,
  translateRendered,
} from '../language-pack';
export {
  arabicFallbackTag,
  canonicalLanguageTag,
  intlLanguageTag,
  languageDirection,
  languageParts,
} from '../language-tag';
export { CORE_KEYS, catalogTag, catalogText, LANGUAGE_CATALOGS } from '../languages';
export {
  ARABIC_REGIONS,
  applyLanguagePreference,
  arabMarket,
  type DeviceLocale,
  ENGLISH_REGIONS,
  isEgyptianMarket,
  knownCountry,
  type LanguageResolution,
  resolveLanguage,
} from '../resolve-language';
export {
  applyTextPreferences,
  effectiveNumerals,
  type Numerals,
  setActiveCountry,
  setExerciseTerminologyCountry,
  setLanguageTag,
  setNumerals,
  type TextPreferences,
  textSettings,
  usesWesternDigits,
} from '../text-settings';
