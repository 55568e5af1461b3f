import { Platform } from 'react-native';

/**
 * In a browser the space bar presses buttons alone. These props, given to a `Pressable` that is a radio, a checkbox, a
 * switch or a tab, let it press that too.
 */
export function pressedBySpaceBar(press: () => void): object | undefined {
  if (Platform.OS !== 'web') return undefined;
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ') return;
      // Else the page scrolls.
      event.preventDefault();
      if (!event.repeat) press();
    },
  };
}
