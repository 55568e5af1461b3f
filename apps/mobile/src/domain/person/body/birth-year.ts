import type { AppState } from '../../../state/app-state';

/** The years of birth that nutrition can count with. */
const NUTRITION_YEARS = { first: 1920, last: 2015 };

/** Without a year the user's age is forgotten for training, and isn't taken from nutrition again. */
export function withBirthYear(state: AppState, birthYear?: number): AppState {
  const { trainingAgeCleared: _before, ...rest } = state;
  if (birthYear === undefined) {
    const { birthYear: _removed, ...profile } = state.profile;
    return { ...rest, profile, trainingAgeCleared: true };
  }
  const { nutritionBody } = state;
  const countsForFood = birthYear >= NUTRITION_YEARS.first && birthYear <= NUTRITION_YEARS.last;
  return {
    ...rest,
    profile: { ...state.profile, birthYear },
    ...(nutritionBody && countsForFood && { nutritionBody: { ...nutritionBody, birthYear } }),
  };
}
