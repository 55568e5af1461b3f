import { CALISTHENICS_LADDERS } from '@velmo/exercise-catalog';
import { ladderPositions } from './ladder-positions';
import { ladderInput, session } from './sample-ladders.testing';

const LADDERS = CALISTHENICS_LADDERS.slice(0, 10);

/** A year of training every ladder, far more often than anyone does. */
const events = Array.from({ length: 25_000 }, (_, index) => {
  const exerciseId = LADDERS[index % LADDERS.length]?.steps[3]?.exerciseId ?? 'pushup';
  return session((25_000 - index) / 70, exerciseId, [5]);
}).flat();
const input = ladderInput(events);

export default {
  name: 'ladder positions over 25,000 sets',
  // Another profile each time: the last answer is remembered.
  run: () => ladderPositions({ ...input, profile: { ...input.profile } }),
  yardstick: () => JSON.stringify(events),
  limit: 1.2,
};
