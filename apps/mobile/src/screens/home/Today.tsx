import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { noteUpcomingPlans } from '../../domain/training/media/noted-plans';
import { shownRestOptions } from '../../domain/training/mix/rest-options';
import { REGULAR_PLAN } from '../../domain/training/plans/plan-cache';
import { useAppState } from '../../store/app-context';
import { InlineTip } from '../../ui/guide/InlineTip';
import { TourInlineOffer } from '../../ui/guided-tour/TourInlineOffer';
import { useTour } from '../../ui/guided-tour/tour-context';
import { WeekMediaSuggestion } from '../../ui/media/WeekMediaSuggestion';
import { WHY_TIP } from '../../ui/plan/TodayWhySheet';
import { useForecast } from '../../ui/plan/use-forecast';
import { useNewerPlan } from '../../ui/plan/use-newer-plan';
import { usePlan } from '../../ui/plan/use-plan';
import { useIsTight } from '../../ui/text/use-is-tight';
import { useHour } from '../../ui/use-hour';
import { useTrainingToday } from '../../ui/use-training-today';
import { ClosedWorkout } from './cards/ClosedWorkout';
import { NudgeCard } from './cards/NudgeCard';
import { TodayHero } from './hero/TodayHero';
import { KivoGreeting } from './KivoGreeting';

export type TodayProps = {
  readonly firstDay: boolean;
  readonly isTouring: boolean;
  /** The first draw is over: there is time for what reads the whole log. */
  readonly isLater: boolean;
};

/** By then the tip about the reasons has been read often enough. */
const NEWCOMERS_WORKOUTS = 3;

/** The coach, presenting what today is about. */
export function Today({ firstDay, isTouring, isLater }: TodayProps) {
  const { text } = useDisplay();
  const isCrowded = useIsCrowded();
  const now = useHour();
  const isNewcomer = useAppState(({ sessions }) => sessions.length < NEWCOMERS_WORKOUTS);
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  const training = useTrainingToday(now);

  const decision = usePlan(false, REGULAR_PLAN, undefined, hasWorkout);
  const isWorkout = decision.kind === 'workout';
  // Who has only stretched on a day of lifting isn't done.
  const doneToday = training.doneToday && !isWorkout;
  const isResting = decision.kind === 'rest';
  const offersMovement =
    decision.kind === 'rest' && !doneToday && shownRestOptions(decision.options).length > 0;
  const forecast = useForecast(!hasWorkout && !isWorkout && (doneToday || isResting), now);
  useEffect(() => {
    noteUpcomingPlans([decision.kind === 'workout' ? decision.plan : null, forecast?.plan]);
  }, [decision, forecast]);

  return (
    <>
      <NewerPlan now={now} />
      <KivoGreeting
        training={{ ...training, doneToday }}
        decision={decision}
        firstDay={firstDay}
        now={now}
        compact={isTouring || isCrowded}
      />
      <TourInlineOffer />
      <View style={{ gap: 12 }}>
        <ClosedWorkout />
        <TodayHero decision={decision} forecast={forecast} firstDay={firstDay} doneToday={doneToday} />
        {isLater && (
          <>
            <InlineTip
              id={WHY_TIP}
              when={isWorkout && !hasWorkout && !isTouring && isNewcomer}
              body={text(
                'دوس «ليه ده؟» عشان تعرف كيفو اختار التمرين ده ليه.',
                'Tap “Why this?” to see why Kivo picked this workout.',
              )}
            />
            {/* The card of a rest day offers some light movement itself. */}
            {!offersMovement && <NudgeCard />}
            <WeekMediaSuggestion />
          </>
        )}
      </View>
    </>
  );
}

/** Whether the whole coach would push Start below what is in view. */
function useIsCrowded(): boolean {
  const { height } = useWindowDimensions();
  const { inlineOffer } = useTour();
  const isTight = useIsTight();
  return isTight || (inlineOffer !== null && height < ROOM_FOR_AN_OFFER);
}

const ROOM_FOR_AN_OFFER = 800;

/** Sees to it that today's plan is as new as the settings, from the first draw on: an old one would be seen for a moment. */
function NewerPlan({ now }: { readonly now: string }) {
  useNewerPlan(now);
  return null;
}
