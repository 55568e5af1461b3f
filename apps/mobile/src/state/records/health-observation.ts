import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';

const { closedRecord, dateTime, numberIn, text } = checks;

/** One reading of the phone's health store. */
export const healthObservationSchema = closedRecord({
  /** A reading imported again keeps it. */
  id: text(1, 300),
  source: z.enum(['health_connect', 'apple_health']),
  sourceRecordId: text(1, 200),
  kind: z.enum(['steps', 'cardio', 'active_energy', 'weight', 'sleep', 'resting_hr']),
  start: dateTime(),
  end: dateTime(),
  /** Steps, minutes (cardio, sleep), kcal, kg or beats a minute. */
  value: numberIn(0, 1_000_000),
  title: text(0, 100),
}).check(z.refine(({ start, end }) => Date.parse(end) > Date.parse(start)));
export type HealthObservation = z.infer<typeof healthObservationSchema>;
