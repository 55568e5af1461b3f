import { TOUR_COPY } from '../../domain/guide/tour-texts';
import { useLocaleText } from '../guide/use-locale-text';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useBubbleTheme } from './bubble-theme';
import { useStepText } from './use-step-text';

export type TourPlace = { readonly step: number; readonly total: number };

/** Who speaks, and how far the tour has come. */
export function BubbleHeader({ step, total }: TourPlace) {
  const { muted, primary } = useBubbleTheme();
  const shown = useLocaleText();
  const stepText = useStepText();
  return (
    <Row style={{ justifyContent: 'space-between' }}>
      <Label bold size={15} color={primary}>
        {shown(TOUR_COPY.name)}
      </Label>
      {step > 0 && total > 0 && (
        <Label size={13} weight="semibold" color={muted}>
          {stepText(step, total)}
        </Label>
      )}
    </Row>
  );
}
