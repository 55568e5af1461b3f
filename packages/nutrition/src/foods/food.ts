import { allergenSchema, checks } from '@velmo/contracts';
import * as z from 'zod/mini';
import type { FoodMeta } from './food-meta';
import { amountMapSchema, nutrientsSchema } from './nutrients';

const { closedRecord, listOf, numberIn, positiveNumber, text } = checks;

const id = text(1, 200);
const shortText = text(0, 2000);

/** What a food's nutrients refer to; "as_sold" is ready to eat. */
export const foodStateSchema = z.enum(['raw', 'cooked', 'drained', 'dry', 'as_sold']);
export type FoodState = z.infer<typeof foodStateSchema>;

/** How a food's nutrients were found. */
export const estimateBasisSchema = z.enum([
  'label',
  'analytical',
  'recipe_calculated',
  'matched_generic',
  'user_entered',
  'photo_assisted',
]);

export const reviewStatusSchema = z.enum(['source_imported', 'needs_local_review', 'user_owned', 'reviewed']);
export type ReviewStatus = z.infer<typeof reviewStatusSchema>;

export const sourceQualitySchema = z.enum([
  'source_reported',
  'matched_generic',
  'recipe_estimate',
  'user_entered',
]);

const allergenStatusSchema = z.enum(['contains', 'may_contain', 'unknown', 'absent']);
export type AllergenStatus = z.infer<typeof allergenStatusSchema>;

/** Database foods have all nine; elsewhere an allergen may be missing. */
export const allergensSchema = z.partialRecord(allergenSchema, allergenStatusSchema);
export type Allergens = z.infer<typeof allergensSchema>;

export const foodNamesSchema = closedRecord({
  ar: shortText,
  en: shortText,
  /** The Egyptian name, where it differs. */
  arEG: z.optional(shortText),
});
export type FoodNames = z.infer<typeof foodNamesSchema>;

/** Where a food's values come from. */
export const foodSourceSchema = closedRecord({
  id,
  /** May be empty. */
  url: shortText,
  /** The food's id at the source. */
  externalId: z.optional(shortText),
  license: shortText,
  quality: sourceQualitySchema,
  sourceDescription: z.optional(shortText),
  publishedAt: z.optional(shortText),
  importedAt: shortText,
});
export type FoodSource = z.infer<typeof foodSourceSchema>;

/** Low and high edible grams. */
export const gramRangeSchema = z
  .tuple([numberIn(0, 10_000), numberIn(0, 10_000)])
  .check(z.refine(([low, high]) => low <= high));

const foodPortionSchema = closedRecord({
  id,
  names: foodNamesSchema,
  /** Edible grams. */
  grams: positiveNumber().check(z.lte(10_000)),
  rangeG: z.optional(gramRangeSchema),
  /** The grams are typical, not printed or measured. */
  approximate: z.boolean(),
});
export type FoodPortion = z.infer<typeof foodPortionSchema>;

/** A food that the user made, as it is synchronised. */
export const customFoodSchema = closedRecord({
  id,
  /** The release or revision that the values come from. */
  version: id,
  names: foodNamesSchema,
  /** Other names and spellings that the search finds. */
  aliases: listOf(shortText, 0, 100),
  /** Where the food is eaten; empty is everywhere. */
  countryCodes: listOf(text(0, 3), 0, 50),
  state: foodStateSchema,
  nutrientsPer100g: nutrientsSchema,
  portions: listOf(foodPortionSchema, 0, 100),
  allergens: allergensSchema,
  dietaryTags: listOf(shortText, 0, 50),
  source: foodSourceSchema,
  estimateBasis: estimateBasisSchema,
  reviewStatus: reviewStatusSchema,
  densityGPerMl: z.optional(positiveNumber().check(z.lte(100))),
  /** The edible share of the bought weight. */
  edibleFraction: z.optional(numberIn(0, 1)),
  barcode: z.optional(shortText),
  /** Further nutrients per 100 g; a missing value is a missing key. */
  micros: z.optional(amountMapSchema),
  /** Digestible amino acids in grams per 100 g. */
  aminoD: z.optional(amountMapSchema),
  meta: z.optional(z.record(text(0, 40), z.unknown())),
});

/** A food, wherever it comes from; only those of the food database have `meta`. */
export type FoodRecord = Omit<z.infer<typeof customFoodSchema>, 'meta'> & { meta?: FoodMeta };

/** The grams of a food to begin with, where the user hasn't said any. */
export const defaultServingGrams = ({ meta, portions }: Pick<FoodRecord, 'meta' | 'portions'>): number =>
  meta?.servingG ?? portions[0]?.grams ?? 100;

/** Whether a food comes from the large reference table, which the search asks last. */
export const isReferenceFood = ({ id }: Pick<FoodRecord, 'id'>): boolean => id.startsWith('ref-');
