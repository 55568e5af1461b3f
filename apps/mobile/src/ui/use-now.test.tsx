// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createVisibility, VisibilityContext } from '../store/visibility';
import { useNow } from './use-now';

const MINUTE = 60_000;
const wait = (minutes: number) => act(() => vi.advanceTimersByTime(minutes * MINUTE));

beforeEach(() => vi.useFakeTimers({ now: Date.parse('2026-01-15T10:00:00Z') }));
afterEach(() => vi.useRealTimers());

it('takes the time every five minutes, on return to the app and with a new interval', () => {
  const { result, rerender, unmount } = renderHook((refreshMs?: number) => useNow(refreshMs));
  const clock = () => result.current.slice(11, 16);
  wait(4);
  expect(clock()).toBe('10:00');
  wait(1);
  expect(clock()).toBe('10:05');

  wait(2);
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(clock()).toBe('10:07');

  wait(1);
  rerender(MINUTE);
  expect(clock()).toBe('10:08');
  wait(1);
  expect(clock()).toBe('10:09');

  unmount();
  expect(vi.getTimerCount()).toBe(0);
});

it('stands still on a hidden screen, without a timer, and is right when that is shown again', () => {
  const screen = createVisibility(true);
  const { result } = renderHook(() => useNow(MINUTE), {
    wrapper: ({ children }) => <VisibilityContext value={screen}>{children}</VisibilityContext>,
  });
  act(() => screen.set(false));
  expect(vi.getTimerCount()).toBe(0);
  wait(7);
  expect(result.current.slice(11, 16)).toBe('10:00');
  act(() => screen.set(true));
  expect(result.current.slice(11, 16)).toBe('10:07');
  wait(1);
  expect(result.current.slice(11, 16)).toBe('10:08');
  // The clock was ahead, and is put right meanwhile.
  act(() => screen.set(false));
  vi.setSystemTime(Date.parse('2026-01-15T08:30:00Z'));
  act(() => screen.set(true));
  expect(result.current.slice(11, 16)).toBe('08:30');
});
