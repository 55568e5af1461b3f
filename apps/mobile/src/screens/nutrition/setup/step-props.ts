/*
 * Passes a setup step the shared form, plus callbacks that take just the changed fields of the
 * form or of the nutrition preferences.
 */
import type { NutritionPreferences } from '@velmo/contracts';
import type { ReadSetup, SetupForm } from '../../../domain/nutrition/setup/setup-form';

/** What each step is given. */
export type SetupStepProps = {
  readonly form: SetupForm;
  readonly read: ReadSetup;
  readonly onChange: (changed: Partial<SetupForm>) => void;
  readonly onPrefs: (changed: Partial<NutritionPreferences>) => void;
};
