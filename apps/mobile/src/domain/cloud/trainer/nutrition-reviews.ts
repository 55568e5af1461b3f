/*
 * Talks to the server about nutrition reviews: lists them, sends a new one, answers a reply and
 * deletes. Each method passes the id of the expected owner along with its request. What comes back
 * goes through the record schema before a caller gets it, except after a deletion, which returns
 * nothing.
 */
import {
  type NutritionReviewPacket,
  type NutritionReviewRequest,
  type NutritionReviewRespond,
  nutritionReviewReplySchema,
  nutritionReviewRespondSchema,
  nutritionReviewStatusSchema,
} from '@velmo/contracts';
import * as z from 'zod/mini';
import { answerAs } from '../api/answer-as';
import type { RequestApi } from '../api/api-client';

/**
 * A loose object lets fields that aren't listed here pass through instead of failing, so an answer
 * may carry more than this.
 */
const recordSchema = z.looseObject({
  id: z.string(),
  status: nutritionReviewStatusSchema,
  /** The dietitian's; it may be empty. */
  displayName: z.string(),
  question: z.optional(z.string()),
  reply: z.optional(nutritionReviewReplySchema),
  /** The settings before the reply was applied. */
  before: nutritionReviewRespondSchema.shape.before,
});
export type NutritionReviewRecord = z.infer<typeof recordSchema>;

const PATH = '/v1/nutrition-reviews';

/** Weeks of eating that the user sends to a dietitian, a real person, and what they reply. */
export function createNutritionReviews(requestApi: RequestApi) {
  // The id is encoded so that a slash or a question mark in it can't change the path.
  const pathOf = (id: string) => `${PATH}/${encodeURIComponent(id)}`;
  return {
    fetchNutritionReviews: async (expectedOwnerId: string): Promise<readonly NutritionReviewRecord[]> =>
      answerAs(z.array(recordSchema), await requestApi(PATH, { expectedOwnerId })),

    async sendNutritionReview(
      expectedOwnerId: string,
      coachId: string,
      packet: NutritionReviewPacket,
      question = '',
    ): Promise<NutritionReviewRecord> {
      // A question of nothing but spaces becomes empty, and the body then has no question key at
      // all.
      const asked = question.trim();
      const body: NutritionReviewRequest = { coachId, packet, ...(asked && { question: asked }) };
      return answerAs(recordSchema, await requestApi(PATH, { method: 'POST', body, expectedOwnerId }));
    },

    async respondNutritionReview(
      expectedOwnerId: string,
      id: string,
      body: NutritionReviewRespond,
    ): Promise<NutritionReviewRecord> {
      const answer = await requestApi(`${pathOf(id)}/respond`, { method: 'POST', body, expectedOwnerId });
      return answerAs(recordSchema, answer);
    },

    async deleteNutritionReview(expectedOwnerId: string, id: string): Promise<void> {
      await requestApi(pathOf(id), { method: 'DELETE', expectedOwnerId });
    },
  };
}
