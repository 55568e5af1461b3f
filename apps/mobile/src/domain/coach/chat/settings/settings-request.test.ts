/*
 * Runs whole messages through the settings reader and checks the change, the text that is left
 * over and the counting of days. Most tables pair a message with one part of the draft, where
 * `undefined` stands for no change of that part. The profile matters as much as the words, because
 * a value that is set already is no change: switching on is tried on a plain lifter, switching off
 * on one who has the extras.
 */
import type { CoachSettingsChange, TrainingProfile } from '@velmo/contracts';
import { createDefaultProfile, OFF_TRAINING_MIX } from '@velmo/training-engine';
import { describe, expect, it, test } from 'vitest';
import { validateCoachSettingsChange } from '../../actions/settings-change';
import { foldMessage } from '../fold-message';
import { countIn } from './count-in';
import { interpretSettingsRequest } from './settings-request';

/**
 * Fixed, since the extras somebody has without choosing depend on age and so on the date.
 */
const now = '2026-03-10T10:00:00.000Z';
const LIFTER = createDefaultProfile();
/** With every extra around lifting. */
const BUSY: TrainingProfile = {
  ...LIFTER,
  trainingMix: {
    ...OFF_TRAINING_MIX,
    warmupMinutes: 5,
    cooldownMinutes: 5,
    cardioDaysPerWeek: 2,
    mobilitySessionsPerWeek: 1,
    stretchSessionsPerWeek: 1,
  },
};

/**
 * Folded first, because the reader expects folded text: "الأسبوع" and "مرة" are matched in their
 * folded spelling.
 */
const read = (text: string, profile = LIFTER) =>
  interpretSettingsRequest(foldMessage(text), profile, { now });

type Mix = CoachSettingsChange['trainingMix'];

describe('the extras around lifting', () => {
  // Numbers are brought into range: 6 days of cardio become 4 and a warm-up of 10 minutes becomes
  // 8. An extra without a number gets a starting value, such as 1 day or 5 minutes. A length
  // alone, "cardio 20 min", asks for nothing, and neither does a wish for one day or a question.
  test.each<[string, Mix]>([
    ['cardio 2 days a week', { cardioDaysPerWeek: 2 }],
    ['cardio 6 days a week', { cardioDaysPerWeek: 4 }],
    ['كارديو مرتين في الأسبوع', { cardioDaysPerWeek: 2 }],
    ['أريد كارديو ثلاث مرات في الأسبوع', { cardioDaysPerWeek: 3 }],
    ['30 min cardio 3 times a week', { cardioDaysPerWeek: 3 }],
    ['zone 2 cardio 3 days a week', { cardioDaysPerWeek: 3 }],
    ['add cardio', { cardioDaysPerWeek: 1 }],
    ['زودلي كارديو', { cardioDaysPerWeek: 1 }],
    ['عايز اعمل كارديو كل يوم', { cardioDaysPerWeek: 4 }],
    ['i want 5 days a week with cardio', undefined],
    ['add hiit cardio', { cardioStyle: 'intervals' }],
    ['10 min cardio at the end', undefined],
    ['cardio 20 min', undefined],
    ['cardio 9 days or three times a week', undefined],
    ['warm up 10 min', { warmupMinutes: 8 }],
    ['عايز تسخين ٥ دقايق', { warmupMinutes: 5 }],
    ['2 warm up sets', undefined],
    ['stretch at the end', undefined],
    ['add stretching at the end', { cooldownMinutes: 5 }],
    ['ضيف إطالة بعد التمرين', { cooldownMinutes: 5 }],
    ['add a warm-up and a cool-down', { warmupMinutes: 5, cooldownMinutes: 5 }],
    ['عايز تسخين وتبريد', { warmupMinutes: 5, cooldownMinutes: 5 }],
    ['mobility twice a week', { mobilitySessionsPerWeek: 2 }],
    ['add mobility 10 min at the end', { mobilityBlockMinutes: 8 }],
    ['mobility 10 min at the end', undefined],
    ['functional training 2 times a week', { functionalSessionsPerWeek: 2 }],
    ['fit the warm up in my workout time', undefined],
    ['fit the extras within my workout time', { extrasInsideDuration: true }],
    ['الإضافات فوق الوقت', { extrasInsideDuration: false }],
    ['no cardio today', undefined],
    ['بلاش كارديو بكره', undefined],
    ['why no cardio?', undefined],
    ['i have no idea', undefined],
  ])('"%s" changes them by %j', (text, mix) => {
    expect(read(text)?.change.trainingMix).toEqual(mix);
  });

  // Taking cardio away clears its days and its weekly minutes; "no cardio days" speaks of the days
  // alone.
  const NO_CARDIO = { cardioDaysPerWeek: 0, weeklyCardioMinutes: 0 };
  // A switch carries over to a bare neighbour: "turn off cardio and mobility" clears both, while
  // "i like mobility" stands for itself. A negated "drop" or "add" changes nothing.
  test.each<[string, Mix]>([
    ['no cardio', NO_CARDIO],
    ['بلاش كارديو', NO_CARDIO],
    ['لا أريد الكارديو', NO_CARDIO],
    ['no cardio days', { cardioDaysPerWeek: 0 }],
    ['turn off cardio and mobility', { ...NO_CARDIO, mobilitySessionsPerWeek: 0 }],
    ['شيل الكارديو والإطالة', { ...NO_CARDIO, stretchSessionsPerWeek: 0 }],
    ['no warm up', { warmupMinutes: 0 }],
    ['no cardio or stretching', { ...NO_CARDIO, stretchSessionsPerWeek: 0 }],
    ['no cardio, i like mobility', NO_CARDIO],
    ["i don't want to drop cardio", undefined],
    ["i don't want to add cardio", undefined],
    ['متشيلش الكارديو', undefined],
    [
      'حديد بس',
      {
        warmupMinutes: 0,
        cooldownMinutes: 0,
        cardioDaysPerWeek: 0,
        mobilitySessionsPerWeek: 0,
        stretchSessionsPerWeek: 0,
      },
    ],
  ])('"%s" takes them away by %j', (text, mix) => {
    // With the plain lifter these zeros would equal what is set and drop out of the change.
    expect(read(text, BUSY)?.change.trainingMix).toEqual(mix);
  });

  it('start from what users of 60 and over have without choosing', () => {
    // Born in 1960 is at least 65 at the fixed time, so a warm-up is there without being stored,
    // and removing it is a real change. For the younger default profile it is none.
    const older = { ...LIFTER, birthYear: 1960 };
    expect(read('no warm up', LIFTER)).toBeNull();
    expect(read('no warm up', older)?.change).toEqual({ trainingMix: { warmupMinutes: 0 } });
  });
});

// Here the whole change is compared, so a stray extra field fails the row. "No" turns the meaning
// round: "بلاش تنويع" asks for consistent exercises and "مش عايز نفس التمارين" for varied ones.
test.each<[string, CoachSettingsChange | undefined]>([
  ['slow tempo', { tempoPreference: 'slow' }],
  ['hide tempo', { tempoPreference: 'off' }],
  ['اظهر سرعة التكرار', { tempoPreference: 'standard' }],
  ['tempo', undefined],
  ['keep the same exercises', { varietyPreference: 'consistent' }],
  ['stop changing my exercises', { varietyPreference: 'consistent' }],
  ['متغيرش التمارين', { varietyPreference: 'consistent' }],
  ['بلاش تنويع', { varietyPreference: 'consistent' }],
  ['more variety', { varietyPreference: 'varied' }],
  ['زهقت من نفس التمارين', { varietyPreference: 'varied' }],
  ['مش عايز نفس التمارين', { varietyPreference: 'varied' }],
  ['i want crossfit', { style: 'crossfit' }],
  ['التيمبو مضايقني شيله', { tempoPreference: 'off' }],
  ['بكره الكروسفت', undefined],
  ['stop calisthenics, i want powerlifting', { style: 'powerlifting' }],
  ['عايز حديد وكالستنكس', { style: 'hybrid_calisthenics' }],
  [
    'gym and calisthenics on alternating days',
    { style: 'hybrid_calisthenics', hybridCalisthenics: { layout: 'alternating' } },
  ],
  ['i want calisthenics', { calisthenics: { mode: true } }],
  ['my squat max is 140', undefined],
  ['ركبتي واجعاني', undefined],
  ['thanks coach', undefined],
])('"%s" changes the settings by %j', (text, change) => {
  const draft = read(text);
  expect(draft?.change).toEqual(change);
  // Rows that expect no change end here; the others also need lines to show and have to pass the
  // validator.
  if (!draft) return;
  expect(draft.lines).not.toEqual([]);
  expect(validateCoachSettingsChange({ change: draft.change, profile: LIFTER, now })).toMatchObject({
    ok: true,
  });
});

describe('what is left over', () => {
  // Clauses are cut by their place and not by searching for their words: in the second row the
  // earlier "no cardio" stays, as it belongs to another clause. Joining words and commas stay too.
  test.each([
    ['no cardio, explain my program', ', explain my program'],
    ['explain no cardio to me, no cardio', 'explain no cardio to me,'],
    ['more chest and no cardio and 45 minutes', 'more chest and and 45 minutes'],
  ])('of "%s" is "%s"', (text, remaining) => {
    expect(read(text, BUSY)?.remaining).toBe(remaining);
  });

  it('holds what else is wanted of a style that stays', () => {
    const draft = read('crossfit 20 minutes, no warm up', { ...BUSY, style: 'crossfit' });
    // The style is crossfit already, so its clause is not used up and its 20 minutes are left for
    // another reader.
    expect(draft?.remaining).toBe('crossfit 20 minutes,');
  });
});

// The number of the heart rate zone is no count. A number out of range ends the search, so "9 days
// or three" does not become 3. "constructor" is a name that plain objects inherit, which a
// careless word lookup would find.
test.each([
  ['zone 2 cardio 3 days', 3],
  ['٤ مرات', 4],
  ['تلات مرات', 3],
  ['9 days or three', undefined],
  ['constructor', undefined],
])('"%s" counts %s', (text, count) => {
  expect(countIn(text, 0, 7)).toBe(count);
});
