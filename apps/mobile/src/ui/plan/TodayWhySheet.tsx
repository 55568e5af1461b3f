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

/**
 * Tells why today looks as it does. Whoever rests for pain doesn't do so for their week, and care isn't chosen by muscles
 * and equipment: there the reason itself is the answer.
 */
export function TodayWhySheet({ visible, onClose, reasons, rest = false }: TodayWhySheetProps) {
  const { text } = useDisplay();
  const why = rest ? painOf(reasons) : reasons.find(({ code }) => code === 'CARE_DAY_PLANNED');
  return (
    <WhySheet
      visible={visible}
      id="todayChoice"
      title={rest ? text('ليه راحة النهارده؟', 'Why rest today?') : undefined}
      answer={why ? reasonLines([why], text)[0] : rest ? REST_PAUSE.body : undefined}
      extra={<Reasons reasons={reasons} told={why} />}
      onClose={onClose}
    />
  );
}

/** What leads the reasons of a rest for pain. */
const painOf = (reasons: readonly ReasonToken[]): ReasonToken | undefined =>
  isPainRest(reasons) ? reasons[0] : undefined;

/** The usual answer names the split and the time already. */
const USUAL = 'PREFERRED_SPLIT_SLOT';

type ReasonsProps = Pick<TodayWhySheetProps, 'reasons'> & { readonly told: ReasonToken | undefined };

function Reasons({ reasons, told }: ReasonsProps) {
  const { text } = useDisplay();
  const { success } = useTheme();
  const lines = reasonLines(
    reasons.filter((reason) => reason !== told && reason.code !== USUAL),
    text,
  );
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
