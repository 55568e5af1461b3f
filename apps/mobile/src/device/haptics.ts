import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
} from 'expo-haptics';
import { Vibration } from 'react-native';

/** Lets the phone confirm a saved set by touch, if the user wants that. */
export function savedSetFeedback(enabled: boolean): void {
  if (!enabled) return;
  // Android knows this touch since version 11. A phone that can't buzz has still saved the set.
  performAndroidHapticsAsync(AndroidHaptics.Confirm).catch(lightTouchFeedback);
}

/** A light knock, as of something soft that was touched. */
export function lightTouchFeedback(): void {
  // What was touched answers on screen as well.
  impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
}

/** Something to be glad about has appeared. */
export function successFeedback(): void {
  // The news is on screen.
  notificationAsync(NotificationFeedbackType.Success).catch(() => undefined);
}

/** Felt by somebody who exercises and looks elsewhere. */
export function phaseFeedback(): void {
  Vibration.vibrate(PHASE_MS);
}

const PHASE_MS = 200;
