/*
 * Tests the limits on meal estimates and on the photo and text requests that ask for one. The
 * estimate cases put different item lists into one otherwise empty estimate, and the request cases
 * vary one small valid request, so each result hangs on the part that changed.
 */
import { expect, test } from 'vitest';
import { mealEstimateSchema, mealPhotoRequestSchema, mealTextRequestSchema } from './meal-estimates';

const requestId = '3f0c8f0e-5f0a-4c55-9b5e-0f6f5d3f3b11';
const per100 = { kcal: 130, proteinG: 2.7, carbG: 28, fatG: 0.3, fiberG: 0.4, sugarG: 0, sodiumMg: 1 };
/**
 * The high weight of 3500 is above the 3000 allowed for the other two weights, but within its own
 * limit of 4000.
 */
const rice = {
  nameEn: 'Rice',
  nameAr: 'رز',
  matchName: 'rice',
  grams: 200,
  gramsLow: 150,
  gramsHigh: 3500,
  preparation: 'boiled',
  confidence: 'high',
  per100,
};
/**
 * Items are added to this while isFood stays false, and 12 of them still pass: the schema doesn't
 * tie the two together.
 */
const notFood = {
  isFood: false,
  dishNameEn: '',
  dishNameAr: '',
  items: [],
  hiddenExtras: [],
  questionEn: '',
  questionAr: '',
};

test.each<[boolean, unknown[]]>([
  [true, []],
  [true, Array(12).fill(rice)],
  [false, Array(13).fill(rice)],
  [false, [{ ...rice, grams: 3001 }]],
  [false, [{ ...rice, grams: Number.NaN }]],
  [false, [{ ...rice, per100: { ...per100, proteinG: 101 } }]],
  [false, [{ ...rice, per100: { ...per100, sugarG: undefined } }]],
])('accepted: %s, an estimate with the items %j', (accepted, items) => {
  expect(mealEstimateSchema.safeParse({ ...notFood, items }).success).toBe(accepted);
});

test('a description is trimmed before it is measured', () => {
  expect(mealTextRequestSchema.parse({ requestId, text: ' koshari ' }).text).toBe('koshari');
  // Five characters as typed, but one after trimming, and the minimum is two.
  expect(mealTextRequestSchema.safeParse({ requestId, text: '  k  ' }).success).toBe(false);
  // One unknown field inside the earlier estimate is enough to refuse the whole request.
  const previous = { ...notFood, score: 1 };
  expect(mealTextRequestSchema.safeParse({ requestId, text: 'less rice', previous }).success).toBe(false);
});

test('a photo request names the kind of image and the country', () => {
  const request = { requestId, imageBase64: 'A', mime: 'image/png', country: 'EG' };
  const accepts = (change: object) => mealPhotoRequestSchema.safeParse({ ...request, ...change }).success;
  expect(accepts({})).toBe(true);
  expect(accepts({ mime: 'image/gif' })).toBe(false);
  expect(accepts({ country: 'eg' })).toBe(false);
});
