import { formCheckResultSchema } from '@velmo/contracts';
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
  const ask = (frames: readonly string[]) =>
    server.call(
      'POST',
      '/v1/form-check',
      {
        requestId: crypto.randomUUID(),
        exerciseId: 'squat',
        movementFamily: 'lunge',
        view: 'front',
        frames,
        locale: 'en',
      },
      accessToken,
    );
  const frames = ['QQ==', 'Qg==', 'Qw=='];
  expect(await ask(frames)).toMatchObject({ status: 403, body: { error: { code: 'CONSENT_REQUIRED' } } });

  const consent = { purpose: 'food_photo', provider: 'sample', policyVersion: 'sample-1', granted: true };
  const agree = (changes = {}) =>
    server.call('POST', '/v1/consents', { ...consent, ...changes }, accessToken);
  await agree({ policyVersion: 'one of long ago' });
  expect(await ask(frames)).toMatchObject({ status: 403 });
  await agree();
  expect(await ask(frames.slice(1))).toMatchObject({ status: 400 });
  const result = formCheckResultSchema.parse((await ask(frames)).body);
  expect(result).toMatchObject({ group: 'lunge', framesUsed: 3, withheld: 1 });
  expect(result.summary).toContain('nobody has looked at your photos');
  expect(result.observations).toHaveLength(3);
});
