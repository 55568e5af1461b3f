/*
 * Draws one short note for each part of the quest that a workout has taken the place of.
 */
import { useDisplay } from '../../display/display-context';
import type { WeeklyQuest } from '../../domain/progress/goals/weekly-quest';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';

/** Why the week no longer asks for something that it did before. */
export function ReplacedParts({ replaced }: Pick<WeeklyQuest, 'replaced'>) {
  const { name } = useDisplay();
  const filled = useFilledText();
  // An empty list draws nothing. The English name serves as the key in either language, so it has
  // to differ between parts.
  return replaced.map((part) => (
    <Label subtle key={part.en} size={13}>
      {filled(
        '{part}: جه تمرينك مكانها، فمش مطلوبة الأسبوع ده',
        '{part}: a workout took its place this week',
        {
          part: name(part),
        },
      )}
    </Label>
  ));
}
