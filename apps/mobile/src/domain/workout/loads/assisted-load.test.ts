/*
 * Checks the arithmetic of assisted sets, where the logged number is help and not weight lifted,
 * and the stamping of a set with the bodyweight of its day. The later tests cover bands: which one
 * was last used on a side, and whether a change of band makes an exercise harder.
 */
import type { SetEvent } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { withBodyweight } from '../bodyweight-stamp';
import { testSet } from '../sample-workout.testing';
import { assistedNetKg, assistedNetSeries, assistedShare, withLoggedBodyweight } from './assisted-load';
import { bandChange, lastBandFor } from './bands';

/** An assisted pull-up of 2 March. */
function pullup(
  helpKg: number,
  load: Partial<SetEvent['load']> = {},
  fields: Partial<SetEvent> = {},
): SetEvent {
  const set = testSet(1, 'assisted_pullup', { reps: 8, loadKg: helpKg, ...fields });
  return { ...set, load: { ...set.load, ...load } };
}

const weighed = (date: string, kg: number) => ({ id: date, date: `${date}T08:00:00.000Z`, kg });
/**
 * The pull-up of 2 March lies between these two weighings, so 82 is the one that holds for it.
 */
const LOG = [weighed('2026-03-05', 84), weighed('2026-03-01', 82)];

test('a machine that helps leaves the rest of the bodyweight', () => {
  // The bodyweight on the set goes before the log: 80 - 25 = 55, and 55 / 80 = 0.6875.
  expect(assistedNetKg(pullup(25, { bodyweightKg: 80 }), LOG)).toBe(55);
  expect(assistedShare(pullup(25, { bodyweightKg: 80 }))).toBe(0.6875);
  // 40 lb is about 18.14 kg, and 82 - 18.14 rounds to 63.9.
  expect(assistedNetKg(pullup(40, { unit: 'lb' }), LOG)).toBe(63.9);
  // Only the weighing after the set is left, and it still serves: 84 - 20 = 64.
  expect(assistedNetKg(pullup(20), LOG.slice(0, 1))).toBe(64);
  // More help than bodyweight gives 0, not -8.
  expect(assistedNetKg(pullup(90), LOG)).toBe(0);
  expect(assistedNetKg(pullup(20))).toBeNull();
  expect(assistedNetKg(pullup(20, { value: null }), LOG)).toBeNull();
  expect(assistedNetKg(testSet(2, 'barbell_bench', { loadKg: 20 }), LOG)).toBeNull();
});

test('a chart has the best net load of each workout', () => {
  const points = [
    { at: 2, event: pullup(20) },
    { at: 1, event: pullup(30) },
    { at: 1, event: pullup(25) },
    { at: 1, event: pullup(5, {}, { kind: 'warmup' }) },
    { at: 3, event: pullup(5, {}, { reps: 0 }) },
    { at: 4, event: pullup(90) },
  ];
  // At 1 the best is 82 - 25 = 57, as the warm-up doesn't count. The set at 3 has no reps, and the
  // one at 4 nets 0, which never beats the starting 0, so neither gives a point.
  expect(assistedNetSeries(points, LOG)).toEqual([
    { x: 1, y: 57 },
    { x: 2, y: 62 },
  ]);
});

test('a logged set keeps the bodyweight of its day, if that can be true', () => {
  const set = pullup(25);
  expect(withLoggedBodyweight(set, 80).load.bodyweightKg).toBe(80);
  // Outside 30 to 350 the very same object comes back, which is what toBe compares.
  for (const kg of [29.9, 351, null]) expect(withLoggedBodyweight(set, kg)).toBe(set);

  const planned: SetEvent = { ...set, completion: 'planned' };
  expect(withBodyweight([planned], set, 80).load.bodyweightKg).toBe(80);
  expect(withBodyweight([planned], set, 25)).toBe(set);
  expect(withBodyweight([set], set, 80)).toBe(set);
});

test('the band is the one of the last time on that side', () => {
  const band = (id: number, bandId: string | null, fields: Partial<SetEvent>) => {
    const set = testSet(id, 'band_row', fields);
    return { ...set, load: { ...set.load, bandId } };
  };
  const onDay = (day: number) => `2026-03-0${day}T17:00:00.000Z`;
  const log = [
    band(1, 'band_light', { side: 'left', occurredAtUtc: onDay(1) }),
    band(2, 'band_heavy', { side: 'right', occurredAtUtc: onDay(3) }),
    band(3, 'band_medium', { side: 'left', occurredAtUtc: onDay(2) }),
    band(4, 'band_xheavy', { side: 'left', occurredAtUtc: onDay(4), completion: 'planned' }),
    band(5, 'band_xheavy', { side: 'left', occurredAtUtc: onDay(4), deletedAtUtc: onDay(5) }),
    band(6, 'rope', { side: 'left', occurredAtUtc: onDay(4) }),
    band(7, 'band_xlight', { side: 'right', occurredAtUtc: onDay(3) }),
  ];
  // Sets 4 to 6 are later, but one is planned, one deleted and one has no known band, so 2 March
  // wins over 1 March.
  expect(lastBandFor(log, 'band_row', 'left')).toBe('band_medium');
  // Bilateral takes either side. Sets 2 and 7 share a time, and the first stays because only a
  // strictly later one replaces it.
  expect(lastBandFor(log, 'band_row', 'bilateral')).toBe('band_heavy');
  expect(lastBandFor(log, 'pullup', 'left')).toBeNull();
});

test('a stronger band is harder, unless it helps', () => {
  expect(bandChange('band_light', 'band_heavy', false)).toBe('harder');
  expect(bandChange('band_light', 'band_heavy', true)).toBe('easier');
  expect(bandChange('band_heavy', 'band_light', true)).toBe('harder');
  expect(bandChange('band_heavy', 'band_light', false)).toBe('easier');
  expect(bandChange('band_light', 'band_light', true)).toBe('same');
  expect(bandChange('band_light', 'rope', true)).toBeUndefined();
});
