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
  const total = parts.length;
  const found = byKey((key) => knownSum(parts, key));
  return {
    nutrients: byKey((key) => (found[key].known === total ? found[key].sum : null)),
    knownTotals: byKey((key) => found[key].sum),
    coverage: byKey((key) => ({ known: found[key].known, total, complete: found[key].known === total })),
  };
}

function knownSum(parts: readonly Nutrients[], key: Key): { readonly sum: number; readonly known: number } {
  let sum = 0;
  let known = 0;
  for (const { [key]: value } of parts) {
    if (value === null) continue;
    sum += value;
    known += 1;
  }
  return { sum, known };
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
