/*
 * Checks what is done with the sets of a workout from planning to deletion: the rest and body
 * weight noted on them, drop sets, deleting, counting and listing, along with the order of
 * exercises and the undoing of settings. Small logs are built with numbered ids, so that an
 * expectation can name a set by its number. Many cases use toBe, because a call that changes
 * nothing must answer with the very same object and not with an equal copy.
 */
import type { SetEvent } from '@velmo/contracts';
import { createDefaultProfile, type PlanBlock } from '@velmo/training-engine';
import { describe, expect, test } from 'vitest';
import { undoPreferenceChange } from '../../training/undo-preference-change';
import { reorderWorkoutBlock } from '../../workout/block-order';
import { withBodyweight } from '../../workout/bodyweight-stamp';
import { appendDropSet } from '../../workout/drop-sets';
import { extendRestDeadline, startRestDeadline, withRestBefore } from '../../workout/rest';
import {
  countedIds,
  TEST_SESSION,
  testBlock,
  testId,
  testPlan,
  testSet,
} from '../../workout/sample-workout.testing';
import { replaceSetEvent } from './workout-in-log';
import { deleteLogicalSet, loggedLogicalSets, loggedOutsidePlan, setPlaces } from './workout-sets';

const LATER = '2026-03-02T18:00:00.000Z';

/**
 * Lists deleted sets by their place from 1, which matches their ids in the logs below.
 */
const deletedIn = (log: readonly SetEvent[]) =>
  log.flatMap(({ deletedAtUtc }, index) => (deletedAtUtc ? [index + 1] : []));

describe('the rest before a set', () => {
  const at = (id: number, time: string, fields: Partial<SetEvent> = {}) =>
    testSet(id, 'db_bench', { occurredAtUtc: time, ...fields });
  // Just the first set may count as the one before. The others are planned, deleted, of another
  // workout or without a readable time, and each would give another rest if it slipped in.
  const log = [
    at(1, '2026-03-02T17:00:00.000Z'),
    at(2, '2026-03-02T17:02:00.000Z', { completion: 'planned' }),
    at(3, '2026-03-02T17:02:30.000Z', { deletedAtUtc: LATER }),
    at(4, '2026-03-02T17:02:40.000Z', { sessionId: testId(90) }),
    at(5, 'at some time'),
  ];

  // All are measured from 17:00:00: 95.4 seconds become 95, two days are capped at the 86,400
  // seconds of one, and a time before that set or an unreadable one gives null.
  test.each([
    ['2026-03-02T17:01:35.400Z', 95],
    ['2026-03-02T17:00:00.000Z', 0],
    ['2026-03-04T17:00:00.000Z', 86_400],
    ['2026-03-02T16:00:00.000Z', null],
    ['at some time', null],
  ])('done at %s is %s', (time, seconds) => {
    expect(withRestBefore(log, at(9, time)).restBeforeSeconds).toBe(seconds);
  });

  test('is noted once, and lost when the set is taken back', () => {
    const stamped = withRestBefore(log, at(9, '2026-03-02T17:01:00.000Z'));
    // The set added at 17:00:50 would make the rest 10 seconds, but a rest once noted is not
    // measured again.
    expect(withRestBefore([...log, at(8, '2026-03-02T17:00:50.000Z')], stamped)).toBe(stamped);
    expect(withRestBefore(log, { ...stamped, completion: 'planned' }).restBeforeSeconds).toBeNull();
    const aborted = at(9, LATER, { completion: 'aborted' });
    expect(withRestBefore(log, aborted)).toBe(aborted);
  });
});

test('a rest runs on from its end, from now, or stands still in a pause', () => {
  const now = Date.parse('2026-03-02T17:00:00.000Z');
  const clock = (seconds: number) => new Date(now + seconds * 1000).toISOString();
  expect(startRestDeadline(null, now, 90)).toBe(clock(90));
  // Counted from the first argument where it can be read, even if it has passed: -600 + 90 = -510.
  // Null and unreadable text fall back to now.
  expect(startRestDeadline(clock(-600), now, 90)).toBe(clock(-510));
  expect(startRestDeadline('unreadable', now, 90)).toBe(clock(90));
  // Time is added to the later of the rest's end and now: a rest that ended 10 seconds ago gets
  // the full 30, one with 20 seconds left gets 50.
  expect(extendRestDeadline(clock(-10), null, now, 30)).toBe(clock(30));
  expect(extendRestDeadline(clock(20), null, now, 30)).toBe(clock(50));
  expect(extendRestDeadline(null, null, now, 30)).toBe(clock(30));
  // With a second argument, that instant stands in for now: the later of -560 and -600 plus 30 is
  // -530, and in the next case the later of -700 and -600 plus 30 is -570.
  expect(extendRestDeadline(clock(-560), clock(-600), now, 30)).toBe(clock(-530));
  expect(extendRestDeadline(clock(-700), clock(-600), now, 30)).toBe(clock(-570));
});

test('a logged set of an exercise that moves the body keeps the weight of its day', () => {
  const planned = testSet(1, 'pullup', { completion: 'planned' });
  const done: SetEvent = { ...planned, completion: 'completed' };
  const stamped = withBodyweight([planned], done, 80);
  expect(stamped.load.bodyweightKg).toBe(80);
  // The log already holds this set as done, so editing its reps keeps 80 although the weight is
  // now 75.
  expect(withBodyweight([stamped], { ...stamped, reps: 9 }, 75).load.bodyweightKg).toBe(80);
  // Here the log still has it as planned, so it counts as newly done and takes the 75 of now over
  // the 80 it carries.
  expect(withBodyweight([{ ...stamped, completion: 'planned' }], stamped, 75).load.bodyweightKg).toBe(75);
  // Without a known weight, for a set not yet done, or for an exercise that doesn't move the body,
  // the set comes back untouched.
  expect(withBodyweight([planned], done, null)).toBe(done);
  expect(withBodyweight([], planned, 80)).toBe(planned);
  const press = testSet(2, 'db_bench');
  expect(withBodyweight([], press, 80)).toBe(press);
});

describe('deleting a set', () => {
  // Two sides of one set, a working set with two drop segments, and a set on its own.
  const log = [
    testSet(1, 'db_walking_lunge', { side: 'left', pairedSetId: 'first' }),
    testSet(2, 'db_walking_lunge', { side: 'right', pairedSetId: 'first' }),
    testSet(3, 'db_bench', { parentClusterId: 'drop' }),
    testSet(4, 'db_bench', { parentClusterId: 'drop', kind: 'dropSegment' }),
    testSet(5, 'db_bench', { parentClusterId: 'drop', kind: 'dropSegment' }),
    testSet(6, 'db_bench'),
  ];

  // Set 1 takes its other side along, and working set 3 its segments. Segment 4 goes alone, since
  // a shared cluster counts just when the target is the working set.
  test.each([
    [1, [1, 2]],
    [3, [3, 4, 5]],
    [4, [4]],
    [6, [6]],
  ])('%i deletes %j', (id, deleted) => {
    expect(deletedIn(deleteLogicalSet(log, testId(id), LATER))).toEqual(deleted);
  });

  test('writes a revision, and nothing the second time', () => {
    const once = deleteLogicalSet(log, testId(6), LATER);
    expect(once[5]).toMatchObject({ revision: 2, recordedAtUtc: LATER, deletedAtUtc: LATER });
    // A deleted set is no longer found as a target, so the log itself comes back and the revision
    // doesn't rise again.
    expect(deleteLogicalSet(once, testId(6), LATER)).toBe(once);
  });
});

describe('a drop set', () => {
  const drop = (log: readonly SetEvent[], block: PlanBlock) =>
    appendDropSet(log, block, { id: 'user' }, TEST_SESSION, LATER, countedIds());

  test('hangs on the last working set, and a second one joins it', () => {
    const log = [11, 12, 13].map((id) => testSet(id, 'db_bench', { completion: 'planned' }));
    // The last set becomes the head of a cluster named after its own id, which is a new revision
    // of it. The segment that follows has no load yet.
    const once = drop(log, testBlock('db_bench')) ?? [];
    expect(once.slice(0, 2)).toEqual(log.slice(0, 2));
    expect(once.slice(2)).toMatchObject([
      { id: testId(13), parentClusterId: testId(13), revision: 2 },
      { kind: 'dropSegment', parentClusterId: testId(13), completion: 'planned', load: { value: null } },
    ]);
    // The head already has a cluster, so the second segment takes over its id and the four sets
    // before stay as they were.
    const twice = drop(once, testBlock('db_bench')) ?? [];
    expect(twice.slice(0, 4)).toEqual(once);
    expect(twice[4]?.parentClusterId).toBe(testId(13));
  });

  test('has both sides where the set had them', () => {
    const log = (['left', 'right'] as const).map((side, index) =>
      testSet(11 + index, 'db_walking_lunge', { side, pairedSetId: 'pair' }),
    );
    // A paired set gives its pair id to the cluster, and each drop adds a segment for the left and
    // one for the right.
    const segments = drop(log, testBlock('db_walking_lunge')) ?? [];
    expect(segments.map(({ side, parentClusterId }) => [side, parentClusterId])).toEqual([
      ['left', 'pair'],
      ['right', 'pair'],
      ['left', 'pair'],
      ['right', 'pair'],
    ]);
    // With one side missing from the pair there is nothing to hang a drop on.
    expect(drop(log.slice(0, 1), testBlock('db_walking_lunge'))).toBeNull();
  });

  test('needs a load to drop', () => {
    expect(drop([testSet(11, 'pushup')], testBlock('pushup'))).toBeNull();
    expect(drop([], testBlock('db_bench'))).toBeNull();
  });
});

test('sets of exercises that left the plan are listed in the order of their first', () => {
  // Minutes are not padded, so they need two digits: the times are compared as text.
  const at = (minute: number) => ({ occurredAtUtc: `2026-03-02T17:${minute}:00.000Z` });
  const events = [
    testSet(1, 'db_curl', at(30)),
    testSet(2, 'leg_press', at(20)),
    testSet(3, 'db_curl', at(10)),
    testSet(4, 'db_bench', at(10)),
    testSet(5, 'cable_row', { ...at(10), completion: 'planned' }),
  ];
  // The curls come first because of the one at minute 10, though the log starts with the one at
  // 30. The bench press is in the plan, and the row was not done.
  const outside = loggedOutsidePlan(events, testPlan([testBlock('db_bench')]));
  expect(outside).toEqual([
    { exerciseId: 'db_curl', sets: [events[2], events[0]] },
    { exerciseId: 'leg_press', sets: [events[1]] },
  ]);
});

test('a new revision takes the place of the old one, and both sides count as one set', () => {
  const log = (['left', 'right'] as const).map((side, index) =>
    testSet(index, 'db_walking_lunge', { side, pairedSetId: 'pair' }),
  );
  // Has the id of the first side, so it must land in place 0, while the warm-up with its new id
  // goes to the end.
  const revised = { ...testSet(0, 'db_walking_lunge', { pairedSetId: 'pair' }), reps: 9 };
  const warmup = testSet(3, 'db_walking_lunge', { kind: 'warmup' });
  const changed = replaceSetEvent(replaceSetEvent(log, revised), warmup);
  expect(changed).toEqual([revised, log[1], warmup]);
  // Both sides share one pair id and count once; the warm-up is left out.
  expect(loggedLogicalSets(changed, TEST_SESSION, 'db_walking_lunge')).toBe(1);
});

test('an exercise moves up and down within the plan', () => {
  const plan = testPlan(['db_bench', 'cable_row', 'db_curl'].map((id) => testBlock(id)));
  const ids = reorderWorkoutBlock(plan, 'db_curl', -1).blocks.map(({ exerciseId }) => exerciseId);
  expect(ids).toEqual(['db_bench', 'db_curl', 'cable_row']);
  // Past either end, or for an exercise the plan doesn't hold, the same plan comes back.
  for (const [id, delta] of [
    ['db_bench', -1],
    ['db_curl', 1],
    ['gone', 1],
  ] as const) {
    expect(reorderWorkoutBlock(plan, id, delta)).toBe(plan);
  }
});

test('a change of settings is taken back only while they are as it left them', () => {
  const before = createDefaultProfile('user');
  const after = { ...before, durationMinutes: 30, trainingFormula: { targetRir: 1, setsPerExercise: 4 } };
  const keys = ['durationMinutes', 'trainingFormula'] as const;
  // As the cloud returns it.
  const reordered = { setsPerExercise: 4, targetRir: 1 };
  // The two changed settings still have the values they were given, if with their keys in another
  // order. The other two were changed since, and must survive the undo.
  const now = { ...after, trainingFormula: reordered, daysPerWeek: 5, preferenceVersion: 7 };
  expect(undoPreferenceChange(now, before, after, keys)).toStrictEqual({
    ...before,
    daysPerWeek: 5,
    preferenceVersion: 7,
  });
  // One of the settings has moved on from 30 to 45, so nothing is taken back, not even the other
  // one.
  expect(undoPreferenceChange({ ...now, durationMinutes: 45 }, before, after, keys)).toBeNull();
});

test('warm-ups and other sets are counted apart, and two sides as one', () => {
  const warmup = testSet(1, 'db_bench', { kind: 'warmup' });
  const sides = (id: number, pairedSetId: string) => [
    testSet(id, 'db_bench', { side: 'left', pairedSetId }),
    testSet(id + 1, 'db_bench', { side: 'right', pairedSetId }),
  ];
  const sets = [
    warmup,
    ...sides(2, testId(80)),
    testSet(4, 'db_bench', { kind: 'dropSegment' }),
    ...sides(5, testId(81)),
  ];
  // The warm-up has a count of its own. Among the rest the first pair is 1, the drop segment 2 by
  // its own id, and the second pair 3.
  expect(setPlaces(sets)).toEqual([1, 1, 1, 2, 3, 3]);
});
