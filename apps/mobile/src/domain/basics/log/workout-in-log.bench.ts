/*
 * Times what happens when one set is logged at the end of a long log: its body weight and rest are
 * stamped, its revision replaces the planned set, and the sets still planned are regulated. The
 * result of each run is the log of the next, so whatever is remembered for a log must be carried
 * over to its successor to be of use.
 */
import { createDefaultProfile } from '@velmo/training-engine';
import { sampleSession, sampleSet } from '../../../state/samples';
import { withBodyweight } from '../../workout/bodyweight-stamp';
import { autoregulatePlannedSets } from '../../workout/regulate-sets';
import { withRestBefore } from '../../workout/rest';
import { replaceSetEvent } from './workout-in-log';

const SETS = 25_000;
const SETS_A_SESSION = 25;

const session = sampleSession(SETS / SETS_A_SESSION - 1);
/**
 * Makes 1,000 sessions of 25 sets; just the last session is still planned.
 */
const log = Array.from({ length: SETS }, (_, number) =>
  sampleSet(number, Math.floor(number / SETS_A_SESSION), {
    completion: number < SETS - SETS_A_SESSION ? 'completed' : 'planned',
  }),
);
const profile = createDefaultProfile();
const [block] = session.plan.blocks;

let sets: typeof log | ReturnType<typeof replaceSetEvent> = log;
let count = 0;

export default {
  name: 'what a logged set changes in five years of them',
  run: () => {
    count += 1;
    // Goes round the last 25 places: run 1 takes 24,976, run 25 takes 24,975, and run 26 starts
    // over.
    const planned = sets[SETS - SETS_A_SESSION + (count % SETS_A_SESSION)] ?? sampleSet(SETS);
    const recordedAtUtc = new Date(Date.parse(session.startedAt) + count * 1000).toISOString();
    const done = {
      ...planned,
      completion: 'completed' as const,
      reps: 6 + (count % 5),
      restBeforeSeconds: null,
    };
    const completed = withRestBefore(sets, withBodyweight(sets, { ...done, recordedAtUtc }, 80));
    sets = autoregulatePlannedSets({
      sets: replaceSetEvent(sets, completed),
      completed,
      block,
      profile,
      incrementsKg: {},
      now: recordedAtUtc,
    });
  },
  /** A change copies the list, at least. */
  yardstick: () => [...log],
  limit: 2,
};
