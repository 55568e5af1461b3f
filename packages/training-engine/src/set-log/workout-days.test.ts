import { weekdayOf } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { workoutDays } from './workout-days';

/**
 * The days, in March 2026, of workouts that begin at these times in Cairo. Monday the 2nd, Tuesday and Thursday are for
 * training. Of some only a warm-up or stretches were done.
 */
it.each<[string, Readonly<Record<string, number>>]>([
  ['past midnight, night after night', { '03 00:30': 2, '04 01:30': 3, '06 00:30': 5 }],
  ['now before midnight, now after it', { '02 23:20': 2, '04 00:20': 3, '05 23:50': 5 }],
  ['after midnight, and in time again on the next evening', { '03 01:30': 2, '03 23:00': 3 }],
  ['in the night after a free evening', { '02 00:30': 2, '04 23:30': 4, '05 01:00': 5 }],
  ['on the evening and again in the night', { '02 19:00': 2, '03 00:30': 3 }],
  ['twice in a night', { '03 00:10': 2, '03 02:30': 3 }],
  ['before dawn, after a day that was left out', { '03 03:30': 3, '05 03:30': 5 }],
  ['in the night for the first time, an hour after the setup', { '06 00:45': 5 }],
  ['in the night, after a workout that ended with its warm-up', { '02 23:30 warmup': 2, '03 00:30': 2 }],
  ['in the night, after stretches', { '02 23:30 skill': 2, '03 00:05 easy': 3, '03 00:30': 2 }],
  ['over midnight', { '02 23:58': 2, '02 23:58 later': 2 }],
])('whoever trains %s does that workout of each day', (_when, expected) => {
  const isPlanned = (day: string) => [1, 2, 4].includes(weekdayOf(day));
  const dayOf = workoutDays('Africa/Cairo', isPlanned, (sessionId) => sessionId.endsWith('easy'));
  const days = Object.keys(expected).map((workout) => {
    const [day = '', clock = '', what] = workout.split(' ');
    const startMs = Date.parse(`2026-03-${day}T${clock}:00+02:00`);
    const isLater = what === 'later';
    const set = {
      sessionId: isLater ? workout.slice(0, -' later'.length) : workout,
      occurredAtUtc: new Date(startMs + (isLater ? 3_600_000 : 0)).toISOString(),
      kind: what === 'warmup' || what === 'skill' ? what : 'working',
      completion: 'completed',
    } as const;
    return [workout, Number(dayOf(set).slice(-2))];
  });
  expect(Object.fromEntries(days)).toEqual(expected);
});

it('goes by the clock in the night in which it is changed', () => {
  // Cairo's summer time begins on Friday 24 April 2026 at midnight.
  const dayOf = workoutDays('Africa/Cairo', () => true);
  const dayAt = (clock: string) => dayOf({ sessionId: clock, occurredAtUtc: `2026-04-24T${clock}:00+03:00` });
  expect(['02:30', '03:30'].map(dayAt)).toEqual(['2026-04-23', '2026-04-24']);
});
