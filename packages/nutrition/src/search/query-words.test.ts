/*
 * Checks how typed words are brought to one spelling, how their consonants are compared and how
 * far two words may differ, and that the groups of synonyms don't overlap.
 */
import { expect, it } from 'vitest';
import { editDistanceWithin, letterBits, mayBeWithin } from './edit-distance';
import { normalizeQueryToken, skeleton } from './query-words';
import { FOOD_SYNONYMS, synonymsOf } from './synonyms';

it.each([
  ['7up', 'hup'],
  ['Ta3meya', 'taameya'],
  ['5obz', 'khobz'],
  ['ma7shi', 'mahshi'],
  ['9ahwa', 'qahwa'],
  ['sogo2', 'sogo'],
  ['2024', '2024'],
  ['فول٣', 'فول3'],
])('reads %s as %s', (typed, word) => {
  expect(normalizeQueryToken(typed)).toBe(word);
});

// "banana" comes to "bnn", then to "bn" once doubled letters are merged, which is under the three
// that a skeleton needs.
it.each([
  ['shwrm', ['shawarma', 'shawerma']],
  ['kshr', ['koshari', 'kushari', 'koshary']],
  ['mlkh', ['molokhia', 'mulukhiyah']],
  ['kft', ['kofta', 'kefta']],
  ['mkrn', ['macaroni', 'macarona']],
  ['chkn', ['chicken']],
  ['apl', ['apple']],
  [undefined, ['banana', 'coffee', 'rice', 'ful', 'كشري', 'co2la']],
])('leaves %s of %j', (bones, words) => {
  expect(words.map(skeleton)).toEqual(words.map(() => bones));
});

it.each([
  ['chiken', 'chicken', 1, true],
  ['chikn', 'chicken', 1, false],
  ['chikn', 'chicken', 2, true],
  ['كشرى', 'كشري', 1, true],
  ['abcd', 'badc', 2, false],
  ['', 'ab', 2, true],
  ['same', 'same', 0, true],
])('%s is %s but for %i letters: %s', (first, second, bound, isNear) => {
  expect(editDistanceWithin(first, second, bound)).toBe(isNear);
  // Checked one way only: "abcd" and "badc" have the same letters, so the bits let them through
  // although they are more than 2 edits apart. Near words must never be dropped by the bits.
  if (isNear) expect(mayBeWithin(letterBits(first), letterBits(second), bound)).toBe(true);
});

it('has each word in one group of synonyms only', () => {
  // Spellings of one group that fold alike are merged first, so a repeated word below is one that
  // two groups share.
  const groups = FOOD_SYNONYMS.map((group) => [...new Set(group.map(normalizeQueryToken))]);
  const words = groups.flat();
  expect(new Set(words).size).toBe(words.length);
  expect(synonymsOf('taameya')).toContain('فلافل');
  expect(synonymsOf('كشري')).toEqual(['كشري']);
});
