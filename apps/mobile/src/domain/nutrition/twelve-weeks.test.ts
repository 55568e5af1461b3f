import { shiftDate } from '@velmo/contracts';
import { bodyMassIndex } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { foodQualityNotice } from '../coach/notices/food-quality-notice';
import { microNotice } from '../coach/notices/micro-notice';
import { proteinNotice } from '../coach/notices/protein-notice';
import { deriveWeeklyReview } from '../coach/review/weekly-review';
import { completeNutritionDays } from './reviews/food-days';
import { weeklyInsights } from './reviews/weekly-insights';
import { type Eater, twelveWeeks } from './twelve-weeks.testing';

const LIFTS = { weekdays: [0, 1, 3, 4], minutes: 60 };
const RUNS = { weekdays: [0, 1, 2, 4, 6], minutes: 50, isCardio: true };
const POOR = { budget: { currency: 'EGP', perDay: 90, tier: 1 } } as const;

/** By how many kilograms they should have changed, at least and at most. */
it.each<[string, Eater, [number, number]]>([
  [
    'A desk worker who wants to lose',
    { sex: 'female', age: 29, heightCm: 165, weightKg: 76, goal: 'lose' },
    [-8, -4],
  ],
  [
    'A lifter who wants muscle',
    { sex: 'male', age: 26, heightCm: 178, weightKg: 66, goal: 'gain', trains: LIFTS },
    [0.8, 3],
  ],
  [
    'A runner who wants to stay as he is',
    { sex: 'male', age: 34, heightCm: 176, weightKg: 70, goal: 'maintain', trains: RUNS },
    [-1.5, 1.5],
  ],
  [
    'A woman who runs and wants to lose',
    {
      sex: 'female',
      age: 33,
      heightCm: 166,
      weightKg: 62,
      goal: 'lose',
      trains: { weekdays: [0, 2, 4, 6], minutes: 45, isCardio: true },
    },
    [-6, -3],
  ],
  [
    'A thin woman who wants to lose',
    { sex: 'female', age: 24, heightCm: 170, weightKg: 60, goal: 'lose' },
    [-4, -1],
  ],
  [
    'A pensioner with 90 pounds a day who wants to lose',
    { sex: 'male', age: 66, heightCm: 172, weightKg: 88, goal: 'lose', prefs: POOR },
    [-10, -5],
  ],
  [
    'A thin man of 74 who wants to stay as he is',
    { sex: 'male', age: 74, heightCm: 170, weightKg: 56, goal: 'maintain' },
    [-0.5, 2],
  ],
  [
    'A vegan who wants to gain',
    { sex: 'female', age: 24, heightCm: 163, weightKg: 52, goal: 'gain', prefs: { diet: 'vegan' } },
    [1.5, 4],
  ],
  [
    'A student who logs three days a week and wants to stay as she is',
    { sex: 'female', age: 21, heightCm: 163, weightKg: 56, goal: 'maintain', logs: [0, 2, 4] },
    [-2, 1.5],
  ],
  [
    'A lifter who logs no food and wants muscle',
    { sex: 'male', age: 26, heightCm: 178, weightKg: 66, goal: 'gain', trains: LIFTS, logs: [] },
    [0.5, 3],
  ],
  [
    'An underweight man who wants muscle',
    { sex: 'male', age: 25, heightCm: 182, weightKg: 61, goal: 'gain', trains: LIFTS },
    [1.5, 4],
  ],
  [
    'A light woman of 70 who wants to lose',
    { sex: 'female', age: 70, heightCm: 155, weightKg: 50, goal: 'lose' },
    [-0.5, 2],
  ],
])('%s gets there in twelve weeks by the app', (_, eater, [least, most]) => {
  const weeks = twelveWeeks(eater);
  const change = (weeks.at(-1)?.weightKg ?? 0) - eater.weightKg;
  expect(change).toBeGreaterThan(least);
  expect(change).toBeLessThan(most);
  const leastBmi = Math.min(19, bodyMassIndex(eater.weightKg, eater.heightCm));
  for (const [index, { bmi, targetKcal, eatenKcal, state }] of weeks.entries()) {
    expect(bmi, `week ${index}`).toBeGreaterThan(leastBmi);
    expect(targetKcal, `week ${index}`).toBeGreaterThanOrEqual(eater.sex === 'female' ? 1200 : 1500);
    expect(Math.abs(eatenKcal / targetKcal - 1), `week ${index}`).toBeLessThan(0.03);
    // Nobody is told off for eating what the app has planned.
    const now = `${shiftDate('2026-01-10', index * 7)}T06:00:00.000Z`;
    const summary = weeklyInsights(state, now.slice(0, 10), now);
    expect(summary.risks.map(({ status }) => status)).not.toContain('high_sodium');
    expect(summary.tips.filter(({ id }) => id !== 'gap:vitDUg')).toEqual([]);
    const at = (day: string, clock: string) => `${day}T${clock}:00.000Z`;
    expect(microNotice(state, now, at)?.body.en ?? '').not.toContain('Also low');
    expect([proteinNotice(state, now, at), foodQualityNotice(state, now, at)]).toEqual([
      undefined,
      undefined,
    ]);
    const review = deriveWeeklyReview({ ...state, now, completeNutritionDays: completeNutritionDays(state) });
    expect(review.protein?.isShort ?? false).toBe(false);
    // The same food logged by hand is enough too, unless the plan itself said that it isn't.
    const byHand = state.meals.map(({ planRef: _, ...meal }) => meal);
    if (!state.nutritionPlan?.notes.includes('protein_short')) {
      expect(proteinNotice({ ...state, meals: byHand }, now, at), `week ${index}`).toBeUndefined();
    }
  }
  const costs = weeks.map(({ state }) => state.nutritionPlan?.weekCost ?? Number.NaN);
  const dayCost = costs.reduce((sum, cost) => sum + cost, 0) / (7 * weeks.length);
  expect(dayCost).toBeLessThan(1.05 * (eater.prefs?.budget?.perDay ?? Number.POSITIVE_INFINITY));
});
