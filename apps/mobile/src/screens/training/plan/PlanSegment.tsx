/*
 * Lays out the plan tab and owns its two sheets. The settings bar and today's card are drawn at
 * once, and the rest waits for useLater. Presses in NewWorkout come back here, where they start a
 * workout or set which sheet is open.
 */
import { isCareFirst, isTrainingStopped } from '@velmo/training-engine';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { useAppActions, useAppState } from '../../../store/app-context';
import { InlineTip } from '../../../ui/guide/InlineTip';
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
  const { largeMode, text } = useDisplay();
  const { current } = useAppActions();
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  // One value for both sheets, so they can't be open together; undefined means neither is.
  const [sheet, setSheet] = useState<'coach' | 'stop'>();
  const close = () => setSheet(undefined);
  // The callback given here opens the stop sheet, so the hook can ask for it without knowing about
  // sheets.
  const { startEmpty, startChair } = useFreeStarts(() => setSheet('stop'));
  const isLater = useLater();
  const isToured = useInlineTourStop(TOUR_ANCHORS.trainContext) !== null;
  // Kept in an array so that the order can be turned round. The keys let React move the two parts
  // when the order changes instead of building them anew, which would lose their local state.
  const parts = [
    <Fragment key="context">
      <TrainContextBar />
      {!isInCare && (
        <InlineTip
          id="train.context"
          body={text(
            'غيّر من هنا الأسلوب والمكان والمدة. والمدة ممكن تبقى للنهارده بس.',
            'Change your training style, your place or the duration here. You can also change the duration just for today.',
          )}
        />
      )}
    </Fragment>,
    <TodayCard key="today" />,
  ];
  // In large letters the settings fill a small phone, so today's workout stands first, unless the tour points at them.
  if (largeMode && !isToured) parts.reverse();
  // The coach button asks for the stop at the moment of the press through current(), so a stop
  // that came after the last render still leads to the stop sheet, not the coach.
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
