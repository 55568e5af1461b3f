import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';

/** Lets the phone confirm a saved set by touch, if the user wants that. */
export function savedSetFeedback(enabled: boolean): void {
  // A phone that can't buzz has still saved the set.
  if (enabled) performAndroidHapticsAsync(AndroidHaptics.Confirm).catch(() => undefined);
}
