/*
 * Collects what a calorie estimate is worked out from: body, activity, goal and weekly pace.
 * Nothing is saved here; each control calls `onChange` with the changed fields, and the owner of
 * the form passes the merged result back as `form`. Some of the layout depends on the app state
 * instead, such as the units and whether to ask which equation number to use. Body fields hold the
 * text as typed, so half-typed numbers survive a render.
 */
import { number } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { nearestActivity, pacesOfForm } from '../../../domain/nutrition/targets/targets-form';
import { effectiveLengthUnit } from '../../../domain/person/body/body-units';
import { paceLabel, paceText } from '../../../domain/person/body/weight-pace';
import { useAppState } from '../../../store/app-context';
import { Collapsible } from '../../../ui/food/Collapsible';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { ChoiceChips } from '../ChoiceChips';
import { FastestPace } from '../FastestPace';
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
  const activity = nearestActivity(form.activityFactor);
  // `bodyFacts` is consulted only when the nutrition body gives null or undefined. An
  // 'unspecified' there counts as an answer, so it isn't looked past, and `Equation` is shown.
  const sex = useAppState(({ nutritionBody, bodyFacts }) => nutritionBody?.sex ?? bodyFacts?.sex);
  return (
    <Collapsible
      initiallyOpen
      testID="targets.about"
      title={text('بياناتك', 'About you')}
      sub={text('السن والوزن والطول والنشاط', 'Age, weight, height, activity')}
    >
      <AgeInYears form={form} onChange={onChange} />
      <WeightAndHeight form={form} onChange={onChange} />
      {(sex === undefined || sex === 'unspecified') && <Equation form={form} onChange={onChange} />}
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
        isChosen={(factor) => factor === activity}
        onPress={(activityFactor) => {
          // Pressing the highlighted chip must not round the form's own factor. If the form holds
          // 1.5 and 1.55 is highlighted as the nearest, the press leaves 1.5 in place; pressing
          // 1.375 replaces it.
          if (activityFactor !== activity) onChange({ activityFactor });
        }}
      />
    </Collapsible>
  );
}

/** For who hasn't told their sex. */
function Equation({ form, onChange }: TargetsFieldsProps) {
  // The ids are the constants themselves, so a choice goes into the form without a lookup; the two
  // lie 166 kcal apart. `undefined` is a choice too, and its chip is also the highlighted one
  // while the form has no coefficient. In the Arabic titles, invisible direction marks around the
  // signed numbers keep the sign in its place within right-to-left text.
  const { text } = useDisplay();
  return (
    <>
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
    </>
  );
}

function WeightAndHeight({ form: { body }, onChange }: TargetsFieldsProps) {
  const { text } = useDisplay();
  // Length and weight units are read separately, so the layout allows for pounds with centimetres
  // as well as pounds with feet and inches.
  const isMetric = useAppState((state) => effectiveLengthUnit(state) === 'metric');
  const isPounds = useAppState(({ unit }) => unit === 'lb');
  // `body` is sent whole, because the screen merges changes only at the top level: a `body` of
  // just `{ weight: '80' }` would drop the height. This is a plain function and not a component,
  // since a component defined during render would be a new type each time, and the input would
  // lose focus at every key.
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

function GoalAndPace({ form, onChange }: TargetsFieldsProps) {
  const { goal } = form;
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  // `as const` keeps the ids as literals, so that a pressed chip gives a valid goal and not just a
  // string.
  const goals = [
    { id: 'maintain', title: text('تثبيت الوزن', 'Keep my weight'), icon: 'remove' },
    { id: 'lose', title: text('نزول تدريجي', 'Gradual loss'), icon: 'trending-down' },
    { id: 'gain', title: text('زيادة تدريجية', 'Gradual gain'), icon: 'trending-up' },
  ] as const;
  const state = useAppState((whole) => whole);
  // `chosen`, not the form's raw rate, decides which pace is highlighted; when it is undefined,
  // the usual one is.
  const { paces, chosen, fastest } = useMemo(
    () => pacesOfForm(form, state, new Date().toISOString()),
    [form, state],
  );
  // Pressing a goal clears the pace, so that a rate picked for losing doesn't carry over to
  // gaining; the explicit `undefined` overwrites the old rate in the merge. By the limit in the
  // hint, someone of 80 kg may lose 0.8 kg or gain 0.4 kg a week, while at 120 kg the caps of 1 kg
  // and 0.5 kg apply. `FastestPace` replaces that hint when the goal is to lose and `fastest` is
  // known.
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
      {goal !== 'maintain' && (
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
            isChosen={(pace) => pace === chosen}
            onPress={(pace) => onChange({ rateKgPerWeek: pace })}
          />
          {goal === 'lose' && fastest !== undefined ? (
            <FastestPace kgPerWeek={fastest} />
          ) : (
            <Label subtle size={13}>
              {filled(
                'للأمان، أقصى تغيّر في الأسبوع: وزنك ينزل ١٪ ({loss} بالكتير)، أو يزيد ٠٫٥٪ ({gain} بالكتير).',
                "To keep it safe, there's a weekly limit: you lose at most 1% of your weight (never over {loss}), or gain at most 0.5% (never over {gain}).",
                { loss: name(paceText(1, unit)), gain: name(paceText(0.5, unit)) },
              )}
            </Label>
          )}
        </>
      )}
    </Collapsible>
  );
}
