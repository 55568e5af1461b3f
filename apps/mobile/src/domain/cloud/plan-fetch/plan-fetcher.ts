import { planBundleUnusableReason } from '@velmo/contracts';
import type { PlanBundle, SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { pause } from '../../basics/in-slices';
import { createWatchers } from '../../basics/watchers';
import {
  dropForgedBundles,
  EMPTY_PLAN_CACHE,
  getPlanBundleCache,
  type PlanOptions,
  planVariant,
  REGULAR_PLAN,
  restoredPlanCache,
  setPlanBundleCache,
  withStoredBundle,
} from '../../training/plans/plan-cache';
import { PHONE_DATE_WRONG } from '../../training/plans/plan-needed';
import { planBundleRequest } from '../../training/plans/plan-request';
import { planSettingsKey } from '../../training/plans/plan-settings';
import { verifyPlanBundle } from '../../training/plans/plan-signature';
import { plannerInputForState } from '../../training/plans/planner-input';
import { regularPlanningKey } from '../../training/plans/planning-key';
import { countsFrom, isPlanOutdated } from '../../training/plans/todays-plan';
import type { Account } from '../account/account';
import { AuthRequestError } from '../account/auth-errors';
import type { ApiClient } from '../api/api-client';
import { ApiClientError } from '../api/api-client-error';

/** What a user wants other than the regular plan. */
export type PlanRequest = {
  /** Train today, whatever the plan says. */
  readonly force?: boolean;
  readonly options?: PlanOptions;
  /** How often the user asked for another plan. */
  readonly generation?: number;
  /** The plan should differ from these. */
  readonly previousPlans?: readonly SessionPlan[];
};

type Tools = {
  readonly account: Pick<Account, 'getSession'>;
  readonly api: Pick<ApiClient, 'getApiConfiguration' | 'requestApi'>;
  readonly load: () => Promise<unknown>;
  readonly save: (cache: unknown) => Promise<void>;
  readonly trustedKeys: readonly Uint8Array[];
};

export type PlanFetcher = ReturnType<typeof createPlanFetcher>;

const TIMEOUT_MS = 45_000;
const ASK_AGAIN_AFTER_MS = 60_000;
/** By then the screen stands still, and most often a new plan has come. */
const CHECK_AFTER_MS = 8000;

/** Brings signed plans from the server, and keeps them for the gym without a network. */
export function createPlanFetcher({ account, api, load, save, trustedKeys }: Tools) {
  let loading: Promise<void> | undefined;
  const inFlight = new Map<string, Promise<boolean>>();
  const watchers = createWatchers();
  const askedAtMs = new Map<string, number>();
  /** Of all requests, since they all go the same way. */
  let failures = 0;
  let lastAttemptMs = 0;
  /** What the newest regular plan was made from. */
  let lastPlanningKey: string | null = null;

  function loadPlanBundleCache(): Promise<void> {
    loading ??= readStored();
    return loading;
  }

  async function readStored(): Promise<void> {
    const stored = await load().catch(() => {
      // Until it can be read, the plan is fetched again.
      loading = undefined;
      return null;
    });
    const cache = restoredPlanCache(stored, new Date().toISOString());
    if (cache === EMPTY_PLAN_CACHE) return;
    setPlanBundleCache(cache);
    setTimeout(() => dropForgedBundles(cache.bundles, trustedKeys), CHECK_AFTER_MS);
  }

  function fetchPlanBundle(state: AppState, request: PlanRequest = {}): Promise<boolean> {
    const { cloudOwnerId: ownerId } = state;
    if (!ownerId || !api.getApiConfiguration().configured) return Promise.resolve(false);
    const variant = variantOf(request);
    const key = `${ownerId}|${variant}`;
    const known = inFlight.get(key);
    if (known) return known;
    lastAttemptMs = Date.now();
    const fetching = fetchAndKeep(state, ownerId, variant, request)
      .catch((error) => {
        noteFailure(error);
        return false;
      })
      .finally(() => {
        // Whoever saw the plan come may have asked for a newer one by now.
        if (inFlight.get(key) === fetching) inFlight.delete(key);
        watchers.tell();
      });
    inFlight.set(key, fetching);
    watchers.tell();
    return fetching;
  }

  /** One that was on its way already may have been asked for before the last change: then the next is waited for, too. */
  async function fetchLatestPlan(current: () => AppState): Promise<boolean> {
    const hasCome = await fetchPlanBundle(current());
    const isLate = hasCome && isPlanOutdated(current(), new Date().toISOString());
    return isLate ? fetchPlanBundle(current()) : hasCome;
  }

  async function fetchAndKeep(
    state: AppState,
    ownerId: string,
    variant: string,
    request: PlanRequest,
  ): Promise<boolean> {
    await loadPlanBundleCache();
    if (!(await isSignedIn(ownerId))) {
      setErrorCode('AUTH_REQUIRED');
      return false;
    }
    const now = new Date().toISOString();
    const { force = false, options = REGULAR_PLAN, previousPlans = [] } = request;
    // Each of these steps reads years of training, so the screen gets its turn in between.
    await pause();
    const input = plannerInputForState(state, now, force, options, previousPlans);
    await pause();
    const body = planBundleRequest(input, { state, ownerId, variant, previousPlans });
    await pause();
    const answer = await api.requestApi('/v1/plan/bundle', {
      method: 'POST',
      body,
      timeoutMs: TIMEOUT_MS,
      expectedOwnerId: ownerId,
    });
    const bundle = await usableBundle(answer, ownerId, variant);
    if (variant === '') lastPlanningKey = regularPlanningKey(state, now);
    await pause();
    lastAttemptMs = Date.now();
    failures = 0;
    const from = variant === '' ? countsFrom(bundle, state, now) : undefined;
    const cache = withStoredBundle(
      getPlanBundleCache(),
      { bundle, variant, settings: planSettingsKey(state), place: state.equipment.id, ...(from && { from }) },
      now,
    );
    // Who sees that it was made from older settings asks for a newer one at once, and mustn't be given this one again.
    inFlight.delete(`${ownerId}|${variant}`);
    setPlanBundleCache({ ...cache, lastFetchAtUtc: now });
    // Not waited for. Where it can't be stored, the next run fetches it.
    save(getPlanBundleCache()).catch(() => undefined);
    return true;
  }

  /** A session that was ended elsewhere is none; that the server can't be reached says nothing about it. */
  async function isSignedIn(ownerId: string): Promise<boolean> {
    try {
      return (await account.getSession())?.user.id === ownerId;
    } catch (error) {
      if (error instanceof AuthRequestError && ENDED.has(error.code)) return false;
      throw error;
    }
  }

  async function usableBundle(answer: unknown, ownerId: string, variant: string): Promise<PlanBundle> {
    // What a trusted key has signed is one: the server checks it before.
    const bundle = answer as PlanBundle;
    await pause();
    if (bundle.userId !== ownerId || !(await verifyPlanBundle(bundle, trustedKeys))) {
      throw new ApiClientError('PLAN_SIGNATURE_INVALID', 0);
    }
    const now = new Date().toISOString();
    // It was issued a moment ago.
    if (planBundleUnusableReason(bundle, { userId: ownerId, now }) !== null) {
      throw new ApiClientError(PHONE_DATE_WRONG, 0);
    }
    // It would take the place of a plan that is still good: also an old one that was signed once, or one of a single day.
    const isLess = getPlanBundleCache().bundles.some(
      (stored) =>
        stored.variant === variant &&
        stored.bundle.userId === ownerId &&
        (bundle.issuedAt < stored.bundle.issuedAt || bundle.days.length < stored.bundle.days.length),
    );
    if (isLess) throw new ApiClientError('PLAN_UNUSABLE', 0);
    return bundle;
  }

  function noteFailure(error: unknown): void {
    lastAttemptMs = Date.now();
    failures += 1;
    setErrorCode(error instanceof ApiClientError ? error.code : 'NETWORK');
  }

  return {
    /** Reads the plans that an earlier run of the app stored, once. */
    loadPlanBundleCache,

    /** Gives whether a plan was stored. It never fails: the cache tells why nothing came. */
    fetchPlanBundle,

    /** The regular plan for how things stand now, for who starts with it. */
    fetchLatestPlan,

    isFetching: (ownerId: string | null, request: PlanRequest = {}): boolean =>
      inFlight.has(`${ownerId}|${variantOf(request)}`),
    /** Tells when a fetch begins or ends. */
    subscribe: watchers.subscribe,

    /** Fetches what a screen found missing. It may ask at every redraw. */
    requestMissingPlan(state: AppState, request: PlanRequest = {}): void {
      if (!state.cloudOwnerId) return;
      const key = `${state.cloudOwnerId}|${variantOf(request)}`;
      const nowMs = Date.now();
      // The clock may have been put back since.
      if (Math.abs(nowMs - (askedAtMs.get(key) ?? Number.NEGATIVE_INFINITY)) < ASK_AGAIN_AFTER_MS) return;
      askedAtMs.set(key, nowMs);
      fetchPlanBundle(state, request);
    },

    /** How the last attempts went. */
    planFetchRecord: () => ({ failures, lastAttemptMs, lastPlanningKey }),
  };
}

const ENDED: ReadonlySet<string> = new Set([
  'AUTH_REQUIRED',
  'INVALID_REFRESH_TOKEN',
  'LOCAL_ACCOUNT_MISMATCH',
]);

const variantOf = ({ force = false, options, generation }: PlanRequest): string =>
  planVariant(force, options, generation);

function setErrorCode(lastErrorCode: string): void {
  const cache = getPlanBundleCache();
  if (cache.lastErrorCode !== lastErrorCode) setPlanBundleCache({ ...cache, lastErrorCode });
}
