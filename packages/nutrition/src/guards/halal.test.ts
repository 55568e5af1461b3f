/*
 * Checks which reason `haramReason` gives for a food, and whether `isHalalComponent` accepts a
 * part of a meal. A small helper builds foods that hold little more than a name, so in the two
 * tables the word lists decide alone, first in English and then in Arabic. The tables set
 * look-alikes beside the real thing, so loosening or tightening a pattern for one row may break
 * its neighbour. The later tests add tags, measured alcohol and ingredients. They expect the exact
 * reason, which also fixes the order in which the reasons are tried.
 */
import { expect, it } from 'vitest';
import type { FoodNames } from '../foods/food';
import { type HaramReason, haramReason, isHalalComponent, type JudgedFood } from './halal';

/**
 * The smallest food that can be judged: no tags, no measured alcohol, no ingredients. `more` is
 * spread last, so a test can replace the empty tags.
 */
const named = (en: string, ar = '', more: Partial<JudgedFood> = {}): JudgedFood => ({
  names: { en, ar },
  dietaryTags: [],
  ...more,
});

// Most rows stand against another: "Scotch egg" against "Scotch", "Turkey ham" against "Ham".
// "Graham crackers" and "Ginger biscuits" check the word borders, as they hold "ham" and "gin"
// only inside longer words. "Gummy bears" is reported for its gelatin, since the bear is a
// look-alike.
it.each<[string, HaramReason | null]>([
  ['Red wine vinegar', null],
  ['Rice vinegar', null],
  ['Ginger ale', null],
  ['Root beer', null],
  ['Ginger biscuits', null],
  ['Scotch egg', null],
  ['Scotch', 'alcohol'],
  ['Tiramisu', 'alcohol'],
  ['Tiramisu without alcohol', null],
  ['Virgin mojitos', null],
  ['Margarita mix, non-alcoholic', null],
  ['Margarita', 'alcohol'],
  ['Graham crackers', null],
  ['Ham', 'pork'],
  ['Gammon steak', 'pork'],
  ['Turkey ham', null],
  ['Gummies', 'gelatin'],
  ['Gummy bears', 'gelatin'],
  ['Beef gelatin gummies', null],
  ['Halal marshmallows', null],
  ['Blood orange juice', null],
  ['Black pudding', 'blood'],
  ['Hot dog', null],
  ['Catfish fillet', null],
  ['Horseradish sauce', null],
  ['Whelks', null],
  ['Frog legs', 'haram_animal'],
  ['Escargots', 'haram_animal'],
])('judges %j by its name alone: %s', (en, reason) => {
  // `toBe` compares the reason itself, so a food that is haram for another reason than expected
  // fails as well.
  expect(haramReason(named(en))).toBe(reason);
});

// The two names may disagree, because the Arabic word for bacon doesn't tell the animal.
it('trusts an English name that says what the bacon is made of', () => {
  // The Arabic word alone would count as pork; "Turkey bacon" in English settles it. There are no
  // printed ingredients here, so the answer comes from `dietEvidence`.
  expect(haramReason(named('Turkey bacon', 'بيكون'))).toBeNull();
  // The same Arabic name beside an English one that names no animal: nothing excuses the bacon, so
  // it is pork.
  expect(haramReason(named('Bacon', 'بيكون'))).toBe('pork');
});

// Several names hold a forbidden word by accident: "كبيرة" (large) ends like "بيرة" (beer), and
// "الموسكي" holds the letters of "وسكي". "البيرة" has to be found all the same, with its article.
// Other rows are phrases that excuse a word, such as barley beer, wine vinegar and beef bacon.
it.each<[string, HaramReason | null]>([
  ['بيتزا كبيرة', null],
  ['عجينة مخمرة', null],
  ['بيرة شعير', null],
  ['البيرة', 'alcohol'],
  ['شوربة كوارع جيلاتين', null],
  ['جيلاتين', 'gelatin'],
  ['حلزون البحر', null],
  ['حلزون', 'haram_animal'],
  ['مشروب خالي من الكحول', null],
  ['وسكي', 'alcohol'],
  ['حلويات الموسكي', null],
  ['نبيد أحمر', 'alcohol'],
  ['خل نبيد', null],
  ['بيكون مدخن', 'pork'],
  ['بيكون بقري', null],
  ['ساندوتش بيف بيكون', null],
])('finds the borders of Arabic words in %j: %s', (ar, reason) => {
  // The English name is empty, so the Arabic patterns alone have to give the answer.
  expect(haramReason(named('', ar))).toBe(reason);
});

// Covers the evidence that the tables leave out, and which kind wins where two disagree.
it('weighs tags, measured alcohol and printed ingredients', () => {
  // The tag says alcohol and the name denies it; the next two lines add a measured amount to the
  // same food.
  const malt = named('Malt beverage (non-alcoholic, malta)', '', { dietaryTags: ['contains_alcohol'] });
  // 0.3 g is not above `ALCOHOL_TRACE_G` (0.5), and a known amount makes the tag count for
  // nothing. The words of the name are then tested and excused, so no reason is left.
  expect(haramReason({ ...malt, micros: { alcoholG: 0.3 } })).toBeNull();
  // 0.6 g is above the limit, which decides before the tag or the name is looked at:
  // "non-alcoholic" in a name doesn't outweigh a measurement.
  expect(haramReason({ ...malt, micros: { alcoholG: 0.6 } })).toBe('alcohol');
  // Neither the name nor a tag speaks of alcohol here, so only the measured 34.4 g can give the
  // reason.
  expect(haramReason(named('Vanilla extract', '', { micros: { alcoholG: 34.4 } }))).toBe('alcohol');
  // The `not_halal` tag is read first, so the reason is `haram_animal` although the name says
  // pork.
  expect(haramReason(named('Pork chop', '', { dietaryTags: ['not_halal'] }))).toBe('haram_animal');
  // "Turkey ham" is taken out of the printed ingredients before they are searched for pork.
  expect(haramReason(named('Pizza', '', { ingredientsText: 'turkey ham, salt' }))).toBeNull();
  // The same list without the turkey: "ham" stays in the text and counts.
  expect(haramReason(named('Pizza', '', { ingredientsText: 'ham, salt' }))).toBe('pork');
  // These ingredients are foods with names under `meta`, not the printed `ingredientsText`.
  // `haramReason` doesn't read `meta` itself, so the pork has to come from `dietEvidence`.
  const withBacon = { ingredients: [{ names: { en: 'Bacon' } }] };
  // The name is harmless on purpose, which leaves the ingredient as the one source of the answer.
  expect(haramReason(named('Green beans', '', { meta: withBacon }))).toBe('pork');
});

// A component carries the nutrients of the portion that was eaten, so the limit applies to that
// portion and not to 100 g.
it('counts the alcohol of a meal component in what was eaten', () => {
  // Neither name holds a haram word, so the two amounts below decide alone.
  const names: FoodNames = { en: 'Sauce', ar: 'صوص' };
  // 0.3 g lies under the limit of 0.5 g and still counts as a trace.
  expect(isHalalComponent({ names, microSnapshot: { alcoholG: 0.3 } })).toBe(true);
  // The same sauce with 0.8 g eaten is refused, with no tag and no word to point at it.
  expect(isHalalComponent({ names, microSnapshot: { alcoholG: 0.8 } })).toBe(false);
});
