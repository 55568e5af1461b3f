/*
 * Pins how a name finds foods, both to lift the dislikes that cover them and to list what it calls
 * up.
 */
import { expect, it } from 'vitest';
import { eatenAgain, foodsCalled } from './eaten-again';
import { defaultNutritionPreferences } from './food-preferences';

// Under half of what "fish" leaves out is tuna, so it stays as wider; "سمك" covers "tuna" and
// lifts it.
it.each([
  ['tuna', ['تونة'], ['تونة'], []],
  ['سمك', ['tuna', 'onion'], ['tuna'], []],
  ['tuna', ['fish'], [], ['fish']],
  ['rice', ['onion'], [], []],
])('"%s" is eaten again by whoever left out %j', (name, dislikedKeywords, keywords, wider) => {
  const prefs = { ...defaultNutritionPreferences('EG', '2026-01-01T00:00:00Z'), dislikedKeywords };
  expect(eatenAgain([name], prefs)).toEqual({ foodIds: [], keywords, wider });
});

it.each([
  ['eggs', 'egg-hard-boiled', 'eggplant-cooked'],
  ['بيض', 'eg-shakshuka', 'white-beans-boiled'],
  ['سمك', 'mackerel-canned', 'shrimp-grilled'],
  ['فول', 'eg-ful-oil-lemon', 'peanuts-roasted'],
  ['vegetables', 'mixed-vegetables-boiled', 'beef-boiled'],
])('"more %s" means %s and no %s', (name, meant, other) => {
  // At most 40 foods come back, in database order, so the meant one must be among them.
  const called = foodsCalled([name], defaultNutritionPreferences('EG', '2026-01-01T00:00:00Z'));
  const ids = called.map(({ id }) => id);
  expect(ids).toContain(meant);
  expect(ids).not.toContain(other);
});
