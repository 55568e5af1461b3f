/*
 * Offers to skip or delete a single set, and names the set for the sheet's title. Skipping appears
 * only while the set is still planned, whereas deleting is there for any set. Both close the sheet
 * before they act on the set's id.
 */
import type { ChooseText, SetEvent } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { isPlanned } from '../../../domain/workout/live/workout-edit';
import { Button } from '../../../ui/controls/Button';
import { useWorkoutActions } from '../live-workout';

/** What can be done with one set. */
export function SetSheet({ event }: { readonly event: SetEvent }) {
  const { text } = useDisplay();
  const { closeSheet, deleteSet, skipSet } = useWorkoutActions();
  return (
    <>
      {isPlanned(event) && (
        <Button
          secondary
          icon="play-skip-forward"
          mirrorIcon
          title={text('تخطّى المجموعة دي', 'Skip this set')}
          onPress={() => {
            // Closed first, so that the sheet doesn't stay up for a set that has just been
            // skipped.
            closeSheet();
            skipSet(event.id);
          }}
        />
      )}
      <Button
        variant="danger"
        icon="trash"
        title={text('امسح المجموعة', 'Delete set')}
        onPress={() => {
          closeSheet();
          deleteSet(event.id);
        }}
      />
    </>
  );
}

/** What kind of set it is, as the sheet's title. */
export function setTitle({ kind, rir }: SetEvent, text: ChooseText): string {
  // The kind is settled before rir is looked at, so a warm-up with 0 in reserve is still called a
  // warm-up.
  if (kind === 'warmup') return text('مجموعة إحماء', 'Warm-up set');
  if (kind === 'dropSegment') return text('جزء من دروب سِت', 'Part of a drop set');
  if (kind !== 'working') return text('المجموعة', 'Set');
  // Strictly 0: a working set without a rir value, or with 1 or more in reserve, gets the plain
  // title.
  return rir === 0
    ? text('مجموعة للفشل (RIR صفر)', 'As many reps as you can do in one set (0 in reserve)')
    : text('مجموعة أساسية', 'Working set');
}
