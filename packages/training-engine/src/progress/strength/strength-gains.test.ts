/*
 * Checks which changes in strength count as a gain and when gains amount to a jump. Most cases
 * compare sets from before a starting day with those since, nearly all of them single reps, so
 * that the estimate equals the load and percentages can be read off. The last case covers the
 * remembered answer.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { benchSet, daysAfter } from '../../testing/sample-sets.testing';
import { isStrengthJump, strengthGains } from './strength-gains';

const NOW = '2026-03-08T12:00:00.000Z';
const gainsSince = (daysAgo: number, events: readonly SetEvent[]) =>
  strengthGains(events, 'local', daysAfter(NOW, -daysAgo), NOW);
type Fields = Parameters<typeof benchSet>[2];

/** A lift before photos of thirty days ago, and since. */
const lifts = (before: number, after: number, fields: Fields = {}) => [
  benchSet(NOW, 40, { reps: 1, loadKg: before, ...fields }),
  benchSet(NOW, 5, { reps: 1, loadKg: after, ...fields }),
];
const repsOnly = (before: number, after: number) =>
  lifts(0, 0, { exerciseId: 'pushup' }).map((set, place) => ({ ...set, reps: place === 0 ? before : after }));

describe('a gain', () => {
  it.each([
    ['7.5 % more load', lifts(100, 107.5), 1, false],
    ['7 % more load', lifts(100, 107), 0, false],
    ['12 % more load', lifts(100, 112), 1, true],
    ['three more reps of eight', repsOnly(8, 11), 1, true],
    ['two more reps of ten', repsOnly(10, 12), 0, false],
    ['three more reps of twelve', repsOnly(12, 15), 1, false],
    ['pain', lifts(100, 120, { painReported: true }), 0, false],
    ['another technique', lifts(100, 120, { techniqueChange: true }), 0, false],
    ['sixteen reps', lifts(100, 120, { reps: 16 }), 0, false],
    ['somebody else’s sets', lifts(100, 120, { userId: 'guest' }), 0, false],
  ])('of %s', (_name, events, count, isJump) => {
    const gains = gainsSince(30, events);
    // One gain alone is a jump from 12 % in load or 35 % in reps: 8 to 11 is 37.5 %, but 12 to 15
    // only 25 %.
    expect([gains.length, isStrengthJump(gains)]).toEqual([count, isJump]);
  });

  it('needs two weeks, and something to compare with', () => {
    // The 20 % would count, but the span is just short of 14 days.
    expect(gainsSince(13.9, lifts(100, 120))).toEqual([]);
    expect(gainsSince(30, lifts(100, 120).slice(1))).toEqual([]);
  });

  it('is none when strength from before a break comes back', () => {
    // This lies 90 days before the start: within the 182 days that are remembered, but outside the
    // 42 in which the lift must have been trained.
    const old = benchSet(NOW, 120, { reps: 1, loadKg: 118 });
    expect(gainsSince(30, [old, ...lifts(100, 120)])).toEqual([]);
    // The older 118 kg is the mark to beat, not 100: 130 is about 10 % more, whereas 120 is under
    // 2 %.
    expect(gainsSince(30, [old, ...lifts(100, 130)])).toMatchObject([{ before: 118 }]);
    expect(gainsSince(30, [old, ...lifts(100, 130).slice(1)])).toEqual([]);
  });

  it('is found on each side and machine alone, and the best one speaks for the exercise', () => {
    const left = lifts(40, 44, { side: 'left' });
    const right = lifts(50, 60, { side: 'right' });
    expect(gainsSince(30, [...left, ...right])).toMatchObject([{ before: 50, after: 60, percent: 0.2 }]);
    // Left before and right after never meet, as the side is part of the key that sets are grouped
    // by.
    const sides = [...lifts(40, 40, { side: 'left' }).slice(0, 1), ...right.slice(1)];
    expect(gainsSince(30, sides)).toEqual([]);
  });

  it('is none when a digit too many was typed', () => {
    // gainOf takes the highest value, so 1000 kg must be gone before it; what remains is 2 %.
    expect(gainsSince(30, [...lifts(100, 102), benchSet(NOW, 4, { reps: 1, loadKg: 1000 })])).toEqual([]);
  });

  it('of two lifts is a jump, the greater one first', () => {
    // Gains of 8 % and 10 % each miss the 12 %, but two together suffice.
    const gains = gainsSince(30, [...lifts(100, 108), ...lifts(50, 55, { exerciseId: 'barbell_row' })]);
    expect(gains.map(({ exerciseId }) => exerciseId)).toEqual(['barbell_row', 'barbell_bench']);
    expect(isStrengthJump(gains)).toBe(true);
  });
});

it('answers at once within the hour, as long as the log is the same', () => {
  const events = lifts(100, 112);
  const first = gainsSince(30, events);
  expect(gainsSince(30, events)).toBe(first);
  // The key is unchanged here; a copied array alone forces a new search, because the log is
  // compared by identity. A log changed in place would get the old answer.
  expect(gainsSince(30, [...events])).not.toBe(first);
});
