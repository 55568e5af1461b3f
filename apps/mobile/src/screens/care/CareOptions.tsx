import { careSwitchedOff, withCareMode } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { useAppActions } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { IconButton } from '../../ui/controls/IconButton';
import { Sheet } from '../../ui/page/Sheet';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';

/** Changes the set-up, or turns care mode off. */
export function CareOptions({ onEdit }: { readonly onEdit: () => void }) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const [isOpen, setIsOpen] = useState(false);
  const title = text('خيارات وضع العناية', 'Care mode options');
  const close = () => setIsOpen(false);
  const edit = () => {
    close();
    onEdit();
  };
  const turnOff = () => {
    close();
    track('care_mode_turned_off', {});
    isSaved(
      update((state) => {
        const { careMode } = state.profile;
        return careMode ? withCareMode(state, careSwitchedOff(careMode, new Date().toISOString())) : state;
      }),
    );
  };
  return (
    <>
      <IconButton name="ellipsis-horizontal" label={title} onPress={() => setIsOpen(true)} />
      <Sheet visible={isOpen} title={title} onClose={close}>
        <Button secondary icon="create" title={text('عدّل', 'Edit')} onPress={edit} />
        <Button
          variant="ghost"
          icon="power"
          title={text('وقّف وضع العناية', 'Turn off Care mode')}
          onPress={turnOff}
        />
        <Button variant="ghost" title={text('إلغاء', 'Cancel')} onPress={close} />
      </Sheet>
    </>
  );
}
