/*
 * Checks what missedWorkoutRecovery makes of a week on a set calendar, March 2026, mostly the week
 * from Monday the 9th to Sunday the 15th. Each case builds a profile, a few sets and a moment
 * "now", then compares missed days, days still to come, the suggested catch-up day or the message.
 * A workout before that week is usually there for a reason: days up to the first one trained with
 * the app can't be missed, so without it the results would be empty. Short cases go through one
 * shared helper; those that need time zones, sessions or kinds of sets call the function
 * themselves.
 */
import { type SetEvent, shiftDate, type TrainingGoal } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { newCareMode } from '../../care/care-mode';
import { createDefaultProfile } from '../../profile/profile';
import { testSet } from '../../testing/sample-sets.testing';
import { missedWorkoutRecovery } from './missed-workouts';

/** March 2026, whose 2nd is a Monday. */
const day = (number: number) => shiftDate('2026-03-01', number - 1);
/**
 * Workouts are at 16:00 UTC and now is 17:00, so one on today's date has already been done. An
 * undefined scheduledWeekdays falls back to Monday and Wednesday, which the tables below rely on.
 * No sessions are passed, so only the present schedule decides what was planned.
 */
const recovery = (
  today: number,
  trained: readonly number[],
  scheduledWeekdays = [1, 3],
  makeUpDays: readonly number[] = [],
) =>
  missedWorkoutRecovery({
    profile: { ...createDefaultProfile(), scheduledWeekdays, makeUpDays: makeUpDays.map(day) },
    events: trained.map((number) =>
      testSet({ exerciseId: 'barbell_bench', occurredAtUtc: `${day(number)}T16:00:00Z` }),
    ),
    now: `${day(today)}T17:00:00Z`,
  });

it('misses nothing on a weekday that its program has only since', () => {
  const [monday, wednesday] = [day(9), day(11)];
  const missed = (sessions: Parameters<typeof missedWorkoutRecovery>[0]['sessions']) =>
    missedWorkoutRecovery({
      profile: { ...createDefaultProfile(), scheduledWeekdays: [1, 2, 3] },
      events: [day(2), monday, wednesday].map((date) =>
        testSet({ exerciseId: 'barbell_bench', occurredAtUtc: `${date}T16:00:00Z` }),
      ),
      sessions,
      now: `${day(14)}T10:00:00Z`,
    }).missedDays;
  // The weekdays stored with a session are those its program had when it began. A day is missed
  // only if it is planned now and in each of these lists too: Tuesday the 10th is absent from [1,
  // 3, 6] and so forgiven, but present in [1, 2, 3] and so missed.
  const begun = (weekdays: number[]) => [{ id: '', startedAt: `${wednesday}T16:00:00Z`, weekdays }];
  expect([missed(begun([1, 3, 6])), missed(begun([1, 2, 3]))]).toEqual([[], [day(10)]]);
});

it('takes a care session for the workout of its week on whatever day', () => {
  const careMode = newCareMode({
    areas: ['neck'],
    plan: 'careFirst',
    sessionMinutes: 20,
    sessionsPerWeek: 2,
    herniaClearance: false,
    now: `${day(1)}T00:00:00Z`,
  });
  // The sets are the same for both focuses and lie on Tuesday and Thursday, beside the planned
  // Monday and Wednesday. Only the session's focus, found through the matching id, can change the
  // result.
  const missedAfter = (focus: string) =>
    missedWorkoutRecovery({
      profile: { ...createDefaultProfile(), scheduledWeekdays: [1, 3], careMode },
      events: [2, 10, 12].map((number) =>
        testSet({
          exerciseId: 'chin_tuck',
          kind: 'skill',
          sessionId: `${number}`,
          occurredAtUtc: `${day(number)}T16:00:00Z`,
        }),
      ),
      sessions: [2, 10, 12].map((number) => ({
        id: `${number}`,
        startedAt: `${day(number)}T16:00:00Z`,
        plan: { focus },
      })),
      now: `${day(14)}T10:00:00Z`,
    }).missedDays;
  // Two care days count as extra workouts and cancel both missed days. Mobility days count for
  // none, so the 9th and 11th stay missed.
  expect([missedAfter('care'), missedAfter('mobility')]).toEqual([[], [day(9), day(11)]]);
});

describe('a week with missed workouts', () => {
  // Columns are today, trained days, scheduled weekdays, missed days and the catch-up day. In the
  // last row no free day has rest on both sides: the 14th follows a planned Friday, and the 15th
  // comes before a planned Monday. The 14th wins because the day before it was missed and the day
  // after it is free.
  it.each([
    ['nobody misses a workout before the first one', 12, [], undefined, [], null],
    ['nor on days before it', 12, [10], [1, 4], [], null],
    ['two missed days, and a free one with rest around it', 12, [5], undefined, [9, 11], 13],
    ['nobody catches up on a holiday', 14, [1, 12], undefined, [], null],
    ['a workout on a free day makes up for one', 12, [2, 10], undefined, [11], 13],
    ['today is never missed', 9, [2], undefined, [], null],
    ['no day is left', 15, [6, 15], [1, 3, 0], [9, 11], null],
    ['a day after rest is next best', 13, [5], [1, 3, 0], [9, 11], 13],
    [
      'Saturday is free after a Friday that was missed, and leaves rest before Monday',
      14,
      [9],
      [1, 3, 5],
      [11, 13],
      14,
    ],
  ])('%s', (_, today, trained, weekdays, missed, makeUp) => {
    expect(recovery(today, trained, weekdays)).toMatchObject({
      weekStart: day(9),
      missedDays: missed.map(day),
      makeUpDay: makeUp === null ? null : day(makeUp),
    });
  });

  // On Monday the 16th a new week has begun, so its own missedDays is empty and Sunday is reported
  // separately. It is no longer news if Sunday was trained, if Saturday the 14th made up for it,
  // or once it is Tuesday.
  it('still knows on a Monday of the Sunday before', () => {
    const sundays = [1, 0];
    expect(recovery(16, [9], sundays)).toMatchObject({ missedDays: [], missedYesterday: day(15) });
    expect(recovery(16, [9, 15], sundays).missedYesterday).toBeNull();
    expect(recovery(16, [9, 14], sundays).missedYesterday).toBeNull();
    expect(recovery(17, [9, 16], sundays).missedYesterday).toBeNull();
    // Back from a holiday
    expect(recovery(16, [1, 16], sundays).missedYesterday).toBeNull();
  });

  it('tells nobody that they missed an evening whose workout they did, or can still do, after midnight', () => {
    const at = (number: number, clock: string) => new Date(`${day(number)}T${clock}:00+02:00`).toISOString();
    const asked = (now: string, ...starts: readonly string[]) => {
      const { missedDays, remainingDays } = missedWorkoutRecovery({
        profile: { ...createDefaultProfile(), timezone: 'Africa/Cairo', scheduledWeekdays: [0, 1, 2, 4] },
        events: [at(5, '19:00'), ...starts].map((occurredAtUtc, place) =>
          testSet({ exerciseId: 'barbell_bench', sessionId: `${place}`, occurredAtUtc }),
        ),
        now,
      });
      return [missedDays, remainingDays];
    };
    // Half past midnight on Monday still belongs to Sunday's workout, and likewise the next start
    // to Monday's. Monday the 9th therefore needs a workout of its own.
    const sunday = at(9, '00:30');
    const monday = at(10, '01:30');
    // The days left follow the calendar date, already the 10th at 00:30, while missed days are
    // judged from the evening before. That is why Tuesday is still to come and Monday not yet
    // missed.
    const left = [day(10), day(12), day(15)];
    expect(asked(at(10, '00:30'), sunday)).toEqual([[], left]);
    expect(asked(at(10, '12:00'), sunday, monday)).toEqual([[], left]);
    expect(asked(at(10, '12:00'), sunday)).toEqual([[day(9)], left]);
  });

  it('misses no workout that was done before a flight', () => {
    const profile = { ...createDefaultProfile(), scheduledWeekdays: [1, 3], timezone: 'America/Los_Angeles' };
    // A morning in Cairo is the evening before over there.
    const events = [`${day(4)}T16:00:00Z`, `${day(9)}T06:00:00Z`].map((occurredAtUtc, place) =>
      testSet({ exerciseId: 'barbell_bench', sessionId: `${place}`, occurredAtUtc }),
    );
    const sessions = events.map(({ sessionId, occurredAtUtc }) => ({
      ...{ id: sessionId, startedAt: occurredAtUtc, timezone: 'Africa/Cairo' },
      weekdays: profile.scheduledWeekdays,
    }));
    // Read in Los Angeles time, the second workout falls on Sunday the 8th, at 23:00, and Monday
    // looks missed. With sessions given, its own zone, Cairo, puts it on Monday at 08:00.
    const question = { profile, events, now: `${day(10)}T20:00:00Z` };
    expect(missedWorkoutRecovery(question).missedDays).toEqual([day(9)]);
    expect(missedWorkoutRecovery({ ...question, sessions }).missedDays).toEqual([]);
  });

  it('lets only lifting make up for lifting', () => {
    const done = (number: number, kind: 'working' | 'cardio' | 'skill') =>
      testSet({ exerciseId: 'plank', kind, occurredAtUtc: `${day(number)}T16:00:00Z` });
    const missedFor = (goal: TrainingGoal, ...events: SetEvent[]) =>
      missedWorkoutRecovery({
        profile: { ...createDefaultProfile(), goal, scheduledWeekdays: [1, 3] },
        events,
        now: `${day(12)}T18:00:00Z`,
      }).missedDays;
    const missed = (...events: SetEvent[]) => missedFor('general', ...events);
    expect(missed(done(2, 'working'), done(10, 'cardio'), done(12, 'skill'))).toEqual([day(9), day(11)]);
    expect(missed(done(2, 'working'), done(10, 'working'))).toEqual([day(11)]);
    expect(missed(done(2, 'cardio'), done(10, 'cardio'))).toEqual([day(9), day(11)]);
    expect(missedFor('cardio', done(2, 'cardio'), done(10, 'cardio'))).toEqual([day(11)]);
    // Who has lifted nothing for weeks does something else, whatever the plan says.
    expect(missed(done(-27, 'cardio'), done(2, 'cardio'), done(10, 'cardio'))).toEqual([day(11)]);
    // An imported set still shows that the user has long trained without lifting, so cardio
    // counts. It doesn't set the first day from which workouts can be missed; the cardio on the
    // 2nd does.
    const brought = { ...done(-27, 'cardio'), source: 'imported' as const };
    expect(missed(brought, done(2, 'cardio'), done(10, 'cardio'))).toEqual([day(11)]);
  });

  it('misses nothing of a plan that nobody has begun, whatever was trained before it', () => {
    const missedAfter = (source: SetEvent['source']) =>
      missedWorkoutRecovery({
        profile: { ...createDefaultProfile(), scheduledWeekdays: [1, 3] },
        events: [testSet({ exerciseId: 'plank', source, occurredAtUtc: `${day(6)}T16:00:00Z` })],
        now: `${day(12)}T18:00:00Z`,
      }).missedDays;
    // With nothing but imported sets there is no first day, and nothing can be missed.
    expect([missedAfter('imported'), missedAfter('manual')]).toEqual([[], [day(9), day(11)]]);
  });

  // The added Friday counts as planned but isn't a scheduled weekday. Trained, it makes up for the
  // 9th; left out, it is missed itself.
  it('lets a workout on a day that was added for it make up for a missed one', () => {
    expect(recovery(14, [2, 11, 13], undefined, [13]).missedDays).toEqual([]);
    expect(recovery(14, [2, 11], undefined, [13]).missedDays).toEqual([day(9), day(13)]);
  });

  // The two sets are at 22:30 and 01:30 in Cairo but share a session, so both belong to Monday.
  // The set after midnight must not make Tuesday look trained.
  it('calls a day missed that began with the end of last night’s workout', () => {
    const lastNight = [20, 23].map((hour) =>
      testSet({ exerciseId: 'plank', sessionId: 'night', occurredAtUtc: `${day(9)}T${hour}:30:00Z` }),
    );
    const profile = { ...createDefaultProfile(), timezone: 'Africa/Cairo', scheduledWeekdays: [1, 2, 4] };
    const week = missedWorkoutRecovery({ profile, events: lastNight, now: `${day(11)}T12:00:00Z` });
    expect(week.missedDays).toEqual([day(10)]);
  });

  it('calls no day missed on which the user had asked for rest', () => {
    const profile = { ...createDefaultProfile(), scheduledWeekdays: [1, 3], restDays: [day(9)] };
    const events = [testSet({ exerciseId: 'barbell_bench', occurredAtUtc: `${day(6)}T16:00:00Z` })];
    const week = missedWorkoutRecovery({ profile, events, now: `${day(12)}T18:00:00Z` });
    expect(week.missedDays).toEqual([day(11)]);
  });

  // The workout on the 10th only replaces the one moved from the 9th. Were it also counted as an
  // extra, it would wrongly cancel the missed 11th.
  it('takes a workout that moved for none that was missed', () => {
    const moved = { scheduledWeekdays: [1, 3], restDays: [day(9)], makeUpDays: [day(10)] };
    const events = [6, 10].map((date) =>
      testSet({ exerciseId: 'barbell_bench', occurredAtUtc: `${day(date)}T16:00:00Z` }),
    );
    const profile = { ...createDefaultProfile(), ...moved };
    expect(missedWorkoutRecovery({ profile, events, now: `${day(12)}T18:00:00Z` }).missedDays).toEqual([
      day(11),
    ]);
  });

  // A rest day can't be suggested itself, yet it counts as rest for its neighbours: the 14th has
  // the 13th and 15th free around it, while the 12th follows a planned day.
  it('makes up for none on a day on which the user wants to rest', () => {
    const profile = { ...createDefaultProfile(), scheduledWeekdays: [1, 3], restDays: [day(13)] };
    const events = [testSet({ exerciseId: 'barbell_bench', occurredAtUtc: `${day(9)}T16:00:00Z` })];
    expect(missedWorkoutRecovery({ profile, events, now: `${day(12)}T16:00:00Z` }).makeUpDay).toBe(day(14));
  });

  it('offers no workout for the same late evening', () => {
    const at = (clock: string) =>
      missedWorkoutRecovery({
        profile: { ...createDefaultProfile(), timezone: 'Africa/Cairo', scheduledWeekdays: [1] },
        events: [testSet({ exerciseId: 'barbell_bench', occurredAtUtc: `${day(2)}T16:00:00Z` })],
        now: `${day(11)}T${clock}:00Z`,
      }).makeUpDay;
    // Cairo is two hours ahead, and today is offered only while more than four hours of it are
    // left. At 19:59 four hours later is still the 11th; at 20:00 it is the 12th.
    expect([at('17:59'), at('18:00')]).toEqual([day(11), day(12)]);
  });

  it('knows the planned days still to come', () => {
    expect(recovery(9, [2]).remainingDays).toEqual([day(9), day(11)]);
    expect(recovery(9, [2, 9]).remainingDays).toEqual([day(11)]);
  });

  // On the 17th the last workout was twelve days ago. This single long break counts as a holiday,
  // so Monday the 16th is dropped from the missed days and the message speaks of being away.
  it.each([
    [9, 'ما فاتكش ولا تمرين الأسبوع ده.', 'No missed workouts this week.'],
    [10, 'فاتك تمرين. البرنامج', "You missed a workout. You don't have"],
    [12, 'فاتك تمرينين. البرنامج', "You missed 2 workouts. You don't have"],
    [17, 'غبت فترة', "You've been away for a while"],
  ])('on the %ith says so in both languages', (today, ar, en) => {
    const { message } = recovery(today, [5]);
    // Only the opening words are compared, so the rest of a message may be reworded freely.
    expect([message.ar.slice(0, ar.length), message.en.slice(0, en.length)]).toEqual([ar, en]);
  });
});
