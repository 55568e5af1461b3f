/*
 * Times the coach's recommendations and weekly review over a long generated log. Each case pairs
 * its run with a yardstick, parsing that same log from JSON, and gives a limit. The log is
 * prepared once at load, outside the timed functions; three cases then add a set through
 * changed(), and the last hands over the unchanged log.
 */
import { longLog } from '@velmo/training-engine/testing/long-log';
import { initialState } from '../../../state/initial-state';
import { sampleSession, sampleSet } from '../../../state/samples';
import { deriveRecommendations, logRecommendations } from '../cards/recommendations';
import { recalibrationProposals } from '../engine/recalibration';
import { deriveWeeklyReview } from './weekly-review';

const { events, now } = longLog(25_000);
const text = JSON.stringify(events);
const start = initialState();
const sets = events.map((set) => ({ ...set, userId: start.profile.id }));
/**
 * A later set overwrites an earlier one of the same workout, so each workout is dated by its last
 * set in log order.
 */
const ends = new Map(sets.map(({ sessionId, occurredAtUtc }) => [sessionId, occurredAtUtc]));
const sessions = [...ends].map(([id, finishedAt], place) =>
  sampleSession(place, { id, startedAt: finishedAt, finishedAt }),
);
const profile = { ...start.profile, experience: 'intermediate' as const };
const state = { ...start, profile, sets, sessions };

let count = 0;

/** The state after one more set. */
function changed() {
  // The count rises before each use, so no two runs get the same extra set or the same sets array.
  count += 1;
  const set = sampleSet(count, 0, { userId: profile.id, occurredAtUtc: now, recordedAtUtc: now });
  return { ...state, now, sets: [...sets, set] };
}

export default [
  {
    name: 'whether the coach has something to recommend, after one more set',
    run: () => logRecommendations(changed()),
    yardstick: () => JSON.parse(text),
    limit: 2,
  },
  {
    name: 'all that the coach recommends after one more set',
    run: () => {
      const question = changed();
      return deriveRecommendations({ ...question, recalibration: recalibrationProposals(question, now) });
    },
    yardstick: () => JSON.parse(text),
    limit: 2.5,
  },
  {
    name: 'the review of the week after one more set',
    run: () => deriveWeeklyReview(changed()),
    yardstick: () => JSON.parse(text),
    limit: 2.5,
  },
  {
    name: 'the review of the week after no change',
    // The sets and sessions are the very same arrays on each run; only the outer object is new.
    run: () => deriveWeeklyReview({ ...state, now }),
    yardstick: () => JSON.parse(text),
    limit: 0.1,
  },
];
