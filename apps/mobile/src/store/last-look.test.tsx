// @vitest-environment jsdom

import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { removeDatabases } from '../device/database.testing';
import { writeLastLook } from '../device/last-look';
import { useDisplay } from '../display/display-context';
import { AppProvider } from './AppProvider';
import { useApp } from './app-context';
import { closeStorage } from './storage';

afterEach(async () => {
  cleanup();
  await closeStorage();
  removeDatabases();
});

const open = () =>
  renderHook(() => ({ app: useApp(), display: useDisplay() }), { wrapper: AppProvider }).result;

it('opens in the colours, the language and the text size of the last time, before the saved data is there', async () => {
  const first = open();
  expect(first.current).toMatchObject({ app: { ready: false }, display: { locale: 'en', theme: 'light' } });
  await waitFor(() => expect(first.current.app.ready).toBe(true));
  await act(() => first.current.app.update((state) => ({ ...state, theme: 'dark', largeMode: true })));
  await waitFor(() => expect(localStorage.getItem('velmo-last-look')).toContain('dark'));
  cleanup();

  expect(open().current).toMatchObject({
    app: { ready: false },
    display: { locale: 'en', theme: 'dark', largeMode: true },
  });
});

it('opens in a language that the phone is not set to', () => {
  writeLastLook('{"locale":"ar","languageTag":"ar"}');
  expect(open().current).toMatchObject({ app: { ready: false }, display: { locale: 'ar', rtl: true } });
});

it('opens without a readable last look', () => {
  writeLastLook('{"theme":"purple"');
  expect(open().current.display.theme).toBe('light');
});
