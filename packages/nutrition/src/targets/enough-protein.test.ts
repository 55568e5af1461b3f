import { expect, it } from 'vitest';
import { enoughProteinG, lacksProtein, type SizedBody } from './enough-protein';

it.each<[string, number, SizedBody | undefined, number]>([
  ['1.6 g for each kilogram', 160, { weightKg: 80, heightCm: 180 }, 128],
  ['no more than a target that asks for less', 85, { weightKg: 72, heightCm: 163 }, 85],
  ['not by all the weight of a heavy body', 240, { weightKg: 120, heightCm: 170 }, 134.7],
  ['the target where nobody knows the body', 140, undefined, 140],
])('calls enough %s', (_, targetG, body, enoughG) => {
  expect(enoughProteinG(targetG, body)).toBeCloseTo(enoughG);
  expect(lacksProtein(0.91 * enoughG, targetG, body)).toBe(false);
  expect(lacksProtein(0.89 * enoughG, targetG, body)).toBe(true);
});
