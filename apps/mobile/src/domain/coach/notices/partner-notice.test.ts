/*
 * Checks who a partner notice names and when it stays silent. Each case builds the cache from
 * friends as the community gives them and then asks for the notice, so the filter on saving and
 * the checks on reading are tested together.
 */
import { expect, it } from 'vitest';
import { friendAvailabilityCache, partnerNotice } from './partner-notice';

/**
 * 10:00 in Cairo, before the reminder of SLOT is due.
 */
const NOW = '2025-03-04T08:00:00.000Z';
/** A Tuesday in Cairo, two hours ahead of UTC. */
const SLOT = {
  day: '2025-03-04',
  startUtc: '2025-03-04T16:30:00.000Z',
  startLocal: '18:30',
  remindAtUtc: '2025-03-04T13:30:00.000Z',
};

/**
 * Day 2 is the Tuesday of SLOT. The name serves as the user id too, so it also decides the order.
 */
const friend = (displayName: string, start: string, end: string, more: object = {}) => ({
  userId: displayName,
  displayName,
  timezone: 'Africa/Cairo',
  availability: [{ day: 2, start, end }],
  sharingAvailability: true,
  muted: false,
  ...more,
});
const noticeFor = (friends: readonly ReturnType<typeof friend>[], savedAtUtc = NOW) =>
  partnerNotice({ friendAvailabilityCache: friendAvailabilityCache({ friends }, savedAtUtc) }, SLOT, NOW);

it('names who is free when the user trains', () => {
  expect(noticeFor([friend('Omar', '18:00', '20:00')])).toMatchObject({
    id: 'partner-2025-03-03',
    atUtc: SLOT.remindAtUtc,
    body: {
      ar: 'ممكن تتمرن مع Omar الساعة ٦:٣٠ م، في ميعادك المعتاد. تبعت دعوة؟',
      en: 'Omar is usually free at 6:30 PM, when you train. Send an invite?',
    },
  });
  const [a, b, c] = ['Ali', 'Bassem', 'Carim'].map((name) => friend(name, '18:00', '20:00'));
  if (!a || !b || !c) throw new Error('Three friends');
  // Given as Bassem, Ali; the cache sorts them by user id.
  expect(noticeFor([b, a])?.body.en).toContain('Ali and Bassem at');
  expect(noticeFor([b, a, c])?.body.en).toContain('Ali and Bassem and others');
});

// Hours end exclusively: 18:30 is no longer free. Muted and unshared friends never reach the
// cache, while an unknown zone is turned down on reading.
it.each([
  ['who leaves as the user comes', friend('Omar', '16:00', '18:30')],
  ['whose zone nobody knows', friend('Omar', '18:00', '20:00', { timezone: 'Moon/Base' })],
  ['who is muted', friend('Omar', '18:00', '20:00', { muted: true })],
  ['who shares nothing', friend('Omar', '18:00', '20:00', { sharingAvailability: false })],
])('says nothing of a friend %s', (_who, somebody) => {
  expect(noticeFor([somebody])).toBeNull();
});

it('judges a friend abroad by their own clock', () => {
  // 16:30 UTC is 20:30 in Dubai, within these hours; Cairo's 18:30 would be outside them.
  expect(noticeFor([friend('Omar', '20:00', '22:00', { timezone: 'Asia/Dubai' })])).not.toBeNull();
});

it('trusts no hours older than a week', () => {
  const friends = [friend('Omar', '18:00', '20:00')];
  // Six days old, then eight, around the limit of seven.
  expect(noticeFor(friends, '2025-02-26T08:00:00.000Z')).not.toBeNull();
  expect(noticeFor(friends, '2025-02-24T08:00:00.000Z')).toBeNull();
});
