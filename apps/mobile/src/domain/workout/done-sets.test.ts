/*
 * Tests the two ways in which a planned set becomes a done one: typed into fields or spoken as a
 * phrase. Typed texts go straight to `enteredSet`, while a phrase is parsed first and then laid
 * over the planned set, which fills in what wasn't said. Both answer with a word such as `numbers`
 * or `amount` in place of a set when the input isn't enough.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, test } from 'vitest';
import { enteredSet, type SetTexts } from './entry/entered-set';
import { saidSet, setMeantBy } from './said-set';
import { testBlock, testSet } from './sample-workout.testing';
import { parseVoiceSet } from './spoken-set';

const now = '2026-03-02T17:30:00.000Z';
/**
 * `fields` come last, so a case can replace the 8 reps, for example with null for a set that is
 * timed.
 */
const planned = (exerciseId: string, fields: Parameters<typeof testSet>[2] = {}) =>
  testSet(1, exerciseId, { completion: 'planned', reps: 8, ...fields });
const bench = planned('barbell_bench', { loadKg: 60 });

describe('a set that was typed', () => {
  const enter = (texts: Partial<SetTexts>, set = bench, effortScale: 'rir' | 'rpe' = 'rir') =>
    enteredSet(set, { load: '60', reps: '8', effort: '', ...texts }, { unit: 'kg', effortScale, now });

  test('is done now, as a new revision', () => {
    // Arabic digits and a dot without decimals are read as 62. The rest of the planned set stays,
    // its id included.
    expect(enter({ load: '٦٢.', effort: '2' })).toEqual({
      ...bench,
      revision: 2,
      completion: 'completed',
      occurredAtUtc: now,
      recordedAtUtc: now,
      load: { ...bench.load, value: 62 },
      rir: 2,
      effortSource: 'reportedRir',
    });
    // An empty load is allowed and stays unknown, unlike empty reps, which are refused below.
    expect(enter({ load: '' })).toMatchObject({ load: { value: null }, effortSource: 'unknown' });
    const plank = planned('plank', { reps: null, durationSeconds: 30 });
    // For a timed set the reps field holds the seconds, where a fraction is fine; 8.5 reps are
    // not.
    expect(enter({ load: '', reps: '30.5' }, plank)).toMatchObject({ reps: null, durationSeconds: 30.5 });
  });

  test.each<[Partial<SetTexts>]>([
    [{ reps: '0' }],
    [{ reps: '8.5' }],
    [{ reps: '' }],
    [{ load: 'abc' }],
    [{ effort: '11' }],
  ])('needs numbers that can be meant: not %o', (texts) => {
    expect(enter(texts)).toBe('numbers');
  });

  test('must be a set, and keeps its band', () => {
    // The numbers are fine here, but without a user the result is no valid set, which has its own
    // answer.
    expect(enter({}, { ...bench, userId: '' })).toBe('values');
    const row = planned('band_row');
    const pulled = { ...row, load: { ...row.load, semantics: 'band' as const } };
    expect(enter({ bandId: 'band_heavy', load: '' }, pulled)).toMatchObject({
      load: { bandId: 'band_heavy' },
    });
  });
});

describe('a set that was said', () => {
  // A phrase that can't be parsed comes back as it is from the parser, without reaching `saidSet`.
  const say = (phrase: string, set: SetEvent, options: Partial<Parameters<typeof saidSet>[2]> = {}) => {
    const said = parseVoiceSet(phrase);
    return said && saidSet(set, said, { log: [], unit: 'kg', now, ...options });
  };

  test('is as planned in what the phrase leaves out', () => {
    expect(say('10 reps 2 left', bench)).toMatchObject({ reps: 10, rir: 2, load: { value: 60, unit: 'kg' } });
    expect(say('ميه وعشرين كيلو', bench)).toMatchObject({ reps: 8, load: { value: 120 } });
    // A spoken unit is converted to that of the screen: 100 lb are 45.36 kg, rounded to 45.4. In
    // the next case it is the planned 60 kg that turn into 132.3 lb.
    expect(say('100 lbs', bench)).toMatchObject({ load: { value: 45.4, unit: 'kg' } });
    expect(say('10 reps', bench, { unit: 'lb' })).toMatchObject({ load: { value: 132.3, unit: 'lb' } });
    // Neither the plan nor the phrase has reps, and a load alone doesn't make a set.
    expect(say('60 kg', planned('barbell_bench', { reps: null }))).toBe('amount');
  });

  test('is the first one that a load can belong to', () => {
    const swing = planned('leg_swing_front_back', { kind: 'skill', reps: null, durationSeconds: 30 });
    const warmup = planned('barbell_bench', { kind: 'warmup', loadKg: 40 });
    const meant = (phrase: string) => {
      const said = parseVoiceSet(phrase);
      return said && setMeantBy(said, [swing, warmup, bench], 'kg');
    };
    // A bare 30 suits the timed swing, which is first. With 40 kilos the swing is passed over for
    // the warm-up, and 60 kilos pass over the warm-up as well.
    expect(['30', '5 reps at 40 kilos', '8 reps at 60 kilos'].map(meant)).toEqual([swing, warmup, bench]);
  });

  test('can be the same as the last of its kind', () => {
    const done = (day: number, loadKg: number, fields: Partial<SetEvent> = {}) =>
      testSet(9, 'barbell_bench', {
        reps: 6,
        loadKg,
        occurredAtUtc: `2026-02-0${day}T17:00:00.000Z`,
        ...fields,
      });
    // Out of order on purpose of the case: the latest entries are a warm-up and a set that was
    // only planned. Neither counts, so the answer is the 72.5 kg of the 2nd, not the 70 of the day
    // before.
    const log = [
      done(2, 72.5),
      done(1, 70),
      done(3, 20, { kind: 'warmup' }),
      done(4, 80, { completion: 'planned' }),
    ];
    expect(say('same as last time', bench, { log })).toMatchObject({ reps: 6, load: { value: 72.5 } });
    // With an empty log there is no last time, and the plan's own 8 reps at 60 kg stand.
    expect(say('زي اللي فات', bench)).toMatchObject({ reps: 8, load: { value: 60 } });
  });

  test('means minutes by a bare number where the screen counts minutes', () => {
    const run = planned('treadmill_run', { kind: 'cardio', reps: null, durationSeconds: 1200 });
    const rounds = testBlock('treadmill_run', { intensity: 'intervals' });
    // A steady run counts in minutes, so 30 becomes 1800 seconds. Intervals and a plank count in
    // seconds, and the same kind of number is kept as it is.
    expect(say('30', run)).toMatchObject({ durationSeconds: 1800, reps: null });
    expect(say('٣٠ دقيقة', run)).toMatchObject({ durationSeconds: 1800 });
    expect(say('30', run, { block: rounds })).toMatchObject({ durationSeconds: 30 });
    expect(say('45', planned('plank', { reps: null }))).toMatchObject({ durationSeconds: 45 });
  });
});
