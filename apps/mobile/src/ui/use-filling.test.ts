// @vitest-environment jsdom
import { act, cleanup, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useFilling } from './use-filling';
import * as motion from './use-reduced-motion';

const isReduced = vi.spyOn(motion, 'useReducedMotion');

// The fake clock has to drive animation frames and `performance.now` as well, since the hook works
// out its progress from both.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

it('fills from empty, then moves on from where it is', () => {
  isReduced.mockReturnValue(false);
  const { result, rerender } = renderHook(useFilling, { initialProps: 0.8 });
  expect(result.current).toBe(0);
  pass(100);
  expect(result.current).toBeGreaterThan(0);
  expect(result.current).toBeLessThan(0.8);
  // 400 ms in all, past the run of 300: the last frame sets the exact value.
  pass(300);
  expect(result.current).toBe(0.8);

  rerender(0.4);
  pass(50);
  // From 0.8 it has come down to about 0.63 by now; a fresh start from empty would be near 0.17.
  expect(result.current).toBeGreaterThan(0.4);
  pass(350);
  expect(result.current).toBe(0.4);
});

it('is there at once with reduced motion', () => {
  isReduced.mockReturnValue(true);
  const { result, rerender } = renderHook(useFilling, { initialProps: 0.8 });
  // The share itself is returned, without waiting for a frame.
  expect(result.current).toBe(0.8);
  rerender(0.4);
  expect(result.current).toBe(0.4);
});
