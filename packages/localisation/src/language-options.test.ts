import { expect, it } from 'vitest';
import { languageOptions, matchesLanguage } from './language-options';
import { ARABIC_REGIONS, ENGLISH_REGIONS } from './resolve-language';

const options = languageOptions(ARABIC_REGIONS, ENGLISH_REGIONS);
const found = (query: string) =>
  options.filter((option) => matchesLanguage(option, query)).map(({ tag }) => tag);

it('lists each language once, with names instead of codes', () => {
  const tags = options.map(({ tag }) => tag);
  expect(new Set(tags).size).toBe(tags.length);
  expect(tags.slice(0, 4)).toEqual(['ar', 'ar-EG', 'ar-SA', 'ar-AE']);
  const others = options.filter(({ group }) => group === 'other');
  expect(others).toHaveLength(27 + 157);
  expect(others.slice(26, 29).map(({ tag }) => tag)).toEqual(['sw', 'aa', 'ab']);
  expect(others.filter(({ tag, nativeName }) => nativeName === tag)).toEqual([]);
  expect(others.find(({ tag }) => tag === 'am')).toMatchObject({
    nativeName: 'አማርኛ',
    englishName: 'Amharic',
  });
});

it.each([
  ['espanol', ['es']],
  ['  ČEŠTINA ', ['cs']],
  ['عماني', ['ar-OM', 'acx']],
  ['(GB)', []],
  ['zh-h', ['zh-Hans', 'zh-Hant']],
])('finds by "%s" %j', (query, tags) => {
  expect(found(query)).toEqual(tags);
});

it('finds everything before anything is typed', () => {
  expect(found(' ')).toHaveLength(options.length);
});
