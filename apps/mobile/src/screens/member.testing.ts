import { PASSWORD, startTestServer, type TestServer } from '@velmo/server/testing';
import { afterAll, afterEach, beforeAll, beforeEach, vi } from 'vitest';
import { account } from '../store/cloud';
import { closeApp } from './testing';

/** Runs a real server for the tests of a file. Each of them is somebody new, signed in there. */
export function signInForEachTest(): { readonly server: TestServer; readonly ownerId: string } {
  let server: TestServer;
  let ownerId: string;
  const send = globalThis.fetch;
  beforeAll(async () => {
    server = await startTestServer();
    vi.stubGlobal('fetch', (address: string, init: RequestInit) => {
      const { pathname, search } = new URL(address);
      return send(server.url + pathname + search, init);
    });
  });
  beforeEach(async () => {
    const email = `${crypto.randomUUID()}@velmo.example`;
    await server.newAccount(email);
    // The test before was on this phone with an account of its own; its app may have said so until just now.
    account.setAuthOwnerConstraint(null);
    ownerId = (await account.signIn(email, PASSWORD)).user.id;
  });
  afterEach(closeApp);
  afterAll(async () => {
    await account.signOut();
    server.stop();
    server.remove();
  });
  return {
    get server() {
      return server;
    },
    get ownerId() {
      return ownerId;
    },
  };
}
