/*
 * Checks assessLoadJump against a fixed present, with made-up histories of sets. The helper check
 * looks up the exercise and passes the history on, so that each case names just the load, the
 * repetitions and what was done before. The cases pin the borders between the levels, then what is
 * said without any history, and last the loads that are weighed together with the body.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { benchSet, daysAfter, testSet } from '../../testing/sample-sets.testing';
import { assessLoadJump } from './load-jump';

const NOW = '2026-03-08T12:00:00.000Z';

function check(exerciseId: string, proposedKg: number, reps: number, events: readonly SetEvent[]) {
  const exercise = exerciseById(exerciseId);
  if (!exercise) throw new Error(`No exercise ${exerciseId}`);
  return assessLoadJump({ exercise, proposedKg, reps, events, now: NOW });
}
const lifted = (daysAgo: number, loadKg: number) => benchSet(NOW, daysAgo, { reps: 5, loadKg });

describe('a load on the bar', () => {
  // 85 kg is within two steps of 2.5 kg and passes. 90 kg asks for 9% more strength, above the 7%
  // for caution, and 100 kg for 22%, above the 15% for a warning.
  it.each([
    [85, 'ok', 3, 85],
    [90, 'caution', 9, 85],
    [100, 'warn', 22, 85],
    [105, 'warn', 28, 85],
  ])('of %d kg after 80 kg is %s', (proposedKg, level, strengthJumpPercent, saferKg) => {
    expect(check('barbell_bench', proposedKg, 5, [lifted(3, 80)])).toMatchObject({
      level,
      strengthJumpPercent,
      saferKg,
      lastTopKg: 80,
    });
  });

  // Exactly 28 days already count as a break. Strength is then taken at 95%, which turns the 9%
  // into 15%.
  it('is judged more strictly after a break', () => {
    const jump = (daysAgo: number) =>
      check('barbell_bench', 90, 5, [lifted(daysAgo, 80)]).strengthJumpPercent;
    expect([jump(27.9), jump(28)]).toEqual([9, 15]);
  });

  // Beyond 60 days the last session alone counts, so 80 kg is measured against 60 kg. Within them
  // the older 100 kg still speaks for the strength.
  it('is compared with the last session when the last two months have none', () => {
    const events = [lifted(80, 100), lifted(70, 60)];
    expect(check('barbell_bench', 80, 5, events)).toMatchObject({ level: 'warn', lastTopKg: 60 });
    expect(check('barbell_bench', 80, 5, [lifted(50, 100), lifted(40, 60)]).level).toBe('ok');
  });

  // 47.5 kg is almost 19% above the last 40 kg, but twelve repetitions with 45 kg show that the
  // strength is there.
  it('needs no advice on a heavy day after a light one', () => {
    const events = [
      benchSet(NOW, 7, { reps: 12, loadKg: 45, rir: null }),
      benchSet(NOW, 3, { reps: 10, loadKg: 40, rir: null }),
    ];
    expect(check('barbell_bench', 47.5, 10, events).level).toBe('ok');
  });

  // The 95 kg went five times, so five are fine again. Twelve go beyond that, and 97.5 kg was
  // never lifted.
  it('is no big step where it has been lifted before, however long ago', () => {
    const events = [lifted(130, 95), ...[110, 90, 70, 50, 30, 10].map((daysAgo) => lifted(daysAgo, 80))];
    const level = (kg: number, reps: number) => check('barbell_bench', kg, reps, events).level;
    expect([level(95, 5), level(95, 12), level(97.5, 5)]).toEqual(['ok', 'warn', 'warn']);
  });

  // With the same repetitions and the same assumed reserve, strength rises as the load does: 10 of
  // 160 kg is 6.25%, below the 7% for caution, and 15 kg is 9.4%.
  it('may rise by a sixteenth where nobody tells what was left', () => {
    const done = benchSet(NOW, 3, { reps: 10, loadKg: 160, rir: null });
    expect(check('barbell_bench', 170, 10, [done]).level).toBe('ok');
    expect(check('barbell_bench', 175, 10, [done]).level).toBe('caution');
  });

  // If the 800 kg counted, it would be the last top load, and 105 kg would pass unnoticed.
  it('is still checked after a load with a digit too many', () => {
    const slip = [lifted(6, 80), lifted(3, 80), lifted(3, 800)];
    expect(check('barbell_bench', 105, 5, slip)).toMatchObject({ level: 'warn', lastTopKg: 80 });
  });

  it('tells what to do in the words of its numbers', () => {
    expect(check('barbell_bench', 100, 12, [lifted(3, 80)]).message?.ar).toContain('في ١٢ عدّة.');
    expect(check('barbell_bench', 100, 5, [lifted(3, 80)]).reasons).toEqual([
      { code: 'LOAD_JUMP_WARNING', args: { percent: 22, saferKg: 85 } },
    ]);
  });
});

// 60% of 60 kg is 36 kg, rounded down to 35, and the repetitions are held between 3 and 8. For 2
// kg no whole step is lighter, so no set is suggested.
it.each([
  ['barbell_bench', 60, 10, { loadKg: 35, reps: 8 }],
  ['barbell_bench', 60, 3, { loadKg: 35, reps: 3 }],
  ['db_curl', 2, 10, null],
])('asks for a light set of %s before the first %d kg', (exerciseId, proposedKg, reps, calibration) => {
  expect(check(exerciseId, proposedKg, reps, [])).toMatchObject({ level: 'firstTime', calibration });
});

// The first three fail because of the exercise, the bench because of the number. NaN is caught
// since the check asks for a load above zero, which NaN never is.
it.each([
  ['plank', 20, 5],
  ['assisted_pullup', 20, 5],
  ['pushup', 20, 5],
  ['barbell_bench', 0, 5],
  ['barbell_bench', Number.NaN, 5],
])('has nothing to say on %s with %d kg', (exerciseId, proposedKg, reps) => {
  expect(check(exerciseId, proposedKg, reps, []).level).toBe('notApplicable');
});

describe('a belt', () => {
  const pullUp = (addedKg: number, bodyweightKg: number | null) => {
    const set = testSet({
      exerciseId: 'weighted_pullup',
      occurredAtUtc: daysAfter(NOW, -3),
      reps: 5,
      rir: 1,
    });
    return { ...set, load: { ...set.load, value: addedKg, bodyweightKg } };
  };

  // 92.5 kg after 85 kg is 9% more. The safer load is 85 kg and 5% without the body, 9.25 kg,
  // rounded down to 7.5.
  it('is weighed together with the body', () => {
    expect(check('weighted_pullup', 12.5, 5, [pullUp(5, 80)])).toMatchObject({
      level: 'caution',
      strengthJumpPercent: 9,
      saferKg: 7.5,
    });
    expect(check('weighted_pullup', 30, 5, [pullUp(5, 80)])).toMatchObject({ level: 'warn', saferKg: 7.5 });
    expect(check('weighted_pullup', 20, 5, [pullUp(0, 80)])).toMatchObject({ level: 'warn', lastTopKg: 0 });
  });

  // The unweighed set yields nothing to compare with, yet its logged load shows that the exercise
  // isn't new.
  it('can’t be compared, nor called new, without a bodyweight', () => {
    expect(check('weighted_pullup', 12.5, 5, [pullUp(5, null)]).level).toBe('notApplicable');
    expect(check('weighted_pullup', 12.5, 5, []).level).toBe('firstTime');
  });
});
