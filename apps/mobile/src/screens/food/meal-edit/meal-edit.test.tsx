// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import {
  createMealComponent,
  type MealEntry,
  newMeal,
  quickAddComponent,
  referenceFoods,
  withPortionRange,
} from '@velmo/nutrition';
import { afterEach, expect, it } from 'vitest';
import { closeApp, openInApp, route, router } from '../../testing';
import { MealEdit } from './MealEdit';

afterEach(closeApp);

const NOW = '2026-03-05T12:00:00.000Z';
const quick = quickAddComponent({ kcal: 200, now: NOW });
const grams = () => screen.getAllByRole<HTMLInputElement>('textbox');
const type = (field: HTMLElement | undefined, value: string) =>
  fireEvent.change(field as HTMLElement, { target: { value } });

function weighed(edibleGrams: number) {
  const [food] = referenceFoods();
  if (!food) throw new Error('There are foods');
  const quantity = { value: edibleGrams, unit: 'g', resolvedEdibleGrams: edibleGrams } as const;
  return createMealComponent(food, { ...quantity, conversionVersion: 'test' });
}

function mealOf(components: MealEntry['components']): MealEntry {
  let made = 0;
  const day = '2026-03-05';
  const context = { ownerId: 'me', day, today: day, now: NOW, timezone: 'Africa/Cairo' };
  return newMeal(components, 'lunch', { ...context, id: () => `meal-${made++}` });
}

function open(meal: MealEntry) {
  route.params = { id: meal.id };
  return openInApp(<MealEdit />, { locale: 'en', onboardingDone: true, meals: [meal] });
}

it('corrects one portion and keeps the others to the last digit, a pinch of salt too', async () => {
  const photographed = withPortionRange(weighed(150), [80, 220], { photo: true });
  const { current } = await open(mealOf([photographed, weighed(400 / 3), weighed(0.5), quick]));
  expect(grams().map(({ value }) => value)).toEqual(['150', '133.3', '0.5']);
  expect(screen.getByText(/^We estimated this portion from a photo: /)).toBeDefined();

  type(grams()[0], '٣٠٠');
  fireEvent.click(screen.getByTestId('meal-edit.save'));
  await waitFor(() => expect(router.back).toHaveBeenCalledOnce());
  const [saved] = current().meals;
  expect(saved).toMatchObject({ revision: 2, slot: 'lunch', occurredAt: NOW });
  expect(saved?.components.map(({ quantity }) => quantity.resolvedEdibleGrams)).toEqual([
    300,
    400 / 3,
    0.5,
    0,
  ]);
  expect(saved?.components[0]?.quantity.estimateRangeG).toBeUndefined();
  expect(saved?.components[0]?.nutrientSnapshot.energyKcal).toBeCloseTo(
    2 * (photographed.nutrientSnapshot.energyKcal ?? Number.NaN),
  );
  expect(saved?.components[3]).toEqual(quick);
});

it.each(['0', '', '10001'])('saves nothing while an amount is "%s"', async (typed) => {
  const meal = mealOf([weighed(100), quick]);
  const { current } = await open(meal);
  type(grams()[0], typed);
  expect(screen.queryByText('Enter 1 to 10,000 g.')).toBeNull();
  fireEvent.click(screen.getByTestId('meal-edit.save'));
  expect(await screen.findByText('Enter 1 to 10,000 g.')).toBeDefined();
  expect(screen.getByText('Check the amount of every ingredient.')).toBeDefined();
  expect(current().meals).toEqual([meal]);
});

it('leaves mere calories to their own screen', async () => {
  await open(mealOf([quick]));
  expect(router.replace).toHaveBeenCalledWith(expect.objectContaining({ pathname: '/quick-add' }));
});
