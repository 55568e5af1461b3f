// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { defaultNutritionPreferences, groceryTotals } from '@velmo/nutrition';
import { afterEach, expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { button, closeApp, openInApp, press, router, tap } from '../testing';
import { Recipes } from './recipes/Recipes';
import { Restaurant } from './restaurant/Restaurant';
import { Supplements } from './supplements/Supplements';

afterEach(closeApp);

/**
 * The field is looked up again at each call, so a form that has been drawn anew is no problem.
 */
const fill = (label: string | RegExp, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

it('cooks, logs and shops for a recipe, and refuses more than a meal or a list can hold', async () => {
  const { current } = await openInApp(<Recipes />);
  press('New recipe');
  // Saving the empty form first shows that it is refused with a message and stays open.
  press('Save recipe');
  await screen.findByText(/^Check the name, the ingredients/);
  fill('Recipe name', 'Lentils');
  fill('Search to add an ingredient', 'lentils');
  fireEvent.click((await screen.findAllByRole('button', { name: /lentil.*dry$/i }))[0] as HTMLElement);
  // 800 g cooked in 4 servings makes the 200 g per serving expected below, whatever the dry weight
  // was.
  fill('Weight after cooking (g)', '800');
  fill('Number of servings', '4');
  expect(screen.getByText(/^Per serving: 200 g/)).toBeTruthy();
  press('Save recipe');
  await screen.findByText('Recipe saved. Meals you logged before stay as they were.');

  const servings = /^How many servings/;
  // 51 servings of 200 g would be 10,200 g in one meal. The empty log afterwards shows that
  // nothing was stored along with the message.
  fill(servings, '51');
  press('Log it');
  await screen.findByText("That's too much at once. Choose fewer servings.");
  expect(current().meals).toEqual([]);
  fill(servings, '2');
  tap(button('Log it'));
  // 2 servings of 200 g are logged as 400 g. The second tap comes after this meal is in the store,
  // and must still leave one meal.
  await waitFor(() => expect(current().meals[0]?.components[0]?.quantity.value).toBe(400));
  tap(button('Log it'));
  await screen.findByText(/^Your portion is logged/);
  expect(current().meals).toHaveLength(1);
  press('Add to groceries');
  await waitFor(() => expect(groceryTotals(current().groceryItems ?? [])[0]?.grams).toBe(50));
  fireEvent.click(screen.getByRole('tab', { name: 'Groceries' }));
  fireEvent.click(screen.getByRole('checkbox'));
  // The tick has to reach the store before the bought items are removed, or there would be nothing
  // to clear.
  await waitFor(() => expect(current().groceryItems?.[0]?.checked).toBe(true));
  press("Remove what you've bought");
  await screen.findByText(/^Your list is empty/);

  fireEvent.click(screen.getByRole('tab', { name: 'My recipes' }));
  press('Delete Lentils');
  press('Delete');
  await screen.findByText(/^Recipe deleted/);
  // Deleting a recipe must not touch what was logged from it: the recipe is gone and the one meal
  // stays.
  expect(current()).toMatchObject({ userRecipes: [], meals: [{}] });
});

it('keeps a recipe that is half typed while the user looks elsewhere on the page', async () => {
  await openInApp(<Recipes />);
  press('New recipe');
  fill('Recipe name', 'Rice pudding');
  // The Arabic for cherries has the letters of rice in it.
  fill('Search to add an ingredient', 'رز');
  // The ranking matters here, not just the match, so it is the first result that has to be rice.
  const [first] = await screen.findAllByRole('button', { name: /(cooked|raw|dry)/i });
  expect(first?.getAttribute('aria-label')).toMatch(/rice/i);
  fireEvent.click(screen.getByRole('tab', { name: 'Groceries' }));
  await screen.findByText(/^Your list is empty/);
  fireEvent.click(screen.getByRole('tab', { name: 'My recipes' }));
  // The half-typed name has to outlive the switch to the other tab and back.
  expect(screen.getByLabelText<HTMLInputElement>('Recipe name').value).toBe('Rice pudding');
});

it('adds a supplement once, however quickly it is tapped, and none without an amount', async () => {
  const { current } = await openInApp(<Supplements />);
  press('Add a supplement');
  // The button is looked up once and clicked twice, so the second click goes to the same element
  // even if the first has already changed the page.
  const product = screen.getByRole('button', { name: 'Zinc 15 mg' });
  fireEvent.click(product);
  fireEvent.click(product);
  await screen.findByText('All supplements');
  expect(current().supplementSchedules).toHaveLength(1);
  press('Add a supplement');
  press('From a label');
  fill('Name', 'Mixed');
  press('Save');
  await screen.findByText('Enter at least one amount from the label.');
  // An absent list and an empty one both pass, as either means that nothing was added.
  expect(current().customSupplements ?? []).toEqual([]);
});

it('ticks a dose and takes it back, and warns of a high one', async () => {
  const { current } = await openInApp(<Supplements />);
  press('Add a supplement');
  press('Vitamin D3 5,000 IU');
  await screen.findByText(/^This is a high dose/);
  // A function and not a stored element, so that each click goes to the checkbox as it is then
  // drawn.
  const dose = () => screen.getByRole('checkbox', { name: 'Vitamin D3 5,000 IU' });
  fireEvent.click(dose());
  await waitFor(() => expect(current().supplementLogs).toHaveLength(1));
  fireEvent.click(dose());
  // The same checkbox takes the dose back, and its log entry goes instead of being marked as
  // undone.
  await waitFor(() => expect(current().supplementLogs).toEqual([]));
  press('Remove');
  await screen.findByText('No supplements yet');
  fireEvent.click(await screen.findByRole('button', { name: 'Put it back' }));
  // Undo brings the schedule back into the store, not merely onto the screen.
  await waitFor(() => expect(current().supplementSchedules).toHaveLength(1));
});

it('offers half of a dish that is too big for the rest of the day', async () => {
  const nutritionPrefs = defaultNutritionPreferences('EG', '2026-02-03T08:00:00Z');
  // With no meals logged, the whole 450 kcal is left for the day, which is too little for the 400
  // g dish.
  const targets = { ...initialState().targets, energyKcal: 450 };
  await openInApp(<Restaurant />, { nutritionPrefs, targets });
  expect(screen.getByText(/^450 kcal and /)).toBeTruthy();
  fill('Search for a dish', 'koshary');
  const [dish] = await screen.findAllByRole('button', { name: /^Koshary,.*400\sg$/ });
  fireEvent.click(dish as HTMLElement);
  // Half of 400 g is 200 g. It travels as a string because route parameters are text, and the food
  // page takes it as the first text of its amount field.
  expect(router.push.mock.lastCall?.[0]).toEqual({
    pathname: '/food-detail',
    params: { id: 'eg-koshary', grams: '200' },
  });
});

it('measures no dish by targets that nobody has set', async () => {
  await openInApp(<Restaurant />);
  expect(screen.getByText('Best picks for you now')).toBeTruthy();
  // The query returns null where nothing matches, while the getter would throw, so it is the one
  // to use for proving absence.
  expect(screen.queryByText(/protein left|calories you have left/)).toBeNull();
});
