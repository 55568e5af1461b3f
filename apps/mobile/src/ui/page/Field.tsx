import { entryDigits, entryText, spokenLabel } from '@velmo/localisation';
import { type ComponentProps, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, type StyleProp, TextInput, View, type ViewStyle } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';
import { controlEdge } from '../theme/edges';
import { fontFamilyFor, fonts } from '../theme/fonts';
import { radius, textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { isNumberField } from './number-field';
import { useCaret } from './use-caret';
import { useKeptFocus } from './use-kept-focus';

export type FieldProps = ComponentProps<typeof TextInput> & {
  readonly ref?: Ref<TextInput> | undefined;
  /** The caption above the input. */
  readonly label?: string | undefined;
  /** It stands below others instead of beside them, and is as high as it needs. */
  readonly inColumn?: boolean | undefined;
  readonly containerStyle?: StyleProp<ViewStyle>;
  /** A number keeps the digits as they are typed. */
  readonly literalDigits?: boolean | undefined;
  /** What is wrong with the value; a screen reader says it when it appears. */
  readonly error?: string | undefined;
};

/** A text input. A number is shown in the user's digits, but its owner gives and gets it as "12.5". */
export function Field({
  label,
  inColumn = false,
  containerStyle,
  style,
  literalDigits = false,
  error,
  value,
  onChangeText,
  onFocus,
  onBlur,
  ref,
  'aria-label': ariaLabel,
  accessibilityLabel = ariaLabel ?? label,
  ...rest
}: FieldProps) {
  const { enlarged, locale, languageTag, largeMode, rtl } = useDisplay();
  const theme = useTheme();
  const hasUserDigits = isNumberField(rest) && !literalDigits;
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const keepCaret = useCaret(input);
  useKeptFocus(input, rest.autoFocus === true);
  const change = (text: string) => {
    if (hasUserDigits) keepCaret();
    onChangeText?.(hasUserDigits ? entryText(text) : text);
  };
  return (
    <View style={[{ gap: 6 }, !rest.multiline && !inColumn && { flex: 1 }, containerStyle]}>
      {label && (
        <Label subtle size={13}>
          {label}
        </Label>
      )}
      <TextInput
        placeholderTextColor={theme.muted}
        {...rest}
        {...(error && INVALID)}
        {...(rtl && !value && PLACEHOLDER_FROM_THE_RIGHT)}
        ref={input}
        aria-label={spokenLabel(accessibilityLabel)}
        value={hasUserDigits && value ? entryDigits(value, locale) : value}
        onChangeText={change}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[
          {
            minHeight: largeMode ? 60 : 50,
            paddingHorizontal: 14,
            paddingVertical: 12,
            borderWidth: 1.5,
            borderColor: error ? theme.error : isFocused ? theme.primary : controlEdge(theme),
            borderRadius: radius.md,
            backgroundColor: theme.surface2,
            color: theme.ink,
            fontSize: textSize(16, enlarged).fontSize,
            textAlign: rtl ? 'right' : 'left',
          },
          fontFamilyFor(languageTag) === 'latin' && { fontFamily: fonts.regular },
          IN_A_BROWSER,
          style,
        ]}
      />
      {error && (
        <Label size={13} color={theme.error} role="alert" aria-live="polite">
          {error}
        </Label>
      )}
    </View>
  );
}

const INVALID = { 'aria-invalid': true };

/** A browser would take the direction from the empty value, and put a placeholder's quotes on the wrong side. */
const PLACEHOLDER_FROM_THE_RIGHT = Platform.OS === 'web' && { dir: 'rtl' };

/**
 * The border shows the focus; a browser would draw a ring around it as well. And it would cut a long placeholder in the
 * middle of a letter.
 */
const IN_A_BROWSER = Platform.OS === 'web' && ({ outlineStyle: 'none', textOverflow: 'ellipsis' } as object);
