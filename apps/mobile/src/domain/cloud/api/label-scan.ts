import { type MealSlot, round2 } from '@velmo/contracts';
import { parseNumeric } from '@velmo/localisation';
import {
  canonicalBarcode,
  cleanBarcode,
  type FoodRecord,
  type LabelBase,
  type LabelDraft as LabelTexts,
  labelDraftFood,
  type PackagedProduct,
  packagedProductFood,
  sameBarcode,
  typicalDensity,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { withLoggedFood } from '../../nutrition/meals/log-food';
import type { Moment } from '../../nutrition/meals/log-meals';
import type { LabelExtraction } from './food-scans';

/** A label as the user types or corrects it. */
export type LabelDraft = LabelTexts & { readonly barcode: string; readonly densityGPerMl: string };

export const emptyDraft = (barcode = ''): LabelDraft => ({
  name: '',
  barcode,
  basis: 'unknown',
  servingGrams: '',
  energy: '',
  energyUnit: 'kcal',
  protein: '',
  carbs: '',
  fat: '',
  fiber: '',
  sodium: '',
  densityGPerMl: '1',
});

/** A value as a field shows it; nothing for one that isn't known. */
export const printed = (value: number | null | undefined): string =>
  value === null || value === undefined ? '' : String(round2(value));

/** The basis that a product's values are taken for. */
const knownBasis = (product: PackagedProduct, basis = product.basis): PackagedProduct => ({
  ...product,
  basis: basis === 'per100ml' ? 'per100ml' : 'per100g',
});

/** The product's name with its brand. */
export function withBrand(product: PackagedProduct, isArabic: boolean): string {
  try {
    const { names } = packagedProductFood(knownBasis(product), { id: 'preview', now: '' });
    return isArabic ? names.ar : names.en;
  } catch {
    return product.name;
  }
}

export function draftOfProduct(product: PackagedProduct, barcode: string, isArabic: boolean): LabelDraft {
  const { per100, source, basis } = product;
  return {
    ...emptyDraft(barcode),
    name: withBrand(product, isArabic),
    basis,
    energy: printed(per100.kcal),
    protein: printed(per100.protein),
    carbs: printed(per100.carbs),
    fat: printed(per100.fat),
    fiber: printed(per100.fiber),
    sodium: printed(per100.sodiumMg),
    densityGPerMl: String(typicalDensity(product)),
    sourceId: source.provider,
    sourceUrl: source.url,
    sourceLicense: `${source.license}; ${source.contentsLicense}`,
  };
}

/** The draft after a barcode that nobody knows: what came from another product is gone, what was typed stays. */
export const draftWithoutProduct = (draft: LabelDraft, barcode: string): LabelDraft =>
  draft.sourceId ? emptyDraft(barcode) : { ...draft, barcode };

export const draftOfExtraction = (extraction: LabelExtraction, draft: LabelDraft): LabelDraft => ({
  ...emptyDraft(draft.barcode),
  name: extraction.productName ?? draft.name,
  basis: extraction.basis,
  servingGrams: extraction.servingUnit === 'g' ? printed(extraction.servingQuantity) : '',
  energy: printed(extraction.energyKcal),
  protein: printed(extraction.proteinG),
  carbs: printed(extraction.carbsG),
  fat: printed(extraction.fatG),
});

/** What a saved food keeps of the product beside its values. */
export function productExtras(
  product: PackagedProduct | undefined,
  { basis, densityGPerMl }: Pick<LabelDraft, 'basis' | 'densityGPerMl'>,
): LabelBase {
  if (!product) return {};
  const density = parseNumeric(densityGPerMl, 0.5, 2);
  try {
    const { names, aliases, portions, micros, allergens } = packagedProductFood(
      knownBasis(product, basis === 'per100ml' ? 'per100ml' : 'per100g'),
      { id: 'preview', now: '', ...(density !== null && { densityGPerMl: density }) },
    );
    return { names, aliases, portions, allergens, ...(micros && { micros }) };
  } catch {
    return {};
  }
}

export const portionGrams = (typed: string): number | null => parseNumeric(typed, 0.1, 10_000);

/** The energy of a portion; undefined until the draft can be a food. */
export function portionKcal(draft: LabelDraft, extras: LabelBase, grams: number | null): number | undefined {
  const energyKcal = previewFood(draft, extras)?.nutrientsPer100g.energyKcal;
  return grams === null || typeof energyKcal !== 'number'
    ? undefined
    : Math.round((energyKcal * grams) / 100);
}

/** What the draft would be saved as; undefined while something in it can't be right. */
export function previewFood(draft: LabelDraft, extras: LabelBase): FoodRecord | undefined {
  try {
    return labelDraftFood(draft, 'preview', '', extras);
  } catch {
    return undefined;
  }
}

export type SavedLabel = {
  readonly draft: LabelDraft;
  readonly extras: LabelBase;
  /** Absent when the product is kept without a meal. */
  readonly eaten?: {
    readonly grams: number;
    readonly slot: MealSlot | undefined;
    readonly day: string | undefined;
  };
  /** The account that was signed in when the user pressed the button. */
  readonly ownerId: string | null | undefined;
};

/** Keeps a label as a food of the user's own, and logs a portion of it. Throws when the draft can't be one. */
export function withLabelSaved(
  state: AppState,
  { draft, extras, eaten, ownerId }: SavedLabel,
  { now, newId }: Moment,
): AppState {
  requireOwner(state, ownerId);
  const known = state.customFoods.find(({ barcode }) => sameBarcode(barcode, draft.barcode));
  const food = labelDraftFood(
    { ...draft, barcode: cleanBarcode(draft.barcode) },
    known?.id ?? `custom-${newId()}`,
    now,
    extras,
  );
  const customFoods = [...state.customFoods.filter(({ id }) => id !== food.id), food];
  const saved = { ...state, customFoods };
  return eaten ? withLoggedFood(saved, { food, ...eaten }, now, newId) : saved;
}

/** A copy of a known food under a barcode of its own; undefined when the barcode is none. */
export function linkedFood(
  { meta: _, ...food }: FoodRecord,
  typed: string,
  { now, newId }: Moment,
): FoodRecord | undefined {
  const barcode = cleanBarcode(typed);
  if (canonicalBarcode(barcode) === null) return undefined;
  return {
    ...food,
    id: `custom-${newId()}`,
    version: now,
    barcode,
    reviewStatus: 'user_owned',
    aliases: [...food.aliases, barcode].slice(0, 100),
  };
}

/** The food takes the place of whatever had its barcode. */
export function withLinkedFood(
  state: AppState,
  food: FoodRecord,
  ownerId: string | null | undefined,
): AppState {
  requireOwner(state, ownerId);
  const others = state.customFoods.filter(({ barcode }) => !sameBarcode(barcode, food.barcode));
  return { ...state, customFoods: [...others, food] };
}

function requireOwner({ cloudOwnerId }: AppState, ownerId: string | null | undefined): void {
  if ((cloudOwnerId ?? null) !== (ownerId ?? null)) throw new Error('The account changed');
}
