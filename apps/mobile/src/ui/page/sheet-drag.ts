import { Animated, PanResponder, Platform } from 'react-native';

/** The drag that closes a sheet. Each sheet has its own for as long as it lives. */
export class SheetDrag {
  /** How far the panel stands below its place, in layout pixels. */
  readonly offset = new Animated.Value(0);
  height = 0;
  onClose: () => void = () => {};
  reducedMotion = true;
  visible = false;

  readonly responder = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 6 && dy > 1.2 * Math.abs(dx),
    // What begins on a button takes more to become a drag.
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => dy > 10 && dy > 1.5 * Math.abs(dx),
    onPanResponderMove: (_, { dy }) => this.offset.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (isClosingDrag(dy, vy, this.height)) this.dismiss();
      else this.settle();
    },
    onPanResponderTerminate: () => this.settle(),
    onPanResponderTerminationRequest: () => false,
  });

  sync(onClose: () => void, reducedMotion: boolean, visible: boolean): void {
    if (visible && !this.visible) this.offset.setValue(0);
    this.onClose = onClose;
    this.reducedMotion = reducedMotion;
    this.visible = visible;
  }

  measure(height: number): void {
    this.height = height;
  }

  /** Brings the panel back to its place. */
  settle(): void {
    if (this.reducedMotion) {
      this.offset.setValue(0);
      return;
    }
    Animated.spring(this.offset, { toValue: 0, bounciness: 4, speed: 18, useNativeDriver }).start();
  }

  /** Moves the panel out of sight, then asks the owner to close the sheet. */
  dismiss(): void {
    if (this.reducedMotion) {
      this.#close();
      return;
    }
    const toValue = Math.max(this.height, MIN_TRAVEL);
    Animated.timing(this.offset, { toValue, duration: TRAVEL_MS, useNativeDriver }).start(({ finished }) => {
      if (finished) this.#close();
    });
  }

  #close(): void {
    this.onClose();
    // An owner may keep its sheet open.
    setTimeout(() => {
      if (this.visible) this.settle();
    }, RESETTLE_MS);
  }
}

/** Whether a drag that ends here closes the sheet: a long one, or a fast flick. Velocity in pixels per millisecond. */
export function isClosingDrag(distance: number, velocity: number, height: number): boolean {
  const isLong = distance > CLOSE_FRACTION * (height || FALLBACK_HEIGHT);
  return isLong || (distance > MIN_FLICK && velocity > CLOSE_VELOCITY);
}

const CLOSE_FRACTION = 0.25;
const CLOSE_VELOCITY = 1.1;
const MIN_FLICK = 24;
/** Until the panel is measured. */
const FALLBACK_HEIGHT = 400;
const MIN_TRAVEL = 200;
const TRAVEL_MS = 160;
const RESETTLE_MS = 120;

/** A browser has none. */
const useNativeDriver = Platform.OS !== 'web';
