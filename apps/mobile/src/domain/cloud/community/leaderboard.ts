import { type LeaderboardProfile, leaderboardProfileSchema } from '@velmo/contracts';
import * as z from 'zod/mini';
import { answerAs } from '../api/answer-as';
import type { RequestApi } from '../api/api-client';

const rowSchema = z.object({
  rank: z.number(),
  /** Training days. */
  score: z.number(),
  pseudonym: z.string(),
  country: z.string(),
  isMe: z.boolean(),
});
export type LeaderboardRow = z.infer<typeof rowSchema>;

const resultSchema = z.object({
  /** Absent without a rank. */
  me: z.optional(z.nullable(z.object({ rank: z.number(), score: z.number() }))),
  /** How many there are; the rows are only the best of them. */
  population: z.number(),
  rows: z.array(rowSchema),
});
export type LeaderboardResult = z.infer<typeof resultSchema>;

/** Which board is asked for: without a country the world's, without an exercise that of all training. */
export type BoardQuery = { readonly country?: string | undefined; readonly exerciseId?: string | undefined };

const PATH = '/v1/leaderboard';
const profileAnswer = z.object({ profile: z.nullable(leaderboardProfileSchema) });

/** The public board of training days, under names that the users make up. */
export const createLeaderboard = (requestApi: RequestApi) => ({
  /** Null for somebody who never joined. */
  fetchProfile: async (expectedOwnerId: string): Promise<LeaderboardProfile | null> =>
    answerAs(profileAnswer, await requestApi(`${PATH}/profile`, { expectedOwnerId })).profile,

  async saveProfile(expectedOwnerId: string, profile: LeaderboardProfile): Promise<void> {
    await requestApi(`${PATH}/profile`, { method: 'PATCH', body: profile, expectedOwnerId });
  },

  async fetchBoard(expectedOwnerId: string, { country, exerciseId }: BoardQuery): Promise<LeaderboardResult> {
    const filters = Object.entries({ country, exerciseId }).flatMap(([name, value]) =>
      value ? `${name}=${encodeURIComponent(value)}` : [],
    );
    const path = filters.length > 0 ? `${PATH}?${filters.join('&')}` : PATH;
    return answerAs(resultSchema, await requestApi(path, { expectedOwnerId }));
  },
});
