import type { NutritionBody, NutritionPlan } from '@velmo/nutrition';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState, STARTING_TARGETS } from '../../../state/initial-state';
import { sampleId, sampleMeal } from '../../../state/samples';
import { withPlannedTargets } from '../targets/planned-targets';
import {
  needsTrendConsentPrompt,
  setTrendConsent,
  trendAllowed,
  trendEligibleState,
} from '../targets/trend-consent';
import { trendOffsetKcal } from '../targets/trend-offset';
import { completeNutritionDays, confirmFoodDay, foodDayFingerprint } from './food-days';
import {
  acceptNutritionProposal,
  nutritionReviewProposal,
  undoNutritionProposal,
  WEIGHS_TOO_LITTLE,
  withRenewedTargets,
} from './trend-review';

const DAY_MS = 86_400_000;
const NOW = '2026-03-22T18:00:00.000Z';
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * DAY_MS).toISOString();
const dayBefore = (days: number) => daysAgo(days).slice(0, 10);

const BODY: NutritionBody = {
  sex: 'male',
  heightCm: 180,
  birthYear: 1990,
  context: 'none',
  goal: 'lose',
  targetsMode: 'smart',
};
const TARGETS = { energyKcal: 2200, proteinG: 150, carbG: 250, fatG: 65 };
/** Grams of a dish of 175 kcal that make up the targets. */
const GRAMS = (TARGETS.energyKcal / 175) * 100;

const weighed = (days: number, kg: number, date = daysAgo(days)) => ({ id: sampleId(5, days), date, kg });

/** Somebody who wants to lose weight, eats as planned and doesn't lose any. */
function stalled(changes: Partial<AppState> = {}): AppState {
  const meals = Array.from({ length: 12 }, (_, index) => ({
    ...sampleMeal(index + 1, GRAMS),
    localDay: dayBefore(index + 1),
  }));
  const state: AppState = {
    ...initialState(),
    timezone: 'Africa/Cairo',
    nutritionBody: BODY,
    targets: TARGETS,
    meals,
    bodyweights: [20, 17, 14, 11, 8, 5, 2].map((days) => weighed(days, 90)),
    ...changes,
  };
  const consenting = setTrendConsent(state, true, daysAgo(30));
  return state.meals.reduce((all, { localDay }) => confirmFoodDay(all, localDay, true, NOW), consenting);
}

describe('consent', () => {
  const state = { ...initialState(), nutritionBody: BODY, targets: TARGETS };
  const withBody = (body: Partial<NutritionBody>) => ({ ...state, nutritionBody: { ...BODY, ...body } });

  it.each([
    [{}, true],
    [{ birthYear: 2008 }, false],
    [{ birthYear: 2007 }, true],
    [{ birthYear: 1951 }, true],
    [{ birthYear: 1950 }, false],
    [{ context: 'lactation' }, false],
    [{ targetsMode: 'manual' }, false],
  ] as const)('may be asked of a body with %o: %s', (body, isEligible) => {
    expect(trendEligibleState(withBody(body), NOW)).toBe(isEligible);
    expect(needsTrendConsentPrompt(withBody(body), NOW)).toBe(isEligible);
  });

  it('is asked of nobody who has no more than the starting numbers', () => {
    expect(trendEligibleState({ ...state, targets: STARTING_TARGETS }, NOW)).toBe(false);
  });

  it('is kept whatever the answer, and sets how low the targets may go once', () => {
    const weighing = { ...state, targets: TARGETS, bodyweights: [weighed(1, 90)] };
    const granted = setTrendConsent(weighing, true, daysAgo(3));
    expect(granted.nutritionReview?.settings).toMatchObject({
      goal: 'lose',
      manualTargets: false,
      eligibleAdult: true,
      minEnergyKcal: 1980,
      trendBaselineAtUtc: daysAgo(3),
    });
    expect(trendAllowed(granted, NOW)).toBe(true);

    const declined = setTrendConsent(granted, false, daysAgo(2));
    expect(trendAllowed(declined, NOW)).toBe(false);
    expect(needsTrendConsentPrompt(declined, NOW)).toBe(false);

    const again = setTrendConsent({ ...declined, targets: { ...TARGETS, energyKcal: 1600 } }, true, NOW);
    expect(again.nutritionReview?.settings).toMatchObject({
      minEnergyKcal: 1980,
      trendBaselineAtUtc: daysAgo(3),
    });
  });
});

describe('a complete food day', () => {
  const day = dayBefore(3);

  it('counts until its meals change', () => {
    const state = stalled();
    expect(completeNutritionDays(state)).toHaveLength(12);
    expect(completeNutritionDays(state, day)).toHaveLength(3);
    const edited = {
      ...state,
      meals: state.meals.map((meal) => (meal.localDay === day ? { ...meal, revision: 2 } : meal)),
    };
    expect(completeNutritionDays(edited)).not.toContain(day);
    expect(completeNutritionDays(confirmFoodDay(edited, day, true, NOW))).toContain(day);
    expect(completeNutritionDays(confirmFoodDay(state, day, false, NOW))).toHaveLength(11);
  });

  it('is the same on a new phone, where fields have another order and the user another id', () => {
    const state = stalled();
    const meals = state.meals.map((meal) => ({
      ...Object.fromEntries(Object.entries(meal).reverse()),
      ownerId: 'new-phone',
    })) as unknown as AppState['meals'];
    expect(completeNutritionDays({ ...state, meals })).toHaveLength(12);
    expect(foodDayFingerprint([], day)).toBe('2:741638a5:5975e3');
  });

  it.each([NOW.slice(0, 10), '2026-04-01', '2025-01-01', 'yesterday'])('can’t be %s', (wrongDay) => {
    for (const confirmed of [true, false]) {
      expect(() => confirmFoodDay(stalled(), wrongDay, confirmed, NOW)).toThrow(
        'Only finished food days with entries can be confirmed',
      );
    }
  });
});

describe('the weekly proposal', () => {
  const reasonsOf = (state: AppState) => nutritionReviewProposal(state, NOW).reasons[0];

  it('takes one step, which can be accepted and taken back', () => {
    const state = stalled();
    const proposal = nutritionReviewProposal(state, NOW);
    expect(proposal).toMatchObject({
      status: 'proposal',
      deltaKcal: -100,
      before: TARGETS,
      after: { ...TARGETS, energyKcal: 2100, carbG: 225 },
      reviewAtUtc: '2026-03-29T18:00:00.000Z',
    });
    const accepted = acceptNutritionProposal(state, proposal, 'first', NOW);
    expect(accepted.targets).toEqual(proposal.after);
    expect(trendOffsetKcal(accepted)).toBe(-100);
    expect(reasonsOf(accepted)).toBe('wait_for_weekly_review');

    const undone = undoNutritionProposal(accepted, 'first', NOW);
    expect(undone.targets).toEqual(TARGETS);
    expect(trendOffsetKcal(undone)).toBe(0);
    expect(reasonsOf(undone)).toBe('wait_for_weekly_review');
    for (const late of [undone, { ...accepted, targets: { ...TARGETS, energyKcal: 1900 } }]) {
      expect(() => undoNutritionProposal(late, 'first', NOW)).toThrow(
        'Targets changed after this adjustment',
      );
    }
  });

  it('is eaten from today on, also where a meal plan covers the day', () => {
    const days = [dayBefore(1), dayBefore(0)].map((day) => ({ day, targets: TARGETS }));
    const state = { ...stalled(), nutritionPlan: { days } as unknown as NutritionPlan };
    const proposal = nutritionReviewProposal(state, NOW);
    const accepted = withPlannedTargets(state, acceptNutritionProposal(state, proposal, 'first', NOW), NOW);
    expect(accepted.nutritionPlan?.days).toEqual([
      days[0],
      { day: dayBefore(0), targets: { ...TARGETS, energyKcal: 2100, carbG: 225 } },
    ]);
    const undone = withPlannedTargets(accepted, undoNutritionProposal(accepted, 'first', NOW), NOW);
    expect(undone.nutritionPlan?.days).toEqual(days);
  });

  it('isn’t accepted once the evidence is another', () => {
    const state = stalled();
    const proposal = nutritionReviewProposal(state, NOW);
    const changed = confirmFoodDay(state, dayBefore(1), false, NOW);
    expect(() => acceptNutritionProposal(changed, proposal, 'first', NOW)).toThrow(
      'Proposal changed; review the current evidence',
    );
  });

  it.each<[string, Partial<AppState>, string]>([
    [
      'weigh-ins with a hole',
      { bodyweights: [20, 19, 18, 17, 16, 15, 6, 5].map((days) => weighed(days, 90)) },
      'weight_observation_gap',
    ],
    [
      'an old last weigh-in',
      { bodyweights: [20, 18, 16, 14, 12, 10, 7].map((days) => weighed(days, 90)) },
      'weight_observation_gap',
    ],
    [
      'a leap of the scale',
      { bodyweights: [20, 17, 14, 11, 8, 5, 3].map((days) => weighed(days, days === 5 ? 94 : 90)) },
      'large_weight_change_review_raw_data_and_confounders',
    ],
    ['nutrition switched off', { nutritionEnabled: false }, 'adaptation_paused_or_review_required'],
    [
      'a fasting month',
      {
        ramadan: {
          enabled: true,
          startDate: '2026-03-01',
          endDate: '2026-03-29',
          iftarTime: '18:00',
          suhoorTime: '04:30',
          trainingTime: '20:00',
          demand: 'usual',
        },
      },
      'paused_in_ramadan',
    ],
  ])('waits after %s', (_, changes, reason) => {
    expect(reasonsOf(stalled(changes))).toBe(reason);
    expect(nutritionReviewProposal(stalled(changes), NOW).deltaKcal).toBe(0);
  });

  it('goes no lower than the least', () => {
    const state = stalled();
    const review = state.nutritionReview;
    if (!review) throw new Error('The user has consented');
    const least = (minEnergyKcal: number) => ({
      ...state,
      nutritionReview: { ...review, settings: { ...review.settings, minEnergyKcal } },
    });
    expect(reasonsOf(least(2101))).toBe('target_boundary_requires_review');
    expect(nutritionReviewProposal(least(2100), NOW).deltaKcal).toBe(-100);
  });

  it('calls a target good that rounding put below its least, and takes nothing from who is light', () => {
    const losing = [20, 17, 14, 11, 8, 5, 2].map((days) => weighed(days, 90 + days * 0.05));
    const { nutritionReview: review, ...state } = stalled({ bodyweights: losing });
    if (!review) throw new Error('The user has consented');
    const settings = { ...review.settings, minEnergyKcal: TARGETS.energyKcal + 2 };
    expect(reasonsOf({ ...state, nutritionReview: { ...review, settings } })).toBe('no_change_needed');

    const light = [20, 17, 14, 11, 8, 5, 2].map((days) => weighed(days, 64));
    expect(reasonsOf(stalled({ bodyweights: light }))).toBe('no_change_needed');
    const sinking = light.map((entry, index) => ({ ...entry, kg: 65 - index * 0.15 }));
    expect(nutritionReviewProposal(stalled({ bodyweights: sinking }), NOW).deltaKcal).toBe(300);

    const rising = light.map((entry, index) => ({ ...entry, kg: 62 + index * 0.2 }));
    const kept = { bodyweights: rising, nutritionBody: { ...BODY, goal: 'maintain' as const } };
    expect(nutritionReviewProposal(stalled(kept), NOW).deltaKcal).toBe(0);

    // What the reviews gave too much they take back.
    const given = { acceptedAtUtc: daysAgo(14), before: TARGETS, after: { ...TARGETS, energyKcal: 2300 } };
    const fed = stalled(kept);
    const { nutritionReview: own } = fed;
    if (!own) throw new Error('The user has consented');
    const nutritionReview = { ...own, adjustments: [given] } as unknown as typeof own;
    expect(nutritionReviewProposal({ ...fed, nutritionReview }, NOW).deltaKcal).toBe(-100);
  });

  it.each(['lose', 'maintain', 'gain'] as const)('takes nothing from who weighs too little (%s)', (goal) => {
    const heightCm = BODY.heightCm;
    const lowKg = 17.5 * (heightCm / 100) ** 2;
    const bodyweights = [20, 17, 14, 11, 8, 5, 2].map((days) => weighed(days, lowKg - days * 0.07));
    const state = stalled({ bodyweights, nutritionBody: { ...BODY, goal } });
    const { nutritionReview: own } = state;
    if (!own) throw new Error('The user has consented');
    const given = { acceptedAtUtc: daysAgo(14), before: TARGETS, after: { ...TARGETS, energyKcal: 2400 } };
    const nutritionReview = { ...own, adjustments: [given] } as unknown as typeof own;
    expect(nutritionReviewProposal({ ...state, nutritionReview }, NOW)).toMatchObject({
      status: 'proposal',
      deltaKcal: 0,
      reasons: [goal === 'gain' ? 'no_change_needed' : WEIGHS_TOO_LITTLE, expect.anything()],
    });
  });

  it('can be taken back after the targets were renewed', () => {
    const state = stalled();
    const accepted = acceptNutritionProposal(state, nutritionReviewProposal(state, NOW), 'first', NOW);
    const renewed = withRenewedTargets(accepted, { ...TARGETS, energyKcal: 2050, carbG: 220 });
    expect(trendOffsetKcal(renewed)).toBe(-100);
    expect(undoNutritionProposal(renewed, 'first', NOW).targets).toMatchObject({
      energyKcal: 2150,
      carbG: 245,
    });
  });

  it('reads bare dates, and leaves out what isn’t a date or a weight', () => {
    const state = stalled();
    const evidence = (bodyweights: AppState['bodyweights']) =>
      nutritionReviewProposal({ ...state, bodyweights }, NOW).evidenceFingerprint;
    const bare = state.bodyweights.map((entry) => ({ ...entry, date: entry.date.slice(0, 10) }));
    expect(evidence(bare)).toBe(evidence(state.bodyweights));
    const odd = [weighed(1, 90, 'soon'), weighed(1, 29.9), weighed(1, 251), weighed(-1, 90)];
    expect(evidence([...state.bodyweights, ...odd])).toBe(evidence(state.bodyweights));
  });
});
