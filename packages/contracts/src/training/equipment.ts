import * as z from 'zod/mini';
import {
  closedRecord,
  dateTime,
  listOf,
  localDay,
  numberIn,
  positiveNumber,
  text,
  uuidSchema,
} from '../ground/schema';

/** The parts of a gym that a user switches on and off, in the order in which lists show them. */
export const equipmentAreaSchema = z.enum([
  'weights',
  'machines',
  'cardio',
  'bars',
  'functional',
  'powerlifting',
  'strongman',
  'pool',
  'home',
]);
export type EquipmentArea = z.infer<typeof equipmentAreaSchema>;

export const equipmentStatusSchema = z.enum(['present', 'absent', 'unknown', 'temporarilyBusy']);
export type EquipmentStatus = z.infer<typeof equipmentStatusSchema>;

const equipmentId = text(1, 200);

/** An item that others use just now. */
const busyOverrideSchema = closedRecord({
  equipmentId,
  /** The workout in which it was marked. */
  sessionId: z.nullable(uuidSchema),
  observedAtUtc: dateTime(),
  expiresAtUtc: dateTime(),
  localDay: localDay(),
});
export type BusyOverride = z.infer<typeof busyOverrideSchema>;

/** What one place has to train with. The maps are keyed by equipment id. */
export const equipmentSnapshotSchema = closedRecord({
  id: text(1, 200),
  name: text(0, 2000),
  areas: z.optional(listOf(equipmentAreaSchema, 0, 9)),
  availability: z.record(equipmentId, equipmentStatusSchema),
  /** Plans only with items marked present. */
  confirmedOnly: z.boolean(),
  /** The smallest load step. */
  incrementsKg: z.record(equipmentId, positiveNumber().check(z.lte(100))),
  /** The only loads that an item offers. */
  availableLoadsKg: z.optional(z.record(equipmentId, listOf(numberIn(0, 2000), 0, 1000))),
  /** What a bar or another implement weighs when it is empty. */
  implementWeightsKg: z.optional(z.record(equipmentId, numberIn(0, 200))),
  busyOverrides: z.optional(listOf(busyOverrideSchema, 0, 100)),
});
export type EquipmentProfile = z.infer<typeof equipmentSnapshotSchema>;
