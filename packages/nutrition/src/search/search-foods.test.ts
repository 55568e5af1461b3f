import { describe, expect, it } from 'vitest';
import { searchableFoods } from '../built-in/searchable-foods';
import type { FoodRecord } from '../foods/food';
import { sampleFood } from '../foods/sample-food.testing';
import { getFood, lookupBarcode, searchFoods } from './search-foods';

const food = (id: string, ar: string, en: string, ...aliases: string[]): FoodRecord =>
  sampleFood({ id, names: { ar, en }, aliases, countryCodes: ['EG'] });
const foods = [
  food('ful-breakfast', 'فول بزيت زيتون وسلطة', 'Ful with olive oil and salad'),
  food('fava-dry', 'فول جاف', 'Fava beans, dry', 'فول ني'),
  food('fava-cooked', 'فول مسلوق من غير إضافات', 'Fava beans, boiled', 'فُول'),
];
const find = (query: string, options = {}) => searchFoods(query, { foods, ...options }).map(({ id }) => id);

describe('searching a short list', () => {
  it('puts a whole name first, then the rest by id', () => {
    expect(find('فول')).toEqual(['fava-cooked', 'fava-dry', 'ful-breakfast']);
    expect(find('الفول')).toEqual([]);
  });

  it('finds words that stand in different names', () => {
    expect(find('boiled فول')).toEqual(['fava-cooked']);
  });

  it('puts foods of the country before others, but behind a whole name', () => {
    const foreign = sampleFood({ id: 'a', names: { ar: 'فول سوداني', en: 'Peanuts' } });
    const whole = sampleFood({ id: 'z', names: { ar: 'فول', en: 'Ful' } });
    expect(find('فول', { foods: [foreign, ...foods, whole], country: 'EG' })).toEqual([
      'fava-cooked',
      'z',
      'fava-dry',
      'ful-breakfast',
      'a',
    ]);
  });

  it('gives the whole list for an empty query, those without an Egyptian name first', () => {
    const renamed = sampleFood({ id: 'a', names: { ar: 'أرز', en: 'Rice', arEG: 'رز' } });
    expect(find(' ؟ ', { foods: [renamed, ...foods] })).toEqual([
      'fava-cooked',
      'fava-dry',
      'ful-breakfast',
      'a',
    ]);
  });

  it('keeps to a state and a limit', () => {
    const cooked = searchFoods('', { state: 'cooked', limit: 100 });
    expect(cooked).toHaveLength(searchableFoods.filter(({ state }) => state === 'cooked').length);
    expect(find('فول', { limit: 0 })).toEqual([]);
  });
});

it('finds a packet by its code, however it is written', () => {
  const packet = sampleFood({ id: 'packet', barcode: '0042100005264' });
  const pool = [sampleFood(), packet];
  expect(lookupBarcode('042100005264', pool)).toBe(packet);
  expect(lookupBarcode('04252614', pool, 'upc_e')).toBe(packet);
  expect(lookupBarcode('٠٤٢١٠٠٠٠٥٢٦٤', pool)).toBe(packet);
  expect(lookupBarcode('4210000', pool)).toBeNull();
  expect(lookupBarcode('4006381333931', pool)).toBeNull();
});

it('knows the built-in foods by id', () => {
  expect(getFood('rice-cooked')?.names.en).toContain('rice');
  expect(getFood('ref-167512')).toBeUndefined();
});
