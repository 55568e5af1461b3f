/*
 * Adds a contentStatus to a copy of the row, worked out from its instructions, review status,
 * provenance and autoPlan; setup, steps and cues have no say.
 */
import type { ContentStatus, ExerciseDraft, LocalizedLists } from '@velmo/exercise-catalog/making';

/** Judges the texts of an exercise, and with them whether it belongs to the recommended core. */
export function withContentStatus(row: ExerciseDraft): ExerciseDraft & { contentStatus: ContentStatus } {
  const authored = hasArabicOfItsOwn(row.instructions);
  const reviewed = row.reviewStatus === 'coachReviewed' && !row.provenance.technicalReviewRequired;
  // An absent autoPlan counts as plannable; on that ground only an explicit false keeps a row out
  // of the core.
  return {
    ...row,
    contentStatus: {
      version: 'arabic-core-v1',
      arabic: authored ? 'authored' : 'englishSource',
      nativeArabicReview: 'pending',
      techniqueReview: reviewed ? 'coachReviewed' : 'pending',
      recommendedCore: authored && row.reviewStatus !== 'sourceImported' && row.autoPlan !== false,
    },
  };
}

function hasArabicOfItsOwn({ ar, en }: LocalizedLists): boolean {
  // Two empty lists count as copied too, since every holds for an empty list.
  const copied = ar.length === en.length && ar.every((line, index) => line === en[index]);
  return !copied && ar.some((line) => /[\u0600-\u06ff]/.test(line));
}
