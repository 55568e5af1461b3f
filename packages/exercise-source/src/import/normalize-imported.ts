import type { MuscleId } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { directMuscles } from '@velmo/exercise-catalog/making';
import { importedArabicName } from '../naming/imported-arabic-name';
import { importedPattern } from './imported-pattern';
import { normalizeCategory } from './normalize-category';

/** Settles what an imported exercise is, how it moves and what it is called in Arabic. */
export function normalizeImported(row: ExerciseDraft): ExerciseDraft {
  if (row.reviewStatus !== 'sourceImported') return row;

  // The source's muscles decide throughout, also where the category brings others.
  const targets = directMuscles(row);
  const filed = normalizeCategory(withFirstPattern(row, targets));
  const pattern =
    filed.pattern === 'source_unspecified' ? importedPattern(filed.name.en, targets) : filed.pattern;
  const ar = ARABIC_LETTER.test(filed.name.ar)
    ? filed.name.ar
    : importedArabicName(filed.name.en, pattern, filed.equipmentAlternatives[0] ?? [], targets);

  return {
    ...filed,
    pattern,
    progressionFamily: filed.progressionFamily === filed.pattern ? pattern : filed.progressionFamily,
    name: { ar, en: filed.name.en },
    aliases: filed.aliases.includes(ar) ? filed.aliases : [...filed.aliases, ar],
  };
}

const ARABIC_LETTER = /[\u0600-\u06ff]/;

/** Only of cardio does the import know the movement better than the name. */
function withFirstPattern(row: ExerciseDraft, targets: readonly MuscleId[]): ExerciseDraft {
  return row.modality === 'cardio' ? row : { ...row, pattern: importedPattern(row.name.en, targets) };
}
