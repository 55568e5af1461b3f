/*
 * Runs mealPrepPlan on small plans. prepFor turns each record into one day with a single lunch,
 * numbered from 1 March, and looks foods up in the shared map. Between them, the cases cover
 * rounding, the three-day rhythm, the order of items and what is left out.
 */
import { describe, expect, it } from 'vitest';
import { sampleFood } from '../foods/sample-food.testing';
import { mealPrepPlan } from './meal-prep';
import { sampleDay, sampleItem, sampleMeal, sampleMeta } from './sample-plan.testing';

const foods = new Map(
  [
    sampleFood({ id: 'rice', meta: sampleMeta({ prepMinutes: 20 }) }),
    sampleFood({ id: 'beans' }),
    sampleFood({ id: 'apple', state: 'raw' }),
    sampleFood({ id: 'salad', dietaryTags: ['no_cook'] }),
    sampleFood({ id: 'omelette', meta: sampleMeta({ kind: 'dish', prepMinutes: 8 }) }),
    sampleFood({ id: 'bread', meta: sampleMeta({ group: 'bread' }) }),
  ].map((food) => [food.id, food]),
);

/** What to cook for days that each serve these foods, with their grams, at lunch. */
function prepFor(...days: readonly Readonly<Record<string, number>>[]) {
  // The date has a fixed zero before the number, so nine days at most keep it well formed and in
  // order as text.
  const planned = days.map((servings, index) => {
    const items = Object.entries(servings).map(([foodId, grams]) => sampleItem({ foodId, grams }));
    return sampleDay(`2026-03-0${index + 1}`, [sampleMeal('lunch', items)]);
  });
  return mealPrepPlan({ days: planned }, (id) => foods.get(id));
}

describe('mealPrepPlan', () => {
  it('cooks at once what three days serve', () => {
    // 150 + 150 + 155 = 455 g, which rounds to 460 in tens.
    expect(prepFor({ rice: 150 }, { rice: 150 }, { rice: 155 })).toEqual([
      {
        day: '2026-03-01',
        items: [
          {
            foodId: 'rice',
            grams: 460,
            servings: 3,
            forDays: ['2026-03-01', '2026-03-02', '2026-03-03'],
            prepMinutes: 20,
          },
        ],
        totalMinutes: 20,
      },
    ]);
  });

  it('starts anew every third day', () => {
    // Beans come to 453 g in three days, so 450, and stand before the 300 g of rice. Day seven
    // opens a third stretch, but with one serving of each food it gets no session.
    const week = [1, 2, 3, 4, 5, 6, 7].map(() => ({ rice: 100, beans: 151 }));
    const sessions = prepFor(...week);
    expect(sessions.map(({ day }) => day)).toEqual(['2026-03-01', '2026-03-04']);
    expect(sessions[1]?.items).toMatchObject([
      { foodId: 'beans', grams: 450, prepMinutes: null, forDays: ['2026-03-04', '2026-03-05', '2026-03-06'] },
      { foodId: 'rice', grams: 300 },
    ]);
    // Beans have no time, so the sum is that of rice alone; with beans only, it is null.
    expect(sessions[1]?.totalMinutes).toBe(20);
    expect(prepFor({ beans: 100 }, { beans: 100 })[0]?.totalMinutes).toBeNull();
  });

  it('leaves out what is served once, bought ready, or made fresh', () => {
    const fresh = { apple: 150, salad: 100, bread: 90, omelette: 110, unknown: 100 };
    // The fresh foods are served on both days, so a single serving can't be why they are left out.
    // Rice is cooked ahead but comes once, and 'unknown' is not in the map.
    expect(prepFor({ ...fresh, rice: 100 }, fresh)).toEqual([]);
    expect(prepFor()).toEqual([]);
  });
});
