/*
 * Advises a talk with a professional when the training engine finds from the log that a review is
 * due, and otherwise draws nothing.
 */
import { pelvicReviewDue } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { Notice } from '../../../ui/controls/Notice';
import { useHour } from '../../../ui/use-hour';
import type { Practice } from '../use-practice';

/** After some months without change somebody should have a look. */
export function ReviewNote({ log }: Pick<Practice, 'log'>) {
  const { text } = useDisplay();
  const now = useHour();
  // This return has to stay below the hooks, since React needs them called in the same order at
  // each drawing.
  if (!pelvicReviewDue(log, now)) return null;
  return (
    <Notice
      text={text(
        'بقالك حوالي ٣ شهور على التمارين دي. لو التسريب ما قلّش، كلّم دكتور أو أخصائي أو أخصائية قاع الحوض.',
        "You've been doing these exercises for about 3 months. If the leaking hasn't improved, talk to a doctor or a pelvic-health physiotherapist.",
      )}
    />
  );
}
