import { MS_PER_DAY } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { bodyweightIn } from '../../../domain/person/body/body-units';
import { weightGoalNow } from '../../../domain/person/body/weight-goal';
import {
  dailyWeights,
  isSteady,
  recentWeights,
  weekAverageKg,
  weightTrend,
} from '../../../domain/person/body/weight-log';
import type { Bodyweight } from '../../../state/records/bodyweight';
import { useAppState } from '../../../store/app-context';
import { useWeightFigures } from '../../../ui/body/use-body-figures';
import { Pill } from '../../../ui/controls/Pill';
import { Section } from '../../../ui/controls/Section';
import { formatDate } from '../../../ui/dates';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { WeightChart } from './WeightChart';

const CHART_DAYS = 56;

type WeightSummaryProps = {
  /** Oldest first. */
  readonly entries: readonly Bodyweight[];
  readonly latest: Bodyweight;
  readonly onWhy: () => void;
};

/** The latest weight, and what the days around it say. */
export function WeightSummary({ entries, latest, onWhy }: WeightSummaryProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  const { unit, withUnit, change } = useWeightFigures();
  // Of this moment: a weight that was just logged counts at once.
  const now = new Date().toISOString();
  const trendKg = weightTrend(entries, now);
  const trend =
    trendKg === null
      ? undefined
      : isSteady(trendKg)
        ? text('ثابت', 'Steady')
        : `${change(trendKg)} ${unit}${text('/\u2060أسبوع', '/week')}`;
  const daily = dailyWeights(entries, timezone);
  const averageKg = weekAverageKg(daily, now);
  return (
    <Section>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <View style={{ flexShrink: 1 }}>
          <Label subtle size={14}>
            {[text('آخر وزن', 'Latest'), formatDate(latest.date, locale, timezone)].join(' • ')}
          </Label>
          <Label bold size={38}>
            {withUnit(latest.kg)}
          </Label>
        </View>
        {trend && <Pill tone="muted" title={trend} />}
      </Row>
      {(averageKg !== null || !trend) && (
        <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 0 }}>
          <Label size={15} style={{ flexShrink: 1 }}>
            {averageKg === null
              ? text(
                  'لسه مش باين وزنك ماشي إزاي. سجّله كام مرة كمان.',
                  "We can't see a trend yet. Log your weight a few more times.",
                )
              : filled('متوسط الأسبوع {weight}', 'Weekly average {weight}', { weight: withUnit(averageKg) })}
          </Label>
          {averageKg !== null && <WhyLink label={text('ليه المتوسط؟', 'Why the average?')} onPress={onWhy} />}
        </Row>
      )}
      <Chart entries={recentWeights(daily, CHART_DAYS, now)} trend={trend} />
      {trend && (
        <Label subtle size={13}>
          {text(
            'الاتجاه محسوب من آخر ٤ أسابيع، فأكلة مالحة واحدة مش هتفرق فيه كتير.',
            'The trend uses the last 4 weeks, so one salty meal barely moves it.',
          )}
        </Label>
      )}
    </Section>
  );
}

type ChartProps = { readonly entries: readonly Bodyweight[]; readonly trend: string | undefined };

function Chart({ entries, trend }: ChartProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { goalKg, timezone, unit } = useAppState((state) => ({
    goalKg: weightGoalNow(state)?.targetKg,
    timezone: state.timezone,
    unit: state.unit,
  }));
  if (entries.length < 2) return null;
  return (
    <WeightChart
      points={entries.map(({ date, kg }) => ({
        x: Date.parse(date) / MS_PER_DAY,
        y: bodyweightIn(kg, unit),
      }))}
      goal={goalKg === undefined ? undefined : bodyweightIn(goalKg, unit)}
      format={(value) => number(value, locale, 1)}
      dateLabel={(day) => formatDate(day * MS_PER_DAY, locale, timezone)}
      summary={
        trend
          ? filled('الاتجاه في آخر ٤ أسابيع: {trend}', 'Trend over the last 4 weeks: {trend}', { trend })
          : text('وزنك في آخر ٨ أسابيع', 'Weight over the last 8 weeks')
      }
    />
  );
}
