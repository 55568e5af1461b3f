import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { velmoThemes } from '../theme/palettes';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

/** A card in the green of tips: it explains, and never looks like a warning. */
export function TintBox({ style, ...rest }: ViewProps & { readonly ref?: Ref<View> }) {
  const tint = useTheme() === velmoThemes.dark ? DARK : LIGHT;
  return (
    <View {...rest} style={[{ gap: 8, padding: 16, borderWidth: 1, borderRadius: radius.lg }, tint, style]} />
  );
}

const DARK = { borderColor: '#6E7F45', backgroundColor: '#2A3423' };
const LIGHT = { borderColor: '#B9CB6A', backgroundColor: '#F2F7DC' };
