import type { TrainingFormula, TrainingProfile } from '@velmo/contracts';
import type { ResolvedTrainingFormula } from '@velmo/training-engine';
import type { FormulaPatch } from '../../../domain/training/program/formula-choices';

/** What each group of the formula's choices reads, and how it changes it. */
export type FormulaChoiceProps = {
  readonly profile: TrainingProfile;
  /** The user's own values. */
  readonly saved: TrainingFormula;
  /** With the defaults for the rest. */
  readonly resolved: ResolvedTrainingFormula;
  readonly now: string;
  readonly change: (patch: FormulaPatch) => void;
};
