// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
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
