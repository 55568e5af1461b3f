import { isTrainingStopped } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { useAppActions } from '../../../store/app-context';
import { useInlineTourStop } from '../../../ui/tour/tour-anchors';
import { useLater } from '../../../ui/use-later';
import { TrainContextBar } from '../context/TrainContextBar';
import { MissedWorkoutCard } from '../missed/MissedWorkoutCard';
import { CoachSheet } from './CoachSheet';
import { NewWorkout } from './NewWorkout';
import { PlanRows } from './PlanRows';
import { StopSheet } from './StopSheet';
import { StretchRecommendationCard } from './StretchRecommendationCard';
import { TodayCard } from './TodayCard';
import { useFreeStarts } from './use-free-starts';
import { WeekSection } from './WeekSection';

export type PlanSegmentProps = { readonly onRoutines: () => void };

/** Today's workout, the week around it, and other ways to train. */
export function PlanSegment({ onRoutines }: PlanSegmentProps) {
  const { largeMode } = useDisplay();
  const { current } = useAppActions();
  const [sheet, setSheet] = useState<'coach' | 'stop'>();
  const close = () => setSheet(undefined);
  const { startEmpty, startChair } = useFreeStarts(() => setSheet('stop'));
  const isLater = useLater();
  const isToured = useInlineTourStop(TOUR_ANCHORS.trainContext) !== null;
  const parts = [<TrainContextBar key="context" />, <TodayCard key="today" />];
  // In large letters the settings fill a small phone, so today's workout stands first, unless the tour points at them.
  if (largeMode && !isToured) parts.reverse();
  return (
    <View style={{ gap: 28 }}>
      <View style={{ gap: 12 }}>
        {parts}
        {isLater && <MissedWorkoutCard />}
      </View>
      {isLater && (
        <>
          <WeekSection />
          <NewWorkout
            onEmpty={startEmpty}
            onCoach={() => setSheet(isTrainingStopped(current()) ? 'stop' : 'coach')}
            onRoutines={onRoutines}
          />
          <StretchRecommendationCard />
          <PlanRows />
          <CoachSheet visible={sheet === 'coach'} onChair={startChair} onClose={close} />
          <StopSheet visible={sheet === 'stop'} onClose={close} />
        </>
      )}
    </View>
  );
}
