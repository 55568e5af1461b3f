/*
 * Tests how typed text becomes a username, which rule it breaks, whether it is reserved and which
 * names are proposed instead. The candidates partly depend on random numbers, so their tests pass
 * in fixed draws and can expect exact names.
 */
import { describe, expect, test } from 'vitest';
import {
  fixUsername,
  isReservedUsername,
  normalizeUsernameInput,
  usernameAvailabilitySchema,
  usernameCandidates,
  usernameRule,
} from './usernames';

test.each([
  ['  @@Omar \t Ali ', 'omar_ali'],
  ['@ ali', '_ali'],
  ['Ｏｍａｒ９', 'omar9'],
  ['omar@home', 'omar@home'],
  [' ', ''],
])('%j is typed as %j', (input, name) => {
  expect(normalizeUsernameInput(input)).toBe(name);
});

// A dot is reported ahead of other bad characters, hence 'dot' for 'first.last-x'. A text that
// breaks no rule can still change: '__a__' is valid, yet its runs of underscores shrink.
test.each([
  ['a.', 'dot', null],
  ['first.last-x', 'dot', 'first_last_x'],
  ['a-', 'chars', null],
  ['wait...what', 'dot', 'wait_what'],
  ['omar عمر', 'chars', 'omar_'],
  ['', 'length', null],
  ['o'.repeat(25), 'length', 'o'.repeat(24)],
  ['@Omar', null, 'omar'],
  ['__a__', null, '_a_'],
])('%j breaks the rule %j and becomes %j', (input, rule, fixed) => {
  expect(usernameRule(input)).toBe(rule);
  expect(fixUsername(input)).toBe(fixed);
});

// Reserved words count only as whole parts between underscores, so 'team_admin' is reserved and
// 'myadmin' isn't.
test.each([
  ['Coach', true],
  ['coach_ali', false],
  ['team_admin', true],
  ['support_1', true],
  ['administrator1', false],
  ['myadmin', false],
  ['فيلمو', true],
  ['constructor', false],
])('%j is reserved: %s', (name, reserved) => {
  expect(isReservedUsername(name)).toBe(reserved);
});

describe('candidates', () => {
  /** Gives the draws in turn, and fails on one more. */
  const draws = (...numbers: number[]) => {
    const left = [...numbers];
    // `??` replaces only undefined, so a draw of 0 is handed out like any other.
    return () => left.shift() ?? expect.unreachable('one draw too many');
  };

  // For 'Omar', 0 gives 0 × 90 + 10 = 10, and 0.999 gives 899 + 100 = 999. 'Team Admin' keeps only
  // the candidate whose digits join the last word, as 'admin100' is no reserved word.
  test.each([
    ['Omar', [0, 0.999], ['omar', 'omar_fit', 'omar_gym', 'omar_lifts', 'omar_strong', 'omar_10', 'omar999']],
    ['coach', [0.5, 0], ['coach_fit', 'coach_gym', 'coach_lifts', 'coach_strong', 'coach_55', 'coach100']],
    ['Team Admin', [0, 0], ['team_admin100']],
    ['admin ali', [0, 0], []],
    ['عمر', [0.9999], ['velmo_9999']],
    ['_al_', [0], ['velmo_1000']],
  ])('for %j', (name, numbers, candidates) => {
    expect(usernameCandidates(name, draws(...numbers))).toEqual(candidates);
  });

  test('fit the longest names', () => {
    // The base is cut to 17 characters, 'abdelrahman_moham', and '_strong' brings it to exactly
    // 24.
    const candidates = usernameCandidates('Abdelrahman Mohamed Ibrahim');
    expect(candidates).toHaveLength(7);
    expect(Math.max(...candidates.map((name) => name.length))).toBe(24);
  });
});

test('an answer offers at most three usable names', () => {
  const answer = (suggestions: string[]) =>
    usernameAvailabilitySchema.safeParse({ username: 'omar', status: 'taken', suggestions }).success;
  expect(answer(['omar_1', 'omar_2', 'omar_3'])).toBe(true);
  expect(answer(['omar_1', 'omar_2', 'omar_3', 'omar_4'])).toBe(false);
  expect(answer(['om'])).toBe(false);
});
