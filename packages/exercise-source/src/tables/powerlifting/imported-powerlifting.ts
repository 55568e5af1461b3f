/*
 * Turns the imported rows into patches keyed by exercise id, once at module load, and lays the
 * matching patch over a draft on request. The draft passed in is not changed.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import type { ImportedPatch } from '../authored';
import { IMPORTED_ROWS } from './imported-rows';
import { POWERLIFTING_WORDS, STRONGMAN_WORDS } from './powerlifting-exercises';
import type { ImportedPowerliftingRow } from './powerlifting-row';
import { techniqueTexts } from './technique-texts';

export const POWERLIFTING_IMPORTED_PATCHES: Readonly<Record<string, ImportedPatch>> = Object.freeze(
  Object.fromEntries(Object.entries(IMPORTED_ROWS).map(([id, row]) => [id, patchFrom(row)])),
);

/** Gives imported lifts their names, kit and technique. */
export function promotePowerliftingImported(exercise: ExerciseDraft): ExerciseDraft {
  // A draft with no patch under its id goes back as the same object.
  const patch = POWERLIFTING_IMPORTED_PATCHES[exercise.id];
  if (!patch) return exercise;
  // Order matters: the patch overrides the draft, and provenance comes last so that its other
  // fields survive beside the review flag.
  return {
    ...exercise,
    ...patch,
    provenance: { ...exercise.provenance, technicalReviewRequired: true },
  };
}

/**
 * Row fields are spread last and so win over the names, kit and technique texts built before them.
 */
function patchFrom(row: ImportedPowerliftingRow): ImportedPatch {
  const { name, sourceName, eq, fields, strongman, safety = true, carry = false } = row;
  return {
    name,
    aliases: [
      name.ar,
      name.en,
      ...(sourceName ? [sourceName] : []),
      ...(strongman ? STRONGMAN_WORDS : POWERLIFTING_WORDS),
    ],
    equipmentAlternatives: eq,
    ...techniqueTexts(row, { safety, carry }),
    ...fields,
  };
}
