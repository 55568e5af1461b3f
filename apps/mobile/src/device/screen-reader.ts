import { AccessibilityInfo } from 'react-native';

/** Whether the phone reads the screen aloud. */
export const isScreenReaderOn = (): Promise<boolean> => AccessibilityInfo.isScreenReaderEnabled();
