/*
 * Shows a bar about a workout that was closed while still open, with the number of its sets that
 * were saved. Nothing is drawn unless the closed workout is still the last session, so starting
 * another one hides the bar. Pressing its action forgets the closed workout and opens its history.
 */
import { countedText } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { setsOfWorkout } from '../../../domain/basics/log/workout-in-log';
import { isDone, logicalSets } from '../../../domain/basics/log/workout-sets';
import { useAppState } from '../../../store/app-context';
import { forgetClosedWorkout, useClosedWorkout } from '../../../store/closed-workout';
import { UndoBar } from '../../../ui/controls/UndoBar';
import { openPath } from '../../../ui/open-path';

/** Tells once, until the next workout, of one that was left open and that the app has closed by itself. */
export function ClosedWorkout() {
  const { text } = useDisplay();
  const closedId = useClosedWorkout()?.id;
  const { sets, lastId } = useAppState((state) => ({ sets: state.sets, lastId: state.sessions.at(-1)?.id }));
  // Without the first check, an empty log and no closed workout would compare as equal, undefined
  // with undefined.
  if (closedId === undefined || closedId !== lastId) return null;
  // Warm-ups and sets not done are left out before logicalSets counts.
  const done = setsOfWorkout(sets, closedId).filter((set) => isDone(set) && set.kind !== 'warmup');
  const count = countedText(logicalSets(done), 'sets');
  const show = () => {
    forgetClosedWorkout();
    openPath('/session-history', { id: closedId });
  };
  return (
    <UndoBar
      message={text(
        `آخر تمرين كان لسه مفتوح، فقفلناه. اتحفظ منه: ${count.ar}.`,
        `Your last workout was still open, so we closed it. Saved: ${count.en}.`,
      )}
      action={text('اعرضه', 'Show')}
      onUndo={show}
    />
  );
}
