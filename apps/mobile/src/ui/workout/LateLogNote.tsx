import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';

/** A workout has the date on which it is logged: whoever seeks the day before is told so. */
export function LateLogNote() {
  const { text } = useDisplay();
  return (
    <Label subtle size={13}>
      {text(
        'اتمرنت من غير الموبايل؟ سجّل التمرين دلوقتي، وهيتحسب على النهارده.',
        'Trained without your phone? Log the workout now. It will count for today.',
      )}
    </Label>
  );
}
