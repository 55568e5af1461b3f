import { afterEach, expect, it } from 'vitest';
import { startTestServer, type TestServer } from '../test-server.testing';

let server: TestServer;
afterEach(() => {
  server.stop();
  server.remove();
});

const requestId = '3f0c8f0e-5f0a-4c55-9b5e-0f6f5d3f3b11';

it('reads what is at home once the user has agreed, and asks what a misspelt word means', async () => {
  server = await startTestServer({ aiProvider: 'sample' });
  const { accessToken } = await server.newAccount();
  const interpret = (prompt: string) =>
    server.call('POST', '/v1/pantry/interpret', { requestId, prompt }, accessToken);
  expect(await interpret('رز')).toMatchObject({ status: 403, body: { error: { code: 'CONSENT_REQUIRED' } } });
  const agreed = { purpose: 'coach', provider: 'sample', policyVersion: 'sample-1', granted: true };
  await server.call('POST', '/v1/consents', agreed, accessToken);

  expect(await interpret('عندي كيلو رز وفراج ومانجة')).toMatchObject({
    status: 200,
    body: {
      source: 'ai',
      resolution: {
        resolved: [{ foodId: 'rice-cooked', grams: 1000 }],
        ambiguous: [{ name: 'فراج', candidateFoodIds: ['chicken-breast-cooked', 'chicken-breast-raw'] }],
      },
    },
  });
  // Neither the cheese that was named nor one that a word may mean.
  expect(await interpret('rice, cheese and yogurrt, I am allergic to milk')).toMatchObject({
    body: { resolution: { resolved: [{ foodId: 'rice-cooked' }], ambiguous: [] } },
  });
  expect((await interpret('20000 g rice')).status).toBe(422);
});
