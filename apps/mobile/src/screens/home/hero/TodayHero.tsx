/*
 * Picks the card that leads the home screen. The checks run in a fixed order and the first match
 * returns: a running workout, a planned one, a safety stop, a day that is done or for rest, and
 * last a choice that can't be met or a plan still needed. Their order is the rule here, since
 * several can hold at once.
 */
import type { PlanDecision } from '@velmo/training-engine';
import { View } from 'react-native';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import type { WorkoutForecast } from '../../../domain/training/plans/next-workout';
import { REGULAR_PLAN } from '../../../domain/training/plans/plan-cache';
import { isPlanNeeded } from '../../../domain/training/plans/plan-needed';
import { asksWhatHurts } from '../../../domain/training/plans/unplaced-pain';
import { useAppState } from '../../../store/app-context';
import { GuidePreview } from '../../../ui/guide/persona';
import { PlanNeeded } from '../../../ui/plan/PlanNeeded';
import { UpcomingWorkout } from '../../../ui/plan/UpcomingWorkout';
import { TourAnchor } from '../../../ui/tour/TourAnchor';
import { AccountOffer } from './AccountOffer';
import { NextDay } from './NextDay';
import { DoneFace, InputFace, StopFace } from './QuietFaces';
import { RestFace } from './RestFace';
import { RunningFace } from './RunningFace';
import { WorkoutFace } from './WorkoutFace';

export type TodayHeroProps = {
  readonly decision: PlanDecision;
  readonly forecast: WorkoutForecast | null;
  readonly firstDay: boolean;
  readonly doneToday: boolean;
};

/** What today is about, and the way into it. */
export function TodayHero({ decision, forecast, firstDay, doneToday }: TodayHeroProps) {
  const session = useAppState(activeWorkout);
  // Comes first so that a workout already begun stays within reach, even if the decision now says
  // rest.
  if (session) return <RunningFace session={session} />;
  // Returns before doneToday is read, so a workout decision is shown even after a finished
  // workout.
  if (decision.kind === 'workout') {
    return <WorkoutFace plan={decision.plan} reasons={decision.reasons} firstDay={firstDay} />;
  }
  // Stands before the check of doneToday, or the praise for a finished workout would cover the
  // warning.
  if (decision.kind === 'safetyStop') return <StopFace decision={decision} />;
  if (doneToday || decision.kind === 'rest') {
    // Nobody knows when they can train again.
    const hurts = decision.kind === 'rest' && asksWhatHurts(decision.reasons);
    // Being done wins over a rest decision. Below the card a forecast wins over NextDay, and hurts
    // removes only NextDay, not a forecast.
    return (
      <View style={{ gap: 12 }}>
        {doneToday || decision.kind !== 'rest' ? (
          <DoneFace />
        ) : (
          <RestFace options={decision.options} reasons={decision.reasons} />
        )}
        {forecast ? <UpcomingWorkout forecast={forecast} /> : !hurts && <NextDay />}
        {doneToday && <AccountOffer />}
      </View>
    );
  }
  if (!isPlanNeeded(decision)) return <InputFace />;
  return (
    <TourAnchor testID={TOUR_ANCHORS.homePlanNeeded}>
      {/* The coach stands on this card already. */}
      <GuidePreview kivoOn={false}>
        <PlanNeeded decision={decision} options={REGULAR_PLAN} />
      </GuidePreview>
    </TourAnchor>
  );
}
