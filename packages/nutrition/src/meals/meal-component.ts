import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';
import {
  estimateBasisSchema,
  type FoodRecord,
  foodNamesSchema,
  foodSourceSchema,
  foodStateSchema,
} from '../foods/food';
import { amountMapSchema, nutrientsSchema, requireFinite, scaleAmino, scaleMicros } from '../foods/nutrients';
import { nutrientsForGrams, type Quantity, quantitySchema } from './quantity';

const { closedRecord, text } = checks;

const id = text(1, 200);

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

function copyQuantity(quantity: Quantity): Quantity {
  const { estimateRangeG } = quantity;
  return estimateRangeG ? { ...quantity, estimateRangeG: [...estimateRangeG] } : { ...quantity };
}
