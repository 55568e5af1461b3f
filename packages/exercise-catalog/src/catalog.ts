import { CATALOG_TABLE } from './catalog.generated';
import { readCatalog } from './catalog-table';
import { EQUIPMENT } from './equipment';
import type { ExerciseRecord } from './exercise';
import { MUSCLES } from './muscles';

/** Every exercise: the project's own first, then those of the open datasets. */
export const EXERCISES: readonly ExerciseRecord[] = readCatalog(CATALOG_TABLE);

/** The exercises that have Arabic texts of their own and that plans may choose. */
export const RECOMMENDED_CORE: readonly ExerciseRecord[] = EXERCISES.filter(
  ({ contentStatus }) => contentStatus.recommendedCore,
);

/** Filled from the end, so that of two exercises with one id the first counts. */
const BY_ID: ReadonlyMap<string, ExerciseRecord> = new Map(
  EXERCISES.map((exercise) => [exercise.id, exercise] as const).reverse(),
);

export const exerciseById = (exerciseId: string): ExerciseRecord | undefined => BY_ID.get(exerciseId);

/** What is wrong with a catalog, each fault named with its exercise; empty when nothing is. */
export function validateCatalog(catalog: readonly ExerciseRecord[] = EXERCISES): string[] {
  const equipment = new Set(EQUIPMENT.map(({ id }) => id));
  const muscles = new Set<string>(MUSCLES.map(({ id }) => id));
  const seen = new Set<string>();
  const issues: string[] = [];
  for (const { id, instructions, equipmentAlternatives, muscles: credited } of catalog) {
    if (seen.has(id)) issues.push(`duplicate:${id}`);
    seen.add(id);
    if (instructions.ar.length === 0 || instructions.en.length === 0) issues.push(`instructions:${id}`);
    for (const item of equipmentAlternatives.flat()) {
      if (!equipment.has(item)) issues.push(`equipment:${id}:${item}`);
    }
    for (const { muscleId, setCredit } of credited) {
      if (!muscles.has(muscleId) || !(setCredit >= 0 && setCredit <= 1)) issues.push(`muscle:${id}`);
    }
  }
  return issues;
}
