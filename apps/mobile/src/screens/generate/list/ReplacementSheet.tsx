import { useDisplay } from '../../../display/display-context';
import { swapOptions } from '../../../domain/training/plans/swap-options';
import { swapBlock } from '../../../domain/training/plans/swaps';
import { blockSummary } from '../../../domain/training/session-plan/block-summary';
import { blockToBegin } from '../../../domain/workout/asked-dose';
import { useAppActions, useAppState } from '../../../store/app-context';
import { OtherExercises } from '../../../ui/exercise-filters/OtherExercises';
import { Sheet } from '../../../ui/page/Sheet';
import { ExerciseRow } from '../../../ui/plan/ExerciseRow';
import { Label } from '../../../ui/text/Label';
import type { BlockSheetProps } from './BlockMenu';

/** What may stand in the place of an exercise. */
export function ReplacementSheet({ visible, onClose, ...block }: BlockSheetProps) {
  const { text } = useDisplay();
  return (
    <Sheet visible={visible} title={text('اختار البديل', 'Choose a replacement')} onClose={onClose}>
      {visible && <Replacements {...block} />}
    </Sheet>
  );
}

function Replacements({ plan, index, onEdit }: Omit<BlockSheetProps, 'visible' | 'onClose'>) {
  const { locale, name, text } = useDisplay();
  const { current } = useAppActions();
  const unit = useAppState((state) => state.unit);
  const state = current();
  const request = { plan, blockIndex: index, now: new Date().toISOString() };
  const found = swapOptions(state, request).map((exerciseId) => ({
    exerciseId,
    swap: swapBlock(state, { ...request, replacementId: exerciseId }),
  }));
  return (
    <OtherExercises plan={plan} blockIndex={index} onChoose={(_id, changed) => onEdit(changed)}>
      <Label subtle size={14}>
        {found.length === 0
          ? text('مفيش بديل يناسبك هنا دلوقتي.', 'No other exercise suits you right now.')
          : text('للتمرين ده بس', 'For this workout only')}
      </Label>
      {found.map(({ exerciseId, swap }) => (
        <ExerciseRow
          key={exerciseId}
          exerciseId={exerciseId}
          subtitle={
            swap
              ? [
                  blockSummary(blockToBegin(swap.block, plan, state, request.now), text, locale, unit),
                  ...(swap.suggestion ? [name(swap.suggestion.label)] : []),
                ].join(' • ')
              : undefined
          }
          onPress={() => {
            if (swap) onEdit(swap.plan);
          }}
        />
      ))}
    </OtherExercises>
  );
}
