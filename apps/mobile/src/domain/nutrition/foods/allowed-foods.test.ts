/*
 * Checks which foods may be suggested or named to a user, with the real food database instead of
 * made-up records. Allergies, pregnancy and diet are each set on a fresh initial state, so each
 * expectation shows the effect of one rule.
 */
import { allergenSchema } from '@velmo/contracts';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { nutritionPrefs } from '../preferences';
import { allowedFoods, nameableList } from './allowed-foods';

const NOW = '2026-01-01T00:00:00.000Z';

it.each(allergenSchema.options)('suggests nothing that may hold %s', (allergen) => {
  const state = { ...initialState(), allergies: [allergen] };
  const foods = allowedFoods(state, NOW);
  // Keeps the next check from passing on an empty list.
  expect(foods.length).toBeGreaterThan(100);
  // Anything but "absent" counts as a risk, so foods with an unknown status must be gone too.
  expect(foods.filter(({ allergens }) => allergens[allergen] !== 'absent')).toEqual([]);
  // A copied state with the same contents must give the identical list, since the kept result
  // hangs on the food list and the preferences, not on the state object.
  expect(allowedFoods({ ...state }, NOW)).toBe(foods);
});

it('suggests nothing in a pregnancy that may harm the child', () => {
  const risky =
    /\bliver\b|soft-boiled|poached|hollandaise|blue cheese|feseekh|salmon (sushi|poke)|smoked (salmon|herring)|fresh oysters|swordfish/i;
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
  // Without a pregnancy the pattern must still match foods; otherwise the empty result below would
  // prove nothing.
  expect(riskyFor('none').length).toBeGreaterThan(5);
  expect(riskyFor('pregnancy')).toEqual([]);
});

it('names only food that the user may eat', () => {
  // The id doubles as the name, so the joined text shows directly which foods were kept.
  const foods = ['beef-liver-fried', 'egg-hard-boiled', 'tuna-canned-water', 'lentils-boiled'].map((id) => ({
    ...{ id, ar: id, en: id },
  }));
  const namedTo = (changes: Partial<AppState>) =>
    nameableList({ ...initialState(), ...changes }, NOW, foods)?.en ?? '';
  const prefs = nutritionPrefs(initialState(), NOW);
  expect(namedTo({})).toBe('beef-liver-fried, egg-hard-boiled, tuna-canned-water or lentils-boiled');
  // Two names are joined by "or" alone, and a single one, as for the vegan below, stands without
  // it.
  expect(namedTo({ allergies: ['egg', 'fish'] })).toBe('beef-liver-fried or lentils-boiled');
  expect(namedTo({ nutritionPrefs: { ...prefs, diet: 'vegan' } })).toBe('lentils-boiled');
  const pregnancy = {
    sex: 'female',
    heightCm: 165,
    birthYear: 1996,
    context: 'pregnancy',
    goal: 'maintain',
  } as const;
  expect(namedTo({ nutritionBody: { ...pregnancy, targetsMode: 'manual' } })).not.toContain('liver');
});
