import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  type ChartMetric,
  type ChartRange,
  chartPoints,
  type ExerciseRecords,
  exerciseRecords,
} from '../../domain/progress/history/exercise-history';
import { assistedNetSeries } from '../../domain/workout/loads/assisted-load';
import { useAppState } from '../../store/app-context';
import { TrendChart } from '../../ui/charts/TrendChart';
import { Chip } from '../../ui/controls/Chip';
import { IconTile } from '../../ui/controls/IconTile';
import { Section } from '../../ui/controls/Section';
import { Segmented } from '../../ui/controls/Segmented';
import { useFigures } from '../../ui/exercise/use-figures';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import type { Sessions } from './use-sessions';

export type StatsTabProps = { readonly exercise: ExerciseRecord; readonly sessions: Sessions };

/** The exercise's workouts as a chart, and the best of them. */
export function StatsTab({ exercise, sessions }: StatsTabProps) {
  return (
    <>
      {exercise.loadSemantics === 'assistance' && <NetLoad sessions={sessions} />}
      <Chart sessions={sessions} />
      <Records sessions={sessions} />
    </>
  );
}

/** With help the logged number falls while the user gets stronger. */
function NetLoad({ sessions }: { readonly sessions: Sessions }) {
  const { text } = useDisplay();
  const { date, load } = useFigures();
  const bodyweights = useAppState((state) => state.bodyweights);
  const points = useMemo(
    () =>
      assistedNetSeries(
        sessions.flatMap(({ at, sets }) => sets.map(({ event }) => ({ event, at }))),
        bodyweights,
      ),
    [sessions, bodyweights],
  );
  return (
    <Section>
      <Label bold size={17} role="heading">
        {text('اللي بتشيله فعلاً (وزنك − المساعدة)', 'What you really lift (bodyweight − help)')}
      </Label>
      <Label bold size={28}>
        {load(points.at(-1)?.y)}
      </Label>
      {points.length > 0 ? (
        <TrendChart points={points} format={load} dateLabel={date} />
      ) : (
        <Label subtle>
          {text(
            'سجّل وزنك في صفحة «الوزن» عشان نحسب اللي بتشيله فعلاً.',
            'Log your bodyweight on the Weight page so that we can calculate what you really lift.',
          )}
        </Label>
      )}
      <Label subtle size={13}>
        {text(
          'كل ما المساعدة تقل، التمرين يصعب. لو اللي بتشيله فعلاً بيزيد، يبقى قوتك بتزيد، حتى لو وزنك اتغيّر.',
          "Less help makes the exercise harder. When the weight you really lift goes up, you're getting stronger, even if your bodyweight has changed.",
        )}
      </Label>
    </Section>
  );
}

function Chart({ sessions }: { readonly sessions: Sessions }) {
  const { text } = useDisplay();
  const { date, load, reps } = useFigures();
  const hasMax = sessions.some(({ bestE1rm }) => bestE1rm !== null);
  const [metric, setMetric] = useState<ChartMetric>(hasMax ? 'e1rm' : 'reps');
  const [range, setRange] = useState<ChartRange>('3m');
  const [openedAt] = useState(() => Date.now());
  const titles: Readonly<Record<ChartMetric, string>> = {
    e1rm: text('أقصى وزن متوقع', 'Estimated max'),
    volume: text('حجم التمرين', 'Volume per workout'),
    reps: text('أكتر عدّات في مجموعة', 'Most reps in a set'),
  };
  const points = useMemo(
    () => chartPoints(sessions, metric, range, openedAt),
    [sessions, metric, range, openedAt],
  );
  const format = (value: number) =>
    metric === 'reps' ? reps(value) : load(value, metric === 'e1rm' ? 1 : 0);
  const latest = points.at(-1);
  return (
    <Section>
      <Row wrap>
        {(['e1rm', 'volume', 'reps'] as const).map(
          (id) =>
            (hasMax || id !== 'e1rm') && (
              <Chip key={id} title={titles[id]} selected={id === metric} onPress={() => setMetric(id)} />
            ),
        )}
      </Row>
      <View>
        <Label subtle size={14}>
          {titles[metric]}
        </Label>
        <Label bold size={28}>
          {latest ? format(latest.y) : '—'}
        </Label>
      </View>
      {latest ? (
        <TrendChart points={points} format={format} dateLabel={date} />
      ) : (
        <Label subtle>{text('مفيش بيانات للفترة دي.', 'No data in this period.')}</Label>
      )}
      <Segmented
        onCard
        options={[
          { id: '1m', title: text('شهر', '1M') },
          { id: '3m', title: text('٣ شهور', '3M') },
          { id: '1y', title: text('سنة', '1Y') },
          { id: 'all', title: text('الكل', 'All') },
        ]}
        value={range}
        onChange={setRange}
      />
    </Section>
  );
}

function Records({ sessions }: { readonly sessions: Sessions }) {
  const { text } = useDisplay();
  const { dateWithYear, load, reps } = useFigures();
  const records = useMemo(() => exerciseRecords(sessions), [sessions]);
  const whole = (kg: number) => load(kg, 0);
  const rows: readonly {
    readonly id: keyof ExerciseRecords;
    readonly icon: IconName;
    readonly title: string;
    readonly format: (value: number) => string;
  }[] = [
    { id: 'bestE1rm', icon: 'trophy', title: text('أقصى وزن متوقع', 'Best estimated max'), format: load },
    {
      id: 'maxSetReps',
      icon: 'repeat',
      title: text('أكتر عدّات في مجموعة', 'Most reps in a set'),
      format: reps,
    },
    {
      id: 'maxWorkoutReps',
      icon: 'layers',
      title: text('أكتر عدّات في يوم تمرين', 'Most reps in a workout'),
      format: reps,
    },
    {
      id: 'maxSetVolume',
      icon: 'barbell',
      title: text('أعلى حجم في مجموعة', 'Highest volume in a set'),
      format: whole,
    },
    {
      id: 'maxWorkoutVolume',
      icon: 'cube',
      title: text('أكبر حجم تمرين في يوم', 'Highest volume in a day'),
      format: whole,
    },
  ];
  return (
    <Section>
      <Label bold size={17} role="heading">
        {text('أرقامك الشخصية', 'Personal records')}
      </Label>
      {rows.map(({ id, icon, title, format }) => {
        const record = records[id];
        if (id === 'bestE1rm' && !record) return null;
        return (
          <Row key={id}>
            <IconTile icon={icon} color={id === 'bestE1rm' ? GOLD : undefined} />
            <View style={{ flex: 1 }}>
              <Label weight="medium">{title}</Label>
              {record && (
                <Label subtle size={13}>
                  {dateWithYear(record.at)}
                </Label>
              )}
            </View>
            <Label weight="semibold">{record ? format(record.value) : '—'}</Label>
          </Row>
        );
      })}
      <Label subtle size={13}>
        {text(
          'الحجم = الوزن × العدّات. بنقارن بس المجموعات اللي وزنها متسجّل بنفس الطريقة.',
          'Volume = weight × reps. Records only compare sets whose weight you logged in the same way.',
        )}
      </Label>
    </Section>
  );
}

const GOLD = '#D9A520';
