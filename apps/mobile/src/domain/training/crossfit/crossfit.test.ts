/*
 * Covers CrossFit from the settings to the result: reading typed times, the phases of the clock,
 * changes to the profile, the choice of the workout that counts now, and the saving and wording of
 * scores. Nearly all of it is tested as plain functions that take the time as an argument, so one
 * fixed `NOW` makes the outcomes repeatable. Small builders fill in a whole workout, plan or
 * session, and each case names only the fields that matter to it.
 */
import type { TrainingProfile, WodScore } from '@velmo/contracts';
import type { Wod, WorkoutSession } from '@velmo/training-engine';
import { describe, expect, it, test } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { testBlock, testPlan } from '../../workout/sample-workout.testing';
import { crossfitKitCoverage } from './crossfit-kit';
import { currentWod } from './current-wod';
import {
  crossfitModePatch,
  NEXT_WOD_MS,
  setCrossfitDays,
  setCrossfitToday,
  toggleCrossfitSkill,
  withCrossfitSettings,
} from './settings-changes';
import { wodClockLength, wodClockPhase, wodTime } from './wod-clock';
import { formOfScore, parseWodTime, saveWodScore, scoreFromForm, scoreText } from './wod-results';

const NOW = '2026-03-02T17:00:00.000Z';
const hoursBefore = (hours: number) => new Date(Date.parse(NOW) - hours * 3_600_000).toISOString();
const { profile, equipment } = initialState();

/**
 * An AMRAP without a length, cap or benchmark unless a case gives one.
 */
const wod = (fields: Partial<Wod>): Wod => ({
  format: 'amrap',
  tier: 'scaled',
  templateId: 'a',
  scoring: 'rounds_reps',
  timeDomain: 'medium',
  modality: 'mixed',
  movements: [],
  estimatedSeconds: 720,
  ...fields,
});

// With a separator the parts are minutes and seconds, so 7.5 is 7 × 60 + 5 = 425 and not seven and
// a half minutes. A bare number can be either: 8 is read as minutes, 95 and 420 as seconds. Arabic
// digits and their decimal sign are read too, Persian digits are not. Zero, seconds above 59 and
// anything longer than 240 minutes give null.
test.each<[string, number | null]>([
  ['7:20', 440],
  ['٧٫٢٠', 440],
  ['7,20', 440],
  ['7.5', 425],
  ['420', 420],
  ['95', 95],
  ['8', 480],
  ['7:2', 422],
  ['240:00', 14_400],
  ['240:01', null],
  ...['0', '0:00', '7:60', '7:', '1:2:3', '-5', '1000', '', '۷:۲۰'].map((typed): [string, null] => [
    typed,
    null,
  ]),
])('reads the time "%s"', (typed, seconds) => {
  expect(parseWodTime(typed)).toBe(seconds);
});

describe('the clock', () => {
  // A round lasts 20 + 10 = 30 seconds, and eight of them fill a station in 240. With the 60
  // seconds of rest that follow, the second station begins at 300.
  const tabata = wod({ format: 'tabata', workSeconds: 20, restSeconds: 10 });
  const intervals = wod({ format: 'interval', workSeconds: 40, restSeconds: 20 });
  // The cases sit on both sides of each change. A phase ends just before its last second is full:
  // at 40 seconds the rest has begun with all of its 20 left. An EMOM without `everySeconds` takes
  // a minute for each round.
  test.each([
    [wod({ format: 'emom', everySeconds: 60 }), 59, { round: 1, phase: 'minute', secondsLeft: 1 }],
    [wod({ format: 'emom' }), 60, { round: 2, phase: 'minute', secondsLeft: 60 }],
    [intervals, 39, { round: 1, phase: 'work', secondsLeft: 1 }],
    [intervals, 40, { round: 1, phase: 'rest', secondsLeft: 20 }],
    [intervals, 60, { round: 2, phase: 'work', secondsLeft: 40 }],
    [tabata, 239, { station: 1, round: 8, phase: 'rest', secondsLeft: 1 }],
    [tabata, 240, { station: 1, round: 8, phase: 'station_rest', secondsLeft: 60 }],
    [tabata, 300, { station: 2, round: 1, phase: 'work', secondsLeft: 20 }],
  ])('knows the phase of %o after %i s', (given, seconds, phase) => {
    expect(wodClockPhase(given, seconds)).toMatchObject(phase);
  });

  it('has no phases where only the time counts', () => {
    expect(wodClockPhase(wod({}), 30)).toBeNull();
  });

  it('counts down from the length, or up to the cap', () => {
    expect(wodClockLength(wod({ minutes: 10 }))).toEqual({ countsDown: true, totalSeconds: 600 });
    expect(wodClockLength(wod({ format: 'for_time', timeCapSeconds: 900 }))).toEqual({
      countsDown: false,
      totalSeconds: 900,
    });
    // Without a cap there is no length to show; the estimate of 720 seconds isn't used in its
    // place.
    expect(wodClockLength(wod({ format: 'chipper' })).totalSeconds).toBe(0);
    // Minutes aren't turned into hours, so an hour reads 60:00.
    expect([0, 65, 3600].map(wodTime)).toEqual(['0:00', '1:05', '60:00']);
  });
});

describe('changes of the settings', () => {
  it('make CrossFit the program without touching the rest', () => {
    // Calisthenics is a goal that gives way to the general one, while strength below stays and so
    // isn't in the patch. A start that is already stored is kept, so choosing CrossFit again
    // doesn't begin it anew.
    const patch = crossfitModePatch(
      { goal: 'calisthenics', crossfit: { startedAtUtc: hoursBefore(90) } },
      NOW,
      'female',
    );
    expect(patch).toEqual({
      style: 'crossfit',
      goal: 'general',
      crossfit: { startedAtUtc: hoursBefore(90), division: 'women' },
    });
    expect(crossfitModePatch({ goal: 'strength' }, NOW)).toEqual({
      style: 'crossfit',
      crossfit: { startedAtUtc: NOW },
    });
  });

  it('store a default list of skills once one of it changes', () => {
    // The profile has no list of its own yet, so the third argument says which skills count.
    // Taking one away has to store the rest, or the defaults would bring it back.
    const changed = toggleCrossfitSkill(profile, 'kipping', new Set(['pull_up', 'kipping']));
    expect(changed.crossfit?.skills).toEqual(['pull_up']);
    expect(toggleCrossfitSkill(changed, 'hspu', new Set(['pull_up'])).crossfit?.skills).toEqual([
      'pull_up',
      'hspu',
    ]);
  });

  it('keep the days within what CrossFit plans', () => {
    // Seven days are cut to five, and the weekdays are chosen anew to match the number.
    expect(setCrossfitDays(profile, 7)).toMatchObject({
      daysPerWeek: 5,
      scheduledWeekdays: [0, 1, 2, 4, 5],
    });
    // `toBe` asks for the very same object: a choice that changes nothing must not look like a
    // change.
    expect(setCrossfitDays(profile, profile.daysPerWeek)).toBe(profile);
  });

  it('choose a benchmark for some hours, and take the choice back', () => {
    const chosen = setCrossfitToday(profile, { benchmarkId: 'fran' }, NOW);
    expect(chosen.crossfit?.today).toEqual({
      benchmarkId: 'fran',
      untilUtc: new Date(Date.parse(NOW) + NEXT_WOD_MS).toISOString(),
    });
    // Taking the choice back leaves no old end time behind.
    expect(setCrossfitToday(chosen, null, NOW).crossfit).toEqual({});
  });

  it('remove a field that is given without a value', () => {
    const women = withCrossfitSettings(profile, { division: 'women', level: 'rx' });
    // An undefined value means removal here, and the level that isn't named stays.
    expect(withCrossfitSettings(women, { division: undefined }).crossfit).toEqual({ level: 'rx' });
  });
});

describe('the workout of the day that counts now', () => {
  // What makes a plan one with a workout of the day is the `CROSSFIT_WOD` reason on its block;
  // without it, `currentWod` passes the session over.
  const planOf = (id: string, hasWod = true) => ({
    ...testPlan([
      testBlock('burpee', {
        reasons: hasWod ? [{ code: 'CROSSFIT_WOD', args: { format: 'amrap', minutes: 12 } }] : [],
      }),
    ]),
    id,
  });
  const session = (id: string, fields: Partial<WorkoutSession>, hasWod = true) =>
    ({ id, plan: planOf(id, hasWod), status: 'completed', ...fields }) as WorkoutSession;
  const next = { key: '', plan: planOf('next'), earlierPlans: [], generation: 0 };

  // A running workout of the day counts first, then the one finished last, then the preview. In
  // the second case the lifting session runs but has none, so the one finished 3 hours ago wins
  // over that of 9 hours ago. After 18 hours a finished one has had its time.
  test.each<[string, readonly WorkoutSession[], string | undefined, string | undefined]>([
    ['running', [session('a', { status: 'active', finishedAt: null })], 'a', 'active'],
    [
      'done, behind a running workout without one',
      [
        session('old', { finishedAt: hoursBefore(9) }),
        session('late', { finishedAt: hoursBefore(3) }),
        session('lifting', { status: 'active', finishedAt: null }, false),
      ],
      'late',
      'done',
    ],
    ['done too long ago', [session('a', { finishedAt: hoursBefore(18) })], 'next', 'preview'],
  ])('is the one %s', (_, sessions, planId, source) => {
    expect(currentWod({ sessions, nextWorkoutPreview: next }, NOW)).toMatchObject({ planId, source });
  });

  it('may be none', () => {
    expect(currentWod({ sessions: [] }, NOW)).toBeNull();
  });
});

describe('a result', () => {
  const fran = wod({ format: 'rep_scheme', scoring: 'time', benchmarkId: 'fran', timeCapSeconds: 600 });
  // A form that can't be read throws here, so a broken case fails with its reason instead of a
  // puzzling comparison later.
  const saved = (before: TrainingProfile, planId: string, time: string, tier: WodScore['tier'] = 'rx') => {
    const read = scoreFromForm(fran, planId, { tier, time }, NOW);
    if ('error' in read) throw new Error(read.error);
    return saveWodScore(before, read.score);
  };

  it('is a record only when it beats another of its benchmark and level', () => {
    const first = saved(profile, 'a', '7:25');
    expect(first.pr).toBe(false);
    // The same plan again is a correction of its result, not a second try, so even a faster time
    // is no record.
    expect(saved(first.profile, 'a', '6:00').pr).toBe(false);
    // An equal time doesn't beat the old one, and on the next line a faster one at another level
    // has nothing to be compared with.
    expect(saved(first.profile, 'b', '7:25').pr).toBe(false);
    expect(saved(first.profile, 'b', '5:00', 'scaled').pr).toBe(false);
    // 7:24 is 444 seconds against 445: one second is enough.
    const second = saved(first.profile, 'b', '7:24');
    expect(second.pr).toBe(true);
    expect(second.profile.crossfit?.scores).toHaveLength(2);
  });

  // A missing time or number of reps is an error, but rounds left empty count as zero. Whoever
  // hits the cap types no time: the score takes the cap's 600 seconds and keeps the reps. The
  // error for a distance is called `reps`, because that is the field it is typed into.
  test.each<[string, Partial<Wod>, Parameters<typeof scoreFromForm>[2], object]>([
    ['a missing time', { scoring: 'time' }, { tier: 'rx' }, { error: 'time' }],
    ['missing reps', { scoring: 'reps' }, { tier: 'rx' }, { error: 'reps' }],
    [
      'a distance that no record holds',
      { scoring: 'meters' },
      { tier: 'rx', reps: 100_001 },
      { error: 'reps' },
    ],
    [
      'nothing entered of rounds',
      { scoring: 'rounds_reps' },
      { tier: 'rx' },
      { score: { rounds: 0, reps: 0 } },
    ],
    [
      'the cap',
      { scoring: 'time', timeCapSeconds: 600 },
      { tier: 'rx', capped: true, reps: 134 },
      { score: { capped: true, reps: 134, timeSeconds: 600 } },
    ],
    [
      'calories',
      { scoring: 'calories' },
      { tier: 'rx', reps: 80 },
      { score: { reps: 80, scoreUnit: 'calories' } },
    ],
  ])('tells of %s', (_, fields, form, read) => {
    expect(scoreFromForm(wod(fields), 'plan', form, NOW)).toMatchObject(read);
  });

  it('comes back whole to be corrected', () => {
    const form = { tier: 'scaled', effort: 'right', rounds: 12, reps: 5 } as const;
    // The plan's id is longer than a score's id may be, so it is cut to 80 characters.
    const read = scoreFromForm(wod({}), 'x'.repeat(120), form, NOW);
    if ('error' in read) throw new Error(read.error);
    expect(read.score.id).toHaveLength(80);
    // The form must survive the way into a score and back, or correcting one field would lose
    // another.
    expect(formOfScore(read.score)).toEqual(form);
  });

  it('is written in the digits of its language', () => {
    const score = { id: 'a', atUtc: NOW, format: 'amrap', tier: 'rx' } as const;
    // `scoreText` is handed both the digits and the choice of language, so it needs no settings of
    // the app. Here `String` leaves the digits as they are.
    const english = (fields: Partial<WodScore>) => scoreText({ ...score, ...fields }, String, (_, en) => en);
    expect(
      scoreText(
        { ...score, timeSeconds: 445 },
        (digit) => '٠١٢٣٤٥٦٧٨٩'[digit] ?? '',
        (ar) => ar,
      ),
    ).toBe('٧:٢٥');
    // The 600 seconds are stored with a capped score but not written, as they are the cap and not
    // a time that was reached.
    expect(english({ capped: true, reps: 12, timeSeconds: 600 })).toBe('Time cap + 12 reps');
    expect(english({ rounds: 7, reps: 12 })).toBe('7 rounds + 12');
  });
});

it('counts only kit that is surely there', () => {
  const bare = crossfitKitCoverage({ availability: {} });
  // Kit that is listed as unknown must add nothing, so the share equals that of an empty list.
  const unknown = crossfitKitCoverage({ availability: { barbell: 'unknown', plates: 'unknown' } });
  const box = crossfitKitCoverage({
    availability: { ...equipment.availability, barbell: 'present', plates: 'present' },
  });
  expect(unknown).toBe(bare);
  expect(box).toBeGreaterThan(bare);
  // The usual kit with a barbell and plates still leaves some movements out, which shows that the
  // share isn't simply full once anything is there.
  expect(box).toBeLessThan(1);
});
