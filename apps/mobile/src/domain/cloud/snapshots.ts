import {
  allergenSchema,
  checks,
  type EntityType,
  equipmentSnapshotSchema,
  nutritionFormulaSchema,
  nutritionPreferencesSchema,
  setEventSnapshotSchema,
  supplementLogSchema,
  supplementScheduleSchema,
  supplementSchema,
  trainingProfileSnapshotSchema,
} from '@velmo/contracts';
import { regionalSettingsSchema } from '@velmo/localisation';
import {
  customFoodSchema,
  groceryItemSchema,
  mealEntrySchema,
  nutritionBodySchema,
  nutritionReviewStateSchema,
  nutritionTargetsSchema,
  userRecipeSchema,
} from '@velmo/nutrition';
import { workoutSessionSchema } from '@velmo/training-engine';
import * as z from 'zod/mini';
import { bodyFactsSchema } from '../../state/records/body-facts';
import { bodyMeasurementSchema } from '../../state/records/body-measurement';
import { bodyweightSchema } from '../../state/records/bodyweight';
import { liftGoalSchema, muscleGoalSchema } from '../../state/records/goals';
import { gymProfileSchema } from '../../state/records/gym-profile';
import { ramadanSettingsSchema } from '../../state/records/ramadan-settings';
import { routineSchema } from '../../state/records/routine';
import { setCorrectionSchema } from '../../state/records/set-correction';

const { closedRecord, listOf, numberIn, text } = checks;

export const MAX_BODYWEIGHTS = 10_000;
export const MAX_CUSTOM_FOODS = 1000;
export const MAX_SUPPLEMENT_LOGS = 3000;

const unit = z.enum(['kg', 'lb']);

/** What belongs to the person rather than to one workout or meal. */
const profileSnapshotSchema = closedRecord({
  targets: nutritionTargetsSchema,
  customFoods: listOf(customFoodSchema, 0, MAX_CUSTOM_FOODS),
  bodyweights: listOf(bodyweightSchema, 0, MAX_BODYWEIGHTS),
  nutritionEnabled: z.boolean(),
  allergies: listOf(allergenSchema, 0, 9),
  unit,
  userRecipes: z.optional(listOf(userRecipeSchema, 0, 50)),
  groceryItems: z.optional(listOf(groceryItemSchema, 0, 1000)),
  nutritionReview: z.optional(nutritionReviewStateSchema),
  ramadan: z.optional(ramadanSettingsSchema),
  region: z.optional(regionalSettingsSchema),
  bodyMeasurements: z.optional(listOf(bodyMeasurementSchema, 0, 1000)),
  routines: z.optional(listOf(routineSchema, 0, 20)),
  liftGoals: z.optional(listOf(liftGoalSchema, 0, 100)),
  muscleGoals: z.optional(listOf(muscleGoalSchema, 0, 100)),
  nutritionPrefs: z.optional(nutritionPreferencesSchema),
  nutritionFormula: z.optional(nutritionFormulaSchema),
  nutritionBody: z.optional(nutritionBodySchema),
  customSupplements: z.optional(listOf(supplementSchema, 0, 100)),
  supplementSchedules: z.optional(listOf(supplementScheduleSchema, 0, 100)),
  supplementLogs: z.optional(listOf(supplementLogSchema, 0, MAX_SUPPLEMENT_LOGS)),
  priceOverrides: z.optional(z.record(text(1, 200), numberIn(0, 100_000))),
  lengthUnit: z.optional(z.enum(['metric', 'imperial'])),
  bodyFacts: z.optional(bodyFactsSchema),
});
export type ProfileSnapshot = z.infer<typeof profileSnapshotSchema>;

const preferencesSnapshotSchema = closedRecord({
  profile: trainingProfileSnapshotSchema,
  equipment: equipmentSnapshotSchema,
  gymProfiles: z.optional(listOf(gymProfileSchema, 1, 10)),
});
export type PreferencesSnapshot = z.infer<typeof preferencesSnapshotSchema>;

/** A set with the corrections that led to it. */
const setSnapshotSchema = z
  .extend(setEventSnapshotSchema, { correctionHistory: z.optional(listOf(setCorrectionSchema, 0, 1000)) })
  .check(
    z.refine(({ id, sessionId, userId, revision, correctionHistory = [] }) =>
      correctionHistory.every(
        (correction) =>
          correction.after.id === id &&
          correction.sessionId === sessionId &&
          correction.ownerId === userId &&
          correction.after.revision <= revision,
      ),
    ),
  );
export type SetSnapshot = z.infer<typeof setSnapshotSchema>;

const snapshotSchemas = {
  profile: profileSnapshotSchema,
  preferences: preferencesSnapshotSchema,
  workout: workoutSessionSchema,
  set: setSnapshotSchema,
  food_log: mealEntrySchema,
  gym_equipment: z.unknown(),
} satisfies Record<EntityType, z.ZodMiniType>;

type Snapshots = { readonly [Type in EntityType]: z.infer<(typeof snapshotSchemas)[Type]> };

/** The full local record in a payload. Throws when it isn't one that this device can hold. */
export function snapshotFor<Type extends EntityType>(
  entityType: Type,
  payload: { readonly sourceSnapshot?: unknown },
): Snapshots[Type] {
  return snapshotSchemas[entityType].parse(payload.sourceSnapshot) as Snapshots[Type];
}
