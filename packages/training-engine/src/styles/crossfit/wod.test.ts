/*
 * Follows a workout of the day from the reason tokens on a plan's blocks to the parsed Wod, its
 * headline, the value of its result and the stored scores. The settings' defaults and the lines
 * about a coach's change are checked as well. The helpers `block`, `move` and `wodOf` build small
 * plans, so the parsing tests and the headlines go through wodOfPlan instead of a Wod written by
 * hand.
 */
import type { WodScore } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import { type ReasonToken, token } from '../../basics/reason-token';
import type { PlanBlock } from '../../basics/session';
import { crossfitSettings } from './settings';
import { type Wod, wodDirectMuscles, wodExerciseIds, wodOfPlan } from './wod';
import { timeDomainOf, wodScoring } from './wod-formats';
import { withScoresOf, withWodScore, wodScoreValue } from './wod-score';
import { describeCrossfitCoachChange, wodHeadline } from './wod-texts';

/**
 * The workout code reads only the exercise, the reasons and the suggested load; the other fields
 * are there to satisfy PlanBlock.
 */
const block = (
  exerciseId: string,
  reasons: ReasonToken[],
  suggestedLoadKg: number | null = null,
): PlanBlock => ({
  exerciseId,
  sets: 1,
  repRange: [1, 1],
  restSeconds: 0,
  targetRir: 2,
  suggestedLoadKg,
  durationSeconds: null,
  estimatedSeconds: 60,
  sidePolicy: 'bilateral',
  reasons,
});
const move = (args?: ReasonToken['args']) => token('CROSSFIT_MOVE', args);
/**
 * The marker sits on the last block and the first block has no reasons, so wodOfPlan has to search
 * all blocks and skip those without a move. Each move suggests 20 kg, the load that comes back
 * when its token gives none.
 */
const wodOf = (args: ReasonToken['args'], ...moves: NonNullable<ReasonToken['args']>[]) =>
  wodOfPlan({
    blocks: [
      block('barbell_squat', []),
      ...moves.map((moveArgs) => block('pullup', [move(moveArgs)], 20)),
      block('burpee', [token('CROSSFIT_WOD', args)]),
    ],
  });

describe('wodOfPlan', () => {
  it('fills what the plan leaves out', () => {
    // 'elite' is no known tier and becomes scaled, an `every` of 0 is left out, and 'x' parses to
    // NaN, which leaves an empty scheme that is left out too. Without `est` the usual 600 s apply,
    // which count as short.
    expect(wodOf({ format: 'amrap', minutes: 12, tier: 'elite', every: 0, scheme: 'x' })).toEqual({
      format: 'amrap',
      tier: 'scaled',
      templateId: 'unknown',
      minutes: 12,
      scoring: 'rounds_reps',
      timeDomain: 'short',
      modality: 'mixed',
      movements: [],
      estimatedSeconds: 600,
    });
  });

  it('reads every argument', () => {
    // `rounds: 0` survives because shapeOf compares it with undefined, while a 0 for `every`,
    // `work` or `cap` would be dropped. The scheme loses 'x' as NaN and 0 as not positive, leaving
    // 21 and 9. `work` without `rest` gives a rest of 0, and 601 s is one second past short.
    const args = {
      format: 'rep_scheme',
      tier: 'rx',
      template: 'short_21_15_9',
      benchmark: 'fran',
      rounds: 0,
      scheme: '21-x-0-9',
      every: 60,
      work: 40,
      cap: 720,
      est: 601,
      modality: 'couplet',
    };
    expect(wodOf(args)).toMatchObject({
      tier: 'rx',
      templateId: 'short_21_15_9',
      benchmarkId: 'fran',
      rounds: 0,
      scheme: [21, 9],
      everySeconds: 60,
      workSeconds: 40,
      restSeconds: 0,
      timeCapSeconds: 720,
      timeDomain: 'medium',
      modality: 'couplet',
    });
  });

  // A told load of 0 stays 0, since only a missing one falls back to the block's 20 kg. A standard
  // needs both numbers and a unit of kg or cm; otherwise `rx` is left out whole. Values of the
  // wrong kind count as not told: '5' is text, 3 is a number, and an empty `from` names nothing.
  it.each<[string, NonNullable<ReasonToken['args']>, object]>([
    ['nothing told', {}, { amount: 1, unit: 'reps', loadKg: 20 }],
    ['a load of its own', { amount: 5, load: 0 }, { amount: 5, unit: 'reps', loadKg: 0 }],
    [
      'a written standard',
      { rxM: 43, rxF: 29, rxUnit: 'kg', from: 'muscle_up' },
      { amount: 1, unit: 'reps', loadKg: 20, rx: { m: 43, f: 29, unit: 'kg' }, substitutedFrom: 'muscle_up' },
    ],
    ['half a standard', { rxM: 43, rxUnit: 'kg' }, { amount: 1, unit: 'reps', loadKg: 20 }],
    ['another unit', { rxM: 95, rxF: 65, rxUnit: 'lb' }, { amount: 1, unit: 'reps', loadKg: 20 }],
    ['values of the wrong kind', { amount: '5', unit: 3, from: '' }, { amount: 1, unit: 'reps', loadKg: 20 }],
  ])('a movement with %s', (_name, args, expected) => {
    expect(wodOf({ format: 'amrap' }, args)?.movements).toEqual([{ exerciseId: 'pullup', ...expected }]);
  });

  it('scores intervals by what all of them measure', () => {
    const scoringOf = (format: string, ...units: string[]) =>
      wodOf({ format }, ...units.map((unit) => ({ unit })))?.scoring;
    expect(scoringOf('interval', 'calories', 'calories')).toBe('calories');
    expect(scoringOf('interval', 'calories', 'meters')).toBe('reps');
    // Only intervals can switch to a measured unit, so an AMRAP in calories still counts rounds
    // and reps.
    expect(scoringOf('amrap', 'calories')).toBe('rounds_reps');
    expect(wodScoring('interval', [])).toBe('reps');
  });

  // 'toString' exists on every plain object through its prototype, so it checks that isKeyOf looks
  // at own keys only; an `in` test would accept it as a format. The number 7 is not text and reads
  // as missing.
  it.each([[undefined], [{}], [{ format: 'toString' }], [{ format: 7 }]])(
    'finds no workout in %j',
    (args) => {
      expect(wodOf(args)).toBeNull();
    },
  );
});

test('the exercises and muscles of a workout', () => {
  // The second pullup has its move token after another reason, so looking at the first reason
  // alone would miss it. The plank has no move and drops out, and the repeated exercise stays
  // twice.
  const blocks = [block('pullup', [move()]), block('plank', []), block('pullup', [token('OTHER'), move({})])];
  expect(wodExerciseIds({ blocks })).toEqual(['pullup', 'pullup']);
  // 'unheard' has no record and must add no muscles instead of failing. The squat comes twice so
  // that its muscles would repeat if they were not reduced to a set.
  const movements = ['barbell_squat', 'unheard', 'barbell_squat', 'barbell_bench'].map((exerciseId) => ({
    exerciseId,
    amount: 1,
    unit: 'reps' as const,
    loadKg: null,
  }));
  const muscles = wodDirectMuscles({ movements });
  expect(muscles).toEqual([...new Set(muscles)]);
  // Names just two muscles that must be there, so further direct muscles in the catalog do not
  // break the test.
  expect(muscles).toEqual(expect.arrayContaining(['quadriceps', 'chest']));
});

test.each<[Partial<Wod>, string, string]>([
  [{ format: 'amrap', minutes: 12.5 }, 'أمراب ١٢٫٥ د', 'AMRAP 12.5 min'],
  [{ format: 'amrap', benchmarkId: 'unheard' }, 'أمراب ٠ د', 'AMRAP 0 min'],
  [{ format: 'interval', workSeconds: 40, restSeconds: 20 }, 'إنترفال ٤٠/٢٠', 'Intervals 40/20'],
  [{ format: 'rep_scheme', scheme: [21, 15, 9] }, '٢١-١٥-٩ فور تايم', '21-15-9 for time'],
  [{ format: 'rounds_for_time', rounds: 5 }, 'جولات فور تايم: ٥', '5 rounds for time'],
  [{ format: 'for_time', benchmarkId: 'fran' }, 'بنشمارك: فران', 'Benchmark: Fran'],
])('the headline of %j', (fields, ar, en) => {
  // The parsed AMRAP supplies the required fields and the row's fields are laid over it. A null
  // here would fail the comparison, so `wod &&` hides nothing.
  const wod = wodOf({ format: 'amrap' });
  expect(wod && wodHeadline({ ...wod, ...fields })).toEqual({ ar, en });
});

test.each([
  [600, 'short'],
  [601, 'medium'],
  [1200, 'medium'],
  [1201, 'long'],
])('%i seconds are %s', (seconds, domain) => {
  expect(timeDomainOf(seconds)).toBe(domain);
});

describe('crossfitSettings', () => {
  it('has defaults for every experience', () => {
    expect(crossfitSettings({ experience: 'intermediate' })).toEqual({
      level: 'scaled',
      division: null,
      skills: new Set(['pull_up']),
      movementStyle: 'standard',
      focus: 'balanced',
      runSpace: true,
      startedAtUtc: null,
      today: null,
      scores: [],
    });
    expect(crossfitSettings({ experience: 'beginner' })).toMatchObject({
      level: 'foundations',
      skills: new Set(),
    });
    // Pins only how many skills an advanced athlete starts with, not which.
    expect(crossfitSettings({ experience: 'advanced' }).skills.size).toBe(5);
  });

  it('keeps the choice for the next workout until it lapses', () => {
    const today = { untilUtc: '2026-03-10T18:00:00.000Z', minutes: 20 };
    const todayAt = (now?: string, untilUtc = today.untilUtc) =>
      crossfitSettings({ experience: 'advanced', crossfit: { today: { ...today, untilUtc } } }, now).today;
    // With its offset this is 17:59:59 UTC, one second before the end. Compared as text it would
    // come after 18:00 and lapse too early, so the times must be parsed.
    expect(todayAt('2026-03-10T19:59:59+02:00')).toEqual(today);
    // The end itself no longer counts: at exactly 18:00 the choice is gone. An end that cannot be
    // read, as in the next line, drops it too, while leaving out the current time keeps it.
    expect(todayAt('2026-03-10T18:00:00.000Z')).toBeNull();
    expect(todayAt('2026-03-10T12:00:00.000Z', 'soon')).toBeNull();
    expect(todayAt()).toEqual(today);
  });
});

// A capped result of 57 reps is worth -999,943, far below the -300 of a finish in 300 s, so
// finishers rank first. A capped one without reps is null even though its time is known. Five
// rounds and 12 reps give 5 × 1000 + 12 = 5012, and 0 reps still go before the load, which is used
// only when reps are missing.
test.each<[Partial<WodScore>, Parameters<typeof wodScoreValue>[1], number | null]>([
  [{ capped: true, reps: 57, timeSeconds: 600 }, 'time', 57 - 1_000_000],
  [{ capped: true, timeSeconds: 600 }, 'time', null],
  [{ timeSeconds: 300 }, 'time', -300],
  [{ rounds: 5, reps: 12 }, 'rounds_reps', 5012],
  [{ reps: 12 }, 'rounds_reps', 12],
  [{}, 'rounds_reps', null],
  [{ loadKg: 60 }, 'reps', 60],
  [{ reps: 0, loadKg: 60 }, 'calories', 0],
  [{}, 'lowest_round', null],
])('%j by %s is worth %s', (score, scoring, value) => {
  expect(wodScoreValue(score, scoring)).toBe(value);
});

describe('withWodScore', () => {
  // All scores share one time unless a test changes it, so their order shows where they were
  // inserted. `planId` is left out entirely when not given.
  const score = (id: string, planId?: string): WodScore => ({
    id,
    atUtc: '2026-03-10T12:00:00.000Z',
    format: 'amrap',
    tier: 'rx',
    ...(planId && { planId }),
  });

  it('keeps one score a workout', () => {
    const settings = { level: 'rx' as const, scores: [score('a'), score('b', 'plan-1'), score('c')] };
    // 'd' replaces 'b' through their common plan and goes to the end, not into its place. 'a' and
    // 'c' both lack a plan, which must not make them count as the same workout.
    expect(withWodScore(settings, score('d', 'plan-1'))).toEqual({
      level: 'rx',
      scores: [score('a'), score('c'), score('d', 'plan-1')],
    });
    expect(withWodScore(settings, score('a')).scores?.map(({ id }) => id)).toEqual(['b', 'c', 'a']);
    expect(withWodScore(undefined, score('a'))).toEqual({ scores: [score('a')] });
  });

  it('joins the scores of two phones, and keeps the chosen one of a workout that both have', () => {
    const chosen = { level: 'rx' as const, scores: [score('a'), score('b', 'plan-1')] };
    // toBe asks for the very same object: 'a' is known by its id and 'c' by its plan, so nothing
    // is added and the chosen settings come back untouched.
    expect(withScoresOf(chosen, { level: 'scaled', scores: [score('a'), score('c', 'plan-1')] })).toBe(
      chosen,
    );
    const earlier = { ...score('d'), atUtc: '2026-03-09T12:00:00.000Z' };
    // 'd' is a day older and sorts to the front, while the chosen two have equal times and keep
    // their order.
    expect(withScoresOf(chosen, { scores: [earlier] })).toEqual({
      level: 'rx',
      scores: [earlier, ...chosen.scores],
    });
    // Only the scores are taken over; the other phone's level is not, even when no settings were
    // chosen.
    expect(withScoresOf(undefined, { level: 'rx', scores: [earlier] })).toEqual({ scores: [earlier] });
  });

  it('forgets the oldest of more than 200', () => {
    // One more makes 201, and the cut keeps the last 200 by position, so 's0' goes.
    const scores = Array.from({ length: 200 }, (_, index) => score(`s${index}`));
    const next = withWodScore({ scores }, score('new')).scores ?? [];
    expect([next.length, next[0]?.id, next.at(-1)?.id]).toEqual([200, 's1', 'new']);
  });
});

test('a change by the coach is told line by line', () => {
  const today = {
    untilUtc: '2026-03-10T18:00:00.000Z',
    tier: 'scaled',
    minutes: 20,
    benchmarkId: 'fran',
  } as const;
  expect(describeCrossfitCoachChange({ today, level: 'rx', runSpace: false, skills: [] })).toEqual([
    { ar: 'الـWOD الجاي: متعدّل، ٢٠ د، فران', en: 'Next WOD: Scaled, 20 min, Fran' },
    { ar: 'مستوى الكروس فت: Rx', en: 'CrossFit level: Rx' },
    { ar: 'مفيش مكان للجري', en: 'No space to run' },
    { ar: 'حركات الكروس فت اللي بتعرف تعملها اتغيّرت', en: 'Your CrossFit skills were updated' },
  ]);
});
