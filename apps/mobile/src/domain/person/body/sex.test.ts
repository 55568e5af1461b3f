/*
 * Checks that withSex moves the strength table along with the sex only while it is the old sex's
 * own table.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { withSex } from './sex';

type Table = 'men' | 'women' | undefined;

// No answer yet counts as 'unspecified', which has no table, so a missing table matches it and the
// first answer can set one.
it.each<
  [string, 'male' | 'female' | 'unspecified' | undefined, Table, 'male' | 'female' | 'unspecified', Table]
>([
  ['comes with the first answer', undefined, undefined, 'female', 'women'],
  ['follows a corrected answer', 'male', 'men', 'female', 'women'],
  ['goes with it', 'male', 'men', 'unspecified', undefined],
  ['stays where another was chosen', 'male', 'women', 'male', 'women'],
])('the table that strength is compared by %s', (_, sex, strengthTable, answer, expected) => {
  const state = {
    ...initialState(),
    ...(sex && { bodyFacts: { sex } }),
    ...(strengthTable && { strengthTable }),
  };
  expect(withSex(state, answer).strengthTable).toBe(expected);
});
