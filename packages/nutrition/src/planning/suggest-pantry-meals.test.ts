/*
 * Checks suggestPantryMeals from request to answer, and the pantry plates it builds on. The first
 * group mostly cooks one made-up stew with round numbers, so that scores, sizes, costs and
 * refusals can be worked out by hand. The second group uses the real food catalog, mostly without
 * recipes, to see which ready foods are put together and in what amounts. A last property test
 * draws random pantries, exclusions and allergies and looks at every ingredient that is suggested.
 */
import { type Allergen, allergenSchema } from '@velmo/contracts';
import * as fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import { foodCatalog } from '../built-in/base-foods';
import type { RecipeEstimate } from '../built-in/recipe-estimates';
import { sampleFood } from '../foods/sample-food.testing';
import { isHalal } from '../guards/halal';
import { calculateRecipe } from '../recipes/calculate-recipe';
import type { PantryRefusal } from './pantry-answer';
import { createPantryPlates, plateNutrients } from './pantry-plates';
import type { PantryRequest } from './pantry-request';
import { suggestPantryMeals } from './suggest-pantry-meals';

/**
 * Without grams, the amount at home counts as unknown, which matters for the warnings below.
 */
const home = (...foodIds: string[]) => foodIds.map((foodId) => ({ foodId }));
/**
 * The empty recipe list has to be passed: left out, it would default to the whole recipe catalog
 * and mix recipes in with the plates.
 */
const platesOf = (request: PantryRequest) => suggestPantryMeals(request, foodCatalog, []);
const idsOf = (request: PantryRequest) => platesOf(request).suggestions.map(({ recipeId }) => recipeId);
const foodById = new Map(foodCatalog.map((food) => [food.id, food]));

/** A dish of 500 kcal and 30 g of protein. */
const stew: RecipeEstimate = {
  id: 'stew',
  version: 'v1',
  names: { ar: 'فول', en: 'Beans' },
  aliases: [],
  countryCodes: ['EG'],
  ingredients: [{ foodId: 'beans', grams: 100 }],
  cookedYieldG: 100,
  servings: 1,
  prepMinutes: 10,
  equipment: ['stove'],
  instructions: [],
  reviewStatus: 'needs_local_review',
  source: sampleFood().source,
  note: { ar: '', en: '' },
};
/**
 * One serving of the stew is 100 g of this, so the values per 100 g are those of a serving. Soy
 * and milk differ on purpose: an allergy to both must fail on soy alone, and fish is not mentioned
 * at all.
 */
const beans = sampleFood({
  id: 'beans',
  nutrientsPer100g: { energyKcal: 500, proteinG: 30, carbG: 50, fatG: 10, fiberG: null, sodiumMg: null },
  allergens: { soy: 'may_contain', milk: 'absent' },
});
/**
 * The request is spread last, so a test can replace the pantry, even with an empty one.
 */
const stewFor = (request: Partial<PantryRequest>, food = beans) =>
  suggestPantryMeals({ pantry: home('beans'), ...request }, [food], [stew]);

describe('suggestPantryMeals', () => {
  it('scores a serving by its aims, its time, its country and what is missing', () => {
    // The cap of 500 kcal shuts out all sizes above 1, though the target of 650 would call for a
    // larger one.
    const aims = { targetCalories: 650, targetProteinG: 40, maxCalories: 500 };
    const scoreOf = (request: Partial<PantryRequest>) => stewFor(request).suggestions[0]?.score;
    expect(scoreOf(aims)).toBeCloseTo(0.7724, 4);
    // A lower score is better. The stew is from EG, so preferring only MA adds 0.2.
    expect(scoreOf({ ...aims, preferredCountries: ['MA'] })).toBeCloseTo(0.9724, 4);
    // With EG among the preferred countries that 0.2 is gone, but the one ingredient missing from
    // the empty pantry adds 0.5.
    expect(scoreOf({ ...aims, preferredCountries: ['MA', 'EG'], pantry: [] })).toBeCloseTo(1.2724, 4);
  });

  it('cooks the size that fits best, for as many people as come', () => {
    // The target is for everybody together: size 1.5 for 2 people makes 3 portions of 500 kcal,
    // which is 1500 exactly, while sizes 1.25 and 2 would give 1250 and 2000.
    const [best] = stewFor({ servings: 2, targetCalories: 1500 }).suggestions;
    expect(best).toMatchObject({
      servingMultiplier: 1.5,
      portions: 3,
      ingredients: [{ foodId: 'beans', grams: 300 }],
      nutrients: { energyKcal: 1500, proteinG: 90 },
      estimatedCost: null,
      reasons: ['uses_listed_pantry', 'calculated_recipe_estimate'],
    });
  });

  // The limits lie just beyond what the stew needs. Its smallest size, 0.5, takes 50 g and gives
  // 250 kcal, so 49 g or a cap of 249 kcal stops every size, and 9 minutes are one too few. One
  // step looser and a size would pass, making the answer feasible.
  it.each<[PantryRefusal, Partial<PantryRequest>]>([
    ['preparation_time_exceeded', { maxMinutes: 9 }],
    ['required_cooking_equipment_missing', { availableEquipment: ['microwave'] }],
    ['excluded_ingredients', { excludedFoodIds: ['beans'] }],
    ['allergen_or_unknown_allergen_information', { allergies: ['milk', 'soy'] }],
    ['allergen_or_unknown_allergen_information', { allergies: ['fish'] }],
    ['pantry_ingredients_missing', { pantry: home('rice'), pantryOnly: true }],
    ['pantry_quantity_insufficient', { pantry: [{ foodId: 'beans', grams: 49 }], pantryOnly: true }],
    ['calorie_cap_exceeded', { maxCalories: 249 }],
    ['cannot_verify_budget_without_recent_complete_prices', { maxBudget: 100 }],
  ])('says %s when that stops every dish', (code, request) => {
    // The array must match in full, so six sizes refused for the same reason have to report it
    // once, with no other reason beside it.
    expect(stewFor(request)).toMatchObject({ status: 'no_feasible_plan', suggestions: [], reasons: [code] });
  });

  it('refuses amounts that are none, and looks no further', () => {
    const wrong: Partial<PantryRequest>[] = [
      { servings: 0 },
      { maxMinutes: -1 },
      { targetProteinG: Number.NaN },
      { maxBudget: Number.POSITIVE_INFINITY },
      { pantry: [{ foodId: 'beans', grams: -5 }] },
    ];
    for (const request of wrong) {
      const answer = stewFor(request);
      expect(answer).toMatchObject({ suggestions: [], reasons: ['invalid_quantities_or_targets'] });
      // Only the general warning is there, as the answer is given before any dish is tried.
      expect(answer.warnings).toHaveLength(1);
    }
  });

  it('tells missing data from missing dishes', () => {
    // Null means unknown, not 0 g. That does no harm until a protein target needs the number.
    const unknown = { ...beans, nutrientsPer100g: { ...beans.nutrientsPer100g, proteinG: null } };
    expect(stewFor({}, unknown).status).toBe('feasible');
    expect(stewFor({ targetProteinG: 20 }, unknown)).toMatchObject({
      reasons: ['required_nutrient_data_incomplete'],
    });
    // The sample food has another id than beans, so the stew's ingredient cannot be found. Onion
    // alone yields no plate, and with no candidate there is nothing to refuse, which gives the
    // last reason.
    expect(stewFor({}, sampleFood())).toMatchObject({ reasons: ['ingredient_data_missing'] });
    expect(platesOf({ pantry: home('onion') })).toMatchObject({ reasons: ['no_candidate_recipes'] });
  });

  it('counts on a price for 30 days', () => {
    // The calorie cap leaves only the half size: 50 g at 8 per 100 g costs 4. Taking the USD price
    // instead would give 0.5, so the currency must be matched.
    const priced = (observedAt: string, maxBudget?: number) =>
      stewFor({
        now: '2026-03-31T00:00:00Z',
        currency: 'EGP',
        maxCalories: 250,
        ...(maxBudget !== undefined && { maxBudget }),
        prices: [
          { foodId: 'beans', currency: 'USD', pricePer100g: 1, observedAt },
          { foodId: 'beans', currency: 'EGP', pricePer100g: 8, observedAt },
        ],
      });
    // This price is exactly 30 days old and still counts, and a cost equal to the budget is
    // allowed.
    expect(priced('2026-03-01T00:00:00Z', 4).suggestions[0]?.estimatedCost).toBe(4);
    // The larger sizes are refused for their calories as well, so the budget is only one of the
    // reasons.
    expect(priced('2026-03-01T00:00:00Z', 3)).toMatchObject({
      reasons: expect.arrayContaining(['budget_cap_exceeded']),
    });
    // One day older, or with a date that cannot be read, the price is dropped. The meal stays,
    // with an unknown cost, since no budget is set.
    expect(priced('2026-02-28T00:00:00Z').suggestions[0]?.estimatedCost).toBeNull();
    expect(priced('lately').suggestions[0]?.estimatedCost).toBeNull();
  });

  it('still shows what comes closest when the protein must be reached and cannot', () => {
    const answer = platesOf({ pantry: home('egg-boiled'), targetProteinG: 60, strictProtein: true });
    expect(answer).toMatchObject({
      status: 'no_feasible_plan',
      reasons: ['protein_target_unreachable_with_available_food'],
    });
    // The largest of the three egg amounts comes closest to 60 g of protein. It is shown although
    // the status says that no plan is feasible.
    expect(answer.suggestions[0]).toMatchObject({ recipeId: 'pantry:egg-boiled:150' });
    expect(answer.suggestions[0]?.reasons).toContain('protein_target_shortfall');
  });

  it('asks for no oil, salt or water', () => {
    // This one runs on the real recipes, and the soup is looked up by id because its rank does not
    // matter here.
    const [soup] = suggestPantryMeals({
      pantry: home('lentils-cooked', 'carrot', 'onion', 'tomato'),
    }).suggestions.filter(({ recipeId }) => recipeId === 'lentil-soup');
    expect(soup).toMatchObject({
      missingFoodIds: [],
      reasons: ['uses_listed_pantry', 'calculated_recipe_estimate'],
    });
  });
});

describe('plates of what is ready', () => {
  it('takes no more than is there', () => {
    const eggs = { pantry: [{ foodId: 'egg-boiled', grams: 100 }], pantryOnly: true };
    // The 150 g plate is left out, as only 100 g are there. For two people that is 50 g each, so
    // the 100 g plate goes too.
    expect(idsOf(eggs)).toEqual(['pantry:egg-boiled:100', 'pantry:egg-boiled:50']);
    expect(idsOf({ ...eggs, servings: 2 })).toEqual(['pantry:egg-boiled:50']);
  });

  it('warns when nobody said how much is there', () => {
    // The second warning needs both an unknown amount and pantryOnly; without pantryOnly only the
    // general one remains.
    expect(platesOf({ pantry: home('egg-boiled'), pantryOnly: true }).warnings).toHaveLength(2);
    expect(platesOf({ pantry: home('egg-boiled') }).warnings).toHaveLength(1);
  });

  it('makes no meal of vegetables and fruit alone', () => {
    expect(idsOf({ pantry: home('tomato', 'cucumber') })).toEqual([]);
    // The egg is listed twice but counts once: 3 plates of egg alone and 3 × 2 with tomato make 9.
    const plates = createPantryPlates({ pantry: home('tomato', 'egg-boiled', 'egg-boiled') }, foodById);
    // Eggs alone in three amounts, and each with two amounts of tomato.
    expect(plates).toHaveLength(9);
  });

  it('serves together what people eat together', () => {
    const plates = createPantryPlates(
      { pantry: home('yogurt-plain', 'tuna-water', 'fava-cooked', 'rice-cooked', 'banana') },
      foodById,
    );
    // Foods are joined in the order in which the plate lists them, so the expected names depend on
    // that order. The set then folds different amounts of the same pair into one.
    const mixed = plates.map(({ ingredients }) => ingredients.map(({ foodId }) => foodId).join(' + '));
    expect(new Set(mixed.filter((names) => names.includes('+')))).toEqual(
      new Set([
        'yogurt-plain + fava-cooked',
        'yogurt-plain + rice-cooked',
        'yogurt-plain + banana',
        'tuna-water + rice-cooked',
      ]),
    );
  });

  it('offers five different plates before other amounts of the same', () => {
    const pantry = home('fava-cooked', 'pita-wholewheat', 'tomato', 'egg-boiled');
    const { suggestions } = platesOf({ pantry, targetCalories: 480, targetProteinG: 25 });
    // Names tell the plates apart here, since the ids also carry the grams.
    expect(new Set(suggestions.map(({ names }) => names.ar)).size).toBe(5);
    // The scores are mapped twice because sort changes its array in place; sorting the one under
    // test would compare it with itself.
    expect(suggestions.map(({ score }) => score)).toEqual(suggestions.map(({ score }) => score).sort());
  });

  it('counts a plate as any recipe is counted', () => {
    for (const plate of createPantryPlates(
      { pantry: home('fava-cooked', 'pita-white', 'tomato') },
      foodById,
    )) {
      const used = plate.ingredients.flatMap(({ foodId }) => foodById.get(foodId) ?? []);
      // Plates have their own way of adding up nutrients, and it must agree with the recipe
      // calculation exactly, rounding included.
      expect(plateNutrients(plate, used)).toEqual(calculateRecipe(plate, foodCatalog).total.nutrients);
    }
  });

  it('never serves an allergen, a refused food or what is not halal', () => {
    // Pantry and exclusions are drawn separately from the same ids, so a food can be at home and
    // refused at once.
    const someFoods = fc.subarray(foodCatalog.map(({ id }) => id));
    const someAllergens = fc.subarray([...allergenSchema.options], { maxLength: 3 });
    const check = (
      atHome: string[],
      excludedFoodIds: string[],
      allergies: Allergen[],
      pantryOnly: boolean,
    ) => {
      const request = { pantry: home(...atHome), excludedFoodIds, allergies, pantryOnly };
      for (const { foodId } of suggestPantryMeals(request).suggestions.flatMap(
        ({ ingredients }) => ingredients,
      )) {
        const food = foodById.get(foodId);
        expect(food && isHalal(food)).toBe(true);
        expect(excludedFoodIds).not.toContain(foodId);
        // Only a plain 'absent' will do: 'may_contain' and an allergen the food says nothing about
        // both fail.
        expect(allergies.filter((allergen) => food?.allergens[allergen] !== 'absent')).toEqual([]);
      }
    };
    fc.assert(fc.property(someFoods, someFoods, someAllergens, fc.boolean(), check));
  });
});
