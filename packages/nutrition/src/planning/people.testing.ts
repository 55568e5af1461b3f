/*
 * Builds complete planner inputs for a cast of different eaters, for use in tests. `eats` derives
 * a day's targets from energy and protein, and `weekFor` puts them on seven fixed days with the
 * database foods, default preferences and a fixed seed. Preferences given by the caller replace
 * the defaults, and the last argument can replace any field of the input. `EATERS` is built while
 * the module loads, so the constants it needs must be declared above it.
 */
import type { NutritionPreferences } from '@velmo/contracts';
import { databaseFoods } from '../foods/food-database';
import { mealTemplates } from '../foods/meal-templates';
import type { ReferencePerson } from '../intakes/reference-intakes';
import { resolveNutritionFormula } from '../targets/formula';
import type { NutritionTargets } from '../targets/nutrition-targets';
import { defaultNutritionPreferences } from './food-preferences';
import type { NutritionPlanInput } from './plan-input';

/**
 * A fixed time keeps the inputs the same on each run. It falls on the second of the planned days.
 */
const NOW = '2026-03-01T08:00:00.000Z';
/** A Saturday, with which Egypt's week begins. */
const DAYS = ['02-28', '03-01', '03-02', '03-03', '03-04', '03-05', '03-06'].map((day) => `2026-${day}`);

/** Macros in the usual proportions. */
export const eats = (energyKcal: number, proteinG: number): NutritionTargets => {
  // Fat gets 28% of the energy at 9 kcal a gram: 2,200 kcal give 616 kcal, or 68 g.
  const fatG = Math.round((energyKcal * 0.28) / 9);
  // Carbs take what protein and the rounded fat leave, so the macros stay within about 2 kcal of
  // the energy. For 2,200 kcal and 120 g of protein that is (2,200 - 480 - 612) / 4 = 277 g.
  return { energyKcal, proteinG, fatG, carbG: Math.round((energyKcal - proteinG * 4 - fatG * 9) / 4) };
};

/** A week for somebody, with the foods of the database. */
export const weekFor = (
  targets: NutritionTargets,
  prefs: Partial<NutritionPreferences> = {},
  more: Partial<NutritionPlanInput> = {},
): NutritionPlanInput => ({
  planId: 'plan',
  now: NOW,
  seed: 'velmo',
  foods: databaseFoods(),
  templates: mealTemplates(),
  prefs: { ...defaultNutritionPreferences(prefs.country ?? 'EG', NOW), ...prefs },
  formula: resolveNutritionFormula(undefined, 'maintain'),
  days: DAYS.map((day) => ({ day, dayType: 'rest', targets })),
  person: ADULT,
  ...more,
});

const ADULT: ReferencePerson = { age: 30, sex: 'male' };
/**
 * Preferences are merged only at the top level, so a budget replaces the default one whole and
 * must bring its currency along with the tier.
 */
const BUDGET = { currency: 'EGP' } as const;

/** Ten people whose weeks an Egyptian would know. */
export const EATERS: Readonly<Record<string, NutritionPlanInput>> = {
  'A clerk who eats at home': weekFor(eats(2200, 120)),
  'A student in a dorm with little money': weekFor(eats(2300, 110), {
    eatingContext: 'dorm',
    kitchen: 'basic',
    maxPrepMinutes: 20,
    budget: { ...BUDGET, tier: 1 },
  }),
  'A diabetic grandmother': weekFor(
    eats(1600, 80),
    { eatingContext: 'family_home', dislikedKeywords: ['سكر', 'حلويات', 'عسل', 'بلح'] },
    { person: { age: 68, sex: 'female' } },
  ),
  'A lifter who cuts': weekFor(
    eats(1900, 180),
    { proteinPowder: true, budget: { ...BUDGET, tier: 4 } },
    { body: { weightKg: 90, heightCm: 182 } },
  ),
  'A woman who fasts in Ramadan': weekFor(
    eats(1800, 90),
    { fasting: 'ramadan', eatingContext: 'family_home' },
    { person: { age: 35, sex: 'female' } },
  ),
  'A man who can have no milk': weekFor(eats(2300, 130), { allergies: ['milk'] }),
  'A vegetarian woman': weekFor(
    eats(1800, 85),
    { diet: 'vegetarian' },
    { person: { age: 28, sex: 'female' } },
  ),
  'A Copt in the great fast': weekFor(eats(2100, 85), { diet: 'vegan' }),
  'A night guard who eats out': weekFor(eats(2400, 120), { eatingContext: 'eat_out', kitchen: 'none' }),
  'A rower in London who burns much': weekFor(eats(4000, 160), { country: 'GB' }),
  'An engineer in Riyadh': weekFor(
    eats(2300, 140),
    { country: 'SA' },
    { body: { weightKg: 78, heightCm: 178 } },
  ),
};
