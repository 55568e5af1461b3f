/*
 * Times the derivation of the consistency record on a long log in three cases: after another set,
 * after a new profile object, and with the same input. Each case carries the parsing of the same
 * log from JSON as its yardstick, together with a limit that shrinks as less of the input changes.
 */
import { createDefaultProfile } from '../../profile/profile';
import { longLog } from '../../testing/long-log.testing';
import { testSession } from '../../testing/sample-sessions.testing';
import { testSet } from '../../testing/sample-sets.testing';
import { deriveConsistency } from './consistency';

const { events, now } = longLog(25_000);
const text = JSON.stringify(events);
const profile = createDefaultProfile();
/**
 * A later event of a session overwrites the earlier one, so each session finishes at its last
 * event in the log.
 */
const ends = new Map(events.map(({ sessionId, occurredAtUtc }) => [sessionId, occurredAtUtc]));
const sessions = [...ends].map(([id, finishedAt]) => testSession(finishedAt, { id }));
const yardstick = () => JSON.parse(text);

let count = 0;

export default [
  {
    // Nearly all of it is the fold of the log, which every rule over the log shares.
    name: 'consistency of five years after one more set',
    run: () => {
      count += 1;
      // The rising count gives each run a different set.
      const set = testSet({ exerciseId: 'barbell_bench', occurredAtUtc: now, reps: count });
      return deriveConsistency({ profile, events: [...events, set], sessions: [...sessions], now });
    },
    yardstick,
    limit: 0.5,
  },
  {
    name: 'consistency of five years after a change of the profile',
    run: () => deriveConsistency({ profile: { ...profile }, events, sessions: [...sessions], now }),
    yardstick,
    limit: 0.1,
  },
  {
    name: 'consistency of five years after no change',
    run: () => deriveConsistency({ profile, events, sessions, now }),
    yardstick,
    limit: 0.001,
  },
];
