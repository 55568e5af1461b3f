import { useDisplay } from '../../../display/display-context';
import { Label } from '../../../ui/text/Label';
import { firstAsksMore, firstReserveText } from './block-texts';
import type { CardFacts } from './use-card';

/** Tells who has never trained when a set is over, in place of the reps that they would have left. */
export function WhenToStop({ card }: { readonly card: CardFacts }) {
  const display = useDisplay();
  const { isCalibrating, learnsToStop, repsAtLeast, sets } = card;
  if (!learnsToStop) return null;
  // A first set that finds a load says so itself.
  const reps = isCalibrating && firstAsksMore(sets) ? undefined : repsAtLeast;
  return <Label size={14}>{firstReserveText(reps, display)}</Label>;
}
