/*
 * Covers the parent with a plain view and writes opacity and transform straight to its DOM element
 * each time an animated value changes, so React does not render per frame. The origin goes through
 * the normal style, as it is not animated.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MovingViewProps } from './MovingView';

type Value = string | number;
type Follower = { readonly update: () => void };

/** What an animated value offers to the library's own views. */
type Moved = {
  readonly __getValue: () => Value;
  readonly __addChild: (follower: Follower) => void;
  readonly __removeChild: (follower: Follower) => void;
};

/** The library's view is drawn anew for each frame in a browser; here the element follows by itself. */
export function MovingView({ opacity = 1, transform, transformOrigin, children }: MovingViewProps) {
  const view = useRef<View>(null);
  // A layout effect runs before the browser paints, so the sheet never shows without its first
  // opacity and transform.
  useLayoutEffect(() => {
    const { style } = view.current as unknown as HTMLElement;
    // `[{ translateY: a }, { rotate: b }]` becomes name and value pairs in the same order, which
    // matters because CSS transforms do not commute.
    const steps = Array.isArray(transform) ? transform.flatMap((step) => Object.entries<unknown>(step)) : [];
    const follower = {
      update: () => {
        style.opacity = String(current(opacity));
        style.transform = steps.map(([name, value]) => `${name}(${inCss(name, current(value))})`).join(' ');
      },
    };
    // Plain numbers and strings cannot be followed, so they are only read in `update`.
    const moved = [opacity, ...steps.map(([, value]) => value)].filter(isMoved);
    for (const value of moved) value.__addChild(follower);
    follower.update();
    return () => {
      for (const value of moved) value.__removeChild(follower);
    };
  }, [opacity, transform]);
  return (
    <View ref={view} style={[StyleSheet.absoluteFill, transformOrigin && { transformOrigin }]}>
      {children}
    </View>
  );
}

const isMoved = (value: unknown): value is Moved =>
  typeof value === 'object' && value !== null && '__getValue' in value;

const current = (value: unknown): Value => (isMoved(value) ? value.__getValue() : (value as Value));

/**
 * CSS lengths need a unit: `translateY` 12 becomes `12px`, while a scale of 1.03 stays bare.
 */
const inCss = (name: string, value: Value): Value =>
  name.startsWith('translate') && typeof value === 'number' ? `${value}px` : value;
