import { useDisplay } from '../../display/display-context';
import { lastWorkoutsWereRough } from '../../domain/workout/result/session-rating';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { linkTo } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';

/** After three hard ones in a row, a way to make the next ones easier. */
export function RoughWorkouts() {
  const { text } = useDisplay();
  const isRough = useAppState(lastWorkoutsWereRough);
  if (!isRough) return null;
  return (
    <Section>
      <Label bold>{text('آخر ٣ تمارين كانوا صعبين', 'The last three workouts felt rough')}</Label>
      <Label>
        {text(
          'راجع الاستشفاء وفكر في أسبوع أخف. عدّل المدة أو المجموعات من برنامجك.',
          'Check recovery and consider an easier week. Adjust duration or sets in your program.',
        )}
      </Label>
      <Button secondary title={text('راجع برنامجك', 'Review program')} onPress={linkTo('/program')} />
    </Section>
  );
}
