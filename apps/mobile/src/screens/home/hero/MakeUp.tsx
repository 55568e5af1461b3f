/*
 * Offers to do a missed workout today. A hook finds the missed day and drops it when rest was
 * asked for. The button draws nothing without such a day; a press writes today into the profile as
 * the make-up day, and the profile is the only part of the state it replaces.
 */
import { weekdayOf } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { isRestAsked } from '../../../domain/person/health/check-in';
import { weekdayName } from '../../../domain/training/week/adherence';
import { withMakeUpDay } from '../../../domain/training/week/make-up-day';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { isSaved } from '../../../ui/plan/is-saved';
import { trackControl } from '../../../ui/telemetry';
import { useHour } from '../../../ui/use-hour';
import { useMissedForToday } from '../use-missed-days';
import { HERO_BUTTON } from './HeroParts';

/** The day whose missed workout can be done today, unless the user has asked for rest. */
export function useMissedToMakeUp(): string | undefined {
  const now = useHour();
  const missed = useMissedForToday(now);
  // Read before the choice below and not inside it, because hooks must run in the same order on
  // each render.
  const isRestWished = useAppState((state) => isRestAsked(state, now));
  return isRestWished ? undefined : missed;
}

/** A missed workout can be done on the free day that suits it. */
export function MakeUp() {
  const { name, text } = useDisplay();
  const { current, update } = useAppActions();
  const missed = useMissedToMakeUp();
  if (missed === undefined) return null;
  const day = name(weekdayName(weekdayOf(missed)));
  const makeUp = () => {
    trackControl('home_make_up');
    // Worked out at the press, from the current state's timezone, so a card left open past
    // midnight books the new day.
    const today = localDay(new Date().toISOString(), current().timezone);
    return isSaved(update((state) => ({ ...state, profile: withMakeUpDay(state.profile, today, today) })));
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
