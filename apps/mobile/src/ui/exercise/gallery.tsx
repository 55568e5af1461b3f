import { useAppState } from '../../store/app-context';
import { Section } from '../controls/Section';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Row } from '../layout/Row';
import { useTheme } from '../theme/use-theme';
import { IconAction, TextAction } from './actions';
import { BarWeightEditor } from './BarWeightEditor';
import { LoadStepRow } from './LoadStepRow';
import { PlateCalculator } from './PlateCalculator';
import { ScreenNav } from './ScreenNav';
import { SetDot } from './SetDot';
import { StatBox } from './StatBox';

const nothing = () => {};

export function ExerciseGallery() {
  const sample = useSample();
  const equipment = useAppState((state) => state.equipment);
  const { accent, primary } = useTheme();
  return (
    <>
      <Specimens name="Screens about exercises">
        <ScreenNav title={sample('Workout history', 'سجل التمرين')} onBack={nothing} />
        <Row style={{ alignItems: 'stretch' }}>
          <StatBox icon="barbell" color={primary} value="12" label={sample('Sets', 'مجموعات')} />
          <StatBox icon="time" color={accent} value="48" label={sample('Minutes', 'دقايق')} />
        </Row>
        <Section>
          <Row>
            <SetDot warmup label={sample('W', 'ح')} />
            <SetDot warmup={false} label={sample('1', '١')} />
            <IconAction icon="pencil" label={sample('Edit', 'عدّل')} onPress={nothing} />
            <TextAction icon="trash" title={sample('Remove', 'شيل')} onPress={nothing} />
          </Row>
        </Section>
      </Specimens>
      <Specimens name="Loads">
        <Section>
          <BarWeightEditor implementId="ez_bar" onDone={nothing} />
        </Section>
        <Section>
          <PlateCalculator initialTotal={103} bar={20} />
        </Section>
        <Section>
          <LoadStepRow equipment={equipment} />
        </Section>
      </Specimens>
    </>
  );
}
