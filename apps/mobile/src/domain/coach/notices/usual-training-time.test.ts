import { shiftDate } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { sampleSession } from '../../../state/samples';
import { clockOf, roundQuarter } from '../../basics/clock/clock-minutes';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { usualTrainingTime } from './usual-training-time';

type Trained = Parameters<typeof usualTrainingTime>[0];

const TUESDAY = '2025-03-11';
const NOW = '2025-03-10T08:00:00.000Z';
const TUESDAYS = ['2025-02-18', '2025-02-25', '2025-03-04'] as const;

/** Workouts that began at these times, on days of their own. */
const trained = (
  starts: readonly (readonly [day: string, clock: string])[],
  more: Partial<Trained> = {},
): Trained => ({
  timezone: 'Africa/Cairo',
  sessions: starts.map(([day, clock], index) =>
    sampleSession(index, { status: 'completed', startedAt: localTimeOn(day, 'Africa/Cairo', clock) }),
  ),
  ...more,
});
const onTuesdays = (...clocks: readonly [string, string, string]) =>
  TUESDAYS.map((day, index) => [day, clocks[index] ?? ''] as const);
const quiet = (quietStart: string, quietEnd: string) => ({ notificationPrefs: { quietStart, quietEnd } });

it('learns the hour of a weekday, and reminds half an hour ahead', () => {
  expect(usualTrainingTime(trained(onTuesdays('18:00', '19:00', '18:30')), TUESDAY, NOW)).toEqual({
    start: '18:30',
    samples: 3,
    weekday: 2,
    remind: '18:00',
  });
});

it('takes the clocks of the place where they trained', () => {
  const { sessions } = trained(onTuesdays('18:00', '19:00', '18:30'));
  const atHome = sessions.map((session) => ({ ...session, timezone: 'Africa/Cairo' }));
  const away = { timezone: 'America/New_York', sessions: atHome };
  expect(usualTrainingTime(away, TUESDAY, NOW)).toMatchObject({ start: '18:30', weekday: 2 });
});

it('needs four workouts where no weekday has three', () => {
  const mixed = [
    ['2025-03-01', '18:00'],
    ['2025-03-03', '19:00'],
    ['2025-03-05', '20:00'],
  ] as const;
  expect(usualTrainingTime(trained(mixed), TUESDAY, NOW)).toBeNull();
  expect(usualTrainingTime(trained([...mixed, ['2025-03-06', '20:00']]), TUESDAY, NOW)).toMatchObject({
    start: '19:00',
    samples: 4,
    weekday: null,
  });
});

it('names no hour between two shifts', () => {
  const shifts = [['2025-02-11', '17:30'], ...onTuesdays('09:30', '09:30', '17:30')] as const;
  expect(usualTrainingTime(trained(shifts), TUESDAY, NOW)?.start).toBe('09:30');
});

it.each([
  ['in the quiet hours, right after which they train', '08:10', quiet('22:00', '08:00'), null],
  ['in the quiet hours, some time after which they train', '09:20', quiet('00:00', '09:00'), '09:00'],
  ['in the quiet hours, as the training', '23:30', quiet('22:00', '08:00'), null],
  ['past midnight, for a workout after it', '01:00', quiet('03:00', '10:00'), '23:45'],
])('finds a time for a reminder that would come %s', (_when, clock, more, remind) => {
  const state = trained(onTuesdays(clock, clock, clock), more);
  // Who begins at one at night does it on the evening before.
  const day = clock < '04:00' ? '2025-03-10' : TUESDAY;
  expect(usualTrainingTime(state, day, NOW)?.remind).toBe(remind);
});

it('takes half past eleven and half past midnight for the same evening', () => {
  const around = [
    ['2025-02-18', '23:30'],
    ['2025-02-26', '00:30'],
    ['2025-03-04', '23:45'],
  ] as const;
  expect(usualTrainingTime(trained(around), TUESDAY, NOW)).toMatchObject({ start: '23:45', weekday: 2 });
});

it('passes over the hours of Ramadan', () => {
  const ramadan = {
    enabled: true,
    startDate: '2025-02-01',
    endDate: '2025-03-01',
    iftarTime: '18:00',
    suhoorTime: '04:30',
    trainingTime: '21:00',
    demand: 'usual',
  } as const;
  const state = trained(onTuesdays('21:00', '21:00', '21:00'), { ramadan });
  expect(usualTrainingTime(state, TUESDAY, NOW)).toBeNull();
  // However many they are, the usual hour from before is remembered.
  const month = Array.from({ length: 24 }, (_, day) => [shiftDate('2025-02-03', day), '21:00'] as const);
  const before = ['2025-01-24', '2025-01-26', '2025-01-28', '2025-01-30'].map(
    (day) => [day, '10:30'] as const,
  );
  expect(usualTrainingTime(trained([...before, ...month], { ramadan }), TUESDAY, NOW)?.start).toBe('10:30');
});

it('rounds to quarters of an hour', () => {
  expect(['18:07', '18:08', '18:53'].map(roundQuarter)).toEqual(['18:00', '18:15', '18:45']);
  expect([7.5, -20, 1500].map(clockOf)).toEqual(['00:15', '00:00', '23:45']);
});
