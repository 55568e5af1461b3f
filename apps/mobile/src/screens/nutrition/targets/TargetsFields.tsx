/*
 * Gathers the controls for drafting new targets: a switch between an estimate and the user's own
 * numbers, a list of special cases, and the fields of the chosen mode. The values come from
 * `form`, and edits go up through `onChange` as partial changes. The special cases stand apart
 * from the mode and need only `contexts`, so they also fit a form of another shape that has that
 * list.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { SpecialContext } from '../../../domain/nutrition/targets/special-care';
import { isForClinician } from '../../../domain/nutrition/targets/targets-form';
import { useAppState } from '../../../store/app-context';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Segmented } from '../../../ui/controls/Segmented';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Collapsible } from '../../../ui/food/Collapsible';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { EstimateFields } from './EstimateFields';
import type { TargetsFieldsProps } from './fields-props';
import { ManualFields } from './ManualFields';

/** All that new targets are made from. */
export function TargetsFields({ form, onChange }: TargetsFieldsProps) {
  const { text } = useDisplay();
  // Asks about the draft and the saved state together, so ticking a special case can take effect
  // before anything is saved.
  const isCared = useAppState((state) => isForClinician(form, state));
  // In manual mode the switch goes away for someone who needs a clinician's numbers, so there is
  // no way back to an estimate while that holds. In estimated mode it stays, being the way over to
  // manual entry.
  return (
    <View style={{ gap: 14 }}>
      <SectionTitle size={19} title={text('عدّل أهدافك', 'Change my targets')} />
      {!(form.mode === 'manual' && isCared) && (
        <Segmented
          value={form.mode}
          testID="targets.mode"
          options={[
            { id: 'estimated', title: text('احسبها بالتقريب', 'Calculate an estimate') },
            { id: 'manual', title: text('أرقامي أنا', 'My own numbers') },
          ]}
          onChange={(mode) => onChange({ mode })}
        />
      )}
      <SpecialContexts form={form} onChange={onChange} />
      {form.mode === 'estimated' ? (
        <EstimateFields form={form} onChange={onChange} />
      ) : (
        <ManualFields form={form} onChange={onChange} />
      )}
    </View>
  );
}

type SpecialContextsProps = {
  readonly form: Pick<TargetsFieldsProps['form'], 'contexts'>;
  readonly onChange: (changed: Pick<TargetsFieldsProps['form'], 'contexts'>) => void;
  /** What is asked elsewhere on the page. */
  readonly without?: readonly SpecialContext[];
  /** Where it has to be seen before the app works out a number. */
  readonly isAsked?: boolean;
  /**
   * Giving a note also makes the section start open, so that it is seen.
   */
  readonly note?: string | undefined;
};

/** For whom the app works out no targets. */
export function SpecialContexts({
  form: { contexts },
  onChange,
  without = [],
  isAsked = false,
  note,
}: SpecialContextsProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  // It stands for what was told elsewhere, and has no place here otherwise.
  const [wasInCare] = useState(() => contexts.includes('other_care'));
  // The order here is the order of the rows. `wasInCare` is fixed at the first render, so
  // switching 'other_care' off leaves its row in place, to be switched on again.
  const names: readonly (readonly [SpecialContext, string])[] = [
    ['pregnancy', text('حمل', 'Pregnancy')],
    ['breastfeeding', text('رضاعة', 'Breastfeeding')],
    ['eating_disorder', text('اضطراب أكل، أو شك إنه عندك', 'An eating disorder, or worry about one')],
    ['diabetes_medication', text('مرض السكر، أو أدوية له', 'Diabetes, or medication for it')],
    ['kidney_disease', text('مرض في الكلى', 'Kidney disease')],
    ['bariatric', text('عملية تكميم أو زيها', 'Weight-loss surgery')],
    [
      'other_care',
      text('حالة صحية أو علاج محتاج مختص', "An illness or treatment that needs a doctor's advice"),
    ],
  ];
  // Each switch edits the whole list, so contexts without a row here are kept. From ['pregnancy'],
  // turning kidney disease on gives ['pregnancy', 'kidney_disease'], and then turning pregnancy
  // off gives ['kidney_disease']. A switch is already on when the list has its context, so turning
  // one on doesn't add a duplicate.
  return (
    <Collapsible
      testID="targets.special"
      initiallyOpen={note !== undefined}
      title={
        isAsked
          ? text('عندك مرض سكر، أو حالة خاصة تانية؟', 'Diabetes, or another special case?')
          : text('حالات خاصة', 'Special cases')
      }
      sub={
        contexts.length > 0
          ? filled('اخترت {n}', '{n} selected', { n: contexts.length })
          : isAsked
            ? text(
                'مرض في الكلى، اضطراب أكل، عملية تكميم…',
                'Kidney disease, eating disorder, weight-loss surgery…',
              )
            : text('حمل، رضاعة، سكر، كلى…', 'Pregnancy, breastfeeding, diabetes, kidneys…')
      }
    >
      {note && <Label>{note}</Label>}
      <Label subtle size={14}>
        {text(
          'لو عندك حالة من دول، مش هنحسبلك أهداف، بس تقدر تستخدم أهداف حدّدها مختص.',
          "If any of these is true for you, we don't calculate targets. You can still enter targets from your doctor or dietitian.",
        )}
      </Label>
      {names
        .filter(([id]) => !without.includes(id) && (id !== 'other_care' || wasInCare))
        .map(([id, title]) => (
          <ToggleRow
            key={id}
            title={title}
            value={contexts.includes(id)}
            onValueChange={(isOn) =>
              onChange({
                contexts: isOn ? [...contexts, id] : contexts.filter((each) => each !== id),
              })
            }
          />
        ))}
    </Collapsible>
  );
}
