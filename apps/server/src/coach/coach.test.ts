/*
 * Calls stop and then remove on the shared test server after each test.
 */
import { COACH_ACTIONS_VERSION } from '@velmo/contracts';
import { afterEach, expect, it } from 'vitest';
import { startTestServer, type TestServer } from '../test-server.testing';

let server: TestServer;
afterEach(() => {
  server.stop();
  server.remove();
});
