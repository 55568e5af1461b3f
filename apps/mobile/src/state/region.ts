import { type AppLocale, isTimeZone } from '@velmo/contracts';
import {
  type DetectedCountry,
  type Numerals,
  type PreferenceMode,
  type RegionalSettings,
  regionalSettingsSchema,
} from '@velmo/localisation';
import * as z from 'zod/mini';
import { stateKeys } from './state-key';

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

export const regionKeys = stateKeys<RegionState>({
  locale: { kind: 'text', entities: ['profile'], savedWhenMended: true },
  languageTag: { kind: 'text', savedWhenMended: true },
  languagePreference: { kind: 'text', savedWhenMended: true },
  languageChoiceConfirmed: { kind: 'switch?' },
  region: { kind: 'record?', inProfile: () => regionalSettingsSchema, savedWhenMended: true },
  detectedCountry: { kind: 'record?', savedWhenMended: true },
  countryPreference: { kind: 'text', savedWhenMended: true },
  timezone: { kind: 'text', isSound: isTimeZone, entities: ['profile', 'workout'], savedWhenMended: true },
  timezonePreference: { kind: 'text', savedWhenMended: true },
  unit: { kind: 'text', inProfile: () => z.enum(['kg', 'lb']), savedWhenMended: true },
  unitPreference: { kind: 'text', savedWhenMended: true },
  lengthUnit: { kind: 'text?', inProfile: () => z.enum(['metric', 'imperial']) },
  numerals: { kind: 'text?' },
  exerciseTerminologyCountry: { kind: 'text?' },
});
