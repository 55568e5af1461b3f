import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type RadioGroupProps = {
  /** What is chosen here, for a screen reader. */
  readonly label: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
};

/** Stands around choices of which one holds, such as `OptionRow` and `ChoiceCard`. */
export function RadioGroup({ label, style, children }: RadioGroupProps) {
  return (
    <View role="radiogroup" aria-label={spokenLabel(label)} style={[{ gap: 10 }, style]}>
      {children}
    </View>
  );
}
