import { useDisplay } from '../../../display/display-context';
import { Button, type ButtonProps } from '../../../ui/controls/Button';
import { Row } from '../../../ui/layout/Row';

type BackAndOnProps = Pick<ButtonProps, 'title' | 'icon' | 'disabled' | 'busy'> & {
  readonly onBack: () => void;
  readonly onNext: () => void;
};

/** The two ways out of a step. */
export function BackAndOn({ onBack, onNext, ...next }: BackAndOnProps) {
  const { text } = useDisplay();
  return (
    <Row style={{ alignItems: 'stretch', gap: 10 }}>
      <Button secondary title={text('رجوع', 'Back')} onPress={onBack} />
      <Button {...next} onPress={onNext} style={{ flex: 1 }} />
    </Row>
  );
}
