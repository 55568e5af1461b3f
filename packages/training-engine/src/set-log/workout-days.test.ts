import { weekdayOf } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { plannedDayReader } from './workout-days';

describe('whose workout one is that begins in the night', () => {
  // March 2026, whose 2nd is a Monday; Cairo is two hours ahead of UTC.
  const daysOf = (starts: readonly string[], weekdays = [1, 2, 4]) => {
    const dayOf = plannedDayReader('Africa/Cairo', (day) => weekdays.includes(weekdayOf(day)));
    return starts.map((start) => {
      const [day = '', clock = ''] = start.split(' ');
      return Number(dayOf(Date.parse(`2026-03-${day}T${clock}:00+02:00`)).slice(-2));
    });
  };

  it.each<[string, readonly string[], readonly number[]]>([
    ["the evening's, which was planned and not trained on", ['03 00:30'], [2]],
    ['until four', ['03 03:59', '06 04:00'], [2, 6]],
    ["the new day's after a free one", ['02 00:30', '04 01:30'], [2, 3]],
    ["the new day's after a workout on the evening", ['02 19:00', '03 00:30'], [2, 3]],
    ['one for each evening, night after night', ['03 00:30', '04 01:30', '06 00:30'], [2, 3, 5]],
    ['and the next one is in time again', ['03 01:30', '03 23:00', '06 00:10'], [2, 3, 5]],
    ["the new day's when the evening's was done in the same night", ['03 00:10', '03 02:30'], [2, 3]],
  ])('%s', (_what, starts, days) => {
    expect(daysOf(starts)).toEqual(days);
  });

  it("leaves the evening's workout to do where somebody has only stretched", () => {
    const dayOf = plannedDayReader('Africa/Cairo', () => true);
    expect(dayOf(Date.parse('2026-03-02T23:30:00+02:00'), true)).toBe('2026-03-02');
    expect(dayOf(Date.parse('2026-03-03T00:05:00+02:00'), true)).toBe('2026-03-03');
    expect(dayOf(Date.parse('2026-03-03T00:20:00+02:00'))).toBe('2026-03-02');
  });

  it('goes by the clock in the night in which it is changed', () => {
    // Cairo's summer time begins on Friday 24 April 2026 at midnight.
    const dayOf = plannedDayReader('Africa/Cairo', () => true);
    expect(dayOf(Date.parse('2026-04-24T04:30:00+03:00'))).toBe('2026-04-24');
  });
});
