import { type RefObject, useEffect, useState, useSyncExternalStore } from 'react';
import { Dimensions, type View } from 'react-native';
import { isAppActive, onAppActivity } from '../device/foreground';
import { useScreenFocus } from './use-screen-focus';

/**
 * Whether the user can see a view: its screen is the one in front, the app is open, and the view hasn't been scrolled
 * away, nor behind what covers the head or the foot of the window. Nothing is watched while `isAsked` is false.
 */
export function useInView(
  view: RefObject<View | null>,
  isAsked: boolean,
  coveredFoot = 0,
  coveredHead = 0,
): boolean {
  const isFocused = useScreenFocus();
  const isActive = useSyncExternalStore(onAppActivity, isAppActive);
  const isWatched = isAsked && isFocused && isActive;
  const [isOnScreen, setIsOnScreen] = useState(false);

  useEffect(() => {
    if (!isWatched) return;
    let isOver = false;
    const measure = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        if (!isOver) setIsOnScreen(isInWindow({ x, y, width, height }, coveredFoot, coveredHead));
      });
    measure();
    const timer = setInterval(measure, 500);
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [view, isWatched, coveredFoot, coveredHead]);

  return isWatched && isOnScreen;
}

type Box = { readonly x: number; readonly y: number; readonly width: number; readonly height: number };

function isInWindow({ x, y, width, height }: Box, coveredFoot: number, coveredHead: number): boolean {
  const window = Dimensions.get('window');
  const foot = window.height - coveredFoot;
  return width > 0 && height > 0 && x < window.width && x + width > 0 && y < foot && y + height > coveredHead;
}
