import * as z from 'zod/mini';
import { closedRecord, countryCode, listOf, numberIn, text, trimmedText, uuidSchema } from '../ground/schema';

const LONGEST_IMAGE_TEXT = 4 * 1024 * 1024;

export const photoPreparationSchema = z.enum([
  'raw',
  'boiled',
  'grilled',
  'fried',
  'deep_fried',
  'baked',
  'stewed',
  'sauteed',
  'mixed',
  'unknown',
]);
export type PhotoPreparation = z.infer<typeof photoPreparationSchema>;

/** One food on the plate, as estimated. */
export const mealEstimateItemSchema = closedRecord({
  nameEn: text(1, 80),
  nameAr: text(1, 80),
  /** The plain English name by which the food is looked up. */
  matchName: text(1, 60),
  grams: numberIn(1, 3000),
  gramsLow: numberIn(1, 3000),
  gramsHigh: numberIn(1, 4000),
  preparation: photoPreparationSchema,
  confidence: z.enum(['low', 'medium', 'high']),
  per100: closedRecord({
    kcal: numberIn(0, 950),
    proteinG: numberIn(0, 100),
    carbG: numberIn(0, 100),
    fatG: numberIn(0, 100),
    fiberG: numberIn(0, 60),
    sugarG: numberIn(0, 100),
    sodiumMg: numberIn(0, 40_000),
  }),
});
export type MealEstimateItem = z.infer<typeof mealEstimateItemSchema>;

/** What a photo or a description seems to show. */
export const mealEstimateSchema = closedRecord({
  isFood: z.boolean(),
  dishNameEn: text(0, 80),
  dishNameAr: text(0, 80),
  items: listOf(mealEstimateItemSchema, 0, 12),
  /** Likely additions that can't be seen, such as oil. */
  hiddenExtras: listOf(text(0, 60), 0, 6),
  questionEn: text(0, 160),
  questionAr: text(0, 160),
});
export type MealEstimate = z.infer<typeof mealEstimateSchema>;

export const mealPhotoRequestSchema = closedRecord({
  requestId: uuidSchema,
  imageBase64: text(1, LONGEST_IMAGE_TEXT),
  mime: z.enum(['image/jpeg', 'image/png']),
  note: z.optional(trimmedText(0, 200)),
  country: z.optional(countryCode()),
});

export const mealTextRequestSchema = closedRecord({
  requestId: uuidSchema,
  text: trimmedText(2, 500),
  /** The estimate that the text corrects. */
  previous: z.optional(mealEstimateSchema),
  country: z.optional(countryCode()),
});
