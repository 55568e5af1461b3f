import { memo, useCallback, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { NavTitle } from '../../../ui/page/NavTitle';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { LogTarget } from '../use-log-target';
import { SlotSheet } from './SlotSheet';

/** Says into which meal the food will go; a press changes that. */
export const SlotTitle = memo(function SlotTitle({ target }: { readonly target: LogTarget }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const names = useSlotNames();
  const [isChoosing, setIsChoosing] = useState(false);
  const { slot, setSlot, dayText } = target;
  return (
    <>
      <NavTitle
        title={text('بتاكل إيه؟', 'What are you eating?')}
        sub={names.withDay(slot, dayText)}
        pressLabel={filled('بتسجّل في {slot}. غيّر الوجبة', 'Logging to {slot}. Change the meal', {
          slot: names.inSentence(slot),
        })}
        onPress={useCallback(() => setIsChoosing(true), [])}
      />
      <SlotSheet visible={isChoosing} slot={slot} onChoose={setSlot} onClose={() => setIsChoosing(false)} />
    </>
  );
});
