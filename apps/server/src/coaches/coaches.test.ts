/*
 * Plays users who let the sample coaches in, send a week of food and answer suggestions, and
 * checks what the server returns. Each test gets its own server, and person() makes an account on
 * it with calls bound to that account's token. Reading the reviews is a step of its own: it makes
 * the sample dietitian answer what is pending, so tests do it before they respond. The last test
 * also looks into the database file.
 */
import { join } from 'node:path';
import type { CoachScopes, NutritionReviewPacket } from '@velmo/contracts';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { openDatabase } from '../database';
import { PASSWORD, startTestServer, type TestServer } from '../test-server.testing';
import { SAMPLE_DIETITIAN } from './sample-dietitian';
import { SAMPLE_TRAINER } from './sample-trainer';

/**
 * person() reads this when it is called, so it has to run inside a test, after beforeEach has set
 * the server.
 */
let server: TestServer;
beforeEach(async () => {
  server = await startTestServer();
});
afterEach(() => {
  server.stop();
  server.remove();
});

const NOTHING = { workouts: false, strength: false, bodyWeight: false, nutrition: false, carePain: false };
const FOOD: CoachScopes = { ...NOTHING, nutrition: true };
const { id: coachId } = SAMPLE_DIETITIAN;

const packet: NutritionReviewPacket = {
  generatedAt: '2026-03-01T10:00:00.000Z',
  days: 7,
  loggedDays: 5,
  goal: 'maintain',
  targets: { energyKcal: 2200, proteinG: 120, carbG: 250, fatG: 70, fiberG: 30 },
  averages: {
    energyKcal: 2100,
    energyLow: 1800,
    energyHigh: 2500,
    proteinG: 100,
    carbG: 240,
    fatG: 75,
    fiberG: null,
  },
  weightTrendKgPerWeek: null,
  diet: { pattern: 'omnivore', halal: true, allergies: ['egg'], budgetPerDay: null, currency: 'EGP' },
  risks: [],
  missingData: [],
  topFoods: [],
  gradeShare: { A: 0, B: 0, C: 0, D: 0, E: 0 },
  formula: {},
};

async function person() {
  const { accessToken } = await server.newAccount();
  // Bound to the account's first token, also after the user has signed in again.
  const call = (method: string, path: string, body?: unknown) =>
    server.call(method, `/v1/${path}`, body, accessToken);
  return {
    call,
    // Without arguments this shows food to the dietitian. The second argument needs only a code,
    // so either sample coach fits.
    join: (scopes = FOOD, { code }: { code: string } = SAMPLE_DIETITIAN) =>
      call('POST', 'coach-access/join', { code, scopes, displayName: 'منى' }),
    suggestions: async () =>
      ((await call('GET', 'coach-access')).body as { suggestions: { id: string; status: string }[] })
        .suggestions,
    answer: (id: string, accept: boolean) =>
      call('POST', `coach-access/suggestions/${id}/respond`, { accept }),
    send: (question?: string) => call('POST', 'nutrition-reviews', { coachId, packet, question }),
    respond: (id: string, action: string, before?: object) =>
      call('POST', `nutrition-reviews/${id}/respond`, { action, before }),
    // Not a mere read: pending reviews come back as replied, and stay so.
    reviews: async () =>
      (await call('GET', 'nutrition-reviews')).body as { id: string; status: string; reply: object }[],
  };
}
/**
 * A success has no error in its body, so it reads "200 undefined".
 */
const codeOf = ({ status, body }: { status: number; body: { error?: { code: string } } }) =>
  `${status} ${body.error?.code}`;

it('takes a week of food only for whom the user shows it, and forgets it when that ends', async () => {
  const mona = await person();
  // No link at all, then a link without food: both are refused before a row is stored, so neither
  // counts toward the week's limit.
  expect(codeOf(await mona.send())).toBe('403 CONSENT_REQUIRED');
  await mona.join({ ...NOTHING, workouts: true });
  expect(codeOf(await mona.send())).toBe('403 CONSENT_REQUIRED');

  const setScopes = (scopes: CoachScopes) => mona.call('POST', `coach-access/${coachId}/scopes`, { scopes });
  await setScopes(FOOD);
  // What sending returns is still pending; the reply is made at the first look at the list.
  expect((await mona.send()).body).toMatchObject({ status: 'pending', displayName: SAMPLE_DIETITIAN.name });
  // From here on sharing ends in three ways, each after a new review was sent: by narrower scopes,
  // by joining again with narrower scopes, and by removing the link.
  await setScopes({ ...NOTHING, workouts: true });
  expect(await mona.reviews()).toEqual([]);

  await setScopes(FOOD);
  await mona.send();
  await mona.join({ ...NOTHING, workouts: true });
  expect(await mona.reviews()).toEqual([]);

  await setScopes(FOOD);
  await mona.send();
  await mona.call('DELETE', `coach-access/${coachId}`);
  expect(await mona.reviews()).toEqual([]);
  expect((await mona.call('GET', 'coach-access')).body).toEqual({ links: [], suggestions: [] });
});

it('has one request waiting and four in a week, also when some were deleted', async () => {
  const mona = await person();
  await mona.join();
  await mona.send();
  expect(codeOf(await mona.send())).toBe('409 LIMIT_REACHED');
  // With the first one this makes four sent. Reading the list gives the id; deleting empties the
  // row but keeps its time, which still counts.
  for (const _ of [2, 3, 4]) {
    const [answered] = await mona.reviews();
    await mona.call('DELETE', `nutrition-reviews/${answered?.id}`);
    expect((await mona.send()).status).toBe(200);
  }
  // Answers the fourth review. If it were still waiting, the refusal would be 409, which is
  // checked before the week's limit.
  await mona.reviews();
  expect(codeOf(await mona.send())).toBe('429 RATE_LIMITED');
});

it('keeps what was before a reply was applied, until that is undone', async () => {
  const mona = await person();
  await mona.join();
  await mona.send('أكلي كفاية؟');
  // Reading moves the review from pending to replied. Without it the undo below would be a
  // conflict.
  const [{ id } = { id: '' }] = await mona.reviews();
  const before = { formula: { variety: 'low' }, dislikedFoodIds: ['egg'], dislikedKeywords: [] };

  // An undo leads to "replied", which the review already is, so it passes as a repeated request
  // and changes nothing.
  expect(codeOf(await mona.respond(id, 'undo'))).toBe('200 undefined');
  expect((await mona.respond(id, 'apply', before)).body).toMatchObject({ status: 'applied', before });
  // The second apply brings an empty formula, yet the stored one with its low variety comes back:
  // a repeat must not overwrite what undo needs.
  expect((await mona.respond(id, 'apply', { ...before, formula: {} })).body).toMatchObject({ before });
  // An applied review has to be undone before it can be dismissed.
  expect(codeOf(await mona.respond(id, 'dismiss'))).toBe('409 CONFLICT');
  expect((await mona.respond(id, 'undo')).body).not.toHaveProperty('before');
  expect((await mona.respond(id, 'dismiss')).body).toMatchObject({ status: 'dismissed' });
});

it('brings the trainer’s suggestions once, each to be answered once, by whom they are for', async () => {
  const [mona, other] = [await person(), await person()];
  await mona.join(FOOD, SAMPLE_TRAINER);
  // The same code with other scopes is no new link, so there are still three suggestions and not
  // six.
  await mona.join({ ...FOOD, workouts: true }, SAMPLE_TRAINER);
  const sent = await mona.suggestions();
  expect(sent).toMatchObject([{ status: 'pending' }, { status: 'pending' }, { status: 'pending' }]);
  const [first = '', second = ''] = sent.map(({ id }) => id);

  // Another account's suggestion looks the same as one that doesn't exist.
  expect(codeOf(await other.answer(first, true))).toBe('404 NOT_FOUND');
  await mona.answer(first, true);
  await mona.answer(second, false);
  expect((await mona.answer(first, true)).status).toBe(200);
  expect(codeOf(await mona.answer(first, false))).toBe('409 CONFLICT');
  // Withdraws the third, which is still pending. The two answered ones stay in the order sent,
  // since they share one time of creation.
  await mona.call('DELETE', `coach-access/${SAMPLE_TRAINER.id}`);
  expect((await mona.suggestions()).map(({ status }) => status)).toEqual(['accepted', 'declined']);
});

it('is each account’s own, in its export, and gone with it', async () => {
  const [mona, other] = [await person(), await person()];
  await mona.join();
  // The word "doctor" picks the reply that has no changes.
  await mona.send('see a doctor?');
  const [{ id, reply } = { id: '', reply: {} }] = await mona.reviews();
  expect(reply).toMatchObject({ verdict: 'see_doctor', changes: [] });
  expect(await other.reviews()).toEqual([]);
  expect(codeOf(await other.respond(id, 'dismiss'))).toBe('404 NOT_FOUND');
  // This reports success though it matches no row, so the owner's list is what shows that nothing
  // was deleted.
  await other.call('DELETE', `nutrition-reviews/${id}`);
  expect(await mona.reviews()).toHaveLength(1);

  const { body } = await mona.call('POST', 'auth/reauthenticate', { password: PASSWORD });
  const { accessToken } = body as { accessToken: string };
  const exported = await server.call('POST', '/v1/account/export', {}, accessToken);
  expect(exported.body).toMatchObject({ coachLinks: [{ coachId }], nutritionReviews: [{ id, packet }] });
  await server.call('DELETE', '/v1/account', {}, accessToken);
  // Reads the tables directly, since the routes leave out rows whose review was emptied. The
  // queries name no account, which works because the other user has neither joined nor sent
  // anything.
  const database = await openDatabase(join(server.folder, 'velmo.db'));
  const left = ['coach_links', 'nutrition_reviews'].map((table) => database.all(`SELECT * FROM ${table}`));
  database.close();
  expect(left).toEqual([[], []]);
});
