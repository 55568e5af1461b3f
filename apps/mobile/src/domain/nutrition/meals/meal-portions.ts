import { round1 } from '@velmo/contracts';
import { hasMass, type MealComponent, type MealEntry, setComponentGrams } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { typedNumber } from '../../basics/units/keypad-entry';

/** A part of a meal with the amount that is typed for it. */
export type TypedPortion = {
  readonly component: MealComponent;
  /** Null for what can't be an amount; calories that were typed without a food keep their 0. */
  readonly grams: number | null;
  readonly kcal: number | null;
};

const GRAMS = { least: 1, most: 10_000 };

/** A stored amount as its field shows it. */
export const gramText = ({ quantity }: MealComponent): string => String(round1(quantity.resolvedEdibleGrams));

export const readPortions = (
  { components }: Pick<MealEntry, 'components'>,
  texts: readonly string[],
): TypedPortion[] =>
  components.map((component, index) => {
    const grams = typedGrams(component, texts[index] ?? '');
    return { component, grams, kcal: kcalOf(component, grams) };
  });

/** Whoever leaves a pinch of salt as it is may save the rest of the meal. */
function typedGrams(component: MealComponent, text: string): number | null {
  const isUntouched = !hasMass(component) || text === gramText(component);
  return isUntouched ? component.quantity.resolvedEdibleGrams : typedNumber(text, GRAMS.least, GRAMS.most);
}

function kcalOf(component: MealComponent, grams: number | null): number | null {
  const { energyKcal } = component.nutrientSnapshot;
  if (!hasMass(component) || energyKcal === null) return energyKcal;
  return grams === null ? null : (energyKcal * grams) / component.quantity.resolvedEdibleGrams;
}

/** The meal with the typed amounts, as its next revision. Nothing changes when it is gone, or an amount is missing. */
export function withPortions(
  state: AppState,
  mealId: string,
  portions: readonly TypedPortion[],
  clientMutationId: string,
): AppState {
  const isReady = portions.every(({ grams }) => grams !== null);
  if (!isReady || !state.meals.some(({ id }) => id === mealId)) return state;
  const components = portions.map(({ component, grams }) =>
    grams !== null && hasMass(component) ? setComponentGrams(component, grams) : component,
  );
  const meals = state.meals.map((meal) =>
    meal.id === mealId
      ? { ...meal, revision: meal.revision + 1, clientMutationId, userConfirmed: true as const, components }
      : meal,
  );
  return { ...state, meals };
}
