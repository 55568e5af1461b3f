// @vitest-environment jsdom
import { cleanup, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { type AppActions, AppActionsContext, ViewSourceContext } from '../../store/app-context';
import { services } from '../../store/services';
import { secondDraw } from '../app-testing';
import { router } from '../router.testing';
import { renderWith } from '../testing';
import { InitialDisc } from './InitialDisc';
import { KivoFace } from './KivoFace';
import { LevelAvatar } from './LevelAvatar';
import { MenuCard } from './MenuCard';
import { MenuRow } from './MenuRow';
import { useReplayTour } from './use-replay-tour';

/**
 * The spy stays in place for the whole file; the last test reads from it what was reported.
 */
const track = vi.spyOn(services, 'track');

// Clears the calls that earlier tests left on the shared mocks, without which "not called" and
// "exactly once" would depend on the order of the tests.
beforeEach(() => vi.clearAllMocks());
afterEach(cleanup);

it('a menu row speaks all that it shows, and is a button only when it leads somewhere', () => {
  renderWith({ locale: 'en' }, <MenuRow title="Language" value="English" onPress={() => {}} />);
  expect(screen.getByRole('button', { name: 'Language, English' })).toBeTruthy();
  // The first row has to go before the second is drawn, or its button would still be found by the
  // query below.
  cleanup();
  renderWith({ locale: 'en' }, <MenuRow title="Language" testID="row" />);
  expect(screen.getByTestId('row')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

// Spaces around a name are trimmed. The lion takes two UTF-16 units, yet comes out whole, because
// destructuring a string walks it by code points. A blank name leaves no letter at all, so the
// default '?' steps in.
it.each([
  [' Omar ', 'O'],
  ['عمر', 'ع'],
  ['🦁 Leo', '🦁'],
  ['  ', '?'],
])('the disc of "%s" shows %s', (name, letter) => {
  const { container } = renderWith({ locale: 'en' }, <InitialDisc name={name} />);
  expect(container.textContent).toBe(letter);
});

it('a menu card draws lines only between the rows that are there', () => {
  renderWith(
    { locale: 'en' },
    <MenuCard testID="card">
      {null}
      <Text>One</Text>
      {false}
      <Text>Two</Text>
    </MenuCard>,
  );
  // The empty text in the middle is the line, a view without content. Its place shows that no line
  // comes before the first row, after the last, or for the `null` and `false`.
  expect(Array.from(screen.getByTestId('card').children, (child) => child.textContent)).toEqual([
    'One',
    '',
    'Two',
  ]);
});

it.each([
  [1.4, 1],
  [0.5, 0.5],
  [Number.NaN, undefined],
])('a level of %d fills %s of the ring', (progress, share) => {
  // Size 105 less the stroke of 5 gives a radius of 50, and so a ring of 100 × π, about 314.16.
  // Half of it is a dash of about 157.08.
  const { container } = render(<LevelAvatar initials="MH" progress={progress} size={105} label="Level 4" />);
  // The first circle is the grey track, which is skipped; the next is the arc, if there is one.
  const [, arc] = container.querySelectorAll('circle');
  const dashes = arc?.getAttribute('stroke-dasharray')?.split(',').map(Number);
  // For NaN no arc is drawn, so there are no dashes to read, and `share &&` makes the expected
  // value undefined too.
  expect(dashes?.[0]).toEqual(share && expect.closeTo(100 * Math.PI * share));
});

describe('the coach', () => {
  const update = vi.fn<AppActions['update']>();
  // Wraps a view in the two contexts that the coach's parts read, with the given state laid over
  // the initial one. `view` is built once, so each read gives the same object, and `subscribe`
  // never reports a change. `update` is the only action there, so a part that calls another one
  // would fail.
  const around = (state: Partial<AppState>) => {
    const view = { state: { ...initialState(), ...state }, ready: true, error: null };
    return ({ children }: { readonly children: ReactNode }) => (
      <ViewSourceContext value={{ view: () => view, subscribe: () => () => {} }}>
        <AppActionsContext value={{ update } as Partial<AppActions> as AppActions}>
          {children}
        </AppActionsContext>
      </ViewSourceContext>
    );
  };

  // The empty state stands for a user who never chose, and takes its answer from `initialState`.
  it.each([
    [{}, true],
    [{ mascot: true }, true],
    [{ mascot: false }, false],
  ])('shows his face while his persona is on: %o', async (state, isShown) => {
    const { container } = render(<KivoFace />, { wrapper: around(state) });
    await secondDraw();
    expect(container.querySelector('svg') !== null).toBe(isShown);
  });

  it('shows his tour again from the home screen, once that is saved', async () => {
    const { current: replay } = renderHook(useReplayTour, { wrapper: around({}) }).result;
    // The failed save goes first, while `dismissTo` has no calls yet. `replay` turns the rejection
    // into a plain "not saved", so awaiting it doesn't throw, and the app stays on its screen.
    update.mockRejectedValueOnce(new Error('Disk full'));
    await replay('/settings');
    expect(router.dismissTo).not.toHaveBeenCalled();

    update.mockResolvedValueOnce();
    await replay('/settings');
    // '/' is a tab, so `openPath` goes back to it with `dismissTo` instead of pushing a second
    // home screen on top.
    expect(router.dismissTo).toHaveBeenCalledExactlyOnceWith('/');
    expect(track).toHaveBeenCalledWith('ui_action', { control: 'tour_replay', route: '/settings' });
  });
});
