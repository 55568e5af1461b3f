/*
 * Checks the numbers behind loads at a place: the bar weights on offer, the weight a bar starts
 * with, and the steps by which loads go up. Bars are taken from the real table, so a change to a
 * range or typical weight shows here.
 */
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import type { LoadUnit } from '../../basics/units/load-units';
import { startingBarWeight, usualBarWeights, withBarWeight } from './bar-weights';
import { IMPLEMENTS } from './implements';
import { placeLoadSteps } from './load-steps';

const gym = createDefaultEquipment();

it('offers the weights that each bar usually has', () => {
  const offered = (unit: LoadUnit) =>
    Object.fromEntries(IMPLEMENTS.map((implement) => [implement.id, usualBarWeights(implement, unit)]));
  // Low, typical and high without repeats: the barbell's 15, 20, 20 becomes two weights. The Smith
  // machine has no typical weight, so only its ends remain.
  expect(offered('kg')).toEqual({
    barbell: [15, 20],
    ez_bar: [5, 10, 12],
    trap_bar: [20, 25, 30],
    safety_bar: [20, 25, 32],
    swiss_bar: [12, 15, 25],
    smith_machine: [5, 25],
  });
  expect(offered('lb')).toEqual({
    barbell: [35, 45],
    ez_bar: [15, 20, 25],
    trap_bar: [45, 55],
    safety_bar: [45, 55],
    swiss_bar: [20, 25, 35, 45, 55],
    smith_machine: [15, 20, 25, 35, 45, 55],
  });
});

it("keeps a bar's own weight, and shows it in the unit in which it was written", () => {
  const barbell = IMPLEMENTS.find(({ id }) => id === 'barbell');
  const smith = IMPLEMENTS.find(({ id }) => id === 'smith_machine');
  if (!barbell || !smith) throw new Error('No such bars');
  expect(startingBarWeight(barbell, gym, 'lb')).toBe(45);
  expect(startingBarWeight(smith, gym, 'kg')).toBeUndefined();
  // A weight of 0 must survive as the user's own, not fall back to the typical one. 35 lb is
  // 15.8757 kg, stored as 15.88, and must still read as 35 lb.
  const lighter = withBarWeight(withBarWeight(gym, 'smith_machine', 0, 'kg'), 'barbell', 35, 'lb');
  expect(lighter.implementWeightsKg).toEqual({ smith_machine: 0, barbell: 15.88 });
  expect(startingBarWeight(barbell, lighter, 'lb')).toBe(35);
  expect(startingBarWeight(smith, lighter, 'kg')).toBe(0);
});

it('steps up more finely with change plates', () => {
  expect(placeLoadSteps(gym)).toEqual({ bar: 2.5, dumbbell: 2.5, stack: 5, changePlates: false });
  const finer = { ...gym, availability: { ...gym.availability, change_plates: 'present' as const } };
  // Change plates refine the bar alone; dumbbells and stacks keep their steps.
  expect(placeLoadSteps(finer)).toEqual({ bar: 1, dumbbell: 2.5, stack: 5, changePlates: true });
});
