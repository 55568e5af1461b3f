/*
 * Pins how the items of meals still open are resized for what is left of the day. The table cases
 * go through one helper, which rebalances a single dinner and hands back its item, so each amount
 * follows from the energy factor, its limits and the food's step. The other cases call
 * rebalanceDay directly, for protein and for meals already done.
 */
import { describe, expect, it } from 'vitest';
import { sampleFood } from '../foods/sample-food.testing';
import type { SizedBody } from '../targets/enough-protein';
import type { NutritionPlanItem } from './meal-plan';
import { rebalanceDay } from './rebalance-day';
import { sampleDay, sampleItem, sampleMeal, sampleMeta } from './sample-plan.testing';

const portion = (en: string, grams: number) => ({ id: en, names: { ar: en, en }, grams, approximate: true });
/**
 * The first portion's name tells whether a serving is several things. A slice of 100 g fits three
 * times into the pizza's 300 g, so one can be left out; the eggs have no smaller portion.
 */
const foods = [
  sampleFood({ id: 'rice' }),
  sampleFood({ id: 'chicken' }),
  sampleFood({ id: 'yogurt', meta: sampleMeta({ group: 'dairy' }) }),
  sampleFood({ id: 'pizza', portions: [portion('3 slices', 300), portion('1 slice', 100)] }),
  sampleFood({ id: 'eggs on toast', portions: [portion('2 eggs with 2 slices', 300)] }),
];
const SERVING = { value: 1, unit: 'serving' } as const;

/** The item as it stands after so much was eaten, in a day of 2,000 kcal with one open meal. */
function after(eatenKcal: number, changes: Partial<NutritionPlanItem>, eatenProteinG = 150) {
  // The meal's 1,000 kcal override the item's 130, so the factor is (2000 - eatenKcal) / 1000
  // before it is held between 0.5 and 1.8.
  const meal = sampleMeal('dinner', [sampleItem(changes)], { kcal: 1000, proteinG: 50 });
  const eaten = { energyKcal: eatenKcal, proteinG: eatenProteinG };
  const day = rebalanceDay({ day: sampleDay('2026-03-01', [meal]), foods, eaten, doneMealIds: new Set() });
  return day.meals[0]?.items[0];
}

describe('rebalanceDay', () => {
  // Energy gives 1100 / 800 = 1.375 and protein 110 / 50 = 2.2. Chicken takes their mean, 1.7875,
  // so 268 g round to 270; rice goes by energy alone, from 137.5 g to 140.
  it('sizes foods rich in protein for the protein that is left as well', () => {
    const chicken = sampleItem({ id: 'chicken', foodId: 'chicken', grams: 150, kcal: 200, proteinG: 40 });
    const meal = sampleMeal('dinner', [chicken, sampleItem()], { kcal: 800, proteinG: 50 });
    const request = { foods, eaten: { energyKcal: 900, proteinG: 40 }, doneMealIds: new Set<string>() };
    const day = rebalanceDay({ ...request, day: sampleDay('2026-03-01', [meal]) });
    expect(day.meals[0]?.items).toMatchObject([
      { grams: 270, portion: { value: 270 } },
      { grams: 140, portion: { value: 140 }, kcal: 182, cost: 2.8 },
    ]);
  });

  // With 1,350 kcal eaten the factor is 0.65: 195 g of pizza round to two slices, while the eggs
  // can only stay at one whole step of 300 g.
  it.each<[string, number, Partial<NutritionPlanItem>, object]>([
    ['halves at most', 5000, { grams: 150 }, { grams: 80 }],
    ['less than doubles', 0, { grams: 100 }, { grams: 180 }],
    ['serves no more yogurt than people eat', 0, { foodId: 'yogurt', grams: 150 }, { grams: 200 }],
    [
      'counts pieces by the half',
      700,
      { portion: { value: 2, unit: 'piece' } },
      { grams: 125, portion: { value: 2.5 } },
    ],
    [
      'counts servings by the quarter',
      700,
      { portion: { value: 1, unit: 'serving' } },
      { grams: 125, portion: { value: 1.25 } },
    ],
    ['leaves a slice out', 1350, { foodId: 'pizza', grams: 300, portion: SERVING }, { grams: 200 }],
    ['halves no eggs', 1350, { foodId: 'eggs on toast', grams: 300, portion: SERVING }, { grams: 300 }],
    ['shrinks a spoon of oil too', 5000, { grams: 5, portion: { value: 5, unit: 'g' } }, { grams: 5 }],
    ['leaves what weighs nothing', 0, { grams: 0, kcal: 0 }, { grams: 0, cost: 2 }],
    ['leaves a food that is gone', 0, { foodId: 'gone' }, { grams: 100 }],
    ['leaves an unknown price unknown', 0, { cost: null }, { cost: null }],
  ])('%s', (_, eatenKcal, item, expected) => {
    expect(after(eatenKcal, item)).toMatchObject(expected);
  });

  it('asks for no more protein than is enough', () => {
    const chicken = sampleItem({ foodId: 'chicken', grams: 150, kcal: 200, proteinG: 40 });
    const meals = [sampleMeal('dinner', [chicken], { kcal: 2000, proteinG: 100 })];
    // Totals are set by hand because sampleDay leaves them at zero, and the protein planned for
    // the day is a floor for what is asked.
    const day = { ...sampleDay('2026-03-01', meals), totals: { ...sampleDay('', []).totals, proteinG: 100 } };
    const request = { day, foods, eaten: { energyKcal: 0, proteinG: 0 }, doneMealIds: new Set<string>() };
    const sized = (body?: SizedBody) => rebalanceDay({ ...request, body }).meals[0]?.items[0]?.grams;
    expect(sized({ weightKg: 62.5, heightCm: 170 })).toBe(150);
    // Without a body the full 150 g count against 100 planned, so the factor is (1.5 + 1) / 2 =
    // 1.25.
    expect(sized()).toBeGreaterThan(150);
  });

  it('leaves eaten meals alone', () => {
    const day = sampleDay('2026-03-01', [
      sampleMeal('lunch', [sampleItem()]),
      sampleMeal('dinner', [sampleItem()]),
    ]);
    const eaten = { energyKcal: 130, proteinG: 3 };
    const rest = rebalanceDay({ day, foods, eaten, doneMealIds: new Set(['lunch']) });
    expect(rest.meals.map(({ items }) => items[0]?.grams)).toEqual([100, 180]);
    // With no open energy the very same day object comes back, hence toBe.
    expect(rebalanceDay({ day, foods, eaten, doneMealIds: new Set(['lunch', 'dinner']) })).toBe(day);
  });
});
