/*
 * Sums up the weight log in one pressable card: the latest weight, its trend or date, a small
 * chart, and the goal. The stored weights become daily entries, which supply the figure and the
 * chart, while the trend and the goal check work on the stored weights directly. With no entries
 * it shows an empty state that leads to logging a weight or setting a goal.
 */
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import {
  isReached,
  WISHED_WEIGHT,
  weightGoalNow,
  wishedWeight,
} from '../../../domain/person/body/weight-goal';
import { dailyWeights, weightTrend } from '../../../domain/person/body/weight-log';
import { useAppState } from '../../../store/app-context';
import { useWeightFigures } from '../../../ui/body/use-body-figures';
import { useGoalDate } from '../../../ui/body/use-goal-date';
import { useWeightTrend } from '../../../ui/body/use-weight-trend';
import { Sparkline } from '../../../ui/charts/Sparkline';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { formatDate } from '../../../ui/dates';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

/**
 * Limits the chart to the newest entries; the trend and the goal are not cut to this number.
 */
const SHOWN_WEIGHTS = 20;

/** The latest weight, and where it is going. */
export function WeightSummaryCard() {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { muted } = useTheme();
  const { bodyweights, weightGoal, timezone } = useAppState((state) => ({
    bodyweights: state.bodyweights,
    weightGoal: weightGoalNow(state),
    timezone: state.timezone,
  }));
  const wished = useAppState(wishedWeight);
  const goalDate = useGoalDate(weightGoal);
  const { withUnit } = useWeightFigures();
  const trendText = useWeightTrend();
  // Days are split by the user's time zone. Taking the last entry as the latest, and the tail for
  // the chart, relies on the entries running from oldest to newest.
  const entries = dailyWeights(bodyweights, timezone);
  const latest = entries.at(-1);
  // This return has to stay below the hooks above: the first logged weight would otherwise change
  // how many hooks run between two renders.
  if (!latest) {
    return (
      <EmptyState
        copy={EMPTY_STATES.weight}
        icon="scale"
        onPrimary={() => openPath('/weight', { log: '1' })}
        onSecondary={() => openPath('/weight', { goal: '1' })}
      />
    );
  }

  // Of this moment: a weight that was just logged counts at once.
  const trend = weightTrend(bodyweights, new Date().toISOString());
  const title = text('وزنك', 'Bodyweight');
  // Weights are kept in kilograms and turned into text with the user's unit at the last step, here
  // and for the goal.
  const weight = withUnit(latest.kg);
  // The whole card is one button, and its label speaks just the title and the weight. A null trend
  // falls back to the date of the latest entry; the check is against null, so a trend of 0 still
  // counts as a trend. The chart needs at least two entries to draw a line. For an unreached goal,
  // filtering out an empty goalDate avoids a dangling separator after the target.
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${title}: ${weight}`)}
      onPress={() => openPath('/weight')}
      style={({ pressed }) => pressed && { opacity: 0.85 }}
    >
      <Section>
        <Row>
          <Icon name="scale" size={20} color={muted} />
          <Label bold size={18} style={{ flex: 1 }}>
            {title}
          </Label>
          <Icon mirror name="chevron-forward" size={18} color={muted} />
        </Row>
        <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
          <View style={{ flexShrink: 1 }}>
            <Label bold size={32}>
              {weight}
            </Label>
            <Label subtle size={14}>
              {trend === null ? formatDate(latest.date, locale, timezone) : trendText(trend)}
            </Label>
          </View>
          {entries.length > 1 && (
            <Sparkline values={entries.slice(-SHOWN_WEIGHTS).map(({ kg }) => kg)} width={140} height={52} />
          )}
        </Row>
        {wished && <Label size={14}>{name(WISHED_WEIGHT[wished])}</Label>}
        {weightGoal && (
          <Label size={14}>
            {isReached(weightGoal, bodyweights)
              ? filled('وصلت لهدفك: {weight}', 'Goal reached: {weight}', {
                  weight: withUnit(weightGoal.targetKg),
                })
              : [
                  filled('هدفك {weight}', 'Goal {weight}', { weight: withUnit(weightGoal.targetKg) }),
                  goalDate,
                ]
                  .filter(Boolean)
                  .join(' • ')}
          </Label>
        )}
      </Section>
    </Pressable>
  );
}
