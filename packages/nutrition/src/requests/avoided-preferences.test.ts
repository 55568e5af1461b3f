import type { NutritionPreferences } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { withPreferences } from './avoided-preferences';

it('puts nothing back on the plate that the user took off it', () => {
  const prefs = {
    diet: 'omnivore',
    allergies: ['peanut'],
    intolerances: ['lactose'],
    dislikedKeywords: ['kiwi'],
    dislikedFoodIds: ['liver'],
    likedFoodIds: ['koshari'],
    budget: { tier: 3, currency: 'EGP' },
  } as unknown as NutritionPreferences;
  const change = {
    diet: 'vegan' as const,
    allergies: [],
    dislikedKeywords: ['mango'],
    dislikedFoodIds: [],
    likedFoodIds: [],
    budget: { tier: 2, currency: 'EGP' },
  };
  expect(withPreferences(prefs, change)).toEqual({
    ...prefs,
    diet: 'vegan',
    dislikedKeywords: ['kiwi', 'mango'],
    likedFoodIds: [],
    budget: { tier: 2, currency: 'EGP' },
  });
});
