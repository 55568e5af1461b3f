/*
 * Plays a phone against a started test server, so that consents are read from and written to the
 * server's own API. The phone's `stored` value outlives each app made by `startApp`, and so stands
 * for what a restart leaves behind. A test must set `server` before it signs in, because the
 * account is made there and `afterEach` stops and removes it.
 */
import { PASSWORD, startTestServer, type TestServer } from '@velmo/server/testing';
import { afterEach, expect, it } from 'vitest';
import { phoneAccount } from '../account/account-on-phone.testing';
import { createApiClient, type RequestApi } from '../api/api-client';
import { ApiClientError } from '../api/api-client-error';
import { type Consents, createConsents, type OpenConsent } from './consents';

let server: TestServer;
afterEach(() => {
  server.stop();
  server.remove();
});

/** An account on a phone, whose app can be started anew and whose writes can get lost. */
async function signedInPhone() {
  const { user } = await server.newAccount();
  const account = phoneAccount(server.url);
  await account.signIn(user.email, PASSWORD);
  const { requestApi } = createApiClient(server.url, account);
  const phone = { isOffline: false, stored: null as unknown };
  // Only POSTs get lost. Status and stored consent can still be read offline, so `open` succeeds
  // and its repeated withdrawal is what fails.
  const throughNetwork: RequestApi = async (path, options) => {
    if (phone.isOffline && options?.method === 'POST') throw new ApiClientError('NETWORK_UNAVAILABLE', 0);
    return requestApi(path, options);
  };
  const startApp = (): Consents =>
    createConsents({
      requestApi: throughNetwork,
      isLocalServer: true,
      load: async () => phone.stored,
      save: async (keys) => {
        phone.stored = JSON.parse(JSON.stringify(keys));
      },
    });
  const open = (app: Consents): Promise<OpenConsent> =>
    app.open('food_photo', user.id, new AbortController().signal);
  return { phone, startApp, open };
}

it('offers nothing where the server has no AI', async () => {
  server = await startTestServer();
  const { startApp, open } = await signedInPhone();
  expect(await open(startApp())).toEqual({ provider: null, controller: null });
});

it('remembers a withdrawal that got lost, and sends it again after a restart', async () => {
  server = await startTestServer({ aiProvider: 'anthropic' });
  const { phone, startApp, open } = await signedInPhone();
  const app = startApp();
  const { controller, provider } = await open(app);
  await controller?.setDesired(true);
  // A second `open` builds a new controller, so this `granted` comes from the server's answer and
  // not from the first controller's memory.
  expect([provider, (await open(app)).controller?.snapshot().granted]).toEqual(['anthropic', true]);

  phone.isOffline = true;
  await expect(controller?.setDesired(false)).rejects.toThrow();
  const offline = await open(startApp());
  await expect
    .poll(() => offline.controller?.snapshot())
    .toMatchObject({
      granted: false,
      desired: false,
      error: 'withdrawal',
    });

  phone.isOffline = false;
  const online = await open(startApp());
  await expect.poll(() => online.controller?.snapshot()).toMatchObject({ pending: false, error: null });
  // No poll is needed: the controller stops pending only after the write has removed its note.
  expect(phone.stored).toEqual([]);
  expect((await open(startApp())).controller?.snapshot().granted).toBe(false);
});
