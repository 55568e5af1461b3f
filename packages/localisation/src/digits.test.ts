import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { entryDigits, entryText, parseNumeric, toLocaleDigits, toWesternDigits } from './digits';
import { applyTextPreferences, effectiveNumerals, setNumerals, usesWesternDigits } from './text-settings';

const showEgyptian = () => applyTextPreferences({ locale: 'ar-EG' });
beforeEach(showEgyptian);
afterEach(showEgyptian);

describe('parseNumeric', () => {
  it('reads 12.5 in every digit system that keyboards type', () => {
    const systems =
      'arab arabext deva beng guru gujr orya tamldec telu knda mlym sinh thai laoo tibt mymr khmr mong fullwide';
    for (const numberingSystem of systems.split(' ')) {
      const typed = new Intl.NumberFormat('en', { numberingSystem }).format(12.5);
      expect(parseNumeric(` ${typed} `), numberingSystem).toBe(12.5);
    }
    expect(parseNumeric('۱۲')).toBe(12);
  });

  it.each([
    '',
    '-5',
    '+5',
    '1e3',
    '.5',
    '5.',
    '1 2',
    '12kg',
    '1,234',
    '᱑',
    '100001',
    'Infinity',
    '9'.repeat(400),
  ])('refuses %j', (typed) => expect(parseNumeric(typed)).toBeNull());

  it('keeps to the bounds, and takes a decimal comma where it is usual', () => {
    expect(parseNumeric('100000')).toBe(100_000);
    expect(parseNumeric('2', 5, 10)).toBeNull();
    expect(parseNumeric('12,125', 0, 100, 'fr')).toBe(12.125);
    expect(parseNumeric('1.234,5', 0, 10_000, 'de')).toBeNull();
    expect(parseNumeric('1,2,3', 0, 10_000, 'de')).toBeNull();
    expect(parseNumeric('12,125', 0, 100, 'no such tag')).toBeNull();
    expect(parseNumeric('73,9')).toBe(73.9);
    expect(parseNumeric('٧٣،٩')).toBe(73.9);
  });
});

it('shows a number field in the digits of the screen and reads it back', () => {
  expect(entryDigits('12.5', 'ar-EG')).toBe('١٢٫٥');
  expect(entryDigits('12.5', 'en')).toBe('12.5');
  expect(entryText('١٢٫٥')).toBe('12.5');
  expect(entryText('۱۲٬ كجم')).toBe('12٬ كجم');
  setNumerals('western', 'ar-EG');
  expect(entryDigits('12.5', 'ar-EG')).toBe('12.5');
});

it.each([
  ['زوّد ١٬٢٥٠٫٥ كجم', 'زوّد 1,250.5 كجم'],
  ['٣ مجموعات٬ ٨ عدّات', '3 مجموعات٬ 8 عدّات'],
  ['۱۲', '۱۲'],
  ['ابدأ التمرينة', 'ابدأ التمرينة'],
])('%j with Western digits is %j', (text, western) => {
  expect(toWesternDigits(text)).toBe(western);
});

it.each([
  ['زوّد 12.5% الأسبوع الجاي', 'زوّد ١٢٫٥% الأسبوع الجاي'],
  ['الإيقاع 2-0-X-0', 'الإيقاع ٢-٠-X-٠'],
  ['RPE8 V3 1RM 12kg 3x10 12.5kg', 'RPE8 V3 1RM 12kg 3x10 12.5kg'],
  ['1,250 سعرة', '١,٢٥٠ سعرة'],
])('%j with Arabic digits is %j', (text, arabic) => {
  expect(toLocaleDigits(text, 'ar-EG')).toBe(arabic);
  expect(toLocaleDigits(text, 'en')).toBe(text);
});

it('takes the digits of the country, unless the user chose some, and never Arabic ones in English', () => {
  const usual = ['ar-EG', 'ar', 'ar-MA', 'ary', 'ar-SA'].map((tag) => effectiveNumerals(undefined, tag));
  expect(usual).toEqual(['arabic', 'arabic', 'western', 'western', 'arabic']);
  expect(effectiveNumerals('arabic', 'ar-MA')).toBe('arabic');
  // Standard Arabic belongs to no country.
  expect(['MA', 'SA'].map((country) => effectiveNumerals(undefined, 'ar', country))).toEqual([
    'western',
    'arabic',
  ]);
  expect(effectiveNumerals(undefined, 'ar-EG', 'MA')).toBe('arabic');

  setNumerals('western', 'en');
  expect([usesWesternDigits('en'), usesWesternDigits('ar-EG')]).toEqual([true, false]);
  applyTextPreferences({ locale: 'ar', languageTag: 'ar-DZ' });
  expect(usesWesternDigits('ar')).toBe(true);
});
