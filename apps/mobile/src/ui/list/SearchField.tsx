/*
 * Lays a search icon over the reading side of a text field and, once there is text, a button that
 * clears it over the other side. The text itself lives with the caller: typing and clearing both
 * go out through `onChange` and come back as `value`. Paddings and overlays follow the same
 * reading direction, so the text keeps clear of both.
 */
import { type ComponentProps, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { IconButton } from '../controls/IconButton';
import { Icon } from '../icon/Icon';
import { Field } from '../page/Field';
import { useTheme } from '../theme/use-theme';

export type SearchFieldProps = Pick<ComponentProps<typeof Field>, 'placeholder' | 'autoFocus' | 'testID'> & {
  /** What a screen reader calls it. */
  readonly label: string;
  readonly value: string;
  readonly onChange: (text: string) => void;
};

/** Searches while one types. Neither clearing it nor its return key closes the keyboard. */
export function SearchField({ label, value, onChange, ...rest }: SearchFieldProps) {
  const { largeMode, rtl, text } = useDisplay();
  const { muted } = useTheme();
  const input = useRef<TextInput>(null);
  // Pressing the button can take the focus from the input, and the button itself goes once the
  // value is empty, so the focus is handed back here.
  const clear = () => {
    onChange('');
    input.current?.focus();
  };
  // Physical sides, used as style keys for the overlays. They must turn over together with the
  // paddings, which pick their sides by the same `rtl`.
  const [start, end] = rtl ? (['right', 'left'] as const) : (['left', 'right'] as const);
  // A hint has the room of the button that clears.
  const atEnd = value === '' ? 14 : 48;
  return (
    <View>
      <Field
        {...rest}
        ref={input}
        aria-label={label}
        value={value}
        onChangeText={onChange}
        autoCorrect={false}
        returnKeyType="search"
        submitBehavior="submit"
        inputMode="search"
        inColumn
        style={rtl ? { paddingLeft: atEnd, paddingRight: 44 } : { paddingLeft: 44, paddingRight: atEnd }}
      />
      <View style={[styles.over, styles.glass, { [start]: 14 }]}>
        <Icon name="search" size={largeMode ? 24 : 20} color={muted} />
      </View>
      {value !== '' && (
        <View style={[styles.over, { [end]: 4 }]}>
          <IconButton
            name="close-circle"
            size={20}
            color={muted}
            label={text('امسح البحث', 'Clear search')}
            onPress={clear}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  glass: { pointerEvents: 'none' },
});
