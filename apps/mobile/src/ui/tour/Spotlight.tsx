import { Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScreenRect } from './screen-rect';
import { TourBubble, type TourBubbleProps } from './TourBubble';

export type SpotlightProps = Omit<TourBubbleProps, 'room'> & {
  /** Where the control lies that stays bright. */
  readonly rect: ScreenRect;
};

/**
 * Darkens the screen around a control and tells what it is for. Touches do nothing but on the bubble: the control is
 * used once the user wants to try it.
 */
export function Spotlight({ rect, ...bubble }: SpotlightProps) {
  const { width, height } = useWindowDimensions();
  const hole = holeAround(rect, width, height);
  const holeHeight = hole.bottom - hole.top;
  return (
    <Modal
      transparent
      visible
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={bubble.onSkip}
    >
      <View testID="coach-mark" style={styles.screen}>
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.shade}>
          <View style={[styles.dim, { top: 0, left: 0, right: 0, height: hole.top }]} />
          <View style={[styles.dim, { top: hole.bottom, left: 0, right: 0, bottom: 0 }]} />
          <View style={[styles.dim, { top: hole.top, left: 0, width: hole.left, height: holeHeight }]} />
          <View style={[styles.dim, { top: hole.top, left: hole.right, right: 0, height: holeHeight }]} />
          <View
            style={[
              styles.hole,
              { top: hole.top, left: hole.left, width: hole.right - hole.left, height: holeHeight },
            ]}
          >
            <View style={styles.corners} />
          </View>
          <View
            testID="coach-mark.frame"
            style={[
              styles.frame,
              {
                top: hole.top - FRAME,
                left: hole.left - FRAME,
                width: hole.right - hole.left + 2 * FRAME,
                height: holeHeight + 2 * FRAME,
              },
            ]}
          />
        </View>
        <TourBubble
          {...bubble}
          key={bubble.step}
          room={{
            below: height - hole.bottom >= hole.top,
            holeTop: hole.top,
            holeBottom: hole.bottom,
            height,
          }}
        />
      </View>
    </Modal>
  );
}

/** The control and a little air, as far as the screen goes. */
const holeAround = ({ x, y, ...size }: ScreenRect, width: number, height: number) => ({
  left: Math.max(0, x - AIR),
  top: Math.max(0, y - AIR),
  right: Math.min(width, x + size.width + AIR),
  bottom: Math.min(height, y + size.height + AIR),
});

const AIR = 6;
const FRAME = 4;
const FRAME_RADIUS = 20;
const DIM = 'rgba(0,0,0,0.72)';

const styles = StyleSheet.create({
  // Places on the screen count from the left in every language.
  screen: { flex: 1, direction: 'ltr' },
  // Gives it a layer of its own: Chromium paints it twice behind whatever moves above it, like the coach.
  shade: { ...StyleSheet.absoluteFill, backfaceVisibility: 'hidden' },
  dim: { position: 'absolute', backgroundColor: DIM },
  hole: { position: 'absolute', overflow: 'hidden' },
  // What the round frame leaves of the hole's corners: the inner edge of a border that lies outside of the hole.
  corners: {
    position: 'absolute',
    top: -FRAME_RADIUS,
    left: -FRAME_RADIUS,
    right: -FRAME_RADIUS,
    bottom: -FRAME_RADIUS,
    borderWidth: FRAME_RADIUS,
    borderRadius: 2 * FRAME_RADIUS - FRAME,
    borderColor: DIM,
  },
  frame: { position: 'absolute', borderWidth: FRAME, borderRadius: FRAME_RADIUS, borderColor: '#D9EF78' },
});
