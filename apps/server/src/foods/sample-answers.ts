/*
 * Holds fixed answers for photos and barcodes, whose texts say that they are samples.
 * `samplePlate` sends a set sentence through `describedMeal`, so those foods come from the
 * database like a user's own, and then adds one item that doesn't. The products are built by
 * `product` and `per100` and looked up by barcode.
 */
import type { ResolvedEstimateItem } from '@velmo/nutrition';
import { describedMeal, type MealAnswer } from './described-meal';

/** Nobody looks at the photos here: the answer says so itself, and asks for the words that can be read. */
export function samplePlate(): MealAnswer {
  const { items } = describedMeal('٢٠٠ جم رز أبيض و١٥٠ جم فراخ مشوية', 'EG');
  return {
    isFood: true,
    dish: { ar: 'طبق تجريبي: مش من صورتك', en: "A sample plate: your photo wasn't analysed" },
    items: [...items, UNMATCHED],
    hiddenExtras: ['cooking oil'],
    question: {
      ar: 'مش بقدر أشوف الصور هنا. الطبق فيه إيه؟',
      en: "I can't see photos here. What's on the plate?",
    },
  };
}

/**
 * Stands for a food that isn't in the database: no id, and `estimate` as its source. Its key can't
 * clash with the numbered keys of the items that it joins.
 */
const UNMATCHED: ResolvedEstimateItem = {
  key: 'item-sample',
  nameEn: 'Sample side dish',
  nameAr: 'طبق جانبي تجريبي',
  grams: 100,
  range: [60, 160],
  preparation: 'mixed',
  confidence: 'low',
  foodId: null,
  source: 'estimate',
  estimatePer100: { kcal: 90, proteinG: 2, carbG: 12, fatG: 4, fiberG: 2, sugarG: 3, sodiumMg: 200 },
  alternatives: [],
};

/**
 * Energy and nutrients are for 100 g, not for a serving: 30 g comes to 126 kcal.
 */
export const SAMPLE_LABEL = {
  productName: 'Sample label',
  basis: 'per100g',
  servingQuantity: 30,
  servingUnit: 'g',
  energyKcal: 420,
  proteinG: 8,
  carbsG: 65,
  fatG: 14,
  visibleText: 'Sample label',
  ambiguities: ['Sample values, not from your photo.'],
} as const;

/**
 * Five plain numbers in a row, so the compiler won't notice two that are swapped. They are for 100
 * g or 100 ml, according to the product's `basis`.
 */
const per100 = (kcal: number, protein: number, carbs: number, fat: number, sodiumMg: number) => ({
  kcal,
  protein,
  carbs,
  fat,
  fiber: null,
  sodiumMg,
});

/**
 * `more` is spread last and overrides the defaults, as the milk does with `basis` and `allergens`.
 * `per100` has no default, and as `more` is a bare `object`, the compiler won't say so when it is
 * left out.
 */
const product = (barcode: string, ar: string, en: string, more: object) => ({
  barcode,
  name: ar,
  nameAr: ar,
  nameEn: en,
  brand: null,
  quantity: null,
  packageAmount: null,
  servingAmount: null,
  servingSize: null,
  basis: 'per100g',
  micros: {},
  allergens: {},
  categories: [],
  imageUrl: null,
  plausible: true,
  energyDerived: false,
  source: {
    provider: 'openfoodfacts',
    url: '',
    license: 'ODbL-1.0',
    contentsLicense: 'DbCL-1.0',
    retrievedAt: '2026-01-01T00:00:00.000Z',
  },
  ingredientsText: null,
  halalLabel: false,
  ...more,
});

/** The products that this server knows, by barcode; null is one that it knows not to exist. */
export const SAMPLE_PRODUCTS: Readonly<Record<string, object | null>> = {
  '2000000000008': product('2000000000008', 'سناك تجريبي', 'Sample snack', {
    quantity: '40 g',
    packageAmount: { value: 40, unit: 'g' },
    servingAmount: { value: 40, unit: 'g' },
    per100: per100(500, 6, 60, 26, 450),
  }),
  '2000000000015': product('2000000000015', 'لبن (مثال)', 'Sample milk', {
    quantity: '1 l',
    packageAmount: { value: 1000, unit: 'ml' },
    servingAmount: { value: 250, unit: 'ml' },
    basis: 'per100ml',
    allergens: { milk: 'contains' },
    per100: per100(64, 3.2, 4.8, 3.5, 45),
  }),
  '2000000000022': product('2000000000022', 'سجق خنزير تجريبي', 'Sample pork sausage', {
    ingredientsText: 'pork, salt',
    per100: per100(300, 14, 2, 26, 900),
  }),
  '2000000000039': null,
};
