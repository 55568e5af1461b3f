import { expect, it } from 'vitest';
import { sampleFriend, sampleSnapshot } from './community-samples.testing';
import { readSnapshot } from './snapshot';

it("reads what a newer phone has saved: a time zone that this one doesn't know, and fields of its own", () => {
  const snapshot = sampleSnapshot({
    friends: [sampleFriend('omar', { availability: [{ day: 1, start: '18:00', end: '20:00' }] })],
  });
  const { profile, friends } = snapshot;
  const answer = {
    ...snapshot,
    profile: { ...profile, timezone: 'Africa/Atlantis', motto: 'Slowly' },
    friends: friends.map((friend) => ({
      ...friend,
      availability: friend.availability.map((slot) => ({ ...slot, place: 'gym' })),
    })),
  };
  expect(readSnapshot(answer)).toEqual({ ...snapshot, profile: { ...profile, timezone: 'Africa/Atlantis' } });
  expect(() => readSnapshot({ ...answer, friends: null })).toThrow();
});
