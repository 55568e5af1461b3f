import { Platform } from 'react-native';

/**
 * In a browser the space bar presses buttons alone. These props, given to a `Pressable` that is a radio, a checkbox or a
 * tab, let it press that too, as a tap would: not while it is disabled.
 */
export const pressedBySpaceBar = pressedBy(' ');

/** The same for a link that has no address: there a browser expects one to follow with the return key. */
export const pressedByEnter = pressedBy('Enter');

type KeyPress = Pick<KeyboardEvent, 'key' | 'repeat' | 'preventDefault'> & {
  readonly currentTarget: HTMLElement;
};

function pressedBy(key: string): object {
  if (Platform.OS !== 'web') return {};
  return {
    onKeyDown: (event: KeyPress) => {
      if (event.key !== key) return;
      // Else the space bar scrolls the page.
      event.preventDefault();
      if (!event.repeat) event.currentTarget.click();
    },
  };
}
