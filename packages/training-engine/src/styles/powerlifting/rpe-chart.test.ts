/*
 * Pins the rep-and-effort chart and the two conversions built on it, load from max and max from a
 * set, together with the rounding of loads to bar steps. Chart shares are compared to nine
 * decimals, so a changed chart entry or interpolation shows up here.
 */
import { describe, expect, it } from 'vitest';
import { estimateOneRepMax } from '../../load/one-rep-max';
import { roundDownKg, roundNearestKg } from './bar-steps';
import { loadForRpe, powerliftingE1rm, rpePercent } from './rpe-chart';

describe('rpePercent', () => {
  // One rep at RPE 9.25 is 0.75 of a step from a maximal single, position 1.5, so it lands midway
  // between 97.8 and 95.5. Zero reps count as one, and RPE 4 as 5.
  it.each([
    [1, 10, 1],
    [3, 8, 0.863],
    [5, 8, 0.811],
    [1, 9.25, 0.9665],
    [12, 7, 0.599],
    [20, 10, 0.599],
    [0, 10, 1],
    [2, 4, rpePercent(2, 5)],
  ])('%i reps at RPE %f', (reps, rpe, share) => {
    expect(rpePercent(reps, rpe)).toBeCloseTo(share, 9);
  });

  it('turns a max into a load', () => {
    expect(loadForRpe(200, 3, 8)).toBeCloseTo(172.6, 9);
  });
});

describe('powerliftingE1rm', () => {
  // Three unrated reps read as RPE 10 sit at position 4, hence 0.922. Fifteen reps are cut to 12
  // before estimating.
  it.each<[string, number, number, number | undefined, number]>([
    ['a rated set', 100, 3, 8, 100 / 0.863],
    ['a short set without a rating, read as all-out', 100, 3, undefined, 100 / 0.922],
    ['a longer one without a rating', 100, 8, undefined, estimateOneRepMax(100, 8)],
    ['a long rated set', 100, 15, 9, estimateOneRepMax(100, 12, 1)],
    ['an empty bar', 0, 5, 8, 0],
    ['no reps', 100, 0, 8, 0],
  ])('%s', (_name, loadKg, reps, rpe, expected) => {
    expect(powerliftingE1rm(loadKg, reps, rpe)).toBeCloseTo(expected, 9);
  });
});

it('rounds to the step of the bar', () => {
  expect([roundDownKg(102.5), roundDownKg(104.9), roundDownKg(104.9, 1)]).toEqual([102.5, 102.5, 104]);
  expect([roundNearestKg(101.25), roundNearestKg(-3), roundNearestKg(101.25, 0)]).toEqual([102.5, 0, 102.5]);
  // In floating point 0.3 / 0.1 falls just under 3, so a plain floor would give 0.2.
  expect(roundDownKg(0.3, 0.1)).toBe(0.3);
});
