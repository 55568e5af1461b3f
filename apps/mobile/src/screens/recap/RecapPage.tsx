import type { WorkoutSession } from '@velmo/training-engine';
import { router } from 'expo-router';
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { sessionMinutes } from '../../domain/progress/history/session-figures';
import type { SessionTrouble } from '../../domain/workout/result/session-rating';
import type { WorkoutResult } from '../../domain/workout/result/workout-result';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { IconTile } from '../../ui/controls/IconTile';
import { ListRow } from '../../ui/controls/ListRow';
import { TextLink } from '../../ui/controls/TextLink';
import { formatDayAndClock } from '../../ui/dates';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { DockedPage } from '../../ui/page/DockedPage';
import { GoOnWithWorkout } from '../../ui/plan/GoOnWithWorkout';
import { RamadanTimingCard } from '../../ui/plan/RamadanTimingCard';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { useLater } from '../../ui/use-later';
import { useNow } from '../../ui/use-now';
import { Feedback } from './Feedback';
import { MusclesTrained } from './MusclesTrained';
import { NextStages } from './NextStages';
import { RecapGreeting } from './RecapGreeting';
import { RecapHeader } from './RecapHeader';
import { RecapStats } from './RecapStats';
import { RoughWorkouts } from './RoughWorkouts';
import { ShareRecapSection } from './ShareRecapSection';
import { TodaysWins } from './TodaysWins';
import { useShareRecap } from './use-share-recap';

export type RecapPageProps = {
  readonly session: WorkoutSession;
  /** Absent for a moment. */
  readonly result: WorkoutResult | undefined;
  readonly trouble: SessionTrouble | null;
};

/** All that a workout came to, from the coach's word to the picture for friends. */
export function RecapPage({ session, result, trouble }: RecapPageProps) {
  const { name, text } = useDisplay();
  const now = useNow();
  const isLater = useLater();
  const scroller = useRef<ScrollView>(null);
  const card = useRef<View>(null);
  const minutes = sessionMinutes(session, result?.sets ?? []);
  const summary = {
    title: name(session.plan.title),
    minutes: minutes === null ? null : Math.round(minutes),
    sets: result?.workingSets ?? 0,
    exercises: result?.exercises ?? 0,
  };
  // The header shares too, and what went wrong stands at the page's end.
  const share = useShareRecap(card, summary, () => scroller.current?.scrollToEnd());
  return (
    <DockedPage
      scrollerRef={scroller}
      header={<RecapHeader onShare={result && isLater ? share.shareImage : undefined} />}
      dock={<Done />}
    >
      <RecapGreeting result={result} trouble={trouble} />
      <Title session={session} title={summary.title} />
      <GoOnWithWorkout recapOf={session.id} />
      {result && (
        <>
          <RecapStats minutes={summary.minutes} result={result} />
          {result.sets.length > 0 && (
            <View style={{ gap: 10 }}>
              <TodaysWins result={result} />
            </View>
          )}
        </>
      )}
      {result && isLater && (
        <>
          {result.muscles.length > 0 && (
            <View style={{ gap: 10 }}>
              <MusclesTrained result={result} />
            </View>
          )}
          {session.plan.focus === 'care' && <NextStages />}
          <Feedback session={session} />
          <RoughWorkouts />
          <RamadanTimingCard now={now} />
          <SavedSets sessionId={session.id} />
          <ShareRecapSection summary={summary} result={result} cardRef={card} share={share} />
          <TextLink
            title={text('شوف تقدّمك', 'See your progress')}
            onPress={() => router.dismissTo('/progress')}
          />
        </>
      )}
    </DockedPage>
  );
}

function Title({ session, title }: Pick<RecapPageProps, 'session'> & { readonly title: string }) {
  const { locale } = useDisplay();
  const { success } = useTheme();
  const zoneNow = useAppState((state) => state.timezone);
  const date = formatDayAndClock(session.startedAt, locale, session.timezone ?? zoneNow);
  return (
    <View style={{ gap: 4 }}>
      <Label bold size={26} role="heading">
        {title}
      </Label>
      <Row style={{ gap: 6 }}>
        <Icon name="checkmark" size={18} color={success} />
        <Label subtle size={14} style={{ flexShrink: 1 }}>
          {date}
        </Label>
      </Row>
    </View>
  );
}

function SavedSets({ sessionId }: { readonly sessionId: string }) {
  const { text } = useDisplay();
  const { primary, soft } = useTheme();
  return (
    <ListRow
      chevron
      leading={<IconTile icon="list" size={44} color={primary} tone={soft} />}
      title={text('راجع المجموعات المسجّلة', 'View saved sets')}
      subtitle={text('تقدر تصحّح أي رقم بعدين', 'You can correct any number later')}
      onPress={() => openPath('/session-history', { id: sessionId })}
    />
  );
}

function Done() {
  const { text } = useDisplay();
  return <Button title={text('تمام', 'Done')} testID="recap.done" onPress={() => router.dismissTo('/')} />;
}
