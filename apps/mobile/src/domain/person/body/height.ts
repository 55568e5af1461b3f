import type { AppState } from '../../../state/app-state';

/** One height for all that counts with it. */
export function withHeight(state: AppState, heightCm: number): AppState {
  const { nutritionBody } = state;
  return {
    ...state,
    bodyFacts: { ...state.bodyFacts, heightCm },
    ...(nutritionBody && { nutritionBody: { ...nutritionBody, heightCm } }),
  };
}
