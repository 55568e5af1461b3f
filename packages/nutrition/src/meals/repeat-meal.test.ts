/*
 * Checks the way from a logged meal to a repeated one: the slot it is filed under, the copy made
 * of it, and the lists of recent and frequent meals offered for repeating. The lists depend on
 * time order and on which meals count as the same, so most samples differ only in day and food.
 */
import { expect, it } from 'vitest';
import { mealSlot } from './meal-slot';
import { frequentShortcuts, recentMealShortcuts, repeatMeal } from './repeat-meal';
import { sampleContext, sampleMeal } from './sample-meal.testing';

/**
 * The day is padded to two digits because meals are ordered by comparing these times as text.
 */
const on = (day: number, id: string, changes = {}) =>
  sampleMeal([{ id }], {
    id: `${id}-${day}`,
    occurredAt: `2026-03-${String(day).padStart(2, '0')}T11:00:00.000Z`,
    ...changes,
  });
const idsOf = (meals: readonly { readonly id: string }[]) => meals.map(({ id }) => id);

it('files a meal by the hour of its own place, unless it says where it belongs', () => {
  // Each pair of times stands on either side of a slot's boundary; dinner runs past midnight until
  // 03:59.
  const slots = ['03:59', '04:00', '10:59', '11:00', '15:59', '16:00', '18:59', '19:00'].map((clock) =>
    mealSlot(sampleMeal([{}], { slot: undefined, occurredAt: `2026-03-01T${clock}:00+02:00` })),
  );
  expect(slots).toEqual(['dinner', 'breakfast', 'breakfast', 'lunch', 'lunch', 'snack', 'snack', 'dinner']);
  // By its hour this meal would be breakfast; the stated slot wins.
  expect(mealSlot(sampleMeal([{}], { slot: 'iftar', occurredAt: '2026-03-01T07:00:00Z' }))).toBe('iftar');
});

it('repeats a meal as one of its own, at the moment and in the place of the repetition', () => {
  const planRef = { planId: 'plan', day: '2026-03-01', mealId: 'meal', itemIds: [] };
  const meal = sampleMeal([{ micros: { ironMg: 2 } }], {
    slot: 'suhoor',
    revision: 4,
    scanId: 'scan',
    planRef,
  });
  // 23:30 UTC is already 01:30 of the next day in Cairo, hence the local day of 6 March.
  const again = repeatMeal(meal, 'me', '2026-03-05T23:30:00.000Z', 'Africa/Cairo', sampleContext().id);
  expect(again).toMatchObject({
    id: 'id-1',
    clientMutationId: 'id-2',
    localDay: '2026-03-06',
    revision: 1,
    slot: 'suhoor',
    components: meal.components,
  });
  expect(again).not.toHaveProperty('scanId');
  expect(again).not.toHaveProperty('planRef');
  // Equal values in a separate object, so changing the copy can't alter the first meal.
  expect(again.components[0]?.nutrientSnapshot).not.toBe(meal.components[0]?.nutrientSnapshot);
});

// Each row breaks one condition: the owner, the confirmation, or having at least one component.
it.each([{ ownerId: 'somebody' }, { userConfirmed: false }, { components: [] }])(
  "doesn't repeat or offer a meal with %o",
  (changes) => {
    const meal = sampleMeal([{}], changes);
    expect(() => repeatMeal(meal, 'me', meal.occurredAt, 'Africa/Cairo', () => 'id')).toThrow(
      "We can't find this meal",
    );
    expect(recentMealShortcuts([meal], 'me')).toEqual([]);
  },
);

it('offers the six latest meals, each once, in whatever order they were stored', () => {
  const foods = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];
  // Eight meals of seven kinds: a-8 displaces a-1, and b-2 is the seventh, past the limit of six.
  const meals = [...foods.map((food, index) => on(index + 1, food)), on(8, 'a')];
  const latest = ['a-8', 'g-7', 'f-6', 'e-5', 'd-4', 'c-3'];
  expect(idsOf(recentMealShortcuts(meals, 'me'))).toEqual(latest);
  // Stored oldest first, the list is merely reversed; this order has to be sorted, with the same
  // result.
  expect(idsOf(recentMealShortcuts(meals.toReversed(), 'me'))).toEqual(latest);
  // The newest of all, yet it is skipped before it can take one of the six places.
  const ham = sampleMeal([{ names: { ar: 'لحم', en: 'Ham' } }], { occurredAt: '2026-03-09T11:00:00.000Z' });
  expect(idsOf(recentMealShortcuts([...meals, ham], 'me'))).toEqual(latest);
});

it('puts what is eaten most in front, and counts entries that were never confirmed', () => {
  const rice = [on(1, 'rice'), on(2, 'rice', { userConfirmed: false }), on(3, 'rice')];
  // Rice twice in one meal has two components, so it isn't the same meal as a single rice.
  const more = sampleMeal([{ id: 'rice' }, { id: 'rice' }], {
    id: 'more',
    occurredAt: '2026-03-08T11:00:00.000Z',
  });
  const found = frequentShortcuts([...rice, on(6, 'soup'), on(7, 'dates'), more], 'me');
  // Rice counts 3 with the unconfirmed entry. The others tie at 1, and the stable sort leaves them
  // newest first.
  expect(found.map(({ meal, count }) => [meal.id, count])).toEqual([
    ['rice-3', 3],
    ['more', 1],
    ['dates-7', 1],
    ['soup-6', 1],
  ]);
});
