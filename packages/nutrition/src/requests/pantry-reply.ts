import { checks, type FoodPlanTextIntent, foodPlanTextIntentSchema } from '@velmo/contracts';
import * as z from 'zod/mini';
import type { FoodPlanTextResolution } from './resolve-food-plan';

const { listOf, numberIn, text } = checks;
const name = () => text(1, 200);

/** What the server understood of a text about the food at home. It may know more foods than the app does. */
export const pantryReplySchema = z.object({
  /** "ai" where a model read the text. */
  source: name(),
  textIntent: foodPlanTextIntentSchema,
  resolution: z.object({
    resolved: listOf(z.object({ foodId: name(), grams: z.nullable(numberIn(0, 20_000)) }), 0, 20),
    unresolved: listOf(name(), 0, 20),
    ambiguous: listOf(z.object({ name: name(), candidateFoodIds: listOf(name(), 0, 20) }), 0, 20),
    excludedFoodIds: listOf(name(), 0, 500),
  }),
});

/** A request that was understood, on the phone or by the server. */
export type PantryReading = {
  readonly textIntent: FoodPlanTextIntent;
  readonly resolution: Pick<FoodPlanTextResolution, 'unresolved' | 'ambiguous' | 'excludedFoodIds'> & {
    readonly resolved: readonly Pick<FoodPlanTextResolution['resolved'][number], 'foodId' | 'grams'>[];
  };
};
