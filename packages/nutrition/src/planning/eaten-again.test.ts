import { expect, it } from 'vitest';
import { eatenAgain } from './eaten-again';
import { defaultNutritionPreferences } from './food-preferences';

it.each([
  ['tuna', ['تونة'], ['تونة'], []],
  ['سمك', ['tuna', 'onion'], ['tuna'], []],
  ['tuna', ['fish'], [], ['fish']],
  ['rice', ['onion'], [], []],
])('"%s" is eaten again by whoever left out %j', (name, dislikedKeywords, keywords, wider) => {
  const prefs = { ...defaultNutritionPreferences('EG', '2026-01-01T00:00:00Z'), dislikedKeywords };
  expect(eatenAgain([name], prefs)).toEqual({ foodIds: [], keywords, wider });
});
