import { useState } from 'react';
import { Button } from '../controls/Button';
import { RadioGroup } from '../controls/RadioGroup';
import { TextLink } from '../controls/TextLink';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { Field } from './Field';
import { OptionRow } from './OptionRow';
import { ResumeBar } from './ResumeBar';
import { Sheet } from './Sheet';

export function PageGallery() {
  return (
    <>
      <Fields />
      <Sheets />
      <ResumeBars />
    </>
  );
}

function Fields() {
  const sample = useSample();
  const [load, setLoad] = useState('82.5');
  const [note, setNote] = useState('');
  const [reps, setReps] = useState('0');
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
      <Field
        label={sample('Reps', 'العدّات')}
        keyboardType="number-pad"
        value={reps}
        onChangeText={setReps}
        error={Number(reps) > 0 ? undefined : sample('Write at least one.', 'اكتب واحدة على الأقل.')}
      />
    </Specimens>
  );
}

function Sheets() {
  const sample = useSample();
  const [open, setOpen] = useState<'short' | 'long'>();
  const [rest, setRest] = useState(0);
  const close = () => setOpen(undefined);
  const options = [
    { title: sample('One minute', 'دقيقة'), subtitle: sample('For small muscles', 'للعضلات الصغيرة') },
    { title: sample('Two minutes', 'دقيقتين'), subtitle: sample('For most exercises', 'لمعظم التمارين') },
    { title: sample('Until I am ready', 'لحد ما أبقى جاهز') },
  ];
  const note = sample(
    'Rest is part of the set. Take what you need to lift with good form.',
    'الراحة جزء من المجموعة. خد وقتك عشان ترفع بأداء مظبوط.',
  );
  return (
    <Specimens name="Sheets">
      <Button title={sample('Choose the rest', 'اختار الراحة')} onPress={() => setOpen('short')} />
      <Button secondary title={sample('Read more', 'اقرا أكتر')} onPress={() => setOpen('long')} />
      <Sheet
        visible={open === 'short'}
        title={sample('Rest between sets', 'الراحة بين المجموعات')}
        onClose={close}
      >
        <RadioGroup label={sample('Rest between sets', 'الراحة بين المجموعات')}>
          {options.map((option, index) => (
            <OptionRow
              key={option.title}
              {...option}
              selected={rest === index}
              onPress={() => setRest(index)}
            />
          ))}
        </RadioGroup>
      </Sheet>
      <Sheet
        visible={open === 'long'}
        title={sample('About rest', 'عن الراحة')}
        action={
          <TextLink
            role="button"
            icon="help-circle-outline"
            title={sample('Why?', 'ليه؟')}
            onPress={() => setOpen('short')}
          />
        }
        onClose={close}
        footer={<Button title={sample('Got it', 'تمام')} onPress={close} />}
      >
        {MANY.map((index) => (
          <Label key={index}>{note}</Label>
        ))}
        <Field label={sample('Note', 'ملاحظة')} />
      </Sheet>
    </Specimens>
  );
}

function ResumeBars() {
  const sample = useSample();
  const status = sample('Rest 1:30 • Next Barbell bench press', 'راحة ١:٣٠ • الجاي بنش بالبار');
  return (
    <Specimens name="The way back to a workout">
      <ResumeBar onPress={nothing} />
      <ResumeBar status={status} onPress={nothing} />
    </Specimens>
  );
}

const nothing = () => {};

const MANY = Array.from({ length: 20 }, (_, index) => index);
