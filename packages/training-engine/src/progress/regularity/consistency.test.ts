/*
 * Checks the record of consistency against small calendars of workouts, nearly all of them in
 * March 2026, where the 2nd, 9th, 16th, 23rd and 30th are Mondays. Most cases build a history from
 * a list of moments, pass it through one helper that lays changes over a default profile, and read
 * a few fields of the result at a chosen moment. The same history is often read again a day or a
 * week later, because a run of weeks depends as much on today as on the workouts. A second group
 * feeds trained days straight into the streak of days, without sessions or sets.
 */
import { shiftDate } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { newCareMode } from '../../care/care-mode';
import { createDefaultProfile } from '../../profile/profile';
import { type TestHistory, testHistory, testPlan, testSession } from '../../testing/sample-sessions.testing';
import { testSet } from '../../testing/sample-sets.testing';
import { deriveConsistency } from './consistency';
import { deriveFlexibleStreak } from './flexible-streak';

/** Three workouts a week: on Sunday, Tuesday and Thursday. */
const profile = createDefaultProfile();
/**
 * 16:00 UTC falls on the same date in UTC and in Cairo, so the day in the text is also the day of
 * the workout. In Auckland it is already the next morning, which a test below makes use of.
 */
const evening = (day: string) => `${day}T16:00:00.000Z`;
/**
 * The changes replace whole fields of the profile, so a list such as the days of rest is given in
 * full.
 */
const recordOf = (history: TestHistory, now: string, changes: Partial<typeof profile> = {}) =>
  deriveConsistency({ ...history, profile: { ...profile, ...changes }, now });

/** The evenings of so many weeks from a Monday on, each with workouts on Tuesday, Thursday and Sunday. */
const fullWeeks = (monday: string, count: number) =>
  Array.from({ length: count }, (_, week) =>
    [1, 3, 6].map((day) => evening(shiftDate(monday, 7 * week + day))),
  ).flat();

describe('the record of consistency', () => {
  it('is empty before the first workout, but for the weeks of the month', () => {
    // March 11 is a Wednesday. The month has the weeks of the 2nd and the 9th so far, as the 1st
    // is a Sunday at the end of a February week. Only Thursday and Sunday are left for a goal of
    // three, and 0 + 2 < 3 makes the week lost.
    expect(recordOf({ sessions: [], events: [] }, evening('2026-03-11'))).toEqual({
      completedSessions: 0,
      weeklyDays: 0,
      daysThisWeek: [],
      workoutsThisWeek: [],
      lastWeek: { days: [], asked: 0, workouts: [] },
      weeklyGoal: 3,
      // Nothing was missed before today.
      weekBeganOn: '2026-03-11',
      askedThisWeek: 3,
      month: { days: 0, weeks: 2, weeksMet: 0 },
      consistentWeeks: 0,
      isRunOpen: true,
      isWeekLost: true,
      endedWeeks: 0,
      achievements: [],
      latestSession: null,
      flexibleStreak: { days: 0, frozenDays: [], freezeAvailable: true, hasRestarted: false },
    });
  });

  it('asks no more of who joined in the middle of a week for a day that makes up for a missed one', () => {
    const joined = testHistory([evening('2026-03-12')]);
    const asked = (makeUpDays: string[]) =>
      recordOf(joined, evening('2026-03-14'), { makeUpDays }).askedThisWeek;
    // Who joins on Thursday the 12th has that day and Sunday the 15th, which makes two. Saturday
    // as a day to make up for another must not raise this to three, since nothing before the first
    // workout was missed.
    expect([asked([]), asked(['2026-03-14'])]).toEqual([2, 2]);
  });

  it('keeps the run of who moves to where weeks begin on another weekday', () => {
    const days = fullWeeks('2026-02-02', 5);
    // From March 14 on they begin on Saturday, so that Sunday the 15th is for the week after.
    const moved = { weekStarts: ['2026-03-14'] };
    // The count says how many of the three March workouts are done: none, the 10th, the 10th and
    // 12th, or all three.
    const on = (day: string, count: number) => {
      const { consistentWeeks, weeklyDays, askedThisWeek, isWeekLost } = recordOf(
        testHistory([...days, ...['2026-03-10', '2026-03-12', '2026-03-15'].map(evening).slice(0, count)]),
        evening(day),
        moved,
      );
      return [consistentWeeks, `${weeklyDays} of ${askedThisWeek}`, isWeekLost];
    };
    // The week from Monday the 9th ends on Friday the 13th, before the first Saturday that begins
    // a week. Its Sunday is gone, so it asks for Tuesday and Thursday alone.
    expect(on('2026-03-09', 0)).toEqual([5, '0 of 2', false]);
    expect(on('2026-03-13', 2)).toEqual([6, '2 of 2', false]);
    expect(on('2026-03-13', 1)).toEqual([5, '1 of 2', false]);
    // The short week stays at one of two and is excused, so the run remains 5. The new week began
    // on Saturday the 14th and its Sunday was missed: Tuesday and Thursday are left, and 0 + 2 < 3
    // loses it.
    expect(on('2026-03-16', 1)).toEqual([5, '0 of 3', true]);
    // Here the short week was met and makes the run 6. Sunday's workout counts for the new week,
    // and 1 + 2 still reaches three.
    expect(on('2026-03-16', 3)).toEqual([6, '1 of 3', false]);
  });

  it('keeps the month of who moves with its first day, which leaves a week of a single one', () => {
    const days = Array.from({ length: 7 }, (_, week) =>
      [0, 2, 4].map((day) => evening(shiftDate('2026-10-11', 7 * week + day))),
    ).flat();
    // Weeks begin on Saturday, and from Sunday, November 1, on Sunday.
    const moved = { weekStarts: ['2026-09-05', '2026-11-01'] };
    // The Saturday week of October 31 is cut off after one day by the change on November 1. That
    // day has no workout, and it must neither add a fifth week to November nor cost the badge. The
    // twelve days are those from November 1 to 26.
    const { month, achievements } = recordOf(testHistory(days), evening('2026-11-28'), moved);
    expect(month).toEqual({ days: 12, weeks: 4, weeksMet: 4 });
    expect(achievements.map(({ id }) => id)).toContain('consistent-month');
  });

  it('asks who begins late in a week for no more than is left of it', () => {
    const askedOf = (days: readonly string[], now: string) =>
      recordOf(testHistory(days.map(evening)), evening(now)).askedThisWeek;
    // From Friday on there is Sunday alone.
    expect(askedOf(['2026-03-13'], '2026-03-13')).toBe(2);
    // The workout on Saturday was on none of the planned days, so it fills one of the two places
    // and doesn't add a third.
    expect(askedOf(['2026-03-13', '2026-03-14'], '2026-03-15')).toBe(2);
    expect(askedOf(['2026-03-13'], '2026-03-16')).toBe(3);
    // Tuesday the 10th is the first planned day of its week, so nothing is taken off for a
    // beginning on it.
    expect(askedOf(['2026-03-10'], '2026-03-15')).toBe(3);
  });

  it('still asks for the workout that is left after one that hurt, whose day became one of rest', () => {
    const history = testHistory(['2026-03-10', '2026-03-12'].map(evening));
    const restDays = ['2026-03-12', '2026-03-13'];
    // Thursday was trained before it became a day of rest. Tuesday and Thursday are done and
    // Sunday is left, so the goal stays at three; if Thursday were taken off, the two workouts
    // would already meet the week.
    expect(recordOf(history, evening('2026-03-14'), { restDays }).askedThisWeek).toBe(3);
    // So it does while that one still goes on.
    const earlier = testHistory(['2026-03-03', '2026-03-10'].map(evening));
    // A running workout isn't among the performed ones, so its day isn't a trained day yet. The
    // active session is what lets today count as trained when the week is asked for its workouts.
    // The workout of March 3 keeps this from being the first week, which has rules of its own.
    const running = testSession(evening('2026-03-12'), { status: 'active', finishedAt: null });
    const during = { ...earlier, sessions: [...earlier.sessions, running] };
    expect(recordOf(during, evening('2026-03-12'), { restDays }).askedThisWeek).toBe(3);
  });

  it('ends no run of weeks by a planned day of rest, nor lets rest alone make one', () => {
    const days = ['2026-03-03', '2026-03-05', '2026-03-08', '2026-03-10', '2026-03-12'].map(evening);
    const runWith = (restDays: string[], count = 5) =>
      recordOf(testHistory(days.slice(0, count)), evening('2026-03-16'), { restDays }).consistentWeeks;
    // A workout that hurt makes its own day and the next one days of rest, which lose nothing here.
    expect([runWith([]), runWith(['2026-03-12', '2026-03-13']), runWith(['2026-03-15'])]).toEqual([0, 0, 2]);
    // All three planned days of the second week are rest here, and none is trained. Such a week is
    // passed over: it doesn't end the run of 1, and doesn't raise it to 2 either.
    expect(runWith(['2026-03-10', '2026-03-12', '2026-03-15'], 3)).toBe(1);
    // A first week that begins on its first day knows rest as well.
    const first = testHistory(['2026-03-09', '2026-03-12'].map(evening));
    // The first workout is on Monday the 9th, so no day of the first week is cut off. Rest on
    // Sunday lowers the three to two, which Monday and Thursday meet.
    expect(recordOf(first, evening('2026-03-16'), { restDays: ['2026-03-15'] }).consistentWeeks).toBe(1);
  });

  it('asks for a workout that moved to another day, but not for one that was lost', () => {
    const history = testHistory(['2026-03-03', '2026-03-10'].map(evening));
    const askedWith = (restDay: string, now = '2026-03-10', movedDays: string[] = []) =>
      recordOf(history, evening(now), { restDays: [restDay], makeUpDays: ['2026-03-13'], movedDays })
        .askedThisWeek;
    // Thursday's workout moved to Friday: one day is taken off and another is added, so three
    // remain.
    expect(askedWith('2026-03-12')).toBe(3);
    // Thursday was missed, and Friday is for that one.
    expect(askedWith('2026-03-15', '2026-03-13')).toBe(2);
    // With Friday among the moved days it holds Sunday's own workout, not the missed one of
    // Thursday. Tuesday, Thursday and Friday are asked for, and the missed Thursday isn't
    // forgiven.
    expect(askedWith('2026-03-15', '2026-03-13', ['2026-03-13'])).toBe(3);
    // Tuesday's workout was done on Wednesday, and Thursday's is missed after it.
    const moved = { restDays: ['2026-03-10'], makeUpDays: ['2026-03-11'] };
    const days = ['2026-03-03', '2026-03-11', '2026-03-15'].map(evening);
    // Wednesday stands for Tuesday, and Sunday is done as planned. Thursday is still owed, so the
    // week asks for three and has two days.
    expect(recordOf(testHistory(days), evening('2026-03-16'), moved).lastWeek).toMatchObject({
      asked: 3,
      days: ['2026-03-11', '2026-03-15'],
    });
  });

  it('counts no rest before and after a meet against its week', () => {
    const history = testHistory(
      ['2026-03-03', '2026-03-05', '2026-03-08', '2026-03-10', '2026-03-14'].map(evening),
    );
    const meet = { dateUtc: '2026-03-14T12:00:00.000Z', federation: 'ipf' as const };
    const runWith = (style: 'weightlifting' | 'powerlifting') =>
      recordOf(history, evening('2026-03-16'), { style, powerlifting: { meet } }).consistentWeeks;
    // The meet is on Saturday the 14th, and its week has two workouts, with none on Thursday the
    // 12th or Sunday the 15th. The same meet counts only where the style is powerlifting: then the
    // week is met and the run is 2, otherwise two of three end it.
    expect([runWith('weightlifting'), runWith('powerlifting')]).toEqual([0, 2]);
  });

  it('keeps the streak of somebody who trains past midnight', () => {
    // Ramadan: Sunday, Tuesday and Thursday from half past eleven in the evening, on Cairo's clock.
    const nights = ['2026-03-01', '2026-03-03', '2026-03-05', '2026-03-08'].map((day) => {
      // In March 22:40 UTC is 00:40 of the next day in Cairo, while the start at 21:30 UTC is
      // 23:30 of the planned day. Taken by its end, each workout would leave its planned day
      // empty.
      const { sessions, events } = testHistory([`${day}T22:40:00.000Z`]);
      return { events, sessions: sessions.map((one) => ({ ...one, startedAt: `${day}T21:30:00.000Z` })) };
    });
    const history = {
      sessions: nights.flatMap(({ sessions }) => sessions),
      events: nights.flatMap(({ events }) => events),
    };
    const { flexibleStreak } = recordOf(history, evening('2026-03-09'), { timezone: 'Africa/Cairo' });
    // The nine days run from March 1 to March 9, with the days of rest in between and no freeze
    // spent.
    expect(flexibleStreak).toMatchObject({ days: 9, frozenDays: [], freezeAvailable: true });
  });

  it('ends no run in the night after the last evening of a week, while its workout can still be done', () => {
    const full = fullWeeks('2026-03-02', 3);
    const runOn = (now: string, count: number) => {
      const { consistentWeeks, endedWeeks } = recordOf(testHistory(full.slice(0, count)), now);
      return [consistentWeeks, endedWeeks];
    };
    // Sunday the 22nd is left.
    expect(runOn('2026-03-23T00:24:00.000Z', 8)).toEqual([2, 0]);
    // At nine in the morning Sunday is over for good. The run of two weeks then falls to 0 and is
    // reported as ended.
    expect(runOn('2026-03-23T07:00:00.000Z', 8)).toEqual([0, 2]);
    // One workout saves no week that lacks two.
    expect(runOn('2026-03-23T00:24:00.000Z', 7)).toEqual([0, 2]);
  });

  it('counts a workout of the night for the evening that it was planned for, in the week of that evening', () => {
    // Twenty past midnight after Sunday, and after Monday, which was none of the planned days.
    const nights = testHistory(['2026-03-09T00:20:00.000Z', '2026-03-10T00:20:00.000Z']);
    const { daysThisWeek, workoutsThisWeek, month } = recordOf(nights, evening('2026-03-10'));
    // The first workout is at 02:20 on Monday in Cairo and belongs to Sunday the 8th, in the week
    // before. The second follows a Monday without a plan, so it keeps its own date, Tuesday the
    // 10th.
    expect(daysThisWeek).toEqual(['2026-03-10']);
    expect(workoutsThisWeek).toEqual([nights.sessions[1]?.id]);
    // Both days are in March, so the month has two although this week has only one.
    expect(month.days).toBe(2);
  });

  it('counts only finished workouts in which something was done', () => {
    const good = testHistory([evening('2026-03-10')]);
    // Each of the following histories breaks one condition alone: no repetitions, a warm-up,
    // another user, a set that is only planned, and a day still to come. The running session even
    // has a set, but isn't finished.
    const idle = testHistory([evening('2026-03-11')], { reps: 0 });
    const warm = testHistory([evening('2026-03-11')], { kind: 'warmup' });
    const foreign = testHistory([evening('2026-03-11')], { userId: 'other' });
    const planned = testHistory([evening('2026-03-11')], { completion: 'planned' });
    const tomorrow = testHistory([evening('2026-03-13')]);
    const running = testSession(evening('2026-03-12'), { status: 'active', finishedAt: null });
    const all = [good, idle, warm, foreign, planned, tomorrow];
    const record = recordOf(
      {
        sessions: [running, ...all.flatMap(({ sessions }) => sessions)],
        events: [
          ...all.flatMap(({ events }) => events),
          testSet({
            exerciseId: 'barbell_bench',
            occurredAtUtc: evening('2026-03-12'),
            sessionId: running.id,
          }),
        ],
      },
      evening('2026-03-12'),
    );
    expect(record).toMatchObject({ completedSessions: 1, weeklyDays: 1, latestSession: good.sessions[0] });
  });

  it('takes days and weeks as the user lives them', () => {
    // Sunday 23:30 of UTC is Monday in Cairo; summer time begins there on Friday 24 April 2026 at midnight.
    const scheduledWeekdays = [1, 4, 5];
    const history = testHistory([
      '2026-04-19T23:30:00.000Z',
      '2026-04-23T21:59:00.000Z',
      '2026-04-23T22:00:00.000Z',
    ]);
    // In Cairo the three workouts fall on Monday at 01:30, Thursday at 23:59 and the first moment
    // of Friday. These are the three planned days, so one minute between the last two still gives
    // two days.
    expect(recordOf(history, '2026-04-26T20:59:00.000Z', { scheduledWeekdays })).toMatchObject({
      weeklyDays: 3,
      consistentWeeks: 1,
    });
    // With summer time Cairo is three hours ahead, so 21:00 UTC is midnight. One minute after the
    // check above a new week is open, with no days yet, and the met week stays in the run.
    expect(recordOf(history, '2026-04-26T21:00:00.000Z', { scheduledWeekdays })).toMatchObject({
      weeklyDays: 0,
      consistentWeeks: 1,
    });
    // By UTC the first workout is on Sunday of the week before, and the other two share Thursday
    // the 23rd.
    expect(recordOf(history, '2026-04-26T20:59:00.000Z', { timezone: 'UTC' }).weeklyDays).toBe(1);
    expect(
      recordOf(testHistory([evening('2026-03-10'), evening('2026-03-10')]), evening('2026-03-11')),
    ).toMatchObject({
      completedSessions: 2,
      weeklyDays: 1,
    });
  });

  it('lets no cardio stand in for the lifting that a week is for', () => {
    const freeDays = ['2026-03-09', '2026-03-11', '2026-03-13'].map(evening);
    const runsOn = (days: readonly string[]) =>
      testHistory(days, { exerciseId: 'treadmill_run', kind: 'cardio', durationSeconds: 1800 });
    const sunday = (history: TestHistory, changes?: Partial<typeof profile>) =>
      recordOf(history, evening('2026-03-15'), changes);
    // Monday, Wednesday and Friday are none of the planned days. Runs there add nothing to a week
    // of lifting, while lifting on the same days fills it.
    expect(sunday(runsOn(freeDays))).toMatchObject({ weeklyDays: 0, consistentWeeks: 0 });
    expect(sunday(testHistory(freeDays))).toMatchObject({ weeklyDays: 3, consistentWeeks: 1 });
    expect(sunday(runsOn(freeDays), { goal: 'cardio' })).toMatchObject({ weeklyDays: 3, consistentWeeks: 1 });
    const stretched = testHistory(freeDays, { exerciseId: 'cat_cow', kind: 'skill', durationSeconds: 40 });
    // A goal of cardio doesn't let just anything count: stretches logged as skill leave the week
    // at zero.
    expect(sunday(stretched, { goal: 'cardio' })).toMatchObject({ weeklyDays: 0, consistentWeeks: 0 });
    const lifted = testHistory(freeDays);
    // Only the focus of the plan changes here, not the sets. The same lifting counts for nothing
    // as care without a care mode, and for three days with one.
    const cared = lifted.sessions.map((each) => ({ ...each, plan: { ...each.plan, focus: 'care' } }));
    expect(sunday({ ...lifted, sessions: cared })).toMatchObject({ weeklyDays: 0, consistentWeeks: 0 });
    const careMode = newCareMode({
      areas: ['knee'],
      plan: 'careFirst',
      sessionMinutes: 20,
      sessionsPerWeek: 3,
      herniaClearance: false,
      now: '2026-03-01T00:00:00.000Z',
    });
    expect(sunday({ ...lifted, sessions: cared }, { careMode })).toMatchObject({ weeklyDays: 3 });
    expect(sunday(runsOn(freeDays), { careMode })).toMatchObject({ weeklyDays: 0 });
    // Who runs on the days of their workouts has trained as often as they meant to.
    expect(sunday(runsOn(fullWeeks('2026-03-09', 1)))).toMatchObject({ weeklyDays: 3, consistentWeeks: 1 });
  });

  it('measures each week by the days that were planned then', () => {
    const history = testHistory(fullWeeks('2026-03-02', 4));
    const sessions = history.sessions.map((session) => ({ ...session, weekdays: [0, 2, 4] }));
    const runWith = (daysPerWeek: number, now: string) =>
      recordOf({ ...history, sessions }, evening(now), { daysPerWeek }).consistentWeeks;
    // Each session carries the three weekdays that were planned when it was done, so a later goal
    // of five doesn't undo its week. On Monday the 30th all four weeks are over and count. On
    // Sunday the 29th the fourth is still open and measured by today's five, so the run is 3.
    expect([runWith(5, '2026-03-30'), runWith(5, '2026-03-29')]).toEqual([4, 3]);
  });

  it('asks a week for no day that was over when it was chosen', () => {
    const history = testHistory(fullWeeks('2026-03-09', 1));
    const withMonday = [0, 1, 2, 4];
    // Tuesday's session still knows three weekdays, and the ones from Thursday on know Monday too.
    // Monday was therefore chosen after it had passed, and this week asks for three; the next one
    // asks for all four.
    const sessions = history.sessions.map((session, place) => ({
      ...session,
      weekdays: place === 0 ? [0, 2, 4] : withMonday,
    }));
    const changes = { daysPerWeek: 4, scheduledWeekdays: withMonday };
    const on = (day: string) => recordOf({ ...history, sessions }, evening(day), changes);
    expect(on('2026-03-15')).toMatchObject({ weeklyDays: 3, askedThisWeek: 3, consistentWeeks: 1 });
    expect(on('2026-03-16')).toMatchObject({ askedThisWeek: 4, consistentWeeks: 1 });
  });

  it('keeps each workout on the day that it had where it was done', () => {
    const history = testHistory(fullWeeks('2026-03-02', 4));
    const sessions = history.sessions.map((session) => ({ ...session, timezone: 'Africa/Cairo' }));
    const far = { timezone: 'Pacific/Auckland' };
    // By Auckland's clock the workouts move to Wednesday, Friday and Monday, and those of Monday
    // even to the next week. The second check gives each session its own zone, which wins over
    // that of the profile.
    expect(recordOf(history, evening('2026-03-29'), far).consistentWeeks).toBeLessThan(4);
    expect(recordOf({ ...history, sessions }, evening('2026-03-29'), far).consistentWeeks).toBe(4);
  });

  it('takes the days of UTC where this phone is too old to know the zone', () => {
    const history = testHistory([evening('2026-03-10')]);
    expect(recordOf(history, evening('2026-03-10'), { timezone: 'Africa/Atlantis' }).weeklyDays).toBe(1);
  });

  it('keeps the run of weeks while this one is open', () => {
    const moments = fullWeeks('2026-03-02', 4);
    const runAfter = (count: number, now: string) =>
      recordOf(testHistory(moments.slice(0, count)), now).consistentWeeks;
    // Eleven workouts leave out Sunday the 29th. On Saturday the fourth week is open and the run
    // is 3; by Monday it is over and missed, and the run is 0.
    expect(runAfter(11, evening('2026-03-28'))).toBe(3);
    expect(runAfter(12, evening('2026-03-29'))).toBe(4);
    expect(runAfter(11, evening('2026-03-30'))).toBe(0);
    const endedAfter = (count: number, now: string) =>
      recordOf(testHistory(moments.slice(0, count)), now).endedWeeks;
    expect(endedAfter(11, evening('2026-03-29'))).toBe(0);
    expect(endedAfter(11, evening('2026-03-30'))).toBe(3);
    // A week later the week just over is empty as well. The run before that one is counted up to
    // another missed week, so it is 0 and the ended run isn't announced twice.
    expect(endedAfter(11, evening('2026-04-06'))).toBe(0);
    expect(endedAfter(12, evening('2026-03-30'))).toBe(0);
    // Seven days a week are held down to a goal of six, which three workouts a week never reach.
    expect(recordOf(testHistory(moments), evening('2026-03-29'), { daysPerWeek: 7 })).toMatchObject({
      weeklyGoal: 6,
      consistentWeeks: 0,
    });
  });

  it('begins the run with what was left of the first week', () => {
    // On three days a week from a Friday on, that day and Sunday are left.
    const days = ['2026-03-13', '2026-03-15', '2026-03-17', '2026-03-19', '2026-03-22'].map(evening);
    const runAfter = (count: number, now: string) =>
      recordOf(testHistory(days.slice(0, count)), evening(now));
    expect(runAfter(1, '2026-03-14').consistentWeeks).toBe(0);
    // Friday and Sunday are both of the two days asked for, so the shortened week is met and
    // counts as the first of the run.
    expect(runAfter(2, '2026-03-15')).toMatchObject({ consistentWeeks: 1, isWeekLost: false });
    expect(runAfter(2, '2026-03-16').consistentWeeks).toBe(1);
    const { achievements, consistentWeeks } = runAfter(5, '2026-03-22');
    expect(consistentWeeks).toBe(2);
    // The shortened first week counts for the run but earns no badge for a full goal. That comes
    // with the fifth workout, which completes the three of the second week.
    expect(achievements.find(({ id }) => id === 'goal-week')?.earnedAtUtc).toBe(days[4]);
  });

  it('lets the week in which somebody joins end no run that they have brought along', () => {
    const moments = fullWeeks('2026-03-02', 4).slice(0, 11);
    const history = testHistory(moments);
    const brought = (session: (typeof history.sessions)[number]) => ({
      ...session,
      plan: { ...session.plan, focus: 'imported' },
    });
    const own = history.sessions.slice(9);
    const sessions = [...history.sessions.slice(0, 9).map(brought), ...own];
    // The first nine workouts are brought along, and the two of March 24 and 26 are the first done
    // here. Their week lacks its Sunday, but as the week of joining it is excused and the run of
    // three stays.
    expect(recordOf({ ...history, sessions }, evening('2026-03-30')).consistentWeeks).toBe(3);
    // The excuse doesn't reach the empty week from March 30, which ends the run. On the Monday
    // after it the three weeks are reported, and a week later no longer.
    expect(recordOf({ ...history, sessions }, evening('2026-04-06'))).toMatchObject({
      consistentWeeks: 0,
      endedWeeks: 3,
    });
    expect(recordOf({ ...history, sessions }, evening('2026-04-13')).endedWeeks).toBe(0);
    // Two of three on the Sunday before, and yet nothing ends overnight.
    expect(recordOf({ ...history, sessions }, evening('2026-03-29'))).toMatchObject({
      weeklyDays: 2,
      isRunOpen: false,
      isWeekLost: false,
    });
    expect(recordOf({ ...history, sessions }, evening('2026-03-30')).isRunOpen).toBe(true);
    // Nor before they have trained here at all.
    const onlyBrought = { ...history, sessions: history.sessions.map(brought) };
    // The last week with a workout that was brought along is excused even if nothing was done here
    // yet. The empty week after it is not, so by April 6 the run is gone.
    expect(recordOf(onlyBrought, evening('2026-03-30')).consistentWeeks).toBe(3);
    expect(recordOf(onlyBrought, evening('2026-04-06')).consistentWeeks).toBe(0);
    // On a Friday they are asked for that day and Sunday, as anybody who begins then.
    expect(recordOf(onlyBrought, evening('2026-04-03')).askedThisWeek).toBe(2);
    // No plan had the days before it.
    expect(recordOf({ ...history, sessions }, evening('2026-03-29')).flexibleStreak.days).toBe(5);
    expect(recordOf(onlyBrought, evening('2026-03-30')).flexibleStreak.days).toBe(0);
    // A day that they have brought from this very week isn't one of those two.
    const lately = testHistory([...moments, evening('2026-03-31')]);
    const broughtLately = { ...lately, sessions: lately.sessions.map(brought) };
    // Tuesday the 31st is brought along and stands beside the two days left from Friday on: 1 + 2
    // = 3 asked, of which one is done.
    expect(recordOf(broughtLately, evening('2026-04-03'))).toMatchObject({ weeklyDays: 1, askedThisWeek: 3 });
  });

  it('measures the weeks that were brought along by what was usual then, not by a higher goal of today', () => {
    const history = testHistory([...fullWeeks('2026-03-02', 3), evening('2026-03-24')]);
    const sessions = history.sessions.map((session, place) => ({
      ...session,
      ...(place < 9 && { plan: { ...session.plan, focus: 'imported' } }),
    }));
    const four = { daysPerWeek: 4, scheduledWeekdays: [0, 2, 4, 6] };
    const { consistentWeeks, weeklyGoal } = recordOf({ ...history, sessions }, evening('2026-03-24'), four);
    // Each of the first three weeks has three workouts and stays met, although today's goal is
    // four. The open week has a single one and adds nothing.
    expect([consistentWeeks, weeklyGoal]).toEqual([3, 4]);
  });

  it.each([
    // The 1st is a Friday: its week is April's.
    ['2026-05-31', 4],
    // The 1st is a Wednesday, so the month begins on Monday 29 June and has five weeks.
    ['2026-07-31', 5],
    ['2026-10-01', 1],
    ['2026-11-01', 0],
  ])('on %s counts %i weeks of the month', (day, weeks) => {
    // A week belongs to the month that has most of its seven days. October 1 is a Thursday, so its
    // week has four days of October and counts; November 1 is a Sunday, which leaves November
    // without a week on that day.
    expect(recordOf({ sessions: [], events: [] }, evening(day)).month.weeks).toBe(weeks);
  });

  it('gives the badges in their order, each with the workout that earned it', () => {
    const moments = fullWeeks('2026-03-02', 13);
    const { achievements } = recordOf(testHistory(moments), evening('2026-06-01'));
    // The place in the list of moments turns each time into the number of the workout. The badges
    // don't come in the order of time: the one for four weeks, at workout 12, stands before the
    // one for a full goal, at workout 3.
    expect(achievements.map(({ id, earnedAtUtc }) => [id, moments.indexOf(earnedAtUtc) + 1])).toEqual([
      ['sessions-1', 1],
      ['sessions-10', 10],
      ['sessions-25', 25],
      ['four-consistent-weeks', 12],
      ['goal-week', 3],
      ['twelve-consistent-weeks', 36],
      // March has the weeks from the 2nd to the 23rd, April the five after them, May the next four.
      ['consistent-month', 12],
      ['three-consistent-months', 39],
    ]);
  });

  it('gives badges for cardio and mobility, by the minutes of a week of the user', () => {
    const days = ['2026-03-08', '2026-03-09', '2026-03-15', '2026-03-16'].map(evening);
    // Each run lasts 75 minutes, so two in one week make 150. The runs of the 8th and 9th are a
    // day apart but on both sides of a Monday, so the third run, on the 15th, is the first to
    // complete 150 with that of the 9th.
    const runs = testHistory(days, {
      exerciseId: 'treadmill_run',
      kind: 'cardio',
      durationSeconds: 4500,
      reps: null,
    });
    const { achievements } = recordOf(runs, evening('2026-03-17'));
    expect(achievements.map(({ id, earnedAtUtc }) => [id, earnedAtUtc])).toEqual([
      ['sessions-1', days[0]],
      ['first-cardio', days[0]],
      ['cardio-150-week', days[2]],
    ]);
  });

  it('gives the badge for mobility to a session that was planned as one, of which only the moves are logged', () => {
    const stretches = testHistory([evening('2026-03-08')], {
      exerciseId: 'childs_pose',
      durationSeconds: 300,
      reps: null,
    });
    const badgesAs = (focus: 'mobility' | 'full_body') => {
      const sessions = stretches.sessions.map((session) => ({ ...session, plan: testPlan([], { focus }) }));
      return recordOf({ ...stretches, sessions }, evening('2026-03-09')).achievements.map(({ id }) => id);
    };
    // The sets are the same both times, and the focus of the plan alone decides about the badge.
    expect(badgesAs('mobility')).toEqual(['sessions-1', 'first-mobility']);
    expect(badgesAs('full_body')).toEqual(['sessions-1']);
  });

  it('stays the very same until a workout, the profile or the day changes', () => {
    const history = testHistory(fullWeeks('2026-03-02', 2));
    // This calls the function itself with the one shared profile. The helper above copies the
    // profile at each call, and a new object could not show that the same record comes back.
    const record = deriveConsistency({ ...history, profile, now: '2026-03-16T10:00:00.000Z' });
    const running = testSession('2026-03-16T10:00:00.000Z', { status: 'active', finishedAt: null });
    const more = {
      sessions: [...history.sessions, running],
      events: [
        ...history.events,
        testSet({
          exerciseId: 'barbell_bench',
          occurredAtUtc: '2026-03-16T10:01:00.000Z',
          sessionId: running.id,
          reps: 5,
        }),
      ],
    };
    // A running workout and its set make new lists of sessions and events, yet the record must be
    // the identical object. At 22:00 UTC it is midnight in Cairo, and the new day needs a new
    // record.
    expect(deriveConsistency({ ...more, profile, now: '2026-03-16T10:05:00.000Z' })).toBe(record);
    expect(deriveConsistency({ ...more, profile, now: '2026-03-16T22:00:00.000Z' })).not.toBe(record);
    const finished = [
      ...history.sessions,
      { ...running, status: 'completed' as const, finishedAt: '2026-03-16T10:02:00.000Z' },
    ];
    const next = deriveConsistency({ ...more, sessions: finished, profile, now: '2026-03-16T10:05:00.000Z' });
    expect(next.completedSessions).toBe(record.completedSessions + 1);
  });

  it('refuses a moment that is none', () => {
    expect(() => recordOf({ sessions: [], events: [] }, 'soon')).toThrow('Invalid consistency date');
  });
});

describe('the days on plan', () => {
  // 2026-03-01 is a Sunday.
  const streak = (trained: readonly string[], today: string, makeUpDays: string[] = []) =>
    deriveFlexibleStreak({
      profile: { ...profile, makeUpDays },
      trainedDays: new Set(trained.map((day) => `2026-${day}`)),
      now: evening(`2026-${today}`),
    });

  // Days are counted back from today, so the latest missed day takes the month's freeze. On March
  // 16 the missed Sunday, the 15th, is frozen, and the missed Thursday, the 12th, ends the run,
  // which leaves the 13th, 14th and 16th. A frozen day itself isn't counted.
  it.each([
    ['a first workout is a day', ['03-10'], '03-10', 1, []],
    ['rest days count', ['03-10'], '03-11', 2, []],
    ['today is open', ['03-10'], '03-12', 2, []],
    ['one missed day is forgiven', ['03-10'], '03-14', 4, ['03-12']],
    ['a second one in the month ends the run', ['03-10'], '03-16', 3, ['03-15']],
    ['each month forgives one', ['03-26', '03-31'], '04-03', 7, ['04-02', '03-29']],
  ])('%s', (name, trained, today, days, frozen) => {
    const thisMonth = today.slice(0, 2);
    // The name of a case also decides whether a restart is expected, so the words about ending the
    // run must stay in it.
    expect(streak(trained, today)).toEqual({
      days,
      frozenDays: frozen.map((day) => `2026-${day}`),
      freezeAvailable: !frozen.some((day) => day.startsWith(thisMonth)),
      hasRestarted: name.includes('ends the run'),
    });
  });

  it('takes a workout on another day of the week for the missed one', () => {
    // Friday's workout stands for Thursday's, so the 10th to the 14th all count and the freeze is
    // kept.
    expect(streak(['03-10', '03-13'], '03-14')).toMatchObject({ days: 5, frozenDays: [] });
  });

  it('takes a day added to make up for another as planned', () => {
    // Wednesday the 11th is no planned weekday, but as an added day it can be missed, and it then
    // takes the freeze.
    expect(streak(['03-10'], '03-12', ['2026-03-11']).frozenDays).toEqual(['2026-03-11']);
  });
});
