import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';

/** A workout has the date on which it is logged: whoever seeks the day before is told so. */
export function LateLogNote() {
  const { text } = useDisplay();
  return (
    <Label subtle size={13}>
      {text(
        'اتمرنت من غير الموبايل؟ هات تمرين من «التمرين ← كيفو يجهّزلك تمرين»، وعلّم على المجموعات اللي عملتها. هيتحسب على النهارده.',
        'Trained without your phone? Open Training → “Kivo builds a workout” and tap ✓ beside the sets you did. It will count for today.',
      )}
    </Label>
  );
}
