/*
 * Shows the slot picker of the log sheet. It keeps no state: a choice calls open with the new slot
 * and the same view, and the picker's value is the slot it is given.
 */
import type { MealSlot } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { SlotPicker } from '../../../ui/choices/SlotPicker';
import { USUAL_SLOTS } from '../../../ui/food/meal-slots';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { useFoodActions } from '../food-actions';
import type { OpenSheet } from '../open-sheet';
import { useIsRamadan } from '../use-is-ramadan';

/**
 * Derived from the log variant of OpenSheet, so a field added there becomes a prop here.
 */
export type LogSlotsProps = Omit<Extract<OpenSheet, { kind: 'log' }>, 'kind'>;

/** Where the food goes. The sheet stays on its view. */
export function LogSlots({ slot, view }: LogSlotsProps) {
  const { text } = useDisplay();
  const slots = useSlotNames();
  const { open } = useFoodActions();
  // Ramadan puts suhoor and iftar ahead of the usual slots; it doesn't replace them.
  const offered: readonly MealSlot[] = useIsRamadan() ? ['suhoor', 'iftar', ...USUAL_SLOTS] : USUAL_SLOTS;
  return (
    <SlotPicker
      label={text('في:', 'Meal:')}
      value={slot}
      slots={slots.choices(offered)}
      onChange={(id) => open({ kind: 'log', slot: id, view })}
    />
  );
}
