/*
 * Turns the lift goals and muscle goals under way into one list of progress bars. Each goal is
 * first brought into the same shape, lifts ahead of muscles, so the rendering below needs no
 * knowledge of which kind it draws. Without a single bar, a button to choose a goal takes the
 * place of the list. That button and the one beside the heading share the same handler, which
 * leads to the goals screen.
 */
import { muscleText } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { useDisplay } from '../../../../display/display-context';
import { exerciseTitle } from '../../../../domain/basics/exercise-names';
import { Button } from '../../../../ui/controls/Button';
import { Divider } from '../../../../ui/controls/Divider';
import { MetricBar } from '../../../../ui/controls/MetricBar';
import { useGoalsUnderWay } from '../../../../ui/guide/use-engagement';
import { Row } from '../../../../ui/layout/Row';
import { linkTo } from '../../../../ui/open-path';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';
import { accentInk } from '../../../../ui/theme/edges';
import { useTheme } from '../../../../ui/theme/use-theme';
import { useWeightParts } from '../../../../ui/use-weight';

/** How far the user is with the lifts and muscles that were chosen as goals. */
export function GoalBars() {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const theme = useTheme();
  const { liftGoals, muscleGoals, areLiftsPaused } = useGoalsUnderWay();
  const openGoals = linkTo('/goals');
  const { amount: load, unit } = useWeightParts();
  // `value` and `target` stay in kilograms for lifts, so their ratio is the same in whichever unit
  // the label is written. For muscles the label rounds down but `value` keeps the fraction: 7.8
  // sets towards 10 reads "7 / 10 sets", so a set that is not complete is never claimed.
  const bars = [
    ...liftGoals.map(({ goal, bestKg, achieved }) => ({
      id: goal.id,
      achieved,
      title: exerciseTitle(goal.exerciseId, name),
      value: bestKg,
      target: goal.loadKg,
      valueLabel: filled('{best} من {goal} {unit} × {reps}', '{best} / {goal} {unit} × {reps}', {
        unit,
        best: load(bestKg),
        goal: load(goal.loadKg),
        reps: goal.reps,
      }),
    })),
    ...muscleGoals.map(({ goal, sets, achieved }) => ({
      id: goal.id,
      achieved,
      title: name(muscleText(goal.muscleId)),
      value: sets,
      target: goal.weeklySets,
      valueLabel: filled('مجموعات: {sets} من {target}', '{sets} / {target} sets', {
        sets: number(Math.floor(sets), locale),
        target: number(goal.weeklySets, locale, 1),
      }),
    })),
  ];
  // While lifts are paused this gives `false`, which React renders as nothing, so no new goal is
  // suggested then. The pause matters only here: goals that do come back still get their bars.
  if (bars.length === 0) {
    return (
      !areLiftsPaused && (
        <Row>
          <Button
            compact
            secondary
            icon="flag"
            title={text('حط هدف لعضلة أو تمرين', 'Choose a goal for a muscle or a lift')}
            onPress={openGoals}
          />
        </Row>
      )
    );
  }
  return (
    <>
      <Divider />
      <Row style={{ justifyContent: 'space-between' }}>
        <Label bold size={17} role="heading" style={{ flexShrink: 1 }}>
          {text('أهدافك', 'Your goals')}
        </Label>
        <Button compact variant="ghost" title={text('الأهداف', 'Goals')} onPress={openGoals} />
      </Row>
      {bars.map(({ id, title, achieved, ...bar }) => (
        <MetricBar
          key={id}
          {...bar}
          title={achieved ? `✓ ${title}` : title}
          color={achieved ? theme.success : accentInk(theme)}
        />
      ))}
    </>
  );
}
