/*
 * Charts the user's past outings with one cardio exercise, one measure at a time. `useOutings`
 * reduces the log to the user's own sets from completed sessions and groups them into outings.
 * `OutingChart` then reads the chosen measure from each outing through the `METRICS` table, which
 * also says which direction counts as better. Outings without that measure are passed over, so the
 * chart can be empty even though there is a history.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { setsOfExercise } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { trendOf } from '../../domain/progress/fitness/cardio-fitness';
import {
  type CardioOuting,
  cardioOutings,
  isGaitExercise,
  metresPerBeat,
  outingPace,
} from '../../domain/progress/fitness/cardio-outings';
import { useAppState } from '../../store/app-context';
import { CardioFitnessCard } from '../../ui/cardio/CardioFitnessCard';
import { TrendPill } from '../../ui/cardio/TrendPill';
import { TrendChart } from '../../ui/charts/TrendChart';
import { Chip } from '../../ui/controls/Chip';
import { Section } from '../../ui/controls/Section';
import { useFigures } from '../../ui/exercise/use-figures';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { NoHistory } from './NoHistory';

type Metric = 'pace' | 'heart' | 'efficiency' | 'minutes';

/**
 * The record type demands an entry for each `Metric`, so a new measure cannot be forgotten here.
 * The chips follow the order of these keys.
 */
const METRICS: Readonly<
  Record<
    Metric,
    {
      readonly title: LocalizedText;
      /**
       * Null or 0 means that the outing has no such figure, and the chart skips it.
       */
      readonly read: (outing: CardioOuting) => number | null;
      /**
       * Pace and heart rate improve as they fall, so for them a falling line has to count as
       * progress in the trend.
       */
      readonly higherIsBetter: boolean;
    }
  >
> = {
  pace: { title: { ar: 'الإيقاع', en: 'Pace' }, read: outingPace, higherIsBetter: false },
  heart: {
    title: { ar: 'متوسط النبض', en: 'Avg heart rate' },
    read: ({ avgHr }) => avgHr,
    higherIsBetter: false,
  },
  efficiency: {
    title: { ar: 'متر لكل نبضة', en: 'Metres per beat' },
    read: metresPerBeat,
    higherIsBetter: true,
  },
  minutes: {
    title: { ar: 'الوقت', en: 'Time' },
    // 1500 seconds give 25 minutes.
    read: ({ seconds }) => seconds / 60,
    higherIsBetter: true,
  },
};

/** How the user's outings with a cardio exercise go. */
export function CardioStatsTab({ exercise }: { readonly exercise: ExerciseRecord }) {
  const outings = useOutings(exercise.id);
  // False for exercises that are not a gait, which React draws as nothing. The card is placed in
  // both branches below, so it also shows before the first outing, then on top.
  const fitness = isGaitExercise(exercise.id) && <CardioFitnessCard />;
  if (outings.length === 0) {
    return (
      <>
        {fitness}
        <NoHistory exercise={exercise} />
      </>
    );
  }
  return (
    <>
      <OutingChart outings={outings} />
      {fitness}
    </>
  );
}

function useOutings(exerciseId: string): readonly CardioOuting[] {
  // The user's own id is needed besides the log, because the sets are filtered by owner.
  const log = useAppState(({ id, sets, sessions }) => ({ id, sets, sessions }));
  return useMemo(() => {
    // A set makes the lookup quick for every logged set. Sessions in any other status are left
    // out, so a workout still under way does not count yet.
    const finished = new Set(log.sessions.flatMap(({ id, status }) => (status === 'completed' ? [id] : [])));
    // The current time is read inside the memo, so it is renewed only when the log or the exercise
    // changes, not on each render.
    const own = setsOfExercise(log.sets, new Date().toISOString(), exerciseId).filter(
      ({ sessionId, userId }) => userId === log.id && finished.has(sessionId),
    );
    return cardioOutings(own, exerciseId);
  }, [log, exerciseId]);
}

function OutingChart({ outings }: { readonly outings: readonly CardioOuting[] }) {
  const { name, text } = useDisplay();
  const { date } = useFigures();
  const [metric, setMetric] = useState<Metric>('pace');
  const format = useFormat(metric);
  const { higherIsBetter, read } = METRICS[metric];
  // Missing figures become 0 and are dropped with the other values that are not positive. An
  // outing with a distance but no heart rate can thus have a point under pace and none under heart
  // rate.
  const points = outings.flatMap((outing) => {
    const y = read(outing) ?? 0;
    return y > 0 ? [{ x: Date.parse(outing.at), y }] : [];
  });
  // Takes the last point as the newest, so the outings have to come oldest first. When there is
  // none, a dash stands for the figure and a hint for the chart.
  const latest = points.at(-1);
  return (
    <Section>
      <Row wrap>
        {(Object.keys(METRICS) as Metric[]).map((id) => (
          <Chip
            key={id}
            title={name(METRICS[id].title)}
            selected={id === metric}
            onPress={() => setMetric(id)}
          />
        ))}
      </Row>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label bold size={28}>
          {latest ? format(latest.y) : '—'}
        </Label>
        <TrendPill trend={trendOf(points, higherIsBetter)} />
      </Row>
      {latest ? (
        <TrendChart points={points} format={format} dateLabel={date} />
      ) : (
        <Label subtle>
          {metric === 'pace' || metric === 'efficiency'
            ? text(
                'سجّل المسافة (ومتوسط النبض) عشان الأرقام تظهر هنا.',
                'Log your distance (and average heart rate) to see your numbers here.',
              )
            : text('سجّل متوسط نبضك عشان يظهر هنا.', 'Log your average heart rate to see it here.')}
        </Label>
      )}
      <Label subtle size={13}>
        {text(
          'متر لكل نبضة = المسافة في الدقيقة ÷ النبض. لو الأمتار زادت بنفس المجهود، يبقى قلبك بيشتغل أحسن.',
          'Metres per beat = distance per minute ÷ heart rate. More metres at the same effort mean that your heart is getting more efficient.',
        )}
      </Label>
    </Section>
  );
}

/**
 * The same formatter serves the large figure and the chart, so both show a value alike. The switch
 * covers every `Metric`; a new one needs its own case, or the function could end without a result.
 */
function useFormat(metric: Metric): (value: number) => string {
  const { locale, text } = useDisplay();
  const { pace } = useFigures();
  switch (metric) {
    case 'pace':
      return pace;
    case 'heart':
      return (value) => `${number(value, locale)} ${text('نبضة', 'bpm')}`;
    case 'efficiency':
      // These values lie close to 1, so whole numbers would hide the progress. By the formula
      // shown under the chart, 2800 m in 20 minutes at 158 bpm is 140 ÷ 158, about 0.89.
      return (value) => `${number(value, locale, 2)} ${text('م/نبضة', 'm/beat')}`;
    case 'minutes':
      return (value) => `${number(value, locale)} ${text('د', 'min')}`;
  }
}
