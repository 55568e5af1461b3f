import { beforeEach, expect, it, vi } from 'vitest';
import { testPhone } from '../../../device/notifications.testing';
import { createFriendPush } from './friend-push';

const requestApi = vi.fn();
const communityAction = vi.fn();
const create = (projectId = 'project') => createFriendPush({ projectId, requestApi, communityAction });
const action = (token: string, enabled: boolean) => ({ action: 'push', token, enabled });

beforeEach(() => {
  testPhone.reset();
  testPhone.token = 'first';
  vi.resetAllMocks();
});

it('asks the user, then needs the build’s project', async () => {
  testPhone.isAllowed = false;
  await expect(create('').registerFriendPush('me')).rejects.toThrow('PERMISSION_REQUIRED');
  testPhone.isAllowed = true;
  await expect(create('').registerFriendPush('me')).rejects.toThrow('PROJECT_ID_REQUIRED');
  expect(communityAction).not.toHaveBeenCalled();
});

it('takes back the token that it registered, with the session that ends', async () => {
  const push = create();
  await push.registerFriendPush('me');
  expect(communityAction).toHaveBeenCalledWith('me', action('first', true));
  testPhone.token = 'second';
  requestApi.mockRejectedValueOnce(new Error('NETWORK_UNAVAILABLE'));
  await expect(push.unregisterFriendPush('me', 'access')).rejects.toThrow('NETWORK_UNAVAILABLE');
  await push.unregisterFriendPush('me', 'access');
  expect(requestApi).toHaveBeenLastCalledWith('/v1/social/action', {
    method: 'POST',
    body: action('first', false),
    accessToken: 'access',
  });
});

it('asks the phone for the token of anybody else, and remembers none that the server refused', async () => {
  const push = create();
  await push.registerFriendPush('me');
  testPhone.token = 'second';
  await push.unregisterFriendPush('you');
  expect(communityAction).toHaveBeenLastCalledWith('you', action('second', false));

  communityAction.mockRejectedValueOnce(new Error('AUTH_REQUIRED'));
  await expect(push.registerFriendPush('me')).rejects.toThrow('AUTH_REQUIRED');
  testPhone.isAllowed = false;
  communityAction.mockClear();
  await push.unregisterFriendPush('me');
  expect(communityAction).not.toHaveBeenCalled();
});
