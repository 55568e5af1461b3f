import { PASSWORD, startTestServer, type TestServer } from '@velmo/server/testing';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { phoneAccount } from '../account/account-on-phone.testing';
import { createApiClient } from '../api/api-client';
import { type CleanupStep, type DeletionSteps, runAccountDeletion } from './account-deletion';
import { canConfirmDeletion, isDeletePhrase } from './delete-phrase';
import { cloudExport, localExport, requestDeletion } from './personal-data';

const NOW = '2026-12-23T23:30:00.000Z';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => {
  server.stop();
  server.remove();
});

async function confirmedAccount() {
  const { user } = await server.newAccount();
  const account = phoneAccount(server.url);
  await account.signIn(user.email, PASSWORD);
  const { requestApi } = createApiClient(server.url, account);
  return { user, account, requestApi };
}

it('exports the whole phone under the day of the export', () => {
  const state = initialState();
  expect(localExport(state, NOW)).toEqual({
    fileName: 'velmo-local-export-2026-12-23.json',
    content: { schemaVersion: 1, exportedAt: NOW, data: state },
  });
});

it('exports the account only with a password typed just before', async () => {
  const { user, account, requestApi } = await confirmedAccount();
  const token = (await account.getAccessToken()) ?? '';
  await expect(cloudExport(requestApi, token, user.id, NOW)).rejects.toMatchObject({
    code: 'REAUTH_REQUIRED',
  });
  const { access_token } = await account.reauthenticate(PASSWORD);
  const { fileName, content } = await cloudExport(requestApi, access_token, user.id, NOW);
  expect(fileName).toBe('velmo-cloud-export-2026-12-23.json');
  expect(content).toMatchObject({ account: { email: user.email } });
});

it('hears of the deletion whose answer got lost', async () => {
  const { user, account, requestApi } = await confirmedAccount();
  const { access_token } = await account.reauthenticate(PASSWORD);
  const send = globalThis.fetch;
  const network = vi.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    await send(...request);
    throw new TypeError('The connection was lost');
  });
  expect(await requestDeletion(requestApi, access_token, user.id)).toMatchObject({ status: 'deleted' });
  expect(network).toHaveBeenCalledTimes(2);
  network.mockRestore();
  await expect(account.signIn(user.email, PASSWORD)).rejects.toMatchObject({ code: 'invalid_credentials' });
});

describe('the deletion on the phone', () => {
  const CLEANUP = ['signOut', 'eraseAnalytics', 'clearFormChecks', 'clearCoachThread'];
  const DELETED = { status: 'deleted', receiptId: 'r1' };

  function deletion(answer: unknown, failing: readonly CleanupStep[] = []) {
    const ran: string[] = [];
    const step = (name: CleanupStep) => async () => {
      ran.push(name);
      if (failing.includes(name)) throw new Error(name);
    };
    const steps: DeletionSteps = {
      reauthenticate: async () => ({ accessToken: 'token', userId: 'user' }),
      requestDeletion: async () => answer,
      signOut: step('signOut'),
      eraseAnalytics: step('eraseAnalytics'),
      clearFormChecks: step('clearFormChecks'),
      clearCoachThread: step('clearCoachThread'),
      wipeDevice: step('wipeDevice'),
      detachCloud: step('detachCloud'),
    };
    return { ran, run: (clearDevice: boolean) => runAccountDeletion(steps, { clearDevice }) };
  }

  it.each<[string, boolean, CleanupStep[], string[], boolean]>([
    ['keeps the data, unbound', false, [], ['detachCloud'], false],
    ['wipes the phone', true, [], ['wipeDevice'], true],
    ['unbinds data that could not be wiped', true, ['wipeDevice'], ['wipeDevice', 'detachCloud'], false],
    ['goes on after failures', false, ['signOut', 'clearFormChecks'], ['detachCloud'], false],
  ])('%s', async (_, clearDevice, failing, last, deviceCleared) => {
    const { ran, run } = deletion(DELETED, failing);
    expect(await run(clearDevice)).toEqual({
      receiptId: 'r1',
      deletedAt: null,
      deviceCleared,
      cleanupFailures: failing,
    });
    expect(ran).toEqual([...CLEANUP, ...last]);
  });

  it.each([
    null,
    { status: 'queued', receiptId: 'r1' },
    { status: 'deleted' },
    { ...DELETED, receiptId: '' },
  ])('touches nothing on the answer %j', async (answer) => {
    const { ran, run } = deletion(answer);
    await expect(run(true)).rejects.toThrow("The server didn't confirm that your account is deleted.");
    expect(ran).toEqual([]);
  });

  it('takes the word as people type it', () => {
    const typed = ['  delete ', 'Delete', 'احذف', 'اِحذف', 'إحذف', 'DELETE it', 'احذفه', ''];
    expect(typed.map(isDeletePhrase)).toEqual([true, true, true, true, true, false, false, false]);
    const ready = { phrase: 'DELETE', password: 'x', busy: false };
    const changes = [{}, { phrase: 'no' }, { password: '' }, { busy: true }];
    expect(changes.map((change) => canConfirmDeletion({ ...ready, ...change }))).toEqual([
      true,
      false,
      false,
      false,
    ]);
  });
});
