/*
 * Sets up a timing of the muscle adaptation over a long made-up log, next to turning the same log
 * into JSON as a yardstick. The log and the question are built once, outside the timed functions.
 */
import { EXERCISES } from '@velmo/exercise-catalog';
import { createDefaultProfile } from '../../profile/profile';
import { testSet } from '../../testing/sample-sets.testing';
import { deriveMuscleAdaptation } from './muscle-adaptation';

const START_MS = Date.parse('2021-01-01T10:00:00.000Z');
const MS_PER_DAY = 86_400_000;

/** Fifteen sets a day of five exercises that take turns. */
const events = Array.from({ length: 25_000 }, (_, index) => {
  const day = Math.floor(index / 15);
  const exerciseId = EXERCISES[(day * 5 + (index % 5)) % 200]?.id ?? 'barbell_bench';
  // The index adds a millisecond per set, so no two share a time and the log stays in order.
  const occurredAtUtc = new Date(START_MS + day * MS_PER_DAY + index).toISOString();
  return testSet({ exerciseId, occurredAtUtc, loadKg: 50, reps: 8, rir: 2 });
});
const question = {
  profile: createDefaultProfile(),
  events,
  now: new Date(START_MS + 1667 * MS_PER_DAY).toISOString(),
};

export default {
  name: 'muscle adaptation over 25,000 sets',
  run: () => deriveMuscleAdaptation(question),
  yardstick: () => JSON.stringify(events),
  limit: 0.9,
};
