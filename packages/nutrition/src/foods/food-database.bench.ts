/*
 * Measures how long it takes to turn both food documents into records. `run` parses the JSON and
 * decodes the rows, while `yardstick` only parses the same JSON. Both parse anew on each call, but
 * the decoders' caches outlast a call.
 */
import { decodeFood, decodeReference } from './decode-food';
import { FOOD_DB_PARTS } from './food-db.generated';
import { FOOD_DB_EXTENDED_JSON } from './food-db-extended.generated';
import type { FoodDocument, ReferenceDocument } from './food-documents';

const readCurated = (): FoodDocument['foods'] => FOOD_DB_PARTS.flatMap((part) => JSON.parse(part()));
const origin = { version: '1', importedAt: '2026-12-23' };

export default {
  name: 'reading both food documents',
  run: () => {
    const reference: ReferenceDocument = JSON.parse(FOOD_DB_EXTENDED_JSON);
    const { categories } = reference;
    return [
      readCurated().map((row) => decodeFood(row, origin)),
      reference.foods.map((row) => decodeReference(row, { ...origin, categories })),
    ];
  },
  yardstick: () => [readCurated(), JSON.parse(FOOD_DB_EXTENDED_JSON)],
  limit: 2,
};
