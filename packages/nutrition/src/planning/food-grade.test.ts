/*
 * Holds grades, healthier alternatives and the diet summary to known answers, mostly with made-up
 * foods and in places with the real food database. The builder food() sets every nutrient to zero
 * but the energy, so a test that sets one value sees what that value does. Grades are compared in
 * part, by toMatchObject, which leaves labels and other unlisted fields free. The summary test
 * asks gradeFood for the letter first and expects the same one back, so the two have to agree.
 */
import { describe, expect, it } from 'vitest';
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { databaseFoods } from '../foods/food-database';
import type { FoodMeta } from '../foods/food-meta';
import { sampleFood } from '../foods/sample-food.testing';
import { dietQualitySummary } from './diet-quality';
import { gradeFood, gradeRank } from './food-grade';
import { healthierAlternatives } from './healthier-alternatives';

/**
 * Each food() call spreads this first, then its group, then its own meta, so a test names only
 * what differs. Popularity 2 leaves room for a food that is more popular.
 */
const META: FoodMeta = {
  kind: 'ingredient',
  group: 'grains',
  slots: ['lunch'],
  roles: [],
  costTier: 1,
  popular: 2,
  icon: 'x',
  tier: 'curated',
};

/** A food of 100 kcal with nothing good or bad in it. */
function food(
  id: string,
  group: string,
  values: {
    readonly kcal?: number | null;
    readonly fatG?: number;
    readonly micros?: Record<string, number>;
    readonly tags?: string[];
    readonly names?: FoodRecord['names'];
    readonly meta?: Partial<FoodMeta>;
  } = {},
): FoodRecord {
  // A default stands in for undefined only, so a kcal of null stays null and reaches the 'no_data'
  // branch of gradeFood.
  const { kcal = 100, fatG = 0, micros = {}, tags = [], names = { ar: id, en: id }, meta } = values;
  return sampleFood({
    id,
    names,
    nutrientsPer100g: { energyKcal: kcal, proteinG: 0, carbG: 0, fatG, fiberG: 0, sodiumMg: 0 },
    micros: { sugarG: 0, satFatG: 0, ...micros },
    dietaryTags: tags,
    meta: { ...META, group, ...meta },
  });
}

/**
 * The group sends these to gradeOil instead of the general terms. Energy and fat stay fixed, so
 * the saturated fat alone moves the score: 14 g gives 6, 30 g gives 12 and 60 g gives 20.
 */
const oil = (satFatG: number) => food('oil', 'oils_fats', { kcal: 884, fatG: 100, micros: { satFatG } });
/**
 * Water and diet cola built here differ in nothing but their names, yet score -5 and 0: the words
 * decide what counts as a plain drink.
 */
const drink = (en: string, values: Parameters<typeof food>[2] = {}) =>
  food('drink', 'drinks', { kcal: 0, names: { ar: en, en }, ...values });

describe('gradeFood', () => {
  // The pickles have no energy value either, but the check for small amounts comes before the one
  // for missing data. Beer scores 6, which the scale alone would call C (up to 10); alcohol holds
  // it at D. Butter's 20 is past the 17 where D ends, so it falls to E.
  it.each<[string, FoodRecord, object]>([
    ['pickles', food('x', 'pickle', { kcal: null }), { grade: null, reason: 'small_amounts' }],
    ['no data', food('x', 'grains', { kcal: null }), { grade: null, reason: 'no_data' }],
    ['water', drink('Water'), { grade: 'A', score: -5, frequency: 'often', confidence: 'high' }],
    ['diet cola', drink('Diet cola'), { grade: 'B', score: 0 }],
    ['beer', drink('Beer', { tags: ['contains_alcohol'] }), { grade: 'D', score: 6 }],
    ['olive oil', oil(14), { grade: 'C', score: 6 }],
    ['palm oil', oil(30), { grade: 'D', score: 12 }],
    ['butter', oil(60), { grade: 'E', score: 20 }],
  ])('%s', (_, graded, expected) => {
    expect(gradeFood(graded)).toMatchObject({ ...expected, version: 'food-grade-v1' });
  });

  // Produce and micronutrients take off 4 + 1 = 5 points, so a score of -4.1 means that 0.9 was
  // added back. A penalty that small is not told for a grade of A. The dates' sugar costs 3.7, and
  // from 3 points on a reason is told even for a good grade. The arrays must match in length, so
  // the empty object stands for a third reason of whatever kind.
  it('counts half of the sugar of fruit, and says why it graded so, but calls it a lot only where it is', () => {
    const grade = gradeFood(food('mango', 'fruits', { micros: { sugarG: 10, vitCMg: 40 } }));
    expect(grade).toMatchObject({
      grade: 'A',
      score: -4.1,
      reasons: [
        { code: 'PRODUCE', points: 4 },
        { code: 'MICRONUTRIENTS', points: 1 },
      ],
    });
    expect(gradeFood(food('dates', 'fruits', { micros: { sugarG: 30, vitCMg: 40 } }))).toMatchObject({
      reasons: [{ code: 'PRODUCE' }, { code: 'HIGH_SUGAR', effect: '-', points: 3.7 }, {}],
    });
  });

  it.each(['sweets', 'dessert', 'drinks'])('takes no %s without a sugar value for sugar-free', (group) => {
    const sweet = food('x', group, { kcal: 300 });
    const nutrientsPer100g = { ...sweet.nutrientsPer100g, carbG: 60 };
    // Saturated fat is kept so that sugar is the one value missing: that gives medium confidence,
    // and a second gap would make it low.
    const { satFatG = 0 } = sweet.micros ?? {};
    const unknown = gradeFood({ ...sweet, nutrientsPer100g, micros: { satFatG } });
    expect(unknown).toMatchObject({ confidence: 'medium' });
    // An ungraded food has no reasons, so this becomes false and the expectation fails instead of
    // passing unseen.
    expect('reasons' in unknown && unknown.reasons.map(({ code }) => code)).toContain('HIGH_SUGAR');
  });

  // Below 100 kcal a drink's energy is left out of the reasons however many points it cost. At 120
  // kcal it is told, which also takes at least 3 points.
  it('calls no drink dense that has less energy than most food', () => {
    const reasonsOf = (kcal: number) => {
      const graded = gradeFood(drink('Oat milk', { kcal }));
      return 'reasons' in graded && graded.reasons.map(({ code }) => code);
    };
    expect(reasonsOf(45)).not.toContain('ENERGY_DENSE');
    expect(reasonsOf(120)).toContain('ENERGY_DENSE');
  });

  // For the dairy group sugar is passed over up to 6 g: 5 g stays untold, 10 g does not.
  it('calls the sugar of plain milk no lot, but that of sweetened milk', () => {
    const toldOf = (sugarG: number) => {
      const milk = food('milk', 'dairy', { kcal: 61, micros: { sugarG }, meta: { roles: ['drink'] } });
      const graded = gradeFood(milk);
      return 'reasons' in graded && graded.reasons.map(({ code }) => code);
    };
    expect(toldOf(5)).not.toContain('HIGH_SUGAR');
    expect(toldOf(10)).toContain('HIGH_SUGAR');
  });

  it('knows how sure it is', () => {
    const known = food('x', 'grains');
    // The spread replaces micros as a whole, so an empty object drops both sugar and saturated
    // fat. Two gaps make the confidence low and one makes it medium, as does a pending local
    // review with no gap at all.
    const confidence = (changes: Partial<FoodRecord>) => gradeFood({ ...known, ...changes });
    expect(confidence({ micros: {} })).toMatchObject({ confidence: 'low' });
    expect(confidence({ micros: { sugarG: 1 } })).toMatchObject({ confidence: 'medium' });
    expect(confidence({ reviewStatus: 'needs_local_review' })).toMatchObject({ confidence: 'medium' });
  });

  it('grades real foods as a dietitian would', () => {
    // Keyed by the English name, so a food that is renamed gives undefined below and fails its
    // expectation.
    const grades = new Map(databaseFoods().map((each) => [each.names.en, gradeFood(each).grade]));
    expect([...grades.values()].filter((grade) => grade !== null).length).toBeGreaterThan(1000);
    for (const good of ['Lentil soup', 'Guavas', 'Grilled tilapia (bolti)'])
      expect(grades.get(good)).toBe('A');
    for (const bad of ['Cola', 'Orange soda', 'Basbousa', 'Milk chocolate', 'Butter']) {
      expect(grades.get(bad)).toBe('E');
    }
    expect(grades.get('Halawa (sesame halva)')).toBe('C');
    // A dish whose main ingredient is liver gets D at best, however good its score.
    expect(grades.get('Fried beef liver')).toBe('D');
  });

  // The home fries stand on both sides, so baked potato, home fries and fries with cheese need
  // three different letters: ranks come from letters, and a better score within one letter is not
  // enough.
  it.each([
    ['Charcoal grilled chicken', 'Grilled chicken burger'],
    ['Roast chicken with skin', 'Chicken pizza'],
    ['Baked potato in its skin', 'Fried potatoes (home fries)'],
    ['Fried potatoes (home fries)', 'Fries with cheese sauce'],
  ])('puts %s before %s', (plain, fast) => {
    const rank = (name: string) => {
      const { grade } = gradeFood(databaseFoods().find(({ names }) => names.en === name) ?? food('none', ''));
      // No comparison with NaN holds, so a dish without a grade fails the test on either side.
      return grade === null ? Number.NaN : gradeRank(grade);
    };
    expect(rank(plain)).toBeLessThan(rank(fast));
  });
});

describe('healthierAlternatives', () => {
  const fried = food('fries', 'grains', {
    kcal: 600,
    tags: ['fried'],
    meta: { roles: ['carb', 'complete'] },
  });
  const ids = (...candidates: FoodRecord[]) =>
    healthierAlternatives(fried, candidates).map((each) => each.food.id);

  // Rice and oats share the group of the fries, beans only the role of carb. The meal shares just
  // the role 'complete', which is not enough, and the breakfast food shares no slot. The fries
  // themselves are among the candidates and must not come back.
  it('are of the same kind and meal, the best and the most popular first', () => {
    const rice = food('rice', 'grains');
    const oats = food('oats', 'grains', { tags: ['whole_grain'], meta: { popular: 3 } });
    const beans = food('beans', 'legumes', { meta: { roles: ['carb'] } });
    const meal = food('meal', 'dishes', { meta: { roles: ['complete'] } });
    const breakfast = food('breakfast', 'grains', { meta: { slots: ['breakfast'] } });
    expect(ids(rice, oats, beans, meal, breakfast, fried)).toEqual(['beans', 'oats', 'rice']);
    expect(healthierAlternatives(fried, [rice, beans], { exclude: ({ id }) => id === 'beans' })).toHaveLength(
      1,
    );
    expect(ids({ ...beans, state: 'dry' })).toEqual([]);
    expect(healthierAlternatives(food('salt', 'spices_herbs'), [rice])).toEqual([]);
  });

  it('never bring more energy than the meal that they replace', () => {
    const named = (id: string) => databaseFoods().find((each) => each.id === id) as FoodRecord;
    const better = healthierAlternatives(named('eg-sandwich-ful'), databaseFoods(), { limit: 100 });
    // Energy of a whole serving, not of 100 g: 200 kcal per 100 g and a serving of 150 g make 300
    // kcal.
    const kcalOf = (each: FoodRecord) =>
      ((each.nutrientsPer100g.energyKcal ?? 0) * defaultServingGrams(each)) / 100;
    // Also proves that the list is not empty; the maximum of nothing is -Infinity, which would
    // pass the next check.
    expect(better.map((each) => each.food.id)).toContain('tuna-toast');
    expect(Math.max(...better.map((each) => kcalOf(each.food)))).toBeLessThan(261);
  });
});

describe('dietQualitySummary', () => {
  const codes = (...args: Parameters<typeof dietQualitySummary>) =>
    dietQualitySummary(...args).eatMore.map(({ code }) => code);

  it('asks for what is missing', () => {
    expect(dietQualitySummary([])).toMatchObject({
      energyShare: { A: 0, B: 0, C: 0, D: 0, E: 0 },
      averageRank: null,
      eatLess: [],
    });
    expect(codes([], 0)).toEqual(['VEGETABLES', 'FRUIT', 'LEGUMES', 'WHOLE_GRAINS']);
    expect(codes([], 7)).toContain('FISH');
    // Vegetables and fruit go by weight: 240 g of tomatoes are enough, 159 g of apple are not. Of
    // legumes and whole grains a single gram will do here.
    const eaten = [
      { food: food('tomatoes', 'vegetables'), grams: 240 },
      { food: food('apple', 'fruits'), grams: 159 },
      { food: food('ful', 'legumes'), grams: 1 },
      { food: food('bread', 'grains', { tags: ['whole_grain'] }), grams: 1 },
    ];
    expect(codes(eaten)).toEqual(['FRUIT']);
  });

  it('misses no kind that a food of the user may be', () => {
    // Without meta nobody knows the food's kind, so it counts towards each of them. At 240 g a day
    // nothing is asked for; at 50 g vegetables and fruit still are.
    const { meta: _, ...own } = food('my salad', 'salad');
    expect(codes([{ food: own, grams: 7 * 240 }], 7)).toEqual([]);
    expect(codes([{ food: own, grams: 7 * 50 }], 7)).toEqual(['VEGETABLES', 'FRUIT']);
  });

  // Two helpings of 30 g at 500 kcal make 300 kcal in one entry, and 200 g of beans add 200 kcal.
  // Of the 500 in all, 0.6 is sweets and 0.4 is A. As A has rank 0, the average is 0.6 times the
  // rank of the sweets.
  it('adds up the energy of each grade and each poor food', () => {
    const sweets = food('sweets', 'desserts', { kcal: 500, micros: { sugarG: 60 } });
    const { grade } = gradeFood(sweets);
    const summary = dietQualitySummary([
      { food: sweets, grams: 30 },
      { food: food('beans', 'legumes'), grams: 200 },
      { food: sweets, grams: 30 },
    ]);
    expect(summary.eatLess).toEqual([
      { foodId: 'sweets', name: { ar: 'sweets', en: 'sweets' }, kcal: 300, grade },
    ]);
    expect(summary.energyShare).toMatchObject({ A: 0.4, [grade ?? '']: 0.6 });
    expect(summary.averageRank).toBeCloseTo(0.6 * gradeRank(grade ?? 'A'));
  });
});
