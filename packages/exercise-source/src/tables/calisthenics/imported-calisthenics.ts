/*
 * Replaces the descriptions of known imported records with the project's own. Rows are converted
 * to patches once, at load, and joined with patches that hold only aliases; promotion then looks
 * up a record by its id and lays the patch over it. The record keeps its id, media and origin, and
 * its old names stay searchable.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { distinct } from '../../distinct';
import type { ImportedPatch } from '../authored';
import { exerciseFromRow } from './calisthenics-exercises';
import type { CalisthenicsRow } from './calisthenics-row';
import { IMPORTED_ROWS } from './imported-rows';

/**
 * Has to stand above the patches: they are built at load and read it through patchFrom, so moving
 * it below them would throw.
 */
const CALISTHENICS_DEFAULT_BREATHING: LocalizedText = {
  ar: 'خد نفس قبل العدّة، وطلّعه في الجزء الصعب. ما تكتمش نفسك.',
  en: "Breathe in before the rep and out through the hard part. Don't hold your breath.",
};

/** More imported records of movements that are described above. */
const CALISTHENICS_ALIAS_PATCHES: Readonly<Record<string, ImportedPatch>> = {
  wger_2529: { aliases: ['Clapping push-up', 'ضغط بتصقيفة'] },
  dataset_1306: { aliases: ['Clapping push-up', 'ضغط بتصقيفة'] },
  dataset_3217: { aliases: ['Hindu push-up', 'ضغط هندي'] },
};

/**
 * Alias patches come last, so an id found in both would lose its full description. The freeze
 * covers the outer record only, not the patches inside.
 */
export const CALISTHENICS_IMPORTED_PATCHES: Readonly<Record<string, ImportedPatch>> = Object.freeze({
  ...Object.fromEntries(IMPORTED_ROWS.map((row) => [row.id, patchFrom(row)])),
  ...CALISTHENICS_ALIAS_PATCHES,
});

/** Turns the imported records of known movements into the project's own descriptions of them. */
export function promoteCalisthenicsImported(exercise: ExerciseDraft): ExerciseDraft {
  const patch = CALISTHENICS_IMPORTED_PATCHES[exercise.id];
  if (!patch) return exercise;
  const { name, aliases, provenance } = exercise;
  // Aliases are rebuilt after the spreads because the patch's own list would otherwise replace the
  // old one. Its names come first, then the replaced English and Arabic names, then the earlier
  // aliases. A patch with a name describes the exercise anew and so asks for technical review; one
  // with aliases alone leaves the provenance untouched.
  return {
    ...exercise,
    ...patch,
    aliases: distinct([...(patch.aliases ?? []), name.en, name.ar, ...aliases]),
    provenance: patch.name ? { ...provenance, technicalReviewRequired: true } : provenance,
  };
}

function patchFrom(row: CalisthenicsRow): ImportedPatch {
  // These three must not reach the patch: spread over a record, the draft's null media would erase
  // the imported media, and its provenance would hide where the record came from.
  const { id: _id, media: _media, provenance: _provenance, ...patch } = exerciseFromRow(row);
  // Holds already bring their breathing text. Without a default for the others, the key would be
  // absent and the imported text would show through beside the new steps.
  return { ...patch, breathing: patch.breathing ?? CALISTHENICS_DEFAULT_BREATHING };
}
