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
        'راجعت الاسم، والقيم لكام جرام، ووزن الحصة، وكل الأرقام والوحدات على العلبة',
        'I checked the name, the amount that the values are for, the serving weight, and every number and unit on the pack',
      )}
      testID="label-scan.reviewed"
      onPress={() => setIsReviewed(!isReviewed)}
    />
  );
}
