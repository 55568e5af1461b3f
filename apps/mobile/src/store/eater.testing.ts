import { withSetup } from '../domain/nutrition/setup/save-setup';
import {
  prefsOfSetup,
  readSetup,
  type SetupForm,
  startingSetupForm,
} from '../domain/nutrition/setup/setup-form';
import type { AppState } from '../state/app-state';
import { uuid } from '../state/uuid';

/** The food set-up as somebody fills it in who agrees to the weekly reviews. */
export function withFoodSetUp(state: AppState, answers: Partial<SetupForm>, now: string): AppState {
  const form = { ...startingSetupForm(state, now), trend: true, ...answers };
  const read = readSetup(form, state, now);
  const prefs = prefsOfSetup(form, read.perDay ?? undefined, now);
  if (!read.body || !prefs) throw new Error('The form is incomplete');
  return withSetup(state, form, { ...read, body: read.body }, prefs, { now, newId: uuid });
}

/** What the form asks of a body. */
export const bodyAnswers = (kg: number, cm: number): Pick<SetupForm, 'body'> => ({
  body: { weight: String(kg), cm: String(cm), feet: '', inches: '' },
});
