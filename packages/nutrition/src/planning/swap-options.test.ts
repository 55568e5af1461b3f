/*
 * Checks which foods swapOptions offers for a planned item, in what amount and in what order. Most
 * cases build small foods that differ in one trait, plan one of them at 400 kcal and compare the
 * ids that come back. A few use the real database, and the last one draws random allergies,
 * cuisines, foods and meals from it to look for an offer that must not happen.
 */
import { type Allergen, allergenSchema, type MealSlot, mealSlotSchema } from '@velmo/contracts';
import * as fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import { databaseFoods, haramWithheld } from '../foods/food-database';
import type { FoodMeta } from '../foods/food-meta';
import { CUISINE_NAMES } from '../foods/food-names';
import { sampleFood } from '../foods/sample-food.testing';
import { isHalal } from '../guards/halal';
import { defaultNutritionPreferences } from './food-preferences';
import { sampleDay, sampleItem, sampleMeal, sampleMeta, samplePlan } from './sample-plan.testing';
import { type SwapRequest, swapOptions } from './swap-options';

/**
 * The country matters beyond taste: the sample prices below are set for EG, so they count only for
 * preferences of that country.
 */
const prefs = defaultNutritionPreferences('EG', '2026-01-01T00:00:00Z');

/**
 * Energy, protein and price are per 100 g; what else is given goes into the food's meta as it is.
 */
type Traits = Partial<FoodMeta> & {
  readonly kcal?: number;
  readonly proteinG?: number;
  readonly price?: number;
};

/** A cooked grain of 100 kcal in servings of 100 g, or what a test makes of it. */
function food(
  id: string,
  { kcal = 100, proteinG = 0, price, ...meta }: Traits = {},
  changes = {},
): FoodRecord {
  // The changes come last and replace whole fields: a test that passes its own nutrientsPer100g
  // must repeat the energy in it, as the kcal trait no longer counts then.
  return sampleFood({
    id,
    names: { ar: id, en: id },
    nutrientsPer100g: { energyKcal: kcal, proteinG, carbG: 0, fatG: 0, fiberG: 0, sodiumMg: 0 },
    meta: sampleMeta({ servingG: 100, ...(price !== undefined && { costPer100g: { EG: price } }), ...meta }),
    ...changes,
  });
}

/** The ids of what can replace 400 kcal of a food, or another item of it. */
function swapsOf(planned: FoodRecord, others: readonly FoodRecord[], request: Partial<SwapRequest> = {}) {
  // The cost of 10 is what the price tests measure savings against. A request with its own item
  // replaces this one, since it is spread last.
  const item = sampleItem({ foodId: planned.id, kcal: 400, proteinG: 0, carbG: 0, fatG: 0, cost: 10 });
  return swapOptions({ item, slot: 'lunch', foods: [planned, ...others], prefs, ...request });
}
const idsOf = (...args: Parameters<typeof swapsOf>) => swapsOf(...args).map(({ food }) => food.id);

describe('swapOptions', () => {
  it('puts no salted fish in the place of fresh', () => {
    const salty = (sodiumMg: number) => ({
      nutrientsPer100g: { energyKcal: 160, proteinG: 0, carbG: 0, fatG: 0, fiberG: 0, sodiumMg },
    });
    // At 160 kcal per 100 g, 400 kcal takes 250 g. That adds 250 mg of sodium with the seasoned
    // food and 7,500 mg with the salted one. Without a plan, the limit is half of the policy's
    // daily maximum.
    const others = [food('seasoned', {}, salty(100)), food('salted', {}, salty(3000))];
    expect(idsOf(food('fresh'), others)).toEqual(['seasoned']);
  });

  it('gives about the same energy in an amount that people eat', () => {
    const rice = food('rice');
    // At most 250 g of each.
    const others = [
      food('same', { kcal: 160 }),
      food('light', { kcal: 120 }),
      food('lighter', { kcal: 119 }),
    ];
    // A serving of 100 g allows up to 250 g. The light food would need 333 g, so it stops at 250 g
    // and 300 kcal, exactly the 25% that may be missing. The lighter one reaches 297.5 kcal and is
    // out.
    expect(swapsOf(rice, others)).toMatchObject([
      { food: { id: 'same' }, grams: 250, kcal: 400, delta: { kcal: 0 } },
      { food: { id: 'light' }, grams: 250, kcal: 300, delta: { kcal: -100 } },
    ]);
    const few = sampleItem({ foodId: 'rice', kcal: 40 });
    // The dense food would need 25 g but gets 40 g, the least share of its serving. Those 64 kcal
    // are far above 40, which passes because items below 50 kcal aren't held to the tolerance.
    expect(idsOf(rice, [food('dense', { kcal: 160 })], { item: few })).toEqual(['dense']);
    // Two and a half servings of 1 g are 2.5 g, which rounds up to one step of 5 g.
    expect(swapsOf(rice, [food('spice', { servingG: 1 })], { item: few })).toMatchObject([{ grams: 5 }]);
  });

  it('knows what a food is to a meal', () => {
    const dish = (id: string, group: string, roles: string[], kcal = 200, proteinG = 0) =>
      food(id, { kind: 'dish', group, roles, kcal, proteinG });
    // All have 200 kcal per 100 g, so 200 g meets the 400 kcal and the energy check drops none of
    // them. What remains is decided by kind, group, roles and protein.
    const foods = [
      dish('koshary', 'street_food', ['complete']),
      dish('kofta', 'main', ['main']),
      dish('salad', 'salad', ['side']),
      dish('fries', 'side', ['side']),
      dish('halloumi', 'side', ['side'], 200, 20),
      dish('bread', 'bread', ['snack']),
      dish('cake', 'dessert', ['snack']),
      dish('chips', 'snack', []),
      food('rice', { kcal: 200 }),
      food('yogurt', { kcal: 200, group: 'dairy', roles: ['snack', 'dairy'] }),
      food('apple', { kcal: 200, group: 'fruits', roles: ['snack', 'fruit'] }),
      food('tea', { kcal: 200, group: 'drinks', roles: ['drink'] }),
    ];
    // Each food is planned once with the others on offer. Sorting the ids keeps the ranking out of
    // this test.
    const standIns = Object.fromEntries(
      foods.map((planned) => [
        planned.id,
        idsOf(
          planned,
          foods.filter((other) => other !== planned),
        ).sort(),
      ]),
    );
    // The table isn't symmetric: halloumi may replace kofta, but not the other way round. Yogurt
    // can stand in for kofta, yet no dish can stand in for yogurt, because dairy is not replaced
    // by dishes.
    expect(standIns).toEqual({
      koshary: ['kofta'],
      kofta: ['halloumi', 'koshary', 'yogurt'],
      salad: [],
      fries: ['bread', 'rice', 'salad'],
      halloumi: [],
      bread: ['fries', 'rice'],
      cake: ['apple', 'chips'],
      chips: ['apple', 'cake'],
      rice: ['bread', 'fries'],
      yogurt: [],
      apple: ['chips'],
      tea: [],
    });
  });

  it('keeps to the meal', () => {
    const others = (['breakfast', 'lunch', 'dinner'] as const).map((slot) =>
      food(slot, { kcal: 200, slots: [slot] }),
    );
    const idsAt = (slot: SwapRequest['slot']) => idsOf(food('rice'), others, { slot });
    expect(idsAt('lunch')).toEqual(['lunch']);
    // A lunch food also suits dinner, while the line above shows that a dinner food doesn't suit
    // lunch.
    expect(idsAt('dinner')).toEqual(['lunch', 'dinner']);
    expect(idsAt('suhoor')).toEqual(['breakfast']);
    expect(idsAt('iftar')).toEqual(['lunch', 'dinner']);
    expect(idsAt('snack')).toEqual([]);
    // The rusk doesn't suit dinner itself, so the search uses the rusk's own meals instead of the
    // one asked for, and finds the breakfast food.
    const breakfastFood = food('rusk', { slots: ['breakfast'] });
    expect(idsOf(breakfastFood, others, { slot: 'dinner' })).toEqual(['breakfast']);
  });

  it('offers nothing that must be cooked first, or that stands too far off', () => {
    // A swap needs 60% of the chicken's share of protein. With equal energy that is 18 g of its 30
    // g, so the fish with 20 g passes and the cheese with 17 g doesn't. The raw fish and dry
    // lentils have enough protein and fail on their state alone.
    const chicken = food('chicken', { group: 'poultry', roles: ['protein'], kcal: 200, proteinG: 30 });
    const protein = { roles: ['protein'], kcal: 200, proteinG: 20 };
    expect(
      idsOf(chicken, [
        food('fish', { ...protein, group: 'fish_seafood' }),
        food('raw fish', { ...protein, group: 'fish_seafood' }, { state: 'raw' }),
        food('dry lentils', { ...protein, group: 'legumes' }, { state: 'dry' }),
        food('cheese', { ...protein, group: 'cheese', proteinG: 17 }),
      ]),
    ).toEqual(['fish']);
  });

  it('leaves each food its part in the meal', () => {
    const fat = { roles: ['fat'], kcal: 500 };
    const nuts = food('nuts', { ...fat, group: 'nuts_seeds' });
    const fats = [
      food('seeds', { ...fat, group: 'nuts_seeds' }),
      food('ghee', { ...fat, group: 'oils_fats' }),
    ];
    // Foods of the fat family are replaced within their own group only, so ghee is out although
    // its energy and role are the same.
    expect(idsOf(nuts, fats)).toEqual(['seeds']);

    const protein = { roles: ['protein'], kcal: 200, proteinG: 15 };
    const stew = food('stew', { ...protein, kind: 'dish', group: 'stew' });
    const feta = food('feta', { ...protein, group: 'cheese' });
    const slices = { item: sampleItem({ foodId: 'cheese', kcal: 200, proteinG: 15 }) };
    // The stew matches in energy and protein, but cheese is never replaced by a dish.
    expect(idsOf(food('cheese', { ...protein, group: 'cheese' }), [stew, feta], slices)).toEqual(['feta']);

    const salad = { kind: 'dish', group: 'salad', kcal: 200 } as const;
    const salads = [
      food('tuna salad', { ...salad, proteinG: 20 }),
      food('coleslaw', { ...salad, proteinG: 1 }),
    ];
    const chickenSalad = food('chicken salad', { ...salad, proteinG: 25 });
    // With 50 g of protein the salad carries the meal, so a swap must keep 60% of its protein
    // share: 15 g per 100 g here, which coleslaw misses with 1 g.
    const main = sampleItem({ foodId: 'chicken salad', kcal: 400, proteinG: 50 });
    expect(idsOf(chickenSalad, salads, { item: main })).toEqual(['tuna salad']);
    // The same salad with 12 g stays below the 15 g from which an item counts as the meal's
    // protein, so no minimum applies and both salads pass.
    const side = sampleItem({ foodId: 'chicken salad', kcal: 100, proteinG: 12 });
    expect(idsOf(chickenSalad, salads, { item: side })).toHaveLength(2);
  });

  it('offers fast food to all but those who cook', () => {
    const dishes = ['egyptian', 'korean', 'global', 'fast_food'].map((cuisine) =>
      food(cuisine, { kind: 'dish', group: 'main', roles: ['main'], kcal: 200, cuisine }),
    );
    const kofta = food('kofta', { kind: 'dish', group: 'main', roles: ['main'] });
    // The Korean dish is out because its cuisine is neither among the preferences nor one of those
    // open to everybody. Fast food is open to everybody except those who cook for themselves.
    expect(idsOf(kofta, dishes).sort()).toEqual(['egyptian', 'fast_food', 'global']);
    const cook = { ...prefs, eatingContext: 'cook_myself' as const };
    expect(idsOf(kofta, dishes, { prefs: cook }).sort()).toEqual(['egyptian', 'global']);
  });

  it('offers a Moroccan neither Sudanese nor Filipino dishes for breakfast', () => {
    const foods = databaseFoods();
    const item = sampleItem({ foodId: 'eggs-toast-gym', kcal: 460, proteinG: 30 });
    const moroccan = defaultNutritionPreferences('MA', '2026-01-01T00:00:00Z');
    // The limit of 100 replaces the default of 12, so a dish that is missing was not merely ranked
    // too low to be seen.
    const swaps = swapOptions({ item, slot: 'breakfast', foods, prefs: moroccan, limit: 100 });
    const ids = swaps.map(({ food }) => food.id);
    // Finding one expected dish shows that the list isn't empty, which would let the next check
    // pass without proving anything.
    expect(ids).toContain('ma-bissara');
    expect(ids.filter((id) => id === 'tapsilog' || id.startsWith('sd-'))).toEqual([]);
  });

  it('offers a sandwich for a dish with bread of its own, not for a stew beside rice', () => {
    const dish = { kind: 'dish', roles: ['main'], kcal: 200 } as const;
    const sandwich = food('sandwich', { ...dish, group: 'sandwich' });
    // The tags stand for bread here: a stew marked gluten_free is taken to have none, and one
    // without the mark may have its own.
    const stew = (tags: string[]) => food('stew', { ...dish, group: 'main' }, { dietaryTags: tags });
    expect(idsOf(stew(['gluten_free']), [sandwich])).toEqual([]);
    expect(idsOf(stew([]), [sandwich])).toEqual(['sandwich']);
  });

  it('gives nobody sweets for yogurt, nor juice for soy milk', () => {
    const foods = databaseFoods();
    const namesFor = (foodId: string, kcal: number, slot: MealSlot) =>
      swapOptions({ item: sampleItem({ foodId, kcal }), slot, foods, prefs, limit: 100 }).map(
        ({ food }) => food.names.en,
      );
    const forYogurt = namesFor('eg-yogurt-honey', 130, 'snack');
    // An empty list would pass the next check too, so some offers are required first.
    expect(forYogurt.length).toBeGreaterThan(3);
    expect(forYogurt.filter((name) => /fried dough|pudding|basbousa/i.test(name))).toEqual([]);
    expect(namesFor('milk-soy', 80, 'breakfast').filter((name) => !name.includes('milk'))).toEqual([]);
  });

  it('offers liver only where the week has none besides', () => {
    const protein = { group: 'poultry', roles: ['protein'], kcal: 200, proteinG: 20 };
    const [fried, grilled] = ['fried liver', 'grilled liver'].map((id) => food(id, protein));
    const salty = { energyKcal: 350, proteinG: 20, carbG: 0, fatG: 30, fiberG: 0, sodiumMg: 2200 };
    // The nutrients given here replace those from the traits, so the sausage has 350 kcal per 100
    // g, not 200. The liver has no sodium, so either swap lowers the salt of the day.
    const sausage = food('sausage', protein, { nutrientsPer100g: salty, dietaryTags: ['processed'] });
    const item = sampleItem({ foodId: 'sausage', kcal: 400, proteinG: 40 });
    const offered = (...foodIds: string[]) => {
      const meal = sampleMeal('lunch', [item, ...foodIds.map((foodId) => sampleItem({ foodId }))]);
      return idsOf(sausage, [fried, grilled] as FoodRecord[], {
        item,
        plan: samplePlan([sampleDay('2026-03-01', [meal])]),
      });
    };
    // Both livers are offered while the week has none. Once one is planned elsewhere, the other
    // kind is refused as well, since the main ingredient counts and not the food's id.
    expect(offered()).toHaveLength(2);
    expect(offered('fried liver')).toEqual([]);
  });

  it('offers nothing that would make a day too salty', () => {
    const withSalt = (id: string, sodiumMg: number) =>
      food(
        id,
        {},
        { nutrientsPer100g: { energyKcal: 200, proteinG: 0, carbG: 0, fatG: 0, fiberG: 0, sodiumMg } },
      );
    const others = [withSalt('plain', 0), withSalt('salted', 100), withSalt('pickles', 1000)];
    const item = sampleItem({ foodId: 'rice', kcal: 400, cost: null });
    const offered = (pickledG: number) => {
      const meals = [sampleMeal('lunch', [item, sampleItem({ foodId: 'pickles', grams: pickledG })])];
      return idsOf(food('rice'), others, { item, plan: samplePlan([sampleDay('2026-03-01', meals)]) }).sort();
    };
    // For 400 kcal the swaps weigh 200 g and add 0, 200 and 2,000 mg of sodium. The planned
    // pickles already bring 3,000, 3,850 or 5,000 mg. The plain food passes even on the saltiest
    // day, because it adds nothing.
    expect([offered(300), offered(385), offered(500)]).toEqual([['plain', 'salted'], ['plain'], ['plain']]);
  });

  it('finds what costs less', () => {
    const others = [
      food('dear', { kcal: 200, price: 9 }),
      food('same', { kcal: 200, price: 5 }),
      food('cheap', { kcal: 200, price: 4 }),
      food('cheaper', { kcal: 200, price: 1 }),
    ];
    const rice = food('rice');
    // At 200 g the costs are 18, 10, 8 and 2 against the planned 10. An equal price is no saving,
    // so only the last two remain, the larger saving first.
    expect(swapsOf(rice, others, { cheaperOnly: true })).toMatchObject([
      { food: { id: 'cheaper' }, cost: 2, cheaper: true, delta: { cost: -8 } },
      { food: { id: 'cheap' } },
    ]);
    expect(idsOf(rice, others)).toEqual(['cheaper', 'cheap', 'same', 'dear']);
    // The user's own price goes before the one in the food's meta, which brings the dearest food
    // to the top.
    expect(idsOf(rice, others, { priceOverrides: { dear: 0.5 }, limit: 1 })).toEqual(['dear']);
    const unpriced = sampleItem({ foodId: 'rice', kcal: 400, cost: null });
    // Without a cost for the planned item no saving can be worked out, so nothing counts as
    // cheaper.
    expect(idsOf(rice, others, { item: unpriced, cheaperOnly: true })).toEqual([]);
  });

  it('never offers an allergen, a withheld food or what is not halal', () => {
    const foods = databaseFoods();
    const [kofta] = foods.filter(({ id }) => id === 'eg-kofta-grilled');
    // These copies keep the kofta's nutrients, meta and allergens, so their names are what has to
    // give them away.
    const forbidden = ['Pork chops', 'Chicken in wine', 'لحم خنزير مشوي'].map((name) => ({
      ...kofta,
      id: name,
      names: { ar: name, en: name },
    })) as FoodRecord[];
    const check = (allergies: Allergen[], cuisines: string[], planned: FoodRecord, slot: MealSlot) => {
      const { energyKcal, proteinG } = planned.nutrientsPer100g;
      const item = sampleItem({ foodId: planned.id, kcal: energyKcal ?? 0, proteinG: proteinG ?? 0 });
      const wishes = { ...prefs, allergies, cuisines, shoppingReach: 'specialty' as const };
      // The high limit lets the check see far more than the dozen best, as a wrong offer could
      // rank low.
      const options = swapOptions({
        item,
        slot,
        foods: [...forbidden, ...foods],
        prefs: wishes,
        limit: 2000,
      });
      for (const { food: offered } of options) {
        // Any value other than absent counts as a failure, so a food whose allergen is merely
        // uncertain must not be offered either.
        const isSafe = allergies.every((allergen) => offered.allergens[allergen] === 'absent');
        if (
          !isSafe ||
          forbidden.includes(offered) ||
          haramWithheld.database.has(offered.id) ||
          !isHalal(offered)
        ) {
          // The property returns nothing and fails only by throwing. Naming both foods makes the
          // counterexample readable.
          throw new Error(`${offered.names.en} for ${planned.names.en}`);
        }
      }
    };
    // The draws are independent, so a food may be planned for a meal it doesn't suit, and the
    // lists of allergies and cuisines may be empty.
    fc.assert(
      fc.property(
        fc.subarray([...allergenSchema.options], { maxLength: 3 }),
        fc.subarray(Object.keys(CUISINE_NAMES)),
        fc.constantFrom(...foods),
        fc.constantFrom(...mealSlotSchema.options),
        check,
      ),
    );
  });
});
