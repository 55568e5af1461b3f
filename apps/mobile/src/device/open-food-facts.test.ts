import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { lookupOpenFoodFacts, searchOpenFoodFacts } from './open-food-facts';
import { listedProduct, type ProductAnswers, startProductDatabase } from './product-database.testing';

let answers: ProductAnswers;
let database: Awaited<ReturnType<typeof startProductDatabase>>;

beforeEach(async () => {
  answers = () => undefined;
  database = await startProductDatabase((url) => answers(url));
});
afterEach(async () => {
  vi.useRealTimers();
  await database.close();
});

const asked = () => database.requests.map(({ url }) => url.pathname.replace(/^.*\//, ''));
const searched = () => database.requests.map(({ url }) => url.searchParams.get('q'));

it.each([
  ['of a text that is no barcode', 'biscuit', [], undefined, 'not_found'],
  ['that the database doesn’t have', '036000291452', ['036000291452', '0036000291452'], 404, 'not_found'],
  ['while the database is down', '036000291452', ['036000291452'], 503, 'unavailable'],
])('tells of a barcode %s', async (_case, code, forms, status, expected) => {
  answers = () => (status ? { status, body: '' } : undefined);
  expect(await lookupOpenFoodFacts(code)).toEqual({ status: expected, product: null });
  expect(asked()).toEqual(forms.map((form) => `${form}.json`));
});

it('finds a product under its second form, and names it by the code that was read', async () => {
  answers = ({ pathname }) => ({
    body: pathname.endsWith('/0036000291452.json')
      ? { status: 1, product: listedProduct('0036000291452', 'Biscuit') }
      : { status: 0 },
  });
  const { status, product } = await lookupOpenFoodFacts('٠٣٦٠٠٠-٢٩١٤٥٢');
  expect([status, product?.barcode, product?.name]).toEqual(['found', '036000291452', 'Biscuit']);
  expect(database.requests[0]?.userAgent).toBe('Velmo/1.0 (Android/iOS gym training app)');
});

it('takes an unreadable answer, and a caller who gave up, for no answer', async () => {
  answers = () => ({ body: '<html>' });
  expect((await lookupOpenFoodFacts('036000291452')).status).toBe('unavailable');
  expect(await searchOpenFoodFacts('broken')).toBeNull();
  expect((await lookupOpenFoodFacts('036000291452', AbortSignal.abort())).status).toBe('unavailable');
});

it('asks once for a name and a country within ten minutes, and again after a failure', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const hits = [
    listedProduct('6221000000012', 'Milk biscuit'),
    listedProduct('6221000000029', 'Tea biscuit', { countries_tags: ['en:egypt'] }),
  ];
  answers = () => ({ status: 500, body: '' });
  expect(await searchOpenFoodFacts('biscuit', 'EG')).toBeNull();
  answers = () => ({ body: { hits } });
  for (const text of ['  Tea   biscuit ', 'tea biscuit', 'بس', '622100'])
    await searchOpenFoodFacts(text, 'EG');
  const names = (await searchOpenFoodFacts('tea biscuit', 'EG'))?.map(({ name }) => name);
  expect(names).toEqual(['Tea biscuit', 'Milk biscuit']);
  expect(searched()).toEqual(['biscuit', 'Tea biscuit']);

  await searchOpenFoodFacts('tea biscuit');
  vi.setSystemTime(Date.now() + 600_000);
  await searchOpenFoodFacts('tea biscuit', 'EG');
  expect(searched()).toHaveLength(4);
});

it('forgets the earliest search after 61', async () => {
  answers = () => ({ body: { hits: [] } });
  const names = Array.from({ length: 62 }, (_, place) => `food ${place}`);
  for (const name of names) await searchOpenFoodFacts(name, 'SA');
  database.requests.length = 0;
  await searchOpenFoodFacts('food 61', 'SA');
  await searchOpenFoodFacts('food 0', 'SA');
  expect(searched()).toEqual(['food 0']);
});
