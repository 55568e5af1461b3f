// @vitest-environment jsdom

import { renderHook } from '@testing-library/react';
import { setLanguagePack } from '@velmo/localisation';
import type { ComponentProps } from 'react';
import { Dimensions } from 'react-native';
import { afterEach, describe, expect, it, vi } from 'vitest';
import {
  DisplayContext,
  DisplayPreview,
  type DisplaySettings,
  useDisplay,
  useDisplayValue,
} from './display-context';

const SQUAT = { ar: 'سكوات', en: 'Squat' };
const isExerciseName = (pair: { en: string }) => pair.en === SQUAT.en;
const egyptian: DisplaySettings = { locale: 'ar-EG', languageTag: 'ar-EG' };

const displayOf = (settings: DisplaySettings) =>
  renderHook((current: DisplaySettings) => useDisplayValue(current, isExerciseName), {
    initialProps: settings,
  });

afterEach(() => {
  setLanguagePack(null);
  displayOf(egyptian);
});

it('shows Egyptian Arabic outside the store', () => {
  const { current } = renderHook(useDisplay).result;
  expect(current).toMatchObject({ rtl: true, westernDigits: false, locale: 'ar-EG', languageTag: 'ar-EG' });
  expect(current.text('أهلًا', 'Hello')).toBe('أهلًا');
});

describe('the display value', () => {
  it.each([
    ['Egyptian Arabic', egyptian, { rtl: true, westernDigits: false }],
    ['chosen digits', { ...egyptian, numerals: 'western' }, { rtl: true, westernDigits: true }],
    ['digits of the country', { locale: 'ar', languageTag: 'ar-MA' }, { rtl: true, westernDigits: true }],
    [
      'English',
      { locale: 'en', numerals: 'western' },
      { rtl: false, westernDigits: false, languageTag: 'en' },
    ],
    ['Persian over English', { locale: 'en', languageTag: 'fa' }, { rtl: true, westernDigits: false }],
  ] as const)('follows the settings: %s', (_case, settings, expected) => {
    expect(displayOf(settings).result.current).toMatchObject(expected);
  });

  it('keeps its identity until something that shows changes', () => {
    const { result, rerender } = displayOf({ ...egyptian, region: { country: 'EG' } });
    const first = result.current;
    rerender({ ...egyptian, region: { country: 'EG' } });
    expect(result.current).toBe(first);

    rerender({ ...egyptian, region: { country: 'EG' }, largeMode: true });
    const large = result.current;
    expect(large).not.toBe(first);

    setLanguagePack({ v: 1, tag: 'fr', coverage: 1, messages: {} });
    rerender({ ...egyptian, region: { country: 'EG' }, largeMode: true });
    expect(result.current).not.toBe(large);
  });

  it.each([
    [1, false, { largeMode: false, enlarged: false }],
    [Math.fround(1.3), false, { largeMode: true, enlarged: false }],
    [1, true, { largeMode: true, enlarged: true }],
  ])(
    'makes room for large text, but leaves to the phone (%s) what it enlarges',
    (fontScale, own, expected) => {
      const phone = vi
        .spyOn(Dimensions, 'get')
        .mockReturnValue({ width: 360, height: 640, scale: 2, fontScale });
      expect(displayOf({ ...egyptian, largeMode: own }).result.current).toMatchObject(expected);
      phone.mockRestore();
    },
  );

  it('adds the English name to exercises only, and only in Arabic', () => {
    const region = { country: 'EG', englishExerciseSubtitles: true };
    const { name } = displayOf({ ...egyptian, region }).result.current;
    expect(name(SQUAT)).toBe('سكوات · Squat');
    expect(name({ ar: 'بنش', en: 'Bench' })).toBe('بنش');
    expect(displayOf({ locale: 'en', region }).result.current.name(SQUAT)).toBe('Squat');
  });
});

it('previews another language, or another look, and keeps the rest', () => {
  const { current: display } = displayOf({ ...egyptian, theme: 'light', largeMode: true }).result;
  const previewOf = (preview: Partial<ComponentProps<typeof DisplayPreview>>) =>
    renderHook(useDisplay, {
      wrapper: ({ children }) => (
        <DisplayContext value={display}>
          <DisplayPreview {...preview}>{children}</DisplayPreview>
        </DisplayContext>
      ),
    }).result.current;

  const english = previewOf({ locale: 'en' });
  expect(english).toMatchObject({ rtl: false, languageTag: 'en', theme: 'light', largeMode: true });
  expect(english.text('أهلًا', 'Hello')).toBe('Hello');
  expect(previewOf({ theme: 'dark', largeMode: false })).toMatchObject({
    rtl: true,
    locale: 'ar-EG',
    theme: 'dark',
    largeMode: false,
  });
});
