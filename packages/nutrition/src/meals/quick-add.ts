import type { LocalizedText } from '@velmo/contracts';
import { macroEnergyKcal } from '../foods/energy';
import type { MealComponent } from './meal-component';
import { type MealEntry, sourceSnapshotIds } from './meal-entry';
import { type MealLogContext, newMeal, typedMealName } from './new-meal';

/** The food and the source of all that is logged as mere numbers. */
export const QUICK_ADD_FOOD_ID = 'quick-add';
export const QUICK_ADD_VERSION = 'quick-add-v1';
/** How far the calories of the macros may lie from the typed ones. */
export const ATWATER_TOLERANCE = 0.15;
export const QUICK_ADD_MAX_KCAL = 20_000;
export const QUICK_ADD_MAX_MACRO_G = 1000;

const UNNAMED: LocalizedText = { ar: 'سعرات بس', en: 'Calories only' };

/** What was typed; a field left blank is null or absent. */
type TypedNumbers = {
  readonly kcal: number | null;
  readonly proteinG?: number | null;
  readonly carbG?: number | null;
  readonly fatG?: number | null;
};

export type QuickAddInput = TypedNumbers & { readonly name?: string; readonly now: string };

export type AtwaterCheck = {
  /** A blank macro counts as none. */
  readonly macroKcal: number;
  /** All three macros are given. */
  readonly complete: boolean;
  readonly mismatch: boolean;
  /** What the calories should be, where they don't fit. */
  readonly suggestedKcal: number | null;
  /** The macros alone have more than the typed calories, which can't be. */
  readonly exceedsKcal: boolean;
};

/** Whether typed calories fit the typed macros. */
export function atwaterCheck({ kcal, proteinG, carbG, fatG }: TypedNumbers): AtwaterCheck {
  const macros = [proteinG, carbG, fatG].map((grams) => (isNumber(grams) ? grams : null));
  const [protein, carb, fat] = macros;
  const macroKcal = macroEnergyKcal(protein ?? 0, carb ?? 0, fat ?? 0);
  const complete = !macros.includes(null);
  const result = (mismatch: boolean, exceedsKcal = false): AtwaterCheck => ({
    macroKcal,
    complete,
    mismatch,
    suggestedKcal: mismatch ? Math.round(macroKcal) : null,
    exceedsKcal,
  });

  if (macroKcal <= 0) return result(false);
  if (!isNumber(kcal) || kcal <= 0) return result(true);
  const exceeds = macroKcal > kcal * (1 + ATWATER_TOLERANCE);
  const fallsShort = complete && macroKcal < kcal * (1 - ATWATER_TOLERANCE);
  return result(exceeds || fallsShort, exceeds);
}

/** Typed calories and macros as a component without a mass. */
export function quickAddComponent(input: QuickAddInput): MealComponent {
  const { kcal, proteinG = null, carbG = null, fatG = null, now } = input;
  if (!isNumber(kcal) || kcal <= 0 || kcal > QUICK_ADD_MAX_KCAL) throw new Error('Quick Add needs calories');
  if (![proteinG, carbG, fatG].every(isPossibleMacro)) throw new Error('Quick Add macros must be 0–1000 g');
  if (atwaterCheck(input).exceedsKcal) throw new Error('Quick Add macros exceed the calories');
  return {
    foodId: QUICK_ADD_FOOD_ID,
    foodVersion: '1',
    names: namesOf(input.name),
    state: 'as_sold',
    quantity: { value: 1, unit: 'serving', resolvedEdibleGrams: 0, conversionVersion: QUICK_ADD_VERSION },
    nutrientSnapshot: { energyKcal: kcal, proteinG, carbG, fatG, fiberG: null, sodiumMg: null },
    estimateBasis: 'user_entered',
    sourceSnapshot: {
      id: QUICK_ADD_FOOD_ID,
      url: 'local:quick-add',
      license: 'user-entered',
      quality: 'user_entered',
      importedAt: now,
    },
  };
}

/** A new quick add, or the next revision of one whose numbers were edited. */
export function quickAddMeal(
  input: Omit<QuickAddInput, 'now'>,
  context: MealLogContext,
  existing?: MealEntry,
): MealEntry {
  const components = [quickAddComponent({ ...input, now: context.now })];
  if (!existing) return newMeal(components, context.slot, context);
  return {
    ...existing,
    components,
    sourceSnapshotIds: sourceSnapshotIds(components),
    revision: existing.revision + 1,
    clientMutationId: context.id(),
    userConfirmed: true,
    ...(context.slot && { slot: context.slot }),
  };
}

export const isQuickAddComponent = ({ foodId }: MealComponent): boolean => foodId === QUICK_ADD_FOOD_ID;

export const isQuickAdd = ({ components }: MealEntry): boolean =>
  components.length === 1 && components.every(isQuickAddComponent);

/** Tells one food from another across meals; quick adds of different names are different foods. */
export const componentKey = (component: MealComponent): string =>
  isQuickAddComponent(component)
    ? `${QUICK_ADD_FOOD_ID}:${component.names.en.trim().toLowerCase()}`
    : component.foodId;

function namesOf(name = ''): LocalizedText {
  const typed = typedMealName(name);
  return typed ? { ar: typed, en: typed } : { ...UNNAMED };
}

const isNumber = (value: number | null | undefined): value is number => Number.isFinite(value);

const isPossibleMacro = (grams: number | null) =>
  grams === null || (grams >= 0 && grams <= QUICK_ADD_MAX_MACRO_G);
