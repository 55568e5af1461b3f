import { number } from '@velmo/localisation';
import type { WeeklyHealthProgress } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { QuestItem } from '../../../domain/progress/goals/weekly-quest';
import { MetricBar } from '../../../ui/controls/MetricBar';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { NudgeToggle } from '../../../ui/plan/NudgeToggle';
import { useHealthProgress } from '../../../ui/plan/use-health-progress';
import { useMixControls } from '../../../ui/plan/use-mix-controls';
import { WeeklyTargetChoices } from '../../../ui/plan/WeeklyTargetChoices';
import { questItemText } from '../../../ui/progress/quest-item-text';
import { useWeeklyQuest } from '../../../ui/progress/use-weekly-quest';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useHour } from '../../../ui/use-hour';

/** What the user has done this week beside lifting, of what they want to. */
export function WeeklyTargetsPanel() {
  const { text, locale } = useDisplay();
  const k = useMixControls('extras');
  const progress = useHealthProgress();
  const { items } = useWeeklyQuest(useHour());
  const [isEditing, setEditing] = useState(false);
  // Plans may hold less than the usual goals, and the weekly quest asks for no more than the plan.
  const targetOf = (id: QuestItem['id'], usual: number) =>
    (isEditing ? undefined : items.find((item) => item.id === id)?.target) ?? usual;
  const cardioMinutes = {
    ...progress.cardioMinutes,
    target: targetOf('cardio', progress.cardioMinutes.target),
  };
  const mobility = { ...progress.mobility, target: targetOf('mobility', progress.mobility.target) };
  const shown = (value: number) => number(value, locale);
  return (
    <>
      <SectionTitle
        title={text('أهداف الأسبوع', "This week's targets")}
        action={isEditing ? text('تمام', 'Done') : text('عدّل', 'Edit')}
        onAction={() => setEditing(!isEditing)}
      />
      <Section>
        <MetricBar
          title={text('دقايق كارديو', 'Cardio minutes')}
          value={cardioMinutes.done}
          target={cardioMinutes.target}
          color="#34D399"
          valueLabel={text(
            `${shown(cardioMinutes.done)} من ${shown(cardioMinutes.target)} د`,
            `${shown(cardioMinutes.done)} of ${shown(cardioMinutes.target)} min`,
          )}
        />
        <Label subtle size={12}>
          {text('منظمة الصحة العالمية بتنصح بـ١٥٠ د في الأسبوع', '150 min a week is the WHO recommendation')}
        </Label>
        <MetricBar
          title={text('جلسات مرونة', 'Mobility sessions')}
          value={mobility.done}
          target={mobility.target}
          color="#A3E635"
          valueLabel={text(
            `${shown(mobility.done)} من ${shown(mobility.target)}`,
            `${shown(mobility.done)} of ${shown(mobility.target)}`,
          )}
        />
        {isEditing && <AskedThisWeek {...progress} />}
        {isEditing && <WeeklyTargetChoices k={k} />}
        <NudgeToggle k={k} />
      </Section>
    </>
  );
}

/** Why the quest may ask for less than what is chosen here. */
function AskedThisWeek({ cardioMinutes, mobility }: WeeklyHealthProgress) {
  const display = useDisplay();
  const filled = useFilledText();
  const { items } = useWeeklyQuest(useHour());
  const extras = items.filter(({ id }) => id !== 'workouts');
  const isSame = extras.every(
    ({ id, target }) => target === (id === 'cardio' ? cardioMinutes : mobility).target,
  );
  if (isSame) return null;
  return (
    <Label subtle size={12}>
      {filled(
        'مهمة الأسبوع بتطلب اللي في خطتك بس: {parts}.',
        "Your weekly quest only asks for what's in your plan: {parts}.",
        { parts: extras.map((item) => questItemText(item, display)).join(' + ') },
      )}
    </Label>
  );
}
