import { weekdayOf } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { isRestAsked } from '../../../domain/person/health/check-in';
import { weekdayName } from '../../../domain/training/week/adherence';
import { withMakeUpDay } from '../../../domain/training/week/make-up-day';
import { workoutWithoutPlan } from '../../../domain/workout/starter-workout';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { isSaved } from '../../../ui/plan/is-saved';
import { useOwnTraining } from '../../../ui/plan/use-own-training';
import { useStartWorkout } from '../../../ui/plan/use-start-workout';
import { trackControl } from '../../../ui/telemetry';
import { useHour } from '../../../ui/use-hour';
import { useMissedForToday } from '../use-missed-days';
import { HERO_BUTTON } from './HeroParts';

/** The day whose missed workout can be done today, unless the user has asked for rest. */
export function useMissedToMakeUp(): string | undefined {
  const now = useHour();
  const missed = useMissedForToday(now);
  const isRestWished = useAppState((state) => isRestAsked(state, now));
  return isRestWished ? undefined : missed;
}

/** A missed workout can be done on the free day that suits it. */
export function MakeUp() {
  const { name, text } = useDisplay();
  const { current, update } = useAppActions();
  const missed = useMissedToMakeUp();
  const own = useOwnTraining();
  const trainsAlone = own === 'starter' || own === 'care';
  const startWorkout = useStartWorkout();
  if (missed === undefined) return null;
  const day = name(weekdayName(weekdayOf(missed)));
  const makeUp = async () => {
    trackControl('home_make_up');
    const now = new Date().toISOString();
    const today = localDay(now, current().timezone);
    const saved = await isSaved(
      update((state) => ({ ...state, profile: withMakeUpDay(state.profile, today, today) })),
    );
    // With a plan there is a workout to look at first.
    if (saved && trainsAlone) await startWorkout(workoutWithoutPlan(current(), now));
  };
  return (
    <Button
      secondary
      icon="barbell"
      title={text(`عوّض تمرين ${day} النهارده`, `Do ${day}'s workout today`)}
      onPress={makeUp}
      style={HERO_BUTTON}
    />
  );
}
