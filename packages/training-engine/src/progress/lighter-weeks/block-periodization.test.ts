/*
 * Checks the cycle of blocks that a goal, experience and age lead to, and where a lifter stands in
 * it at one fixed moment. Profiles come from `lifter`, and `statusOf` turns a number of days into
 * a start before that moment. Falling and stalled lifts are given as plain counts, so no log of
 * sets is needed.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { daysAfter } from '../../testing/sample-sets.testing';
import { blockPeriodization } from './block-periodization';
import { personalizedBlocks } from './lifting-blocks';

const NOW = '2026-03-08T12:00:00.000Z';
/**
 * The birth year is reckoned from 2026, the year of `NOW`, so an age of 60 gives 1966.
 */
const lifter = (
  goal: TrainingProfile['goal'],
  experience: TrainingProfile['experience'] = 'intermediate',
  age = 35,
): TrainingProfile => ({ ...createDefaultProfile(), goal, experience, birthYear: 2026 - age });
/**
 * A negative number of days puts the start in the future.
 */
const statusOf = (profile: TrainingProfile, daysAgo: number, counts = {}) =>
  blockPeriodization({ profile, now: NOW, startedAtUtc: daysAfter(NOW, -daysAgo), ...counts });

it.each([
  [lifter('hypertrophy'), 'accumulation 5, intensification 3, deload 1'],
  [lifter('hypertrophy', 'advanced'), 'accumulation 4, intensification 3, deload 1'],
  [lifter('hypertrophy', 'advanced', 60), 'accumulation 3, deload 1, intensification 3, deload 1'],
  [lifter('strength'), 'accumulation 4, strength 3, realization 2, deload 1'],
  [lifter('strength', 'intermediate', 60), 'accumulation 3, deload 1, strength 3, deload 1'],
  [lifter('general', 'advanced'), 'accumulation 3, strength 3, deload 1'],
  [lifter('general', 'intermediate', 60), 'accumulation 3, strength 3, deload 1'],
  [lifter('strength', 'beginner'), 'foundation 6, deload 1'],
  [lifter('strength', 'beginner', 65), 'foundation 3, deload 1'],
  [lifter('endurance', 'beginner'), ''],
])('gives each lifter a cycle of their own (%#)', (profile, cycle) => {
  // The weeks are part of the text, so a block that changes its length fails just as a changed
  // order does.
  const blocks = personalizedBlocks(profile, NOW).map(({ kind, weeks }) => `${kind} ${weeks}`);
  expect(blocks.join(', ')).toBe(cycle);
});

describe('the position in the cycle', () => {
  it.each([
    [-3, { index: 0, week: 0, cycleWeek: 0 }, 6, 'فاضل ٥ أسابيع.', '5 weeks left.'],
    [34.9, { index: 0, week: 4, cycleWeek: 4 }, 6, 'فاضل أسبوع واحد.', '1 week left.'],
    [42, { index: 1, week: 1, cycleWeek: 6 }, 4, 'فاضل أسبوعين.', '2 weeks left.'],
    [63, { index: 0, week: 0, cycleWeek: 0 }, 6, 'فاضل ٥ أسابيع.', '5 weeks left.'],
  ])('follows from a start %d days ago', (daysAgo, current, mesocycleWeeks, ar, en) => {
    // This cycle lasts 5 + 3 + 1 = 9 weeks. After 42 days six have passed: five fill the first
    // block, which leaves week 1 of the second. After 63 days the cycle begins again.
    const status = statusOf(lifter('hypertrophy'), daysAgo);
    expect(status).toMatchObject({ active: true, current, adjustment: 'none', formula: { mesocycleWeeks } });
    expect([status.message.ar, status.message.en]).toEqual([
      expect.stringContaining(ar),
      expect.stringContaining(en),
    ]);
  });

  it('is the beginning when nobody knows the start', () => {
    const ask = { profile: lifter('hypertrophy'), now: NOW };
    const atStart = { index: 0, week: 0, cycleWeek: 0 };
    expect(blockPeriodization(ask).current).toEqual(atStart);
    // A start that can't be read as a date counts like a missing one.
    expect(blockPeriodization({ ...ask, startedAtUtc: 'some day' }).current).toEqual(atStart);
  });

  it.each([
    ['strength', 0, { fallingLifts: 2, stalledLifts: 2 }, 'deloadForFatigue', 3],
    ['strength', 0, { fallingLifts: 1 }, 'none', 0],
    ['strength', 63, { fallingLifts: 2 }, 'none', 3],
    ['strength', 28, { stalledLifts: 2 }, 'none', 1],
    ['strength', 35, { stalledLifts: 2 }, 'advancedForStall', 2],
    ['strength', 63, { stalledLifts: 2 }, 'none', 3],
  ] as const)('changes in a %s cycle of %d days with %j', (goal, daysAgo, counts, adjustment, index) => {
    // The strength blocks last 4, 3, 2 and 1 weeks. Day 28 is the first week of the second block,
    // too early to move on; day 35 is its second week, so two stalled lifts bring the third. Day
    // 63 is already the lighter week, which neither count changes.
    const status = statusOf(lifter(goal), daysAgo, counts);
    expect([status.adjustment, status.current?.index]).toEqual([adjustment, index]);
  });

  it('takes the formula of the block that it moved to', () => {
    expect(statusOf(lifter('hypertrophy'), 0, { fallingLifts: 2 }).formula).toEqual({
      weeklyVolumeMultiplier: 0.5,
      targetRir: 4,
      periodization: 'none',
    });
    expect(statusOf(lifter('strength'), 35, { stalledLifts: 2 }).message.en).toContain(
      'to the peak block early',
    );
    // With lighter weeks in between, the cycle is 3, 1, 3 and 1 weeks. Day 35 falls in the second
    // week of the strength block, and the next block is a lighter one.
    const older = statusOf(lifter('strength', 'intermediate', 60), 35, { stalledLifts: 2 });
    expect(older.blocks[older.current?.index ?? 0]?.kind).toBe('deload');
  });

  it('is none for other goals', () => {
    // Even falling lifts change nothing where there are no blocks.
    expect(statusOf(lifter('endurance'), 0, { fallingLifts: 2 })).toMatchObject({
      active: false,
      blocks: [],
      current: null,
      formula: {},
      adjustment: 'none',
    });
  });
});
