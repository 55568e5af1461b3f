/*
 * Checks the two calendar views, the week from trainWeek and the month grid from
 * buildCalendarMonth, along with the step from month to month. Sessions are given in UTC and read
 * in Cairo time, so some of them fall on the next local day. The expected cells depend on where a
 * week begins, which the week takes from a list of start dates and the month from a weekday
 * number.
 */
import { describe, expect, it } from 'vitest';
import { buildCalendarMonth, shiftMonth } from './calendar-month';
import type { CalendarSession } from './sessions-by-day';
import { trainWeek } from './train-week';

const CAIRO = 'Africa/Cairo';
const trained = (...starts: string[]): CalendarSession[] =>
  starts.map((startedAt) => ({ id: startedAt, startedAt, status: 'completed' }));

describe('the week', () => {
  // A Saturday, from which the later weeks are counted on: the week of Tuesday, 6 January runs
  // from the 3rd to the 9th.
  const weekStarts = ['2025-11-01'];
  const weekOf = (today: string, sessions: readonly CalendarSession[] = []) =>
    trainWeek({
      sessions,
      scheduledWeekdays: [0, 2, 4],
      today,
      weekStarts,
      timezone: CAIRO,
    });

  it('begins where the region’s calendar does, over the end of a year too', () => {
    const { cells, planned } = weekOf('2026-01-06');
    expect([cells[0]?.day, cells[6]?.day]).toEqual(['2026-01-03', '2026-01-09']);
    expect(cells.map(({ today }) => today).indexOf(true)).toBe(3);
    expect(cells.filter((cell) => cell.planned).map(({ weekday }) => weekday)).toEqual([0, 2, 4]);
    expect(planned).toBe(3);
    expect(weekOf('2026-01-01').cells[0]?.day).toBe('2025-12-27');
    expect(weekOf('2026-01-03').cells[0]).toMatchObject({ day: '2026-01-03', today: true });
  });

  it('plans the days that were added to make up for a missed workout, on those days alone', () => {
    const { cells, planned } = trainWeek({
      sessions: [],
      scheduledWeekdays: [0],
      makeUpDays: ['2026-01-07', '2026-01-13'],
      today: '2026-01-06',
      weekStarts,
      timezone: CAIRO,
    });
    // The 13th belongs to the week after and doesn't show.
    expect(cells.filter((cell) => cell.planned).map(({ day }) => day)).toEqual(['2026-01-04', '2026-01-07']);
    // Two cells are planned, yet the count stays at one: a make-up day doesn't raise the number of
    // planned workouts.
    expect(planned).toBe(1);
  });

  it('counts days with a complete workout, by the user’s clock', () => {
    // The first session starts at 00:30 on the 4th in Cairo. The two on the 5th make one day, and
    // the one still active makes none.
    const sessions: CalendarSession[] = [
      ...trained('2026-01-03T22:30:00Z', '2026-01-05T08:00:00Z', '2026-01-05T17:00:00Z'),
      { id: 'running', startedAt: '2026-01-06T08:00:00Z', status: 'active' },
    ];
    const { cells, done } = weekOf('2026-01-06', sessions);
    expect(cells.filter((cell) => cell.done).map(({ day }) => day)).toEqual(['2026-01-04', '2026-01-05']);
    expect(done).toBe(2);
  });
});

describe('a month', () => {
  const monthOf = (month: string, weekStartsOn: number, sessions: readonly CalendarSession[] = []) =>
    buildCalendarMonth({ month, sessions, timezone: CAIRO, now: '2025-02-10T10:00:00Z', weekStartsOn });

  it('has as many weeks as its days touch', () => {
    // February 2025 begins on a Saturday, so its 28 days fill exactly four weeks from Saturday on.
    // March 2026 begins on a Sunday: with weeks from Monday, six cells come before it, and 6 + 31
    // days need six rows.
    expect(monthOf('2025-02', 6).weeks).toHaveLength(4);
    expect(monthOf('2026-03', 1).weeks).toHaveLength(6);
    expect(monthOf('2025-02', 1).weekdays).toEqual([1, 2, 3, 4, 5, 6, 0]);
    expect(() => monthOf('2025-2', 1)).toThrow('Invalid calendar month');
  });

  it('holds its workouts, and shows those of the days beside it without counting them', () => {
    const sessions = trained(
      '2025-02-03T18:00:00Z',
      '2025-01-31T23:30:00Z',
      '2025-02-03T06:00:00Z',
      '2025-01-30T10:00:00Z',
    );
    const { weeks, activeDays, sessionCount } = monthOf('2025-02', 1, sessions);
    // Both workouts of 3 February count, as does the one of 31 January, which is 01:30 on 1
    // February in Cairo. That of 30 January has a cell in the grid but stays out of the totals.
    expect({ activeDays, sessionCount }).toEqual({ activeDays: 2, sessionCount: 3 });
    const days = new Map(weeks.flat().map((cell) => [cell.day, cell]));
    expect(days.get('2025-02-01')?.sessionIds).toEqual(['2025-01-31T23:30:00Z']);
    // Given in the opposite order above, so this checks that a day's sessions are sorted by their
    // start.
    expect(days.get('2025-02-03')?.sessionIds).toEqual(['2025-02-03T06:00:00Z', '2025-02-03T18:00:00Z']);
    expect(days.get('2025-01-30')).toMatchObject({ inMonth: false, sessionIds: ['2025-01-30T10:00:00Z'] });
    expect(days.get('2025-02-10')).toMatchObject({ isToday: true, isFuture: false });
    expect(days.get('2025-02-11')?.isFuture).toBe(true);
  });

  it('is followed by the next one, in the next year too', () => {
    // January 2025 is month 24300 when counted from year zero; one less is 24299, which is 2024
    // with a remainder of 11, so December.
    expect([shiftMonth('2025-01', -1), shiftMonth('2024-12', 1)]).toEqual(['2024-12', '2025-01']);
  });
});
