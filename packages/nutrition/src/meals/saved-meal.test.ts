/*
 * Checks the life of a saved meal: made from logged meals, put into the list, logged again and
 * sorted for display. The cases build on one meal of two foods, 100 g and 130 kcal each. The list
 * functions return new lists, so each result is compared with the list that went in.
 */
import { describe, expect, it } from 'vitest';
import { sampleContext, sampleMeal } from './sample-meal.testing';
import {
  logSavedMeal,
  type SavedMeal,
  savedMealFrom,
  savedMealKcal,
  sortSavedMeals,
  upsertSavedMeal,
} from './saved-meal';

const now = '2026-03-01T12:00:00.000Z';
const koshari = sampleMeal([{ id: 'koshari' }, { id: 'onions' }]);
/**
 * The name serves as the id too. Changes come last and skip the checks of savedMealFrom, which is
 * how a saved meal without food can be made below.
 */
const savedAs = (name: string, changes: Partial<SavedMeal> = {}): SavedMeal => ({
  ...savedMealFrom([koshari], { id: name, name, now }),
  ...changes,
});

describe('savedMealFrom', () => {
  it('joins the meals, and cuts what is too much without breaking an emoji', () => {
    const meals = Array.from({ length: 60 }, () => koshari);
    // The emoji takes two UTF-16 units, the 80th and 81st after trimming. A plain cut at 80 would
    // leave half of it, so the whole emoji has to go.
    const saved = savedMealFrom(meals, { id: 'a', name: `  ${'ك'.repeat(79)}🍲 `, slot: 'lunch', now });
    expect(saved.components).toHaveLength(100);
    expect(saved).toMatchObject({
      names: { ar: 'ك'.repeat(79), en: 'ك'.repeat(79) },
      uses: 0,
      slot: 'lunch',
    });
    // 60 meals of two foods make 120 components; the 100 that are kept have 130 kcal each.
    expect(savedMealKcal(saved)).toBe(13_000);
  });

  it.each([
    [' ', [koshari]],
    ['Lunch', []],
  ])('refuses the name %j with %j', (name, meals) => {
    expect(() => savedMealFrom(meals, { id: 'a', name, now })).toThrow('A saved meal needs a name and food');
  });
});

it('keeps one meal of a name, the newest first, and 100 at most', () => {
  const full = Array.from({ length: 100 }, (_, index) => savedAs(`Meal ${index}`));
  // Differs from "Meal 1" in case, spaces and id, so only the name can match. Names are compared
  // whole: "Meal 10" stays.
  const again = savedAs(' meal 1 ', { id: 'new' });
  expect(upsertSavedMeal(full, again).map(({ id }) => id)).toEqual([
    'new',
    ...full.flatMap(({ id }) => (id === 'Meal 1' ? [] : [id])),
  ]);
  // A new name makes 101, and the cut takes the last one, "Meal 99".
  const pushed = upsertSavedMeal(full, savedAs('Other'));
  expect([pushed.length, pushed.at(-1)?.id]).toEqual([100, 'Meal 98']);
  expect(upsertSavedMeal(undefined, again)).toEqual([again]);
});

it('logs a saved meal and counts its use', () => {
  const list = [savedAs('a'), savedAs('b', { slot: 'dinner', uses: 2 })];
  const logged = logSavedMeal(list, 'b', sampleContext());
  expect(logged?.meal).toMatchObject({ slot: 'dinner', components: koshari.components });
  expect(logged?.savedMeals).toEqual([
    list[0],
    { ...list[1], uses: 3, lastUsedAtUtc: '2026-03-02T18:00:00.000Z' },
  ]);
  expect(logSavedMeal(list, 'c', sampleContext())).toBeNull();
  expect(logSavedMeal([savedAs('a', { components: [] })], 'a', sampleContext())).toBeNull();
});

it('shows the most used first, then the last touched, and nothing that is not halal', () => {
  const wine = sampleMeal([{ names: { ar: 'نبيذ', en: 'Red wine' } }]);
  // Wine would lead with its 9 uses if it weren't filtered out. Use outranks time: "newer" was
  // touched after both that were used thrice. Those never logged are compared by their creation.
  const list = [
    savedAs('new', { createdAtUtc: '2026-03-05T00:00:00.000Z' }),
    savedAs('newer', { createdAtUtc: '2026-03-06T00:00:00.000Z' }),
    savedAs('thrice', { uses: 3, lastUsedAtUtc: '2026-03-02T00:00:00.000Z' }),
    savedAs('thrice, later', { uses: 3, lastUsedAtUtc: '2026-03-03T00:00:00.000Z' }),
    savedAs('wine', { uses: 9, components: wine.components }),
  ];
  expect(sortSavedMeals(list).map(({ id }) => id)).toEqual(['thrice, later', 'thrice', 'newer', 'new']);
  expect(sortSavedMeals(undefined)).toEqual([]);
});
