import { describe, expect, it } from 'vitest';
import type { FoodRecord } from '../foods/food';
import { databaseFoods } from '../foods/food-database';
import type { FoodMeta } from '../foods/food-meta';
import { sampleFood } from '../foods/sample-food.testing';
import { phrasesOf } from './meal-passes';
import { parseMealTextLocal } from './meal-text';

const meta = databaseFoods()[0]?.meta as FoodMeta;
const portion = (en: string, grams: number) => ({ id: en, names: { ar: '', en }, grams, approximate: true });
const arabic = (ar: string, grams: number) => ({ ...portion('', grams), names: { ar, en: '' } });
const food = (id: string, names: string, changes: Partial<FoodRecord> = {}) =>
  sampleFood({ id, names: { ar: '', en: id }, aliases: names.split('|'), portions: [], ...changes });

const foods = [
  food('egg', 'بيض|بيضه', {
    portions: [portion('2 eggs', 100)],
    meta: { ...meta, group: 'eggs', servingG: 150 },
  }),
  food('bread', 'عيش|عيش بلدي', { portions: [portion('1 loaf', 90), portion('Half', 45)] }),
  food('milk', 'لبن', { densityGPerMl: 1.03 }),
  food('rice', 'egyptian white rice', {
    portions: [portion('Plate', 200), arabic('معلقة أكل', 25), arabic('نص رز', 130)],
  }),
  food('tea', 'tea with sugar', { meta: { ...meta, servingG: 210 } }),
  food('leaves', 'ورق عنب'),
  food('coffee', 'قهوة', { portions: [arabic('مج', 240), arabic('فنجان', 70)] }),
  food('beef cubes', 'raw beef cubes', { state: 'raw', meta: { ...meta, group: 'meat' } }),
  food('beef stew', '', { meta: { ...meta, group: 'stew' } }),
];
const parse = (text: string) => parseMealTextLocal(text, foods);

it.each([
  ['فول وبيض، عيش بلدي', ['فول', 'بيض', 'عيش بلدي']],
  ['فول و بيض', ['فول', 'بيض']],
  ['٢٫٥ كوب لبن + 1,5 g', ['2.5 كوب لبن', '1', '5 g']],
  ['rice with chicken and salad', ['rice', 'chicken', 'salad']],
  ['sandwich', ['sandwich']],
  ['أكلت ١٠٠ جم ورد', ['اكلت 100 جم ورد']],
  ['وزة وبط', ['وزه', 'بط']],
  ['كنافة وايس كريم', ['كنافه', 'ايس كريم']],
  ['أكلت فول ووراك', ['اكلت فول', 'ورك']],
  ['محشي ورق عنب مع زبادي', ['محشي ورق عنب', 'زبادي']],
  [' ،\n+ ', []],
])('splits "%s"', (text, phrases) => {
  const { phrases: found } = phrasesOf(text, { foods: [], country: undefined });
  expect(found.map(({ words }) => words.map((word) => word.text).join(' '))).toEqual(phrases);
});

it('quotes what it read as it was typed', () => {
  const { items, unmatched } = parse('٢ بيضة وكوباية لبن، حتة أي حاجة');
  expect([...items.map(({ phrase }) => phrase), ...unmatched]).toEqual([
    '٢ بيضة',
    'كوباية لبن',
    'حتة أي حاجة',
  ]);
});

it('quotes only what was typed, however it was read', () => {
  const { items } = parseMealTextLocal('كوباية شاي بلبن ومعلقة سكر، ٢ توست بالجبنة', databaseFoods());
  expect(items.map(({ phrase }) => phrase)).toEqual(['كوباية شاي بلبن', 'معلقة سكر', '٢ توست', 'بالجبنة']);
  const half = parseMealTextLocal('مندي دجاج نص حبة مع الرز', databaseFoods(), { country: 'SA' });
  expect(half.items.map(({ phrase }) => phrase)).toEqual(['مندي دجاج نص حبة']);
});

describe('a typed meal', () => {
  it.each([
    ['بيضتين ورغيف عيش بلدي', 'egg: 100 g, 2 count | bread: 90 g, 1 serving'],
    ['بيضتين و رغيف عيش و ٢٠٠ جم رز', 'egg: 100 g, 2 count | bread: 90 g, 1 serving | rice: 200 g, 1 grams'],
    ['بيض مع ٣ أرغفة', 'egg: 150 g, 1 serving | bread: 270 g, 3 count'],
    ['٢٠٠ جم رز', 'rice: 200 g, 1 grams'],
    ['3 بيضتين', 'egg: 100 g, 2 count'],
    ['نص كوب لبن', 'milk: 124 g, 0.5 cup'],
    [
      'an egg, half milk and sweet tea',
      'egg: 50 g, 1 count | milk: 50 g, 0.5 serving | tea: 210 g, 1 serving',
    ],
    ['أكلت شوية ورق عنب', 'leaves: 50 g, 1 serving'],
    ['رغيف عيش', 'bread: 90 g, 1 serving'],
    ['0.1 g rice', 'rice: 1 g, 1 grams'],
    ['معلقتين رز ونص رز', 'rice: 50 g, 2 count | rice: 130 g, 0.5 serving'],
    ['٣ معالق رز', 'rice: 75 g, 3 count'],
    ['ربع كيلو بيض', 'egg: 250 g, 1 grams'],
    ['طبق لبن', 'milk: 100 g, 1 serving'],
    ['فنجان قهوة', 'coffee: 70 g, 1 serving'],
    ['حتتين عيش و٣ حتت بيض', 'bread: 180 g, 2 count | egg: 150 g, 3 count'],
  ])('"%s" is read with its amounts', (text, found) => {
    const { items, unmatched } = parse(text);
    const read = items.map((item) => `${item.food.id}: ${item.grams} g, ${item.quantity} ${item.amount}`);
    expect(read.join(' | ')).toBe(found);
    expect(unmatched).toEqual([]);
  });

  it.each([
    ['بيضة مسلوقة وعيش توست', 'egg-hard-boiled 50 | bread-toast-white 28'],
    ['بيضتين مسلوقين', 'egg-hard-boiled 100'],
    ['كشري وسط، كشري كبير', 'eg-koshary 400 | eg-koshary 550'],
    ['عيش، وبيضة مسلوقة، ونص فرخة', 'bread-baladi 90 | egg-hard-boiled 50 | eg-chicken-grilled 300'],
    ['صينية مكرونة بشاميل للعيلة وورك فرخة', 'eg-bechamel-pasta 300 | chicken-leg-skin 130'],
    ['رز ٢٠٠ جم وعيش رغيفين', 'eg-white-rice 200 | bread-baladi 180'],
    ['كانز كولا ٣٣٠ مل', 'cola 330'],
    ['١٠ صوابع ورق عنب', 'eg-mahshi-vine 180'],
    ['milk 2% and tea with milk', 'milk-full-cream 245 | tea-milk-plain 200'],
    ['١٠ لوز وكوباية شوفان', 'almonds 12 | oats 81'],
    ['رغيف ونص وربع فراخ مشوية', 'bread-baladi 135 | eg-chicken-grilled 150'],
    ['بطاطس، اير فراير', 'potato-baked 173'],
    ['مكرونة ١٠٠ جم، غير مطبوخة', 'pasta-dry 100'],
  ])('"%s" is what people in Cairo mean by it', (text, found) => {
    const { items, unmatched } = parseMealTextLocal(text, databaseFoods(), { country: 'EG' });
    expect(items.map((item) => `${item.food.id} ${item.grams}`).join(' | ')).toBe(found);
    expect(unmatched).toEqual([]);
  });

  it('hands back what it doesn’t know', () => {
    expect(parse('بيض وزقطط، 200g')).toMatchObject({
      items: [{ phrase: 'بيض' }],
      unmatched: ['زقطط', '200g'],
    });
    // Two cups of nobody knows what
    expect(parse('كوبايتين')).toEqual({ items: [], unmatched: ['كوبايتين'] });
  });

  it('takes the cooked food for the raw one, unless the raw one is named', () => {
    const idsOf = (text: string) => parse(text).items.map((item) => item.food.id);
    expect(idsOf('beef')).toEqual(['beef stew']);
    expect(idsOf('raw beef cubes')).toEqual(['beef cubes']);
  });

  it.each([
    ['5 جم لبن', 'high'],
    ['2 milk', 'high'],
    ['milk', 'medium'],
    ['beef', 'low'],
  ])('is as sure of "%s" as the amount and the name allow: %s', (text, confidence) => {
    expect(parse(text).items[0]?.confidence).toBe(confidence);
  });
});
