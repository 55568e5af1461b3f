import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * For a scroller whose drag closes the keyboard. A browser can't tell a drag from scrolling to the field that was just
 * chosen, and would take the focus away from it.
 */
export const CLOSED_BY_DRAG = Platform.OS === 'web' ? 'none' : 'on-drag';

/** How far the open keyboard reaches above the bottom of the safe area, in layout pixels. */
export function useAndroidKeyboardInset(): number {
  const { bottom } = useSafeAreaInsets();
  const [keyboardTop, setKeyboardTop] = useState<number>();

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) =>
      setKeyboardTop(event.endCoordinates.screenY),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(undefined));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  if (keyboardTop === undefined) return 0;
  return keyboardPadding(Dimensions.get('screen').height, keyboardTop, bottom);
}

export function keyboardPadding(screenHeight: number, keyboardTop: number, bottomInset: number): number {
  return Math.max(0, Math.round(screenHeight - keyboardTop - bottomInset));
}
