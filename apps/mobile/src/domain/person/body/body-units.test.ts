import { applyTextPreferences } from '@velmo/localisation';
import { afterEach, expect, test } from 'vitest';
import {
  bodyweightIn,
  cmToFeetInches,
  distanceIn,
  effectiveLengthUnit,
  formatHeight,
  lengthIn,
  metersFrom,
  parseBodyweight,
  parseHeight,
  parseLength,
} from './body-units';

const speak = (languageTag: string) => applyTextPreferences({ locale: 'en', languageTag });
afterEach(() => speak('en'));

test.each([
  ['٧٦٫٥', 'kg', 76.5],
  ['168', 'lb', 76.2],
  ['165', 'lb', 74.84],
  ['30', 'kg', 30],
  ['350', 'kg', 350],
  ['76,5', 'kg', 76.5],
  ['76,500', 'kg', null],
  ['29.99', 'kg', null],
  ['350.01', 'kg', null],
  ['66.1', 'lb', null],
  ['-70', 'kg', null],
  ['70 kg', 'kg', null],
  [' ', 'kg', null],
] as const)('a bodyweight of "%s" %s is %s kg', (typed, unit, kg) => {
  expect(parseBodyweight(typed, unit)).toBe(kg);
});

test('a comma is a decimal one where the language writes it so', () => {
  speak('de');
  expect(parseBodyweight('76,500', 'kg')).toBe(76.5);
});

test.each([
  [{ cm: '120' }, 120],
  [{ cm: '119.96' }, null],
  [{ cm: '230.04' }, null],
  [{ cm: '' }, null],
  [{ feet: '5', inches: '11' }, 180.3],
  [{ feet: '0', inches: '70' }, 177.8],
  [{ feet: '3', inches: '11.3' }, 120.1],
  [{ feet: '6', inches: '' }, 182.9],
  [{ feet: '7', inches: '6' }, 228.6],
  [{ feet: '7', inches: '7' }, null],
  [{ feet: ' ', inches: '70' }, null],
  [{ feet: '10' }, null],
  [{}, null],
])('a height of %o is %s cm', (fields, cm) => {
  expect(parseHeight(fields, 'cm' in fields ? 'metric' : 'imperial')).toBe(cm);
});

test('measurements are checked before they are rounded', () => {
  expect(parseLength('32', 'imperial')).toBe(81.3);
  expect(parseLength('1.9', 'imperial')).toBeNull();
  expect(parseLength('300', 'metric')).toBe(300);
  expect(parseLength('300.05', 'metric')).toBeNull();
});

test('what is kept comes back in the units of the user', () => {
  const english = (_: string, en: string) => en;
  expect(bodyweightIn(100, 'lb')).toBe(220.5);
  expect(bodyweightIn(74.84, 'lb')).toBe(165);
  expect(lengthIn(81.3, 'imperial')).toBe(32);
  expect(cmToFeetInches(182.8)).toEqual({ feet: 6, inches: 0 });
  expect(formatHeight(180, 'imperial', english, String)).toBe('5 ft 11 in');
  expect(formatHeight(183, 'imperial', english, String)).toBe('6 ft');
  expect(formatHeight(179.6, 'metric', english, String)).toBe('180 cm');
  expect(metersFrom(distanceIn(5000, 'imperial'), 'imperial')).toBeCloseTo(5000);
  expect(effectiveLengthUnit({ unit: 'lb' })).toBe('imperial');
  expect(effectiveLengthUnit({ unit: 'lb', lengthUnit: 'metric' })).toBe('metric');
});
