/*
 * Checks the shape of stored recipes and grocery lines and derives their TypeScript types from the
 * same schemas, so a check and its type can't drift apart. The small checks at the top are shared
 * by the schemas below. A recipe holds a full snapshot of each food, while a grocery line only
 * points to its food and recipe by id.
 */
import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';
import {
  allergensSchema,
  estimateBasisSchema,
  foodStateSchema,
  reviewStatusSchema,
  sourceQualitySchema,
} from '../foods/food';

const { dateTime, lenientRecord, listOf, localDay, numberIn, positiveNumber, text } = checks;

/**
 * Serves for names as well as ids, so both the `ar` and `en` names are held to 1 to 200
 * characters.
 */
const id = text(1, 200);
/**
 * One ceiling for weights, servings and density alike. Zero is refused, but a fraction such as 1.5
 * servings passes.
 */
const positiveAmount = () => positiveNumber().check(z.lte(100_000));
/**
 * Null is allowed but the key isn't optional: a food must list each nutrient, even one without a
 * figure.
 */
const nutrient = z.nullable(numberIn(0, 100_000));

const namesSchema = lenientRecord({ ar: id, en: id, arEG: z.optional(text(0, 200)) });

/** A food as a recipe keeps it: without its micronutrients and what else only the food database knows. */
export const recipeFoodSnapshotSchema = lenientRecord({
  id,
  version: text(1, 100),
  names: namesSchema,
  aliases: listOf(text(0, 200), 0, 100),
  countryCodes: listOf(text(0, 10), 0, 30),
  state: foodStateSchema,
  nutrientsPer100g: lenientRecord({
    energyKcal: nutrient,
    proteinG: nutrient,
    carbG: nutrient,
    fatG: nutrient,
    fiberG: nutrient,
    sodiumMg: nutrient,
  }),
  portions: listOf(
    lenientRecord({
      id: z.string(),
      names: namesSchema,
      grams: positiveAmount(),
      rangeG: z.optional(z.tuple([positiveAmount(), positiveAmount()])),
      approximate: z.boolean(),
    }),
    0,
    100,
  ),
  allergens: allergensSchema,
  dietaryTags: listOf(text(0, 100), 0, 100),
  source: lenientRecord({
    id: text(0, 200),
    url: text(0, 2000),
    externalId: z.optional(text(0, 200)),
    license: text(0, 200),
    quality: sourceQualitySchema,
    sourceDescription: z.optional(text(0, 2000)),
    publishedAt: z.optional(text(0, 100)),
    importedAt: z.union([dateTime(), localDay()]),
  }),
  estimateBasis: estimateBasisSchema,
  reviewStatus: reviewStatusSchema,
  densityGPerMl: z.optional(positiveAmount()),
  edibleFraction: z.optional(positiveNumber().check(z.lte(1))),
  barcode: z.optional(text(0, 30)),
});
export type RecipeFoodSnapshot = z.infer<typeof recipeFoodSnapshotSchema>;

/**
 * Needs at least one ingredient and takes up to 100. Unknown keys are dropped on parsing, so a new
 * field must be added here or it is lost.
 */
export const userRecipeSchema = lenientRecord({
  id,
  /** One more at each save. */
  revision: z.int().check(z.gte(1)),
  names: namesSchema,
  ingredients: listOf(lenientRecord({ food: recipeFoodSnapshotSchema, grams: positiveAmount() }), 1, 100),
  /** The weight of the finished dish. */
  cookedYieldG: positiveAmount(),
  servings: positiveAmount(),
  note: text(0, 2000),
  updatedAtUtc: dateTime(),
});
export type UserRecipe = z.infer<typeof userRecipeSchema>;

/** One line of the grocery list. */
export const groceryItemSchema = lenientRecord({
  id,
  foodId: id,
  foodVersion: text(0, 100),
  state: foodStateSchema,
  names: namesSchema,
  grams: positiveAmount(),
  /** Bought. */
  checked: z.boolean(),
  /** The recipe that the item comes from. */
  recipeId: id,
});
/**
 * An item has no nutrients or allergens of its own; `foodId` and `foodVersion` say which food they
 * belong to.
 */
export type GroceryItem = z.infer<typeof groceryItemSchema>;
