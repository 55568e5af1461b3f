import { checks, nutritionGoalSchema } from '@velmo/contracts';
import * as z from 'zod/mini';

const { dateTime, lenientRecord, listOf, localDay, numberIn, positiveNumber, text } = checks;

const fingerprint = text(0, 1_000_000);
const energyKcal = () => positiveNumber().check(z.lte(10_000));

/** The user's word that a day's food log is complete, for the meals that it held then. */
const foodDayConfirmationSchema = lenientRecord({ fingerprint, confirmedAtUtc: dateTime() });
export type FoodDayConfirmation = z.infer<typeof foodDayConfirmationSchema>;

const reviewTargetsSchema = lenientRecord({
  energyKcal: energyKcal(),
  proteinG: numberIn(0, 1000),
  carbG: numberIn(0, 2000),
  fatG: numberIn(0, 1000),
});

/** A change of the targets that the user accepted. */
const nutritionAdjustmentSchema = lenientRecord({
  id: text(1, 200),
  acceptedAtUtc: dateTime(),
  reviewAtUtc: dateTime(),
  before: reviewTargetsSchema,
  after: reviewTargetsSchema,
  evidenceFingerprint: fingerprint,
  trendKgPerWeek: z.nullable(z.number()),
  undoneAtUtc: z.optional(dateTime()),
});
export type NutritionAdjustment = z.infer<typeof nutritionAdjustmentSchema>;

const nutritionReviewSettingsSchema = lenientRecord({
  goal: nutritionGoalSchema,
  /** Illness, travel or a new scale makes the trend useless for now. */
  pause: z.boolean(),
  fasting: z.boolean(),
  /** A clinical context that needs a professional. */
  specialContext: z.boolean(),
  /** When the user last said, among all that a meal plan asks, whether they have one. */
  careToldAtUtc: z.optional(dateTime()),
  /** The targets are the user's or a clinician's own. */
  manualTargets: z.boolean(),
  /** Consent was given while the user was eligible: only older versions of the app ask it. */
  eligibleAdult: z.boolean(),
  /** The lowest energy that a proposal may reach. */
  minEnergyKcal: z.optional(energyKcal()),
  trendConsent: z.optional(lenientRecord({ status: z.enum(['granted', 'declined']), atUtc: dateTime() })),
  /** Changes accepted before it no longer count. */
  trendBaselineAtUtc: z.optional(dateTime()),
  /** What an accepted estimate has more than the app's own reckoning, or less. */
  estimateOffsetKcal: z.optional(z.number()),
  /** The least that the app tells them to eat: it stands until the targets are worked out for another body. */
  safeLimitKcal: z.optional(energyKcal()),
});
export type NutritionReviewSettings = z.infer<typeof nutritionReviewSettingsSchema>;

/** The weekly review of the targets by the weight's trend. */
export const nutritionReviewStateSchema = lenientRecord({
  /** By local day. */
  confirmations: z.record(localDay(), foodDayConfirmationSchema),
  settings: nutritionReviewSettingsSchema,
  /** Oldest first. */
  adjustments: listOf(nutritionAdjustmentSchema, 0, 200),
});
export type NutritionReviewState = z.infer<typeof nutritionReviewStateSchema>;
