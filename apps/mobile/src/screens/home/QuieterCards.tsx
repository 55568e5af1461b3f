/*
 * Lays out the calmer lower half of the home screen. A newcomer gets first steps where others get
 * their progress, while the remaining groups stand for both. The clock is read in Progress and
 * AlsoToday and handed to their cards, so within a group the cards share one moment, and a tick
 * need not redraw the parent.
 */
import { isCareFirst } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { useAppState } from '../../store/app-context';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { RamadanTimingCard } from '../../ui/plan/RamadanTimingCard';
import { useNow } from '../../ui/use-now';
import { AllTools } from './cards/AllTools';
import { CompleteDetailsCard } from './cards/CompleteDetailsCard';
import { FirstStepsCard } from './cards/FirstStepsCard';
import { FoodAndQuest } from './cards/FoodAndQuest';
import { FriendsStrip } from './cards/FriendsStrip';
import { LevelAndBadges } from './cards/LevelAndBadges';
import { ReadinessCard } from './cards/ReadinessCard';
import { TodayMoreRows } from './cards/TodayMoreRows';
import { UsageStatsCard } from './cards/UsageStatsCard';
import { WeekCard } from './cards/WeekCard';

export type QuieterCardsProps = {
  readonly firstDay: boolean;
  /**
   * Starts the tour; both the first-steps card and the list of tools offer it.
   */
  readonly onTour: () => void;
};

/** What stands below today: first steps or progress, and the way to every tool. */
export function QuieterCards({ firstDay, onTour }: QuieterCardsProps) {
  // The two branches are different components, so when the first day ends the first-steps card
  // unmounts and the progress cards mount afresh.
  return (
    <>
      <CompleteDetailsCard />
      {firstDay ? <FirstStepsCard onTour={onTour} /> : <Progress />}
      <AlsoToday />
      <AllTools onTour={onTour} />
    </>
  );
}

/**
 * Mounted just after the first day, so none of its cards does any work for a newcomer.
 */
function Progress() {
  const now = useNow();
  // Care mode asks about pain instead, and the sets of a running workout would tell its own muscles to take it easy.
  const hasReadiness = useAppState((state) => !isCareFirst(state.profile) && !activeWorkout(state));
  return (
    <>
      {hasReadiness && <ReadinessCard now={now} />}
      <WeekCard now={now} />
      <FoodAndQuest now={now} />
      <LevelAndBadges />
      <FriendsStrip now={now} />
      <UsageStatsCard />
    </>
  );
}

/**
 * The part for the day's remaining rows. Its heading stands whether or not the timing card does,
 * since the rows below are drawn in both cases.
 */
function AlsoToday() {
  const { text } = useDisplay();
  const now = useNow();
  // Meal times need nutrition switched on and no workout under way; whether it is Ramadan is not
  // tested here.
  const hasTimes = useAppState((state) => state.nutritionEnabled && !activeWorkout(state));
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle title={text('النهارده كمان', 'Also today')} />
      {hasTimes && <RamadanTimingCard now={now} />}
      <TodayMoreRows now={now} />
    </View>
  );
}
