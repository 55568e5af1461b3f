/*
 * Checks the search over the real catalog, both by what is found and by what stays hidden.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { visibleTools } from './visible-tools';

const state = initialState();
const found = (query: string, more: object = {}) =>
  visibleTools({ ...state, ...more }, query).flatMap(({ tools }) => tools.map(({ id }) => id));

// All typed words have to match: "rest games" finds a tool, while "rest board" finds none.
it.each([
  ['PLATES', ['equipment']],
  ['الطارات', ['equipment']],
  ['rest games', ['games']],
  ['rest board', []],
  ['kegel', []],
])('finds for %j: %j', (query, ids) => {
  expect(found(query)).toEqual(ids);
});

it('finds a whole group by its name, also without the hamza', () => {
  expect(found('food')).toContain('pantry');
  expect(found('اكل')).toEqual(found('food'));
});

it('shows everything until something is typed, but practices that are off', () => {
  // Punctuation folds away to nothing, so it counts as no query.
  expect(found(' ؟')).toEqual(found(''));
  expect(found('')).not.toContain('pelvic');
  expect(found('kegel', { pelvicFloor: { enabled: true } })).toEqual(['pelvic']);
});
