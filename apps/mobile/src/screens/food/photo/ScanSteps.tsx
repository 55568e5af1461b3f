import { useDisplay } from '../../../display/display-context';
import { NumberedSteps } from '../../../ui/steps/NumberedSteps';

/** How far the meal has come on its way into the log. */
export function ScanSteps({ current }: { readonly current: 1 | 2 | 3 }) {
  const { text } = useDisplay();
  return (
    <NumberedSteps
      titles={[text('صوّر', 'Photo'), text('راجع', 'Check'), text('سجّل', 'Log')]}
      current={current}
    />
  );
}
