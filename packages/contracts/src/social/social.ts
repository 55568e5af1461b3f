import * as z from 'zod/mini';
import {
  clockTime,
  closedRecord,
  dateTime,
  integerIn,
  listOf,
  localDay,
  shownName,
  text,
  uuidSchema,
} from '../ground/schema';
import { isTimeZone } from '../ground/time-zone';

/** The public handle, trimmed and in lower case. */
export const usernameSchema = z
  .string()
  .check(z.trim(), z.toLowerCase(), z.minLength(3), z.maxLength(24), z.regex(/^[a-z0-9_]+$/));

/**
 * A time in which the owner can train, in the owner's local time, `end` excluded: every week on `day`, or only
 * on `date`, for which it then replaces the weekly slots.
 */
export const availabilitySchema = closedRecord({
  /** 0 is Sunday. */
  day: integerIn(0, 6),
  start: clockTime(),
  end: clockTime(),
  date: z.optional(localDay()),
  unavailable: z.optional(z.boolean()),
}).check(z.refine((slot) => slot.start < slot.end));
export type AvailabilitySlot = z.infer<typeof availabilitySchema>;

export const socialProfileSchema = closedRecord({
  username: usernameSchema,
  displayName: shownName(1, 40),
  timezone: z.string().check(z.maxLength(60, { abort: true }), z.refine(isTimeZone)),
  availability: listOf(availabilitySchema, 0, 30),
  shareAvailability: z.boolean(),
  shareWorkouts: z.boolean(),
  /** Friends are told when the user starts a workout. */
  shareStarts: z.boolean(),
  /** The user is told when friends start. */
  receiveStarts: z.boolean(),
  receiveDigest: z.optional(z.boolean()),
  friendNudges: z.optional(z.boolean()),
  friendBoard: z.optional(z.boolean()),
});
export type SocialProfile = z.infer<typeof socialProfileSchema>;

/** How far a workout has come, as friends who train together see it. */
export const togetherProgressSchema = closedRecord({
  setsDone: integerIn(0, 300),
  setsPlanned: integerIn(0, 300),
  /** The exercise of the next planned set. */
  exerciseId: z.nullable(text(1, 100)),
  finished: z.boolean(),
});
export type TogetherProgress = z.infer<typeof togetherProgressSchema>;

/** How long a train-together session lasts. */
export const TOGETHER_HOURS = 4;

export const pingReplySchema = z.enum(['in', '30min', 'not_today']);
export type PingReply = z.infer<typeof pingReplySchema>;

/** What a group challenge counts. */
export const challengeKindSchema = z.enum(['training_days', 'sessions']);
export type ChallengeKind = z.infer<typeof challengeKindSchema>;

/** After how many quiet days a care helper can ask to be told. */
export const CARE_INACTIVITY_DAYS = Object.freeze([3, 5, 7] as const);

/** What a care helper may see. */
export const careShareSchema = closedRecord({
  activity: z.boolean(),
  /** Whether pain eases or worsens, never its numbers. */
  pain: z.boolean(),
  alerts: z.boolean(),
  inactivityDays: z.optional(z.nullable(z.literal(CARE_INACTIVITY_DAYS))),
});
export type CareShare = z.infer<typeof careShareSchema>;

/** The state of the person cared for, before it is cut to what each helper may see. */
export const careSummarySchema = closedRecord({
  lastActiveAt: z.nullable(dateTime()),
  sessionsThisWeek: integerIn(0, 50),
  careSessionsThisWeek: integerIn(0, 50),
  painTrend: z.nullable(z.enum(['better', 'same', 'worse'])),
  redFlag: z.boolean(),
  redFlagAt: z.nullable(dateTime()),
  lastCheckInAt: z.optional(z.nullable(dateTime())),
});
export type CareSummary = z.infer<typeof careSummarySchema>;

/** The two forms in which the push service writes a device's token. */
const pushTokenSchema = text(0, 256).check(
  z.regex(/^(?:ExponentPushToken|ExpoPushToken)\[[A-Za-z0-9_-]+\]$/),
);

const requestIdSchema = text(0, 160);
const memberIdsSchema = listOf(uuidSchema, 1, 19);

const action = <const Name extends string, Fields extends z.core.$ZodShape>(name: Name, fields: Fields) =>
  closedRecord({ action: z.literal(name), ...fields });

/** The body of every community request. */
export const socialActionSchema = z.discriminatedUnion('action', [
  action('profile', { profile: socialProfileSchema }),
  action('request', { username: usernameSchema }),
  action('respond', { id: requestIdSchema, accept: z.boolean() }),
  action('remove', { userId: uuidSchema }),
  action('mute', { userId: uuidSchema, muted: z.boolean() }),
  action('block', { userId: uuidSchema, blocked: z.boolean() }),
  action('report', {
    userId: uuidSchema,
    reason: z.enum(['spam', 'harassment', 'inappropriate', 'other']),
  }),
  action('ping', {
    userId: z.optional(uuidSchema),
    groupId: z.optional(uuidSchema),
    kind: z.enum(['now', 'planned']),
    at: z.optional(dateTime()),
  }),
  action('reply', { id: uuidSchema, reply: pingReplySchema }),
  action('group', { name: shownName(1, 40), members: memberIdsSchema }),
  action('leave', { groupId: uuidSchema }),
  action('started', { sessionId: uuidSchema }),
  action('push', { token: pushTokenSchema, enabled: z.boolean() }),
  action('challenge', {
    groupId: uuidSchema,
    kind: challengeKindSchema,
    target: integerIn(1, 60),
    days: z.literal([7, 14, 30]),
  }),
  action('endChallenge', { challengeId: uuidSchema }),
  action('careHelper', { userId: uuidSchema, enabled: z.boolean(), share: careShareSchema }),
  action('careRespond', { id: requestIdSchema, accept: z.boolean() }),
  action('careCheckIn', { userId: uuidSchema }),
  action('careLeave', { userId: uuidSchema }),
  action('careStatus', { summary: careSummarySchema }),
  action('together', {
    userIds: z.optional(memberIdsSchema),
    groupId: z.optional(uuidSchema),
    shareProgress: z.boolean(),
  }),
  action('togetherJoin', { id: uuidSchema, join: z.boolean(), shareProgress: z.boolean() }),
  action('togetherShare', { id: uuidSchema, shareProgress: z.boolean() }),
  action('togetherProgress', { id: uuidSchema, progress: togetherProgressSchema }),
  action('togetherCheer', { id: uuidSchema, userId: uuidSchema }),
]);
export type SocialAction = z.infer<typeof socialActionSchema>;
export type SocialActionKind = SocialAction['action'];
