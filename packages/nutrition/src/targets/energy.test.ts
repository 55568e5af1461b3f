import { describe, expect, it } from 'vitest';
import {
  estimateActivityEnergyKcal,
  estimateStepEnergyKcal,
  estimateWorkoutEnergyKcal,
} from './activity-energy';
import { bmiCategory, calculateBmi, goalDifficulty, goalTimeline } from './body-mass';
import { dailyEnergyBudget, rolloverKcal } from './energy-budget';

describe('activity energy', () => {
  it('counts what lies above rest', () => {
    expect(estimateActivityEnergyKcal({ weightKg: 70, minutes: 30, met: 5 })).toBe(140);
    expect(estimateActivityEnergyKcal({ weightKg: 70, minutes: 30, met: 0.8 })).toBe(0);
    expect(estimateWorkoutEnergyKcal({ weightKg: 80, minutes: 60, intensity: 'light' })).toBe(200);
    expect(estimateStepEnergyKcal({ steps: 10_000, heightCm: 175, weightKg: 70 })).toBeCloseTo(294.4, 1);
  });

  it.each([
    [{ weightKg: -1, minutes: 30, met: 5 }, 'Weight must be a non-negative number'],
    [{ weightKg: 70, minutes: Number.NaN, met: 5 }, 'Minutes must be a non-negative number'],
    [{ weightKg: 70, minutes: 30, met: Number.POSITIVE_INFINITY }, 'MET must be a non-negative number'],
  ])('refuses %o', (activity, message) => {
    expect(() => estimateActivityEnergyKcal(activity)).toThrow(message);
  });
});

describe('the day’s budget', () => {
  it('adds exercise and a capped rest of yesterday', () => {
    const base = { baseTargetKcal: 2000, eatBackExercise: true, rolloverKcal: 250 };
    expect(dailyEnergyBudget({ ...base, exerciseNetKcal: 350 }).totalKcal).toBe(2550);
    expect(dailyEnergyBudget({ ...base, exerciseNetKcal: -350 }).totalKcal).toBe(2200);
    expect(dailyEnergyBudget({ ...base, eatBackExercise: false, exerciseNetKcal: 350 }).exerciseKcal).toBe(0);
  });

  it.each([
    [2300, 0],
    [1900, 100],
    [1500, 200],
    [Number.NaN, 0],
  ])('carries over from a day of %d kcal: %d', (yesterdayConsumedKcal, carried) => {
    const yesterday = { enabled: true, yesterdayTargetKcal: 2000, yesterdayConsumedKcal };
    expect(rolloverKcal({ ...yesterday, yesterdayComplete: true })).toBe(carried);
    expect(rolloverKcal({ ...yesterday, yesterdayComplete: false })).toBe(0);
  });
});

describe('body mass', () => {
  it.each([
    [18.49, 'underweight'],
    [18.5, 'normal'],
    [25, 'overweight'],
    [30, 'obesity_class_1'],
    [35, 'obesity_class_2'],
    [40, 'obesity_class_3'],
  ])('an index of %d is %s', (bmi, category) => {
    expect(bmiCategory(bmi)).toBe(category);
  });

  it('measures the way to a weight', () => {
    expect(calculateBmi(80, 200)).toBe(20);
    const goal = { now: '2024-01-01T20:00:00Z', currentKg: 80, targetKg: 75, rateKgPerWeek: 0.5 };
    expect(goalTimeline(goal)).toEqual({ weeks: 10, targetDate: '2024-03-11' });
    expect(goalTimeline({ ...goal, rateKgPerWeek: 0 })).toBeNull();
    expect(goalTimeline({ ...goal, rateKgPerWeek: 1e-9 })).toBeNull();
    expect(goalDifficulty(80, 72).band).toBe('hard');
    expect(goalDifficulty(72, 80)).toEqual({ percent: 10, band: 'hard' });
  });
});
