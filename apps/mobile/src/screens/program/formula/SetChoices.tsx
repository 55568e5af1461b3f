/*
 * Draws two groups of chips that both go through `change`: one for the range of reps, one for the
 * number of sets. What is lit comes from `saved`, not from the resolved formula, so a default
 * isn't shown as if the user had picked it.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { REP_STYLES, repStyle } from '../../../domain/training/program/formula-choices';
import { FormulaChips } from './FormulaChips';
import type { FormulaChoiceProps } from './formula-choice';

/**
 * A saved count that isn't in this list, such as 6, lights no chip, since Auto is lit for
 * undefined alone.
 */
const OFFERED_SETS = [2, 3, 4, 5];

/** How many reps, in how many sets. */
export function SetChoices({ saved, change }: FormulaChoiceProps) {
  const { locale, text } = useDisplay();
  const style = repStyle(saved);
  // Takes the patch from REP_STYLES under the same id that decides whether the chip is lit.
  const reps = (id: keyof typeof REP_STYLES, title: string) => ({
    title,
    selected: id === style,
    patch: REP_STYLES[id],
  });
  return (
    <>
      <FormulaChips
        title={text('العدّات في المجموعة', 'Reps in a set')}
        change={change}
        chips={[
          reps('auto', text('حسب هدفك', 'Match my goal')),
          reps('heavy', text('تقيل (٥–٨ عدّات)', 'Heavy (5–8 reps)')),
          reps('pump', text('أخف (١٠–١٥ عدّة)', 'Lighter (10–15 reps)')),
        ]}
      />
      <FormulaChips
        title={text('مجموعات لكل تمرين', 'Sets per exercise')}
        change={change}
        chips={[
          {
            title: text('تلقائي', 'Auto'),
            selected: saved.setsPerExercise === undefined,
            patch: { setsPerExercise: undefined },
          },
          ...OFFERED_SETS.map((sets) => ({
            title: number(sets, locale),
            selected: sets === saved.setsPerExercise,
            patch: { setsPerExercise: sets },
          })),
        ]}
      />
    </>
  );
}
