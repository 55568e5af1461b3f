/*
 * Asks the server to estimate a meal from a photo or from words. Both ways end in one helper,
 * which posts the body and parses the answer, so a malformed estimate rejects instead of being
 * stored.
 */
import type { MealEstimate } from '@velmo/contracts';
import { resolvedMealEstimateSchema } from '@velmo/nutrition';
import type { ResolvedMealEstimate } from '../../../state/records/scan-history';
import type { ApiRequestOptions, RequestApi } from './api-client';

// Answers are stored on the phone, so that one without the form of an estimate counts as a failed request.

export type EstimateOptions = Pick<ApiRequestOptions, 'signal' | 'expectedOwnerId'>;

export type MealPhoto = {
  readonly requestId: string;
  readonly imageBase64: string;
  readonly country: string;
  readonly note?: string;
};

/**
 * Used for a first description as well as for a correction, which sends the earlier estimate along
 * in previous.
 */
export type MealWords = {
  readonly requestId: string;
  readonly text: string;
  readonly country: string;
  /** What the words correct. */
  readonly previous?: MealEstimate;
};

export const estimateMealPhoto = (
  requestApi: RequestApi,
  photo: MealPhoto,
  options: EstimateOptions,
): Promise<ResolvedMealEstimate> =>
  ask(requestApi, '/v1/photos/meal', { ...photo, mime: 'image/jpeg' }, { ...options, timeoutMs: 55_000 });

export const estimateMealWords = (
  requestApi: RequestApi,
  words: MealWords,
  options: EstimateOptions,
): Promise<ResolvedMealEstimate> =>
  ask(requestApi, '/v1/foods/describe', words, { ...options, timeoutMs: 45_000 });

/**
 * The callers put their time limit after the spread options, so it wins: 55 seconds for a photo,
 * 45 for words.
 */
async function ask(
  requestApi: RequestApi,
  path: string,
  body: unknown,
  options: ApiRequestOptions,
): Promise<ResolvedMealEstimate> {
  const answer = await requestApi(path, { method: 'POST', body, ...options });
  return resolvedMealEstimateSchema.parse(answer) as ResolvedMealEstimate;
}
