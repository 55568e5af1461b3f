import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';

/** A workout has the date on which it is logged: whoever seeks the day before is told so. */
export function LateLogNote() {
  const { text } = useDisplay();
  return (
    <Label subtle size={13}>
      {text(
        'اتمرنت من غير الموبايل؟ ابدأ التمرين وعلّم على مجموعاته، وهيتحسب على النهارده.',
        'Trained without your phone? Start that workout and tap ✓ beside its sets. It will count for today.',
      )}
    </Label>
  );
}
