import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { TypedCalories } from '../../../domain/nutrition/meals/typed-calories';
import { FoldHead } from '../../../ui/choices/FoldHead';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

type MacroFieldsProps = {
  readonly typed: TypedCalories;
  /** One of them is no possible amount. */
  readonly hasError: boolean;
  readonly onChange: (changed: Partial<TypedCalories>) => void;
};

/** The macros, for who knows them too. */
export function MacroFields({ typed, hasError, onChange }: MacroFieldsProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const [isOpen, setIsOpen] = useState(() => [typed.proteinG, typed.carbG, typed.fatG].some(Boolean));
  const field = (macro: 'proteinG' | 'carbG' | 'fatG', label: string) => (
    <Field
      keyboardType="decimal-pad"
      label={label}
      placeholder="—"
      value={typed[macro]}
      onChangeText={(next) => onChange({ [macro]: next })}
      style={{ textAlign: 'center' }}
    />
  );
  return (
    <View style={{ gap: 8 }}>
      <FoldHead
        title={text('بروتين وكارب ودهون (اختياري)', 'Protein, carbs and fat (optional)')}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <Row style={{ alignItems: 'flex-end', gap: 10 }}>
          {field('proteinG', text('بروتين (جم)', 'Protein (g)'))}
          {field('carbG', text('كارب (جم)', 'Carbs (g)'))}
          {field('fatG', text('دهون (جم)', 'Fat (g)'))}
        </Row>
      )}
      {hasError && (
        <Label size={13} color={error} role="alert">
          {text('كل رقم في الماكروز لازم يكون من ٠ لـ١٬٠٠٠ جم.', 'Enter 0 to 1,000 g for each macro.')}
        </Label>
      )}
    </View>
  );
}
