/*
 * Plays some weeks of a five-day split in which workouts are missed at a fixed interval, and
 * compares the muscle of each day, a line a week, with the order that missed days should leave
 * behind.
 */
import { OFF_TRAINING_MIX } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { trainedDays } from '../people/athlete.testing';
import { person } from '../people/people.testing';
import { ATHLETE } from '../people/sessions.testing';

/** Each week's workouts of who trains a muscle or two a day on five days; those that they miss in brackets. */
function weeksOf(skipsEach: number, weeks: number): string[] {
  const profile = { goal: 'hypertrophy', experience: 'intermediate', split: 'bro' } as const;
  const week = { daysPerWeek: 5, scheduledWeekdays: [0, 1, 2, 4, 5], trainingMix: OFF_TRAINING_MIX };
  const body = person({ profile: { ...profile, ...week, durationMinutes: 60 } });
  const days = trainedDays(body, { ...ATHLETE, skipsEach }, weeks);
  return Array.from({ length: weeks }, (_, week) =>
    days
      .flatMap((day) => (day.week === week && day.workout ? [{ ...day, plan: day.workout.plan }] : []))
      .map(({ plan, sets }) => (sets.length > 0 ? plan.focus : `(${plan.focus})`))
      .join(' '),
  );
}

it('makes up for a missed day within the week, and begins the next one on its usual days', () => {
  // The eighth workout, legs in week two, is missed: legs come again the next day, and arms,
  // trained last, give up their place.
  expect(weeksOf(8, 3)).toEqual([
    'chest back legs shoulders arms',
    'chest back (legs) legs shoulders',
    'chest back legs shoulders arms',
  ]);
});

it('leaves no part without a day for long with who misses the last one each week', () => {
  // Arms open week four, 14 days after they opened week two, which is past the limit of 12.
  expect(weeksOf(5, 4)).toEqual([
    'chest back legs shoulders (arms)',
    'arms chest back legs (shoulders)',
    'chest back legs shoulders (arms)',
    'arms chest back legs (shoulders)',
  ]);
});
