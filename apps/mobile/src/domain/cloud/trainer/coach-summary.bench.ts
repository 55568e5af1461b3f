/*
 * Builds a trainer's summary and its key from a long training log plus one new set, with parsing
 * the same log from JSON as the yardstick. The log, its text and the starting state are made once,
 * outside the measured functions.
 */
import { longLog } from '@velmo/training-engine/testing/long-log';
import { initialState } from '../../../state/initial-state';
import { sampleSet } from '../../../state/samples';
import { coachSummaryFor, coachSummaryKey } from './coach-summary';

const { events, now } = longLog(25_000);
const text = JSON.stringify(events);
const start = initialState();
const scopes = { workouts: true, strength: true, bodyWeight: true, nutrition: true, carePain: true };

let count = 0;

export default [
  {
    name: 'what a trainer sees after one more set',
    run: () => {
      // A new number and a new array on each run, so no run gets the same sets array as the one
      // before.
      count += 1;
      const set = sampleSet(count, 0, { occurredAtUtc: now, recordedAtUtc: now });
      return coachSummaryKey(coachSummaryFor({ ...start, sets: [...events, set] }, scopes, now));
    },
    yardstick: () => JSON.parse(text),
    limit: 0.2,
  },
];
