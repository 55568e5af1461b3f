/*
 * Checks the bodyweight-adjusted scores against fixed reference figures, then their edges: the
 * bench-only formula, bodyweights outside a formula's range and empty input. The last table covers
 * the choice of weight class. Expected scores are literals, so a mistyped coefficient can't also
 * shift the expectation.
 */
import { describe, expect, it, test } from 'vitest';
import { powerliftingScores, type ScoreSex, wilksScore } from './strength-scores';
import { ipfWeightClass } from './weight-class';

describe('scores', () => {
  // Worked out apart from this code, from the formulas as their authors published them.
  it.each<[ScoreSex, number, number, number, number, number, number]>([
    ['male', 59, 500, 427.93, 82.74, 433.09, 504.81],
    ['male', 83, 700, 472.56, 96.9, 467.25, 561.15],
    ['male', 90, 600, 387.96, 79.77, 383.04, 460.2],
    ['male', 105, 800, 482.48, 98.77, 478.04, 571.67],
    ['male', 140, 1000, 548.02, 109.01, 558.81, 654.56],
    ['female', 47, 300, 393.17, 83.16, 403.47, 476.96],
    ['female', 60, 350, 387.99, 79.11, 390.21, 461.66],
    ['female', 63, 400, 430.21, 87.51, 429.58, 511.45],
    ['female', 84, 500, 460.08, 94.42, 445.87, 555.28],
    ['female', 110, 550, 453.37, 95.86, 447.19, 565.74],
  ])(
    'a %s lifter of %f kg with a total of %f kg',
    (sex, bodyweightKg, totalKg, dots, ipfGl, wilks, wilks2020) => {
      // Exact equality works because the scores are already rounded to two decimals.
      expect(powerliftingScores(totalKg, bodyweightKg, sex)).toEqual({
        totalKg,
        dots,
        ipfGl,
        wilks,
        wilks2020,
      });
    },
  );

  // Lines of the printed tables that meets used: the score of a total of 1 kg.
  it.each<[ScoreSex, number, number]>([
    ['male', 60, 0.8529],
    ['male', 82.5, 0.6699],
    ['male', 100, 0.6086],
    ['female', 60, 1.1149],
    ['female', 75, 0.9506],
    ['female', 90, 0.8641],
  ])('the Wilks table for a %s lifter of %f kg', (sex, bodyweightKg, coefficient) => {
    // Calls the unrounded score, since two decimals would hide the digits that the table gives.
    expect(wilksScore(1, bodyweightKg, sex)).toBeCloseTo(coefficient, 4);
  });

  it('scores the bench press alone by its own IPF formula', () => {
    // The bench flag switches the IPF formula alone; DOTS uses the same coefficients for a single
    // lift as for a total.
    expect(powerliftingScores(150, 90, 'male', true)).toMatchObject({ ipfGl: 72.33, dots: 96.99 });
    expect(powerliftingScores(100, 63, 'female', true)).toMatchObject({ ipfGl: 83.45, dots: 107.55 });
  });

  it('holds bodyweights within what each formula was made for', () => {
    const light = powerliftingScores(200, 30, 'female');
    const lightest = powerliftingScores(200, 40, 'female');
    // At 30 kg the IPF score is 0, while DOTS and Wilks 2020 are worked out as if at 40 kg.
    expect(light).toMatchObject({ ipfGl: 0, dots: lightest.dots, wilks2020: lightest.wilks2020 });
    // The women's older Wilks range starts at 26.51 kg, so 30 kg is used as it is and scores
    // higher than 40 kg.
    expect(light.wilks).toBeGreaterThan(lightest.wilks);
    expect(powerliftingScores(900, 250, 'male').dots).toBe(powerliftingScores(900, 210, 'male').dots);
  });

  it.each([
    [0, 90],
    [500, 0],
  ])('gives no points for %f kg at %f kg', (totalKg, bodyweightKg) => {
    // Missing total or bodyweight gives zeros rather than NaN or a score at the clamped weight;
    // the total itself is passed through.
    expect(powerliftingScores(totalKg, bodyweightKg, 'male')).toEqual({
      totalKg,
      dots: 0,
      ipfGl: 0,
      wilks: 0,
      wilks2020: 0,
    });
  });
});

// A class includes its own limit: 59 kg stays in 59, 59.1 kg moves to 66. Above the last limit,
// that limit is kept and `plus` is set. An unspecified sex or a zero bodyweight has no class.
test.each([
  [59, 'male', { limitKg: 59, plus: false }],
  [59.1, 'male', { limitKg: 66, plus: false }],
  [120.5, 'male', { limitKg: 120, plus: true }],
  [84.01, 'female', { limitKg: 84, plus: true }],
  [70, 'unspecified', undefined],
  [0, 'male', undefined],
] as const)('the weight class of %f kg, %s', (bodyweightKg, sex, expected) => {
  expect(ipfWeightClass(bodyweightKg, sex)).toEqual(expected);
});
