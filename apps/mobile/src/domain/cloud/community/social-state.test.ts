import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleFriend, sampleSnapshot } from './community-samples.testing';
import type { CareLink, TogetherSession } from './snapshot';
import { withCommunity } from './social-state';

const state = { ...initialState(), cloudOwnerId: 'me', careStatusSentKey: 'sent' };
const helper = (status: CareLink['status']): CareLink => ({
  id: 'a',
  userId: 'omar',
  displayName: 'Omar',
  status,
  share: { activity: true, pain: true, alerts: true },
});
const session = (id: string, shareProgress: boolean): TogetherSession => ({
  id,
  hostId: 'omar',
  endsAt: '2026-03-02T18:00:00.000Z',
  status: 'joined',
  shareProgress,
  participants: [],
});
const NOW = '2026-03-02T12:00:00.000Z';

it('keeps who helps, who trains along, and when friends are free', () => {
  const availability = [{ day: 1, start: '18:00', end: '20:00' }];
  const snapshot = sampleSnapshot({
    friends: [sampleFriend('omar', { sharingAvailability: true, availability }), sampleFriend('sara')],
    care: { helpers: [helper('pending'), helper('accepted')], caringFor: [] },
    together: [session('quiet', false), session('shown', true)],
  });
  const next = withCommunity(state, 'me', snapshot, NOW);
  expect(next).toMatchObject({
    careHelpersLinked: true,
    careStatusSentKey: 'sent',
    togetherSessionId: 'shown',
    togetherEndsAt: '2026-03-02T18:00:00.000Z',
    friendAvailabilityCache: { savedAtUtc: NOW, friends: [{ userId: 'omar' }] },
  });
  expect(next.identity).toMatchObject({ usernameDraft: 'mona', usernameStatus: 'reserved' });
  // The same news within the hour changes nothing at all.
  expect(withCommunity(next, 'me', snapshot, '2026-03-02T12:59:59.000Z')).toBe(next);
  expect(withCommunity(next, 'me', snapshot, '2026-03-02T13:00:00.000Z')).not.toBe(next);
  expect(withCommunity(next, 'somebody else', sampleSnapshot(), NOW)).toBe(next);

  const alone = withCommunity(next, 'me', sampleSnapshot(), NOW);
  expect(alone.careHelpersLinked).toBe(false);
  expect(alone).not.toHaveProperty('careStatusSentKey');
  expect(alone).not.toHaveProperty('togetherSessionId');
});
