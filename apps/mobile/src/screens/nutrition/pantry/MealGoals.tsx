import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { type PantryGoals, withGoalTyped } from '../../../domain/nutrition/planning/pantry';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { PantryPartProps } from './pantry-parts';

type Goal = {
  readonly id: keyof PantryGoals;
  readonly icon: IconName;
  readonly color: string;
  readonly name: string;
  readonly unit: string;
};

/** What the meal should come to. */
export function MealGoals({ pantry, onChange }: PantryPartProps) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const goals: readonly Goal[] = [
    {
      id: 'proteinG',
      icon: 'barbell',
      color: '#FF6B8B',
      name: text('بروتين', 'Protein'),
      unit: text('جم', 'g'),
    },
    {
      id: 'kcal',
      icon: 'flame',
      color: '#FF8A4C',
      name: text('سعرات', 'Calories'),
      unit: text('سعرة', 'kcal'),
    },
    {
      id: 'minutes',
      icon: 'time',
      color: primary,
      name: text('وقت الطبخ', 'Cooking time'),
      unit: text('دقيقة', 'min'),
    },
  ];
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle size={19} title={text('٢. هدفك من الوجبة (اختياري)', '2. Meal goals (optional)')} />
      <Row style={{ alignItems: 'stretch', gap: 8 }}>
        {goals.map(({ id, icon, color, name, unit }) => (
          <Section key={id} style={{ flex: 1, alignItems: 'center', gap: 8, padding: 12 }}>
            <Icon name={icon} size={20} color={color} />
            <Field
              inColumn
              aria-label={name}
              keyboardType="decimal-pad"
              value={pantry.goals[id]}
              onChangeText={(typed) => onChange((latest) => withGoalTyped(latest, id, typed))}
              containerStyle={{ alignSelf: 'stretch' }}
              style={{ paddingHorizontal: 4, textAlign: 'center' }}
            />
            <Label subtle center size={13}>
              {[name, `(${unit})`].join(' ')}
            </Label>
          </Section>
        ))}
      </Row>
    </View>
  );
}
