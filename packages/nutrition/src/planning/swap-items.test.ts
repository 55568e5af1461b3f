/*
 * Checks what happens to a plan when foods are swapped, and which swaps are offered to save money.
 * The fixtures are two equal days with rice twice at lunch, and foods of 130 kcal in 100 g, so
 * grams, energy and cost can be followed by hand. One swap is applied to a single item, then a
 * second on top of it, and another to the whole plan. The last group asks cheaperSwaps for
 * suggestions under limits of price, protein and repetition.
 */
import { describe, expect, it } from 'vitest';
import { sampleFood } from '../foods/sample-food.testing';
import { cheaperSwaps } from './cheaper-swaps';
import { defaultNutritionPreferences } from './food-preferences';
import { sampleDay, sampleItem, sampleMeal, sampleMeta, samplePlan } from './sample-plan.testing';
import { applySwap, applySwapEverywhere } from './swap-items';

const prefs = defaultNutritionPreferences('EG', '2026-01-01T00:00:00Z');
/** 130 kcal in 100 g. */
const rice = sampleFood({ id: 'rice', meta: sampleMeta({ costPer100g: { EG: 2 } }) });
/**
 * Half the price of rice at the same energy, so a swap keeps the grams and halves the cost.
 */
const pasta = sampleFood({ id: 'pasta', meta: sampleMeta({ costPer100g: { EG: 1 } }) });
/**
 * With a serving of 400 g, the 300 g used below are 0.75 of a serving.
 */
const koshary = sampleFood({
  id: 'koshary',
  meta: sampleMeta({ kind: 'dish', servingG: 400 }),
});
const foods = [rice, pasta, koshary];

const lunch = sampleMeal(
  'lunch',
  [sampleItem(), sampleItem({ id: 'more', grams: 200, kcal: 260, cost: 4 })],
  {
    templateId: 'rice-twice',
    names: { ar: 'رز مرتين', en: 'Rice twice' },
  },
);
/**
 * Both days share one lunch object, so a swap that changed it in place would show up on the second
 * day.
 */
const plan = samplePlan([sampleDay('2026-03-01', [lunch]), sampleDay('2026-03-02', [lunch])]);
const target = { day: '2026-03-01', mealId: 'lunch', itemId: 'rice' };

describe('applySwap', () => {
  const swapped = applySwap(plan, foods, target, { food: koshary, grams: 300, cost: 9 });
  const [meal] = swapped.days[0]?.meals ?? [];

  it('puts the food in the place of one item', () => {
    expect(meal?.items).toEqual([
      {
        id: 'rice',
        foodId: 'koshary',
        grams: 300,
        portion: { value: 0.75, unit: 'serving', portionId: 'serving' },
        kcal: 390,
        proteinG: 7.5,
        carbG: 84,
        fatG: 1.5,
        cost: 9,
        swappedFrom: 'rice',
      },
      lunch.items[1],
    ]);
    // The totals follow the items: 390 + 260 kcal, and a cost of 9 + 4.
    expect(meal).toMatchObject({ kcal: 650, cost: 13 });
    expect(swapped.days[1]?.meals[0]?.items).toEqual(lunch.items);
  });

  it('takes the name of the ready-made meal away with its food', () => {
    // The key itself must be gone; one left with the value undefined would fail here.
    expect(meal).not.toHaveProperty('templateId');
    expect(meal).not.toHaveProperty('names');
    expect(swapped.days[1]?.meals[0]).toMatchObject({ templateId: 'rice-twice' });
  });

  it('remembers what was planned first', () => {
    // The second swap starts from the changed plan, yet swappedFrom must still say rice, not
    // koshary.
    const again = applySwap(swapped, foods, target, { food: pasta, grams: 150, cost: null });
    expect(again.days[0]?.meals[0]?.items[0]).toMatchObject({
      foodId: 'pasta',
      portion: { value: 150, unit: 'g' },
      swappedFrom: 'rice',
    });
    // One item of unknown cost makes that of the whole week unknown.
    expect(again.weekCost).toBeNull();
  });
});

describe('applySwapEverywhere', () => {
  it('keeps the energy of each item', () => {
    // The single gram given here is not used: 130 and 260 kcal of rice become 100 and 200 g of
    // pasta.
    const changed = applySwapEverywhere(plan, foods, 'rice', { food: pasta, grams: 1 }, prefs);
    const items = changed.days.flatMap(({ meals }) => meals.flatMap((meal) => meal.items));
    expect(items.map(({ foodId, grams, cost }) => [foodId, grams, cost])).toEqual([
      ['pasta', 100, 1],
      ['pasta', 200, 2],
      ['pasta', 100, 1],
      ['pasta', 200, 2],
    ]);
    // Each day costs 1 + 2, and there are two days.
    expect(changed.weekCost).toBe(6);
  });
});

describe('cheaperSwaps', () => {
  it('asks once for each food, where it costs the most', () => {
    // Rice stands in four places. The larger item costs 4 against 2, and of the two equal days the
    // first is taken.
    expect(cheaperSwaps(plan, foods, prefs)).toMatchObject([
      {
        day: '2026-03-01',
        mealId: 'lunch',
        itemId: 'more',
        from: { foodId: 'rice' },
        option: { food: pasta },
      },
    ]);
    // The last argument limits how many swaps come back. In the next call pasta is priced at 2,
    // the same as rice, so nothing is saved.
    expect(cheaperSwaps(plan, foods, prefs, undefined, 0)).toEqual([]);
    expect(cheaperSwaps(plan, foods, prefs, { pasta: 2 })).toEqual([]);
  });

  it('leaves a day its protein: the next cheapest comes in, or nothing', () => {
    const grain = (id: string, EG: number, proteinG: number) =>
      sampleFood({
        id,
        meta: sampleMeta({ costPer100g: { EG } }),
        nutrientsPer100g: { ...rice.nutrientsPer100g, proteinG },
      });
    const [cheapest, next] = [grain('cheapest', 0.5, 1), grain('next', 1, 2.5)];
    const planned = sampleDay('2026-03-01', [sampleMeal('lunch', [sampleItem()])]);
    // The day has 100 g of protein. Changing 100 g of rice, with 2.5 g, for the cheapest grain,
    // with 1 g, leaves 98.5 g; the next cheapest loses nothing.
    const namesWith = (targetG: number, grains = [rice, cheapest, next]) => {
      const day = {
        ...planned,
        targets: { ...planned.targets, proteinG: targetG },
        totals: { ...planned.totals, proteinG: 100 },
      };
      return cheaperSwaps({ days: [day] }, grains, prefs).map(({ option }) => option.food.id);
    };
    expect(namesWith(100)).toEqual(['cheapest']);
    // Falling below the target is not in itself a bar, as 98.5 g passed for 100. Here it is just
    // under nine tenths of the target, 98.55 g, and the cheapest is passed over.
    expect(namesWith(109.5)).toEqual(['next']);
    expect(namesWith(109.5, [rice, cheapest])).toEqual([]);
  });

  it('begins with the dearest, be it rich in calcium', () => {
    const fish = (id: string, EG: number, calciumMg: number) =>
      sampleFood({
        id,
        meta: sampleMeta({ group: 'fish_seafood', costPer100g: { EG } }),
        micros: { calciumMg },
      });
    const items = [sampleItem({ foodId: 'squid', cost: 60 })];
    const day = sampleDay('2026-03-01', [sampleMeal('lunch', items)]);
    // The squid has 180 mg of calcium against 10 in the tilapia, and that loss must not hold back
    // the swap that saves the most.
    const [swap] = cheaperSwaps({ days: [day] }, [fish('squid', 60, 180), fish('tilapia', 20, 10)], prefs);
    expect(swap?.option.food.id).toBe('tilapia');
  });

  it('brings no food twice, and none that another swap takes away', () => {
    const costing = (id: string, EG: number) => sampleFood({ id, meta: sampleMeta({ costPer100g: { EG } }) });
    const grains = [rice, pasta, costing('bulgur', 1.9), costing('barley', 1.2)];
    const items = [sampleItem({ cost: 2 }), sampleItem({ id: 'other', foodId: 'bulgur', cost: 1.9 })];
    const swaps = cheaperSwaps(
      { days: [sampleDay('2026-03-01', [sampleMeal('lunch', items)])] },
      grains,
      prefs,
    );
    // Pasta is the cheapest for both, but rice has already taken it, so bulgur gets barley. Bulgur
    // is itself on its way out and is not offered for rice.
    expect(swaps.map(({ from, option }) => [from.foodId, option.food.id])).toEqual([
      ['rice', 'pasta'],
      ['bulgur', 'barley'],
    ]);
  });
});
