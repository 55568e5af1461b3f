/*
 * The less common settings are gathered here: warm-up sets, cardio at the end, and alternating
 * heavy and lighter days for main lifts. Warm-up sets read the saved formula because Auto and a
 * fixed number must look different. Cardio and the toggle read the resolved one, as they have no
 * Auto state to show. Each control sends its own small patch through change.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { FormulaChips } from './FormulaChips';
import type { FormulaChoiceProps } from './formula-choice';

/**
 * Here 0 is a choice of its own, shown as Off and stored as 0. Auto is undefined, so picking Off
 * isn't the same as leaving the setting alone.
 */
const OFFERED_WARMUP_SETS = [0, 1, 2, 3];
/**
 * For cardio, Off is stored as no value at all: 0 || undefined gives undefined, while 10 stays 10.
 * The Off chip is selected when the resolved minutes are 0, and a resolved value outside this list
 * selects no chip.
 */
const OFFERED_FINISHERS = [0, 5, 10, 15];

/** What few people change. */
export function MoreChoices({ saved, resolved, change }: FormulaChoiceProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Gives the toggle's icon its subdued colour.
  const { muted } = useTheme();
  return (
    <>
      <FormulaChips
        title={text('مجموعات الإحماء (لأول حركة لكل عضلة)', 'Warm-up sets (first lift for each muscle)')}
        change={change}
        chips={[
          {
            title: text('تلقائي', 'Auto'),
            selected: saved.warmupSets === undefined,
            patch: { warmupSets: undefined },
          },
          ...OFFERED_WARMUP_SETS.map((sets) => ({
            title: sets === 0 ? text('مقفول', 'Off') : number(sets, locale),
            selected: sets === saved.warmupSets,
            patch: { warmupSets: sets },
          })),
        ]}
      />
      <Label subtle size={13}>
        {text(
          'تلقائي: ٣ مجموعات إحماء قبل مجموعات الـ٥ عدّات أو أقل، ومجموعتين قبل ٦–٨ عدّات، ومجموعة قبل تمرين كبير لحد ١٢ عدّة.',
          'Auto: 3 warm-up sets before sets of up to 5 reps, 2 before sets of 6–8, and 1 before a big lift in sets of up to 12.',
        )}
      </Label>
      <FormulaChips
        title={text('كارديو في آخر التمرين', 'Cardio at the end')}
        change={change}
        chips={OFFERED_FINISHERS.map((minutes) => ({
          title: minutes === 0 ? text('مقفول', 'Off') : filled('{n} د', '{n} min', { n: minutes }),
          selected: minutes === resolved.cardioFinisherMinutes,
          patch: { cardioFinisherMinutes: minutes || undefined },
        }))}
      />
      <ToggleRow
        icon="barbell"
        color={muted}
        title={text(
          'التمارين الأساسية: يوم تقيل ويوم بعدّات أكتر',
          'Main lifts: one heavy day, and one with more reps',
        )}
        subtitle={text(
          'لو بتعمل التمرين الأساسي مرتين في الأسبوع، مرة بتبقى بعدّات أقل ووزن أتقل، ومرة بعدّات أكتر.',
          'If you train a main lift twice a week: fewer reps and more weight on one day, more reps on the other.',
        )}
        value={resolved.repUndulation}
        onValueChange={(isOn) => change({ repUndulation: isOn })}
      />
    </>
  );
}
