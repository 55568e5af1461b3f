import type { NutritionReviewChange } from '@velmo/contracts';
import { databaseFoods } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { changeLines } from './change-lines';

/**
 * Both take the place of the chooser, which is called with the Arabic first and the English
 * second.
 */
const english = (_: string, en: string) => en;
const arabic = (ar: string) => ar;

/**
 * Taken from the real database so that its id can be looked up. Stopping here when there is none
 * also narrows the type for the table below.
 */
const [food] = databaseFoods();
if (!food) throw new Error('No foods');

// Each row is a change, then its English and its Arabic lines. The first gives the pace before the
// protein but expects protein first, because the order is fixed by the code and not by the object.
// The id own-food isn't in the database, so it comes out as it went in.
it.each<[NutritionReviewChange, string[], string[]]>([
  [
    {
      field: 'formula',
      value: { rateKgPerWeek: 0.25, proteinGPerKg: 1.8, mainMealShare: 0.45, variety: 'low' },
    },
    [
      'Protein: 1.8 g per kg of your weight',
      'Weight change: 0.25 kg a week (within the safe limits)',
      "Main meal: 45% of the day's calories",
      'Food variety: low',
    ],
    [
      'بروتين ١٫٨ جم لكل كيلو من وزنك',
      'تغيّر الوزن: ⁦٠٫٢٥⁩ كجم في الأسبوع (جوه الحد الآمن)',
      'الوجبة الرئيسية: ٤٥٪ من سعرات اليوم',
      'تنوّع الأكل: قليل',
    ],
  ],
  [{ field: 'formula', value: { variety: 'high' } }, ['Food variety: high'], ['تنوّع الأكل: كبير']],
  [{ field: 'dislike' }, [], []],
  [
    { field: 'dislike', keywords: ['mayo'], foodIds: [food.id, 'own-food'] },
    [`Avoid: mayo, ${food.names.en}, own-food`],
    [`من غير: mayo، ${food.names.arEG ?? food.names.ar}، own-food`],
  ],
])('%j is told in words', (change, en, ar) => {
  expect(changeLines([change], english, 'en', 'kg')).toEqual(en);
  expect(changeLines([change], arabic, 'ar-EG', 'kg')).toEqual(ar);
});

// 0.5 kg is about 1.102 lb and is expected as 1.1. English numbers are written without further
// rounding, so the rounding has to come from paceIn.
it('tells a pace in pounds to who weighs himself in them', () => {
  const change: NutritionReviewChange = { field: 'formula', value: { rateKgPerWeek: 0.5 } };
  expect(changeLines([change], english, 'en', 'lb')).toEqual([
    'Weight change: 1.1 lb a week (within the safe limits)',
  ]);
});
