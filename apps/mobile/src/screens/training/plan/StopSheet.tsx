import { useDisplay } from '../../../display/display-context';
import { SAFETY_STOP_TEXT } from '../../../domain/training/care/safety-stop';
import { Button } from '../../../ui/controls/Button';
import { openPath } from '../../../ui/open-path';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';

/** Why no workout starts after a warning sign. */
export function StopSheet({ visible, onClose }: { readonly visible: boolean; readonly onClose: () => void }) {
  const { name, text } = useDisplay();
  return (
    <Sheet visible={visible} title={name(SAFETY_STOP_TEXT.title)} onClose={onClose}>
      <Label>{name(SAFETY_STOP_TEXT.body)}</Label>
      <Button
        secondary
        icon="medkit"
        title={text('افتح وضع العناية', 'Open Care mode')}
        onPress={() => {
          onClose();
          openPath('/care');
        }}
      />
    </Sheet>
  );
}
