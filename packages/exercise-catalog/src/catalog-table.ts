import type { ExerciseRecord } from './exercise';

/**
 * The catalog as the build writes it: one column a field, each with its different values and, for every exercise
 * in turn, which of them is its own; -1 is none. Exercises share many values, so this is small and quick to read.
 */
export type CatalogTable = {
  readonly length: number;
  readonly columns: readonly CatalogColumn[];
};

type CatalogColumn = {
  readonly field: string;
  readonly values: readonly unknown[];
  /** Absent where every exercise has a value of its own. */
  readonly at?: readonly number[];
};

/** The exercises of a table in their order. */
export function readCatalog(json: string): readonly ExerciseRecord[] {
  const { length, columns }: CatalogTable = JSON.parse(json);
  const exercises: Record<string, unknown>[] = Array.from({ length }, () => ({}));
  for (const { field, values, at } of columns) {
    exercises.forEach((exercise, place) => {
      const value = at ? (at[place] ?? -1) : place;
      if (value >= 0) exercise[field] = values[value];
    });
  }
  // The build writes what it has just made from records of this type.
  return exercises as unknown as ExerciseRecord[];
}
