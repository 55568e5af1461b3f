/*
 * Applies random changes to a log and compares, after each one, the remembered places of a
 * workout's sets with a plain filter over the whole log.
 */
import type { SetEvent } from '@velmo/contracts';
import fc from 'fast-check';
import { expect, it } from 'vitest';
import { testId, testSet } from '../../workout/sample-workout.testing';
import { changeWorkoutSets, replaceSetEvent, setsOfWorkout } from './workout-in-log';

const SESSIONS = [testId(90), testId(91)] as const;

it('finds the sets of a workout after whatever happened to the log', () => {
  // Few ids and two workouts make collisions likely, also the same id logged under the other
  // workout, which moves the set there.
  const change = fc.record({
    id: fc.nat(7),
    sessionId: fc.constantFrom(...SESSIONS),
    reps: fc.integer({ min: 1, max: 9 }),
    kind: fc.constantFrom('logged', 'changed'),
  });
  fc.assert(
    fc.property(fc.array(change), (changes) => {
      let log: readonly SetEvent[] = [];
      for (const { id, sessionId, reps, kind } of changes) {
        const set = testSet(id, 'db_bench', { sessionId, reps });
        const revise = (each: SetEvent) => (each.id === set.id ? { ...each, reps } : each);
        log = kind === 'logged' ? replaceSetEvent(log, set) : changeWorkoutSets(log, sessionId, revise);
        // A log remembers one workout at a time, so the one just changed is asked first, before
        // another question overwrites what the change carried over.
        for (const asked of [sessionId, ...SESSIONS]) {
          expect(setsOfWorkout(log, asked)).toEqual(log.filter((each) => each.sessionId === asked));
        }
      }
    }),
  );
});
