/*
 * Checks how nutrients are summed and which revisions of a meal go into the sum. A null is an
 * unknown value, not a zero: it turns the total null, while knownTotals and coverage tell what is
 * known. The last case goes through summarizeMeals, which picks the revisions first and then sums
 * the components left.
 */
import { expect, test } from 'vitest';
import type { Nutrients } from '../foods/nutrients';
import { sampleFood } from '../foods/sample-food.testing';
import { createMealEntry } from './meal-entry';
import { aggregateNutrients, summarizeMeals } from './totals';

const rice: Nutrients = { energyKcal: 130, proteinG: 2.7, carbG: 28, fatG: 0.3, fiberG: null, sodiumMg: 1 };
const beans: Nutrients = { energyKcal: 110, proteinG: 7.6, carbG: 20, fatG: 0.4, fiberG: 5.4, sodiumMg: 5 };

test('a missing value makes its total unknown, and the known part stays visible', () => {
  const totals = aggregateNutrients([rice, beans]);
  expect(totals.nutrients).toMatchObject({ energyKcal: 240, carbG: 48, fiberG: null });
  expect(totals.knownTotals.fiberG).toBe(5.4);
  expect(totals.coverage.fiberG).toEqual({ known: 1, total: 2, complete: false });
});

test('no parts are nothing, and an impossible one is refused', () => {
  // With no parts, 0 known equals 0 in total, so the sums are 0 and not null.
  expect(aggregateNutrients([]).nutrients).toMatchObject({ energyKcal: 0, sodiumMg: 0 });
  expect(() => aggregateNutrients([{ ...rice, fatG: -1 }])).toThrow(
    'fatG must be a nonnegative finite number',
  );
});

test('of one change in several revisions the newest counts, and of equal ones the first', () => {
  const mealOf = (clientMutationId: string, revision: number, grams: number) => ({
    ...createMealEntry({
      id: 'c56a4180-65aa-42ec-a945-5fd21dec0538',
      ownerId: 'me',
      clientMutationId,
      occurredAt: '2026-03-01T11:00:00.000Z',
      localDay: '2026-03-01',
      localTimeZone: 'Africa/Cairo',
      items: [{ food: sampleFood(), grams }],
    }),
    revision,
  });
  // The grams show which revision counted. Of "a", revision 2 beats 1, and 100 g stays ahead of
  // 700 g because only a higher revision replaces the best so far. With the 200 g of "b" that is
  // 300 g at 130 kcal per 100 g: 390.
  const meals = [mealOf('a', 1, 900), mealOf('a', 2, 100), mealOf('a', 2, 700), mealOf('b', 1, 200)];
  expect(summarizeMeals(meals)).toMatchObject({
    nutrients: { energyKcal: 390, fiberG: null },
    coverage: { energyKcal: { known: 2, total: 2 }, fiberG: { known: 0, total: 2 } },
  });
});
