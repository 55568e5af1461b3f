import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type DeafAtFirstProps = {
  /** How long touches do nothing. */
  readonly ms: number;
  /** Names what stands here: with another one it is deaf anew. */
  readonly content?: string | number | undefined;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
};

/**
 * Stands around keys that appear where the thumb has just tapped, so that a double tap doesn't press them. Keyboards and
 * screen readers are heard at once.
 */
export function DeafAtFirst({ ms, content, style, children }: DeafAtFirstProps) {
  const [shown, setShown] = useState({ content, isDeaf: true });
  if (shown.content !== content) setShown({ content, isDeaf: true });

  const { isDeaf } = shown;
  useEffect(() => {
    if (!isDeaf) return;
    const timer = setTimeout(setShown, ms, { content, isDeaf: false });
    return () => clearTimeout(timer);
  }, [isDeaf, content, ms]);

  // It takes the touches itself, else they would reach what lies below.
  return <View style={[style, isDeaf && styles.deaf]}>{children}</View>;
}

const styles = StyleSheet.create({ deaf: { pointerEvents: 'box-only' } });
