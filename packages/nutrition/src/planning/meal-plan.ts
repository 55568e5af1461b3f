import { checks, mealSlotSchema, nutritionFormulaShape } from '@velmo/contracts';
import * as z from 'zod/mini';
import { nutritionTargetsSchema } from '../targets/nutrition-targets';

const { closedRecord, dateTime, listOf, localDay, localizedText, text } = checks;

const id = () => text(1, 200);
/** In the plan's currency; null where a food has no price. */
const cost = () => z.nullable(z.number());
const energyAndMacros = { kcal: z.number(), proteinG: z.number(), carbG: z.number(), fatG: z.number() };

const nutritionPlanItemSchema = closedRecord({
  id: id(),
  foodId: id(),
  /** Edible grams. */
  grams: z.number(),
  portion: closedRecord({
    value: z.number(),
    unit: z.enum(['g', 'serving', 'piece']),
    portionId: z.optional(id()),
  }),
  ...energyAndMacros,
  cost: cost(),
  /** The food that stood here before the first swap. */
  swappedFrom: z.optional(id()),
});
export type NutritionPlanItem = z.infer<typeof nutritionPlanItemSchema>;

const nutritionPlanMealSchema = closedRecord({
  id: id(),
  slot: mealSlotSchema,
  /** Set, as `names`, where the meal is a whole meal template. */
  templateId: z.optional(id()),
  names: z.optional(localizedText(0, 500)),
  items: listOf(nutritionPlanItemSchema, 0, 100),
  ...energyAndMacros,
  cost: cost(),
});
export type NutritionPlanMeal = z.infer<typeof nutritionPlanMealSchema>;

const nutritionPlanDaySchema = closedRecord({
  day: localDay(),
  dayType: z.enum(['training', 'rest']),
  targets: nutritionTargetsSchema,
  /** In the order in which the day shows them. */
  meals: listOf(nutritionPlanMealSchema, 0, 20),
  totals: z.extend(nutritionTargetsSchema, { fiberG: z.number() }),
  cost: cost(),
  /** The share of the protein that comes from foods of good protein quality, 0 to 1. */
  qualityProteinShare: z.nullable(z.number()),
});
export type NutritionPlanDay = z.infer<typeof nutritionPlanDaySchema>;

/** A micronutrient that the plan leaves short. */
const nutritionPlanGapSchema = closedRecord({
  nutrient: id(),
  percentOfTarget: z.number(),
  /** Foods that would help. */
  suggestions: listOf(id(), 0, 100),
});
export type NutritionPlanGap = z.infer<typeof nutritionPlanGapSchema>;

const nutritionPlanNoteSchema = z.enum([
  'over_budget',
  'protein_short',
  'empty_meal_constraints_too_strict',
  'kcal_off_target',
]);
export type NutritionPlanNote = z.infer<typeof nutritionPlanNoteSchema>;

/** The meals of a week. */
export const nutritionPlanSchema = closedRecord({
  id: id(),
  version: z.literal(1),
  createdAtUtc: dateTime(),
  /** The planner that made it. */
  engineVersion: text(0, 200),
  country: text(0, 20),
  currency: text(0, 20),
  /** Tells whether the preferences have changed since. */
  preferencesFingerprint: text(0, 100_000),
  formula: closedRecord(nutritionFormulaShape),
  days: listOf(nutritionPlanDaySchema, 0, 31),
  weekCost: cost(),
  gaps: listOf(nutritionPlanGapSchema, 0, 100),
  notes: listOf(nutritionPlanNoteSchema, 0, 20),
});
export type NutritionPlan = z.infer<typeof nutritionPlanSchema>;
