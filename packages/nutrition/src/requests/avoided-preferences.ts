import type { NutritionChange, NutritionPreferences } from '@velmo/contracts';

export type ChangeOf<Field extends NutritionChange['field']> = Extract<
  NutritionChange,
  { readonly field: Field }
>;
type PreferencesChange = ChangeOf<'preferences'>['value'];

/** What the user doesn't eat. Allergies that have no name here stand among the disliked foods. */
const AVOIDED = ['allergies', 'intolerances', 'dislikedKeywords', 'dislikedFoodIds'] as const;

/**
 * The preferences after a change. What it names to avoid joins the user's own: a coach who leaves something out must
 * not put it back on the plate.
 */
export function withPreferences(
  prefs: NutritionPreferences,
  change: PreferencesChange,
): NutritionPreferences {
  const avoided = AVOIDED.map((field) => [field, [...new Set([...prefs[field], ...(change[field] ?? [])])]]);
  return {
    ...prefs,
    ...change,
    ...Object.fromEntries(avoided),
    budget: { ...prefs.budget, ...change.budget },
  } as NutritionPreferences;
}

/** What a change takes off the plate. Its lists may hold blanks, which name nothing. */
export function namedDislikes({ foodIds = [], keywords = [] }: ChangeOf<'dislike'>) {
  const isNamed = (text: string) => text.trim() !== '';
  return { foodIds: foodIds.filter(isNamed), keywords: keywords.filter(isNamed) };
}

/** The change with only what it does, as its lines are to name it: food is halal whatever it says. */
export function withoutKnownAvoidance(
  change: NutritionChange,
  prefs: Pick<NutritionPreferences, (typeof AVOIDED)[number]> | undefined,
): NutritionChange {
  if (change.field === 'dislike') return { field: 'dislike', ...namedDislikes(change) };
  if (change.field !== 'preferences') return change;
  const { excludePork: _settled, excludeAlcohol: _settledToo, ...value } = change.value;
  for (const field of AVOIDED) {
    const known: readonly string[] = prefs?.[field] ?? [];
    const added = (value[field] ?? []).filter((each) => !known.includes(each));
    delete value[field];
    if (added.length > 0) Object.assign(value, { [field]: added });
  }
  return { field: 'preferences', value };
}
