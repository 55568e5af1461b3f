/*
 * Shows a card for the workouts missed this week and can add a make-up day to the profile. The
 * recovery is worked out from the stored profile, sessions and sets, and makeUpOffer then splits
 * it into days already added and a day still on offer. Both buttons write to the store, and the
 * card follows from what it reads back: a changed profile gives a new recovery, and a stored week
 * start hides the card.
 */
import { weekdayOf } from '@velmo/contracts';
import { eventsOfUser, missedWorkoutRecovery } from '@velmo/training-engine';
import { useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { weekdayName } from '../../../domain/training/week/adherence';
import { makeUpOffer, withMakeUpDay } from '../../../domain/training/week/make-up-day';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useListed } from '../../../ui/text/use-listed';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLocalDay } from '../../../ui/use-local-day';
import { LateLogNote } from '../../../ui/workout/LateLogNote';

/** The workouts missed this week, and a day to make up for them. */
export function MissedThisWeekCard() {
  const { name, text } = useDisplay();
  const listed = useListed();
  const { success } = useTheme();
  const { update } = useAppActions();
  // Passed to withMakeUpDay, and also a dependency of the memo below: the memo reads the clock
  // itself, so without this value a screen left open past midnight would keep yesterday's answer.
  const today = useLocalDay();
  const { id, sets, sessions, profile, dismissedWeek } = useAppState((state) => ({
    id: state.id,
    sets: state.sets,
    sessions: state.sessions,
    profile: state.profile,
    dismissedWeek: state.missedCardDismissedWeek,
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day has another answer
  const recovery = useMemo(
    () =>
      missedWorkoutRecovery({
        ...{ profile, sessions, events: eventsOfUser(sets, id) },
        now: new Date().toISOString(),
      }),
    [profile, sets, sessions, id, today],
  );
  const { missedDays, weekStart, message } = recovery;
  // Stands after the hooks, so that each render calls them in the same order. The dismissal is
  // compared with the start of the week, so it stops counting once another week begins.
  if (missedDays.length === 0 || dismissedWeek === weekStart) return null;

  const dayName = (day: string) => name(weekdayName(weekdayOf(day)));
  const days = listed(missedDays.map(dayName));
  const { added, offered } = makeUpOffer(recovery, profile);
  // Builds on the profile that update hands in, not on the one from this render, so a change made
  // in between isn't overwritten.
  const makeUp = (day: string) => {
    track('ui_action', { control: 'missed_makeup_added', route: '/training' });
    isSaved(update((state) => ({ ...state, profile: withMakeUpDay(state.profile, day, today) })));
  };
  // Stores which week was dismissed, not a plain yes or no, so nothing has to be reset later.
  const dismiss = () => {
    isSaved(update((state) => ({ ...state, missedCardDismissedWeek: weekStart })));
  };
  return (
    <Section testID="missed-week">
      <Label bold size={17} role="heading">
        {text(`فاتك تمرين ${days}`, `You missed ${days}`)}
      </Label>
      {added.map((day) => (
        <Label key={day} size={15} color={success} role="status">
          {text(
            `الأسبوع ده هتتمرن ${dayName(day)} كمان.`,
            `${dayName(day)} is now a training day this week.`,
          )}
        </Label>
      ))}
      {added.length === 0 && (
        <Label subtle size={15}>
          {name(message)}
        </Label>
      )}
      <LateLogNote />
      {offered && (
        <Button
          secondary
          title={text(`ضيف ${dayName(offered)} يوم تعويض`, `Add ${dayName(offered)} as a catch-up day`)}
          onPress={() => makeUp(offered)}
        />
      )}
      <Button
        compact
        variant="ghost"
        title={
          added.length > 0 && !offered
            ? text('تمام', 'Got it')
            : text('كمّل عادي من غير تعويض', 'Just carry on')
        }
        onPress={dismiss}
      />
    </Section>
  );
}
