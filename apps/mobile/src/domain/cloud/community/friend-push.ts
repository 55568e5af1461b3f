import { notificationsAllowed, pushToken, setChannel } from '../../../device/notifications';
import { requestNotifications } from '../../coach/notices/scheduled-notices';
import type { RequestApi } from '../api/api-client';
import type { createCommunity } from './community';

type Settings = {
  /** The build's own, empty where there are no pushes. */
  readonly projectId: string;
  readonly requestApi: RequestApi;
  readonly communityAction: ReturnType<typeof createCommunity>['communityAction'];
};

/** Lets the server tell this phone what friends send, and takes that back. */
export function createFriendPush({ projectId, requestApi, communityAction }: Settings) {
  let registered: { readonly ownerId: string; readonly token: string } | undefined;

  async function registerFriendPush(ownerId: string): Promise<void> {
    if (!(await requestNotifications())) throw new Error('PERMISSION_REQUIRED');
    await setChannel({ id: 'friends', name: 'Gym friends' });
    if (!projectId) throw new Error('PROJECT_ID_REQUIRED');
    const token = await pushToken(projectId);
    await communityAction(ownerId, { action: 'push', token, enabled: true });
    registered = { ownerId, token };
  }

  /** With the access token of a session that ends, since its account is the phone's no longer. */
  async function unregisterFriendPush(ownerId: string, accessToken?: string): Promise<void> {
    const token = registered?.ownerId === ownerId ? registered.token : await currentToken();
    if (token) {
      const body = { action: 'push', token, enabled: false };
      await (accessToken === undefined
        ? communityAction(ownerId, body)
        : requestApi('/v1/social/action', { method: 'POST', body, accessToken }));
    }
    registered = undefined;
  }

  const currentToken = async (): Promise<string | undefined> =>
    projectId && (await notificationsAllowed()) ? pushToken(projectId) : undefined;

  return { registerFriendPush, unregisterFriendPush };
}
