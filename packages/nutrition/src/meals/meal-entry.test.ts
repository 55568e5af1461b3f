/*
 * Follows foods into a logged meal: an amount is resolved to edible grams, the nutrients are
 * scaled to them and frozen in a component, and components make up an entry. The sample rice
 * serves throughout, with 130 kcal per 100 g, unknown fibre and a plate of 160 g. Each case
 * changes a copy of it or of the lunch, so the shared values stay as they are for the next one.
 */
import { describe, expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import { sampleFood } from '../foods/sample-food.testing';
import { createMealComponent, setComponentGrams } from './meal-component';
import { createMealEntry, mealEntrySchema, type NewMeal } from './meal-entry';
import { nutrientsForGrams, resolveQuantity } from './quantity';

const rice = sampleFood();

/**
 * Valid as it stands, so a refusal below comes from the one field that a case replaces.
 */
const lunch: NewMeal = {
  id: 'c56a4180-65aa-42ec-a945-5fd21dec0538',
  ownerId: 'me',
  clientMutationId: 'change-1',
  occurredAt: '2026-03-01T11:00:00.000Z',
  localDay: '2026-03-01',
  localTimeZone: 'Africa/Cairo',
  items: [{ food: rice, grams: 200 }],
};

describe('createMealEntry', () => {
  it('freezes each food for its grams and names each source once', () => {
    const meal = createMealEntry({ ...lunch, items: [...lunch.items, { food: rice, grams: 50 }] });
    // The strict comparison also tells a missing key from one that is undefined, so the entry must
    // come through its schema exactly as built.
    expect(mealEntrySchema.parse(meal)).toStrictEqual(meal);
    expect(meal.components.map((component) => component.nutrientSnapshot.energyKcal)).toEqual([260, 65]);
    // Unknown fibre stays null. A zero would claim that the rice has none.
    expect(meal.components[0]?.nutrientSnapshot.fiberG).toBeNull();
    expect(meal).toMatchObject({ revision: 1, userConfirmed: true, sourceSnapshotIds: ['usda:v1'] });
  });

  it.each<[string, Partial<NewMeal>]>([
    ['Meal identity and at least one item are required', { items: [] }],
    ['Meal identity and at least one item are required', { ownerId: '' }],
    ['Meal date is invalid', { localDay: '2026-2-3' }],
    ['Meal date is invalid', { occurredAt: 'noon' }],
    ['Invalid time zone specified: Mars/Olympus', { localTimeZone: 'Mars/Olympus' }],
    ['quantity must be a positive finite number', { items: [{ food: rice, grams: 0 }] }],
  ])('refuses a meal: %s', (message, change) => {
    // The message only has to contain this text.
    expect(() => createMealEntry({ ...lunch, ...change })).toThrow(message);
  });

  it('takes any day of the right form', () => {
    // Only the form of the day is checked: 31 February passes, while `2026-2-3` above fails for
    // want of its zeros.
    expect(createMealEntry({ ...lunch, localDay: '2026-02-31' }).localDay).toBe('2026-02-31');
  });
});

describe('resolveQuantity', () => {
  it('counts only what is eaten of a portion weighed whole', () => {
    // One and a half plates of 160 g are 240 g, of which 0.8 is edible: 192 g. The range is
    // reduced by the same share.
    const request = { value: 1.5, unit: 'household', servingId: 'plate', grossWeight: true } as const;
    const quantity = resolveQuantity({ ...rice, edibleFraction: 0.8 }, request);
    expect(quantity).toMatchObject({ value: 1.5, servingId: 'plate', conversionVersion: 'v1' });
    expect(quantity.resolvedEdibleGrams).toBeCloseTo(192);
    expect(quantity.estimateRangeG?.map(Math.round)).toEqual([168, 216]);
  });

  it('keeps the portion that an amount in grams came with', () => {
    // The 30 g count as they are; the plate is only remembered and doesn't multiply them.
    const quantity = resolveQuantity(rice, { value: 30, unit: 'g', servingId: 'plate' });
    expect(quantity).toMatchObject({ resolvedEdibleGrams: 30, servingId: 'plate' });
    expect(quantity).not.toHaveProperty('estimateRangeG');
  });

  it.each([
    ['Density is unknown for rice-cooked', rice, { value: 1, unit: 'ml' }],
    ['density must be a positive finite number', { ...rice, densityGPerMl: 0 }, { value: 1, unit: 'ml' }],
    ['Choose a valid portion for rice-cooked', rice, { value: 1, unit: 'serving' }],
    ['Edible fraction is unknown or invalid', rice, { value: 1, grossWeight: true }],
    [
      'Edible fraction is unknown or invalid',
      { ...rice, edibleFraction: 0 },
      { value: 1, grossWeight: true },
    ],
  ] as const)('refuses an amount: %s', (message, food, request) => {
    expect(() => resolveQuantity(food, request)).toThrow(message);
  });
});

it('scales what a food has of further nutrients, and leaves out what it has not', () => {
  // Negative amounts are treated differently in the two maps: the micronutrient is dropped, the
  // amino acid becomes 0.
  const food = { ...rice, micros: { ironMg: 2, zincMg: -1 }, aminoD: { leu: 4, his: -1 } };
  const component = createMealComponent(food, resolveQuantity(food, { value: 50 }));
  expect(component.microSnapshot).toEqual({ ironMg: 1 });
  expect(component.aminoSnapshot).toEqual({ leu: 2, his: 0 });
  // An empty map of micronutrients leaves no snapshot, since its keys are counted, but for amino
  // acids it is enough that the map exists.
  const plain = { ...rice, micros: {}, aminoD: {} };
  const bare = createMealComponent(plain, resolveQuantity(plain, { value: 50 }));
  expect(bare).not.toHaveProperty('microSnapshot');
  expect(bare.aminoSnapshot).toEqual({});
});

it('knows no nutrients of less than nothing, and refuses a vector without one of its keys', () => {
  expect(nutrientsForGrams(rice, 0)).toMatchObject({ energyKcal: 0, fiberG: null });
  expect(() => nutrientsForGrams(rice, -1)).toThrow('grams must be a nonnegative finite number');
  // The cast lets a vector without the key past the type check. A missing key is an error, whereas
  // null is a valid unknown.
  const { fiberG: _fiberG, ...partial } = rice.nutrientsPer100g;
  const broken = { ...rice, nutrientsPer100g: partial as FoodRecord['nutrientsPer100g'] };
  expect(() => nutrientsForGrams(broken, 1)).toThrow('fiberG must be a nonnegative finite number');
});

describe('setComponentGrams', () => {
  const food = { ...rice, micros: { ironMg: 2 }, aminoD: { leu: 4 } };
  const request = { value: 1.25, unit: 'household', servingId: 'plate' } as const;
  // 1.25 plates of 160 g make 200 g, with 260 kcal, 4 mg of iron and 8 of leucine.
  const plate = createMealComponent(food, resolveQuantity(food, request));

  it('scales all that the component knows, and forgets the portion', () => {
    // The factor is 50 / 200 = 0.25, applied to the snapshots and not to the food, so 260 kcal
    // become 65.
    const { quantity, ...rest } = setComponentGrams(plate, 50);
    // Being strict, this also shows that neither `servingId` nor the estimated range is left over
    // from the plate.
    expect(quantity).toStrictEqual({
      value: 50,
      unit: 'g',
      resolvedEdibleGrams: 50,
      conversionVersion: 'manual-grams-v1',
    });
    expect(rest).toMatchObject({
      nutrientSnapshot: { energyKcal: 65, carbG: 14, fiberG: null },
      microSnapshot: { ironMg: 1 },
      aminoSnapshot: { leu: 2 },
    });
    // The first component must keep its grams, as the change returns a new one.
    expect(plate.quantity.resolvedEdibleGrams).toBe(200);
  });

  it('refuses no grams, and a component that has none', () => {
    expect(() => setComponentGrams(plate, 0)).toThrow('grams must be a positive finite number');
    // With 0 g there is nothing to scale from: the factor would divide by zero.
    const massless = { ...plate, quantity: { ...plate.quantity, resolvedEdibleGrams: 0 } };
    expect(() => setComponentGrams(massless, 50)).toThrow('Component has no mass; edit its numbers instead');
  });
});
