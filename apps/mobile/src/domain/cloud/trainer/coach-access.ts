import {
  type CoachJoin,
  type CoachScopes,
  type CoachSummaryUpload,
  coachScopesSchema,
  coachSuggestionSchema,
  coachSuggestionStatusSchema,
} from '@velmo/contracts';
import * as z from 'zod/mini';
import { answerAs } from '../api/answer-as';
import type { RequestApi } from '../api/api-client';

const coachLinkSchema = z.object({
  coachId: z.string(),
  coachName: z.string(),
  coachBio: z.optional(z.string()),
  /** The name under which the trainer sees the user. */
  displayName: z.string(),
  linkedAt: z.string(),
  /** Null before the first summary. */
  summaryUpdatedAt: z.nullable(z.string()),
  scopes: coachScopesSchema,
});
export type CoachLink = z.infer<typeof coachLinkSchema>;

const suggestionEntrySchema = z.object({
  id: z.string(),
  coachId: z.string(),
  createdAt: z.string(),
  status: coachSuggestionStatusSchema,
  suggestion: coachSuggestionSchema,
});
export type CoachSuggestionEntry = z.infer<typeof suggestionEntrySchema>;

const accessSchema = z.object({
  links: z.array(coachLinkSchema),
  suggestions: z.array(suggestionEntrySchema),
});
export type CoachAccess = z.infer<typeof accessSchema>;

const foundCoachSchema = z.object({ coachName: z.string(), coachBio: z.optional(z.string()) });
export type FoundCoach = z.infer<typeof foundCoachSchema>;

const PATH = '/v1/coach-access';

/** The trainers, people and no AI, whom the user lets in. Codes and names come as their contracts give them. */
export function createCoachAccess(requestApi: RequestApi) {
  const post = (expectedOwnerId: string, path: string, body: unknown) =>
    requestApi(PATH + path, { method: 'POST', body, expectedOwnerId });
  const pathOf = (coachId: string) => `/${encodeURIComponent(coachId)}`;

  return {
    fetchCoachAccess: async (expectedOwnerId: string): Promise<CoachAccess> =>
      answerAs(accessSchema, await requestApi(PATH, { expectedOwnerId })),

    lookupCoach: async (ownerId: string, code: string): Promise<FoundCoach> =>
      answerAs(foundCoachSchema, await post(ownerId, '/lookup', { code })),

    async joinCoach(ownerId: string, code: string, scopes: CoachScopes, displayName: string): Promise<void> {
      await post(ownerId, '/join', { code, scopes, displayName } satisfies CoachJoin);
    },

    async updateCoachScopes(ownerId: string, coachId: string, scopes: CoachScopes): Promise<void> {
      await post(ownerId, `${pathOf(coachId)}/scopes`, { scopes });
    },

    async revokeCoach(expectedOwnerId: string, coachId: string): Promise<void> {
      await requestApi(PATH + pathOf(coachId), { method: 'DELETE', expectedOwnerId });
    },

    async respondToCoachSuggestion(ownerId: string, id: string, accept: boolean): Promise<void> {
      await post(ownerId, `/suggestions/${encodeURIComponent(id)}/respond`, { accept });
    },

    async sendCoachSummary(ownerId: string, coachId: string, upload: CoachSummaryUpload): Promise<void> {
      await post(ownerId, `${pathOf(coachId)}/summary`, upload);
    },
  };
}
