import { startTestServer, type TestServer } from '@velmo/server/testing';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type Phone, startPhone } from './phone.testing';

let server: TestServer;
let phone: Phone;
let plans: typeof import('../domain/training/plans/plan-cache');
let email: string;
let requests: string[];

const send = globalThis.fetch;
let changeAnswer: ((bundle: object) => object) | undefined;
vi.stubGlobal('fetch', async (...request: Parameters<typeof fetch>) => {
  const answer = await send(...request);
  if (!String(request[0]).endsWith('/v1/plan/bundle')) return answer;
  requests.push(String(request[0]));
  return changeAnswer ? Response.json(changeAnswer(await answer.json())) : answer;
});

beforeAll(async () => {
  server = await startTestServer();
  phone = await startPhone(server, server.planPublicKey);
  plans = await import('../domain/training/plans/plan-cache');
});
afterAll(async () => {
  await phone.stop();
  server.stop();
  server.remove();
});
beforeEach(async () => {
  requests = [];
  changeAnswer = undefined;
  plans.setPlanBundleCache(plans.EMPTY_PLAN_CACHE);
  email = (await server.newAccount()).user.email;
  await phone.join(email);
});
afterEach(() => {
  vi.useRealTimers();
});

const fetchPlan = (request = {}) => phone.planFetcher.fetchPlanBundle(phone.state(), request);
const bundles = () => plans.getPlanBundleCache().bundles;

describe('a plan', () => {
  it('comes once for all who ask, and stays on the phone', async () => {
    expect(await Promise.all([fetchPlan(), fetchPlan()])).toEqual([true, true]);
    expect(requests).toHaveLength(1);
    const [stored] = bundles();
    expect(stored?.bundle).toMatchObject({ userId: phone.state().cloudOwnerId, scope: 'week' });
    const { loadPlanBundles } = await import('./storage');
    expect(await loadPlanBundles()).toEqual(plans.getPlanBundleCache());
  });

  it('can be followed by a newer one as soon as it is seen, stored or not', async () => {
    const { createPlanFetcher } = await import('../domain/cloud/plan-fetch/plan-fetcher');
    const { trustedKeysFrom } = await import('../domain/training/plans/plan-signature');
    const { fetchPlanBundle } = createPlanFetcher({
      ...phone,
      load: async () => null,
      save: () => new Promise(() => {}),
      trustedKeys: trustedKeysFrom(server.planPublicKey),
    });
    // A setting was changed while the first was on its way, and the screen asks again while it is drawn.
    const newer = new Promise<boolean>((resolve) => {
      const stop = plans.subscribePlanBundleCache(() => {
        stop();
        resolve(fetchPlanBundle(phone.state()));
      });
    });
    expect(await fetchPlanBundle(phone.state())).toBe(true);
    expect(await newer).toBe(true);
    expect(requests).toHaveLength(2);
  });

  it('is waited for until it is made from the latest settings', async () => {
    const { isPlanOutdated } = await import('../domain/training/plans/todays-plan');
    const first = fetchPlan();
    await phone.store.update((state) => ({ ...state, profile: { ...state.profile, split: 'ppl' } }));
    expect(await phone.planFetcher.fetchLatestPlan(phone.state)).toBe(true);
    expect(await first).toBe(true);
    expect(isPlanOutdated(phone.state(), new Date().toISOString())).toBe(false);
    expect(requests).toHaveLength(2);
  });

  it('is known to be older than the settings or how the user feels, also after a restart', async () => {
    const { outdatedPlan } = await import('../domain/training/plans/todays-plan');
    const atHome = { options: { preset: 'home' } };
    const outdated = (variant = '') => outdatedPlan(phone.state(), new Date().toISOString(), variant);
    const outdatedAtHome = () => outdated(plans.planVariant(false, atHome.options));
    await fetchPlan();
    await fetchPlan(atHome);
    expect([outdated(), outdatedAtHome()]).toEqual([undefined, undefined]);
    await phone.store.update((state) => ({ ...state, profile: { ...state.profile, split: 'ppl' } }));
    const { loadPlanBundles } = await import('./storage');
    plans.setPlanBundleCache(plans.restoredPlanCache(await loadPlanBundles(), new Date().toISOString()));
    expect(outdated()).toBeDefined();
    await fetchPlan();
    expect(outdated()).toBeUndefined();
    expect(outdatedAtHome()).toBeDefined();
    const { withAnswer } = await import('../domain/person/health/check-in');
    const tellTired = () =>
      phone.store.update((state) => withAnswer(state, { energy: 'low' }, new Date().toISOString()));
    await tellTired();
    expect(outdated()).toBeDefined();
    await fetchPlan();
    await tellTired();
    expect(outdated()).toBeUndefined();
  });

  it('needs a session of the owner, which is no failure', async () => {
    await phone.account.signOut();
    expect(await fetchPlan()).toBe(false);
    expect(plans.getPlanBundleCache().lastErrorCode).toBe('AUTH_REQUIRED');
    expect(phone.planFetcher.planFetchRecord().failures).toBe(0);
    expect(requests).toEqual([]);
  });

  it.each([
    ['PLAN_SIGNATURE_INVALID', (bundle: object) => ({ ...bundle, scope: 'day' })],
    ['PLAN_SIGNATURE_INVALID', (bundle: object) => ({ ...bundle, userId: 'somebody' })],
    ['NETWORK', () => null as unknown as object],
  ])('that is not genuine leaves the good one: %s', async (code, change) => {
    await fetchPlan();
    const before = bundles();
    changeAnswer = change;
    expect(await fetchPlan()).toBe(false);
    expect(plans.getPlanBundleCache()).toMatchObject({ lastErrorCode: code });
    expect(bundles()).toBe(before);
  });

  it('that is not valid yet by this phone’s calendar leaves the good one', async () => {
    await fetchPlan();
    const before = bundles();
    changeAnswer = (bundle) => {
      vi.useFakeTimers({ now: Date.now() - 2 * 86_400_000, toFake: ['Date'] });
      return bundle;
    };
    expect(await fetchPlan()).toBe(false);
    expect(plans.getPlanBundleCache().lastErrorCode).toBe('PHONE_DATE_WRONG');
    expect(bundles()).toBe(before);
  });

  it('that was signed before the one on the phone doesn’t take its place', async () => {
    await fetchPlan();
    const older = bundles()[0]?.bundle ?? {};
    await fetchPlan();
    const newer = bundles();
    changeAnswer = () => older;
    expect(await fetchPlan()).toBe(false);
    expect(plans.getPlanBundleCache().lastErrorCode).toBe('PLAN_UNUSABLE');
    expect(bundles()).toBe(newer);
  });

  it('that a screen misses is asked for once a minute', async () => {
    const miss = () => phone.planFetcher.requestMissingPlan(phone.state(), { force: true });
    for (let redraw = 0; redraw < 5; redraw++) miss();
    await vi.waitFor(() => expect(bundles()).toHaveLength(1));
    miss();
    expect(requests).toHaveLength(1);
    expect(bundles()[0]?.variant).toBe('{"force":true}');
    // The clock was ahead, and is put right.
    const clock = vi.spyOn(Date, 'now').mockReturnValue(Date.now() - 3 * 3_600_000);
    miss();
    clock.mockRestore();
    await vi.waitFor(() => expect(requests).toHaveLength(2));
  });
});
