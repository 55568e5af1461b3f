/*
 * Checks what passes between a user and a trainer: how a typed code is read, which summary
 * sections get through, and which join requests and suggestions are accepted. The scope constants
 * and `empty` are baselines that the tests spread and alter, so a case differs from them only in
 * its own change. Suggestion faults are compared by path and message, so a refusal for another
 * reason fails the test.
 */
import { expect, test } from 'vitest';
import {
  type CoachClientSummary,
  type CoachScopes,
  type CoachSuggestion,
  coachInviteCodeSchema,
  coachJoinSchema,
  coachScopesSchema,
  coachSuggestionSchema,
  filterCoachSummary,
  formatCoachCode,
} from './coach-link';

const allScopes: CoachScopes = {
  workouts: true,
  strength: true,
  bodyWeight: true,
  nutrition: true,
  carePain: true,
};
const noScopes: CoachScopes = {
  workouts: false,
  strength: false,
  bodyWeight: false,
  nutrition: false,
  carePain: false,
};

// `O` and `0` are refused because the alphabet has neither. The row with 17 spaces is 25
// characters long: the limit of 24 applies before spaces are removed, so it fails although it
// would shrink to a valid code.
test.each([
  [' abcd-23\t45 ', 'ABCD2345'],
  ['a-b-c-d-2-3-4-5', 'ABCD2345'],
  ['ABCD234O', undefined],
  ['ABCD2340', undefined],
  ['ABCD23456', undefined],
  [`ABCD2345${' '.repeat(17)}`, undefined],
  [12345678, undefined],
])('the invite code %j is read as %s', (typed, code) => {
  expect(coachInviteCodeSchema.safeParse(typed).data).toBe(code);
});

test('a code is shown in two halves', () => {
  expect(formatCoachCode('ABCD2345')).toBe('ABCD-2345');
});

test('a trainer sees only the granted sections', () => {
  const summary: CoachClientSummary = {
    generatedAt: '2026-03-01T10:00:00.000Z',
    strength: { lifts: [] },
    carePain: { direction: null, careSessionsLast7Days: 0 },
  };
  // Strict equality tells an absent key from an undefined one, so a granted section that the
  // summary lacks, such as `workouts`, must not appear.
  expect(filterCoachSummary(summary, allScopes)).toStrictEqual(summary);
  expect(filterCoachSummary(summary, { ...allScopes, strength: false })).toStrictEqual({
    generatedAt: summary.generatedAt,
    carePain: summary.carePain,
  });
  expect(filterCoachSummary(summary, noScopes)).toStrictEqual({ generatedAt: summary.generatedAt });
});

test('joining a trainer takes a code, a scope and a name', () => {
  const join = { code: 'abcd-2345', scopes: { ...noScopes, workouts: true }, displayName: ' Mona ' };
  expect(coachJoinSchema.parse(join)).toStrictEqual({ ...join, code: 'ABCD2345', displayName: 'Mona' });
  expect(coachJoinSchema.safeParse({ ...join, displayName: '  ' }).success).toBe(false);
  expect(coachScopesSchema.safeParse(noScopes).error?.issues).toMatchObject([
    { path: [], message: 'at least one scope' },
  ]);
});

/**
 * Valid field by field but refused as a whole, since `weeks` doesn't count as asking for
 * something.
 */
const empty: CoachSuggestion = {
  focusMuscles: [],
  sessionsPerWeek: null,
  durationMinutes: null,
  avoidExerciseIds: [],
  preferExerciseIds: [],
  deloadWeek: false,
  weeks: 1,
  note: '',
};

// In the last row `dip` is both avoided and preferred, and `lats` is focused in a lighter week.
// Both faults are expected, in the order of the schema's checks.
test.each<[string, Partial<CoachSuggestion>, [string, string][]]>([
  ['a lighter week', { deloadWeek: true }, []],
  ['a note alone', { note: 'Sleep more' }, []],
  ['a note of spaces', { note: '   ' }, [['', 'empty suggestion']]],
  ['a muscle twice', { focusMuscles: ['lats', 'lats'] }, [['focusMuscles', 'duplicates']]],
  ['an exercise twice', { avoidExerciseIds: ['dip', 'dip'] }, [['avoidExerciseIds', 'duplicates']]],
  [
    'several faults',
    {
      avoidExerciseIds: ['dip'],
      preferExerciseIds: ['row', 'dip'],
      focusMuscles: ['lats'],
      deloadWeek: true,
    },
    [
      ['preferExerciseIds', 'avoid and prefer overlap'],
      ['deloadWeek', 'deload cannot focus muscles'],
    ],
  ],
])('a suggestion with %s', (_name, change, faults) => {
  const issues = coachSuggestionSchema.safeParse({ ...empty, ...change }).error?.issues ?? [];
  expect(issues.map(({ path, message }) => [path.join('.'), message])).toEqual(faults);
});
