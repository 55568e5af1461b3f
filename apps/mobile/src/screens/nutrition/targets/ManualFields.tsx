/*
 * Takes targets typed in by hand, for people who have their own numbers or a professional's. The
 * four values stay text in `form.manual`, and an impossible one is flagged at its field while
 * typing, without blocking the input. The wording promises that with calories alone, the blanks
 * are worked out from them.
 */
import type { NutritionTargets } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { isPossibleTarget } from '../../../domain/nutrition/targets/targets-form';
import { settledAge } from '../../../domain/person/body/age';
import { useAppState } from '../../../store/app-context';
import { Section } from '../../../ui/controls/Section';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { AgeInYears } from './AgeInYears';
import type { TargetsFieldsProps } from './fields-props';
import { refusalText } from './refusal-texts';

/** Targets that the user knows, or was given. */
export function ManualFields({ form, onChange }: TargetsFieldsProps) {
  const { text } = useDisplay();
  const { manual, isFromClinician } = form;
  // Who is under age needs a professional's numbers.
  const isAgeUnknown = useAppState(
    (state) => settledAge(state.nutritionBody, state, new Date().toISOString()) === null,
  );
  // A blank, spaces included, isn't an error, as macros may be left out. The whole `manual` is
  // sent because the form is merged only at the top level; sending just the edited key would lose
  // the other three values.
  const field = (key: keyof NutritionTargets, label: string) => (
    <Field
      inColumn
      keyboardType="decimal-pad"
      label={label}
      value={manual[key]}
      error={
        manual[key].trim() === '' || isPossibleTarget(key, manual[key])
          ? undefined
          : refusalText('invalid_manual_targets', text)
      }
      onChangeText={(typed) => onChange({ manual: { ...manual, [key]: typed } })}
    />
  );
  // The age field depends on the saved state, not on `form.age`, so it doesn't vanish while an age
  // is being typed.
  return (
    <Section>
      <Label bold size={17} role="heading">
        {text('أهداف تحددها بنفسك', 'Targets you set yourself')}
      </Label>
      {isAgeUnknown && <AgeInYears form={form} onChange={onChange} />}
      {field('energyKcal', text('السعرات في اليوم', 'Daily calories'))}
      <Label subtle size={14}>
        {text(
          'معاك السعرات بس؟ سيب الباقي فاضي، وهنحسبه منها.',
          "Only have the calories? Leave the rest empty, and we'll work it out from them.",
        )}
      </Label>
      {field('proteinG', text('بروتين بالجرام', 'Protein in grams'))}
      {field('carbG', text('كارب بالجرام', 'Carbs in grams'))}
      {field('fatG', text('دهون بالجرام', 'Fat in grams'))}
      <ToggleRow
        title={text('دي أهداف حدّدهالي مختص بيتابعني', 'My doctor or dietitian gave me these targets')}
        value={isFromClinician}
        onValueChange={(isOn) => onChange({ isFromClinician: isOn })}
      />
    </Section>
  );
}
