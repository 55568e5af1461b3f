/*
 * Checks a stored meal plan from the outside in: the plan holds days, a day holds meals, a meal
 * holds items. The number, cost and id helpers are shared by all these levels, so changing one
 * moves its limits everywhere. The closing cast tells the compiler that the result is a
 * NutritionPlan without comparing the two, so a change to that type has to be made here by hand
 * too.
 */
import { checks, mealSlotSchema } from '@velmo/contracts';
import * as z from 'zod/mini';
import type { NutritionPlan } from './meal-plan';

const { dateTime, lenientRecord, listOf, localDay, numberIn, text } = checks;

const amount = () => numberIn(0, 1_000_000);
/**
 * Null is a value of its own here, apart from a cost of 0.
 */
const cost = () => z.nullable(amount());
const id = () => text(1, 200);
const macros = { proteinG: amount(), carbG: amount(), fatG: amount() };

const itemSchema = lenientRecord({
  id: id(),
  foodId: id(),
  grams: amount(),
  portion: lenientRecord({
    value: amount(),
    unit: z.enum(['g', 'serving', 'piece']),
    portionId: z.optional(text(0, 200)),
  }),
  kcal: amount(),
  ...macros,
  cost: cost(),
  swappedFrom: z.optional(id()),
});

/**
 * A swap takes templateId and names off a meal, so both may be absent.
 */
const mealSchema = lenientRecord({
  id: id(),
  slot: mealSlotSchema,
  templateId: z.optional(id()),
  names: z.optional(lenientRecord({ ar: text(0, 2000), en: text(0, 2000) })),
  items: listOf(itemSchema, 0, 50),
  kcal: amount(),
  ...macros,
  cost: cost(),
});

const daySchema = lenientRecord({
  day: localDay(),
  dayType: z.enum(['training', 'rest']),
  targets: lenientRecord({ energyKcal: amount(), ...macros }),
  meals: listOf(mealSchema, 0, 20),
  totals: lenientRecord({ energyKcal: amount(), ...macros, fiberG: amount() }),
  cost: cost(),
  qualityProteinShare: z.nullable(numberIn(0, 1)),
});

/** A meal plan as the user's account keeps it for their other phones. */
export const nutritionPlanSchema = lenientRecord({
  id: id(),
  version: z.literal(1),
  createdAtUtc: dateTime(),
  engineVersion: text(0, 200),
  country: text(0, 20),
  currency: text(0, 20),
  preferencesFingerprint: text(0, 200),
  formula: z.record(text(0, 100), z.unknown()),
  days: listOf(daySchema, 0, 31),
  weekCost: cost(),
  gaps: listOf(
    lenientRecord({ nutrient: text(0, 100), percentOfTarget: amount(), suggestions: listOf(id(), 0, 50) }),
    0,
    100,
  ),
  notes: listOf(text(0, 100), 0, 20),
}) as unknown as z.ZodMiniType<NutritionPlan>;
