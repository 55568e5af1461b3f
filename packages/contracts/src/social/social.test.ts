/*
 * Checks what the community schemas accept, refuse and rewrite: usernames, availability slots,
 * profiles and the actions sent as requests. Most cases start from a valid value and change one
 * thing, so that a refusal points to the rule under test.
 */
import { describe, expect, test } from 'vitest';
import { leaderboardProfileSchema } from './leaderboard';
import {
  availabilitySchema,
  type SocialAction,
  socialActionSchema,
  socialProfileSchema,
  usernameSchema,
} from './social';

const id = '0b0e7a52-6f0c-4a1e-9a53-0d8f3c7a1b2c';

test('usernames are trimmed and lower-cased before they are judged', () => {
  expect(usernameSchema.parse(' Omar_99 ')).toBe('omar_99');
  // In turn: too short, a dot, one character over the limit of 24, letters outside a to z, and not
  // a string.
  for (const refused of ['om', 'omar.99', 'o'.repeat(25), 'عمر', 7]) {
    expect(usernameSchema.safeParse(refused).success).toBe(false);
  }
});

test('a slot ends after it starts, on the same day', () => {
  // Times are compared as text, which works because both have two-digit hours. A slot that runs
  // past midnight is therefore refused; "24:00" does sort after "22:00", so it is the clock format
  // that turns it away.
  const slot = (start: string, end: string) => availabilitySchema.safeParse({ day: 0, start, end }).success;
  expect(slot('18:00', '20:00')).toBe(true);
  expect(slot('18:00', '18:00')).toBe(false);
  expect(slot('22:00', '01:00')).toBe(false);
  expect(slot('22:00', '24:00')).toBe(false);
});

/**
 * A valid profile that the tests below spread and then change in one field.
 */
const omar = {
  username: 'omar',
  displayName: 'Omar',
  timezone: 'Africa/Cairo',
  availability: [],
  shareAvailability: true,
  shareWorkouts: false,
  shareStarts: false,
  receiveStarts: true,
};

test('no name that others read passes for a line of the app', () => {
  // The line break must become a space, or the rest of the name could stand on a line of its own.
  const name = 'Omar\nYour account was closed';
  const shown = 'Omar Your account was closed';
  expect(socialProfileSchema.parse({ ...omar, displayName: name }).displayName).toBe(shown);
  expect(socialActionSchema.parse({ action: 'group', name, members: [id] })).toMatchObject({ name: shown });
  const profile = { optedIn: true, pseudonym: name, country: 'EG' };
  expect(leaderboardProfileSchema.parse(profile).pseudonym).toBe(shown);
});

test('a profile names a time zone that exists', () => {
  const inZone = (timezone: unknown) => socialProfileSchema.safeParse({ ...omar, timezone }).success;
  expect(inZone('Africa/Cairo')).toBe(true);
  // The 100,000 characters stop at the length check, which aborts before the zone is looked up.
  for (const refused of ['Mars/Olympus', '', 'x'.repeat(100_000), '__proto__', null]) {
    expect(inZone(refused)).toBe(false);
  }
});

describe('actions', () => {
  // The number of quiet days must be 3, 5, 7 or null, hence 5 passes and 4 doesn't.
  const careHelper = (inactivityDays: number | null) => ({
    action: 'careHelper',
    userId: id,
    enabled: true,
    share: { activity: true, pain: false, alerts: true, inactivityDays },
  });
  const push = (token: string) => ({ action: 'push', token, enabled: true });

  // `satisfies` has the compiler check the first two rows against the type as well. The refused
  // `mute` lacks `muted`, and a challenge may last 7, 14 or 30 days, not 10. The last token fails
  // because `$` without the `m` flag doesn't match before a final line break.
  test.each<[boolean, object]>([
    [true, { action: 'ping', kind: 'now' } satisfies SocialAction],
    [true, { action: 'mute', userId: id, muted: true } satisfies SocialAction],
    [false, { action: 'mute', userId: id, blocked: true }],
    [false, { action: 'poke', userId: id }],
    [false, { action: 'challenge', groupId: id, kind: 'sessions', target: 3, days: 10 }],
    [true, careHelper(5)],
    [true, careHelper(null)],
    [false, careHelper(4)],
    [true, push('ExponentPushToken[a-B_9]')],
    [true, push('ExpoPushToken[a]')],
    [false, push('ExpoPushToken[]')],
    [false, push('PushToken[a]')],
    [false, push('ExpoPushToken[a]\n')],
  ])('accepted: %s, %j', (accepted, action) => {
    expect(socialActionSchema.safeParse(action).success).toBe(accepted);
  });

  test('a group holds up to 19 others', () => {
    // One id fills the whole list, so only its length is judged; repeated members aren't refused.
    const group = (size: number) => ({ action: 'group', name: 'Gym', members: Array(size).fill(id) });
    expect([0, 1, 19, 20].map((size) => socialActionSchema.safeParse(group(size)).success)).toEqual([
      false,
      true,
      true,
      false,
    ]);
  });
});
