/*
 * Shows a short piece of advice with a button to the program when the store says the latest
 * workouts were disliked, and nothing at all otherwise.
 */
import { useDisplay } from '../../display/display-context';
import { lastWorkoutsWereRough } from '../../domain/workout/result/session-rating';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { linkTo } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';

/** After three in a row that the user didn't like, a way to make the next ones easier. */
export function RoughWorkouts() {
  const { text } = useDisplay();
  // The selector alone decides, and nothing is remembered here, so the section goes away as soon
  // as the state no longer matches. The text below names three workouts in fixed words and has to
  // agree with what the selector counts.
  const isRough = useAppState(lastWorkoutsWereRough);
  if (!isRough) return null;
  return (
    <Section>
      <Label bold>{text('آخر ٣ تمارين ما عجبوكش', "You didn't like the last three workouts")}</Label>
      <Label>
        {text(
          'بص على استشفاء عضلاتك وفكّر في أسبوع تخفيف. ومن برنامجك تقدر تقصّر التمرين أو تقلّل المجموعات.',
          'Look at your recovery and think about a lighter week. In your program, you can make workouts shorter or take out sets.',
        )}
      </Label>
      <Button secondary title={text('راجع برنامجك', 'Check your program')} onPress={linkTo('/program')} />
    </Section>
  );
}
