// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { TOUR_STOPS } from '../../domain/guide/tour-stops';
import { useTourSequence } from './use-tour-sequence';

function begin(stops = TOUR_STOPS) {
  const told = { onEnter: vi.fn(), onFinish: vi.fn(), onSkip: vi.fn() };
  const { result } = renderHook(() => useTourSequence({ stops, ...told }));
  return { result, ...told };
}

it('leads from stop to stop and tells which ones no screen showed', () => {
  const { result, onEnter, onFinish } = begin(TOUR_STOPS.slice(0, 3));
  act(() => result.current.begin());
  // Twice before anything is drawn, as from two quick timers.
  act(() => {
    result.current.missing();
    result.current.missing();
  });
  expect(result.current).toMatchObject({ step: 3, total: 3, running: true });
  act(() => result.current.next());
  // A missing stop was entered too before it was left, so `onEnter` hears of all three, while
  // `onFinish` gets just the two left as missing.
  expect(onEnter.mock.calls.map(([stop]) => stop.id)).toEqual(['home', 'askKivo', 'train']);
  expect(onFinish).toHaveBeenCalledExactlyOnceWith(['home', 'askKivo']);
  expect(result.current).toMatchObject({ index: -1, running: false, paused: false });
});

it('rests while the user tries a control, and ends where he skips', () => {
  const { result, onSkip } = begin();
  // 10 lies past the end and is pulled back to the last stop, index 5, hence step 6.
  act(() => result.current.begin(10));
  act(() => result.current.pause());
  expect(result.current).toMatchObject({ step: 6, running: false, paused: true });
  act(() => result.current.resume());
  expect(result.current.running).toBe(true);
  act(() => result.current.skip());
  expect(onSkip).toHaveBeenCalledExactlyOnceWith(TOUR_STOPS[5], 5);
  expect(result.current.stop).toBeUndefined();
});

it('stays idle without stops', () => {
  const { result, onEnter } = begin([]);
  // Without stops the last index is 0 - 1 = -1, which is also the idle one, so no stop is entered.
  act(() => result.current.begin());
  expect(result.current.index).toBe(-1);
  expect(onEnter).not.toHaveBeenCalled();
});
