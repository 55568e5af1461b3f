/*
 * Checks loadIncrementKg with one set of steps while the status of the change plates varies; only
 * 'present' brings in the 1 kg step.
 */
import type { EquipmentStatus } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { loadIncrementKg } from './load-increment';

test.each<[EquipmentStatus, string, number | undefined]>([
  ['present', 'barbell', 1],
  ['present', 'deadlift_bar', 1],
  ['present', 'smith_machine', 1],
  ['present', 'ez_bar', 0.5],
  ['present', 'dumbbells', 2],
  ['present', 'leg_press', undefined],
  ['absent', 'barbell', 2.5],
  ['absent', 'deadlift_bar', 2.5],
  ['absent', 'smith_machine', undefined],
  ['temporarilyBusy', 'barbell', 2.5],
  ['unknown', 'barbell', 2.5],
])('with change plates %s, %s moves in steps of %s kg', (change_plates, item, step) => {
  // deadlift_bar has no step here and borrows the barbell's 2.5; smith_machine has none to borrow.
  const place = {
    incrementsKg: { barbell: 2.5, ez_bar: 0.5, dumbbells: 2 },
    availability: { change_plates },
  };
  expect(loadIncrementKg(place, item)).toBe(step);
});
