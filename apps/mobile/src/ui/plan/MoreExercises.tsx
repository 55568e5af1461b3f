import { countedText } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';

/** How many exercises of a workout a preview leaves out. */
export function MoreExercises({ count }: { readonly count: number }) {
  const { text } = useDisplay();
  if (count <= 0) return null;
  const more = countedText(count, 'exercises');
  return (
    <Label subtle size={14}>
      {text(`و${more.ar} كمان`, `plus ${more.en}`)}
    </Label>
  );
}
