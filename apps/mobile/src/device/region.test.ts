import { beforeEach, describe, expect, it, vi } from 'vitest';
import { deviceRegionSignals, readRegionSignals } from './region';

/** What the phone's libraries answer. */
const phone = vi.hoisted(() => ({
  locales: [] as unknown[],
  calendars: (): unknown[] => [],
  module: null as unknown,
}));
vi.mock('expo', () => ({ requireOptionalNativeModule: () => phone.module }));
vi.mock('expo-localization', () => ({
  getLocales: () => phone.locales,
  getCalendars: () => phone.calendars(),
}));

const egyptian = { languageTag: 'ar-EG', regionCode: 'EG', measurementSystem: 'metric' };

beforeEach(() => {
  phone.locales = [egyptian];
  phone.calendars = () => [{ timeZone: 'Asia/Riyadh' }];
  phone.module = null;
});

describe('deviceRegionSignals', () => {
  it('takes languages, time zone and measurement system from the phone, without its wishes for digits', () => {
    phone.locales = [{ ...egyptian, languageTag: 'ar-EG-u-fw-sat-nu-latn' }];
    expect(deviceRegionSignals()).toEqual({
      devices: [egyptian],
      timezone: 'Asia/Riyadh',
      measurementSystem: 'metric',
    });
  });

  it('does without what the phone leaves out', () => {
    phone.locales = [];
    phone.calendars = () => [{ timeZone: null }];
    const { timeZone } = new Intl.DateTimeFormat().resolvedOptions();
    expect(deviceRegionSignals()).toEqual({ devices: [], timezone: timeZone, measurementSystem: null });
    phone.calendars = () => {
      throw new Error('no calendar');
    };
    expect(deviceRegionSignals().timezone).toBeNull();
  });
});

describe('readRegionSignals', () => {
  it.each([
    ['as the native module gives them', { countries: async () => ({ network: 'sa', sim: null }) }, 'sa'],
    ['as none, without the native module', null, null],
    ['as none, when the module has no such call', {}, null],
  ])('adds the countries of network and SIM card, %s', async (_case, module, networkCountry) => {
    phone.module = module;
    expect(await readRegionSignals()).toEqual({ ...deviceRegionSignals(), networkCountry, simCountry: null });
  });

  it('leaves them out when asking fails', async () => {
    phone.module = { countries: () => Promise.reject(new Error('no phone service')) };
    expect(Object.keys(await readRegionSignals())).toEqual(['devices', 'timezone', 'measurementSystem']);
  });
});
