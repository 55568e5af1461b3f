import {
  availabilitySchema,
  careShareSchema,
  challengeKindSchema,
  pingReplySchema,
  socialProfileSchema,
  togetherProgressSchema,
} from '@velmo/contracts';
import * as z from 'zod/mini';
import { answerAs } from '../api/answer-as';

const friendSchema = z.looseObject({
  userId: z.string(),
  username: z.string(),
  displayName: z.string(),
  timezone: z.string(),
  availability: z.array(availabilitySchema),
  sharingAvailability: z.boolean(),
  availableNow: z.boolean(),
  muted: z.boolean(),
  /** Of a workout that began a short while ago. */
  startedAt: z.optional(z.nullable(z.string())),
  /** The latest first. */
  recentWorkouts: z.array(
    z.looseObject({
      title: z.string(),
      /** By it an Arabic title is found in Standard Arabic. */
      titleEn: z.optional(z.string()),
      completedAt: z.string(),
    }),
  ),
  /** Of the last 30 days; null for whoever keeps their workouts private. */
  trainingDays: z.nullable(z.number()),
});
/** A friend, or another member of a group. */
export type Friend = z.infer<typeof friendSchema>;

const requestSchema = z.looseObject({
  id: z.string(),
  userId: z.string(),
  username: z.string(),
  /** The other person asks. */
  incoming: z.boolean(),
});
export type FriendRequest = z.infer<typeof requestSchema>;

const pingSchema = z.looseObject({
  id: z.string(),
  from: z.string(),
  to: z.string(),
  groupId: z.optional(z.nullable(z.string())),
  kind: z.enum(['now', 'planned']),
  /** The time that a planned one is for. */
  at: z.optional(z.nullable(z.string())),
  reply: z.optional(z.nullable(pingReplySchema)),
  createdAt: z.string(),
});
/** An invitation to train. */
export type Ping = z.infer<typeof pingSchema>;

const challengeSchema = z.looseObject({
  id: z.string(),
  kind: challengeKindSchema,
  target: z.number(),
  endsAt: z.string(),
  createdBy: z.string(),
  /** How many members keep their workouts private. */
  privateMembers: z.number(),
  progress: z.array(z.looseObject({ userId: z.string(), value: z.number() })),
});
export type GroupChallenge = z.infer<typeof challengeSchema>;

const groupSchema = z.looseObject({
  id: z.string(),
  name: z.string(),
  ownerId: z.string(),
  /** The user is one of them. */
  members: z.array(friendSchema),
  challenges: z.optional(z.array(challengeSchema)),
});
export type FriendGroup = z.infer<typeof groupSchema>;

/** The parts of a care summary that its owner shares. */
const sharedSummarySchema = z.looseObject({
  lastActiveAt: z.optional(z.nullable(z.string())),
  sessionsThisWeek: z.optional(z.number()),
  painTrend: z.optional(z.nullable(z.enum(['better', 'same', 'worse']))),
  redFlag: z.optional(z.boolean()),
});

const careLinkSchema = z.looseObject({
  id: z.string(),
  userId: z.string(),
  displayName: z.string(),
  status: z.enum(['accepted', 'pending']),
  share: careShareSchema,
  summary: z.optional(z.nullable(sharedSummarySchema)),
  updatedAt: z.optional(z.nullable(z.string())),
});
/** Somebody who checks on the user, or on whom the user checks. */
export type CareLink = z.infer<typeof careLinkSchema>;

const standingSchema = z.enum(['invited', 'joined', 'left']);

const participantSchema = z.looseObject({
  userId: z.string(),
  displayName: z.string(),
  status: standingSchema,
  sharing: z.boolean(),
  progress: z.optional(z.nullable(togetherProgressSchema)),
});
export type TogetherParticipant = z.infer<typeof participantSchema>;

const togetherSchema = z.looseObject({
  id: z.string(),
  hostId: z.string(),
  endsAt: z.string(),
  /** The user's own standing. */
  status: standingSchema,
  shareProgress: z.boolean(),
  participants: z.array(participantSchema),
});
/** People who train at the same time. */
export type TogetherSession = z.infer<typeof togetherSchema>;

/** The user's own, as they saved it, maybe on a phone that knows more time zones. */
const ownProfileSchema = z.object({ ...socialProfileSchema.shape, timezone: z.string() });

/** What the community service tells of the user's friends and groups. */
const snapshotSchema = z.looseObject({
  profile: z.optional(z.nullable(ownProfileSchema)),
  friends: z.array(friendSchema),
  requests: z.array(requestSchema),
  pings: z.array(pingSchema),
  groups: z.array(groupSchema),
  blocked: z.array(z.looseObject({ userId: z.string(), username: z.string() })),
  care: z.optional(z.looseObject({ helpers: z.array(careLinkSchema), caringFor: z.array(careLinkSchema) })),
  together: z.optional(z.array(togetherSchema)),
});
export type CommunitySnapshot = z.infer<typeof snapshotSchema>;

/** Throws where the answer can't be read: it counts as none then. */
export function readSnapshot(answer: unknown): CommunitySnapshot {
  const snapshot = answerAs(snapshotSchema, answer);
  return { ...snapshot, pings: withoutRepeated(snapshot.pings) };
}

/** Without those that were sent anew since: each friend asks once for one time. */
export function withoutRepeated(pings: readonly Ping[]): Ping[] {
  const asked = ({ from, to, groupId, kind, at }: Ping) =>
    JSON.stringify([from, to, groupId ?? null, kind, at ?? null]);
  const newest = new Map<string, Ping>();
  for (const ping of pings) {
    const known = newest.get(asked(ping));
    if (!known || known.createdAt < ping.createdAt) newest.set(asked(ping), ping);
  }
  return pings.filter((ping) => newest.get(asked(ping)) === ping);
}
