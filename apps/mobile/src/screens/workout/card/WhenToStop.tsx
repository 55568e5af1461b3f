import { isExtraBlock } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { Label } from '../../../ui/text/Label';
import type { CardFacts } from './use-card';

/** Who has never trained can't know how many reps they have left: the first exercise tells what that feels like. */
export function WhenToStop({ card }: { readonly card: CardFacts }) {
  const { text } = useDisplay();
  const { block, care, hasWorkingSetDone, isCardio, isMobility, isNewcomer, isTimed, plan } = card;
  const isFirst = plan.blocks.find((each) => !isExtraBlock(each)) === block;
  if (!isNewcomer || !isFirst || hasWorkingSetDone || care || isTimed || isCardio || isMobility) return null;
  return (
    <Label size={14}>
      {text(
        'يعني: أول ما عدّة تطلع أبطأ وأصعب من اللي قبلها، وقّف.',
        'That means: stop as soon as a rep gets slower and harder than the one before.',
      )}
    </Label>
  );
}
