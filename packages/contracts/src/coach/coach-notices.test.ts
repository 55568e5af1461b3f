/*
 * Checks which texts a coach notice may not hold, and which notice settings and log records are
 * accepted. The pattern is tested directly, where a match means refusal; the schemas are tested
 * through `safeParse`.
 */
import { expect, test } from 'vitest';
import {
  COACH_NOTICE_TEXT_BLOCK,
  coachNoticeRecordSchema,
  coachNotificationPrefsSchema,
} from './coach-notices';

// A number counts as a phone number from nine characters on, separators included: a digit, at
// least seven digits, spaces or hyphens, and a digit. So `12345678` passes with eight, while the
// date `2026-03-01` is caught with ten.
test.each([
  [true, 'Call 0100 123-45 67 today'],
  [true, 'كلمني على ٠١٠٠ ١٢٣ ٤٥٦٧'],
  [true, 'फ़ोन: ०१००१२३४५६'],
  [true, 'Since 2026-03-01'],
  [true, 'See HTTPS://example.org'],
  [true, 'WWW.example.org'],
  [true, 'Hello {name'],
  [true, '<b>Well done'],
  [false, 'Rest 90 seconds, then 3 x 12'],
  [false, 'Code 12345678'],
  [false, 'ارتاح ٩٠ ثانية'],
])('refused: %s, the notice "%s"', (refused, text) => {
  expect(COACH_NOTICE_TEXT_BLOCK.test(text)).toBe(refused);
});

test('a very long text is searched in no time', () => {
  const startMs = Date.now();
  expect(COACH_NOTICE_TEXT_BLOCK.test(`1${' '.repeat(1_000_000)}`)).toBe(false);
  expect(Date.now() - startMs).toBeLessThan(10_000);
});

// `JSON.parse` makes `__proto__` an own key, which an object literal would take as the prototype
// instead.
test.each<[boolean, unknown]>([
  [true, {}],
  [true, { quietStart: '22:00', quietEnd: '22:00', maxPerDay: 2 }],
  [false, { maxPerDay: 3 }],
  [false, { reminderTime: '9:00' }],
  [false, { quietEnd: '24:00' }],
  [false, { marketing: true }],
  [false, JSON.parse('{ "__proto__": { "coach": true } }')],
  [false, null],
])('accepted: %s, the notice settings %j', (accepted, prefs) => {
  expect(coachNotificationPrefsSchema.safeParse(prefs).success).toBe(accepted);
});

test('a notice record names a known topic and a real moment', () => {
  const record = { id: 'n1', topic: 'checkin', atUtc: '2026-03-01T10:00:00.000Z', source: 'coach_ai' };
  const accepts = (change: object) => coachNoticeRecordSchema.safeParse({ ...record, ...change }).success;
  expect(accepts({})).toBe(true);
  expect(accepts({ topic: 'social' })).toBe(false);
  expect(accepts({ atUtc: '2026-02-30T10:00:00.000Z' })).toBe(false);
  expect(accepts({ id: 'n'.repeat(81) })).toBe(false);
});
