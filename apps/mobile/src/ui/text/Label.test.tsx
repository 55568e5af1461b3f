// @vitest-environment jsdom

import { cleanup, screen } from '@testing-library/react';
import { setLanguagePack } from '@velmo/localisation';
import { afterEach, expect, it } from 'vitest';
import type { DisplaySettings } from '../../display/display-context';
import { renderWith } from '../testing';
import { Label, type LabelProps } from './Label';

afterEach(() => {
  cleanup();
  setLanguagePack(null);
});

const arabic: DisplaySettings = { locale: 'ar-EG' };
const western: DisplaySettings = { locale: 'ar-EG', numerals: 'western' };
const english: DisplaySettings = { locale: 'en' };

const shown = (settings: DisplaySettings, props: LabelProps) => {
  renderWith(settings, <Label testID="label" {...props} />);
  return screen.getByTestId('label');
};

it.each<[string, DisplaySettings, LabelProps, string]>([
  ['digits of the user', western, { children: '٨٠٫٥ كجم' }, '80.5 كجم'],
  ['digits that must stay', western, { children: '١٢٣', keepDigits: true }, '١٢٣'],
  ['English as it is', english, { children: '٨٠ · A' }, '٨٠ · A'],
  ['separators', arabic, { children: 'بنش · ٣' }, 'بنش • ٣'],
  ['no separator inside a word', arabic, { children: 'a·b' }, 'a·b'],
  ["the user's own text", arabic, { children: 'أنا · هو', literal: true }, 'أنا · هو'],
  ['pieces of text', western, { children: ['٣', 42, ' · '] }, '342 • '],
])('rewrites %s', (_case, settings, props, expected) => {
  expect(shown(settings, props).textContent).toBe(expected);
});

it('translates by the language pack, but not what the user wrote', () => {
  setLanguagePack({ v: 1, tag: 'fr', coverage: 1, messages: { Save: 'Enregistrer' } });
  const french: DisplaySettings = { locale: 'en', languageTag: 'fr' };
  expect(shown(french, { children: 'Save' }).textContent).toBe('Enregistrer');
  cleanup();
  expect(shown(french, { children: 'Save', literal: true }).textContent).toBe('Save');
});

it('speaks Arabic separators as commas', () => {
  expect(shown(arabic, { children: 'بنش', 'aria-label': 'بنش · ٣' }).getAttribute('aria-label')).toBe(
    'بنش، ٣',
  );
});

it('grows in large-text mode, and aligns with its language', () => {
  const style = getComputedStyle(shown({ ...arabic, largeMode: true }, { children: 'بنش', size: 14 }));
  expect([style.fontSize, style.lineHeight, style.textAlign]).toEqual(['17px', '24px', 'right']);
});
