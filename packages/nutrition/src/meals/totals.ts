import { groupBy } from '@velmo/contracts';
import { type Nutrients, nutrientKeys, validateNutrients } from '../foods/nutrients';
import type { MealEntry } from './meal-entry';

type Key = (typeof nutrientKeys)[number];

export type NutrientTotals = {
  /** A total is null as soon as one part doesn't know its value. */
  readonly nutrients: Nutrients;
  /** The sum of the known values: at least so much. */
  readonly knownTotals: Nutrients;
  readonly coverage: Readonly<
    Record<Key, { readonly known: number; readonly total: number; readonly complete: boolean }>
  >;
};

export function aggregateNutrients(parts: readonly Nutrients[]): NutrientTotals {
  for (const part of parts) validateNutrients(part);
  const knownOf = (key: Key) => parts.flatMap(({ [key]: value }) => (value === null ? [] : [value]));
  const sumOf = (key: Key) => knownOf(key).reduce((sum, value) => sum + value, 0);
  const isComplete = (key: Key) => parts.every((part) => part[key] !== null);
  return {
    nutrients: byKey((key) => (isComplete(key) ? sumOf(key) : null)),
    knownTotals: byKey(sumOf),
    coverage: byKey((key) => ({
      known: knownOf(key).length,
      total: parts.length,
      complete: isComplete(key),
    })),
  };
}

/** What the meals hold together; of a change that is listed in several revisions only the newest counts. */
export function summarizeMeals(meals: readonly MealEntry[]): NutrientTotals {
  const changes = groupBy(meals, ({ ownerId, clientMutationId }) => `${ownerId}:${clientMutationId}`);
  const newest = [...changes.values()].map((revisions) =>
    revisions.reduce((best, meal) => (meal.revision > best.revision ? meal : best)),
  );
  return aggregateNutrients(
    newest.flatMap(({ components }) => components.map(({ nutrientSnapshot }) => nutrientSnapshot)),
  );
}

const byKey = <Value>(make: (key: Key) => Value) =>
  Object.fromEntries(nutrientKeys.map((key) => [key, make(key)])) as Record<Key, Value>;
