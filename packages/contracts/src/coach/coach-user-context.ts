/*
 * Joins the schemas of training, food, equipment, notices and memory into one closed record, so a
 * limit changed in any of them also changes what is accepted here. Version, time, time zone and
 * profile are required; the other sections may be missing, but one that is present must pass its
 * own schema. The version must equal `COACH_ACTIONS_VERSION`, so raising that constant refuses
 * contexts that still carry the old number. No check here compares sections: `physique` and
 * `memory.physique` may disagree, and their `daysAgo` even has different limits, 3650 and 730.
 */
import * as z from 'zod/mini';
import { muscleIdSchema } from '../body/body';
import { nutritionFormulaSchema, nutritionPreferencesSchema } from '../food/nutrition';
import { nutritionGoalSchema, targetsModeSchema } from '../food/nutrition-goal';
import { closedRecord, dateTime, integerIn, listOf, numberIn, text } from '../ground/schema';
import { equipmentSnapshotSchema } from '../training/equipment';
import { trainingProfileSnapshotSchema } from '../training/training-profile';
import { COACH_ACTIONS_VERSION } from './coach-actions';
import { coachMemorySchema } from './coach-memory';
import { coachNoticeRecordSchema, coachNotificationPrefsSchema } from './coach-notices';

/** The user's settings as they travel with every request to the cloud coach. */
export const coachUserContextSchema = closedRecord({
  version: z.literal(COACH_ACTIONS_VERSION),
  nowUtc: dateTime(),
  timezone: text(1, 80),
  languageTag: z.optional(text(2, 35)),
  profile: trainingProfileSnapshotSchema,
  /** Of the current place. */
  equipment: z.optional(equipmentSnapshotSchema),
  nutrition: z.optional(
    closedRecord({
      prefs: z.optional(nutritionPreferencesSchema),
      formula: z.optional(nutritionFormulaSchema),
      goal: z.optional(nutritionGoalSchema),
      targetsMode: z.optional(targetsModeSchema),
      context: z.optional(z.enum(['none', 'pregnancy', 'lactation'])),
      /** Whether nutrition is tracked at all. */
      enabled: z.boolean(),
    }),
  ),
  /** For each day. */
  targets: z.optional(
    closedRecord({
      energyKcal: numberIn(0, 10_000),
      proteinG: numberIn(0, 1000),
      carbG: numberIn(0, 2000),
      fatG: numberIn(0, 1000),
    }),
  ),
  notifications: z.optional(closedRecord({ enabled: z.boolean(), prefs: coachNotificationPrefsSchema })),
  places: z.optional(listOf(closedRecord({ id: text(1, 200), name: text(0, 80) }), 0, 20)),
  /** From the latest assessed physique check. */
  physique: z.optional(
    closedRecord({
      lagging: listOf(muscleIdSchema, 0, 3),
      daysAgo: z.nullable(integerIn(0, 3650)),
      everyWeeks: z.optional(integerIn(2, 6)),
      reminders: z.optional(z.boolean()),
    }),
  ),
  memory: z.optional(coachMemorySchema),
  recentNotices: z.optional(listOf(coachNoticeRecordSchema, 0, 30)),
  /** The exercise that the user asks about. */
  currentExerciseId: z.optional(text(1, 100)),
});
/**
 * Carries the shape but not the limits: a list of 31 notices or an energy target of 20,000 kcal
 * fits this type and is still refused when parsed.
 */
export type CoachUserContext = z.infer<typeof coachUserContextSchema>;
