import * as z from 'zod/mini';
import { allUnique, closedRecord, dateTime, integerIn, listOf, text } from '../ground/schema';

/** The body areas and aims that care can cover, in the order in which lists show them. */
export const careAreaSchema = z.enum([
  'lower_back',
  'sciatica',
  'stenosis',
  'upper_back',
  'neck',
  'neck_disc',
  'jaw',
  'shoulder',
  'elbow_wrist',
  'wrist_hand',
  'hip',
  'sacroiliac',
  'thigh',
  'knee',
  'ankle_foot',
  'hernia',
  'ab_separation',
  'gentle_strength',
  'rounded_back',
  'anterior_tilt',
  'posterior_tilt',
  'winged_scapula',
  'uneven_posture',
]);
export type CareArea = z.infer<typeof careAreaSchema>;

/** The gentle program of a user who trains with pain. */
export const careModeSchema = closedRecord({
  enabled: z.boolean(),
  areas: listOf(careAreaSchema, 1, 6),
  stages: z.partialRecord(careAreaSchema, z.literal([1, 2, 3])),
  stageStartedAtUtc: z.partialRecord(careAreaSchema, dateTime()),
  /** Care in place of the gym, or next to the usual training with the areas protected. */
  plan: z.enum(['careFirst', 'alongside']),
  sessionsPerWeek: integerIn(1, 4),
  sessionMinutes: integerIn(10, 30),
  /** When the user confirmed the set-up. */
  acknowledgedAtUtc: dateTime(),
  /** When the screening questions were answered. */
  screenedAtUtc: dateTime(),
  /** Whether a doctor cleared training with the hernia. */
  herniaClearance: z.optional(z.boolean()),
  /** What happened once and a doctor has cleared, by the ids of the warning signs. */
  clearedSigns: z.optional(listOf(text(1, 40), 1, 80)),
  startedAtUtc: dateTime(),
  /** When the user switched it off. */
  switchedOffAtUtc: z.optional(dateTime()),
}).check(
  z.refine(({ areas }) => allUnique(areas), {
    error: 'duplicate areas',
    path: ['areas'],
    when: isWellFormed,
  }),
  z.refine(({ areas, herniaClearance }) => !areas.includes('hernia') || herniaClearance === true, {
    error: "hernia needs a doctor's okay",
    path: ['herniaClearance'],
    when: isWellFormed,
  }),
);
export type CareMode = z.infer<typeof careModeSchema>;

/** Whether a record holds only declared keys with the right kinds of value; ranges may still be off. */
function isWellFormed({ issues }: z.core.ParsePayload): boolean {
  return issues.every((issue) => issue.continue === true && issue.code !== 'unrecognized_keys');
}

/** The pain ratings around one care session, from 0 to 10. */
export const careCheckInSchema = closedRecord({
  sessionId: text(1, 200),
  atUtc: dateTime(),
  painBefore: integerIn(0, 10),
  /** Null when the session wasn't rated afterwards. */
  painAfter: z.nullable(integerIn(0, 10)),
  /** Whether the user reported a warning sign. */
  redFlag: z.boolean(),
});
export type CareCheckIn = z.infer<typeof careCheckInSchema>;

/** What a user's body or wheelchair rules out in every session. */
export const adaptiveLimitsSchema = closedRecord({
  /** Rules out standing, floor work and lying on a bench. */
  seatedOnly: z.boolean(),
  /** Whether the user can move onto a machine's seat. */
  canTransfer: z.optional(z.boolean()),
  noLegWork: z.optional(z.boolean()),
  /** The arm that can't be used. */
  arm: z.optional(z.enum(['left', 'right'])),
  /** The leg that can't take the user's weight. */
  leg: z.optional(z.enum(['left', 'right'])),
  /** The user can't get down to the floor and back up. */
  noFloor: z.optional(z.boolean()),
  /** No jumping or running. */
  noImpact: z.optional(z.boolean()),
  /** Bones that break easily: no deep bending of the back, least of all with a weight, and no twisting. */
  osteoporosis: z.optional(z.boolean()),
});
export type AdaptiveLimits = z.infer<typeof adaptiveLimitsSchema>;
