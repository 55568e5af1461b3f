import type { LocalizedText, MealSlot } from '@velmo/contracts';
import { databaseFood, mealRows } from './food-database';
import type { MealTemplateRow } from './food-documents';

/** A meal that can be offered whole. */
export type MealTemplate = {
  readonly id: string;
  readonly names: LocalizedText;
  readonly cuisine: string;
  readonly countries: readonly string[];
  readonly slot: MealSlot;
  readonly costTier: number;
  readonly tags: readonly string[];
  readonly items: readonly MealTemplateItem[];
};

/** A weight, or a number of the food's usual servings. */
export type MealTemplateItem =
  | { readonly foodId: string; readonly grams: number }
  | { readonly foodId: string; readonly servings: number };

let templates: readonly MealTemplate[] | undefined;

/** The ready-made meals whose every food the database offers. The same list on every call. */
export function mealTemplates(): readonly MealTemplate[] {
  templates ??= Object.freeze(mealRows().filter(isWhole).map(templateOf));
  return templates;
}

function isWhole({ it }: MealTemplateRow): boolean {
  return it.every(([foodId]) => !foodId.startsWith('ref-') && databaseFood(foodId) !== undefined);
}

function templateOf(row: MealTemplateRow): MealTemplate {
  return {
    id: row.i,
    names: { en: row.n[0], ar: row.n[1] },
    cuisine: row.c,
    countries: listed(row.cc),
    slot: row.s,
    costTier: row.$,
    tags: listed(row.t),
    items: row.it.map(([foodId, amount, unit]) =>
      unit === 's' ? { foodId, servings: amount } : { foodId, grams: amount },
    ),
  };
}

function listed(text = ''): string[] {
  return text.split(',').filter(Boolean);
}
