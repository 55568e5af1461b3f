import type { LocalizedText, TrainingFormula } from '@velmo/contracts';
import type { RecalibrationProposal } from '@velmo/training-engine';
import type { EndlessChange } from '../actions/endless-changes';

/** A change that the training engine can make by itself, once the user says yes. */
export type CoachEngineAction =
  | {
      readonly kind: 'deloadStart' /** In how many days, where it isn't for now. */;
      readonly inDays?: number;
    }
  | { readonly kind: 'deloadEnd' }
  | BlockPlanAction
  | { readonly kind: 'end'; readonly change: EndlessChange }
  | { readonly kind: 'recalibrate'; readonly proposal: RecalibrationProposal };

export type BlockPlanAction = {
  readonly kind: 'blockPlan';
  /** What the block changes in the user's formula. */
  readonly formula: TrainingFormula;
  /** Null when the plan is running already. */
  readonly startAtUtc: string | null;
  /** The name of the block. */
  readonly block: LocalizedText;
  /** A deload block is a lighter week, which ends by itself, and leaves the formula alone. */
  readonly isLighterWeek: boolean;
};

export type CoachEngineDraft<Action extends CoachEngineAction = CoachEngineAction> = {
  readonly action: Action;
  /** What will change, a line each. */
  readonly lines: readonly LocalizedText[];
  readonly explanation: LocalizedText;
};

export const LIGHTER_WEEK_LINES: readonly [LocalizedText, LocalizedText] = [
  {
    ar: '٧ أيام: نص المجموعات، وبتوقّف كل مجموعة وانت لسه قادر على حوالي ٤ عدّات',
    en: '7 days: half the sets, and you stop each one while you could still do about 4 more reps',
  },
  {
    ar: 'لو بتشيل أوزان، بتبقى أخف بحوالي ١٠٪؛ وبعدها خطتك العادية بترجع لوحدها',
    en: 'If you lift weights, they get about 10% lighter; then your usual plan comes back by itself',
  },
];
