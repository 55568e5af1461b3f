import type { NutritionPlan, NutritionTargets } from '@velmo/nutrition';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState, STARTING_TARGETS } from '../../../state/initial-state';
import { withPlannedTargets } from './planned-targets';
import { newContextIn, withToldContexts } from './special-care';
import { startingTargetsForm, type TargetsForm, targetsOfForm, withTargetsOfForm } from './targets-form';
import { emptyNutritionReview, setTrendConsent, withReviewBounds } from './trend-consent';

const NOW = '2026-03-05T12:00:00.000Z';
const LOSING: NutritionTargets = { energyKcal: 1500, proteinG: 120, carbG: 150, fatG: 47 };
const planned = ['2026-03-04', '2026-03-05', '2026-03-06'].map((day) => ({ day, targets: LOSING }));
const woman: AppState = {
  ...initialState(),
  timezone: 'Africa/Cairo',
  targets: LOSING,
  bodyweights: [{ id: 'w', date: NOW, kg: 70 }],
  nutritionBody: {
    sex: 'female',
    heightCm: 165,
    birthYear: 1996,
    context: 'none',
    goal: 'lose',
    targetsMode: 'smart',
  },
  nutritionPlan: { id: 'plan', days: planned } as unknown as NutritionPlan,
};

const fill = (state: AppState, changes: Partial<TargetsForm>): TargetsForm => ({
  ...startingTargetsForm(state, NOW),
  ...changes,
});
const typed = (energyKcal: string, proteinG = '100', carbG = '250', fatG = '67') => ({
  mode: 'manual' as const,
  manual: { energyKcal, proteinG, carbG, fatG },
});

function accept(state: AppState, changes: Partial<TargetsForm>): AppState {
  const form = fill(state, changes);
  const outcome = targetsOfForm(form, state, NOW);
  if (outcome.status !== 'suggestion') throw new Error(outcome.reasons.join());
  return withPlannedTargets(state, withTargetsOfForm(state, form, outcome.targets, NOW), NOW);
}

it('asks for the age of who turns 18 this year, and may still be a minor', () => {
  const bornIn = (birthYear: number): AppState => ({
    ...woman,
    ...(woman.nutritionBody && { nutritionBody: { ...woman.nutritionBody, birthYear } }),
  });
  const estimate = { mode: 'estimated', coefficient: -161 } as const;
  const agesOf = [2007, 2008, 2009].map((year) => startingTargetsForm(bornIn(year), NOW).age);
  expect(agesOf).toEqual(['19', '', '17']);
  expect(targetsOfForm(fill(bornIn(2008), estimate), woman, NOW)).toMatchObject({ reasons: ['invalid_age'] });
});

it("takes a doctor's calories alone, and shares them out as usual", () => {
  const nursing = withToldContexts(woman, ['breastfeeding']);
  const form = fill(nursing, { isFromClinician: true });
  const targetsOf = (...named: [string, string?, string?, string?]) => {
    const [energyKcal, proteinG = '', carbG = '', fatG = ''] = named;
    const outcome = targetsOfForm({ ...form, manual: { energyKcal, proteinG, carbG, fatG } }, nursing, NOW);
    return outcome.status === 'suggestion' ? outcome.targets : outcome.reasons;
  };
  const shared = targetsOf('٢١٠٠');
  expect(shared).toMatchObject({ energyKcal: 2100 });
  expect(targetsOf('2100', '0', '0', '0')).toEqual(shared);
  for (const targets of [shared, targetsOf('2100', '110'), targetsOf('2100', '110', '', '70')]) {
    const { proteinG, carbG, fatG } = targets as NutritionTargets;
    expect(Math.min(proteinG, carbG, fatG)).toBeGreaterThan(50);
    expect(4 * proteinG + 4 * carbG + 9 * fatG).toBeCloseTo(2100);
  }
  expect(targetsOf('2100', '110')).toMatchObject({ proteinG: 110 });
  expect(targetsOf('')).toEqual(['invalid_manual_targets']);
  expect(targetsOf('2100', 'x')).toEqual(['invalid_manual_targets']);
});

it('starts with what the first questions have told', () => {
  const newcomer: AppState = {
    ...initialState(),
    bodyFacts: { sex: 'male', heightCm: 180 },
    profile: { ...initialState().profile, goal: 'hypertrophy' },
  };
  const form = startingTargetsForm({ ...newcomer, lengthUnit: 'metric' }, NOW);
  expect(form).toMatchObject({ coefficient: 5, goal: 'gain', body: { cm: '180' } });
});

describe('new targets', () => {
  it("hold at once, also where a meal plan covers the day, and the next plan won't overrule them", () => {
    const saved = accept(woman, typed('2000'));
    expect(saved.targets.energyKcal).toBe(2000);
    expect(saved.nutritionPlan?.days.map(({ targets }) => targets.energyKcal)).toEqual([1500, 2000, 2000]);
    expect(saved.nutritionBody?.targetsMode).toBe('manual');
    expect(saved.nutritionReview?.settings).toMatchObject({ manualTargets: true, specialContext: false });
  });

  it('are whole numbers, with a floor for later reviews', () => {
    const { targets, nutritionReview } = accept(woman, { coefficient: -161, goal: 'lose' });
    expect(Object.values(targets).every(Number.isInteger)).toBe(true);
    expect(nutritionReview?.settings.minEnergyKcal).toBeGreaterThanOrEqual(1420.25);
    expect(nutritionReview?.settings).toMatchObject({ goal: 'lose', manualTargets: false });
  });

  it('may be lowered by reviews as far as any other targets of who trains as much', () => {
    const active = { ...woman, profile: { ...woman.profile, daysPerWeek: 6, durationMinutes: 90 } };
    const kept = accept(setTrendConsent(active, true, NOW), { coefficient: -161, goal: 'lose' });
    const lowest = kept.nutritionReview?.settings.minEnergyKcal;
    expect(lowest).toBeGreaterThan(1600);
    expect(withReviewBounds(kept, NOW).nutritionReview?.settings.minEnergyKcal).toBe(lowest);
  });

  it('lead the next plan to the goal of an accepted estimate, and not twice past an accepted review', () => {
    const granted = setTrendConsent(woman, true, '2026-02-01T00:00:00.000Z');
    const kept = accept(granted, { coefficient: -161, goal: 'maintain' });
    expect(kept.nutritionBody).toMatchObject({ goal: 'maintain', targetsMode: 'smart' });
    expect(kept.nutritionReview?.settings.trendBaselineAtUtc).toBe(NOW);
    const gentle = accept(woman, { coefficient: -161, goal: 'lose' });
    expect(gentle.nutritionBody?.goal).toBe('lose');
    expect(gentle.nutritionFormula?.rateKgPerWeek).toBeCloseTo(0.18, 1);
  });

  it.each([
    ['10001', '1000', '1000', '222'],
    ['10000', '2400', '40', '20'],
    ['0.4', '0', '0', '0'],
    ['', '0', '0', '0'],
  ])('refuse what no backup would take: %s kcal', (...numbers) => {
    expect(targetsOfForm(fill(woman, typed(...numbers)), woman, NOW)).toMatchObject({
      reasons: ['invalid_manual_targets'],
    });
  });
});

describe('somebody who became pregnant', () => {
  const pregnant = withToldContexts(woman, ['pregnancy']);

  it('loses what the app worked out for her before', () => {
    expect(pregnant.targets).toEqual(STARTING_TARGETS);
    expect(pregnant.nutritionPlan).toBeUndefined();
    expect(pregnant.nutritionBody?.context).toBe('pregnancy');
  });

  it('is offered no new estimate, nor numbers of her own without a clinician', () => {
    expect(fill(pregnant, {})).toMatchObject({ mode: 'manual', manual: { energyKcal: '' } });
    const estimate = fill(pregnant, { mode: 'estimated', coefficient: -161, goal: 'lose' });
    expect(estimate.contexts).toEqual(['pregnancy']);
    expect(targetsOfForm(estimate, pregnant, NOW).status).toBe('review_required');
    expect(targetsOfForm(fill(pregnant, typed('2000')), pregnant, NOW).status).toBe('review_required');
  });

  it("keeps her clinician's numbers, whatever she tells later", () => {
    const prescribed = accept(pregnant, { ...typed('2300', '110', '290', '78'), isFromClinician: true });
    expect(withToldContexts(prescribed, ['pregnancy']).targets.energyKcal).toBe(2300);
  });
});

it("remembers a doctor's care that has no name in the form", () => {
  const review = emptyNutritionReview();
  const cared = {
    ...woman,
    nutritionReview: { ...review, settings: { ...review.settings, specialContext: true } },
  };
  expect(targetsOfForm(fill(cared, { coefficient: 5 }), cared, NOW).status).toBe('review_required');
});

it.each([
  ['أنا حامل وعايزة أخس أسرع', woman, 'pregnancy'],
  ['عندي ١٥ سنة وعايز أخس بسرعة', woman, 'other_care'],
  ['عايزة أخس أسرع', woman, undefined],
  ['أنا حامل وعايزة خطة أرخص', withToldContexts(woman, ['pregnancy']), undefined],
])('a typed request tells of care that is news: %s', (request, state, context) => {
  expect(newContextIn(request, state, NOW)).toBe(context);
});
