import type { FoodRecord } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import type { PantryItem } from '../../../domain/nutrition/pantry';
import { ChoiceChips } from '../ChoiceChips';
import { stapleName } from './staple-name';

type FoodChipsProps = {
  readonly foods: readonly FoodRecord[];
  readonly basket: readonly PantryItem[];
  readonly onToggle: (foodId: string) => void;
};

/** Staples to put into the basket or to take out. */
export function FoodChips({ foods, basket, onToggle }: FoodChipsProps) {
  const { locale } = useDisplay();
  return (
    <ChoiceChips
      choices={foods.map((food) => ({ id: food.id, title: stapleName(food, locale) }))}
      isChosen={(id) => basket.some(({ foodId }) => foodId === id)}
      onPress={onToggle}
    />
  );
}
