/*
 * Pins down the figures, warnings and refusals that the target calculation gives for chosen
 * bodies. Most cases change a few fields of one man whom the equation covers, so a different
 * outcome comes from those fields. A helper unwraps suggestions and throws on a refusal, while the
 * table of refusals compares the whole outcome.
 */
import { describe, expect, it } from 'vitest';
import { calculateEatBackBaseTargets, calculateTargets, type TargetsInput } from './calculate-targets';

/**
 * His resting energy is 800 + 1125 - 150 + 5 = 1780 kcal, and his body mass index is about 24.7,
 * well inside the covered range.
 */
const MAN: TargetsInput = {
  age: 30,
  weightKg: 80,
  heightCm: 180,
  physiologicalCoefficient: 5,
  activityFactor: 1.5,
  goal: 'maintain',
};
/**
 * At 4 kcal a gram of protein or carbohydrate and 9 of fat this makes 1940 kcal, 60 short of the
 * stated energy and within the allowed gap of 200.
 */
const TYPED = { energyKcal: 2000, proteinG: 150, fatG: 60, carbG: 200 };

const suggested = (changes: Partial<TargetsInput>) => {
  const outcome = calculateTargets({ ...MAN, ...changes });
  if (outcome.status !== 'suggestion') throw new Error(outcome.reasons.join());
  return outcome;
};

describe('calculateTargets', () => {
  it('estimates energy and macros from the body', () => {
    const { targets, maintenanceKcal, extras, ...rest } = suggested({});
    // 1780 × 1.5. Protein is 1.6 g for each of 80 kg, fat a quarter of the energy, and
    // carbohydrate the remaining 1490.5 kcal divided by 4.
    expect(maintenanceKcal).toBe(2670);
    expect(targets.energyKcal).toBe(2670);
    expect(targets.proteinG).toBe(128);
    expect(targets.fatG).toBeCloseTo(74.17, 2);
    expect(targets.carbG).toBeCloseTo(372.625, 3);
    expect(extras).toMatchObject({ sodiumMaxMg: 2000, waterEstimateMl: 2800 });
    expect(rest).not.toHaveProperty('appliedRateKgPerWeek');
    expect(rest).not.toHaveProperty('warningCodes');
  });

  it('slows a hasty goal and never goes below the floor', () => {
    const hasty = suggested({ goal: 'lose', goalRateKgPerWeek: 1.5 });
    // The pace is cut to 0.8 kg a week, which takes 880 kcal a day off 2670.
    expect(hasty.targets.energyKcal).toBeCloseTo(1790);
    expect(hasty.targets.proteinG).toBe(160);
    expect(hasty.appliedRateKgPerWeek).toBeCloseTo(0.8);
    expect(hasty.warningCodes).toEqual(['goal_rate_clamped_to_safe_bound']);

    const small = suggested({
      age: 40,
      weightKg: 60,
      heightCm: 165,
      physiologicalCoefficient: -161,
      activityFactor: 1.2,
      goal: 'lose',
      goalRateKgPerWeek: 1,
    });
    // Her resting energy, 1270.25 kcal, is the floor here. Upkeep is 1.2 times that, 1524.3, so
    // only 254.05 kcal a day can go, which leaves a pace of about 0.231 kg.
    expect(small.targets.energyKcal).toBeCloseTo(1270.25);
    expect(small.appliedRateKgPerWeek).toBeCloseTo(0.231, 3);
    expect(small.warningCodes).toEqual(['goal_rate_clamped_to_safe_bound', 'energy_floor_applied']);
  });

  it('gives a small old woman no less than anybody', () => {
    const { targets } = suggested({
      age: 69,
      weightKg: 47,
      heightCm: 145,
      physiologicalCoefficient: -161,
      activityFactor: 1.2,
      goal: 'lose',
    });
    // Her resting energy is only 870.25 kcal. As she is barely above thin for her age, her factor
    // rises from 1.2 to about 1.39 and her upkeep to about 1213 kcal; the loss would then pass the
    // floor.
    expect(targets.energyKcal).toBe(1200);
  });

  it('feeds who is thin as usual people eat, however little they move', () => {
    // An index of about 17.9 is below 18.5, so the full 0.3 joins the factor of 1.2.
    const thin = { age: 30, weightKg: 58, heightCm: 180, activityFactor: 1.2, goal: 'maintain' } as const;
    expect(suggested(thin).targets.energyKcal).toBeCloseTo(1.5 * (580 + 1125 - 150 + 5));
  });

  it('reckons protein for a part of a great weight', () => {
    const { targets } = suggested({ age: 40, weightKg: 100, heightCm: 175, activityFactor: 1.375 });
    // The index is about 32.7, so protein counts 76.56 kg, the weight at an index of 25, and a
    // quarter of the 23.44 kg above it.
    expect(targets.proteinG / 1.6).toBeCloseTo(82.42, 2);
  });

  it.each<[string, Partial<TargetsInput>, string, string]>([
    ['an impossible age', { age: 121 }, 'conflict', 'invalid_age'],
    [
      'a child',
      { age: 17 },
      'review_required',
      'automatic_energy_and_protein_targets_unavailable_for_special_context',
    ],
    [
      'a child with own numbers',
      { age: 17, manualTargets: TYPED },
      'review_required',
      'clinician_targets_required_for_special_context',
    ],
    [
      'a pregnancy',
      { specialContexts: ['pregnancy'] },
      'review_required',
      'automatic_energy_and_protein_targets_unavailable_for_special_context',
    ],
    [
      'no weight',
      { weightKg: undefined },
      'needs_input',
      'weight_height_equation_coefficient_and_activity_required_or_choose_manual_targets',
    ],
    ['a typing error', { weightKg: 800 }, 'conflict', 'profile_inputs_outside_supported_range'],
    ['no number', { weightKg: Number.NaN }, 'conflict', 'profile_inputs_outside_supported_range'],
    [
      'a starved person',
      { weightKg: 50 },
      'review_required',
      'starting_equation_policy_requires_review_for_this_profile',
    ],
    [
      'an old person',
      { age: 76 },
      'review_required',
      'starting_equation_policy_requires_review_for_this_profile',
    ],
    ['a pace of 0', { goal: 'lose', goalRateKgPerWeek: 0 }, 'conflict', 'invalid_goal_rate'],
    ['energy of 0', { manualTargets: { ...TYPED, energyKcal: 0 } }, 'conflict', 'invalid_manual_targets'],
    [
      'macros that are too much',
      { manualTargets: { ...TYPED, carbG: 400 } },
      'conflict',
      'manual_calories_and_macros_conflict',
    ],
  ])('refuses %s', (_, changes, status, reason) => {
    // An `undefined` in the changes overwrites the man's own value, which is how the case without
    // a weight comes about.
    expect(calculateTargets({ ...MAN, ...changes })).toEqual({ status, reasons: [reason] });
  });

  it('takes own numbers that fit, and a clinician’s for a child', () => {
    expect(suggested({ manualTargets: TYPED })).toMatchObject({ basis: 'manual', targets: TYPED });
    const child = suggested({ age: 17, manualTargets: { ...TYPED, prescribedByClinician: true } });
    // Extras are left out for a child even when the numbers come from a clinician.
    expect(child).not.toHaveProperty('extras');
  });
});

it('rests the eat-back base on a day without exercise', () => {
  const base = calculateEatBackBaseTargets(MAN);
  // The man's own factor of 1.5 gives way to 1.2.
  expect(base).toMatchObject({ maintenanceKcal: 1780 * 1.2 });
  expect(base.status === 'suggestion' && base.warnings[2]).toBe(
    "Sedentary base; logged exercise is added to each day's budget separately.",
  );
});
