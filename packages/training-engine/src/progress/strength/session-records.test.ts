/*
 * Holds the personal records to small logs whose outcome can be worked out by hand. Most cases
 * build a history of older sets, add a last one, and either count the records of that last set's
 * workout or look at the records themselves. The load, the reps, the side, the machine and the
 * user's own weight vary from case to case, as each changes what a set is compared with.
 */
import type { SetEvent } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { benchSet, daysAfter, testSet } from '../../testing/sample-sets.testing';
import { recordSetIds, recordSets, recordsInSessions } from './session-records';

const NOW = '2026-03-08T12:00:00.000Z';
const bench = (daysAgo: number, fields: Parameters<typeof benchSet>[2]) => benchSet(NOW, daysAgo, fields);
/**
 * Counts only the records of the last set's session, so the order of the arguments matters: what
 * comes before is history. The empty id serves just a call without sets.
 */
const recordsOf = (...sets: readonly SetEvent[]) =>
  recordsInSessions(sets, new Set([sets.at(-1)?.sessionId ?? '']), NOW).length;

// Each row is judged against 60 kg a week earlier. The rows with 80 kg would win on load alone, so
// their zeros come from what else the set says. Another side or machine, for one, starts a lift
// that has nothing to beat yet.
it.each<[string, Parameters<typeof benchSet>[2], number]>([
  ['a heavier set', { loadKg: 62.5 }, 1],
  ['more reps', { loadKg: 60, reps: 12 }, 1],
  ['the same set', { loadKg: 60 }, 0],
  ['reps beyond twelve, which say no more', { loadKg: 57, reps: 20 }, 0],
  ['a set that hurt', { loadKg: 80, painReported: true }, 0],
  ['a warm-up', { loadKg: 80, kind: 'warmup' }, 0],
  ['the first set of one side', { loadKg: 80, side: 'left' }, 0],
  ['another machine', { loadKg: 80, equipmentInstanceId: 'another' }, 0],
  ['another technique', { loadKg: 80, techniqueChange: true }, 0],
  ['no reps', { loadKg: 80, reps: 0 }, 0],
])('judges %s against the best so far', (_name, fields, records) => {
  expect(recordsOf(bench(7, { loadKg: 60 }), bench(0, fields))).toBe(records);
});

it('takes more reps with the best load for a record where the estimate stands still', () => {
  // The 25 reps must not become the best: more reps decide only between equal estimates, and 50 kg
  // stays below 60 kg. So 15 is compared with 12.
  const before = [bench(9, { loadKg: 60, reps: 12 }), bench(8, { loadKg: 50, reps: 25 })];
  const today = bench(1, { loadKg: 60, reps: 15 });
  const [record, ...others] = recordSets([...before, today], NOW);
  expect(record).toMatchObject({ id: today.id, kg: 60, reps: 15, beforeReps: 12 });
  expect(others).toEqual([]);
  expect(recordSetIds([...before, today], today.sessionId, NOW)).toEqual(new Set([today.id]));
  // The estimate is the same and 14 reps are fewer than 15, so neither way to beat the best
  // applies.
  expect(recordsOf(...before, today, bench(0, { loadKg: 60, reps: 14 }))).toBe(0);
  // Here the estimate itself rises with another load, so earlier reps would explain nothing and
  // are left out.
  expect(recordSets([...before, bench(0, { loadKg: 65, reps: 12 })], NOW)[0]).not.toHaveProperty(
    'beforeReps',
  );
  // 60 kg twenty times are no less than 65 kg twelve times.
  const [heavier] = recordSets([bench(9, { loadKg: 60, reps: 20 }), bench(0, { loadKg: 65, reps: 12 })], NOW);
  expect(heavier?.isGainUnknown).toBe(true);
});

it('tells of a lift once a workout, and marks each set that beat the best', () => {
  const sets = [
    bench(9, { loadKg: 60 }),
    bench(7, { loadKg: 70 }),
    bench(0.01, { loadKg: 65, sessionId: 'today' }),
    bench(0.005, { loadKg: 72.5, sessionId: 'today' }),
    bench(0, { loadKg: 75, sessionId: 'today' }),
  ];
  // The workout's best, 75 kg, is compared once with the 70 kg before it; 72.5 kg gets no record
  // of its own.
  expect(recordsOf(...sets)).toBe(1);
  // Set by set, 65 kg fails against 70, then 72.5 beats 70 and 75 beats 72.5, so the last two are
  // marked.
  expect(recordSetIds(sets, 'today', NOW)).toEqual(new Set(sets.slice(3).map(({ id }) => id)));
  expect(recordSetIds(sets.slice(1, 3), 'today', NOW).size).toBe(0);
});

it('goes on after a load with a digit too many', () => {
  const sets = [bench(9, { loadKg: 60 }), bench(8, { loadKg: 60 }), bench(7, { loadKg: 600 })];
  expect(recordsOf(...sets)).toBe(0);
  // The best only ever rises, so 600 kg has to be dropped before it becomes an attempt. Otherwise
  // 62.5 kg could not win.
  expect(recordsOf(...sets, bench(0, { loadKg: 62.5 }))).toBe(1);
});

it('takes more help from a machine for no record', () => {
  const pullUp = (daysAgo: number, helpKg: number) =>
    testSet({
      exerciseId: 'assisted_pullup',
      occurredAtUtc: bench(daysAgo, {}).occurredAtUtc,
      reps: 8,
      loadKg: helpKg,
    });
  // The zero below rests on this: as a lifted load, 30 kg after 20 for the same 8 reps would be a
  // record.
  expect(pullUp(0, 30).load.semantics).toBe('assistance');
  expect(recordsOf(pullUp(7, 20), pullUp(0, 30))).toBe(0);
});

it('counts all push-ups, so that the best set of a workout is its record', () => {
  const pushUps = (daysAgo: number, reps: number) =>
    testSet({ exerciseId: 'pushup', occurredAtUtc: bench(daysAgo, {}).occurredAtUtc, reps });
  // All three counts lie beyond twelve and still differ. The 25 must stand although a lower set
  // follows it.
  const [record, ...others] = recordSets([pushUps(3, 19), pushUps(0.01, 25), pushUps(0, 20)], NOW);
  expect([record?.reps, record?.beforeReps, others]).toEqual([25, 19, []]);
});

it('lists the records of all lifts, the newest first', () => {
  const row = (daysAgo: number, loadKg: number) => ({
    ...bench(daysAgo, { loadKg }),
    exerciseId: 'barbell_row',
  });
  const sets = [
    bench(9, { loadKg: 60 }),
    row(8, 50),
    bench(7, { loadKg: 62.5, reps: 8 }),
    row(6, 55),
    row(5, 60),
  ];
  // The first set of each lift has nothing to beat, which leaves the rows of 55 and 60 kg, the
  // later one in front.
  expect(recordSets(sets, NOW).map(({ exerciseId, kg }) => [exerciseId, kg])).toEqual([
    ['barbell_row', 60],
    ['barbell_row', 55],
  ]);
  // The limit cuts after sorting, so one record means the newest. Its estimate is 70 × (1 + 8 /
  // 30) = 88.67.
  const [latest] = recordSets([...sets, bench(0, { loadKg: 70, reps: 8 })], NOW, 1);
  expect(latest).toMatchObject({ exerciseId: 'barbell_bench', kg: 70, reps: 8, e1rmKg: 88.67 });
});

it('counts the body that hangs with the belt', () => {
  const pullUp = (daysAgo: number, beltKg: number, bodyweightKg: number | null) => {
    const { occurredAtUtc } = bench(daysAgo, {});
    const set = testSet({ exerciseId: 'weighted_pullup', occurredAtUtc, reps: 5, loadKg: beltKg });
    return { ...set, load: { ...set.load, semantics: 'addedToBodyweight' as const, bodyweightKg } };
  };
  const [record] = recordSets([pullUp(7, 10, 80), pullUp(0, 12.5, 80)], NOW);
  // The estimate goes by 80 + 12.5 = 92.5 kg for 5 reps, while kg keeps what hung from the belt.
  expect(record).toMatchObject({ kg: 12.5, e1rmKg: 107.92 });
  // Twice the belt on a body that is much lighter is no more.
  expect(recordSets([pullUp(7, 10, 95), pullUp(0, 20, 80)], NOW)).toEqual([]);
  // With the bodyweight unknown, twice the belt proves nothing, so such sets are not compared at
  // all.
  expect(recordSets([pullUp(7, 10, null), pullUp(0, 20, null)], NOW)).toEqual([]);
});

it('takes more pull-ups than ever for a record, but no longer stretch', () => {
  const done = (exerciseId: string, daysAgo: number, reps: number) => {
    const set = testSet({ exerciseId, occurredAtUtc: daysAfter(NOW, -daysAgo), reps });
    return { ...set, load: { ...set.load, semantics: 'bodyweightOnly' as const, value: null } };
  };
  const pullUps = [done('pullup', 9, 8), done('pullup', 5, 7), done('pullup', 1, 9)];
  // The 9 is set against the best before, 8, and not against the 7 in between.
  expect(recordSets(pullUps, NOW)).toMatchObject([{ exerciseId: 'pullup', kg: 0, reps: 9, beforeReps: 8 }]);
  expect(recordsOf(...pullUps, done('pullup', 0, 9))).toBe(0);
  // strengthOf gives null for a stretch without a load, so 12 after 8 is not even an attempt.
  expect(recordsOf(done('cat_cow', 7, 8), done('cat_cow', 0, 12))).toBe(0);
});
