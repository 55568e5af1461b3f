/*
 * Checks the strip of seven days against one workout begun just after midnight, and which trained
 * days count as extra. `marks` boils a strip down to words, so that one assertion can cover the
 * whole week.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { extraDays } from './extra-days';
import { weekStrip } from './week-strip';

const base = initialState();
const state = {
  ...base,
  timezone: 'Africa/Cairo',
  profile: { ...base.profile, scheduledWeekdays: [1, 3, 5] },
  // One o'clock in the night after Monday in Cairo.
  sessions: [sampleSession(0, { status: 'completed', startedAt: '2026-03-02T23:00:00.000Z' })],
};
const marks = (now: string) =>
  weekStrip(state, now).map(({ done, today, past, planned }) =>
    [done && 'done', today && 'today', past && 'past', planned && 'planned'].filter(Boolean).join(' '),
  );

it('shows the week from Monday on', () => {
  // The workout began on Tuesday at 01:00 in Cairo, yet it is Monday that is done. Wednesday is a
  // scheduled weekday too, but reads only `today`, since `planned` is for later days; that leaves
  // Friday.
  expect(marks('2026-03-04T10:00:00.000Z')).toEqual(['done past', 'past', 'today', '', 'planned', '', '']);
  expect(weekStrip(state, '2026-03-04T10:00:00.000Z')[6]).toMatchObject({ weekday: 0, date: 8 });
});

it('begins on a Monday and ends on a Sunday', () => {
  expect(marks('2026-03-02T10:00:00.000Z')[0]).toContain('today');
  expect(marks('2026-03-08T10:00:00.000Z')[6]).toBe('today');
});

it('tells the days that no workout of the week was for', () => {
  // Monday and Tuesday are done, Wednesday isn't. With Monday accounted for, only Tuesday is
  // extra.
  const week = ['2026-03-02', '2026-03-03', '2026-03-04'].map((day, place) => ({ day, done: place < 2 }));
  expect([...extraDays(week, ['2026-03-02'])]).toEqual(['2026-03-03']);
});
