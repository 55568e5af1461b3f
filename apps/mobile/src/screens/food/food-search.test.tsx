// @vitest-environment jsdom

import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { MS_PER_DAY } from '@velmo/contracts';
import { databaseFoods, defaultNutritionPreferences } from '@velmo/nutrition';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { testCamera } from '../../device/barcode-camera.testing';
import { listedProduct, startProductDatabase } from '../../device/product-database.testing';
import { withLoggedFood } from '../../domain/nutrition/meals/log-food';
import { initialState } from '../../state/initial-state';
import { uuid } from '../../state/uuid';
import { closeApp, openInApp, route, router, tap } from '../testing';
import { FoodAdd } from './add/FoodAdd';
import { FoodDetail } from './detail/FoodDetail';

let products: Awaited<ReturnType<typeof startProductDatabase>>;
/**
 * The product server answers any search with both of these, so whatever is missing on screen was
 * left out by the app.
 */
const hits = [
  listedProduct('6221000000012', 'Milk biscuit'),
  listedProduct('6221000000029', 'Pork biscuit', { ingredients_text: 'pork fat' }),
];

beforeEach(async () => {
  products = await startProductDatabase(() => ({ body: { hits } }));
});
// The app closes before the server it may still be asking. The camera permission is shared by the
// tests in this file, so it is set back here for the next one.
afterEach(async () => {
  await closeApp();
  await products.close();
  testCamera.isAllowed = true;
});

/**
 * The first ten characters of an ISO time are its date, in UTC.
 */
const YESTERDAY = new Date(Date.now() - MS_PER_DAY).toISOString().slice(0, 10);
/**
 * Throws on an unknown id, so a food that has left the database is named in the failure instead of
 * showing up as undefined later.
 */
const food = (id: string) => {
  const found = databaseFoods().find((each) => each.id === id);
  if (!found) throw new Error(`No food ${id}`);
  return found;
};
const field = () => screen.getByRole('searchbox', { name: 'Search foods' });
const type = (text: string) => fireEvent.change(field(), { target: { value: text } });
/**
 * The newest navigation, read at the time of the call. It is undefined while nothing has been
 * opened.
 */
const opened = () => router.push.mock.lastCall?.[0];
/** The foods that are offered, in their order. */
const rows = () =>
  screen.getAllByRole('button', { name: /kcal/ }).map((row) => row.getAttribute('aria-label')?.split(',')[0]);

it('offers the usual foods of the meal first, and the usual breakfast of the country on the first day', async () => {
  // The route is set before the app opens, since the screen takes its slot from there.
  route.params = { slot: 'breakfast' };
  const nutritionPrefs = defaultNutritionPreferences('EG', '2026-02-03T08:00:00Z');
  await openInApp(<FoodAdd />, { nutritionPrefs });
  await waitFor(() =>
    expect(rows().slice(0, 2)).toEqual(['Ful with oil and lemon', 'Taameya (Egyptian falafel)']),
  );
  // The second half needs a fresh app with another state, so the first one is closed by hand.
  await closeApp();

  const eaten = { food: food('eg-koshary'), grams: 300, slot: 'breakfast' as const, day: undefined };
  // The meal is made by the app's own logging function, so it has the shape that real history has.
  const { meals } = withLoggedFood(initialState(), eaten, new Date().toISOString(), uuid);
  await openInApp(<FoodAdd />, { meals });
  await waitFor(() => expect(screen.getByText('From your log')).toBeTruthy());
  expect(rows()[0]).toBe('Koshary');
});

it('finds foods while one types, and allowed products a moment later', async () => {
  route.params = { slot: 'snack', day: YESTERDAY };
  await openInApp(<FoodAdd />);
  // Stray spaces around and between the words must not spoil the search.
  type('  milk   biscuit ');
  await waitFor(() => expect(screen.getByText(/^Packaged products/)).toBeTruthy());
  // The server did return the pork product, so its absence shows that the app filters what it
  // gets.
  expect(screen.queryByText('Pork biscuit')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: /^Milk biscuit, .*100 g/ }));
  // A packaged product goes to the label screen with its barcode, and slot and day travel along so
  // that it can be logged where the user began.
  expect(opened()).toEqual({
    pathname: '/label-scan',
    params: { barcode: '6221000000012', slot: 'snack', day: YESTERDAY },
  });
  // The server would offer the same two products for this text too, but neither matches it, so
  // they must not be listed.
  type('xqzwv');
  await waitFor(() => expect(screen.getByText("We couldn't find that food")).toBeTruthy());
  expect(screen.queryByText(/^Packaged products/)).toBeNull();
});

it('tells of an allergen before a food is opened, wherever it was entered', async () => {
  const prefs = defaultNutritionPreferences('EG', '2026-02-03T08:00:00Z');
  await openInApp(<FoodAdd />, { nutritionPrefs: { ...prefs, allergies: ['egg'] } });
  type('boiled egg');
  // The warning is part of the button's accessible name, ahead of anything else but the food.
  // Cucumber below goes straight on to its category.
  await screen.findByRole('button', { name: /^Boiled egg, Contains egg/ });
  type('cucumber');
  await screen.findByRole('button', { name: /^Cucumber, Vegetables/ });
});

it('says whether a food has peanuts, may have some, or only sets off the same allergy', async () => {
  // For each food, the warning pill and the line that explains it. Roasted peanuts have no such
  // line, because a plain "contains" needs none.
  const told: Record<string, readonly [warning: string, reason: RegExp | undefined]> = {
    'peanuts-roasted': ['Contains peanut', undefined],
    cashews: ['May contain peanut', /^That depends on who made it/],
    'lupin-boiled': ['Careful: peanut allergy', /^Lupin sets off/],
  };
  for (const [id, [warning, reason]] of Object.entries(told)) {
    route.params = { id };
    await openInApp(<FoodDetail />, { allergies: ['peanut'] });
    expect(screen.getByText(warning)).toBeTruthy();
    // Counts both explanations together, so a food that showed the other one's reason as well
    // would fail.
    expect(screen.queryAllByText(/^That depends|^Lupin sets off/).length).toBe(reason ? 1 : 0);
    if (reason) expect(screen.getByText(reason)).toBeTruthy();
    // Each food gets an app of its own; otherwise texts of the last one could satisfy the next
    // check.
    await closeApp();
  }
});

it('opens one food for a barcode that the camera reads many times, and says when there is no camera', async () => {
  const tea = { ...food('tea-plain'), id: 'custom-tea', barcode: '6221000000036' };
  route.params = { mode: 'barcode', slot: 'snack' };
  await openInApp(<FoodAdd />, { customFoods: [tea] });
  await screen.findByTestId('camera');
  // Both reads happen within one act, so the second arrives before React has settled the updates
  // of the first, as with a camera that reads many frames a second.
  act(() => {
    testCamera.read({ data: '6221000000036', type: 'ean13' });
    testCamera.read({ data: '6221000000036', type: 'ean13' });
  });
  // The whole list of calls is compared, not just the last, so a second page pushed for the same
  // barcode would fail.
  expect(router.push.mock.calls).toEqual([
    [{ pathname: '/food-detail', params: { id: 'custom-tea', slot: 'snack' } }],
  ]);

  testCamera.isAllowed = false;
  fireEvent.click(screen.getByRole('button', { name: 'Barcode' }));
  await screen.findByText("We can't use the camera. Type the number under the barcode.");
  // Arabic digits and a hyphen must be read as the plain number 6221000000043, which is what the
  // label screen gets.
  type('٦٢٢١٠٠٠-٠٠٠٠٤٣');
  fireEvent.click(await screen.findByRole('button', { name: 'Look up this barcode' }));
  expect(opened()).toEqual({
    pathname: '/label-scan',
    params: { barcode: '6221000000043', slot: 'snack' },
  });
});

it('keeps a food that is typed from its label, unless it can’t be one', async () => {
  const { current } = await openInApp(<FoodAdd />);
  type('My bar');
  fireEvent.click(screen.getByRole('tab', { name: 'My foods & recipes' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Add a new food' }));
  const fill = (label: string, value: string) =>
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
  const save = () => fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  fill('Calories', '450');
  fill('Protein', '50');
  fill('Carbs', '50');
  // The macros now come to 4 × 50 + 4 × 50 + 9 × 10 = 490 kcal against the 450 typed. With 5 g of
  // fat they come to 445.
  fill('Fat', '10');
  save();
  await screen.findByText('Check the name and the values per 100 g.');
  // The 5 is typed as an Arabic digit and has to end up as the number 5 in the stored food.
  fill('Fat', '٥');
  fill('Food name', 'Pork ham');
  save();
  await screen.findByText(/^That isn't halal \(contains pork/);
  // A refusal has to leave the store untouched, besides showing the reason.
  expect(current().customFoods).toEqual([]);
  fill('Food name', 'My bar');
  save();
  await waitFor(() => expect(current().customFoods[0]?.names.en).toBe('My bar'));
  const [bar] = current().customFoods;
  // Fibre was left blank and is stored as null, so it stays "not known" and isn't taken for 0.
  expect(bar?.nutrientsPer100g).toMatchObject({ energyKcal: 450, fatG: 5, fiberG: null });
  // Saving also opens the new food, found by the id that it was given in the store.
  await waitFor(() => expect(opened().params.id).toBe(bar?.id));
});

it('logs the portion into the meal of the route, and ends on the food tab', async () => {
  route.params = { id: 'egg-hard-boiled', slot: 'breakfast', day: YESTERDAY };
  const { current } = await openInApp(<FoodDetail />, { allergies: ['egg'] });
  const log = () => screen.getByTestId('food-detail.log');
  expect(screen.getByText('Contains egg')).toBeTruthy();
  const grams = screen.getByLabelText('Grams');
  // One gram over the most that can be logged: the message appears and the button is disabled.
  fireEvent.change(grams, { target: { value: '10001' } });
  expect(screen.getByText('Enter 1 to 10,000 g.')).toBeTruthy();
  expect(log().getAttribute('aria-disabled')).toBe('true');
  fireEvent.change(grams, { target: { value: '150' } });
  tap(log());
  tap(log());
  await waitFor(() => expect(router.dismissTo).toHaveBeenCalledExactlyOnceWith('/food'));
  // Nor while the page slides away.
  tap(log());
  // Leaves time for a second meal to reach the store, if one of the extra taps had logged it.
  await new Promise((resolve) => setTimeout(resolve, 100));
  // Arrays must match in length here, so this also proves that three taps logged one meal, on the
  // day of the route and not today.
  expect(current().meals).toMatchObject([
    { slot: 'breakfast', localDay: YESTERDAY, components: [{ quantity: { resolvedEdibleGrams: 150 } }] },
  ]);
});

it('says calmly that nobody knows whether a typed food has an allergen, and nothing of one that lacks it', async () => {
  // Egg is surely absent and milk is marked unknown. Tree nuts aren't mentioned at all, which has
  // to count as unknown too.
  const bar = { ...food('banana'), id: 'custom-bar', allergens: { egg: 'absent', milk: 'unknown' } } as const;
  const unsaid = () => screen.queryByText(/^We don't know whether/)?.textContent;
  route.params = { id: 'custom-bar' };
  const allergies = ['egg', 'milk', 'tree_nut'] as const;
  await openInApp(<FoodDetail />, { allergies: [...allergies], customFoods: [bar] });
  expect(unsaid()).toBe("We don't know whether it has milk or tree nuts. Check the ingredients.");
  await closeApp();

  route.params = { id: 'banana' };
  await openInApp(<FoodDetail />, { allergies: [...allergies] });
  // A food of the database with nothing unknown for these allergies gets no line at all.
  expect(unsaid()).toBeUndefined();
});

it('keeps the user’s price of a food, as long as the profile can hold it', async () => {
  route.params = { id: 'eg-koshary' };
  const { current } = await openInApp(<FoodDetail />);
  fireEvent.click(screen.getByTestId('food-detail.price'));
  const price = screen.getByLabelText(/^Per 100 g /);
  const save = screen.getByRole('button', { name: 'Save' });
  // Over the limit, so the button is disabled and the price can't be saved.
  fireEvent.change(price, { target: { value: '100001' } });
  expect(save.getAttribute('aria-disabled')).toBe('true');
  fireEvent.change(price, { target: { value: '12.5' } });
  fireEvent.click(save);
  // The typed text is stored as a number, under the id of the food.
  await waitFor(() => expect(current().priceOverrides).toEqual({ 'eg-koshary': 12.5 }));
  fireEvent.change(price, { target: { value: '' } });
  fireEvent.click(save);
  // Emptying the field removes the entry instead of storing a price of 0, so the food goes back to
  // its estimate.
  await waitFor(() => expect(current().priceOverrides).toEqual({}));
});

it('says so when the food is gone', async () => {
  route.params = { id: 'custom-gone' };
  await openInApp(<FoodDetail />);
  // The search is kept within the empty state, so the same words elsewhere on the page wouldn't
  // count.
  expect(within(screen.getByTestId('empty-state')).getByText('Food not found')).toBeTruthy();
});
