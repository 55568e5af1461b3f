/*
 * Holds the powerlifting table to its own rules and to the catalog. Substitution ids are checked
 * here as well, since their types accept any string. The lookup is tried with listed, unlisted and
 * inherited names.
 */
import { expect, test } from 'vitest';
import { exerciseById } from '../../catalog';
import { POWERLIFTING_SUBSTITUTIONS } from './kit';
import { POWERLIFTING_MOVEMENTS, powerliftingMovement } from './movements';

const movements = Object.entries(POWERLIFTING_MOVEMENTS);

test('54 exercises of the catalog serve the lifts, six of them as the lift itself', () => {
  expect(movements).toHaveLength(54);
  // Two levels are needed: the first opens each pair, the second its list, so both the replaced
  // exercise and its substitutes are checked.
  const substitutes = Object.entries(POWERLIFTING_SUBSTITUTIONS).flat(2);
  const ids = [...movements.map(([id]) => id), ...substitutes];
  expect(ids.filter((id) => !exerciseById(id))).toEqual([]);

  const competition = movements.filter(([, { role }]) => role === 'competition');
  // The order counts too, and follows the order of keys in the table.
  expect(competition.map(([id, { lift }]) => [lift, id])).toEqual([
    ['squat', 'barbell_squat'],
    ['squat', 'dataset_1435'],
    ['squat', 'dataset_1436'],
    ['bench', 'barbell_bench'],
    ['deadlift', 'barbell_deadlift'],
    ['deadlift', 'sumo_deadlift'],
  ]);
});

test('only what belongs to a lift is measured by it', () => {
  for (const [id, { lift, role, ratio, axial, regions }] of movements) {
    // Works both ways: a lift needs a positive ratio, and no lift needs zero.
    expect(ratio > 0, id).toBe(lift !== null);
    expect(axial > 0 && axial <= 1, id).toBe(true);
    if (role === 'competition') expect([ratio, regions], id).toEqual([1, []]);
  }
  expect(movements.filter(([, { lift, role }]) => lift && role === 'event').map(([id]) => id)).toEqual([
    'axle_deadlift',
  ]);
});

test('only listed exercises are found', () => {
  expect(powerliftingMovement('board_press')).toMatchObject({ lift: 'bench', ratio: 1.05 });
  expect(['dataset_3017', 'toString', '__proto__'].map(powerliftingMovement)).toEqual(
    Array(3).fill(undefined),
  );
});
