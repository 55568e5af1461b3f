// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { expect, it } from 'vitest';
import { useScrollEdges } from './use-scroll-edges';

it('tells what a scroller hides, before and while it is scrolled', () => {
  const { result } = renderHook(useScrollEdges);
  const { onContentSizeChange, onLayout, onScroll } = result.current.handlers;
  const hidden = () => [result.current.above, result.current.below];
  const scrollTo = (y: number) =>
    act(() => onScroll({ nativeEvent: { contentOffset: { y } } } as NativeSyntheticEvent<NativeScrollEvent>));

  act(() => onContentSizeChange(300, 900));
  expect(hidden()).toEqual([false, false]);
  act(() => onLayout({ nativeEvent: { layout: { height: 400 } } } as LayoutChangeEvent));
  expect(hidden()).toEqual([false, true]);
  scrollTo(200);
  expect(hidden()).toEqual([true, true]);
  scrollTo(499.6);
  expect(hidden()).toEqual([true, false]);
  // What is folded in needs no line.
  act(() => onContentSizeChange(300, 300));
  scrollTo(0);
  expect(hidden()).toEqual([false, false]);
});
