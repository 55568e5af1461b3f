import * as z from 'zod/mini';
import {
  closedRecord,
  integerIn,
  listOf,
  localizedText,
  numberIn,
  text,
  trimmedText,
  utcDateTime,
  uuidSchema,
} from '../ground/schema';
import { nutritionFormulaSchema } from './nutrition';
import { nutritionGoalSchema } from './nutrition-goal';

/** Requests that may wait for one dietitian's reply; the server keeps this limit and the next. */
export const MAX_OPEN_NUTRITION_REVIEWS = 1;
export const MAX_NUTRITION_REVIEWS_PER_WEEK = 4;

const energyKcal = () => numberIn(0, 10_000);
const nutrientG = () => numberIn(0, 2000);
const share = () => numberIn(0, 1);
const shortName = () => text(0, 30);

/** A week of eating, as a dietitian sees it. */
export const nutritionReviewPacketSchema = closedRecord({
  generatedAt: utcDateTime(),
  days: integerIn(1, 28),
  loggedDays: integerIn(0, 28),
  goal: nutritionGoalSchema,
  targets: closedRecord({
    energyKcal: energyKcal(),
    proteinG: nutrientG(),
    carbG: nutrientG(),
    fatG: nutrientG(),
    fiberG: nutrientG(),
  }),
  /** Per logged day. */
  averages: closedRecord({
    energyKcal: energyKcal(),
    energyLow: energyKcal(),
    energyHigh: energyKcal(),
    /** Null where the log doesn't tell. */
    proteinG: z.nullable(nutrientG()),
    carbG: z.nullable(nutrientG()),
    fatG: z.nullable(nutrientG()),
    fiberG: z.nullable(nutrientG()),
  }),
  weightTrendKgPerWeek: z.nullable(numberIn(-5, 5)),
  diet: closedRecord({
    pattern: shortName(),
    halal: z.boolean(),
    /** With intolerances. */
    allergies: listOf(shortName(), 0, 12),
    budgetPerDay: z.nullable(numberIn(0, 100_000)),
    currency: text(0, 8),
  }),
  risks: listOf(
    closedRecord({
      nutrient: shortName(),
      risk: z.enum(['high', 'moderate', 'watch', 'low', 'unknown']),
      percentOfTarget: numberIn(0, 10_000),
      /** Share of the logged food whose amount of the nutrient is known. */
      coverage: share(),
    }),
    0,
    25,
  ),
  missingData: listOf(
    closedRecord({
      nutrient: shortName(),
      /** Share of the energy that came from foods without data on the nutrient. */
      unknownShare: share(),
    }),
    0,
    25,
  ),
  topFoods: listOf(
    closedRecord({
      name: localizedText(0, 120),
      kcalPerDay: energyKcal(),
      grade: z.nullable(z.enum(['A', 'B', 'C', 'D', 'E'])),
      /** How often it was logged. */
      times: integerIn(0, 500),
    }),
    0,
    15,
  ),
  /** Shares of the energy from foods of each grade. */
  gradeShare: closedRecord({ A: share(), B: share(), C: share(), D: share(), E: share() }),
  formula: nutritionFormulaSchema,
});
export type NutritionReviewPacket = z.infer<typeof nutritionReviewPacketSchema>;

export const nutritionReviewRequestSchema = closedRecord({
  coachId: uuidSchema,
  packet: nutritionReviewPacketSchema,
  question: z.optional(trimmedText(0, 500)),
});
export type NutritionReviewRequest = z.infer<typeof nutritionReviewRequestSchema>;

const foodId = () => text(0, 120);

/** One change that a dietitian proposes and the user can apply and undo. */
export const nutritionReviewChangeSchema = z.discriminatedUnion('field', [
  closedRecord({
    field: z.literal('formula'),
    value: nutritionFormulaSchema.check(
      z.refine((formula) => Object.values(formula).some((value) => value !== undefined)),
    ),
  }),
  closedRecord({
    field: z.literal('dislike'),
    foodIds: z.optional(listOf(foodId(), 0, 10)),
    keywords: z.optional(listOf(trimmedText(2, 40), 0, 6)),
  }),
  closedRecord({ field: z.literal('regenerate'), scope: z.literal('week') }),
]);
export type NutritionReviewChange = z.infer<typeof nutritionReviewChangeSchema>;

export const nutritionReviewReplySchema = closedRecord({
  verdict: z.enum(['looks_good', 'adjust', 'see_doctor']),
  note: trimmedText(1, 800),
  eatMore: listOf(trimmedText(1, 80), 0, 6),
  eatLess: listOf(trimmedText(1, 80), 0, 6),
  changes: listOf(nutritionReviewChangeSchema, 0, 6),
}).check(
  z.refine(
    ({ verdict, changes }) => verdict !== 'see_doctor' || changes.length === 0,
    "A see-a-doctor reply can't change the plan.",
  ),
);
export type NutritionReviewReply = z.infer<typeof nutritionReviewReplySchema>;

export const nutritionReviewStatusSchema = z.enum(['pending', 'replied', 'applied', 'dismissed']);
export type NutritionReviewStatus = z.infer<typeof nutritionReviewStatusSchema>;

/** What the user did with a reply. */
export const nutritionReviewRespondSchema = closedRecord({
  action: z.enum(['apply', 'dismiss', 'undo']),
  /** The settings before the changes were applied, so that they can be undone on any device. */
  before: z.optional(
    closedRecord({
      formula: nutritionFormulaSchema,
      dislikedFoodIds: listOf(foodId(), 0, 300),
      dislikedKeywords: listOf(text(0, 40), 0, 60),
    }),
  ),
});
export type NutritionReviewRespond = z.infer<typeof nutritionReviewRespondSchema>;
