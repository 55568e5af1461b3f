/*
 * Checks how protein is scored by its amino acids, first for one set of acids and then for whole
 * meals. The helpers build foods whose acids are a chosen multiple of the reference pattern, so
 * the score is known beforehand: amino(10, 0.5) scores 0.5. sampleMeal turns such foods into the
 * components that the meal functions take.
 */
import { expect, it } from 'vitest';
import { sampleFood } from '../foods/sample-food.testing';
import { sampleMeal } from '../meals/sample-meal.testing';
import {
  AMINO_REFERENCE_MG_PER_G,
  mealProteinQuality,
  qualityAdjustedProtein,
  qualityBand,
  scoreAmino,
} from './protein-quality';

/** The amino acids of so much protein that fits the pattern so many times. */
const amino = (proteinG: number, times: number) =>
  Object.fromEntries(
    Object.entries(AMINO_REFERENCE_MG_PER_G).map(([acid, mg]) => [acid, (mg * proteinG * times) / 1000]),
  );
const food = (proteinG: number, aminoD?: Record<string, number>) => ({
  nutrientsPer100g: { ...sampleFood().nutrientsPer100g, proteinG },
  ...(aminoD && { aminoD }),
});
const components = (...foods: Parameters<typeof sampleMeal>[0]) => sampleMeal(foods).components;

it('scores protein by its scarcest amino acid', () => {
  expect(scoreAmino({ ...amino(10, 1.3), lys: 0.3 }, 10)).toMatchObject({ band: 'low', limiting: 'lys' });
  // 0.3 g in 10 g of protein is 30 mg per gram, and 30 / 48 is 0.625.
  expect(scoreAmino({ ...amino(10, 1.3), lys: 0.3 }, 10)?.score).toBeCloseTo(0.625);
  const { his: _, ...withoutHistidine } = amino(10, 1.3);
  expect(scoreAmino(withoutHistidine, 10)).toMatchObject({ score: 0, limiting: 'his' });
  // Protein must be above 0.5 g, so even a perfect pattern has no score here.
  expect(scoreAmino(amino(0.5, 1), 0.5)).toBeUndefined();
  expect([1, 0.75, 0.74].map(qualityBand)).toEqual(['excellent', 'good', 'low']);
});

it('lets the foods of a meal complete each other', () => {
  const beans = food(10, { ...amino(10, 1.4), saa: 0.1 });
  const bread = food(10, { ...amino(10, 1.4), lys: 0.2 });
  expect(mealProteinQuality(components(beans))?.band).toBe('low');
  // Together saa is 0.422 g in 20 g, a ratio of 0.92, and lysine is scarcest at 0.91.
  expect(mealProteinQuality(components(beans, bread))?.band).toBe('good');
});

it('needs to know most of a meal’s protein', () => {
  const known = food(20, amino(20, 1.3));
  // 20 of 30 g is 67 %, under the 70 % needed; 20 of 28 g is 71 %.
  expect(mealProteinQuality(components(known, food(10)))).toBeUndefined();
  expect(mealProteinQuality(components(known, food(8)))).toMatchObject({ proteinG: 28, band: 'excellent' });
  expect(mealProteinQuality([])).toBeUndefined();
});

it('counts good protein once, never more', () => {
  const adjusted = qualityAdjustedProtein(
    components(food(20, amino(20, 1.3)), food(10, amino(10, 0.5)), food(8)),
  );
  // 20 × 1, since 1.3 is capped, plus 10 × 0.5.
  expect(adjusted).toMatchObject({ totalG: 38, adjustedG: 25, unknownG: 8 });
});

it('takes protein without a score for like the rest, and tells nothing where that is most of it', () => {
  const half = food(40, amino(40, 0.5));
  // The unscored 10 g are taken to score 0.5 too.
  expect(qualityAdjustedProtein(components(half, food(10))).usableG).toBeCloseTo(25);
  expect(qualityAdjustedProtein(components(half, food(30))).usableG).toBeUndefined();
  expect(qualityAdjustedProtein(components(food(50))).usableG).toBeUndefined();
  // Without the test for scoredG > 0 this would be 0 / 0, NaN.
  expect(qualityAdjustedProtein([]).usableG).toBeUndefined();
});
