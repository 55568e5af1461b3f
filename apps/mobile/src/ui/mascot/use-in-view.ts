import { type RefObject, useEffect, useState, useSyncExternalStore } from 'react';
import { Dimensions, type View } from 'react-native';
import { isAppActive, onAppActivity } from '../../device/foreground';
import { useScreenFocus } from '../use-screen-focus';

/**
 * Whether the user can see a view: its screen is the one in front, the app is open, and the view hasn't been scrolled
 * away. Nothing is watched while `isAsked` is false.
 */
export function useInView(view: RefObject<View | null>, isAsked: boolean): boolean {
  const isFocused = useScreenFocus();
  const isActive = useSyncExternalStore(onAppActivity, isAppActive);
  const isWatched = isAsked && isFocused && isActive;
  const [isOnScreen, setIsOnScreen] = useState(false);

  useEffect(() => {
    if (!isWatched) return;
    let isOver = false;
    const measure = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        if (!isOver) setIsOnScreen(overlapsWindow(x, y, width, height));
      });
    measure();
    const timer = setInterval(measure, 500);
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [view, isWatched]);

  return isWatched && isOnScreen;
}

function overlapsWindow(x: number, y: number, width: number, height: number): boolean {
  const window = Dimensions.get('window');
  return width > 0 && height > 0 && x < window.width && x + width > 0 && y < window.height && y + height > 0;
}
