/*
 * Turns the stored grocery items into a shopping list and writes ticks and removals back to the
 * store. The screen holds no list of its own: a press sends a state change through `update`, the
 * new items arrive through `useAppState`, and the lines are worked out again. When there are no
 * lines, it shows a way to the recipes through `onRecipes` instead.
 */
import { number } from '@velmo/localisation';
import { groceryTotals } from '@velmo/nutrition';
import { useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { withGroceriesTicked, withoutBoughtGroceries } from '../../../domain/nutrition/meals/recipes';
import type { AppState } from '../../../state/app-state';
import { useAppActions, useAppState } from '../../../store/app-context';
import { CheckRow } from '../../../ui/choices/CheckRow';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { foodName } from '../../../ui/food/food-name';
import { withFoodState } from '../../../ui/food/food-state';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';

/** What to buy, a line for each food. */
export function Groceries({ onRecipes }: { readonly onRecipes: () => void }) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const items = useAppState((state) => state.groceryItems);
  // State without grocery items counts as an empty list. The fallback sits inside the callback
  // because a new `[]` in the dependencies would make the totals run again on every render.
  const lines = useMemo(() => groceryTotals(items ?? []), [items]);
  // The store tells of a failure.
  const change = (next: (state: AppState) => AppState) => void isSaved(update(next));
  // A line can stand for several stored items, so a press passes all its `itemIds` and gives them
  // the same new value, the opposite of the line's `checked`. The change is made on `latest`, the
  // state at the time of the update, not on the one this render saw.
  return (
    <>
      <Label subtle size={14}>
        {text(
          'الكميات على قد الوصفات اللي اخترتها. بص على اللي عندك قبل ما تشتري، وخد بالك إن وزن الأكل بيتغيّر بعد الطبخ.',
          "The amounts fit the recipes you chose. Check what you have at home first. Some foods weigh less or more once they're cooked.",
        )}
      </Label>
      {lines.length === 0 ? (
        <EmptyState
          icon="cart"
          body={text(
            'القايمة فاضية. من «وصفاتي» دوس «ضيف للمشتريات» على أي وصفة.',
            'Your list is empty. In “My recipes”, tap “Add to groceries” on any recipe.',
          )}
          primary={text('وصفاتي', 'My recipes')}
          onPrimary={onRecipes}
        />
      ) : (
        <>
          <Section style={{ gap: 2, paddingVertical: 10 }}>
            {lines.map(({ key, foodId: id, names, grams, state, itemIds, checked }) => (
              <CheckRow
                key={key}
                checked={checked}
                title={foodName(names, locale)}
                subtitle={withFoodState(
                  `${number(grams, locale, 1)} ${text('جم', 'g')}`,
                  { id, state },
                  locale,
                )}
                onPress={() => change((latest) => withGroceriesTicked(latest, itemIds, !checked))}
              />
            ))}
          </Section>
          <Button
            variant="ghost"
            title={text('شيل اللي اتشترى', "Remove what you've bought")}
            onPress={() => change(withoutBoughtGroceries)}
          />
        </>
      )}
    </>
  );
}
