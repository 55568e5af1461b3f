/*
 * Sends JSON requests to the app's server for the signed-in account and turns failed sends and
 * refused answers into ApiClientError. A request first has its base address and path checked, then
 * gets a token, whose owner is compared where the caller names one, and only then goes out. A 401
 * for the session's own token leads to one renewal and at most one more send. The client keeps no
 * state of its own: the session lives in the account that it was made with, so each request asks
 * for the token anew.
 */
import { type JsonAnswer, refusalOf, sendJson, TransportError } from '../../basics/send-json';
import type { Account } from '../account/account';
import { ApiClientError } from './api-client-error';
import { addressFault, withoutLastSlash } from './server-address';
import { subjectOf } from './token-subject';

export type ApiRequestOptions = {
  readonly method?: string;
  readonly body?: unknown;
  /** Used instead of the session's; null counts as none. */
  readonly accessToken?: string | null;
  /** Sends no token. */
  readonly anonymous?: boolean;
  /** The account that the request must be made for. */
  readonly expectedOwnerId?: string;
  readonly timeoutMs?: number;
  readonly signal?: AbortSignal;
};

export type RequestApi = (path: string, options?: ApiRequestOptions) => Promise<unknown>;
export type ApiClient = ReturnType<typeof createApiClient>;

const TIMEOUT_MS = 20_000;
const HEALTH_TIMEOUT_MS = 5000;

const REASONS = {
  missing: 'The API endpoint has not been configured.',
  decorated: 'The API endpoint must not embed credentials, a query or a fragment.',
  insecure: 'A secure API endpoint is required.',
} as const;

/**
 * Gives back whatever the server answered, refusals included, and throws only when no answer came.
 * Those errors carry status 0, which tells them from a refusal with an HTTP status.
 */
async function send(
  url: string,
  token: string | null,
  { method = 'GET', body, timeoutMs = TIMEOUT_MS, signal }: ApiRequestOptions,
): Promise<JsonAnswer> {
  try {
    return await sendJson({ url, method, body, token, timeoutMs, signal });
  } catch (error) {
    throw error instanceof TransportError && error.wasAborted
      ? new ApiClientError('REQUEST_TIMEOUT', 0, 'Connection timed out. Your local data is still saved.')
      : new ApiClientError('NETWORK_UNAVAILABLE', 0, 'Could not reach the server. Check your connection.');
  }
}

/** The one way to the app's server for all but the account itself. Callers judge the answers. */
export function createApiClient(
  baseUrl: string,
  account: Pick<Account, 'getAccessToken' | 'getSession' | 'renewSession'>,
) {
  function getApiConfiguration() {
    const fault = addressFault(baseUrl);
    return { configured: !fault, baseUrl: withoutLastSlash(baseUrl), reason: fault && REASONS[fault] };
  }

  const requestApi: RequestApi = async (path, options = {}) => {
    const configuration = getApiConfiguration();
    if (configuration.reason) throw new ApiClientError('CONFIGURATION_REQUIRED', 0, configuration.reason);
    // The path is joined to the base as plain text, so it must start with exactly one slash:
    // '/health' passes, while 'health', '//health' and anything containing '://' fail before a
    // token is fetched.
    if (!/^\/(?!\/)/.test(path) || path.includes('://')) {
      throw new ApiClientError('INVALID_REQUEST', 0, 'Expected a relative API path.');
    }
    const url = configuration.baseUrl + path;
    const token = await tokenFor(options);
    const first = await send(url, token, options);
    // The token is fetched again rather than kept, so that an expected owner is also checked
    // against the session after its renewal. A second 401 isn't renewed again but thrown below.
    const answer = (await isRenewed(first, token, options))
      ? await send(url, await tokenFor(options), options)
      : first;
    if (answer.ok) return answer.body;
    const { code = `HTTP_${answer.status}`, message = 'The request could not be completed.' } = refusalOf(
      answer.body,
    );
    throw new ApiClientError(code, answer.status, message);
  };

  /** Whether the session's own token was refused, and another one may do. */
  async function isRenewed(
    { status, body }: JsonAnswer,
    token: string | null,
    { accessToken }: ApiRequestOptions,
  ): Promise<boolean> {
    const { code = 'AUTH_REQUIRED' } = refusalOf(body);
    // Only undefined means that the session's token was used. One that the caller supplied can't
    // be replaced by a renewal, so its refusal stands.
    if (status !== 401 || code !== 'AUTH_REQUIRED' || !token || accessToken !== undefined) return false;
    // The refusal itself says best what the user can do.
    const session = await account.renewSession(token).catch(() => null);
    // Sending the same token again would only bring the same refusal.
    return session !== null && session.access_token !== token;
  }

  async function tokenFor({
    anonymous,
    accessToken,
    expectedOwnerId,
  }: ApiRequestOptions): Promise<string | null> {
    if (anonymous) {
      if (accessToken === undefined && !expectedOwnerId) return null;
      throw new ApiClientError(
        'INVALID_REQUEST',
        0,
        'An anonymous request cannot supply account credentials.',
      );
    }
    // A null from the caller doesn't fall back to the session: it ends in AUTH_REQUIRED on the
    // next line, before anything is sent.
    const token = accessToken === undefined ? await account.getAccessToken() : accessToken;
    if (!token) throw new ApiClientError('AUTH_REQUIRED', 401, 'Sign in to use cloud features.');
    if (expectedOwnerId) await requireOwner(expectedOwnerId, token);
    return token;
  }

  async function requireOwner(ownerId: string, token: string): Promise<void> {
    const session = await account.getSession();
    // Both are compared because the account can change while the token is awaited: the session may
    // then name the new user and the token still the old one, or the reverse.
    if (session?.user.id !== ownerId || subjectOf(token) !== ownerId) {
      throw new ApiClientError(
        'AUTH_REQUIRED',
        401,
        'Account changed during the request. Local changes are retained.',
      );
    }
  }

  return {
    getApiConfiguration,
    requestApi,

    /** Whether the server can be reached. */
    async getApiStatus() {
      try {
        const status = await requestApi('/health', { anonymous: true, timeoutMs: HEALTH_TIMEOUT_MS });
        return { available: true, status } as const;
      } catch (error) {
        const reason = error instanceof Error ? error.message : 'Server unavailable';
        return { available: false, status: null, reason } as const;
      }
    },
  };
}
