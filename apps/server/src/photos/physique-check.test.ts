import { physiqueCheckResultSchema } from '@velmo/contracts';
import { afterEach, expect, it } from 'vitest';
import { startTestServer, type TestServer } from '../test-server.testing';

let server: TestServer;
afterEach(() => {
  server.stop();
  server.remove();
});

it('answers only once the user has agreed, and says that nobody looked', async () => {
  server = await startTestServer({ aiProvider: 'sample' });
  const { accessToken } = await server.newAccount();
  const front = { pose: 'front', image: 'QUJD' };
  const ask = (more: object = {}) =>
    server.call(
      'POST',
      '/v1/physique-check',
      {
        requestId: crypto.randomUUID(),
        current: [front, { pose: 'back', image: 'QUJD' }],
        goal: 'hypertrophy',
        experience: 'beginner',
        locale: 'en',
        ...more,
      },
      accessToken,
    );
  expect(await ask()).toMatchObject({ status: 403, body: { error: { code: 'CONSENT_REQUIRED' } } });

  const consent = { purpose: 'food_photo', provider: 'sample', policyVersion: 'sample-1', granted: true };
  await server.call('POST', '/v1/consents', consent, accessToken);
  expect(await ask({ current: [front, front] })).toMatchObject({ status: 400 });
  const first = physiqueCheckResultSchema.parse((await ask()).body);
  expect(first).toMatchObject({ poses: ['front', 'back'], hasBaseline: false, withheld: 1 });
  expect(first.summary).toContain("didn't look at your photos");
  const later = physiqueCheckResultSchema.parse((await ask({ baseline: [front], baselineDays: 30 })).body);
  expect(later).toMatchObject({ hasBaseline: true, baselineDays: 30, overallChange: 'some_progress' });
});
