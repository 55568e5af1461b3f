/*
 * Checks which icon a food gets, from its own record or guessed from its names and group. Two
 * tables feed single names to `guessFoodIcon` and fix how rival phrases are weighed: in English
 * the later word tends to win, in Arabic the earlier one. Further tests fix the order in which
 * names and group are asked, and that `foodIcon` prefers a stored icon. The last one ties the
 * icons of the rules to those that the food database has. Guesses are remembered between calls
 * under all three names and the group, so the order of the tests makes no difference.
 */
import { describe, expect, it } from 'vitest';
import { databaseFoods, foodIconIds } from '../foods/food-database';
import { FOOD_ICON_RULE_IDS, foodIcon, guessFoodIcon } from './food-icon';

// The rows are traps more than examples: most names hold words of several rules, and the
// tie-breaks of `bestIcon` have to pick the expected one.
describe('an icon by the name', () => {
  // "Chicken soup" is soup because that match ends later than "chicken". "Protein shake" and plain
  // "shake" end at the same word, so the longer phrase wins. In "Cheese roll" the weak "roll"
  // loses to "cheese" although it stands last; in "Whole roll" nothing else matches, and it gives
  // the sandwich.
  it.each([
    ['Protein shake', 'shake'],
    ['Chocolate milkshake', 'milkshake'],
    ['Milk chocolate', 'chocolate'],
    ['Cheese roll', 'cheese'],
    ['Whole roll', 'sandwich'],
    ['Rice with chicken', 'rice'],
    ['Chicken soup', 'soup'],
    ['Crème brûlée', 'dessert'],
    ['Chicken (grilled) breast, raw', 'chicken_breast'],
    ['Tomatoes', 'tomato'],
    ['Shepherd’s pie', 'mince'],
    ['Beans, ground beef', 'beans'],
    ['Pot pie', 'pie'],
  ])('%s: %s', (en, icon) => {
    // Only the English name is passed; the others default to empty strings, so no Arabic rule can
    // help.
    expect(guessFoodIcon({ en })).toBe(icon);
  });

  // "قهوة مع لبن" is coffee because the first word leads. "رز بلبن" starts where "رز" does, and
  // the longer phrase makes it a dessert. The "=" of the rule for "لبن" forbids extra letters, so
  // "لبنة" is cheese and not milk; "بط=" likewise doesn't find a duck in "بطيخ". "لل و ب" consists
  // of prefixes alone and ends at the plate.
  it.each([
    ['قهوة مع لبن', 'coffee'],
    ['رز بلبن', 'dessert'],
    ['شُوربة عدس', 'soup'],
    ['لبن', 'milk'],
    ['لبنة', 'cheese'],
    ['بيتزا كبيرة', 'pizza'],
    ['والفراخ المشوية', 'chicken'],
    ['بطيخ', 'watermelon'],
    ['لوز', 'nuts'],
    ['مية', 'water'],
    ['بالمية، ملح', 'water'],
    ['ساندوتش برجر', 'burger'],
    ['موزة لحمة', 'meat'],
    ['لل و ب', 'plate'],
  ])('%s: %s', (ar, icon) => {
    // Only `ar` is passed, so neither the English name nor the group can give the icon.
    expect(guessFoodIcon({ ar })).toBe(icon);
  });

  // Each line below gives two sources that disagree, or leaves just one that can answer, and so
  // fixes one step of the order.
  it('asks the English name first, then the Arabic ones, then the group', () => {
    // Both names would match; the English one is asked first and its answer stands.
    expect(guessFoodIcon({ en: 'Falafel', ar: 'كشري' })).toBe('falafel');
    // The English field holds no Latin letter, so `englishIcon` gives up at once. The Arabic word
    // in that field is not read as Arabic either, or the answer would be koshari.
    expect(guessFoodIcon({ en: '123 كشري', ar: 'فلافل' })).toBe('falafel');
    // "Xyz" and "زقطط" match no rule, so `arEG` is asked, and it comes before the group "poultry".
    expect(guessFoodIcon({ en: 'Xyz', ar: 'زقطط', arEG: 'كشري' }, 'poultry')).toBe('koshari');
    // With no name that matches, the group alone gives the chicken.
    expect(guessFoodIcon({ en: 'Xyz' }, 'poultry')).toBe('chicken');
    // A group that points to no particular food ends at the same plate as a food without any clue.
    expect(guessFoodIcon({ en: 'Xyz' }, 'other')).toBe('plate');
  });
});

// A stored icon wins over a guess, and whatever is missing falls back step by step.
it('keeps the icon that a food has', () => {
  // The type allows for an empty database, which is why the next line reads `food` with `?.`.
  const food = databaseFoods()[0];
  // This can't pass by accident: with no food, or a food without an icon, `foodIcon` still returns
  // a string while the expected value is undefined.
  expect(foodIcon(food)).toBe(food?.meta?.icon);
  // There is no `meta`, so the icon is guessed from the English name.
  expect(foodIcon({ names: { en: 'Lemonade', ar: '' } })).toBe('juice');
  // Without names there is nothing to guess from, and the result is the plate instead of an error.
  expect(foodIcon({})).toBe('plate');
  // The argument itself is optional too, so a caller may pass a food that it failed to find.
  expect(foodIcon()).toBe('plate');
});

// Guards against an icon id in the rules or the group table that no food of the database uses,
// such as a misspelled one.
it('names only icons that foods have, and the empty plate', () => {
  // The list has to be exactly this one entry. A new rule whose icon is absent from `foodIconIds`
  // makes it longer and fails, and so would a database in which some food has the plate as its
  // icon.
  expect(FOOD_ICON_RULE_IDS.filter((icon) => !foodIconIds.includes(icon))).toEqual(['plate']);
});
