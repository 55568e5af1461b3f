// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { removeDatabases } from '../../device/database.testing';
import { EMPTY_STATES } from '../../domain/guide/empty-states';
import { AppProvider } from '../../store/AppProvider';
import { useApp } from '../../store/app-context';
import { closeStorage } from '../../store/storage';
import { secondDraw } from '../app-testing';
import { EmptyState } from './EmptyState';
import { InlineTip } from './InlineTip';
import { GuidePreview } from './persona';
import { useSeenTips } from './use-seen-tips';
import { useTourProgress } from './use-tour-progress';

// Nothing has a size here.
vi.mock('../use-in-view', () => ({ useInView: (_view: unknown, isAsked: boolean) => isAsked }));

afterEach(async () => {
  cleanup();
  await closeStorage();
  removeDatabases();
});

type Guide = ReturnType<typeof useGuide>;
const useGuide = () => ({ app: useApp(), tips: useSeenTips(), tour: useTourProgress() });

function Opened({
  onDraw,
  children,
}: {
  readonly onDraw: (guide: Guide) => void;
  readonly children: ReactNode;
}) {
  const guide = useGuide();
  onDraw(guide);
  return guide.app.ready && children;
}

/** Opens a view over an app without data. Gives what the guide's accessors say at any time. */
async function open(view?: ReactNode): Promise<() => Guide> {
  let guide: Guide | undefined;
  const keep = (drawn: Guide) => {
    guide = drawn;
  };
  render(<Opened onDraw={keep}>{view}</Opened>, { wrapper: AppProvider });
  await waitFor(() => expect(guide?.app.ready).toBe(true));
  await act(() => (guide as Guide).app.update((state) => ({ ...state, locale: 'en', languageTag: 'en' })));
  await secondDraw();
  return () => guide as Guide;
}

it('remembers seen tips and the tour, and changes nothing for nothing', async () => {
  const guide = await open();
  await act(() => guide().tips.markSeen('a'));
  await act(() => guide().tips.markSeen('b'));
  const { state } = guide().app;
  expect(state.seenTips).toEqual(['a', 'b']);
  await act(() => guide().tips.markSeen('a'));
  expect(guide().app.state).toBe(state);

  await act(() => guide().tips.reset());
  expect(guide().tips.isSeen('a')).toBe(false);
  const { state: without } = guide().app;
  await act(() => guide().tips.reset());
  expect(guide().app.state).toBe(without);

  await act(() => guide().tour.change((progress) => ({ ...progress, step: progress.step + 3 })));
  expect(guide().tour.progress).toMatchObject({ status: 'notStarted', step: 3 });
});

it('a tip shows until it is understood, and one that waits for its moment isn’t seen', async () => {
  const onDismiss = vi.fn();
  const guide = await open(
    <>
      <InlineTip id="rest" title="Rest." body="Two minutes" onDismiss={onDismiss} />
      <InlineTip id="later" body="Not yet" when={false} />
    </>,
  );
  expect(screen.getByTestId('tip.rest').textContent).toContain('Rest. Two minutes');
  expect(screen.queryByTestId('tip.later')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Got it' }));
  await waitFor(() => expect(screen.queryByTestId('tip.rest')).toBeNull());
  expect(guide().tips.seen).toEqual(['rest']);
  expect(onDismiss).toHaveBeenCalledOnce();
});

it('a tip that was read goes with the visit, and one with something to do stays', async () => {
  const tips = (
    <>
      <InlineTip id="rest" body="Two minutes" />
      <InlineTip id="alarms" body="They may come late">
        <View />
      </InlineTip>
    </>
  );
  const guide = await open(tips);
  await waitFor(() => expect(guide().tips.seen).toEqual(['rest']), { timeout: 8_000 });
  expect(screen.getByTestId('tip.rest')).toBeTruthy();
  cleanup();
  await open(tips);
  expect(screen.getByTestId('tip.alarms')).toBeTruthy();
  expect(screen.queryByTestId('tip.rest')).toBeNull();
}, 15_000);

it('the coach shows himself as the user or a preview wants it', async () => {
  const tip = <InlineTip id="rest" mood="nod" body="Two minutes" />;
  const guide = await open(
    <>
      {tip}
      <GuidePreview kivoOn={false}>{tip}</GuidePreview>
    </>,
  );
  expect(screen.getAllByTestId('kivo-nod')).toHaveLength(1);
  await act(() => guide().app.update((state) => ({ ...state, mascot: false })));
  expect(screen.queryByTestId('kivo-nod')).toBeNull();
});

it('an empty screen says its own words before the usual ones, and shows buttons that do something', async () => {
  const onSecondary = vi.fn();
  await open(<EmptyState copy={EMPTY_STATES.inbox} body="All read" primary="Go" onSecondary={onSecondary} />);
  expect(screen.getByTestId('empty-state').textContent).toBe('All readSettings');
  expect(screen.getByTestId('kivo-sleep')).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Settings' }));
  expect(onSecondary).toHaveBeenCalledOnce();
});
