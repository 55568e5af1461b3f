/*
 * Follows typed messages from folding to the answer, comparing both the lines told and the
 * settings to be stored. `read` runs the whole interpreter against a fixed clock, with a profile
 * and, when a scoring is given, a workout of the day. The readers of benchmark names and times are
 * also tested alone. Messages that must yield nothing stand beside those that must yield
 * something, so a pattern widened too far fails here as well.
 */
import type { CrossfitSettings, TrainingProfile, WodScore } from '@velmo/contracts';
import { createDefaultProfile, type Wod } from '@velmo/training-engine';
import { describe, expect, it, test } from 'vitest';
import { foldMessage } from '../fold-message';
import { interpretCrossfitRequest } from './interpret-crossfit';
import { namedBenchmark } from './named-benchmark';
import { spokenTime } from './spoken-score';

const NOW = '2026-06-10T08:00:00.000Z';
/**
 * Eighteen hours after NOW, when choices for the day run out. It has to move together with
 * `NEXT_WOD_MS`.
 */
const LATER = '2026-06-11T02:00:00.000Z';
const LIFTER: TrainingProfile = { ...createDefaultProfile(), experience: 'intermediate' };
/**
 * Differs from LIFTER in style alone, which is what lets a message do without a word of CrossFit.
 */
const ATHLETE: TrainingProfile = { ...LIFTER, style: 'crossfit' };

/**
 * Holds just the fields these tests need, hence the cast. The tier "scaled" is what a score gets
 * when the message names no level.
 */
const wodOf = (scoring: Wod['scoring'], benchmarkId?: string) => ({
  planId: 'plan',
  wod: {
    format: scoring === 'time' ? 'for_time' : 'amrap',
    tier: 'scaled',
    scoring,
    ...(benchmarkId && { benchmarkId }),
  } as Wod,
});

/**
 * Without `scoring` there is no workout of the day, so no score can be logged and a message is
 * read as a question or a setting.
 */
const read = (
  typed: string,
  profile: TrainingProfile = ATHLETE,
  scoring?: Wod['scoring'],
  benchmarkId?: string,
) =>
  interpretCrossfitRequest(foldMessage(typed), profile, {
    now: NOW,
    current: scoring ? wodOf(scoring, benchmarkId) : null,
  });

const logged = (crossfit: CrossfitSettings): TrainingProfile => ({ ...ATHLETE, crossfit });

describe('a question', () => {
  test.each([
    ['what is an emom', 'EMOM: do the work'],
    ["what's amrap?", 'AMRAP: as many'],
    ['يعني إيه تاباتا', 'Tabata: 8 rounds of 20 s'],
    ['ما هو الأمراب؟', 'AMRAP: as many'],
  ])('"%s" is answered in any style', (typed, answer) => {
    // LIFTER gets an answer because explanations come before the check of training style. Null
    // settings and an empty change show that nothing gets stored.
    expect(read(typed, LIFTER)).toMatchObject({ crossfit: null, change: {} });
    expect(read(typed, LIFTER)?.en[0]).toContain(answer);
  });

  it('about two formats is answered for both', () => {
    expect(read('إيه الفرق بين إيموم وأمراب')?.en).toHaveLength(2);
  });

  it('about a record is answered with the best score of each level', () => {
    const score = (tier: WodScore['tier'], timeSeconds: number): WodScore => ({
      id: `${tier}${timeSeconds}`,
      atUtc: NOW,
      format: 'rep_scheme',
      tier,
      benchmarkId: 'fran',
      timeSeconds,
    });
    // Two scaled times compete and the shorter wins: 500 s is told as 8:20, 725 s is dropped. The
    // rx time of 600 s is a record of its own, 10:00, and comes first though it was logged last.
    const profile = logged({ scores: [score('scaled', 500), score('scaled', 725), score('rx', 600)] });
    const answer = read('أحسن وقت ليا في فران؟', profile);
    expect(answer).toMatchObject({
      crossfit: null,
      ar: ['فران (Rx): ١٠:٠٠', 'فران (متعدّل): ٨:٢٠'],
      en: ['Fran (Rx): 10:00', 'Fran (Scaled): 8:20'],
    });
    expect(read('my murph pr', profile)?.en).toEqual([
      expect.stringContaining("You haven't logged Murph yet"),
    ]);
  });
});

// A name must stand as a whole word, so "frantic" is not "fran". It must not be denied, nor follow
// "with", which makes Linda a training partner.
test.each([
  ['do mary today', undefined],
  ['wod mary today', 'mary'],
  ['عايز أعمل فران', 'fran'],
  ['a frantic day', undefined],
  ['no fran today', undefined],
  ['حاسس إني وحش النهارده', undefined],
  ['I train with Linda today', undefined],
])('"%s" names the benchmark %s', (typed, id) => {
  expect(namedBenchmark(foldMessage(typed))?.id).toBe(id);
});

// A half adds 30 s, so 12 minutes and a half are 12 × 60 + 30 = 750. Seconds of 60 or more make
// "12:75" no time at all.
test.each([
  ['in 12:05', 725],
  ['12 min 30 sec', 750],
  ['١٢ دقيقة و٥ ثواني', 725],
  ['١٢ دقيقة ونص', 750],
  ['12:75', undefined],
  ['fast', undefined],
])('"%s" is a time of %s s', (typed, seconds) => {
  expect(spokenTime(foldMessage(typed))).toBe(seconds);
});

describe('a score', () => {
  // The same words count differently by scoring: "my score 7" is 7 rounds and 0 reps here, whereas
  // "my score 85" is 85 reps. In the amrap case the 12 minutes are the workout's length and must
  // not be taken for rounds.
  test.each<[string, Wod['scoring'], Partial<WodScore>]>([
    ['finished in 12:05', 'time', { timeSeconds: 725, tier: 'scaled' }],
    ['خلصته rx في ١٢ دقيقة', 'time', { timeSeconds: 720, tier: 'rx' }],
    ['my score: capped at 150 reps', 'time', { capped: true, reps: 150 }],
    ['got 5 rounds + 12', 'rounds_reps', { rounds: 5, reps: 12 }],
    ['عملت ٥ جولات و١٢ عدة', 'rounds_reps', { rounds: 5, reps: 12 }],
    ['عملت سبع جولات و١٥ عدة', 'rounds_reps', { rounds: 7, reps: 15 }],
    ['finished the 12 min amrap with 5 rounds and 3 reps', 'rounds_reps', { rounds: 5, reps: 3 }],
    ['my score 7', 'rounds_reps', { rounds: 7, reps: 0 }],
    ['my score 85', 'reps', { reps: 85 }],
  ])('"%s" is logged', (typed, scoring, score) => {
    const answer = read(typed, ATHLETE, scoring);
    expect(answer?.change.scores).toEqual([
      expect.objectContaining({ id: 'wod-plan', planId: 'plan', ...score }),
    ]);
    // The change to store and the full settings have to carry the same list of scores.
    expect(answer?.crossfit?.scores).toEqual(answer?.change.scores);
  });

  // The reasons differ: an impossible time, cardio done beside the workout, two denials, and a cap
  // without a word such as "finished" or "my score".
  test.each([
    'finished 12:75',
    'عملت كارديو ٣٠ دقيقة',
    'لسه ما خلصتش 12:05',
    "didn't finish in 12:05",
    'capped at 150 reps',
  ])('none is heard in "%s"', (typed) => {
    // The optional chaining accepts both a null request and one that changes something other than
    // scores.
    expect(read(typed, ATHLETE, 'time')?.change.scores).toBeUndefined();
  });

  it('is a record only once there was another', () => {
    const first = read('finished in 9:00', ATHLETE, 'time', 'fran');
    // A first score has nothing to beat, so the line must not speak of a record.
    expect(first?.en).toEqual(["I'll log the score: 9:00 (Scaled)."]);
    // The earlier result gets another id and plan, so that 8:00 is measured against a different
    // workout's 9:00 and not against itself.
    const scores = (first?.change.scores ?? []).map((score) => ({ ...score, id: 'old', planId: 'old' }));
    expect(read('finished in 8:00', logged({ scores }), 'time', 'fran')?.ar).toEqual([
      'هسجّل السكور: ٨:٠٠ (متعدّل). رقم جديد ليك!',
    ]);
  });
});

describe('a setting', () => {
  const today = (chosen: Partial<CrossfitSettings['today']>) => ({ today: { ...chosen, untilUtc: LATER } });

  // Lengths are held between 6 and 60 minutes: 4 becomes 6, while 90 and 120 become 60. "always"
  // changes the lasting level, and "today" a choice that runs out. Skills are given as the whole
  // new list, so "can't do pull-ups" leaves an empty one and gaining double unders keeps the
  // pull-up.
  test.each<[string, CrossfitSettings | ReturnType<typeof today>]>([
    ['always rx', { level: 'rx' }],
    ['rx today', today({ tier: 'rx' })],
    ['عايز أسهل حاجة النهارده', today({ tier: 'foundations' })],
    ['خففهولي', today({ tier: 'scaled' })],
    ['short wod', today({ minutes: 10 })],
    ['long metcon please', today({ minutes: 25 })],
    ['90 minute wod', today({ minutes: 60 })],
    ['120 min wod', today({ minutes: 60 })],
    ['4 min wod', today({ minutes: 6 })],
    ['ميتكون ربع ساعة', today({ minutes: 15 })],
    ['١٢ دقيقة أمراب', today({ minutes: 12, format: 'amrap' })],
    ['lets do murph', today({ benchmarkId: 'murph' })],
    ['no running and no jumping', { movementStyle: 'no_jumping' }],
    ['مفيش مكان أجري', { runSpace: false }],
    ['I can do double unders now', { skills: ['pull_up', 'double_under'] }],
    ['i can do double unders now but can’t do pull-ups', { skills: ['double_under'] }],
    ['مبعرفش أعمل عقلة', { skills: [] }],
  ])('"%s" is asked for', (typed, change) => {
    // The whole change is compared, so a field that was not asked for fails the case too.
    expect(read(typed)?.change).toEqual(change);
  });

  // Near misses: denied formats and levels, a length without a word of CrossFit, a finished
  // workout's time that must not become the length asked for, eating "clean", and skipping, which
  // shares its word for rope with the rope climb.
  test.each([
    'no emom please',
    'عندي ٣٠ دقيقة بس',
    'finished the wod in 14 minutes',
    'بلاش أمراب',
    'not rx',
    "i can't eat clean",
    'عايز أعمل نط الحبل',
    'كيبل مشغول',
  ])('none is heard in "%s"', (typed) => {
    expect(read(typed)).toBeNull();
  });

  it('needs a word of CrossFit from those who train otherwise', () => {
    expect(read('always rx', LIFTER)).toBeNull();
    expect(read('crossfit: always rx', LIFTER)?.change).toEqual({ level: 'rx' });
  });

  it('replaces a benchmark by the format that is asked for after it', () => {
    // The stored choices run until LATER, so they still hold at NOW.
    const profile = logged({ today: { benchmarkId: 'fran', tier: 'rx', untilUtc: LATER } });
    // The format drops "fran" but leaves the level that was chosen for the day.
    expect(read('emom', profile)?.change).toEqual(today({ tier: 'rx', format: 'emom' }));
  });

  it('that stands already is told, and changes nothing', () => {
    // The level is stored already, so the user is told of it while the change stays empty.
    const answer = read('دايماً سكيلد', logged({ level: 'scaled' }));
    expect(answer).toMatchObject({ change: {}, ar: ['مستواك في الكروس فت هيبقى متعدّل (سكيلد).'] });
  });
});
