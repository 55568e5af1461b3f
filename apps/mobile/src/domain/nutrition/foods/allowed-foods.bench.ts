/*
 * Measures how long filtering all foods takes when the preferences have changed, against a plain
 * name scan as the yardstick. Allergies and disliked words in two scripts give the filter real
 * work.
 */
import { databaseFoods, defaultNutritionPreferences } from '@velmo/nutrition';
import { initialState } from '../../../state/initial-state';
import { allowedFoods } from './allowed-foods';

const now = '2026-01-01T00:00:00.000Z';
const prefs = {
  ...defaultNutritionPreferences('EG', now),
  allergies: ['tree_nut' as const],
  dislikedKeywords: ['fish', 'بصل', 'offal'],
};
const state = initialState();

export default [
  {
    name: 'the foods that suit preferences just saved',
    // Both the preferences and their word list are copied on each run, because allowedFoods hands
    // back its last list while it gets the same objects.
    run: () =>
      allowedFoods(
        { ...state, nutritionPrefs: { ...prefs, dislikedKeywords: [...prefs.dislikedKeywords] } },
        now,
      ),
    /** A look at all names of each food. */
    yardstick: () => databaseFoods().filter(({ names }) => `${names.en} ${names.ar}`.includes('fish')),
    limit: 60,
  },
];
