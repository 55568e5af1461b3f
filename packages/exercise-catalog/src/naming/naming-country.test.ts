/*
 * Checks the order in which choice, language region and location decide the country.
 */
import { expect, it } from 'vitest';
import { exerciseNameCountry } from './naming-country';

/**
 * An unlisted choice or region ends in "standard" without asking the location. "toString" proves
 * that inherited properties don't count as countries.
 */
const cases: [tag: string, preference: string | undefined, active: string | undefined, expected: string][] = [
  ['ar-EG', 'auto', 'SA', 'EG'],
  ['ar', 'auto', 'EG', 'standard'],
  ['ar', undefined, 'SA', 'SA'],
  ['ar', 'auto', 'OTHER', 'standard'],
  ['ar-FR', 'auto', 'SA', 'standard'],
  ['ar-SA', 'EG', undefined, 'EG'],
  ['ar-SA', 'XX', 'SA', 'standard'],
  ['ar-SA', 'standard', 'SA', 'standard'],
  ['ar-Arab-MA', 'auto', undefined, 'MA'],
  ['ar-u-nu-latn', 'auto', 'KW', 'KW'],
  ['ar', 'toString', undefined, 'standard'],
];
it.each(cases)('%s with the preference %s in %s: %s', (tag, preference, active, expected) => {
  expect(exerciseNameCountry(tag, preference, active)).toBe(expected);
});
