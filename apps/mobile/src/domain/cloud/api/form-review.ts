import { type FormCheckRequest, type FormCheckResult, formCheckResultSchema } from '@velmo/contracts';
import type { ApiRequestOptions, RequestApi } from './api-client';

/** What an AI sees in the stills of a movement. An answer without the form of a review counts as a failed request. */
export async function reviewForm(
  requestApi: RequestApi,
  body: FormCheckRequest,
  options: Pick<ApiRequestOptions, 'signal' | 'expectedOwnerId'>,
): Promise<FormCheckResult> {
  const answer = await requestApi('/v1/form-check', { method: 'POST', body, timeoutMs: 55_000, ...options });
  return formCheckResultSchema.parse(answer);
}
