/*
 * Checks how logged cardio sets become outings, how the next dose follows from them, and what they
 * leave in the legs. The helpers build the bouts of a session counted back from a fixed `NOW`, so
 * no result depends on the clock. The tests go from merging and filtering sets, through the choice
 * of minutes, run-walk stage, intervals and machine setting, to the strain and the soreness it
 * adds.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { testSet } from '../testing/sample-sets.testing';
import { cardioOutings } from './cardio-outings';
import { progressCardio } from './cardio-progress';
import { recentCardioStrain, withCardioStrain } from './cardio-strain';

const NOW = '2026-03-08T12:00:00.000Z';
const HOUR_MS = 3_600_000;
/**
 * Takes fractions as well: bouts of an outing lie a tenth of an hour apart, so the second comes
 * six minutes after the first.
 */
const hoursAgo = (hours: number) => new Date(Date.parse(NOW) - hours * HOUR_MS).toISOString();
const profile = createDefaultProfile('me');

/** An outing of bouts of so many seconds each. */
const outing = (
  exerciseId: string,
  seconds: readonly number[],
  daysAgo: number,
  changes: Partial<SetEvent> = {},
): SetEvent[] =>
  seconds.map((durationSeconds, index) =>
    testSet({
      exerciseId,
      userId: 'me',
      sessionId: `${exerciseId} ${daysAgo}`,
      kind: 'cardio',
      occurredAtUtc: hoursAgo(daysAgo * 24 - index / 10),
      durationSeconds,
      ...changes,
    }),
  );
/**
 * `rounds(5, 60)` stands for five bouts of a minute, which `outing` turns into five sets of one
 * session.
 */
const rounds = (count: number, seconds: number) => Array<number>(count).fill(seconds);
const outings = (...events: SetEvent[][]) => cardioOutings({ events: events.flat(), userId: 'me', now: NOW });

describe('an outing', () => {
  it('is all that was done of an exercise in a session', () => {
    // Both calls get the session id `rowing_cardio 1`, which is why their sets belong to one
    // outing.
    const [first = [], second = []] = [
      outing('rowing_cardio', [600], 1, { level: 6 }),
      outing('rowing_cardio', [300], 1),
    ];
    // 600 and 300 seconds make 900. Of two bouts the median is the longer one, not the mean of
    // 450, and the level comes from the one bout that has it.
    expect(outings(second, first)).toMatchObject([
      { rounds: 2, totalSeconds: 900, medianSeconds: 600, longestSeconds: 600, level: 6 },
    ]);
  });

  it('leaves out what has no time, was only planned, is too long ago or another’s', () => {
    // Each row has its own reason to be left out, so a filter that stops working shows up as an
    // extra outing. A set done in part is dropped like a planned one.
    expect(
      outings(
        outing('outdoor_run', [0], 1),
        outing('outdoor_run', [600], 2, { completion: 'planned' }),
        outing('outdoor_run', [600], 3, { completion: 'partial' }),
        outing('outdoor_run', [600], 43),
        outing('outdoor_run', [600], 4, { userId: 'another' }),
        outing('barbell_bench', [600], 1, { kind: 'working' }),
      ),
    ).toEqual([]);
  });

  it('is none any more when the user corrected it to lifting', () => {
    const [run] = outing('outdoor_run', [600], 1);
    // The copy keeps the other fields of the run, so the higher revision replaces it instead of
    // standing beside it.
    const corrected = run && { ...run, revision: 2, exerciseId: 'barbell_bench', kind: 'working' as const };
    expect(outings(run && corrected ? [run, corrected] : [])).toEqual([]);
  });

  it('comes in order of time, in whatever zone it was written', () => {
    // 20:30 at +02:00 is 18:30 UTC, before the 19:00 of the other run. Comparing the two texts
    // would give the wrong order.
    const evening = outing('outdoor_run', [600], 1, { occurredAtUtc: '2026-03-07T20:30:00+02:00' });
    const later = outing('treadmill_run', [600], 1, { occurredAtUtc: '2026-03-07T19:00:00.000Z' });
    expect(outings(later, evening).map(({ exerciseId }) => exerciseId)).toEqual([
      'outdoor_run',
      'treadmill_run',
    ]);
  });

  it('is as hard as the user rated it, whatever they called it', () => {
    // RPE 5 wins over the label `hard`.
    expect(outings(outing('outdoor_run', [600], 1, { rpe: 5, effortLabel: 'hard' }))[0]?.effort).toBe(
      'moderate',
    );
  });
});

describe('the next dose', () => {
  // Asks for the next dose with defaults of 30 minutes, `zone2` and an intermediate user. Whatever
  // else the options hold goes into the profile after the default experience, so a test can
  // override it.
  const dose = (
    exerciseId: string,
    events: SetEvent[][],
    {
      minutes = 30,
      style = 'zone2',
      ...person
    }: {
      minutes?: number;
      style?: string;
      birthYear?: number;
      experience?: 'beginner' | 'intermediate' | 'advanced';
    } = {},
  ) => {
    const result = progressCardio({
      exercise: { id: exerciseId },
      profile: { ...profile, experience: 'intermediate', ...person },
      events: events.flat(),
      now: NOW,
      minutes,
      style,
    });
    // The bare codes let a test compare reasons without their arguments.
    return { ...result, codes: result.reasons.map(({ code }) => code) };
  };

  // Rounds of 60 seconds belong to stage 1 here and rounds of 90 to stage 2. Six rounds of 90 a
  // week ago and again since lead to stage 3, but when those of a week ago were of 60, stage 2 has
  // only begun and stays. Pain at stage 2 leads back to stage 1.
  it.each<[string, SetEvent[][], object]>([
    ['starts a runner in the middle', [], { runWalk: { stage: 3, of: 7 } }],
    [
      'goes on a stage after a week',
      [outing('outdoor_run', rounds(6, 90), 7), outing('outdoor_run', rounds(6, 90), 2, { rpe: 6 })],
      { runWalk: { stage: 3, of: 7 } },
    ],
    [
      'stays on a stage for its week',
      [outing('outdoor_run', rounds(6, 60), 7), outing('outdoor_run', rounds(6, 90), 2, { rpe: 6 })],
      { runWalk: { stage: 2, of: 7 } },
    ],
    ['stays after few rounds', [outing('outdoor_run', rounds(3, 90), 7)], { runWalk: { stage: 2, of: 7 } }],
    [
      'goes back after pain',
      [outing('outdoor_run', rounds(6, 90), 2, { painReported: true })],
      { runWalk: { stage: 1, of: 7 } },
    ],
    [
      'walks again after a full run that hurt',
      [outing('outdoor_run', [1300], 2, { painReported: true })],
      { runWalk: { stage: 3, of: 7 } },
    ],
  ])('%s', (_case, events, target) => {
    expect(dose('outdoor_run', events).target).toMatchObject(target);
  });

  it('ends the walking breaks with the last stage, or a full run', () => {
    const withBreaks = outing('outdoor_run', rounds(4, 600), 15);
    expect(dose('outdoor_run', [withBreaks])).toMatchObject({ minutes: 20, codes: ['RUN_WALK_DONE'] });
    const first = outing('outdoor_run', [1200], 7);
    // The full run of 1200 seconds was 20 minutes, so the next has 25, although 45 were asked for.
    expect(dose('outdoor_run', [withBreaks, first], { minutes: 45 }).minutes).toBe(25);
    // A run on the treadmill counts for running outdoors too.
    expect(dose('outdoor_run', [outing('treadmill_run', [1300], 2)]).intervals).toBeUndefined();
  });

  it('makes intervals longer after two that went well, and shorter after one that didn’t', () => {
    const row = (daysAgo: number, changes = {}) =>
      outing('rowing_cardio', rounds(5, 60), daysAgo, { rpe: 7, ...changes });
    const intervals = (...events: SetEvent[][]) =>
      dose('rowing_cardio', events, { style: 'intervals', experience: 'beginner' });
    // Two outings of 60-second rounds at RPE 7 add 15 seconds to the work. A single one, as
    // checked below, leaves it at 60.
    expect(intervals(row(5), row(2))).toMatchObject({
      intervals: { workSeconds: 75, easySeconds: 120 },
      codes: ['INTERVALS_LONGER'],
    });
    expect(intervals(row(2)).intervals?.workSeconds).toBe(60);
    // RPE 10 takes the same 15 seconds off again, from 75 to 60.
    const hard = outing('rowing_cardio', rounds(5, 75), 2, { rpe: 10 });
    expect(intervals(hard)).toMatchObject({ intervals: { workSeconds: 60 }, codes: ['INTERVALS_SHORTER'] });
    // Rounds of 120 seconds on the treadmill don't carry over to rowing, which starts from its own
    // 60.
    expect(intervals(outing('treadmill_run', rounds(5, 120), 2)).intervals?.workSeconds).toBe(60);
  });

  it('gives rounds of hard running to who can run without a break, and lets them grow', () => {
    const hills = (daysAgo: number) => outing('outdoor_run', rounds(5, 60), daysAgo, { rpe: 7 });
    const running = (...events: SetEvent[][]) => dose('outdoor_run', events, { style: 'intervals' });
    // Without an unbroken run in the log, even a wish for intervals gets walking breaks. The 1300
    // seconds in the next case lift that, and the two hill outings then count towards longer
    // rounds.
    expect(running(hills(5), hills(2)).target?.runWalk).toBeDefined();
    const grown = running(outing('outdoor_run', [1300], 8), hills(5), hills(2));
    expect([grown.intervals?.workSeconds, grown.codes]).toEqual([75, ['INTERVALS_LONGER']]);
  });

  it('sends nobody back to walking breaks who runs for a quarter of an hour', () => {
    // 1080 seconds are 18 minutes without a break.
    expect(dose('outdoor_run', [outing('outdoor_run', [1080], 2)]).intervals).toBeUndefined();
  });

  // The columns are the history, the minutes asked for, the minutes given and the first reason. A
  // ride of 40 minutes a week ago allows 50 of the 60 asked for, and having done those 50 two days
  // ago doesn't yet allow more. A beginner without history gets 20 of 30, 15 when asking for 15,
  // and 5 when asking for 3.
  it.each([
    [[outing('stationary_bike', [720], 2)], 30, 20, 'CARDIO_BUILD_UP'],
    [[outing('stationary_bike', [2400], 7)], 60, 50, 'CARDIO_BUILD_UP'],
    [[outing('stationary_bike', [2400], 7), outing('stationary_bike', [3000], 2)], 60, 50, 'CARDIO_BUILD_UP'],
    [
      [outing('stationary_bike', [1380], 9), outing('stationary_bike', [600], 2, { rpe: 9 })],
      30,
      20,
      'CARDIO_BUILD_UP_HOLD',
    ],
    [[], 30, 20, 'CARDIO_NEW_BUILD_UP'],
    [[], 15, 15, undefined],
    [[], 3, 5, undefined],
  ])('of %#: builds up slowly', (events, asked, minutes, code) => {
    const next = dose('stationary_bike', events, { minutes: asked, experience: 'beginner' });
    expect([next.minutes, next.codes[0]]).toEqual([minutes, code]);
  });

  // The columns are the last walk, changes to the person, the target and the reason. An easy walk
  // steps up unless a limit holds it: incline 8 for the user born in 1950, 14 for the default one.
  // At the lower end the change is still `down`, but the setting stays at -3 or at level 1. 5000
  // metres in 1800 seconds are 360 seconds per kilometre, and the step up asks for 349.
  it.each([
    [{ incline: 6, rpe: 3 }, {}, { change: 'up', incline: 7 }, 'CARDIO_STEP_UP'],
    [{ incline: 8, rpe: 3 }, { birthYear: 1950 }, { change: 'hold', incline: 8 }, 'CARDIO_HOLD'],
    [{ incline: 14, rpe: 3 }, {}, { change: 'hold', incline: 14 }, 'CARDIO_HOLD'],
    [{ incline: 14, rpe: 5 }, {}, { change: 'hold', incline: 14 }, 'CARDIO_HOLD'],
    [{ incline: 6, rpe: 9 }, {}, { change: 'down', incline: 5 }, 'CARDIO_EASE_OFF'],
    [{ incline: 6, rpe: 3, painReported: true }, {}, { change: 'down', incline: 5 }, 'CARDIO_PAIN_EASE_OFF'],
    [{ incline: -3, rpe: 9 }, {}, { change: 'down', incline: -3 }, 'CARDIO_EASE_OFF'],
    [{ level: 1, rpe: 9 }, {}, { change: 'down', level: 1 }, 'CARDIO_EASE_OFF'],
    [{ distanceMeters: 5000, rpe: 3 }, {}, { change: 'up', paceSecondsPerKm: 349 }, 'CARDIO_STEP_UP'],
  ])('sets the machine after %j of %j to %j', (last, person, target, code) => {
    const next = dose('treadmill_walk', [outing('treadmill_walk', [1800], 2, last)], person);
    // `toEqual` also fails on a setting that the last walk didn't have.
    expect(next.target).toEqual(target);
    expect([next.minutes, next.codes]).toEqual([30, [code]]);
  });

  it('goes a step up after two moderate times with the same setting', () => {
    const walk = (daysAgo: number, incline: number) =>
      outing('treadmill_walk', [1800], daysAgo, { incline, rpe: 6 });
    expect(dose('treadmill_walk', [walk(4, 5), walk(2, 5)]).target).toEqual({ change: 'up', incline: 6 });
    // At different inclines the two walks don't add up, and the later one's 5 is kept.
    expect(dose('treadmill_walk', [walk(4, 4), walk(2, 5)]).target).toEqual({ change: 'hold', incline: 5 });
  });
});

describe('what cardio leaves in the legs', () => {
  const strain = (...events: SetEvent[][]) =>
    recentCardioStrain({ events: events.flat(), userId: 'me', now: NOW });

  // The walk is long and rated 9, yet it isn't among the straining exercises. The last run is 37
  // hours old, one more than the window allows, and would be high otherwise.
  it.each([
    ['a long easy run', outing('outdoor_run', [3000], 1, { rpe: 5 }), 'moderate'],
    ['hard intervals', outing('rowing_cardio', rounds(6, 60), 1, { rpe: 9 }), 'high'],
    ['a long hard run', outing('outdoor_run', [3000], 1, { rpe: 8 }), 'high'],
    ['a walk', outing('treadmill_walk', [6000], 1, { rpe: 9 }), 'none'],
    ['a run of two days ago', outing('outdoor_run', [3000], 37 / 24, { rpe: 9 }), 'none'],
  ])('after %s', (_case, events, level) => {
    expect(strain(events).level).toBe(level);
  });

  it('counts as soreness, but never for less than the user told', () => {
    // High strain asks for at least 2: calves keep their 3, the other leg muscles are added, and
    // the chest is left alone.
    const high = strain(outing('outdoor_run', [3000], 1, { rpe: 9 }));
    const { soreness } = withCardioStrain({ soreness: { calves: 3, chest: 1 } }, high);
    expect(soreness).toEqual({ chest: 1, calves: 3, quadriceps: 2, hamstrings: 2, glutes: 2 });
    const feedback = {};
    // `toBe` asks for the very same object, so no strain means no copy.
    expect(withCardioStrain(feedback, strain())).toBe(feedback);
  });
});
