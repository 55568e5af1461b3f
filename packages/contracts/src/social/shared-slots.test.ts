/*
 * Pins down when one person is free and which times several friends share. The tests pass a fixed
 * `now`, so that results don't hang on the day they run, and most go through `find`, which
 * shortens each shared slot to one line of text. 1 March 2026 is a Sunday, which is why most slots
 * here are Sunday's.
 */
import { describe, expect, test } from 'vitest';
import { availableNow, findSharedSlots, type SharingFriend } from './shared-slots';
import type { AvailabilitySlot } from './social';

const SUNDAY = 0;
const MONDAY = 1;

const slot = (day: number, start: string, end: string): AvailabilitySlot => ({ day, start, end });

function friend(userId: string, availability: AvailabilitySlot[], timezone = 'UTC'): SharingFriend {
  return { userId, timezone, availability, sharingAvailability: true };
}

/** From Sunday 1 March 2026, 08:00 UTC, as short lines: who is free, from when until when. */
function find(friends: SharingFriend[], options: Partial<Parameters<typeof findSharedSlots>[1]> = {}) {
  // `options` is spread last, so that a test can replace the viewer's zone or the moment. The
  // slices cut the year and the seconds: "2026-03-01T18:00:00.000Z" becomes "03-01T18:00".
  return findSharedSlots(friends, { viewerTimezone: 'UTC', now: '2026-03-01T08:00:00Z', ...options }).map(
    ({ startUtc, endUtc, available }) =>
      `${available.join('+')} ${startUtc.slice(5, 16)} ${endUtc.slice(5, 16)}`,
  );
}

describe('availableNow', () => {
  test('reads the slots on the clock of their owner, the end excluded', () => {
    // Cairo is two hours ahead of UTC on this date, so the slot runs from 16:00 to 18:00 UTC. The
    // last moment tried falls on a Monday, which has no slot.
    const person = { timezone: 'Africa/Cairo', availability: [slot(SUNDAY, '18:00', '20:00')] };
    expect(availableNow(person, '2026-03-01T17:59:59Z')).toBe(true);
    expect(availableNow(person, '2026-03-01T18:00:00Z')).toBe(false);
    expect(availableNow(person, '2026-03-01T15:59:00Z')).toBe(false);
    expect(availableNow(person, '2026-03-02T17:00:00Z')).toBe(false);
  });

  test('slots for a date replace those of its weekday', () => {
    // The dated entry covers only 10:00 to 11:00, yet it takes away the evening slot too, since
    // weekly slots are ignored on a date that has its own. A week later the date no longer matches
    // and the evening counts again.
    const off = { ...slot(SUNDAY, '10:00', '11:00'), date: '2026-03-01', unavailable: true };
    const person = { timezone: 'UTC', availability: [slot(SUNDAY, '18:00', '20:00'), off] };
    expect(availableNow(person, '2026-03-01T19:00:00Z')).toBe(false);
    expect(availableNow(person, '2026-03-08T19:00:00Z')).toBe(true);
  });

  test('is false where the zone or the moment is unknown', () => {
    const availability = [slot(SUNDAY, '00:00', '23:59')];
    expect(availableNow({ timezone: 'Mars/Olympus', availability }, '2026-03-01T12:00:00Z')).toBe(false);
    expect(availableNow({ timezone: 'UTC', availability }, '2026-02-99')).toBe(false);
  });
});

describe('findSharedSlots', () => {
  const evening = [slot(SUNDAY, '18:00', '20:00')];

  test('splits a time where its friends change, most friends first', () => {
    // All three are free for the first hour, then `c` leaves, so the run is cut at 19:00. Ids come
    // out sorted although `b` was passed first.
    const early = friend('c', [slot(SUNDAY, '18:00', '19:00')]);
    expect(find([friend('b', evening), early, friend('a', evening)])).toEqual([
      'a+b+c 03-01T18:00 03-01T19:00',
      'a+b 03-01T19:00 03-01T20:00',
    ]);
  });

  test('counts only half hours that are free to their last minute', () => {
    const until = (end: string) => find([friend('a', evening), friend('b', [slot(SUNDAY, '18:00', end)])]);
    // The half hour from 19:00 is dropped because the friend leaves at 19:15.
    expect(until('19:15')).toEqual(['a+b 03-01T18:00 03-01T19:00']);
    // Only the half hour from 18:00 is whole here, and 30 minutes fall short of the default
    // minimum of 45.
    expect(until('18:59')).toEqual([]);
    // Two slots that meet within a half hour leave no gap.
    const joined = [slot(SUNDAY, '18:00', '18:40'), slot(SUNDAY, '18:40', '19:30')];
    // In the half hour from 18:30 the first slot reaches 18:40, and the second carries on from
    // there to 19:30.
    expect(find([friend('a', evening), friend('b', joined)])).toEqual(['a+b 03-01T18:00 03-01T19:30']);
  });

  test('lasts until midnight where slots end with the last minute of the day', () => {
    // An end of 23:59 is read as midnight; without that, the half hour from 23:30 would lack its
    // last minute and be lost.
    const late = [slot(SUNDAY, '23:00', '23:59')];
    expect(find([friend('a', late), friend('b', late)])).toEqual(['a+b 03-01T23:00 03-02T00:00']);
  });

  test('starts after now', () => {
    // Half hours that began before now are skipped whole, so 18:00 is out and 18:30 is the first.
    const now = '2026-03-01T18:10:00Z';
    expect(find([friend('a', evening), friend('b', evening)], { now })).toEqual([
      'a+b 03-01T18:30 03-01T20:00',
    ]);
  });

  // The days are counted from the viewer's own date, not from that of UTC. Auckland is 13 hours
  // ahead here, so its Monday 06:00 is Sunday 17:00 UTC. In Pago Pago, 11 hours behind, it is
  // 23:00 on Sunday: that morning has passed, and the first match is Monday's, on the second of
  // the two days.
  test.each([
    // It is already Monday there.
    ['Pacific/Auckland', '2026-03-01T12:00:00Z', 'a+b 03-01T17:00 03-01T18:00'],
    ['Pacific/Kiritimati', '2026-03-01T12:00:00Z', 'a+b 03-01T16:00 03-01T17:00'],
    // It is still Sunday there.
    ['Pacific/Pago_Pago', '2026-03-02T10:00:00Z', 'a+b 03-02T17:00 03-02T18:00'],
  ])('begins with the date of a viewer in %s', (timezone, now, expected) => {
    const mornings = [slot(SUNDAY, '06:00', '07:00'), slot(MONDAY, '06:00', '07:00')];
    const friends = [friend('a', mornings, timezone), friend('b', mornings, timezone)];
    expect(find(friends, { viewerTimezone: timezone, now, days: 2 })[0]).toBe(expected);
  });

  test('friends who share nothing or live in an unknown zone count in the total alone', () => {
    const closed = { ...friend('c', evening), sharingAvailability: false };
    const friends = [
      friend('a', evening),
      friend('b', evening),
      closed,
      friend('d', evening, 'Mars/Olympus'),
    ];
    // The viewer's zone is unknown too, so the days are those of UTC. Only `a` and `b` can be
    // matched, while `total` still counts all four.
    const options = { viewerTimezone: 'Mars/Olympus', now: '2026-03-01T08:00:00Z' };
    expect(findSharedSlots(friends, options)).toEqual([
      {
        startUtc: '2026-03-01T18:00:00.000Z',
        endUtc: '2026-03-01T20:00:00.000Z',
        available: ['a', 'b'],
        total: 4,
      },
    ]);
    // A `now` that can't be read as a moment gives an empty list, not an error.
    expect(find(friends, { now: 'soon' })).toEqual([]);
  });

  test('keeps the soonest of equals', () => {
    // Each of the seven days yields an equal run of two friends, so the start time alone decides
    // which two the limit keeps.
    const daily = [0, 1, 2, 3, 4, 5, 6].map((day) => slot(day, '18:00', '19:00'));
    const found = find([friend('a', daily), friend('b', daily)], { limit: 2 });
    expect(found).toEqual(['a+b 03-01T18:00 03-01T19:00', 'a+b 03-02T18:00 03-02T19:00']);
  });
});
