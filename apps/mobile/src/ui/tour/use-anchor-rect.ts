import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { isSameRect, type ScreenRect, screenRect } from './screen-rect';
import { tourAnchors, useTourAnchorsVersion } from './tour-anchors';

/** A place that was asked to come into sight has this long for it. */
const REVEAL_MS = 350;

/**
 * Where the place lies that the tour points at, once that is known. One that can't be seen is asked to come into sight,
 * and is reported when it doesn't.
 */
export function useAnchorRect(
  anchorId: string | null,
  corner: RefObject<View | null>,
  onMissing: () => void,
): ScreenRect | null {
  const version = useTourAnchorsVersion();
  const { width, height, fontScale } = useWindowDimensions();
  const [found, setFound] = useState<{ readonly anchorId: string; readonly rect: ScreenRect } | null>(null);
  const revealed = useRef<{ readonly anchorId: string; readonly untilMs: number } | null>(null);
  const reportMissing = useEffectEvent(onMissing);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a place may lie elsewhere once anything has moved
  useEffect(() => {
    if (!anchorId) {
      // After a rest the page may have been scrolled on: the place is asked anew.
      revealed.current = null;
      return;
    }
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const measure = async () => {
      const anchor = tourAnchors.get(anchorId);
      const view = anchor?.ref.current;
      if (!view) return;
      const rect = await screenRect(view, corner.current);
      if (isOver) return;
      if (rect.width === 0 || rect.height === 0) return reportMissing();
      if (rect.y + rect.height > 0 && rect.y < height) {
        setFound((known) =>
          known?.anchorId === anchorId && isSameRect(known.rect, rect) ? known : { anchorId, rect },
        );
        return;
      }
      const waitMs = askToReveal(anchor.reveal);
      if (waitMs > 0) timer = setTimeout(measure, waitMs);
      else reportMissing();
    };

    /** How long the place still has to come into sight. */
    const askToReveal = (reveal: (() => void) | undefined): number => {
      if (revealed.current?.anchorId === anchorId) return revealed.current.untilMs - Date.now();
      if (!reveal) return 0;
      revealed.current = { anchorId, untilMs: Date.now() + REVEAL_MS };
      reveal();
      return REVEAL_MS;
    };

    measure();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [anchorId, corner, version, width, height, fontScale]);

  return found && found.anchorId === anchorId ? found.rect : null;
}
