/*
 * Turns what a user typed off a packet into a food record with its nutrients per 100 g.
 * labelDraftFood checks the name and basis, works out how many grams the printed values stand for,
 * holds each value against a limit and only then scales to 100 g. The helpers throw on input that
 * can't be right, with a message on what to confirm, so no half-made record comes back. A blank
 * nutrient is read as null, not as zero. A product found before lends its portions, allergens and
 * the like, and its names if they still fit.
 */
import { kcalFromKj } from '../foods/energy';
import type { FoodPortion, FoodRecord, FoodSource } from '../foods/food';
import { parseLocalizedNumber } from '../foods/localized-number';
import { MAX_PRINTED_MACROS_G, mapNutrients, type Nutrients, SODIUM_MG_PER_G_SALT } from '../foods/nutrients';

/** What a packet prints, as the user typed or corrected it; a value that isn't there is blank. */
export type LabelDraft = {
  readonly name: string;
  readonly basis: 'per100g' | 'per100ml' | 'perServing' | 'unknown';
  /** Needed for values per 100 ml. */
  readonly densityGPerMl?: string;
  /** Needed for values per serving. */
  readonly servingGrams: string;
  readonly energy: string;
  readonly energyUnit: 'kcal' | 'kJ';
  /** Grams, as the next three. */
  readonly protein: string;
  readonly carbs: string;
  readonly fat: string;
  readonly fiber: string;
  /** Milligrams, or grams of salt. */
  readonly sodium: string;
  /**
   * Left out, it means milligrams of sodium; only 'salt' has the number read as grams of salt.
   */
  readonly sodiumAs?: 'sodium' | 'salt';
  readonly sourceId?: string;
  readonly sourceUrl?: string;
  readonly sourceLicense?: string;
  readonly barcode?: string;
};

/** What the food takes over from a product that was found before. */
export type LabelBase = Partial<Pick<FoodRecord, 'names' | 'aliases' | 'portions' | 'allergens' | 'micros'>>;

const LONGEST_NAME = 200;
const LABEL_PORTION_ID = 'label-serving';
/**
 * They hold for the energy as printed, in the draft's own unit and before it is scaled to 100 g.
 */
const MAX_ENERGY = { kcal: 10_000, kJ: 50_000 } as const;
const MAX_SERVING_G = 10_000;
const MAX_KCAL_PER_100G = 1000;

/** The packet as a food of the user's own. Throws when the draft can't be right. */
export function labelDraftFood(
  draft: LabelDraft,
  id: string,
  version: string,
  base: LabelBase = {},
): FoodRecord {
  const name = draft.name.trim();
  if (!name || name.length > LONGEST_NAME || draft.basis === 'unknown') {
    throw new Error('Confirm the name and a label basis');
  }
  // Only a label per 100 ml has its density read, so a bad one left in the field doesn't stop the
  // other bases.
  const density = draft.basis === 'per100ml' ? densityOf(draft) : undefined;
  const basisGrams = basisGramsOf(draft, density);
  const { names, aliases = [], portions = [], allergens = {}, micros = {} } = base;
  // The base's names stay only while the draft's name is one of the two. Otherwise both languages
  // get the typed name, or an edited name would vanish behind the old ones.
  const keepsNames = names !== undefined && (names.ar === name || names.en === name);
  return {
    id,
    version,
    names: keepsNames ? names : { ar: name, en: name },
    aliases,
    countryCodes: [],
    state: 'as_sold',
    nutrientsPer100g: nutrientsPer100g(draft, basisGrams),
    portions: draft.basis === 'perServing' ? withServing(portions, basisGrams) : portions,
    allergens,
    dietaryTags: [],
    source: sourceOf(draft, version),
    estimateBasis: 'label',
    reviewStatus: 'user_owned',
    ...(density !== undefined && { densityGPerMl: density }),
    ...(draft.barcode && { barcode: draft.barcode }),
    ...(Object.keys(micros).length > 0 && { micros }),
  };
}

function densityOf({ densityGPerMl = '' }: LabelDraft): number {
  const density = parseLocalizedNumber(densityGPerMl);
  if (density !== null && density >= 0.5 && density <= 2) return density;
  throw new Error('Confirm the density (g per ml) for a per-100 ml label');
}

/** The weight that the printed values are for. */
function basisGramsOf({ basis, servingGrams }: LabelDraft, density = 1): number {
  // 100 ml at a density of 1.03 weigh 103 g. Per 100 g no density is passed, and the default of 1
  // gives 100.
  const grams = basis === 'perServing' ? parseLocalizedNumber(servingGrams) : 100 * density;
  if (grams !== null && grams > 0 && grams <= MAX_SERVING_G) return grams;
  throw new Error('Confirm the printed serving weight in grams');
}

function nutrientsPer100g(draft: LabelDraft, basisGrams: number): Nutrients {
  const printed = printedNutrients(draft, basisGrams);
  // A printed zero counts as a value; only a label with all of these fields blank is refused.
  if (Object.values(printed).every((value) => value === null)) {
    throw new Error('Enter at least one printed nutrient value');
  }
  // 6 g of protein in a serving of 30 g are 20 g per 100 g. basisGramsOf lets no zero through, so
  // the division holds.
  const nutrients = mapNutrients(printed, (value) => (value * 100) / basisGrams);
  const { energyKcal, proteinG, carbG, fatG } = nutrients;
  // Macros that aren't printed count as nothing in the sum. Values that passed their own limits
  // can still fail here: 500 kcal in a serving of 30 g are about 1667 per 100 g.
  const macrosG = (proteinG ?? 0) + (carbG ?? 0) + (fatG ?? 0);
  if (macrosG > MAX_PRINTED_MACROS_G || (energyKcal ?? 0) > MAX_KCAL_PER_100G) {
    throw new Error('The values exceed a 100 g portion; check basis and units');
  }
  return nutrients;
}

function printedNutrients(draft: LabelDraft, basisGrams: number): Nutrients {
  const energy = printedValue(draft.energy, MAX_ENERGY[draft.energyUnit]);
  return {
    energyKcal: energy !== null && draft.energyUnit === 'kJ' ? kcalFromKj(energy) : energy,
    proteinG: printedValue(draft.protein, basisGrams),
    carbG: printedValue(draft.carbs, basisGrams),
    fatG: printedValue(draft.fat, basisGrams),
    fiberG: printedValue(draft.fiber, basisGrams),
    sodiumMg: printedSodiumMg(draft, basisGrams),
  };
}

function printedSodiumMg({ sodium, sodiumAs }: LabelDraft, basisGrams: number): number | null {
  // The limit is the whole weight in milligrams, as sodium can't weigh more than what it is in.
  if (sodiumAs !== 'salt') return printedValue(sodium, basisGrams * 1000);
  const saltG = printedValue(sodium, basisGrams);
  return saltG === null ? null : saltG * SODIUM_MG_PER_G_SALT;
}

/** Null for a blank field. */
function printedValue(text: string, max: number): number | null {
  if (!text.trim()) return null;
  const value = parseLocalizedNumber(text);
  if (value !== null && value <= max) return value;
  throw new Error('Check the printed values and units');
}

/**
 * The label's serving comes first and replaces one with the same id, so saving a corrected label
 * again doesn't pile up servings.
 */
const withServing = (portions: readonly FoodPortion[], grams: number): FoodPortion[] => [
  {
    id: LABEL_PORTION_ID,
    names: { ar: 'الحصة اللي على الملصق', en: 'One serving (see the label)' },
    grams,
    approximate: false,
  },
  ...portions.filter(({ id }) => id !== LABEL_PORTION_ID),
];

/**
 * The fallbacks use || and not ??, so an empty string gets them too.
 */
const sourceOf = ({ sourceId, sourceUrl, sourceLicense }: LabelDraft, version: string): FoodSource => ({
  id: sourceId || 'user-reviewed-label',
  url: sourceUrl || '',
  license: sourceLicense || 'user-owned',
  quality: sourceId === 'openfoodfacts' ? 'source_reported' : 'user_entered',
  importedAt: version,
});
