/*
 * Checks which languages are offered for a country, in what order, and how each is named. The
 * lists show that a language reached in two ways, such as en-GB in Britain, appears once, at its
 * first place.
 */
import { expect, it } from 'vitest';
import { languageName, quickLanguages } from './quick-languages';

it.each([
  ['Egypt', { market: 'EG', country: 'EG', preference: 'system' }, []],
  ['Saudi Arabia', { market: 'SA', country: 'SA', preference: 'system' }, ['ar-SA']],
  ['Britain', { market: undefined, country: 'GB', preference: 'system' }, []],
  ['Ireland', { market: undefined, country: 'IE', preference: 'fr' }, ['en-IE', 'fr']],
])('offers what people in %s speak', (_, user, more) => {
  const ids = quickLanguages(user).map(({ id }) => id);
  // Sorted on both sides, as only the choice of languages matters here.
  expect([...ids].sort()).toEqual(['system', 'ar-EG', 'ar', 'en-US', 'en-GB', ...more].sort());
  expect(ids[0]).toBe('system');
});

it('puts the English of the user before the others', () => {
  const ids = (country: string) =>
    quickLanguages({ market: undefined, country, preference: 'en' }).map(({ id }) => id);
  expect(ids('GB')).toEqual(['system', 'ar-EG', 'ar', 'en-GB', 'en-US', 'en']);
  const [, saudi] = quickLanguages({ market: 'SA', country: undefined, preference: 'system' });
  expect(saudi?.title.en).toBe('سعودي · العربية');
});

it.each([
  ['ar-MA', 'مغربي'],
  ['en', 'English'],
  ['fr-CA', 'Français'],
  ['tlh', 'tlh'],
])('names %s in its own words, where it has any', (tag, name) => {
  // "fr-CA" has no name of its own and falls back to that of "fr"; "tlh" has neither, so the tag
  // is returned.
  expect(languageName(tag)).toBe(name);
});
