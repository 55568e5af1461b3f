import { expect, test } from 'vitest';
import { sampleFriend as friend, samplePing as ping } from './community-samples.testing';
import { friendNews } from './friend-news';
import type { Friend, Ping } from './snapshot';

const NOW = Date.parse('2026-03-02T18:00:00Z');
const before = (minutes: number) => new Date(NOW - minutes * 60_000).toISOString();
const trained = (minutes: number) => ({ recentWorkouts: [{ title: 'Legs', completedAt: before(minutes) }] });
const news = (friends: Friend[], pings: Ping[] = []) => friendNews({ friends, pings }, 'me', NOW);

test('invitations come first, but only those that wait for the user', () => {
  const pings = [
    ping('a'),
    ping('b', { reply: 'in' }),
    ping('c', { to: 'omar', from: 'me' }),
    ping('d', { createdAt: before(25 * 60) }),
  ];
  expect(news([friend('omar', trained(60))], pings)).toMatchObject([
    { kind: 'invited', pingId: 'a', name: 'omar' },
    { kind: 'trained' },
  ]);
  expect(
    news(
      [],
      ['1', '2', '3', '4'].map((id) => ping(id)),
    ),
  ).toHaveLength(3);
});

test('of a friend one sees the latest workout, else whether they are free', () => {
  expect(
    news([
      friend('a', { ...trained(29), availableNow: true }),
      friend('b', { ...trained(49 * 60), availableNow: true, muted: true }),
      friend('c', { availableNow: true }),
    ]),
  ).toMatchObject([
    { id: 'a', kind: 'trained', hoursAgo: 0 },
    { id: 'c', kind: 'available' },
  ]);
});
