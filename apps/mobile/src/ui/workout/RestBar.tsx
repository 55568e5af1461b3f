/*
 * Shows the rest that is left as a bar sliding out of its track. An effect reads the session's
 * times, puts the bar where it belongs and starts one animation for the remaining time: `Animated`
 * on a phone, the browser's own on the web. When the end, the pause, the length or the direction
 * changes, the running animation is stopped and the place is worked out again.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useTheme } from '../theme/use-theme';

export type RestBarProps = {
  readonly session: Pick<WorkoutSession, 'restEndsAt' | 'pausedAt'>;
  readonly totalSeconds: number;
  /** It lies on lime. */
  readonly isLast: boolean;
};

/** The rest as a bar that runs out by itself: nothing is drawn anew for it. */
export function RestBar({ session: { restEndsAt, pausedAt }, totalSeconds, isLast }: RestBarProps) {
  const { rtl } = useDisplay();
  const { accent, onAccent } = useTheme();
  const [width, setWidth] = useState(0);
  const [gone] = useState(() => new Animated.Value(0));
  const bar = useRef<View>(null);
  useEffect(() => {
    // In a pause the time stands at `pausedAt`, so the bar keeps its place however long the pause
    // lasts.
    const nowMs = pausedAt === null ? Date.now() : Date.parse(pausedAt);
    const leftMs = restEndsAt === null ? 0 : Math.max(0, Date.parse(restEndsAt) - nowMs);
    // With 30 s left of 120 s, `gone` starts at 1 - 30000 / 120000 = 0.75. If 150 s are left of
    // 120 s, the whole becomes 150 s and the bar starts full, not below 0. The 1 prevents a
    // division by zero.
    const allMs = Math.max(leftMs, totalSeconds * 1000, 1);
    gone.setValue(1 - leftMs / allMs);
    if (pausedAt !== null || leftMs === 0) return;
    if (Platform.OS === 'web') return runInBrowser(bar.current, leftMs, rtl);
    const run = Animated.timing(gone, {
      toValue: 1,
      duration: leftMs,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    run.start();
    return () => run.stop();
  }, [gone, restEndsAt, pausedAt, totalSeconds, rtl]);
  // At 0.75 a bar 320 wide is moved by -240, or by 240 where the text runs from right to left.
  const translateX = gone.interpolate({ inputRange: [0, 1], outputRange: [0, rtl ? width : -width] });
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, { backgroundColor: isLast ? `${onAccent}1F` : '#FFFFFF1F' }]}
    >
      <Animated.View
        ref={bar}
        style={[styles.bar, { backgroundColor: isLast ? onAccent : accent, transform: [{ translateX }] }]}
      />
    </View>
  );
}

/** There each step of `Animated` would be drawn by the page itself, sixty times a second for minutes. */
function runInBrowser(bar: unknown, leftMs: number, rtl: boolean): (() => void) | undefined {
  if (!(bar instanceof HTMLElement)) return undefined;
  // Only the end is given, so the browser starts from the transform the bar already has. The
  // percentage is of the bar's own width.
  const gone = { transform: `translateX(${rtl ? 100 : -100}%)` };
  // Without `forwards` the bar would jump back to its styled place once the time is up.
  const run = bar.animate(gone, { duration: leftMs, fill: 'forwards' });
  return () => run.cancel();
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden', height: 7 },
  bar: { height: 7, borderRadius: 4 },
});
