/*
 * The workout formula is presented as an accordion whose summary can be read without opening it.
 * The summary mixes two sources: the saved formula tells whether the user changed anything, and
 * the resolved one supplies the numbers in use. Inside, FormulaSettings does the editing and
 * reports saved changes to changes.offerUndo.
 */
import { countMessage } from '@velmo/localisation';
import { resolveTrainingFormula, savedFormula } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { hasDeloadWeeks } from '../../../domain/training/program/formula-choices';
import { useAppState } from '../../../store/app-context';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useNow } from '../../../ui/use-now';
import { Accordion } from '../Accordion';
import type { ProgramSectionProps } from '../program-section';
import { FormulaSettings } from './FormulaSettings';

/**
 * Only changes is taken out here; the remaining section props go straight to the Accordion.
 */
export function FormulaSection({ changes, ...accordion }: ProgramSectionProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const profile = useAppState((state) => state.profile);
  const formula = resolveTrainingFormula(profile, useNow());
  // Counts stored keys and doesn't compare values, so a setting saved with the same value as its
  // default still counts as changed.
  const isCustom = Object.keys(savedFormula(profile.trainingFormula)).length > 0;
  // The full cycle, lighter week included. It appears only if hasDeloadWeeks holds for the
  // formula.
  const weeks = countMessage('weeks', formula.mesocycleWeeks, locale);
  return (
    <Accordion
      {...accordion}
      icon="calculator"
      title={text('معادلة التمرين', 'Workout formula')}
      summary={[
        isCustom ? text('متعدّلة', 'Changed by you') : text('تلقائي حسب هدفك', 'Automatic, to suit your goal'),
        filled('عدّات احتياطي: {r}', 'Reps in reserve: {r}', { r: formula.targetRir }),
        hasDeloadWeeks(formula)
          ? filled('أسبوع تخفيف كل {weeks}', 'A lighter week every {weeks}', { weeks })
          : text('من غير أسبوع تخفيف', 'No lighter weeks'),
      ].join(' · ')}
    >
      <FormulaSettings embedded onSaved={changes.offerUndo} />
    </Accordion>
  );
}
