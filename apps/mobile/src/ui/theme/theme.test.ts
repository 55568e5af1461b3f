import { expect, it } from 'vitest';
import { fontFor } from './fonts';
import { velmoThemes } from './palettes';
import { textSize } from './sizes';
import { themeFor } from './use-theme';

it.each([
  [undefined, 'light', 'dark'],
  ['system', 'light', 'light'],
  ['system', 'dark', 'dark'],
  ['system', null, 'dark'],
  ['light', 'dark', 'light'],
  ['dark', 'light', 'dark'],
] as const)('with the setting %s on a phone that is %s, the %s palette', (setting, phone, expected) => {
  expect(themeFor(setting, phone)).toBe(velmoThemes[expected]);
});

it.each([
  [12, 17, 14, 20],
  [16, 22, 19, 27],
  [22, 31, 26, 36],
  [30, 42, 35, 49],
])('draws size %i on lines of %i, or as %i on lines of %i', (size, line, largeSize, largeLine) => {
  expect(textSize(size, false)).toEqual({ fontSize: size, lineHeight: line });
  expect(textSize(size, true)).toEqual({ fontSize: largeSize, lineHeight: largeLine });
});

it.each([
  ['ar-EG', { fontFamily: 'Cairo_700Bold', fontWeight: '700' }],
  ['apc', { fontFamily: 'Cairo_700Bold', fontWeight: '700' }],
  ['en-GB', { fontFamily: 'Rubik_700Bold' }],
  ['pt-BR', { fontFamily: 'Rubik_700Bold' }],
  ['vi', { fontWeight: '700' }],
  ['ja', { fontWeight: '700' }],
])('writes %s in a font that has its letters', (languageTag, font) => {
  expect(fontFor(languageTag, 'bold')).toEqual(font);
});
