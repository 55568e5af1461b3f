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
        'راجعت الأرقام على العبوة: وحداتها، والكمية المحسوبة عليها، ووزن الحصة. والاسم كمان.',
        "I checked the name and the numbers against the pack: the units, the amount they're for and the serving weight.",
      )}
      testID="label-scan.reviewed"
      onPress={() => setIsReviewed(!isReviewed)}
    />
  );
}
