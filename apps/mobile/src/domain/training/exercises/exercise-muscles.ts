import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord, MuscleContribution } from '@velmo/exercise-catalog';

/** From here on a muscle's share of a set is worth telling. */
const LEAST_CREDIT = 0.05;

/** Warm-ups, stretches and the like, which are no training volume. */
export const isDrill = ({ modality }: Pick<ExerciseRecord, 'modality'>): boolean =>
  modality === 'mobility' || modality === 'stretch' || modality === 'balance' || modality === 'rehab';

/** Whether nobody has checked yet what an imported exercise trains. */
export const needsReview = ({
  contentWarnings = [],
  pattern,
  reviewStatus,
}: Pick<ExerciseRecord, 'contentWarnings' | 'pattern' | 'reviewStatus'>): boolean =>
  reviewStatus === 'sourceImported' && (pattern === 'source_unspecified' || contentWarnings.length > 0);

export const musclesIn = (
  { muscles }: Pick<ExerciseRecord, 'muscles'>,
  role: MuscleContribution['role'],
): readonly MuscleId[] => muscles.filter((muscle) => muscle.role === role).map(({ muscleId }) => muscleId);

/** What a set counts for, the most credited muscle first. */
export const creditedMuscles = ({
  muscles,
}: Pick<ExerciseRecord, 'muscles'>): readonly MuscleContribution[] =>
  muscles.filter(({ setCredit }) => setCredit >= LEAST_CREDIT).sort((a, b) => b.setCredit - a.setCredit);
