import type { CommunitySnapshot, Friend, Ping } from './snapshot';

export const sampleFriend = (userId: string, fields: Partial<Friend> = {}): Friend => ({
  userId,
  username: userId,
  displayName: userId,
  timezone: 'Africa/Cairo',
  availability: [],
  sharingAvailability: false,
  availableNow: false,
  muted: false,
  recentWorkouts: [],
  trainingDays: null,
  ...fields,
});

export const samplePing = (id: string, fields: Partial<Ping> = {}): Ping => ({
  id,
  from: 'omar',
  to: 'me',
  kind: 'now',
  createdAt: '2026-03-02T17:00:00.000Z',
  ...fields,
});

export const sampleSnapshot = (fields: Partial<CommunitySnapshot> = {}): CommunitySnapshot => ({
  profile: {
    username: 'mona',
    displayName: 'منى',
    timezone: 'Africa/Cairo',
    availability: [],
    shareAvailability: true,
    shareWorkouts: false,
    shareStarts: false,
    receiveStarts: false,
  },
  friends: [],
  requests: [],
  pings: [],
  groups: [],
  blocked: [],
  ...fields,
});
