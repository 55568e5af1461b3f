/*
 * Runs the changes of country and food packs on plain app states and compares what comes back. The
 * states are built without a region, so the defaults come into play, and each change is fed the
 * result of the one before where order matters.
 */
import { defaultNutritionPreferences } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { withCountry, withCountryOfPhone, withFoodPackToggled } from './region-changes';

/**
 * Taken out so that `fresh` is a user whose country is neither chosen nor detected.
 */
const { region: _phones, detectedCountry: _found, ...unknown } = initialState();
const fresh: AppState = { ...unknown, countryPreference: 'auto' };
const detected: AppState = { ...fresh, detectedCountry: { country: 'SA', source: 'sim' } };

it('takes the foods of the first country, and keeps them in the next', () => {
  const inKuwait = withCountry(fresh, 'KW');
  expect(inKuwait).toMatchObject({
    countryPreference: 'manual',
    region: { country: 'KW', foodPacks: ['SA', 'AE'], englishExerciseSubtitles: false },
  });
  // Food packs are picked by country only while there is no region yet.
  expect(withCountry(inKuwait, 'OTHER').region).toMatchObject({ country: 'OTHER', foodPacks: ['SA', 'AE'] });
});

it('moves the meals along, with their cuisine unless it was chosen', () => {
  const nutritionPrefs = defaultNutritionPreferences('EG', '2026-01-01T00:00:00Z');
  const prefsIn = (country: string, changes = {}) =>
    withCountry({ ...fresh, nutritionPrefs: { ...nutritionPrefs, ...changes } }, country).nutritionPrefs;
  expect(prefsIn('AE')).toMatchObject({ country: 'AE', budget: { currency: 'AED' } });
  expect(prefsIn('AE')?.cuisines).toContain('emirati');
  // Only the country was given here, so the user's own cuisines stay.
  expect(prefsIn('AE', { cuisines: ['indian'] })?.cuisines).toEqual(['indian']);
  // Meals planned for SA don't match the country before, which is EG by default, so they stay put.
  expect(prefsIn('AE', { country: 'SA' })?.country).toBe('SA');
});

it('follows the phone again, to the country that it tells', () => {
  const chosen = withCountry(detected, 'EG');
  expect(withCountryOfPhone(chosen)).toMatchObject({ countryPreference: 'auto', region: { country: 'SA' } });
  const { region } = withCountry(fresh, 'JO');
  // With no detected country, the region stays and only the preference changes.
  expect(withCountryOfPhone({ ...fresh, ...(region && { region }) }).region).toEqual(region);
});

it('never leaves the user without foods', () => {
  const both = withFoodPackToggled(fresh, 'SA');
  expect(both.region?.foodPacks).toEqual(['EG', 'SA']);
  const one = withFoodPackToggled(both, 'EG');
  expect(one.region?.foodPacks).toEqual(['SA']);
  // Removing the last pack returns the very same state, hence `toBe`.
  expect(withFoodPackToggled(one, 'SA')).toBe(one);
});
