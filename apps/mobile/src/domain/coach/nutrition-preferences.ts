import type { NutritionChange, NutritionPreferences } from '@velmo/contracts';

type PreferencesChange = Extract<NutritionChange, { readonly field: 'preferences' }>['value'];

/**
 * The preferences after a change from the coach. Its allergies and intolerances join the user's own: a reply that
 * leaves one out must not put it back on the plate.
 */
export function withPreferences(
  prefs: NutritionPreferences,
  change: PreferencesChange,
): NutritionPreferences {
  const { allergies = [], intolerances = [], budget, ...others } = change;
  return {
    ...prefs,
    ...others,
    allergies: [...new Set([...prefs.allergies, ...allergies])],
    intolerances: [...new Set([...prefs.intolerances, ...intolerances])],
    budget: { ...prefs.budget, ...budget },
  } as NutritionPreferences;
}

/** The change with only the allergies and intolerances that are new, as its lines are to name them. */
export function withoutKnownAvoidance(
  change: NutritionChange,
  prefs: Pick<NutritionPreferences, 'allergies' | 'intolerances'> | undefined,
): NutritionChange {
  if (change.field !== 'preferences') return change;
  const { allergies = [], intolerances = [], ...others } = change.value;
  const newAllergies = allergies.filter((allergy) => !prefs?.allergies.includes(allergy));
  const newIntolerances = intolerances.filter((each) => !prefs?.intolerances.includes(each));
  return {
    field: 'preferences',
    value: {
      ...others,
      ...(newAllergies.length > 0 && { allergies: newAllergies }),
      ...(newIntolerances.length > 0 && { intolerances: newIntolerances }),
    },
  };
}
