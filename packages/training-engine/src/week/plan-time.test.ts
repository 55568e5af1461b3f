/*
 * Checks how the time of a plan splits into lifting and extras, and how hard a cardio block should
 * be. Blocks are cast from a few fields, and the effort cases pass a fixed date, so that ages
 * don't drift with the calendar.
 */
import { expect, it } from 'vitest';
import type { PlanBlock } from '../basics/session';
import { cardioEffortTarget, planTime } from './plan-time';

const NOW = '2026-03-08T12:00:00.000Z';
const block = (fields: Partial<PlanBlock>) =>
  ({ exerciseId: 'barbell_bench', reasons: [], ...fields }) as PlanBlock;
const warmup = block({ role: 'warmup', estimatedSeconds: 300 });
const finisher = block({ role: 'finisher', intensity: 'intervals', estimatedSeconds: 600 });
const wod = block({ role: 'functional', estimatedSeconds: 900, reasons: [{ code: 'CROSSFIT_WOD' }] });

it('tells the extras from the lifting', () => {
  expect(planTime({ focus: 'push', blocks: [warmup, finisher], estimatedSeconds: 3600 })).toMatchObject({
    kind: 'lifting',
    liftingSeconds: 2700,
    extraSeconds: 900,
    parts: [
      { role: 'warmup', seconds: 300 },
      { role: 'finisher', seconds: 600, intensity: 'intervals' },
    ],
  });
  // The extras come to 900 seconds, more than the plan has. They are cut to its 600, which keeps
  // the lifting at 0 instead of below it.
  expect(planTime({ focus: 'push', blocks: [warmup, finisher], estimatedSeconds: 600 })).toMatchObject({
    liftingSeconds: 0,
    extraSeconds: 600,
  });
  expect(planTime({ focus: 'chair', blocks: [warmup], estimatedSeconds: 600 })).toMatchObject({
    kind: 'session',
    parts: [],
  });
  // Here the warm-up belongs to the main work, so it isn't listed as a part.
  expect(planTime({ focus: 'wod', blocks: [warmup, wod], estimatedSeconds: 1200 })).toMatchObject({
    main: 'wod',
    parts: [],
    wodSeconds: 900,
  });
});

// Born in 1986 means 40 in 2026: 208 - 0.7 * 40 = 180, of which 60 to 70 percent is 108 to 126.
// The years 2014 and 1925 give 12 and 101, outside the range of 13 to 100, so there is no heart
// rate.
it.each<[Partial<PlanBlock>, number | undefined, object]>([
  [{ role: 'finisher' }, 1986, { kind: 'zone2', rpe: [4, 5], heartRate: [108, 126] }],
  [{}, 1986, { kind: 'easy', rpe: [3, 4], heartRate: [90, 108] }],
  [{ intensity: 'intervals' }, 1986, { rpe: [7, 8], talk: 'fewWords', heartRate: [144, 162] }],
  [{ intensity: 'intervals' }, 1961, { rpe: [7, 7], talkTestFirst: true, heartRate: [130, 138] }],
  [{ intensity: 'intervals' }, 2014, { rpe: [7, 8], heartRate: null }],
  [{}, 1925, { talk: 'sentences', heartRate: null }],
  [{}, undefined, { talk: 'sentences', heartRate: null }],
])('asks of %j, for somebody born in %s, %j', (fields, birthYear, target) => {
  const person = { experience: 'advanced' as const, ...(birthYear && { birthYear }) };
  expect(cardioEffortTarget(block(fields), person, NOW)).toMatchObject(target);
});
