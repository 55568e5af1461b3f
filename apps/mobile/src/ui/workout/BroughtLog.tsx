/*
 * Shows a notice with the number of imported workouts: `countMessage` turns the number into a
 * message for the locale, which then fills the `{workouts}` place in the text.
 */
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Notice } from '../controls/Notice';
import { useFilledText } from '../text/use-filled-text';

/** Tells that the workouts of another app have come. */
export function BroughtLog({ workouts }: { readonly workouts: number }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  return (
    <Notice
      text={filled(
        'سجلك وصل: {workouts}. هناخد منه أوزان البداية.',
        "We've imported your log: {workouts}. We'll take your starting weights from it.",
        { workouts: countMessage('workouts', workouts, locale) },
      )}
    />
  );
}
