import { localDay, type MealSlot } from '@velmo/contracts';
import { parseNumeric } from '@velmo/localisation';
import {
  type AtwaterCheck,
  atwaterCheck,
  isQuickAdd,
  type MealEntry,
  QUICK_ADD_MAX_KCAL,
  QUICK_ADD_MAX_MACRO_G,
  quickAddMeal,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { Moment } from './log-meals';

/** The fields as they are typed. */
export type TypedCalories = {
  readonly kcal: string;
  readonly proteinG: string;
  readonly carbG: string;
  readonly fatG: string;
  readonly name: string;
};

/** What the fields say. */
export type ReadCalories = {
  readonly kcal: number | null;
  readonly macros: {
    readonly proteinG: number | null;
    readonly carbG: number | null;
    readonly fatG: number | null;
  };
  readonly hasMacroError: boolean;
  readonly check: AtwaterCheck;
  /** It can be logged. */
  readonly isReady: boolean;
};

export const NOTHING_TYPED: TypedCalories = { kcal: '', proteinG: '', carbG: '', fatG: '', name: '' };

/** Entries without a name of their own, as they are called now and as they were. */
const UNNAMED: readonly string[] = ['Calories only', 'Quick add'];

/** The fields of an entry that is to be changed. */
export function typedFrom({ components: [component] }: MealEntry): TypedCalories {
  if (!component) return NOTHING_TYPED;
  const { names, nutrientSnapshot: known } = component;
  const textOf = (value: number | null) => (value === null ? '' : String(Math.round(value * 10) / 10));
  return {
    kcal: textOf(known.energyKcal),
    proteinG: textOf(known.proteinG),
    carbG: textOf(known.carbG),
    fatG: textOf(known.fatG),
    name: UNNAMED.includes(names.en) ? '' : names.ar,
  };
}

export function readCalories(typed: TypedCalories): ReadCalories {
  const kcal = parseNumeric(typed.kcal, 1, QUICK_ADD_MAX_KCAL);
  const macroOf = (text: string) => parseNumeric(text, 0, QUICK_ADD_MAX_MACRO_G);
  const texts = [typed.proteinG, typed.carbG, typed.fatG];
  const [proteinG = null, carbG = null, fatG = null] = texts.map(macroOf);
  const hasMacroError = texts.some((text) => text.trim() !== '' && macroOf(text) === null);
  const macros = { proteinG, carbG, fatG };
  const check = atwaterCheck({ kcal, ...macros });
  return {
    kcal,
    macros,
    hasMacroError,
    check,
    isReady: kcal !== null && !hasMacroError && !check.exceedsKcal,
  };
}

export type CaloriesTarget = {
  /** The entry to change, which may be gone by now: then nothing changes. */
  readonly id?: string | undefined;
  /** Today without one. */
  readonly day?: string | undefined;
  readonly slot: MealSlot;
};

/** Logs typed calories, or changes an entry of such. */
export function withTypedCalories(
  state: AppState,
  { kcal, macros, name }: Pick<ReadCalories, 'kcal' | 'macros'> & { readonly name: string },
  { id, day, slot }: CaloriesTarget,
  { now, newId }: Moment,
): AppState {
  const edited = id === undefined ? undefined : quickEntry(state, id);
  if (id !== undefined && !edited) return state;
  const today = localDay(now, state.timezone);
  const entry = quickAddMeal(
    { kcal, ...macros, name },
    {
      id: newId,
      ownerId: state.id,
      day: edited?.localDay ?? day ?? today,
      today,
      now,
      timezone: state.timezone,
      slot,
    },
    edited,
  );
  const meals = edited
    ? state.meals.map((meal) => (meal === edited ? entry : meal))
    : [...state.meals, entry];
  return { ...state, meals };
}

/** The entry of that id, if it is one of mere numbers. */
export const quickEntry = ({ meals }: Pick<AppState, 'meals'>, id: string): MealEntry | undefined =>
  meals.find((meal) => meal.id === id && isQuickAdd(meal));
