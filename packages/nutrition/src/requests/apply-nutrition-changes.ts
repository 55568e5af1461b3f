/*
 * Folds a list of changes into the user's preferences and formula and notes what has to be planned
 * anew. Each change works on the result of the one before, so their order counts. Only the final
 * result is parsed against the contract schemas, and a failure there throws, so the caller gets
 * either all the changes or none. The inputs aren't modified.
 */
import {
  type NutritionChange,
  type NutritionFormula,
  type NutritionPreferences,
  nutritionFormulaSchema,
  nutritionPreferencesSchema,
} from '@velmo/contracts';
import { homeCuisines } from '../foods/regions';
import { type ChangeOf, namedDislikes, withPreferences } from './avoided-preferences';

export type AppliedNutritionChanges = {
  readonly prefs: NutritionPreferences;
  readonly formula: NutritionFormula;
  /** What to plan anew. */
  readonly regenerate: ChangeOf<'regenerate'> | null;
};

/**
 * `withDislikes` cuts the lists at these lengths before they are parsed.
 */
const MAX_FOOD_IDS = 300;
const MAX_KEYWORDS = 60;

/** Applies changes from the user's words, the coach or a dietitian. Throws when they leave the limits. */
export function applyNutritionChanges(
  prefs: NutritionPreferences,
  formula: NutritionFormula | null | undefined,
  changes: readonly NutritionChange[],
  now: string,
): AppliedNutritionChanges {
  const before: AppliedNutritionChanges = { prefs, formula: formula ?? {}, regenerate: null };
  // Order decides: a dislike of okra followed by `eatAgain` for okra leaves it allowed, the
  // reverse leaves it disliked.
  const after = changes.reduce(withChange, before);
  const { cuisines, country } = after.prefs;
  // The fixed values stand after the spread so that they override whatever a change has set. The
  // time is renewed even if `changes` is empty.
  return {
    prefs: nutritionPreferencesSchema.parse({
      ...after.prefs,
      // No change lets these in.
      excludePork: true,
      excludeAlcohol: true,
      cuisines: cuisines.length > 0 ? cuisines : [...homeCuisines(country)],
      updatedAtUtc: now,
    }),
    formula: nutritionFormulaSchema.parse(after.formula),
    regenerate: after.regenerate,
  };
}

function withChange(applied: AppliedNutritionChanges, change: NutritionChange): AppliedNutritionChanges {
  const { prefs, formula } = applied;
  switch (change.field) {
    case 'preferences':
      return { ...applied, prefs: withPreferences(prefs, change.value) };
    case 'formula':
      // Merges field by field: `variety` stays when only `proteinGPerKg` is given.
      return { ...applied, formula: { ...formula, ...change.value } };
    case 'dislike':
      return { ...applied, prefs: withDislikes(prefs, change) };
    case 'eatAgain':
      return { ...applied, prefs: withoutDislikes(prefs, change) };
    case 'regenerate':
      // Replaces an earlier request, so only the last one is reported.
      return { ...applied, regenerate: change };
  }
}

/** A full list keeps what it has. */
function withDislikes(prefs: NutritionPreferences, change: ChangeOf<'dislike'>): NutritionPreferences {
  const { foodIds, keywords } = namedDislikes(change);
  // The older entries go first and the cut is made at the end, so new ones are dropped when there
  // is no room.
  return {
    ...prefs,
    dislikedFoodIds: [...new Set([...prefs.dislikedFoodIds, ...foodIds])].slice(0, MAX_FOOD_IDS),
    dislikedKeywords: [...new Set([...prefs.dislikedKeywords, ...keywords])].slice(0, MAX_KEYWORDS),
  };
}

/**
 * Removes exact matches only, and ignores what wasn't disliked. Allergies aren't touched.
 */
const withoutDislikes = (
  prefs: NutritionPreferences,
  { foodIds, keywords }: ChangeOf<'eatAgain'>,
): NutritionPreferences => ({
  ...prefs,
  dislikedFoodIds: prefs.dislikedFoodIds.filter((id) => !foodIds.includes(id)),
  dislikedKeywords: prefs.dislikedKeywords.filter((word) => !keywords.includes(word)),
});
