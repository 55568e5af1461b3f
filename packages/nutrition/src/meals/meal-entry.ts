import { checks, isTimeZone, mealSlotSchema, uuidSchema } from '@velmo/contracts';
import * as z from 'zod/mini';
import type { FoodRecord } from '../foods/food';
import { createMealComponent, energyOf, type MealComponent, mealComponentSchema } from './meal-component';
import { resolveQuantity } from './quantity';

const { closedRecord, dateTime, listOf, localDay, text } = checks;

const id = text(1, 200);

/** One logged meal. An edit keeps the id and raises the revision. */
export const mealEntrySchema = closedRecord({
  id: uuidSchema,
  /** The local user. */
  ownerId: id,
  occurredAt: dateTime(),
  /** The day that the meal counts for, in the user's time zone. */
  localDay: localDay(),
  localTimeZone: id,
  components: listOf(mealComponentSchema, 1, 100),
  /** "source:version" of the foods, each once. */
  sourceSnapshotIds: listOf(id, 0, 100),
  revision: z.int().check(z.gte(1)),
  /** The change that made this revision. */
  clientMutationId: id,
  userConfirmed: z.boolean(),
  /** The photo or label analysis that the meal comes from. */
  scanId: z.optional(id),
  slot: z.optional(mealSlotSchema),
  /** The meal of the meal plan that this entry ticks off, and which of its items. */
  planRef: z.optional(closedRecord({ planId: id, day: localDay(), mealId: id, itemIds: listOf(id, 0, 100) })),
});
export type MealEntry = z.infer<typeof mealEntrySchema>;

export type NewMeal = {
  readonly id: string;
  readonly ownerId: string;
  readonly clientMutationId: string;
  readonly occurredAt: string;
  readonly localDay: string;
  readonly localTimeZone: string;
  readonly items: readonly { readonly food: FoodRecord; readonly grams: number }[];
  /** True when absent. */
  readonly userConfirmed?: boolean;
  readonly scanId?: string;
};

/** A meal's first revision. */
export function createMealEntry(meal: NewMeal): MealEntry {
  requireIdentityAndDate(meal);
  const components = meal.items.map(({ food, grams }) =>
    createMealComponent(food, resolveQuantity(food, { value: grams })),
  );
  return {
    id: meal.id,
    ownerId: meal.ownerId,
    occurredAt: meal.occurredAt,
    localDay: meal.localDay,
    localTimeZone: meal.localTimeZone,
    components,
    sourceSnapshotIds: sourceSnapshotIds(components),
    revision: 1,
    clientMutationId: meal.clientMutationId,
    userConfirmed: meal.userConfirmed ?? true,
    ...(meal.scanId !== undefined && { scanId: meal.scanId }),
  };
}

const isLocalDay = (day: string) => /^\d{4}-\d{2}-\d{2}$/.test(day);

function requireIdentityAndDate(meal: NewMeal): void {
  if (!meal.id || !meal.ownerId || !meal.clientMutationId || meal.items.length === 0) {
    throw new Error('Meal identity and at least one item are required');
  }
  if (Number.isNaN(Date.parse(meal.occurredAt)) || !isLocalDay(meal.localDay)) {
    throw new Error('Meal date is invalid');
  }
  if (!isTimeZone(meal.localTimeZone)) {
    throw new RangeError(`Invalid time zone specified: ${meal.localTimeZone}`);
  }
}

/** The known calories of a meal, as a whole number. */
export const mealKcal = ({ components }: Pick<MealEntry, 'components'>): number => energyOf(components);

/** The same of several: the sum of what each is shown with. */
export const mealsKcal = (meals: readonly Pick<MealEntry, 'components'>[]): number =>
  meals.reduce((sum, meal) => sum + mealKcal(meal), 0);

/** What the components' values come from, each once, in the order in which it first appears. */
export function sourceSnapshotIds(components: readonly MealComponent[]): string[] {
  return [
    ...new Set(components.map(({ sourceSnapshot, foodVersion }) => `${sourceSnapshot.id}:${foodVersion}`)),
  ];
}
