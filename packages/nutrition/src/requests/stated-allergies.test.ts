/*
 * Feeds typed Arabic and English sentences to `statedAllergies` and checks how it divides them
 * between listed allergens, other foods and the words left over. The tables go from allergies that
 * are stated, through foods outside the allergen list, to allergies that are denied. Every row is
 * a call of its own with no shared state, so rows may be added or moved freely. `toMatchObject`
 * looks just at the keys it is given, so `named`, `saidBefore`, `affirmed` and `beside` stay
 * unchecked here.
 */
import { expect, it } from 'vitest';
import { statedAllergies } from './stated-allergies';

// Allergens stand in table order, not as spoken: egg said before milk still gives "milk egg". The
// rest is folded text, so case, "ة" and commas are gone from it. Punctuation counts while reading,
// though: in "milk allergy, eggs and rice" the eggs are left over.
it.each([
  ['عندي حساسية لبن', 'milk', ''],
  ['عندي حساسية للبن', 'milk', ''],
  ['عندي حساسية من اللبن', 'milk', ''],
  ['عِندِي حَسَاسِيَّة مِن اللَّبَن', 'milk', ''],
  ['عندى حساسيه من الالبان ومشتقاتها', 'milk', ''],
  ['حساسيتي من منتجات لبنية', 'milk', ''],
  ['عندي حساسية لوز', 'tree_nut', ''],
  ['عندي حساسية شديدة من كل أنواع المكسرات', 'peanut tree_nut', ''],
  ['حساسية من عين الجمل', 'tree_nut', ''],
  ['حساسية من الجوز', 'tree_nut', ''],
  ['عندي حساسية من الفول السوداني', 'peanut', ''],
  ['حساسية من الفستق السوداني', 'peanut', ''],
  ['حساسية سي فود', 'fish shellfish', ''],
  ['بتحسس من الجمبري والكابوريا', 'shellfish', ''],
  ['أنا حساس من البيض', 'egg', 'انا'],
  ['السمك بيعملي حساسية', 'fish', ''],
  ['البيض بيجيبلي حساسية جامدة', 'egg', 'جامده'],
  ['البيض والسمك عندي حساسية منهم', 'egg fish', ''],
  ['عندي حساسية من البيض والسمك و رز', 'egg fish', 'و رز'],
  ['عندي حساسية من البيض، ومن اللبن كمان', 'milk egg', ''],
  ['عندي حساسية من البيض وعندي برضه من اللبن', 'milk egg', ''],
  ['عندي حساسية بيض ومعايا لبن ورز', 'egg', 'ومعايا لبن ورز'],
  ['عندي رز ولبن وحساسية من البيض', 'egg', 'عندي رز ولبن'],
  ['حساسية من زلال البيض', 'egg', ''],
  ['حساسية من الجبنة', 'milk', ''],
  ['حساسية تونة', 'fish', ''],
  ['حساسية من العيش الأبيض', 'wheat', 'الابيض'],
  ['البنت عندها حساسية من السمك', 'fish', 'البنت عندها'],
  ['milk allergy', 'milk', ''],
  ['egg allergy', 'egg', ''],
  ['I have a milk and egg allergy, chicken and rice', 'milk egg', 'i have a chicken and rice'],
  ['milk allergy, eggs and rice', 'milk', 'eggs and rice'],
  ['allergies: milk', 'milk', ''],
  ['rice, eggs. Allergies: peanuts, sesame', 'peanut sesame', 'rice eggs'],
  ['Allergies:\nmilk\nshrimp', 'milk shellfish', ''],
  ['allergic to prawns', 'shellfish', ''],
  ['allergic to tree nuts', 'tree_nut', ''],
  ['severe allergy to peanuts', 'peanut', 'severe'],
  ['No nuts, allergy!', 'peanut tree_nut', 'no'],
  ['allergic to peanuts and milk, I have eggs and rice', 'milk peanut', 'i have eggs and rice'],
  ["eggs and milk, I'm allergic to both", 'milk egg', ''],
  ['alergic to fish', 'fish', ''],
  ['nuts make me swell up', 'peanut tree_nut', ''],
  ['I break out in hives when I eat sesame', 'sesame', ''],
  ['السوداني بيورملي شفايفي', 'peanut', ''],
])('reads the allergies of "%s"', (text, allergens, rest) => {
  // An empty cell would split into `['']`, not `[]`, so each row needs at least one allergen.
  expect(statedAllergies(text)).toMatchObject({ allergens: allergens.split(' '), foods: [], rest });
});

// Fava beans come out as "favism", whether the illness is named or an allergy to "الفول". The
// illness leaves "عندي" in the rest, while an allergy takes the "عندي" right before it along. A
// leading "ل" is dropped from "لفراولة" but belongs to "لحمة" and "لوبيا".
it.each([
  ['allergic to strawberries', 'strawberries', ''],
  ['allergic to kiwi, mango and banana', 'kiwi mango banana', ''],
  ['strawberry allergy', 'strawberry', ''],
  ['عندي حساسية من الفراولة', 'فراوله', ''],
  ['عندي حساسية لفراولة', 'فراوله', ''],
  ['عندي حساسية من الفراولة والمانجو والموز', 'فراوله مانجو موز', ''],
  ['عندي حساسية لحمة', 'لحمه', ''],
  ['عندي حساسية لوبيا', 'لوبيا', ''],
  ['المانجا بتعملي حساسية', 'مانجا', ''],
  ['عندي أنيميا الفول', 'favism', 'عندي'],
  ['عندي حساسية من الفول والعدس', 'favism عدس', ''],
])('names the foods of "%s" that are no listed allergen', (text, foods, rest) => {
  // Foods keep the order in which they were said.
  expect(statedAllergies(text)).toMatchObject({ allergens: [], foods: foods.split(' '), rest });
});

// Which kind comes first must not matter, as each goes to its own field.
it('keeps both kinds of a list', () => {
  const both = { allergens: ['egg'], foods: ['فراوله'], rest: '' };
  expect(statedAllergies('حساسية من الفراولة والبيض')).toMatchObject(both);
  expect(statedAllergies('حساسية من البيض والفراولة')).toMatchObject(both);
});

// An exception turns a denial around for what follows it, so "no allergies except peanuts" still
// yields peanut. Skin, chest and seasonal allergies name no food and yield nothing.
it.each([
  ['معنديش حساسية من البيض', ''],
  ['معنديش أي حساسية', ''],
  ['not allergic to eggs', ''],
  ['no allergies', ''],
  ['معنديش حساسية غير من السمك', 'fish'],
  ['معنديش حساسية من البيض بس عندي من اللبن', 'milk'],
  ['no allergies except peanuts', 'peanut'],
  ['not allergic to eggs but to milk', 'milk'],
  ["I'm not lactose intolerant", ''],
  ['عندي حساسية في الجلد', ''],
  ['حساسية صدر', ''],
  ['seasonal allergies', ''],
])('hears what "%s" denies', (text, allergens) => {
  // The empty foods also prove that a denied food doesn't slip in there.
  expect(statedAllergies(text)).toMatchObject({ allergens: allergens ? [allergens] : [], foods: [] });
});
