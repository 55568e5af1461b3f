import { spokenLabel } from '@velmo/localisation';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useSetRowState } from './SetTable';

export type SetCellProps = {
  /** In the user's digits; empty while there is none. */
  readonly value: string;
  readonly placeholder?: string | undefined;
  /** What a screen reader calls it. */
  readonly label: string;
  /** Without it the value can't be changed. */
  readonly onPress?: (() => void) | undefined;
  /** The number pad writes into this cell. */
  readonly active?: boolean | undefined;
  /** The next digit replaces the value. */
  readonly fresh?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** A number of a set, which opens the number pad. It fills its column, and its touch area fills the row. */
export function SetCell({
  value,
  placeholder = '—',
  label,
  onPress,
  active = false,
  fresh = false,
  testID,
}: SetCellProps) {
  const { largeMode, text } = useDisplay();
  const state = useSetRowState();
  const { bg, muted, primary, soft, success, surface2 } = useTheme();
  const isCurrent = state === 'current';
  const isEditable = onPress !== undefined;
  const ground = fresh && active ? soft : isCurrent ? bg : `${surface2}80`;
  const color = value === '' ? muted : { done: success, current: undefined, later: muted }[state];

  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label, value || text('فاضي', 'empty'))}
      accessibilityHint={isEditable ? text('بيفتح لوحة الأرقام', 'Opens the number pad') : undefined}
      aria-selected={active}
      disabled={!isEditable}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.target, pressed && { opacity: 0.7 }]}
    >
      <View
        style={[
          styles.cell,
          isEditable && state !== 'done' && { backgroundColor: ground },
          { minHeight: isCurrent ? 52 : 40 },
          active && { borderColor: primary },
        ]}
      >
        <Label
          center
          weight={isCurrent ? 'bold' : 'semibold'}
          size={isCurrent ? currentSize(value, largeMode) : 19}
          color={color}
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {value || placeholder}
        </Label>
      </View>
    </Pressable>
  );
}

/** "122.5" needs smaller figures than "60" to fit a small phone. */
function currentSize({ length }: string, largeMode: boolean): number {
  if (length <= 3) return 30;
  return length > 4 && largeMode ? 21 : 25;
}

const styles = StyleSheet.create({
  target: { justifyContent: 'center', minHeight: 48 },
  cell: { justifyContent: 'center', borderWidth: 2.5, borderColor: 'transparent', borderRadius: 14 },
});
