import type { MuscleId } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Button } from '../../../ui/controls/Button';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { OptionRow } from '../../../ui/page/OptionRow';
import { Sheet } from '../../../ui/page/Sheet';
import { FOCUSES, PROGRAM, SELECTED } from '../choices';
import type { ChoiceSheetProps } from './PlaceSheet';

export type MusclesSheetProps = ChoiceSheetProps & {
  /** It opens with the body to tap on. */
  readonly picksAtFirst: boolean;
};

/** What to train this once. Muscles that are tapped count when the sheet closes: each choice asks for another plan. */
export function MusclesSheet({ visible, onClose, choices, choose, picksAtFirst }: MusclesSheetProps) {
  const { name, text } = useDisplay();
  const [picked, setPicked] = useState<readonly MuscleId[]>(choices.muscles);
  const [isPicking, setIsPicking] = useState(picksAtFirst);
  const title = text('هتمرّن إيه؟', 'What are you training?');
  const focus = isPicking ? SELECTED : choices.focus;
  const close = () => {
    onClose();
    if (focus === SELECTED) choose({ focus: picked.length > 0 ? SELECTED : PROGRAM, muscles: picked });
    setIsPicking(false);
  };
  const pick = (id: string) => {
    if (id === SELECTED) {
      setIsPicking(true);
      return;
    }
    setIsPicking(false);
    onClose();
    choose({ focus: id });
  };
  const toggle = (muscle: MuscleId) =>
    setPicked((chosen) =>
      chosen.includes(muscle) ? chosen.filter((one) => one !== muscle) : [...chosen, muscle],
    );
  return (
    <Sheet
      visible={visible}
      title={title}
      onClose={close}
      footer={
        focus === SELECTED && (
          <Button title={text('تمام', 'Done')} disabled={picked.length === 0} onPress={close} />
        )
      }
    >
      {focus === SELECTED && <MuscleMap selected={picked} onToggle={toggle} showChips={false} />}
      <RadioGroup label={title}>
        {FOCUSES.map((one) => (
          <OptionRow
            key={one.id}
            title={name(one.name)}
            selected={one.id === focus}
            onPress={() => pick(one.id)}
          />
        ))}
      </RadioGroup>
    </Sheet>
  );
}
