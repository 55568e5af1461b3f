import { type MealSlot, mealSlotSchema } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { keepsRamadan } from '../../../domain/nutrition/meals/slot-now';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { slotsWith } from '../../../ui/food/meal-slots';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Row } from '../../../ui/layout/Row';
import { Sheet } from '../../../ui/page/Sheet';
import { useHour } from '../../../ui/use-hour';

export type SlotSheetProps = {
  readonly visible: boolean;
  readonly slot: MealSlot;
  readonly onChoose: (slot: MealSlot) => void;
  readonly onClose: () => void;
};

export function SlotSheet({ visible, slot, onChoose, onClose }: SlotSheetProps) {
  const { text } = useDisplay();
  const names = useSlotNames();
  const now = useHour();
  const isRamadan = useAppState((state) => keepsRamadan(state, now));
  return (
    <Sheet visible={visible} title={text('في أنهي وجبة؟', 'Which meal?')} onClose={onClose}>
      <Row wrap>
        {names.choices(isRamadan ? mealSlotSchema.options : slotsWith(slot)).map(({ id, ...look }) => (
          <Chip
            key={id}
            {...look}
            selected={id === slot}
            onPress={() => {
              onChoose(id);
              onClose();
            }}
          />
        ))}
      </Row>
    </Sheet>
  );
}
