/*
 * Asks for a yes before sets are taken out of the log, then hands the same sets to `edits` for
 * removal, or cancels. The question goes by the count: one set is called a set, and two or more
 * are called all the sets of the exercise. A caller must therefore not pass several sets that are
 * only part of one.
 */
import type { SetEvent } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { Confirm } from '../../ui/choices/Confirm';
import type { HistoryEdits } from './use-history-edits';

/** Asks once more before sets leave the log. */
export function RemoveConfirmation({
  sets,
  edits,
}: {
  readonly sets: readonly SetEvent[];
  readonly edits: HistoryEdits;
}) {
  const { text } = useDisplay();
  return (
    <Confirm
      question={
        sets.length > 1
          ? text('تشيل كل مجموعات الحركة من السجل؟', 'Remove all sets of this exercise from the log?')
          : text('تشيل المجموعة من السجل؟', 'Remove this set from the log?')
      }
      detail={text(
        'اللي تشيله مش هيتحسب في تقدّمك. تقدر تتراجع، والخطة نفسها زي ما هي.',
        "What you remove won't count towards your progress any more. You can undo this, and the plan itself stays.",
      )}
      confirm={text('أيوه، شيلها من السجل', 'Yes, remove it from the log')}
      testID="history-remove-confirmation"
      confirmTestID="history-confirm-remove"
      onCancel={edits.cancel}
      onConfirm={() => edits.remove(sets)}
    />
  );
}
