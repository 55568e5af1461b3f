import { expect, it } from 'vitest';
import { shownTheme } from '../../display/display-context';
import { controlEdge } from './edges';
import { fontFor } from './fonts';
import { velmoThemes } from './palettes';
import { textSize } from './sizes';

it.each([
  [undefined, 'light', 'dark'],
  ['system', 'light', 'light'],
  ['system', 'dark', 'dark'],
  ['system', null, 'dark'],
  ['light', 'dark', 'light'],
  ['dark', 'light', 'dark'],
] as const)('with the setting %s on a phone that is %s, it is %s', (setting, phone, expected) => {
  expect(shownTheme(setting, phone)).toBe(expected);
});

it.each(Object.entries(velmoThemes))(
  'the edge of a control can be seen on every ground: %s',
  (_name, theme) => {
    for (const ground of [theme.bg, theme.surface, theme.surface2, theme.soft]) {
      expect(contrast(controlEdge(theme), ground)).toBeGreaterThanOrEqual(3);
    }
  },
);

/** Of two colours, as readers with weak sight are promised it. */
function contrast(one: string, other: string): number {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

function luminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => {
    const share = Number.parseInt(color.slice(at, at + 2), 16) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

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
  ['ar-EG', { fontFamily: 'Cairo_700Bold' }],
  ['apc', { fontFamily: 'Cairo_700Bold' }],
  ['en-GB', { fontFamily: 'Rubik_700Bold' }],
  ['pt-BR', { fontFamily: 'Rubik_700Bold' }],
  ['vi', { fontWeight: '700' }],
  ['ja', { fontWeight: '700' }],
])('writes %s in a font that has its letters', (languageTag, font) => {
  expect(fontFor(languageTag, 'bold')).toEqual(font);
});
