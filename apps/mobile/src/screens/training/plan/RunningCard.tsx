/*
 * Shows the title of the workout in progress with a button to resume it. Just the plan is taken
 * from the session. The testID is the one that CalmCard and PlannedCard use too, so a test finds
 * today's card whichever it is.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { Section } from '../../../ui/controls/Section';
import { ResumeButton } from '../../../ui/page/ResumeButton';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** The workout that is going on. */
export function RunningCard({ session: { plan } }: { readonly session: WorkoutSession }) {
  const { name, text } = useDisplay();
  const { success } = useTheme();
  return (
    <Section testID="training.today">
      <Label size={14} weight="semibold" color={success}>
        {text('شغّال دلوقتي', 'In progress')}
      </Label>
      <Label bold size={24} role="heading">
        {name(plan.title)}
      </Label>
      <ResumeButton />
    </Section>
  );
}
