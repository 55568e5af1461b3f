import { APP_VERSION } from '../device/app-version';
import { ACCOUNT_PAGE_URL, API_BASE_URL, PLAN_PUBLIC_KEYS, PUSH_PROJECT_ID } from '../device/build-settings';
import { secureStore } from '../device/secure-store';
import { createAccount } from '../domain/cloud/account/account';
import type { AccountSession } from '../domain/cloud/account/account-session';
import { AuthRequestError } from '../domain/cloud/account/auth-errors';
import { sessionStorage } from '../domain/cloud/account/session-storage';
import { createApiClient } from '../domain/cloud/api/api-client';
import { createCommunity } from '../domain/cloud/community/community';
import { createFriendPush } from '../domain/cloud/community/friend-push';
import { createLeaderboard } from '../domain/cloud/community/leaderboard';
import { createUsernames } from '../domain/cloud/community/username-availability';
import { createConsents } from '../domain/cloud/consent/consents';
import { createPlanFetcher } from '../domain/cloud/plan-fetch/plan-fetcher';
import type { Commit } from '../domain/cloud/sync/commit';
import { conflictDecisions, detachCloudAccount } from '../domain/cloud/sync/conflicts';
import { accountConnection, createSyncController } from '../domain/cloud/sync/sync-controller';
import { createTelemetry } from '../domain/cloud/telemetry/telemetry';
import { createCoachAccess } from '../domain/cloud/trainer/coach-access';
import { createCoachSummaries } from '../domain/cloud/trainer/coach-summaries';
import { createNutritionReviews } from '../domain/cloud/trainer/nutrition-reviews';
import { trustedKeysFrom } from '../domain/training/plans/plan-signature';
import { uuid } from '../state/uuid';
import {
  loadPlanBundles,
  loadTelemetry,
  loadUnsettledConsents,
  outbox,
  savePlanBundles,
  saveTelemetry,
  saveUnsettledConsents,
} from './storage';

// All that speaks with the app's server, made once and joined here. Whatever else does comes to this file too, since
// each of them may need the others.

/** Opens the account's screen on a phone. */
export const ACCOUNT_LINK = 'velmo://account';

export const account = createAccount({
  baseUrl: API_BASE_URL,
  appLink: ACCOUNT_LINK,
  pageUrl: ACCOUNT_PAGE_URL,
  storage: sessionStorage(secureStore),
  withdrawPushToken: (userId, accessToken) => friendPush.unregisterFriendPush(userId, accessToken),
});

export const api = createApiClient(API_BASE_URL, account);

export const telemetry = createTelemetry({
  ...api,
  appVersion: APP_VERSION,
  load: loadTelemetry,
  save: saveTelemetry,
  createId: uuid,
});

/** The sync of everything that the app calls: one at a time, whoever asks for it. */
export const { syncAccount, restoreAccount } = createSyncController({
  connect: accountConnection(account, api),
  outbox,
});

export { detachCloudAccount };

/**
 * Signs in to the account that the phone's data belongs to. Where the server has that no more, deleted on another phone or
 * lost with the server's own data, the data is let go for another account: else it could never be backed up again.
 */
export async function signInWithData(
  email: string,
  password: string,
  ownerId: string | null,
  commit: Commit,
): Promise<AccountSession> {
  try {
    return await account.signIn(email, password, ownerId ?? undefined);
  } catch (error) {
    const isOther = error instanceof AuthRequestError && error.code === 'LOCAL_ACCOUNT_MISMATCH';
    if (!ownerId || !isOther || !(await isGone(ownerId))) throw error;
    await detachCloudAccount(commit);
    return account.signIn(email, password);
  }
}

async function isGone(accountId: string): Promise<boolean> {
  const answer = await api
    .requestApi(`/v1/account/deletions/${accountId}`, { anonymous: true })
    .catch(() => null);
  return (answer as { readonly deleted?: unknown } | null)?.deleted === true;
}

export const { acceptCloudConflict, keepLocalConflict } = conflictDecisions(
  async () => (await account.getVerifiedUser())?.id,
);

/** Fetches the signed plans of the week, and of what else the user asks for. */
export const planFetcher = createPlanFetcher({
  account,
  api,
  load: loadPlanBundles,
  save: savePlanBundles,
  trustedKeys: trustedKeysFrom(PLAN_PUBLIC_KEYS),
});
export const { fetchPlanBundle, requestMissingPlan, loadPlanBundleCache } = planFetcher;

export const community = createCommunity(api.requestApi);
export const leaderboard = createLeaderboard(api.requestApi);
export const { fetchUsernameAvailability } = createUsernames(api.requestApi, account);

/** Friends' messages, which this phone gets while the user is signed in. */
export const friendPush = createFriendPush({ ...api, ...community, projectId: PUSH_PROJECT_ID });

/** The trainers whom the user lets in, and what they get to see. */
export const coachAccess = createCoachAccess(api.requestApi);
export const coachSummaries = createCoachSummaries(coachAccess);

/** Weeks of eating that a dietitian looks at. */
export const nutritionReviews = createNutritionReviews(api.requestApi);

/** What AI providers may see of the account. */
export const consents = createConsents({
  requestApi: api.requestApi,
  isLocalServer: /^https?:\/\/(?:localhost|127\.0\.0\.1)(?::\d+)?(?:\/|$)/.test(API_BASE_URL),
  load: loadUnsettledConsents,
  save: saveUnsettledConsents,
});
