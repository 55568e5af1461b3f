import {
  activePackTag,
  arabicSeparators,
  spokenArabicSeparators,
  toWesternDigits,
  translateRendered,
} from '@velmo/localisation';
import { Children, memo, type ReactNode } from 'react';
import { Platform, Text, type TextProps } from 'react-native';
import { type DisplayContextValue, useDisplay } from '../../display/display-context';
import { type FontWeight, fontFamilyFor, fontFor } from '../theme/fonts';
import { textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { beginsIsolated } from './isolated';

export type LabelProps = TextProps & {
  readonly size?: number | undefined;
  readonly weight?: FontWeight | undefined;
  /** Short for the bold weight. */
  readonly bold?: boolean | undefined;
  /** In the colour of secondary text. */
  readonly subtle?: boolean | undefined;
  readonly color?: string | undefined;
  readonly center?: boolean | undefined;
  /** Arabic digits stay Arabic, whatever the user's digits are. */
  readonly keepDigits?: boolean | undefined;
  /** The text is the user's own: it is neither translated nor touched up. */
  readonly literal?: boolean | undefined;
};

/** Every text of the app. */
export const Label = memo(function Label({
  size = 16,
  bold = false,
  weight = bold ? 'bold' : 'regular',
  subtle = false,
  color,
  center = false,
  keepDigits = false,
  literal = false,
  numberOfLines,
  adjustsFontSizeToFit = false,
  style,
  children,
  'aria-label': ariaLabel,
  accessibilityLabel = ariaLabel,
  ...rest
}: LabelProps) {
  const display = useDisplay();
  const theme = useTheme();
  const isArabic = fontFamilyFor(display.languageTag) === 'arabic';
  const drawn = textSize(size, display.enlarged);
  const hasArabicSeparators = isArabic && !literal;

  return (
    <Text
      {...rest}
      numberOfLines={adjustsFontSizeToFit && !CAN_SHRINK ? undefined : numberOfLines}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      {...(accessibilityLabel !== undefined && {
        'aria-label': hasArabicSeparators ? spokenArabicSeparators(accessibilityLabel) : accessibilityLabel,
      })}
      style={[
        REAL_WEIGHTS,
        typeof children === 'string' && beginsIsolated(children) && TURNED_BY_THE_REST,
        drawn,
        isArabic && roomBelow(drawn.fontSize),
        fontFor(display.languageTag, weight),
        {
          color: color ?? (subtle ? theme.muted : theme.ink),
          textAlign: center ? 'center' : display.rtl ? 'right' : 'left',
        },
        style,
        isArabic && JOINED_LETTERS,
      ]}
    >
      {rewriteStrings(children, (text) => {
        const inDigits = keepDigits ? text : inDigitsOf(display, text);
        const translated = literal || activePackTag() === undefined ? inDigits : translateRendered(inDigits);
        return hasArabicSeparators ? arabicSeparators(translated) : translated;
      })}
    </Text>
  );
});

/** A browser can't shrink a text until it fits: there it wraps instead of being cut. */
const CAN_SHRINK = Platform.OS !== 'web';

/** Each face has its own weight; a browser would thicken it once more. */
const REAL_WEIGHTS = Platform.OS === 'web' ? ({ fontSynthesis: 'none' } as object) : undefined;

/** A browser would take the direction of the whole text from a name at its beginning, though it is isolated. */
const TURNED_BY_THE_REST = Platform.OS === 'web' ? ({ unicodeBidi: 'plaintext' } as object) : undefined;

/** Arabic letters reach below their line, where a text's edge would cut them. What follows stays in its place. */
function roomBelow(fontSize: number) {
  const room = Math.ceil(fontSize * 0.12);
  return { paddingBottom: room, marginBottom: -room };
}

/** Space between letters would tear Arabic words apart. */
const JOINED_LETTERS = { letterSpacing: 0 };

const inDigitsOf = ({ westernDigits }: DisplayContextValue, text: string) =>
  westernDigits ? toWesternDigits(text) : text;

/** Numbers and views among the text stay as they are. */
function rewriteStrings(text: ReactNode, rewrite: (text: string) => string): ReactNode {
  if (typeof text === 'string') return rewrite(text);
  if (!Array.isArray(text)) return text;
  return Children.map(text, (piece) => (typeof piece === 'string' ? rewrite(piece) : piece));
}
