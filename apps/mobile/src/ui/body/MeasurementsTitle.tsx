import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { SectionTitle } from '../controls/SectionTitle';
import { Row } from '../layout/Row';

export function MeasurementsTitle({ onMeasure }: { readonly onMeasure: () => void }) {
  const { text } = useDisplay();
  return (
    <Row wrap style={{ justifyContent: 'space-between' }}>
      <SectionTitle size={18} title={text('المقاسات', 'Measurements')} />
      <Button compact secondary icon="add" title={text('قياس', 'Measure')} onPress={onMeasure} />
    </Row>
  );
}
