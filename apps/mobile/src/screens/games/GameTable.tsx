import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OnHero } from '../../ui/theme/OnHero';
import { velmoThemes } from '../../ui/theme/palettes';

export type GameTableProps = {
  /** Nobody plays: what lies on the table fades, the table doesn't. */
  readonly isDim?: boolean | undefined;
  readonly style?: StyleProp<ViewStyle>;
  /** Of what lies on it. */
  readonly content?: ViewStyle | undefined;
  readonly children: ReactNode;
};

/** The dark table on which all games lie, whatever the theme is. */
export const GameTable = ({ isDim = false, content, style, children }: GameTableProps) => (
  <View style={[{ padding: 10, borderRadius: 20, backgroundColor: velmoThemes.dark.surface }, style]}>
    <OnHero>
      <View style={{ flexGrow: 1, opacity: isDim ? 0.4 : 1, ...content }}>{children}</View>
    </OnHero>
  </View>
);
