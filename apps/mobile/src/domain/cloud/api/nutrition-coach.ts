import {
  type NutritionCoachReply,
  type NutritionCoachRequest,
  nutritionCoachReplySchema,
} from '@velmo/contracts';
import type { ApiRequestOptions, RequestApi } from './api-client';

/** Asks what a request in the user's words would change of the meal plan. */
export async function askNutritionCoach(
  requestApi: RequestApi,
  body: NutritionCoachRequest,
  options: Pick<ApiRequestOptions, 'signal' | 'expectedOwnerId'>,
): Promise<NutritionCoachReply> {
  const answer = await requestApi('/v1/nutrition/coach', {
    method: 'POST',
    body,
    timeoutMs: 45_000,
    ...options,
  });
  return nutritionCoachReplySchema.parse((answer as { readonly reply?: unknown } | null)?.reply);
}
