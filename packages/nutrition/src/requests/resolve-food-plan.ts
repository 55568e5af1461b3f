/*
 * Turns what was read from a text into a request for the pantry search. Ingredients and refused
 * names both go through resolveName, but an open name is handled in opposite ways: as an
 * ingredient it is reported and not used, as a refusal it excludes each candidate. Refused foods
 * are then taken out of the pantry, while the full list of resolved items is returned beside it,
 * together with warnings for the user.
 */
import { type FoodPlanTextIntent, foodPlanTextIntentSchema } from '@velmo/contracts';
import { foodCatalog } from '../built-in/base-foods';
import type { FoodRecord } from '../foods/food';
import type { PantryRequest } from '../planning/pantry-request';
import { type IngredientGrams, ingredientGrams } from './ingredient-grams';
import { resolveName } from './resolve-name';

export type ResolvedPantryItem = IngredientGrams & {
  /** As its first mention names it. */
  readonly name: string;
  readonly foodId: string;
};

export type FoodPlanTextResolution = {
  /** What the search for pantry meals takes. */
  readonly intent: PantryRequest;
  /** One item a food, also of foods that are refused. */
  readonly resolved: readonly ResolvedPantryItem[];
  /** Names that no food has. */
  readonly unresolved: readonly string[];
  readonly ambiguous: readonly { readonly name: string; readonly candidateFoodIds: readonly string[] }[];
  readonly excludedFoodIds: readonly string[];
  readonly mealType: FoodPlanTextIntent['mealType'];
  readonly cuisine: FoodPlanTextIntent['cuisine'];
  readonly warnings: readonly string[];
  readonly requiresReview: true;
};

export type FoodPlanTextOptions = {
  /** The staples, when absent. */
  readonly foods?: readonly FoodRecord[];
  readonly preferredCountries?: readonly string[];
  readonly now?: string;
};

/** Finds the foods and weights that an intent speaks of, wherever it was read. Throws when it is no valid intent. */
export function resolveFoodPlanTextIntent(
  given: FoodPlanTextIntent,
  { foods = foodCatalog, preferredCountries, now }: FoodPlanTextOptions = {},
): FoodPlanTextResolution {
  // Everything below reads the parsed intent and not the given one, so it can rely on the schema.
  const intent = foodPlanTextIntentSchema.parse(given);
  const { resolved, unresolved, ambiguous } = resolveIngredients(intent.ingredients, foods);
  const excludedFoodIds = refusedFoodIds(intent.excludedIngredients, foods);
  const kept = resolved.filter(({ foodId }) => !excludedFoodIds.includes(foodId));
  // An empty list from the caller also counts as a choice and keeps the cuisine from adding EG.
  const countries = preferredCountries ?? (intent.cuisine === 'egyptian' ? ['EG'] : undefined);
  return {
    intent: {
      pantry: kept.map(({ foodId, grams }) => (grams === null ? { foodId } : { foodId, grams })),
      pantryOnly: intent.pantryOnly,
      ...statedLimits(intent),
      ...(intent.allergies.length > 0 && { allergies: intent.allergies }),
      ...(excludedFoodIds.length > 0 && { excludedFoodIds }),
      ...(countries && { preferredCountries: countries }),
      ...(now !== undefined && { now }),
    },
    resolved,
    unresolved,
    ambiguous,
    excludedFoodIds,
    mealType: intent.mealType,
    cuisine: intent.cuisine,
    warnings: warningsOf(intent, resolved, kept, foods),
    requiresReview: true,
  };
}

type Resolved = Pick<FoodPlanTextResolution, 'resolved' | 'unresolved' | 'ambiguous'>;

function resolveIngredients(
  ingredients: FoodPlanTextIntent['ingredients'],
  foods: readonly FoodRecord[],
): Resolved {
  // Keyed by food id, so that "rice" and "رز" share one item. A Map keeps the order of first
  // mention.
  const resolved = new Map<string, ResolvedPantryItem>();
  const unresolved: string[] = [];
  const ambiguous: Resolved['ambiguous'][number][] = [];
  for (const ingredient of ingredients) {
    const { name } = ingredient;
    const { foodId, candidateFoodIds } = resolveName(name, foods);
    const food = foods.find(({ id }) => id === foodId);
    if (food) {
      const item = { name, foodId: food.id, ...ingredientGrams(ingredient, food) };
      resolved.set(food.id, withMore(resolved.get(food.id), item));
    } else if (candidateFoodIds.length > 1) ambiguous.push({ name, candidateFoodIds });
    else unresolved.push(name);
  }
  return { resolved: [...resolved.values()], unresolved, ambiguous };
}

function withMore(known: ResolvedPantryItem | undefined, item: ResolvedPantryItem): ResolvedPantryItem {
  if (!known) return item;
  // One unknown amount makes the sum unknown, since the known part alone would understate what is
  // there. Otherwise 6000 g and 6000 g give 12,000 g.
  return { ...known, grams: known.grams === null || item.grams === null ? null : known.grams + item.grams };
}

/**
 * The foods that refused names stand for: all of them where a name leaves it open, and each both raw and cooked, since
 * who refuses eggs wants none in the pan either.
 */
function refusedFoodIds(names: readonly string[], foods: readonly FoodRecord[]): string[] {
  const refused = names
    .flatMap((name) => REFUSED_GROUPS.get(name) ?? name)
    .flatMap((name) => {
      // When the name is undecided, refusing too much is preferred to serving a refused food:
      // "white" excludes white pita as well as rice.
      const { foodId, candidateFoodIds } = resolveName(name, foods);
      return foodId === undefined ? candidateFoodIds : [foodId];
    });
  // "egg-boiled" brings in "egg-raw", as both are "egg" without their state. The id itself is
  // found again by the filter, and the Set below drops the repeat.
  const alike = refused.flatMap((id) => [
    id,
    ...foods.filter((food) => withoutState(food.id) === withoutState(id)).map((food) => food.id),
  ]);
  return [...new Set(alike)];
}

/**
 * Each of these is resolved like a typed name, so the group follows whatever foods the list holds.
 */
const LEGUMES = ['فول', 'عدس', 'حمص'];
/** Groups of foods that no single food has for a name. */
const REFUSED_GROUPS: ReadonlyMap<string, readonly string[]> = new Map([
  ['بقوليات', LEGUMES],
  ['البقوليات', LEGUMES],
  ['legumes', LEGUMES],
]);

/**
 * Takes off one state at the very end of an id: "rice-cooked" and "rice-dry" both become "rice",
 * and "pita-white" stays as it is.
 */
const withoutState = (foodId: string): string => foodId.replace(/-(?:raw|dry|boiled|cooked)$/, '');

/** Each limit that the intent states. */
function statedLimits(intent: FoodPlanTextIntent): Partial<PantryRequest> {
  // Null means that the text states no such limit, and its key is then left out altogether. A zero
  // would be passed on.
  const { servings, maxMinutes, maxCalories, targetCalories, targetProteinG } = intent;
  return {
    ...(servings !== null && { servings }),
    ...(maxMinutes !== null && { maxMinutes }),
    ...(maxCalories !== null && { maxCalories }),
    ...(targetCalories !== null && { targetCalories }),
    ...(targetProteinG !== null && { targetProteinG }),
  };
}

function warningsOf(
  { allergies, safetyFlags }: FoodPlanTextIntent,
  resolved: readonly ResolvedPantryItem[],
  kept: readonly ResolvedPantryItem[],
  foods: readonly FoodRecord[],
): string[] {
  // Allergens and missing amounts matter for what stays in the pantry, so refused foods raise
  // neither warning. Approximate amounts are reported for all resolved items, because those are
  // returned too. An allergen that a food says nothing about is treated as possibly present.
  const keptFoods = foods.filter(({ id }) => kept.some(({ foodId }) => foodId === id));
  return [
    ...(resolved.some(({ approximate }) => approximate) ? ['household_quantities_are_approximate'] : []),
    ...(kept.some(({ grams }) => grams === null) ? ['some_quantities_unspecified'] : []),
    ...(safetyFlags.length > 0 ? ['safety_review_suggested'] : []),
    ...allergies
      .filter((allergen) => keptFoods.some((food) => food.allergens[allergen] !== 'absent'))
      .map((allergen) => `pantry_item_may_contain_${allergen}`),
  ];
}
