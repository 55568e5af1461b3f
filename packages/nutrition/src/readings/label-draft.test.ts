/*
 * Checks how a typed label draft becomes a custom food with values per 100 g. Every case goes
 * through foodOf, which lays a few changes over one valid packet of biscuits, so a result or a
 * refusal comes down to those changes. The cases cover unknown values, the conversion of each
 * basis and unit, what is kept of an earlier product, and the limits beyond which a draft is
 * refused.
 */
import { expect, it } from 'vitest';
import { customFoodSchema } from '../foods/food';
import { sampleFood } from '../foods/sample-food.testing';
import { type LabelBase, type LabelDraft, labelDraftFood } from './label-draft';

const now = '2026-03-01T10:00:00.000Z';
/**
 * All fields are text as typed. The spaces around the name, the Arabic digits for 65.5 and the
 * blank fat are there on purpose: the first test expects them trimmed, read and taken as unknown.
 */
const biscuits: LabelDraft = {
  name: ' بسكويت ',
  basis: 'per100g',
  servingGrams: '',
  energy: '450',
  energyUnit: 'kcal',
  protein: '',
  carbs: '٦٥٫٥',
  fat: ' ',
  fiber: '',
  sodium: '',
};
const foodOf = (change: Partial<LabelDraft>, base?: LabelBase) =>
  labelDraftFood({ ...biscuits, ...change }, 'custom-1', now, base);

it('makes a food of what the packet prints, and leaves the rest unknown', () => {
  const food = foodOf({ barcode: '' });
  // Strict equality also fails on a key that is present but undefined, so the food must pass the
  // schema with nothing dropped or filled in.
  expect(customFoodSchema.parse(food)).toStrictEqual(food);
  expect(food).toMatchObject({
    names: { ar: 'بسكويت', en: 'بسكويت' },
    nutrientsPer100g: {
      energyKcal: 450,
      proteinG: null,
      carbG: 65.5,
      fatG: null,
      fiberG: null,
      sodiumMg: null,
    },
    source: { id: 'user-reviewed-label', url: '', license: 'user-owned', quality: 'user_entered' },
  });
  expect(food).not.toHaveProperty('barcode');
  expect(food).not.toHaveProperty('micros');
});

it('brings each basis to 100 g', () => {
  const serving = foodOf({
    basis: 'perServing',
    servingGrams: '30',
    energy: '120',
    carbs: '',
    protein: '12',
  });
  // 120 kcal in 30 g are 120 × 100 / 30 = 400. The carbs are emptied above because 65.5 g can't
  // fit in a serving of 30 g.
  expect(serving.nutrientsPer100g).toMatchObject({ energyKcal: 400, proteinG: 40 });
  const juice = foodOf({ basis: 'per100ml', densityGPerMl: '1.03', energy: '51.5', carbs: '' });
  // 100 ml weigh 103 g here, so 51.5 / 1.03 = 50 kcal.
  expect(juice).toMatchObject({ nutrientsPer100g: { energyKcal: 50 }, densityGPerMl: 1.03 });
  const foreign = foodOf({ energy: '1674', energyUnit: 'kJ' });
  // 1674 kJ / 4.184 = 400.096 kcal.
  expect(foreign.nutrientsPer100g.energyKcal).toBeCloseTo(400.096, 3);
  const salted = { basis: 'perServing', servingGrams: '50', energy: '', carbs: '' } as const;
  expect(foodOf({ ...salted, sodium: '0.5' }).nutrientsPer100g.sodiumMg).toBe(1);
  // The same "0.5" is milligrams as sodium but grams as salt: 0.5 g of salt count as 200 mg of
  // sodium, doubled from 50 g to 100 g.
  expect(foodOf({ ...salted, sodium: '0.5', sodiumAs: 'salt' }).nutrientsPer100g.sodiumMg).toBe(400);
});

it('takes over what a product was known by, but not its old label serving', () => {
  const { portions } = sampleFood();
  const old = { id: 'label-serving', names: { ar: 'حصة', en: 'Serving' }, grams: 9, approximate: false };
  const base = {
    names: { ar: 'بسكويت', en: 'Biscuits' },
    aliases: ['cookies'],
    portions: [old, ...portions],
    allergens: { wheat: 'contains' as const },
    micros: { sugarG: 20 },
  };
  const food = foodOf({ basis: 'perServing', servingGrams: '100', sourceId: 'openfoodfacts' }, base);
  // The new serving takes the place of the old one with the same id, and stands first.
  expect(food).toMatchObject({ ...base, portions: [{ id: 'label-serving', grams: 100 }, ...portions] });
  expect(food.source.quality).toBe('source_reported');
  // A name that differs from the known one replaces it in both languages.
  expect(foodOf({ name: 'Tea biscuits' }, base).names).toEqual({ ar: 'Tea biscuits', en: 'Tea biscuits' });
});

const NAME = 'Confirm the name and a label basis';
const DENSITY = 'Confirm the density (g per ml) for a per-100 ml label';
const SERVING = 'Confirm the printed serving weight in grams';
const VALUES = 'Check the printed values and units';
const TOO_MUCH = 'The values exceed a 100 g portion; check basis and units';

// Most numbers lie just past a limit, such as 31 g of carbs in a 30 g serving. Energy has two:
// 10001 fails as a printed value, 1001 only as too much for 100 g.
it.each<[string, Partial<LabelDraft>]>([
  [NAME, { name: ' ' }],
  [NAME, { name: 'x'.repeat(201) }],
  [NAME, { basis: 'unknown' }],
  [DENSITY, { basis: 'per100ml' }],
  [DENSITY, { basis: 'per100ml', densityGPerMl: '0.4' }],
  [DENSITY, { basis: 'per100ml', densityGPerMl: '2.1' }],
  [SERVING, { basis: 'perServing' }],
  [SERVING, { basis: 'perServing', servingGrams: '0' }],
  [SERVING, { basis: 'perServing', servingGrams: '10001' }],
  [VALUES, { basis: 'perServing', servingGrams: '30', carbs: '31' }],
  [VALUES, { energy: '10001' }],
  [VALUES, { energy: '50001', energyUnit: 'kJ' }],
  [VALUES, { protein: '-1' }],
  [VALUES, { sodium: '100001' }],
  ['Enter at least one printed nutrient value', { energy: '', carbs: '' }],
  [TOO_MUCH, { energy: '', protein: '40', carbs: '50', fat: '20' }],
  [TOO_MUCH, { energy: '1001' }],
])('refuses a draft: %s, for %j', (message, change) => {
  expect(() => foodOf(change)).toThrow(message);
});

it('allows for the rounding of a packet', () => {
  // These add up to 105 g and pass, where the 110 g above are refused.
  expect(() => foodOf({ protein: '40', carbs: '45', fat: '20' })).not.toThrow();
});
