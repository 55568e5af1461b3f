/*
 * Checks the arithmetic and the limits of weight goals: how fast, how light, whether reached or
 * drifting away, and who may be urged at all. Goals are built with newWeightGoal and judged
 * against made-up weights, whose dates matter as much as their kilograms. Most cases pass the time
 * in, but the checks of who may aim at a weight read the real clock.
 */
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { toKg } from '../../basics/units/load-units';
import {
  GOAL_WEEKS,
  goalPaceKg,
  isMovingAway,
  isReached,
  isSafeTarget,
  isTooFast,
  newWeightGoal,
  wishedWeight,
} from './weight-goal';
import { recentWeights, weekAverageKg } from './weight-log';

const NOW = '2026-03-08T12:00:00.000Z';

const WOMAN = {
  sex: 'female',
  heightCm: 170,
  birthYear: 1995,
  context: 'none',
  goal: 'maintain',
  targetsMode: 'smart',
} as const;

it('takes just 1 % a week for safe, in kilograms and in pounds, and more for too fast', () => {
  // Rounds as weights are kept. Both ends can be off by 0.005 kg, which the 0.01 kg of leeway in
  // isTooFast makes up for.
  const toCents = (kg: number) => Math.round(kg * 100) / 100;
  for (const unit of ['kg', 'lb'] as const) {
    for (const weeks of GOAL_WEEKS) {
      for (let weight = 70; weight < 300; weight++) {
        const latest = toCents(toKg(weight, unit));
        const least = toCents(toKg(weight - (weight * weeks) / 100, unit));
        expect(isTooFast(latest, least, weeks)).toBe(false);
        // From 70 kg over 4 weeks, 2.8 kg is allowed, or 2.81 with the leeway; a further 0.1 kg
        // makes 2.9 and is too fast.
        expect(isTooFast(latest, least - 0.1, weeks)).toBe(true);
      }
    }
  }
});

it('goes from the latest weight to the target in so many weeks', () => {
  const goal = newWeightGoal(80, 72, 12, NOW);
  expect(goal).toEqual({ startKg: 80, targetKg: 72, startDate: NOW, targetDate: '2026-05-31T12:00:00.000Z' });
  expect(goalPaceKg(goal)).toBeCloseTo(0.667, 3);
});

// Reached takes one weight at or past the target and a latest one within 1 % of it. For 72 kg that
// is 0.72 kg, so 72.5 still holds and 74 doesn't.
it.each([
  ['on the way', 80, 72, [76, 72.1], false],
  ['there', 80, 72, [76, 72], true],
  ['there, on a heavier day', 80, 72, [71.9, 72.5], true],
  ['gone back', 80, 72, [71.9, 74], false],
  ['gaining', 60, 65, [64, 65.2], true],
  ['without a change to make', 72, 72, [72], false],
] as const)('tells whether the weight of a goal is reached: %s', (_name, from, to, kilograms, expected) => {
  const weights = kilograms.map((kg, day) => ({ id: `${day}`, kg, date: `2026-03-1${day}T06:00:00.000Z` }));
  // Already at the target, but before the goal began. If it counted, 'on the way' would pass for
  // reached, as 72.1 is within the swing.
  const earlier = { id: 'earlier', kg: to, date: '2026-01-01T06:00:00.000Z' };
  expect(isReached(newWeightGoal(from, to, 12, NOW), [earlier, ...weights])).toBe(expected);
});

// The swinging weights fall by 0.04 kg a week, against the goal but under the 0.1 kg that counts
// as steady. Two weights give no trend, which is taken for 0.
it.each([
  ['gains, and wants to lose', 60, [62, 62.3, 62.6, 62.9], true],
  ['loses, and wants to gain', 70, [62, 61.8, 61.6, 61.4], true],
  ['gains as wanted', 70, [62, 62.2, 62.4, 62.6], false],
  ['swings from day to day', 70, [62, 62.4, 61.7, 62.1], false],
  ['has only begun', 70, [62, 61], false],
])('knows who moves away from the goal: who %s', (_who, targetKg, weeks, expected) => {
  const goal = newWeightGoal(62, targetKg, 12, daysAfter(0));
  const weights = weeks.map((kg, week) => ({ id: `${week}`, kg, date: daysAfter(7 * week) }));
  expect(isMovingAway(goal, weights, daysAfter(7 * (weeks.length - 1)))).toBe(expected);
});

const daysAfter = (days: number) => new Date(Date.parse(NOW) + days * 86_400_000).toISOString();

// At 170 cm, 54 kg is a BMI of 18.7 and 52 kg one of 18.0, on either side of 18.5. 60 kg would be
// fine, so only the context rules it out.
it.each([
  ['a healthy one', 54, 170, 'none', true],
  ['one that is too low', 52, 170, 'none', false],
  ['any while the height is unknown', 52, null, 'none', true],
  ['none during a pregnancy', 60, 170, 'pregnancy', false],
  ['none while breastfeeding', 60, 170, 'lactation', false],
] as const)('calls a target safe: %s', (_name, kg, heightCm, context, isSafe) => {
  const known = heightCm ? { nutritionBody: { ...WOMAN, heightCm, context } } : {};
  expect(isSafeTarget(kg, known)).toBe(isSafe);
});

it('averages the weights of the last seven days, once there are two', () => {
  // Just seven days ago still counts, 7.01 doesn't, and one dated a day ahead does: 81, 82 and 83
  // kg average 82. The first two entries leave only one within the week, hence null.
  const weights = [7.01, 7, 2, -1].map((days, place) => ({
    id: `${place}`,
    date: new Date(Date.parse(NOW) - days * 86_400_000).toISOString(),
    kg: 80 + place,
  }));
  expect(weekAverageKg(weights, NOW)).toBe(82);
  expect(weekAverageKg(weights.slice(0, 2), NOW)).toBeNull();
  expect(recentWeights([...weights].reverse(), 56, NOW)).toEqual(weights);
});

it('urges nobody under age towards another weight', () => {
  const wishOf = (age: number) => {
    // Taken from the real year, because wishedWeight looks at today's date itself; a fixed birth
    // year would grow out of the case.
    const birthYear = new Date().getUTCFullYear() - age;
    return wishedWeight({
      nutritionBody: {
        sex: 'male',
        heightCm: 170,
        birthYear,
        goal: 'lose',
        targetsMode: 'smart',
        context: 'none',
      },
    } as AppState);
  };
  expect([15, 30].map(wishOf)).toEqual([undefined, 'lose']);
});
