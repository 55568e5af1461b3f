import type { LocalizedText, MuscleId } from '@velmo/contracts';
import type { ExerciseDraft, MuscleContribution, Provenance } from '@velmo/exercise-catalog/making';

/** The muscles of a row by what they do in the movement. */
export type RowMuscles = {
  readonly direct?: readonly MuscleId[];
  readonly indirect?: readonly MuscleId[];
  readonly stabilizer?: readonly MuscleId[];
};

/** First credits by role; the contribution model replaces them when the catalog is put together. */
export function draftMuscles(
  muscles: RowMuscles,
  rationale: string,
  indirectSetCredit = 0.5,
): MuscleContribution[] {
  return [
    ...contributions(muscles.direct, 'direct', 1, 1, rationale),
    ...contributions(muscles.indirect, 'indirect', indirectSetCredit, 0.5, rationale),
    ...contributions(muscles.stabilizer, 'stabilizer', 0, 0.15, rationale),
  ];
}

/** Muscles that a drill prepares or lengthens, without training credit. */
export const uncreditedMuscles = (muscles: readonly MuscleId[], rationale: string): MuscleContribution[] =>
  contributions(muscles, 'direct', 0, 0, rationale);

/** What people may type to find an exercise: its names, the words of its id, then its further names. */
export const searchNames = (name: LocalizedText, id: string, more: readonly string[] = []): string[] => [
  name.ar,
  name.en,
  id.replaceAll('_', ' '),
  ...more,
];

/** On an assisted machine the number is help, not resistance. */
export const MORE_HELP: LocalizedText = {
  ar: 'لو صعب تتحكم في الحركة، زوّد المساعدة.',
  en: "If you can't control the movement, let the machine help you more.",
};

/** Where the project's own exercises come from. */
export const authoredProvenance = (author: string): Provenance => ({
  author,
  license: 'original-project',
  evidenceCategory: 'H',
  technicalReviewRequired: true,
});

/** Authored fields that replace those of an imported exercise. */
export type ImportedPatch = Partial<Omit<ExerciseDraft, 'id' | 'media' | 'provenance'>>;

function contributions(
  muscles: readonly MuscleId[] = [],
  role: MuscleContribution['role'],
  setCredit: number,
  fatigueCredit: number,
  rationale: string,
): MuscleContribution[] {
  return muscles.map((muscleId) => ({
    muscleId,
    role,
    setCredit,
    fatigueCredit,
    confidence: 'low',
    reviewerId: null,
    rationale,
  }));
}
