/*
 * Validates one tape measurement of a body part, its type derived from the schema.
 */
import { checks, uuidSchema } from '@velmo/contracts';
import * as z from 'zod/mini';

const { closedRecord, dateTime, numberIn } = checks;

/**
 * The enum below is built from this list, so a site added here is accepted there.
 */
export const measurementSites = Object.freeze(['waist', 'chest', 'hips', 'arm', 'thigh', 'calf'] as const);
export type MeasurementSite = (typeof measurementSites)[number];

export const bodyMeasurementSchema = closedRecord({
  id: uuidSchema,
  date: dateTime(),
  site: z.enum(measurementSites),
  /** Around the body. */
  cm: numberIn(5, 300),
});
export type BodyMeasurement = z.infer<typeof bodyMeasurementSchema>;
