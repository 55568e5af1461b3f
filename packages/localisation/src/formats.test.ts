import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { toWesternDigits } from './digits';
import { dateLocale, formatLocale, number } from './formats';
import { localized } from './text';
import { applyTextPreferences } from './text-settings';

const showEgyptian = () => applyTextPreferences({ locale: 'ar-EG' });
beforeEach(showEgyptian);
afterEach(showEgyptian);

describe('formatLocale', () => {
  it.each([
    [{ locale: 'ar-EG' }, 'ar-EG-u-ca-gregory-nu-arab'],
    [{ locale: 'ar-EG', numerals: 'western' }, 'ar-EG-u-ca-gregory-nu-latn'],
    [{ locale: 'ar', languageTag: 'ar-SA' }, 'ar-SA-u-ca-gregory-nu-arab'],
    [{ locale: 'ar', languageTag: 'apc' }, 'ar-SY-u-ca-gregory-nu-arab'],
    [{ locale: 'en', languageTag: 'en-GB' }, 'en-GB-u-ca-gregory'],
    [{ locale: 'en', languageTag: 'fa' }, 'fa-u-ca-gregory'],
    [{ locale: 'ar', languageTag: 'ar-SA-u-ca-islamic' }, 'ar-SA-u-ca-islamic'],
  ] as const)('of %j is %s', (preferences, tag) => {
    applyTextPreferences(preferences);
    expect(formatLocale(preferences.locale)).toBe(tag);
  });

  it('writes dates in the Gregorian calendar where another one is usual', () => {
    applyTextPreferences({ locale: 'ar', languageTag: 'ar-SA' });
    const day = Date.UTC(2026, 2, 1, 12);
    expect(new Intl.DateTimeFormat(formatLocale('ar'), { year: 'numeric' }).format(day)).toBe('٢٠٢٦');
  });

  it('gives another locale than the shown one its own tag', () => {
    expect(formatLocale('en')).toBe('en-u-ca-gregory');
  });
});

it.each([
  ['SA', 'ar-SA-u-ca-gregory-nu-arab'],
  ['MA', 'ar-MA-u-ca-gregory-nu-latn'],
  [undefined, 'ar-u-ca-gregory-nu-arab'],
])('gives Standard Arabic the dates of the country %s', (country, tag) => {
  applyTextPreferences({ locale: 'ar', languageTag: 'ar', ...(country && { region: { country } }) });
  expect(dateLocale('ar')).toBe(tag);
});

it('calls the months what the user’s country does, in texts as in dates', () => {
  const text = () => localized('من ٣ مايو لـ١٥ أغسطس', 'May 3 to August 15', 'ar');
  applyTextPreferences({ locale: 'ar', languageTag: 'ar', region: { country: 'MA' } });
  expect(text()).toBe('من 3 ماي إلى 15 غشت');
  applyTextPreferences({ locale: 'ar', languageTag: 'ar', region: { country: 'SA' } });
  expect(text()).toBe('من ٣ مايو إلى ١٥ أغسطس');
});

describe('number', () => {
  it('follows the digits of the screen', () => {
    expect(number(1234.5, 'ar-EG', 1)).toBe('١٬٢٣٤٫٥');
    applyTextPreferences({ locale: 'ar-EG', numerals: 'western' });
    expect(number(1234.5, 'ar-EG', 1)).toBe('1,234.5');
    expect(number(1234.5, 'en', 1)).toBe('1,234.5');
    applyTextPreferences({ locale: 'ar', languageTag: 'ar-MA' });
    expect([number(1234.5, 'ar', 1), toWesternDigits('١٬٢٣٤٫٥')]).toEqual(['1\u00a0234.5', '1\u00a0234.5']);
    applyTextPreferences({ locale: 'en', languageTag: 'fa' });
    expect(number(12, 'en')).toBe('۱۲');
  });

  it.each([
    [null, 0, 0, '—'],
    [2, 1, 1, '2.0'],
    [2.25, 1, 3, '2.3'],
    [2.5, undefined, undefined, '3'],
  ] as const)('%s with %s to %s decimals is %s', (value, most, least, shown) => {
    expect(number(value, 'en', most, least)).toBe(shown);
  });
});
