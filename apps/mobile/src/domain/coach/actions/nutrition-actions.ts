import {
  type LocalizedText,
  type NutritionChange,
  type NutritionGoal,
  nutritionFormulaSchema,
  type TargetsMode,
} from '@velmo/contracts';
import { applyNutritionChanges, namedDislikes, withoutKnownAvoidance } from '@velmo/nutrition';
import { arabicNumber } from '@velmo/training-engine';
import { type ActionCheck, type CoachActionState, isEmpty, type Nutrition, refused } from './action-check';
import { describeNutritionChanges } from './nutrition-lines';

/** Share of the energy by which the macros may miss it. */
const MACRO_TOLERANCE = 0.15;

export const checkNutrition: ActionCheck<'nutrition'> = (
  { changes },
  { now, state, running: { nutrition } },
) => {
  if (!nutrition) return refused('NUTRITION_UNSET');
  const issues = changes.flatMap((change) => issueOf(change, careIssue(state, nutrition)) ?? []);
  if (issues.length > 0) return refused(...issues);
  const after = settingsAfter(nutrition, changes, now);
  if (typeof after === 'string') return refused(after);

  const effective = changes.map((change) => withoutKnownAvoidance(change, nutrition.prefs));
  if (effective.every(isIdle)) return refused('NO_CHANGE');
  return { nutrition: after, lines: describeNutritionChanges(effective, nutrition.unit ?? 'kg') };
};

function issueOf(change: NutritionChange, care: string | undefined): string | undefined {
  if (change.field === 'dislike') {
    const { foodIds, keywords } = namedDislikes(change);
    return foodIds.length + keywords.length > 0 ? undefined : 'EMPTY_DISLIKE';
  }
  // Whoever needs more care needs food throughout the day, too.
  if (change.field === 'preferences') return change.value.fasting === 'window_16_8' ? care : undefined;
  if (change.field !== 'formula') return undefined;
  const { rateKgPerWeek, trainingDayKcalShift } = change.value;
  return rateKgPerWeek === undefined && trainingDayKcalShift === undefined ? undefined : care;
}

/** The settings as the changes will leave them, or the issue for which they can't be made. */
function settingsAfter(
  nutrition: Nutrition,
  changes: readonly NutritionChange[],
  now: string,
): Nutrition | string {
  const given = changes.map((change) => (change.field === 'formula' ? change.value : {}));
  const formula = nutritionFormulaSchema.safeParse(Object.assign({}, nutrition.formula, ...given));
  if (!formula.success) return 'NUTRITION_FORMULA_RANGE';
  if (!nutrition.prefs) return { ...nutrition, formula: formula.data };
  try {
    const { prefs } = applyNutritionChanges(nutrition.prefs, formula.data, changes, now);
    return { ...nutrition, prefs, formula: formula.data };
  } catch {
    // Which value is at fault isn't told apart.
    return 'NUTRITION_PREFS_RANGE';
  }
}

const isIdle = (change: NutritionChange): boolean =>
  (change.field === 'formula' || change.field === 'preferences') && Object.keys(change.value).length === 0;

/** Why the coach may not touch the user's calories. */
export function careIssue(
  { needsProfessional, isUnderweight }: CoachActionState,
  { context }: Pick<Nutrition, 'context'>,
): 'SPECIAL_CONTEXT' | 'CLINICIAN_TARGETS' | 'UNDERWEIGHT' | undefined {
  if (context === 'pregnancy' || context === 'lactation') return 'SPECIAL_CONTEXT';
  if (needsProfessional) return 'CLINICIAN_TARGETS';
  return isUnderweight ? 'UNDERWEIGHT' : undefined;
}

export const checkNutritionGoal: ActionCheck<'nutritionGoal'> = ({ goal, targetsMode }, { state }) => {
  if (isEmpty([goal, targetsMode])) return refused('EMPTY');
  if (!state.nutrition) return refused('NUTRITION_UNSET');
  const care = careIssue(state, state.nutrition);
  if (goal === 'lose' && care) return refused(care);
  return {
    lines: [...(goal ? [GOAL[goal]] : []), ...(targetsMode ? [MODE[targetsMode]] : [])],
  };
};

export const checkNutritionTargets: ActionCheck<'nutritionTargets'> = (action, { state }) => {
  if (!state.nutrition) return refused('NUTRITION_UNSET');
  const care = careIssue(state, state.nutrition);
  if (care) return refused(care);
  const { energyKcal, proteinG, carbG, fatG } = action;
  const macrosKcal = 4 * proteinG + 4 * carbG + 9 * fatG;
  if (Math.abs(macrosKcal - energyKcal) > MACRO_TOLERANCE * energyKcal) return refused('MACROS_MISMATCH');
  const [kcal, protein, carbs, fat] = [energyKcal, proteinG, carbG, fatG].map(arabicNumber);
  return {
    lines: [
      {
        ar: `أهدافك: ${kcal} سعرة، بروتين ${protein} جم، كارب ${carbs} جم، دهون ${fat} جم`,
        en: `Targets: ${energyKcal} kcal, protein ${proteinG} g, carbs ${carbG} g, fat ${fatG} g`,
      },
    ],
  };
};

const GOAL: Readonly<Record<NutritionGoal, LocalizedText>> = {
  lose: { ar: 'هدف الأكل: وزنك ينزل بالتدريج', en: 'Food goal: lose weight steadily' },
  maintain: { ar: 'هدف الأكل: تثبيت الوزن', en: 'Food goal: maintain weight' },
  gain: {
    ar: 'هدف الأكل: زيادة عضل (أكل أكتر شوية من اللي بتحرقه)',
    en: 'Food goal: gain muscle (eat a little more than you burn)',
  },
};
const MODE: Readonly<Record<TargetsMode, LocalizedText>> = {
  smart: { ar: 'أهداف الأكل بتتحسب لوحدها من نشاطك', en: 'Food targets follow your activity automatically' },
  manual: { ar: 'أهداف الأكل: أرقام تحددها بنفسك', en: 'Food targets: your own numbers' },
};
