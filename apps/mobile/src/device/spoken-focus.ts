import { AccessibilityInfo, type View } from 'react-native';

/** Moves a screen reader to a view. */
export const focusSpoken = (view: View): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
