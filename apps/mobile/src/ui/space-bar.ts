import { Platform } from 'react-native';

/**
 * In a browser the space bar presses buttons alone. These props, given to a `Pressable` that is a radio, a checkbox or a
 * tab, let it press that too, as a tap would: not while it is disabled.
 */
export const pressedBySpaceBar: object = Platform.OS === 'web' ? { onKeyDown: pressBySpaceBar } : {};

type KeyPress = Pick<KeyboardEvent, 'key' | 'repeat' | 'preventDefault'> & {
  readonly currentTarget: HTMLElement;
};

function pressBySpaceBar(event: KeyPress): void {
  if (event.key !== ' ') return;
  // Else the page scrolls.
  event.preventDefault();
  if (!event.repeat) event.currentTarget.click();
}
