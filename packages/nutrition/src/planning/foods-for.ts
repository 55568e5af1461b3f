import type { FoodRecord } from '../foods/food';
import type { ReferencePerson } from '../intakes/reference-intakes';
import { mainIngredientOf } from './plate-traits';

const withoutLiver = new WeakMap<readonly FoodRecord[], readonly FoodRecord[]>();

/**
 * What may be planned for somebody or suggested to them: the vitamin A in liver harms an unborn child. The same list
 * for the same foods.
 */
export function foodsFor(
  context: ReferencePerson['context'],
  foods: readonly FoodRecord[],
): readonly FoodRecord[] {
  if (context !== 'pregnancy') return foods;
  const known = withoutLiver.get(foods) ?? foods.filter((food) => mainIngredientOf(food) !== 'liver');
  withoutLiver.set(foods, known);
  return known;
}
