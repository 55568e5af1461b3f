import { createHash } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import { type IncomingMessage, request } from 'node:http';
import { join } from 'node:path';
import { MS_PER_DAY } from '@velmo/contracts';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { PASSWORD, startTestServer, type TestServer } from '../test-server.testing';

let server: TestServer;
beforeEach(async () => {
  server = await startTestServer();
});
afterEach(() => {
  server.stop();
  server.remove();
});

const email = 'mona@velmo.example';
const post = (name: string, body: unknown, token?: string) =>
  server.call('POST', `/v1/auth/${name}`, body, token);
const codeOf = ({ status, body }: { status: number; body: { error?: { code: string } } }) =>
  `${status} ${body.error?.code}`;

describe('signing up', () => {
  it('lets in who opened the link, however often', async () => {
    await post('register', { email: ' Mona@Velmo.example ', password: PASSWORD, locale: 'ar-EG' });
    expect(codeOf(await post('login', { email, password: PASSWORD }))).toBe('403 email_not_confirmed');
    const token = server.mailedToken();
    expect((await post('verify-email', { token })).status).toBe(200);
    expect((await post('verify-email', { token })).status).toBe(200);

    const { body } = await post('login', { email, password: PASSWORD });
    expect(body).toMatchObject({ user: { email, emailVerified: true } });
    expect(codeOf(await post('login', { email, password: 'another password' }))).toBe(
      '401 invalid_credentials',
    );
  });

  it('never tells whether an address is known, and keeps the password of its owner', async () => {
    await server.newAccount(email);
    const again = await post('register', { email, password: 'the password of a stranger', locale: 'en' });
    const unknown = await post('request-password-reset', { email: 'nobody@velmo.example', locale: 'en' });
    expect([again, unknown]).toEqual([
      { status: 200, body: {} },
      { status: 200, body: {} },
    ]);
    expect((await post('login', { email, password: PASSWORD })).status).toBe(200);
  });

  it('lets neither of two passwords for one address hold', async () => {
    await post('register', { email, password: PASSWORD, locale: 'en' });
    const own = server.mailedToken();
    await post('register', { email, password: 'the password of a stranger', locale: 'en' });
    expect(codeOf(await post('verify-email', { token: own }))).toBe('400 AUTH_LINK_INVALID');
    for (const password of [PASSWORD, 'the password of a stranger']) {
      expect(codeOf(await post('login', { email, password }))).toBe('401 invalid_credentials');
    }
    await post('resend-verification', { email, locale: 'en' });
    await post('reset-password', { token: server.mailedToken(), password: PASSWORD });
    expect((await post('login', { email, password: PASSWORD })).status).toBe(200);
  });

  it('lets in the phone that began the account, once, when the link was opened', async () => {
    const secret = 'what only this phone knows';
    const secretHash = createHash('sha256').update(secret).digest('hex');
    const begin = () => post('register', { email, password: PASSWORD, locale: 'en', secretHash });
    const comeBack = async (address = email) =>
      codeOf(await post('login', { email: address, password: secret }));
    await begin();
    // Its request may arrive twice.
    expect((await begin()).status).toBe(200);
    expect(await comeBack()).toBe('401 invalid_credentials');
    const token = server.mailedToken();
    await post('verify-email', { token });
    expect(codeOf(await post('login', { email, password: token }))).toBe('401 invalid_credentials');
    await server.newAccount('omar@velmo.example');
    expect(await comeBack('omar@velmo.example')).toBe('401 invalid_credentials');
    expect([await comeBack(), await comeBack()]).toEqual(['200 undefined', '401 invalid_credentials']);

    // The address has its account by now, whoever signs up with it.
    await begin();
    expect(await comeBack()).toBe('401 invalid_credentials');
  });

  it('lets the phone of a stranger in no more once the owner has a password', async () => {
    const secretHash = createHash('sha256').update('a secret').digest('hex');
    await post('register', { email, password: 'the password of a stranger', locale: 'en', secretHash });
    await post('request-password-reset', { email, locale: 'en' });
    await post('reset-password', { token: server.mailedToken(), password: PASSWORD });
    expect(codeOf(await post('login', { email, password: 'a secret' }))).toBe('401 invalid_credentials');
  });

  it('takes a few guesses and requests for mails, and more once the address has proved to be their own', async () => {
    const { accessToken } = await server.newAccount(email);
    const guess = () => post('login', { email, password: 'a wrong password' });
    for (let tries = 0; tries < 10; tries++) expect(codeOf(await guess())).toBe('401 invalid_credentials');
    expect(codeOf(await guess())).toBe('429 RATE_LIMITED');
    expect(codeOf(await post('login', { email, password: PASSWORD }))).toBe('429 RATE_LIMITED');
    // Who is signed in still reaches what takes the password once more.
    const confirm = { password: PASSWORD };
    expect((await server.call('POST', '/v1/auth/reauthenticate', confirm, accessToken)).status).toBe(200);

    // A stranger who signs up with the address keeps no mail from its owner.
    const signUp = () => post('register', { email, password: 'the password of a stranger', locale: 'en' });
    for (let mails = 0; mails < 4; mails++) expect((await signUp()).status).toBe(200);
    expect(codeOf(await signUp())).toBe('429 over_email_send_rate_limit');
    const ask = (address: string) => post('request-password-reset', { email: address, locale: 'en' });
    for (let mails = 0; mails < 5; mails++) expect((await ask(email)).status).toBe(200);
    for (let mails = 0; mails < 5; mails++) await ask('nobody@velmo.example');
    for (const address of [email, 'nobody@velmo.example']) {
      expect(codeOf(await ask(address))).toBe('429 over_email_send_rate_limit');
    }
    await post('reset-password', { token: server.mailedToken(), password: PASSWORD });
    expect((await post('login', { email, password: PASSWORD })).status).toBe(200);
  });

  it('shows the links on a page and in the terminal', async () => {
    await post('register', { email, password: PASSWORD, locale: 'en' });
    const page = await (await fetch(`${server.url}/mail`)).text();
    expect(page).toContain(`/account?token=${server.mailedToken()}&amp;type=signup`);
    expect(server.lines.at(-1)).toContain(server.mailedToken());
  });
});

describe('a session', () => {
  it('is refreshed with each token until the next one is used, and outlasts a restart of the server', async () => {
    const { refreshToken, accessToken } = await server.newAccount(email);
    server.stop();
    server = await startTestServer({ folder: server.folder });
    expect((await server.call('GET', '/v1/auth/me', undefined, accessToken)).body).toMatchObject({ email });

    const lost = await post('refresh', { refreshToken });
    expect(lost.body).toMatchObject({ user: { email } });
    const next = (await post('refresh', { refreshToken })).body as { refreshToken: string };
    expect((await post('refresh', { refreshToken: next.refreshToken })).status).toBe(200);
    expect(codeOf(await post('refresh', { refreshToken }))).toBe('401 INVALID_REFRESH_TOKEN');
  });

  it('goes on with either answer to a request that came twice, and for one of two hands alone after a while', async () => {
    const { refreshToken } = await server.newAccount(email);
    type Answer = { readonly refreshToken: string; readonly user: object };
    const ask = async (token: string): Promise<Answer> =>
      (await post('refresh', { refreshToken: token })).body;
    const [first, second] = await Promise.all([ask(refreshToken), ask(refreshToken)]);
    expect((await ask(second.refreshToken)).user).toMatchObject({ email });
    const next = await ask(first.refreshToken);
    expect(next.user).toMatchObject({ email });

    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 61_000 });
    const late = await ask(first.refreshToken);
    vi.useRealTimers();
    expect(codeOf(await post('refresh', next))).toBe('401 INVALID_REFRESH_TOKEN');
    expect(codeOf(await post('refresh', late))).toBe('401 INVALID_REFRESH_TOKEN');
  });

  it('goes on when the answers to a password that was typed again are lost', async () => {
    const { accessToken, refreshToken } = await server.newAccount(email);
    for (let times = 0; times < 2; times++) {
      expect((await post('reauthenticate', { password: PASSWORD }, accessToken)).status).toBe(200);
    }
    expect((await post('refresh', { refreshToken })).status).toBe(200);
  });

  it.each(['refresh', 'logout'])('ends for a thief too at the %s of its owner', async (request) => {
    const owner = await server.newAccount(email);
    let thief = owner;
    for (let times = 0; times < 2; times++) thief = (await post('refresh', thief)).body;
    await post(request, owner);
    expect(codeOf(await post('refresh', thief))).toBe('401 INVALID_REFRESH_TOKEN');
  });

  it('ends when nobody has used it for a season', async () => {
    const { refreshToken } = await server.newAccount(email);
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 91 * MS_PER_DAY });
    const late = await post('refresh', { refreshToken });
    vi.useRealTimers();
    expect(codeOf(late)).toBe('401 INVALID_REFRESH_TOKEN');
  });

  it('is there again after the server was killed in the middle of a write', async () => {
    const { accessToken } = await server.newAccount(email);
    server.stop();
    mkdirSync(join(server.folder, 'velmo.db.lock'));
    server = await startTestServer({ folder: server.folder });
    expect((await server.call('GET', '/v1/auth/me', undefined, accessToken)).body).toMatchObject({ email });
  });

  it('ends at once when the user signs out or changes the password', async () => {
    const first = await server.newAccount(email);
    const second = (await post('login', { email, password: PASSWORD })).body as typeof first;
    await post('logout', { refreshToken: first.refreshToken });
    const statusOf = async ({ accessToken }: typeof first) =>
      (await server.call('GET', '/v1/auth/me', undefined, accessToken)).status;
    expect([await statusOf(first), await statusOf(second)]).toEqual([401, 200]);

    await post('request-password-reset', { email, locale: 'ar' });
    const older = server.mailedToken();
    await post('request-password-reset', { email, locale: 'ar' });
    await post('reset-password', { token: server.mailedToken(), password: 'a brand new password' });
    expect(await statusOf(second)).toBe(401);
    expect((await post('login', { email, password: 'a brand new password' })).status).toBe(200);
    expect(codeOf(await post('reset-password', { token: older, password: PASSWORD }))).toBe(
      '400 AUTH_LINK_INVALID',
    );
  });

  it('is refused when its token is expired, forged or missing', async () => {
    server.stop();
    server.remove();
    server = await startTestServer({ accessSeconds: -1 });
    const { accessToken } = await server.newAccount();
    const [header, , signature] = accessToken.split('.');
    const forged = [header, Buffer.from('{"sub":"x","sid":"y"}').toString('base64url'), signature].join('.');
    for (const token of [accessToken, forged, undefined]) {
      expect(codeOf(await server.call('GET', '/v1/auth/me', undefined, token))).toBe('401 AUTH_REQUIRED');
    }
  });
});

describe('personal data', () => {
  it('is exported and deleted only after the password was typed again, and deleted once', async () => {
    const { accessToken } = await server.newAccount(email);
    expect(codeOf(await server.call('POST', '/v1/account/export', {}, accessToken))).toBe(
      '403 REAUTH_REQUIRED',
    );
    expect(codeOf(await server.call('DELETE', '/v1/account', {}, accessToken))).toBe('403 REAUTH_REQUIRED');
    expect(codeOf(await post('reauthenticate', { password: 'wrong' }, accessToken))).toBe(
      '401 AUTH_REQUIRED',
    );

    const confirmed = (await post('reauthenticate', { password: PASSWORD }, accessToken)).body as {
      accessToken: string;
    };
    const exported = await server.call('POST', '/v1/account/export', {}, confirmed.accessToken);
    expect(exported.body).toMatchObject({ account: { email }, records: [] });
    expect(exported.body).not.toHaveProperty('others.sessions');

    const deletion = await server.call('DELETE', '/v1/account', {}, confirmed.accessToken);
    expect(deletion.body).toMatchObject({ status: 'deleted' });
    expect(await server.call('DELETE', '/v1/account', {}, confirmed.accessToken)).toEqual(deletion);
    expect(codeOf(await post('login', { email, password: PASSWORD }))).toBe('401 invalid_credentials');
  });

  it('stays deleted when what another phone was sending arrives afterwards', async () => {
    const { accessToken } = await server.newAccount(email);
    const body = JSON.stringify({ purpose: 'coach', provider: 'x', policyVersion: '1', granted: true });
    const sending = request(`${server.url}/v1/consents`, {
      method: 'POST',
      headers: { authorization: `Bearer ${accessToken}`, 'content-length': body.length },
    });
    const answer = new Promise<IncomingMessage>((resolve) => sending.on('response', resolve));
    await new Promise((resolve) => sending.write(body.slice(0, 1), resolve));
    const confirmed = await post('reauthenticate', { password: PASSWORD }, accessToken);
    const { accessToken: token } = confirmed.body as { accessToken: string };
    expect((await server.call('DELETE', '/v1/account', {}, token)).status).toBe(200);
    sending.end(body.slice(1));
    expect((await answer).statusCode).toBe(401);
  });
});
