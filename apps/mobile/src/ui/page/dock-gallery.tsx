import { useState } from 'react';
import { View } from 'react-native';
import { SlotPicker } from '../choices/SlotPicker';
import { Clock } from '../clock/Clock';
import { Button } from '../controls/Button';
import { CloseHeader } from '../controls/CloseHeader';
import { Section } from '../controls/Section';
import { PhoneFrame } from '../gallery/PhoneFrame';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Label } from '../text/Label';
import { OnHero } from '../theme/OnHero';
import { useTheme } from '../theme/use-theme';
import { DockedPage } from './DockedPage';
import { HeldFoot } from './HeldFoot';

const nothing = () => {};

export function DocksGallery() {
  return (
    <>
      <Specimens name="An action that lets go at its own place">
        <PhoneFrame>
          <Food />
        </PhoneFrame>
      </Specimens>
      <Specimens name="A panel over the page's end">
        <PhoneFrame>
          <Rest />
        </PhoneFrame>
      </Specimens>
    </>
  );
}

function Food() {
  const sample = useSample();
  const [slot, setSlot] = useState<'breakfast' | 'lunch'>('breakfast');
  return (
    <DockedPage
      gap={16}
      header={<CloseHeader icon="arrow-back" title={sample('Ful with oil', 'فول بزيت')} onClose={nothing} />}
    >
      <Card height={600}>{sample('Portion', 'الكمية')}</Card>
      <HeldFoot>
        <SlotPicker
          label={sample('Log to:', 'في:')}
          value={slot}
          onChange={setSlot}
          slots={[
            { id: 'breakfast', icon: 'sunny', title: sample('Breakfast', 'فطار') },
            { id: 'lunch', icon: 'partly-sunny', title: sample('Lunch', 'غدا') },
          ]}
        />
        <Button icon="add" title={sample('Log as breakfast', 'سجّل في الفطار')} onPress={nothing} />
      </HeldFoot>
      <Card height={300}>{sample('Vitamins and minerals', 'الفيتامينات والمعادن')}</Card>
    </DockedPage>
  );
}

function Rest() {
  const sample = useSample();
  const { heroA } = useTheme();
  const [endsAt] = useState(() => Date.now() + 90_000);
  return (
    <DockedPage
      dockFloats
      title={sample('Push day', 'تمرين الدفع')}
      dock={
        <View style={{ alignItems: 'center', padding: 20, borderRadius: 28, backgroundColor: heroA }}>
          <OnHero>
            <Clock bold size={60} label={sample('Rest', 'راحة')} endsAt={endsAt} />
          </OnHero>
        </View>
      }
    >
      <Card height={460}>{sample('Bench press', 'بنش')}</Card>
      <Label subtle>{sample('The last line stays in reach.', 'آخر سطر بيفضل باين.')}</Label>
    </DockedPage>
  );
}

function Card({ height, children }: { readonly height: number; readonly children: string }) {
  return (
    <Section style={{ height }}>
      <Label bold size={20}>
        {children}
      </Label>
    </Section>
  );
}
