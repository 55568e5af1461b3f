/*
 * A food whose record is gone must still get an icon: its names are tried before its id.
 */
import { expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { foodIcon } from './food-icon';
import { foodIconId } from './logged-food-icon';

it('shows a known food as its list does, and one that is gone by its names or its id', () => {
  const [known] = databaseFoods();
  expect(foodIconId(known?.id ?? '')).toBe(foodIcon(known));
  expect(foodIconId('egg-gone', { ar: 'موز', en: 'Banana' })).toBe('banana');
  expect(foodIconId('egg-gone', { ar: 'س', en: 'Qwerty' })).toBe('egg');
});

// "eggplant-gone" fits the egg pattern too, so this case depends on eggplant standing first.
it.each([
  ['eggplant-gone', 'eggplant'],
  ['my-cheese-gone', 'cheese'],
  ['grapeseed-gone-oil', 'oil'],
  ['something-gone', 'plate'],
])('shows %s as %s', (id, icon) => expect(foodIconId(id)).toBe(icon));
