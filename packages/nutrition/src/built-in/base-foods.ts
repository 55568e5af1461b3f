/*
 * Turns the rows of staple foods into frozen food records while the module loads. Each row goes
 * through baseFood, which adds the portions, a status for each allergen and the dietary tags, all
 * from the row alone. A row marked as a substitute gets a lower source quality and a review status
 * that asks for a local check.
 */
import { type Allergen, allergenSchema } from '@velmo/contracts';
import type { Allergens, FoodPortion, FoodRecord } from '../foods/food';
import { BASE_FOOD_ROWS, type BaseFoodRow } from './base-food-rows';

/** The day on which the values of both tables were read. */
export const IMPORTED_ON = '2026-10-12';

/**
 * Has to stand above foodCatalog, which reads it while the module loads: the functions below are
 * hoisted, a const isn't. All staples share this one object.
 */
const HUNDRED_GRAMS: FoodPortion = {
  id: '100g',
  names: { ar: '١٠٠ جرام', en: '100 grams' },
  grams: 100,
  approximate: false,
};

/**
 * The staples as foods. Their table says what both guards would find, which a test proves, so that the phone needn't
 * judge them at every start.
 */
export const foodCatalog: readonly FoodRecord[] = Object.freeze(BASE_FOOD_ROWS.map(baseFood));

function baseFood(row: BaseFoodRow): FoodRecord {
  const { id, state, ar, en, aliases, isSubstitute = false, densityGPerMl } = row;
  // The values are taken by position, so their order in the row has to stay the same as here.
  const [energyKcal, proteinG, carbG, fatG, fiberG, sodiumMg] = row.per100g;
  return {
    id,
    version: 'usda-sr2018-v1',
    names: { ar, en },
    aliases: [...aliases],
    countryCodes: ['EG'],
    state,
    nutrientsPer100g: { energyKcal, proteinG, carbG, fatG, fiberG, sodiumMg },
    portions: [HUNDRED_GRAMS, ...householdPortions(row)],
    allergens: allergensOf(row),
    dietaryTags: dietaryTagsOf(row),
    source: {
      id: 'usda-sr-legacy-2018',
      url: `https://fdc.nal.usda.gov/food-details/${row.fdcId}/nutrients`,
      externalId: String(row.fdcId),
      license: 'CC0-1.0',
      quality: isSubstitute ? 'matched_generic' : 'source_reported',
      sourceDescription: row.usdaName,
      publishedAt: '2018-04-01',
      importedAt: IMPORTED_ON,
    },
    estimateBasis: isSubstitute ? 'matched_generic' : 'analytical',
    reviewStatus: isSubstitute ? 'needs_local_review' : 'source_imported',
    ...(densityGPerMl !== undefined && { densityGPerMl }),
  };
}

function householdPortions({ portion }: BaseFoodRow): FoodPortion[] {
  if (!portion) return [];
  const { id, ar, en, grams, rangeG } = portion;
  return [{ id, names: { ar, en }, grams, rangeG: [...rangeG], approximate: true }];
}

function allergensOf({ contains = [] }: BaseFoodRow): Allergens {
  const statusOf = (allergen: Allergen) => (contains.includes(allergen) ? 'contains' : 'absent');
  // Each allergen in the schema gets a status; one that the row doesn't list is called absent, not
  // unknown.
  return Object.fromEntries(allergenSchema.options.map((allergen) => [allergen, statusOf(allergen)]));
}

/** Oats grow and are milled beside wheat. */
function dietaryTagsOf({ id, contains = [], isMeat }: BaseFoodRow): string[] {
  // The first match decides: meat gets no diet at all, and a food with both fish and milk is
  // pescatarian, not vegetarian.
  const diets = isMeat
    ? []
    : contains.includes('fish')
      ? ['pescatarian']
      : contains.includes('egg') || contains.includes('milk')
        ? ['vegetarian']
        : ['vegan', 'vegetarian'];
  // Oats lose only the gluten-free tag here and keep their diets, even if their row lists no
  // wheat.
  return contains.includes('wheat') || id === 'oats-dry' ? diets : [...diets, 'gluten_free'];
}
