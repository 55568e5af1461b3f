/*
 * Checks how restaurant dishes are scored, sorted and filtered, and in which order cuisines are
 * offered. Most scoring cases use a made-up dish of one 100 g serving, so its values per 100 g are
 * also those of the serving and the expected scores can be worked out by hand. The search and
 * country cases run on the food database instead, and so depend on what it holds.
 */
import { describe, expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import type { FoodMeta } from '../foods/food-meta';
import { sampleFood } from '../foods/sample-food.testing';
import { restaurantCuisines, restaurantPicks } from './eating-out';
import { sampleMeta } from './sample-plan.testing';

/** A dish of 100 g with these values, which has no grade. */
function dish(id: string, energyKcal: number, proteinG = 0, meta: Partial<FoodMeta> = {}) {
  return sampleFood({
    id,
    names: { ar: id, en: id },
    nutrientsPer100g: { energyKcal, proteinG, carbG: 0, fatG: 0, fiberG: 0, sodiumMg: 0 },
    dietaryTags: ['restaurant', 'supplement'],
    meta: sampleMeta({
      kind: 'dish',
      group: 'main',
      cuisine: 'egyptian',
      popular: 1,
      servingG: 100,
      ...meta,
    }),
  });
}

/**
 * Ranks a single dish and keeps only the English reasons, so that the tables can compare plain
 * strings. With 30 g of protein still to eat, the divisor for the protein score is its minimum of
 * 20 g, as 0.4 * 30 is just 12.
 */
const textsOf = (energyKcal: number, remainingKcal: number, proteinG = 0) => {
  const [pick] = restaurantPicks({
    foods: [dish('d', energyKcal, proteinG)],
    remainingKcal,
    remainingProteinG: 30,
  });
  return { ...pick, reasons: pick?.reasons.map(({ en }) => en) };
};

describe('restaurantPicks', () => {
  // The budget is at least 150 kcal, so 140 kcal fit even with 80 left. 400 against 200 is over by
  // 1, times 0.6 because half fits. 500 is over by 1.5, times 1.5, which makes 2.25. 900 is over
  // by 3.5, capped at 2, which makes 3. 220 is over by 0.1 and below the 230 from which sharing is
  // advised, so it loses 0.15 and gets no reason.
  it.each([
    [140, 80, { score: 0, shareHalf: false, reasons: ['Fits the 150 kcal you have left'] }],
    [400, 200, { score: -0.6, shareHalf: true, reasons: ['Big: half is enough, or share it'] }],
    [500, 200, { score: -2.25, shareHalf: false, reasons: [] }],
    [900, 200, { score: -3, shareHalf: false, reasons: [] }],
    [220, 200, { score: expect.closeTo(-0.15), shareHalf: false, reasons: [] }],
  ])('weighs %i kcal against %i that are left', (energyKcal, remainingKcal, expected) => {
    expect(textsOf(energyKcal, remainingKcal)).toMatchObject(expected);
  });

  it('rewards the protein that the day still needs', () => {
    // 30 g against a divisor of 20 g would give 1.5, but the protein score is capped at 1.
    expect(textsOf(150, 200, 30)).toMatchObject({
      score: 1,
      reasons: ['High protein (30 g)', expect.any(String)],
    });
    // Half of the 20 g gives half a point.
    expect(textsOf(150, 200, 10)).toMatchObject({ score: 0.5 });
  });

  it('puts the lighter of two equal dishes first', () => {
    // The liked dish gains 0.1 * (3 - 1) = 0.2 and leads. The other two both score 0, so their
    // energy decides.
    const foods = [dish('heavy', 190), dish('light', 120), dish('liked', 190, 0, { popular: 3 })];
    const picks = restaurantPicks({ foods, remainingKcal: 200, remainingProteinG: 0 });
    expect(picks.map(({ food }) => food.id)).toEqual(['liked', 'light', 'heavy']);
  });

  it('offers only what is sold ready, of the cuisine asked for, under any spelling', () => {
    const day = { remainingKcal: 700, remainingProteinG: 40 };
    const namesOf = (query: string, cuisine?: string) =>
      restaurantPicks({ ...day, foods: databaseFoods(), query, cuisine }).map(({ food }) => food.names.en);
    expect(namesOf('كشرى', 'egyptian')).toEqual(['Koshary']);
    expect(namesOf('كشرى', 'italian')).toEqual([]);
    expect(namesOf('شاورما').length).toBeGreaterThan(3);
    expect(namesOf('pizza margherita')).toEqual(['Margherita pizza']);
    expect(namesOf('مكبوس')).toContain('Chicken machboos');
    // The spread comes first, so the new tags replace those that mark the dish as sold by a
    // restaurant. The dessert keeps them, and falls out by its group alone.
    const home = { ...dish('home', 100), dietaryTags: ['home_cooked'] };
    const dessert = dish('dessert', 100, 0, { group: 'dessert' });
    expect(restaurantPicks({ ...day, foods: [home, dessert] })).toEqual([]);
    expect(restaurantPicks({ ...day, foods: [dish('d', 100)], exclude: () => true })).toEqual([]);
  });
});

describe('restaurantCuisines', () => {
  it.each(['MA', 'KW', 'SA', 'IQ', 'DZ', 'TN', 'SD', 'JO', 'LY', 'YE'])(
    'knows what is served in %s',
    (country) => {
      const foods = databaseFoods();
      const [cuisine] = restaurantCuisines(foods, country);
      expect(
        restaurantPicks({ foods, remainingKcal: 2000, remainingProteinG: 100, cuisine, limit: 99 }).length,
      ).toBeGreaterThan(4);
    },
  );

  it.each([
    ['SA', 'saudi'],
    ['MA', 'moroccan'],
    ['EG', 'egyptian'],
    ['LB', 'levantine'],
  ])('begins with the cuisine of %s', (country, cuisine) => {
    expect(restaurantCuisines(databaseFoods(), country)[0]).toBe(cuisine);
  });

  it('puts the dishes of the own country first', () => {
    const foods = [
      ...Array.from({ length: 99 }, (_, index) => dish(`${index}`, 100, 0, { cuisine: 'italian' })),
      { ...dish('koshary', 600), countryCodes: ['EG'] },
    ];
    // One dish from home weighs 100 against 99 Italian dishes of 1 each. Without a country it
    // weighs 1 and comes last.
    expect(restaurantCuisines(foods, 'EG')).toEqual(['egyptian', 'italian']);
    expect(restaurantCuisines(foods)).toEqual(['italian', 'egyptian']);
  });
});
