/*
 * Builds small, valid pieces of a plan for tests, from a food's meta up to a whole plan. Items go
 * into meals, meals into days and days into a plan; the smaller builders take changes that are
 * spread last and so win over the defaults.
 */
import type { MealSlot } from '@velmo/contracts';
import type { FoodMeta } from '../foods/food-meta';
import { NUTRITION_FORMULA_DEFAULTS } from '../targets/formula';
import type { NutritionPlan, NutritionPlanDay, NutritionPlanItem, NutritionPlanMeal } from './meal-plan';

/** A cheap grain. */
export const sampleMeta = (changes: Partial<FoodMeta> = {}): FoodMeta => ({
  kind: 'ingredient',
  group: 'grains',
  slots: [],
  roles: ['carb'],
  costTier: 1,
  popular: 2,
  icon: 'plate',
  tier: 'curated',
  ...changes,
});

/** 100 g of rice, or what a test makes of it. */
export const sampleItem = (changes: Partial<NutritionPlanItem> = {}): NutritionPlanItem => ({
  id: changes.foodId ?? 'rice',
  foodId: 'rice',
  grams: 100,
  portion: { value: 100, unit: 'g' },
  kcal: 130,
  proteinG: 2.5,
  carbG: 28,
  fatG: 0.5,
  cost: 2,
  ...changes,
});

/** A meal whose id is its slot. */
export const sampleMeal = (
  slot: MealSlot,
  items: readonly NutritionPlanItem[],
  changes: Partial<NutritionPlanMeal> = {},
): NutritionPlanMeal => {
  // Summed from the items before the changes are applied: a test can give a meal 1,000 kcal though
  // its items have 130.
  const sum = (key: 'kcal' | 'proteinG' | 'carbG' | 'fatG') =>
    items.reduce((total, item) => total + item[key], 0);
  // Two meals of one slot in a day would share an id, and marking one as done would mark both.
  return {
    id: slot,
    slot,
    items: [...items],
    kcal: sum('kcal'),
    proteinG: sum('proteinG'),
    carbG: sum('carbG'),
    fatG: sum('fatG'),
    cost: null,
    ...changes,
  };
};

/**
 * Totals stay at zero whatever the meals hold; a test that depends on planned protein has to set
 * them.
 */
export const sampleDay = (day: string, meals: readonly NutritionPlanMeal[]): NutritionPlanDay => ({
  day,
  dayType: 'rest',
  targets: { energyKcal: 2000, proteinG: 150, carbG: 200, fatG: 60 },
  meals: [...meals],
  totals: { energyKcal: 0, proteinG: 0, carbG: 0, fatG: 0, fiberG: 0 },
  cost: null,
  qualityProteinShare: null,
});

export const samplePlan = (days: readonly NutritionPlanDay[]): NutritionPlan => ({
  id: 'plan',
  version: 1,
  createdAtUtc: '2026-02-28T12:00:00Z',
  engineVersion: 'test',
  country: 'EG',
  currency: 'EGP',
  preferencesFingerprint: '',
  formula: NUTRITION_FORMULA_DEFAULTS,
  days: [...days],
  weekCost: null,
  gaps: [],
  notes: [],
});
