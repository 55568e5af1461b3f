/*
 * Types sentences into the request reader, applies the changes that come out to default
 * preferences, and asks exclusionReason whether the foods are now left out. The sentence templates
 * are crossed with ordered pairs of foods, so that a refusal has to reach both foods of a list.
 * The keyword tests skip the reading and set dislikedKeywords themselves, to check how far one
 * word reaches among the foods of the database.
 */
import { expect, it } from 'vitest';
import { databaseFood, databaseFoods } from '../foods/food-database';
import { exclusionReason } from '../planning/food-exclusions';
import { defaultNutritionPreferences } from '../planning/food-preferences';
import { applyNutritionChanges } from './apply-nutrition-changes';
import { interpretNutritionRequest } from './interpret-nutrition-request';

const NOW = '2026-01-01T00:00:00.000Z';
const PREFS = defaultNutritionPreferences('EG', NOW);

/** Ways to say it of two foods. */
const ENGLISH = `
I can't have X or Y|I can't eat X and Y|I avoid X and Y|I can't tolerate X and Y|X and Y make me sick|X and Y upset my stomach
I'm not allowed X or Y|I shouldn't eat X or Y|my doctor told me to avoid X and Y|my doctor banned X and Y|X & Y are off limits
I have to stay away from X and Y|X and Y don't agree with me|I gave up X and Y|keep X and Y away from me|no X or Y please
I don't eat anything with X or Y|I can't have food that has X and Y in it|nothing with X or Y please`;
const ARABIC = `
ممنوع عليا X وY|ممنوعة من X وY|X وY ممنوعين عليا|الدكتور منعني من X وY|X وY بيتعبوني|X وY بيوجعوا بطني|بطني بتوجعني من X وY
مبقدرش آكل X وY|ما أقدر آكل X وY|مش بستحمل X وY|مينفعش آكل X وY|ما يناسبني X وY|X وY مش بيناسبوني|بتجنب X وY
لازم أبعد عن X وY|محروم من X وY|لا أستطيع تناول X أو Y|مباكلش X ولا Y
مش باكل أي حاجة فيها X أو Y|لا آكل طعاما يحتوي على X أو Y`;

/**
 * A food of the database, then the English and the Arabic word for it. The word may be a whole
 * group, as "gluten" is for bread.
 */
const FOODS = [
  ['milk-full-cream', 'milk', 'اللبن'],
  ['egg-hard-boiled', 'eggs', 'البيض'],
  ['bread-baladi', 'gluten', 'القمح'],
  ['peanuts-roasted', 'peanuts', 'الفول السوداني'],
  ['walnuts', 'nuts', 'المكسرات'],
  ['tahini', 'sesame', 'السمسم'],
  ['tuna-canned-water', 'fish', 'السمك'],
  ['shrimp-grilled', 'shellfish', 'الجمبري'],
] as const;

/**
 * Both orders of each pair, 8 × 7 = 56, since the first and the last food of a list are read
 * differently: "وY" has its "and" attached.
 */
const PAIRS = FOODS.flatMap((one) =>
  FOODS.flatMap((other) => (one === other ? [] : [[one, other] as const])),
);

it.each([...ENGLISH.trim().split(/[|\n]/), ...ARABIC.trim().split(/[|\n]/)].map((said) => [said]))(
  'leaves out both foods of "%s"',
  (said) => {
    // The index into a row of FOODS: Arabic letters in the template choose the Arabic word.
    const name = /[ء-ي]/.test(said) ? 2 : 1;
    const lost = PAIRS.flatMap(([one, other]) => {
      const text = said.replace('X', one[name]).replace('Y', other[name]);
      const changes = interpretNutritionRequest(text, PREFS, {
        proteinGPerKg: 2,
        rateKgPerWeek: 0.5,
      })?.changes;
      // A sentence that isn't understood changes nothing, so its foods are judged by the bare
      // defaults.
      const { prefs } = applyNutritionChanges(PREFS, {}, changes ?? [], NOW);
      return [one, other].flatMap(([id]) => {
        const food = databaseFood(id);
        const reason = food && exclusionReason(food, prefs);
        // Which of the three reasons applies is left open. An id that the database lacks has no
        // reason and so counts as lost too.
        return ['allergy', 'intolerance', 'disliked'].includes(reason ?? '') ? [] : [`${text}: ${id}`];
      });
    });
    expect(lost).toEqual([]);
  },
);

it.each(['milk', 'لبن', 'حليب'])('leaves out what is mostly milk with "%s", and keeps cheese', (keyword) => {
  const prefs = { ...PREFS, dislikedKeywords: [keyword] };
  const isOut = (name: string) => {
    // A name that the database lacks gives undefined, which equals neither true nor false, so a
    // renamed food fails the test.
    const food = databaseFoods().find(({ names }) => names.en === name);
    return food && exclusionReason(food, prefs) === 'disliked';
  };
  expect(['Cappuccino', 'Vanilla ice cream', 'Caffe latte', 'Custard'].map(isOut)).toEqual(
    Array(4).fill(true),
  );
  // The fruit shares the word "custard" with the dessert, so that word alone must not make a food
  // milky.
  expect(['Fresh mozzarella', 'Custard apple (cherimoya)'].map(isOut)).toEqual([false, false]);
});

it('keeps fava beans from whoever has favism as an allergy, and no peanuts', () => {
  const told = interpretNutritionRequest('عندي أنيميا الفول', PREFS, {
    proteinGPerKg: 2,
    rateKgPerWeek: 0.5,
  });
  const { prefs } = applyNutritionChanges(PREFS, {}, told?.changes ?? [], NOW);
  const reasonOf = (name: string) => {
    const food = databaseFoods().find(({ names }) => names.en === name);
    return food && exclusionReason(food, prefs);
  };
  expect(['Ful with eggs', 'Taameya (Egyptian falafel)', 'Fresh green fava beans'].map(reasonOf)).toEqual(
    Array(3).fill('allergy'),
  );
  // "فول" is also the first word of the Arabic for peanuts, "فول سوداني", so an allergy to the one
  // could easily take in the other.
  expect(
    ['Roasted salted peanuts', 'Peanut brittle (fouliya)', 'Apple with peanut butter'].map(reasonOf),
  ).toEqual([null, null, null]);
});

it.each(['legumes', 'بقوليات'])(
  'leaves out beans and lentils with "%s", and keeps green beans',
  (keyword) => {
    const prefs = { ...PREFS, dislikedKeywords: [keyword] };
    const isOut = (name: string) => {
      const food = databaseFoods().find(({ names }) => names.en === name);
      return food && exclusionReason(food, prefs) === 'disliked';
    };
    expect(['Ful with eggs', 'Lentil soup', 'Koshary', 'Boiled chickpeas'].map(isOut)).toEqual(
      Array(4).fill(true),
    );
    expect(isOut('Green beans with meat')).toBe(false);
  },
);
