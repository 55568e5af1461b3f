import { interpolateMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import type { Routine } from '../../../state/records/routine';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Sheet } from '../../../ui/page/Sheet';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';

export type DeleteRoutineProps = {
  readonly routine: Routine;
  readonly visible: boolean;
  readonly onClose: () => void;
};

/** Asks before a routine goes for good. */
export function DeleteRoutine({ routine: { id, name }, visible, onClose }: DeleteRoutineProps) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const remove = async () => {
    const isGone = await isSaved(
      update((state) => ({
        ...state,
        routines: (state.routines ?? []).filter((routine) => routine.id !== id),
      })),
    );
    if (isGone) onClose();
  };
  const question = text(
    'تمسح «{name}»؟ تمارينك اللي اتسجّلت مش هتتمسح.',
    "Delete “{name}”? Workouts you've logged stay.",
  );
  return (
    <Sheet visible={visible} title={text('امسح الروتين', 'Delete routine')} onClose={onClose}>
      <Label>{interpolateMessage(question, { name }, locale)}</Label>
      <Button variant="danger" icon="trash" title={text('امسح الروتين', 'Delete routine')} onPress={remove} />
      <Button secondary title={text('لأ، سيبه', 'No, keep it')} onPress={onClose} />
    </Sheet>
  );
}
