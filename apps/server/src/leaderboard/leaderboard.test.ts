/*
 * Plays several people against one server: each `person` has an account, joins the board through a
 * profile and trains by pushing a workout and a set through sync. The scores thus come from synced
 * training, and the board is read back over HTTP. The server is new for each test, so nobody is
 * left over from the one before.
 */
import { randomUUID } from 'node:crypto';
import type { EntityType } from '@velmo/contracts';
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

type Row = { rank: number; score: number; pseudonym: string; isMe: boolean };
type Board = { me: { rank: number; score: number } | null; population: number; rows: Row[] };

const DAY_MS = 86_400_000;

async function person(pseudonym: string, country = 'EG') {
  const { accessToken } = await server.newAccount();
  const call = (method: string, path: string, body?: unknown) =>
    server.call(method, `/v1/${path}`, body, accessToken);
  const push = (entityType: EntityType, entityId: string, payload: object) => ({
    operationId: randomUUID(),
    deviceId: randomUUID(),
    entityId,
    entityType,
    action: 'create',
    baseRevision: null,
    clientOccurredAt: new Date().toISOString(),
    schemaVersion: 1,
    payload,
  });
  return {
    // `changes` comes last, so the same call can join, leave or try a bad value.
    join: (changes: object = {}) =>
      call('PATCH', 'leaderboard/profile', { optedIn: true, pseudonym, country, ...changes }),
    profile: async () => (await call('GET', 'leaderboard/profile')).body,
    board: async (query = ''): Promise<Board> => (await call('GET', `leaderboard${query}`)).body,
    train: (daysAgo: number, exerciseId = 'push_up', status = 'completed') => {
      const workoutId = randomUUID();
      // One minute earlier than the full number of days, so that even `daysAgo` 0 lies in the
      // past.
      const at = new Date(Date.now() - daysAgo * DAY_MS - 60_000).toISOString();
      const workout = {
        startedAt: at,
        completedAt: status === 'completed' ? at : null,
        title: '',
        status,
        localDate: at.slice(0, 10),
        timezone: 'UTC',
        planVersion: null,
      };
      const set = {
        workoutId,
        exerciseId,
        side: 'bilateral',
        setType: 'working',
        loadMode: 'bodyweight',
        loadKg: null,
        reps: 8,
        durationSeconds: null,
        rir: null,
        occurredAt: at,
      };
      const operations = [push('workout', workoutId, workout), push('set', randomUUID(), set)];
      return call('POST', 'sync/push', { operations });
    },
  };
}

it('counts each day with a finished workout of the last 30, for whoever has joined', async () => {
  const mona = await person('Mona');
  // Two workouts on one day count once, day 3 counts, and day 40 is outside the 30. The unfinished
  // workout on day 5 adds nothing either, which leaves a score of 2.
  for (const daysAgo of [0, 0, 3, 40]) await mona.train(daysAgo);
  await mona.train(5, 'push_up', 'active');
  // Training alone puts nobody on the board.
  expect((await mona.board()).me).toBeNull();

  await mona.join();
  const { me, rows, population } = await mona.board();
  expect(me?.score).toBe(2);
  expect(rows.find(({ isMe }) => isMe)).toMatchObject({ pseudonym: 'Mona', ...me });
  // Holds while the board has at most 100 rows: beyond that the rows are cut, but the population
  // isn't.
  expect(population).toBe(rows.length);
  await mona.join({ optedIn: false });
  expect((await mona.board()).rows.map(({ pseudonym }) => pseudonym)).not.toContain('Mona');
  // Leaving takes the person off the board but keeps their name and country.
  expect(await mona.profile()).toEqual({ profile: { optedIn: false, pseudonym: 'Mona', country: 'EG' } });
});

it('ranks a country or an exercise by itself, equal scores alike', async () => {
  const [mona, omar, sara] = [await person('Mona', 'JO'), await person('Omar', 'JO'), await person('Sara')];
  for (const one of [mona, omar, sara]) await one.join();
  // Mona gets two days of push-ups. Omar gets two days as well, one of them on the leg press, and
  // Sara only a leg press day. So Mona and Omar tie at 2 in their country, and Omar and Sara tie
  // at 1 on the leg press.
  for (const daysAgo of [1, 2]) await mona.train(daysAgo);
  await omar.train(1, 'leg_press');
  await omar.train(2);
  await sara.train(1, 'leg_press');

  const ranks = async (query: string) =>
    (await mona.board(query)).rows.map(({ pseudonym, rank, score }) => [pseudonym, rank, score]);
  expect(await ranks('?country=JO')).toEqual([
    ['Mona', 1, 2],
    ['Omar', 1, 2],
  ]);
  expect(await ranks('?exerciseId=leg_press')).toEqual([
    ['Omar', 1, 1],
    ['Sara', 1, 1],
  ]);
  expect(await ranks('?country=JO&exerciseId=leg_press')).toEqual([['Omar', 1, 1]]);
  const { rows } = await mona.board();
  // Works out each rank anew, as one more than the index of the first row with that score.
  const places = rows.map(({ score }) => 1 + rows.findIndex((row) => row.score === score));
  expect(rows.map(({ rank }) => rank)).toEqual(places);
  // Three people have joined, so more rows mean that the unfiltered board holds others too.
  expect(rows.length).toBeGreaterThan(3);
});

// Each case spoils one field and leaves the others at their defaults, so the refusal comes from
// that field.
it.each([{ pseudonym: ' M ' }, { pseudonym: 'M'.repeat(31) }, { country: 'OTHER' }, { country: 'eg' }])(
  'takes nobody with %j',
  async (changes) => {
    const mona = await person('Mona');
    expect(await mona.join(changes)).toMatchObject({
      status: 400,
      body: { error: { code: 'INVALID_REQUEST' } },
    });
  },
);
