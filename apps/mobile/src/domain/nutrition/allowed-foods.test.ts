import { allergenSchema } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { allowedFoods } from './allowed-foods';

const NOW = '2026-01-01T00:00:00.000Z';

it.each(allergenSchema.options)('suggests nothing that may hold %s', (allergen) => {
  const state = { ...initialState(), allergies: [allergen] };
  const foods = allowedFoods(state, NOW);
  expect(foods.length).toBeGreaterThan(100);
  expect(foods.filter(({ allergens }) => allergens[allergen] !== 'absent')).toEqual([]);
  expect(allowedFoods({ ...state }, NOW)).toBe(foods);
});
