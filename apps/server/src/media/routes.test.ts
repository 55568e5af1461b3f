import { afterAll, beforeAll, expect, it } from 'vitest';
import { startTestServer, type TestServer } from '../test-server.testing';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => {
  server.stop();
  server.remove();
});

it.each([
  ['manifest.json', 200],
  ['clips/ab_wheel_rollout.00000000.mp4', 404],
  // Each of these would be there, one folder up.
  ['clips/..%2Fmanifest.json', 404],
  ['stills/..%2Fstills', 404],
])('v3/%s is answered with %i', async (path, status) => {
  const response = await fetch(`${server.url}/v3/${path}`);
  expect(response.status).toBe(status);
  expect(response.headers.get('content-type')).toBe('application/json');
});
