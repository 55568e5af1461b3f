import { createPublicKey, verify as verifySignature } from 'node:crypto';
import { canonicalJson, planBundlePayload, planBundleUnusableReason } from '@velmo/contracts';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { startTestServer, type TestServer } from '../test-server.testing';
import type { PlanBundleDay } from './bundle-day';
import { PEOPLE, person } from './people/people.testing';

type Bundle = {
  readonly userId: string;
  readonly scope: string;
  readonly days: readonly PlanBundleDay[];
  readonly signature: { readonly alg: string; readonly value: string };
};

let server: TestServer;
let user: Awaited<ReturnType<TestServer['newAccount']>>;
beforeAll(async () => {
  server = await startTestServer();
  user = await server.newAccount();
});
afterAll(() => {
  server.stop();
  server.remove();
});

const bodyOf = (body = person({})) => ({
  ...body,
  profile: { ...body.profile, id: user.user.id },
  events: (body.events ?? []).map((event) => ({ ...(event as object), userId: user.user.id })),
});
const ask = (body: unknown) => server.call('POST', '/v1/plan/bundle', body, user.accessToken);

describe('a plan bundle', () => {
  it('covers a week and is signed so that the phone takes it', async () => {
    const [, lifter] = Object.values(PEOPLE);
    const { status, body } = await ask(bodyOf(lifter));
    expect(status).toBe(200);
    const bundle: Bundle = body;
    expect(bundle).toMatchObject({ scope: 'week', userId: user.user.id });
    expect(bundle.days.map(({ date }) => date)).toEqual(
      [1, 2, 3, 4, 5, 6, 7].map((day) => `2026-03-0${day}`),
    );
    const context = { userId: user.user.id, now: new Date().toISOString() };
    expect(planBundleUnusableReason(bundle, context)).toBeNull();
    expect(isSignedBy(server.planPublicKey, bundle)).toBe(true);
    expect(isSignedBy(server.planPublicKey, { ...bundle, scope: 'day' })).toBe(false);
  });
});

/** As the phone does it: 32 bytes of key, 64 of signature, over the canonical text. */
function isSignedBy(publicKey: string, bundle: Bundle): boolean {
  const x = Buffer.from(publicKey, 'base64').toString('base64url');
  const key = createPublicKey({ key: { kty: 'OKP', crv: 'Ed25519', x }, format: 'jwk' });
  const message = Buffer.from(canonicalJson(planBundlePayload(bundle)));
  return verifySignature(null, message, key, Buffer.from(bundle.signature.value, 'base64'));
}
