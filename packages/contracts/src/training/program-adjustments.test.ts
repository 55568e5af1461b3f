/*
 * Checks what each kind of adjustment must name, how long it may last, and the limits of drafts
 * and end requests. The cases compare whole lists of issues, so an extra or missing message fails
 * as well as a wrong one.
 */
import { expect, it } from 'vitest';
import {
  endProgramAdjustmentsSchema,
  programAdjustmentDraftSchema,
  programAdjustmentSchema,
} from './program-adjustments';

const focus = {
  id: 'adj-1',
  kind: 'focusMuscle',
  muscles: ['chest'],
  exerciseIds: [],
  regions: [],
  startsAtUtc: '2026-01-01T00:00:00.000Z',
  endsAtUtc: '2026-01-29T00:00:00.000Z',
  source: 'user',
};

/**
 * Gives each issue as "message @ path", or the message alone when the issue has no path, as for
 * `duplicates`. A valid adjustment has no error and gives an empty list.
 */
const issuesOf = (change: object) =>
  programAdjustmentSchema
    .safeParse({ ...focus, ...change })
    .error?.issues.map(({ message, path }) => [message, ...path].join(' @ ')) ?? [];

const avoid = { kind: 'avoidExercise', muscles: [], exerciseIds: ['barbell_squat'] };

// One failed rule doesn't hide the next, so two issues can come back, in the order of the checks.
// Twelve weeks are 84 days, which from January 1 end exactly on March 26; a millisecond more is
// refused, and so is an end equal to the start. Offsets are compared as instants: 02:00+02:00 is
// midnight UTC. Repeated regions pass, unlike repeated muscles or exercises.
it.each<[change: object, issues: string[]]>([
  [{}, []],
  [{ muscles: [] }, ['muscle required @ muscles']],
  [{ muscles: [], endsAtUtc: null }, ['muscle required @ muscles', 'end required @ endsAtUtc']],
  [{ ...avoid, endsAtUtc: null }, []],
  [{ ...avoid, exerciseIds: [] }, ['exercise required @ exerciseIds']],
  [
    { kind: 'injury', regions: [], endsAtUtc: null },
    ['region required @ regions', 'end required @ endsAtUtc'],
  ],
  [{ kind: 'injury', regions: ['knee', 'knee'] }, []],
  [{ kind: 'reduceMuscle', exerciseIds: ['barbell_squat'] }, []],
  [{ muscles: ['chest', 'chest'] }, ['duplicates']],
  [{ ...avoid, exerciseIds: ['a', 'a'] }, ['duplicates']],
  [{ endsAtUtc: '2026-03-26T00:00:00.000Z' }, []],
  [{ endsAtUtc: '2026-03-26T00:00:00.001Z' }, ['end out of range @ endsAtUtc']],
  [{ endsAtUtc: focus.startsAtUtc }, ['end out of range @ endsAtUtc']],
  [{ startsAtUtc: '2026-01-01T02:00:00+02:00', endsAtUtc: '2026-03-26T00:00:00.000Z' }, []],
  [
    { startsAtUtc: '2026-01-01T02:00:00+02:00', endsAtUtc: '2026-01-01T00:00:00Z' },
    ['end out of range @ endsAtUtc'],
  ],
])('judges an adjustment with %j', (change, issues) => {
  expect(issuesOf(change)).toEqual(issues);
});

it('limits ids, drafts and end requests', () => {
  expect(issuesOf({ id: 'a'.repeat(64) })).toEqual([]);
  for (const id of ['', 'a'.repeat(65), 'a b', 'a.b']) expect(issuesOf({ id })).toHaveLength(1);

  // An injury without a region is fine in a draft, though a full adjustment would refuse it.
  const draft = { kind: 'injury', muscles: [], exerciseNames: [], exerciseIds: [], regions: [], weeks: null };
  expect(programAdjustmentDraftSchema.safeParse(draft).success).toBe(true);
  expect(programAdjustmentDraftSchema.safeParse({ ...draft, weeks: 13 }).success).toBe(false);

  // Repeated kinds are accepted; only their number, 1 to 5, matters here.
  const endOf = (count: number) => ({ kinds: Array(count).fill('injury'), muscles: [] });
  expect([0, 1, 5, 6].map((count) => endProgramAdjustmentsSchema.safeParse(endOf(count)).success)).toEqual([
    false,
    true,
    true,
    false,
  ]);
});
