/*
 * Shows the latest saved sets and lets the user clear the log, with an offer to undo. Clearing
 * empties the sessions in the app state first; only when that has worked are the old sets handed
 * to the undo offer, which can put them back. Failures are told through the message that the
 * practice shares with the controls and the settings.
 */
import type { LocalizedText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import type { PelvicFloorRating, PelvicFloorSession } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { UndoBar } from '../../../ui/controls/UndoBar';
import { useUndoOffer } from '../../../ui/controls/use-undo-offer';
import { formatDateTime } from '../../../ui/dates';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Sheet } from '../../../ui/page/Sheet';
import { PelvicFloorThumb } from '../../../ui/pelvic-floor/PelvicFloorThumb';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { Message } from '../set/SetControls';
import type { PracticeSheetProps } from './HowSheet';
import { ReviewNote } from './ReviewNote';

/**
 * Limits what is shown, not what is kept or cleared. The log is read as oldest first: of 20 sets,
 * the last 14 are taken and turned round, so the list runs from the 20th down to the 7th.
 */
const MOST = 14;

/** The latest sets, and the way to forget all of them. */
export function LogSheet({ visible, onClose, practice }: PracticeSheetProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const { log, change, message, say } = practice;
  // The cleared sets go in front of whatever the log holds by now, so a set saved in the meantime
  // survives and the order by age is kept. With a and b cleared and c saved since, undo gives a,
  // b, c.
  const cleared = useUndoOffer((sets: typeof log) =>
    change((state) => ({ ...state, pelvicFloorSessions: [...sets, ...(state.pelvicFloorSessions ?? [])] })),
  );
  const clear = async () => {
    const isDone = await change((state) => ({ ...state, pelvicFloorSessions: [] }));
    say(isDone ? '' : text('السجل ما اتمسحش. جرّب تاني.', "Couldn't clear the log. Try again."));
    // `log` is still the list from the drawing in which the button was tapped, so it holds the
    // sets that the state has just lost. Offering undo after a failed write would double them.
    if (isDone) cleared.show(log);
  };
  return (
    <Sheet visible={visible} title={text('سجلك الخاص', 'Your private log')} onClose={onClose}>
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        <Icon name="lock-closed" size={16} color={muted} />
        <Label subtle size={13} style={{ flex: 1 }}>
          {text(
            'سجلك على موبايلك بس: مش بيتزامن، ومحدش غيرك بيشوفه، ومنفصل عن تمارينك.',
            "Your log stays on this phone: it isn't synced, and nobody else sees it. It's separate from your workouts.",
          )}
        </Label>
      </Row>
      {log.length === 0 && <Label>{text('لسه مفيش مجموعات.', 'No saved sets yet.')}</Label>}
      {log
        .slice(-MOST)
        .reverse()
        .map((session) => (
          <LogRow key={session.id} session={session} />
        ))}
      <ReviewNote log={log} />
      <Message>{message}</Message>
      {cleared.offer && (
        <UndoBar
          key={cleared.offer.key}
          message={text('السجل اتمسح.', 'The log is cleared.')}
          onUndo={cleared.accept}
        />
      )}
      {log.length > 0 && (
        <Button
          compact
          variant="ghost"
          icon="trash-outline"
          title={text('امسح السجل', 'Clear log')}
          onPress={clear}
        />
      )}
    </Sheet>
  );
}

function LogRow({ session }: { readonly session: PelvicFloorSession }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  // Times are shown in the timezone kept in the app state, which may differ from that of the
  // phone.
  const timezone = useAppState((state) => state.timezone);
  // The first sets ever logged carry neither.
  const { completedAtUtc, durationSeconds, rating, focus, level = 1 }: Partial<PelvicFloorSession> = session;
  // A session without a focus is shown as strength, and without a level as level 1.
  const kind =
    focus === 'relax' ? text('استرخاء', 'Relaxation') : filled('مستوى {level}', 'Level {level}', { level });
  const title = rating ? `${kind} • ${name(RATINGS[rating])}` : kind;
  // Rounded to whole minutes and at least 1: 100 seconds give 2, while 20 seconds or a missing
  // duration give 1.
  const minutes = number(Math.max(1, Math.round((durationSeconds ?? 0) / 60)), locale);
  return (
    <Row style={{ gap: 10 }}>
      <PelvicFloorThumb drill={focus === 'relax' ? 'pf_relax_breathing' : 'pf_long_hold'} size={32} />
      <View style={{ flex: 1 }}>
        <Label size={15} weight="medium">
          {title}
        </Label>
        <Label subtle size={13}>
          {formatDateTime(completedAtUtc ?? '', locale, timezone)}
        </Label>
      </View>
      <Label subtle size={14}>
        {filled('{minutes} د', '{minutes} min', { minutes })}
      </Label>
    </Row>
  );
}

/**
 * The English words are in lower case because they follow the kind within a line, as in “Level 2 •
 * hard”.
 */
const RATINGS: Readonly<Record<PelvicFloorRating, LocalizedText>> = Object.freeze({
  easy: { ar: 'سهلة', en: 'easy' },
  ok: { ar: 'مظبوطة', en: 'about right' },
  hard: { ar: 'صعبة', en: 'hard' },
});
