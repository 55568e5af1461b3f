import { defaultNutritionPreferences } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { allergiesOf, withAllergyToggled } from './allergies';
import { nutritionPrefs } from './preferences';

const now = '2026-03-10T07:00:00.000Z';
const toggled = (state: AppState, allergen: 'milk' | 'sesame' | 'egg') =>
  withAllergyToggled(state, allergen, now, () => 'new-plan');

it('takes an allergy away wherever it was entered', () => {
  const prefs = { ...defaultNutritionPreferences('EG', now), allergies: ['milk' as const] };
  const state: AppState = { ...initialState(), allergies: ['sesame'], nutritionPrefs: prefs };
  expect(allergiesOf(state)).toEqual(['sesame', 'milk']);
  const after = toggled(state, 'milk');
  expect([after.allergies, nutritionPrefs(after, now).allergies]).toEqual([['sesame'], ['sesame']]);
  expect(toggled(toggled(after, 'egg'), 'sesame').allergies).toEqual(['egg']);
});
