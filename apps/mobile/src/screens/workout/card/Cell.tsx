/*
 * Shows one number of a set, either as a text field for the phone's keyboard or as a pressable
 * cell for the app's own pad. The value belongs to the caller: it comes in as plain text, is shown
 * in the digits of the locale, and typing is turned back by `entryText` before it is handed out.
 */
import { entryDigits, entryText, spokenLabel } from '@velmo/localisation';
import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, TextInput } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { fontFamilyFor, fonts } from '../../../ui/theme/fonts';
import { textSize } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { SetCell } from '../../../ui/workout/SetCell';
import { useSetRowState } from '../../../ui/workout/SetTable';

export type CellProps = {
  /** As "62.5"; empty while there is none. */
  readonly value: string;
  readonly onChangeText: (text: string) => void;
  /**
   * When false the cell can still be pressed, and then calls `onMend` if there is one.
   */
  readonly editable: boolean;
  readonly label: string;
  readonly placeholder?: string | undefined;
  /** The return key goes on to the next field. */
  readonly onSubmit?: (() => void) | undefined;
  /**
   * Reaches the field of the phone's keyboard alone; a pad cell has no input to point to.
   */
  readonly inputRef?: React.Ref<TextInput> | undefined;
  /** The app's own pad types here, instead of the phone's keyboard. */
  readonly keypad?: boolean | undefined;
  readonly active?: boolean | undefined;
  /** The next digit replaces the value. */
  readonly fresh?: boolean | undefined;
  readonly onOpenKeypad?: (() => void) | undefined;
  /** Puts a number right that is logged. */
  readonly onMend?: (() => void) | undefined;
  readonly autoFocus?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** One number of a set. */
export function Cell({
  keypad = false,
  active = false,
  fresh = false,
  onOpenKeypad,
  onMend,
  ...field
}: CellProps) {
  const { locale } = useDisplay();
  // The pad's props were taken out above, so `field` can be spread into `KeyboardCell` whole.
  const { value, editable, label, placeholder, testID } = field;
  if (editable && !keypad) return <KeyboardCell {...field} />;
  return (
    <SetCell
      value={entryDigits(value, locale)}
      label={label}
      placeholder={placeholder}
      active={active}
      fresh={fresh}
      onPress={editable ? onOpenKeypad : onMend}
      testID={testID}
    />
  );
}

type KeyboardCellProps = Omit<CellProps, 'keypad' | 'active' | 'fresh' | 'onOpenKeypad' | 'onMend'>;

function KeyboardCell({
  value,
  onChangeText,
  label,
  placeholder = '—',
  onSubmit,
  inputRef,
  autoFocus = false,
  testID,
}: KeyboardCellProps) {
  const { enlarged, languageTag, locale } = useDisplay();
  const { bg, ink, muted, surface2 } = useTheme();
  const isCurrent = useSetRowState() === 'current';
  // The effect below needs a handle of its own, since the caller's ref may be a function or
  // missing.
  const own = useRef<TextInput>(null);
  useEffect(() => {
    if (autoFocus) own.current?.focus();
  }, [autoFocus]);
  return (
    <TextInput
      ref={(input) => {
        // Both refs are filled here, and both get null when the field goes away.
        own.current = input;
        if (typeof inputRef === 'function') inputRef(input);
        else if (inputRef) inputRef.current = input;
      }}
      aria-label={spokenLabel(label)}
      value={entryDigits(value, locale)}
      onChangeText={(typed) => onChangeText(entryText(typed))}
      placeholder={placeholder}
      placeholderTextColor={muted}
      selectTextOnFocus
      inputMode="decimal"
      returnKeyType={onSubmit ? 'next' : 'done'}
      submitBehavior={onSubmit ? 'submit' : 'blurAndSubmit'}
      onSubmitEditing={onSubmit}
      testID={testID}
      style={[
        styles.input,
        {
          minHeight: isCurrent ? 52 : 48,
          backgroundColor: isCurrent ? bg : `${surface2}80`,
          color: ink,
          fontSize: textSize(isCurrent ? 25 : 19, enlarged).fontSize,
        },
        fontFamilyFor(languageTag) === 'latin' ? { fontFamily: fonts.semibold } : { fontWeight: '600' },
        IN_A_BROWSER,
      ]}
    />
  );
}

/**
 * A browser gives inputs a minimum width of their own, which would keep them from shrinking to a
 * narrow column. Elsewhere this is false, which a style list ignores.
 */
const IN_A_BROWSER = Platform.OS === 'web' && { minWidth: 0 };

const styles = StyleSheet.create({
  input: { width: '100%', paddingHorizontal: 4, borderRadius: 14, textAlign: 'center' },
});
