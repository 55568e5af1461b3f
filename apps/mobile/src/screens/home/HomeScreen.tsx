import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isFirstDay } from '../../domain/guide/first-steps';
import { noteUpcomingPlans } from '../../domain/media/noted-plans';
import { isBuilt } from '../../domain/navigation/paths';
import { trainingToday } from '../../domain/week/today';
import { activeWorkout } from '../../domain/workout/active-workout';
import { useAppState } from '../../store/app-context';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { InlineTip } from '../../ui/guide/InlineTip';
import { TourInlineOffer } from '../../ui/guided-tour/TourInlineOffer';
import { useTour } from '../../ui/guided-tour/tour-context';
import { WeekMediaSuggestion } from '../../ui/media/WeekMediaSuggestion';
import { Page } from '../../ui/page/Page';
import { RamadanTimingCard } from '../../ui/plan/RamadanTimingCard';
import { usePlan } from '../../ui/plan/use-plan';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { useKivoDot } from '../../ui/tab-header/use-kivo-dot';
import { useLater } from '../../ui/use-later';
import { useNow } from '../../ui/use-now';
import { NudgeCard } from '../plan/NudgeCard';
import { AllTools } from './cards/AllTools';
import { CompleteDetailsCard } from './cards/CompleteDetailsCard';
import { FirstStepsCard } from './cards/FirstStepsCard';
import { FoodAndQuest } from './cards/FoodAndQuest';
import { FriendsStrip } from './cards/FriendsStrip';
import { LevelAndBadges } from './cards/LevelAndBadges';
import { ReadinessCard } from './cards/ReadinessCard';
import { TodayMoreRows } from './cards/TodayMoreRows';
import { WeekCard } from './cards/WeekCard';
import { HOME_PLAN, TodayHero } from './hero/TodayHero';
import { KivoGreeting } from './KivoGreeting';
import { useForecast } from './use-forecast';

/** What today is about; everything else is quieter than that. */
export function HomeScreen() {
  const { text } = useDisplay();
  const now = useNow();
  const tour = useTour();
  const { sessions, sets, timezone } = useAppState((state) => ({
    sessions: state.sessions,
    sets: state.sets,
    timezone: state.timezone,
  }));
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  const nutritionEnabled = useAppState((state) => state.nutritionEnabled);
  const firstDay = useMemo(() => isFirstDay({ sessions, sets }), [sessions, sets]);
  const training = useMemo(() => trainingToday({ sessions, timezone }, now), [sessions, timezone, now]);
  const { doneToday } = training;

  const decision = usePlan(false, HOME_PLAN, undefined, hasWorkout);
  const isWorkout = decision.kind === 'workout';
  const isResting = decision.kind === 'rest';
  const forecast = useForecast(!hasWorkout && !isWorkout && (doneToday || isResting), now);
  const suggestion = useKivoDot();
  const isLater = useLater();
  useTourLink(tour.start);
  useEffect(() => {
    noteUpcomingPlans([decision.kind === 'workout' ? decision.plan : null, forecast?.plan]);
  }, [decision, forecast]);

  return (
    <Page gap={24} edges={['top', 'left', 'right']} header={<TabHeader suggestion={suggestion} />}>
      <KivoGreeting
        training={training}
        restDay={isResting && !hasWorkout}
        firstDay={firstDay}
        now={now}
        compact={tour.busy}
      />
      <TourInlineOffer />
      <View style={{ gap: 12 }}>
        <TodayHero decision={decision} forecast={forecast} firstDay={firstDay} doneToday={doneToday} />
        <InlineTip
          id="home.whyToday"
          when={isWorkout && !hasWorkout && !tour.busy}
          body={text(
            'دوس «ليه ده؟» عشان تعرف كيفو اختار التمرين ده ليه.',
            'Tap "Why this?" to see why Kivo picked this workout.',
          )}
        />
        {isLater && isBuilt('/workout') && <NudgeCard />}
        <WeekMediaSuggestion />
      </View>
      {isLater && (
        <>
          <CompleteDetailsCard />
          {firstDay ? (
            <FirstStepsCard onTour={tour.start} />
          ) : (
            <>
              <ReadinessCard now={now} />
              <WeekCard now={now} />
              <FoodAndQuest now={now} />
              <LevelAndBadges />
              <FriendsStrip now={now} />
            </>
          )}
          <View style={{ gap: 12 }}>
            <SectionTitle title={text('النهارده كمان', 'Also today')} />
            {nutritionEnabled && !hasWorkout && <RamadanTimingCard now={now} />}
            <TodayMoreRows now={now} />
          </View>
          <AllTools onTour={tour.start} />
        </>
      )}
    </Page>
  );
}

/** "/?tour=1" starts the tour, each time that it is opened. */
function useTourLink(start: () => void): void {
  const { tour } = useLocalSearchParams<{ tour?: string }>();
  const begin = useEffectEvent(() => {
    router.setParams({ tour: undefined });
    start();
  });
  useEffect(() => {
    if (tour === '1') begin();
  }, [tour]);
}
