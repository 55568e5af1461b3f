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
        {text('فيه ألم: هنمشي بالراحة', "You're in pain: we'll go easy")}
      </Label>
      <Label size={15}>
        {text(
          'سجّل تمارينك بس • استبعد الحركات اللي بتوجعك • وضع العناية. وراجع مختص قبل ما نجهّز تمرين للمكان اللي بيوجعك.',
          'Start by only logging • leave out movements in your program • Care mode. See a doctor or physiotherapist before we plan training for the area that hurts.',
        )}
      </Label>
      <Button secondary title={text('افتح وضع العناية', 'Open Care mode')} onPress={linkTo('/care')} />
    </Section>
  );
}
