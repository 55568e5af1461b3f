/*
 * Checks when the server must be asked again about a chosen username, with a fixed clock and
 * answers aged in minutes; an unclear answer is due at exactly 60.
 */
import { expect, it } from 'vitest';
import { draftNeedsRecheck } from './username-recheck';

it.each([
  [{ status: 'offline', minutesAgo: 59 }, false],
  [{ status: 'offline', minutesAgo: 60 }, true],
  [{ status: 'rate_limited', minutesAgo: 61 }, true],
  [{ status: 'taken', minutesAgo: 9999 }, false],
] as const)('asks again for a name after %j: %s', ({ status, minutesAgo }, isDue) => {
  const nowMs = Date.parse('2026-03-04T10:00:00.000Z');
  const atUtc = new Date(nowMs - minutesAgo * 60_000).toISOString();
  const draft = { usernameDraft: 'sara', usernameLastCheck: { status, atUtc } };
  expect(draftNeedsRecheck(draft, nowMs)).toBe(isDue);
  // A reserved name is settled, so even an old unclear answer leads to no question.
  expect(draftNeedsRecheck({ ...draft, usernameStatus: 'reserved' }, nowMs)).toBe(false);
  expect(draftNeedsRecheck({ usernameDraft: 'sara' }, nowMs)).toBe(true);
  expect(draftNeedsRecheck({ firstName: 'Sara' }, nowMs)).toBe(false);
});
