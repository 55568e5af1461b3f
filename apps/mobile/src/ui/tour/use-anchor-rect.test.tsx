// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import type { View } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { tourAnchors } from './tour-anchors';
import { useAnchorRect } from './use-anchor-rect';

beforeEach(() => {
  vi.useFakeTimers();
  // This page has no size of its own.
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(640);
  // The resize has the window's size read again, now with the mocked height of 640.
  window.dispatchEvent(new Event('resize'));
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const CORNER = { current: null };

/** A control on a page, and what tells where it lies. */
function place(y: number, reveal?: () => void) {
  // Looked up at each measuring, so a test moves the control by writing to `at.y`.
  const at = { y };
  const view = {
    measureInWindow: (tell: (...rect: number[]) => void) => tell(10, at.y, 200, 50),
  } as unknown as View;
  // The registry is shared by the whole module: a test that doesn't call `leave` hands its entry
  // on to the next.
  const leave = tourAnchors.register('food', { ref: { current: view }, ...(reveal && { reveal }) });
  return { at, leave };
}

function pointAt(anchorId: string | null) {
  const onMissing = vi.fn();
  const { result, rerender } = renderHook((id: string | null) => useAnchorRect(id, CORNER, onMissing), {
    initialProps: anchorId,
  });
  return { result, rerender, onMissing };
}

/**
 * The async form lets promises settle between timers. The hook awaits its measurement before it
 * sets a timer.
 */
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

it('brings a place into sight, and again after the user scrolled on meanwhile', async () => {
  const { at, leave } = place(5000, () => {
    at.y = 100;
  });
  const { result, rerender, onMissing } = pointAt('food');
  await wait(400);
  expect(result.current).toMatchObject({ y: 100 });

  rerender(null);
  // The foot now lies at -900 + 50 = -850, above the window. The rest at null has cleared the
  // earlier request; otherwise its 350 ms would be over by now and the place reported instead of
  // revealed.
  at.y = -900;
  rerender('food');
  await wait(400);
  expect(result.current).toMatchObject({ y: 100 });
  expect(onMissing).not.toHaveBeenCalled();
  leave();
});

it('reports a place that stays out of sight, after one try', async () => {
  const reveal = vi.fn();
  const { leave } = place(5000, reveal);
  const { result, onMissing } = pointAt('food');
  // At 300 ms the second measurement is still to come. It runs at 350, finds y 5000 again and no
  // time left.
  await wait(300);
  expect(onMissing).not.toHaveBeenCalled();
  await wait(100);
  expect(onMissing).toHaveBeenCalledOnce();
  expect(reveal).toHaveBeenCalledOnce();
  expect(result.current).toBeNull();
  leave();
});
