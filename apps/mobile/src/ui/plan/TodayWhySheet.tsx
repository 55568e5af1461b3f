import { CARE_DISCLAIMER, type ReasonToken } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { REST_PAUSE } from '../../domain/training/plans/pause-texts';
import { isPainRest } from '../../domain/training/plans/unplaced-pain';
import { WhySheet } from '../guide/WhySheet';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { reasonLines } from '../text/reason-lines';
import { useTheme } from '../theme/use-theme';

export type TodayWhySheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly reasons: readonly ReasonToken[];
  /** It explains a day of rest. */
  readonly rest?: boolean;
};

/** Tells why today looks as it does. */
export function TodayWhySheet({ visible, onClose, reasons, rest = false }: TodayWhySheetProps) {
  const { text } = useDisplay();
  const [why, ...others] = reasons;
  // Whoever rests for pain doesn't do so for their week.
  const isForPain = rest && why !== undefined && isPainRest(reasons);
  return (
    <WhySheet
      visible={visible}
      id="todayChoice"
      title={rest ? text('ليه راحة النهارده؟', 'Why rest today?') : undefined}
      answer={isForPain ? reasonLines([why], text)[0] : rest ? REST_PAUSE.body : undefined}
      extra={<Reasons reasons={isForPain ? others : reasons} />}
      onClose={onClose}
    />
  );
}

function Reasons({ reasons }: Pick<TodayWhySheetProps, 'reasons'>) {
  const { text } = useDisplay();
  const { success } = useTheme();
  const lines = reasonLines(reasons, text);
  const isCare = reasons.some(({ code }) => code.startsWith('CARE'));
  if (lines.length === 0 && !isCare) return null;
  return (
    <View style={{ gap: 8 }}>
      {lines.map((line) => (
        <Row key={line} style={{ alignItems: 'flex-start', gap: 8 }}>
          <Icon name="checkmark-circle" size={18} color={success} />
          <Label size={15} style={{ flex: 1 }}>
            {line}
          </Label>
        </Row>
      ))}
      {isCare && (
        <Label subtle size={12}>
          {text(CARE_DISCLAIMER.ar, CARE_DISCLAIMER.en)}
        </Label>
      )}
    </View>
  );
}
