import type { FoodRecord } from '@velmo/nutrition';
import { router } from 'expo-router';
import { useDisplay } from '../../../display/display-context';
import { useAppActions } from '../../../store/app-context';
import { SlotPicker } from '../../../ui/choices/SlotPicker';
import { Button } from '../../../ui/controls/Button';
import { USUAL_SLOTS } from '../../../ui/food/meal-slots';
import { amountText, gramText } from '../../../ui/food/portion-text';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { HeldFoot } from '../../../ui/page/HeldFoot';
import { isSaved } from '../../../ui/plan/is-saved';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { LogTarget } from '../use-log-target';

export type LogFootProps = {
  readonly food: FoodRecord;
  /** 0 while there is no amount to log. */
  readonly grams: number;
  readonly target: LogTarget;
};

/** How much goes into which meal, since the choice of it may lie out of sight, and the button that most people came for. */
export function LogFoot({ food, grams, target }: LogFootProps) {
  const { slot, setSlot, isSlotTold, day, isPartOfDescribed } = target;
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const names = useSlotNames();
  const { addFood } = useAppActions();
  const log = async () => {
    const saved = await isSaved(addFood(food, grams, slot, day));
    const described = { pathname: '/quick-log', params: { slot, ...(day && { day }) } } as const;
    if (saved) router.dismissTo(isPartOfDescribed ? described : '/food');
  };
  return (
    <HeldFoot>
      {!isSlotTold && (
        <SlotPicker
          label={
            grams === 0
              ? text('في:', 'Meal:')
              : filled('{amount} في:', '{amount} for:', {
                  amount: amountText(food, grams, locale),
                })
          }
          slots={names.choices(USUAL_SLOTS)}
          value={slot}
          onChange={setSlot}
        />
      )}
      <Button
        icon="add"
        title={
          isSlotTold && grams > 0
            ? filled('سجّل {amount} في {slot}', 'Log {amount} for {slot}', {
                amount: gramText(grams, locale),
                slot: names.inSentence(slot),
              })
            : filled('سجّل في {slot}', 'Log as {slot}', { slot: names.inSentence(slot) })
        }
        testID="food-detail.log"
        disabled={grams === 0}
        onPress={log}
      />
    </HeldFoot>
  );
}
