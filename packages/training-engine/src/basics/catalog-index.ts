import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';

type Catalog = readonly ExerciseRecord[];
export type ExerciseIndex = ReadonlyMap<string, ExerciseRecord>;

const engineCatalogs = new WeakSet<Catalog>();
const indexes = { first: new WeakMap<Catalog, ExerciseIndex>(), last: new WeakMap<Catalog, ExerciseIndex>() };
let autoPlanned: Catalog | undefined;

/** The exercises that plans may choose by themselves, in the order of the catalog; always the same list. */
export function autoPlanCatalog(): Catalog {
  autoPlanned ??= EXERCISES.filter(
    ({ reviewStatus, autoPlan }) => reviewStatus !== 'sourceImported' && autoPlan !== false,
  );
  return autoPlanned;
}

/** Exercises by id. Where records share one, `mode` tells which of them counts. */
export function catalogIndex(catalog: Catalog, mode: 'first' | 'last'): ExerciseIndex {
  if (!isLongLived(catalog)) return indexById(catalog, mode);
  const known = indexes[mode].get(catalog);
  if (known) return known;
  const index = indexById(catalog, mode);
  indexes[mode].set(catalog, index);
  return index;
}

export const firstById = (catalog: Catalog): ExerciseIndex => catalogIndex(catalog, 'first');

/** Marks a list as one that is kept and asked often, so that its index is kept too. */
export function engineCatalog<T extends Catalog>(catalog: T): T {
  engineCatalogs.add(catalog);
  return catalog;
}

export const isEngineCatalog = (catalog: Catalog): boolean => engineCatalogs.has(catalog);

const isLongLived = (catalog: Catalog): boolean =>
  catalog === EXERCISES || catalog === autoPlanned || isEngineCatalog(catalog);

function indexById(catalog: Catalog, mode: 'first' | 'last'): ExerciseIndex {
  const index = new Map<string, ExerciseRecord>();
  for (const exercise of catalog) {
    if (mode === 'last' || !index.has(exercise.id)) index.set(exercise.id, exercise);
  }
  return index;
}
