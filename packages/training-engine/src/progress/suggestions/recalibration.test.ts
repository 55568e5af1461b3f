/*
 * Checks which changes planRecalibration offers for a made-up history of workouts and sets, seen
 * from one fixed moment at which a week has just begun. The helpers place things by days before
 * that moment, so the edges of whole weeks lie at 7, 14, 21 and 28 days back. Each case runs the
 * whole function, so its history must also keep the other proposals quiet, above all where an
 * empty list is expected.
 */
import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { benchSet, daysAfter } from '../../testing/sample-sets.testing';
import { startDeloadWeek } from '../lighter-weeks/deload-week';
import { planRecalibration, type RecalibrationSession } from './recalibration';

/** Monday begins in Cairo. */
const NOW = '2026-03-08T22:00:00.000Z';
/**
 * Weekday 0 is Sunday, so these are Sunday, Tuesday and Thursday; the dates of the rest days below
 * depend on that. Three days is also the fewest for which fewerDays proposes anything.
 */
const profile: TrainingProfile = {
  ...createDefaultProfile(),
  scheduledWeekdays: [0, 2, 4],
  daysPerWeek: 3,
  durationMinutes: 60,
  experience: 'intermediate',
};

/**
 * A negative daysAgo puts the workout after NOW. The minutes become a fraction of a day, and with
 * the default of 60 the workout takes exactly its planned 3600 seconds, a ratio of 1 that asks for
 * no other length.
 */
const workout = (daysAgo: number, minutes = 60, fields: Partial<RecalibrationSession> = {}) => ({
  startedAtUtc: daysAfter(NOW, -daysAgo),
  finishedAtUtc: daysAfter(NOW, -daysAgo + minutes / 1440),
  plannedSeconds: 3600,
  plannedExercises: 5,
  completedExercises: 5,
  ...fields,
});
/**
 * The question is spread last, so a case can replace the profile or the moment too.
 */
const plan = (question: Partial<Parameters<typeof planRecalibration>[0]>) =>
  planRecalibration({ profile, sessions: [], events: [], now: NOW, ...question });
const kinds = (question: Parameters<typeof plan>[0]) => plan(question).map(({ kind }) => kind);

describe('a break', () => {
  // The limit is inclusive: 13.9 days are no break, 14 are. The comeback comes although it is
  // dismissed, because that filter only runs over the other kinds. Its reserve is the default of 2
  // plus 1, and a target of 4 stays 4 because the sum is capped there.
  it('ends with a lighter start after two weeks, unless that runs already', () => {
    expect(kinds({ sessions: [workout(13.9)] })).toEqual([]);
    const [comeback] = plan({ sessions: [workout(14)], dismissed: ['comeback'] });
    expect(comeback).toMatchObject({
      kind: 'comeback',
      formulaPatch: { weeklyVolumeMultiplier: 0.7, targetRir: 3 },
      untilUtc: '2026-03-22T22:00:00.000Z',
    });
    expect(comeback?.message.ar).toContain('بقالك أسبوعين من غير تمارين قوة.');
    expect(plan({ sessions: [workout(14)], targetRir: 4 })[0]?.formulaPatch?.targetRir).toBe(4);
    const lighter = startDeloadWeek(profile, daysAfter(NOW, -1));
    expect(kinds({ sessions: [workout(14)], profile: lighter })).toEqual([]);
  });

  // With no lift at all the time off is infinite, so only the check for an empty list prevents a
  // comeback. The run is dropped before that check, which leaves the same empty list.
  it('is none before the first workout, and none by a run', () => {
    expect(kinds({ sessions: [] })).toEqual([]);
    expect(kinds({ sessions: [workout(20, 60, { kind: 'other' })] })).toEqual([]);
  });
});

describe('missed days', () => {
  /** So many workouts in each week, the latest first. */
  const weeks = (counts: readonly number[]) =>
    counts.flatMap((count, week) =>
      Array.from({ length: count }, (_, day) => workout(7 * week + 1 + 2 * day)),
    );

  // Counts of 2, 2, 1 and 2 have a median of 2, below the 3 planned, in four short weeks. With 3,
  // 3, 2 and 2 only two weeks are short, and the median of 2.5 rounds up to 3. The workout 31 days
  // ago is there to show that lifting began before the compared weeks.
  it('lead to a plan with fewer, spread over the week', () => {
    expect(plan({ sessions: [...weeks([2, 2, 1, 2]), workout(31)] })).toMatchObject([
      { kind: 'fewerDays', profilePatch: { scheduledWeekdays: [0, 4], daysPerWeek: 2 } },
    ]);
    expect(kinds({ sessions: [...weeks([3, 3, 2, 2]), workout(31)] })).toEqual([]);
    expect(kinds({ sessions: [...weeks([2, 2, 1, 2]), workout(31)], dismissed: ['fewerDays'] })).toEqual([]);
  });

  // The workouts after NOW fall into the running week, which isn't counted. So the same four weeks
  // are compared from its first moment until day 6.9.
  it('are those of whole weeks, so that the answer stands all week', () => {
    const sessions = [...weeks([2, 2, 1, 2]), workout(31), workout(-1), workout(-3), workout(-4)];
    const days = [0, 1, 3, 6.9].map((day) => kinds({ sessions, now: daysAfter(NOW, day) }));
    expect(days).toEqual(days.map(() => ['fewerDays']));
  });

  it('aren’t counted before somebody had begun', () => {
    expect(kinds({ sessions: weeks([3]) })).toEqual([]);
    expect(kinds({ sessions: [...weeks([3]), workout(27.9)] })).toEqual([]);
    // A first workout exactly 28 days ago is early enough, and it counts in the oldest week. The
    // counts are 3, 1, 1 and 1; their median of 1 is raised to 2, the fewest days ever offered.
    expect(kinds({ sessions: [...weeks([3]), workout(13), workout(20), workout(28)] })).toEqual([
      'fewerDays',
    ]);
  });

  it('aren’t those that were asked off', () => {
    const sessions = [...weeks([2, 2, 1, 2]), workout(31)];
    const without = (...restDays: string[]) => kinds({ sessions, profile: { ...profile, restDays } });
    // Both dates are Tuesdays, which are scheduled, so they count as done: 2, 2, 1, 2 becomes 3,
    // 3, 1, 2 and only two weeks are short. The Wednesdays in the next case aren't scheduled and
    // add nothing.
    expect(without('2026-03-03', '2026-02-24')).toEqual([]);
    expect(without('2026-03-04', '2026-02-25')).toEqual(['fewerDays']);
  });

  it('aren’t those of a break', () => {
    const before = [25, 27, 30, 32, 34].map((daysAgo) => workout(daysAgo));
    expect(kinds({ sessions: [...before, workout(1)] })).toEqual([]);
    // The counts of 2, 2, 0 and 2 would lead to fewer days, so it is holidaysSince that has to
    // stop this one. In the next case the gap is 13 days instead of 12 and yet no holiday, so the
    // length of the gap alone doesn't decide.
    expect(kinds({ sessions: [...before, ...[13, 11, 4, 1].map((daysAgo) => workout(daysAgo))] })).toEqual(
      [],
    );
    expect(kinds({ sessions: [...before, workout(12), workout(1)] })).toEqual(['fewerDays']);
    // One that ended three weeks ago began before the weeks that are compared.
    const since = [24, 22, 17, 15, 10, 8, 3].map((daysAgo) => workout(daysAgo));
    expect(kinds({ sessions: [workout(37), ...since] })).toEqual([]);
    expect(kinds({ sessions: [workout(33), ...since] })).toEqual(['fewerDays']);
  });
});

describe('the length of workouts', () => {
  // Puts the workouts two days apart in the order given, the last one two days before NOW.
  const lasting = (minutes: readonly number[], fields: Partial<RecalibrationSession> = {}) =>
    minutes.map((length, place) => workout(2 * (minutes.length - place), length, fields));

  it('becomes what fits when they run long', () => {
    // The median of 75 minutes is 1.25 times the plan, and 60 / 1.25 = 48 rounds to 50, the
    // nearest multiple of five.
    const sessions = lasting([75, 80, 72, 78, 50]);
    const [shorter] = plan({ sessions });
    expect(shorter).toMatchObject({ kind: 'shorterSessions', profilePatch: { durationMinutes: 50 } });
    expect(shorter?.message.en).toContain('about 75 minutes, but the plan says 60. Shall we plan only 50');
    // Accepted, the old sessions ask for nothing more.
    const chosen = sessions.map((session) => ({ ...session, chosenMinutes: 60 }));
    // The old workouts were chosen at 60 minutes, not the present 50, so none is left to judge by.
    // Otherwise each accepted proposal would lead to a still shorter one.
    expect(kinds({ sessions: chosen, profile: { ...profile, durationMinutes: 50 } })).toEqual([]);
  });

  it('is that of the workout, whatever warm-ups and the like come on top', () => {
    // The chosen 45 minutes are compared with the profile, while the ratio uses the planned 53.
    const sessions = lasting([75, 75, 75, 75, 75], { plannedSeconds: 53 * 60, chosenMinutes: 45 });
    expect(kinds({ sessions, profile: { ...profile, durationMinutes: 45 } })).toEqual(['shorterSessions']);
  });

  it('stays when only lighter plans ran long', () => {
    // A plan of 45 minutes is under 80% of the usual 60, which is 48, so these are left out.
    // Counted, they would be some 1.4 times their plan.
    const lighter = lasting([62, 65, 64, 63, 66], { plannedSeconds: 45 * 60 });
    expect(kinds({ sessions: lighter })).toEqual([]);
  });

  it('is offered unasked by whole weeks, and not by each workout anew', () => {
    const lastWeek = [7, 5, 3, 1].map((daysAgo) => workout(daysAgo, 75));
    const thisWeek = [-1, -2, -3].map((daysAgo) => workout(daysAgo, 55));
    // Asked, the last five workouts count, three of them 55 minutes long, so the median is within
    // the plan. Unasked, only the four before this week count, just enough to judge by.
    const question = { sessions: [...lastWeek, ...thisWeek], now: daysAfter(NOW, 4) };
    expect([kinds(question), kinds({ ...question, isUnasked: true })]).toEqual([[], ['shorterSessions']]);
  });

  it('becomes what is done when they stop early with exercises left', () => {
    // Three of the four are at most 0.7 of the plan. The median of 40.5 minutes leads to 40.
    // Finishing all exercises that quickly is no early stop, and three workouts are too few.
    const early = [40, 38, 41, 60];
    expect(plan({ sessions: lasting(early, { completedExercises: 3 }) })).toMatchObject([
      { kind: 'shorterSessions', profilePatch: { durationMinutes: 40 } },
    ]);
    expect(kinds({ sessions: lasting(early) })).toEqual([]);
    expect(kinds({ sessions: lasting(early.slice(1), { completedExercises: 3 }) })).toEqual([]);
  });
});

describe('the pace of progression', () => {
  const kneeInjury = {
    id: 'knee',
    kind: 'injury' as const,
    muscles: [],
    exerciseIds: [],
    regions: ['knee' as const],
    startsAtUtc: daysAfter(NOW, -10),
    endsAtUtc: null,
    source: 'user' as const,
  };
  /** Spread over three workouts. */
  const efforts = (count: number, rir: number): SetEvent[] =>
    Array.from({ length: count }, (_, place) => benchSet(NOW, 3 + (place % 3), { rir, loadKg: 60 }));

  // The default target is 2 in reserve, so 4 and 0 lie exactly on the limits of 2 above and 2
  // below. Eight sets are the fewest that are judged.
  it.each<[string, number, number, Partial<TrainingProfile>, string[]]>([
    ['eight easy sets', 8, 4, {}, ['fasterProgression']],
    ['seven easy sets', 7, 4, {}, []],
    ['easy sets at a fast pace', 8, 4, { trainingFormula: { progressionPace: 'fast' } }, []],
    ['easy sets at 60', 8, 4, { birthYear: 1966 }, []],
    ['easy sets with a hurt knee', 8, 4, { programAdjustments: [kneeInjury] }, []],
    ['eight sets to failure', 8, 0, {}, ['gentlerProgression']],
    ['sets to failure of an advanced lifter', 8, 0, { experience: 'advanced' }, []],
    ['sets to failure at a slow pace', 8, 0, { trainingFormula: { progressionPace: 'conservative' } }, []],
  ])('after %s', (_name, count, rir, fields, expected) => {
    expect(kinds({ events: efforts(count, rir), profile: { ...profile, ...fields } })).toEqual(expected);
  });

  it('isn’t judged by sets that were easy on purpose, nor by those of the first week after a holiday', () => {
    // There are just eight sets, so losing a single one to a filter is enough for an empty list.
    // The gap of 14 days makes a return week, the one of 9 days in the next case doesn't.
    const back = [workout(17), workout(3)];
    expect(kinds({ events: efforts(8, 4), sessions: back })).toEqual([]);
    expect(kinds({ events: efforts(8, 4), sessions: [workout(12), workout(3)] })).toEqual([
      'fasterProgression',
    ]);
    const lighter = startDeloadWeek(profile, daysAfter(NOW, -8));
    expect(kinds({ events: efforts(8, 4), profile: lighter })).toEqual([]);
    // Nor is anybody told of it in such a week.
    expect(kinds({ events: efforts(8, 4), sessions: [workout(13), workout(1)] })).toEqual([]);
    // The sets are older than this lighter week, so here it is the check of the present moment
    // that stops the proposal.
    expect(kinds({ events: efforts(8, 4), profile: startDeloadWeek(profile, daysAfter(NOW, -1)) })).toEqual(
      [],
    );
    // Measured against the 3 that were asked for, 4 in reserve is only 1 beyond.
    const asked = { rir: 3, mostReps: 12 };
    expect(kinds({ events: efforts(8, 4), plannedEffort: () => asked })).toEqual([]);
    const painful = efforts(8, 4).map((set) => ({ ...set, painReported: true }));
    expect(kinds({ events: painful })).toEqual([]);
  });

  it('isn’t judged by a single bad day, nor before the loads are found', () => {
    // Twelve sets are enough by number, so it is their falling on one day that rules them out.
    const oneDay = Array.from({ length: 12 }, () => benchSet(NOW, 3, { rir: 0, loadKg: 60 }));
    expect(kinds({ events: oneDay })).toEqual([]);
    // Nor by the first week, which finds the loads.
    expect(kinds({ events: efforts(8, 0), sessions: [workout(6), workout(3)] })).toEqual([]);
  });

  it('calls only that failure which is', () => {
    // The target of 3 is needed for the second message: 1 in reserve is then 2 below it, while
    // with the default of 2 it would be only 1 below and nothing would be proposed.
    const message = (rir: number) => plan({ events: efforts(8, rir), targetRir: 3 })[0]?.message.en;
    expect(message(0)).toContain('to your last possible rep');
    expect(message(1)).toContain('could hardly have done another rep');
  });
});
