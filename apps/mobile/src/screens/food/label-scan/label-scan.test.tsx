// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import {
  listedProduct,
  type ProductAnswers,
  startProductDatabase,
} from '../../../device/product-database.testing';
import { customFood } from '../../../domain/nutrition/foods/custom-food';
import { closeApp, openInApp, route, router } from '../../testing';
import { LabelScan } from './LabelScan';

/**
 * The last digit of each is a valid EAN-13 check digit. For the first, 2 × 1 + 1 × 3 = 5, and 10 −
 * 5 gives 5. A changed code needs a new last digit.
 */
const MILK = '2000000000015';
const PORK = '2000000000022';
const NOBODY = '2000000000039';

let answers: ProductAnswers;
let database: Awaited<ReturnType<typeof startProductDatabase>>;

beforeEach(async () => {
  answers = ({ pathname }) => {
    if (pathname.includes(MILK)) {
      // A drink measured by volume: 250 ml a serving and 64 kcal per 100 ml. The weights and
      // calories expected in the first test follow from these numbers.
      const milk = listedProduct(MILK, 'Fresh milk', {
        quantity: '1 l',
        serving_quantity: 250,
        serving_quantity_unit: 'ml',
        nutriments: {
          'energy-kcal_100g': 64,
          proteins_100g: 3.2,
          carbohydrates_100g: 4.8,
          fat_100g: 3.5,
        },
      });
      return { body: { status: 1, product: milk } };
    }
    // A barcode that is neither of the two gets undefined, which the tests rely on as a product
    // that the database doesn't have.
    if (!pathname.includes(PORK)) return undefined;
    return { body: { status: 1, product: listedProduct(PORK, 'Pork sausage') } };
  };
  // The wrapper looks up answers at each request, so a test can swap the function halfway and the
  // running database follows.
  database = await startProductDatabase((url) => answers(url));
});
// The app closes before the database, so no mounted screen is left asking a server that has gone.
afterEach(async () => {
  await closeApp();
  await database.close();
});

const logButton = () => screen.getByTestId('label-scan.log');
const barcode = () => screen.getByRole('textbox', { name: 'Barcode' });
const lookUp = (code: string) => {
  fireEvent.change(barcode(), { target: { value: code } });
  fireEvent.click(screen.getByRole('button', { name: 'Look up this product' }));
};
const value = (label: string) => screen.getByLabelText<HTMLInputElement>(label).value;

it('logs a glass of a drink that it finds, by weight, once its values were checked', async () => {
  route.params = { barcode: MILK, slot: 'breakfast', day: '2026-02-03' };
  const { current } = await openInApp(<LabelScan />);
  await screen.findByText('Found');
  // The field holds grams, not millilitres: 250 ml × 1.03 g per ml = 257.5 g, rounded to 258.
  expect(value('Weight of what you ate (g)')).toBe('258');
  expect(logButton().getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(screen.getByTestId('label-scan.reviewed'));
  // An empty weight doesn't disable the button, which depends on the tick and the saved state
  // only. The press goes through and has to be answered with a message.
  fireEvent.change(screen.getByLabelText('Weight of what you ate (g)'), { target: { value: '' } });
  fireEvent.click(logButton());
  // Beside the button too, which is far below the head of the page.
  expect(await screen.findAllByText('Check the portion weight in grams.')).toHaveLength(2);
  // The portion isn't part of the draft, so changing it leaves the tick in place and the next
  // press can save without another one.
  fireEvent.change(screen.getByLabelText('Weight of what you ate (g)'), { target: { value: '258' } });
  fireEvent.click(logButton());
  await waitFor(() => expect(screen.getAllByText('Product saved and portion logged.')).toHaveLength(2));
  const [food] = current().customFoods;
  expect(food?.barcode).toBe(MILK);
  // Stored values are per 100 g although the database gave them per 100 ml: 64 ÷ 1.03 ≈ 62.1.
  expect(food?.nutrientsPer100g.energyKcal).toBeCloseTo(62.1, 1);
  expect(current().meals).toMatchObject([{ slot: 'breakfast', localDay: '2026-02-03' }]);
});

it('forgets a product when the next barcode is unknown, but keeps what was typed', async () => {
  await openInApp(<LabelScan />);
  lookUp(MILK);
  await screen.findByText('Found');
  lookUp(NOBODY);
  await screen.findByText('Is it a food we already have? Link the barcode to it');
  fireEvent.click(screen.getByRole('tab', { name: 'Enter the values' }));
  // The milk's name and protein must not stay behind under a barcode that isn't the milk's.
  expect([value('Product name'), value('Protein (g)')]).toEqual(['', '']);
  fireEvent.change(screen.getByLabelText('Product name'), { target: { value: 'My cheese' } });

  fireEvent.click(screen.getByRole('tab', { name: 'Barcode' }));
  // A failing database says nothing about the product, so unlike an unknown barcode after a found
  // one, it must leave the typed draft alone.
  answers = () => ({ status: 500, body: '' });
  lookUp('2000000000046');
  await screen.findByText(/^We can't search right now/);
  fireEvent.click(screen.getByRole('tab', { name: 'Enter the values' }));
  expect(value('Product name')).toBe('My cheese');
});

it('keeps what is typed while a barcode is looked up, and says nothing old of a new draft', async () => {
  const { current } = await openInApp(<LabelScan />);
  const typeIn = (label: string, typed: string) =>
    fireEvent.change(screen.getByLabelText(label), { target: { value: typed } });
  lookUp(NOBODY);
  fireEvent.click(screen.getByRole('tab', { name: 'Enter the values' }));
  // The name is typed before the lookup has been answered, so the late "not known" answer arrives
  // on a draft already in use and must not empty it.
  typeIn('Product name', 'My cheese');
  await screen.findByText(/^We don't know this product yet/);
  expect(value('Product name')).toBe('My cheese');

  typeIn('Protein (g)', '20');
  fireEvent.click(screen.getByTestId('label-scan.reviewed'));
  fireEvent.click(logButton());
  // The tick alone isn't enough: the save is refused until the label's amount is chosen.
  await screen.findAllByText(/^First choose the amount/);
  fireEvent.click(screen.getByRole('button', { name: 'Per 100 g' }));
  // Choosing the basis was an edit and took the tick back, so without this second one the button
  // would stay disabled.
  fireEvent.click(screen.getByTestId('label-scan.reviewed'));
  fireEvent.click(logButton());
  await waitFor(() => expect(current().meals).toHaveLength(1));
  await screen.findAllByText('Product saved and portion logged.');
  // One more edit makes a new draft, and the old success message would wrongly seem to speak of
  // it.
  typeIn('Protein (g)', '21');
  expect(screen.queryByText('Product saved and portion logged.')).toBeNull();
});

it('offers nothing that isn’t halal', async () => {
  await openInApp(<LabelScan />);
  lookUp(PORK);
  await screen.findByText(/^This product isn't halal \(contains pork/);
  // Changing the tab must not be a way round the refusal, so the typing form has to be absent as
  // well.
  fireEvent.click(screen.getByRole('tab', { name: 'Enter the values' }));
  expect(screen.queryByLabelText('Product name')).toBeNull();
});

it('gives the barcode to a food that the app has', async () => {
  route.params = { slot: 'snack' };
  const { current } = await openInApp(<LabelScan />);
  lookUp(NOBODY);
  fireEvent.change(await screen.findByRole('searchbox'), { target: { value: 'labneh' } });
  // The kcal in the pattern tells a food row from other buttons. The test below only narrows the
  // type, since findAllByRole rejects when nothing matches.
  const [first] = await screen.findAllByRole('button', { name: /^Labneh.*kcal/ });
  if (first) fireEvent.click(first);
  await waitFor(() => expect(current().customFoods[0]?.barcode).toBe(NOBODY));
  // The id is read from the stored food once the barcode is on it, because that is the one the
  // detail page must open. The slot from the route has to travel along.
  const id = current().customFoods[0]?.id;
  await waitFor(() =>
    expect(router.replace).toHaveBeenCalledWith({ pathname: '/food-detail', params: { id, slot: 'snack' } }),
  );
});

it('asks nobody for half a barcode, or for one that a food of the user’s has', async () => {
  const mine = customFood(
    { name: 'Mine', kcal: '100', protein: '', carb: '', fat: '' },
    { id: 'mine', country: 'EG', now: '2026-02-03T08:00:00.000Z' },
  );
  // customFood may return something without a food, so this narrows the type and stops the test
  // early if the sample is refused.
  if (!('food' in mine)) throw new Error('No food');
  await openInApp(<LabelScan />, { customFoods: [{ ...mine.food, barcode: '0036000291452' }] });
  lookUp('123');
  await screen.findByText('Enter the whole barcode (8, 12 or 13 digits).');
  // Twelve digits are typed while the stored food has thirteen, with one more leading zero. Both
  // stand for the same barcode and must match.
  lookUp('036000291452');
  await waitFor(() =>
    expect(router.replace).toHaveBeenCalledWith({ pathname: '/food-detail', params: { id: 'custom-mine' } }),
  );
  // The half barcode is turned down and the other is found among the user's foods, so neither may
  // cause a product request.
  expect(database.requests.filter(({ url }) => url.pathname.includes('/product/'))).toEqual([]);
});
