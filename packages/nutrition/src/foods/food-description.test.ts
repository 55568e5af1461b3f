/*
 * Feeds partly filled foods to `foodDescription` and compares the English and the Arabic line
 * together. Each table row leads down one path: reference food, packaged product, own food, plain
 * food or dish. The rows also hold the order of those paths: a food of the user whose values come
 * from a label is described as a product.
 */
import { expect, it } from 'vitest';
import type { FoodRecord } from './food';
import { foodDescription } from './food-description';

/**
 * `parts` is spread last, so a row can replace any default. Its values are `unknown` and the
 * result is cast, which lets a row give a `meta` with only the keys that matter to it.
 */
const food = (parts: Partial<Record<keyof FoodRecord, unknown>>) =>
  ({
    state: 'raw',
    aliases: [],
    reviewStatus: 'source_imported',
    source: { id: 'usda-sr' },
    ...parts,
  }) as FoodRecord;
const ingredient = (en: string, ar: string, g: number) => ({ names: { en, ar }, g });

// The dish shows the order of ingredients: by grams they are chicken 120, rice 80, ghee 10 and
// onions 5, and ghee and onions stay behind as what it is cooked in. "Rice, white" is cut at its
// comma, and the empty Arabic name of ghee falls back to the English one.
it.each<[string, Parameters<typeof food>[0], string, string]>([
  [
    'reference food',
    { meta: { kind: 'ingredient', tier: 'reference', group: 'vegetables', sourceCategory: 'Snacks' } },
    'Vegetables (raw). Reference values from USDA FoodData Central, listed under "Snacks".',
    'خضار (من غير طبخ). قيم مرجعية من قاعدة بيانات وزارة الزراعة الأمريكية (USDA FoodData Central).',
  ],
  [
    'reference food without a group',
    { meta: { tier: 'reference', group: 'none' } },
    'raw. Reference values from USDA FoodData Central.',
    'من غير طبخ. قيم مرجعية من قاعدة بيانات وزارة الزراعة الأمريكية (USDA FoodData Central).',
  ],
  [
    'product of a known maker',
    { barcode: '622', aliases: ['Juhayna'], estimateBasis: 'label', reviewStatus: 'user_owned' },
    'Packaged product by Juhayna (barcode 622). Values from the package label.',
    'منتج معبّأ من Juhayna (باركود 622). القيم من ملصق العبوة.',
  ],
  [
    'product known by its barcode alone',
    { barcode: '622', aliases: ['622'], estimateBasis: 'label' },
    'Packaged product (barcode 622). Values from the package label.',
    'منتج معبّأ (باركود 622). القيم من ملصق العبوة.',
  ],
  [
    'food of the user',
    { reviewStatus: 'user_owned', meta: { group: 'main' } },
    'A food you added yourself, with the values you entered.',
    'أكلة ضفتها بنفسك، بالقيم اللي كتبتها.',
  ],
  [
    'food that is linked to a barcode',
    { barcode: '622', aliases: ['Juhayna'], estimateBasis: 'analytical', meta: { group: 'fruits' } },
    'Fruit.',
    'فاكهة.',
  ],
  [
    'food that is cooked',
    { state: 'dry', meta: { kind: 'ingredient', group: 'grains' } },
    'Rice & grains, dry.',
    'رز وحبوب، قبل الطبخ.',
  ],
  [
    'food that nobody cooks',
    { state: 'dry', meta: { kind: 'ingredient', group: 'dried_fruit' } },
    'Dried fruit & dates.',
    'بلح وفاكهة مجففة.',
  ],
  [
    'dish of four ingredients',
    {
      meta: {
        group: 'main',
        cuisine: 'egyptian',
        ingredients: [
          ingredient('Onions', 'بصل', 5),
          ingredient('Rice, white', 'رز', 80),
          ingredient('Chicken', 'فراخ', 120),
          ingredient('Ghee', '', 10),
        ],
      },
    },
    'Main dishes (Egyptian): chicken, rice, ghee and onions.',
    'أطباق رئيسية (مصري): فراخ، رز، Ghee، بصل.',
  ],
])('describes a %s', (_what, parts, en, ar) => {
  expect(foodDescription(food(parts))).toEqual({ en, ar });
});

it('leaves a description of its own as it is', () => {
  const description = { en: 'Mild.', ar: 'خفيفة.' };
  // `toBe` asks for the very same object, so both languages come through unchanged.
  expect(foodDescription(food({ barcode: '622', meta: { description } }))).toBe(description);
});
