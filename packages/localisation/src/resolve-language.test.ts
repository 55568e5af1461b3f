import { describe, expect, it } from 'vitest';
import {
  applyLanguagePreference,
  arabMarket,
  type DeviceLocale,
  isEgyptianMarket,
  type LanguageResolution,
  type LanguageSettings,
  resolveLanguage,
} from './resolve-language';

/** "ar/SA" is the tag "ar" on a phone whose region is SA. */
function phone(...entries: string[]): DeviceLocale[] {
  return entries.map((entry) => {
    const [languageTag = '', regionCode = null] = entry.split('/');
    return { languageTag, regionCode, measurementSystem: null };
  });
}

describe('resolveLanguage', () => {
  type Row = [
    preference: string,
    devices: string[],
    hint: string | undefined,
    expected: Partial<LanguageResolution>,
  ];
  it.each<Row>([
    [
      'system',
      ['ar-EG'],
      undefined,
      { locale: 'ar-EG', languageTag: 'ar-EG', partial: false, fallback: false },
    ],
    ['system', ['ar/SA'], 'EG', { locale: 'ar-EG', languageTag: 'ar-EG', partial: false }],
    ['system', ['ar/SA'], undefined, { locale: 'ar', languageTag: 'ar-SA', partial: true, fallback: false }],
    ['system', ['ar-SA'], 'EG', { locale: 'ar', languageTag: 'ar-SA', partial: true }],
    ['system', ['ar'], undefined, { locale: 'ar', languageTag: 'ar', partial: false }],
    ['system', ['arz'], undefined, { locale: 'ar-EG', languageTag: 'arz', partial: false }],
    ['ar', ['ar-EG'], 'EG', { locale: 'ar', languageTag: 'ar', partial: false }],
    ['ar-SA', [], undefined, { locale: 'ar', languageTag: 'ar-SA', partial: true, fallback: false }],
    ['ar-eg', [], undefined, { locale: 'ar-EG', languageTag: 'ar-EG', partial: false }],
    [
      'system',
      ['sr-RS', 'fr-FR'],
      undefined,
      { locale: 'en', languageTag: 'fr-FR', requestedTag: 'sr-RS', fallback: true, partial: true },
    ],
    ['system', ['zh-TW'], undefined, { locale: 'en', languageTag: 'zh-TW', partial: true }],
    ['system', ['en-GB', 'fr-FR'], undefined, { languageTag: 'en-GB', partial: false, fallback: false }],
    ['system', ['sr-RS'], undefined, { languageTag: 'en', requestedTag: 'sr-RS', fallback: true }],
    ['system', [], undefined, { languageTag: 'en', requestedTag: 'en', fallback: false, partial: false }],
    ['not a tag', [], undefined, { languageTag: 'en', requestedTag: 'en', fallback: false }],
    ['system', ['?', 'de-AT'], undefined, { languageTag: 'de-AT', requestedTag: 'en', fallback: true }],
  ])('%s with %j and the country %s', (preference, devices, hint, expected) => {
    expect(resolveLanguage(preference, phone(...devices), hint)).toMatchObject(expected);
  });
});

describe('applyLanguagePreference', () => {
  it('writes what changed, and returns the same record when nothing does', () => {
    const old: LanguageSettings = { locale: 'ar-EG' };
    const settled = applyLanguagePreference(old, phone('en-US'));
    expect(settled).toEqual({ locale: 'ar-EG', languageTag: 'ar-EG', languagePreference: 'ar-EG' });
    expect(applyLanguagePreference(settled, phone('fr-FR'))).toBe(settled);
  });

  it('gives an Arabic without a country the variety of the user, unless their country is open', () => {
    const state: LanguageSettings = { locale: 'en', languagePreference: 'system' };
    const shown = (country: string) =>
      applyLanguagePreference({ ...state, region: { country } }, phone('ar/SA')).languageTag;
    expect(shown('JO')).toBe('ar-JO');
    expect(shown('OTHER')).toBe('ar-SA');
  });
});

it.each<[devices: string[], country: string | undefined, market: string | undefined]>([
  [['ar-JO'], 'OTHER', 'JO'],
  [['en-US/sa'], undefined, 'SA'],
  [['en-US'], 'TD', 'TD'],
  [['ar-EG'], 'US', undefined],
  [['ar-EG'], undefined, 'EG'],
  [[], undefined, undefined],
])('the Arab market of %j with the country %s is %s', (devices, country, market) => {
  expect(arabMarket(phone(...devices), country)).toBe(market);
  expect(isEgyptianMarket(phone(...devices), country)).toBe(market === 'EG');
});
