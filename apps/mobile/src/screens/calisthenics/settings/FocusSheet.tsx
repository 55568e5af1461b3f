import type { CalisthenicsFocus } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { setFocus } from '../../../domain/training/style/calisthenics-choices';
import { Button } from '../../../ui/controls/Button';
import { Segmented } from '../../../ui/controls/Segmented';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import { FOCUSES } from '../focus';
import type { Calisthenics } from '../use-calisthenics';

export type SettingsSheetProps = {
  readonly calisthenics: Calisthenics;
  readonly visible: boolean;
  readonly onClose: () => void;
};

const FOCUS_IDS: readonly CalisthenicsFocus[] = ['strength', 'muscle', 'endurance'];

export function FocusSheet({ calisthenics: { settings, change }, visible, onClose }: SettingsSheetProps) {
  const { name, text } = useDisplay();
  const { focus = 'strength' } = settings;
  return (
    <Sheet visible={visible} title={text('هدفك من التمرين', 'What you train for')} onClose={onClose}>
      <Segmented
        onCard
        options={FOCUS_IDS.map((id) => ({ id, title: name(FOCUSES[id].label) }))}
        value={focus}
        onChange={(id) => change((profile, atUtc) => setFocus(profile, id, atUtc))}
      />
      <Label subtle>{name(FOCUSES[focus].hint)}</Label>
      <Button title={text('تمام', 'Done')} onPress={onClose} />
    </Sheet>
  );
}
