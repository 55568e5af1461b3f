/*
 * Exercises the modules of the week around one fixed Sunday: the mix of wishes, the planned days,
 * the time of a plan, the progress made, the daily nudge, and running beside lifting. Small
 * builders fill in a request, and each case overrides the few fields it is about. The progress
 * cases pass logged sets and, where the plan matters, a session whose id matches theirs.
 */
import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import type { PlanBlock } from '../session';
import { testSet } from '../set-log/test-set';
import { weeklyHealthProgress } from './health-progress';
import { hybridProfilePatch, hybridRunVolume, planHybridWeek } from './hybrid-running';
import {
  isExtraBlock,
  mixExtraMinutes,
  OFF_TRAINING_MIX,
  RECOMMENDED_TRAINING_MIX,
  resolveTrainingMix,
} from './mix';
import { pickDailyNudge } from './nudges';
import { cardioEffortTarget, planTime } from './plan-time';
import { planTrainingWeek } from './week-plan';

/**
 * A Sunday, so the last day of a week that begins on Monday, yet the first day in the planner's
 * weeks, where weekday 0 is Sunday.
 */
const NOW = '2026-03-08T12:00:00.000Z';
/**
 * Cairo is two hours ahead of UTC on these dates, so a late evening in UTC already belongs to the
 * next local day.
 */
const profile: TrainingProfile = { ...createDefaultProfile('me'), timezone: 'Africa/Cairo' };
const mix = (changes: Partial<typeof OFF_TRAINING_MIX>) => ({ ...OFF_TRAINING_MIX, ...changes });
const block = (fields: Partial<PlanBlock>) =>
  ({ exerciseId: 'barbell_bench', reasons: [], ...fields }) as PlanBlock;

describe('the mix of a week', () => {
  it('begins more gently from sixty on, and takes an empty wish as one for nothing', () => {
    // Sixty in the year of NOW, the first age at which the gentler defaults are expected.
    const older = { ...profile, birthYear: 1966 };
    expect(resolveTrainingMix(older, NOW)).toMatchObject({ warmupMinutes: 5, mobilityBlockMinutes: 5 });
    // An empty mix is still a mix: it must not fall back to the defaults that a profile without
    // one gets.
    expect(resolveTrainingMix({ ...older, trainingMix: {} as never }, NOW)).toEqual(OFF_TRAINING_MIX);
    // One more minute of finisher raises the total by five, from 10 to 15, so the minutes aren't
    // simply added up.
    expect([4, 5].map((finisher) => mixExtraMinutes(RECOMMENDED_TRAINING_MIX, finisher))).toEqual([10, 15]);
  });

  it('counts the warm-up of a workout of the day as part of it', () => {
    expect(isExtraBlock(block({ role: 'warmup' }))).toBe(true);
    // The reason code makes the difference, not the role. planTime relies on this check when it
    // gathers the extras.
    expect(isExtraBlock(block({ role: 'warmup', reasons: [{ code: 'CROSSFIT_WOD' }] }))).toBe(false);
  });
});

describe('the days of a week', () => {
  const kinds = (changes: Partial<TrainingProfile>) =>
    planTrainingWeek({ ...profile, ...changes }, NOW).map(({ kind }) => kind);
  // Six sessions, more than the free days of a week with four lifting days can hold one by one.
  const wishes = mix({
    cardioDaysPerWeek: 2,
    functionalSessionsPerWeek: 1,
    mobilitySessionsPerWeek: 3,
    cardioStyle: 'zone2',
  });

  it('lay cardio, functional and mobility work between the lifting', () => {
    // Days 1, 3 and 5 are free. Cardio takes the first two; functional work prefers a day that
    // isn't before legs, finds none, and takes 5 all the same.
    const week = planTrainingWeek({ ...profile, scheduledWeekdays: [0, 2, 4, 6], trainingMix: wishes }, NOW);
    expect(week.map(({ kind }) => kind)).toEqual([
      'lift',
      'cardio',
      'lift',
      'cardio',
      'lift',
      'functional',
      'lift',
    ]);
    // With no free day left, mobility joins the cardio days in turn. The third session finds no
    // cardio day without one and is dropped.
    expect(week.flatMap(({ weekday, withMobility }) => (withMobility ? [weekday] : []))).toEqual([1, 3]);
  });

  // Day 5 gets the intervals in both cases. After that an intermediate still has room for a second
  // hard day but finds only days before legs, hence "downgraded"; a beginner's single hard day is
  // used up, hence "capped".
  it.each([
    ['intermediate', ['downgraded', 'downgraded', 'intervals']],
    ['beginner', ['capped', 'capped', 'intervals']],
  ] as const)('keep intervals of somebody at the level %s away from leg days', (experience, expected) => {
    const trainingMix = mix({ cardioDaysPerWeek: 3, cardioStyle: 'intervals' });
    const week = planTrainingWeek({ ...profile, experience, scheduledWeekdays: [0, 2, 4], trainingMix }, NOW);
    const marks = [1, 3, 5].map((day) => {
      const { downgraded, capped, cardioStyle } = week[day] ?? {};
      return downgraded ? 'downgraded' : capped ? 'capped' : cardioStyle;
    });
    expect(marks).toEqual(expected);
  });

  // Mobility can share a day only with cardio, so without a free day for cardio it has nowhere to
  // go either.
  it('hold nothing else when every day is for lifting', () => {
    expect(new Set(kinds({ scheduledWeekdays: [0, 1, 2, 3, 4, 5, 6], trainingMix: wishes }))).toEqual(
      new Set(['lift']),
    );
  });

  it('are for care first where the user needs that', () => {
    // No number of sessions is given: the planner reads it only for care alongside lifting, while
    // care first takes over the training days themselves.
    const careMode = { enabled: true, areas: ['knee'], plan: 'careFirst' } as unknown as NonNullable<
      TrainingProfile['careMode']
    >;
    const week = planTrainingWeek(
      {
        ...profile,
        careMode,
        scheduledWeekdays: [0, 2, 4],
        trainingMix: { ...wishes, cardioStyle: 'intervals' },
      },
      NOW,
    );
    expect([0, 2, 4].map((day) => week[day]?.kind)).toEqual(['care', 'care', 'care']);
    // Intervals were asked for, but care first sets them aside, and the cardio that remains is
    // steady.
    expect(new Set(week.flatMap(({ cardioStyle }) => cardioStyle ?? []))).toEqual(new Set(['zone2']));
    expect(week.map(({ kind }) => kind)).not.toContain('functional');
  });
});

describe('the time of a plan', () => {
  const warmup = block({ role: 'warmup', estimatedSeconds: 300 });
  const finisher = block({ role: 'finisher', intensity: 'intervals', estimatedSeconds: 600 });
  const wod = block({ role: 'functional', estimatedSeconds: 900, reasons: [{ code: 'CROSSFIT_WOD' }] });

  it('tells the extras from the lifting', () => {
    expect(planTime({ focus: 'push', blocks: [warmup, finisher], estimatedSeconds: 3600 })).toMatchObject({
      kind: 'lifting',
      liftingSeconds: 2700,
      extraSeconds: 900,
      parts: [
        { role: 'warmup', seconds: 300 },
        { role: 'finisher', seconds: 600, intensity: 'intervals' },
      ],
    });
    // A plan shorter than its extras: the 900 seconds are cut to 600, and nothing is left for
    // lifting.
    expect(planTime({ focus: 'push', blocks: [warmup, finisher], estimatedSeconds: 600 })).toMatchObject({
      liftingSeconds: 0,
      extraSeconds: 600,
    });
    expect(planTime({ focus: 'chair', blocks: [warmup], estimatedSeconds: 600 })).toMatchObject({
      kind: 'session',
      parts: [],
    });
    // The main work is the full 1200 seconds, because the warm-up isn't taken off; the block of
    // 900 fits within it.
    expect(planTime({ focus: 'wod', blocks: [warmup, wod], estimatedSeconds: 1200 })).toMatchObject({
      main: 'wod',
      parts: [],
      wodSeconds: 900,
    });
  });

  // Without an intensity, a finisher means zone2 and other blocks mean easy. Someone born in 2014
  // is 12 in the year of NOW, one year too young for a heart rate.
  it.each([
    [{ role: 'finisher' as const }, 1996, 'zone2', true],
    [{}, 1996, 'easy', true],
    [{ intensity: 'intervals' as const }, 2014, 'intervals', false],
    [{}, undefined, 'easy', false],
  ])('says how hard %j is for somebody born in %s', (fields, birthYear, kind, hasHeartRate) => {
    const target = cardioEffortTarget(
      block(fields),
      { experience: 'advanced', ...(birthYear && { birthYear }) },
      NOW,
    );
    expect([target.kind, target.heartRate !== null]).toEqual([kind, hasHeartRate]);
  });
});

describe('the progress of a week', () => {
  // Sessions are typed as never so that the partial ones below, cast to never, can be passed
  // without building them in full.
  const progress = (events: SetEvent[], now = NOW, sessions: never[] = []) =>
    weeklyHealthProgress({ profile, events, sessions, now });
  // The time doubles as the session id, so sets at different times fall into different sessions
  // unless a case names one.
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
    // In Cairo this is 01:00 on Monday, 9 March. It must count for the new week and under the
    // local date, though its UTC date is still Sunday.
    const late = set('2026-03-08T23:00:00.000Z');
    expect(progress([late], '2026-03-09T12:00:00.000Z').strength.done).toBe(1);
    expect(progress([late], '2026-03-09T12:00:00.000Z').days).toMatchObject({ '2026-03-09': { lift: true } });
  });

  it('counts mobility from ten minutes on, or in a session that is for it', () => {
    const stretch = (seconds: number) =>
      set('2026-03-07T10:00:00.000Z', {
        exerciseId: 'doorway_chest_stretch',
        kind: 'skill',
        durationSeconds: seconds,
        reps: null,
      });
    // 600 seconds are exactly ten minutes and count; 540 are nine and don't.
    expect([progress([stretch(600)]).mobility.done, progress([stretch(540)]).mobility.done]).toEqual([1, 0]);
    // The id equals the time of the set, which is how the nine minutes are tied to a session meant
    // for stretching and count after all.
    const session = { id: '2026-03-07T10:00:00.000Z', plan: { focus: 'stretch', blocks: [] } } as never;
    expect(progress([stretch(540)], NOW, [session]).mobility.done).toBe(1);
  });

  it('counts interval rounds with their rests and the easy start', () => {
    const sessionId = 'intervals';
    // The minute is a single digit in the time, so it has to stay between 0 and 9.
    const round = (minute: number) =>
      set(`2026-03-07T10:0${minute}:00.000Z`, {
        exerciseId: 'rowing_cardio',
        kind: 'cardio',
        sessionId,
        durationSeconds: 60,
        reps: null,
      });
    const blocks = [
      block({
        exerciseId: 'rowing_cardio',
        restSeconds: 90,
        intensity: 'intervals',
        reasons: [{ code: 'INTERVALS_START_EASY', args: { minutes: 3 } }],
      }),
    ];
    const session = { id: sessionId, plan: { focus: 'cardio', blocks } } as never;
    // Two rounds of 60 seconds, two rests of 90 and the three easy minutes that the block names
    // make 480 seconds, or 8 minutes. Just 2 of them were logged as work.
    expect(progress([round(1), round(4)], NOW, [session]).cardioMinutes.done).toBe((120 + 180 + 180) / 60);
  });

  it('aims at the days that the user has chosen', () => {
    const target = (scheduledWeekdays: number[]) =>
      weeklyHealthProgress({
        profile: { ...profile, daysPerWeek: 3, scheduledWeekdays },
        events: [],
        sessions: [],
        now: NOW,
      }).strength.target;
    // Without chosen weekdays the target is the 3 days of the profile; four chosen weekdays
    // outweigh that number.
    expect([target([]), target([0, 1, 2, 3])]).toEqual([3, 4]);
  });
});

describe('the nudge of a day', () => {
  const today = '2026-03-08';
  const lifted = { [today]: { lift: true, cardio: false, mobility: false } };
  // The changes replace whole fields, so a case that passes progress must give all of its parts,
  // not only the days.
  const ask = (changes: Partial<Parameters<typeof pickDailyNudge>[0]>) =>
    pickDailyNudge({
      mix: { nudges: true },
      active: false,
      history: [],
      today,
      todayKind: 'rest',
      progress: { days: {}, cardioMinutes: { done: 0, target: 150 }, mobility: { done: 0, target: 1 } },
      ...changes,
    })?.kind;
  const progress = {
    days: lifted,
    cardioMinutes: { done: 0, target: 150 },
    mobility: { done: 0, target: 1 },
  };

  it('is a walk after lifting, or mobility on a free day', () => {
    // On a planned lifting day with nothing logged yet there is no walk to suggest, and the day
    // isn't free for mobility either.
    expect([ask({ progress }), ask({}), ask({ todayKind: 'lift' }), ask({ todayKind: 'care' })]).toEqual([
      'post_lift_walk',
      'rest_day_mobility',
      undefined,
      undefined,
    ]);
  });

  it('is the same all day, until it is answered', () => {
    const history = [{ day: today, kind: 'post_lift_walk' as const }];
    // In the second call the walk was shown but no longer fits, as no lifting is logged. Mobility
    // would fit, yet a day never switches to another offer.
    expect([ask({ progress, history }), ask({ history })]).toEqual(['post_lift_walk', undefined]);
    expect(
      ask({
        progress,
        history: [{ ...history[0], day: today, kind: 'post_lift_walk', outcome: 'accepted' }],
      }),
    ).toBeUndefined();
  });
});

describe('lifting and running together', () => {
  // Each day becomes its run and, where it has one, the order beside lifting; a day without a run
  // is an empty string.
  const week = (request: Partial<Parameters<typeof planHybridWeek>[0]>) =>
    planHybridWeek({
      liftDays: [0, 2, 4],
      runDays: 2,
      experience: 'advanced',
      now: NOW,
      focus: 'balanced',
      ...request,
    }).map(({ run, order }) => [run, order].filter(Boolean).join(' '));

  // The position in each list is the weekday, from Sunday. Six lifting days leave only Saturday
  // free, so the long run goes there and the two easy runs share days with lifting, before it.
  it.each<[object, string[]]>([
    [{}, ['', '', '', 'long', '', 'quality', '']],
    [{ experience: 'beginner' }, ['', '', '', '', '', 'easy', 'long']],
    [{ liftDays: [1, 4], runDays: 3 }, ['', '', '', 'long', '', 'easy', 'quality']],
    [
      { liftDays: [0, 1, 2, 3, 4, 5], runDays: 3, focus: 'run' },
      ['easy runFirst', 'easy runFirst', '', '', '', '', 'long'],
    ],
    [{ runDays: 0 }, ['', '', '', '', '', '', '']],
    [{ runDays: 1 }, ['', '', '', '', '', '', 'easy']],
  ])('with %j runs on %j', (request, runs) => {
    expect(week(request)).toEqual(runs);
  });

  it('places at most five runs', () => {
    expect(week({ runDays: 7 }).filter(Boolean)).toHaveLength(5);
  });

  // Counts back from NOW in whole days, so a run keeps its distance from the date of the request.
  const run = (daysAgo: number, minutes: number, changes: Partial<SetEvent> = {}) =>
    testSet({
      exerciseId: 'outdoor_run',
      userId: 'me',
      kind: 'cardio',
      occurredAtUtc: new Date(Date.parse(NOW) - daysAgo * 86_400_000).toISOString(),
      durationSeconds: minutes * 60,
      ...changes,
    });
  const volume = (events: SetEvent[], request: Partial<Parameters<typeof hybridRunVolume>[0]> = {}) =>
    hybridRunVolume({ events, userId: 'me', now: NOW, experience: 'intermediate', runDays: 3, ...request });
  // One run in each of the last three spans of seven days, growing from 80 to 100 minutes, with no
  // pain.
  const weeks = [run(1, 100), run(8, 90), run(15, 80)];

  // A steady 100 minutes grow by a tenth to 110. Pain in the latest run brings the week down to 80
  // and removes the quality run, while pain eight days ago leaves it at 110. After 250 minutes an
  // intermediate is held to 240, but an advanced runner gets the full tenth, 275. The parts need
  // not add up to the week: in the case with pain they come to 25 + 0 + 30.
  it.each<[string, SetEvent[], object, object]>([
    [
      'a beginner',
      [],
      { experience: 'beginner', runDays: 2 },
      { weeklyMinutes: 60, longRunMinutes: 20, qualityMinutes: 0, easyRunMinutes: 40 },
    ],
    [
      'a steady runner',
      weeks,
      {},
      { weeklyMinutes: 110, longRunMinutes: 35, qualityMinutes: 15, easyRunMinutes: 60 },
    ],
    [
      'a lighter week',
      weeks,
      { weeksIn: 3 },
      { weeklyMinutes: 90, longRunMinutes: 25, qualityMinutes: 15, easyRunMinutes: 50 },
    ],
    [
      'somebody with pain',
      [run(1, 100, { painReported: true }), ...weeks.slice(1)],
      {},
      { weeklyMinutes: 80, longRunMinutes: 25, qualityMinutes: 0, easyRunMinutes: 30 },
    ],
    [
      'somebody with pain last week',
      [weeks[0] as SetEvent, run(8, 90, { painReported: true })],
      {},
      { weeklyMinutes: 110 },
    ],
    ['a return after a weak week', [run(1, 60), run(8, 200)], {}, { weeklyMinutes: 175 }],
    ['much running', [run(1, 250)], {}, { weeklyMinutes: 240 }],
    ['much running of an expert', [run(1, 250)], { experience: 'advanced' }, { weeklyMinutes: 275 }],
  ])('gives %s the next week', (_case, events, request, expected) => {
    expect(volume(events, request)).toMatchObject(expected);
  });

  it('keeps what the user has chosen, as far as the preset allows', () => {
    const chosen = (scheduledWeekdays: number[], trainingMix?: object) =>
      hybridProfilePatch('hybrid_balanced', { scheduledWeekdays, ...(trainingMix && { trainingMix }) });
    // Five chosen days are more than the preset lifts on, so three remain; two are too few, and
    // the preset's own days take their place.
    expect(chosen([0, 1, 2, 3, 4]).scheduledWeekdays).toHaveLength(3);
    expect(chosen([1, 5]).scheduledWeekdays).toEqual([0, 2, 4]);
    // The chosen warm-up stays, but the single cardio day is raised to the two that the preset
    // needs.
    expect(chosen([], { warmupMinutes: 9, cardioDaysPerWeek: 1 }).trainingMix).toMatchObject({
      warmupMinutes: 9,
      cardioDaysPerWeek: 2,
    });
  });
});
