/*
 * Pins the numbers of powerlifting attempts and warm-ups: the three planned attempts, the third
 * one corrected after the second, the check of given attempts, and the sets that lead up to a
 * heavy lift. Results are compared as exact kilograms, so a change in rounding shows up here as
 * well.
 */
import { describe, expect, it, test } from 'vitest';
import { planAttempts, thirdAfterSecond, validateAttempts } from './attempts';
import { meetWarmups, testDayRamp } from './heavy-warmups';

describe('planAttempts', () => {
  // Each plan rises strictly in multiples of 2.5 kg, or of 5 kg when the step is 5; a step of 1
  // changes nothing. Where three rising attempts find no room, the result is undefined.
  it.each<[string, number, Parameters<typeof planAttempts>[1], number[] | undefined]>([
    ['the usual plan', 200, {}, [187.5, 197.5, 205]],
    ['the careful plan', 200, { first: true }, [172.5, 185, 195]],
    ['coarse plates', 200, { step: 5 }, [185, 195, 205]],
    ['plates finer than a meet takes', 200, { step: 1 }, [187.5, 197.5, 205]],
    ['a goal below the estimate', 200, { goalKg: 190 }, [172.5, 182.5, 190]],
    ['a goal of 0 is none', 200, { goalKg: 0 }, [187.5, 197.5, 205]],
    ['a light lift', 100, {}, [92.5, 97.5, 102.5]],
    ['a light lift with care', 100, { first: true }, [85, 92.5, 97.5]],
    ['steps that barely fit', 10, {}, [5, 7.5, 10]],
    ['the same with care', 10, { first: true }, [2.5, 5, 7.5]],
    ['steps that do not fit', 10, { step: 5 }, undefined],
    ['hardly a lift', 5, {}, undefined],
    ['no estimate', 0, {}, undefined],
  ])('%s', (_name, e1rmKg, options, expected) => {
    const plan = planAttempts(e1rmKg, options);
    expect(plan && [plan.opener, plan.second, plan.third]).toEqual(expected);
  });
});

// An easier second lift allows more: with 205 kg planned, RPE 7 adds 5 kg, and RPE 10 cuts it to
// 200, one step above the second. In the last row the plan equals the second lift, so the third is
// raised by a step.
test.each([
  [197.5, 205, 7, 210],
  [197.5, 205, 7.5, 207.5],
  [197.5, 205, 8, 207.5],
  [197.5, 205, 8.5, 205],
  [197.5, 205, 9.5, 205],
  [197.5, 205, 10, 200],
  [200, 200, 9, 202.5],
])('after %f kg, with %f kg planned, RPE %f leads to %f kg', (second, plannedThird, secondRpe, third) => {
  expect(thirdAfterSecond({ second, plannedThird, secondRpe })).toBe(third);
});

// Each issue is listed once, even when 101 and 102 both miss the 2.5 kg steps.
test.each([
  [[100, 102.5, 105], []],
  [[100, 105, 105], ['repeat']],
  [
    [100, 97.5, 101],
    ['decreasing', 'not_2_5'],
  ],
  [[101, 102, 102.5], ['not_2_5']],
])('attempts of %j', (attempts, issues) => {
  expect(validateAttempts(attempts)).toEqual(issues);
});

describe('warm-ups', () => {
  const asText = (sets: readonly { readonly loadKg: number; readonly reps: number }[]) =>
    sets.map(({ loadKg, reps }) => `${loadKg}×${reps}`).join(' ');

  it('climbs from the empty bar to just below the opener', () => {
    expect(asText(meetWarmups(205, 187.5))).toBe('20×5 82.5×5 112.5×3 142.5×2 165×1 177.5×1');
    expect(asText(meetWarmups(40, 37.5))).toBe('20×5 22.5×3 27.5×2 32.5×1 35×1');
    expect(asText(meetWarmups(60, 50, { barKg: 15, step: 5 }))).toBe('15×5 25×5 35×3 40×2');
    // The opener is lighter than the 20 kg bar, yet the set with the empty bar remains.
    expect(asText(meetWarmups(20, 15))).toBe('20×5');
  });

  it('leads to the target of a test day', () => {
    expect(asText(testDayRamp(200))).toBe('100×5 120×5 140×3 160×2 182.5×1 192.5×1');
    expect(testDayRamp(200, 0)).toEqual(testDayRamp(200));
  });
});
