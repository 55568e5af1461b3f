/*
 * Follows a bench press through care of the shoulder and checks the pair of reps in reserve and
 * fewest reps on chosen days. The stage and the days since it began decide each pair. The care
 * modes build on one another: `strong`, `left` and `knees` start from `settled`, `hips` from
 * `knees` and `again` from `hips`.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { careSwitchedOff, continuedCareMode, newCareMode, withCareStage } from './care-mode';
import { fewestRepsInCare, rirInCare } from './effort-in-care';

test('a shoulder that has become strong gets its reserve back first, and fewer reps some weeks later', () => {
  const press = exerciseById('barbell_bench') ?? expect.fail();
  const choices = { plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 20 } as const;
  const care = newCareMode({ ...choices, areas: ['shoulder'], now: '2026-03-01T10:00:00.000Z' });
  const settled = withCareStage(care, 'shoulder', 2, '2026-03-15T10:00:00.000Z');
  const strong = withCareStage(settled, 'shoulder', 3, '2026-04-01T10:00:00.000Z');
  const effortOn = (now: string, careMode = strong) =>
    [rirInCare, fewestRepsInCare].map((of) => of(press, { profile: { careMode }, now }));
  expect(effortOn('2026-03-31T10:00:00.000Z', settled)).toEqual([3, 8]);
  expect(effortOn('2026-04-02T10:00:00.000Z')).toEqual([2, 8]);
  // Day 19 of the last stage, still short of the 21 that full effort takes; 23 April is day 22.
  expect(effortOn('2026-04-20T10:00:00.000Z')).toEqual([2, 8]);
  expect(effortOn('2026-04-23T10:00:00.000Z')).toEqual([0, 0]);
  // Whoever switches care off has as long.
  const left = careSwitchedOff(settled, '2026-03-20T10:00:00.000Z');
  expect(effortOn('2026-03-21T10:00:00.000Z', left)).toEqual([2, 8]);
  expect(effortOn('2026-04-11T10:00:00.000Z', left)).toEqual([0, 0]);
  // So does who goes on with care for the knees alone, also when that changes again, until the shoulder is sore anew.
  const areasOn = (existing: typeof care, areas: typeof care.areas, now: string) =>
    continuedCareMode({
      existing,
      renewed: newCareMode({ ...choices, areas, now }),
      askedGeneralSigns: true,
    });
  // The press is arm work and knees bear leg work, so only the shoulder left behind counts here.
  const knees = areasOn(settled, ['knee'], '2026-03-20T10:00:00.000Z');
  const hips = areasOn(knees, ['hip'], '2026-03-25T10:00:00.000Z');
  for (const others of [knees, hips]) {
    expect(effortOn('2026-03-26T10:00:00.000Z', others)).toEqual([2, 8]);
    // Day 22 since the shoulder was left, but day 17 since the change to hips: the second change
    // must not restart the count.
    expect(effortOn('2026-04-11T10:00:00.000Z', others)).toEqual([0, 0]);
  }
  const again = areasOn(hips, ['shoulder'], '2026-04-12T10:00:00.000Z');
  expect(effortOn('2026-04-12T11:00:00.000Z', again)).toEqual([4, 12]);
});
