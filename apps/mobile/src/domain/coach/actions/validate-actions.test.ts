/*
 * Sends raw coach actions through the review and checks the verdicts, the changed profile and the
 * lines shown to the user. The list tests cover how actions build on one another, and the tables
 * judge one action at a time against a shared start state with a few values replaced. An issue of
 * '' stands for an accepted action. Expected values such as the goal 'hypertrophy' rest on that
 * start state, so changing it shifts many rows.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import type { CoachActionState } from './action-check';
import {
  adjust,
  adjustment,
  daysLater,
  endAll,
  exercises,
  formula,
  kneeInjury,
  limits,
  notifications,
  notify,
  nutrition,
  ofProfile,
  program,
  review,
  schedule,
  state,
} from './actions.testing';

describe('a list of actions', () => {
  it('lets each action see what the accepted ones before it changed, and nothing of the refused', () => {
    // The order matters: the third action must build on the first, the second must leave no trace,
    // and the last must meet the deload week that the fourth one started.
    const result = review([
      formula({ targetRir: 3 }),
      program({ goal: 'strength', split: 'custom' }),
      formula({ compoundRepMin: 5, compoundRepMax: 8 }),
      { kind: 'deload', on: true },
      { kind: 'deload', on: true },
    ]);
    // The two deload actions are equal, yet only the second is refused, because it is judged
    // against the running profile and not the stored one. One refusal is enough to make `ok` false
    // for the whole list.
    expect(result.issues).toEqual(['', 'NO_CUSTOM_SPLIT', '', '', 'DELOAD_ACTIVE']);
    expect(result.ok).toBe(false);
    // The goal stays 'hypertrophy' although the refused action asked for strength: an action
    // passes as a whole or not at all. `targetRir` from the first action survives the third, so
    // formula changes merge. Three accepted actions raise the version by three, and the two
    // refused ones add nothing.
    expect(result.profile).toMatchObject({
      goal: 'hypertrophy',
      trainingFormula: { targetRir: 3, compoundRepMin: 5, compoundRepMax: 8 },
      preferenceVersion: state.profile.preferenceVersion + 3,
    });
    // Two formula actions passed, but their keys stand here once, in the order in which they were
    // first written.
    expect(result.profileKeys).toEqual(['trainingFormula', 'trainingFormulaStartedAtUtc', 'deloadWeek']);
    // A refused action keeps the lines worked out before its refusal. Here that is the goal alone;
    // the split that caused the refusal has no line.
    expect(result.checks[1]?.lines.map(({ en }) => en)).toEqual([
      'Goal: strength (reps and rest change with it)',
    ]);
  });

  it('is cut after eight, and may be no list at all', () => {
    // All ten actions are the same, and the first eight pass even though the later ones change
    // nothing: a repeated formula isn't refused as NO_CHANGE. The ninth and tenth are refused for
    // their place in the list, whatever they ask for.
    const many = review(Array.from({ length: 10 }, () => formula({ targetRir: 3 })));
    expect(many.issues).toEqual([...Array(8).fill(''), 'TOO_MANY_ACTIONS', 'TOO_MANY_ACTIONS']);
    // An empty list has no refusal in it, yet `ok` must be false, as there is nothing to confirm.
    expect(review([])).toMatchObject({ ok: false, checks: [], accepted: [] });
    // Anything but an array gives a single refusal at index 0, so a caller that shows the checks
    // still has one to show.
    expect(review('all').checks).toEqual([
      { index: 0, kind: 'unknown', ok: false, issues: ['INVALID_ACTIONS'], lines: [] },
    ]);
  });

  it('switches notices on for the messages that follow, one a day', () => {
    const off = { notifications: { enabled: false, prefs: {} } };
    // With notifications off, a message on its own is refused. This is the baseline for the list
    // below, where an earlier action switches them on.
    expect(review([notify('workout')], off).issues).toEqual(['NOTIFICATIONS_OFF']);
    // Quiet hours that start and end at the same time are refused. The same action also asks to
    // switch notifications off, so the messages after it pass only if nothing of a refused action
    // is kept.
    const clash = notifications({ enabled: false, prefs: { quietStart: '22:00', quietEnd: '22:00' } });
    const { notices, issues, touched } = review(
      [notifications({ enabled: true }), clash, notify('workout'), notify('recovery')],
      off,
    );
    expect(issues).toEqual(['', 'QUIET_HOURS', '', '']);
    // Both messages land at 08:00 UTC but on 10 and 11 March: the second sees the first among the
    // running notices and moves on by a day.
    expect(notices.map(({ atUtc }) => atUtc)).toEqual([
      '2026-03-10T08:00:00.000Z',
      '2026-03-11T08:00:00.000Z',
    ]);
    // Each part is named once, although two messages touched 'coachNotices'.
    expect(touched).toEqual(['notifications', 'coachNotices']);
  });
});

// Each row holds the expected issue, one action, and the values that replace those of the start
// state; an explicit undefined takes a value away, as in the NO_PLACE row. For the nutrition
// targets, at 4, 4 and 9 kcal a gram, 100 g protein, 150 g carbs and 50 g fat make 400 + 600 + 450
// = 1450 kcal, too far from 2000. The accepted row makes 600 + 920 + 540 = 2060, so a small gap is
// let through.
test.each<[string, unknown, Partial<CoachActionState>]>([
  ['SCHEMA:daysPerWeek', schedule({ daysPerWeek: 7 }), {}],
  ['EMPTY', schedule({}), {}],
  ['WEEKDAYS', schedule({ weekdays: [1, 1] }), {}],
  ['DAYS_MISMATCH', schedule({ weekdays: [1, 2], daysPerWeek: 3 }), {}],
  ['NO_CHANGE', schedule({ daysPerWeek: 3, durationMinutes: 45 }), {}],
  ['EMPTY', formula({}), {}],
  ['EMPTY', program({}), {}],
  ['NO_CHANGE', program({ goal: 'hypertrophy' }), {}],
  ['INVALID_ADJUSTMENT', adjust({ kind: 'focusMuscle' }), {}],
  ['UNKNOWN_EXERCISE', adjust({ kind: 'avoidExercise', exerciseNames: ['zzzz'] }), {}],
  ['NOTHING_TO_END', endAll, {}],
  ['DUPLICATES', { kind: 'physiqueFocus', muscles: ['chest', 'chest'], weeks: 4 }, {}],
  ['UNKNOWN_EXERCISE', exercises({ exclude: ['no_such'] }), {}],
  ['CONFLICT', exercises({ exclude: ['plank'], lock: ['plank'] }), {}],
  ['UNKNOWN_PATTERN', limits({ avoidPatterns: ['moonwalk'] }), {}],
  ['CONFLICT', limits({ avoidPatterns: ['squat'], allowPatterns: ['squat'] }), {}],
  ['NO_DELOAD', { kind: 'deload', on: false }, {}],
  [
    'NO_PLACE',
    { kind: 'equipment', present: [], absent: [], areasOn: [], areasOff: [] },
    { equipment: undefined },
  ],
  [
    'UNKNOWN_EQUIPMENT',
    { kind: 'equipment', present: [], absent: ['bodyweight'], areasOn: [], areasOff: [] },
    {},
  ],
  ['CONFLICT', { kind: 'equipment', present: [], absent: [], areasOn: ['bars'], areasOff: ['bars'] }, {}],
  ['NO_CHANGE', { kind: 'place', placeId: 'gym' }, {}],
  ['UNKNOWN_PLACE', { kind: 'place', placeId: 'moon' }, {}],
  ['EMPTY', { kind: 'nutritionGoal', goal: null, targetsMode: null }, { nutrition: undefined }],
  ['NUTRITION_UNSET', nutrition({ field: 'regenerate', scope: 'week' }), { nutrition: undefined }],
  ['EMPTY_DISLIKE', nutrition({ field: 'dislike', keywords: [] }), {}],
  [
    'MACROS_MISMATCH',
    { kind: 'nutritionTargets', energyKcal: 2000, proteinG: 100, carbG: 150, fatG: 50 },
    {},
  ],
  ['', { kind: 'nutritionTargets', energyKcal: 2000, proteinG: 150, carbG: 230, fatG: 60 }, {}],
  ['EMPTY', notifications({}), {}],
])('%s for %j', (issue, action, changes) => {
  // The whole array is compared, so an action that gave a second issue would fail its row too.
  expect(review([action], changes).issues).toEqual([issue]);
});

// Each row holds an action, the replaced state, the expected part of the profile, and the Arabic
// and English lines in order. In the first row the weekdays [4, 0] are stored sorted as [0, 4] and
// give `daysPerWeek` 2, while the line keeps the order given. In the row that includes 'plank'
// again, the adjustment that named only that exercise goes, and the one that also names 'pushup'
// stays with 'pushup' alone.
test.each<[unknown, Partial<CoachActionState>, Partial<TrainingProfile>, [string, string][]]>([
  [
    schedule({ weekdays: [4, 0], durationMinutes: 60 }),
    {},
    { scheduledWeekdays: [0, 4], daysPerWeek: 2, durationMinutes: 60 },
    [
      ['أيام التمرين: الخميس، الحد', 'Training days: Thu, Sun'],
      ['مدة التمرين: ٦٠ دقيقة', 'Duration: 60 min'],
    ],
  ],
  [
    program({ goal: 'calisthenics', split: 'ppl' }),
    ofProfile({ split: 'upper_lower' }),
    { goal: 'calisthenics', split: 'ppl', preferenceVersion: 2 },
    [
      ['الهدف: كالستنكس (العدّات والراحة بتتغيّر معاه)', 'Goal: calisthenics (reps and rest change with it)'],
      ['التقسيمة: دفع وسحب ورجل', 'Split: push / pull / legs'],
    ],
  ],
  [
    { kind: 'settings', change: { style: 'calisthenics' } },
    ofProfile({ split: 'bro' }),
    { goal: 'calisthenics', split: 'full_body' },
    [
      ['أسلوب التمرين: كالستنكس', 'Training style: calisthenics'],
      ['التقسيمة: الجسم كله', 'Split: full body'],
    ],
  ],
  [
    formula({ resetToDefaults: true, targetRir: 3 }),
    {},
    { trainingFormula: { targetRir: 3 } },
    [['رجوع معادلة التمرين للإعدادات الافتراضية', 'Workout formula back to the usual settings']],
  ],
  [
    formula({ loadIncrementMultiplier: 1.5, autoregulateSets: false }),
    {},
    {},
    [
      ['خطوة زيادة الوزن: أكتر بـ٥٠٪', 'Size of each weight increase: 50% more'],
      ['وزن المجموعة الجاية مش بيتغيّر لوحده', "The next set's weight doesn't change by itself"],
    ],
  ],
  [
    exercises({ exclude: ['plank'] }),
    ofProfile({ favoriteExerciseIds: ['plank', 'pushup'], lockedExerciseIds: ['plank'] }),
    { excludedExerciseIds: ['plank'], favoriteExerciseIds: ['pushup'], lockedExerciseIds: [] },
    [['مش هيتحط في خطتك تاني: بلانك', 'Left out of your plan: Plank']],
  ],
  [
    exercises({ include: ['plank'] }),
    ofProfile({
      excludedExerciseIds: ['plank'],
      programAdjustments: [
        adjustment({ exerciseIds: ['plank'] }),
        adjustment({ id: 'two', exerciseIds: ['plank', 'pushup'] }),
      ],
    }),
    { excludedExerciseIds: [], programAdjustments: [adjustment({ id: 'two', exerciseIds: ['pushup'] })] },
    [['رجوع للخطة: بلانك', 'Back in the plan: Plank']],
  ],
  [
    endAll,
    ofProfile({
      programAdjustments: [
        kneeInjury,
        adjustment({ exerciseIds: ['plank'] }),
        adjustment({ id: 'less', kind: 'reduceMuscle', muscles: ['chest'] }),
      ],
    }),
    { programAdjustments: [kneeInjury] },
    [
      ['وقّف التركيز الحالي ومرّن كل العضلات زي العادة', 'End this focus and train all muscles as usual'],
      ['رجوع للتمرين العادي: الصدر', 'Back to normal training: chest'],
      ['رجوع للخطة: بلانك', 'Back in the plan: Plank'],
    ],
  ],
  [
    limits({ noFloor: true, avoidPatterns: ['jump'], allowPatterns: ['lunge'] }),
    ofProfile({ restrictedPatterns: ['lunge'] }),
    { adaptiveLimits: { seatedOnly: false, noFloor: true }, restrictedPatterns: ['jump'] },
    [
      ['من غير تمارين على الأرض', 'No floor exercises'],
      ['حركات متشالة من خطتك: jump', 'Movements left out: jump'],
      ['حركات رجعت مسموحة: لانج', 'Movements allowed again: lunge'],
    ],
  ],
  [
    nutrition({
      field: 'preferences',
      value: {
        allergies: ['sesame', 'peanut'],
        mealsPerDay: 4,
        budget: { tier: 2, currency: 'EGP' },
        diet: 'vegan',
        dislikedKeywords: ['kiwi', 'mango'],
      },
    }),
    {},
    {},
    [
      ['نظام الأكل: فيجان', 'Way of eating: vegan'],
      ['٤ وجبات في اليوم', 'Meals a day: 4'],
      ['ميزانية أكل جديدة', 'A new food budget'],
      ['هنسجّل حساسيتك: سمسم', 'Allergies to add: Sesame'],
      ['مش هيتحط في أكلك: مانجا', 'Left out of your meals: mango'],
    ],
  ],
  [
    { kind: 'settings', change: { trainingMix: { nudges: false } } },
    {},
    {},
    [['تعديل في الإعدادات', 'A change in your settings']],
  ],
  [
    { kind: 'settings', change: { tempoPreference: 'off', trainingMix: { nudges: false } } },
    {},
    {},
    [
      ['سرعة العدّة (التيمبو): مخفية', 'Lifting tempo: hidden'],
      ['تعديل في الإعدادات', 'A change in your settings'],
    ],
  ],
  [
    { kind: 'settings', change: { powerlifting: { set: { spotter: true, trainingMaxPct: 0.95 } } } },
    {},
    {},
    [
      ['فيه حد بيسندك في الرفع', 'Spotter: yes'],
      ['تغييرات في إعدادات الباور ليفتنج', 'Changes to your powerlifting settings'],
    ],
  ],
  [
    nutrition({ field: 'formula', value: { proteinGPerKg: 2, allowLeftovers: true } }),
    {},
    {},
    [
      ['بروتين ٢ جم لكل كيلو من وزنك', 'Protein: 2 g per kg of your weight'],
      ['تعديل في الإعدادات', 'A change in your settings'],
    ],
  ],
  [
    nutrition({ field: 'formula', value: { rateKgPerWeek: 0.5 } }),
    { nutrition: { enabled: true, unit: 'lb' } },
    {},
    [
      [
        'تغيّر الوزن: ١٫١ رطل في الأسبوع (جوه الحد الآمن)',
        'Weight change: 1.1 lb a week (kept to a safe pace)',
      ],
    ],
  ],
  [
    notifications({ prefs: { coach: false, quietStart: '23:00' } }),
    {},
    {},
    [
      ['تنبيه رسايل كيفو: مقفول', 'Messages from Kivo: off'],
      ['ساعات الهدوء: ١١:٠٠ م–٨:٠٠ ص', 'Quiet hours: 11:00 PM–8:00 AM'],
    ],
  ],
])('%j says and does the same', (action, changes, profile, lines) => {
  const result = review([action], changes);
  expect(result.issues).toEqual(['']);
  // This is a partial match, so a row with {} here says nothing about the profile and tests the
  // lines alone.
  expect(result.profile).toMatchObject(profile);
  // The lines must match in full and in order, so an extra or missing one fails. Numbers are
  // converted for the reader: 0.5 kg a week reads as 1.1 lb when the unit is 'lb', and a
  // multiplier of 1.5 reads as 50% more.
  expect(result.checks[0]?.lines.map(({ ar, en }) => [ar, en])).toEqual(lines);
});

// In both rows the focus lasts two weeks longer than the time between photos: 6 gives 8, and 2
// gives 4.
test.each([
  [6, 8],
  [2, 4],
])('photos every %d weeks give a focus of %d weeks', (everyWeeks, weeks) => {
  const physique = { lagging: ['chest'] as const, everyWeeks };
  // `weeks: null` leaves the length open, so it has to come from `everyWeeks`. The muscle is one
  // that the photos show as lagging, which is why the line about the check-in is expected below.
  const { checks, profile } = review([{ kind: 'physiqueFocus', muscles: ['chest'], weeks: null }], {
    physique,
  });
  // The end is counted in whole weeks: 8 weeks are 56 days, and 4 weeks are 28.
  expect(profile.programAdjustments?.[0]?.endsAtUtc).toBe(daysLater(weeks * 7));
  expect(checks[0]?.lines[1]?.en).toBe('From your latest photo check-in');
});

test('only the phone itself makes up for a missed day', () => {
  // All the other hints are null or empty, so the verdict turns on `makeUpDay` alone.
  const hints = {
    ...{
      todayDurationMinutes: null,
      todayEnergy: null,
      muscleEmphasis: [],
      painRegions: [],
      painPattern: null,
    },
    ...{ goalEmphasis: null, unavailableEquipmentIds: [], makeUpDay: '2026-03-09' },
  };
  const action = { kind: 'session', hints };
  expect(review([action]).issues).toEqual(['MAKEUP_DAY_ENGINE_ONLY']);
  // The same action passes once its source is 'coach_local'; nothing else about it differs.
  expect(review([action], {}, [], 'coach_local').issues).toEqual(['']);
});
