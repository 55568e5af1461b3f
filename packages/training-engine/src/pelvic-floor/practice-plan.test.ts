/*
 * Checks the timed script of a set, its length and order, and where a clock stands in it.
 */
import { expect, test } from 'vitest';
import { pelvicFloorPlan, pelvicPhase } from './practice-plan';

// Level 2 takes 20 + 60 + 24 + 20 = 124 seconds in 4 + 12 + 16 + 4 = 36 steps, as it has no knack.
test.each([
  [0.4, 1, 105, 28],
  [Number.NaN, 1, 105, 28],
  [2, 2, 124, 36],
  [2.5, 3, 206, 53],
  [4, 4, 254, 53],
  [7, 5, 310, 63],
])('level %d is trained as level %i, for %i seconds in %i steps', (asked, level, seconds, steps) => {
  const plan = pelvicFloorPlan(asked);
  expect([plan.level.level, plan.totalSeconds, plan.steps.length]).toEqual([level, seconds, steps]);
});

test('a set runs from breathing through holds, quick squeezes and the knack back to breathing', () => {
  const plan = pelvicFloorPlan(3);
  // The first repetition stands for its whole run, so 53 steps shrink to 11 rows.
  const runs = plan.steps.filter(({ rep }) => rep === 1).map(({ drill, kind, reps }) => [drill, kind, reps]);
  expect(runs).toEqual([
    ['pf_relax_breathing', 'inhale', 2],
    ['pf_relax_breathing', 'exhale', 2],
    ['pf_long_hold', 'hold', 8],
    ['pf_long_hold', 'release', 8],
    ['pf_quick_flicks', 'quick', 10],
    ['pf_quick_flicks', 'release', 10],
    ['pf_knack', 'squeeze', 3],
    ['pf_knack', 'cough', 3],
    ['pf_knack', 'release', 3],
    ['pf_relax_breathing', 'inhale', 2],
    ['pf_relax_breathing', 'exhale', 2],
  ]);
  expect(plan.drills).toEqual(['pf_relax_breathing', 'pf_long_hold', 'pf_quick_flicks', 'pf_knack']);
  expect(pelvicFloorPlan(3, 'relax')).toMatchObject({ totalSeconds: 100, drills: ['pf_relax_breathing'] });
});

// A time on the border belongs to the next step: at 4,000 ms the exhale has begun. An infinite
// clock stands at the start instead of finishing the set.
test.each([
  [-50, 0, 'inhale', 4],
  [Number.POSITIVE_INFINITY, 0, 'inhale', 4],
  [3_500, 0, 'inhale', 1],
  [4_000, 1, 'exhale', 6],
  [104_999, 27, 'exhale', 1],
  [105_000, 28, undefined, 0],
])('after %d ms the clock stands at step %i', (elapsedMs, index, kind, remainingSeconds) => {
  const phase = pelvicPhase(pelvicFloorPlan(1), elapsedMs);
  expect(phase).toMatchObject({ complete: index === 28, index, remainingSeconds });
  expect(phase.step?.kind).toBe(kind);
});
