/*
 * Pins down when a logged set is questioned for an implausible load or rep count, and what is
 * proposed instead. loadJumpOf takes the new set, past sets and the current time, plus an optional
 * proposed load and told lifts, and gives undefined when there is nothing to ask. Otherwise its
 * jump goes to loadJumpText for the wording, while saferKg stays in kilos until prefillLoad turns
 * it into the unit on screen. Rep counts take a separate path through repSlipOf.
 */
import type { SetEvent } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { createSetEvent } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { prefillLoad } from '../../basics/units/load-units';
import { testId, testSet } from '../sample-workout.testing';
import { isUnitMeant, loadJumpOf, loadJumpText, repSlipOf, withSaferLoadOf } from './load-jump';

const NOW = '2026-03-08T12:00:00.000Z';

/**
 * The id must be a single digit, since it completes the last group of both UUIDs. It also sets the
 * session, so benches with different ids belong to different sessions.
 */
const bench = (id: number, occurredAtUtc: string, pounds: number): SetEvent => {
  const set = createSetEvent({
    id: `00000001-0000-4000-8000-00000000000${id}`,
    sessionId: `00000002-0000-4000-8000-00000000000${id}`,
    userId: 'me',
    exerciseId: 'barbell_bench',
    occurredAtUtc,
    reps: 5,
    rir: 1,
  });
  // Only value and unit are replaced, so the other load fields stay as createSetEvent made them.
  return { ...set, load: { ...set.load, value: pounds, unit: 'lb' } };
};

it('speaks of a jump in loads that a gym with pounds has', () => {
  const jump = loadJumpOf(bench(2, NOW, 225), [bench(1, '2026-03-05T12:00:00.000Z', 175)], NOW);
  if (!jump) throw new Error('It is far heavier');
  // 225 / 175 is 1.286, hence 29%. The callback picks the English wording out of the Arabic and
  // English pair.
  expect(loadJumpText(jump, 'lb', (_, en) => en, 'en')).toMatch(
    /^That's about 29% above .* for 5 reps\..* Try 180 lb first;/,
  );
  // The same jump is rounded separately per unit: 82.5 kg is about 182 lb, not a conversion of the
  // 180 lb above.
  expect(loadJumpText(jump, 'kg', (ar) => ar, 'ar-EG')).toContain('جرّب ٨٢٫٥ كجم الأول');
});

it('asks whether a load of ten times as much was mistyped, instead of warning of an injury', () => {
  const jump = loadJumpOf(bench(2, NOW, 1750), [bench(1, '2026-03-05T12:00:00.000Z', 175)], NOW);
  if (!jump) throw new Error('It is far heavier');
  expect(loadJumpText(jump, 'lb', (_, en) => en, 'en')).toMatch(/a digit too many/);
  expect(prefillLoad(jump.saferKg, 'lb', 'barTotal').value).toBe(175);
});

it('asks the same of a first set and of a warm-up set, by the load that was proposed for it', () => {
  // With an empty log, the proposed 115 lb is the only yardstick: 1150 is ten times that, while
  // 185, about 1.6 times, passes.
  const first = (pounds: number) => loadJumpOf(bench(2, NOW, pounds), [], NOW, bench(1, NOW, 115).load);
  const jump = first(1150);
  expect(jump && loadJumpText(jump, 'lb', (_, en) => en, 'en')).toMatch(/a digit too many/);
  expect(prefillLoad(jump?.saferKg ?? null, 'lb', 'barTotal').value).toBe(115);
  expect(first(185)).toBeUndefined();

  const log = [bench(3, '2026-03-05T12:00:00.000Z', 175)];
  const warmUp = (pounds: number) =>
    loadJumpOf({ ...bench(2, NOW, pounds), kind: 'warmup' }, log, NOW, bench(1, NOW, 95).load);
  // The answer comes from the proposed 95 lb, not from the 175 lb working set in the log.
  expect(prefillLoad(warmUp(950)?.saferKg ?? null, 'lb', 'barTotal').value).toBe(95);
  // The same 225 after 175 does raise a jump for a working set, as the first test shows.
  expect(warmUp(225)).toBeUndefined();
});

it('never sends back from a load that the last easy set has led to', () => {
  const leg = (id: number, loadKg: number, fields: Partial<SetEvent> = {}) =>
    testSet(id, 'leg_press', { loadKg, reps: 12, ...fields });
  // An easy 60 kg set (rir 4) raised the proposal to 67.5 kg, so a safer load below that would
  // undo the progress.
  const first = leg(1, 60, { rir: 4 });
  const typed = (loadKg: number) =>
    loadJumpOf(leg(2, loadKg, { occurredAtUtc: NOW }), [first], NOW, leg(2, 67.5).load);
  expect(typed(70)).toBeUndefined();
  expect(typed(90)?.saferKg).toBeGreaterThanOrEqual(67.5);
});

it('offers a dumbbell that stands at home in the place of a mistyped one', () => {
  const mistyped = loadJumpOf(testSet(2, 'db_bench', { loadKg: 66, reps: 10 }), [], NOW);
  const home = { ...createDefaultEquipment('home'), availableLoadsKg: { dumbbells: [4, 6, 10] } };
  if (!mistyped) throw new Error('Nobody has that');
  // Half of 66 is 33 kg, and as no dumbbell at home reaches that, the heaviest one, 10 kg, is
  // offered.
  expect([mistyped.saferKg, withSaferLoadOf(home, mistyped).saferKg]).toEqual([33, 10]);
});

it('asks whether a first load of twice what somebody has told was mistyped', () => {
  const told = [{ exerciseId: 'barbell_bench' }];
  const first = (pounds: number, lifts = told) =>
    loadJumpOf(bench(2, NOW, pounds), [], NOW, bench(1, NOW, 90).load, lifts);
  const jump = first(190);
  expect(jump && loadJumpText(jump, 'lb', (_, en) => en, 'en')).toMatch(/a digit too many/);
  // 135 is only 1.5 times the proposed 90 lb, and 190, though over twice as much, passes when no
  // lift was told.
  expect([first(135), first(190, [])]).toEqual([undefined, undefined]);
});

it('lets somebody grow out of the light load of their first workout', () => {
  const leg = (id: number, loadKg: number, fields: Partial<SetEvent> = {}) =>
    testSet(id, 'leg_press', { loadKg, reps: 10, completion: 'completed', ...fields });
  const levelAfter = (past: SetEvent, loadKg = 30) =>
    loadJumpOf(leg(2, loadKg, { occurredAtUtc: NOW }), [past], NOW, past.load)?.level;
  // From 20 to 30 kg is half as much again, yet it passes within one session after a set that was
  // not hard.
  expect(levelAfter(leg(1, 20))).toBeUndefined();
  expect(levelAfter(leg(1, 20), 300)).toBe('warn');
  // The same step warns once the past set has rir 1 or, below, comes from another session.
  expect(levelAfter(leg(1, 20, { rir: 1 }))).toBe('warn');
  expect(levelAfter(leg(1, 20, { sessionId: testId(99) }))).toBe('warn');
});

it('asks whether the first weight of a dumbbell is that of both, where a bar tells what somebody presses', () => {
  const log = [testSet(1, 'barbell_bench', { loadKg: 60, reps: 8, completion: 'completed' })];
  const jumpAt = (exerciseId: string, loadKg: number, past = log) =>
    loadJumpOf(testSet(2, exerciseId, { loadKg, reps: 8, occurredAtUtc: NOW }), past, NOW);
  const jump = jumpAt('db_bench', 50);
  expect(jump && loadJumpText(jump, 'kg', (_, en) => en, 'en')).toMatch(/both together/);
  expect(jump?.saferKg).toBe(25);
  // No log is needed here: 80 kg is questioned as a pair by itself.
  expect(jumpAt('goblet_squat', 80, [])?.isPair).toBe(true);
  // Not even both weigh that.
  const slip = jumpAt('db_rdl', 180, []);
  expect(slip && loadJumpText(slip, 'kg', (_, en) => en, 'en')).toMatch(/a digit too many/);
  // Halving would still leave 90 kg a hand, so a tenth is proposed instead.
  expect(slip?.saferKg).toBe(18);
  expect([75, 125].map((kg) => jumpAt('db_lateral_raise', kg, [])?.saferKg)).toEqual([7.5, 12.5]);
  const light = testSet(1, 'goblet_squat', { loadKg: 13.6, reps: 8, completion: 'completed' });
  // A tenth of 68 is 6.8 kg, half of the 13.6 kg goblet squat; halving would give 34 kg, far above
  // what the log shows.
  expect(jumpAt('db_bench', 68, [light])?.saferKg).toBe(6.8);
  // In turn: a plausible weight, no bar to compare with, and a bench press that says nothing about
  // a row.
  expect([jumpAt('db_bench', 30), jumpAt('db_bench', 50, []), jumpAt('db_bent_over_row', 50)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

it('asks once whether a load was typed in the other unit', () => {
  const before = '2026-03-05T12:00:00.000Z';
  const inKg = (id: number, kg: number, occurredAtUtc = NOW, exerciseId = 'barbell_bench') =>
    testSet(id, exerciseId, {
      loadKg: kg,
      reps: 8,
      occurredAtUtc,
      sessionId: testId(occurredAtUtc === before ? 98 : 99),
      completion: 'completed',
    });
  const past = [inKg(1, 60, before)];
  const jump = loadJumpOf(inKg(2, 135), past, NOW);
  expect(jump && loadJumpText(jump, 'kg', (_, en) => en, 'en')).toMatch(/in pounds\?/);
  // 135 lb is about 61 kg, close to the 60 kg lifted before, and prefillLoad rounds it to 60.
  expect(prefillLoad(jump?.saferKg ?? null, 'kg', 'barTotal').value).toBe(60);
  const inPounds = loadJumpOf(bench(2, NOW, 60), [bench(1, before, 135)], NOW);
  expect(inPounds && loadJumpText(inPounds, 'lb', (_, en) => en, 'en')).toMatch(/in kilos\?/);
  // A drop is questioned too: 60 kg is about 132 lb, near the earlier 135, and is rounded to 130.
  expect(prefillLoad(inPounds?.saferKg ?? null, 'lb', 'barTotal').value).toBe(130);
  // A light day, and both dumbbells together.
  expect(loadJumpOf(bench(2, NOW, 95), [bench(1, before, 135)], NOW)).toBeUndefined();
  expect(loadJumpOf(inKg(2, 50, NOW, 'db_bench'), [inKg(1, 25, before, 'db_bench')], NOW)).not.toHaveProperty(
    'isOtherUnit',
  );

  const row = inKg(3, 110, NOW, 'barbell_row');
  // A 135 kg bench kept today, after 60 kg before, shows that the unit is meant, so the row is not
  // asked about again. A bench of 60 kg proves nothing of the kind.
  const isMeant = (loadKg: number) => isUnitMeant(row, [inKg(2, loadKg)], () => past, NOW);
  expect([isMeant(135), isMeant(60)]).toEqual([true, false]);
});

it('asks whether reps were mistyped, by those that were planned and those of the last sets', () => {
  const typed = (reps: number, planned: number | null, most?: number) => {
    const log = most ? [testSet(1, 'push_up', { reps: most, completion: 'completed' })] : [];
    return repSlipOf(testSet(2, 'push_up', { reps }), log, planned)?.meantReps;
  };
  // The plan outranks the log: 100 reps become the planned 10, not the 12 done before.
  expect([typed(80, 8), typed(100, 10, 12), typed(120, null, 12)]).toEqual([8, 10, 12]);
  // In turn: ten times a tiny plan is still believable, 3.5 times is no slipped digit, 50 logged
  // reps make 60 plausible, and without plan or log there is nothing to compare with.
  expect([typed(20, 2), typed(35, 10), typed(60, 8, 50), typed(80, null)]).toEqual(Array(4).fill(undefined));
});
