import * as z from 'zod/mini';
import { closedRecord, dateTime, numberIn, text, uuidSchema } from '../ground/schema';

/** How a logged load is read. */
export const loadSemanticsSchema = z.enum([
  'barTotal',
  'perDumbbell',
  'machineStack',
  'plateLoadedPerSide',
  'addedToBodyweight',
  'assistance',
  'bodyweightOnly',
  'band',
  'unknown',
]);
export type LoadSemantics = z.infer<typeof loadSemanticsSchema>;

const id = text(1, 200);

const setLoadSchema = closedRecord({
  /** As the user entered it, in `unit`. */
  value: z.nullable(numberIn(0, 2000)),
  unit: z.nullable(z.enum(['kg', 'lb'])),
  semantics: loadSemanticsSchema,
  bodyweightKg: z.nullable(numberIn(0, 350)),
  bandId: z.nullable(id),
  equipmentCalibrationId: z.nullable(id),
});

/**
 * One revision of a logged or planned set. A later revision with the same id replaces it; one with
 * `deletedAtUtc` removes the set.
 */
export const setEventSnapshotSchema = closedRecord({
  id: uuidSchema,
  userId: id,
  sessionId: uuidSchema,
  revision: z.int().check(z.gte(1)),
  exerciseId: id,
  /** The exercise id itself when there is no variant. */
  variantId: id,
  equipmentInstanceId: z.nullable(id),
  occurredAtUtc: dateTime(),
  recordedAtUtc: dateTime(),
  source: z.enum(['manual', 'imported', 'wearable']),
  kind: z.enum(['warmup', 'working', 'technique', 'skill', 'dropSegment', 'cardio']),
  completion: z.enum(['completed', 'partial', 'aborted', 'planned']),
  side: z.enum(['left', 'right', 'bilateral', 'notApplicable']),
  /** Shared by the left and right events of one set. */
  pairedSetId: z.nullable(id),
  reps: z.nullable(numberIn(0, 1000)),
  durationSeconds: z.nullable(numberIn(0, 86_400)),
  load: setLoadSchema,
  /** Reps in reserve. */
  rir: z.nullable(numberIn(0, 10)),
  /** Rating of perceived exertion. */
  rpe: z.nullable(numberIn(0, 10)),
  effortLabel: z.nullable(z.enum(['easy', 'moderate', 'hard'])),
  /** Which of the three effort fields the user gave. */
  effortSource: z.enum(['reportedRir', 'reportedRpe', 'reportedLabel', 'unknown']),
  restBeforeSeconds: z.nullable(numberIn(0, 86_400)),
  /** The technique changed during the set, so its strength can't be compared. */
  techniqueChange: z.nullable(z.boolean()),
  painReported: z.boolean(),
  note: z.nullable(text(0, 2000)),
  /** Shared by a working set and its drop segments. */
  parentClusterId: z.nullable(id),
  deletedAtUtc: z.nullable(dateTime()),
  distanceMeters: z.optional(z.nullable(numberIn(0, 500_000))),
  avgHeartRate: z.optional(z.nullable(numberIn(30, 250))),
  incline: z.optional(z.nullable(numberIn(-10, 40))),
  level: z.optional(z.nullable(numberIn(0, 100))),
});
export type SetEvent = z.infer<typeof setEventSnapshotSchema>;
