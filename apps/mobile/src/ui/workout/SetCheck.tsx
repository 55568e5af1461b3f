/*
 * Draws a round checkbox from two inputs: the state of its row, read through `useSetRowState`, and
 * `busy`, which the caller sets. A press only calls back; nothing here marks the set as done, so
 * `aria-checked` changes only when the row's state does.
 */
import { spokenLabel } from '@velmo/localisation';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { pressedBySpaceBar } from '../space-bar';
import { useTheme } from '../theme/use-theme';
import { useLongWait } from '../use-long-wait';
import { useSetRowState } from './SetTable';

export type SetCheckProps = {
  /** What a press does, for a screen reader. */
  readonly label: string;
  readonly onPress: () => void;
  readonly onLongPress?: (() => void) | undefined;
  /**
   * While it is true further presses are blocked, so a second one can't be sent on top of the
   * first.
   */
  readonly busy?: boolean | undefined;
  readonly disabled?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** The tick that logs a set, or takes it back. The ring of the current one is the one thing to press. */
export function SetCheck({
  label,
  onPress,
  onLongPress,
  busy = false,
  disabled = false,
  testID,
}: SetCheckProps) {
  const state = useSetRowState();
  const { bg, line, muted, primary, success } = useTheme();
  // The ring changes as soon as `busy` does, but the spinner takes the tick's place only when the
  // wait counts as long.
  const isSlow = useLongWait(busy);
  const isDone = state === 'done';
  const isCurrent = state === 'current';
  // The ring answers at once; the row follows when the set is saved.
  const isFilled = isDone !== busy;
  // A current set that is being logged is not done but busy, so it is filled in the success
  // colour. A done set that is being taken back is both, so it is drawn empty, with the plain line
  // and a muted tick.
  const ring = isFilled ? success : isCurrent ? primary : line;
  const tick = isFilled ? bg : isCurrent ? primary : muted;
  return (
    <Pressable
      role="checkbox"
      aria-label={spokenLabel(label)}
      aria-checked={isDone}
      aria-busy={busy}
      disabled={disabled || busy}
      hitSlop={{ left: 8, right: 8 }}
      testID={testID}
      {...pressedBySpaceBar}
      onPress={onPress}
      onLongPress={onLongPress}
      style={({ pressed }) => [styles.target, { opacity: pressed ? 0.6 : disabled ? 0.4 : 1 }]}
    >
      <View
        style={[
          isCurrent ? styles.current : styles.ring,
          { borderColor: ring },
          isFilled && { backgroundColor: success },
        ]}
      >
        {isSlow ? (
          <ActivityIndicator size="small" color={tick} />
        ) : (
          <Icon name="checkmark" color={tick} size={isCurrent ? 22 : 18} />
        )}
      </View>
    </Pressable>
  );
}

/**
 * `as const` keeps "center" a literal type, which the styles need after the spread. Each radius
 * below is half the width, 17 of 34 and 21 of 42, which makes a circle.
 */
const ring = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  target: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  ring: { ...ring, width: 34, height: 34, borderRadius: 17, borderWidth: 1.5 },
  current: { ...ring, width: 42, height: 42, borderRadius: 21, borderWidth: 3 },
});
