import { interpolateMessage, spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { unitWord } from '../../domain/basics/units/load-units';
import { latestBodyweightKg } from '../../domain/person/body/bodyweight';
import { typedWeightKg } from '../../domain/person/body/measures';
import { useAppState } from '../../store/app-context';
import { useWeightFigures } from '../body/use-body-figures';
import { Pressable } from '../controls/Pressable';
import { Section } from '../controls/Section';
import { Segmented } from '../controls/Segmented';
import { Row } from '../layout/Row';
import { Field } from '../page/Field';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import type { FitnessCheckState } from './use-fitness-check';

/** Tells with whom the results are compared; a tap opens what can be changed about that. */
export function Comparison({ check }: { readonly check: FitnessCheckState }) {
  const { locale, text } = useDisplay();
  const { primary } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const { age, entry, unit } = check;
  const { withUnit } = useWeightFigures();
  const loggedKg = useAppState(latestBodyweightKg);
  const kg = typedWeightKg(entry.bodyweight, unit) ?? loggedKg;
  const sexes = {
    male: text('راجل', 'Man'),
    female: text('ست', 'Woman'),
    unspecified: text('النوع مش مكتوب', 'Sex not given'),
  };
  const who = [
    sexes[entry.sex],
    age === null
      ? text('جدول ٣٠–٣٩ سنة', 'ages 30 to 39')
      : interpolateMessage(text('{age} سنة', 'age {age}'), { age }, locale),
    ...(kg === null ? [] : [withUnit(kg)]),
  ].join(' • ');
  const line = `${text('بنقارن بـ: ', 'Comparing with: ')}${who}`;
  const change = text('غيّر', 'Change');
  return (
    <View style={{ gap: 4 }}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label={spokenLabel(line, change)}
        onPress={() => setOpen(!isOpen)}
        style={({ pressed }) => ({ justifyContent: 'center', minHeight: 48, opacity: pressed ? 0.7 : 1 })}
      >
        <Row>
          <Label subtle size={14} style={{ flex: 1 }}>
            {line}
          </Label>
          <Label size={15} weight="semibold" color={primary}>
            {change}
          </Label>
        </Row>
      </Pressable>
      {isOpen && <ComparisonPanel check={check} loggedKg={loggedKg} />}
    </View>
  );
}

function ComparisonPanel({
  check: { age, change, entry, unit },
  loggedKg,
}: {
  readonly check: FitnessCheckState;
  readonly loggedKg: number | null;
}) {
  const { text } = useDisplay();
  const { figure } = useWeightFigures();
  return (
    <Section>
      <Label size={15} weight="medium">
        {text('النوع (عشان نقارن بالجدول الصح)', 'Sex (to compare with the right table)')}
      </Label>
      <Segmented
        onCard
        options={[
          { id: 'male', title: text('راجل', 'Man') },
          { id: 'female', title: text('ست', 'Woman') },
          { id: 'unspecified', title: text('أفضّل ما أقولش', 'Rather not say') },
        ]}
        value={entry.sex}
        onChange={(sex) => change({ sex })}
      />
      {age === null && (
        <Label subtle size={14}>
          {text(
            'سنك مش مكتوب، فبنقارن بجدول ٣٠–٣٩ سنة.',
            "We don't know your age, so we compare you with people aged 30 to 39.",
          )}
        </Label>
      )}
      <Row>
        <Field
          label={`${text('وزنك (اختياري)', 'Your bodyweight (optional)')} (${unitWord(unit, text)})`}
          value={entry.bodyweight}
          onChangeText={(bodyweight) => change({ bodyweight })}
          inputMode="decimal"
          keyboardType="decimal-pad"
          placeholder={loggedKg === null ? '–' : figure(loggedKg)}
        />
      </Row>
      <Label subtle size={13}>
        {text(
          'وزنك بيخلّي أوزان البداية أدق، وبيتحفظ في سجل وزنك.',
          'Your bodyweight makes your starting weights more accurate. We also save it to your weight log.',
        )}
      </Label>
    </Section>
  );
}
