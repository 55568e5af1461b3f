import { MS_PER_HOUR } from '@velmo/contracts';
import { PASSWORD, startTestServer, type TestServer } from '@velmo/server/testing';
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { createApiClient } from '../api/api-client';
import { phoneAccount } from './account-on-phone.testing';

let server: TestServer;
let email: string;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => {
  server.stop();
  server.remove();
});
beforeEach(async () => {
  email = (await server.newAccount()).user.email;
});

const code = (name: string) => expect.objectContaining({ code: name });

describe('an account on a phone', () => {
  it('begins with a mail, whose link opens once', async () => {
    const account = phoneAccount(server.url);
    const newcomer = ' hoda@velmo.example ';
    await expect(account.signUp(newcomer, '11 letters.')).rejects.toEqual(code('weak_password'));
    await expect(account.signUp('hoda@velmo', PASSWORD)).rejects.toEqual(code('invalid_email'));
    await account.signUp(newcomer, PASSWORD);
    await expect(account.signIn(newcomer, PASSWORD)).rejects.toEqual(code('email_not_confirmed'));

    const link = `velmo://account?token=${server.mailedToken()}&type=signup`;
    expect(await account.completeAuthLink(link)).toEqual({ handled: true, recovery: false });
    expect(await account.completeAuthLink(link)).toEqual({ handled: false, recovery: false });
    await account.signIn(newcomer, PASSWORD);
    expect(await account.getVerifiedUser()).toMatchObject({ email: newcomer.trim() });
  });

  it('knows what was typed until the link is opened, also once the phone had closed the app', async () => {
    const values = new Map<string, string>();
    const typed = { email: 'salma@velmo.example', password: PASSWORD };
    await phoneAccount(server.url, values).signUp(typed.email, typed.password);
    const restarted = phoneAccount(server.url, values);
    expect(await restarted.waitingSignUp()).toMatchObject(typed);

    const link = `velmo://account?token=${server.mailedToken()}&type=signup`;
    const stranger = phoneAccount(server.url);
    await stranger.completeAuthLink(link);
    expect(await stranger.waitingSignUp()).toBeNull();
    await restarted.signIn(typed.email, typed.password);
    expect(await restarted.waitingSignUp()).toBeNull();

    await phoneAccount(server.url, values).signUp('second@velmo.example', PASSWORD);
    vi.setSystemTime(Date.now() + 25 * MS_PER_HOUR);
    await phoneAccount(server.url, values).readSession();
    vi.useRealTimers();
    expect([...values.values()].join()).not.toContain(PASSWORD);
  });

  it('takes links from the known addresses alone', async () => {
    const account = phoneAccount(server.url);
    const token = 'x'.repeat(43);
    const links = [
      `https://other.example/account?token=${token}&type=signup`,
      `${server.url}/account/?token=${token}&type=signup`,
      `${server.url}/account?token=${token}&type=email`,
      `${server.url}/account?token=short&type=signup`,
      `${server.url.replace('//', '//me@')}/account?token=${token}&type=signup`,
    ];
    for (const link of links) {
      await expect(account.completeAuthLink(link), link).rejects.toEqual(code('INVALID_CALLBACK'));
    }
    expect(await account.completeAuthLink(`${server.url}/account`)).toEqual({
      handled: false,
      recovery: false,
    });
  });

  it('gets a new password through a link, and then signs in with it', async () => {
    const account = phoneAccount(server.url);
    await account.signIn(email, PASSWORD);
    await expect(account.updatePassword('a brand new password')).rejects.toThrow('Open your password reset');
    await account.sendPasswordReset(email);
    await account.completeAuthLink(`${server.url}/account?token=${server.mailedToken()}&type=recovery`);
    const other = phoneAccount(server.url);
    await other.signIn(email, PASSWORD);
    const third = phoneAccount(server.url);
    await third.signIn(email, PASSWORD);
    await expect(third.reauthenticate('a wrong one')).rejects.toEqual(code('WRONG_PASSWORD'));
    await account.updatePassword('a brand new password');
    await expect(other.getVerifiedUser()).rejects.toEqual(code('AUTH_REQUIRED'));
    await expect(third.reauthenticate(PASSWORD)).rejects.toEqual(code('SESSION_ENDED'));
    const phones = [account, other, third];
    expect(await Promise.all(phones.map((phone) => phone.getSession()))).toEqual([null, null, null]);
    await expect(account.signIn(email, PASSWORD)).rejects.toEqual(code('invalid_credentials'));
    await account.signIn(email, 'a brand new password');
  });

  it("never works with another account's session than that of the phone's data", async () => {
    const values = new Map<string, string>();
    const account = phoneAccount(server.url, values);
    const { user } = await account.signIn(email, PASSWORD);
    const other = await server.newAccount();
    account.setAuthOwnerConstraint(other.user.id);
    await expect(account.getSession()).rejects.toEqual(code('LOCAL_ACCOUNT_MISMATCH'));
    await expect(account.signIn(email, PASSWORD)).rejects.toEqual(code('LOCAL_ACCOUNT_MISMATCH'));
    expect(values.size).toBe(0);
    account.setAuthOwnerConstraint(user.id);
    expect(await account.getSession()).toBeNull();
  });
});

describe('an expiring session', () => {
  let hasty: TestServer;
  beforeAll(async () => {
    hasty = await startTestServer({ accessSeconds: 30 });
  });
  afterAll(() => {
    hasty.stop();
    hasty.remove();
  });

  it('is refreshed once for all who ask, and after a restart of the app', async () => {
    const values = new Map<string, string>();
    const { user } = await hasty.newAccount();
    await phoneAccount(hasty.url, values).signIn(user.email, PASSWORD);
    const restarted = phoneAccount(hasty.url, values);
    const events: string[] = [];
    restarted.subscribeToAuth((_, event) => events.push(event));
    const sessions = await Promise.all(Array.from({ length: 10 }, restarted.getSession));
    expect(new Set(sessions.map((session) => session?.access_token)).size).toBe(1);
    expect(events).toEqual(['TOKEN_REFRESHED']);
  });

  it('loses against a sign-out that comes while it is refreshed', async () => {
    const { user } = await hasty.newAccount();
    const account = phoneAccount(hasty.url);
    await account.signIn(user.email, PASSWORD);
    const refreshed = account.getSession();
    const signedOut = account.signOut();
    await expect(refreshed).rejects.toEqual(code('AUTH_REQUIRED'));
    await signedOut;
    expect(await account.getSession()).toBeNull();
  });

  it.each([
    ['a gateway that fails', () => new Response('<h1>Bad gateway</h1>', { status: 502 })],
    ['a proxy that refuses', () => new Response('<h1>Forbidden</h1>', { status: 403 })],
    ['another program at the address', () => Response.json({ message: 'Not found' }, { status: 404 })],
    ['the page of a café', () => new Response('<h1>Welcome! Accept our terms</h1>')],
  ])('outlives %s', async (_name, answer) => {
    const { user } = await hasty.newAccount();
    const account = phoneAccount(hasty.url);
    await account.signIn(user.email, PASSWORD);
    const onTheWay = vi.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
    await expect(account.getSession()).rejects.toEqual(code('NETWORK_UNAVAILABLE'));
    onTheWay.mockRestore();
    expect(await account.getVerifiedUser()).toMatchObject({ id: user.id });
  });

  it('is renewed when the server takes its token no more, whatever the clock of the phone says', async () => {
    const { user } = await server.newAccount();
    const values = new Map<string, string>();
    await phoneAccount(server.url, values).signIn(user.email, PASSWORD);
    for (const [key, value] of values) values.set(key, value.replace('"access_token":"', '$&x'));
    const { requestApi } = createApiClient(server.url, phoneAccount(server.url, new Map(values)));
    await expect(requestApi('/v1/profile')).rejects.toEqual(code('NOT_FOUND'));
    expect(await phoneAccount(server.url, values).getVerifiedUser()).toMatchObject({ id: user.id });
  });

  it('stays while the server is out of reach, and ends when its token is used up', async () => {
    const { user } = await hasty.newAccount();
    const values = new Map<string, string>();
    await phoneAccount(hasty.url, values).signIn(user.email, PASSWORD);
    const nowhere = phoneAccount('http://localhost:1', values);
    await expect(nowhere.getSession()).rejects.toEqual(code('NETWORK_UNAVAILABLE'));
    expect(nowhere.storedSession()).toMatchObject({ user: { id: user.id } });

    const twin = new Map(values);
    await phoneAccount(hasty.url, values).getSession();
    // The token before the last stays good until the last one is used.
    await phoneAccount(hasty.url, values).getSession();
    const late = phoneAccount(hasty.url, twin);
    await expect(late.getSession()).rejects.toEqual(code('INVALID_REFRESH_TOKEN'));
    expect([await late.getSession(), twin.size]).toEqual([null, 0]);
  });
});

describe('requestApi', () => {
  it('asks for the right account, and tells failures by their codes', async () => {
    const account = phoneAccount(server.url);
    const { requestApi, getApiStatus } = createApiClient(server.url, account);
    expect(await getApiStatus()).toEqual({ available: true, status: { status: 'ok' } });
    await expect(requestApi('/v1/profile')).rejects.toEqual(code('AUTH_REQUIRED'));

    const { user, access_token } = await account.signIn(email, PASSWORD);
    await expect(requestApi('/v1/profile', { expectedOwnerId: user.id })).rejects.toMatchObject({
      code: 'NOT_FOUND',
      status: 404,
    });
    const stranger = await server.newAccount();
    for (const options of [
      { expectedOwnerId: stranger.user.id },
      { expectedOwnerId: user.id, accessToken: stranger.accessToken },
      { expectedOwnerId: user.id, accessToken: 'no.token' },
    ]) {
      await expect(requestApi('/v1/profile', options)).rejects.toThrow('Account changed during the request');
    }
    for (const path of ['v1/profile', '//velmo.example/v1', '/v1?next=http://velmo.example']) {
      await expect(requestApi(path)).rejects.toEqual(code('INVALID_REQUEST'));
    }
    await expect(requestApi('/health', { anonymous: true, accessToken: access_token })).rejects.toEqual(
      code('INVALID_REQUEST'),
    );
    const ended = AbortSignal.abort();
    await expect(requestApi('/v1/auth/me', { signal: ended })).rejects.toEqual(code('REQUEST_TIMEOUT'));
  });

  it('needs a secure address, or one of this computer in a build for developers', async () => {
    const reasons = [
      '',
      'http://velmo.example',
      'https://me:secret@velmo.example',
      'https://velmo.example/?a',
    ].map((address) => createApiClient(address, phoneAccount(address)).getApiConfiguration().reason);
    expect(reasons).toEqual([
      'The API endpoint has not been configured.',
      'A secure API endpoint is required.',
      'The API endpoint must not embed credentials, a query or a fragment.',
      'The API endpoint must not embed credentials, a query or a fragment.',
    ]);
  });
});
