import { entryDigits, entryText, spokenLabel } from '@velmo/localisation';
import type { ComponentProps } from 'react';
import { type StyleProp, TextInput, View, type ViewStyle } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';
import { fontFamilyFor, fonts } from '../theme/fonts';
import { radius, textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { isNumberField } from './number-field';

export type FieldProps = ComponentProps<typeof TextInput> & {
  /** The caption above the input. */
  readonly label?: string | undefined;
  readonly containerStyle?: StyleProp<ViewStyle>;
  /** A number keeps the digits as they are typed. */
  readonly literalDigits?: boolean | undefined;
};

/** A text input. A number is shown in the user's digits, but its owner gives and gets it as "12.5". */
export function Field({
  label,
  containerStyle,
  style,
  literalDigits = false,
  value,
  onChangeText,
  'aria-label': ariaLabel,
  accessibilityLabel = ariaLabel ?? label,
  ...rest
}: FieldProps) {
  const { locale, languageTag, largeMode, rtl } = useDisplay();
  const theme = useTheme();
  const hasUserDigits = isNumberField(rest) && !literalDigits;
  return (
    <View style={[{ gap: 6 }, !rest.multiline && { flex: 1 }, containerStyle]}>
      {label && (
        <Label subtle size={13}>
          {label}
        </Label>
      )}
      <TextInput
        placeholderTextColor={theme.muted}
        {...rest}
        aria-label={spokenLabel(accessibilityLabel)}
        value={hasUserDigits && value ? entryDigits(value, locale) : value}
        onChangeText={(text) => onChangeText?.(hasUserDigits ? entryText(text) : text)}
        style={[
          {
            minHeight: largeMode ? 60 : 50,
            paddingHorizontal: 14,
            paddingVertical: 12,
            borderWidth: 1.5,
            borderColor: theme.line,
            borderRadius: radius.md,
            backgroundColor: theme.surface2,
            color: theme.ink,
            fontSize: textSize(16, largeMode).fontSize,
            textAlign: rtl ? 'right' : 'left',
          },
          fontFamilyFor(languageTag) === 'latin' && { fontFamily: fonts.regular },
          style,
        ]}
      />
    </View>
  );
}
