/*
 * Checks how progress is counted on tiny plans with one event per exercise: when a workout is
 * wholly done, and what comes next if an exercise is ruled out.
 */
import { expect, it } from 'vitest';
import { TEST_SESSION, testBlock, testPlan, testSet } from './sample-workout.testing';
import { workoutProgress } from './workout-progress';

it('is whole only once the stretch behind the last set is done too', () => {
  const plan = testPlan([
    testBlock('db_bench', { sets: 1 }),
    testBlock('cobra_stretch', { role: 'cooldown' }),
  ]);
  // Takes one flag per exercise, in the order of the plan; a missing flag leaves the set planned.
  const after = (...done: readonly boolean[]) =>
    workoutProgress(
      { id: TEST_SESSION, plan },
      ['db_bench', 'cobra_stretch'].map((exercise, place) =>
        testSet(place + 1, exercise, { completion: done[place] ? 'completed' : 'planned' }),
      ),
    );
  // The stretch isn't in the count, so 1 of 1 sets are done while the workout isn't.
  expect(after(true, false)).toMatchObject({ setsDone: 1, sets: 1, isWholeDone: false });
  expect(after(true, true).isWholeDone).toBe(true);
  // An empty log has nothing done, and that alone keeps it from being whole.
  expect(workoutProgress({ id: TEST_SESSION, plan }, []).isWholeDone).toBe(false);
});

it('names as next no exercise that was ruled out, while its sets wait for a swap', () => {
  const plan = testPlan([testBlock('bodyweight_squat', { sets: 1 }), testBlock('db_bench', { sets: 1 })]);
  const log = ['bodyweight_squat', 'db_bench'].map((exercise, place) =>
    testSet(place + 1, exercise, { completion: 'planned' }),
  );
  const next = (excluded: readonly string[]) =>
    workoutProgress({ id: TEST_SESSION, plan }, log, excluded).next?.set.exerciseId;
  expect([next([]), next(['bodyweight_squat'])]).toEqual(['bodyweight_squat', 'db_bench']);
});
