/*
 * Works out what it means when something was left out of a food. One function tells whether the
 * food had none of it to begin with, judging by nutrients per 100 g, the kind of food and what it
 * holds; the other looks up a plainer food to take its place in a table of patterns and ids. They
 * can be called apart, but for sugar in a juice the first asks the second. Neither changes any
 * grams.
 */
import type { FoodRecord } from '../foods/food';
import { foodWithId, type Pantry } from './food-named';
import { holds } from './food-names';

const SUGAR = /سكر|sugar/;
const FAT = /زيت|زبد|سمن|oil|butter|ghee/;
/** They weigh nothing, or nobody eats them. */
const SEASONING =
  /قشر|بذر|عضم|عظم|peel|pips|bone|ملح|بهار|توابل|شط[هة]|تلج|ثلج|ليمون|salt|spice|chill?i|\bice\b|lemon/;
/**
 * The word boundaries around "ice" in the pattern keep "rice" and "juice" from passing as
 * seasoning.
 */
export const isSeasoning = (leftOut: string): boolean => SEASONING.test(leftOut);
/**
 * A match here is not enough by itself: the food must list its ingredients or be something other
 * than a dish, and must not hold the thing. A dish with no ingredients listed therefore never
 * counts as being without it.
 */
const EXTRAS =
  /جبن|زيتون|مخلل|طرشي|مايون|كاتشب|شطه|بصل|طماطم|خس|توم|ثوم|طحينه|كريمه|cheese|olive|pickle|mayo|ketchup|onion|tomato|lettuce|garlic|cream|mustard/;
/**
 * The text must be a hyphen and this one word: "-rice" matches, "rice" and "-fried rice" do not.
 * The hyphen is cut off before the food is searched for it.
 */
const SERVED_BESIDE = /^-(?:ال)?(?:رز|ارز|عيش|خبز|بطاطس|سلطه|rice|bread|chips|fries|salad|potato(?:es)?)$/;
/** In 100 g of what nobody added any to. */
const OWN_SUGAR = 6;
/**
 * Both limits also stand in for a missing figure. As 5 is not less than 5, a food of unknown fat
 * is not taken to be without it.
 */
const OWN_FAT = 5;

/** Whether a food has none of what was left out of it anyway: boiled potatoes without butter are boiled potatoes. */
export function isWithoutAnyway(food: FoodRecord, leftOut: string, pantry: Pantry): boolean {
  // The first kind of thing that matches decides, so the order of the checks counts. Seasoning
  // comes first and does not look at the food at all.
  const { carbG, fatG } = food.nutrientsPer100g;
  if (isSeasoning(leftOut)) return true;
  // What is in a juice is the fruit's own.
  if (SUGAR.test(leftOut) && /^juice-/.test(food.id) && !withoutSaid(food, leftOut, pantry)) return true;
  // Carbohydrates stand in where sugar is not known, which errs towards there being some: 20 g of
  // them gives false, though it may all be starch. A known sugar of 0 is kept and gives true.
  if (SUGAR.test(leftOut)) return (food.micros?.sugarG ?? carbG ?? OWN_SUGAR) < OWN_SUGAR;
  if (FAT.test(leftOut)) return (fatG ?? OWN_FAT) < OWN_FAT;
  // A naan "without rice" is a naan.
  return (
    (EXTRAS.test(leftOut) || SERVED_BESIDE.test(leftOut)) &&
    (!!food.meta?.ingredients || food.meta?.kind !== 'dish') &&
    !holds(food, leftOut.replace(/^-/, ''), pantry.foods)
  );
}

/** The same food without what was said to be left out of it. */
export const withoutSaid = ({ id }: FoodRecord, leftOut: string, pantry: Pantry): FoodRecord | undefined => {
  // A row must match the words and also have the food's id, so a matching row without that id is
  // passed over for a later one. With none found, there is no id to look up.
  const plain = WITHOUT.find(([what, foods]) => what.test(leftOut) && id in foods)?.[1][id];
  return foodWithId(plain, pantry);
};

/**
 * One lookup takes away one thing: "tea-milk-sugar" without sugar is "tea-milk-plain", and that
 * without milk is "tea-plain". Ids are plain strings here, so the compiler does not notice a
 * misspelt one. Where two rows match the same words and have the same id, the upper one wins.
 */
const WITHOUT: readonly (readonly [leftOut: RegExp, plain: Readonly<Record<string, string>>])[] = [
  [
    /سكر|sugar/,
    {
      'tea-sugar': 'tea-plain',
      'tea-milk-sugar': 'tea-milk-plain',
      'sd-tea-milk': 'tea-milk-plain',
      'ma-mint-tea': 'tea-green',
      'juice-lemon': 'eg-lemon-drink-plain',
      'juice-powder': 'eg-lemon-drink-plain',
      'lev-lemon-mint-drink': 'eg-lemon-drink-plain',
      'energy-drink': 'energy-drink-diet',
      'herbal-tea-sugar': 'herbal-tea',
      'karkade-sugar': 'karkade-plain',
      'coffee-turkish-medium': 'coffee-turkish-plain',
      'coffee-instant-milk': 'coffee-instant-milk-plain',
      'gulf-karak-tea': 'tea-milk-plain',
    },
  ],
  [
    /جلد|skin/,
    { 'eg-chicken-grilled': 'chicken-breast-grilled', 'chicken-roast-skin': 'chicken-breast-grilled' },
  ],
  [
    /حليب|لبن|milk/,
    {
      'coffee-latte': 'coffee-americano',
      'coffee-cappuccino': 'coffee-americano',
      'oats-milk-cooked': 'oats-water',
      'tea-milk-plain': 'tea-plain',
      'tea-milk-sugar': 'tea-sugar',
    },
  ],
  [
    /جبن|فيتا|feta|cheese/,
    {
      'greek-salad': 'eg-salad-baladi',
      'beetroot-feta-salad': 'eg-beet-salad',
      cheeseburger: 'beef-burger',
      'double-cheeseburger': 'double-decker-burger',
      'egg-omelette-cheese': 'egg-omelette',
    },
  ],
  [
    /خبز|عيش|bread|bun/,
    {
      'lev-fattoush': 'eg-salad-baladi',
      'beef-burger': 'beef-burger-patty',
      'double-decker-burger': 'beef-burger-patty',
      'double-cheeseburger': 'beef-burger-patty',
      'eg-sandwich-hamburger': 'beef-burger-patty',
      'crispy-chicken-burger-plain': 'eg-chicken-pane',
      'grilled-chicken-burger': 'chicken-breast-grilled',
      'veggie-burger': 'veggie-patty',
    },
  ],
  [
    /بطاط|fries|chips|potato/,
    {
      'lev-shawarma-chicken-meal': 'lev-shawarma-chicken-sandwich',
      'lev-shawarma-beef-meal': 'lev-shawarma-beef-sandwich',
      'fish-and-chips': 'eg-fish-fillet-fried',
      'steak-fries-plate': 'beef-ribeye',
    },
  ],
  [
    /زيت|oil/,
    { 'eg-fries': 'potato-baked', 'fries-restaurant': 'potato-baked', 'eg-salad-baladi': 'eg-salad-no-oil' },
  ],
  [/صوص|صلص|دريسينج|تتبيل|dressing|sauce/, { 'eg-salad-baladi': 'eg-salad-no-oil' }],
  [
    /لحم|meat/,
    {
      'eg-peas-meat': 'eg-peas-plain',
      'eg-bamia-meat': 'eg-bamia-plain',
      'eg-white-beans-meat': 'eg-white-beans-plain',
      'eg-mesakaa-meat': 'eg-mesakaa-plain',
      'eg-potato-tray-meat': 'eg-potato-tray-plain',
      'eg-potato-tray-chicken': 'eg-potato-tray-plain',
      'eg-potato-stew-meat': 'eg-potato-tray-plain',
      'eg-green-beans-meat': 'green-beans-plain',
    },
  ],
];
