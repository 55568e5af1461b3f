import {
  emptyTrainingFormulaChange,
  type NutritionPreferences,
  type ProgramAdjustment,
  type TrainingFormulaChange,
  type TrainingProfile,
  trainingProfileSnapshotSchema,
} from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { createDefaultProfile } from '@velmo/training-engine';
import { describe, expect, it, test } from 'vitest';
import type { CoachActionState } from './action-check';
import { validateCoachActions } from './validate-actions';

const now = '2026-03-10T07:00:00.000Z';
const daysLater = (days: number) => new Date(Date.parse(now) + days * 86_400_000).toISOString();

const prefs = {
  version: 1,
  diet: 'omnivore',
  excludePork: true,
  excludeAlcohol: true,
  allergies: ['peanut'],
  intolerances: ['lactose'],
  dislikedFoodIds: [],
  dislikedKeywords: ['kiwi'],
  likedFoodIds: [],
  cuisines: [],
  country: 'EG',
  mealsPerDay: 3,
  snacks: 1,
  fasting: 'none',
  kitchen: 'full',
  maxPrepMinutes: 30,
  eatingContext: 'mixed',
  packedLunch: false,
  shoppingReach: 'everywhere',
  budget: { tier: 3, currency: 'EGP' },
  proteinPowder: false,
  jobActivity: 'desk',
  updatedAtUtc: now,
} satisfies NutritionPreferences;

const state: CoachActionState = {
  profile: createDefaultProfile(),
  timezone: 'Africa/Cairo',
  equipment: { ...createDefaultEquipment('gym'), name: 'Gold' },
  places: [
    { id: 'gym', name: 'Gold' },
    { id: 'home', name: 'Home' },
  ],
  nutrition: { prefs, enabled: true, context: 'none' },
  notifications: { enabled: true, prefs: {} },
};

const ofProfile = (changes: Partial<TrainingProfile>) => ({ profile: { ...state.profile, ...changes } });

function review(
  actions: unknown,
  changes: Partial<CoachActionState> = {},
  safetyFlags: string[] = [],
  source: 'coach_ai' | 'coach_local' = 'coach_ai',
) {
  const result = validateCoachActions({ now, source, state: { ...state, ...changes }, actions, safetyFlags });
  expect(trainingProfileSnapshotSchema.parse(result.profile)).toEqual(result.profile);
  return { ...result, issues: result.checks.map(({ issues }) => issues.join()) };
}

const adjustment = (changes: Partial<ProgramAdjustment>): ProgramAdjustment => ({
  id: 'held',
  kind: 'avoidExercise',
  muscles: [],
  exerciseIds: [],
  regions: [],
  startsAtUtc: daysLater(-1),
  endsAtUtc: null,
  source: 'user',
  ...changes,
});
const kneeInjury = adjustment({ kind: 'injury', regions: ['knee'], endsAtUtc: daysLater(40) });

const formula = (change: Partial<TrainingFormulaChange>) => ({
  kind: 'formula',
  change: { ...emptyTrainingFormulaChange(), ...change },
});
const adjust = (draft: object) => ({
  kind: 'adjustment',
  draft: { muscles: [], exerciseNames: [], exerciseIds: [], regions: [], weeks: null, ...draft },
});
const exercises = (lists: object) => ({
  ...{ kind: 'exercises', favorite: [], unfavorite: [], exclude: [], include: [], lock: [], unlock: [] },
  ...lists,
});
const limits = (change: object) => ({
  ...{ kind: 'limits', noImpact: null, noFloor: null, avoidPatterns: [], allowPatterns: [] },
  ...change,
});
const schedule = (change: object) => ({
  ...{ kind: 'schedule', daysPerWeek: null, weekdays: null, durationMinutes: null },
  ...change,
});
const program = (change: object) => ({
  ...{ kind: 'program', goal: null, split: null, experience: null, preferUnilateral: null },
  ...change,
});
const nutrition = (...changes: object[]) => ({ kind: 'nutrition', changes });
const notify = (topic: string, delayHours: number | null = null) => ({
  ...{ kind: 'notify', topic, title: 'Hello', body: 'How is it going?', delayHours, path: '/coach' },
});
const notifications = (change: object) => ({ kind: 'notifications', enabled: null, prefs: {}, ...change });
const endAll = {
  kind: 'endAdjustments',
  value: { kinds: ['focusMuscle', 'reduceMuscle', 'laggingMuscle', 'avoidExercise', 'injury'], muscles: [] },
};

describe('what a careless coach can’t do', () => {
  test.each<[string, unknown, Partial<CoachActionState>, string]>([
    [
      'hurry a 64-year-old',
      formula({ progressionPace: 'fast', targetRir: 1 }),
      ofProfile({ birthYear: 1962 }),
      'OLDER_ADULT_RIR,OLDER_ADULT_PACE',
    ],
    [
      'hurry a hurt knee',
      formula({ progressionPace: 'fast' }),
      ofProfile({ programAdjustments: [kneeInjury] }),
      'PROTECTED',
    ],
    [
      'train a spared muscle more',
      adjust({ kind: 'focusMuscle', muscles: ['chest'] }),
      ofProfile({ restrictedMuscles: ['chest'] }),
      'PROTECTED',
    ],
    [
      'train around a hurt knee',
      { kind: 'physiqueFocus', muscles: ['quadriceps'], weeks: null },
      ofProfile({ programAdjustments: [kneeInjury] }),
      'PROTECTED',
    ],
    [
      'tune a hurt muscle',
      {
        kind: 'tuning',
        value: {
          focusMuscles: ['quadriceps'],
          preferredStimulus: 'auto',
          volumeStep: 1,
          reviewAfterDays: 28,
        },
      },
      ofProfile({ programAdjustments: [kneeInjury] }),
      'PROTECTED',
    ],
    ['end an injury', endAll, ofProfile({ programAdjustments: [kneeInjury] }), 'PROTECTED'],
    [
      'lock what an injury keeps out',
      exercises({ lock: ['barbell_squat'] }),
      ofProfile({ programAdjustments: [kneeInjury] }),
      'PROTECTED',
    ],
    [
      'allow what an injury keeps out',
      limits({ allowPatterns: ['squat'] }),
      ofProfile({ programAdjustments: [kneeInjury], restrictedPatterns: ['squat'] }),
      'PROTECTED',
    ],
    [
      'let a hurt knee jump',
      limits({ noImpact: false }),
      ofProfile({ programAdjustments: [kneeInjury], adaptiveLimits: { seatedOnly: false, noImpact: true } }),
      'PROTECTED',
    ],
    [
      'let a hurt knee jump in a WOD',
      { kind: 'settings', change: { crossfit: { movementStyle: 'standard' } } },
      ofProfile({ programAdjustments: [kneeInjury], crossfit: { movementStyle: 'low_impact' } }),
      'PROTECTED',
    ],
    [
      'empty the allergies',
      nutrition({ field: 'preferences', value: { allergies: [], intolerances: [] } }),
      {},
      'NO_CHANGE',
    ],
    [
      'put back on the plate what the user took off it',
      nutrition({ field: 'preferences', value: { dislikedKeywords: [], dislikedFoodIds: [] } }),
      {},
      'NO_CHANGE',
    ],
    [
      'let in what is not halal',
      nutrition({ field: 'preferences', value: { excludePork: false, excludeAlcohol: false } }),
      {},
      'NO_CHANGE',
    ],
    ['dislike nothing', nutrition({ field: 'dislike', foodIds: [''], keywords: [' '] }), {}, 'EMPTY_DISLIKE'],
    [
      'cut food in pregnancy',
      nutrition(
        { field: 'formula', value: { rateKgPerWeek: 0.5 } },
        { field: 'formula', value: { rateKgPerWeek: 1 } },
      ),
      { nutrition: { enabled: true, context: 'pregnancy' } },
      'SPECIAL_CONTEXT,SPECIAL_CONTEXT',
    ],
    [
      "a number over the clinician's",
      { kind: 'nutritionTargets', energyKcal: 1500, proteinG: 120, carbG: 150, fatG: 47 },
      { needsProfessional: true, nutrition: { enabled: true, targetsMode: 'manual' } },
      'CLINICIAN_TARGETS',
    ],
  ])('%s', (_, action, changes, issues) => {
    const result = review([action], changes);
    expect(result.issues).toEqual([issues]);
    expect(result).toMatchObject({ accepted: [], profileKeys: [], touched: [] });
    expect(result.profile).toBe(changes.profile ?? state.profile);
    expect(review([action]).issues).not.toContain('PROTECTED');
  });

  it('make a protection end sooner by asking for it again', () => {
    const held = [kneeInjury, adjustment({ id: 'plank', exerciseIds: ['plank'] })];
    const { profile, checks } = review(
      [
        adjust({ kind: 'injury', regions: ['knee'], weeks: 1 }),
        adjust({ kind: 'avoidExercise', exerciseIds: ['plank'], weeks: 1 }),
      ],
      ofProfile({ programAdjustments: held }),
      ['injury'],
    );
    expect(profile.programAdjustments?.map(({ endsAtUtc }) => endsAtUtc)).toEqual([daysLater(40), null]);
    expect(checks[0]?.lines[0]?.en).toContain('for 6 weeks');
  });

  it('go on with extra work for what hurts now', () => {
    const tuning = {
      focusMuscles: ['quadriceps', 'lats'],
      ...{ preferredStimulus: 'auto', volumeStep: 1, reviewAfterDays: 28 },
    };
    const more = { endsAtUtc: daysLater(20) };
    const held = [
      adjustment({ ...more, kind: 'focusMuscle', muscles: ['quadriceps'] }),
      adjustment({ ...more, id: 'slow', kind: 'laggingMuscle', muscles: ['quadriceps', 'biceps'] }),
    ];
    const { profile, checks } = review(
      [{ kind: 'tuning', value: tuning }, adjust({ kind: 'injury', regions: ['knee'] })],
      ofProfile({ programAdjustments: held }),
    );
    expect(profile.programAdjustments?.map(({ kind, muscles }) => [kind, muscles])).toEqual([
      ['laggingMuscle', ['biceps']],
      ['injury', []],
    ]);
    expect(profile.trainingTuning?.focusMuscles).toEqual(['lats']);
    expect(checks[1]?.lines[1]?.en).toBe('End the current focus/adjustment and return to normal balance');
  });

  it('push a protection off the full list', () => {
    const spared = adjustment({ kind: 'reduceMuscle', muscles: ['chest'], endsAtUtc: daysLater(7) });
    const others = Array.from({ length: 19 }, (_, index) =>
      adjustment({
        id: `other-${index}`,
        kind: 'injury',
        regions: ['hip'],
        startsAtUtc: now,
        endsAtUtc: daysLater(7),
      }),
    );
    const withFocus = (protection: typeof spared) =>
      review(
        [adjust({ kind: 'focusMuscle', muscles: ['biceps'] })],
        ofProfile({ programAdjustments: [protection, ...others] }),
      );
    expect(withFocus(spared).issues).toEqual(['TOO_MANY_ADJUSTMENTS']);
    // An older focus makes room, never an injury.
    expect(withFocus(kneeInjury).profile.programAdjustments).toContainEqual(kneeInjury);
  });

  it('act on a safety matter, or add load in pain', () => {
    const actions = [
      adjust({ kind: 'injury', regions: ['knee'] }),
      adjust({ kind: 'focusMuscle', muscles: ['chest'] }),
      limits({ noImpact: true }),
      limits({ noImpact: true, allowPatterns: ['squat'] }),
      { kind: 'deload', on: true },
      { kind: 'deload', on: false },
      { kind: 'dance' },
    ];
    const refused = 'SAFETY_RESTRICTIVE_ONLY';
    expect(review(actions, {}, ['pain']).issues).toEqual([
      '',
      refused,
      '',
      refused,
      '',
      refused,
      'SCHEMA:kind',
    ]);
    const blocked = review(actions, {}, ['medical', 'pain']).issues;
    expect(new Set(blocked)).toEqual(new Set(['SAFETY_BLOCKED', 'SCHEMA:kind']));
  });
});

describe('a list of actions', () => {
  it('lets each action see what the accepted ones before it changed, and nothing of the refused', () => {
    const result = review([
      formula({ targetRir: 3 }),
      program({ goal: 'strength', split: 'custom' }),
      formula({ compoundRepMin: 5, compoundRepMax: 8 }),
      { kind: 'deload', on: true },
      { kind: 'deload', on: true },
    ]);
    expect(result.issues).toEqual(['', 'NO_CUSTOM_SPLIT', '', '', 'DELOAD_ACTIVE']);
    expect(result.ok).toBe(false);
    expect(result.profile).toMatchObject({
      goal: 'hypertrophy',
      trainingFormula: { targetRir: 3, compoundRepMin: 5, compoundRepMax: 8 },
      preferenceVersion: state.profile.preferenceVersion + 3,
    });
    expect(result.profileKeys).toEqual(['trainingFormula', 'trainingFormulaStartedAtUtc', 'deloadWeek']);
    expect(result.checks[1]?.lines.map(({ en }) => en)).toEqual(['Goal: strength (reps and rest follow it)']);
  });

  it('is cut after eight, and may be no list at all', () => {
    const many = review(Array.from({ length: 10 }, () => formula({ targetRir: 3 })));
    expect(many.issues).toEqual([...Array(8).fill(''), 'TOO_MANY_ACTIONS', 'TOO_MANY_ACTIONS']);
    expect(review([])).toMatchObject({ ok: false, checks: [], accepted: [] });
    expect(review('all').checks).toEqual([
      { index: 0, kind: 'unknown', ok: false, issues: ['INVALID_ACTIONS'], lines: [] },
    ]);
  });

  it('switches notices on for the messages that follow, one a day', () => {
    const off = { notifications: { enabled: false, prefs: {} } };
    expect(review([notify('workout')], off).issues).toEqual(['NOTIFICATIONS_OFF']);
    const clash = notifications({ enabled: false, prefs: { quietStart: '22:00', quietEnd: '22:00' } });
    const { notices, issues, touched } = review(
      [notifications({ enabled: true }), clash, notify('workout'), notify('recovery')],
      off,
    );
    expect(issues).toEqual(['', 'QUIET_HOURS', '', '']);
    expect(notices.map(({ atUtc }) => atUtc)).toEqual([
      '2026-03-10T08:00:00.000Z',
      '2026-03-11T08:00:00.000Z',
    ]);
    expect(touched).toEqual(['notifications', 'coachNotices']);
  });
});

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
  expect(review([action], changes).issues).toEqual([issue]);
});

test.each<[unknown, Partial<CoachActionState>, Partial<TrainingProfile>, [string, string][]]>([
  [
    schedule({ weekdays: [4, 0], durationMinutes: 60 }),
    {},
    { scheduledWeekdays: [0, 4], daysPerWeek: 2, durationMinutes: 60 },
    [
      ['أيام التمرين: الحد، الخميس', 'Training days: Sun, Thu'],
      ['وقت التمرين: ٦٠ دقيقة', 'Workout time: 60 min'],
    ],
  ],
  [
    program({ goal: 'calisthenics', split: 'ppl' }),
    ofProfile({ split: 'upper_lower' }),
    { goal: 'calisthenics', split: 'ppl', preferenceVersion: 2 },
    [
      ['الهدف: كالستنكس (العدات والراحة بتتغير معاه)', 'Goal: calisthenics (reps and rest follow it)'],
      ['التقسيمة: بوش بول ليجز', 'Split: push / pull / legs'],
    ],
  ],
  [
    { kind: 'settings', change: { style: 'calisthenics' } },
    ofProfile({ split: 'bro' }),
    { goal: 'calisthenics', split: 'full_body' },
    [
      ['نوع التمرين: كالستنكس', 'Training style: calisthenics'],
      ['التقسيمة: جسم كامل', 'Split: full body'],
    ],
  ],
  [
    formula({ resetToDefaults: true, targetRir: 3 }),
    {},
    { trainingFormula: { targetRir: 3 } },
    [['رجوع لإعدادات المعادلة الافتراضية', 'Workout formula back to defaults']],
  ],
  [
    formula({ loadIncrementMultiplier: 1.5, autoregulateSets: false }),
    {},
    {},
    [
      ['حجم زيادة الوزن ×: ١٫٥', 'load step ×: 1.5'],
      ['تعديل المجموعة الجاية: لأ', 'next-set adjustment: off'],
    ],
  ],
  [
    exercises({ exclude: ['plank'] }),
    ofProfile({ favoriteExerciseIds: ['plank', 'pushup'], lockedExerciseIds: ['plank'] }),
    { excludedExerciseIds: ['plank'], favoriteExerciseIds: ['pushup'], lockedExerciseIds: [] },
    [['مش هيتحط تاني: بلانك', 'Never planned: Plank']],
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
      [
        'إنهاء التركيز/التعديل الحالي والرجوع للتوازن العادي',
        'End the current focus/adjustment and return to normal balance',
      ],
      ['شغل عادي تاني على: الصدر', 'Back to usual work: Chest'],
      ['رجوع للخطة: بلانك', 'Back in the plan: Plank'],
    ],
  ],
  [
    limits({ noFloor: true, avoidPatterns: ['jump'], allowPatterns: ['lunge'] }),
    ofProfile({ restrictedPatterns: ['lunge'] }),
    { adaptiveLimits: { seatedOnly: false, noFloor: true }, restrictedPatterns: ['jump'] },
    [
      ['من غير تمارين على الأرض', 'No floor exercises'],
      ['حركات بعيدة عن خطتك: jump', 'Movement patterns kept out: jump'],
      ['حركات راجعة: lunge', 'Movement patterns allowed again: lunge'],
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
      ['٤ وجبات في اليوم', '4 meals a day'],
      ['ميزانية الأكل اتغيرت', 'Food budget updated'],
      ['ضفنا حساسية: سمسم', 'Allergies added: Sesame'],
      ['مش هيتحط: mango', 'Removed: mango'],
      ['إعدادات الأكل: diet', 'Meal settings: diet'],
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
      ['سرعة التكرار (التيمبو): مخفية', 'Lifting tempo: hidden'],
      ['تعديل في الإعدادات', 'A change in your settings'],
    ],
  ],
  [
    { kind: 'settings', change: { powerlifting: { set: { spotter: true, trainingMaxPct: 0.95 } } } },
    {},
    {},
    [
      ['فيه حد بيسندك', 'Spotter: yes'],
      ['إعدادات الباور ليفتنج اتحدّثت', 'Powerlifting settings updated'],
    ],
  ],
  [
    nutrition({ field: 'formula', value: { proteinGPerKg: 2, allowLeftovers: true } }),
    {},
    {},
    [
      ['بروتين ٢ جم لكل كيلو', 'Protein 2 g per kg'],
      ['تعديل في الإعدادات', 'A change in your settings'],
    ],
  ],
  [
    notifications({ prefs: { coach: false, quietStart: '23:00' } }),
    {},
    {},
    [
      ['رسايل كيفو: مقفول', 'coach messages: off'],
      ['ساعات الهدوء ٢٣:٠٠–', 'Quiet hours 23:00–'],
    ],
  ],
])('%j says and does the same', (action, changes, profile, lines) => {
  const result = review([action], changes);
  expect(result.issues).toEqual(['']);
  expect(result.profile).toMatchObject(profile);
  expect(result.checks[0]?.lines.map(({ ar, en }) => [ar, en])).toEqual(lines);
});

test.each([
  [6, 8],
  [2, 4],
])('photos every %d weeks give a focus of %d weeks', (everyWeeks, weeks) => {
  const physique = { lagging: ['chest'] as const, everyWeeks };
  const { checks, profile } = review([{ kind: 'physiqueFocus', muscles: ['chest'], weeks: null }], {
    physique,
  });
  expect(profile.programAdjustments?.[0]?.endsAtUtc).toBe(daysLater(weeks * 7));
  expect(checks[0]?.lines[1]?.en).toBe('From your latest photo check-in');
});

test('only the phone itself makes up for a missed day', () => {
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
  expect(review([action], {}, [], 'coach_local').issues).toEqual(['']);
});
