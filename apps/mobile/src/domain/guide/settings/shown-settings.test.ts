/*
 * Checks which settings a viewer gets, first without a query and then with one, by comparing ids.
 * The signed-out English viewer is the base, and a second one who meets more conditions shows what
 * those add.
 */
import { expect, it, test } from 'vitest';
import { shownSettings } from './shown-settings';

const signedOut = { locale: 'en', isSignedIn: false, hasScans: false, sendsCrashes: false } as const;
const idsOf = (query: string, viewer: Parameters<typeof shownSettings>[1] = signedOut) =>
  shownSettings(query, viewer).groups.flatMap(([, entries]) => entries.map(({ id }) => id));

it('shows what the user can use', () => {
  expect(idsOf('')).toEqual(
    expect.arrayContaining(['language', 'units', 'mascot', 'reset', 'deleteAccount']),
  );
  const others = idsOf('', { locale: 'ar-EG', isSignedIn: true, hasScans: true, sendsCrashes: true });
  const more = others.filter((id) => !idsOf('').includes(id));
  // toEqual compares order too, so this list has to follow the settings groups from top to bottom.
  expect(more).toEqual(['terminology', 'englishNames', 'numerals', 'autoSync', 'crash', 'clearScans']);
  // A phone without an iPhone's lock screen, and a build without a web site.
  for (const id of ['liveRest', 'privacyPolicy', 'terms']) expect(others).not.toContain(id);
});

test.each([
  [' ؟! ', false, undefined],
  ['dark light', true, ['theme']],
  // Found, but only people with an account have it.
  ['automatically', true, []],
])('the query "%s"', (query, isSearching, ids) => {
  const shown = shownSettings(query, signedOut);
  expect(shown.isSearching).toBe(isSearching);
  // A query of mere punctuation counts as no search, so its row leaves ids undefined and only
  // isSearching is checked.
  if (ids) expect([shown.count, idsOf(query)]).toEqual([ids.length, ids]);
});
