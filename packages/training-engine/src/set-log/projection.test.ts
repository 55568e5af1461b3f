/*
 * Runs `projectTraining` on small made-up logs as of one fixed moment and reads single figures
 * from the answer. Many cases compare two projections that differ in one respect, so that only the
 * rule in question shows. The others check counts over the whole log and that settings out of
 * bounds are refused.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { benchSet, testSet } from '../testing/sample-sets.testing';
import { DEFAULT_CONFIG } from './engine-config';
import { projectTraining } from './projection';

const NOW = '2026-03-08T12:00:00.000Z';
const DAY_MS = 86_400_000;
/**
 * `ms` moves the moment later, so `daysAgo(7, -1)` lies one millisecond beyond seven days.
 */
const daysAgo = (days: number, ms = 0) => new Date(Date.parse(NOW) - days * DAY_MS + ms).toISOString();
const bench = (days: number, fields?: Parameters<typeof benchSet>[2]) => benchSet(NOW, days, fields);
const project = (...events: SetEvent[]) => projectTraining(events, undefined, undefined, NOW);
const chest = (...events: SetEvent[]) => project(...events).muscles.chest;

it('counts a set for seven days, and its fatigue halves every day', () => {
  expect(chest(bench(7)).total).toBe(1);
  expect(chest(bench(7, { occurredAtUtc: daysAgo(7, -1) })).total).toBe(0);
  const fresh = chest(bench(0)).residual;
  expect(chest(bench(1)).residual).toBeCloseTo(fresh / 2, 12);
  expect(chest(bench(2)).residual).toBeCloseTo(fresh / 4, 12);
});

it('counts a one-sided set on its side, and half in all', () => {
  const [both, left] = [chest(bench(0)), chest(bench(0, { side: 'left' }))];
  expect(left).toMatchObject({ left: 1, right: 0, total: 0.5, direct: 0.5, reps: 5 });
  expect(left.residual).toBe(both.residual / 2);
});

it.each<[string, Partial<SetEvent>, number]>([
  ['barbell_bench', {}, 600],
  ['db_bench', {}, 1200],
  ['db_bench', { side: 'left' }, 300],
  ['db_walking_lunge', { side: 'left' }, 600],
  ['plate_row', {}, 1200],
  ['assisted_pullup', {}, 0],
])('adds up what ten of %s (%j) with 60 kg lifted', (exerciseId, fields, kg) => {
  const [muscle] = exerciseById(exerciseId)?.muscles ?? [];
  const { muscles } = project(bench(0, { exerciseId, loadKg: 60, ...fields }));
  // The table leaves out the muscle's own credit: a left dumbbell bench comes to 10 × 60 × 0.5 =
  // 300, the left lunge to 600 because 120 kg count for it. Without a muscle the value is
  // undefined, which fails the comparison.
  expect(muscle && muscles[muscle.muscleId].externalLoadKgReps).toBeCloseTo(kg * (muscle?.setCredit ?? 0), 9);
});

it.each<[string, number, Parameters<typeof benchSet>[2], number]>([
  ['of three months', 90, {}, 0.75],
  ['of longer ago', 91, {}, 1],
  ['with pain', 50, { painReported: true }, 1],
  ['of more than ten', 50, { reps: 11 }, 1],
  ['on another machine', 50, { equipmentInstanceId: 'other' }, 1],
])('tires less by a light set after a strong one %s', (_case, days, fields, share) => {
  // 80 kg × 10 speaks for a best of 106.7 kg, of which 60 kg are three quarters of the usual share.
  const [light, strong] = [bench(0, { loadKg: 60 }), bench(days, { loadKg: 80, ...fields })];
  // Fifty days or more leave about 10^-15 of the strong set's own fatigue, so the quotient shows
  // only what it does to the light set.
  expect(chest(strong, light).residual / chest(light).residual).toBeCloseTo(share, 9);
});

it('counts a drop set as one harder set, in whatever order it was recorded', () => {
  const cluster = { parentClusterId: 'a', sessionId: 's' };
  const drops = [2, 3].map((minutes) =>
    bench(0, { ...cluster, kind: 'dropSegment', occurredAtUtc: daysAgo(0, (minutes - 5) * 60_000) }),
  );
  const head = bench(0, { ...cluster, occurredAtUtc: daysAgo(0, -60_000) });
  const alone = chest({ ...head, parentClusterId: null });
  const together = chest(...drops, head);
  // So many digits also prove which moment counts: had the drops faded by their own times, a
  // minute or two more would show in about the fourth decimal.
  expect(together.residual).toBeCloseTo(alone.residual * 1.25, 12);
  expect(together.total).toBe(alone.total);
});

it('remembers of old sets when they were done, and whose drops came after the clock was put right', () => {
  const old = chest(bench(400), bench(300));
  expect(old.lastWorkedAtUtc).toBe(daysAgo(300));
  expect(old.residual).toBeCloseTo(0, 12);
  const cluster = { parentClusterId: 'a', sessionId: 's' };
  // The drop belongs to a head of 300 days ago and adds nothing to the week, yet its own time
  // still counts as the last work.
  expect(chest(bench(300, cluster), bench(0, { ...cluster, kind: 'dropSegment' }))).toMatchObject({
    total: 0,
    lastWorkedAtUtc: NOW,
  });
});

it('counts lowering-only sets as new for two weeks after the very first, however long ago', () => {
  const negatives = (days: number) =>
    testSet({ exerciseId: 'negative_pullup', occurredAtUtc: daysAgo(days), reps: 5 });
  const lats = (...events: SetEvent[]) => project(...events).muscles.lats.residual;
  // The set of 400 days ago has faded to nothing. It only moves the very first time back, which
  // takes away the factor of 1.3.
  expect(lats(negatives(0))).toBeCloseTo(lats(negatives(400), negatives(0)) * 1.3, 12);
});

it('counts sets, sessions and what it doesn’t know', () => {
  const events = [
    bench(0, { sessionId: 'a', side: 'left', pairedSetId: 'pair' }),
    bench(0, { sessionId: 'a', side: 'right', pairedSetId: 'pair' }),
    bench(0, { sessionId: 'a', kind: 'warmup' }),
    bench(9, { sessionId: 'b' }),
    bench(1, { exerciseId: 'gone', sessionId: 'c' }),
    bench(2, { exerciseId: 'gone', sessionId: 'd' }),
  ];
  // The pair is one working set but two periods, and the warm-up is the third. Session b is too
  // old for the week but not for `sessions`; c and d hold nothing but the unknown exercise.
  expect(project(...events)).toMatchObject({
    completedSets: 1,
    sideExecutionPeriods: 3,
    sessions: 2,
    eventCount: 6,
    unknownExerciseIds: ['gone'],
    reasons: [{ code: 'READINESS_IS_ESTIMATE' }, { code: 'UNKNOWN_IMPORTED_ACTIVITY' }],
  });
});

it.each([{ halfLifeHours: 10 }, { sensitivity: 0 }])('refuses the configuration %j', (config) => {
  expect(() => projectTraining([], undefined, { ...DEFAULT_CONFIG, ...config }, NOW)).toThrow(
    'Invalid training projection context',
  );
});
