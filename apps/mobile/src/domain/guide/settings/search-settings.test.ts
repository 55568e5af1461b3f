/*
 * Runs typed queries against the real index of settings, so rewording a title, subtitle or keyword
 * can change the expected ids. It also checks that the groups and the index agree in order.
 */
import { expect, it, test } from 'vitest';
import { entriesOf, isSettingsGroup, searchSettings } from './search-settings';
import { SETTINGS_GROUPS, SETTINGS_INDEX } from './settings-index';

const found = (query: string) => {
  const ids = searchSettings(query);
  return ids && [...ids];
};

// Ids come in index order. "can't" is split into "can" and "t", which the title of the danger
// group holds, as does the mascot's own text. "dark account" finds nothing, since one setting must
// hold both words.
test.each<[string, readonly string[] | null]>([
  ['', null],
  [' ؟! ', null],
  ['dark light', ['theme']],
  ['dark account', []],
  ["can't", ['mascot', 'clearScans', 'reset', 'deleteAccount']],
  ['الإعداد', ['redoSetup']],
  ['60', ['largeMode']],
  ['الوزن', ['units', 'voiceCues', 'fitnessCheck', 'health']],
  ['الوضع الليلي', ['theme']],
  ['٦٠', []],
  ['backup', ['account', 'autoSync', 'syncNow']],
  ['حذف', ['reset', 'deleteAccount']],
  ['export', ['export']],
  ['تسجيل الخروج', ['account']],
  ['امسح حسابي', ['deleteAccount']],
])('"%s" finds %j', (query, ids) => {
  expect(found(query)).toEqual(ids);
});

it('finds all of a group by its title, however it is spelt', () => {
  const group = entriesOf('app').map(({ id }) => id);
  for (const query of ['لغة', 'لغه', 'اللُّغة']) expect(found(query)).toEqual(group);
});

it('has every setting in one of the groups, in their order', () => {
  // Fails when an entry stands outside the block of its group, or the blocks are out of order.
  expect(SETTINGS_GROUPS.flatMap(entriesOf)).toEqual(SETTINGS_INDEX);
  expect([isSettingsGroup('danger'), isSettingsGroup('Danger'), isSettingsGroup(undefined)]).toEqual([
    true,
    false,
    false,
  ]);
});
