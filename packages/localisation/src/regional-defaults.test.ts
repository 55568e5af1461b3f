import { describe, expect, it } from 'vitest';
import type { RegionSignals } from './country';
import {
  applyLocaleSettings,
  applyRegionalDefaults,
  defaultUnitsFor,
  type RegionState,
  regionalSettingsSchema,
} from './regional-defaults';

const fresh: RegionState = { onboardingDone: false, timezone: 'Africa/Cairo', unit: 'kg' };
const silent: RegionSignals = { devices: [], timezone: null, measurementSystem: null };
const egypt = { country: 'EG', foodPacks: ['EG' as const], englishExerciseSubtitles: true };

describe('a fresh state', () => {
  it('takes country, foods, time zone and language from the phone, once', () => {
    const devices = [{ languageTag: 'ar', regionCode: 'EG', measurementSystem: 'metric' as const }];
    const signals: RegionSignals = { ...silent, timezone: 'Asia/Riyadh', devices };
    const state = applyLocaleSettings({ ...fresh, locale: 'ar-EG', languagePreference: 'system' }, signals);
    expect(state).toEqual({
      onboardingDone: false,
      countryPreference: 'auto',
      timezonePreference: 'auto',
      unitPreference: 'auto',
      detectedCountry: { country: 'SA', source: 'timezone' },
      region: { country: 'SA', foodPacks: ['SA'], englishExerciseSubtitles: false },
      timezone: 'Asia/Riyadh',
      unit: 'kg',
      locale: 'ar',
      languageTag: 'ar-SA',
      languagePreference: 'system',
    });
    expect(applyLocaleSettings(state, signals)).toBe(state);
  });

  it('takes its units from the country, and those of the last country go', () => {
    const british = applyRegionalDefaults(fresh, { ...silent, networkCountry: 'gb' });
    expect(british).toMatchObject({ unit: 'kg', lengthUnit: 'imperial' });
    const american = applyRegionalDefaults(british, { ...silent, networkCountry: 'us' });
    expect(american.unit).toBe('lb');
    expect(american).not.toHaveProperty('lengthUnit');
  });

  it('goes by the measurement system while the country is open', () => {
    const region = { ...egypt, country: 'OTHER' };
    expect(applyRegionalDefaults({ ...fresh, region }, { ...silent, measurementSystem: 'us' }).unit).toBe(
      'lb',
    );
    expect(defaultUnitsFor(undefined, 'uk')).toEqual({ unit: 'kg', lengthUnit: 'imperial' });
  });
});

it('leaves alone what the user chose, and units after onboarding', () => {
  const state: RegionState = {
    ...fresh,
    onboardingDone: true,
    region: egypt,
    timezone: 'Asia/Dubai',
    countryPreference: 'manual',
    timezonePreference: 'manual',
    unitPreference: 'auto',
  };
  const signals: RegionSignals = { ...silent, networkCountry: 'us', timezone: 'America/Chicago' };
  const detectedCountry = { country: 'US', source: 'network' };
  expect(applyRegionalDefaults(state, signals)).toEqual({ ...state, detectedCountry });
});

it('takes the settings of a state older than the modes as chosen where they differ from a fresh one', () => {
  const old: RegionState = { ...fresh, onboardingDone: true, timezone: 'Asia/Dubai', region: egypt };
  expect(applyRegionalDefaults(old, silent)).toMatchObject({
    countryPreference: 'manual',
    timezonePreference: 'manual',
    unitPreference: 'manual',
  });
});

it('never writes a zone that the platform rejects', () => {
  expect(applyRegionalDefaults(fresh, { ...silent, timezone: 'Mars/Olympus' }).timezone).toBe('Africa/Cairo');
});

describe('a traveller', () => {
  const athome = applyRegionalDefaults(
    { ...fresh, region: egypt, countryPreference: 'auto' },
    { ...silent, networkCountry: 'eg' },
  );
  const atStart: RegionSignals = { ...silent, timezone: 'Asia/Riyadh' };

  it('keeps the country of the network until network and SIM card have been read', () => {
    const started = applyRegionalDefaults(athome, atStart);
    expect(started.region).toBe(athome.region);
    expect(started.detectedCountry).toBe(athome.detectedCountry);
    expect(started.timezone).toBe('Asia/Riyadh');
  });

  it('is then where they say, or where the time zone says when they are silent', () => {
    const offline = applyRegionalDefaults(athome, { ...atStart, networkCountry: null, simCountry: null });
    expect(offline.region).toEqual({ ...egypt, country: 'SA' });
    expect(offline.detectedCountry).toEqual({ country: 'SA', source: 'timezone' });
  });
});

it('refuses regional settings outside the lists', () => {
  const cases = [
    {},
    { country: 'OTHER' },
    { country: 'eg' },
    { foodPacks: [] },
    { foodPacks: Array(7).fill('EG') },
    { foodPacks: ['US'] },
    { city: 'Cairo' },
  ];
  const accepted = cases.map((change) => regionalSettingsSchema.safeParse({ ...egypt, ...change }).success);
  expect(accepted).toEqual([true, true, false, false, false, false, false]);
});
