/*
 * Checks the avatar initials and the two badge shelves: the short one of the profile page and the
 * full one from badges.ts, imported as allBadges to keep them apart.
 */
import type { Achievement } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import { badgeShelf as allBadges, BADGES } from './badges';
import { BADGE_ORDER, badgeShelf, initialsOf } from './profile-card';

/**
 * Each id is earned a day after the one before it, so the last one named is the newest.
 */
const earned = (...ids: string[]): Achievement[] =>
  ids.map((id, day) => ({ id, title: { ar: id, en: id }, earnedAtUtc: `2026-03-0${day + 1}T10:00:00.000Z` }));
const idsOf = (badges: readonly { readonly id: string }[]) => badges.map(({ id }) => id);

// Latin names give two letters, Arabic ones a single letter, and a blank or absent name gives the
// fallback. The emoji must come out whole, not as half a surrogate pair.
test.each([
  ['gym buddy', 'GB'],
  ['محمد علي', 'م'],
  ['sara', 'S'],
  ['  ', 'M'],
  [undefined, 'M'],
  ['😀 x', '😀'],
])('the initials of %s are %s', (name, initials) => {
  expect(initialsOf(name, 'M')).toBe(initials);
});

test('a newcomer sees three badges to aim for, others one beside their newest', () => {
  expect(idsOf(badgeShelf([]).next)).toEqual(['sessions-1', 'goal-week', 'first-cardio']);
  // Five are earned but four fit, so the oldest, sessions-1, drops out. An id that is no badge is
  // still shown.
  const some = badgeShelf(earned('sessions-1', 'goal-week', 'first-cardio', 'sessions-10', 'other'));
  expect(idsOf(some.latest)).toEqual(['other', 'sessions-10', 'first-cardio', 'goal-week']);
  expect(idsOf(some.next)).toEqual(['first-mobility']);
  expect(idsOf(badgeShelf(earned(...idsOf(BADGE_ORDER))).next)).toEqual([]);
});

test('the shelf of all badges knows the next one', () => {
  const { unlocked, locked, next } = allBadges(earned('sessions-1', 'goal-week'));
  expect(idsOf(unlocked)).toEqual(['goal-week', 'sessions-1']);
  expect(locked).toHaveLength(BADGES.length - 2);
  expect(next?.id).toBe('first-mobility');
});
