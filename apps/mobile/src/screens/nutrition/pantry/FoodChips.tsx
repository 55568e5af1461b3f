/*
 * Offers foods as chips that can be switched on and off, marking those whose id is in the basket;
 * it keeps no state, so a tap only reports the food's id to onToggle and the caller updates the
 * basket.
 */
import type { FoodRecord } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import type { PantryItem } from '../../../domain/nutrition/planning/pantry';
import { shortStapleName } from '../../../domain/nutrition/planning/pantry-foods';
import { ChoiceChips } from '../ChoiceChips';

type FoodChipsProps = {
  readonly foods: readonly FoodRecord[];
  readonly basket: readonly PantryItem[];
  readonly onToggle: (foodId: string) => void;
};

/** Staples to put into the basket or to take out. */
export function FoodChips({ foods, basket, onToggle }: FoodChipsProps) {
  const { name } = useDisplay();
  return (
    <ChoiceChips
      choices={foods.map((food) => ({ id: food.id, title: name(shortStapleName(food)) }))}
      isChosen={(id) => basket.some(({ foodId }) => foodId === id)}
      onPress={onToggle}
    />
  );
}
