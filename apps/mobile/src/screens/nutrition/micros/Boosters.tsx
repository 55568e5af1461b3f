/*
 * Suggests foods rich in one nutrient. The user's state yields the allowed foods, the country and
 * the budget, which narrow the ranking to a short list. Tapping a food first notifies the parent
 * and then opens the food's page.
 */
import { type MicronutrientAssessment, nutrientBoosters } from '@velmo/nutrition';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { allowedFoods } from '../../../domain/nutrition/foods/allowed-foods';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { useAppState } from '../../../store/app-context';
import { ListRow } from '../../../ui/controls/ListRow';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';

type BoostersProps = {
  readonly nutrient: MicronutrientAssessment['nutrient'];
  /** A food is about to be opened. */
  readonly onLeave: () => void;
};

const MAX_FOODS = 6;

/** What to eat for more of a nutrient: only what the user may eat, can find and can pay. */
export function Boosters({ nutrient, onLeave }: BoostersProps) {
  const { locale, text } = useDisplay();
  // Both selectors get the same moment. It changes on each render, so it stays out of the memo's
  // dependencies.
  const now = new Date().toISOString();
  const allowed = useAppState((state) => allowedFoods(state, now));
  const { country, budget } = useAppState((state) => nutritionPrefs(state, now));
  // The cost limit passed is one tier above the budget: tier 1 gives a maximum of 2.
  const foods = useMemo(
    () => nutrientBoosters(nutrient, allowed, { country, limit: MAX_FOODS, maxCostTier: budget.tier + 1 }),
    [nutrient, allowed, country, budget],
  );
  // Without foods the heading disappears too.
  if (foods.length === 0) return null;
  return (
    <View>
      <Label weight="semibold">{text('أكلات غنية بالعنصر ده:', 'For more of this nutrient:')}</Label>
      {foods.map((food) => (
        <ListRow
          key={food.id}
          chevron
          leading={<FoodBadge food={food} size={36} />}
          title={foodName(food, locale)}
          onPress={() => {
            // The parent hears of it before navigation starts, as the prop promises.
            onLeave();
            openPath('/food-detail', { id: food.id });
          }}
        />
      ))}
    </View>
  );
}
