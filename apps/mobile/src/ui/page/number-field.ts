import type { TextInputProps } from 'react-native';

/** Whether a text input asks for a keyboard of digits. */
export function isNumberField({ keyboardType, inputMode }: TextInputProps): boolean {
  const hasDigitKeys =
    keyboardType === 'number-pad' || keyboardType === 'decimal-pad' || keyboardType === 'numeric';
  return hasDigitKeys || inputMode === 'numeric' || inputMode === 'decimal';
}
