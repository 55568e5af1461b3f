import { MS_PER_HOUR } from '@velmo/contracts';
import { onTestFinished } from 'vitest';
import { account } from '../store/cloud';

/** Signs somebody in for a test, without a server: for those that ask it nothing. `signInForEachTest` runs a real one. */
export async function signInAs(id: string, lastsMs = MS_PER_HOUR): Promise<void> {
  const answer = {
    accessToken: 'access',
    refreshToken: 'refresh',
    expiresAt: new Date(Date.now() + lastsMs).toISOString(),
    user: { id, email: 'mona@velmo.example', emailVerified: true },
  };
  // A spy would be restored with those of a later file, and bring back the network of this one.
  const { fetch } = globalThis;
  globalThis.fetch = async () => {
    globalThis.fetch = fetch;
    return Response.json(answer);
  };
  // The test before was on this phone with an account of its own.
  account.setAuthOwnerConstraint(null);
  await account.signIn(answer.user.email, 'a long enough password');
  onTestFinished(account.signOut);
}
