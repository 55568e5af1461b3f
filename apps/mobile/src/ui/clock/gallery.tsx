import { number } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { OnHero } from '../theme/OnHero';
import { useTheme } from '../theme/use-theme';
import { Clock } from './Clock';
import { CountingNumber } from './CountingNumber';

export function ClockGallery() {
  const { locale } = useDisplay();
  const sample = useSample();
  const { heroA } = useTheme();
  const [openedAt] = useState(Date.now);
  const [left, setLeft] = useState(1540);
  const rest = sample('Rest', 'راحة');
  return (
    <>
      <Specimens name="Clocks">
        <Row>
          <Label subtle>{sample('Workout', 'التمرين')}</Label>
          <Clock label={sample('Workout', 'التمرين')} startedAt={openedAt - 1_104_000} />
        </Row>
        <Row style={{ justifyContent: 'space-between' }}>
          <Clock bold label={rest} size={70} endsAt={openedAt + 72_000} announceAt={[60, 10]} />
          <Label subtle>{sample('runs', 'شغّال')}</Label>
        </Row>
        <Row style={{ justifyContent: 'space-between' }}>
          <Clock bold label={rest} size={70} endsAt={openedAt + 72_000} pausedAt={openedAt} />
          <Label subtle>{sample('paused', 'متوقف مؤقتاً')}</Label>
        </Row>
        {[462_000, 720_000].map((time) => (
          <View key={time} style={{ padding: 8, borderRadius: 22, backgroundColor: heroA }}>
            <OnHero>
              <Clock bold fill label={rest} endsAt={openedAt + time} />
            </OnHero>
          </View>
        ))}
      </Specimens>
      <Specimens name="A number that counts">
        <Row>
          <CountingNumber bold size={34} value={left} format={(value) => number(value, locale)} />
          <Label subtle>{sample('kcal left', 'سعرة باقية')}</Label>
        </Row>
        <Button
          secondary
          title={sample('Log a meal', 'سجّل أكلة')}
          onPress={() => setLeft(left > 400 ? left - 385 : 1540)}
        />
      </Specimens>
    </>
  );
}
