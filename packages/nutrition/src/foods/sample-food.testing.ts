import type { FoodRecord } from './food';

/** Cooked rice by the plate, or what a test makes of it. */
export const sampleFood = (changes: Partial<FoodRecord> = {}): FoodRecord => ({
  id: 'rice-cooked',
  version: 'v1',
  names: { ar: 'رز', en: 'Rice' },
  aliases: [],
  countryCodes: [],
  state: 'cooked',
  nutrientsPer100g: { energyKcal: 130, proteinG: 2.5, carbG: 28, fatG: 0.5, fiberG: null, sodiumMg: 1 },
  portions: [
    { id: 'plate', names: { ar: 'طبق', en: 'Plate' }, grams: 160, rangeG: [140, 180], approximate: true },
  ],
  allergens: {},
  dietaryTags: [],
  source: {
    id: 'usda',
    url: '',
    license: 'public',
    quality: 'source_reported',
    importedAt: '2026-01-01',
  },
  estimateBasis: 'analytical',
  reviewStatus: 'source_imported',
  ...changes,
});
