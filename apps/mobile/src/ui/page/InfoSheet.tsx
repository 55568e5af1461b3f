import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { Label } from '../text/Label';
import { Sheet } from './Sheet';

export type InfoSheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly title: string;
  /** A paragraph each. */
  readonly lines: readonly string[];
};

/** Explains something in a few paragraphs. */
export function InfoSheet({ visible, onClose, title, lines }: InfoSheetProps) {
  const { text } = useDisplay();
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      {lines.map((line) => (
        <Label key={line}>{line}</Label>
      ))}
      <Button title={text('تمام', 'OK')} onPress={onClose} />
    </Sheet>
  );
}
