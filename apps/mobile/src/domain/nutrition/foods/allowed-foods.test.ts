import { allergenSchema } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { allowedFoods } from './allowed-foods';

const NOW = '2026-01-01T00:00:00.000Z';

it.each(allergenSchema.options)('suggests nothing that may hold %s', (allergen) => {
  const state = { ...initialState(), allergies: [allergen] };
  const foods = allowedFoods(state, NOW);
  expect(foods.length).toBeGreaterThan(100);
  expect(foods.filter(({ allergens }) => allergens[allergen] !== 'absent')).toEqual([]);
  expect(allowedFoods({ ...state }, NOW)).toBe(foods);
});

it('suggests nothing in a pregnancy that may harm the child', () => {
  const risky =
    /\bliver\b|soft-boiled|poached|blue cheese|feseekh|salmon (sushi|poke)|smoked (salmon|herring)/i;
  const riskyFor = (context: 'none' | 'pregnancy') => {
    const nutritionBody = { sex: 'female', heightCm: 165, birthYear: 1996, context } as const;
    const state = {
      ...initialState(),
      nutritionBody: { ...nutritionBody, goal: 'maintain', targetsMode: 'manual' } as const,
    };
    return allowedFoods(state, NOW)
      .filter(({ names }) => risky.test(names.en))
      .map(({ id }) => id);
  };
  expect(riskyFor('none').length).toBeGreaterThan(5);
  expect(riskyFor('pregnancy')).toEqual([]);
});
