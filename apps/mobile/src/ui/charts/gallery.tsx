/*
 * Shows the charts with fixed sample data, chosen to reach their edge cases as well as their usual
 * look. `ChartsGallery` stacks three groups: trends, meters and small charts. The trends are built
 * once from day offsets and a repeating list of loads, and the groups take locale and sample words
 * from hooks when they render.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Section } from '../controls/Section';
import { formatDayOnly } from '../dates';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { Gauge } from './Gauge';
import { MiniBars } from './MiniBars';
import { RecoveryLegend } from './RecoveryLegend';
import { Ring } from './Ring';
import { Sparkline } from './Sparkline';
import { TrendChart } from './TrendChart';

/**
 * Midnight in UTC. Whole days added to it stay at midnight UTC, so cutting the ISO string after
 * ten characters gives the intended day.
 */
const START_MS = Date.UTC(2026, 0, 5);
const LOADS = [60, 62.5, 62.5, 65, 64, 67.5, 70, 68, 70, 72.5, 75, 72, 75, 77.5, 80];

/**
 * Days may be spaced unevenly, but must rise, as a trend runs from oldest to newest. The loads
 * start over when they run out: the sixteenth point is 60 again.
 */
const onDays = (days: readonly number[]) =>
  days.map((day, index) => ({ x: START_MS + day * MS_PER_DAY, y: LOADS[index % LOADS.length] ?? 0 }));

/**
 * The English name is also the React key, so it must differ between entries. In the long break,
 * days 14 to 70 take up 56 of 80 days, or 70 percent of the plot's width. The last entry replaces
 * the loads by 60, which makes both limits equal and leaves only one limit label.
 */
const TRENDS = [
  {
    en: 'Thirty workouts',
    ar: '٣٠ تمرين',
    points: onDays(Array.from({ length: 30 }, (_, index) => index * 3)),
  },
  { en: 'After a long break', ar: 'بعد غياب طويل', points: onDays([0, 3, 7, 10, 14, 70, 73, 77, 80]) },
  { en: 'One workout', ar: 'تمرين واحد', points: onDays([0]) },
  { en: 'Always the same', ar: 'نفس الوزن', points: onDays([1, 2]).map(({ x }) => ({ x, y: 60 })) },
];

export function ChartsGallery() {
  return (
    <>
      <Trends />
      <Meters />
      <SmallLines />
    </>
  );
}

function Trends() {
  const { locale } = useDisplay();
  const sample = useSample();
  return (
    <Specimens name="Trends">
      {TRENDS.map(({ en, ar, points }) => (
        <Section key={en}>
          <Label weight="semibold">{sample(en, ar)}</Label>
          <TrendChart
            points={points}
            format={(value) => `${number(value, locale, 1)} ${sample('kg', 'كجم')}`}
            dateLabel={(instantMs) => formatDayOnly(new Date(instantMs).toISOString().slice(0, 10), locale)}
          />
        </Section>
      ))}
    </Specimens>
  );
}

/**
 * The figures inside the rings are samples and aren't derived from `value`. The shares cover a
 * full ring and an empty gauge, where only the track shows.
 */
function Meters() {
  const { locale } = useDisplay();
  const sample = useSample();
  return (
    <Specimens name="Rings and gauges">
      <Section>
        <Row style={{ flexWrap: 'wrap', justifyContent: 'space-around' }}>
          <Ring value={0.25} size={78} stroke={8}>
            <Label bold size={15}>
              {number(540, locale)}
            </Label>
          </Ring>
          <Ring value={0.68}>
            <Label bold size={26}>
              {number(1480, locale)}
            </Label>
            <Label subtle size={12}>
              {sample('kcal left', 'سعرة فاضلة')}
            </Label>
          </Ring>
          <Ring value={1} size={60} stroke={7} />
        </Row>
        <Row style={{ justifyContent: 'space-around' }}>
          <Gauge value={0.5} label={number(50, locale)} />
          <Gauge value={0} width={100} stroke={10} />
        </Row>
      </Section>
    </Specimens>
  );
}

/**
 * The bars cover more values than the 14 minimum slots, fewer, and none at all; the 0 among the
 * sixteen shows as a dot. The pair of equal values gives a flat line near the bottom.
 */
function SmallLines() {
  return (
    <Specimens name="Small charts">
      <Section>
        <MiniBars
          highlightLast
          width={300}
          values={[4, 6, 5, 8, 0, 7, 9, 10, 8, 11, 12, 9, 13, 14, 12, 15]}
        />
        <Row style={{ justifyContent: 'space-between' }}>
          <MiniBars highlightLast values={[3, 5, 8]} />
          <MiniBars values={[]} width={84} height={26} />
        </Row>
        <Row style={{ justifyContent: 'space-between' }}>
          <Sparkline values={[84, 83.6, 83.8, 83.1, 82.9, 83, 82.4, 82.5]} width={140} height={52} />
          <Sparkline values={[70, 70]} width={140} height={52} />
        </Row>
      </Section>
      <View style={{ alignItems: 'center' }}>
        <RecoveryLegend />
      </View>
    </Specimens>
  );
}
