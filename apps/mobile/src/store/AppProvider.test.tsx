// @vitest-environment jsdom

import { act, cleanup, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { removeDatabases } from '../device/database.testing';
import { useDisplay } from '../display/display-context';
import { sampleSession, sampleSet } from '../state/samples';
import { AppProvider } from './AppProvider';
import { type AppActions, useApp, useAppActions, useAppState, useAppStatus } from './app-context';
import { HeldWhileHidden } from './HeldWhileHidden';
import { closeStorage } from './storage';

afterEach(async () => {
  cleanup();
  drawn.mockClear();
  await closeStorage();
  removeDatabases();
});

/** Called with the name of each view that is drawn. */
const drawn = vi.fn();
const draws = () => {
  const names = drawn.mock.calls.map(([name]) => name);
  drawn.mockClear();
  return names;
};

it('hands the saved state to every screen, and changes to it', async () => {
  const { result } = renderHook(() => ({ app: useApp(), actions: useAppActions() }), {
    wrapper: AppProvider,
  });
  await waitFor(() => expect(result.current.app.ready).toBe(true));
  const { actions } = result.current;
  await act(() => result.current.app.update((state) => ({ ...state, locale: 'en', languageTag: 'en' })));
  expect(result.current.app).toMatchObject({ rtl: false, westernDigits: false, active: undefined });
  expect(result.current.app.text('أهلًا', 'Hello')).toBe('Hello');

  await act(() => actions.logSet(sampleSet(1), 0));
  expect(result.current.actions).toBe(actions);
  expect(actions.current()).toBe(result.current.app.state);
  expect(actions.current().sets).toHaveLength(1);
});

it('says so where it is missing', () => {
  expect(() => renderHook(useApp)).toThrow('AppProvider missing');
  expect(() => renderHook(useAppActions)).toThrow('AppProvider missing');
  expect(() => renderHook(() => useAppState(({ unit }) => unit))).toThrow('AppProvider missing');
});

function Tips() {
  const tips = useAppState(({ seenTips }) => seenTips?.join() ?? 'none');
  drawn('tips');
  return <p>{tips}</p>;
}

function Training() {
  const { unit, sets } = useAppState((state) => ({ unit: state.unit, sets: state.sets }));
  drawn('training');
  const summary = `${sets.length} sets in ${unit}`;
  return <p>{summary}</p>;
}

function Greeting() {
  const { text } = useDisplay();
  drawn('greeting');
  return <p>{text('أهلًا', 'Hello')}</p>;
}

function Everything() {
  const { state } = useApp();
  drawn('everything');
  const tips = `tips: ${state.seenTips?.join() ?? 'none'}`;
  return <p>{tips}</p>;
}

const views = (
  <>
    <Tips />
    <Training />
    <Greeting />
    <Everything />
  </>
);

/** Reads the same in three ways. */
function Trio() {
  const one = useAppState(({ seenTips }) => seenTips?.length ?? 0);
  const two = useApp().state.seenTips?.length ?? 0;
  const { length: three } = useAppState(({ seenTips }) => seenTips ?? NO_TIPS);
  drawn(new Set([one, two, three]).size);
  return null;
}
const NO_TIPS: readonly string[] = [];

type TabProps = {
  readonly shown: boolean;
  readonly onOpen: (app: AppActions) => void;
  readonly children: ReactNode;
};

function Tab({ shown, onOpen, children }: TabProps) {
  const ready = useAppStatus((status) => status.ready);
  onOpen(useAppActions());
  return ready && <HeldWhileHidden shown={shown}>{children}</HeldWhileHidden>;
}

/** Opens views in the app, in a tab that can be hidden. */
async function openTab(children: ReactNode = views) {
  const onOpen = vi.fn<TabProps['onOpen']>();
  const tab = (shown: boolean) => (
    <AppProvider>
      <Tab shown={shown} onOpen={onOpen}>
        {children}
      </Tab>
    </AppProvider>
  );
  const { rerender } = render(tab(true));
  await screen.findByText('none');
  // What the app does once it is open changes the data too.
  do await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  while (draws().length > 0);
  return {
    show: (shown: boolean) => rerender(tab(shown)),
    update: (mutator: Parameters<AppActions['update']>[0]) =>
      act(async () => onOpen.mock.lastCall?.[0].update(mutator)),
  };
}

it('draws a view anew only when what it reads has changed', async () => {
  const { update } = await openTab();
  await update((state) => ({ ...state, seenTips: ['a'] }));
  expect(draws()).toEqual(['tips', 'everything']);
  await update((state) => ({ ...state, sets: [...state.sets, sampleSet(1)] }));
  expect(draws()).toEqual(['training', 'everything']);
  await update((state) => ({ ...state, sessions: [sampleSession(1)] }));
  expect(draws()).toEqual(['everything']);
  await update((state) => ({ ...state, locale: 'en', languageTag: 'en', languagePreference: 'en' }));
  expect(draws()).toEqual(['greeting', 'everything']);
  screen.getByText('Hello');
});

it('leaves a hidden tab alone, and then draws what has changed meanwhile, once', async () => {
  const { update, show } = await openTab();
  show(false);
  await update((state) => ({ ...state, seenTips: ['a'] }));
  await update((state) => ({ ...state, seenTips: ['a', 'b'], theme: 'dark' }));
  expect(draws()).toEqual([]);
  screen.getByText('none');

  show(true);
  screen.getByText('a,b');
  screen.getByText('tips: a,b');
  expect(draws().sort()).toEqual(['everything', 'everything', 'greeting', 'tips']);

  show(false);
  show(true);
  expect(draws()).toEqual([]);
});

it('never shows two moments at once', async () => {
  const { update, show } = await openTab(
    <>
      <Tips />
      <Trio />
    </>,
  );
  await update((state) => ({ ...state, seenTips: ['a'] }));
  show(false);
  await update((state) => ({ ...state, seenTips: ['a', 'b'] }));
  show(true);
  expect(new Set(draws())).toEqual(new Set(['tips', 1]));
});
