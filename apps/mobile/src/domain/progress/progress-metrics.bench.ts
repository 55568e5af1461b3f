/*
 * Sets up timed cases for the progress figures and the workout result over one long training log.
 * The log is made once and shared, and each case has as its yardstick the parsing of that same log
 * from JSON. What differs between the cases is whether the state they pass is new or the same as
 * before.
 */
import { longLog } from '@velmo/training-engine/testing/long-log';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { workoutResult } from '../workout/result/workout-result';
import { progressMetrics } from './progress-metrics';

const { events, now } = longLog(25_000);
const text = JSON.stringify(events);
const start = initialState();
/**
 * The figures count only the sets of the state's own user, so the log is made over to that user.
 */
const sets = events.map((set) => ({ ...set, userId: start.id }));
/**
 * A Map keeps the last value for a key, so each session ends at the time of its last event in the
 * log, while the sessions stay in the order in which they first appear.
 */
const ends = new Map(sets.map(({ sessionId, occurredAtUtc }) => [sessionId, occurredAtUtc]));
const sessions = [...ends].map(([id, finishedAt], place) =>
  sampleSession(place, { id, startedAt: finishedAt, finishedAt }),
);
const liftGoals = ['barbell_bench', 'barbell_squat', 'leg_press'].map((exerciseId) => ({
  id: exerciseId,
  exerciseId,
  loadKg: 100,
  reps: 8,
  createdAtUtc: now,
}));
const muscleGoals = [{ id: 'chest', muscleId: 'chest' as const, weeklySets: 10, createdAtUtc: now }];
const full: AppState = { ...start, sets, sessions, liftGoals, muscleGoals };

let count = 0;

export default [
  {
    name: 'the header’s figures after one more set',
    run: () => {
      // A new count makes another set, and the sets are a new array, so no remembered answer fits
      // and the figures are worked out again.
      count += 1;
      const set = sampleSet(count, 0, { userId: start.id, occurredAtUtc: now, recordedAtUtc: now });
      return progressMetrics({ ...full, sets: [...sets, set] }, now);
    },
    yardstick: () => JSON.parse(text),
    limit: 1,
  },
  {
    name: 'the header’s figures after no change',
    // The very same state and time on each run: after the first, this measures how fast the
    // remembered answer is found.
    run: () => progressMetrics(full, now),
    yardstick: () => JSON.parse(text),
    limit: 0.001,
  },
  {
    name: 'what the last workout came to',
    run: () => {
      // Copying the sets gives each run an array that no earlier run has seen, though its contents
      // are equal.
      const result = workoutResult({ ...full, sets: [...sets] }, sessions.at(-1)?.id ?? '', now);
      // An empty result would be quick to make and would pass for a good time.
      if (!result?.workingSets) throw new Error('The workout has no sets');
      return result;
    },
    yardstick: () => JSON.parse(text),
    limit: 2,
  },
];
