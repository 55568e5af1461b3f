/*
 * Pins down the order and the exact scores that `searchFoodsV2` gives, mostly on tiny lists where
 * each effect can be seen alone. Further down, a list of thousands and the whole database check
 * that size and the way words were indexed don't spoil the results. A change to any weight in the
 * ranking shows up here as a different number.
 */
import { describe, expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import { databaseFoods } from '../foods/food-database';
import { sampleFood } from '../foods/sample-food.testing';
import { getFood } from './search-foods';
import { type RankedSearchOptions, searchFoodsV2 } from './search-foods-v2';

const staples = ['rice-cooked', 'rice-dry', 'chicken-breast-cooked', 'chicken-breast-raw'].map(
  (id) => getFood(id) as FoodRecord,
);

/** Ids with their scores, as in "rice-dry 1.18". */
const find = (query: string, options: RankedSearchOptions = {}, foods: readonly FoodRecord[] = staples) =>
  searchFoodsV2(query, foods, options).map(({ food, score }) => `${food.id} ${Number(score.toFixed(3))}`);

/**
 * The id is the English name, so that the results below can be read as names.
 */
const named = (en: string, ...aliases: string[]): FoodRecord =>
  sampleFood({ id: en, names: { ar: '', en }, aliases, countryCodes: ['FR'] });

describe('ranking', () => {
  // Rows that differ in one option show its worth: Egypt instead of Saudi Arabia adds 0.28 to both
  // kinds of rice, and a history of 7 adds 0.39 to the dry one, which is still not enough to pass
  // the cooked.
  it.each<[string, RankedSearchOptions, string[]]>([
    ['rice', { country: 'EG' }, ['rice-cooked 1.732', 'rice-dry 1.18']],
    ['rice', { country: 'SA' }, ['rice-cooked 1.452', 'rice-dry 0.9']],
    ['rice', { country: 'EG', history: new Map([['rice-dry', 7]]) }, ['rice-cooked 1.732', 'rice-dry 1.57']],
    ['ferakh', { country: 'EG' }, ['chicken-breast-cooked 1.02', 'chicken-breast-raw 1']],
    ['chiken', { country: 'EG' }, ['chicken-breast-cooked 1.52', 'chicken-breast-raw 1.2']],
    ['رز مسلوق', { country: 'EG' }, ['rice-cooked 1.682']],
    ['rice', { country: 'EG', filter: ({ state }) => state === 'dry' }, ['rice-dry 1.18']],
    ['rice', { country: 'EG', limit: 1 }, ['rice-cooked 1.732']],
    ['rice', { kinds: ['ingredient', 'dish'] }, []],
    ['rice', { kinds: [] }, []],
    ['xyz', {}, []],
  ])('of "%s" with %j', (query, options, found) => {
    expect(find(query, options)).toEqual(found);
  });

  it.each([
    ['a word that begins so', 'shaw', 0.8],
    ['one letter', 's', 0.3],
    ['letters inside', 'awar', 0.6],
    ['no two letters inside', 'wa', undefined],
    ['a synonym', 'shawerma', 0.9],
    ['a typing error', 'shwarma', 0.8],
    ['the same consonants', 'shwrma', 0.8],
  ])('counts %s', (_, query, score) => {
    // With no hit there is no first result, so the expected score is `undefined`.
    expect(searchFoodsV2(query, [named('Chicken shawarma')])[0]?.score).toBe(score);
  });

  it('forgives one strange word of three, not of two', () => {
    const foods = [named('Grilled chicken')];
    // Two of three words are found, less 0.25 for the strange one: 0.667 - 0.25 = 0.417.
    expect(find('grilled chicken zzz', {}, foods)).toEqual([`Grilled chicken ${(2 / 3 - 0.25).toFixed(3)}`]);
    expect(find('chicken zzz', {}, foods)).toEqual([]);
  });

  it('reads digits as sounds in other names and queries, and counts those names less', () => {
    expect(find('7awawshi', {}, [named('Meat loaf', '7awawshi')])).toEqual(['Meat loaf 1.45']);
    expect(find('7awawshi', {}, [named('Hawawshi')])).toEqual(['Hawawshi 1.6']);
  });

  it('leaves poor hits out beside a good one, and sorts equals by name', () => {
    const foods = [named('Rice pudding'), named('Licorice'), named('Brown rice'), named('Rice')];
    // "Licorice" has the letters of "rice" inside and would be a hit by itself, but falls away
    // beside the exact name.
    expect(find('rice', {}, foods)).toEqual(['Rice 1.6', 'Rice pudding 1.3', 'Brown rice 1']);
    expect(find('', {}, foods)).toEqual(['Brown rice 0.5', 'Licorice 0.5', 'Rice 0.5', 'Rice pudding 0.5']);
  });
});

describe('a list of thousands', () => {
  const others = Array.from({ length: 3000 }, (_, place) => named(`Food ${place}`));

  it('is searched where the longest word begins alike, or sounds alike', () => {
    const foods = [...others, named('Koshari'), named('Strawberry jam'), named('Jam')];
    expect(find('kushary', {}, foods)).toEqual(['Koshari 1.4']);
    // In a short list letters inside a word count, as "awar" does above. Here "berry" begins no
    // word of "Strawberry jam", so nothing is found.
    expect(find('berry', {}, foods)).toEqual([]);
    expect(find('strawbery jam', {}, foods)).toHaveLength(1);
  });
});

it('finds the same whether the words of the foods were stored or just read', () => {
  // `indexFoods` knows the database's foods by identity, so copies have their words read anew.
  const copies = databaseFoods().map((food) => ({ ...food }));
  // Here the database's run starts at the second place, with a food of its own before and behind
  // it. Neither of the two may turn up in the results.
  const mixed = [sampleFood(), ...databaseFoods(), named('Koshary of my own')];
  for (const query of ['كشري', 'koshary', 'شاورما فراخ', 'chiken breast', 'ta3meya', '7awawshi', 'ف']) {
    expect(find(query, {}, copies)).toEqual(find(query, {}, databaseFoods()));
    expect(find(query, { kinds: ['dish', 'ingredient'] }, mixed)).toEqual(find(query, {}, databaseFoods()));
  }
});

it('finds nothing in a whole page, and says so at once', () => {
  const start = Date.now();
  // Each of these signs is four words.
  expect(searchFoodsV2('ﷺ'.repeat(2000), databaseFoods())).toEqual([]);
  // This is real time, not a count of steps: 2000 signs make 8000 words, and a search that
  // compared each of them with every food would take too long.
  expect(Date.now() - start).toBeLessThan(2000);
});
