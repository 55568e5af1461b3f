/*
 * Draws the tick that unlocks saving. The product card and the typing form share this one flag, so
 * a tick on either counts for both, and the draft hook takes it back whenever the draft changes.
 */
import { useDisplay } from '../../../display/display-context';
import { CheckRow } from '../../../ui/choices/CheckRow';
import type { LabelScanState } from './use-label-scan';

/** The user has compared the values with the packet: nothing is saved before. */
export function ReviewSwitch({ scan: { isReviewed, setIsReviewed } }: { readonly scan: LabelScanState }) {
  const { text } = useDisplay();
  return (
    <CheckRow
      checked={isReviewed}
      title={text(
        'راجعت من على العبوة: الاسم والأرقام والوحدات، والكمية اللي الأرقام محسوبة عليها، ووزن الحصة.',
        'I checked everything against the pack: the name, the numbers and their units, the amount they refer to (such as 100 g), and the serving weight.',
      )}
      testID="label-scan.reviewed"
      onPress={() => setIsReviewed(!isReviewed)}
    />
  );
}
