import type { AppLocale } from '@velmo/contracts';
import type { DetectedCountry, Numerals, PreferenceMode, RegionalSettings } from '@velmo/localisation';

/** Language, country, time zone and units. */
export type RegionState = {
  readonly locale: AppLocale;
  /** The exact language shown, such as "ar-EG". */
  readonly languageTag: string;
  /** "system" follows the phone. */
  readonly languagePreference: string;
  readonly languageChoiceConfirmed?: boolean;
  readonly region?: RegionalSettings;
  readonly detectedCountry?: DetectedCountry;
  readonly countryPreference: PreferenceMode;
  /** The calendar zone of local days. */
  readonly timezone: string;
  readonly timezonePreference: PreferenceMode;
  /** Of loads and bodyweight on screen; the state itself holds kilograms. */
  readonly unit: 'kg' | 'lb';
  readonly unitPreference: PreferenceMode;
  /** Absent follows `unit`. */
  readonly lengthUnit?: 'metric' | 'imperial';
  /** Absent follows the language's region. */
  readonly numerals?: Numerals;
  /** Whose gym words name exercises: "auto", which absent means too, or a country. */
  readonly exerciseTerminologyCountry?: string;
};
