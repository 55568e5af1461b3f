/*
 * Runs two phones on one account against a real test server, and checks that damage to the
 * database of one is healed by syncing and isn't passed on as a deletion. Before each test both
 * phones join a new account and are brought to the same sessions, sets and foods. A test then
 * spoils the stored file of the first phone, restarts it, syncs the first phone before the other,
 * and compares what they hold.
 */
import { join } from 'node:path';
import { startTestServer, type TestServer } from '@velmo/server/testing';
import sqlite from 'node-sqlite3-wasm';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { sampleFood, sampleId, sampleSession, sampleSet } from '../state/samples';
import { damagePages, ROWS } from './damaged-pages.testing';
import { type Phone, restarted, startPhone } from './phone.testing';

let server: TestServer;
let one: Phone;
let other: Phone;

beforeAll(async () => {
  server = await startTestServer();
  one = await startPhone(server);
  other = await startPhone(server);
});
afterAll(async () => {
  for (const phone of [one, other]) await phone.stop();
  server.stop();
  server.remove();
});

const fileOf = (phone: Phone) => join(phone.device.folder, 'databases', 'velmo-v1.db');

/** Damages what a phone has stored, and opens the app again. */
async function damaged(phone: Phone, sql: string, more?: () => void): Promise<Phone> {
  // The app must have let go of the file before another connection writes to it.
  await phone.end();
  const file = new sqlite.Database(fileOf(phone));
  // With exclusive locking SQLite can open a write-ahead log without shared memory. It has to be
  // set before the database is first read.
  file.exec('PRAGMA locking_mode = EXCLUSIVE');
  file.exec(sql);
  file.close();
  // Runs on the closed file, so raw bytes can be changed before the app opens it again.
  more?.();
  // The restarted phone is a new value: callers must put it back into `one`, which later tests and
  // the final stop use.
  return restarted(phone);
}

const food = (name: string) => ({ ...sampleFood, id: `custom-${name}` });

beforeEach(async () => {
  const { email } = (await server.newAccount()).user;
  for (const phone of [one, other]) await phone.join(email);
  await one.change((state) => ({
    ...state,
    sessions: [sampleSession(1)],
    sets: [1, 2].map((number) => sampleSet(number, 1, { userId: state.id })),
    customFoods: [food('koshari')],
  }));
  await one.sync();
  await other.restore();
  expect(other.state().customFoods).toEqual([food('koshari')]);
});

const namesOf = (phone: Phone) =>
  phone
    .state()
    .customFoods.map(({ id }) => id)
    .sort();

it('gets back from the account what a phone can no longer read, and deletes it nowhere', async () => {
  const { sets, sessions } = one.state();
  one = await damaged(
    one,
    `UPDATE state_rows SET payload = '[' WHERE key = '${sampleId(2, 1)}' OR (key = '${sampleId(1, 1)}' AND kind = 'sets');
     UPDATE state_slices SET payload = '[{' WHERE key = 'customFoods'`,
  );
  // The session and the first set are gone until the next sync, but the foods are there at once
  // although their slice is unreadable.
  expect(one.state()).toMatchObject({ sessions: [], sets: [sets[1]], customFoods: [food('koshari')] });
  // The damaged phone goes first, so a deletion sent by mistake would reach the other one in this
  // same round.
  for (const phone of [one, other]) await phone.sync();
  for (const phone of [one, other]) {
    expect(phone.state()).toMatchObject({ sessions, customFoods: [food('koshari')] });
    expect(phone.state().sets).toEqual(expect.arrayContaining([...sets]));
    expect(phone.state().syncConflicts ?? []).toEqual([]);
  }
});

it('gets back what stood on a damaged page', async () => {
  // Numbers 10 to 209 stay clear of sets 1 and 2, which makes 202 sets in all.
  const sets = Array.from({ length: 200 }, (_, at) => sampleSet(at + 10, 1, { userId: one.state().id }));
  await one.change((state) => ({ ...state, sets: [...state.sets, ...sets] }));
  await one.sync();
  const before = one.state().sets;
  // Moves the log into the main file first. Otherwise the newest pages could still be read from
  // the log, and damage to the file would go unnoticed.
  one = await damaged(one, 'PRAGMA wal_checkpoint(TRUNCATE)', () =>
    damagePages(fileOf(one), (page) => page[0] === ROWS && page.includes('sets'), [0.5]),
  );
  // Proves that the damage did cost some sets; without that, the rest would pass for nothing.
  expect(one.state().sets.length).toBeLessThan(before.length);
  await one.sync();
  expect(one.state().sets).toHaveLength(before.length);
  expect(one.state().sets).toEqual(expect.arrayContaining([...before]));
});

// In the second case the server has never seen `foul`, so the phone itself must recover it.
it.each([
  ['sent', true],
  ['yet to be sent', false],
])('loses no part of the profile that is %s, also when the user changes it', async (_case, isSent) => {
  const add = (id: string) =>
    one.change((state) => ({ ...state, customFoods: [...state.customFoods, food(id)] }));
  await add('foul');
  if (isSent) await one.sync();
  one = await damaged(one, "UPDATE state_slices SET payload = '[{' WHERE key = 'customFoods'");
  // This builds on whatever the restart recovered. Had that been an empty list, molokhia would go
  // out without the other foods.
  await add('molokhia');
  for (const phone of [one, other]) await phone.sync();
  for (const phone of [one, other]) {
    expect(namesOf(phone)).toEqual(['custom-foul', 'custom-koshari', 'custom-molokhia']);
  }
});

it('sends changes anew that a damaged file lost before they were sent', async () => {
  // Three kinds of change wait unsent: set 1 is deleted, set 2 gets 3 reps, and a food is added.
  await one.change((state) => ({
    ...state,
    sets: state.sets.slice(1).map((set) => ({ ...set, reps: 3 })),
    customFoods: [...state.customFoods, food('foul')],
  }));
  one = await damaged(one, "UPDATE outbox SET payload = '['");
  // Changes set 2 once more after the loss, so 4 reps must win over the lost 3.
  await one.change((state) => ({ ...state, sets: state.sets.map((set) => ({ ...set, reps: 4 })) }));
  for (const phone of [one, other]) await phone.sync();
  // One set is left on the other phone, so the deletion of set 1 arrived as well, though its
  // queued operation was unreadable.
  expect(other.state().sets).toMatchObject([{ id: sampleId(1, 2), reps: 4 }]);
  expect(namesOf(other)).toEqual(['custom-foul', 'custom-koshari']);
  expect(one.state().syncWarnings).toEqual([]);
});
