import { EXERCISES } from '@velmo/exercise-catalog';
import { applyTextPreferences, localized } from '@velmo/localisation';
import { afterAll, expect, it } from 'vitest';
import { nameExercisesByCountry } from './exercise-names';

afterAll(() => applyTextPreferences({ locale: 'ar-EG' }));

it.each([
  ['ar', 'ar-JO', 'قوبلت سكوات'],
  ['ar', 'ar', 'سكوات بوزن أمام الصدر'],
  ['ar-EG', 'ar-EG', 'جوبلت سكوات'],
] as const)('names each exercise in a sentence as it is named alone, in %s for %s', (locale, tag, squat) => {
  nameExercisesByCountry();
  applyTextPreferences({ locale, languageTag: tag });
  const shown = (ar: string, en: string) => localized(ar, en, locale, tag);
  expect(shown('أرقامك واقفة في جوبلت سكوات', 'Stalled: Goblet squat')).toContain(squat);
  const named = EXERCISES.filter(({ name: { ar, en } }) =>
    shown(`بيتحسّن: ${ar}، بلانك.`, `Going up: ${en}, Plank.`).includes(` ${shown(ar, en)}، `),
  );
  expect(named).toHaveLength(EXERCISES.length);
});
