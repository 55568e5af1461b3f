/*
 * Defines the shape of uploaded analytics events and filters properties before they go into one.
 * Both paths share one test, `isAllowed`: `actionProperties` silently drops what fails it, while
 * `analyticsEventSchema` refuses the whole event over a single failing property. Filtered
 * properties can therefore still fail the schema only by their number, since just the schema
 * limits an event to 20.
 */
import * as z from 'zod/mini';
import { closedRecord, dateTime, listOf, numberIn, uuidSchema } from '../ground/schema';
import { ANALYTICS_FIELDS, BOOLEAN_PROPERTIES, NUMBER_PROPERTIES } from './analytics-fields';

export { ANALYTICS_FIELDS };

export type AnalyticsEventName = keyof typeof ANALYTICS_FIELDS;

/** Too narrow for anything that a user writes: no spaces, and no letters beyond a to z. */
const valueSchema = z.union([
  z.string().check(z.maxLength(64), z.regex(/^[a-zA-Z0-9_./:[\]-]*$/)),
  numberIn(-100_000, 10_000_000),
  z.boolean(),
]);
export type AnalyticsValue = z.infer<typeof valueSchema>;

/** One anonymous event, as it is uploaded. */
export const analyticsEventSchema = closedRecord({
  id: uuidSchema,
  event: z.enum(Object.keys(ANALYTICS_FIELDS) as AnalyticsEventName[]),
  at: dateTime(),
  props: z.record(z.string(), valueSchema).check(z.refine((props) => Object.keys(props).length <= 20)),
  context: closedRecord({
    app_version: z.optional(valueSchema),
    platform: z.optional(valueSchema),
    locale: z.optional(valueSchema),
    unit: z.optional(valueSchema),
  }),
}).check(
  z.refine(({ event, props }) =>
    Object.entries(props).every(([name, value]) => isAllowed(event, name, value)),
  ),
);
export type AnalyticsEvent = z.infer<typeof analyticsEventSchema>;

/**
 * A batch without events is refused, as is one with more than 50, so a longer queue must be split.
 * Consent has to be literally true; false fails like a missing value.
 */
export const analyticsBatchSchema = closedRecord({
  installationId: uuidSchema,
  /** Lets the installation's events be erased later. */
  eraseKey: uuidSchema,
  consent: z.literal(true),
  events: listOf(analyticsEventSchema, 1, 50),
});

/** The candidates that this event may carry, unchanged; all others are dropped. */
export function actionProperties(
  event: AnalyticsEventName,
  candidates: Readonly<Record<string, unknown>>,
): Record<string, AnalyticsValue> {
  const allowed: Record<string, AnalyticsValue> = {};
  for (const [name, value] of Object.entries(candidates)) {
    if (isAllowed(event, name, value)) allowed[name] = value;
  }
  return allowed;
}

function isAllowed(event: AnalyticsEventName, name: string, value: unknown): value is AnalyticsValue {
  // Widened to plain strings so that `includes` accepts any name, not just the listed ones.
  const fields: readonly string[] = ANALYTICS_FIELDS[event];
  if (!fields.includes(name)) return false;
  // A listed name that is in neither set skips both type checks and may hold any value that
  // `valueSchema` takes.
  if (NUMBER_PROPERTIES.has(name) && typeof value !== 'number') return false;
  if (BOOLEAN_PROPERTIES.has(name) && typeof value !== 'boolean') return false;
  // Narrower than the general number range: 2 passes, but 2.5 and 4 don't.
  if (name === 'rating' && value !== 1 && value !== 2 && value !== 3) return false;
  return valueSchema.safeParse(value).success;
}
