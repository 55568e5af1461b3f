import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { TintBox } from '../controls/TintBox';
import { useKivoOn } from '../guide/persona';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Sheet } from '../page/Sheet';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { LitMascot } from './LitMascot';

/** Why the app wants to know something, or, with a title of its own, does something. */
export type WhyAsk = {
  readonly title?: string | undefined;
  /** A paragraph each. */
  readonly lines: readonly string[];
};

export type WhyAskSheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly why: WhyAsk;
};

export function WhyAskSheet({ visible, onClose, why: { title, lines } }: WhyAskSheetProps) {
  const { text } = useDisplay();
  const { success } = useTheme();
  const isKivoOn = useKivoOn();
  return (
    <Sheet visible={visible} title={title ?? text('ليه بنسأل؟', 'Why we ask')} onClose={onClose}>
      <Row style={{ alignItems: 'flex-start' }}>
        {isKivoOn && <LitMascot mood="think" size={64} interactive={false} animated={false} />}
        <View style={{ flex: 1, gap: 10 }}>
          {lines.map((line) => (
            <Label key={line}>{line}</Label>
          ))}
        </View>
      </Row>
      {!title && (
        <TintBox>
          <Row style={{ gap: 10 }}>
            <Icon name="create-outline" size={20} color={success} />
            <Label size={14} style={{ flex: 1 }}>
              {text(
                'تقدر تغيّر إجابتك بعدين من «أنا ← بياناتي».',
                'You can change your answer later in Me → My details.',
              )}
            </Label>
          </Row>
        </TintBox>
      )}
      <Button title={text('تمام', 'OK')} onPress={onClose} />
    </Sheet>
  );
}
