import { useState } from 'react';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { Field } from './Field';

export function PageGallery() {
  const sample = useSample();
  const [load, setLoad] = useState('82.5');
  const [note, setNote] = useState('');
  return (
    <Specimens name="Fields">
      <Row style={{ alignItems: 'flex-end' }}>
        <Field
          label={sample('Load in kg', 'الوزن بالكيلو')}
          inputMode="decimal"
          value={load}
          onChangeText={setLoad}
        />
        <Field label={sample('Sets', 'المجموعات')} keyboardType="number-pad" placeholder={sample('3', '٣')} />
      </Row>
      <Label subtle size={13} testID="load">
        {load}
      </Label>
      <Field
        multiline
        label={sample('Note', 'ملاحظة')}
        placeholder={sample('How did it feel?', 'كان عامل إزاي؟')}
        value={note}
        onChangeText={setNote}
      />
    </Specimens>
  );
}
