/*
 * Checks how the planned sets of a workout take over the load of those already done: from their
 * own side first, else from the other.
 */
import { expect, it } from 'vitest';
import { testSet } from '../sample-workout.testing';
import { withKnownLoads } from './known-loads';

const open = (id: number, changes = {}) =>
  testSet(id, 'single_db_row', { completion: 'planned', ...changes });

it('carries a load on to the sets that have none, each side its own, and not to drop sets', () => {
  const done = testSet(1, 'single_db_row', { loadKg: 20, side: 'left' });
  const sets = [
    done,
    open(2, { side: 'left' }),
    open(3, { side: 'right' }),
    open(4, { side: 'left', loadKg: 25 }),
    open(5, { side: 'left', kind: 'dropSegment' }),
  ];
  const known = withKnownLoads(sets);
  expect(known.map(({ load }) => load.value)).toEqual([20, 20, 20, 25, null]);
  // The done set, the one with its own 25 and the drop set come back as the same objects; only
  // sets 2 and 3 are copied.
  expect(known.filter((set, place) => set === sets[place])).toHaveLength(3);
  const weaker = testSet(3, 'single_db_row', {
    loadKg: 15,
    side: 'right',
    occurredAtUtc: '2026-03-02T18:00:00.000Z',
  });
  // The 15 of the right side doesn't reach a left set while the left has a load of its own.
  expect(withKnownLoads([done, weaker, open(2, { side: 'left' })])[2]?.load.value).toBe(20);
});

it('leaves the load out again after a set that was done without one', () => {
  const first = testSet(1, 'pullup', { loadKg: 10, occurredAtUtc: '2026-03-02T17:00:00.000Z' });
  const second = testSet(2, 'pullup', { occurredAtUtc: '2026-03-02T17:03:00.000Z' });
  const next = testSet(3, 'pullup', { completion: 'planned' });
  // The later set has no load and replaces the 10 as the last one, so there is nothing to carry
  // over.
  expect(withKnownLoads([first, second, next])[2]).toBe(next);
});
