/*
 * Draws pulsing placeholder rows while a list loads. The blocks share one animated opacity, so
 * they fade together and the pulse needs no render of its own. Users who prefer reduced motion get
 * the same blocks, standing still.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';
import { useTheme } from '../theme/use-theme';
import { useReducedMotion } from '../use-reduced-motion';

export type LoadingProps = {
  readonly rows?: number | undefined;
  /** The rows that come have a picture at their start. */
  readonly hasPictures?: boolean | undefined;
};

/** Blocks in the shape of rows that are on their way over the net. What the phone has is shown at once instead. */
export function Loading({ rows = 3, hasPictures = false }: LoadingProps) {
  const { text } = useDisplay();
  const { surface2 } = useTheme();
  const opacity = usePulse();
  const block = { backgroundColor: surface2 };
  // One accessible element with one label stands for all blocks. Title widths repeat after three
  // rows: row 3 takes 3 % 3 = 0, so 0.62 again. A grow factor below 1 fills just that share of the
  // free width.
  return (
    <View accessible role="progressbar" aria-busy aria-label={text('بنحمّل…', 'Loading…')}>
      <Animated.View style={{ opacity }}>
        {Array.from({ length: rows }, (_, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a block is its place
          <Row key={row} style={{ minHeight: 60 }}>
            {hasPictures && <View style={[block, styles.picture]} />}
            <View style={{ flex: 1 }}>
              <Row style={{ gap: 0 }}>
                <View style={[block, styles.title, { flexGrow: TITLE_SHARES[row % TITLE_SHARES.length] }]} />
              </Row>
              <Row style={{ gap: 0 }}>
                <View style={[block, styles.subtitle]} />
              </Row>
            </View>
          </Row>
        ))}
      </Animated.View>
    </View>
  );
}

/** Names aren't equally long. */
const TITLE_SHARES = [0.62, 0.48, 0.71];

function usePulse(): Animated.Value {
  const reducedMotion = useReducedMotion();
  // Kept in state, so each render gets the same value and the running animation stays tied to the
  // view.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (reducedMotion) return;
    // The native driver isn't available on the web, so the fade runs in JavaScript there.
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: Platform.OS !== 'web' });
    // One round goes from 1 to 0.45 and back in 1400 ms, so the loop restarts without a jump.
    const pulse = Animated.loop(Animated.sequence([fade(0.45), fade(1)]));
    pulse.start();
    // Runs on unmount and when the motion setting changes. Without the reset, blocks stopped in
    // mid-fade would stay pale.
    return () => {
      pulse.stop();
      opacity.setValue(1);
    };
  }, [opacity, reducedMotion]);
  return opacity;
}

const styles = StyleSheet.create({
  picture: { width: 44, height: 44, borderRadius: 12 },
  title: { height: 14, borderRadius: 7 },
  subtitle: { width: '34%', height: 10, marginTop: 8, borderRadius: 5 },
});
