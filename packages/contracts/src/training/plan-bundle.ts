import * as z from 'zod/mini';
import { muscleIdSchema } from '../body/body';
import { closedRecord, dateTime, integerIn, listOf, numberIn, openRecord, text } from '../ground/schema';
import { equipmentSnapshotSchema } from './equipment';
import { trainingProfileSnapshotSchema } from './training-profile';
import { trainingStyleSchema } from './training-styles';

/** The only version of a bundle that the app accepts. */
export const PLAN_BUNDLE_SCHEMA_VERSION = 1;

/** The days that one bundle covers. */
export const PLAN_BUNDLE_DAYS = 7;
/** Its own week, and the half year in which a phone without a network goes on with it. */
export const PLAN_BUNDLE_VALID_DAYS = 189;

/** The most alternative exercises that a bundle lists for one block of a session. */
export const PLAN_BUNDLE_MAX_ALTERNATIVES = 3;

/** The most set events that a request carries. */
export const PLAN_BUNDLE_MAX_EVENTS = 4000;
export const PLAN_BUNDLE_MAX_WORKOUTS = 400;
export const PLAN_BUNDLE_HISTORY_DAYS = 120;
export const PLAN_BUNDLE_SIGNATURE_ALG = 'Ed25519';

/** Lets a phone whose clock runs behind the server's use a bundle that was just issued. */
const MAX_CLOCK_LAG_MS = 36 * 60 * 60 * 1000;

/** How the user feels today. */
export const planBundleFeedbackSchema = closedRecord({
  restRequested: z.optional(z.boolean()),
  urgentSymptoms: z.optional(z.boolean()),
  illness: z.optional(z.boolean()),
  unsupportedMedicalContext: z.optional(z.boolean()),
  unresolvedInjury: z.optional(z.boolean()),
  /** Movement patterns that hurt. */
  painPatterns: z.optional(listOf(text(0, 100), 0, 50)),
  painMuscles: z.optional(listOf(muscleIdSchema, 0, 20)),
  soreness: z.optional(z.partialRecord(muscleIdSchema, z.literal([0, 1, 2, 3]))),
  energy: z.optional(z.enum(['low', 'normal', 'high'])),
  sleep: z.optional(z.enum(['poor', 'ok', 'good'])),
  poorSleepNights: z.optional(integerIn(0, 30)),
  cycleSymptoms: z.optional(z.enum(['none', 'mild', 'moderate', 'strong'])),
});
export type PlanBundleFeedback = z.infer<typeof planBundleFeedbackSchema>;

/** What kind of plan is asked for. */
export const planBundleOptionsSchema = closedRecord({
  style: z.optional(trainingStyleSchema),
  placeId: z.optional(text(1, 200)),
  durationMinutes: z.optional(integerIn(10, 180)),
  /** Plans a session even on a day without training. */
  ignoreScheduledDay: z.optional(z.boolean()),
  todayOnly: z.optional(z.boolean()),
  crowdedGym: z.optional(z.boolean()),
  /** The key under which the app keeps the answer. */
  variant: z.optional(text(0, 400)),
});
export type PlanBundleOptions = z.infer<typeof planBundleOptionsSchema>;

/** An earlier plan as the next request tells of it. */
export const planBundlePreviousPlanSchema = openRecord({
  id: text(1, 200),
  focus: text(0, 100),
  createdAtUtc: dateTime(),
  durationMinutes: integerIn(5, 240),
  blocks: listOf(
    openRecord({
      exerciseId: text(1, 200),
      sets: integerIn(0, 50),
      repRange: z.tuple([integerIn(0, 1000), integerIn(0, 1000)]),
    }),
    0,
    40,
  ),
});

/** What the sets of a workout don't tell. */
export const planBundleWorkoutSchema = closedRecord({
  sessionId: text(1, 200),
  /** Cardio, mobility, care and the like: no such session takes the place of a day's lifting. */
  light: z.optional(z.literal(true)),
  /** Exercises that were done only because the kit was taken, each with the one that they stood in for. */
  standIns: z.optional(z.record(text(1, 200), text(1, 200))),
  /** Exercises whose weight was lowered slowly, so that fewer reps went. */
  slow: z.optional(listOf(text(1, 200), 1, 40)),
  /** The reps that the plan asked of each set at the least, by exercise. */
  reps: z.optional(z.record(text(1, 200), integerIn(1, 1000))),
  /** What the plan asked for in each hand, by exercise: at home somebody may have had none that heavy. */
  dumbbellsKg: z.optional(z.record(text(1, 200), numberIn(0, 2000))),
});
export type PlanBundleWorkout = z.infer<typeof planBundleWorkoutSchema>;

/** What the server needs to plan. The long lists are checked by their length alone. */
export const planBundleRequestSchema = closedRecord({
  profile: trainingProfileSnapshotSchema,
  equipment: equipmentSnapshotSchema,
  /** Recent set events. */
  events: z.optional(listOf(z.unknown(), 0, PLAN_BUNDLE_MAX_EVENTS)),
  /** Those of which there is something to tell. */
  workouts: z.optional(listOf(z.unknown(), 0, PLAN_BUNDLE_MAX_WORKOUTS)),
  now: dateTime(),
  timezone: z.optional(text(1, 100)),
  /** In which the user loads today; without it, the unit of the last set counts. */
  unit: z.optional(z.enum(['kg', 'lb'])),
  feedback: z.optional(planBundleFeedbackSchema),
  bodyweightKg: z.optional(z.nullable(numberIn(30, 350))),
  careCheckIns: z.optional(listOf(z.unknown(), 0, 400)),
  previousPlans: z.optional(listOf(z.unknown(), 0, 12)),
  options: z.optional(planBundleOptionsSchema),
});
export type PlanBundleRequest = z.infer<typeof planBundleRequestSchema>;

/** The part of a bundle that its signature is made over, as canonical JSON. */
export function planBundlePayload<B extends object>(bundle: B): Omit<B, 'signature'> {
  const { signature: _signature, ...payload }: B & { readonly signature?: unknown } = bundle;
  return payload;
}

export type PlanBundleUnusableReason = 'schema' | 'user' | 'expired' | 'future';

/** The fields that tell whether a bundle may be used. They come from a server or a cache, so any may be off. */
type BundleTerms = {
  readonly schemaVersion?: unknown;
  readonly userId?: unknown;
  readonly issuedAt?: unknown;
  readonly expiresAt?: unknown;
};

/** Why a bundle can't be used by this user at this time, or null when it can. */
export function planBundleUnusableReason(
  bundle: BundleTerms | null | undefined,
  context: { readonly userId?: string | null | undefined; readonly now: string },
): PlanBundleUnusableReason | null {
  if (bundle?.schemaVersion !== PLAN_BUNDLE_SCHEMA_VERSION) return 'schema';
  if (bundle.userId !== context.userId) return 'user';
  const nowMs = instantMs(context.now);
  // What can't be read is NaN, which no comparison holds for.
  if (!(nowMs < instantMs(bundle.expiresAt))) return 'expired';
  return instantMs(bundle.issuedAt) - nowMs <= MAX_CLOCK_LAG_MS ? null : 'future';
}

const instant = dateTime();

/** NaN when the value isn't a date and time; `Date.parse` alone would also read "March 7". */
function instantMs(value: unknown): number {
  const read = instant.safeParse(value);
  return read.success ? Date.parse(read.data) : Number.NaN;
}
