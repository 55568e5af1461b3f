import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';
import {
  estimateBasisSchema,
  type FoodRecord,
  foodNamesSchema,
  foodSourceSchema,
  foodStateSchema,
} from '../foods/food';
import {
  amountMapSchema,
  nutrientsSchema,
  requireFinite,
  scaleAmino,
  scaleMicros,
  scaleNutrients,
} from '../foods/nutrients';
import { nutrientsForGrams, type Quantity, quantitySchema } from './quantity';

const { closedRecord, text } = checks;

const id = text(1, 200);

/** Says of a quantity that the user typed its grams. */
export const MANUAL_GRAMS_VERSION = 'manual-grams-v1';

/** One food of a meal as it was when it was logged: later changes of the food don't reach it. */
export const mealComponentSchema = closedRecord({
  foodId: id,
  foodVersion: id,
  names: foodNamesSchema,
  state: foodStateSchema,
  quantity: quantitySchema,
  /** For the edible grams of `quantity`, as the two maps below. */
  nutrientSnapshot: nutrientsSchema,
  estimateBasis: estimateBasisSchema,
  sourceSnapshot: foodSourceSchema,
  microSnapshot: z.optional(amountMapSchema),
  aminoSnapshot: z.optional(amountMapSchema),
});
export type MealComponent = z.infer<typeof mealComponentSchema>;

export function createMealComponent(food: FoodRecord, quantity: Quantity): MealComponent {
  const grams = requireFinite(quantity.resolvedEdibleGrams, 'edible grams', true);
  const hasMicros = food.micros !== undefined && Object.keys(food.micros).length > 0;
  return {
    foodId: food.id,
    foodVersion: food.version,
    names: { ...food.names },
    state: food.state,
    quantity: copyQuantity(quantity),
    nutrientSnapshot: nutrientsForGrams(food, grams),
    estimateBasis: food.estimateBasis,
    sourceSnapshot: { ...food.source },
    ...(hasMicros && { microSnapshot: scaleMicros(food.micros ?? {}, grams / 100) }),
    ...(food.aminoD && { aminoSnapshot: scaleAmino(food.aminoD, grams / 100) }),
  };
}

/** Whether a component was weighed or counted; calories typed without a food have no grams. */
export function hasMass({ quantity }: MealComponent): boolean {
  const { resolvedEdibleGrams: grams } = quantity;
  return Number.isFinite(grams) && grams > 0;
}

/** The component with other edible grams, which the user typed. */
export function setComponentGrams(component: MealComponent, grams: number): MealComponent {
  if (!hasMass(component)) throw new Error('Component has no mass; edit its numbers instead');
  requireFinite(grams, 'grams', true);
  const { nutrientSnapshot, microSnapshot, aminoSnapshot } = component;
  const factor = grams / component.quantity.resolvedEdibleGrams;
  return {
    ...component,
    quantity: {
      value: grams,
      unit: 'g',
      resolvedEdibleGrams: grams,
      conversionVersion: MANUAL_GRAMS_VERSION,
    },
    nutrientSnapshot: scaleNutrients(nutrientSnapshot, factor),
    ...(microSnapshot && { microSnapshot: scaleMicros(microSnapshot, factor) }),
    ...(aminoSnapshot && { aminoSnapshot: scaleAmino(aminoSnapshot, factor) }),
  };
}

/** A component that shares nothing with the first. */
export const copyComponent = (component: MealComponent): MealComponent => ({
  ...component,
  names: { ...component.names },
  quantity: copyQuantity(component.quantity),
  nutrientSnapshot: { ...component.nutrientSnapshot },
  sourceSnapshot: { ...component.sourceSnapshot },
  ...(component.microSnapshot && { microSnapshot: { ...component.microSnapshot } }),
  ...(component.aminoSnapshot && { aminoSnapshot: { ...component.aminoSnapshot } }),
});

/** The known calories of the components, as a whole number. */
export const energyOf = (components: readonly MealComponent[]): number =>
  Math.round(components.reduce((kcal, { nutrientSnapshot }) => kcal + (nutrientSnapshot.energyKcal ?? 0), 0));

function copyQuantity(quantity: Quantity): Quantity {
  const { estimateRangeG } = quantity;
  return estimateRangeG ? { ...quantity, estimateRangeG: [...estimateRangeG] } : { ...quantity };
}
