import { expect, test } from 'vitest';
import type { Nutrients } from '../foods/nutrients';
import { aggregateNutrients } from './totals';

const rice: Nutrients = { energyKcal: 130, proteinG: 2.7, carbG: 28, fatG: 0.3, fiberG: null, sodiumMg: 1 };
const beans: Nutrients = { energyKcal: 110, proteinG: 7.6, carbG: 20, fatG: 0.4, fiberG: 5.4, sodiumMg: 5 };

test('a missing value makes its total unknown, and the known part stays visible', () => {
  const totals = aggregateNutrients([rice, beans]);
  expect(totals.nutrients).toMatchObject({ energyKcal: 240, carbG: 48, fiberG: null });
  expect(totals.knownTotals.fiberG).toBe(5.4);
  expect(totals.coverage.fiberG).toEqual({ known: 1, total: 2, complete: false });
});

test('no parts are nothing, and an impossible one is refused', () => {
  expect(aggregateNutrients([]).nutrients).toMatchObject({ energyKcal: 0, sodiumMg: 0 });
  expect(() => aggregateNutrients([{ ...rice, fatG: -1 }])).toThrow(
    'fatG must be a nonnegative finite number',
  );
});
