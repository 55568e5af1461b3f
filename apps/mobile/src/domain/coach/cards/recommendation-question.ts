import type { TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { RecalibrationProposal } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/** What the coach looks at to recommend something. */
export type RecommendationQuestion = Pick<
  AppState,
  'sets' | 'sessions' | 'meals' | 'nutritionEnabled' | 'equipment'
> & {
  readonly now: string;
  readonly timezone: string;
  readonly targets: Pick<AppState['targets'], 'proteinG' | 'energyKcal'>;
  /** The days whose food log the user has confirmed as complete. */
  readonly completeNutritionDays?: readonly string[] | undefined;
  /** With it the whole training history speaks too. */
  readonly profile?: TrainingProfile | undefined;
  readonly recalibration?: readonly RecalibrationProposal[] | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
};
