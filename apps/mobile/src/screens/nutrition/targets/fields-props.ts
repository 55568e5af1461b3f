import type { TargetsForm } from '../../../domain/nutrition/targets/targets-form';

/** What each part of the form gets. */
export type TargetsFieldsProps = {
  readonly form: TargetsForm;
  readonly onChange: (changed: Partial<TargetsForm>) => void;
};
