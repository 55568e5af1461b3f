/*
 * Checks which exercise groups of a plan are accepted, in what order sets are done, which one
 * comes next and how long the rest in between lasts. One plan of three exercises serves most
 * cases, and the ordering cases add a shared list of open sets. Cases that need progress map that
 * list to a new one with some sets completed, so the shared data stays as it is. Expected orders
 * and rests are written as set numbers and seconds, which can be traced by hand.
 */
import type { SetEvent } from '@velmo/contracts';
import type { ExerciseGroup } from '@velmo/training-engine';
import { describe, expect, test } from 'vitest';
import {
  validExerciseGroups,
  withExerciseGroup,
  withGroupDuration,
} from '../training/session-plan/exercise-groups';
import { testBlock, testId, testPlan, testSet } from './sample-workout.testing';
import { nextTrainingSet, restAfterTrainingSet, trainingSetSequence } from './set-order';

const superset = (exerciseIds: string[], fields: Partial<ExerciseGroup> = {}): ExerciseGroup => ({
  id: exerciseIds.join(),
  kind: 'superset',
  exerciseIds,
  transitionSeconds: 15,
  roundRestSeconds: 90,
  ...fields,
});

/**
 * The three rests differ, so an expected number of seconds tells which block it came from.
 */
const plan = testPlan([
  testBlock('db_bench', { restSeconds: 90 }),
  testBlock('cable_row', { restSeconds: 60, sets: 2 }),
  testBlock('db_curl', { restSeconds: 150 }),
]);

describe('groups', () => {
  test('count an exercise once, and only those that the plan has', () => {
    // The second db_bench is a duplicate and leg_press has no block in the plan, so two of the
    // four names remain, still enough for a superset.
    const repeated = superset(['db_bench', 'db_bench', 'leg_press', 'cable_row']);
    const [group] = validExerciseGroups({ ...plan, exerciseGroups: [repeated] });
    expect(group?.exerciseIds).toEqual(['db_bench', 'cable_row']);
  });

  test('keep an exercise for the first sound group that names it', () => {
    // A round rest of 601 is over the limit of 600, so the first group is dropped and claims
    // nothing. The second then takes db_bench and cable_row, which leaves the third with db_curl
    // alone, too few for a group.
    const exerciseGroups = [
      superset(['db_bench', 'db_curl'], { roundRestSeconds: 601 }),
      superset(['db_bench', 'cable_row']),
      superset(['cable_row', 'db_curl']),
    ];
    expect(validExerciseGroups({ ...plan, exerciseGroups })).toEqual([exerciseGroups[1]]);
  });

  // Each row changes an otherwise valid pair. The numbers and id lengths sit right at a bound or
  // one step past it, and three exercises hold only as a circuit.
  test.each<[Partial<ExerciseGroup>, boolean]>([
    [{ transitionSeconds: 120, roundRestSeconds: 600 }, true],
    [{ transitionSeconds: 121 }, false],
    [{ transitionSeconds: -1 }, false],
    [{ roundRestSeconds: 30.5 }, false],
    [{ id: 'x'.repeat(100) }, true],
    [{ id: 'x'.repeat(101) }, false],
    [{ id: '' }, false],
    [{ kind: 'circuit' }, true],
    [{ exerciseIds: ['db_bench', 'cable_row', 'db_curl'] }, false],
    [{ exerciseIds: ['db_bench', 'cable_row', 'db_curl'], kind: 'circuit' }, true],
  ])('with %j hold: %s', (fields, holds) => {
    const exerciseGroups = [superset(['db_bench', 'cable_row'], fields)];
    expect(validExerciseGroups({ ...plan, exerciseGroups })).toHaveLength(holds ? 1 : 0);
  });

  test('replace the groups whose exercises they take, and change the time', () => {
    const ungrouped = withGroupDuration(plan);
    expect(ungrouped.estimatedSeconds).toBe(300 + 60 + 3 * 600);
    const first = withExerciseGroup(plan, superset(['db_bench', 'cable_row']));
    expect(first.estimatedSeconds).toBe(ungrouped.estimatedSeconds - 30);
    // Sharing cable_row is enough to remove the first group as a whole; db_bench goes back to
    // being done alone.
    const second = withExerciseGroup(first, superset(['cable_row', 'db_curl']));
    expect(second.exerciseGroups).toEqual([superset(['cable_row', 'db_curl'])]);
  });
});

describe('the order of sets', () => {
  const planned = (id: number, exerciseId: string, kind: SetEvent['kind'] = 'working') =>
    testSet(id, exerciseId, { kind, completion: 'planned' });
  // Set n stands at index n - 1. The cases below turn places into ids by adding 1, so a new set
  // belongs at the end.
  const sets = [
    planned(1, 'db_bench', 'warmup'),
    planned(2, 'db_bench'),
    planned(3, 'db_bench'),
    planned(4, 'db_bench'),
    planned(5, 'cable_row', 'warmup'),
    planned(6, 'cable_row'),
    planned(7, 'cable_row'),
    planned(8, 'db_curl', 'warmup'),
    planned(9, 'db_curl', 'warmup'),
    planned(10, 'db_curl'),
    planned(11, 'db_curl'),
    planned(12, 'leg_press'),
  ];
  const grouped = withExerciseGroup(plan, superset(['db_bench', 'cable_row']));
  const rest = (id: number, log = sets) => restAfterTrainingSet(grouped, log, testId(id));

  test('goes round by round in a group, after all its warm-up sets', () => {
    const order = trainingSetSequence(grouped, sets).map(({ event }) => sets.indexOf(event) + 1);
    // Warm-ups 1 and 5 come first, then the rounds 2 and 6, 3 and 7. Set 4 makes a third round
    // alone, as cable_row has two work sets. Set 12 gets no step because leg_press isn't in the
    // plan.
    expect(order).toEqual([1, 5, 2, 6, 3, 7, 4, 8, 9, 10, 11]);
    // Within a round the transition of 15 counts, after it the round rest of 90. Set 4 leads to
    // the warm-up of another exercise, which allows up to 90. Set 9 gets 120 as the warm-up limit
    // is below the block's 150, set 10 gets the full 150, and nothing follows set 11.
    expect(order.map((id) => rest(id))).toEqual([60, 60, 15, 90, 15, 90, 90, 45, 120, 150, 0]);
    expect(rest(12)).toBe(0);
    expect(rest(99)).toBe(0);
  });

  test('passes over what is done or deleted', () => {
    const log = sets.map((set, index): SetEvent => {
      // All these sets keep the same time, and on a tie the later place in the order counts as
      // done last. That is set 4, whose group has only the deleted set 7 left, so db_curl begins
      // with its warm-up.
      if (index < 6) return { ...set, completion: 'completed' };
      return index === 6 ? { ...set, deletedAtUtc: set.occurredAtUtc } : set;
    });
    // The third of the first exercise was done ahead of its turn.
    expect(nextTrainingSet(grouped, log)?.event.id).toBe(testId(8));
    const allDone = sets.map((set): SetEvent => ({ ...set, completion: 'completed' }));
    expect(nextTrainingSet(grouped, allDone)).toBeNull();
    expect(rest(4, allDone)).toBe(0);
  });

  test('goes on where the user is, then back to what was passed over, but for warm-ups of no more use', () => {
    const warmup = { ...testBlock('db_curl'), role: 'warmup' as const };
    const jumped = testPlan([warmup, testBlock('db_bench'), testBlock('cable_row'), testBlock('leg_press')]);
    const log = [
      planned(1, 'db_curl'),
      planned(2, 'db_bench'),
      planned(3, 'cable_row'),
      planned(4, 'leg_press'),
      planned(5, 'db_bench', 'warmup'),
      planned(6, 'cable_row', 'warmup'),
    ];
    const order: (string | undefined)[] = [];
    // The user starts with cable_row, passing over db_curl, db_bench and the warm-up of cable_row
    // itself.
    let next: SetEvent | undefined = log[2];
    // Starting at 10 keeps the minutes at two digits, since times are compared as text to find the
    // set done last.
    for (let minute = 10; next; minute += 1) {
      const { id } = next;
      order.push(next.exerciseId);
      const at = `2026-03-02T18:${minute}:00.000Z`;
      const place = log.findIndex((set) => set.id === id);
      log[place] = { ...next, completion: 'completed', occurredAtUtc: at };
      next = nextTrainingSet(jumped, log)?.event;
    }
    // Both sets of db_bench are made up for, warm-up first, as no work set of it was done yet. The
    // db_curl block has the warm-up role and cable_row is already past its warm-up, so sets 1 and
    // 6 stay open and the loop still ends.
    expect(order).toEqual(['cable_row', 'leg_press', 'db_bench', 'db_bench']);
  });

  test('begins with the first open set of an exercise, whichever was done before', () => {
    const doneAt = (...ids: number[]) =>
      sets.map((set, place): SetEvent => {
        // The position among the arguments becomes the last digit of the minute, so the ids are
        // given in the order they were done, ten at most.
        const turn = ids.indexOf(place + 1);
        const at = `2026-03-02T18:1${turn}:00.000Z`;
        return turn < 0 ? set : { ...set, completion: 'completed', occurredAtUtc: at };
      });
    // One exercise of a superset was done to its end, as the other's machine was taken.
    expect(nextTrainingSet(grouped, doneAt(5, 2, 3, 4))?.event.id).toBe(testId(6));
    // Set 1 is open too, but a warm-up is skipped once a work set of its exercise is done.
    expect(nextTrainingSet(plan, doneAt(4))?.event.id).toBe(testId(2));
    // A finished warm-up doesn't count as begun work, so the other exercise of the group still
    // gets its warm-up.
    expect(nextTrainingSet(grouped, doneAt(1))?.event.id).toBe(testId(5));
  });

  test('a light warm-up set leads to the work sooner than a heavy one', () => {
    const plan = testPlan([testBlock('barbell_squat', { restSeconds: 180 })]);
    const restAfter = (loadKg: number) => {
      const warmup = testSet(1, 'barbell_squat', { kind: 'warmup', loadKg, completion: 'planned' });
      const work = testSet(2, 'barbell_squat', { loadKg: 100, completion: 'planned' });
      return restAfterTrainingSet(plan, [warmup, work], warmup.id);
    };
    // The block's 180 is above both results, so only the load relative to the 100 kg of work makes
    // the difference.
    expect([50, 90].map(restAfter)).toEqual([60, 120]);
  });

  test('no light set waits for the long rest of a heavy one', () => {
    const long = { restSeconds: 180 };
    const lifts = testPlan([testBlock('barbell_squat', long), testBlock('barbell_bench', long)]);
    const log = [
      testSet(1, 'barbell_squat', { kind: 'warmup', loadKg: 40, completion: 'planned' }),
      testSet(2, 'barbell_squat', { loadKg: 100, completion: 'planned' }),
      testSet(3, 'barbell_bench', { kind: 'warmup', loadKg: 10, completion: 'planned' }),
      testSet(4, 'barbell_bench', { loadKg: 60, completion: 'planned' }),
    ];
    const restsOf = (plan: typeof lifts) =>
      trainingSetSequence(plan, log).map(({ event }) => restAfterTrainingSet(plan, log, event.id));
    // The 90 follows the heavy squat: the next set is a warm-up of another exercise, which cuts
    // the block's 180.
    expect(restsOf(lifts)).toEqual([60, 90, 60, 0]);
    const inTurn = { ...superset(['barbell_squat', 'barbell_bench']), roundRestSeconds: 180 };
    // Both warm-ups now come first and lead to a different exercise, hence 60 twice. The single
    // round ends the workout, so its round rest of 180 is never used.
    expect(restsOf(withExerciseGroup(lifts, inTurn))).toEqual([60, 60, 15, 0]);
  });

  test('a short block rest also bounds the rests of its warm-up sets', () => {
    const short = testPlan([testBlock('db_curl', { restSeconds: 30 })]);
    // With a block rest of 150 the same two sets get 45 and 120; here 30 is the smaller number
    // both times.
    expect([8, 9].map((id) => restAfterTrainingSet(short, sets, testId(id)))).toEqual([30, 30]);
  });
});
