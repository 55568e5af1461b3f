import type { NutritionFormula, NutritionReviewChange, NutritionReviewRespond } from '@velmo/contracts';
import { type AppliedNutritionChanges, applyNutritionChanges } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { withNewWeek } from '../planning/new-week';
import { nutritionPrefs } from '../preferences';
import { withTargetsOfPreferences } from '../targets/targets-anew';

/** The settings that a reply may change, as they were. */
export type SettingsBefore = NonNullable<NutritionReviewRespond['before']>;

export function settingsBefore(state: AppState, now: string): SettingsBefore {
  const { dislikedFoodIds, dislikedKeywords } = nutritionPrefs(state, now);
  return { formula: state.nutritionFormula ?? {}, dislikedFoodIds, dislikedKeywords };
}

/** Whether a dietitian's changes stay within the safe limits. */
export function canApplyReply(
  state: AppState,
  changes: readonly NutritionReviewChange[],
  now: string,
): boolean {
  try {
    applied(state, changes, now);
    return true;
  } catch {
    return false;
  }
}

/** Applies a dietitian's changes. Throws when they leave the safe limits. */
export function withReply(
  state: AppState,
  changes: readonly NutritionReviewChange[],
  now: string,
  planId: string,
): AppState {
  const { prefs, formula, regenerate } = applied(state, changes, now);
  const told = { ...state, nutritionPrefs: prefs, nutritionFormula: formula };
  const changed = withTargetsOfPreferences(state, told, now);
  return regenerate ? withWeekAnew(changed, now, planId) : changed;
}

/** Takes back what a reply changed. What the user has set since stays: weeks may lie between. */
export function withoutReply(
  state: AppState,
  changes: readonly NutritionReviewChange[],
  before: SettingsBefore,
  now: string,
  planId: string,
): AppState {
  const prefs = nutritionPrefs(state, now);
  const named = changes.filter((change) => change.field === 'dislike');
  const without = (current: string[], was: readonly string[], added: readonly string[]) =>
    current.filter((each) => was.includes(each) || !added.includes(each));
  const told: AppState = {
    ...state,
    nutritionFormula: formulaWithout(state.nutritionFormula ?? {}, changes, before.formula),
    nutritionPrefs: {
      ...prefs,
      dislikedFoodIds: without(
        prefs.dislikedFoodIds,
        before.dislikedFoodIds,
        named.flatMap(({ foodIds = [] }) => foodIds),
      ),
      dislikedKeywords: without(
        prefs.dislikedKeywords,
        before.dislikedKeywords,
        named.flatMap(({ keywords = [] }) => keywords),
      ),
      updatedAtUtc: now,
    },
  };
  return withWeekAnew(withTargetsOfPreferences(state, told, now), now, planId);
}

const applied = (
  state: AppState,
  changes: readonly NutritionReviewChange[],
  now: string,
): AppliedNutritionChanges =>
  applyNutritionChanges(nutritionPrefs(state, now), state.nutritionFormula, changes, now);

function formulaWithout(
  formula: NutritionFormula,
  changes: readonly NutritionReviewChange[],
  before: NutritionFormula,
): NutritionFormula {
  const set: NutritionFormula = Object.assign(
    {},
    ...changes.map((change) => (change.field === 'formula' ? change.value : {})),
  );
  const isOfReply = (key: string) =>
    Object.hasOwn(set, key) && formula[key as keyof NutritionFormula] === set[key as keyof NutritionFormula];
  const keptOf = (from: NutritionFormula, isKept: (key: string) => boolean) =>
    Object.entries(from).filter(([key]) => isKept(key));
  return Object.fromEntries([...keptOf(formula, (key) => !isOfReply(key)), ...keptOf(before, isOfReply)]);
}

/** Whoever has no meal plan gets none by this. */
const withWeekAnew = (state: AppState, now: string, planId: string): AppState =>
  state.nutritionPlan ? withNewWeek(state, now, planId).state : state;
