import type { Allergen } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { withSafeMeals } from './planning/unsafe-meals';

type Eater = Pick<AppState, 'allergies'> & {
  readonly nutritionPrefs?: AppState['nutritionPrefs'] | undefined;
};

/** Whatever the user is allergic to, wherever it was entered. */
export const allergiesOf = ({ allergies, nutritionPrefs }: Eater): readonly Allergen[] => [
  ...new Set([...allergies, ...(nutritionPrefs?.allergies ?? [])]),
];

/** Adds an allergy, or takes it away everywhere. Planned meals that have it are planned anew. */
export function withAllergyToggled(
  state: AppState,
  allergen: Allergen,
  now: string,
  newId: () => string,
): AppState {
  const { nutritionPrefs } = state;
  const before = allergiesOf(state);
  const allergies = before.includes(allergen)
    ? before.filter((one) => one !== allergen)
    : [...before, allergen];
  const changed = {
    ...state,
    allergies,
    ...(nutritionPrefs && { nutritionPrefs: { ...nutritionPrefs, allergies, updatedAtUtc: now } }),
  };
  return withSafeMeals(changed, now, newId);
}
