import { spokenLabel } from '@velmo/localisation';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BarePressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import type { ThemePalette } from '../theme/palettes';
import { textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { usePress } from '../use-press';
import { useTouchDown } from '../use-touch-down';

/** "main" goes on, "action" changes the number at once, "onHero" lies on a dark panel, "onAccent" on a lime one. */
export type PadKeyTone = 'plain' | 'action' | 'main' | 'onHero' | 'onAccent';

export type PadKeyProps = {
  readonly title?: string | undefined;
  readonly icon?: IconName | undefined;
  /** The glyph follows the title. */
  readonly iconAfter?: boolean | undefined;
  readonly mirrorIcon?: boolean | undefined;
  /** A small line above the title. */
  readonly caption?: string | undefined;
  /** What a screen reader says. */
  readonly label: string;
  readonly onPress: () => void;
  readonly tone?: PadKeyTone | undefined;
  readonly size?: number | undefined;
  readonly disabled?: boolean | undefined;
  /** On a page that scrolls: a thumb that only begins to scroll on it changes nothing. */
  readonly waitsForRelease?: boolean | undefined;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string | undefined;
};

/** A large key. A digit answers the touch itself, not its end; what does more can still be taken back. */
export function PadKey({
  title,
  icon,
  iconAfter = false,
  mirrorIcon,
  caption,
  label,
  onPress,
  tone = 'plain',
  size = 17,
  disabled = false,
  waitsForRelease = false,
  style,
  testID,
}: PadKeyProps) {
  const theme = useTheme();
  const { ink, ...ground } = colorsOf(tone, theme);
  const [press] = usePress(onPress, tone !== 'main');
  const touch = useTouchDown(press);
  const glyph = icon && <Icon name={icon} mirror={mirrorIcon} color={ink} size={title ? 18 : 24} />;
  return (
    <BarePressable
      role="button"
      aria-label={spokenLabel(label)}
      disabled={disabled}
      testID={testID}
      {...(tone === 'plain' && !waitsForRelease ? touch : { onPress: press })}
      style={({ pressed }) => [
        styles.key,
        ground,
        pressed && { opacity: 0.55 },
        disabled && { opacity: 0.35 },
        style,
      ]}
    >
      {caption && (
        <Label center size={12} color={tone === 'onAccent' ? ink : theme.muted} numberOfLines={1}>
          {caption}
        </Label>
      )}
      <Row style={{ justifyContent: 'center', gap: 4 }}>
        {!iconAfter && glyph}
        {title && (
          <View style={{ flexShrink: 1 }}>
            <Label
              center
              size={size}
              weight={tone === 'plain' ? 'medium' : 'bold'}
              color={ink}
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1.4}
              // A word can't wrap in a key, and a browser can't shrink it.
              style={tone !== 'plain' && textSize(size, false)}
            >
              {title}
            </Label>
          </View>
        )}
        {iconAfter && glyph}
      </Row>
    </BarePressable>
  );
}

function colorsOf(tone: PadKeyTone, theme: ThemePalette) {
  switch (tone) {
    case 'plain':
      return { backgroundColor: theme.surface2, ink: theme.ink };
    case 'action':
      return { borderColor: theme.line, ink: theme.ink };
    case 'main':
      return {
        backgroundColor: theme.primary,
        borderBottomColor: theme.primaryDeep,
        borderBottomWidth: 4,
        ink: theme.onPrimary,
      };
    case 'onHero':
      return { backgroundColor: `${theme.onHero}1F`, ink: theme.onHero };
    case 'onAccent':
      return { backgroundColor: `${theme.onAccent}1F`, ink: theme.onAccent };
  }
}

const styles = StyleSheet.create({
  key: {
    justifyContent: 'center',
    minWidth: 48,
    minHeight: 56,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 16,
  },
});
