import type { NutritionPreferences } from '@velmo/contracts';
import { countryInfo } from '../foods/countries';
import type { FoodRecord } from '../foods/food';
import { availabilityIn } from '../foods/food-kinds';
import { homeCuisines, OPEN_CUISINES } from '../foods/regions';

/** The keys stand in the schema's order. */
export const defaultNutritionPreferences = (country: string, updatedAtUtc: string): NutritionPreferences => ({
  version: 1,
  diet: 'omnivore',
  excludePork: true,
  excludeAlcohol: true,
  allergies: [],
  intolerances: [],
  dislikedFoodIds: [],
  dislikedKeywords: [],
  likedFoodIds: [],
  cuisines: [...homeCuisines(country)],
  country,
  mealsPerDay: 3,
  snacks: 1,
  fasting: 'none',
  kitchen: 'basic',
  maxPrepMinutes: 45,
  eatingContext: 'mixed',
  packedLunch: false,
  shoppingReach: 'supermarket',
  budget: { tier: 3, currency: countryInfo[country]?.currency ?? 'USD' },
  proteinPowder: false,
  jobActivity: 'desk',
  updatedAtUtc,
});

/** Whether the user has chosen whose food they like; before that it is their country's. */
export const hasOwnCuisines = ({
  country,
  cuisines,
}: Pick<NutritionPreferences, 'country' | 'cuisines'>): boolean =>
  [...cuisines].sort().join() !== [...homeCuisines(country)].sort().join();

/** The same wishes in another country: with its money, and with its food unless the user has chosen. */
export function preferencesIn(country: string, prefs: NutritionPreferences): NutritionPreferences {
  const { perDay, ...budget } = prefs.budget;
  const currency = countryInfo[country]?.currency ?? budget.currency;
  // 150 pounds are no 150 dinars.
  const isKept = perDay !== undefined && currency === budget.currency;
  return {
    ...prefs,
    country,
    cuisines: hasOwnCuisines(prefs) ? prefs.cuisines : [...homeCuisines(country)],
    budget: { ...budget, currency, ...(isKept && { perDay }) },
  };
}

/** How gladly the user would eat a food that they may: 1 is neither here nor there. */
export function preferenceAffinity(food: FoodRecord, prefs: NutritionPreferences): number {
  const { id, countryCodes, meta } = food;
  const { country } = prefs;
  const base = prefs.likedFoodIds.includes(id) ? 1.4 : 1;
  const isForeign = meta?.kind === 'ingredient' && countryCodes.length > 0 && !countryCodes.includes(country);
  const availability = availabilityIn(food, country);
  const isOnlyInSupermarkets = availability === 'supermarket' && prefs.shoppingReach === 'supermarket';
  return Math.max(
    0.05,
    base +
      cuisineTerm(food, prefs) -
      (isForeign ? 0.1 : 0) +
      (meta ? (meta.popular - 2) * 0.08 : 0) +
      (availability === 'everywhere' ? 0.08 : 0) -
      (isOnlyInSupermarkets ? 0.03 : 0),
  );
}

function cuisineTerm(
  { meta, countryCodes }: FoodRecord,
  { cuisines, country }: NutritionPreferences,
): number {
  const cuisine = meta?.cuisine;
  if (!cuisine) return 0;
  if (cuisines.includes(cuisine)) return 0.25;
  return countryCodes.includes(country) || OPEN_CUISINES.includes(cuisine) ? 0 : -0.45;
}

/** What a day's food may cost, in the currency of the budget; null when nobody can tell. */
export function dailyBudget({ budget, country }: NutritionPreferences): number | null {
  if (budget.perDay) return budget.perDay;
  const tier = countryInfo[country]?.budgetTiers.find(({ tier }) => tier === budget.tier);
  return tier ? (tier.perDayLocal[0] + tier.perDayLocal[1]) / 2 : null;
}
