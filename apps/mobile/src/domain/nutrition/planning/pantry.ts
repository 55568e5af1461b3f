import type { Allergen } from '@velmo/contracts';
import { parseNumeric } from '@velmo/localisation';
import {
  normalizeFoodSearch,
  type PantryAnswer,
  type PantryReading,
  parsePantryTextLocal,
  resolveFoodPlanTextIntent,
  suggestPantryMeals,
} from '@velmo/nutrition';
import type { EaterRules } from '../foods/allowed-foods';
import { pantryFood, whyLeftOut } from './pantry-foods';

/** What is at home, and what the user wishes to make of it. It lasts for one visit to the screen. */
export type PantryState = {
  readonly basket: readonly PantryItem[];
  /** What stands in the grams fields, by food, where it was typed. */
  readonly typedGrams: Readonly<Record<string, string>>;
  readonly goals: PantryGoals;
  /** "Less than 320 kcal": no meal may have more than the aim. */
  readonly isMostKcal: boolean;
  /** Named in requests, beside those that are saved. */
  readonly allergies: readonly Allergen[];
  readonly excludedFoodIds: readonly string[];
  readonly understanding: PantryUnderstanding | undefined;
  /** The user asked for meals, and has changed nothing since. */
  readonly isAsked: boolean;
};

export type PantryItem = { readonly foodId: string; readonly grams: number };

/** As typed. */
export type PantryGoals = { readonly proteinG: string; readonly kcal: string; readonly minutes: string };

/** What came of a request. */
export type PantryUnderstanding = {
  readonly source: 'local' | 'ai';
  readonly added: readonly string[];
  /** Names that no food has. */
  readonly unrecognized: readonly string[];
  readonly ambiguous: PantryReading['resolution']['ambiguous'];
  /** The request named no ingredient. */
  readonly clarification: boolean;
  /** The request speaks of an illness, or of a difficult relationship with food. */
  readonly safety: boolean;
  readonly failed: boolean;
};

const MAX_GRAMS = 20_000;
const USUAL_GRAMS = 300;
/** What an aim may be, and what holds where none of these is typed. */
const GOALS = {
  proteinG: { min: 0, max: 250, usual: 40 },
  kcal: { min: 100, max: 3000, usual: 650 },
  minutes: { min: 1, max: 120, usual: 30 },
} as const satisfies Record<keyof PantryGoals, object>;

export const EMPTY_PANTRY: PantryState = Object.freeze({
  basket: [],
  typedGrams: {},
  goals: {
    proteinG: String(GOALS.proteinG.usual),
    kcal: String(GOALS.kcal.usual),
    minutes: String(GOALS.minutes.usual),
  },
  isMostKcal: false,
  allergies: [],
  excludedFoodIds: [],
  understanding: undefined,
  isAsked: false,
});

/** Puts a food into the basket, or takes it out. Who picks by hand what they refused before wants it after all. */
export function withFoodToggled(pantry: PantryState, foodId: string): PantryState {
  const basket = pantry.basket.filter((item) => item.foodId !== foodId);
  const isNew = basket.length === pantry.basket.length;
  return {
    ...pantry,
    basket: isNew ? [...basket, { foodId, grams: USUAL_GRAMS }] : basket,
    typedGrams: without(pantry.typedGrams, [foodId]),
    excludedFoodIds: pantry.excludedFoodIds.filter((id) => !isNew || id !== foodId),
    isAsked: false,
  };
}

/** What isn't a possible weight stays in its field, and changes nothing. */
export function withGramsTyped(pantry: PantryState, foodId: string, typed: string): PantryState {
  const typedGrams = { ...pantry.typedGrams, [foodId]: typed };
  const grams = parseNumeric(typed, 0, MAX_GRAMS);
  if (grams === null) return { ...pantry, typedGrams };
  const basket = pantry.basket.map((item) => (item.foodId === foodId ? { foodId, grams } : item));
  return { ...pantry, typedGrams, basket, isAsked: false };
}

export const withGoalTyped = (pantry: PantryState, goal: keyof PantryGoals, typed: string): PantryState => ({
  ...pantry,
  goals: { ...pantry.goals, [goal]: typed },
  isMostKcal: pantry.isMostKcal && goal !== 'kcal',
  isAsked: false,
});

/** Reads a request on the phone. */
export function withRequestRead(pantry: PantryState, request: string): PantryState {
  try {
    const { intent: textIntent, unrecognized } = parsePantryTextLocal(request);
    const reading = { textIntent, resolution: resolveFoodPlanTextIntent(textIntent) };
    return withReading(pantry, reading, 'local', asTyped(unrecognized, request));
  } catch {
    // An amount or a name is beyond what a request may hold.
    return { ...pantry, understanding: UNREADABLE };
  }
}

/** The reader folds the letters of words, and nobody wants to see theirs misspelt. */
function asTyped(folded: readonly string[], request: string): readonly string[] {
  const typed = new Map(request.split(/[\s,،.]+/).map((word) => [normalizeFoodSearch(word), word]));
  return folded.map((word) => (typed.get(word) ?? word).replace(AND, ''));
}

/** "ومانجة" is an "and" with a mango, but "ورق عنب", "وافل" and "واي" begin with that letter. */
const AND = /^و(?=[ء-ي]{3})(?!رق|افل|اي)/;

const UNREADABLE: PantryUnderstanding = {
  source: 'local',
  added: [],
  unrecognized: [],
  ambiguous: [],
  clarification: false,
  safety: false,
  failed: true,
};

/** Takes over what a request says. It never takes a food away, nor changes an aim that the request doesn't name. */
export function withReading(
  pantry: PantryState,
  { textIntent, resolution }: PantryReading,
  source: PantryUnderstanding['source'],
  unrecognized: readonly string[] = [],
): PantryState {
  const accepted = resolution.resolved.filter(
    ({ foodId }) => !resolution.excludedFoodIds.includes(foodId) && pantryFood(foodId) !== undefined,
  );
  const { targetCalories, maxCalories } = textIntent;
  const weighed = accepted.flatMap(({ foodId, grams }) => (grams === null ? [] : [foodId]));
  return {
    basket: accepted.reduce(withAmount, pantry.basket),
    typedGrams: without(pantry.typedGrams, weighed),
    goals: { ...pantry.goals, ...goalsIn(textIntent) },
    isMostKcal: targetCalories === null && (maxCalories !== null || pantry.isMostKcal),
    allergies: union(pantry.allergies, textIntent.allergies),
    excludedFoodIds: union(pantry.excludedFoodIds, resolution.excludedFoodIds),
    understanding: {
      source,
      added: accepted.map(({ foodId }) => foodId),
      unrecognized: union(resolution.unresolved, unrecognized),
      ambiguous: resolution.ambiguous,
      clarification: textIntent.needsClarification,
      safety: textIntent.safetyFlags.length > 0,
      failed: false,
    },
    // Also without a new food: the request may have named an allergy.
    isAsked: false,
  };
}

type Resolved = PantryReading['resolution']['resolved'][number];

function withAmount(basket: readonly PantryItem[], { foodId, grams }: Resolved): readonly PantryItem[] {
  if (!basket.some((item) => item.foodId === foodId)) {
    return [...basket, { foodId, grams: grams ?? USUAL_GRAMS }];
  }
  return basket.map((item) => (item.foodId === foodId ? { foodId, grams: grams ?? item.grams } : item));
}

function goalsIn({
  targetProteinG,
  targetCalories,
  maxCalories,
  maxMinutes,
}: PantryReading['textIntent']): Partial<PantryGoals> {
  const kcal = targetCalories ?? maxCalories;
  return {
    ...(targetProteinG !== null && { proteinG: String(targetProteinG) }),
    ...(kcal !== null && { kcal: String(kcal) }),
    ...(maxMinutes !== null && { minutes: String(maxMinutes) }),
  };
}

/** Meals that the basket makes, without anything that the user had better not eat. */
export function pantryMeals(
  { basket, goals, isMostKcal, excludedFoodIds }: PantryState,
  { countries, ...eater }: EaterRules & { readonly countries: readonly string[] },
): PantryAnswer {
  const aim = (goal: keyof PantryGoals) =>
    parseNumeric(goals[goal], GOALS[goal].min, GOALS[goal].max) ?? GOALS[goal].usual;
  return suggestPantryMeals({
    pantry: basket.filter(({ foodId }) => {
      const food = pantryFood(foodId);
      return food && !whyLeftOut(food, eater);
    }),
    pantryOnly: true,
    targetProteinG: aim('proteinG'),
    targetCalories: aim('kcal'),
    ...(isMostKcal && { maxCalories: aim('kcal') }),
    maxMinutes: aim('minutes'),
    allergies: eater.prefs.allergies,
    ...(excludedFoodIds.length > 0 && { excludedFoodIds }),
    preferredCountries: countries,
  });
}

const union = <Item>(some: readonly Item[], more: readonly Item[]): readonly Item[] => [
  ...new Set([...some, ...more]),
];

const without = (texts: PantryState['typedGrams'], foodIds: readonly string[]): PantryState['typedGrams'] =>
  Object.fromEntries(Object.entries(texts).filter(([foodId]) => !foodIds.includes(foodId)));
