/*
 * Times deriveTrainingNotices on a log of 25,000 sets, its sessions and 6,000 meals, once after
 * one more set and once after one more meal. The log is built when the module loads, so the timed
 * runs hold only the derivation. Each case comes with a yardstick, parsing the same log from JSON,
 * and with a limit.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { longLog } from '@velmo/training-engine/testing/long-log';
import { sampleMeal, sampleSession, sampleSet } from '../../../state/samples';
import { lifeOf } from './lives.testing';
import { deriveTrainingNotices } from './training-notices';

/** Five years of workouts up to last night, and 6,000 meals. */
const { events, now } = longLog(25_000);
const text = JSON.stringify(events);
const life = lifeOf([]);
const sets = events.map((set) => ({ ...set, userId: life.id }));
/**
 * A later entry replaces an earlier one with the same key, so each session keeps the time of its
 * last set.
 */
const ends = new Map(sets.map(({ sessionId, occurredAtUtc }) => [sessionId, occurredAtUtc]));
const sessions = [...ends].map(([id, finishedAt], place) =>
  sampleSession(place, { id, startedAt: finishedAt, finishedAt }),
);
const meals = Array.from({ length: 6000 }, (_, index) => {
  const occurredAt = new Date(Date.parse(now) - (index / 3) * MS_PER_DAY).toISOString();
  return { ...sampleMeal(index), occurredAt, localDay: occurredAt.slice(0, 10) };
});
const full = { ...life, sets, sessions, meals, nutritionEnabled: true };

let count = 0;

export default [
  {
    name: 'the notices after one more set of five years',
    // The count gives each run another set.
    run: () => {
      count += 1;
      const set = sampleSet(count, 0, { userId: life.id, occurredAtUtc: now, recordedAtUtc: now });
      return deriveTrainingNotices({ ...full, sets: [...sets, set] }, now);
    },
    yardstick: () => JSON.parse(text),
    limit: 1,
  },
  {
    name: 'the notices after one more meal',
    run: () => deriveTrainingNotices({ ...full, meals: [...meals] }, now),
    yardstick: () => JSON.parse(text),
    limit: 0.3,
  },
];
