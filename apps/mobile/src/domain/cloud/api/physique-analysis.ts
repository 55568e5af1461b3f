import {
  type PhysiqueCheckRequest,
  type PhysiqueCheckResult,
  physiqueCheckResultSchema,
} from '@velmo/contracts';
import type { ApiRequestOptions, RequestApi } from './api-client';
import { ApiClientError } from './api-client-error';

/** What an AI sees in photos of the user's body. An answer without the form of a result counts as a failed request. */
export async function analyzePhysique(
  requestApi: RequestApi,
  body: PhysiqueCheckRequest,
  options: Pick<ApiRequestOptions, 'signal' | 'expectedOwnerId'>,
): Promise<PhysiqueCheckResult> {
  const answer = await requestApi('/v1/physique-check', {
    method: 'POST',
    body,
    timeoutMs: 70_000,
    ...options,
  });
  const result = physiqueCheckResultSchema.parse(answer);
  // The body of somebody who may be under age isn't judged, whatever else the answer says.
  if (result.canAssess && result.photoIssues.includes('possibly_minor')) {
    throw new ApiClientError('PROVIDER_UNAVAILABLE', 200);
  }
  return result;
}
