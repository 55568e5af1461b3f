import { type AppLocale, round2 } from '@velmo/contracts';
import { number, toWesternDigits } from '@velmo/localisation';
import { defaultServingGrams, type FoodRecord, type NutritionPlanItem } from '@velmo/nutrition';
import { foodName } from './food-name';

type Planned = Pick<NutritionPlanItem, 'grams' | 'portion'>;

const QUARTERS = ['', '¼', '½', '¾'];

/** "1½ plates · 375 g". */
export function portionText({ grams, portion }: Planned, food: FoodRecord | undefined, locale: AppLocale) {
  const weight = gramText(grams, locale);
  if (portion.unit === 'g') return weight;
  const planned = food && plannedPortion(food, portion.portionId);
  // An egg and a half, rather than three quarters of two eggs.
  const smaller = food?.portions.find(
    (each) => planned && each.grams < planned.grams && isFewOf(each.grams, grams),
  );
  const isPartly = portion.value < 1 && smaller !== undefined;
  const named = isPartly ? smaller : planned;
  const count = isPartly ? grams / smaller.grams : portion.value;
  const amount = named
    ? timesText(count, named, locale)
    : `${countText(count, locale)} × ${servingWord(locale)}`;
  return `${amount} · ${weight}`;
}

/** A planned serving may be two pieces of what is first sold in threes. */
const plannedPortion = (food: FoodRecord, portionId: string | undefined) =>
  food.portions.find(({ id }) => id === portionId) ??
  food.portions.find(({ grams }) => grams === defaultServingGrams(food)) ??
  food.portions[0];

/** After up to ten of a thing Arabic names it in the plural, as the portion does. */
const MOST_IN_PLURAL = 10;

/** "2 small pieces", "2 eggs" and «طبق ونص»: so many of a portion. */
export function timesText(count: number, portion: FoodRecord['portions'][number], locale: AppLocale): string {
  const times = Math.round(4 * count) / 4 || count;
  if (times === 1) return foodName(portion, locale);
  // "1 plate" is the name of one: "1½ plates". What one holds, as in "(150 g chicken)", is said by the weight then.
  const name = foodName(portion, locale)
    .replace(/^1 /, '')
    .replace(/ \([^)]*[\d٠-٩] (?:g|جم)[^)]*\)/, '');
  const halved = /^(?:half an?|نصف?) (.+)/.exec(name)?.[1];
  if (halved) return partsText(times / 2, halved, locale);
  if (!/^(?!1 )\d/.test(portion.names.en)) return partsText(times, name, locale);
  // "10 strawberries", rather than "2 × 5 strawberries", and "2¼ pancakes" for "¾ × 3 pancakes".
  const [, each, things] = /^(\d+) (\D+)$/.exec(toWesternDigits(name)) ?? [];
  const total = times * Number(each);
  const isPlural = locale === 'en' ? total > 1 : total >= 2 && total <= MOST_IN_PLURAL;
  return things && isPlural
    ? `${countText(total, locale)} ${things}`
    : `${countText(times, locale)} × ${name}`;
}

/** "1½ plates" and «طبق ونص». */
function partsText(times: number, name: string, locale: AppLocale): string {
  if (times === 1) return locale === 'en' ? `1 ${name}` : name;
  const count = countText(times, locale);
  if (locale === 'en')
    return IS_COUNTED.test(name) ? `${count} ${times > 1 ? several(name) : name}` : `${count} × ${name}`;
  const said = PARTS[locale][times];
  // A quarter of a chicken is one already, and after "a bowl with meat" it would be half of the meat.
  const isShort = !name.startsWith('ربع ') && name.split(' ').length <= 2;
  return said && isShort ? said.replace('{}', name) : `${count} × ${name}`;
}

/** "2 × half a head", "2 × to eat with 1 loaf". */
const IS_COUNTED = /^(?!(?:to|from|of|with|half|quarter|third|an?|juice|double|filling|omelette of) )/i;

/** "Slices of pizza", "omelettes (5 egg whites)". */
function several(name: string): string {
  const [things = name] = /^.+?(?=,| \(| (?:of|with|without|for|to) |$)/.exec(name) ?? [];
  const plural = PLURALS.find(([ending]) => ending.test(things));
  const many = plural ? things.replace(...plural) : `${things}s`;
  return many + name.slice(things.length);
}
const PLURALS: readonly (readonly [ending: RegExp, many: string])[] = [
  [/ss$/, 'sses'],
  [/s$/, 's'],
  [/(shrimp|fish|squid)$/, '$1'],
  [/(x|ch|sh|tomato|potato|mango)$/, '$1es'],
  [/(loa|lea|hal)f$/, '$1ves'],
  [/([^aeiou])y$/, '$1ies'],
];

const PARTS: Readonly<Record<'ar' | 'ar-EG', Readonly<Record<number, string>>>> = {
  'ar-EG': { 0.25: 'ربع {}', 0.5: 'نص {}', 0.75: '{} إلا ربع', 1.25: '{} وربع', 1.5: '{} ونص' },
  ar: { 0.25: 'ربع {}', 0.5: 'نصف {}', 0.75: 'ثلاثة أرباع {}', 1.25: '{} وربع', 1.5: '{} ونصف' },
};

/** One, one and a half, or two of them. */
const isFewOf = (one: number, grams: number) => [1, 1.5, 2].includes(grams / one);

/** "1.5 × serving": an amount of a food as servings of it. */
export function servingsLabel(food: FoodRecord, grams: number, locale: AppLocale): string {
  const servings = Math.round((4 * grams) / defaultServingGrams(food)) / 4;
  const { servingName } = food.meta ?? {};
  const name = servingName ? foodName(servingName, locale) : servingWord(locale);
  return `${number(servings, locale, 2)} × ${name}`;
}

/** "1.1 kg" from a kilogram on. */
export function shoppingWeight(grams: number, locale: AppLocale): string {
  if (grams < 1000) return gramText(Math.round(grams / 10) * 10, locale);
  return `${number(Math.round(grams / 100) / 10, locale, 1)} ${locale === 'en' ? 'kg' : 'كجم'}`;
}

/** "2 eggs · 100 g", or the grams alone where no portion of the food weighs that much. */
export function amountText({ portions }: FoodRecord, grams: number, locale: AppLocale): string {
  const portion = portions.find((each) => Math.round(each.grams) === grams);
  return [...(portion ? [foodName(portion, locale)] : []), gramText(grams, locale)].join(' · ');
}

export const gramText = (grams: number, locale: AppLocale): string =>
  `${number(grams, locale)} ${locale === 'en' ? 'g' : 'جم'}`;

const servingWord = (locale: AppLocale) => (locale === 'en' ? 'serving' : 'حصة');

function countText(value: number, locale: AppLocale): string {
  const quarters = Math.round(4 * value);
  if (quarters === 0) return number(round2(value), locale, 2);
  const whole = Math.floor(quarters / 4);
  return `${whole === 0 ? '' : number(whole, locale)}${QUARTERS[quarters % 4]}`;
}
