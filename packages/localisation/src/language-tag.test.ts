import { describe, expect, it } from 'vitest';
import {
  arabicFallbackTag,
  canonicalLanguageTag,
  intlLanguageTag,
  languageDirection,
  languageParts,
} from './language-tag';
import { LANGUAGE_CATALOGS } from './languages';

const OWN_LANGUAGES = ['ar', 'en', ...Object.keys(LANGUAGE_CATALOGS)];

describe('canonicalLanguageTag', () => {
  it('agrees with the locale services on every language of the app', () => {
    const threeLetters =
      'ara eng fre fra ger deu gre ell rum dut may per pes chi zho swh zsm iw in cmn'.split(' ');
    const tags = [...OWN_LANGUAGES, ...threeLetters].flatMap((tag) => [tag, tag.toUpperCase(), `${tag}-x-a`]);
    const details = [
      'AR-eg',
      'zh-hant-tw',
      'en-uk',
      'es-419',
      'de-AT-1996',
      'ar-EG-u-nu-latn',
      'en-t-fr-u-ca-gregory-x-Home',
      'en-u-ca-gregory-t-fr',
    ];
    for (const tag of [...tags, ...details]) {
      expect(canonicalLanguageTag(tag), tag).toBe(Intl.getCanonicalLocales(tag)[0]);
    }
  });

  it('writes a dialect that follows its language as a language of its own', () => {
    expect(canonicalLanguageTag('ar-arz')).toBe('arz');
    expect(canonicalLanguageTag('zh-cmn-Hans')).toBe('zh-Hans');
  });

  it.each([
    '',
    ' ',
    'e',
    'en_US',
    'en-',
    'not a tag',
    'french',
    '١٢',
    'en-u',
    'en-u-ca-gregory-u-nu-latn',
    'en-US-US',
  ])('refuses %j', (text) => expect(canonicalLanguageTag(text)).toBeUndefined());
});

it('reads the parts of a tag in any case, whatever follows them', () => {
  expect(languageParts('ZH-hant-tw-u-nu-latn')).toEqual({ language: 'zh', script: 'Hant', region: 'TW' });
  expect(languageParts('es-419')).toEqual({ language: 'es', region: '419' });
  expect(languageParts('de-phonetic')).toEqual({ language: 'de' });
  expect(languageParts('')).toEqual({ language: '' });
});

it.each([
  ['ar', 'ar', 'ar'],
  ['arb', 'ar', 'ar'],
  ['arz', 'ar-EG', 'ar-EG'],
  ['arz-SA', 'ar-SA', 'ar-SA'],
  ['ary-Arab', 'ar-MA', 'ar-MA'],
  ['ar-SA-u-nu-latn', 'ar-SA', 'ar-SA-u-nu-latn'],
  ['ar-KW-x-u-nu-latn', 'ar-KW', 'ar-KW'],
  ['fa-IR', undefined, 'fa-IR'],
  ['constructor', undefined, 'en'],
])('%s is the Arabic %s, and %s for the formatters', (tag, arabic, formatters) => {
  expect(arabicFallbackTag(tag)).toBe(arabic);
  expect(intlLanguageTag(tag)).toBe(formatters);
  expect(() => new Intl.NumberFormat(formatters)).not.toThrow();
});

it('writes Arabic, Persian, Urdu and Hebrew from the right, and everything else of the app from the left', () => {
  const fromTheRight = OWN_LANGUAGES.filter((tag) => languageDirection(tag) === 'rtl');
  expect(fromTheRight).toEqual(['ar', 'fa', 'ur', 'he']);
  expect(['ar-EG', 'ary', 'pa-Arab', 'ur-Latn'].map(languageDirection)).toEqual(['rtl', 'rtl', 'rtl', 'ltr']);
});
