import { createPublicKey, randomUUID, verify as verifySignature } from 'node:crypto';
import { canonicalJson, planBundlePayload, planBundleUnusableReason } from '@velmo/contracts';
import { PEOPLE, person } from '@velmo/planner/testing/people';
import type { PlanBundle as Bundle } from '@velmo/training-engine';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { startTestServer, type TestServer } from '../test-server.testing';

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

  it('holds one day for a wish about today', async () => {
    const options = { todayOnly: true, variant: '{"force":true}', ignoreScheduledDay: true };
    const { scope, days }: Bundle = (await ask(bodyOf(person({ options })))).body;
    expect([scope, days.length]).toEqual(['day', 1]);
  });

  it('takes what is usual from the synced preferences, and what holds today from the request', async () => {
    const payload = {
      sessionDurationMinutes: 60,
      daysPerWeek: 3,
      goal: 'general',
      split: 'full_body',
      equipmentFilter: [],
      restrictions: [],
      sourceSnapshot: { profile: { preferenceVersion: 4 } },
    };
    const operation = {
      operationId: randomUUID(),
      deviceId: randomUUID(),
      entityId: randomUUID(),
      entityType: 'preferences',
      action: 'create',
      baseRevision: null,
      clientOccurredAt: new Date().toISOString(),
      schemaVersion: 1,
      payload,
    };
    await server.call('POST', '/v1/sync/push', { operations: [operation] }, user.accessToken);
    const minutesOf = async (preferenceVersion: number) => {
      const profile = { durationMinutes: 20, scheduledWeekdays: [0, 2], preferenceVersion };
      const { days }: Bundle = (await ask(bodyOf(person({ profile })))).body;
      const minutes = days.map(
        ({ decision }) => decision.kind === 'workout' && decision.plan.durationMinutes,
      );
      return [minutes[0], minutes[2]];
    };
    expect(await minutesOf(4)).toEqual([20, 60]);
    // A setting that has just changed, and isn't synced yet.
    expect(await minutesOf(5)).toEqual([20, 20]);
  });

  it('is refused for somebody else, and the terminal tells why', async () => {
    const events = [{ userId: 'somebody else' }];
    expect((await ask(person({}))).status).toBe(403);
    expect((await ask({ ...bodyOf(), events })).status).toBe(403);
    expect(server.lines.at(-1)).toContain('another account');
    expect((await ask({ ...bodyOf(), now: 'soon' })).status).toBe(400);
    expect(server.lines.at(-1)).toContain('now');
  });
});

/** As the phone does it: 32 bytes of key, 64 of signature, over the canonical text. */
function isSignedBy(publicKey: string, bundle: Bundle): boolean {
  const x = Buffer.from(publicKey, 'base64').toString('base64url');
  const key = createPublicKey({ key: { kty: 'OKP', crv: 'Ed25519', x }, format: 'jwk' });
  const message = Buffer.from(canonicalJson(planBundlePayload(bundle)));
  return verifySignature(null, message, key, Buffer.from(bundle.signature.value, 'base64'));
}
