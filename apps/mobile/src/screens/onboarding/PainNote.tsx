/*
 * Shows a fixed card for someone in pain, with a button that opens Care mode. It takes no props
 * and reads no pain answer itself, so whoever renders it decides when it appears. The advice to
 * see a doctor first about new or strong pain stands in both languages, and a change to one needs
 * the same change in the other.
 */
import { useDisplay } from '../../display/display-context';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { linkTo } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';

/** What someone in pain can do before any plan. */
export function PainNote() {
  const { text } = useDisplay();
  return (
    <Section>
      <Label weight="semibold" size={17} role="heading">
        {text('فيه ألم: هنبدأ خفيف', "You're in pain: we'll go easy")}
      </Label>
      <Label size={15}>
        {text(
          'وضع العناية فيه تمارين هادية للمكان اللي بيوجعك. وفي تمرينك العادي، قول لكيفو إيه اللي بيوجعك، وهنبعد عن الحركات اللي بتحمّل عليه. لو الألم جديد أو شديد، روح لدكتور أو أخصائي علاج طبيعي الأول.',
          "Care mode has gentle exercises for the area that hurts. For your usual workouts, tell Kivo what hurts, and we'll leave out movements that load it. If the pain is new or strong, see a doctor or physiotherapist first.",
        )}
      </Label>
      <Button secondary title={text('افتح وضع العناية', 'Open Care mode')} onPress={linkTo('/care')} />
    </Section>
  );
}
