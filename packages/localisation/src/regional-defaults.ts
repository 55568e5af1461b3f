import * as z from 'zod/mini';
import { type DetectedCountry, detectCountry, type RegionSignals, validTimezone } from './country';
import { applyLanguagePreference, knownCountry, type LanguageSettings } from './resolve-language';

/** Where the user is, and what follows from it for food and exercise names. */
export const regionalSettingsSchema = z.strictObject({
  country: z.string().check(z.regex(/^([A-Z]{2}|OTHER)$/)),
  /** The countries whose foods come first, in order of preference. */
  foodPacks: z.array(z.enum(['EG', 'SA', 'AE', 'JO', 'LB', 'MA'])).check(z.minLength(1), z.maxLength(6)),
  /** Shows the English name of an exercise beside its Arabic one. */
  englishExerciseSubtitles: z.boolean(),
});
export type RegionalSettings = z.infer<typeof regionalSettingsSchema>;
export type FoodPack = RegionalSettings['foodPacks'][number];

/** "auto" follows the phone, "manual" keeps what the user chose. */
export type PreferenceMode = 'auto' | 'manual';

export type DefaultUnits = { readonly unit: 'kg' | 'lb'; readonly lengthUnit?: 'imperial' };

/** The part of the app's state that follows the phone's region. */
export type RegionState = {
  readonly onboardingDone: boolean;
  readonly region?: RegionalSettings;
  readonly detectedCountry?: DetectedCountry;
  readonly timezone: string;
  readonly unit: 'kg' | 'lb';
  /** Absent follows the weight unit. */
  readonly lengthUnit?: 'imperial' | 'metric';
  readonly countryPreference?: PreferenceMode;
  readonly timezonePreference?: PreferenceMode;
  readonly unitPreference?: PreferenceMode;
};

/** What readers use while no region is known. */
export const defaultRegion = Object.freeze<RegionalSettings>({
  country: 'EG',
  foodPacks: ['EG'],
  englishExerciseSubtitles: false,
});

export function selectedFoodCountries(region: RegionalSettings | undefined): readonly FoodPack[] {
  return (region ?? defaultRegion).foodPacks;
}

/** The foods that a country's newcomers see first: their own, else those of its neighbours. */
export function defaultFoodPacks(country: string): FoodPack[] {
  return [...(FOOD_PACKS_BY_COUNTRY[country] ?? ['EG'])];
}

/** By the country, or by the phone's measurement system while none is known. */
export function defaultUnitsFor(
  country?: string,
  measurementSystem?: RegionSignals['measurementSystem'],
): DefaultUnits {
  const usesPounds = country ? POUND_COUNTRIES.includes(country) : measurementSystem === 'us';
  if (usesPounds) return { unit: 'lb' };
  const isBritish = country ? country === 'GB' : measurementSystem === 'uk';
  return isBritish ? { unit: 'kg', lengthUnit: 'imperial' } : { unit: 'kg' };
}

/** `applyRegionalDefaults`, then the language: a country found just now already decides the variety of Arabic. */
export function applyLocaleSettings<State extends RegionState & LanguageSettings>(
  state: State,
  signals: RegionSignals,
): State {
  return applyLanguagePreference(applyRegionalDefaults(state, signals), signals.devices);
}

/**
 * Brings country, time zone and units in line with the phone, where the user hasn't chosen them. The same
 * record comes back when nothing changes.
 */
export function applyRegionalDefaults<State extends RegionState>(
  state: State,
  signals: RegionSignals,
): State {
  const modes = preferenceModes(state);
  const detected = detectedNow(state.detectedCountry, signals);
  const region =
    modes.countryPreference === 'auto' ? regionIn(detected?.country, state.region) : state.region;
  return withChanges(state, {
    ...modes,
    detectedCountry: detected ?? state.detectedCountry,
    region,
    timezone: modes.timezonePreference === 'auto' ? timezoneOf(signals, state.timezone) : state.timezone,
    // Someone who has trained with a unit keeps it.
    ...(modes.unitPreference === 'auto' && !state.onboardingDone && unitsIn(region, signals)),
  });
}

type Changes = { readonly [Field in keyof RegionState]?: RegionState[Field] | undefined };

/** States saved before the modes existed: what differs from a fresh state was chosen by the user. */
function preferenceModes(state: RegionState) {
  const choseTimezone = state.onboardingDone && state.timezone !== 'Africa/Cairo';
  return {
    countryPreference: state.countryPreference ?? (state.region ? 'manual' : 'auto'),
    timezonePreference: state.timezonePreference ?? (choseTimezone ? 'manual' : 'auto'),
    unitPreference: state.unitPreference ?? (state.onboardingDone ? 'manual' : 'auto'),
  } as const;
}

/**
 * The country that the signals name, if any. The mobile network and the SIM card answer a moment after the
 * start: until then a country that they found stays, else it would change at every start and back again.
 */
function detectedNow(
  stored: DetectedCountry | undefined,
  signals: RegionSignals,
): DetectedCountry | undefined {
  const isUnread = signals.networkCountry === undefined && signals.simCountry === undefined;
  if (isUnread && (stored?.source === 'network' || stored?.source === 'sim')) return undefined;
  const found = detectCountry(signals);
  if (!found) return undefined;
  return found.country === stored?.country && found.source === stored.source ? stored : found;
}

function regionIn(country: string | undefined, region: RegionalSettings | undefined) {
  if (!country || country === region?.country) return region;
  if (region) return { ...region, country };
  return { country, foodPacks: defaultFoodPacks(country), englishExerciseSubtitles: false };
}

function timezoneOf({ timezone }: RegionSignals, current: string): string {
  return timezone !== current && validTimezone(timezone) ? timezone : current;
}

function unitsIn(region: RegionalSettings | undefined, { measurementSystem }: RegionSignals) {
  return { lengthUnit: undefined, ...defaultUnitsFor(knownCountry(region?.country), measurementSystem) };
}

/** The state with the changes; a field that is undefined there goes. The same state when all of them are in it. */
function withChanges<State extends RegionState>(state: State, changes: Changes): State {
  const fields = Object.keys(changes) as (keyof RegionState)[];
  if (fields.every((field) => state[field] === changes[field])) return state;
  const entries = Object.entries({ ...state, ...changes }).filter(([, value]) => value !== undefined);
  return Object.fromEntries(entries) as State;
}

const POUND_COUNTRIES: readonly string[] = ['US', 'LR', 'MM'];

const FOOD_PACKS_BY_COUNTRY: Readonly<Record<string, readonly FoodPack[]>> = {
  SA: ['SA'],
  AE: ['AE'],
  JO: ['JO'],
  LB: ['LB'],
  MA: ['MA'],
  KW: ['SA', 'AE'],
  QA: ['SA', 'AE'],
  BH: ['SA', 'AE'],
  OM: ['AE', 'SA'],
  YE: ['SA'],
  SY: ['LB', 'JO'],
  PS: ['JO', 'LB'],
  IQ: ['JO', 'SA'],
  LY: ['EG', 'MA'],
  TN: ['MA'],
  DZ: ['MA'],
  MR: ['MA'],
};
