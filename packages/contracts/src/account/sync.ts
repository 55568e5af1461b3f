import * as z from 'zod/mini';
import { supplementLogSchema } from '../food/supplements';
import { canonicalJson } from '../ground/canonical-json';
import {
  closedRecord,
  countryCode,
  dateTime,
  listOf,
  localDay,
  numberIn,
  text,
  uuidSchema,
} from '../ground/schema';
import { equipmentStatusSchema } from '../training/equipment';
import { trainingProfileSnapshotSchema } from '../training/training-profile';
import { accountLocaleSchema } from './account';

const MAX_SNAPSHOT_LENGTH = 524_288;
const MAX_SNAPSHOT_LEVELS = 30;

/** What is synchronised, each with a payload record of its own. */
export const entityTypeSchema = z.enum([
  'workout',
  'set',
  'food_log',
  'preferences',
  'gym_equipment',
  'profile',
  'supplement_log',
]);
export type EntityType = z.infer<typeof entityTypeSchema>;

/** One local change on its way to the server. */
export const syncOperationSchema = closedRecord({
  /** The server acknowledges by it. */
  operationId: uuidSchema,
  deviceId: uuidSchema,
  entityId: uuidSchema,
  entityType: entityTypeSchema,
  action: z.enum(['create', 'update', 'delete']),
  /** The revision that the change was made on; null for a create. */
  baseRevision: z.nullable(z.int().check(z.gte(0))),
  clientOccurredAt: dateTime(),
  schemaVersion: z.literal(1),
  /** Judged by `entityPayloadSchemas`; null for a delete. */
  payload: z.optional(z.unknown()),
});
export type SyncOperation = z.infer<typeof syncOperationSchema>;

/** The full local record behind an entity, from which another device restores it exactly. */
export type SourceSnapshot = { readonly [key: string]: unknown };

const sourceSnapshot = z.optional(z.custom<SourceSnapshot>(isSourceSnapshot));

export const workoutPayloadSchema = closedRecord({
  startedAt: dateTime(),
  /** Null while the workout runs. */
  completedAt: z.nullable(dateTime()),
  title: text(0, 120),
  status: z.enum(['draft', 'active', 'completed']),
  /** The day of the start in the user's time zone. */
  localDate: localDay(),
  timezone: text(0, 100),
  /** The version of the engine that made the plan. */
  planVersion: z.nullable(text(0, 100)),
  sourceSnapshot,
});
export type WorkoutPayload = z.infer<typeof workoutPayloadSchema>;

export const setPayloadSchema = closedRecord({
  workoutId: uuidSchema,
  exerciseId: text(1, 100),
  side: z.enum(['bilateral', 'notApplicable', 'left', 'right']),
  setType: z.enum(['warmup', 'working', 'drop', 'technique', 'skill', 'cardio']),
  loadMode: z.enum(['total', 'per_hand', 'bodyweight', 'added', 'assistance', 'machine', 'none']),
  loadKg: z.nullable(numberIn(0, 1000)),
  reps: z.nullable(numberIn(0, 1000)),
  durationSeconds: z.nullable(numberIn(0, 86_400)),
  /** Reps in reserve. */
  rir: z.nullable(numberIn(0, 10)),
  occurredAt: dateTime(),
  distanceMeters: z.optional(z.nullable(numberIn(0, 500_000))),
  avgHeartRate: z.optional(z.nullable(numberIn(30, 250))),
  incline: z.optional(z.nullable(numberIn(-10, 40))),
  level: z.optional(z.nullable(numberIn(0, 100))),
  /** Rating of perceived exertion. */
  rpe: z.optional(z.nullable(numberIn(1, 10))),
  sourceSnapshot,
}).check(
  z.refine(({ reps, durationSeconds }) => reps !== null || durationSeconds !== null, {
    error: 'Reps or duration required',
  }),
);
export type SetPayload = z.infer<typeof setPayloadSchema>;

export const foodLogPayloadSchema = closedRecord({
  foodId: text(1, 100),
  meal: z.enum(['breakfast', 'lunch', 'dinner', 'snack']),
  grams: z.number().check(z.gt(0), z.lte(10_000)),
  loggedAt: dateTime(),
  kcal: z.nullable(numberIn(0, 20_000)),
  proteinG: z.nullable(numberIn(0, 2000)),
  carbsG: z.nullable(numberIn(0, 5000)),
  fatG: z.nullable(numberIn(0, 2000)),
  source: z.enum(['catalog', 'recipe', 'manual', 'confirmed_photo']),
  notes: text(0, 2000),
  sourceSnapshot,
});
export type FoodLogPayload = z.infer<typeof foodLogPayloadSchema>;

const { shape: profile } = trainingProfileSnapshotSchema;

export const trainingPreferenceSchema = closedRecord({
  sessionDurationMinutes: profile.durationMinutes,
  daysPerWeek: profile.daysPerWeek,
  goal: profile.goal,
  split: profile.split,
  /** The ids of the equipment present. */
  equipmentFilter: listOf(text(1, 100), 0, 100),
  /** Restricted movement patterns and excluded exercise ids. */
  restrictions: listOf(text(1, 100), 0, 50),
  trainingTuning: profile.trainingTuning,
  trainingTuningStartedAtUtc: profile.trainingTuningStartedAtUtc,
  trainingFormula: profile.trainingFormula,
  trainingFormulaStartedAtUtc: profile.trainingFormulaStartedAtUtc,
  programAdjustments: profile.programAdjustments,
  calisthenics: profile.calisthenics,
  style: profile.style,
  hybridCalisthenics: profile.hybridCalisthenics,
  crossfit: profile.crossfit,
  powerlifting: profile.powerlifting,
  sourceSnapshot,
});
export type TrainingPreference = z.infer<typeof trainingPreferenceSchema>;

export const equipmentPayloadSchema = closedRecord({
  gymId: uuidSchema,
  equipmentId: text(1, 100),
  status: equipmentStatusSchema,
  observedAt: dateTime(),
  sourceSnapshot,
});

export const profileSchema = closedRecord({
  locale: accountLocaleSchema,
  country: countryCode(),
  /** By its form alone: an older phone may not know the zone yet. */
  timezone: text(1, 100).check(z.regex(/^[A-Za-z][\w+/-]*$/)),
  adultConfirmed: z.boolean(),
  heightCm: z.nullable(numberIn(100, 250)),
  bodyMassKg: z.nullable(numberIn(30, 350)),
  displayName: text(0, 80),
  sourceSnapshot,
});
export type Profile = z.infer<typeof profileSchema>;

const { shape: intake } = supplementLogSchema;

export const supplementLogPayloadSchema = closedRecord({
  supplementId: intake.supplementId,
  localDay: intake.localDay,
  units: intake.units,
  takenAt: intake.takenAtUtc,
  sourceSnapshot,
});
export type SupplementLogPayload = z.infer<typeof supplementLogPayloadSchema>;

export const entityPayloadSchemas = Object.freeze({
  workout: workoutPayloadSchema,
  set: setPayloadSchema,
  food_log: foodLogPayloadSchema,
  preferences: trainingPreferenceSchema,
  gym_equipment: equipmentPayloadSchema,
  profile: profileSchema,
  supplement_log: supplementLogPayloadSchema,
} satisfies Record<EntityType, z.ZodMiniType>);

/** Whether a value is a record of JSON values within the limits on depth and length. */
export function isSourceSnapshot(snapshot: unknown): boolean {
  // Every character counted here is in the text too, so one far too long is never written.
  let room = MAX_SNAPSHOT_LENGTH;
  return (
    isPlainRecord(snapshot) && fits(snapshot, 0) && canonicalJson(snapshot).length <= MAX_SNAPSHOT_LENGTH
  );

  function fits(value: unknown, level: number): boolean {
    room -= typeof value === 'string' ? value.length : 1;
    if (room < 0 || level > MAX_SNAPSHOT_LEVELS) return false;
    if (typeof value === 'number') return Number.isFinite(value);
    if (typeof value !== 'object') return typeof value === 'string' || typeof value === 'boolean';
    if (value === null) return true;
    if (Array.isArray(value)) return listFits(value, level + 1);
    return isPlainRecord(value) && recordFits(value, level + 1);
  }

  function listFits(list: readonly unknown[], level: number): boolean {
    for (let index = 0; index < list.length; index++) {
      if (!fits(list[index], level)) return false;
    }
    return true;
  }

  function recordFits(record: SourceSnapshot, level: number): boolean {
    return Object.keys(record).every((key) => {
      room -= key.length;
      // An undefined member counts as missing.
      return record[key] === undefined || fits(record[key], level);
    });
  }
}

function isPlainRecord(value: unknown): value is SourceSnapshot {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}
