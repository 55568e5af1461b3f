import { spokenLabel } from '@velmo/localisation';
import { Stack } from 'expo-router';
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type NavTitleProps = {
  readonly title: string;
  /** Where the screen's work goes: a slot and a day. */
  readonly sub?: string | undefined;
  readonly onPress?: (() => void) | undefined;
  /** What a screen reader says of one that can be pressed. */
  readonly pressLabel?: string | undefined;
};

/** Names the open screen in its header, which is drawn anew only for other words. */
export const NavTitle = memo(function NavTitle({ title, sub, ...press }: NavTitleProps) {
  if (!sub) return <Stack.Screen options={{ title }} />;
  return (
    <Stack.Screen options={{ title, headerTitle: () => <TwoLines title={title} sub={sub} {...press} /> }} />
  );
});

function TwoLines({ title, sub, onPress, pressLabel }: NavTitleProps) {
  const { width } = useWindowDimensions();
  const { muted } = useTheme();
  const { largeMode } = useDisplay();
  const isLong = title.length > (largeMode ? MOST_LETTERS_LARGE : MOST_LETTERS);
  const lines = (
    <>
      <Label
        size={isLong ? 13 : 17}
        weight="semibold"
        numberOfLines={isLong ? 2 : 1}
        style={isLong && { lineHeight: 18 }}
      >
        {title}
      </Label>
      <Row style={{ gap: 4 }}>
        <Label
          subtle
          size={largeMode ? 12 : 13}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={{ flexShrink: 1 }}
        >
          {sub}
        </Label>
        {onPress && <Icon name="chevron-down" size={14} color={muted} />}
      </Row>
    </>
  );
  // The phone's header is right to left, where Android would take the text's right for its end.
  const size = { width: Math.min(320, Math.max(120, width - 90)), direction: 'ltr' } as const;
  const label = spokenLabel(title, sub);
  if (!onPress) {
    return (
      <View accessible role="heading" aria-label={label} style={size}>
        {lines}
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      aria-label={pressLabel ?? label}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [size, pressed && { opacity: 0.7 }]}
    >
      {lines}
    </Pressable>
  );
}

/** What fits beside the way back on a small phone. A longer title takes two smaller lines. */
const MOST_LETTERS = 28;
const MOST_LETTERS_LARGE = 23;
