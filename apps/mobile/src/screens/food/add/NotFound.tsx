import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

export type NotFoundProps = {
  /** Absent where meals can't be described. */
  readonly onDescribe: () => void;
  readonly onCreate: () => void;
};

/** No food fits what was typed: other ways to log it. */
export function NotFound({ onDescribe, onCreate }: NotFoundProps) {
  const { text } = useDisplay();
  return (
    <Section>
      <Label bold size={18}>
        {text('ما لقيناش الأكلة دي', "We couldn't find that food")}
      </Label>
      <Label subtle size={15}>
        {text(
          'جرّب اسم تاني، أو اوصف الأكلة بالكلام (ببلاش)، أو ضيفها بنفسك من الملصق.',
          'Try another name, describe the food in words (free), or add it yourself from the label.',
        )}
      </Label>
      <Row wrap>
        <Button
          compact
          secondary
          icon="chatbubble-ellipses"
          title={text('اوصفها', 'Describe it')}
          onPress={onDescribe}
        />
        <Button
          compact
          secondary
          icon="create"
          title={text('ضيفها بنفسك', 'Add it yourself')}
          onPress={onCreate}
        />
      </Row>
    </Section>
  );
}
