import type { AppState } from '../../../state/app-state';
import type { RequestApi } from '../api/api-client';
import { ApiClientError } from '../api/api-client-error';

/** A file for the user to keep. */
export type Export = { readonly fileName: string; readonly content: unknown };

/** Years of records take the server longer than other requests. */
const TIMEOUT_MS = 120_000;

export const localExport = (data: AppState, now: string): Export => ({
  fileName: `velmo-local-export-${dateOf(now)}.json`,
  content: { schemaVersion: 1, exportedAt: now, data },
});

/** Everything that the server has of the account. The token must be of a password confirmed just before. */
export async function cloudExport(
  requestApi: RequestApi,
  accessToken: string,
  userId: string,
  now: string,
): Promise<Export> {
  const content = await requestApi('/v1/account/export', {
    method: 'POST',
    ...confirmedRequest(accessToken, userId),
  });
  return { fileName: `velmo-cloud-export-${dateOf(now)}.json`, content };
}

/** Asks once more when no answer came: the account may be gone, and the server then repeats its receipt. */
export async function requestDeletion(
  requestApi: RequestApi,
  accessToken: string,
  userId: string,
): Promise<unknown> {
  const ask = () => requestApi('/v1/account', { method: 'DELETE', ...confirmedRequest(accessToken, userId) });
  try {
    return await ask();
  } catch (error) {
    if (error instanceof ApiClientError && error.status === 0) return ask();
    throw error;
  }
}

const confirmedRequest = (accessToken: string, expectedOwnerId: string) => ({
  body: {},
  accessToken,
  expectedOwnerId,
  timeoutMs: TIMEOUT_MS,
});

const dateOf = (now: string): string => now.slice(0, 10);
