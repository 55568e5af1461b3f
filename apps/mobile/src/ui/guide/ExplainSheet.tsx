import { View } from 'react-native';
import { LitMascot } from '../coach/LitMascot';
import { Button } from '../controls/Button';
import { Row } from '../layout/Row';
import { Sheet } from '../page/Sheet';
import { Label } from '../text/Label';
import { useKivoOn } from './persona';

export type ExplainSheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly title: string;
  /** Each is a paragraph. */
  readonly lines: readonly string[];
  readonly okLabel: string;
};

/** Explains something in a few lines. */
export function ExplainSheet({ visible, onClose, title, lines, okLabel }: ExplainSheetProps) {
  const isKivoOn = useKivoOn();
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <Row style={{ alignItems: 'flex-start' }}>
        {isKivoOn && (
          <View aria-hidden>
            <LitMascot mood="think" size={64} interactive={false} animated={false} />
          </View>
        )}
        <View style={{ flex: 1, gap: 10 }}>
          {lines.map((line) => (
            <Label key={line}>{line}</Label>
          ))}
        </View>
      </Row>
      <Button title={okLabel} onPress={onClose} />
    </Sheet>
  );
}
