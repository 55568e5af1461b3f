import type { SocialProfile } from '@velmo/contracts';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { startTestServer, type TestServer } from '../test-server.testing';

let server: TestServer;
beforeEach(async () => {
  server = await startTestServer();
});
afterEach(() => {
  server.stop();
  server.remove();
});

const ask = async (name: string, token?: string) =>
  (await server.call('GET', `/v1/social/username-available?u=${encodeURIComponent(name)}`, undefined, token))
    .body;

const take = (username: string, token: string) => {
  const profile: SocialProfile = {
    username,
    displayName: 'منى',
    timezone: 'Africa/Cairo',
    availability: [],
    shareAvailability: false,
    shareWorkouts: false,
    shareStarts: false,
    receiveStarts: false,
  };
  return server.call('POST', '/v1/social/action', { action: 'profile', profile }, token);
};

it('tells anybody whether a name may be had, and offers others', async () => {
  expect(await ask('Mona')).toEqual({ username: 'mona', status: 'available', suggestions: [] });
  expect(await ask('mo.na')).toMatchObject({ status: 'invalid', rule: 'dot', suggestions: [] });
  expect(await ask('Coach')).toMatchObject({
    status: 'reserved',
    suggestions: ['coach_fit', 'coach_gym', 'coach_lifts'],
  });
});

it('gives each name to one account, which may keep it or change it', async () => {
  const mona = await server.newAccount();
  const other = await server.newAccount();
  expect((await take('mona', mona.accessToken)).status).toBe(200);
  expect((await take('mona_fit', other.accessToken)).status).toBe(200);

  expect(await ask('mona')).toMatchObject({
    status: 'taken',
    suggestions: ['mona_gym', 'mona_lifts', 'mona_strong'],
  });
  expect(await ask('mona', mona.accessToken)).toMatchObject({ status: 'available' });
  for (const name of ['mona', 'coach']) {
    expect(await take(name, other.accessToken), name).toMatchObject({
      status: 409,
      body: { error: { code: 'USERNAME_TAKEN' } },
    });
  }

  expect((await take('mona_2', mona.accessToken)).status).toBe(200);
  expect(await ask('mona')).toMatchObject({ status: 'available' });
  const community = await server.call('GET', '/v1/social', undefined, mona.accessToken);
  expect(community.body).toMatchObject({ profile: { username: 'mona_2' }, friends: [] });
});
