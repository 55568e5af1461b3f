/*
 * Suggests moving a workout to another weekday, based on the sessions so far, and offers to undo
 * the move once accepted. The suggestion is worked out from the store, while an accepted move is
 * remembered in local state. The undo bar takes precedence over a suggestion, and the card renders
 * nothing when neither applies. Accepting, undoing and declining all go through store updates, so
 * the card follows the saved schedule.
 */
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { haveWeekdaysStood } from '../../../domain/training/program/weekdays-stood';
import {
  type AdherenceSuggestion,
  adherencePattern,
  FEWEST_PLANNED,
  weekdayName,
} from '../../../domain/training/week/adherence';
import {
  isMoveSettled,
  withDeclinedMove,
  withMovedWeekday,
  withoutMovedWeekday,
} from '../../../domain/training/week/weekday-move';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { UndoBar } from '../../../ui/controls/UndoBar';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useLocalDay } from '../../../ui/use-local-day';

/**
 * What undoing needs after the store has changed: the earlier weekdays to restore, the new ones to
 * compare with the schedule, the target weekday for the message, and the day of the move. That day
 * is kept because the undo may come after midnight, when today is no longer the same.
 */
type Move = {
  readonly previous: readonly number[];
  readonly moved: readonly number[];
  readonly to: number;
  readonly day: string;
};

/** Proposes another weekday for a workout that is missed again and again. */
export function AdherenceMoveCard() {
  const { name, text } = useDisplay();
  const { current, update } = useAppActions();
  const today = useLocalDay();
  const { profile, sessions, timezone, dismissed } = useAppState((state) => ({
    profile: state.profile,
    sessions: state.sessions,
    timezone: state.timezone,
    dismissed: state.recommendationsDismissed,
  }));
  const { scheduledWeekdays } = profile;
  const [move, setMove] = useState<Move>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day has another answer
  const suggestion = useMemo(() => {
    // The time is read inside the memo, so it is as old as the last change of the dependencies;
    // today is among them to refresh it daily. The pattern is looked for only once the current
    // weekdays have stood long enough, otherwise sessions from an older schedule could count
    // against the new one.
    const now = new Date().toISOString();
    return haveWeekdaysStood({ profile, sessions }, 7 * FEWEST_PLANNED, now)
      ? adherencePattern({ profile: { scheduledWeekdays, timezone }, sessions, now }).suggestion
      : null;
  }, [profile, scheduledWeekdays, timezone, sessions, today]);

  const accept = async (accepted: AdherenceSuggestion) => {
    track('ui_action', { control: 'adherence_move', route: '/training' });
    // Has to be read before the update, because afterwards the store holds the moved weekdays and
    // there would be nothing to return to.
    const previous = current().profile.scheduledWeekdays;
    // A failed save ends here, so the undo bar never announces a move that wasn't stored and the
    // suggestion stays.
    if (!(await isSaved(update((state) => withMovedWeekday(state, accepted, today))))) return;
    setMove({ previous, moved: accepted.patch.scheduledWeekdays, to: accepted.to, day: today });
  };
  // The move is forgotten only after the save succeeds; until then the bar stays and undoing can
  // be tried again.
  const undo = async ({ previous, day }: Move) => {
    track('ui_action', { control: 'adherence_move_undo', route: '/training' });
    if (await isSaved(update((state) => withoutMovedWeekday(state, previous, day)))) setMove(undefined);
  };
  // Sets no local state. The card goes once isMoveSettled counts the stored refusal.
  const decline = (declined: AdherenceSuggestion) => {
    track('ui_action', { control: 'adherence_not_now', route: '/training' });
    isSaved(update((state) => withDeclinedMove(state, declined)));
  };

  // Days that were chosen since aren't taken back.
  if (move && String(move.moved) === String(scheduledWeekdays)) {
    // Reached only while the schedule still equals the accepted one, compared as text and so by
    // content and order: [1,3,5] becomes "1,3,5" and matches another array with the same days, but
    // not [1,4,5].
    const day = name(weekdayName(move.to));
    return (
      <UndoBar
        message={text(`نقلنا التمرين ليوم ${day}.`, `Workout moved to ${day}.`)}
        onUndo={() => undo(move)}
      />
    );
  }
  // Checked after the undo bar, since an accepted suggestion may count as settled and would
  // otherwise hide the way back.
  if (!suggestion || isMoveSettled(suggestion, scheduledWeekdays, dismissed, today)) return null;
  const from = name(weekdayName(suggestion.from));
  const to = name(weekdayName(suggestion.to));
  return (
    <Section testID="adherence-move">
      <Label bold size={17} role="heading">
        {text(`ننقل تمرين يوم ${from}؟`, `Move your ${from} workout?`)}
      </Label>
      <Label subtle size={15}>
        {name(suggestion.message)}
      </Label>
      <Row wrap>
        <Button
          compact
          secondary
          title={text(`خلّيه ${to}`, `Move to ${to}`)}
          style={{ flexGrow: 1 }}
          onPress={() => accept(suggestion)}
        />
        <Button
          compact
          variant="ghost"
          title={text('مش دلوقتي', 'Not now')}
          style={{ flexGrow: 1 }}
          onPress={() => decline(suggestion)}
        />
      </Row>
    </Section>
  );
}
