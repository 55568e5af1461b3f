/*
 * Validates a fasting schedule field by field, then as a whole: its length in days and two
 * distinct meal times.
 */
import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';

const { clockTime, lenientRecord } = checks;

const LONGEST_MS = 60 * 24 * 60 * 60 * 1000;

/** The user's fasting schedule, in local days and times. */
export const ramadanSettingsSchema = lenientRecord({
  enabled: z.boolean(),
  startDate: z.iso.date(),
  endDate: z.iso.date(),
  iftarTime: clockTime(),
  /** When suhoor ends. */
  suhoorTime: clockTime(),
  trainingTime: clockTime(),
  demand: z.enum(['usual', 'lighter']),
}).check(
  z.refine(({ startDate, endDate, iftarTime, suhoorTime }) => {
    // Date-only strings parse as midnight UTC, so the phone's zone and clock changes don't matter:
    // 18 February to 19 March 2026 gives 29 days.
    const lengthMs = Date.parse(endDate) - Date.parse(startDate);
    // Equal dates give 0 and pass.
    return lengthMs >= 0 && lengthMs <= LONGEST_MS && iftarTime !== suhoorTime;
  }, 'Check the dates and distinct iftar/suhoor times.'),
);
export type RamadanSettings = z.infer<typeof ramadanSettingsSchema>;
