// @vitest-environment jsdom

import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { removeDatabases } from '../device/database.testing';
import { sampleSet } from '../state/samples';
import { AppProvider } from './AppProvider';
import { useApp, useAppActions } from './app-context';
import { HeldWhileHidden } from './HeldWhileHidden';
import { closeStorage } from './storage';

afterEach(async () => {
  await closeStorage();
  removeDatabases();
});

const openApp = async () => {
  const { result } = renderHook(() => ({ app: useApp(), actions: useAppActions() }), {
    wrapper: AppProvider,
  });
  await waitFor(() => expect(result.current.app.ready).toBe(true));
  return result;
};

it('hands the saved state to every screen, and changes to it', async () => {
  const result = await openApp();
  const { actions } = result.current;
  await act(() =>
    result.current.app.update((state) => ({ ...state, locale: 'en', languageTag: 'en' }), false),
  );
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
});

const seen = vi.fn();

function Tips() {
  const tips = useApp().state.seenTips?.join() ?? 'none';
  seen(tips);
  return <p>{tips}</p>;
}

function SeeTip({ tip }: { readonly tip: string }) {
  const { ready, update } = useApp();
  useEffect(() => {
    if (ready) update((state) => ({ ...state, seenTips: [tip] }));
  }, [ready, update, tip]);
  return <i>{useApp().state.seenTips}</i>;
}

it('leaves a hidden tab as it was until it is shown again', async () => {
  const tab = <Tips />;
  const app = (shown: boolean, tip: string) => (
    <AppProvider>
      <SeeTip tip={tip} />
      <HeldWhileHidden shown={shown}>{tab}</HeldWhileHidden>
    </AppProvider>
  );
  const { rerender } = render(app(true, 'first'));
  await screen.findByText('first', { selector: 'p' });
  rerender(app(false, 'first'));
  seen.mockClear();
  rerender(app(false, 'second'));
  await screen.findByText('second', { selector: 'i' });
  screen.getByText('first', { selector: 'p' });
  expect(seen).not.toHaveBeenCalled();
  rerender(app(true, 'second'));
  screen.getByText('second', { selector: 'p' });
});
