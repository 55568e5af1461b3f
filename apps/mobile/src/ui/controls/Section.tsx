import { View, type ViewProps } from 'react-native';
import type { ThemePalette } from '../theme/palettes';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { OnRaisedContext } from './on-raised';

export type SectionProps = ViewProps & {
  readonly tone?: 'surface' | 'raised' | 'food' | undefined;
};

/** A plain card. */
export function Section({ tone = 'surface', style, children, ...rest }: SectionProps) {
  const theme = useTheme();
  const backgroundColor = theme[BACKGROUNDS[tone]];
  return (
    <View {...rest} style={[{ padding: 18, gap: 12, borderRadius: radius.lg, backgroundColor }, style]}>
      {tone === 'raised' ? <OnRaisedContext value>{children}</OnRaisedContext> : children}
    </View>
  );
}

export { Section as Card };

const BACKGROUNDS = {
  surface: 'surface',
  raised: 'surface2',
  food: 'food',
} as const satisfies Record<string, keyof ThemePalette>;
