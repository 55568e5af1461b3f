// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import { renderWith } from '../testing';
import { Mascot } from './Mascot';
import { useTapReaction } from './use-tap-reaction';

// Takes down what a test has rendered, so that `screen` in the next one finds only its own tree.
afterEach(cleanup);

describe('taps', () => {
  // The reaction ends by a timer, so the clock is moved by hand. `void` drops the return value, as
  // the hook needs none.
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  // `shown` reads `result.current` afresh at each call, because every render replaces it. `tap`
  // goes through `act`, so that the new state is in place before the next look.
  const open = (mood: MascotMood) => {
    const { result, rerender } = renderHook(useTapReaction, { initialProps: mood });
    return { shown: () => result.current[0], tap: () => act(result.current[1]), rerender };
  };

  it('show one mood after the other, until he is left alone for a while', () => {
    const { shown, tap } = open('idle');
    const seen = [1, 2, 3].map(() => {
      tap();
      act(() => void vi.advanceTimersByTime(1000));
      return shown();
    });
    expect(seen).toEqual(['wave', 'curl', 'cheer']);
    // The last tap was 1000 ms before this, so cheer is still shown after 2199 ms and gone after
    // 2200. The pauses of one second between taps are too short to end the series.
    act(() => void vi.advanceTimersByTime(1199));
    expect(shown()).toBe('cheer');
    act(() => void vi.advanceTimersByTime(1));
    expect(shown()).toBe('idle');
  });

  it('count for nothing once he has a new mood', () => {
    const { shown, tap, rerender } = open('idle');
    tap();
    // No time passes here: the new mood must win at once, not when the reaction runs out.
    rerender('sleep');
    expect(shown()).toBe('sleep');
  });
});

it('is a button, but not while he thinks or worries, nor where he is a mere picture', () => {
  const { rerender } = renderWith({ locale: 'en' }, <Mascot mood="sleep" />);
  // Checked before the tap too, or the later match would prove nothing.
  expect(turnsOf('sleep')).not.toContain('rotate(120deg)');
  fireEvent.click(screen.getByRole('button', { name: 'Say hi to Coach Kivo' }));
  // He waves.
  expect(turnsOf('sleep')).toContain('rotate(120deg)');
  for (const view of [
    <Mascot key="1" mood="think" />,
    <Mascot key="2" mood="concern" />,
    <Mascot key="3" mood="idle" interactive={false} />,
  ]) {
    // Each view has its own key, so React mounts it anew and no state of the one before is carried
    // over.
    rerender(view);
    expect(screen.queryByRole('button')).toBeNull();
  }
});

it('stands still with the dumbbell half raised for users who want no motion', () => {
  render(<Mascot mood="curl" />);
  expect(turnsOf('curl')).toContain('rotate(-115deg)');
});

/**
 * Gives the whole inline transform of each turned element, so a match needs the full string and
 * not a part of it. The figure is still found under the mood it was given, even while a tap makes
 * it wave.
 */
const turnsOf = (mood: MascotMood) =>
  Array.from(
    screen.getByTestId(`kivo-${mood}`).querySelectorAll<HTMLElement>('[style*=rotate]'),
    ({ style }) => style.transform,
  );
