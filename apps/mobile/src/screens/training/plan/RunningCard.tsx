import type { WorkoutSession } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** The workout that is going on. */
export function RunningCard({ session: { plan } }: { readonly session: WorkoutSession }) {
  const { name, text } = useDisplay();
  const { success } = useTheme();
  const resume = linkTo('/workout');
  return (
    <Section testID="training.today">
      <Label size={14} weight="semibold" color={success}>
        {text('شغّال دلوقتي', 'In progress')}
      </Label>
      <Label bold size={24} role="heading">
        {name(plan.title)}
      </Label>
      {resume && <Button icon="play" title={text('كمّل التمرين', 'Resume workout')} onPress={resume} />}
    </Section>
  );
}
