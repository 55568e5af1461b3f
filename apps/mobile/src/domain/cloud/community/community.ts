import type { RequestApi } from '../api/api-client';

/** An action's name with its own fields. The server judges them. */
export type CommunityAction = { readonly action: string } & Readonly<Record<string, unknown>>;

/** Friends, groups and helpers, always for the account that the phone's data belongs to. */
export const createCommunity = (requestApi: RequestApi) => ({
  getCommunity: (expectedOwnerId: string): Promise<unknown> => requestApi('/v1/social', { expectedOwnerId }),

  communityAction: (expectedOwnerId: string, body: CommunityAction): Promise<unknown> =>
    requestApi('/v1/social/action', { method: 'POST', body, expectedOwnerId }),

  /** Who trained most in a window of days. */
  getFriendBoard: (expectedOwnerId: string, days: number): Promise<unknown> =>
    requestApi(`/v1/social/leaderboard?window=${days}`, { expectedOwnerId }),
});
