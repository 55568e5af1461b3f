import { usernameAvailabilitySchema } from '@velmo/contracts';
import { withinTime } from '../../basics/within-time';
import type { AvailabilityAnswer } from '../../person/username/username-check';
import type { Account } from '../account/account';
import type { RequestApi } from '../api/api-client';
import { ApiClientError } from '../api/api-client-error';

const TIMEOUT_MS = 6000;
/** Without a connection it takes much longer to renew a session, which the answer hardly depends on. */
const SESSION_WAIT_MS = 2000;

/** Asks whether a username is free. It never fails, and needs no account: with one, the user's own name is free. */
export const createUsernames = (requestApi: RequestApi, { getSession }: Pick<Account, 'getSession'>) => ({
  async fetchUsernameAvailability(username: string, signal?: AbortSignal): Promise<AvailabilityAnswer> {
    const session = await withinTime(
      getSession().catch(() => null),
      SESSION_WAIT_MS,
    );
    try {
      const answer = await requestApi(`/v1/social/username-available?u=${encodeURIComponent(username)}`, {
        timeoutMs: TIMEOUT_MS,
        ...(signal && { signal }),
        ...(session ? { accessToken: session.access_token } : { anonymous: true }),
      });
      const read = usernameAvailabilitySchema.safeParse(answer);
      return read.success ? read.data : 'offline';
    } catch (error) {
      return error instanceof ApiClientError && error.status === 429 ? 'rate_limited' : 'offline';
    }
  },
});
