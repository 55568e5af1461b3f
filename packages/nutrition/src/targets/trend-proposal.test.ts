import { describe, expect, it } from 'vitest';
import { proposeNutritionTrend, type TrendInput } from './trend-proposal';

const NOW = '2026-03-22T12:00:00.000Z';
const DAY_MS = 86_400_000;
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * DAY_MS).toISOString();

/** A weigh-in every other day for 20 days, on a straight line that is at `kg` in its middle. */
const line = (kgPerWeek: number, kg = 80) =>
  [20, 18, 16, 14, 12, 10, 8, 6, 4, 2, 0].map((days) => ({
    occurredAt: daysAgo(days),
    weightKg: kg + (kgPerWeek * (10 - days)) / 7,
  }));

const input = (changes: Partial<TrendInput> = {}): TrendInput => ({
  now: NOW,
  targetKcal: 2200,
  goal: 'lose',
  weights: line(-0.5),
  intake: eaten(2200),
  paused: false,
  specialContext: false,
  ...changes,
});

const eaten = (energyKcal: number, days = 12) =>
  Array.from({ length: days }, (_, index) => ({
    localDay: daysAgo(index + 1).slice(0, 10),
    energyKcal,
    complete: true,
  }));

describe('proposeNutritionTrend', () => {
  it.each([
    ['lose', -0.05, -100],
    ['lose', -0.5, 0],
    ['lose', 0.3, -100],
    ['gain', 0, 100],
    ['gain', 0.2, 0],
    ['gain', 0.5, -100],
    ['maintain', 0.3, -100],
    ['maintain', -0.3, 300],
    ['maintain', 0.2, 0],
  ] as const)('who wants to %s and moves by %d kg a week gets %d kcal', (goal, trend, deltaKcal) => {
    const proposal = proposeNutritionTrend(input({ goal, weights: line(trend) }));
    expect(proposal).toMatchObject({ status: 'proposal', deltaKcal, requiresConfirmation: true });
    expect(proposal.weightTrendKgPerWeek).toBeCloseTo(trend);
    expect(proposal.reasons[0]).toBe(
      deltaKcal === 0
        ? 'no_change_needed'
        : 'small_weekly_change_proposed_check_sleep_illness_fasting_and_water_changes',
    );
  });

  it('gives more food to who loses fast without wanting to', () => {
    const proposal = proposeNutritionTrend(input({ goal: 'maintain', weights: line(-0.9) }));
    expect(proposal).toMatchObject({ status: 'proposal', deltaKcal: 300 });
    expect(proposal.reasons[0]).toBe('unwanted_rapid_loss_eat_more_and_see_a_doctor');
    // Who wants to lose does so too fast.
    expect(proposeNutritionTrend(input({ weights: line(-0.9) })).deltaKcal).toBe(100);
  });

  it('gives more food also without a food log, one step at a time', () => {
    const unlogged = { goal: 'maintain', weights: line(-0.4), intake: eaten(2200, 5) } as const;
    expect(proposeNutritionTrend(input(unlogged)).deltaKcal).toBe(100);
    expect(proposeNutritionTrend(input({ ...unlogged, goal: 'gain', weights: line(0) })).deltaKcal).toBe(100);
    const others = [
      { goal: 'lose' },
      { weights: line(0.4) },
      { weights: line(-0.1) },
      { needsFoodLog: true },
    ] as const;
    for (const other of others) {
      expect(proposeNutritionTrend(input({ ...unlogged, ...other })).status).toBe('insufficient_data');
    }
  });

  it('counts a target that was raised meanwhile', () => {
    // These weeks were eaten by 2,000 kcal, and lacked some 330.
    const raised = { goal: 'maintain', weights: line(-0.3), intake: eaten(2000), targetKcal: 2200 } as const;
    expect(proposeNutritionTrend(input(raised)).deltaKcal).toBe(100);
  });

  it.each(['gain', 'maintain'] as const)('takes nothing away twice for one gain: %s', (goal) => {
    const gained = { goal, weights: line(goal === 'gain' ? 0.5 : 0.3) };
    expect(proposeNutritionTrend(input(gained)).deltaKcal).toBe(-100);
    expect(proposeNutritionTrend(input({ ...gained, targetKcal: 2100 })).deltaKcal).toBe(0);
  });

  it.each<[string, Partial<TrendInput>, string]>([
    ['no time', { now: 'soon' }, 'invalid_inputs'],
    ['a pause', { paused: true }, 'adaptation_paused_or_review_required'],
    ['a week that isn’t over', { lastAdjustmentAt: daysAgo(6.9) }, 'wait_for_weekly_review'],
    ['few weigh-ins', { weights: line(-0.5).slice(0, 5) }, 'need_six_weigh_ins_and_ten_complete_intake_days'],
    ['few food days', { intake: eaten(2200, 9) }, 'need_six_weigh_ins_and_ten_complete_intake_days'],
    ['a short time', { weights: line(-0.5).slice(4) }, 'need_two_weeks_of_observations'],
    ['other food than planned', { intake: eaten(2600) }, 'target_adherence_unclear'],
    [
      'a typing error among the weights',
      { weights: [...line(-0.5), { occurredAt: daysAgo(1), weightKg: 87 }] },
      'large_weight_change_review_raw_data_and_confounders',
    ],
    ['a rise that is too fast', { weights: line(0.9) }, 'rapid_weight_change_requires_context_review'],
  ])('proposes nothing after %s', (_, changes, reason) => {
    expect(proposeNutritionTrend(input(changes))).toMatchObject({ deltaKcal: 0, reasons: [reason] });
  });

  it('is ready again after exactly a week', () => {
    expect(proposeNutritionTrend(input({ lastAdjustmentAt: daysAgo(7) })).status).toBe('proposal');
  });

  it('counts the last of several weigh-ins of a date', () => {
    const twice = line(-0.5).map(({ weightKg, occurredAt }) => ({
      weightKg: weightKg + 2,
      occurredAt: new Date(Date.parse(occurredAt) - 3_600_000).toISOString(),
    }));
    expect(proposeNutritionTrend(input({ weights: [...line(-0.5), ...twice] }))).toEqual(
      proposeNutritionTrend(input()),
    );
  });
});
