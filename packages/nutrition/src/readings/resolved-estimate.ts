import { checks, mealEstimateItemSchema } from '@velmo/contracts';
import * as z from 'zod/mini';

const { listOf, numberIn, text } = checks;
const { preparation, confidence, per100 } = mealEstimateItemSchema.shape;

const grams = () => numberIn(0, 10_000);
const pair = z.object({ ar: text(0, 200), en: text(0, 200) });

/** One food of an estimated meal, matched with the food database. */
const resolvedEstimateItemSchema = z.object({
  key: text(1, 200),
  nameEn: text(0, 200),
  nameAr: text(0, 200),
  grams: grams(),
  /** Low and high grams. */
  range: z.readonly(z.tuple([grams(), grams()])),
  preparation,
  confidence,
  /** Null when no food fits. */
  foodId: z.nullable(text(1, 200)),
  source: z.enum(['database', 'estimate']),
  estimatePer100: per100,
  /** Other foods that it may be. */
  alternatives: z.readonly(listOf(text(1, 200), 0, 20)),
});
export type ResolvedEstimateItem = Readonly<z.infer<typeof resolvedEstimateItemSchema>>;

/** What the server makes of a photo or a description of a meal. */
export const resolvedMealEstimateSchema = z.object({
  isFood: z.boolean(),
  dish: pair,
  items: listOf(resolvedEstimateItemSchema, 0, 40),
  /** What a photo can't show, such as oil. */
  hiddenExtras: listOf(text(1, 60), 0, 12),
  question: z.optional(pair),
});
