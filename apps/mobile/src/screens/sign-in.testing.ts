import { MS_PER_HOUR } from '@velmo/contracts';
import { onTestFinished, vi } from 'vitest';
import { account } from '../store/cloud';

/** Signs somebody in for a test, without a server: for those that ask it nothing. `signInForEachTest` runs a real one. */
export async function signInAs(id: string, lastsMs = MS_PER_HOUR): Promise<void> {
  const answer = {
    accessToken: 'access',
    refreshToken: 'refresh',
    expiresAt: new Date(Date.now() + lastsMs).toISOString(),
    user: { id, email: 'mona@velmo.example', emailVerified: true },
  };
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(answer));
  // The test before was on this phone with an account of its own.
  account.setAuthOwnerConstraint(null);
  await account.signIn(answer.user.email, 'a long enough password');
  onTestFinished(account.signOut);
}
