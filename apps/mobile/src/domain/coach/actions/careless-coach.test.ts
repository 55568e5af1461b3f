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
  now,
  nutrition,
  ofProfile,
  review,
  state,
} from './actions.testing';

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
    [
      'long hours without food for who is thin',
      { kind: 'nutrition', changes: [{ field: 'preferences', value: { fasting: 'window_16_8' } }] },
      { isUnderweight: true, nutrition: { enabled: true, targetsMode: 'smart' } },
      'UNDERWEIGHT',
    ],
    [
      'a loss for who is thin',
      { kind: 'nutritionGoal', goal: 'lose', targetsMode: null },
      { isUnderweight: true, nutrition: { enabled: true, targetsMode: 'smart' } },
      'UNDERWEIGHT',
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
    expect(checks[1]?.lines[1]?.en).toBe('End this focus and train all muscles as usual');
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
