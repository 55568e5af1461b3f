import { useDisplay } from '../../../display/display-context';
import type { Routine } from '../../../state/records/routine';
import { Button } from '../../../ui/controls/Button';
import { Sheet } from '../../../ui/page/Sheet';

export type RoutineOptionsProps = {
  readonly routine: Routine;
  readonly visible: boolean;
  readonly onReview: () => void;
  readonly onEdit: () => void;
  readonly onDelete: () => void;
  readonly onClose: () => void;
};

/** What can be done with a routine. */
export function RoutineOptions({
  routine,
  visible,
  onReview,
  onEdit,
  onDelete,
  onClose,
}: RoutineOptionsProps) {
  const { text } = useDisplay();
  return (
    <Sheet visible={visible} title={routine.name || text('روتين', 'Routine')} onClose={onClose}>
      <Button secondary icon="play" title={text('راجع وابدأ', 'Check & start')} onPress={onReview} />
      <Button secondary icon="create" title={text('عدّل', 'Edit')} onPress={onEdit} />
      <Button variant="danger" icon="trash" title={text('امسح', 'Delete')} onPress={onDelete} />
    </Sheet>
  );
}
