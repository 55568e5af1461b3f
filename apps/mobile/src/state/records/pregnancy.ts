import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';

const { closedRecord, dateTime } = checks;

/** The latest one. It stays after its end, so that other phones hear of that too. */
export const pregnancySchema = closedRecord({
  toldAtUtc: dateTime(),
  endedAtUtc: z.optional(dateTime()),
});
export type Pregnancy = z.infer<typeof pregnancySchema>;
