import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../theme/use-theme';

export type LitMascotProps = {
  /** The coach's width. He is a quarter taller. */
  readonly size: number;
  /** The coach himself, as wide as `size`. */
  readonly children: ReactNode;
};

/** The coach in his light: without the disc behind him his black hair vanishes on a dark screen. */
export function LitMascot({ size, children }: LitMascotProps) {
  const { avatarDisc } = useTheme();
  const disc = Math.round(size * 0.94);
  return (
    <View style={{ alignItems: 'center', width: size, height: size * 1.25, pointerEvents: 'box-none' }}>
      <View
        aria-hidden
        style={{
          position: 'absolute',
          top: 0,
          width: disc,
          height: disc,
          borderRadius: disc / 2,
          backgroundColor: avatarDisc,
        }}
      />
      {children}
    </View>
  );
}
