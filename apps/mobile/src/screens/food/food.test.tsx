// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { createMealEntry, databaseFood, defaultNutritionPreferences, type MealEntry } from '@velmo/nutrition';
import { useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { withSavedMeal } from '../../domain/nutrition/meals/log-meals';
import { withNewWeek } from '../../domain/nutrition/planning/new-week';
import { initialState } from '../../state/initial-state';
import { HeldWhileHidden } from '../../store/HeldWhileHidden';
import { closeApp, openInApp, route, router } from '../testing';
import { Food } from './FoodScreen';

/**
 * State that the tests start from. The zone is pinned to UTC by hand, so the days written into the
 * meals below don't shift with the zone of the machine that runs them.
 */
const fresh = { ...initialState(), timezone: 'UTC', timezonePreference: 'manual' as const };

/**
 * Builds a meal of 200 g of one food. The id must be four hex digits, as it completes the last
 * group of a UUID: '0001' gives 5fd21dec0001. The time is half past the hour, padded to two
 * digits, so 8 becomes 08:30. No slot is passed, so a test that needs a certain one spreads it
 * over the result.
 */
function meal(id: string, day: string, hour: number, food = 'eg-ful-hot-oil'): MealEntry {
  // A food id that has left the database stops the run here with its name, rather than later as a
  // puzzling mismatch.
  const record = databaseFood(food);
  if (!record) throw new Error(`No ${food}`);
  return createMealEntry({
    id: `c56a4180-65aa-42ec-a945-5fd21dec${id}`,
    ownerId: fresh.id,
    clientMutationId: `change-${id}`,
    occurredAt: `${day}T${String(hour).padStart(2, '0')}:30:00.000Z`,
    localDay: day,
    localTimeZone: 'UTC',
    items: [{ food: record, grams: 200 }],
  });
}
const breakfast = meal('0001', '2026-03-04', 8);
const lunch = meal('0002', '2026-03-04', 13, 'eg-koshary');

// Only Date is faked. The timers stay real, because waitFor and the findBy queries poll with them
// and would hang on a stopped clock. Months count from zero, so this is 5 March 2026 at 08:00, the
// day after both sample meals.
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 2, 5, 8) });
});
// The app is closed while the clock is still faked, so nothing it does on its way out sees the
// real date.
afterEach(async () => {
  await closeApp();
  vi.useRealTimers();
});

/** Asking for a role takes seconds in a page of this size. */
const button = (name: string | RegExp) => screen.findByLabelText(name);
const press = async (name: string | RegExp) => fireEvent.click(await button(name));
/**
 * The changes are spread last, so a test can override any default here, the locale included.
 */
const open = (changes = {}) =>
  openInApp(<Food />, { ...fresh, locale: 'en', onboardingDone: true, ...changes });

it("logs yesterday's breakfast in one tap, tells what was eaten, and takes it back in one", async () => {
  // Both meals lie on 4 March, so today starts at 0 kcal. The tap appends a third meal, at index
  // 2, and Undo has to leave exactly the two that were there.
  const { current } = await open({ meals: [breakfast, lunch] });
  await screen.findByLabelText('0 kcal eaten');
  await press(/^Same breakfast as yesterday/);
  await waitFor(() => expect(current().meals).toHaveLength(3));
  expect(current().meals[2]).toMatchObject({ localDay: '2026-03-05', slot: 'breakfast' });
  // The store can change before the page is drawn again, so the total on screen is waited for
  // separately.
  await waitFor(() => expect(screen.queryByLabelText('0 kcal eaten')).toBeNull());
  await button(/kcal, options$/);
  await press('Undo');
  await waitFor(() => expect(current().meals).toEqual([breakfast, lunch]));
});

it('measures nobody by anyone else’s number, and leads to one of their own', async () => {
  await open();
  expect(await screen.findByLabelText('0 kcal eaten')).toBeDefined();
  expect(screen.getByLabelText('Protein in grams: 0')).toBeDefined();
  // The queries above have already waited for the page. Without that, looking for something absent
  // would pass on an empty screen.
  expect(screen.queryByText(/2,200|kcal left|Today's target/)).toBeNull();
  await press('Calculate my target');
  expect(router.push).toHaveBeenCalledWith('/nutrition-setup?only=target');
  // The first app is closed before a second is opened in the same test, so that the queries meet
  // one page.
  await closeApp();
  await open({ targets: { energyKcal: 1900, proteinG: 120, carbG: 200, fatG: 60 } });
  expect(await screen.findByText("Today's target")).toBeDefined();
});

it('says why there is no target, where only a professional may set one', async () => {
  const body = {
    sex: 'female',
    heightCm: 165,
    birthYear: 1993,
    goal: 'maintain',
    targetsMode: 'smart',
  } as const;
  const bodyweights = [{ id: 'weighed', date: '2026-03-01T08:00:00.000Z', kg: 60 }];
  // Matches both wordings, "sets them" and "sets your calories".
  const reason = /a doctor or dietitian sets (?:them|your calories)\. You can already log your food/;
  await open({ nutritionBody: { ...body, context: 'none' }, bodyweights });
  await button('Calculate my target');
  expect(screen.queryByText(reason)).toBeNull();
  await closeApp();
  // Each case differs in one thing from the person above, who is offered a calculation: the first
  // in context, the second in weight. At 165 cm, 60 kg is a body mass index of about 22, and 110
  // kg one of about 40.
  for (const cared of [
    { nutritionBody: { ...body, context: 'lactation' }, bodyweights },
    { nutritionBody: { ...body, context: 'none' }, bodyweights: [{ ...bodyweights[0], kg: 110 }] },
  ]) {
    await open(cared);
    expect(await screen.findByText(reason)).toBeDefined();
    await press('A doctor set my target');
    expect(router.push).toHaveBeenLastCalledWith('/nutrition-targets?prescribed=1');
    await closeApp();
  }
});

it('opens the ways to log for whom a link brings, and leads each to its slot and day', async () => {
  // Has to be set before the app opens, as the page reads it to open the sheet. The page then
  // clears the parameter, which is checked below.
  route.params = { log: '1' };
  // The slot is overwritten, so today holds a snack whatever the hour of the meal would suggest.
  const snack = { ...meal('0004', '2026-03-05', 7), slot: 'snack' as const };
  const { current } = await open({ meals: [breakfast, lunch, snack] });
  // Looks the sheet up anew at each call, so no step works on an element that a redraw has
  // replaced.
  const sheet = () => within(screen.getByTestId('food.log-sheet'));
  await screen.findByTestId('food.log-sheet');
  expect(router.setParams).toHaveBeenCalledWith({ log: undefined });
  expect(sheet().getByRole('radio', { name: 'Breakfast' }).getAttribute('aria-checked')).toBe('true');
  fireEvent.click(sheet().getByRole('radio', { name: 'Dinner' }));
  expect(sheet().getByText('No dinner logged yesterday')).toBeDefined();
  fireEvent.click(sheet().getByRole('radio', { name: 'Snack' }));
  expect(sheet().getByText('Snack: already logged')).toBeDefined();
  fireEvent.click(sheet().getByRole('radio', { name: 'Dinner' }));
  // There is no dinner of yesterday to copy, so this tap must log nothing. The count at the end
  // proves it: the three meals from the start are still three.
  fireEvent.click(sheet().getByTestId('food.method.yesterday'));
  fireEvent.click(sheet().getByTestId('food.method.barcode'));
  expect(router.push).toHaveBeenCalledWith({
    pathname: '/food-add',
    params: { slot: 'dinner', mode: 'barcode' },
  });
  expect(current().meals).toHaveLength(3);
});

it('logs what is eaten often into the slot that is chosen', async () => {
  route.params = { log: '1' };
  // The one meal known is from 13:30 the day before. The log must take its food, but the day from
  // the clock and the slot from the sheet.
  const { current } = await open({ meals: [lunch] });
  const sheet = within(await screen.findByTestId('food.log-sheet'));
  fireEvent.click(sheet.getByRole('radio', { name: 'Dinner' }));
  fireEvent.click(sheet.getByTestId('food.method.saved'));
  await press(/^Log .+ as dinner$/);
  await waitFor(() => expect(current().meals[1]).toMatchObject({ localDay: '2026-03-05', slot: 'dinner' }));
});

it('removes a meal, puts the very same one back, and copies one to another day', async () => {
  const { current } = await open({ meals: [breakfast] });
  // Breakfast was eaten on 4 March, so the page has to go back a day before there is anything to
  // remove.
  await press('Previous day');
  await press(/^.+, \d+ kcal, options$/);
  await press('Remove');
  await waitFor(() => expect(current().meals).toEqual([]));
  await press('Put it back');
  // Compares the whole entry, id included: a fresh copy of the same food would fail here.
  await waitFor(() => expect(current().meals).toEqual([breakfast]));
  await press('Copy day');
  // Tomorrow is counted from today, not from the day on show: the page is on 4 March, and the copy
  // lands on 6 March.
  await press('Tomorrow');
  await press('Copy to Tomorrow');
  await waitFor(() =>
    expect(current().meals[1]).toMatchObject({ localDay: '2026-03-06', slot: 'breakfast' }),
  );
  // The page has followed the copy to its day, and its heading now leads back.
  await button('Tomorrow, back to today');
});

it('keeps a meal under a name, and logs it from then on', async () => {
  // The saved meal is made by the domain function itself, with a fixed time and id. It holds the
  // food of the lunch under the slot snack, which shows that the slot of the saved meal decides
  // where it is logged.
  const { savedMeals } = withSavedMeal(
    fresh,
    [lunch],
    { name: 'Gym snack', slot: 'snack' },
    { now: '2026-03-04T12:00:00.000Z', newId: () => 'saved' },
  );
  const { current } = await open({ meals: [breakfast], savedMeals });
  await press('Gym snack');
  await waitFor(() => expect(current().meals).toHaveLength(2));
  expect(current().meals[1]?.slot).toBe('snack');
  expect(current().savedMeals?.[0]?.uses).toBe(1);
  await press('Copy or save snacks');
  fireEvent.change(await screen.findByLabelText('Meal name'), { target: { value: 'Koshary' } });
  await press('Save meal');
  // What was done last is told, even so soon after a log.
  await screen.findByText('“Koshary” saved to your meals');
});

it('offers the way back also from what was logged on another screen', async () => {
  const { current, update } = await openInApp(<Tab />, { ...fresh, locale: 'en', meals: [breakfast] });
  await press('Elsewhere');
  // The helper's 08:30 gives way to the faked present, so the meal carries the moment at which it
  // is logged.
  const logged = { ...meal('0003', '2026-03-05', 8), occurredAt: new Date().toISOString() };
  // Goes straight to the store while the food page is hidden, as another screen would. The offer
  // to undo must stay away until the tab is shown again.
  await update((state) => ({ ...state, meals: [...state.meals, logged] }));
  expect(screen.queryByTestId('food.undo')).toBeNull();
  await press('Elsewhere');
  await press('Undo');
  await waitFor(() => expect(current().meals).toEqual([breakfast]));
});

/** The tab, and another place to be. */
function Tab() {
  // Starts on the food page. Each press of "Elsewhere" flips it, so two presses leave and come
  // back.
  const [isShown, setIsShown] = useState(true);
  return (
    <>
      <button type="button" aria-label="Elsewhere" onClick={() => setIsShown(!isShown)} />
      <HeldWhileHidden shown={isShown}>
        <Food />
      </HeldWhileHidden>
    </>
  );
}

it('has room for suhoor and iftar while the user fasts', async () => {
  const prefs = defaultNutritionPreferences('EG', '2026-03-01T00:00:00.000Z');
  await open({ meals: [breakfast], nutritionPrefs: { ...prefs, fasting: 'ramadan' } });
  await press('Previous day');
  await screen.findByText('No suhoor logged');
  await press('Add to iftar');
  const chosen = await screen.findByRole('radio', { name: 'Iftar' });
  expect(chosen.getAttribute('aria-checked')).toBe('true');
});

it('offers who fasts the iftar of yesterday at sunset, and suhoor at night', async () => {
  const prefs = defaultNutritionPreferences('EG', '2026-03-01T00:00:00.000Z');
  const meals = [
    { ...breakfast, slot: 'suhoor' as const },
    { ...lunch, slot: 'iftar' as const },
  ];
  const fasting = { meals, nutritionPrefs: { ...prefs, fasting: 'ramadan' as const } };
  const offered = async () => (await screen.findByTestId('food.same-as-yesterday')).textContent;
  // Both halves use the same meals and preferences, and only the hour differs: 18:10 must offer
  // iftar, 03:30 suhoor. The clock is set before the app opens, so the page first draws at that
  // hour.
  vi.setSystemTime(new Date(2026, 2, 5, 18, 10));
  await open(fasting);
  expect(await offered()).toContain('Same iftar as yesterday');
  await closeApp();
  vi.setSystemTime(new Date(2026, 2, 5, 3, 30));
  await open(fasting);
  expect(await offered()).toContain('Same suhoor as yesterday');
});

it('invites to the next week of meals, but nobody whose targets a professional has to set', async () => {
  const body = {
    sex: 'female',
    heightCm: 165,
    birthYear: 1995,
    goal: 'maintain',
    targetsMode: 'smart',
  } as const;
  const nutritionBody = { ...body, context: 'none' } as const;
  const then = '2026-02-01T08:00:00.000Z';
  const bodyweights = [{ id: 'w', date: then, kg: 66 }];
  // A week planned on 1 February is long over by 5 March, so the page has an ended plan to speak
  // of.
  const { nutritionPlan } = withNewWeek({ ...fresh, nutritionBody, bodyweights }, then, 'last').state;
  const { update } = await open({ nutritionBody, nutritionPlan });
  await screen.findByText('Your last plan has ended');
  const pregnant = { ...nutritionBody, context: 'pregnancy' } as const;
  // The context changes while the page is open, so the invitation must go without a restart. act
  // lets the redraw finish, and the check below needs no wait.
  await act(() => update((state) => ({ ...state, nutritionBody: pregnant })));
  expect(screen.queryByText('Your last plan has ended')).toBeNull();
});

it('shows nothing of food to who has switched it off, until they switch it on', async () => {
  const { current } = await open({ nutritionEnabled: false });
  await screen.findByText('Nutrition is off');
  // Looks for the calories by the same test id that is found after switching on, so a renamed id
  // would fail below instead of passing here unseen.
  expect(screen.queryByTestId('food.calories')).toBeNull();
  await press('Turn nutrition on');
  await screen.findByTestId('food.calories');
  expect(current().nutritionEnabled).toBe(true);
});
