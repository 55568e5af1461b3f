import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState, STARTING_TARGETS } from '../../../state/initial-state';
import { illnessInTalk } from '../../coach/chat/told-care';
import { awaitsTargets } from '../targets/special-care';
import { startingTargetsForm, withTargetsOfForm } from '../targets/targets-form';
import { emptyNutritionReview, trendAllowed } from '../targets/trend-consent';
import { withSetup } from './save-setup';
import {
  paceChoice,
  prefsOfSetup,
  readSetup,
  type SetupForm,
  startingSetupForm,
  withGoal,
} from './setup-form';

const NOW = '2026-03-05T12:00:00.000Z';
const fresh: AppState = {
  ...initialState(),
  unit: 'kg',
  lengthUnit: 'metric',
  timezone: 'Africa/Cairo',
};
const answers: Partial<SetupForm> = {
  sex: 'female',
  birthYear: '١٩٩٦',
  body: { weight: '60', cm: '165', feet: '', inches: '' },
  ...withGoal('lose'),
};

function save(state: AppState, changes: Partial<SetupForm>): AppState {
  const form = { ...startingSetupForm(state, NOW), ...changes };
  const read = readSetup(form, state, NOW);
  const prefs = prefsOfSetup(form, read.perDay ?? undefined, NOW);
  if (!read.body || !prefs) throw new Error('The form is incomplete');
  let made = 0;
  return withSetup(state, form, { ...read, body: read.body }, prefs, {
    now: NOW,
    newId: () => `id-${made++}`,
  });
}

const reading = (changes: Partial<SetupForm>, state = fresh) =>
  readSetup({ ...startingSetupForm(state, NOW), ...answers, ...changes }, state, NOW);
const weighing = (weight: string) => ({ body: { weight, cm: '165', feet: '', inches: '' } });

describe('the answers', () => {
  const general: AppState = {
    ...fresh,
    profile: { ...fresh.profile, goal: 'general', birthYear: 1971 },
    bodyweights: [{ id: 'w', date: NOW, kg: 78 }],
    bodyFacts: { heightCm: 160 },
  };
  it.each<[string, AppState['profile']['goal'], number, string]>([
    ['general', 'general', 78, 'lose'],
    ['general, and light', 'general', 60, 'maintain'],
    ['strength', 'strength', 78, 'maintain'],
    ['muscle', 'hypertrophy', 78, 'gain'],
  ])('begin with the goal of the training: %s', (_case, goal, kg, expected) => {
    const bodyweights = [{ id: 'w', date: NOW, kg }];
    const profile = { ...general.profile, goal };
    const state = { ...general, profile, bodyweights };
    expect(startingSetupForm(state, NOW).goal).toBe(expected);
    // Calisthenics as a style takes the place of the goal, which is still meant.
    const calisthenics = { skills: [], levels: {}, weighted: false, startedAtUtc: NOW, goalBefore: goal };
    const restyled = { ...state, profile: { ...profile, goal: 'calisthenics' as const, calisthenics } };
    expect(startingSetupForm(restyled, NOW).goal).toBe(expected);
  });

  it.each<[string, Partial<AppState>]>([
    ['a height', { bodyFacts: {} }],
    ['a weight', { bodyweights: [] }],
    ['an age', { profile: { ...fresh.profile, goal: 'general' } }],
    [
      'a goal of training, in care mode alone',
      {
        profile: {
          ...general.profile,
          careMode: { enabled: true, areas: ['knee'], stages: {}, plan: 'careFirst' } as never,
        },
      },
    ],
  ])('leave the goal open to who trains for general fitness and has not told %s', (_case, untold) => {
    expect(startingSetupForm({ ...general, ...untold }, NOW).goal).toBeUndefined();
  });

  it('keep a disliked food that was typed without "Add"', () => {
    const { nutritionPrefs } = save(fresh, { ...answers, dislike: ' cabbage ' });
    expect(nutritionPrefs?.dislikedKeywords).toEqual(['cabbage']);
  });

  const review = emptyNutritionReview();
  const today = new Date().toISOString();
  it.each<[string, Partial<AppState>]>([
    ['is under age', { profile: { ...general.profile, birthYear: 2011 } }],
    [
      'told of an eating disorder',
      { nutritionReview: { ...review, settings: { ...review.settings, specialContext: true } } },
    ],
    ['gave birth lately', { pregnancy: { toldAtUtc: '2025-06-01T12:00:00.000Z', endedAtUtc: today } }],
    [
      'is pregnant, with a weight goal from before',
      {
        pregnancy: { toldAtUtc: today },
        weightGoal: { targetKg: 60, startKg: 78, startDate: NOW, targetDate: '2026-08-05T12:00:00.000Z' },
      },
    ],
  ])('propose no loss of weight to who %s', (_case, changes) => {
    expect(startingSetupForm({ ...general, ...changes }, NOW).goal).toBe('maintain');
  });

  it.each<[string, Partial<SetupForm>, boolean]>([
    ['complete', {}, true],
    ['no sex', { sex: undefined }, false],
    ['aged 13', { birthYear: '2013' }, false],
    ['aged 14', { birthYear: '2012' }, true],
    ['half a year', { birthYear: '1996.5' }, false],
    ['251 kg', weighing('251'), false],
    ['250 kg', weighing('250'), true],
    ['29.9 kg', weighing('29.9'), false],
  ])('make a body, or not: %s', (_case, changes, isBody) => {
    expect(reading(changes).body !== undefined).toBe(isBody);
  });

  it.each([
    ['', undefined],
    ['0', undefined],
    ['١٥٠', 150],
    ['1,500', null],
    ['100001', null],
  ])('tell a budget that was typed wrong from none: "%s"', (budget, perDay) => {
    expect(reading({ budget }).perDay).toBe(perDay);
  });

  it('ask about the trend only whom the app may work out targets for', () => {
    expect(reading({}).asksTrend).toBe(true);
    expect(reading({ targetsMode: 'manual' }).asksTrend).toBe(false);
    expect(reading({ context: 'pregnancy' }).asksTrend).toBe(false);
    expect(reading({ birthYear: '2008' }).asksTrend).toBe(false);
    expect(reading({}).maxRateKgPerWeek).toBeCloseTo(0.6);
  });

  it("know the allergies of the settings, so that saving doesn't lose them", () => {
    const saved = save(fresh, answers);
    const allergic: AppState = { ...saved, allergies: ['peanut'] };
    expect(startingSetupForm(allergic, NOW).prefs.allergies).toEqual(['peanut']);
    expect(save(allergic, answers).allergies).toEqual(['peanut']);
  });
});

describe('saving them', () => {
  const losing = save(fresh, { ...answers, trend: true });

  it('gives targets, a plan that goes by them, one weigh-in and the answer about the trend', () => {
    expect(losing.targets.energyKcal).toBeLessThan(STARTING_TARGETS.energyKcal);
    expect(losing.nutritionPlan?.days).toHaveLength(7);
    expect(losing.bodyweights).toHaveLength(1);
    expect(losing.profile.birthYear).toBe(1996);
    expect(losing.nutritionReview?.settings).toMatchObject({
      eligibleAdult: true,
      trendBaselineAtUtc: NOW,
    });
    expect(save(losing, answers).bodyweights).toBe(losing.bodyweights);
  });

  it.each(['58', '72', '90'])(
    'offers who weighs %s kg the same safe paces, whichever is chosen',
    (weight) => {
      for (const goal of ['gain', 'lose'] as const) {
        const form = { ...startingSetupForm(fresh, NOW), ...answers, ...weighing(weight), ...withGoal(goal) };
        const at = (rateKgPerWeek: number) => reading({ ...form, targetsMode: 'smart', rateKgPerWeek });
        const { paces } = paceChoice(form, at(form.rateKgPerWeek));
        expect(paces.length).toBeGreaterThan(0);
        for (const pace of paces) {
          const read = at(pace);
          expect(paceChoice({ goal, rateKgPerWeek: pace }, read)).toMatchObject({ paces, chosen: pace });
          expect(read.estimate).toMatchObject({ status: 'ok', reasons: [] });
          expect(pace).toBeLessThanOrEqual(read.maxRateKgPerWeek);
        }
      }
    },
  );

  it('gives the very numbers that were shown, also where the wished pace is too fast', () => {
    const light = { ...weighing('58'), birthYear: '2002', targetsMode: 'smart' } as const;
    const { energyKcal, carbG } = save(fresh, { ...answers, ...light }).targets;
    expect(reading(light).estimate?.average).toMatchObject({ energyKcal, carbG });
  });

  it('tells the rest of the app of the body, and leaves a height alone that nobody typed', () => {
    expect(save(fresh, answers).bodyFacts).toEqual({ sex: 'female', heightCm: 165 });
    const known: AppState = { ...fresh, bodyFacts: { sex: 'unspecified', heightCm: 165.04 } };
    expect(save(known, answers).bodyFacts).toEqual(known.bodyFacts);
    const corrected = { ...answers, body: { weight: '60', cm: '166', feet: '', inches: '' } };
    const saved = save(known, corrected);
    expect([saved.bodyFacts?.heightCm, saved.nutritionBody?.heightCm]).toEqual([166, 166]);
  });

  it('lets the weekly reviews go lower once the goal is to lose', () => {
    const kept = save(fresh, { ...answers, ...withGoal('maintain'), trend: true });
    const { targets, nutritionReview } = save(kept, { ...answers, trend: true });
    expect(nutritionReview?.settings.minEnergyKcal).toBeLessThanOrEqual(targets.energyKcal);
  });

  it.each<[string, Partial<SetupForm>]>([
    ['a pregnancy', { context: 'pregnancy' }],
    ['a pregnancy, with smart targets switched off', { context: 'pregnancy', targetsMode: 'manual' }],
    ['a birth year that makes a minor', { birthYear: '2010' }],
  ])('takes the old deficit and its plan away after %s', (_case, change) => {
    const told = save(losing, { ...answers, ...change });
    expect(told.targets).toEqual(STARTING_TARGETS);
    expect(told.nutritionPlan).toBeUndefined();
    expect(trendAllowed(told, NOW)).toBe(false);
  });

  it('takes it away too when smart targets were switched off before', () => {
    const switchedOff = save(losing, { ...answers, targetsMode: 'manual' });
    expect(switchedOff.targets).toEqual(losing.targets);
    const told = save(switchedOff, { ...answers, targetsMode: 'manual', context: 'pregnancy' });
    expect(told.targets).toEqual(STARTING_TARGETS);
    expect(told.nutritionPlan).toBeUndefined();
  });

  it('plans by the numbers of a clinician that were entered before there was a body', () => {
    const review = emptyNutritionReview();
    const prescribed = { energyKcal: 2400, proteinG: 110, carbG: 310, fatG: 80 };
    const cared: AppState = {
      ...fresh,
      targets: prescribed,
      nutritionReview: { ...review, settings: { ...review.settings, specialContext: true } },
    };
    expect(save(cared, answers).nutritionPlan?.days[0]?.targets).toEqual(prescribed);
  });

  it('plans nothing by the starting numbers for somebody who is pregnant', () => {
    const pregnant = save(fresh, { ...answers, context: 'pregnancy', targetsMode: 'manual' });
    expect(pregnant.nutritionPlan).toBeUndefined();
    const prescribed = { energyKcal: 2400, proteinG: 110, carbG: 310, fatG: 80 };
    const cared = { ...pregnant, targets: prescribed };
    // Typed by herself, before she was pregnant.
    expect(save(cared, { ...answers, context: 'pregnancy' }).nutritionPlan).toBeUndefined();
    const review = emptyNutritionReview();
    const nutritionReview = { ...review, settings: { ...review.settings, specialContext: true } };
    expect(
      save({ ...cared, nutritionReview }, { ...answers, context: 'pregnancy' }).nutritionPlan?.days[0]
        ?.targets,
    ).toEqual(prescribed);
  });

  it("keeps a doctor's target for a nursing woman who has no illness to tell of", () => {
    const nursing = save(fresh, { ...answers, context: 'lactation' });
    const form = { ...startingTargetsForm(nursing, NOW), isFromClinician: true };
    const prescribed = { energyKcal: 2100, proteinG: 100, carbG: 260, fatG: 70 };
    const cared = withTargetsOfForm(nursing, form, prescribed, NOW);
    expect(awaitsTargets(cared, NOW)).toBe(false);
    expect(awaitsTargets(save(cared, { otherCare: [] }), NOW)).toBe(false);
    // That number was for another time of her life.
    expect(awaitsTargets(save(cared, { otherCare: [], context: 'pregnancy' }), NOW)).toBe(true);
  });

  it('asks once whether an illness that the coach heard of is real', () => {
    const told = (atUtc: string) =>
      [{ id: 'told', atUtc, user: "I'm diabetic", reply: '…', source: 'local' }] as const;
    const before = told(new Date(Date.parse(NOW) - 60_000).toISOString());
    const after = told(new Date(Date.parse(NOW) + 60_000).toISOString());
    expect(illnessInTalk(before, fresh, NOW)).toBe('other_care');
    const denied = save(fresh, { ...answers, otherCare: [] });
    expect(illnessInTalk(before, denied, NOW)).toBeUndefined();
    expect(illnessInTalk(after, denied, NOW)).toBe('other_care');
  });

  it("never puts an estimate over a clinician's numbers", () => {
    const review = losing.nutritionReview;
    if (!review || !losing.nutritionBody) throw new Error('Both were saved');
    const prescribed = { energyKcal: 2400, proteinG: 110, carbG: 310, fatG: 80 };
    const cared: AppState = {
      ...losing,
      targets: prescribed,
      nutritionBody: { ...losing.nutritionBody, targetsMode: 'manual' },
      nutritionReview: {
        ...review,
        settings: { ...review.settings, specialContext: true, manualTargets: true },
      },
    };
    expect(save(cared, { ...answers, targetsMode: 'smart' }).targets).toEqual(prescribed);
  });
});
