import { MUSCLES } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import { isCareFirst } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { isAfterWeight } from '../../../domain/person/body/weight-goal';
import { asksForMore } from '../../../domain/progress/goals/weekly-quest';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Divider } from '../../../ui/controls/Divider';
import { MetricBar } from '../../../ui/controls/MetricBar';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { type GoalsUnderWay, useGoalsUnderWay } from '../../../ui/guide/use-engagement';
import { linkTo } from '../../../ui/open-path';
import { QuestBlock } from '../../../ui/progress/QuestBlock';
import { useWeeklyQuest } from '../../../ui/progress/use-weekly-quest';
import { partOf, useFilledText } from '../../../ui/text/use-filled-text';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { useHour } from '../../../ui/use-hour';
import { useWeightParts } from '../../../ui/use-weight';

const MOST = 2;

/** What the week asks for, and how far the user's own goals are. */
export function GoalsCard() {
  const { text } = useDisplay();
  const theme = useTheme();
  const now = useHour();
  const quest = useWeeklyQuest(now);
  const underWay = useGoalsUnderWay();
  const goals = useGoalBars(underWay);
  const hasQuest = asksForMore(quest);
  const hasWeightGoal = useAppState(({ weightGoal }) => weightGoal !== undefined);
  const wantsOtherWeight = useAppState(isAfterWeight);
  // The next stage is what they train for.
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  const hasNoGoal = goals.length === 0 && !hasWeightGoal;
  const asksForGoal = hasNoGoal && (wantsOtherWeight || !underWay.areLiftsPaused);
  const first = wantsOtherWeight
    ? { title: text('اختار وزن توصله', 'Choose a weight to reach'), link: '/weight?goal=1' as const }
    : isInCare
      ? { title: text('مراحلك في وضع العناية', 'Your stages in Care mode'), link: '/care' as const }
      : { title: text('حط أول هدف', 'Set your first goal'), link: '/goals?new=1' as const };
  return (
    <>
      <SectionTitle
        size={20}
        title={text('أهدافك', 'Your goals')}
        action={text('الأهداف والأوسمة', 'Goals & badges')}
        onAction={linkTo('/goals')}
      />
      <Section>
        {(hasQuest || !(goals.length > 0 || asksForGoal)) && <QuestBlock quest={quest} />}
        {hasQuest && goals.length > 0 && <Divider />}
        {goals.map(({ key, achieved, title, ...bar }) => (
          <MetricBar
            key={key}
            {...bar}
            title={achieved ? `✓ ${title}` : title}
            color={achieved ? theme.success : accentInk(theme)}
          />
        ))}
        {asksForGoal && (
          <Button compact variant="ghost" icon="flag" title={first.title} onPress={linkTo(first.link)} />
        )}
      </Section>
    </>
  );
}

function useGoalBars({ liftGoals, muscleGoals }: GoalsUnderWay) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  const { amount: load, unit } = useWeightParts();
  const lifts = liftGoals.map(({ goal, bestKg, achieved }) => ({
    key: goal.id,
    achieved,
    title: filled('{exercise} {load} {unit} × {reps}', '{exercise} {load} {unit} × {reps}', {
      unit,
      exercise: exerciseTitle(goal.exerciseId, name),
      load: load(goal.loadKg),
      reps: goal.reps,
    }),
    value: bestKg,
    target: goal.loadKg,
    valueLabel: partOf(filled, load(bestKg), load(goal.loadKg)),
  }));
  const muscles = muscleGoals.map(({ goal, sets, achieved }) => ({
    key: goal.id,
    achieved,
    title: filled('{muscle}: {sets} في الأسبوع', '{muscle}: {sets} a week', {
      muscle: name(MUSCLES.find(({ id }) => id === goal.muscleId)?.name ?? { ar: '', en: '' }),
      sets: countMessage('sets', goal.weeklySets, locale),
    }),
    value: sets,
    target: goal.weeklySets,
    valueLabel: partOf(filled, number(Math.floor(sets), locale), number(goal.weeklySets, locale, 1)),
  }));
  return [...lifts, ...muscles].slice(0, MOST);
}
