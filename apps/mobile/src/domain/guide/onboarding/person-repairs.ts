import type { AppState } from '../../../state/app-state';

/** The year of birth once belonged to nutrition alone. A user who removed it from training keeps it out. */
export function backfillBirthYear(state: AppState): AppState {
  const birthYear = state.nutritionBody?.birthYear;
  if (state.profile.birthYear || !birthYear || state.trainingAgeCleared) return state;
  return { ...state, profile: { ...state.profile, birthYear } };
}

/** So did sex and height. */
export function withOnboardingDefaults(state: AppState): AppState {
  const { bodyFacts, nutritionBody } = state;
  if (bodyFacts || !nutritionBody) return state;
  const { sex, heightCm } = nutritionBody;
  if (!sex && !heightCm) return state;
  return { ...state, bodyFacts: { ...(sex && { sex }), ...(heightCm && { heightCm }) } };
}
