import { entryDigits, entryText } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

export type EntryFieldProps = {
  readonly label: string;
  /** What a screen reader says, with the format. */
  readonly spoken: string;
  readonly icon: IconName;
  /** An example of the form; no value is longer. */
  readonly placeholder: string;
  readonly value: string;
  readonly onChange: (value: string) => void;
  readonly isValid: boolean;
  /** The value in words, or what is missing. */
  readonly said: string;
  readonly chips: readonly { readonly title: string; readonly onPress: () => void }[];
};

/** A value in a fixed form, which an Arabic keyboard types as well. */
export function EntryField({
  label,
  spoken,
  icon,
  placeholder,
  value,
  onChange,
  isValid,
  said,
  chips,
}: EntryFieldProps) {
  const { largeMode, locale } = useDisplay();
  const { error, muted, primary } = useTheme();
  // In large text a whole date needs the line for itself.
  const Line = largeMode ? View : Row;
  return (
    <View style={{ gap: 8 }}>
      <Line style={!largeMode && { alignItems: 'flex-end' }}>
        <Field
          inColumn={largeMode}
          label={label}
          aria-label={spoken}
          placeholder={entryDigits(placeholder, locale)}
          maxLength={placeholder.length}
          keyboardType="numbers-and-punctuation"
          autoCapitalize="none"
          autoCorrect={false}
          value={entryDigits(value, locale)}
          onChangeText={(typed) => onChange(entryText(typed))}
        />
        <Row style={{ gap: 6, minHeight: 50, ...(!largeMode && { flex: 1 }) }}>
          <Icon name={icon} size={18} color={isValid ? primary : muted} />
          <Label size={14} color={!isValid && value ? error : undefined} subtle={!value} style={{ flex: 1 }}>
            {said}
          </Label>
        </Row>
      </Line>
      <Row wrap>
        {chips.map((chip) => (
          <Chip everyTap key={chip.title} {...chip} />
        ))}
      </Row>
    </View>
  );
}
