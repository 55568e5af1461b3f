/*
 * Three things are set here: how fast weights go up, whether lighter weeks occur, and whether the
 * next set adapts to the last one. All the controls show the resolved formula, so an untouched
 * setting appears as the value in use. Their patches differ in how they store the default: some
 * clear the key with undefined, while the lighter-week toggle writes a named value both ways.
 */
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { hasDeloadWeeks } from '../../../domain/training/program/formula-choices';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { FormulaChips } from './FormulaChips';
import type { FormulaChoiceProps } from './formula-choice';

/** How fast loads rise, and when they fall. */
export function PaceChoices({ resolved, change }: FormulaChoiceProps) {
  // The locale is needed for the week count, whose wording depends on the number as well as the
  // language.
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { muted } = useTheme();
  // Each pace chip writes both progressionPace and loadIncrementMultiplier. Fast sets the
  // multiplier to 1.5, so Steady and Standard have to clear it, or moving from Fast to Steady
  // would keep the larger steps. Standard clears both keys and so stores nothing of its own. For
  // the lighter week, the subtitle takes one off mesocycleWeeks: a cycle of 5 reads as 4 weeks of
  // harder work and then the lighter one. Switching set adjustment on clears its key, and only
  // switching it off stores false.
  const { progressionPace: pace, mesocycleWeeks, autoregulateSets } = resolved;
  return (
    <>
      <FormulaChips
        title={text('سرعة زيادة الأوزان', 'How fast your weights go up')}
        change={change}
        chips={[
          {
            title: text('هادي', 'Steady'),
            selected: pace === 'conservative',
            patch: { progressionPace: 'conservative', loadIncrementMultiplier: undefined },
          },
          {
            title: text('عادي', 'Standard'),
            selected: pace === 'standard',
            patch: { progressionPace: undefined, loadIncrementMultiplier: undefined },
          },
          {
            title: text('سريع', 'Fast'),
            selected: pace === 'fast',
            patch: { progressionPace: 'fast', loadIncrementMultiplier: 1.5 },
          },
        ]}
      />
      <ToggleRow
        icon="pulse"
        color={muted}
        title={text('أسبوع تخفيف كل كام أسبوع', 'A lighter week every few weeks')}
        subtitle={filled(
          'المجهود بيزيد لمدة {weeks}، وبعدين أسبوع أخف عشان جسمك يرتاح.',
          'You work harder for {weeks}, then get a lighter week to recover.',
          { weeks: countMessage('weeks', mesocycleWeeks - 1, locale) },
        )}
        value={hasDeloadWeeks(resolved)}
        onValueChange={(isOn) => change({ periodization: isOn ? 'rirWave' : 'none' })}
      />
      <Row style={{ gap: 8 }}>
        <Label subtle size={13} style={{ flex: 1 }}>
          {text(
            'أسبوع التخفيف فيه مجموعات أقل ووزن أخف.',
            'A lighter week has fewer sets and lighter weights.',
          )}
        </Label>
        <WhyLink id="deload" />
      </Row>
      <ToggleRow
        icon="swap-vertical"
        color={muted}
        title={text('عدّل المجموعة الجاية حسب أدائك', 'Adjust the next set to how you did')}
        subtitle={text(
          'لو عدّات المجموعة جت أقل بكتير من المطلوب، نخفّف اللي بعدها. ولو كانت سهلة جداً، نزوّد الوزن خطوة.',
          'If you clearly miss the target in a set, we make the next one lighter. If the set was very easy, we add weight.',
        )}
        value={autoregulateSets}
        onValueChange={(isOn) => change({ autoregulateSets: isOn ? undefined : false })}
      />
    </>
  );
}
