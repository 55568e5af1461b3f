/*
 * Tests the validation of coach settings and the lines that describe them, using default profiles
 * with a few fields replaced. Accepted changes go through `changed`, which fails on a refusal and
 * checks the version step for every one of them; refusals are compared as whole results. The
 * description tests call the describer directly, without validating first, and compare the Arabic
 * and English texts exactly and in order.
 */
import type { CoachSettingsChange, TrainingProfile } from '@velmo/contracts';
import { CALISTHENICS_LADDERS } from '@velmo/exercise-catalog';
import { createDefaultProfile } from '@velmo/training-engine';
import { describe, expect, it, test } from 'vitest';
import { describeCoachSettingsChange } from '../lines/settings-lines';
import { validateCoachSettingsChange } from './settings-change';

/**
 * Handed to the validator in place of its default, the current time, so that a start time it fills
 * in can be compared exactly.
 */
const now = '2026-03-10T10:00:00.000Z';

function changed(change: CoachSettingsChange, before: Partial<TrainingProfile> = {}) {
  const profile = { ...createDefaultProfile(), ...before };
  const check = validateCoachSettingsChange({ change, profile, now });
  // Puts the issue codes into the failure message, and narrows the type so that callers can read
  // `profile` and `keys`.
  if (!check.ok) throw new Error(check.issues.join());
  // One step on, however many keys were written, and also when none were.
  expect(check.profile.preferenceVersion).toBe(profile.preferenceVersion + 1);
  return check;
}

describe('a change of the style', () => {
  // Each row holds the change, the profile fields set beforehand, the keys written and the fields
  // expected afterwards. The first shows how far a style reaches: calisthenics on a `ppl` profile
  // also writes the goal and the split, but not `style`. The fourth asks for weightlifting on a
  // default profile and writes nothing.
  test.each<[CoachSettingsChange, Partial<TrainingProfile>, string[], Partial<TrainingProfile>]>([
    [
      { style: 'calisthenics' },
      { split: 'ppl' },
      ['calisthenics', 'goal', 'split'],
      { goal: 'calisthenics', split: 'full_body' },
    ],
    [
      { style: 'crossfit' },
      { goal: 'calisthenics' },
      ['calisthenics', 'goal', 'style'],
      { goal: 'general', style: 'crossfit' },
    ],
    [{ style: 'weightlifting' }, { style: 'powerlifting' }, ['style'], { goal: 'hypertrophy' }],
    [{ style: 'weightlifting' }, {}, [], {}],
    [
      { hybridCalisthenics: { layout: 'alternating' } },
      {},
      ['hybridCalisthenics', 'style'],
      { style: 'hybrid_calisthenics' },
    ],
  ])('%j on %j writes %j', (change, before, keys, after) => {
    const check = changed(change, before);
    // The order of the keys counts here, not just which ones are present.
    expect(check.keys).toEqual(keys);
    expect(check.profile).toMatchObject(after);
    // `toMatchObject` ignores fields that `after` leaves out. This line therefore makes sure that
    // `style` is undefined in those rows, as when weightlifting replaces powerlifting.
    expect(check.profile.style).toBe(after.style);
  });
});

it('takes the formula’s own variety out of the way', () => {
  const { keys, profile } = changed(
    { varietyPreference: 'varied' },
    { trainingFormula: { variety: 0.1, targetRir: 3 } },
  );
  // The formula counts as written too, because its `variety` was dropped; `targetRir` has to
  // survive.
  expect(keys).toEqual(['varietyPreference', 'trainingFormula']);
  expect(profile.trainingFormula).toEqual({ targetRir: 3 });
});

it('keeps an older adult’s warm-up when only cardio is added', () => {
  // Neither 5 is in the change or set by the test, so both must come from the mix that applies to
  // this birth year, with the cardio days laid over it.
  const { profile } = changed({ trainingMix: { cardioDaysPerWeek: 2 } }, { birthYear: 1962 });
  expect(profile.trainingMix).toMatchObject({
    cardioDaysPerWeek: 2,
    warmupMinutes: 5,
    mobilityBlockMinutes: 5,
  });
});

it('removes what is cleared and what is the default', () => {
  const meet = { dateUtc: now, federation: 'ipf' } as const;
  const { profile } = changed(
    { powerlifting: { clear: ['meet'] }, calisthenics: { focus: 'strength' } },
    {
      powerlifting: { meet, dosing: 'rpe' },
      calisthenics: { skills: [], levels: {}, weighted: true, startedAtUtc: now, focus: 'muscle' },
    },
  );
  // The meet is gone and the dosing kept. The start time is `now` because the powerlifting
  // settings had none before.
  expect(profile.powerlifting).toEqual({ dosing: 'rpe', startedAtUtc: now });
  // The focus goes from muscle to strength, the default, and so is left out instead of stored.
  // `toEqual` treats a missing field and an undefined one alike.
  expect(profile.calisthenics).toEqual({
    ...{ skills: [], levels: {}, weighted: true, startedAtUtc: now, ladderVersion: 2 },
  });
});

/**
 * Levels count from zero, so the number of steps is the first level past the end of the ladder.
 * The case that uses it relies on the first ladder being the one for `push`.
 */
const pushSteps = CALISTHENICS_LADDERS[0]?.steps.length ?? 0;

// The changes are typed as unknown so that malformed ones can be written down. Issues come in the
// validator's order and are not merged: two bad levels give the same code twice. An empty
// preference counts as no setting at all.
test.each<[unknown, string[]]>([
  [null, ['INVALID_SETTINGS']],
  [[], ['INVALID_SETTINGS']],
  [{}, ['EMPTY_SETTINGS']],
  [{ varietyPreference: '' }, ['EMPTY_SETTINGS']],
  [{ birthYear: 1990, style: 'yoga' }, ['UNEXPOSED_FIELD', 'UNKNOWN_STYLE']],
  [{ varietyPreference: 'wild', tempoPreference: 'fast' }, ['UNKNOWN_VARIETY', 'UNKNOWN_TEMPO']],
  [{ trainingMix: 5 }, ['INVALID_TRAINING_MIX']],
  [{ trainingMix: { warmupMinutes: 2 } }, ['TRAINING_MIX_RANGE']],
  [{ calisthenics: [], style: 'calisthenics' }, ['INVALID_CALISTHENICS']],
  [{ calisthenics: { levels: { push: pushSteps, stairs: 0 } } }, ['UNKNOWN_LEVEL', 'UNKNOWN_LEVEL']],
  [{ calisthenics: { skills: ['planche', 'front_lever', 'back_lever'] } }, ['CALISTHENICS_RANGE']],
  [
    { crossfit: { level: 'hero' }, powerlifting: { clear: ['maxes'] } },
    ['CROSSFIT_SETTINGS', 'POWERLIFTING_SETTINGS'],
  ],
  [{ powerlifting: 'all' }, ['POWERLIFTING_SETTINGS']],
])('%j is refused: %j', (change, issues) => {
  const profile = createDefaultProfile();
  // Comparing the whole result also shows that no profile comes back with a refusal.
  expect(validateCoachSettingsChange({ change, profile, now })).toEqual({ ok: false, issues });
});

// The describer sets the order of the lines: `extrasInsideDuration` is first in its change but
// told last. Zero weekly minutes and an empty skills list are choices with lines of their own, and
// an empty `set` still gets a general line.
test.each<[CoachSettingsChange, [string, string][]]>([
  [
    {
      tempoPreference: 'slow',
      trainingMix: {
        extrasInsideDuration: true,
        weeklyCardioMinutes: 0,
        warmupMinutes: 5,
        cardioSessionMinutes: 30,
      },
      calisthenics: { levels: { push: 1 }, skills: [] },
    },
    [
      ['سرعة العدّة (التيمبو): بطيئة، نزول في ٣ ثواني', 'Lifting tempo: slow (3 s on the way down)'],
      ['تسخين قبل التمرين: ٥ د', 'Warm-up before training: 5 min'],
      ['مدة جلسة الكارديو: ٣٠ دقيقة', 'Cardio session: 30 min'],
      ['من غير هدف كارديو أسبوعي (ولا تذكير بيه)', 'No weekly cardio target (and no reminders for it)'],
      ['من غير مهارات، قوة بس', 'Strength only, no skill training'],
      ['ضغط: المستوى الجاي «ضغط أرضي وإيديك على مكان عالي»', 'Push-up: next level “Incline push-up”'],
      [
        'الإضافات جوه وقت التمرين (تمارين القوة أقل شوية)',
        'Extras are part of the duration (slightly shorter strength workouts)',
      ],
    ],
  ],
  [{ powerlifting: { clear: ['meet'] } }, [['البطولة اتشالت', 'Meet removed']]],
  [
    { powerlifting: { set: {} } },
    [['تغييرات في إعدادات الباور ليفتنج', 'Changes to your powerlifting settings']],
  ],
  [
    { powerlifting: { set: { maxes: { bench: { kg: 92.5, source: 'user', atUtc: now } }, spotter: false } } },
    [
      ['ماكس البنش: ٩٢٫٥ كجم', 'Max bench: 92.5 kg'],
      ['مفيش حد بيسندك في الرفع', 'Spotter: no'],
    ],
  ],
])('%j is told line by line', (change, lines) => {
  expect(describeCoachSettingsChange(change).map(({ ar, en }) => [ar, en])).toEqual(lines);
});

it('tells a max in the unit that the user lifts in', () => {
  const change = {
    powerlifting: { set: { maxes: { bench: { kg: 100, source: 'user', atUtc: now } } } },
  } as const;
  // 100 kg is about 220.46 lb and is told as a whole number. Without the second argument the table
  // above expects kilograms.
  expect(describeCoachSettingsChange(change, 'lb').map(({ en }) => en)).toEqual(['Max bench: 220 lb']);
});
