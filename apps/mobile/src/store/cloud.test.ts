import { startTestServer, type TestServer } from '@velmo/server/testing';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { sampleMeal, sampleSession, sampleSet } from '../state/samples';
import { type Phone, startPhone } from './phone.testing';

let server: TestServer;
let one: Phone;
let other: Phone;
let email: string;

beforeAll(async () => {
  server = await startTestServer();
  one = await startPhone(server);
  other = await startPhone(server);
});
afterAll(() => {
  server.stop();
  server.remove();
});
beforeEach(async () => {
  email = (await server.newAccount()).user.email;
  await one.join(email);
  await other.join(email);
});

it('brings what one phone has to the other', async () => {
  await one.change((state) => ({
    ...state,
    sessions: [sampleSession(1)],
    sets: [sampleSet(1, 1, { userId: state.id })],
    meals: [sampleMeal(1)],
  }));
  expect(await one.sync()).toEqual({ acknowledged: 5, conflicts: 0, received: 0 });
  await expect(other.sync()).rejects.toMatchObject({ code: 'RESTORE_FIRST' });
  await other.restore();
  expect(other.state().sets).toEqual(one.state().sets);
  expect(await other.pendingOperations()).toEqual([]);
  expect(await other.sync()).toEqual({ acknowledged: 0, conflicts: 0, received: 0 });
  expect(await one.sync()).toEqual({ acknowledged: 0, conflicts: 0, received: 0 });
});
