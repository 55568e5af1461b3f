import { describe, expect, it } from 'vitest';
import {
  countryFromTimezone,
  countryName,
  detectCountry,
  type RegionSignals,
  signalsKey,
  validTimezone,
} from './country';

const silent: RegionSignals = { devices: [], timezone: null, measurementSystem: null };
const device = (languageTag: string, regionCode: string | null = null) => ({
  languageTag,
  regionCode,
  measurementSystem: null,
});

describe('detectCountry', () => {
  it.each<[string, Partial<RegionSignals>, ReturnType<typeof detectCountry>]>([
    [
      'the network, however written',
      { networkCountry: ' eg ', simCountry: 'sa' },
      { country: 'EG', source: 'network' },
    ],
    [
      'the SIM card, where the network names none',
      { networkCountry: 'ZZ', simCountry: 'sa' },
      { country: 'SA', source: 'sim' },
    ],
    [
      'the time zone',
      { networkCountry: 'EGY', timezone: 'Asia/Riyadh' },
      { country: 'SA', source: 'timezone' },
    ],
    [
      'the phone, in a zone of an unlisted country',
      { timezone: 'Europe/Moscow', devices: [device('en-US'), device('ar-EG', 'EG')] },
      { country: 'US', source: 'device' },
    ],
    ['nothing, without a signal', { devices: [device('en')] }, null],
  ])('goes by %s', (_case, signals, detected) => {
    expect(detectCountry({ ...silent, ...signals })).toEqual(detected);
  });
});

it('knows zones by their old names and by the part of the world they lie in', () => {
  const zones = [
    'Egypt',
    'America/Indiana/Knox',
    'Australia/Sydney',
    'Pacific/Honolulu',
    'Europe/Moscow',
    '',
  ];
  expect(zones.map(countryFromTimezone)).toEqual(['EG', 'US', 'AU', 'US', undefined, undefined]);
});

it('accepts the zones that the platform can tell the time in', () => {
  expect(['Africa/Cairo', 'Mars/Olympus', '', null].map(validTimezone)).toEqual([true, false, false, false]);
});

describe('countryName', () => {
  const arabic = (ar: string) => ar;

  it('is bilingual for the listed countries, English for the others, else the code', () => {
    expect(['SA', 'OTHER', 'BR', 'QQ'].map((code) => countryName(code, arabic))).toEqual([
      'السعودية',
      'بلد تانية',
      'Brazil',
      'QQ',
    ]);
  });

  it('knows every country that the platform knows', () => {
    const platform = new Intl.DisplayNames('en', { type: 'region', fallback: 'none' });
    const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
    const codes = letters.flatMap((first) => letters.map((second) => first + second));
    const isCountry = (code: string) =>
      new Intl.Locale(`und-${code}`).maximize().region === code && platform.of(code) !== undefined;
    const groupings = ['EU', 'EZ', 'QO', 'UN', 'XA', 'XB', 'ZZ'];
    const unnamed = codes.filter((code) => isCountry(code) && countryName(code, arabic) === code);
    expect(unnamed.filter((code) => !groupings.includes(code))).toEqual([]);
  });
});

it('keys signals by what they say, and an unread network apart from one without a country', () => {
  const signals = { ...silent, timezone: 'Africa/Cairo', devices: [device('ar-EG', 'EG')] };
  const read = { ...signals, networkCountry: null, simCountry: null };
  expect(signalsKey({ ...signals, devices: [device('ar-EG', 'EG')] })).toBe(signalsKey(signals));
  expect(signalsKey(read)).not.toBe(signalsKey(signals));
  expect(signalsKey({ ...read, simCountry: 'eg' })).not.toBe(signalsKey(read));
  expect(signalsKey({ ...signals, devices: [device('ar-EG')] })).not.toBe(signalsKey(signals));
});
