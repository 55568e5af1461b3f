import UFuzzy from '@leeoniya/ufuzzy';
import {
  databaseFoods,
  type FoodsRead,
  readCuratedFoods,
  readReferenceFoods,
  referenceFoods,
} from '../foods/food-database';
import { FOOD_DB_PARTS } from '../foods/food-db.generated';
import { FOOD_DB_EXTENDED_JSON } from '../foods/food-db-extended.generated';
import { indexFoods } from './food-index';
import { searchFoodsV2 } from './search-foods-v2';
import { searchTexts } from './search-text';

/** What people type, a key press at a time. */
const QUERIES = [
  'ف',
  'فو',
  'فول',
  'كشر',
  'عيش بل',
  '2 eggs',
  'شاورما فراخ',
  'koshary',
  'chiken bre',
  'ta3meya',
];

const texts = searchTexts([...databaseFoods(), ...referenceFoods()]) as string[];
/** Made when first measured, since the phone's engine can't read its patterns. */
let fuzzy: UFuzzy | undefined;

export default [
  {
    name: 'the first search, from the food documents on',
    run: () => [readCuratedFoods(), readReferenceFoods()].map(searchAnew),
    yardstick: () =>
      [...FOOD_DB_PARTS.map((part) => part()), FOOD_DB_EXTENDED_JSON].map((text) => JSON.parse(text)),
    limit: 2,
  },
  {
    name: `${QUERIES.length} key presses over all foods`,
    run: () =>
      QUERIES.map((query) => [databaseFoods(), referenceFoods()].map((foods) => searchFoodsV2(query, foods))),
    // A quick search library over the same names, which knows no synonyms and allows no typing errors.
    yardstick: searchWithLibrary,
    limit: 4,
  },
];

function searchAnew(foods: FoodsRead) {
  indexFoods(foods.list, [foods]);
  return searchFoodsV2('فول', foods.list);
}

function searchWithLibrary() {
  fuzzy ??= new UFuzzy({ unicode: true, interSplit: '[^\\p{L}\\d]+', intraChars: '[\\p{L}\\d]' });
  return QUERIES.map((query) => fuzzy?.search(texts, query)[0]?.length);
}
