import { useDisplay } from '../../../display/display-context';
import { Button, type ButtonVariant } from '../../../ui/controls/Button';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';

export type AskSheetProps = {
  readonly visible: boolean;
  readonly title: string;
  readonly body: string;
  /** What is done: "Save", never "OK". */
  readonly confirm: string;
  readonly variant?: ButtonVariant | undefined;
  /** What most want who come here by mistake: it goes back, and stands first. */
  readonly goOn?: string | undefined;
  readonly onConfirm: () => void;
  readonly onClose: () => void;
};

/** Asks before something that can't be taken back. */
export function AskSheet({
  visible,
  title,
  body,
  confirm,
  variant,
  goOn,
  onConfirm,
  onClose,
}: AskSheetProps) {
  const { text } = useDisplay();
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <Label>{body}</Label>
      {goOn && <Button title={goOn} onPress={onClose} />}
      <Button
        title={confirm}
        variant={goOn ? 'secondary' : variant}
        testID="workout.confirm"
        onPress={onConfirm}
      />
      {!goOn && <Button secondary title={text('رجوع', 'Back')} onPress={onClose} />}
    </Sheet>
  );
}
