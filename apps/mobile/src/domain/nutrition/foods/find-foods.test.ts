/*
 * Checks the order and size of the groups that a food search returns, with the real food tables.
 * No food of the user's own and no earlier use is given, so the ranking comes from the query and
 * the country alone.
 */
import { expect, it } from 'vitest';
import { findFoods } from './find-foods';

const search = { country: 'EG', uses: new Map<string, number>() };
const found = (query: string) => findFoods({ customFoods: [] }, query, search);

it.each([
  ['عيش', 'basics', 'bread-baladi'],
  ['بيض', 'basics', 'egg-hard-boiled'],
  ['جبنة', 'basics', 'cheese-white-full-fat'],
  ['فول', 'dishes', 'eg-ful-oil-lemon'],
  ['koshary', 'dishes', 'eg-koshary'],
])('puts the group first in which "%s" is meant', (query, group, food) => {
  const [first] = found(query).groups;
  expect([first?.id, first?.foods[0]?.id]).toEqual([group, food]);
});

it('asks the reference table from the second letter on, and shows less of it beside own hits', () => {
  const others = (query: string) => found(query).groups.at(-1);
  // The group of the reference table is there even when it is empty, unlike for a blank query,
  // which gives no groups.
  expect(others('c')).toEqual({ id: 'others', foods: [] });
  // Up to 30 are shown when nothing else matches, but 12 beside other hits.
  expect(others('chicken')?.foods).toHaveLength(12);
  expect(found('  ')).toEqual({ groups: [], count: 0 });
});
