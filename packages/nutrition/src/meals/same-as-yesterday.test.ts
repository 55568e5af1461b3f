/*
 * Checks how meals are copied to another day or slot, and which of yesterday's are offered for
 * slots still empty today. The cases spread changes over two sample meals of 100 g, both lunches
 * of 1 March. Each sampleContext call counts its ids from 1 again, so the expected ids show how
 * many one copyMeals call has drawn.
 */
import { describe, expect, it } from 'vitest';
import { copyMeals, mealsOfDay, sameAsYesterday } from './same-as-yesterday';
import { sampleContext, sampleMeal } from './sample-meal.testing';

const rice = sampleMeal([{ micros: { ironMg: 2 } }], { scanId: 'scan-1' });
const ham = sampleMeal([{ id: 'ham', names: { ar: 'لحم', en: 'Ham' } }]);

describe('copyMeals', () => {
  it('makes new meals that share nothing with the old ones', () => {
    // A meal without food is dropped before newMeal runs, so it uses up no ids and the dinner gets
    // id-3.
    const empty = { ...rice, components: [] };
    const copies = copyMeals([rice, empty, { ...rice, slot: 'dinner' }], sampleContext());
    expect(copies).toMatchObject([
      { id: 'id-1', clientMutationId: 'id-2', slot: 'lunch', occurredAt: '2026-03-02T18:00:00.000Z' },
      { id: 'id-3', clientMutationId: 'id-4', slot: 'dinner', localDay: '2026-03-02', revision: 1 },
    ]);
    expect(copies[0]).not.toHaveProperty('scanId');
    expect(copies[0]?.components).toStrictEqual(rice.components);
    expect(copies[0]?.components[0]?.microSnapshot).not.toBe(rice.components[0]?.microSnapshot);
  });

  it('asks first for the new slot, then for the one in which the meal was shown', () => {
    const slotOf = () => 'snack' as const;
    expect(copyMeals([rice], sampleContext({ slotOf }))[0]?.slot).toBe('snack');
    expect(copyMeals([rice], sampleContext({ slotOf, slot: 'iftar' }))[0]?.slot).toBe('iftar');
  });

  it('puts a meal for another day at its noon', () => {
    // The day isn't the context's today, so the time can't come from now; noon in Riyadh, at
    // UTC+3, is 09:00Z.
    const [copy] = copyMeals([rice], sampleContext({ day: '2026-03-03' }));
    expect(copy).toMatchObject({ localDay: '2026-03-03', occurredAt: '2026-03-03T09:00:00.000Z' });
  });
});

it('lists the meals of a day, the oldest first', () => {
  const late = { ...rice, id: 'late', occurredAt: '2026-03-01T19:00:00.000Z' };
  const other = { ...rice, localDay: '2026-02-28' };
  const early = { ...rice, id: 'early', occurredAt: '2026-03-01T05:00:00.000Z', slot: 'breakfast' as const };
  const meals = [late, other, { ...rice, components: [] }, early];
  expect(mealsOfDay(meals, '2026-03-01').map(({ id }) => id)).toEqual(['early', 'late']);
  expect(mealsOfDay(meals, '2026-03-01', 'breakfast').map(({ id }) => id)).toEqual(['early']);
});

it('offers what was eaten yesterday where today is still empty, and only what is halal', () => {
  const meals = [
    { ...rice, slot: 'dinner' as const },
    { ...rice, slot: 'lunch' as const },
    { ...rice, slot: 'breakfast' as const },
    { ...ham, slot: 'breakfast' as const },
    { ...ham, slot: 'snack' as const },
    { ...rice, slot: 'lunch' as const, localDay: '2026-03-02' },
  ];
  // Lunch is taken on 2 March, and snack has only ham, so neither is offered. Breakfast loses its
  // ham and counts the rice alone, 130 kcal. The result follows this order, not that of the meals,
  // where dinner comes first.
  const slots = ['breakfast', 'lunch', 'dinner', 'snack'] as const;
  const suggestions = sameAsYesterday(meals, '2026-03-02', '2026-03-01', slots);
  expect(suggestions.map(({ slot, kcal }) => [slot, kcal])).toEqual([
    ['breakfast', 130],
    ['dinner', 130],
  ]);
});
