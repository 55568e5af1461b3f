import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type BubbleProps = Omit<ViewProps, 'style'> & {
  /** The side on which the one who speaks stands. */
  readonly speaker?: 'start' | 'end' | undefined;
  /** Which corner on that side points at him; "none" where he stands below. */
  readonly corner?: 'bottom' | 'top' | 'none' | undefined;
  /** What the user said: in the colour of what is chosen. */
  readonly isUser?: boolean | undefined;
  /** By default a card's colour. */
  readonly ground?: string | undefined;
  readonly style?: StyleProp<ViewStyle>;
  /** A text is drawn as it is spoken; anything else as it is. */
  readonly children: ReactNode;
};

/** What somebody says. */
export function Bubble({
  speaker = 'start',
  corner = 'bottom',
  isUser = false,
  ground,
  style,
  children,
  ...rest
}: BubbleProps) {
  const { rtl } = useDisplay();
  const { onPrimary, primary, surface } = useTheme();
  const isAtLeft = (speaker === 'start') !== rtl;
  return (
    <View
      {...rest}
      style={[
        { gap: 8, paddingHorizontal: 16, paddingVertical: 12, borderRadius: radius.lg },
        { backgroundColor: ground ?? (isUser ? primary : surface) },
        corner !== 'none' && POINTED[corner][isAtLeft ? 'left' : 'right'],
        style,
      ]}
    >
      {typeof children === 'string' ? (
        <Label color={isUser ? onPrimary : undefined}>{children}</Label>
      ) : (
        children
      )}
    </View>
  );
}

const POINTED = {
  bottom: { left: { borderBottomLeftRadius: 6 }, right: { borderBottomRightRadius: 6 } },
  top: { left: { borderTopLeftRadius: 6 }, right: { borderTopRightRadius: 6 } },
};
