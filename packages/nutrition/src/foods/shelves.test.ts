/*
 * Checks the region lookups and the lists of dishes and ingredients that are built on them. Two
 * helpers make foods with just the fields that this code reads, cast to the full type. The foods
 * are listed out of their expected order, so that the sorting is tested too.
 */
import { expect, it } from 'vitest';
import type { FoodRecord } from './food';
import { homeCuisines, orderedRegions, REGIONS, regionForCountry } from './regions';
import { groupFoods, regionShelves, shelfFoods } from './shelves';

/**
 * Without meta the key is left out altogether, as for a food that a user typed in. The default
 * popularity stands before the spread, so a test can override it.
 */
const food = (en: string, meta?: Partial<FoodRecord['meta']>) =>
  ({ names: { en, ar: '' }, countryCodes: [], ...(meta && { meta: { popular: 2, ...meta } }) }) as FoodRecord;

const dish = (en: string, cuisine: string, group: string, popular = 2) =>
  food(en, { kind: 'dish', cuisine, group, popular });

it('finds the region of a country by its exact code', () => {
  // The last code is in small letters and must miss, as 'ZZ' does.
  const regions = ['EG', 'YE', 'SD', 'US', 'CH', 'ZZ', undefined, 'eg'].map(regionForCountry);
  expect(regions).toEqual(['egypt', 'gulf', 'maghreb', 'americas', 'europe', 'global', 'global', 'global']);
});

it('shows the own region first, then the Arab ones', () => {
  const order = (country?: string) => orderedRegions(country).map(({ id }) => id);
  // 'SA' is Arab itself: its region moves to the front and isn't repeated among the other three.
  expect(order('SA').slice(0, 6)).toEqual([
    'gulf',
    'egypt',
    'levant',
    'maghreb',
    'global',
    'turkey_iran_central_asia',
  ]);
  // 'IN' isn't Arab, so all four Arab regions follow it.
  expect(order('IN').slice(0, 7)).toEqual([
    'south_asia',
    'egypt',
    'levant',
    'gulf',
    'maghreb',
    'global',
    'turkey_iran_central_asia',
  ]);
  // With no country 'global' is home, and ranks 0 instead of 2.
  expect(order()[0]).toBe('global');
  // Shows that the calls above sorted a copy.
  expect(REGIONS[0]?.id).toBe('egypt');
});

it('knows the home cuisines', () => {
  expect(homeCuisines('EG')).toEqual(['egyptian']);
  expect(homeCuisines('SA')).toEqual(['gulf', 'saudi', 'emirati', 'yemeni', 'omani']);
  expect(homeCuisines()).toEqual(['global', 'fitness', 'fast_food']);
});

it('puts dishes on the shelves of their region, the most popular first', () => {
  const foods = [
    dish('Lentil soup', 'egyptian', 'soup'),
    dish('Om ali', 'egyptian', 'dessert'),
    dish('Chicken soup', 'egyptian', 'soup'),
    dish('Vegetable soup', 'egyptian', 'soup', 3),
    dish('Freekeh soup', 'levantine', 'soup'),
    food('Soup of nowhere', { kind: 'dish', group: 'soup' }),
    food('My own soup'),
  ];
  const names = (found: FoodRecord[]) => found.map(({ names: { en } }) => en);
  // Three of the six soups count: the others are levantine, without a cuisine, or without meta.
  expect(regionShelves(foods, 'egypt')).toEqual([
    { category: 'soup', count: 3 },
    { category: 'dessert', count: 1 },
  ]);
  // Popularity 3 leads; the two at 2 go by name.
  expect(names(shelfFoods(foods, 'egypt', 'soup'))).toEqual([
    'Vegetable soup',
    'Chicken soup',
    'Lentil soup',
  ]);
  // A cuisine narrows the region and can't reach outside it.
  expect(shelfFoods(foods, 'egypt', 'soup', 'levantine')).toEqual([]);
  expect([regionShelves(foods, 'atlantis'), shelfFoods(foods, 'atlantis', 'soup')]).toEqual([[], []]);
});

it('lists ingredients of a group, never dishes', () => {
  const foods = [
    food('Pita', { kind: 'ingredient', group: 'bread' }),
    food('Baladi bread', { kind: 'ingredient', group: 'bread', popular: 3 }),
    dish('Garlic bread', 'global', 'bread'),
    { ...food('Khobz', { kind: 'ingredient', group: 'bread' }), countryCodes: ['MA'] },
  ];
  expect(groupFoods(foods, 'bread').map(({ names }) => names.en)).toEqual(['Baladi bread', 'Khobz', 'Pita']);
  const breadIn = (country: string) => groupFoods(foods, 'bread', country).map(({ names }) => names.en);
  // Khobz names Morocco, so it passes the more popular Baladi bread there. In Egypt it falls
  // behind Pita, though its name sorts first.
  expect(breadIn('MA')).toEqual(['Khobz', 'Baladi bread', 'Pita']);
  expect(breadIn('EG')).toEqual(['Baladi bread', 'Pita', 'Khobz']);
});
