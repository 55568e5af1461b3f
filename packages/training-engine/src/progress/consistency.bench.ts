import { createDefaultProfile } from '../profile/profile';
import { longLog } from '../testing/long-log.testing';
import { testSession } from '../testing/sample-sessions.testing';
import { testSet } from '../testing/sample-sets.testing';
import { deriveConsistency } from './consistency';

const { events, now } = longLog(25_000);
const text = JSON.stringify(events);
const profile = createDefaultProfile();
const ends = new Map(events.map(({ sessionId, occurredAtUtc }) => [sessionId, occurredAtUtc]));
const sessions = [...ends].map(([id, finishedAt]) => testSession(finishedAt, { id }));
const yardstick = () => JSON.parse(text);

let count = 0;
let log = events;

export default [
  {
    name: 'consistency after five years, at the start of the app',
    run: () => {
      // Other records than before, so that nothing can be kept.
      const read = events.map((event) => ({ ...event }));
      return deriveConsistency({ profile: { ...profile }, events: read, sessions: [...sessions], now });
    },
    yardstick,
    limit: 1,
  },
  {
    name: 'consistency after one more set',
    run: () => {
      count += 1;
      const set = testSet({ exerciseId: 'barbell_bench', occurredAtUtc: now, reps: count });
      log = [...log.slice(0, 25_000), set];
      return deriveConsistency({ profile, events: log, sessions: [...sessions], now });
    },
    yardstick,
    limit: 1,
  },
  {
    name: 'consistency after no change',
    run: () => deriveConsistency({ profile, events, sessions, now }),
    yardstick,
    limit: 0.001,
  },
];
