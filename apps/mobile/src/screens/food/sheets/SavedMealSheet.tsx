/*
 * Shows one saved meal with its calories, lets the user log it under a slot, and can delete it.
 * The question above the chips names the day that the food tab shows, which need not be today.
 */
import { number } from '@velmo/localisation';
import { type SavedMeal, savedMealKcal } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { mealName } from '../../../ui/food/food-name';
import { slotsWith } from '../../../ui/food/meal-slots';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useFoodActions } from '../food-actions';
import { useShownDay } from '../shown-day';

/** What a saved meal holds, and where it can go. */
export function SavedMealSheet({ meal }: { readonly meal: SavedMeal }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const slots = useSlotNames();
  // useShownDay throws without its context, so this sheet must render inside the provider of the
  // food tab's day.
  const { day, nameOf } = useShownDay();
  // Both actions take the id of the saved meal. Logging adds the tapped slot but no day, so the
  // day in the question is there for the user to read and isn't passed on.
  const { deleteSavedMeal, logSavedMeal } = useFoodActions();
  const kcal = filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(savedMealKcal(meal), locale) });
  // The chips come from slotsWith(meal.slot), so the choice depends on the slot saved with the
  // meal. Each id is split off from the look, as it serves as the key and as the slot to log.
  return (
    <View style={{ gap: 14 }}>
      <Label subtle center size={15}>
        {[kcal, mealName(meal, locale)].join(' · ')}
      </Label>
      <Label weight="medium">
        {filled('أنهي وجبة ({day})؟', '{day}: which meal?', { day: nameOf(day) })}
      </Label>
      <Row wrap>
        {slots.choices(slotsWith(meal.slot)).map(({ id, ...look }) => (
          <Chip key={id} {...look} onPress={() => logSavedMeal(meal.id, id)} />
        ))}
      </Row>
      <Button
        variant="danger"
        icon="trash-outline"
        title={text('امسح الوجبة المحفوظة', 'Delete saved meal')}
        onPress={() => deleteSavedMeal(meal.id)}
      />
      <Label subtle center size={13}>
        {text('الوجبات اللي سجّلتها قبل كده بتفضل زي ما هي.', 'Meals you logged before stay as they are.')}
      </Label>
    </View>
  );
}
