import { canonicalJson, type MuscleId, planBundleUnusableReason, type TrainingStyle } from '@velmo/contracts';
import type { PlanBundle } from '@velmo/training-engine';
import { createWatchers } from '../../basics/watchers';
import { verifyPlanBundle } from './plan-signature';

export type StoredPlanBundle = {
  readonly bundle: PlanBundle;
  /** Empty for the regular plan, else the key of the request that the bundle answers. */
  readonly variant: string;
  /** The key of the settings that the bundle was made from. */
  readonly settings?: string | undefined;
  /** The id of the place that it is for. */
  readonly place?: string | undefined;
  /** The first day that it counts for: the workout of the day on which it came had been shown by then, and stays. */
  readonly from?: string | undefined;
};

export type PlanBundleCache = {
  readonly schemaVersion: 1;
  /** The one stored last is last. */
  readonly bundles: readonly StoredPlanBundle[];
  readonly lastFetchAtUtc: string | null;
  /** Of the last fetch, when it failed. */
  readonly lastErrorCode: string | null;
};

export const EMPTY_PLAN_CACHE: PlanBundleCache = Object.freeze({
  schemaVersion: 1,
  bundles: Object.freeze([]),
  lastFetchAtUtc: null,
  lastErrorCode: null,
});

/** What a user may choose for a plan of their own. */
export type PlanOptions = {
  /** The kind of place; absent is the gym. */
  readonly preset?: string;
  readonly focus?: string;
  readonly muscles?: readonly MuscleId[];
  readonly style?: TrainingStyle;
};

/** The plan that the user's program makes by itself. */
export const REGULAR_PLAN: PlanOptions = Object.freeze({ preset: 'gym' });

const MAX_CUSTOM_BUNDLES = 8;
/** Who trains at a gym and at home finds each one's week there, also without a network. */
const MAX_OTHER_PLACES = 2;

/** The key of a request: two that ask for the same have the same one. It is empty for the regular plan. */
export function planVariant(force: boolean, options: PlanOptions = {}, generation = 0): string {
  const { preset, muscles, ...others } = options;
  const request = {
    ...others,
    ...(preset !== undefined && preset !== 'gym' && { preset }),
    ...(muscles && { muscles: [...muscles].sort() }),
    ...(force && { force }),
    ...(generation > 0 && { generation }),
  };
  const key = canonicalJson(request);
  return key === '{}' ? '' : key;
}

/** Puts a bundle into the cache, in the place of what it replaces. What can't be used any more goes too. */
export function withStoredBundle(
  cache: PlanBundleCache,
  incoming: StoredPlanBundle,
  now: string,
): PlanBundleCache {
  const { userId } = incoming.bundle;
  const usable = cache.bundles.filter(
    ({ bundle }) => planBundleUnusableReason(bundle, { userId, now }) === null,
  );
  const { from } = incoming;
  const replaced = usable.filter((stored) => isReplacedBy(stored, incoming));
  const untilThen =
    from === undefined ? [] : replaced.filter((stored) => (stored.from ?? '') < from).slice(-1);
  const kept = usable.filter((stored) => !replaced.includes(stored));
  const regular = kept.filter(({ variant }) => variant === '').slice(-MAX_OTHER_PLACES);
  const custom = kept.filter(({ variant }) => variant !== '').slice(-MAX_CUSTOM_BUNDLES);
  return { ...cache, bundles: [...regular, ...untilThen, ...custom, incoming], lastErrorCode: null };
}

/** The cache as an earlier run of the app stored it, without what has expired. */
export function restoredPlanCache(record: unknown, now: string): PlanBundleCache {
  const stored = record as PlanBundleCache | null;
  if (stored?.schemaVersion !== 1 || !Array.isArray(stored.bundles)) return EMPTY_PLAN_CACHE;
  const bundles = stored.bundles.filter((each: Partial<StoredPlanBundle> | null) => {
    const reason = planBundleUnusableReason(each?.bundle, { userId: each?.bundle?.userId, now });
    return reason === null || reason === 'future';
  });
  return { ...stored, bundles };
}

/**
 * Checks the signatures of stored bundles again, and takes out what was changed on the disk. Each was checked when it
 * came from the server; a phone needs a second for it, which would otherwise hold up the first screen.
 */
export async function dropForgedBundles(
  stored: readonly StoredPlanBundle[],
  trustedKeys: readonly Uint8Array[],
): Promise<void> {
  for (const each of stored) {
    if (!current.bundles.includes(each)) continue;
    if (await verifyPlanBundle(each.bundle, trustedKeys)) continue;
    setPlanBundleCache({ ...current, bundles: current.bundles.filter((other) => other !== each) });
  }
}

const firstDay = ({ bundle }: StoredPlanBundle) => bundle.days[0]?.date;

const isReplacedBy = (stored: StoredPlanBundle, incoming: StoredPlanBundle): boolean =>
  stored.variant === incoming.variant &&
  (stored.variant === '' ? isForPlace(stored, incoming.place) : firstDay(stored) === firstDay(incoming));

/** Earlier versions kept a single week, and not what place it was for. */
export const isForPlace = ({ place }: StoredPlanBundle, id: string | undefined): boolean =>
  place === undefined || id === undefined || place === id;

let current = EMPTY_PLAN_CACHE;
let version = 0;
const watchers = createWatchers();

export const getPlanBundleCache = (): PlanBundleCache => current;

export function setPlanBundleCache(cache: PlanBundleCache): void {
  current = cache;
  version += 1;
  watchers.tell();
}

export const subscribePlanBundleCache = watchers.subscribe;

/** Changes with the cache: who shows plans reads it again then. */
export const planBundleVersion = (): number => version;
