/*
 * Times powerliftingOverview over a log of 25,000 sets, with JSON.stringify of the same log as the
 * yardstick.
 */
import type { SetEvent } from '@velmo/contracts';
import { createDefaultProfile } from '../../profile/profile';
import { testSet } from '../../testing/sample-sets.testing';
import { powerliftingOverview } from './overview';

const NOW = '2026-03-10T12:00:00.000Z';
const EXERCISES = ['barbell_squat', 'barbell_bench', 'barbell_deadlift', 'barbell_row', 'pullup'];

/**
 * One set an hour, oldest first, the last an hour before NOW. The five exercises take turns, so
 * that each gets 5,000 sets.
 */
const log: SetEvent[] = Array.from({ length: 25_000 }, (_, index) =>
  testSet({
    exerciseId: EXERCISES[index % EXERCISES.length] ?? '',
    occurredAtUtc: new Date(Date.parse(NOW) - (25_000 - index) * 3_600_000).toISOString(),
    reps: 5,
    rpe: 8,
    loadKg: 100,
  }),
);
const profile = {
  ...createDefaultProfile(),
  experience: 'advanced',
  powerlifting: { spotter: true, testRequestedAtUtc: '2026-03-09T12:00:00.000Z' },
} as const;

/**
 * The log is built once, outside of what run does.
 */
export default {
  name: 'powerlifting overview over 25,000 sets',
  // A log that is new each time, as after every logged set.
  run: () => powerliftingOverview({ profile, events: [...log], now: NOW }),
  yardstick: () => JSON.stringify(log),
  limit: 1,
};
