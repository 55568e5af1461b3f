import {
  type NutritionCoachReply,
  type NutritionFormula,
  type NutritionGoal,
  type NutritionPreferences,
  nutritionCoachReplySchema,
} from '@velmo/contracts';
import type { ApiRequestOptions, RequestApi } from './api-client';

export type NutritionCoachRequest = {
  readonly requestId: string;
  readonly prompt: string;
  readonly context: {
    readonly languageTag: string;
    readonly preferences: Omit<NutritionPreferences, 'updatedAtUtc'>;
    readonly formula: NutritionFormula;
    readonly goal?: NutritionGoal;
  };
};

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
