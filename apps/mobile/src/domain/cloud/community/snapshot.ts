import * as z from 'zod/mini';

const friendSchema = z.looseObject({
  userId: z.string(),
  displayName: z.string(),
  /** The latest first. */
  recentWorkouts: z.array(z.looseObject({ title: z.string(), completedAt: z.string() })),
  availableNow: z.boolean(),
  muted: z.boolean(),
});
export type Friend = z.infer<typeof friendSchema>;

const pingSchema = z.looseObject({
  id: z.string(),
  from: z.string(),
  to: z.string(),
  reply: z.optional(z.nullable(z.string())),
  createdAt: z.string(),
});
/** An invitation to train. */
export type Ping = z.infer<typeof pingSchema>;

/** What the community service tells of the user's friends and groups. */
const snapshotSchema = z.looseObject({
  profile: z.optional(
    z.nullable(z.looseObject({ username: z.optional(z.string()), displayName: z.optional(z.string()) })),
  ),
  friends: z.array(friendSchema),
  pings: z.array(pingSchema),
  groups: z.array(z.looseObject({ name: z.string() })),
});
export type CommunitySnapshot = z.infer<typeof snapshotSchema>;

/** Throws where the answer can't be read: it counts as none then. */
export const readSnapshot = (answer: unknown): CommunitySnapshot => snapshotSchema.parse(answer);
