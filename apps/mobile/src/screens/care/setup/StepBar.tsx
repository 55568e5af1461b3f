import { number, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { CARE_SETUP_STEPS, type CareSetupStep } from '../../../domain/training/care/care-setup';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** How far one is in the set-up. */
export function StepBar({
  step,
  skipsAreas,
}: {
  readonly step: CareSetupStep;
  /** What hurts is known already. */
  readonly skipsAreas: boolean;
}) {
  const { locale, text } = useDisplay();
  const { line, primary } = useTheme();
  const all = CARE_SETUP_STEPS.filter((each) => each === step || each !== 'areas' || !skipsAreas);
  const place = all.indexOf(step);
  const [at, steps] = [number(place + 1, locale), number(all.length, locale)];
  const label = text(`خطوة ${at} من ${steps}`, `Step ${at} of ${steps}`);
  return (
    <View accessible role="img" aria-label={spokenLabel(label)} style={{ gap: 6 }}>
      <Row style={{ gap: 6 }}>
        {all.map((each, index) => (
          <View
            key={each}
            style={{
              flex: 1,
              height: 5,
              borderRadius: 3,
              backgroundColor: index <= place ? primary : line,
            }}
          />
        ))}
      </Row>
      <Label subtle size={13}>
        {label}
      </Label>
    </View>
  );
}
