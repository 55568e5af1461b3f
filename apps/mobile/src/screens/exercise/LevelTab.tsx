import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { countMessage, interpolateMessage, number, pluralMessage } from '@velmo/localisation';
import { type ExerciseMastery, exerciseMastery, type PerformanceAssessment } from '@velmo/training-engine';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { logicalSets } from '../../domain/basics/log/workout-sets';
import { fromKg } from '../../domain/basics/units/load-units';
import { type ExerciseSessionStats, exerciseRecords } from '../../domain/progress/history/exercise-history';
import { liftAssessments } from '../../domain/progress/strength/lift-assessments';
import { useAppActions } from '../../store/app-context';
import { HeroCard } from '../../ui/controls/HeroCard';
import { IconTile } from '../../ui/controls/IconTile';
import { Pill, type PillProps } from '../../ui/controls/Pill';
import { ProgressBar } from '../../ui/controls/ProgressBar';
import { Section } from '../../ui/controls/Section';
import { useFigures } from '../../ui/exercise/use-figures';
import { Row } from '../../ui/layout/Row';
import { StrengthRankCard } from '../../ui/strength/StrengthRankCard';
import { Label } from '../../ui/text/Label';
import { reasonLines } from '../../ui/text/reason-lines';
import { signed } from '../../ui/text/signed';
import { useTheme } from '../../ui/theme/use-theme';
import type { Sessions } from './use-sessions';

/** Smaller changes of what could be lifted once aren't told. */
const LEAST_CHANGE_KG = 0.05;
const TOP_LEVEL = 5;

export type LevelTabProps = { readonly exercise: ExerciseRecord; readonly sessions: Sessions };

/** How practised and how strong the user is at the exercise, and where that goes. */
export function LevelTab({ exercise, sessions }: LevelTabProps) {
  const { text } = useDisplay();
  const { current } = useAppActions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the workouts are made anew with the log
  const { assessment, mastery } = useMemo(() => {
    const state = current();
    const now = new Date().toISOString();
    return {
      assessment: liftAssessments(state, now).find(({ exerciseId }) => exerciseId === exercise.id)
        ?.assessment,
      mastery: exerciseMastery({ exercise, events: state.sets, userId: state.id, now }),
    };
  }, [exercise, sessions, current]);
  return (
    <>
      <StrengthRankCard exerciseId={exercise.id} />
      <Mastery mastery={mastery} />
      <BestLift sessions={sessions} />
      {assessment && <Trend assessment={assessment} />}
      <LastSessions sessions={sessions} />
      <Label subtle size={13}>
        {text(
          'إتقان الحركة من سجلك بس، وبيقارنك بنفسك، مش بحد تاني. وبنقدّر أقصى وزن متوقع بمعادلة Epley.',
          "Movement mastery comes only from your own log and compares you with yourself, not with other people. Your estimated max comes from Epley's formula.",
        )}
      </Label>
    </>
  );
}

function Mastery({
  mastery: { level, next, progressPercent, sessions, title },
}: {
  readonly mastery: ExerciseMastery;
}) {
  const { locale, name, text } = useDisplay();
  const filled = (ar: string, en: string, values: Readonly<Record<string, number>>) =>
    interpolateMessage(text(ar, en), values, locale);
  const facts = [
    filled('عدد المرات: {sessions}', sessions === 1 ? '1 workout' : '{sessions} workouts', { sessions }),
    ...(progressPercent !== null && progressPercent > 0
      ? [
          filled('قوتك زادت {percent}٪ عن أول ٣ مرات', '{percent}% stronger than in your first 3 workouts', {
            percent: progressPercent,
          }),
        ]
      : []),
    ...(next ? [name(next)] : []),
  ];
  return (
    <Section>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label bold size={17} role="heading" style={{ flexShrink: 1 }}>
          {text('إتقان الحركة', 'Movement mastery')}
        </Label>
        <Pill icon="ribbon" tone={level >= 4 ? 'accent' : 'muted'} title={name(title)} />
      </Row>
      <ProgressBar value={level / TOP_LEVEL} />
      <Label subtle size={13}>
        {facts.join(' • ')}
      </Label>
    </Section>
  );
}

function BestLift({ sessions }: { readonly sessions: Sessions }) {
  const { locale, text } = useDisplay();
  const { dateWithYear, load } = useFigures();
  const best = useMemo(() => exerciseRecords(sessions).bestE1rm, [sessions]);
  // Own bodies and the lightest weights tell of none.
  if (!best && sessions.length > 0) return null;
  return (
    <HeroCard>
      <Pill title={text('تقدّمك الشخصي', 'Your personal progress')} />
      <Label size={15}>{text('أقصى وزن متوقع', 'Best estimated max')}</Label>
      <Label bold size={34}>
        {load(best?.value)}
      </Label>
      <Label subtle size={14}>
        {best
          ? interpolateMessage(text('يوم {date}', 'On {date}'), { date: dateWithYear(best.at) }, locale)
          : text('لسه مفيش مجموعات نقدّر منها أقصى وزن ليك.', "No sets yet, so we can't estimate your max.")}
      </Label>
    </HeroCard>
  );
}

function Trend({ assessment }: { readonly assessment: PerformanceAssessment }) {
  const { locale, text } = useDisplay();
  const pill = useTrendPill(assessment);
  const exposures =
    locale === 'en'
      ? pluralMessage(assessment.exposures, { one: '{count} workout', other: '{count} workouts' }, locale)
      : countMessage('times', assessment.exposures, locale);
  const days = Math.round(assessment.spanDays);
  const basis = interpolateMessage(
    text('محسوب من {exposures} في {days}', 'Based on {exposures} in {days}'),
    { exposures, days: countMessage('days', days, locale) },
    locale,
  );
  return (
    <Section>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label bold size={17} role="heading">
          {text('الاتجاه', 'Trend')}
        </Label>
        {pill && <Pill {...pill} />}
      </Row>
      <Label>{reasonLines(assessment.reasons, text).join(' ')}</Label>
      {days > 0 && (
        <Label subtle size={13}>
          {basis}
        </Label>
      )}
    </Section>
  );
}

function useTrendPill({ status }: PerformanceAssessment): PillProps | undefined {
  const { text } = useDisplay();
  switch (status) {
    case 'improving':
      return { tone: 'success', icon: 'trending-up', title: text('بيتحسّن', 'Improving') };
    case 'possiblePerformancePlateau':
      return { tone: 'accent', icon: 'remove', title: text('واقف مكانه', 'Stalled') };
    case 'performanceDecline':
      return { tone: 'error', icon: 'trending-down', title: text('بينزل', 'Going down') };
    default:
      return undefined;
  }
}

function LastSessions({ sessions }: { readonly sessions: Sessions }) {
  const { text } = useDisplay();
  return (
    <Section>
      <Label bold size={17} role="heading">
        {text('آخر ٣ مرات', 'Last 3 times')}
      </Label>
      {sessions.slice(0, 3).map((stats, place) => (
        <LastSession key={stats.session.id} stats={stats} before={sessions[place + 1]} />
      ))}
    </Section>
  );
}

function LastSession({
  stats: { at, bestE1rm, sets, totalReps },
  before,
}: {
  readonly stats: ExerciseSessionStats;
  readonly before: ExerciseSessionStats | undefined;
}) {
  const { locale } = useDisplay();
  const { error, success } = useTheme();
  const { date, load, reps, unit, unitWord } = useFigures();
  const done = logicalSets(sets.map(({ event }) => event).filter(({ kind }) => kind !== 'warmup'));
  const change = bestE1rm !== null && before?.bestE1rm != null ? bestE1rm - before.bestE1rm : 0;
  return (
    <Row>
      <IconTile icon="calendar" />
      <View style={{ flex: 1 }}>
        <Label weight="medium">{date(at)}</Label>
        <Label subtle size={13}>
          {[countMessage('sets', done, locale), reps(totalReps)].join(' • ')}
        </Label>
      </View>
      <View style={{ alignItems: 'center' }}>
        <Label weight="semibold">{load(bestE1rm)}</Label>
        {Math.abs(change) >= LEAST_CHANGE_KG && (
          <Label size={13} color={change > 0 ? success : error}>
            {signed(
              change > 0 ? '+' : '−',
              `${number(fromKg(Math.abs(change), unit), locale, 1)} ${unitWord}`,
            )}
          </Label>
        )}
      </View>
    </Row>
  );
}
