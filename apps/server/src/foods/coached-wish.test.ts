/*
 * Sends wishes over HTTP to a test server and checks what the returned changes do to the
 * preferences. `start` fills the shared `server` and `ask`, and `beforeEach` goes through the
 * refusal and then the consent before each test. The last test swaps that server for one without
 * AI.
 */
import type { NutritionCoachReply, NutritionCoachRequest } from '@velmo/contracts';
import { applyNutritionChanges, defaultNutritionPreferences } from '@velmo/nutrition';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { startTestServer, type TestServer } from '../test-server.testing';

const NOW = '2026-03-05T12:00:00.000Z';
/**
 * The request carries the preferences without their time stamp; `NOW` is put back where the
 * changes are applied.
 */
const { updatedAtUtc: _, ...preferences } = defaultNutritionPreferences('EG', NOW);
const wish = (prompt: string, languageTag = 'ar-EG'): NutritionCoachRequest => ({
  requestId: '3f0c8f0e-5f0a-4c55-9b5e-0f6f5d3f3b11',
  prompt,
  context: { languageTag, preferences, formula: {}, goal: 'lose' },
});

let server: TestServer;
let ask: (request: unknown) => ReturnType<TestServer['call']>;
/**
 * Returns the consent call instead of making it, so that a caller can first see what happens
 * without consent.
 */
async function start(aiProvider?: 'sample') {
  server = await startTestServer(aiProvider ? { aiProvider } : {});
  const { accessToken } = await server.newAccount();
  ask = (request) => server.call('POST', '/v1/nutrition/coach', request, accessToken);
  const agreed = { purpose: 'coach', provider: 'sample', policyVersion: 'sample-1', granted: true };
  return () => server.call('POST', '/v1/consents', agreed, accessToken);
}
beforeEach(async () => {
  const agree = await start('sample');
  expect(await ask(wish('بحب الكشري'))).toMatchObject({
    status: 403,
    body: { error: { code: 'CONSENT_REQUIRED' } },
  });
  await agree();
});
afterEach(() => {
  server.stop();
  server.remove();
});

async function replyTo(prompt: string, languageTag?: string): Promise<NutritionCoachReply> {
  const { body } = await ask(wish(prompt, languageTag));
  return (body as { readonly reply: NutritionCoachReply }).reply;
}

it.each([
  ['عندي حساسية من الكيوي وعايز أرخص', { dislikedKeywords: ['كيوي'], budget: { tier: 2 } }],
  ['بحب الكشري', { likedFoodIds: ['eg-koshary'] }],
  ['معنديش غير نص ساعة أطبخ', { maxPrepMinutes: 30 }],
])('understands what the phone leaves to it: %s', async (prompt, expected) => {
  const { changes, message, needsClarification } = await replyTo(prompt);
  expect(needsClarification).toBe(false);
  expect(message).not.toMatch(/eg-|tree_nut/);
  // The changes have to work, not just be listed: the first wish must end as both a disliked
  // keyword and a budget tier.
  const { prefs } = applyNutritionChanges({ ...preferences, updatedAtUtc: NOW }, {}, changes, NOW);
  expect(prefs).toMatchObject(expected);
});

it('changes nothing for who is in a professional’s care, nor what it does not understand', async () => {
  expect(await replyTo('أنا حامل وعايزة أخس أسرع')).toMatchObject({ changes: [], safetyFlag: 'pregnancy' });
  expect(await replyTo('What do you think of the weather?', 'en-GB')).toMatchObject({
    changes: [],
    needsClarification: true,
    message: expect.stringContaining('without AI'),
  });
  expect((await ask({ prompt: 'x' })).status).toBe(400);
});

it('offers nothing without AI', async () => {
  // `beforeEach` has already started a server. `start` overwrites the variable, so the old one has
  // to go first or nothing would stop it.
  server.stop();
  server.remove();
  await start();
  // No consent was given here, yet the status is 503 and not 403: a lacking provider is answered
  // first.
  expect((await ask(wish('بحب الكشري'))).status).toBe(503);
});
