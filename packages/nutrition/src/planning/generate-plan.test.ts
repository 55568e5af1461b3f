/*
 * Makes whole plans and checks what people would notice in them: forbidden foods, energy, protein,
 * salt, calcium, cost, variety and which foods share a plate. Inputs come from weekFor, with
 * eats() giving the energy and protein of a day, or from the ready-made EATERS. A plan names its
 * foods by id only, so most tests first build a map from id to food out of the same input. Many
 * rules are tried with several seeds, as another seed gives another plan, and the seed is passed
 * to expect so that a failure tells which one broke.
 */
import { allergenSchema, type NutritionPreferences } from '@velmo/contracts';
import fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import { hasRole, isOfGroup } from '../foods/food-roles';
import { mealTemplates } from '../foods/meal-templates';
import { animalOf } from '../foods/plate-traits';
import { haramReason } from '../guards/halal';
import { enoughProteinG } from '../targets/enough-protein';
import { nutritionPolicy } from '../targets/policy';
import { boughtReadyIn } from './bought-ready';
import { kitchenOf } from './chosen-kitchens';
import { exclusionReason } from './food-exclusions';
import { generateNutritionPlan } from './generate-plan';
import { mainOf } from './meal-facts';
import { type NutritionPlan, nutritionPlanSchema } from './meal-plan';
import { EATERS, eats, weekFor } from './people.testing';
import type { NutritionPlanInput } from './plan-input';
import { planSlots } from './plan-slots';
import { plannerKitchen } from './planner-kitchen';
import { preferencesFingerprint } from './preferences-fingerprint';
import { makeItem } from './sized-item';

/**
 * Days and meals are lost here, so this serves sums and checks over the whole plan, not rules
 * about one meal.
 */
const itemsOf = ({ days }: NutritionPlan) => days.flatMap(({ meals }) => meals.flatMap(({ items }) => items));
/**
 * Two days are enough for rules that do not need a week, and keep the many runs of the property
 * test short.
 */
const shortWeek = (prefs: Partial<NutritionPreferences>, more: Partial<NutritionPlanInput> = {}) => {
  const input = weekFor(eats(2000, 100), prefs, more);
  return { ...input, days: input.days.slice(0, 2) };
};

/**
 * Each wish is drawn by itself, so hard mixtures come up too, such as a vegan with four allergies
 * and no kitchen in Ramadan. Disliked words are in Arabic and English, since users may write
 * either.
 */
const wishes = fc.record({
  diet: fc.constantFrom('omnivore' as const, 'vegetarian' as const, 'vegan' as const, 'pescatarian' as const),
  allergies: fc.subarray([...allergenSchema.options], { maxLength: 4 }),
  intolerances: fc.subarray(['lactose' as const, 'gluten' as const]),
  dislikedKeywords: fc.subarray(['بصل', 'liver', 'سمك', 'egg']),
  mealsPerDay: fc.integer({ min: 2, max: 6 }),
  snacks: fc.integer({ min: 0, max: 3 }),
  fasting: fc.constantFrom('none' as const, 'ramadan' as const, 'window_16_8' as const),
  country: fc.constantFrom('EG', 'SA', 'MA', 'US'),
  cuisines: fc.subarray(['egyptian', 'levantine', 'italian', 'chinese'], { minLength: 1 }),
  kitchen: fc.constantFrom('none' as const, 'microwave' as const, 'basic' as const, 'full' as const),
  eatingContext: fc.constantFrom('cook_myself' as const, 'family_home' as const, 'eat_out' as const),
});

it('never plans what the user can have no part of', () => {
  // Planning is slow for a property test, so it runs 40 times, not the 100 that fast-check does by
  // default.
  fc.assert(
    fc.property(wishes, fc.string(), (prefs, seed) => {
      // The seed is random text as well and may be empty; the plan has to be valid for that too.
      const input = shortWeek(prefs, { seed });
      const byId = new Map(input.foods.map((food) => [food.id, food]));
      const plan = generateNutritionPlan(input);
      // Else the account would take nothing of the user's profile.
      expect(nutritionPlanSchema.safeParse(plan).error).toBeUndefined();
      for (const { foodId, grams } of itemsOf(plan)) {
        const food = byId.get(foodId);
        // The plan may only name foods that it was given. Skipping an unknown id would leave it
        // unchecked.
        if (!food) throw new Error(`No food ${foodId}`);
        expect(haramReason(food), foodId).toBeNull();
        expect(exclusionReason(food, input.prefs), foodId).toBeNull();
        // Anything but 'absent' counts as a breach, so a food whose allergen is merely possible or
        // not known may not be planned either.
        expect(prefs.allergies.filter((allergen) => food.allergens[allergen] !== 'absent')).toEqual([]);
        expect(grams).toBeGreaterThan(0);
      }
    }),
    { numRuns: 40 },
  );
});

describe.each(Object.entries(EATERS))('%s', (_name, input) => {
  // Made once for each eater while the tests are being collected, and shared by all the tests
  // below, which must therefore leave it unchanged.
  const plan = generateNutritionPlan(input);
  it('has less salt than a warning asks for', () => {
    const sodiumMg = itemsOf(plan).reduce((sum, { foodId, grams }) => {
      const food = input.foods.find(({ id }) => id === foodId);
      // Values are per 100 g: 400 mg in 250 g of food are 1,000 mg. A food without a sodium value
      // adds nothing.
      return sum + ((food?.nutrientsPer100g.sodiumMg ?? 0) * grams) / 100;
    }, 0);
    // Were no food found by its id, the sum would be 0 and would pass the upper limit.
    expect(sodiumMg).toBeGreaterThan(0);
    // The limit holds for the average of the days, so a single day may lie above it.
    expect(sodiumMg / plan.days.length).toBeLessThan(nutritionPolicy.sodiumHighMg);
  });

  it('gets full days, near what they should hold', () => {
    for (const { meals, totals, targets } of plan.days) {
      expect(meals.every(({ items }) => items.length > 0)).toBe(true);
      // Within a tenth either way: a target of 2,000 kcal allows more than 1,800 and less than
      // 2,200. Each day must keep to it by itself.
      expect(Math.abs(totals.energyKcal / targets.energyKcal - 1)).toBeLessThan(0.1);
      // The yardstick is what enoughProteinG makes of the target and the body, not the bare
      // target.
      expect(totals.proteinG).toBeGreaterThan(0.85 * enoughProteinG(targets.proteinG, input.body));
    }
  });

  it('has its protein in helpings that people know', () => {
    const foods = new Map(input.foods.map((food) => [food.id, food]));
    // Only single ingredients are weighed here. A cooked dish or a drink may well be heavier than
    // a helping of cheese.
    const helpings = itemsOf(plan).flatMap(({ foodId, grams }) => {
      const food = foods.get(foodId);
      return food?.meta?.kind === 'ingredient' && !hasRole(food, 'drink') ? [{ food, grams }] : [];
    });
    const mostOf = ({ state }: FoodRecord) => (state === 'drained' ? 150 : 200);
    // Egg white and soy mince are odd in any amount; milk foods, cheese and fish only above 150 g
    // when drained, or 200 g otherwise.
    const odd = helpings.filter(
      ({ food, grams }) =>
        /egg-white|soy-mince/.test(food.id) ||
        (isOfGroup(food, 'dairy', 'cheese', 'fish_seafood') && grams > mostOf(food)),
    );
    // Comparing texts with an empty list makes a failure show which food came in which amount.
    expect(odd.map(({ food, grams }) => `${food.id} ${grams}`)).toEqual([]);
  });

  it('is a week that people would eat', () => {
    const days = plan.days.map(({ meals }) => meals.map(({ items }) => items.map(({ foodId }) => foodId)));
    // Each day becomes one text of all its food ids, so the set is smaller than the week as soon
    // as two days are the same.
    expect(new Set(days.map((day) => day.join('|'))).size).toBe(days.length);
    const foods = new Map(input.foods.map((food) => [food.id, food]));
    // Counts the days on which two meals have the same main food. Mains of ful, chicken and ful
    // are three, but only two different ones, so that day counts.
    const daysOfOneFood = plan.days.filter(({ meals }) => {
      const mains = meals.flatMap(({ items }) => {
        const sized = items.flatMap(({ foodId, grams }) => {
          const food = foods.get(foodId);
          return food ? [makeItem(food, { grams })] : [];
        });
        // A meal without a main food adds nothing, so two such meals are not taken for a
        // repetition.
        return mainOf(sized) ?? [];
      });
      return new Set(mains).size < mains.length;
    });
    // Who eats no animals has ful for breakfast and for dinner now and then.
    expect(daysOfOneFood.length).toBeLessThanOrEqual(input.prefs.diet === 'omnivore' ? 1 : 2);
  });

  it('has no lunch or dinner twice within two days, but for the rest of a pot', () => {
    // A family pot is cooked to last longer than one meal, so meals with a food from one are left
    // out of the comparison.
    const pots = new Set(
      input.foods.flatMap(({ id, dietaryTags }) => (dietaryTags.includes('family_pot') ? [id] : [])),
    );
    const mainDishes = plan.days.map(({ meals }) =>
      meals
        .filter(({ slot }) => ['lunch', 'dinner', 'iftar'].includes(slot))
        .filter(({ items }) => !items.some(({ foodId }) => pots.has(foodId)))
        .map(({ items }) => items.map(({ foodId }) => foodId).join()),
    );
    // Slicing off the first day shifts the index by one, so the same index in the full list is the
    // day before. Two meals are the same only if all their foods are, in the same order.
    const repeated = mainDishes.slice(1).filter((day, index) => {
      const before = mainDishes[index] ?? [];
      return day.some((dishes) => before.includes(dishes));
    });
    expect(repeated.length).toBe(0);
  });

  it('has no meal four times', () => {
    // A meal goes by its English name if it has one, else by its foods, so the same named dish in
    // other amounts still counts as the same.
    const names = plan.days.flatMap(({ meals }) =>
      meals.map(({ names, items }) => names?.en ?? items.map(({ foodId }) => foodId).join()),
    );
    // Three times is allowed; the fourth makes the name appear in the list.
    expect(names.filter((name) => names.filter((other) => other === name).length > 3)).toEqual([]);
  });
});

it.each([
  'A clerk who eats at home',
  'A lifter who cuts',
  'A vegetarian woman',
  'A night guard who eats out',
  'A student in a dorm with little money',
])('brings most of the calcium that is needed to: %s', (name) => {
  const input = EATERS[name] ?? weekFor(eats(2000, 100));
  const foods = new Map(input.foods.map((food) => [food.id, food]));
  // A food without a calcium value counts as 0, so the sum can be too low but gains nothing from
  // missing data.
  const calciumMg = itemsOf(generateNutritionPlan(input)).reduce(
    (sum, { foodId, grams }) => sum + ((foods.get(foodId)?.micros?.calciumMg ?? 0) * grams) / 100,
    0,
  );
  expect(calciumMg / input.days.length).toBeGreaterThan(800);
});

// Calcium and money are checked on the same plan, so neither can be had at the cost of the other:
// each seed must bring more than 770 mg a day and still not be over budget.
it.each(['vegan', 'vegetarian'] as const)('spends what 70 pounds a day leave on calcium (%s)', (diet) => {
  const input = weekFor(
    eats(1850, 80),
    { diet, budget: { currency: 'EGP', tier: 1, perDay: 70 } },
    { person: { age: 23, sex: 'female' } },
  );
  const foods = new Map(input.foods.map((food) => [food.id, food]));
  for (const seed of ['a', 'b', 'c', 'd']) {
    const plan = generateNutritionPlan({ ...input, seed });
    const calciumMg = itemsOf(plan).reduce(
      (sum, { foodId, grams }) => sum + ((foods.get(foodId)?.micros?.calciumMg ?? 0) * grams) / 100,
      0,
    );
    expect(calciumMg / plan.days.length, seed).toBeGreaterThan(770);
    expect(plan.notes, seed).not.toContain('over_budget');
  }
});

it('has soy for who eats no meat and wants much protein, and seldom for who has little money', () => {
  // Counts days, not helpings: soy at lunch and at dinner is one day.
  const soyDays = ({ days }: NutritionPlan) =>
    days.filter(({ meals }) =>
      meals.some(({ items }) => items.some(({ foodId }) => /soy-[mk]/.test(foodId))),
    );
  // 150 g of protein in 1,800 kcal are a third of the energy, which is hard to reach from plants
  // without soy.
  const cuts = eats(1800, 150);
  const body = { weightKg: 75, heightCm: 175 };
  for (const seed of ['a', 'b', 'c']) {
    const vegan = generateNutritionPlan(weekFor(cuts, { diet: 'vegan' }, { seed, body }));
    const proteinG = vegan.days.reduce((sum, { totals }) => sum + totals.proteinG, 0);
    expect(proteinG / vegan.days.length, seed).toBeGreaterThan(0.75 * enoughProteinG(cuts.proteinG, body));
    // Who eats meat and has the usual money gets none at all, though the need for protein is the
    // same as the vegan's.
    expect(soyDays(generateNutritionPlan(weekFor(cuts, {}, { seed }))), seed).toEqual([]);
    const poor = { budget: { currency: 'EGP', tier: 1 } } as const;
    expect(soyDays(generateNutritionPlan(weekFor(cuts, poor, { seed }))).length, seed).toBeLessThan(4);
  }
});

it.each(['b', 'c'])('fills a day up without taking its protein (%s)', (seed) => {
  const faster = EATERS['A Copt in the great fast'];
  const days = faster ? generateNutritionPlan({ ...faster, seed }).days : [];
  const shares = days.map(({ totals, targets }) => totals.proteinG / targets.proteinG);
  // The poorest day decides, so a day that was filled up with food low in protein cannot hide
  // behind a good average.
  expect(Math.min(...shares)).toBeGreaterThan(0.9);
});

it.each(['EG', 'SA', 'GB', 'MA'])('feeds who needs 3,200 kcal a day in %s', (country) => {
  const days = ['a', 'b', 'c'].flatMap(
    (seed) => generateNutritionPlan(weekFor(eats(3200, 160), { country }, { seed })).days,
  );
  // 92 % of 3,200 is 2,944 kcal, and each day of all three plans has to exceed it.
  for (const { totals } of days) expect(totals.energyKcal).toBeGreaterThan(0.92 * 3200);
});

it('stays within the little money of a student', () => {
  const student = EATERS['A student in a dorm with little money'];
  const seeds = ['a', 'b', 'c', 'd', 'e', 'f'];
  for (const seed of student ? seeds : []) {
    const { weekCost, notes, days } = generateNutritionPlan({ ...student, seed } as NutritionPlanInput);
    // The money is counted over the week, 95 times its days, so a dear day may be made up for by a
    // cheap one. An unknown cost becomes NaN, which fails.
    expect(weekCost ?? Number.NaN, seed).toBeLessThanOrEqual(95 * days.length);
    expect(notes, seed).not.toContain('over_budget');
  }
});

it('keeps squid, which takes a third of a day’s money, for who likes it', () => {
  const { foods, templates, prefs } = weekFor(eats(2000, 100), { country: 'EG' });
  // Looks into the pool that the planner chooses from, not at a finished plan, where squid might
  // be missing by chance. The two calls differ in nothing but the liked foods.
  const hasSquid = (...likedFoodIds: string[]) =>
    plannerKitchen(foods, templates, { ...prefs, likedFoodIds }).pools.protein.some(
      ({ id }) => id === 'cuttlefish-boiled',
    );
  expect([hasSquid(), hasSquid('cuttlefish-boiled')]).toEqual([false, true]);
});

it('has liver once a week at most, and never for a pregnant woman', () => {
  const liverDays = (context: 'none' | 'pregnancy', seed: string, more: Partial<NutritionPlanInput> = {}) => {
    const person = { age: 30, sex: 'female', context } as const;
    const { days } = generateNutritionPlan(weekFor(eats(2000, 100), {}, { person, seed, ...more }));
    // A day counts once, whichever of its meals has the liver.
    return days.filter(({ meals }) =>
      meals.some(({ items }) => items.some(({ foodId }) => /liver|kebda/.test(foodId))),
    ).length;
  };
  const seeds = ['a', 'b', 'c', 'd'];
  // The maximum must be exactly 1: at least one seed has to serve liver, or the test would prove
  // nothing about the limit.
  expect(Math.max(...seeds.map((seed) => liverDays('none', seed)))).toBe(1);
  expect(Math.max(...seeds.map((seed) => liverDays('pregnancy', seed)))).toBe(0);
  // Liver eaten on the day the plan starts rules it out for the whole week that follows.
  const today = { lastLiverDay: '2026-02-28' };
  expect(seeds.map((seed) => liverDays('none', seed, today))).toEqual([0, 0, 0, 0]);
});

it('packs no lunch that spills, smells or is ordered', () => {
  for (const seed of ['a', 'b']) {
    const input = weekFor(eats(1900, 95), { packedLunch: true, maxPrepMinutes: 30 }, { seed });
    const byId = new Map(input.foods.map((food) => [food.id, food]));
    const lunches = generateNutritionPlan(input).days.flatMap(({ meals }) =>
      meals
        .filter(({ slot }) => slot === 'lunch')
        .map(({ items }) => items.flatMap(({ foodId }) => byId.get(foodId) ?? [])),
    );
    // One lunch for each day of the week. Without this the checks below would pass on an empty
    // list.
    expect(lunches).toHaveLength(7);
    expect(
      lunches
        .flat()
        .filter((food) => animalOf(food) === 'fish' || /soup|liver|molokhia/i.test(food.names.en)),
    ).toEqual([]);
    // The foods of one lunch are asked about together, since boughtReadyIn takes a whole meal.
    expect(lunches.flatMap((foods) => boughtReadyIn(foods, input.prefs))).toEqual([]);
  }
});

it('breaks the fast with dates, and then with a cooked meal', () => {
  // All five tiers, so that neither the poorest nor the richest choice of food breaks the custom.
  const budgets = ([1, 2, 3, 4, 5] as const).map((tier) => ({ tier, currency: 'EGP' }));
  for (const budget of budgets) {
    const input = weekFor(eats(2000, 95), { fasting: 'ramadan', budget });
    const iftars = generateNutritionPlan(input).days.map(
      ({ meals }) => meals.find(({ slot }) => slot === 'iftar')?.items.map(({ foodId }) => foodId) ?? [],
    );
    // The order of the items matters: dates have to be the first. A day without an iftar gives an
    // empty list, whose first item is undefined, and fails.
    for (const [first, ...others] of iftars) {
      expect(first).toBe('dates');
      expect(others.filter((id) => /sandwich|ful-|taameya|egg/.test(id))).toEqual([]);
    }
  }
});

it('has the bread and rice of the country, and no pasta beside a stew or fish', () => {
  // The templates are emptied here and only those for breakfast are put back, so lunches and
  // dinners have to be put together from single foods.
  const input = weekFor(eats(2300, 120), {}, { templates: [] });
  const templates = mealTemplates().filter(({ slot }) => slot === 'breakfast');
  const plans = ['a', 'b', 'c'].map((seed) => generateNutritionPlan({ ...input, templates, seed }));
  const groupOf = new Map(input.foods.map(({ id, meta }) => [id, meta?.group ?? '']));
  // The foods of the breakfast templates. Bread that the planner adds anywhere has to be among
  // them.
  const served = new Set(templates.flatMap(({ items }) => items.map(({ foodId }) => foodId)));
  for (const { foodId } of plans.flatMap(itemsOf)) {
    if (groupOf.get(foodId) === 'bread') expect(served).toContain(foodId);
  }
  const meals = plans.flatMap(({ days }) => days.flatMap((day) => day.meals));
  const groups = meals.map(({ items }) => items.map(({ foodId }) => groupOf.get(foodId) ?? ''));
  // Both groups have to be in the same meal; pasta at lunch and a stew at dinner are fine.
  const odd = groups.filter(
    (each) =>
      each.some((group) => group.startsWith('pasta_noodle')) &&
      each.some((group) => group === 'stew' || group === 'fish_seafood'),
  );
  expect(odd).toEqual([]);
});

it('lays one kind of meat on a plate, and nothing of milk beside fish', () => {
  // 140 g of protein are 560 of the 1,600 kcal, over a third, which tempts the planner to put a
  // second protein food on a plate.
  const input = weekFor(eats(1600, 140));
  const foods = new Map(input.foods.map((food) => [food.id, food]));
  const meals = ['a', 'b', 'c', 'd'].flatMap((seed) =>
    generateNutritionPlan({ ...input, seed }).days.flatMap((day) => day.meals),
  );
  const odd = meals
    .filter(({ names }) => !names)
    .map(({ items }) => items.flatMap(({ foodId }) => foods.get(foodId) ?? []))
    .filter((plate) => {
      // Each food adds its own animal and repeats are kept, so two foods of chicken on one plate
      // count as two and are odd as well.
      const animals = plate.flatMap((food) => animalOf(food) ?? []);
      const hasMilk = plate.some((food) => isOfGroup(food, 'dairy', 'cheese'));
      return animals.length > 1 || (animals.includes('fish') && hasMilk);
    });
  expect(odd.map((plate) => plate.map(({ id }) => id))).toEqual([]);
});

// Chance comes from the seed alone. The second half matters as much as the first: a planner that
// ignored the seed would also repeat itself.
it('makes the same plan of the same wishes, and another for another seed', () => {
  const input = shortWeek({});
  expect(generateNutritionPlan(input)).toEqual(generateNutritionPlan(input));
  const other = generateNutritionPlan({ ...input, seed: 'other' });
  expect(itemsOf(other)).not.toEqual(itemsOf(generateNutritionPlan(input)));
});

// The number in an id is not the place in the day: dinner-2 comes after snack-3, and suhoor-2
// comes before iftar-0. The tests pin the order shown, which is by time.
it.each([
  [{}, ['breakfast-0', 'lunch-1', 'snack-3', 'dinner-2']],
  [{ fasting: 'ramadan' as const }, ['suhoor-2', 'iftar-0', 'snack-1']],
])('shows the meals of %j in the order of the day', (prefs, ids) => {
  const [day] = generateNutritionPlan(shortWeek(prefs)).days;
  expect(day?.meals.map(({ id }) => id.slice('2026-02-28-'.length))).toEqual(ids);
});

it('keeps the meals that can be made where others have no food at all', () => {
  const { foods, templates, ...input } = shortWeek({});
  // Keeps foods whose slots are all in the morning; those without meta are dropped. With no
  // templates either, lunch, dinner and snack have nothing to draw on.
  const breakfasts = foods.filter(({ meta }) =>
    meta?.slots.every((slot) => ['breakfast', 'suhoor'].includes(slot)),
  );
  const plan = generateNutritionPlan({ ...input, foods: breakfasts, templates: [] });
  // The plan has to say that meals stayed empty, but still bring the breakfast that can be made.
  expect(plan.notes).toContain('empty_meal_constraints_too_strict');
  const filled = plan.days[0]?.meals.filter(({ items }) => items.length > 0);
  expect(filled?.map(({ slot }) => slot)).toEqual(['breakfast']);
});

// The plain snack takes 0.09 and the meals share the other 0.91: with three meals breakfast gets
// 28 % of it, 0.2548, lunch 40 %, 0.364, and dinner 32 %, 0.2912. A fourth meal is a larger snack
// of 0.1638. In Ramadan five meals a day still give only three. Each row adds up to 1.
it.each([
  [{ mealsPerDay: 3, snacks: 1 }, 'breakfast 0.2548, lunch 0.364, dinner 0.2912, snack 0.09'],
  [{ mealsPerDay: 2, snacks: 1 }, 'breakfast 0.3822, lunch 0.5278, snack 0.09'],
  [{ mealsPerDay: 4, snacks: 1 }, 'breakfast 0.2184, lunch 0.3003, dinner 0.2275, snack 0.1638, snack 0.09'],
  [{ mealsPerDay: 3, snacks: 1, fasting: 'window_16_8' as const }, 'lunch 0.4732, dinner 0.4368, snack 0.09'],
  [{ mealsPerDay: 5, snacks: 0, fasting: 'ramadan' as const }, 'iftar 0.45, snack 0.18, suhoor 0.37'],
])('shares out the energy for %j', (prefs, shares) => {
  const slots = planSlots({ fasting: 'none', ...prefs }, { mainMealShare: 0 });
  // Four decimals hide the tail of floating point sums, and Number drops closing zeros, so 0.3640
  // reads 0.364.
  expect(slots.map(({ slot, share }) => `${slot} ${Number(share.toFixed(4))}`).join(', ')).toBe(shares);
});

// The fingerprint leaves out the time of saving, so saving the same wishes again does not make
// them look new, while one more snack does.
it('knows the preferences again, whenever they were saved', () => {
  const { prefs } = shortWeek({});
  const later = { ...prefs, updatedAtUtc: '2027-01-01T00:00:00.000Z' };
  expect(preferencesFingerprint(later)).toBe(preferencesFingerprint(prefs));
  expect(preferencesFingerprint({ ...prefs, snacks: 2 })).not.toBe(preferencesFingerprint(prefs));
});

it.each([
  // Who eats out orders most lunches and dinners, with a stove at home too; who has little time, one now and then.
  [{ eatingContext: 'eat_out' as const }, 7, 12],
  [{ country: 'AE', maxPrepMinutes: 15 }, 0, 5],
])('buys ready what %j asks for', (wishes, least, most) => {
  for (const seed of ['a', 'b', 'c']) {
    const input = weekFor(eats(2000, 130), wishes, { seed });
    const byId = new Map(input.foods.map((food) => [food.id, food]));
    const meals = generateNutritionPlan(input).days.flatMap((day) => day.meals);
    // A week has fourteen lunches and dinners, so 7 to 12 means at least half but not all of them.
    // A meal counts once, however many of its foods were bought.
    const bought = meals
      .filter(({ slot }) => slot === 'lunch' || slot === 'dinner')
      .map(({ items }) => items.flatMap(({ foodId }) => byId.get(foodId) ?? []))
      .filter((foods) => boughtReadyIn(foods, input.prefs).length > 0);
    expect(bought.length, seed).toBeGreaterThanOrEqual(least);
    expect(bought.length, seed).toBeLessThanOrEqual(most);
  }
});

it('gives a vegetarian in Dubai more than pizza and yogurt', () => {
  const input = weekFor(eats(2000, 130), { country: 'AE', diet: 'vegetarian', allergies: ['peanut'] });
  const meals = generateNutritionPlan(input).days.flatMap((day) => day.meals);
  const isIn = (word: RegExp) => (item: { readonly foodId: string }) => word.test(item.foodId);
  // The first food stands for the lunch, so four lunches that differ only in their side dishes are
  // one.
  const lunches = meals.filter(({ slot }) => slot === 'lunch').map(({ items }) => items[0]?.foodId);
  expect(new Set(lunches).size).toBeGreaterThan(3);
  expect(meals.filter(({ items }) => items.some(isIn(/pizza/))).length).toBeLessThan(3);
  // Lupin is kept away together with peanut, though only peanut was named as an allergy.
  expect(meals.filter(({ items }) => items.some(isIn(/lupin|peanut/)))).toEqual([]);
  // Two kinds of yogurt in one meal are too many; yogurt in several meals is not.
  expect(meals.filter(({ items }) => items.filter(isIn(/^yogurt/)).length > 1)).toEqual([]);
});

it.each<[kitchen: string, prefs: Partial<NutritionPreferences>]>([
  [
    'south_asia',
    {
      country: 'AE',
      diet: 'vegetarian',
      allergies: ['peanut'],
      cuisines: ['egyptian', 'levantine', 'indian'],
    },
  ],
  ['south_asia', { country: 'EG', diet: 'vegan', cuisines: ['egyptian', 'indian'] }],
  ['europe', { country: 'EG', cuisines: ['egyptian', 'italian'] }],
])('cooks from a kitchen that was picked more than once a week (%s, %o)', (kitchen, prefs) => {
  for (const seed of ['a', 'b', 'c']) {
    const input = weekFor(eats(2000, 100), prefs, { seed });
    const foods = new Map(input.foods.map((food) => [food.id, food]));
    const meals = generateNutritionPlan(input).days.flatMap((day) => day.meals);
    // The kitchen is told from all the foods of a meal together, not from a single one.
    const ofKitchen = meals.filter(
      ({ items }) => kitchenOf(items.flatMap(({ foodId }) => foods.get(foodId) ?? [])) === kitchen,
    );
    // At least two meals for each seed by itself, so a week that is rich in such meals cannot make
    // up for one without.
    expect(ofKitchen.length, seed).toBeGreaterThan(1);
  }
});
