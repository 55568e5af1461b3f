import { decodeFood, decodeReference } from '../foods/decode-food';
import { FOOD_DB_JSON } from '../foods/food-db.generated';
import { FOOD_DB_EXTENDED_JSON } from '../foods/food-db-extended.generated';
import type { FoodDocument, ReferenceDocument } from '../foods/food-documents';
import { databaseFoods, referenceFoods } from '../foods/food-database';
import { indexFoods } from './food-index';
import { searchFoodsV2 } from './search-foods-v2';

const origin = { version: '1', importedAt: '2026-12-23' };

export default [
  {
    name: 'the first search, with reading both food documents',
    run: () => {
      const curated: FoodDocument = JSON.parse(FOOD_DB_JSON);
      const reference: ReferenceDocument = JSON.parse(FOOD_DB_EXTENDED_JSON);
      const { categories } = reference;
      return [
        searchFoodsV2('فول', curated.foods.map((row) => decodeFood(row, origin))),
        searchFoodsV2('فول', reference.foods.map((row) => decodeReference(row, { ...origin, categories }))),
      ];
    },
    yardstick: () => [JSON.parse(FOOD_DB_JSON), JSON.parse(FOOD_DB_EXTENDED_JSON)],
    limit: 2,
  },
  {
    name: 'indexing',
    run: () => {
      indexFoods([...databaseFoods()]);
      indexFoods([...referenceFoods()]);
    },
    yardstick: () => [JSON.parse(FOOD_DB_JSON), JSON.parse(FOOD_DB_EXTENDED_JSON)],
    limit: 2,
  },
];
