/*
 * Lays out a day's label between two arrow buttons and leaves all date arithmetic to the caller.
 * Which callbacks are given decides what can be pressed: a missing neighbour leaves a gap in place
 * of its arrow, and a missing way to today turns the label into a plain heading.
 */
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { IconButton } from '../controls/IconButton';
import { Pressable } from '../controls/Pressable';
import { mirroredIcon } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type DaySwitcherProps = {
  readonly label: string;
  readonly sub?: string | undefined;
  /** Without one there is no day before. */
  readonly onPrev?: (() => void) | undefined;
  /**
   * Without one there is no day after, and its arrow gives way to an empty space.
   */
  readonly onNext?: (() => void) | undefined;
  /** Makes the label a way back to today. */
  readonly onToday?: (() => void) | undefined;
};

/** The day that is shown, between the ways to its neighbours. */
export function DaySwitcher({ label, sub, onPrev, onNext, onToday }: DaySwitcherProps) {
  const { largeMode, rtl, text } = useDisplay();
  const { muted } = useTheme();
  // The empty view stands in for a missing button, so that the label keeps its place at the first
  // or last day. Its width follows large mode, 54 or 44. In a right-to-left layout the icon is
  // swapped for its mirrored one, while the title and the callback stay the same.
  const arrow = (name: 'chevron-back' | 'chevron-forward', title: string, onPress?: () => void) =>
    onPress ? (
      <IconButton
        everyTap
        filled
        name={rtl ? mirroredIcon(name) : name}
        color={muted}
        label={title}
        onPress={onPress}
      />
    ) : (
      <View style={{ width: largeMode ? 54 : 44 }} />
    );
  // Shared by both forms of the centre, the button and the heading.
  const name = (
    <>
      <Label bold center size={17}>
        {label}
      </Label>
      {sub && (
        <Label subtle center size={13}>
          {sub}
        </Label>
      )}
    </>
  );
  return (
    <Row style={{ gap: 8, minHeight: 44 }}>
      {arrow('chevron-back', text('اليوم اللي قبله', 'Previous day'), onPrev)}
      {onToday ? (
        <Pressable
          role="button"
          aria-label={spokenLabel(label, text('ارجع للنهارده', 'back to today'))}
          onPress={onToday}
          style={({ pressed }) => [CENTRE, pressed && { opacity: 0.7 }]}
        >
          {name}
        </Pressable>
      ) : (
        <View accessible role="heading" aria-label={spokenLabel(label, sub)} style={CENTRE}>
          {name}
        </View>
      )}
      {arrow('chevron-forward', text('اليوم اللي بعده', 'Next day'), onNext)}
    </Row>
  );
}

/**
 * Takes the width that the arrows leave, and keeps the label as tall as the row.
 */
const CENTRE = { flex: 1, justifyContent: 'center', minHeight: 44 } as const;
