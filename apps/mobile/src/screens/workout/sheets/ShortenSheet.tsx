/*
 * Lets the user pick how many minutes are left, shows what a workout of that length would lose,
 * and shortens it on request. The sheet offers times that are shorter than what remains; picking
 * one mounts the preview, which works out the cut without applying it. Only the button there
 * changes the workout: it closes the sheet, waits for the change and then has the page move on to
 * what comes next.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import type { WorkoutSession } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { shorteningIn } from '../../../domain/workout/live/shorten-workout';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLiveWorkout } from '../live-workout';
import { useTimeStatus } from '../time-status';

/**
 * In minutes, shortest first. The order matters: the first one is offered however little is left,
 * so the row is never empty.
 */
const CHOICES = [5, 10, 15, 20, 30, 45] as const;
/** In a browser a closing sheet goes back to the button that opened it, and takes the page along. */
const SHEET_GONE_MS = 400;

type ShortenSheetProps = { readonly session: WorkoutSession; readonly liveSets: readonly SetEvent[] };

/** Fits what is left of the workout into less time, and says first what that takes away. */
export function ShortenSheet({ session, liveSets }: ShortenSheetProps) {
  const { locale, text } = useDisplay();
  const { id, plan } = session;
  // Undefined until a chip is tapped, and until then an explanation stands where the preview will
  // be.
  const [minutes, setMinutes] = useState<number>();
  // With no estimate, infinity lets all the choices through. With 1,500 seconds left, 5 to 20
  // minutes are offered, as 20 × 60 = 1,200 is less and 30 × 60 = 1,800 isn't. With 200 seconds
  // left, just 5 remains.
  const left = useTimeStatus(session, liveSets)?.remainingSeconds ?? Number.POSITIVE_INFINITY;
  // Nothing goes for a time that is enough for all of it.
  const choices = CHOICES.filter((choice, place) => place === 0 || choice * 60 < left);
  return (
    <>
      <Row wrap>
        {choices.map((choice) => (
          <Chip
            key={choice}
            title={text(countMessage('minutes', choice, locale), `${choice} min`)}
            selected={choice === minutes}
            onPress={() => setMinutes(choice)}
          />
        ))}
      </Row>
      {minutes === undefined ? (
        <Label subtle>
          {text(
            'هنشيل الأقل أهمية الأول. مجموعتين تلاتة من كام تمرين أحسن من مجموعة واحدة من كل تمرين.',
            'We start by cutting what matters least. Two or three sets of a few exercises are better than one set of every exercise.',
          )}
        </Label>
      ) : (
        <Preview sessionId={id} plan={plan} minutes={minutes} />
      )}
    </>
  );
}

/**
 * A trial run: shorteningIn is asked what would go, and its answer is used for these texts alone.
 */
function Preview({
  sessionId,
  plan,
  minutes,
}: {
  readonly sessionId: string;
  readonly plan: WorkoutSession['plan'];
  readonly minutes: number;
}) {
  const { locale, name, text } = useDisplay();
  const accent = accentInk(useTheme());
  const { actions, scroll } = useLiveWorkout();
  const events = useAppState((state) => state.sets);
  // The id and plan are passed on their own, so the memo runs again when one of them, the sets or
  // the minutes change, and not for another change to the session.
  const preview = useMemo(
    () => shorteningIn({ id: sessionId, plan }, events, minutes),
    [plan, events, minutes, sessionId],
  );
  const { remainingBlocks } = preview;
  const sets = remainingBlocks.reduce((sum, block) => sum + block.sets, 0);
  // Returning an empty list drops an id that the catalogue doesn't know, so the joined text has no
  // gaps.
  const left = preview.omittedExerciseIds.flatMap((id) => {
    const exercise = exerciseById(id);
    return exercise ? [name(exercise.name)] : [];
  });
  // An exercise cut to 0 sets is passed over, because "fewer sets" would be wrong for it.
  const fewer = preview.trimmed.flatMap(({ exerciseId, toSets }) => {
    const exercise = toSets > 0 ? exerciseById(exerciseId) : undefined;
    return exercise ? [`${name(exercise.name)} (${countMessage('sets', toSets, locale)})`] : [];
  });
  // Lists exercises whose planned duration changes, such as cardio cut from 1,200 to 600 seconds,
  // which reads 10 minutes. Those with the same duration, or with null, are left out. Minutes are
  // rounded, so 90 seconds reads as 2.
  const shorter = remainingBlocks.flatMap(({ exerciseId, durationSeconds }) => {
    const before = plan.blocks.find((block) => block.exerciseId === exerciseId)?.durationSeconds;
    const exercise = durationSeconds === before ? undefined : exerciseById(exerciseId);
    return exercise && durationSeconds !== null
      ? [`${name(exercise.name)}: ${countMessage('minutes', Math.round(durationSeconds / 60), locale)}`]
      : [];
  });
  return (
    <>
      <Label>
        {text(
          `لسه قدامك: ${countMessage('exercises', remainingBlocks.length, locale)}، ${countMessage('sets', sets, locale)}. اللي سجّلته زي ما هو.`,
          `Still to do: ${countMessage('exercises', remainingBlocks.length, 'en')}, ${countMessage('sets', sets, 'en')}. What you logged stays.`,
        )}
      </Label>
      {shorter.map((line) => (
        <Label key={line}>{line}</Label>
      ))}
      {left.length > 0 && (
        <Label>{text(`هنشيل: ${left.join('، ')}`, `We'll remove: ${left.join(', ')}`)}</Label>
      )}
      {fewer.length > 0 && (
        <Label>{text(`مجموعات أقل: ${fewer.join('، ')}`, `Fewer sets: ${fewer.join(', ')}`)}</Label>
      )}
      {!preview.fitsBudget && (
        <Label size={14} color={accent}>
          {text(
            'التمرين ممكن برضه يطوّل شوية عن كده.',
            'Your workout may still take a little longer than that.',
          )}
        </Label>
      )}
      <Button
        icon="cut"
        title={text('قصّر التمرين', 'Shorten workout')}
        onPress={async () => {
          // The order counts: the sheet starts to close, the shorter plan is awaited, and the
          // scroll comes last, when the sheet has gone and the page has its new length.
          actions.closeSheet();
          // Gets the minutes and not the preview, so a change to how the preview is drawn can't
          // alter what is cut.
          await actions.shorten(minutes);
          // The page was at its end, where this is asked for.
          setTimeout(scroll.wantNext, SHEET_GONE_MS);
        }}
      />
    </>
  );
}
