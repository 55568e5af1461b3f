import { sampleSession, sampleSet } from '../../state/samples';
import { at, lifeOf } from './lives.testing';
import { deriveTrainingNotices } from './training-notices';

/** Five years: 1,000 workouts of 25 sets. */
const sessions = Array.from({ length: 1000 }, (_, index) => sampleSession(index));
const sets = Array.from({ length: 25_000 }, (_, index) => sampleSet(index, Math.floor(index / 25)));
const state = lifeOf([], { sessions, sets });
const log = JSON.stringify(sets);

export default [
  {
    name: 'the notices after a change of five years of data',
    run: () => deriveTrainingNotices({ ...state, sets: [...sets], sessions: [...sessions] }, at('08:30')),
    yardstick: () => JSON.parse(log),
    limit: 1,
  },
];
