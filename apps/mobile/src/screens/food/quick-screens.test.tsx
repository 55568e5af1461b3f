// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { databaseFood } from '@velmo/nutrition';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { withLoggedFood } from '../../domain/nutrition/meals/log-food';
import { initialState } from '../../state/initial-state';
import { uuid } from '../../state/uuid';
import { closeApp, openInApp, route, router } from '../testing';
import { FoodDetail } from './detail/FoodDetail';
import { QuickAdd } from './quick-add/QuickAdd';
import { QuickLog } from './quick-log/QuickLog';

// Only `Date` is faked, so the timers that `waitFor` and `findBy…` poll with still run. The
// instant is 14:00 in Cairo, which makes today 2026-03-05 there and in UTC alike.
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-05T12:00:00.000Z') });
});
// The app is closed while the clock is still fixed, so nothing that runs on closing sees the real
// date.
afterEach(async () => {
  await closeApp();
  vi.useRealTimers();
});

/**
 * A fixed zone keeps the expected days and instants the same on any machine. Cairo is two hours
 * ahead of UTC on these dates.
 */
const fresh = { ...initialState(), timezone: 'Africa/Cairo', timezonePreference: 'manual' as const };
/**
 * The parameters are set before the view renders, so its first render can read them. `changes` is
 * spread last and can therefore override the locale and `onboardingDone` as well as add meals.
 */
function open(view: ReactNode, params: Readonly<Record<string, string>> = {}, changes = {}) {
  route.params = params;
  return openInApp(view, { ...fresh, locale: 'en', onboardingDone: true, ...changes });
}
/**
 * Replaces the whole value in one change event, not key by key.
 */
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
/**
 * A button without the attribute counts as enabled.
 */
const isDisabled = (id: string) => screen.getByTestId(id).getAttribute('aria-disabled') === 'true';

// Each row gives calories, protein, carbs, fat, whether saving is refused, and the text shown.
// With 4 kcal for a gram of protein or carbs and 9 for fat, 30, 50 and 30 g make 120 + 200 + 270 =
// 590, more than the 500 entered, so it's refused. 25, 50 and 10 g make 100 + 200 + 90 = 390,
// which fits and is offered as the calculated value. Arabic digits count as a number too.
describe('calories only', () => {
  it.each([
    ['0', '', '', '', true, 'Enter calories from 1 to 20,000.'],
    ['20001', '', '', '', true, 'Enter calories from 1 to 20,000.'],
    ['٤٥٠', '', '', '', false, ''],
    [
      '500',
      '30',
      '50',
      '30',
      true,
      'Fix this first: the macros alone come to more calories than you entered.',
    ],
    ['500', '25', '50', '10', false, 'Calculate calories from the macros (390)'],
    ['500', 'x', '', '', true, 'Enter 0 to 1,000 g for each macro.'],
  ])(
    'takes %s kcal with macros "%s", "%s" and "%s": refused %s',
    async (kcal, protein, carbs, fat, refused, told) => {
      await open(<QuickAdd />);
      // The macros are opened first, because `getByLabelText` throws for a field that isn't on the
      // page.
      fireEvent.click(screen.getByLabelText(/^Protein, carbs and fat/));
      type('Calories', kcal);
      type('Protein (g)', protein);
      type('Carbs (g)', carbs);
      type('Fat (g)', fat);
      expect(isDisabled('quick-add.save')).toBe(refused);
      if (told) expect(screen.getByText(told)).toBeDefined();
    },
  );

  // The three days fail in different ways: no date at all, a day February doesn't have, and one
  // far in the future. Each ends as today, not as an error.
  it.each(['abc', '2026-02-31', '9999-12-31'])('logs today where a link names the day %s', async (day) => {
    const { current } = await open(<QuickAdd />, { day });
    type('Calories', '450');
    fireEvent.click(screen.getByTestId('quick-add.save'));
    await waitFor(() => expect(current().meals).toMatchObject([{ localDay: '2026-03-05' }]));
  });

  it("logs to another day's noon, ends on the food log, and changes the entry later", async () => {
    const { current } = await open(<QuickAdd />, { day: '2026-03-04', slot: 'iftar' });
    type('Calories', '450');
    type('Name (optional)', ' Café sandwich ');
    fireEvent.click(screen.getByTestId('quick-add.save'));
    await waitFor(() => expect(router.dismissTo).toHaveBeenCalledWith('/food'));
    const [logged] = current().meals;
    // Noon in Cairo is 10:00 UTC, so a meal for another day doesn't take the current time, which
    // is 12:00 UTC.
    expect(logged).toMatchObject({
      localDay: '2026-03-04',
      slot: 'iftar',
      occurredAt: '2026-03-04T10:00:00.000Z',
    });
    // Without this, two screens would be on the page and the labels and test ids below would match
    // twice.
    await closeApp();

    // An `id` opens the logged entry for changing. Saving then goes back one page, where a new
    // entry goes to `/food`.
    const { current: later } = await open(<QuickAdd />, { id: logged?.id ?? '' }, { meals: [logged] });
    type('Calories', '500');
    fireEvent.click(screen.getByLabelText('Lunch'));
    fireEvent.click(screen.getByTestId('quick-add.save'));
    await waitFor(() => expect(router.back).toHaveBeenCalledOnce());
    // The change keeps the id and the instant even though the slot moves to lunch, and raises the
    // revision to 2. The spaces typed around the name are gone.
    expect(later().meals).toMatchObject([
      {
        id: logged?.id,
        revision: 2,
        slot: 'lunch',
        occurredAt: logged?.occurredAt,
        components: [{ names: { en: 'Café sandwich' } }],
      },
    ]);
  });

  // The state has no meal with this id, and the page must still offer a way back.
  it('says so where the entry is gone', async () => {
    await open(<QuickAdd />, { id: 'gone' });
    fireEvent.click(await screen.findByLabelText('Back'));
    expect(router.back).toHaveBeenCalled();
  });
});

/**
 * What `withLoggedFood` needs for 100 g of a database food. An unknown id throws here, so a test
 * fails with the id in its message.
 */
const eaten = (id: string) => {
  const food = databaseFood(id);
  if (!food) throw new Error(`No food ${id}`);
  return { food, grams: 100, slot: 'breakfast' as const, day: undefined };
};

describe('a described meal', () => {
  const find = () => fireEvent.click(screen.getByTestId('quick-log.find'));
  // The fields come in page order, one for each food. `getAllBy…` throws when there are none, so a
  // call also checks that something was found.
  const grams = () => screen.getAllByLabelText<HTMLInputElement>('Grams');

  // The text says beans, bread and two eggs, read as 200, 90 and 100 g. The tap changes the bread
  // (index 1), and an amount the user has set loses its range. The other two keep theirs: 150 to
  // 250 g around 200, and 85 to 115 g around 100.
  it('is read right the first time, and logged with how sure its portions are', async () => {
    const { current } = await open(<QuickLog />, { text: 'فول وعيش وبيضتين', slot: 'breakfast' });
    find();
    expect(grams().map(({ value }) => value)).toEqual(['200', '90', '100']);
    fireEvent.click(screen.getAllByLabelText('Plus 10 g')[1] as HTMLElement);
    fireEvent.click(screen.getByTestId('quick-log.log'));
    await waitFor(() => expect(router.dismissTo).toHaveBeenCalledWith('/food'));
    const [meal] = current().meals;
    expect(meal).toMatchObject({ slot: 'breakfast', localDay: '2026-03-05' });
    expect(meal?.components.map(({ quantity }) => quantity.estimateRangeG)).toEqual([
      [150, 250],
      undefined,
      [85, 115],
    ]);
  });

  // Too much and an empty field both block logging, while 0 is accepted and drops the food. With
  // rice at 0 it's the empty egg field alone that keeps the button disabled; 100 g of eggs then
  // gives a meal of one component.
  it("isn't logged while an amount is impossible; 0 leaves a food out", async () => {
    const { current } = await open(<QuickLog />, { text: '200 g rice, 2 eggs' });
    find();
    const [rice, eggs] = grams();
    if (!rice || !eggs) throw new Error('Two foods were typed');
    fireEvent.change(rice, { target: { value: '10001' } });
    expect(screen.getByText('Enter 1 to 10,000 g.')).toBeDefined();
    expect(isDisabled('quick-log.log')).toBe(true);
    fireEvent.change(rice, { target: { value: '0' } });
    fireEvent.change(eggs, { target: { value: '' } });
    expect(isDisabled('quick-log.log')).toBe(true);
    fireEvent.change(eggs, { target: { value: '100' } });
    fireEvent.click(screen.getByTestId('quick-log.log'));
    await waitFor(() => expect(current().meals[0]?.components).toHaveLength(1));
  });

  // Only the rice was given as a plate, so only it gets an "about" line; the chicken was typed in
  // grams. The larger plate takes the rice from 200 to 300 g and leaves the chicken at 200.
  it('says what an amount was taken for, and changes it in one tap', async () => {
    await open(<QuickLog />, { text: 'a plate of rice, 200 g chicken' });
    find();
    const isChosen = (name: string) => screen.getByRole('button', { name }).getAttribute('aria-pressed');
    expect([isChosen('1 plate'), isChosen('1 large plate')]).toEqual(['true', 'false']);
    expect(screen.getAllByText(/, about /).map(({ textContent }) => textContent)).toEqual([
      '1 plate, about 200 g',
    ]);
    fireEvent.click(screen.getByRole('button', { name: '1 large plate' }));
    expect(grams().map(({ value }) => value)).toEqual(['300', '200']);
    expect(screen.getByText('1 large plate, about 300 g')).toBeDefined();
  });

  // "A bit" is the one vague amount here, hence a single mark, which goes once a portion is
  // chosen.
  it('marks an amount that is a guess until the user has set it, and first tells what nobody knows', async () => {
    await open(<QuickLog />, { text: 'a bit of cheddar, 2 eggs, qqqzzz' });
    find();
    const unknown = screen.getByText("We couldn't find:");
    const isBehind = unknown.compareDocumentPosition(grams()[0] as HTMLElement);
    // `compareDocumentPosition` gives a bit mask, so the flag is tested with `&`. It's set when
    // the first amount comes after the heading.
    expect(isBehind & Node.DOCUMENT_POSITION_FOLLOWING).toBeTruthy();
    expect(screen.getAllByText('Check the amount')).toHaveLength(1);
    fireEvent.click(screen.getByRole('button', { name: '1 slice' }));
    expect(screen.queryByText('Check the amount')).toBeNull();
  });

  // The search page isn't rendered: the test checks the push, then logs a food into the state
  // itself. That raises the number of meals from 0 to 1, which is what `useFoodApart` waits for.
  // The bread then leaves the list, while the beans and the unknown phrase stay.
  it('keeps its other foods for whom looks one up and logs it by itself', async () => {
    const { current, update } = await open(<QuickLog />, { text: 'فول وعيش، qqqzzz', slot: 'breakfast' });
    find();
    fireEvent.click(screen.getAllByLabelText('Search for another food')[1] as HTMLElement);
    const params = { query: 'عيش', slot: 'breakfast', back: 'quick-log' };
    expect(router.push).toHaveBeenCalledWith({ pathname: '/food-add', params });
    const { meals } = withLoggedFood(current(), eaten('bread-toast-white'), new Date().toISOString(), uuid);
    await update((state) => ({ ...state, meals }));
    await screen.findByText('Logged: عيش');
    expect(grams()).toHaveLength(1);
    expect(screen.getByText("We couldn't find:")).toBeDefined();
  });

  // The other half of that trip: with `back` set, logging ends on the described meal instead of
  // the food log, and the slot goes along.
  it('is where a food ends that was looked up from it', async () => {
    await open(<FoodDetail />, { id: 'bread-toast-white', slot: 'breakfast', back: 'quick-log' });
    fireEvent.click(screen.getByTestId('food-detail.log'));
    const described = { pathname: '/quick-log', params: { slot: 'breakfast' } };
    await waitFor(() => expect(router.dismissTo).toHaveBeenCalledWith(described));
  });

  // A result belongs to the text it was read from, so typing removes it at once. Commas alone hold
  // no phrase to list, so the second reading shows a general message.
  it('is read again once it has changed, and tells what nobody knows', async () => {
    await open(<QuickLog />, { text: 'qqqzzz' });
    find();
    await screen.findByText("We couldn't find:");
    type('Describe your food', ', ,');
    expect(screen.queryByText("We couldn't find:")).toBeNull();
    find();
    await screen.findByText("We don't know these foods. Try clearer names.");
  });
});
