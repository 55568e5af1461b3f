/*
 * Offers the actions for one logged meal: edit, repeat, copy or save, and remove. The heading
 * joins calories and time, and the buttons hand the meal to the food actions or to editMeal.
 * Nothing is stored here, so the sheet shows whatever meal it is given.
 */
import { number } from '@velmo/localisation';
import { isQuickAdd, type MealEntry, mealKcal, mealSlot } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { mealName } from '../../../ui/food/food-name';
import { mealTime } from '../../../ui/food/meal-dates';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { editMeal } from '../edit-meal';
import { useFoodActions } from '../food-actions';

/** What can be done with a logged meal. */
export function MealSheet({ meal }: { readonly meal: MealEntry }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Here repeat gets the meal alone, while the shortcuts in SavedMeals also pass a slot.
  const { close, open, remove, repeat } = useFoodActions();
  // Used as the title of the copy and handed to remove along with the meal.
  const name = mealName(meal, locale);
  const kcal = filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(mealKcal(meal), locale) });
  // An empty time is filtered out, so the heading is then just the calories, with no dangling
  // separator.
  return (
    <View style={{ gap: 10 }}>
      <Label subtle center size={15}>
        {[kcal, mealTime(meal, locale)].filter(Boolean).join(' · ')}
      </Label>
      <Button
        secondary
        icon="create-outline"
        title={isQuickAdd(meal) ? text('عدّل الأرقام', 'Edit numbers') : text('عدّل الكمية', 'Edit portions')}
        onPress={() => {
          // editMeal is a plain import and not one of the food actions, so this handler closes the
          // sheet itself, before the edit starts.
          close();
          editMeal(meal);
        }}
      />
      <Button
        secondary
        icon="repeat"
        title={text('كرّر الوجبة النهارده', 'Repeat meal today')}
        onPress={() => repeat(meal)}
      />
      <Button
        secondary
        icon="copy-outline"
        title={text('انسخها ليوم تاني أو احفظها', 'Copy to another day or save')}
        onPress={() =>
          open({
            kind: 'copy',
            source: { meals: [meal], title: name, day: meal.localDay, slot: mealSlot(meal) },
          })
        }
      />
      <Button
        variant="danger"
        icon="trash-outline"
        title={text('شيلها', 'Remove')}
        onPress={() => remove(meal, name)}
      />
    </View>
  );
}
