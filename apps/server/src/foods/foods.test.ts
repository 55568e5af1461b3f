/*
 * Exercises the routes for described meals, photos and barcodes on a test server. `signedIn`
 * starts that server, leaves it in `server` for `afterEach` to stop, and returns a call that
 * carries the new account's token. It should run once per test, since a second run would lose hold
 * of the first server. With `'sample'` the AI routes answer once `agreed` has been posted.
 */
import { afterEach, expect, it } from 'vitest';
import { startTestServer, type TestServer } from '../test-server.testing';

let server: TestServer;
afterEach(() => {
  server.stop();
  server.remove();
});

const requestId = '3f0c8f0e-5f0a-4c55-9b5e-0f6f5d3f3b11';
const photo = { requestId, imageBase64: 'QUJD', mime: 'image/jpeg' };

async function signedIn(aiProvider?: 'sample') {
  server = await startTestServer(aiProvider ? { aiProvider } : {});
  const { accessToken } = await server.newAccount();
  return (method: string, path: string, body?: unknown) => server.call(method, path, body, accessToken);
}
/**
 * One consent opens `/foods/describe` and the photo routes alike, since they ask for the same
 * purpose.
 */
const agreed = { purpose: 'food_photo', provider: 'sample', policyVersion: 'sample-1', granted: true };

it('reads a described meal by the food database, once the user has agreed', async () => {
  const call = await signedIn('sample');
  const describe = (text: string, previous?: unknown) =>
    call('POST', '/v1/foods/describe', { requestId, text, country: 'EG', ...(previous ? { previous } : {}) });
  expect(await describe('فول وعيش وبيضتين')).toMatchObject({
    status: 403,
    body: { error: { code: 'CONSENT_REQUIRED' } },
  });
  await call('POST', '/v1/consents', agreed);
  const { body } = await describe('فول وعيش وبيضتين');
  const { isFood, items } = body as { isFood: boolean; items: { foodId: string; grams: number }[] };
  // The foods are joined by و, which is written onto the next word, and must still be told apart.
  expect([isFood, items.length]).toEqual([true, 3]);
  expect((await describe('xqzv')).body).toMatchObject({ isFood: false, items: [] });
});

it('weighs anew what a correction names, and keeps the rest', async () => {
  const call = await signedIn('sample');
  await call('POST', '/v1/consents', agreed);
  const per100 = { kcal: 130, proteinG: 3, carbG: 28, fatG: 1, fiberG: 0, sugarG: 0, sodiumMg: 1 };
  const item = (nameEn: string, nameAr: string) => ({
    nameEn,
    nameAr,
    matchName: nameEn,
    grams: 100,
    gramsLow: 50,
    gramsHigh: 200,
    preparation: 'unknown',
    confidence: 'medium',
    per100,
  });
  const previous = {
    isFood: true,
    dishNameEn: 'Plate',
    dishNameAr: 'طبق',
    items: [item('White rice', 'رز أبيض'), item('Grilled chicken', 'فراخ مشوية')],
    hiddenExtras: [],
    questionEn: '',
    questionAr: '',
  };
  const request = { requestId, text: '300 جم رز أبيض', previous };
  const { body } = await call('POST', '/v1/foods/describe', request);
  const { items } = body as { items: { grams: number }[] };
  // The rice is replaced in its own place, 100 g by 300 g, and the chicken keeps its weight.
  expect(items.map(({ grams }) => grams)).toEqual([300, 100]);
  // The old items are sent along, yet `isFood` is false, since it tells whether the new text named
  // a food.
  const nothing = await call('POST', '/v1/foods/describe', { ...request, text: 'xqzv' });
  expect(nothing.body).toMatchObject({ isFood: false });
});

it('says of a photo that it can’t see it, and reads its note', async () => {
  const call = await signedIn('sample');
  await call('POST', '/v1/consents', agreed);
  expect((await call('POST', '/v1/photos/meal', photo)).body).toMatchObject({
    dish: { en: "A sample plate: your photo wasn't analysed" },
    hiddenExtras: ['cooking oil'],
  });
  // With a note the sample plate gives way to a reading of the words: one food, so one item.
  const { body } = await call('POST', '/v1/photos/meal', { ...photo, note: 'موزتين' });
  expect((body as { items: unknown[] }).items).toHaveLength(1);
  expect((await call('POST', '/v1/photos/label', photo)).body).toMatchObject({
    extraction: { ambiguities: ['Sample values, not from your photo.'] },
  });
});

it('offers no AI unless it is started with it, but knows its products', async () => {
  const call = await signedIn();
  // Consent is missing as well, but the missing provider is answered first.
  expect((await call('POST', '/v1/photos/meal', photo)).status).toBe(503);
  const statusOf = async (code: string) =>
    ((await call('GET', `/v1/foods/products/${code}`)).body as { status: string }).status;
  // One code for each outcome: a product in the table, a null entry, and a code that isn't listed.
  expect(await Promise.all(['2000000000015', '2000000000039', '5449000000996'].map(statusOf))).toEqual([
    'found',
    'not_found',
    'unavailable',
  ]);
});
