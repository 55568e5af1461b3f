import type { CoachSummaryUpload } from '@velmo/contracts';
import { startTestServer } from '@velmo/server/testing';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { createApiClient } from '../api/api-client';
import { type CoachLink, createCoachAccess } from './coach-access';
import { createCoachSummaries } from './coach-summaries';
import { createSummaryAutoSync } from './summary-feed';

const scopes = { workouts: true, strength: true, bodyWeight: false, nutrition: false, carePain: false };
const linkTo = (coachId: string): CoachLink => ({
  coachId,
  coachName: 'Hany',
  displayName: 'Mona',
  linkedAt: '2026-12-01T00:00:00.000Z',
  summaryUpdatedAt: null,
  scopes,
});

let links: CoachLink[];
let sent: { path: string; body?: CoachSummaryUpload }[];
let isOffline: boolean;
let summaries: ReturnType<typeof createCoachSummaries>;
beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse('2026-12-23T12:00:00.000Z') });
  links = [linkTo('a/b'), linkTo('c')];
  sent = [];
  isOffline = false;
  const access = createCoachAccess(async (path, { body } = {}) => {
    sent.push({ path, body: body as CoachSummaryUpload });
    if (isOffline) throw new Error('offline');
    return { links, suggestions: [] };
  });
  summaries = createCoachSummaries(access);
});
afterEach(() => void vi.useRealTimers());

const paths = () => sent.splice(0).map(({ path }) => path.replace('/v1/coach-access', ''));
const TO_BOTH = ['/a%2Fb/summary', '/c/summary'];
const state = (changes: Partial<AppState> = {}): AppState => ({
  ...initialState(),
  cloudOwnerId: 'me',
  ...changes,
});

it('sends each trainer a summary once, and again when it was lost or forgotten', async () => {
  const sync = (changes = {}) => summaries.syncCoachSummaries('me', state(changes), links);
  isOffline = true;
  await sync();
  expect(paths()).toEqual(TO_BOTH);
  isOffline = false;
  await sync();
  expect(sent[0]?.body?.summary).not.toHaveProperty('bodyWeight');
  expect(paths()).toEqual(TO_BOTH);
  await sync();
  expect(paths()).toEqual([]);
  summaries.forgetCoachSummary('me', 'c');
  await sync();
  expect(paths()).toEqual(['/c/summary']);
  await sync({ sessions: [sampleSession(1)] });
  expect(paths()).toEqual(TO_BOTH);
});

it('follows the state for whoever is signed in', async () => {
  const follow = createSummaryAutoSync(summaries);
  const now = state();
  await follow({ ...now, cloudOwnerId: null });
  expect(paths()).toEqual([]);
  await follow(now);
  expect(paths()).toEqual(['', ...TO_BOTH]);
  await follow({ ...now, unit: 'lb' });
  expect(paths()).toEqual([]);
  await follow({ ...now, sessions: [sampleSession(1)] });
  expect(paths()).toEqual(TO_BOTH);
  isOffline = true;
  await follow({ ...now, cloudOwnerId: 'another' });
  expect(paths()).toEqual(['']);
  isOffline = false;
  await follow({ ...now, cloudOwnerId: 'another' });
  expect(paths()).toEqual(['', ...TO_BOTH]);
});

it('asks for the links again after six hours', async () => {
  await summaries.loadCoachLinks('me');
  vi.advanceTimersByTime(6 * 3_600_000 - 1);
  await summaries.loadCoachLinks('me');
  expect(paths()).toEqual(['']);
  vi.advanceTimersByTime(1);
  await summaries.loadCoachLinks('me');
  expect(paths()).toEqual(['']);
});

it('sends nothing more by links that the user has narrowed since', async () => {
  const follow = createSummaryAutoSync(summaries);
  const now = state();
  await follow(now);
  paths();
  summaries.forgetCoachSummary('me', 'c');
  await follow({ ...now, sessions: [sampleSession(1)] });
  expect(paths()).toEqual([]);
  summaries.rememberCoachLinks('me', [{ ...linkTo('c'), scopes: { ...scopes, strength: false } }]);
  await follow({ ...now, sessions: [sampleSession(1)] });
  expect(sent[0]?.body?.summary).not.toHaveProperty('strength');
  expect(paths()).toEqual(['/c/summary']);
});

it('takes an answer that came too late for nothing', async () => {
  const asked = summaries.loadCoachLinks('me');
  summaries.rememberCoachLinks('me', []);
  await asked;
  expect(summaries.knownCoachLinks('me')).toEqual([]);
});

it('finds no trainers on the local server, and nothing without a session', async () => {
  vi.useRealTimers();
  const server = await startTestServer();
  const session = await server.newAccount();
  const api = createApiClient(server.url, {
    getAccessToken: async () => session.accessToken,
    getSession: async () => session as never,
    renewSession: async () => null,
  });
  const access = createCoachAccess(api.requestApi);
  expect(await access.fetchCoachAccess(session.user.id)).toEqual({ links: [], suggestions: [] });
  expect((await server.call('GET', '/v1/coach-access')).status).toBe(401);
  server.stop();
  server.remove();
});
