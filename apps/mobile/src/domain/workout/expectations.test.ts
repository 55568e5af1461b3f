/*
 * Lets a row of random lifters train for some weeks and fails when the plans they got surprise
 * them too often. Chances and surprises are pooled over all lifters before they are compared with
 * the allowed share.
 */
import { expect, it } from 'vitest';
import { EXPECTATIONS, type Expectation, judged } from './expectations.testing';
import { livedWeeks, randomLifter } from './lifters.testing';

const FIRST_SEED = 1016;
const LIFTERS = 8;
const WEEKS = 8;
/** The share of sets or workouts that may surprise: loads lie apart, and days differ. */
const MOST_SURPRISES: Readonly<Partial<Record<Expectation, number>>> = {
  easierAfterEasy: 0.01,
  harderAfterHard: 0.015,
  strays: 0.005,
  lessNextTime: 0.015,
  lessAfterOneBadDay: 0.01,
  missedAgain: 0.04,
  leap: 0.01,
  lighterUnmissed: 0.02,
  hurtAgain: 0,
  unannounced: 0.01,
};

it('surprises no lifter: the next set and the next workout follow from what was done', () => {
  const lives = Array.from({ length: LIFTERS }, (_, place) => {
    const lifter = randomLifter(FIRST_SEED + place);
    return judged(livedWeeks(lifter, WEEKS), lifter.athlete.bodyKg);
  });
  for (const [expectation, most] of Object.entries(MOST_SURPRISES) as [Expectation, number][]) {
    const chances = lives.reduce((sum, { chances: each }) => sum + each[expectation], 0);
    const surprises = lives
      .flatMap((life) => life.surprises)
      .filter((each) => each.expectation === expectation);
    const told = `${EXPECTATIONS[expectation]}\n${surprises.map(({ kind, text }) => `${text} [${kind}]`).join('\n')}`;
    // The soft check lets the remaining expectations report too. The limit is rounded: a share of
    // 0.01 allows one surprise in 140 chances, but none in 40.
    expect.soft(surprises.length, told).toBeLessThanOrEqual(Math.round(most * chances));
  }
});
