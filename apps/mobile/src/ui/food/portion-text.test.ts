import type { AppLocale } from '@velmo/contracts';
import type { FoodRecord } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { portionText, servingsLabel, shoppingWeight, timesText } from './portion-text';

const plate = { id: 'plate', names: { en: '1 plate', ar: 'طبق' }, grams: 250 };
const food = { portions: [plate], meta: { servingG: 250 } } as unknown as FoodRecord;

it.each([
  [1.5, '1½ plates · 375 g'],
  [1.9, '2 plates · 375 g'],
  [0.5, '½ plate · 375 g'],
  [1, '1 plate · 375 g'],
  [2.25, '2¼ plates · 375 g'],
  [0.1, '0.1 plate · 375 g'],
])('counts %s portions in quarters', (value, text) => {
  expect(portionText({ grams: 375, portion: { value, unit: 'piece', portionId: 'lost' } }, food, 'en')).toBe(
    text,
  );
});

it.each([
  [0.5, 'plate', 'نص طبق', 'نصف طبق'],
  [0.75, 'plate', 'طبق إلا ربع', 'ثلاثة أرباع طبق'],
  [1.5, 'half', 'طبق إلا ربع', 'ثلاثة أرباع طبق'],
  [2, 'half', 'طبق', 'طبق'],
  [2.5, 'plate', '٢½ × طبق', '٢½ × طبق'],
  [1.5, 'measured', 'طبق ونص', 'طبق ونصف'],
] as const)('says in words what %s of a portion is: %s', (times, portion, egyptian, standard) => {
  const portions = {
    plate: plate.names,
    half: { en: 'half a plate', ar: 'نص طبق' },
    measured: { en: '1 plate (150 g chicken)', ar: 'طبق (١٥٠ جم فراخ)' },
  };
  const said = (locale: AppLocale) =>
    timesText(times, { ...plate, approximate: true, names: portions[portion] }, locale);
  expect([said('ar-EG'), said('ar')]).toEqual([egyptian, standard]);
});

it('writes an egg and a half, not three quarters of two', () => {
  const two = { id: 'two', names: { en: '2 eggs', ar: 'بيضتين' }, grams: 100 };
  const one = { id: 'one', names: { en: '1 egg', ar: 'بيضة' }, grams: 50 };
  const eggs = { portions: [two, one] } as unknown as FoodRecord;
  const portion = { value: 0.75, unit: 'piece', portionId: 'two' } as const;
  expect(portionText({ grams: 75, portion }, eggs, 'en')).toBe('1½ eggs · 75 g');
});

it.each([
  ['slice of a medium pizza', '2 slices of a medium pizza'],
  ['omelette (5 egg whites)', '2 omelettes (5 egg whites)'],
  ['glass with ice', '2 glasses with ice'],
  ['loaf', '2 loaves'],
  ['large tomato', '2 large tomatoes'],
  ['omelette of 2 eggs', '2 × omelette of 2 eggs'],
])('counts "%s" as one does in English', (one, two) => {
  expect(timesText(2, { ...plate, approximate: true, names: { en: one, ar: '' } }, 'en')).toBe(two);
});

it('names the serving that was planned, and not the first portion', () => {
  const three = { id: 'three', names: { en: '3 pieces', ar: '٣ قطع' }, grams: 195 };
  const two = { id: 'two', names: { en: '2 pieces', ar: 'قطعتين' }, grams: 130 };
  const pies = { portions: [three, two], meta: { servingG: 130 } } as unknown as FoodRecord;
  const portion = { value: 1, unit: 'serving', portionId: 'serving' } as const;
  expect(portionText({ grams: 130, portion }, pies, 'en')).toBe('2 pieces · 130 g');
});

it('counts what comes in several by the piece', () => {
  const strawberries = { id: 'five', names: { en: '5 strawberries', ar: '٥ فراولات' }, grams: 60 };
  const toast = { id: 'toast', names: { en: '2 eggs with 2 slices', ar: 'بيضتين وشريحتين' }, grams: 160 };
  const textOf = (portion: object, value: number, locale: AppLocale) =>
    portionText(
      { grams: 60, portion: { value, unit: 'piece', portionId: '' } },
      { portions: [portion] } as unknown as FoodRecord,
      locale,
    );
  expect(textOf(strawberries, 2, 'en')).toBe('10 strawberries · 60 g');
  expect(textOf(strawberries, 2, 'ar-EG')).toBe('١٠ فراولات · ٦٠ جم');
  expect(textOf(strawberries, 3, 'en')).toBe('15 strawberries · 60 g');
  expect(textOf(strawberries, 3, 'ar-EG')).toBe('٣ × ٥ فراولات · ٦٠ جم');
  expect(textOf(strawberries, 0.5, 'en')).toBe('2½ strawberries · 60 g');
  expect(textOf(strawberries, 0.25, 'en')).toBe('1¼ strawberries · 60 g');
  expect(textOf(toast, 1, 'ar-EG')).toBe('بيضتين وشريحتين · ٦٠ جم');
  expect(textOf(toast, 2, 'en')).toBe('2 × 2 eggs with 2 slices · 60 g');
});

it('writes grams, servings and what goes into a shopping bag', () => {
  expect(portionText({ grams: 40, portion: { value: 40, unit: 'g' } }, food, 'ar-EG')).toBe('٤٠ جم');
  expect(portionText({ grams: 40, portion: { value: 1, unit: 'serving' } }, undefined, 'en')).toBe(
    '1 × serving · 40 g',
  );
  expect(servingsLabel(food, 375, 'en')).toBe('1.5 × serving');
  expect([44, 995, 1050].map((grams) => shoppingWeight(grams, 'en'))).toEqual(['40 g', '1,000 g', '1.1 kg']);
});
