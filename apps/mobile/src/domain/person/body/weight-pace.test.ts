/*
 * Checks that pounds are named to a tenth, while kilograms keep two decimals: 0.25 kg stays 0.25,
 * but its 0.55 lb becomes 0.6.
 */
import { number } from '@velmo/localisation';
import { expect, it } from 'vitest';
import { paceLabel } from './weight-pace';

it('names a weekly pace in the unit of the weight', () => {
  const english = (_ar: string, en: string) => en;
  const format = (value: number) => number(value, 'en', 2);
  expect(paceLabel(0.25, 'kg', english, format)).toBe('0.25 kg/week');
  expect([0.1, 0.25, 0.5, 0.75, 1].map((rate) => paceLabel(rate, 'lb', english, format))).toEqual([
    '0.2 lb/week',
    '0.6 lb/week',
    '1.1 lb/week',
    '1.7 lb/week',
    '2.2 lb/week',
  ]);
});
