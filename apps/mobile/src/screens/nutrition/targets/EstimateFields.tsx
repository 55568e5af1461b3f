import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { effectiveLengthUnit } from '../../../domain/person/body/body-units';
import { paceLabel, paceText } from '../../../domain/person/body/weight-pace';
import { useAppState } from '../../../store/app-context';
import { Collapsible } from '../../../ui/food/Collapsible';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { ChoiceChips } from '../ChoiceChips';
import { AgeInYears } from './AgeInYears';
import type { TargetsFieldsProps } from './fields-props';

/** What an estimate needs to know. */
export const EstimateFields = (props: TargetsFieldsProps) => (
  <>
    <AboutYou {...props} />
    <GoalAndPace {...props} />
  </>
);

function AboutYou({ form, onChange }: TargetsFieldsProps) {
  const { text } = useDisplay();
  return (
    <Collapsible
      initiallyOpen
      testID="targets.about"
      title={text('بياناتك', 'About you')}
      sub={text('السن والوزن والطول والنشاط', 'Age, weight, height, activity')}
    >
      <AgeInYears form={form} onChange={onChange} />
      <WeightAndHeight form={form} onChange={onChange} />
      <Label weight="semibold" style={{ marginTop: 6 }}>
        {text('نحسب سعراتك بأنهي رقم؟', 'Which number should we use to calculate your calories?')}
      </Label>
      <Label subtle size={13}>
        {text(
          'المعادلة بتزوّد سعرات الرجالة ٥ وبتنقّص سعرات الستات ١٦١، زي الدراسة اللي طلعت منها. اختار اللي يناسبك، أو حط أهدافك بنفسك. عمرنا ما بنخمّن نوعك من اسمك أو صورتك.',
          'The equation adds 5 kcal for men and takes off 161 for women, as in the study it comes from. Choose the one that fits you, or use your own targets. We never guess your sex from your name or photo.',
        )}
      </Label>
      <ChoiceChips
        choices={[
          { id: 5, title: text('⁦+٥⁩ (مجموعة الرجالة في الدراسة)', '+5 (men in the study)') },
          { id: -161, title: text('⁦−١٦١⁩ (مجموعة الستات في الدراسة)', '−161 (women in the study)') },
          { id: undefined, title: text('مش هختار', "I'd rather not choose") },
        ]}
        isChosen={(coefficient) => coefficient === form.coefficient}
        onPress={(coefficient) => onChange({ coefficient })}
      />
      <Label weight="semibold" style={{ marginTop: 6 }}>
        {text('نشاطك المعتاد شامل التمرين', 'Usual activity, training included')}
      </Label>
      <ChoiceChips
        choices={[
          { id: 1.2, title: text('قليل جداً', 'Very low'), icon: 'bed' },
          { id: 1.375, title: text('خفيف', 'Light'), icon: 'walk' },
          { id: 1.55, title: text('متوسط', 'Moderate'), icon: 'bicycle' },
          { id: 1.725, title: text('عالي', 'High'), icon: 'flash' },
        ]}
        isChosen={(factor) => factor === form.activityFactor}
        onPress={(activityFactor) => onChange({ activityFactor })}
      />
    </Collapsible>
  );
}

function WeightAndHeight({ form: { body }, onChange }: TargetsFieldsProps) {
  const { text } = useDisplay();
  const isMetric = useAppState((state) => effectiveLengthUnit(state) === 'metric');
  const isPounds = useAppState(({ unit }) => unit === 'lb');
  const field = (key: keyof typeof body, label: string, keyboardType: 'decimal-pad' | 'number-pad') => (
    <Field
      keyboardType={keyboardType}
      label={label}
      value={body[key]}
      onChangeText={(typed) => onChange({ body: { ...body, [key]: typed } })}
    />
  );
  const weight = field(
    'weight',
    isPounds ? text('الوزن بالرطل', 'Weight in pounds') : text('الوزن بالكيلو', 'Weight in kilograms'),
    'decimal-pad',
  );
  if (isMetric) {
    return (
      <Row style={{ alignItems: 'flex-end', gap: 10 }}>
        {weight}
        {field('cm', text('الطول بالسنتيمتر', 'Height in centimetres'), 'decimal-pad')}
      </Row>
    );
  }
  return (
    <View style={{ gap: 12 }}>
      <Row>{weight}</Row>
      <Row style={{ alignItems: 'flex-end', gap: 10 }}>
        {field('feet', text('الطول (قدم)', 'Height (feet)'), 'number-pad')}
        {field('inches', text('بوصة', 'Inches'), 'number-pad')}
      </Row>
    </View>
  );
}

const PACES = { lose: [0.25, 0.5, 0.75, 1], gain: [0.25, 0.5], maintain: [] } as const;

function GoalAndPace({ form: { goal, rateKgPerWeek }, onChange }: TargetsFieldsProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  const goals = [
    { id: 'maintain', title: text('تثبيت الوزن', 'Keep my weight'), icon: 'remove' },
    { id: 'lose', title: text('نزول تدريجي', 'Gradual loss'), icon: 'trending-down' },
    { id: 'gain', title: text('زيادة تدريجية', 'Gradual gain'), icon: 'trending-up' },
  ] as const;
  const paces: readonly number[] = PACES[goal];
  return (
    <Collapsible
      testID="targets.goal"
      title={text('هدفك وسرعة الوصول ليه', 'Your goal, and how fast to get there')}
      sub={goals.find(({ id }) => id === goal)?.title}
    >
      <Label weight="semibold">{text('هدفك', 'Your goal')}</Label>
      <ChoiceChips
        choices={goals}
        isChosen={(id) => id === goal}
        onPress={(id) => onChange({ goal: id, rateKgPerWeek: undefined })}
      />
      {paces.length > 0 && (
        <>
          <Label weight="semibold" style={{ marginTop: 6 }}>
            {text('تغيّر الوزن في الأسبوع', 'Weight change per week')}
          </Label>
          <ChoiceChips
            choices={[
              {
                id: undefined,
                title: text('المعتاد (السعرات بتتغيّر ١٠٪)', 'Usual (calories change by 10%)'),
              },
              ...paces.map((pace) => ({
                id: pace,
                title: paceLabel(pace, unit, text, (value) => number(value, locale, 2)),
              })),
            ]}
            isChosen={(pace) => pace === rateKgPerWeek}
            onPress={(pace) => onChange({ rateKgPerWeek: pace })}
          />
          <Label subtle size={13}>
            {filled(
              'للأمان، أقصى تغيّر في الأسبوع: وزنك ينزل ١٪ ({loss} بالكتير)، أو يزيد ٠٫٥٪ ({gain} بالكتير).',
              "To keep it safe, there's a weekly limit: you lose at most 1% of your weight (never over {loss}), or gain at most 0.5% (never over {gain}).",
              { loss: name(paceText(1, unit)), gain: name(paceText(0.5, unit)) },
            )}
          </Label>
        </>
      )}
    </Collapsible>
  );
}
