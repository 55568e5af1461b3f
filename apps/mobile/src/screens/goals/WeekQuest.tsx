import { useDisplay } from '../../display/display-context';
import { Section } from '../../ui/controls/Section';
import { QuestBlock } from '../../ui/progress/QuestBlock';
import { useWeeklyQuest } from '../../ui/progress/use-weekly-quest';
import { Label } from '../../ui/text/Label';
import { useHour } from '../../ui/use-hour';

/** What the user's program asks of this week. */
export function WeekQuest() {
  const { text } = useDisplay();
  const now = useHour();
  const quest = useWeeklyQuest(now);
  return (
    <Section>
      <QuestBlock quest={quest} />
      <Label subtle size={13}>
        {text(
          'المهمة من أهدافك وبرنامجك، ومن غير جواهر زيادة.',
          'Built from your goals and program. No extra gems.',
        )}
      </Label>
    </Section>
  );
}
