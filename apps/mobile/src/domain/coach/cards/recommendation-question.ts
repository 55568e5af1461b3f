import type { RecalibrationProposal } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { LiftingLog } from '../../progress/strength/lift-assessments';

/** What the coach looks at to recommend something. */
export type RecommendationQuestion = LiftingLog &
  Pick<AppState, 'meals' | 'nutritionEnabled' | 'equipment' | 'bodyweights'> & {
    readonly nutritionFormula?: AppState['nutritionFormula'] | undefined;
    readonly now: string;
    readonly timezone: string;
    readonly targets: Pick<AppState['targets'], 'proteinG' | 'energyKcal'>;
    /** The days whose food log the user has confirmed as complete. */
    readonly completeNutritionDays?: readonly string[] | undefined;
    readonly recalibration?: readonly RecalibrationProposal[] | undefined;
  };
