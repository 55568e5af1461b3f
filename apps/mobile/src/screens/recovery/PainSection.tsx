import { useDisplay } from '../../display/display-context';
import { Section } from '../../ui/controls/Section';
import { TextLink } from '../../ui/controls/TextLink';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { linkTo } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

/** Pain isn't for this check-in: it says what to do, and who helps. */
export function PainSection() {
  const { text } = useDisplay();
  const { error } = useTheme();
  return (
    <Section style={{ borderWidth: 1, borderColor: error }}>
      <Row style={{ gap: 10 }}>
        <Icon name="warning" size={22} color={error} />
        <Label bold size={17} role="heading" style={{ flex: 1 }}>
          {text('ألم، مش تكسير؟', 'Pain, not soreness?')}
        </Label>
      </Row>
      <Label size={15}>
        {text(
          'ألم حاد، أو في المفصل، أو بيزيد مع الحركة: وقّف التمرين ده، وافتح صفحته واستبعده من خطتك. ده مش تشخيص.',
          'If you feel sharp pain, joint pain or pain that gets worse with movement, stop that exercise, then open its page and leave it out of your plan. This is not a diagnosis.',
        )}
      </Label>
      <TextLink atStart title={text('افتح وضع العناية', 'Open Care mode')} onPress={linkTo('/care')} />
    </Section>
  );
}
