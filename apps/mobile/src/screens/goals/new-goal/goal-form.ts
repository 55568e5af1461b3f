/*
 * Types the contract between a goal form and its owner: the draft comes in read-only, and edits go
 * out as partial changes for the owner to merge.
 */
import type { GoalDraft } from '../../../domain/progress/goals/new-goal';

export type GoalFormProps = {
  readonly draft: GoalDraft;
  /**
   * Receives just the fields that changed, so a caller must not treat the argument as a whole
   * draft.
   */
  readonly onChange: (changes: Partial<GoalDraft>) => void;
};
