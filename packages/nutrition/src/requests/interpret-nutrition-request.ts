import type { NutritionChange, NutritionPreferences } from '@velmo/contracts';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { allergies, intolerances } from './avoided-foods';
import { withPreferences } from './avoided-preferences';
import { dislikes } from './disliked-foods';
import {
  carbStyle,
  diet,
  eatingContext,
  fasting,
  jobActivity,
  kitchen,
  packedLunch,
  proteinPowder,
  quickMeals,
  shoppingReach,
  variety,
} from './eating-choices';
import type { NutritionRequest, PaceText, RequestPreferences, Rule, Understood } from './nutrition-request';
import { budget, inKilograms, lossRate, mealsPerDay, protein, snacks } from './plan-amounts';
import { withFoodsAlone } from './refusal-words';
import { mentions, phrases } from './said';
import { cuisines } from './wished-cuisines';

export type InterpretedRequest = {
  readonly changes: readonly NutritionChange[];
  /** What the user is asked to confirm; both languages say the same, line by line. */
  readonly ar: readonly string[];
  readonly en: readonly string[];
};

/** In the order of the lines that they give. */
const RULES: readonly Rule[] = [
  budget,
  protein,
  carbStyle,
  mealsPerDay,
  snacks,
  fasting,
  diet,
  kitchen,
  quickMeals,
  eatingContext,
  packedLunch,
  proteinPowder,
  variety,
  lossRate,
  shoppingReach,
  jobActivity,
  intolerances,
  allergies,
  dislikes,
  cuisines,
];
const OF_AVOIDED: readonly Rule[] = [intolerances, allergies, dislikes];

const NEW_PLAN = phrases(
  'new plan|regenerate|another plan|change the plan',
  '(?:خطه|جدول) جديده?|غير (?:ال|لي ال)?خطه|خطه تانيه',
);

/** Reads a wish such as "أرخص ومن غير سمك" without any network; null when it is for somebody who understands more. */
export function interpretNutritionRequest(
  typed: string,
  prefs: RequestPreferences,
  formula: NutritionRequest['formula'],
  paceText: PaceText = inKilograms,
): InterpretedRequest | null {
  return interpretedBy(RULES, typed, prefs, formula, paceText);
}

/** The same reading of what somebody can't eat, for a text that may speak of anything else. */
export const interpretAvoided = (
  typed: string,
  prefs: RequestPreferences,
  formula: NutritionRequest['formula'],
): InterpretedRequest | null => interpretedBy(OF_AVOIDED, typed, prefs, formula, inKilograms);

/** How somebody eats once all of it is kept that a text tells, whatever else the text speaks of. */
export function preferencesTold(said: string, prefs: NutritionPreferences): NutritionPreferences {
  const typed = withFoodsAlone(said);
  const text = normalizeKeepingDecimals(typed);
  return [diet, ...OF_AVOIDED].reduce((known, rule) => {
    const part = rule({ text, typed, prefs: known, formula: NO_FORMULA, paceText: inKilograms });
    if (!part || part === 'unclear') return known;
    return withPreferences(known, { ...part.preferences, dislikedKeywords: [...(part.disliked ?? [])] });
  }, prefs);
}

/** What a text tells of a diet, an intolerance or an allergy that isn't known yet; null where it tells of none. */
export function interpretEater(said: string, prefs: NutritionPreferences): InterpretedRequest | null {
  const typed = withFoodsAlone(said);
  const text = normalizeKeepingDecimals(typed);
  const told = [diet, intolerances, allergies].flatMap((rule) => {
    const part = rule({ text, typed, prefs, formula: NO_FORMULA, paceText: inKilograms });
    if (!part || part === 'unclear') return [];
    const isOther = part.preferences && part.preferences.diet !== prefs.diet;
    return isOther || part.disliked?.some((food) => !prefs.dislikedKeywords.includes(food)) ? part : [];
  });
  return told.length > 0 ? requestOf(told) : null;
}
/** No rule of what is eaten looks at it. */
const NO_FORMULA = { proteinGPerKg: 0, rateKgPerWeek: 0 };

function interpretedBy(
  rules: readonly Rule[],
  said: string,
  prefs: RequestPreferences,
  formula: NutritionRequest['formula'],
  paceText: PaceText,
): InterpretedRequest | null {
  const typed = withFoodsAlone(said);
  const text = normalizeKeepingDecimals(typed);
  const understood: Understood[] = [];
  let changed = prefs;
  for (const rule of rules) {
    const part = rule({ text, typed, prefs: changed, formula, paceText });
    if (part === 'unclear') return null;
    if (!part) continue;
    understood.push(part);
    changed = { ...changed, ...part.preferences } as RequestPreferences;
  }
  return changesOf(understood).length > 0 || mentions(text, NEW_PLAN) ? requestOf(understood) : null;
}

function requestOf(understood: readonly Understood[]): InterpretedRequest {
  const lines = understood.flatMap((part) => part.lines);
  const shown = lines.length > 0 ? lines : [{ ar: 'خطة جديدة', en: 'A new plan' }];
  return {
    changes: [...changesOf(understood), { field: 'regenerate', scope: 'week' }],
    ar: shown.map(({ ar }) => ar),
    en: shown.map(({ en }) => en),
  };
}

/** One change of each kind. */
function changesOf(understood: readonly Understood[]): NutritionChange[] {
  const preferences = Object.assign({}, ...understood.map((part) => part.preferences));
  const formula = Object.assign({}, ...understood.map((part) => part.formula));
  const keywords = [...new Set(understood.flatMap(({ disliked = [] }) => disliked))];
  return [
    ...(Object.keys(preferences).length > 0 ? [{ field: 'preferences', value: preferences } as const] : []),
    ...(Object.keys(formula).length > 0 ? [{ field: 'formula', value: formula } as const] : []),
    ...(keywords.length > 0 ? [{ field: 'dislike', keywords } as const] : []),
  ];
}
