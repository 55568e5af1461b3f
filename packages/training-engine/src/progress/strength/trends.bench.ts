/*
 * Benchmarks the questions about progress on a long generated log, once after a set was added and
 * once with the log left as it was. Both cases share `ask` and the variable `log`, and both take
 * the parsing of the same log from JSON as their yardstick.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { createDefaultProfile } from '../../profile/profile';
import { longLog } from '../../testing/long-log.testing';
import { testSet } from '../../testing/sample-sets.testing';
import { muscleDoseTrends } from '../muscles/muscle-dose';
import { detectSideImbalances } from '../muscles/side-imbalance';
import { undertrainedMuscles } from '../muscles/undertrained-muscles';
import { assessLoadJump } from './load-jump';
import { recordsInSessions } from './session-records';
import { topStrengthTrends } from './strength-trend';

const { events, now } = longLog(25_000);
const text = JSON.stringify(events);
const profile = createDefaultProfile();
const [{ userId = '', sessionId = '' } = {}] = events;
const bench = exerciseById('barbell_bench');

let count = 0;
/**
 * The first case replaces this and the second only reads it, so what the second asks about depends
 * on whether the first has run.
 */
let log = events;

/** What the screens of progress and the running workout ask of a log. */
const ask = () => [
  topStrengthTrends({ events: log, now, userId }),
  muscleDoseTrends({ events: log, now, userId, profile }),
  undertrainedMuscles({ events: log, now, userId, profile }),
  detectSideImbalances({ events: log, now, userId }),
  recordsInSessions(log, new Set([sessionId]), now),
  bench && assessLoadJump({ exercise: bench, proposedKg: 200, reps: 5, events: log, now, userId }),
];

export default [
  {
    name: 'trends of five years after one more set',
    // Each run starts again from `events`, so the log is one set longer and doesn't grow from run
    // to run. The rising count makes that set differ each time.
    run: () => {
      count += 1;
      const set = testSet({ exerciseId: 'barbell_bench', occurredAtUtc: now, reps: count });
      log = [...events, set];
      return ask();
    },
    yardstick: () => JSON.parse(text),
    limit: 1,
  },
  {
    name: 'trends of five years after no change',
    run: ask,
    yardstick: () => JSON.parse(text),
    limit: 0.1,
  },
];
