/*
 * Checks when a coach notice comes, and with which issue it is refused. Both tables change one
 * base request in a few fields and compare a single string, the time or the issue. The last test
 * covers what the log keeps of a notice.
 */
import { expect, it } from 'vitest';
import { type CoachNoticeRequest, coachNoticeRecord, scheduleCoachNotice } from './notice-schedule';

/**
 * In January Cairo is two hours ahead of UTC, so now is 08:00 there, and the usual time of ten
 * o'clock is 08:00 UTC.
 */
const REQUEST: CoachNoticeRequest = {
  topic: 'recovery',
  title: { ar: 'عامل إيه؟', en: 'How do you feel?' },
  body: { ar: 'قولّي الركبة أخبارها إيه.', en: 'Tell me how the knee is.' },
  path: '/recovery',
  source: 'coach_local',
  delayHours: null,
  now: '2026-01-10T06:00:00.000Z',
  timezone: 'Africa/Cairo',
  enabled: true,
};

/** The time of the notice, or why there is none. */
function schedule(changes: Partial<CoachNoticeRequest>): string {
  const result = scheduleCoachNotice({ ...REQUEST, ...changes });
  return result.ok ? result.notice.atUtc : result.issue;
}

/**
 * These carry another topic than the base request, so they count for the day, the week and the
 * gap, but not for the topic's cooldown.
 */
const recent = (...times: string[]): CoachNoticeRequest['recent'] =>
  times.map((atUtc) => ({ topic: 'workout', atUtc }));

// A delay of 15.5 hours from 06:00 UTC lands on 23:30 in Cairo and moves to 08:00 the next
// morning. In summer time ten o'clock is 07:00 UTC. In the last row the earlier notice is 19 hours
// away, too near, so the time moves on by a day.
it.each<[string, Partial<CoachNoticeRequest>, string]>([
  ['comes at ten', { now: '2026-01-10T07:20:00.000Z' }, '2026-01-10T08:00:00.000Z'],
  ['needs half an hour before that', { now: '2026-01-10T07:40:00.000Z' }, '2026-01-11T08:00:00.000Z'],
  ['comes at ten in summer time too', { now: '2026-04-23T12:00:00.000Z' }, '2026-04-24T07:00:00.000Z'],
  ['waits five minutes', { delayHours: 0, now: '2026-01-10T12:00:00.000Z' }, '2026-01-10T12:05:00.000Z'],
  ['spares the evening', { delayHours: 15.5 }, '2026-01-11T06:00:00.000Z'],
  ['spares the night', { delayHours: 19 }, '2026-01-11T06:00:00.000Z'],
  ['comes as the quiet hours end', { delayHours: 24 }, '2026-01-11T06:00:00.000Z'],
  [
    'spares the noon that the user keeps',
    { delayHours: 6, prefs: { quietStart: '13:00', quietEnd: '15:00' } },
    '2026-01-10T13:00:00.000Z',
  ],
  [
    'has no quiet hours that end as they start',
    { delayHours: 15.5, prefs: { quietStart: '22:00', quietEnd: '22:00' } },
    '2026-01-10T21:30:00.000Z',
  ],
  ['reads an unknown zone as UTC', { timezone: 'Mars/Base' }, '2026-01-10T10:00:00.000Z'],
  ['leaves a gap', { recent: recent('2026-01-09T13:00:00.000Z') }, '2026-01-11T08:00:00.000Z'],
])('%s', (_, changes, expected) => {
  expect(schedule(changes)).toBe(expected);
});

// The first row breaks two rules at once, which pins down their order. Later notices count as
// well: for the week, those 6 and 3 days before and the one 6 days after. In the last row all four
// tries fail, with the nearest notice 12, 12, 10 and 14 hours away.
it.each<[string, Partial<CoachNoticeRequest>]>([
  ['NOTIFICATIONS_OFF', { enabled: false, prefs: { coach: false } }],
  ['COACH_NOTICES_OFF', { prefs: { coach: false } }],
  ['NOTICE_TEXT', { title: { ar: ' ', en: 'Hello' } }],
  ['NOTICE_TEXT', { title: { ar: 'أهلاً', en: 'x'.repeat(61) } }],
  ['NOTICE_TEXT', { body: { ar: 'كلّمني على ٠١٠ ١٢٣٤ ٥٦٧٨', en: 'Call me' } }],
  ['NOTICE_TIME', { now: 'soon' }],
  [
    'RATE_LIMITED_WEEK',
    { recent: recent('2026-01-04T08:00:00.000Z', '2026-01-07T08:00:00.000Z', '2026-01-16T08:00:00.000Z') },
  ],
  ['TOPIC_COOLDOWN', { recent: [{ topic: 'recovery', atUtc: '2026-01-12T08:00:00.000Z' }] }],
  ['RATE_LIMITED_DAY', { recent: recent('2026-01-10T20:00:00.000Z', '2026-01-12T18:00:00.000Z') }],
])('answers %s', (issue, changes) => {
  expect(schedule(changes)).toBe(issue);
});

it('remembers a notice by a short id', () => {
  const result = scheduleCoachNotice({ ...REQUEST, id: 'x'.repeat(90) });
  // A refusal would make the left side false, which fails the comparison, so a success needs no
  // check of its own.
  expect(result.ok && coachNoticeRecord(result.notice)).toEqual({
    id: 'x'.repeat(80),
    topic: 'recovery',
    atUtc: '2026-01-10T08:00:00.000Z',
    source: 'coach_local',
  });
});
