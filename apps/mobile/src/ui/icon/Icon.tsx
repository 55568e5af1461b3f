import Ionicons from '@expo/vector-icons/Ionicons';
import { memo } from 'react';
import { Text } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { glyphInk } from '../theme/edges';
import { useTheme } from '../theme/use-theme';
import { type IconName, mirroredIcon } from './mirrored-icon';

export type IconProps = {
  readonly name: IconName;
  readonly color?: string | undefined;
  readonly size?: number | undefined;
  /** Points the other way in a language that runs right to left. */
  readonly mirror?: boolean | undefined;
};

/**
 * One glyph of the icon font. It says nothing to a screen reader: what it stands beside does. The font's own
 * component asks at each glyph whether the font is there, which took a third of a list's time.
 */
export const Icon = memo(function Icon({ name, color, size = 22, mirror = false }: IconProps) {
  const { rtl } = useDisplay();
  const theme = useTheme();
  const glyph = Ionicons.glyphMap[mirror && rtl ? mirroredIcon(name) : name];
  return (
    <Text
      aria-hidden
      importantForAccessibility="no"
      allowFontScaling={false}
      selectable={false}
      style={{ ...GLYPH, fontSize: size, color: color ? glyphInk(theme, color) : theme.primary }}
    >
      {typeof glyph === 'number' ? String.fromCodePoint(glyph) : glyph}
    </Text>
  );
});

const GLYPH = { fontFamily: Ionicons.getFontFamily(), fontWeight: 'normal', fontStyle: 'normal' } as const;
