import {
  checks,
  PLAN_BUNDLE_DAYS,
  PLAN_BUNDLE_MAX_ALTERNATIVES,
  PLAN_BUNDLE_SCHEMA_VERSION,
} from '@velmo/contracts';
import * as z from 'zod/mini';
import { reasonTokenSchema } from './reason-token';
import { planBlockSchema, sessionPlanSchema } from './session';

const { closedRecord, dateTime, integerIn, listOf, localDay, localizedText, text } = checks;

const id = text(1, 200);
const list = <Item extends z.core.$ZodType>(item: Item, max: number) => z.readonly(listOf(item, 0, max));
const reasons = list(reasonTokenSchema, 100);

/** What a day of rest offers to whoever wants to move all the same. */
const restOptionSchema = closedRecord({
  activityId: z.enum(['walking', 'mobility_flow', 'stretch_session', 'functional_session', 'care_session']),
  title: localizedText(1, 200),
  minutes: integerIn(1, 120),
});
export type RestOption = Readonly<z.infer<typeof restOptionSchema>>;

/** The answer for one day. */
const planDecisionSchema = z.discriminatedUnion('kind', [
  closedRecord({
    kind: z.literal('workout'),
    plan: sessionPlanSchema,
    reasons,
    versions: sessionPlanSchema.shape.versions,
  }),
  closedRecord({
    kind: z.literal('rest'),
    options: list(restOptionSchema, 10),
    reasons,
    reconsiderAfter: z.null(),
  }),
  closedRecord({
    kind: z.literal('needsClarification'),
    questionCode: id,
    affectedScope: id,
    safeInterimOptions: list(restOptionSchema, 10),
  }),
  closedRecord({
    kind: z.literal('constraintsConflict'),
    conflicts: list(closedRecord({ code: id, detail: text(0, 2000) }), 20),
    permittedChanges: list(id, 20),
  }),
  closedRecord({ kind: z.literal('safetyStop'), copyKey: id }),
]);
export type PlanDecision = Readonly<z.infer<typeof planDecisionSchema>>;

/** An exercise that may take a planned one's place; "busy" stands on other kit. */
const blockAlternativeSchema = closedRecord({
  exerciseId: id,
  kind: z.enum(['busy', 'variation']),
  block: planBlockSchema,
});
export type BlockAlternative = Readonly<z.infer<typeof blockAlternativeSchema>>;

/** A session that is ready to start beside the day's own. */
const readySessionSchema = closedRecord({
  kind: z.enum(['cardio', 'mobility', 'stretch', 'functional', 'chair', 'care']),
  style: z.optional(z.enum(['easy', 'zone2'])),
  minutes: integerIn(1, 120),
  recovering: z.optional(z.boolean()),
  plan: sessionPlanSchema,
});
export type ReadySession = Readonly<z.infer<typeof readySessionSchema>>;

const planBundleDaySchema = closedRecord({
  date: localDay(),
  decision: planDecisionSchema,
  /** The day's workout for who has half the time. */
  short: z.optional(z.readonly(closedRecord({ plan: sessionPlanSchema, reasons }))),
  /** One list for each block of the day's workout. */
  alternatives: list(list(blockAlternativeSchema, PLAN_BUNDLE_MAX_ALTERNATIVES), 100),
  sessions: list(readySessionSchema, 100),
  /** The benchmark workouts that the user could do on the day. */
  crossfitBenchmarks: z.optional(list(id, 100)),
});
export type PlanBundleDay = Readonly<z.infer<typeof planBundleDaySchema>>;

/** The days that the server has planned for one account, with its signature over all of it. */
export const planBundleSchema = closedRecord({
  schemaVersion: z.literal(PLAN_BUNDLE_SCHEMA_VERSION),
  bundleId: id,
  userId: id,
  /** The days of a "week" stand in for those of later weeks. */
  scope: z.enum(['day', 'week']),
  issuedAt: dateTime(),
  expiresAt: dateTime(),
  days: z.readonly(listOf(planBundleDaySchema, 1, PLAN_BUNDLE_DAYS)),
  signature: z.readonly(closedRecord({ alg: id, value: text(0, 200) })),
});
export type PlanBundle = Readonly<z.infer<typeof planBundleSchema>>;
