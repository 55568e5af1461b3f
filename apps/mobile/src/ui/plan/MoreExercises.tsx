import { countedText } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';

/** How many exercises of a workout a preview leaves out. */
export function MoreExercises({ count }: { readonly count: number }) {
  const { text } = useDisplay();
  if (count <= 0) return null;
  // In Arabic an exercise and a workout have the same word.
  const [moves, exercises] = [countedText(count, 'moves').ar, countedText(count, 'exercises').en];
  return (
    <Label subtle size={14}>
      {text(`و${moves} كمان`, `plus ${exercises}`)}
    </Label>
  );
}
