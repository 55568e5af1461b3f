import type { GoalDraft } from '../../../domain/progress/new-goal';

export type GoalFormProps = {
  readonly draft: GoalDraft;
  readonly onChange: (changes: Partial<GoalDraft>) => void;
};
