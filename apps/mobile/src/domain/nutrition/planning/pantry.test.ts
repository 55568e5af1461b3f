/*
 * Runs requests in Arabic and English through the pantry, from the text a user types to the meals
 * suggested and the entry logged. A test starts from a frozen empty pantry or plain preferences,
 * passes the state through functions that each return a new one, and looks at the basket, the
 * offered foods or the suggestions. Nothing is mocked, so expectations also rest on the real food
 * catalogue, request parser and meal planner.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { uuid } from '../../../state/uuid';
import { nutritionPrefs } from '../preferences';
import {
  EMPTY_PANTRY,
  type PantryState,
  pantryMeals,
  withFoodToggled,
  withGoalTyped,
  withGramsTyped,
  withRequestRead,
} from './pantry';
import { pantryChoices } from './pantry-foods';
import { pantryMealName, withPantryMeal } from './pantry-meal';

const PREFS = nutritionPrefs(initialState(), '2026-03-22T22:30:00.000Z');
const EGYPT = { prefs: PREFS, context: undefined, countries: ['EG'] };
/**
 * Overrides lie over the preferences of a fresh state, so a test names just the rule it is about.
 */
const eater = (prefs: Partial<typeof PREFS>) => ({ prefs: { ...PREFS, ...prefs }, context: undefined });
const foodsIn = ({ basket }: PantryState) => basket.map(({ foodId, grams }) => `${foodId} ${grams}`);
/**
 * The eater is spread last so that its preferences replace those of EGYPT, while the countries
 * stay.
 */
const mealFoods = (pantry: PantryState, prefs: Partial<typeof PREFS> = {}) =>
  pantryMeals(pantry, { ...EGYPT, ...eater(prefs) }).suggestions.flatMap(({ ingredients }) =>
    ingredients.map(({ foodId }) => foodId),
  );
/**
 * The empty search leads to the everyday foods. An undefined country falls back to the default,
 * 'EG'.
 */
const offeredTo = (prefs: Partial<typeof PREFS>, country?: string) =>
  pantryChoices('', eater(prefs), country).foods.map(({ id }) => id);

it('takes over what a request says, and leaves the rest as it is', () => {
  const first = withRequestRead(EMPTY_PANTRY, 'عندي نص كيلو رز وبيض، عايز ٥٠ جرام بروتين');
  // Half a kilo of rice is 500 g; the eggs have no amount and get the usual 300.
  expect(foodsIn(first)).toEqual(['rice-cooked 500', 'egg-boiled 300']);
  expect(first.goals).toEqual({ proteinG: '50', kcal: '650', minutes: '30' });

  const typed = withGramsTyped(withGramsTyped(first, 'rice-cooked', '200'), 'egg-boiled', '120');
  // Set by hand, so that the false expected below shows that reading a request resets it.
  const second = withRequestRead(
    { ...typed, isAsked: true },
    'I have rice, 100 g eggs and Mangoes ومانجة وورق عنب',
  );
  // Rice comes without a weight and keeps its 200 g and the typed text. Eggs come with 100 g,
  // which replaces the 120 and clears their field.
  expect(foodsIn(second)).toEqual(['rice-cooked 200', 'egg-boiled 100']);
  expect(second.typedGrams).toEqual({ 'rice-cooked': '200' });
  expect(second.isAsked).toBe(false);
  // Names come back as typed, with the capital of Mangoes, and lose at most one leading "and":
  // ومانجة becomes مانجة, وورق becomes ورق.
  expect(second.understanding).toMatchObject({
    added: ['rice-cooked', 'egg-boiled'],
    unrecognized: ['Mangoes', 'مانجة', 'ورق', 'عنب'],
  });

  // This amount makes the reading throw. The catch keeps the basket and reports the failure.
  const unreadable = withRequestRead(second, '20000 g rice');
  expect(unreadable).toMatchObject({ basket: second.basket, understanding: { failed: true } });
});

it('has no more calories in a meal than a request allows', () => {
  const asked = withRequestRead(EMPTY_PANTRY, 'عندي بيض وطماطم وتونة وعيش، عايزة أقل من ٣٢٠ سعرة');
  expect(asked.understanding?.unrecognized).toEqual([]);
  const most = (pantry: PantryState) =>
    Math.max(
      ...pantryMeals(pantry, { ...EGYPT, ...eater({}) }).suggestions.map(
        ({ nutrients }) => nutrients.energyKcal ?? 0,
      ),
    );
  // Without suggestions Math.max gives -Infinity, which would pass the upper limit; this rules
  // that out.
  expect(most(asked)).toBeGreaterThan(0);
  expect(most(asked)).toBeLessThanOrEqual(320);
  // Typing the same 320 by hand turns the limit into a mere aim, which a meal may exceed.
  expect(most(withGoalTyped(asked, 'kcal', '320'))).toBeGreaterThan(320);
});

it('keeps a weight that can’t be in its field alone', () => {
  const eggs = withFoodToggled(EMPTY_PANTRY, 'egg-boiled');
  // Empty, one above the maximum of 20,000, and no number: each parses to null, so neither the
  // basket nor isAsked changes.
  for (const typed of ['', '20001', 'two']) {
    const pantry = withGramsTyped({ ...eggs, isAsked: true }, 'egg-boiled', typed);
    expect([foodsIn(pantry), pantry.isAsked]).toEqual([['egg-boiled 300'], true]);
    expect(withFoodToggled(withFoodToggled(pantry, 'egg-boiled'), 'egg-boiled').typedGrams).toEqual({});
  }
});

it('makes no meal of what the user is allergic to, wherever that was said', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'عندي رز وفراخ وبيض');
  expect(mealFoods(pantry)).toContain('egg-boiled');
  expect(mealFoods(pantry, { allergies: ['egg'] })).not.toContain('egg-boiled');
  const told = withRequestRead(pantry, 'عندي حساسية من البيض');
  expect(told.allergies).toEqual(['egg']);
  expect(offeredTo({ allergies: ['egg'] })).not.toContain('egg-boiled');
  // A typed search isn't filtered by preferences beforehand, so the eggs are still found and can
  // give the reason why the list is empty.
  expect(pantryChoices('بيض', eater({ allergies: ['egg'] }))).toMatchObject({
    foods: [],
    leftOut: { en: expect.stringContaining('allergy') },
  });
});

it('offers and cooks only what fits a diet', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'عندي رز وعدس وفراخ وبيض وزبادي');
  // A set, because one food may lie in several suggestions.
  expect(new Set(mealFoods(pantry, { diet: 'vegan' }))).toEqual(new Set(['rice-cooked', 'lentils-cooked']));
  expect(mealFoods(pantry, { diet: 'vegetarian' })).not.toContain('chicken-breast-cooked');
  expect(offeredTo({ diet: 'vegan' })).toEqual(
    expect.not.arrayContaining(['egg-boiled', 'chicken-breast-cooked', 'cottage-lowfat', 'tuna-water']),
  );
  expect(offeredTo({ diet: 'pescatarian' })).toContain('tuna-water');
  // Shows that the list isn't simply empty, which would satisfy the next check too.
  expect(offeredTo({ intolerances: ['gluten'] })).toContain('rice-cooked');
  expect(offeredTo({ intolerances: ['gluten'] })).not.toContain('pita-wholewheat');
  expect(pantryChoices('فراخ', eater({ diet: 'vegan' }))).toMatchObject({
    foods: [],
    leftOut: { en: expect.stringContaining('diet') },
  });
});

it('offers Egypt’s own staples in Egypt', () => {
  expect(offeredTo({}, 'EG')).toContain('fava-cooked');
  expect(offeredTo({}, 'MA')).not.toContain('fava-cooked');
  // Egyptian staples are dropped before the list is cut to 8, so foods further down move up and
  // fill the gap.
  expect(offeredTo({}, 'MA')).toHaveLength(offeredTo({}, 'EG').length);
});

it('makes no meal of liver in a pregnancy', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'عندي كبدة ورز');
  const foodsFor = (context: 'none' | 'pregnancy') =>
    pantryMeals(pantry, { ...EGYPT, context }).suggestions.flatMap(({ ingredients }) =>
      ingredients.map(({ foodId }) => foodId),
    );
  // The same basket does give liver here, so its absence below comes from the context alone.
  expect(foodsFor('none')).toContain('liver-cooked');
  expect(foodsFor('pregnancy')).not.toContain('liver-cooked');
});

it('uses what was refused once it is picked by hand', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'عندي رز وفراخ من غير بيض');
  expect(pantry.excludedFoodIds).toContain('egg-boiled');
  // Picking eggs by hand both adds them at 300 g and lifts the exclusion; with the exclusion left,
  // the planner would still be told to avoid them.
  expect(mealFoods(withFoodToggled(pantry, 'egg-boiled'))).toContain('egg-boiled');
});

it('aims at the usual meal where an aim can’t be', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'rice, chicken and eggs');
  const strange = withGoalTyped(
    withGoalTyped(withGoalTyped(pantry, 'proteinG', '300'), 'kcal', '50'),
    'minutes',
    '0',
  );
  // 300 g is above 250, 50 kcal below 100 and 0 minutes below 1, so the usual 40, 650 and 30 hold,
  // as in the untouched pantry.
  expect(pantryMeals(strange, EGYPT)).toEqual(pantryMeals(pantry, EGYPT));
  // One minute is within the range, so it reaches the planner as it is, and no meal is that quick.
  expect(pantryMeals(withGoalTyped(pantry, 'minutes', '1'), EGYPT).status).toBe('no_feasible_plan');
});

it('logs a meal of today, in no slot', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'chicken and rice');
  const [meal] = pantryMeals(pantry, EGYPT).suggestions;
  if (!meal) throw new Error('No meal');
  expect(pantryMealName(meal)).toEqual({ ar: 'فراخ + رز', en: 'Chicken + Rice' });
  const state = { ...initialState(), timezone: 'Africa/Cairo' };
  // 22:30 UTC is 00:30 of the next day in Cairo, so the entry must fall on the 23rd.
  const [logged] = withPantryMeal(state, meal, { now: '2026-03-22T22:30:00.000Z', newId: uuid }).meals;
  expect(logged).toMatchObject({ localDay: '2026-03-23', ownerId: state.id });
  expect(logged?.slot).toBeUndefined();
  expect(logged?.components.map(({ foodId }) => foodId)).toEqual(
    meal.ingredients.map(({ foodId }) => foodId),
  );
});
