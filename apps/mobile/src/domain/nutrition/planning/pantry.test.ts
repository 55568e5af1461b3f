import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { uuid } from '../../../state/uuid';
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

const EGYPT = { allergies: [], context: undefined, countries: ['EG'] };
const foodsIn = ({ basket }: PantryState) => basket.map(({ foodId, grams }) => `${foodId} ${grams}`);
const mealFoods = (pantry: PantryState, allergies: 'egg'[] = []) =>
  pantryMeals(pantry, { ...EGYPT, allergies }).suggestions.flatMap(({ ingredients }) =>
    ingredients.map(({ foodId }) => foodId),
  );

it('takes over what a request says, and leaves the rest as it is', () => {
  const first = withRequestRead(EMPTY_PANTRY, 'عندي نص كيلو رز وبيض، عايز ٥٠ جرام بروتين');
  expect(foodsIn(first)).toEqual(['rice-cooked 500', 'egg-boiled 300']);
  expect(first.goals).toEqual({ proteinG: '50', kcal: '650', minutes: '30' });

  const typed = withGramsTyped(withGramsTyped(first, 'rice-cooked', '200'), 'egg-boiled', '120');
  const second = withRequestRead(
    { ...typed, isAsked: true },
    'I have rice, 100 g eggs and Mangoes ومانجة وورق عنب',
  );
  expect(foodsIn(second)).toEqual(['rice-cooked 200', 'egg-boiled 100']);
  expect(second.typedGrams).toEqual({ 'rice-cooked': '200' });
  expect(second.isAsked).toBe(false);
  expect(second.understanding).toMatchObject({
    added: ['rice-cooked', 'egg-boiled'],
    unrecognized: ['Mangoes', 'مانجة', 'ورق', 'عنب'],
  });

  const unreadable = withRequestRead(second, '20000 g rice');
  expect(unreadable).toMatchObject({ basket: second.basket, understanding: { failed: true } });
});

it('keeps a weight that can’t be in its field alone', () => {
  const eggs = withFoodToggled(EMPTY_PANTRY, 'egg-boiled');
  for (const typed of ['', '20001', 'two']) {
    const pantry = withGramsTyped({ ...eggs, isAsked: true }, 'egg-boiled', typed);
    expect([foodsIn(pantry), pantry.isAsked]).toEqual([['egg-boiled 300'], true]);
    expect(withFoodToggled(withFoodToggled(pantry, 'egg-boiled'), 'egg-boiled').typedGrams).toEqual({});
  }
});

it('makes no meal of what the user is allergic to, wherever that was said', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'عندي رز وفراخ وبيض');
  expect(mealFoods(pantry)).toContain('egg-boiled');
  expect(mealFoods(pantry, ['egg'])).not.toContain('egg-boiled');
  const told = withRequestRead(pantry, 'عندي حساسية من البيض');
  expect(told.allergies).toEqual(['egg']);
  expect(pantryChoices('', ['egg']).foods.map(({ id }) => id)).not.toContain('egg-boiled');
  expect(pantryChoices('بيض', ['egg'])).toEqual({ foods: [], isLeftOut: true });
});

it('offers Egypt’s own staples in Egypt', () => {
  const offered = (country?: string) => pantryChoices('', [], country).foods.map(({ id }) => id);
  expect(offered('EG')).toContain('fava-cooked');
  expect(offered('MA')).not.toContain('fava-cooked');
  expect(offered('MA')).toHaveLength(offered('EG').length);
});

it('makes no meal of liver in a pregnancy', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'عندي كبدة ورز');
  const foodsFor = (context: 'none' | 'pregnancy') =>
    pantryMeals(pantry, { ...EGYPT, context }).suggestions.flatMap(({ ingredients }) =>
      ingredients.map(({ foodId }) => foodId),
    );
  expect(foodsFor('none')).toContain('liver-cooked');
  expect(foodsFor('pregnancy')).not.toContain('liver-cooked');
});

it('uses what was refused once it is picked by hand', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'عندي رز وفراخ من غير بيض');
  expect(pantry.excludedFoodIds).toContain('egg-boiled');
  expect(mealFoods(withFoodToggled(pantry, 'egg-boiled'))).toContain('egg-boiled');
});

it('aims at the usual meal where an aim can’t be', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'rice, chicken and eggs');
  const strange = withGoalTyped(
    withGoalTyped(withGoalTyped(pantry, 'proteinG', '300'), 'kcal', '50'),
    'minutes',
    '0',
  );
  expect(pantryMeals(strange, EGYPT)).toEqual(pantryMeals(pantry, EGYPT));
  expect(pantryMeals(withGoalTyped(pantry, 'minutes', '1'), EGYPT).status).toBe('no_feasible_plan');
});

it('logs a meal of today, in no slot', () => {
  const pantry = withRequestRead(EMPTY_PANTRY, 'chicken and rice');
  const [meal] = pantryMeals(pantry, EGYPT).suggestions;
  if (!meal) throw new Error('No meal');
  expect(pantryMealName(meal)).toEqual({ ar: 'فراخ + رز', en: 'Chicken + Rice' });
  const state = { ...initialState(), timezone: 'Africa/Cairo' };
  const [logged] = withPantryMeal(state, meal, { now: '2026-03-22T22:30:00.000Z', newId: uuid }).meals;
  expect(logged).toMatchObject({ localDay: '2026-03-23', ownerId: state.id });
  expect(logged?.slot).toBeUndefined();
  expect(logged?.components.map(({ foodId }) => foodId)).toEqual(
    meal.ingredients.map(({ foodId }) => foodId),
  );
});
