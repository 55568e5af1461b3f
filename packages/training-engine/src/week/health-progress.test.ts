/*
 * Checks what counts towards the week's strength, cardio and mobility, and on which local day. The
 * user lives in Cairo, two hours ahead of UTC on these dates, so sets late in the UTC evening test
 * the borders of days and weeks. The later tests add planned sessions, whose focus and blocks
 * change how the same sets are counted.
 */
import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { expect, it } from 'vitest';
import type { PlanBlock } from '../basics/session';
import { createDefaultProfile } from '../profile/profile';
import { testSet } from '../testing/sample-sets.testing';
import { weeklyHealthProgress } from './health-progress';

const NOW = '2026-03-08T12:00:00.000Z';
const profile: TrainingProfile = { ...createDefaultProfile('me'), timezone: 'Africa/Cairo' };
const block = (fields: Partial<PlanBlock>) =>
  ({ exerciseId: 'barbell_bench', reasons: [], ...fields }) as PlanBlock;
const progress = (events: SetEvent[], now = NOW, sessions: never[] = []) =>
  weeklyHealthProgress({ profile, events, sessions, now });
/**
 * The time doubles as session id, so sets at different times are separate workouts unless a test
 * gives them one id.
 */
const set = (occurredAtUtc: string, fields: Partial<SetEvent> = {}) =>
  testSet({
    exerciseId: 'barbell_bench',
    userId: 'me',
    sessionId: occurredAtUtc,
    occurredAtUtc,
    reps: 8,
    ...fields,
  });

it('begins on Monday, as the user’s calendar has it', () => {
  expect(progress([]).weekStart).toBe('2026-03-02');
  expect(progress([], '2026-03-09T12:00:00.000Z').weekStart).toBe('2026-03-09');
  // In Cairo this is already 01:00 on Monday the 9th, so it belongs to the new week.
  const late = set('2026-03-08T23:00:00.000Z');
  expect(progress([late], '2026-03-09T12:00:00.000Z').strength.done).toBe(1);
  expect(progress([late], '2026-03-09T12:00:00.000Z').days).toMatchObject({ '2026-03-09': { lift: true } });
});

it('counts a workout on the evening on which it began', () => {
  // 23:30 on the 5th and 00:30 on the 6th in Cairo. Sharing a session keeps the second set on the
  // 5th.
  const sets = ['2026-03-05T21:30:00.000Z', '2026-03-05T22:30:00.000Z'].map((time) =>
    set(time, { sessionId: 'night' }),
  );
  expect(Object.keys(progress(sets).days)).toEqual(['2026-03-05']);
});

it('counts mobility from ten minutes on, or in a session that is for it', () => {
  const stretch = (seconds: number) =>
    set('2026-03-07T10:00:00.000Z', {
      exerciseId: 'doorway_chest_stretch',
      kind: 'skill',
      durationSeconds: seconds,
      reps: null,
    });
  expect([progress([stretch(600)]).mobility.done, progress([stretch(540)]).mobility.done]).toEqual([1, 0]);
  // The id has to equal the time of the `stretch` set, or the plan wouldn't be found for it.
  const sessionOf = (focus: string, role?: PlanBlock['role']) =>
    ({ id: '2026-03-07T10:00:00.000Z', plan: { focus, blocks: [block({ role })] } }) as never;
  expect(progress([stretch(540)], NOW, [sessionOf('stretch')]).mobility.done).toBe(1);
  expect(progress([stretch(540)], NOW, [sessionOf('cardio', 'mobility')]).mobility.done).toBe(1);
  // Nine minutes fall short of ten, and a cooldown block doesn't make the session one for
  // mobility.
  expect(progress([stretch(540)], NOW, [sessionOf('cardio', 'cooldown')]).mobility.done).toBe(0);
});

it('counts rounds with what lies between them and the easy start, also as a workout of the day', () => {
  const sessionId = 'intervals';
  const round = (minute: number) =>
    set(`2026-03-07T10:0${minute}:00.000Z`, {
      exerciseId: 'rowing_cardio',
      kind: 'cardio',
      sessionId,
      durationSeconds: 60,
      reps: null,
    });
  // The easy block comes first and has the same exercise, so taking the first match by exercise
  // alone would miss the 90 seconds of rest.
  const blocks = (intensity: PlanBlock['intensity']) => [
    block({ exerciseId: 'rowing_cardio', restSeconds: 0, intensity: 'easy' }),
    block({
      exerciseId: 'rowing_cardio',
      restSeconds: 90,
      intensity,
      reasons: [{ code: 'INTERVALS_START_EASY', args: { minutes: 3 } }],
    }),
  ];
  const doneAs = (focus: string, intensity: PlanBlock['intensity'] = 'intervals') =>
    progress([round(1), round(4)], NOW, [
      { id: sessionId, plan: { focus, blocks: blocks(intensity) } } as never,
    ]);
  // Two rounds of 60 seconds, two rests of 90 and an easy start of 3 minutes make 480 seconds, or
  // 8 minutes.
  expect(doneAs('cardio').cardioMinutes.done).toBe((120 + 180 + 180) / 60);
  // Runs with walks between them.
  expect(doneAs('cardio', 'zone2').cardioMinutes.done).toBe((120 + 180 + 180) / 60);
  // Two rounds in one `crossfit` session are one strength workout, not two.
  expect([doneAs('cardio').strength.done, doneAs('crossfit').strength.done]).toEqual([0, 1]);
});

it('aims at the days that the user has chosen', () => {
  const target = (scheduledWeekdays: number[]) =>
    weeklyHealthProgress({
      profile: { ...profile, daysPerWeek: 3, scheduledWeekdays },
      events: [],
      sessions: [],
      now: NOW,
    }).strength.target;
  // Without chosen weekdays `daysPerWeek` decides; four chosen ones outweigh its 3.
  expect([target([]), target([0, 1, 2, 3])]).toEqual([3, 4]);
});
