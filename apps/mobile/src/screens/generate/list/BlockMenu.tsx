import type { SessionPlan } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { withoutBlockAt } from '../../../domain/training/session-plan/plan-blocks';
import { isOptionalBlock } from '../../../domain/training/session-plan/plan-parts';
import { withBlockMovedDown } from '../../../domain/workout/live/plan-edits';
import { Button } from '../../../ui/controls/Button';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Sheet } from '../../../ui/page/Sheet';

export type BlockSheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly plan: SessionPlan;
  readonly index: number;
  readonly onEdit: (plan: SessionPlan) => void;
};

/** What can be done with one exercise of the plan. */
export function BlockMenu({
  visible,
  onClose,
  plan,
  index,
  onEdit,
  onReplace,
}: BlockSheetProps & { readonly onReplace: () => void }) {
  const { name, text } = useDisplay();
  const exerciseId = plan.blocks[index]?.exerciseId ?? '';
  const last = plan.blocks.length - 1;
  // A lift doesn't get in among the warm-up, nor a stretch before the lifts.
  const mayMoveTo = (place: number) => {
    const [block, other] = [plan.blocks[index], plan.blocks[place]];
    return !!block && !!other && isOptionalBlock(block) === isOptionalBlock(other);
  };
  return (
    <Sheet visible={visible} title={exerciseTitle(exerciseId, name)} onClose={onClose}>
      <Button
        secondary
        icon="swap-horizontal"
        title={text('بدّل بتمرين تاني', 'Replace exercise')}
        onPress={onReplace}
      />
      <Button
        secondary
        icon="help-circle-outline"
        title={text('طريقة الأداء', 'How to do it')}
        onPress={() => {
          onClose();
          openPath('/exercise/[id]', { id: exerciseId });
        }}
      />
      <Row>
        <Button
          secondary
          icon="arrow-up"
          title={text('لفوق', 'Up')}
          label={text('انقله لفوق', 'Move up')}
          disabled={!mayMoveTo(index - 1)}
          style={{ flex: 1 }}
          onPress={() => onEdit(withBlockMovedDown(plan, index - 1))}
        />
        <Button
          secondary
          icon="arrow-down"
          title={text('لتحت', 'Down')}
          label={text('انقله لتحت', 'Move down')}
          disabled={!mayMoveTo(index + 1)}
          style={{ flex: 1 }}
          onPress={() => onEdit(withBlockMovedDown(plan, index))}
        />
      </Row>
      <Button
        variant="danger"
        icon="trash-outline"
        title={text('شيله من التمرين', 'Remove from workout')}
        disabled={last === 0}
        onPress={() => onEdit(withoutBlockAt(plan, index))}
      />
    </Sheet>
  );
}
