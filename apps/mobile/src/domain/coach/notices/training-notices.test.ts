/*
 * Checks which notices deriveTrainingNotices picks for made-up lives, at what time and in what
 * words. Most cases build a life with lifeOf, from workouts given in days before TODAY and
 * sometimes the planned weekdays, change it by spreading, and ask at a given moment. Small helpers
 * then look up a notice by its kind and read its time on Cairo's clock. The expected dates rest on
 * TODAY being Wednesday 4 March 2026, and on weekdays counted from 0 for Sunday.
 */
import { type PainRegion, type ProgramAdjustment, shiftDate, type TrainingMix } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { quickAddComponent } from '@velmo/nutrition';
import { RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import type { NoticeEngagement } from '../../../state/records/notices';
import { sampleMeal, sampleSet } from '../../../state/samples';
import { wall } from '../../basics/clock/wall-clock';
import { markSetupDone, tourProgressOf } from '../../guide/tour-progress';
import { withDaysOff } from '../../person/health/check-in';
import { planForState } from '../../training/plans/todays-plan';
import { at, lifeOf, TODAY } from './lives.testing';
import { muscleGapNotice } from './muscle-gap-notice';
import { kindOf } from './notice-engagement';
import { deriveTrainingNotices } from './training-notices';

const MORNING = at('08:30');
const EVENING = at('19:00');
/**
 * Looks in the final list, so undefined can also mean that a notice was found but then lost to the
 * daily cap, the quiet hours or its low relevance.
 */
const found = (state: AppState, now: string, kind: string) =>
  deriveTrainingNotices(state, now).find(({ id }) => kindOf(id) === kind);
/**
 * "Today" and "tomorrow" are measured from TODAY, not from the moment asked about. A test that
 * asks on Friday 6 March therefore still gets full dates for the days after it.
 */
const timeOf = (state: AppState, now: string, kind: string) => {
  const notice = found(state, now, kind);
  if (!notice) return undefined;
  const { day, hhmm } = wall(Date.parse(notice.atUtc), 'Africa/Cairo');
  return `${day === TODAY ? 'today' : day === shiftDate(TODAY, 1) ? 'tomorrow' : day} ${hhmm}`;
};
/**
 * Counts each notice as opened at the moment it came. The ignored reminders further down are built
 * by hand because they must lack that time.
 */
const delivered = (...entries: readonly (readonly [id: string, atUtc: string])[]): NoticeEngagement => ({
  scheduled: [],
  delivered: entries.map(([id, atUtc]) => ({ id, kind: kindOf(id), atUtc, openedAtUtc: atUtc })),
});

const yesterdaysMeal = { ...sampleMeal(1), localDay: shiftDate(TODAY, -1) };
const regular = () => lifeOf([{ daysAgo: 2 }, { daysAgo: 5 }], { meals: [yesterdaysMeal] });
/**
 * TODAY lies within these dates. Spread into a life, they move its notices: the workout reminder
 * from 18:00 to 21:45, for example, and the one about cardio from 10:00 to 19:00.
 */
const ramadan = {
  enabled: true,
  startDate: '2026-02-18',
  endDate: '2026-03-19',
  iftarTime: '17:55',
  suhoorTime: '04:30',
  trainingTime: '22:30',
  demand: 'usual',
} as const;

// The same life does get a workout reminder at this hour, as the next test shows, so the empty
// list comes from the one changed field alone.
it.each<[string, Partial<AppState>]>([
  ['notices are off', { notifications: false }],
  ['the onboarding goes on', { onboardingDone: false }],
])('tells nothing while %s', (_when, changes) => {
  expect(deriveTrainingNotices({ ...regular(), ...changes }, MORNING)).toEqual([]);
});

describe('the reminder of a workout', () => {
  it('comes at its time, or the day after when that has passed', () => {
    expect(timeOf(regular(), MORNING, 'workout-day')).toBe('today 18:00');
    // Days 3 and 4 are Wednesday and Thursday. At 19:00 the reminder of Wednesday, due at 18:00,
    // has passed, so the one for Thursday takes its place.
    expect(timeOf(lifeOf([{ daysAgo: 2 }], {}, [3, 4]), EVENING, 'workout-day')).toBe('tomorrow 18:00');
  });

  it('comes before the quiet hours, not on the next morning', () => {
    // The reminder comes 45 minutes before the training time of 22:30. At 21:50 that moment is
    // gone, and the reminder is dropped rather than put off until the workout is over.
    expect(timeOf({ ...regular(), ramadan }, MORNING, 'workout-day')).toBe('today 21:45');
    expect(timeOf({ ...regular(), ramadan }, at('21:50'), 'workout-day')).toBeUndefined();
  });

  it('goes on for who trains without opening it', () => {
    const ignored = ['2026-02-25', '2026-02-27', '2026-03-02'];
    const noticeEngagement = {
      scheduled: [],
      delivered: ignored.map((day) => ({
        id: `workout-${day}`,
        kind: 'workout-day',
        atUtc: at('18:00', day),
      })),
    };
    // Both users left the same three reminders unopened. Twenty days ago is before all of them, so
    // none was heeded; two days ago is 2 March, the day of the last one, and training on that day
    // counts as an answer to it.
    expect(found({ ...lifeOf([{ daysAgo: 20 }]), noticeEngagement }, MORNING, 'workout-day')).toBeUndefined();
    expect(found({ ...lifeOf([{ daysAgo: 2 }]), noticeEngagement }, MORNING, 'workout-day')).toBeDefined();
  });

  it('leaves out the light sessions that the user leaves out', () => {
    const reminded = (focus: string, lightDaysAgo?: number, changes: Partial<AppState['profile']> = {}) => {
      // The list [20, 5, 2] below must repeat the order of these workouts, since it finds the
      // session to turn into a light one by its place.
      const life = lifeOf([{ daysAgo: 20 }, { daysAgo: 5 }, { daysAgo: 2 }], {}, [1, 3, 5], focus);
      const sessions = life.sessions.map((session, place) =>
        [20, 5, 2][place] === lightDaysAgo
          ? { ...session, plan: { ...session.plan, focus: 'mobility' } }
          : session,
      );
      const profile = { ...life.profile, ...changes };
      return found({ ...life, sessions, profile }, MORNING, 'workout-day') !== undefined;
    };
    // A light session done 20 days ago is too old to show that the user takes them, so it changes
    // nothing. One done 5 days ago, in the next expectation, brings the reminder back.
    expect([reminded('mobility'), reminded('mobility', 20), reminded('cardio')]).toEqual([
      false,
      false,
      false,
    ]);
    expect([reminded('mobility', 5), reminded('care'), reminded('full_body')]).toEqual([true, true, true]);
    // Only the goal differs from the silent cardio case above: for this user cardio is the
    // training itself and not an extra.
    expect(reminded('cardio', undefined, { goal: 'cardio' })).toBe(true);
  });

  it('offers what Home calls optional, and calls to what is due', () => {
    // With a single workout in the log a light day is still announced, though in milder words. It
    // takes a log like the one in the test above, three workouts with no light one, to silence it.
    const titleFor = (focus: string) =>
      found(lifeOf([{ daysAgo: 2 }], {}, [1, 3, 5], focus), MORNING, 'workout-day')?.title.en;
    expect([titleFor('mobility'), titleFor('full_body')]).toEqual([
      'Light movement, if you like',
      'Your workout is ready',
    ]);
  });

  it('leaves alone who asked for rest, and calls nobody back', () => {
    const feedback = { soreness: {}, energy: 'low', restRequested: true } as const;
    const tired = { ...regular(), feedback, feedbackReportedAtUtc: at('07:00') };
    const kinds = deriveTrainingNotices(tired, MORNING).map(({ id }) => kindOf(id));
    expect(kinds).not.toContain('workout-day');
    // Without the workout reminder nothing in withinCap would hold back a call to return on this
    // day, so its absence has to be checked separately.
    expect(kinds).not.toContain('return');
  });
});

describe('who was told already', () => {
  const kindsOn = (state: AppState, now: string, day: string) =>
    deriveTrainingNotices(state, now)
      .filter(({ atUtc }) => wall(Date.parse(atUtc), 'Africa/Cairo').day === day)
      .map(({ id }) => kindOf(id));

  it('isn’t called back on the evening of a planned workout, nor on a day of rest', () => {
    // Two calls to move may share a day only if at least three hours lie between them, so the
    // motivation notice stands well apart from the reminder. A call to return would be dropped
    // beside the reminder at any hour.
    expect(kindsOn(lifeOf([{ daysAgo: 3 }]), MORNING, TODAY)).toEqual(['workout-day', 'motivation']);
    expect(kindsOn(lifeOf([{ daysAgo: 2 }]), EVENING, '2026-03-05')).toEqual([]);
    // Eight days before TODAY is Tuesday 24 February, and 14 days after that is 10 March.
    const onTuesdays = lifeOf([{ daysAgo: 8 }], {}, [2]);
    expect(deriveTrainingNotices(onTuesdays, MORNING).find(({ id }) => id === 'return-14')?.atUtc).toBe(
      at('18:00', '2026-03-10'),
    );
  });

  it('hears of one rest day after a workout, and of none missed before the next is planned', () => {
    const rested = lifeOf([{ daysAgo: 1 }], {}, [2, 6]);
    expect(found(rested, MORNING, 'recovery')).toBeDefined();
    const noticeEngagement = delivered(['recovery', at('07:00')]);
    expect(found({ ...rested, noticeEngagement }, MORNING, 'recovery')).toBeUndefined();
    // The workout was on Tuesday 3 March and the next is planned for Saturday, so the first call
    // back is the one after seven days, on 10 March. An earlier one would speak of a missed
    // workout when none was missed.
    expect(found(rested, MORNING, 'return')?.id).toBe('return-7');
    // Trained on Monday, due again on Thursday: a gap of three days that the plan itself makes
    // must not bring a call either.
    const trainsOnThirdDay = lifeOf([{ daysAgo: 2 }], {}, [1, 4]);
    expect(found(trainsOnThirdDay, MORNING, 'return')?.id).toBe('return-7');
  });

  it('is reminded once of a long absence, and not two days in a row of an easy day', () => {
    const away = {
      ...lifeOf([{ daysAgo: 20 }], {}, []),
      noticeEngagement: delivered(['return-overdue', at('07:00')]),
    };
    expect(found(away, MORNING, 'return')).toBeUndefined();
    const busy = lifeOf(
      [1, 2, 3, 4, 5, 6].map((daysAgo) => ({ daysAgo })),
      {},
      [3, 4],
    );
    // This entry from the evening before is all that silences the notice. The same six days with
    // the same plan do bring it in the test that asks for an easy day after many.
    const noticeEngagement = delivered(['fatigue-2026-03-03', at('20:00', '2026-03-03')]);
    expect(found({ ...busy, noticeEngagement }, MORNING, 'fatigue')).toBeUndefined();
  });
});

it('calls nobody to train on the days that they asked off', () => {
  const rested = withDaysOff(regular(), [TODAY, shiftDate(TODAY, 1), shiftDate(TODAY, 2)], MORNING);
  expect(timeOf(regular(), MORNING, 'workout-day')).toBe('today 18:00');
  expect(found(rested, MORNING, 'workout-day')).toBeUndefined();
  // 26 hours after 08:30 is 10:30 on 5 March, the second of the three days off. The day after is
  // off as well, so a reminder for tomorrow would be just as wrong as one for today.
  const nextDay = new Date(Date.parse(MORNING) + 26 * 3_600_000).toISOString();
  expect(planForState(rested, nextDay).kind).toBe('rest');
  // Filters by where the notice leads and not by its kind, so a call to train under any kind fails
  // the test.
  expect(deriveTrainingNotices(rested, nextDay).filter(({ path }) => path === '/training')).toEqual([]);
});

it('looks back on the week in the evening where its day is that of a meet', () => {
  const lastDay = '2026-03-08';
  const meetOn = (day: string) => {
    const life = lifeOf([{ daysAgo: 1 }, { daysAgo: 2 }]);
    const meet = { dateUtc: `${day}T12:00:00.000Z`, federation: 'ipf' as const };
    return { ...life, profile: { ...life.profile, style: 'powerlifting' as const, powerlifting: { meet } } };
  };
  // A meet one week later leaves the usual 11:00 as it is. So it is the shared day that moves the
  // look back to 20:00, and not the mere fact that a meet is planned.
  expect(timeOf(meetOn(shiftDate(lastDay, 7)), MORNING, 'weekly')).toBe(`${lastDay} 11:00`);
  expect(timeOf(meetOn(lastDay), MORNING, 'weekly')).toBe(`${lastDay} 20:00`);
});

it.each([
  ['Saturday', '2026-02-28', '2026-03-06'],
  ['Sunday', '2026-03-01', '2026-03-07'],
  ['Monday', '2026-03-02', '2026-03-08'],
])('looks back on a week that began on a %s on its last day', (_, start, lastDay) => {
  const life = lifeOf([{ daysAgo: 1 }, { daysAgo: 2 }]);
  // The stored start lies four whole weeks back, so the current week has to be counted on from it.
  // From Saturday 31 January that gives 28 February as a start and 6 March as the last day.
  const state = { ...life, profile: { ...life.profile, weekStarts: [shiftDate(start, -28)] } };
  expect(timeOf(state, MORNING, 'weekly')).toBe(`${lastDay} 11:00`);
});

it('sends nobody to train who is to see a doctor first', () => {
  const weeks = [2, 8, 12, 16, 20, 24, 28, 32, 36, 40, 44, 48].map((daysAgo) => ({ daysAgo }));
  const kinds = (state: AppState) => deriveTrainingNotices(state, MORNING).map(({ id }) => kindOf(id));
  const calls = ['workout-day', 'return', 'plateau', 'weekly'];
  // Shows first that this log brings all four calls. Without that, the empty list below could pass
  // for a life that never had them.
  expect(kinds(lifeOf(weeks))).toEqual(expect.arrayContaining(calls));
  const careCheckIns = [
    { sessionId: 'care', atUtc: at('07:00'), painBefore: 6, painAfter: null, redFlag: true },
  ];
  expect(kinds(lifeOf(weeks, { careCheckIns })).filter((kind) => calls.includes(kind))).toEqual([]);
});

it('calls no lift stalled while the plan cuts its sets before a meet', () => {
  const stalled = lifeOf([2, 8, 12, 16, 20, 24, 28, 32, 36, 40, 44, 48].map((daysAgo) => ({ daysAgo })));
  const isToldWith = (daysToMeet: number) => {
    const dateUtc = new Date(Date.parse(MORNING) + daysToMeet * 86_400_000).toISOString();
    const powerlifting = { meet: { dateUtc, federation: 'other' as const } };
    const profile = { ...stalled.profile, style: 'powerlifting' as const, powerlifting };
    return deriveTrainingNotices({ ...stalled, profile }, MORNING).some(({ id }) => kindOf(id) === 'plateau');
  };
  // The log is the same in both cases and only the distance to the meet differs, so the stall is
  // really there and is held back just for the last days.
  expect(isToldWith(5)).toBe(false);
  expect(isToldWith(60)).toBe(true);
});

it('asks for no more and no heavier training in a pregnancy', () => {
  const weeks = [2, 8, 12, 16, 20, 24, 28, 32, 36, 40, 44, 48].map((daysAgo) => ({ daysAgo }));
  // Nine earlier workouts and the one of this morning make ten, and its 70 kg is a record. The
  // recap thus has two things to tell: by default it names the estimated max, and in a pregnancy
  // it falls back on the number of workouts.
  const trained = lifeOf([{ daysAgo: 0, clock: '07:00', kg: 70 }, ...weeks.slice(0, 9)]);
  const stalled = lifeOf(weeks);
  const nutritionBody = {
    sex: 'female',
    heightCm: 165,
    birthYear: 1995,
    context: 'pregnancy',
    goal: 'maintain',
    targetsMode: 'manual',
  } as const;
  const kinds = (state: AppState) => deriveTrainingNotices(state, MORNING).map(({ id }) => kindOf(id));
  // The baseline for the two checks below: the plateau has to be there without the pregnancy for
  // its absence to mean anything, while the workout reminder has to outlast the change.
  expect(kinds(stalled)).toEqual(expect.arrayContaining(['workout-day', 'plateau']));
  expect(kinds({ ...stalled, nutritionBody })).toContain('workout-day');
  expect(kinds({ ...stalled, nutritionBody })).not.toContain('plateau');
  // Nor is anybody called back soon after a birth or a loss.
  expect(kinds(stalled)).toContain('return');
  const ago = (weeks: number) => new Date(Date.now() - weeks * 7 * 86_400_000).toISOString();
  const over = { ...stalled, pregnancy: { toldAtUtc: ago(9), endedAtUtc: ago(1) } };
  const called = ['return', 'plateau', 'deload', 'motivation', 'physique'];
  expect(kinds(over).filter((kind) => called.includes(kind))).toEqual([]);
  expect(found(trained, MORNING, 'completed')?.body.en).toMatch(/estimated max/);
  expect(found({ ...trained, nutritionBody }, MORNING, 'completed')?.title.en).toMatch(/^10 completed/);
});

describe('after a workout', () => {
  const better = lifeOf([{ daysAgo: 0, clock: '07:00', kg: 70 }, { daysAgo: 2 }], { unit: 'kg' });

  it('tells of a record, once', () => {
    // The figures fit the way sessionRecords compares: the best set of this morning against the
    // best of the same lift in another workout, here the one two days ago.
    const recap = found(better, MORNING, 'completed');
    expect(recap?.body).toEqual({
      ar: 'بنش بار مستوي: أقصى وزن متوقع لعدّة واحدة من ٧٦ لـ٨٨٫٧ كجم.',
      en: 'Barbell bench press: estimated max from 76 to 88.7 kg.',
    });
    // Uses the id that the first call returned, so the test doesn't depend on how that id is made
    // up.
    const trainingNoticeReceipts = { [recap?.id ?? '']: MORNING };
    expect(found({ ...better, trainingNoticeReceipts }, MORNING, 'completed')).toBeUndefined();
  });

  it('tells of a lift that begins to improve, and not again after each workout', () => {
    const told = (...kgs: readonly number[]) => {
      // The place in the list is the number of weeks ago, so the first weight is the one lifted
      // this morning and the last is the oldest.
      const weeks = kgs.map((kg, weeksAgo) => ({ kg, daysAgo: 7 * weeksAgo, clock: '07:00' }));
      // An old best, so that none of them is a record.
      return found(lifeOf([...weeks, { kg: 100, daysAgo: 70 }]), MORNING, 'completed')?.body.en;
    };
    expect(told(63, 60, 60, 60, 60, 60)).toMatch(/^Getting stronger: Barbell bench press/);
    // Here 63 kg was reached a week ago already. The improvement began then, and this morning only
    // repeats it, so there is nothing new to tell.
    expect(told(63, 63, 60, 60, 60, 60)).toBeUndefined();
    expect(told(60, 60, 60, 60, 60, 60)).toBeUndefined();
  });

  it('names no goal that the week has passed', () => {
    // Today, yesterday and Monday make three workouts where the plan has two days, Monday and
    // Friday, so "3 of 2" would make no sense. Nothing lies three to seven days back, which keeps
    // the count at three whether the week begins on Saturday, Sunday or Monday.
    const days = [1, 2, 8, 9, 10, 11, 12, 13, 14].map((daysAgo) => ({ daysAgo }));
    const tenth = lifeOf([{ daysAgo: 0, clock: '07:00' }, ...days], {}, [1, 5]);
    expect(found(tenth, MORNING, 'completed')?.body).toEqual({
      ar: 'تمارين الأسبوع ده: ٣. الراحة جزء من التمرين.',
      en: '3 workouts this week. Rest is part of training.',
    });
  });

  it('rests on the day after, if the plan does', () => {
    expect(timeOf(better, MORNING, 'recovery')).toBe('tomorrow 18:00');
    // Day 4 is Thursday, the day after TODAY. A workout is planned then, so a notice about rest
    // would contradict the plan.
    expect(timeOf(lifeOf([{ daysAgo: 0, clock: '07:00' }], {}, [4]), MORNING, 'recovery')).toBeUndefined();
  });
});

// The call for day 14 is due at 18:00. At 17:30 it is still ahead; at 18:30 it has passed and
// nothing replaces it yet; by 19:30 the overdue one does.
it.each([
  [3, '18:30', ['return-7', 'return-14']],
  [14, '17:30', ['return-14']],
  [14, '18:30', []],
  [14, '19:30', ['return-overdue']],
])('calls back who trained %i days ago, at %s: %j', (daysAgo, clock, ids) => {
  // No weekdays are planned, so no workout reminder can push out the calls that are tested here.
  const notices = deriveTrainingNotices(lifeOf([{ daysAgo }], {}, []), at(clock));
  expect(notices.map(({ id }) => id).filter((id) => id.startsWith('return'))).toEqual(ids);
});

describe('a day', () => {
  const full = () => ({ ...regular(), notificationPrefs: { hydration: true }, nutritionEnabled: true });
  // Times in this one UTC format sort as text in the order of time, so comparing strings is enough
  // to cut at midnight. Recaps are left out because they come in any case and use up none of the
  // daily places.
  const today = (state: AppState, now = MORNING) =>
    deriveTrainingNotices(state, now)
      .filter(({ id, atUtc }) => kindOf(id) !== 'completed' && atUtc < at('00:00', shiftDate(TODAY, 1)))
      .map(({ id }) => kindOf(id));

  it('has the two notices that matter most', () => {
    // The order is that of importance, not of the clock. Hydration is switched on too, but comes
    // third and falls to the cap of two.
    expect(today(full())).toEqual(['workout-day', 'nutrition']);
  });

  it('calls nobody to train twice within some hours', () => {
    const trainingAt = (clock: string) => today(lifeOf([2, 5, 7, 9].map((daysAgo) => ({ daysAgo, clock }))));
    expect(trainingAt('10:00')).toEqual(['workout-day']);
    // The usual training hour sets the time of the reminder. At 18:00 the motivation notice keeps
    // its three hours of distance and stays; at 10:00 the two come too close, and the less
    // important one goes.
    expect(trainingAt('18:00')).toEqual(['workout-day', 'motivation']);
    // Low energy without a wish for rest keeps the workout reminder, but chosenFrom then allows a
    // single notice a day, and the motivation notice loses its place.
    const tired = { feedback: { soreness: {}, energy: 'low', restRequested: false } } as const;
    const told = { ...tired, feedbackReportedAtUtc: at('07:00', shiftDate(TODAY, -1)) };
    expect(
      today(
        lifeOf(
          [2, 5, 7, 9].map((daysAgo) => ({ daysAgo })),
          told,
        ),
      ),
    ).toEqual(['workout-day']);
  });

  it('counts what has come already', () => {
    // It came at 08:00, before the moment asked about, so it takes one of the two places and
    // leaves room only for the most important notice.
    const noticeEngagement = delivered(['weekly-x', at('08:00')]);
    expect(today({ ...full(), noticeEngagement })).toEqual(['workout-day']);
    expect(today({ ...full(), notificationPrefs: { maxPerDay: 1 } })).toEqual(['workout-day']);
  });

  it('gives other kinds their turn', () => {
    // This one came yesterday and takes no place today. It works through the score instead: a kind
    // shown lately ranks lower, which lets hydration pass nutrition.
    const noticeEngagement = delivered(['nutrition-2026-03-03', at('20:30', '2026-03-03')]);
    expect(today({ ...full(), noticeEngagement })).toEqual(['workout-day', 'hydration']);
  });
});

it('drops what is about a day rather than move it past midnight', () => {
  // With quiet hours from 17:00 on, what is due in the evening could only move to the next
  // morning, where words about "today" would be wrong.
  const early = { ...regular(), notificationPrefs: { quietStart: '17:00' } };
  expect(timeOf(early, MORNING, 'nutrition')).toBeUndefined();
  expect(timeOf(early, at('17:30'), 'recovery')).toBeUndefined();
});

describe('the log', () => {
  const sixDays = [1, 2, 3, 4, 5, 6].map((daysAgo) => ({ daysAgo }));

  it('asks for an easy day after many', () => {
    const restsTomorrow = lifeOf(sixDays);
    expect(found(restsTomorrow, MORNING, 'fatigue')).toBeUndefined();
    // Today and tomorrow are both planned, so the run would go on unless the user eases off. Where
    // the plan rests on either day, as in the cases before and after, the advice isn't needed.
    const trainsTomorrow = lifeOf(sixDays, {}, [3, 4]);
    expect(found(trainsTomorrow, MORNING, 'fatigue')?.body.en).toMatch(/^You've trained 6 days in a row/);
    expect(found(trainsTomorrow, at('20:30'), 'fatigue')).toBeUndefined();
    const restsToday = lifeOf(sixDays, {}, [4]);
    expect(found(restsToday, MORNING, 'fatigue')).toBeUndefined();
    const { sessions, ...others } = trainsTomorrow;
    // A light session in third place splits the six days into runs of two and three, too short for
    // the notice.
    const easyThird = sessions.map((session, place) =>
      place === 2 ? { ...session, plan: { ...session.plan, focus: 'mobility' } } : session,
    );
    expect(found({ ...others, sessions: easyThird }, MORNING, 'fatigue')).toBeUndefined();
  });

  it('names the two sorest muscles', () => {
    // Abs, at 2, give way to the two muscles at 3. The text names the chest first although the
    // quadriceps are entered first, so the order isn't that of the entries.
    const feedback = {
      soreness: { quadriceps: 3, chest: 3, abs: 2 },
      energy: 'normal',
      restRequested: false,
    } as const;
    const sore = { ...regular(), feedback, feedbackReportedAtUtc: at('07:00') };
    expect(found(sore, MORNING, 'fatigue')?.body.en).toMatch(/^Chest and quads are very sore/);
    expect(timeOf(sore, at('13:00'), 'fatigue')).toBe('today 16:00');
  });

  it('misses cardio where a planned day of it was skipped', () => {
    const friday = at('09:00', '2026-03-06');
    // The plan is for Sunday, Tuesday and Thursday, and the last workout was on Tuesday 3 March.
    // Seen from Friday, Thursday was skipped.
    const lifter = lifeOf([{ daysAgo: 8 }, { daysAgo: 1 }], {}, [0, 2, 4]);
    const withMix = (trainingMix: TrainingMix) => ({
      ...lifter,
      profile: { ...lifter.profile, trainingMix },
    });
    // Cardio that may be left out is missed only by who set a target for it.
    expect(found(withMix(RECOMMENDED_TRAINING_MIX), friday, 'cardio')).toBeUndefined();
    const behind = withMix({ ...RECOMMENDED_TRAINING_MIX, weeklyCardioMinutes: 75 });
    expect(found(behind, friday, 'cardio')?.body.en).toMatch(/^0 of 75 cardio minutes/);
    const seated = { ...behind.profile, adaptiveLimits: { seatedOnly: true } };
    expect(found({ ...behind, profile: seated }, friday, 'cardio')).toBeUndefined();
    expect(timeOf(behind, friday, 'cardio')).toBe('2026-03-08 10:00');
    expect(timeOf({ ...behind, ramadan }, friday, 'cardio')).toBe('2026-03-08 19:00');
    // 1,200 seconds are 20 minutes, still far from the target of 75. They silence the notice all
    // the same, so being short of the target isn't enough to bring it.
    const cycled = sampleSet(90, 0, {
      userId: behind.id,
      exerciseId: 'cycling',
      kind: 'cardio',
      occurredAtUtc: at('18:00', '2026-03-03'),
      reps: null,
      durationSeconds: 1200,
    });
    expect(found({ ...behind, sets: [...behind.sets, cycled] }, friday, 'cardio')).toBeUndefined();
    const tourProgress = markSetupDone(tourProgressOf(behind), at('09:00'));
    expect(found({ ...behind, tourProgress }, friday, 'cardio')).toBeUndefined();
  });

  it('misses a muscle that was left out, unless it was to heal', () => {
    const trained = lifeOf([2, 5, 9, 11, 16, 19].map((daysAgo) => ({ daysAgo })));
    const sessions = trained.sessions.map((each) => ({ ...each, plan: { ...each.plan, focus: 'custom' } }));
    const life = { ...trained, sessions };
    const occurredAtUtc = at('18:00', shiftDate(TODAY, -12));
    // The only leg work in this life, 12 days ago, the day before the injury begins. It makes the
    // quadriceps a muscle that was trained once and then left out.
    const squat = sampleSet(90, 90, {
      ...{ userId: life.id, exerciseId: 'barbell_squat' },
      ...{ occurredAtUtc, recordedAtUtc: occurredAtUtc },
    });
    const missedAfter = (regions: readonly PainRegion[], since = life.sets) => {
      const injury: ProgramAdjustment = {
        ...{ id: 'injury', kind: 'injury', muscles: [], exerciseIds: [], regions: [...regions] },
        ...{ startsAtUtc: at('08:00', shiftDate(TODAY, -11)), endsAtUtc: at('08:00'), source: 'user' },
      };
      // With all other targets at zero, only the chest and the quadriceps can be missed, and the
      // result can't come from some third muscle.
      const noTargets = Object.fromEntries(MUSCLES.map(({ id }) => [id, 0]));
      const weeklyTargets = { ...noTargets, chest: 6, quadriceps: 6 };
      const profile = { ...life.profile, weeklyTargets, programAdjustments: [injury] };
      const state = { ...life, profile, sets: [squat, ...since] };
      // Asks the search directly, so neither the daily cap nor the ranking against other kinds can
      // hide its answer.
      return muscleGapNotice(state, MORNING)?.id;
    };
    // A sore wrist is no reason to leave out the legs, so the gap counts; the knee in the next
    // line is one.
    expect(missedAfter(['wrist'])).toMatch(/^muscle-gap-quadriceps/);
    expect(missedAfter(['knee'])).toBeUndefined();
    // Turns all later sets into walks. With no strength training since the squat, the user has
    // paused altogether and hasn't left out one muscle.
    const walks = life.sets.map((set) => ({ ...set, exerciseId: 'walking', kind: 'cardio' as const }));
    expect(missedAfter(['wrist'], walks)).toBeUndefined();
  });

  it('misses protein where days were low in it', () => {
    // Only yesterday and the day before have meals, which is where "2 of the last 3 days" comes
    // from. The day without any isn't counted as low.
    const eaten = (grams: number) =>
      [1, 2].map((daysAgo) => ({ ...sampleMeal(daysAgo, grams), localDay: shiftDate(TODAY, -daysAgo) }));
    const targets = { energyKcal: 2400, proteinG: 150, carbG: 280, fatG: 80 };
    const hungry = { ...regular(), nutritionEnabled: true, meals: eaten(1200), targets };
    expect(found(hungry, MORNING, 'nutrition')?.body.en).toMatch(/below your target on 2 of the last 3 days/);
    expect(found({ ...hungry, nutritionEnabled: false }, MORNING, 'nutrition')).toBeUndefined();
    expect(timeOf({ ...hungry, ramadan }, MORNING, 'nutrition')).toBe('today 19:00');
    // A day with one meal in its log says nothing about the others.
    expect(found({ ...hungry, meals: eaten(350) }, MORNING, 'nutrition')?.body.en).toMatch(
      /^It takes a minute to log your meals/,
    );

    // Calories alone don't say that there was no protein.
    const components = [quickAddComponent({ kcal: 2300, now: MORNING })];
    // Keeps the days but swaps the food for a bare 2,300 kcal. The log then looks full while
    // saying nothing about protein.
    const typed = eaten(1).map((meal) => ({ ...meal, components }));
    // Either another text or no notice at all will do here, hence the empty string as a fallback.
    expect(found({ ...hungry, meals: typed }, MORNING, 'nutrition')?.body.en ?? '').not.toContain('protein');
  });
});

it('says every notice in Arabic digits, with a reason', () => {
  const state = { ...lifeOf([{ daysAgo: 1 }, { daysAgo: 3 }, { daysAgo: 5 }]), ramadan };
  for (const { title, body, reason } of deriveTrainingNotices(state, MORNING)) {
    expect(reason?.en).toBeTruthy();
    // In JavaScript \d matches only 0 to 9, so Arabic digits such as ٣ pass and a number left
    // unconverted fails.
    for (const { ar } of [title, body, reason ?? title]) expect(ar).not.toMatch(/\d/);
  }
});
