import type { MealSlot } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleMeal } from '../../../state/samples';
import { slotNow } from './slot-now';

const at = (day: number, hour: number, minute = 0) => new Date(2026, 2, day, hour, minute).toISOString();
const eaten = (occurredAt: string, slot: MealSlot) => ({ ...sampleMeal(1), occurredAt, slot });

test.each([
  ['a late lunch for who has had none', [eaten(at(10, 9), 'breakfast')], at(10, 18, 47), 'lunch'],
  ['dinner for who had it about then', [eaten(at(9, 18, 30), 'dinner')], at(10, 18, 47), 'dinner'],
  ['no dinner two hours before it', [eaten(at(9, 18, 30), 'dinner')], at(10, 16), 'lunch'],
  ['a snack after what was eaten today', [eaten(at(10, 18), 'lunch')], at(10, 18, 47), 'snack'],
  ['lunch, though breakfast was late', [eaten(at(9, 13), 'breakfast')], at(10, 13), 'lunch'],
])('%s', (_what, meals, now, slot) => {
  expect(slotNow({ ...initialState(), meals }, now)).toBe(slot);
});
