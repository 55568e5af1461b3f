import * as fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import { type SmartTargetsInput, smartTargets } from './smart-targets';

const MAN: SmartTargetsInput = {
  age: 30,
  sex: 'male',
  heightCm: 180,
  weightKg: 80,
  goal: 'maintain',
  job: 'desk',
  evidence: { liftingMinutes28d: Array(8).fill(60), cardio28d: [] },
  trainingWeekdays: [0, 2, 4],
};

const WOMAN: SmartTargetsInput = {
  age: 35,
  sex: 'female',
  heightCm: 165,
  weightKg: 70,
  goal: 'lose',
  job: 'standing',
  evidence: {
    liftingMinutes28d: Array(6).fill(50),
    cardio28d: [{ minutes: 30, met: 7, ambulatory: true }],
    avgSteps: 9000,
    avgActiveKcal: 400,
  },
  formula: { carbStyle: 'cycle' },
  trainingWeekdays: [0, 2, 4],
};

describe('smartTargets', () => {
  it('adds up rest, job and exercise', () => {
    const result = smartTargets(MAN);
    expect(result).toMatchObject({ status: 'ok', reasons: [], bmrKcal: 1780, waterMl: 2800 });
    expect(result.breakdown).toMatchObject({ baseKcal: 2136, stepsKcal: 0, wearableKcal: null });
    expect(result.breakdown.exerciseKcal).toBeCloseTo(57.14, 2);
    expect(result.average).toEqual({ energyKcal: 2195, proteinG: 128, carbG: 272, fatG: 66, fiberG: 31 });
    expect(result.training).toEqual(result.rest);
  });

  it('ends a loss above the least healthy weight', () => {
    const light = smartTargets({ ...MAN, goal: 'lose', weightKg: 61 });
    expect(light.average.energyKcal).toBe(Math.round(light.maintenanceKcal / 5) * 5);
    const rateAt = (age: number) =>
      smartTargets({ ...MAN, goal: 'lose', weightKg: 71, age }).appliedRateKgPerWeek;
    // Older people keep more, and no birthday changes their food by much.
    const rates = Array.from({ length: 16 }, (_, years) => rateAt(58 + years));
    expect([(rates[0] ?? 0) > 0.3, rates.at(-1)]).toEqual([true, 0]);
    expect(Math.max(...rates.slice(1).map((rate, year) => (rates[year] ?? 0) - rate))).toBeLessThan(0.25);
  });

  it('feeds who is thin as usual people eat, whatever they want', () => {
    const shareOfRest = (weightKg: number, goal: SmartTargetsInput['goal'] = 'maintain') => {
      const { average, bmrKcal, breakdown } = smartTargets({ ...MAN, goal, weightKg });
      return (average.energyKcal - breakdown.exerciseKcal) / bmrKcal;
    };
    expect(shareOfRest(67)).toBeCloseTo(1.2, 2);
    expect(shareOfRest(59)).toBeCloseTo(1.5, 2);
    expect(shareOfRest(59, 'lose')).toBeCloseTo(1.5, 2);
    expect(shareOfRest(59, 'gain')).toBeGreaterThan(1.6);
  });

  it('takes nothing of what training burns from the energy at rest', () => {
    const evidence = { liftingMinutes28d: [], cardio28d: [], plannedCardioMinutes: 180 };
    const runner: SmartTargetsInput = { ...WOMAN, job: 'desk', weightKg: 62, evidence };
    const { bmrKcal, average } = smartTargets(runner);
    expect(average.energyKcal - bmrKcal).toBeGreaterThan(140);
    expect(
      smartTargets({ ...runner, evidence: { ...evidence, plannedCardioMinutes: 0 } }).average.energyKcal,
    ).toBe(Math.round(bmrKcal / 5) * 5);
  });

  it('never lets a little more training change the least by much', () => {
    const energies = Array.from({ length: 120 }, (_, plannedCardioMinutes) => {
      const evidence = { liftingMinutes28d: [], cardio28d: [], plannedCardioMinutes };
      return smartTargets({ ...WOMAN, job: 'desk', weightKg: 62, evidence }).average.energyKcal;
    });
    const steps = energies.slice(1).map((energyKcal, index) => energyKcal - (energies[index] ?? 0));
    expect(Math.max(...steps)).toBeLessThanOrEqual(5);
  });

  it('counts half of a plan until enough workouts are done', () => {
    const evidence = { liftingMinutes28d: [45], cardio28d: [], plannedDaysPerWeek: 4, plannedMinutes: 60 };
    expect(smartTargets({ ...MAN, evidence }).breakdown.exerciseKcal).toBeCloseTo(57.14, 2);
  });

  it('heeds steps and a wearable, and gives training days what it takes from the others', () => {
    const { breakdown, reasons, average, training, rest, ...result } = smartTargets(WOMAN);
    expect(breakdown.stepsKcal).toBeCloseTo(138.8, 1);
    expect(breakdown.exerciseKcal).toBeCloseTo(35.25, 2);
    expect(result.maintenanceKcal).toBeCloseTo(1901, 0);
    expect(reasons).toEqual(['goal_rate_clamped_to_safe_bound']);
    expect([average.energyKcal, training.energyKcal, rest.energyKcal]).toEqual([1425, 1465, 1395]);
  });

  it.each<[string, Partial<SmartTargetsInput>, string, string]>([
    ['a child', { age: 13 }, 'needs_input', 'age_height_weight_required'],
    ['a typing error', { weightKg: 29 }, 'needs_input', 'age_height_weight_required'],
    ['no number', { heightCm: Number.NaN }, 'needs_input', 'age_height_weight_required'],
    [
      'a pregnancy',
      { context: 'pregnancy' },
      'review_required',
      'clinician_targets_required_for_special_context',
    ],
    ...[{ age: 17 }, { age: 76 }, { weightKg: 117 }, { weightKg: 51 }].map(
      (changes): [string, Partial<SmartTargetsInput>, string, string] => [
        JSON.stringify(changes),
        changes,
        'review_required',
        'starting_equation_policy_requires_review_for_this_profile',
      ],
    ),
  ])('refuses %s, with no number that could be taken for a target', (_, changes, status, reason) => {
    const result = smartTargets({ ...MAN, ...changes });
    expect(result).toMatchObject({ status, reasons: [reason], maintenanceKcal: 0, waterMl: 0 });
    expect(Object.values(result.average)).toEqual([0, 0, 0, 0, 0]);
    expect(result.bmrKcal > 0).toBe(status === 'review_required');
  });

  it('gives people over 60 enough protein, whatever they set', () => {
    const formula = { proteinGPerKg: 0.8 };
    expect(smartTargets({ ...MAN, age: 59, formula }).average.proteinG).toBe(64);
    expect(smartTargets({ ...MAN, age: 60, formula }).average.proteinG).toBe(96);
  });

  it('keeps every body that it serves above its floor, with macros that add up', () => {
    const anybody = fc.record({
      sex: fc.constantFrom('male', 'female'),
      age: fc.integer({ min: 18, max: 75 }),
      heightCm: fc.integer({ min: 130, max: 230 }),
      bmi: fc.double({ min: 18.6, max: 34.9, noNaN: true }),
      goal: fc.constantFrom('lose', 'maintain'),
      job: fc.constantFrom('desk', 'manual'),
      carbStyle: fc.constantFrom('balanced', 'lower', 'higher', 'cycle'),
      proteinGPerKg: fc.double({ min: 1.2, max: 2.6, noNaN: true }),
    });
    fc.assert(
      fc.property(anybody, ({ bmi, carbStyle, proteinGPerKg, ...body }) => {
        const weightKg = bmi * (body.heightCm / 100) ** 2;
        const formula = { carbStyle, proteinGPerKg, rateKgPerWeek: 1 };
        const result = smartTargets({ ...MAN, ...body, weightKg, formula });
        expect(result.status).toBe('ok');
        const leastKcal = Math.max(result.bmrKcal, body.sex === 'male' ? 1500 : 1200);
        const floorKcal = Math.min(leastKcal, result.maintenanceKcal);
        for (const { energyKcal, proteinG, carbG, fatG } of [result.average, result.training, result.rest]) {
          // Energy is rounded to 5 kcal, the macros to grams.
          expect(energyKcal).toBeGreaterThan(floorKcal - 3);
          expect(Math.abs(4 * (proteinG + carbG) + 9 * fatG - energyKcal)).toBeLessThan(12);
        }
      }),
    );
  });
});
