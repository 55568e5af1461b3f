/*
 * Tests the powerlifting chat from the typed message to the change of the profile, in English and
 * Arabic. Most cases go through read, which folds the message and interprets it at one set time,
 * so the expected dates can be written out. The answers are checked for their change, their
 * cleared fields and their lines, and applyPowerliftingCoach is used where the resulting profile
 * matters. The tables pair phrases that must be understood with similar ones that must be left
 * alone.
 */
import type { PowerliftingSettings, TrainingProfile } from '@velmo/contracts';
import { createDefaultProfile } from '@velmo/training-engine';
import { describe, expect, it, test } from 'vitest';
import { foldMessage } from '../fold-message';
import type { PowerliftingContext } from './clause-reader';
import { applyPowerliftingCoach, interpretPowerliftingRequest } from './interpret-powerlifting';
import { parseMeetDate } from './meet-date';

/**
 * Every relative date below is counted from this day. Changing it shifts the expected days, and
 * also decides which dates without a year fall into 2027.
 */
const NOW = '2026-06-01T10:00:00.000Z';
/**
 * Has the experience that a max test needs but not the powerlifting style, so it serves for the
 * cases where a message switches the style or must be ignored.
 */
const OTHERS: TrainingProfile = { ...createDefaultProfile(), experience: 'intermediate' };
/**
 * Builds a max as a typed one is stored. Estimated maxes carry the source 'e1rm' and are written
 * out in their own test.
 */
const max = (kg: number) => ({ kg, source: 'user' as const, atUtc: NOW });
const LIFTER: TrainingProfile = { ...OTHERS, style: 'powerlifting' };
const MEET: PowerliftingSettings['meet'] = { dateUtc: '2026-08-01T12:00:00.000Z', federation: 'other' };

const withSettings = (powerlifting: PowerliftingSettings): TrainingProfile => ({ ...LIFTER, powerlifting });
const STRONG = withSettings({ maxes: { squat: max(200), bench: max(140), deadlift: max(240) } });

/**
 * The context is spread after the time, so a test can pass its own now, as well as a unit, a sex
 * or a bodyweight.
 */
const read = (typed: string, profile = LIFTER, context: PowerliftingContext = {}) =>
  interpretPowerliftingRequest(foldMessage(typed), profile, { now: NOW, ...context });

// Numbers are read with the day first, so "12/25" has no valid month. "31/4" rolls over to 1 May,
// which is past in 2026 and so lands in 2027. Months count as 30 days: three of them from 1 June
// end on 30 August. The last two rows hold a number or the word "after" without naming a time.
test.each([
  ['meet on 12/5', '2027-05-12'],
  ['12.5.2027', '2027-05-12'],
  ['meet on 12/5/25', undefined],
  ['meet 31/4', '2027-05-01'],
  ['meet 12/25', undefined],
  ['i may have a meet on 3/9', '2026-09-03'],
  ['competition on the 12th of september', '2026-09-12'],
  ['Sept 12, 2027', '2027-09-12'],
  ['بطولة يوم ٢٠ أكتوبر', '2026-10-20'],
  ['بطولة ٢٠ شهر ١٠', '2026-10-20'],
  ['in 3 weeks', '2026-06-22'],
  ['in three months', '2026-08-30'],
  ['the meet is 10 days away', '2026-06-11'],
  ['بعد أسبوعين', '2026-06-15'],
  ['كمان يومين', '2026-06-03'],
  ['بعد شهر ونص', '2026-07-16'],
  ['فاضل على البطولة ٣ شهور', '2026-08-30'],
  ['البطولة الشهر الجاي', '2026-07-01'],
  ['lost 2.5 kg before the meet', undefined],
  ['after training', undefined],
])('"%s" is the day %s', (typed, day) => {
  // Only the day is compared. For a row without a date the optional chain hands undefined through
  // to toBe.
  expect(parseMeetDate(foldMessage(typed), NOW)?.slice(0, 10)).toBe(day);
});

describe('a meet', () => {
  it('is planned from any style, with nobody to spot', () => {
    const answer = read('عندي بطولة بعد ٣ شهور ومفيش حد معايا', OTHERS);
    // One clause carries two facts, the meet and the lack of a spotter, and both must reach the
    // change. Three months are 90 days, which the answer tells as 13 weeks.
    expect(answer).toMatchObject({
      change: { meet: { dateUtc: '2026-08-30T12:00:00.000Z', federation: 'other' }, spotter: false },
      clear: [],
      style: 'powerlifting',
    });
    expect(answer?.ar[0]).toContain('فاضل ١٣ أسبوع.');
  });

  it.each([
    ['meet in 3 weeks', '3 weeks to go', 'فاضل ٣ أسابيع'],
    ['meet in 2 weeks', '2 weeks to go', 'فاضل أسبوعين'],
    ['meet in 7 days', '1 week to go', 'فاضل أسبوع واحد'],
  ])('"%s" is as far away at any time of day', (typed, en, ar) => {
    // The two times lie on either side of noon, the hour at which a meet is stored. Weeks counted
    // from bare hours could differ between them.
    for (const now of ['2026-06-01T08:00:00.000Z', '2026-06-01T15:00:00.000Z']) {
      const answer = read(typed, LIFTER, { now });
      expect(answer?.en[0]).toContain(en);
      expect(answer?.ar[0]).toContain(ar);
    }
  });

  it('that is moved needs a new word from the doctor at 60', () => {
    const profile = { ...withSettings({ meet: { ...MEET, confirmedAtUtc: NOW } }), birthYear: 1960 };
    const answer = read('the ipf meet is on 20/9', profile);
    // toEqual rather than toMatchObject, because the old confirmedAtUtc must be gone. The
    // federation changes in the same step.
    expect(answer?.change.meet).toEqual({ dateUtc: '2026-09-20T12:00:00.000Z', federation: 'ipf' });
    expect(answer?.en[1]).toContain('doctor');
  });

  it.each(['cancel the meet', 'البطولة اتلغت', 'مش هلعب البطولة', 'مفيش بطولة خلاص'])(
    '"%s" calls it off',
    (typed) => {
      // The same words are read with and without a stored meet: the first clears it, the second
      // only answers.
      expect(read(typed, withSettings({ meet: MEET }))).toMatchObject({ change: {}, clear: ['meet'] });
      expect(read(typed)).toMatchObject({ answerOnly: true, en: ["There's no meet saved."] });
    },
  );

  it('is replaced by another one in the same message', () => {
    const answer = read('cancel the meet, new meet in 12 weeks', withSettings({ meet: MEET }));
    // The new meet takes the place of the removal, so clear must be empty; otherwise the date just
    // planned could be wiped. Twelve weeks are 84 days, from 1 June to 24 August.
    expect(answer).toMatchObject({ clear: [], change: { meet: { dateUtc: '2026-08-24T12:00:00.000Z' } } });
  });

  // In turn: "meet" as a verb, a football meet, a cancel with a date beside it that could mean two
  // things, and a cancel that is denied.
  it.each([
    'i want to meet my goals in 3 months',
    'عندي بطولة كورة بعد شهر',
    'cancel the meet on 12/7',
    "I don't want to cancel the meet",
  ])('none is planned by "%s"', (typed) => {
    expect(read(typed, OTHERS)).toBeNull();
  });
});

describe('a question is answered', () => {
  it.each<[string, TrainingProfile, PowerliftingContext, readonly string[]]>([
    [
      'what are my attempts?',
      STRONG,
      {},
      ['squat: first ', 'bench: first ', 'deadlift: first ', 'Your first attempt is about 91%'],
    ],
    ['أفتح بكام في البنش؟', STRONG, {}, ['bench: first ', 'Your first attempt is about 91%']],
    [
      'what should I open with on bench',
      { ...STRONG, experience: 'beginner' },
      {},
      ['bench: first 120, second 127.5, third 135', 'Your first attempt is a weight that you could lift'],
    ],
    [
      'what are my attempts',
      LIFTER,
      {},
      ['squat, log some sets', 'bench, log', 'deadlift, log', 'Your first attempt'],
    ],
    ['second squat attempt was 190 easy', STRONG, {}, ['Third squat attempt: 207.5 kg.']],
    ['what is my dots score', STRONG, {}, ['I need your bodyweight']],
    [
      'what is my dots score',
      STRONG,
      { sex: 'male', bodyweightKg: 90 },
      ['With an expected total of 592.5 kg: DOTS '],
    ],
    ['ويت كلاس كام', LIFTER, { sex: 'male', bodyweightKg: 130 }, ['Your IPF class: 120+ kg.']],
  ])('"%s"', (typed, profile, context, lines) => {
    const answer = read(typed, profile, context);
    expect(answer).toMatchObject({ answerOnly: true, change: {}, clear: [] });
    // Each expected text is a part of its line, but the arrays are compared as a whole, so a line
    // too many or in another order fails as well.
    expect(answer?.en).toEqual(lines.map((line) => expect.stringContaining(line)));
    // toBe asks for the very same object: an answer without changes must hand back the profile
    // itself, not a copy with a higher version. The fallback satisfies the type, since a null
    // answer has already failed above.
    expect(applyPowerliftingCoach(profile, answer ?? { change: {}, clear: [], answerOnly: true }, NOW)).toBe(
      profile,
    );
  });

  it('unless it is about another game', () => {
    // A question about points in Arabic could be meant for something else in the app, so it is
    // left alone for a user of another style.
    expect(read('عندي كام نقطة؟', OTHERS)).toBeNull();
  });
});

describe('a max test', () => {
  it('is refused to beginners, older people and in care mode', () => {
    const care = { enabled: true, areas: ['hernia'] } as unknown as NonNullable<TrainingProfile['careMode']>;
    const refused = [{ experience: 'beginner' as const }, { birthYear: 1960 }, { careMode: care }];
    // LIFTER alone may test, so each field that is added has to block the test by itself.
    const answers = refused.map((fields) => read('عايز أختبر الماكس', { ...LIFTER, ...fields }));
    expect(answers.map((answer) => answer?.answerOnly)).toEqual([true, true, true]);
    // The third answer is the one for care mode, which has a line of its own that differs from the
    // general refusal.
    expect(answers[2]?.en[0]).toContain('Care mode');
  });

  it.each<[string, PowerliftingSettings]>([
    ['test my max', { testRequestedAtUtc: NOW }],
    ['I want to test my squat 1rm', { testRequestedAtUtc: NOW }],
    ['rep max test', { testRequestedAtUtc: NOW, testKind: 'rep_max' }],
    ['تيست عدات', { testRequestedAtUtc: NOW, testKind: 'rep_max' }],
  ])('is set by "%s"', (typed, change) => {
    // The first two rows expect no testKind, because a plain max test leaves the kind open.
    expect(read(typed)?.change).toEqual(change);
  });

  it('is called off, and never asked for by a no', () => {
    const profile = withSettings({ testRequestedAtUtc: NOW, testKind: 'rep_max' });
    // Both keys are cleared because the stored test has a kind. The order matters to toEqual.
    expect(read('بلاش اختبار الماكس', profile)?.clear).toEqual(['testRequestedAtUtc', 'testKind']);
    expect(read("I don't want to test my max")).toBeNull();
  });
});

describe('a max', () => {
  // 225 lb is 102.06 kg, whether the unit is typed or comes from the app. A typed unit wins over
  // the app's: 100 kilos stay 100 with the app set to pounds. The last two rows make sure that a
  // bodyweight isn't taken for the max, and that of two loads the new one counts.
  it.each<[string, PowerliftingContext, string, number]>([
    ['squat max 142.5', {}, 'squat', 142.5],
    ['ماكس السكوات ١٤٢٫٥', {}, 'squat', 142.5],
    ['squat max 142,5 kg', {}, 'squat', 142.5],
    ['bench max 225 lb', {}, 'bench', 102.06],
    ['bench max 225', { unit: 'lb' }, 'bench', 102.06],
    ['bench max 100 كيلو', { unit: 'lb' }, 'bench', 100],
    ['أقصى وزن ليا في الديدلفت ١٨٠ كيلو', {}, 'deadlift', 180],
    ['new bench PR 110', {}, 'bench', 110],
    ['i weigh 83 kg and my squat max is 160', {}, 'squat', 160],
    ['my squat max went from 180 to 185', {}, 'squat', 185],
  ])('is heard in "%s" (%j)', (typed, context, lift, kg) => {
    expect(read(typed, LIFTER, context)?.change).toEqual({ maxes: { [lift]: max(kg) } });
  });

  it('is told in the unit of the app', () => {
    // The load is stored in kilograms, but the user should read back the 225 that was typed and
    // not a converted figure.
    expect(read('bench max 225', LIFTER, { unit: 'lb' })).toMatchObject({
      ar: ['الماكس في البنش: ٢٢٥ رطل.'],
      en: ['Your bench max: 225 lb.'],
    });
  });

  it('stands beside those of the other lifts', () => {
    const maxes = read('squat max 200 and bench max 130', STRONG)?.change.maxes;
    // The deadlift isn't named and must keep its 240, although the other two are written in the
    // same change.
    expect(maxes).toEqual({ squat: max(200), bench: max(130), deadlift: max(240) });
  });

  // The Arabic row names the max once for three lifts. The English one splits at its commas, so
  // the later lifts depend on the max word in the rest of the message.
  it.each(['ماكس سكوات ١٨٠ وبنش ١٢٠ وديدلفت ٢٢٠', 'my maxes: squat 180, bench 120, deadlift 220'])(
    'is heard for each lift in "%s"',
    (typed) => {
      const maxes = { squat: max(180), bench: max(120), deadlift: max(220) };
      expect(read(typed)?.change).toEqual({ maxes });
    },
  );

  // "100x3" and "3 x 100" must give the same estimate as the set in words. The pull without
  // repetitions counts as a single, so its load comes back as 140.
  it.each<[string, string, number]>([
    ['bench did 100 for 3 reps rpe 8', 'bench', 116],
    ['شلت ١٠٠ كيلو بنش ٣ عدات ار بي اي ٨', 'bench', 116],
    ['squatted 100x3 @ rpe 8', 'squat', 116],
    ['did 3 x 100 on squat rpe 8', 'squat', 116],
    ['I pulled 140 kg deadlift', 'deadlift', 140],
  ])('is estimated from "%s"', (typed, lift, kg) => {
    expect(read(typed)?.change).toEqual({ maxes: { [lift]: { kg, source: 'e1rm', atUtc: NOW } } });
  });

  it('that was typed stays when a lighter set is told', () => {
    // The set of 5 with 100 kg is estimated at about 115.9 kg. The stored squat of 200 was typed
    // by the user, so the estimate is told and not saved.
    const answer = read('شلت ١٠٠ كيلو سكوات ٥ عدات', STRONG);
    expect(answer).toMatchObject({ change: {}, answerOnly: true });
    expect(answer?.en).toEqual([expect.stringContaining('squat max about 115.9 kg')]);
  });

  // Each row has a number near a lift that isn't a max: one above the limit, a percentage, counted
  // repetitions in two languages, minutes, and a target within a question.
  it.each([
    'squat max 600',
    'work at 80% of my squat max',
    'did 30 squats',
    'عملت ٣٠ سكوات',
    'did bench for 45 minutes',
    'how do I get my squat max to 200?',
  ])('none is heard in "%s"', (typed) => {
    // A null answer passes too, since only the absence of a max is asked for.
    expect(read(typed)?.change.maxes).toBeUndefined();
  });
});

// The first row expects the floor although the hole is typed, because the region is fitted to the
// lift. The row about the knee names no lift and relies on the deadlift as that region's default.
test.each([
  ['deadlift stalls in the hole', 'deadlift', 'off_floor'],
  ['bench stuck at lockout', 'bench', 'lockout'],
  ['مش عارف إزاي أقفل البنش', 'bench', 'lockout'],
  ['السكوات بيقف تحت', 'squat', 'hole'],
  ['بيعلق عند الركبة', 'deadlift', 'knees'],
  ['البار بطيء في البنش', 'bench', 'speed'],
])('"%s" tells where the %s gets stuck', (typed, lift, region) => {
  // The end date is 42 days after NOW, the 6 weeks that the answer promises.
  expect(read(typed)?.change).toEqual({
    weakPoints: [{ lift, region, source: 'coach_local', untilUtc: '2026-07-13T10:00:00.000Z' }],
  });
});

test.each<[string, PowerliftingSettings]>([
  ['percent, not rpe', { dosing: 'percent' }],
  ['i want rpe', { dosing: 'rpe' }],
  ['i pull sumo', { deadliftId: 'sumo_deadlift' }],
  ['الديدلفت عادي', { deadliftId: 'barbell_deadlift' }],
  ['بلعب لو بار', { squatId: 'dataset_1435' }],
  ['high bar squat', { squatId: 'dataset_1436' }],
  ['stop powerbuilding', { emphasis: 'powerlifting' }],
  ['بتمرن لوحدي من غير سبوتر', { spotter: false }],
  ["I don't have a spotter", { spotter: false }],
  ['معنديش حد بيسندني', { spotter: false }],
  ['I have a spotter', { spotter: true }],
  ['no strongman please', { strongman: false }],
  ['عايز سترونج مان', { strongman: true }],
  ['بلبس رباط ركبة', { gear: 'wraps' }],
  ['I wear knee sleeves', { gear: 'sleeves' }],
  ['I lift raw', { gear: 'raw' }],
])('"%s" sets %j', (typed, change) => {
  // The whole change is compared, so a phrase may set its own field and nothing beside it. That
  // matters for pairs such as "percent, not rpe", where the second word could set the opposite.
  expect(read(typed)?.change).toEqual(change);
});

// These share words with the table above but are questions, bare words or about other things: "raw
// eggs" isn't a choice of gear, and a busy low bar isn't a choice of squat.
test.each([
  'how do i fix my lockout on bench?',
  'rpe please',
  'بالنسبة للأكل',
  'I feel at 80% today',
  'wrist wraps',
  'raw eggs',
  'معنديش رباط ركبة',
  'لو بار مشغول',
  'do i need a spotter?',
  'في حد معايا النهارده',
])('"%s" changes nothing', (typed) => {
  // Both no answer at all and an answer with an empty change are accepted.
  expect(read(typed)?.change ?? {}).toEqual({});
});

it('turns others into powerlifters who ask for powerbuilding, not for raw', () => {
  // "Powerbuilding" is clear enough to switch the style, while a bare "raw" from a user of another
  // style must not.
  expect(read('عايز باور بيلدنج', OTHERS)).toMatchObject({
    style: 'powerlifting',
    change: { emphasis: 'powerbuilding' },
  });
  expect(read('raw', OTHERS)).toBeNull();
});

it('is applied as one change', () => {
  const profile = withSettings({ meet: MEET, startedAtUtc: '2026-01-01T00:00:00.000Z' });
  const answer = read('cancel the meet. squat max 150', profile);
  // Both clauses are reported as used, so neither of them is left over unanswered.
  expect(answer?.used).toEqual(['cancel the meet', 'squat max 150']);
  const changed = answer && applyPowerliftingCoach(profile, answer, NOW);
  // The meet must be gone as a key, the max added and the unrelated startedAtUtc kept, all in one
  // result.
  expect(changed?.powerlifting).toEqual({
    startedAtUtc: '2026-01-01T00:00:00.000Z',
    maxes: { squat: max(150) },
  });
  // Two clauses were understood, yet the version rises by one, because they are applied together.
  expect(changed?.preferenceVersion).toBe(profile.preferenceVersion + 1);
});
