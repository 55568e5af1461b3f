import { StyleSheet, View } from 'react-native';
import { useSoon } from '../../display/use-soon';
import { Mascot, type MascotProps } from '../mascot/Mascot';
import { useTheme } from '../theme/use-theme';

export type LitMascotProps = MascotProps & { readonly size: number };

/** The coach in his light: without the disc behind him his black hair vanishes on a dark screen. */
export function LitMascot({ size, ...coach }: LitMascotProps) {
  const { avatarDisc } = useTheme();
  const isSoon = useSoon();
  const disc = Math.round(size * 0.94);
  return (
    <View style={[styles.light, { width: size, height: size * 1.25 }]}>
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
      {isSoon && <Mascot {...coach} size={size} />}
    </View>
  );
}

const styles = StyleSheet.create({ light: { alignItems: 'center', pointerEvents: 'box-none' } });
