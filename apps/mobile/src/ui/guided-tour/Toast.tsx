/*
 * Shows one sentence near the bottom of the screen and takes it away after a fixed time. The time
 * runs from mounting, so showing a toast again needs a new key, as the provider gives with its
 * count of skips.
 */
import type { LocalizedText } from '@velmo/contracts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { endAfter } from '../for-a-while';
import { useLocaleText } from '../guide/use-locale-text';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

const SHOWN_MS = 3500;

/** A sentence over the screen that goes by itself. */
export function Toast({ text }: { readonly text: LocalizedText }) {
  const { bg, ink } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const shown = useLocaleText();
  const [isOver, setIsOver] = useState(false);
  // The empty list starts the time just once: a new text in the same toast would not prolong it.
  useEffect(() => endAfter(SHOWN_MS, () => setIsOver(true)), []);
  if (isOver) return null;
  return (
    <View
      role="alert"
      aria-live="polite"
      testID="tour.toast"
      style={[styles.toast, { bottom: 90 + bottom, backgroundColor: ink }]}
    >
      <Label center size={14} color={bg}>
        {shown(text)}
      </Label>
    </View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    left: 16,
    right: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    pointerEvents: 'none',
  },
});
