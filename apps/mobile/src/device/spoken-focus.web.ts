import type { View } from 'react-native';

/** Moves a screen reader to a view; in a browser it follows the keyboard's focus. */
export function focusSpoken(view: View): void {
  const element = view as unknown as HTMLElement;
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}
