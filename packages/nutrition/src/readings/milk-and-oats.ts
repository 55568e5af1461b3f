import { defaultServingGrams } from '../foods/food';
import { isBare } from '../search/typed-amount';
import { lastChanged, type Rule, sizedGrams } from './beside';
import { foodWithId, type Pantry } from './food-named';
import { amountIn, itemOf, type MealTextItem } from './match-food';
import { withoutSaid } from './without';

export const MILK = /^milk-/;
export const OTHER_MILK = /^milk-(?:oat|almond|soy|lactose-free|skimmed|half-cream)$/;
/** What is in the cup or the bowl beside its milk. */
const UNDER_MILK: ReadonlyMap<string, string> = new Map([
  ['coffee-latte', 'coffee-espresso'],
  ['coffee-latte-iced', 'coffee-espresso'],
  ['coffee-cappuccino', 'coffee-espresso'],
  ['flat-white', 'coffee-espresso'],
  ['gulf-karak-tea', 'tea-sugar'],
  ['coffee-instant-milk', 'coffee-instant-black'],
  ['oats-milk-cooked', 'oats'],
  ['whey-with-water', 'whey-protein'],
  ['whey-with-milk', 'whey-protein'],
]);
const MUCH_MILK = 100;
const USUAL_MILK = 'milk-full-cream';
const MILK_UNSAID = /^(?!.*(?:milk|لبن|حليب)).*(?:porridge|oat|شوفان|shake|شيك)/;
const OATS = 'oats';
const WATER = /water|ميه|مياه|ماء/;
/** Oats that are cooked, with the milk in a bowl of them. */
const PORRIDGE: ReadonlyMap<string, number> = new Map([
  ['oats-milk-cooked', 210],
  ['oats-water', 0],
  ['overnight-oats', 150],
]);
const WHEY = 'whey-protein';
const SCOOP = 'سكوب';
/** Shakes of it, with the milk in them. */
const SHAKES: ReadonlyMap<string, number> = new Map([
  ['whey-with-milk', 250],
  ['whey-with-water', 0],
  [WHEY, 0],
]);
const MOST_DRY_GRAMS = 120;
/** What is cooked in a cup of milk was dry. */
const COOKED = /cooked|مطبوخ(?!\S* ب)/;

const milkOf = ({ food, phrase }: MealTextItem, pantry: Pantry): readonly MealTextItem[] => {
  const grams = PORRIDGE.get(food.id) ?? SHAKES.get(food.id);
  const milk = grams ? foodWithId(USUAL_MILK, pantry) : undefined;
  return milk && grams ? [{ ...itemOf(phrase, milk, 0), grams, joint: 'with' }] : [];
};

/** "٤ معالق شوفان بلبن" and "50 g of porridge" tell of dry oats: nobody weighs so little of cooked ones. */
export function asMeasured(item: MealTextItem, pantry: Pantry): readonly MealTextItem[] {
  const oats = PORRIDGE.has(item.food.id) ? foodWithId(OATS, pantry) : undefined;
  const { measure, quantity, grams = MOST_DRY_GRAMS } = amountIn(item.phrase).amount;
  // The scoops of a shake are of its powder.
  const powder = measure === SCOOP && SHAKES.has(item.food.id) ? foodWithId(WHEY, pantry) : undefined;
  if (powder) return [itemOf(item.phrase, powder, 0), ...milkOf(item, pantry)];
  const isDry =
    measure === 'معلقه' ||
    grams < MOST_DRY_GRAMS ||
    (quantity < 1 && /(?:كوب\S*|cup of) (?:شوفان|oats)/.test(item.phrase));
  return oats && isDry && !COOKED.test(item.phrase)
    ? [itemOf(item.phrase, oats, 0), ...milkOf(item, pantry)]
    : [item];
}

/** An oat milk stands in place of the cow's, and isn't beside it. */
const inOtherMilk: Rule = (beside) => {
  const { item, amount, before, pantry } = beside;
  const milkless = OTHER_MILK.test(item.food.id) && foodWithId(UNDER_MILK.get(before.food.id), pantry);
  if (!milkless || !isBare(amount)) return undefined;
  const all = amount.size ? sizedGrams(before.food, amount.size) : before.grams;
  const grams = Math.min(defaultServingGrams(milkless), all / 2);
  return [...lastChanged(beside, { food: milkless, grams }), { ...item, grams: all - grams }];
};

/** Who measures the milk of a shake or a porridge drinks no second one. */
const inMeasuredMilk: Rule = (beside) => {
  const { item, amount, joint, before, pantry } = beside;
  const isSecondCup =
    joint === 'and' && /^drinks?$/.test(before.food.meta?.group ?? '') && !SHAKES.has(before.food.id);
  if (isSecondCup || isBare(amount) || item.grams < MUCH_MILK || !MILK.test(item.food.id)) return undefined;
  const food = foodWithId(UNDER_MILK.get(before.food.id), pantry);
  return food && [...lastChanged(beside, { food, grams: defaultServingGrams(food) }), item];
};

/** "Porridge made with water" */
const inWater: Rule = (beside) => {
  const { item, joint, before, pantry } = beside;
  if (item.food.id !== 'water' || joint !== 'with' || !PORRIDGE.has(before.food.id)) return undefined;
  const food = withoutSaid(before.food, 'milk', pantry);
  return food && lastChanged(beside, { food });
};

/** The milk that a porridge or a shake was taken to have is the one that was said, or none: "made with 40 g of oats and water". */
const inPlaceOfUsualMilk: Rule = (beside) => {
  const { item, amount, items, before } = beside;
  if (before.food.id !== USUAL_MILK || !MILK_UNSAID.test(before.phrase)) return undefined;
  if (item.food.id === 'water') return items.slice(0, -1);
  return MILK.test(item.food.id)
    ? lastChanged(beside, { ...item, grams: isBare(amount) ? before.grams : item.grams, joint: before.joint })
    : undefined;
};

/** "Porridge made with 40 g of oats" */
const ofMeasuredOats: Rule = ({ item, amount, items, before, pantry }) =>
  item.food.id === OATS && !isBare(amount) && PORRIDGE.has(before.food.id)
    ? [...items.slice(0, -1), item, ...(WATER.test(item.phrase) ? [] : milkOf(before, pantry))]
    : undefined;

/** A shake holds the powder that is said to be in it. */
const ofMeasuredPowder: Rule = ({ item, amount, items, pantry }) => {
  if (item.food.id !== WHEY || isBare(amount)) return undefined;
  const shake = items.findLast(({ food, phrase }) => SHAKES.has(food.id) && isBare(amountIn(phrase).amount));
  return shake && items.flatMap((other) => (other === shake ? [item, ...milkOf(shake, pantry)] : other));
};

/** What drinks, porridges and shakes are made with. */
export const MILK_AND_OATS: readonly Rule[] = [
  inOtherMilk,
  inMeasuredMilk,
  inWater,
  inPlaceOfUsualMilk,
  ofMeasuredOats,
  ofMeasuredPowder,
];
