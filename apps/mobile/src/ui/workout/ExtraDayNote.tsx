import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';

/** Under a week in which some ticks don't count as workouts. */
export function ExtraDayNote() {
  const { text } = useDisplay();
  return (
    <Label subtle center size={12}>
      {text(
        'علامة الصح المفرّغة: نشاط زيادة على تمارين خطتك',
        "A hollow tick means you did something extra, on top of your plan's workouts",
      )}
    </Label>
  );
}

/** The round edge or ground of a day's tick. */
export const doneMark = (success: string, isExtra: boolean) =>
  isExtra ? { borderWidth: 2, borderColor: success } : { backgroundColor: success };
