/*
 * Checks how meals are copied, repeated, saved, removed and taken back. The changes take a whole
 * state and return the next one, so toBe on a state proves that nothing happened: the very same
 * object came back. Most cases start from one shared day with three meals and log at a fixed
 * moment on the following morning.
 */
import { createMealEntry, databaseFood, databaseFoods, type MealEntry } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { completeNutritionDays, confirmFoodDay } from '../reviews/food-days';
import {
  withCopiedMeals,
  withMealBack,
  withMealsOfDayBefore,
  withoutLogged,
  withoutMeals,
  withoutSavedMeal,
  withRepeatedMeal,
  withSavedMeal,
  withSavedMealLogged,
} from './log-meals';

/**
 * Cairo is two hours ahead of UTC in early March, so 06:30Z is 08:30 on the user's clock and local
 * noon is 10:00Z.
 */
const fresh = { ...initialState(), timezone: 'Africa/Cairo' };
const [first] = databaseFoods();

let made = 0;
/**
 * The counter runs on through the whole file, so no two logged meals share an id, but an exact id
 * depends on which tests ran before.
 */
const moment = { now: '2026-03-02T06:00:00.000Z', newId: () => `id-${++made}` };

/**
 * The clock is in UTC, and the id is the day with the clock, so two meals of the same minute would
 * collide. No slot is set unless the changes bring one.
 */
function meal(day: string, clock: string, changes: Partial<MealEntry> = {}, food = first): MealEntry {
  if (!food) throw new Error('No foods');
  const entry = createMealEntry({
    id: `${day} ${clock}`,
    ownerId: fresh.id,
    clientMutationId: `${day} ${clock}`,
    occurredAt: `${day}T${clock}:00.000Z`,
    localDay: day,
    localTimeZone: 'Africa/Cairo',
    items: [{ food, grams: 100 }],
  });
  return { ...entry, ...changes };
}

const breakfast = meal('2026-03-01', '06:30');
const more = meal('2026-03-01', '07:30');
const lunch = meal('2026-03-01', '12:00');
const yesterday = { ...fresh, meals: [breakfast, more, lunch] };

it('offers nothing again that the user is allergic to by now', () => {
  const eaten = meal('2026-03-01', '06:30', {}, databaseFood('egg-hard-boiled'));
  const before = { ...fresh, meals: [eaten] };
  expect(withMealsOfDayBefore(before, '2026-03-02', 'breakfast', moment).meals).toHaveLength(2);
  // The allergy is added after the meal was eaten: what counts is the user's rules at the moment
  // of logging again, not those of the day before.
  const allergic = { ...before, allergies: ['egg' as const] };
  expect(withMealsOfDayBefore(allergic, '2026-03-02', 'breakfast', moment)).toBe(allergic);
});

it("logs yesterday's breakfast once, and takes it back", () => {
  const logged = withMealsOfDayBefore(yesterday, '2026-03-02', 'breakfast', moment);
  expect(logged.meals.slice(3)).toMatchObject([
    { slot: 'breakfast', localDay: '2026-03-02', occurredAt: moment.now },
    { slot: 'breakfast', localDay: '2026-03-02', occurredAt: moment.now },
  ]);
  // Breakfast on the new day now has food, so a second tap must not double it. Dinner stays as it
  // is for another reason: there was none the day before.
  expect(withMealsOfDayBefore(logged, '2026-03-02', 'breakfast', moment)).toBe(logged);
  expect(withMealsOfDayBefore(logged, '2026-03-02', 'dinner', moment)).toBe(logged);
  // A meal that is logged after the change must survive the undo, which removes only what lies
  // between the two states it is given.
  const later = withRepeatedMeal(logged, lunch, undefined, moment);
  expect(withoutLogged(later, yesterday, logged).meals).toEqual([...yesterday.meals, later.meals.at(-1)]);
});

it('copies meals to another day, each to where it was shown', () => {
  const copied = withCopiedMeals(yesterday, yesterday.meals, '2026-03-03', undefined, moment);
  // Another day than today is logged at local noon, 10:00Z, so the slot can't be told from the new
  // time and has to be carried over from the original meal.
  expect(copied.meals.slice(3).map(({ slot, occurredAt }) => [slot, occurredAt])).toEqual([
    ['breakfast', '2026-03-03T10:00:00.000Z'],
    ['breakfast', '2026-03-03T10:00:00.000Z'],
    ['lunch', '2026-03-03T10:00:00.000Z'],
  ]);
  expect(withCopiedMeals(yesterday, [lunch], '2026-03-02', 'snack', moment).meals.at(-1)?.slot).toBe('snack');
});

it('saves a meal, counts each use, and uncounts one that is taken back', () => {
  const saved = withSavedMeal(yesterday, [breakfast, more], { name: ' Usual ', slot: 'breakfast' }, moment);
  const id = saved.savedMeals?.[0]?.id ?? '';
  const logged = withSavedMealLogged(saved, id, '2026-03-02', undefined, moment);
  expect(logged.meals.at(-1)).toMatchObject({ slot: 'breakfast', components: { length: 2 } });
  expect(logged.savedMeals).toMatchObject([{ names: { en: 'Usual' }, uses: 1, lastUsedAtUtc: moment.now }]);
  // The undo puts back the saved meal as it was before the use, so the count and the time of last
  // use both go.
  const undone = withoutLogged(logged, saved, logged);
  expect([undone.meals, undone.savedMeals]).toEqual([saved.meals, saved.savedMeals]);
  expect(
    withSavedMealLogged(withoutSavedMeal(saved, id), id, '2026-03-02', 'lunch', moment).meals,
  ).toHaveLength(3);
});

it('puts a removed meal back as it was, and only once', () => {
  const removed = withoutMeals(yesterday, [more.id]);
  const back = withMealBack(removed, more);
  // The meal returns at the end of the list, not in its old place between the other two.
  expect(back.meals).toEqual([breakfast, lunch, more]);
  expect(withMealBack(back, more)).toBe(back);
});

it('sees that a confirmed day has changed, also when it was asked before', () => {
  const confirmed = confirmFoodDay(yesterday, '2026-03-01', true, moment.now);
  expect(completeNutritionDays(confirmed)).toEqual(['2026-03-01']);
  expect(completeNutritionDays({ ...confirmed, meals: [breakfast, more] })).toEqual([]);
  const edited = { ...lunch, revision: 2 };
  expect(completeNutritionDays({ ...confirmed, meals: [breakfast, more, edited] })).toEqual([]);
  // Asking again about the first state must still give its own answer, untouched by the answers
  // for the changed states in between.
  expect(completeNutritionDays(confirmed)).toEqual(['2026-03-01']);
});
