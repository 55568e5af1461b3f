import type { FoodRecord } from '../foods/food';
import { animalOf } from '../foods/plate-traits';
import { isArabicWord } from '../search/normalize-food-search';
import { isBare, type TypedAmount } from '../search/typed-amount';
import type { Pantry } from './food-named';
import { foodWords, holds, isCalled, isManner, isWholeOne, mainRoots, namedBeside } from './food-names';
import type { Joint } from './joints';
import { MILK } from './milk-and-oats';
import { isOneFruit } from './word-kinds';

/** A food that is said behind another, and may be in it. */
type Said = {
  readonly whole: FoodRecord;
  readonly food: FoodRecord;
  readonly typed: TypedAmount;
  readonly joint: Joint | undefined;
  readonly foods: readonly FoodRecord[];
  /** Groups of the two. */
  readonly group: string;
  readonly added: string;
  readonly isDish: boolean;
  readonly words: readonly string[];
  readonly roots: readonly string[];
};
type Case = (said: Said) => boolean;

/** Whether a food is in the one before it, and is no second one beside it. */
export function isIn(
  whole: FoodRecord,
  food: FoodRecord,
  typed: TypedAmount,
  joint: Joint | undefined,
  { foods }: Pantry,
): boolean {
  const words = foodWords(typed.rest);
  const said: Said = {
    whole,
    food,
    typed,
    joint,
    foods,
    group: whole.meta?.group ?? '',
    added: food.meta?.group ?? '',
    isDish: whole.meta?.kind === 'dish',
    words,
    roots: words.map(namedBeside(whole, foods).rootOf),
  };
  if (isOfSalad(said)) return true;
  if (!isBare(typed) && !COUNTED_IN.some((holdsFor) => holdsFor(said))) return false;
  if (whole === food) return joint === 'with';
  return words.length > 0 && !NEXT.some((isSo) => isSo(said)) && IN_IT.some((isSo) => isSo(said));
}

/** Grams of sugar in 100 */
const SWEET_ANYWAY = 9;
/** Grams of fat in 100 of a salad that is eaten with oil */
const DRESSED_FAT = 4;
const QUARTER = 0.25;
const FEW_PIECES = 2;
/** Main dishes, and what they are made of. */
const DISHES = /^(?:rice_grain|stew|main|pasta_noodle|soup|street_food|sandwich|fast_food|salad|breakfast)$/;
const MADE_OF =
  /^(?:rice_grain|poultry|meat|fish_seafood|legumes|vegetables|side|main|eggs|grains|pasta_noodles)$/;
const MILKY = /latte|cappuccino|mocha|flat-white|karak|shake|smoothie|^eg-\w+-milk$/;
/** What one puts on an ice cream. */
const POURED_ON = /sauce|syrup|jam|honey|halawa|spread/;
/** Fruits that ice cream is made of. */
const FLAVOURS = /mango|berr|banana|lemon|lime|coconut|melon|peach|passion|kiwi/;

export const isJuice = ({ id, meta }: FoodRecord): boolean =>
  /^drinks?$/.test(meta?.group ?? '') &&
  /^juice-(?!powder)|smoothie|cocktail|lemon-drink|^eg-(?!cinnamon|fenugreek)\w+-milk$/.test(id);

const isOfSalad: Case = ({ group, added, joint, food, typed }) =>
  group === 'salad' &&
  added === 'vegetables' &&
  joint === 'with' &&
  food.state === 'raw' &&
  typed.grams === undefined;

function isItsBread({ whole, group, food, added, joint, typed }: Said): boolean {
  // A patty by itself has none.
  const isFilled = group === 'sandwich' || /burger(?!-(?:patty|home))/.test(whole.id);
  const isBread = (added === 'bread' && !/garlic/.test(food.id)) || /(?:^|-)bun(?:-|$)/.test(food.id);
  const isTold = joint === undefined && /\S (?:bread|toast)|(?:عيش|خبز|توست) \S/.test(typed.rest);
  return isFilled && isBread && (joint === 'with' || isTold);
}

const ON_A_PLATE = /^(?:rice_grain|grains|pasta_noodles?|salad|soup)$/;
/** What has an amount of its own is another food, but for these. */
const COUNTED_IN: readonly Case[] = [
  // A quarter of a chicken comes with a plate of rice and chicken.
  ({ whole, group, typed }) =>
    group === 'rice_grain' && typed.quantity === QUARTER && animalOf(whole) === 'poultry',
  // "مقلوبة باذنجان ودجاج صحن كبير" is one plate of it all.
  ({ whole, food, added, typed, joint }) =>
    whole !== food &&
    // "Stuffed tripe and a plate of rice"
    !(joint === 'and' && ON_A_PLATE.test(added)) &&
    typed.amount === 'serving' &&
    typed.quantity === 1 &&
    typed.measure === 'طبق' &&
    joint !== undefined,
  // "منسف مع قطعتين لحمة" has its usual meat.
  ({ group, joint, typed }) =>
    DISHES.test(group) && joint === 'with' && typed.measure === 'قطعه' && typed.quantity <= FEW_PIECES,
  // "Tuna sandwich on two slices of toast"
  (said) =>
    isItsBread(said) &&
    said.typed.quantity <= FEW_PIECES &&
    (said.joint === 'with' || (said.typed.measure === 'شريحه' && / bread$/.test(said.typed.rest))),
];

/** What is eaten after another food. */
const NEXT: readonly Case[] = [
  // Who drinks milk after a rice pudding or a chocolate has a cup of it.
  ({ group, joint, food }) => /^(?:dessert|sweets)$/.test(group) && joint !== 'with' && MILK.test(food.id),
  // Nobody finds a whole onion in a plate of lentils.
  ({ group, added, isDish, typed, foods }) =>
    isDish && group !== 'salad' && added === 'vegetables' && isWholeOne(typed.rest, foods),
  // Who has rice to what is stuffed with it has a plate of rice.
  ({ whole, joint, added, typed }) =>
    (joint !== 'with' || /^(?:رز|ارز)/.test(typed.rest)) &&
    /^(?:rice_grain|grains)$/.test(added) &&
    /mahshi|stuffed|dolma|vine-leaves|mombar|kousa|makdous|artichoke|bayildi/.test(whole.id),
  // A boiled or browned piece of meat isn't the minced one of a dish.
  ({ whole, joint, added, roots }) =>
    joint === 'and' && added === 'meat' && / minced /i.test(whole.names.en) && roots.some(isManner),
  // And so is a piece of meat after a baked pasta that is made with mince.
  ({ whole, joint, added }) =>
    joint !== 'with' &&
    /^(?:meat|poultry|fish_seafood)$/.test(added) &&
    /bechamel-pasta|lasagna/.test(whole.id),
  // An egg beside noodles isn't the one they are made with.
  ({ whole, added }) => added === 'eggs' && /^noodles-egg/.test(whole.id),
  // A chicken after a soup of it is one more.
  ({ group, joint, added }) =>
    group === 'soup' && joint !== 'with' && /^(?:poultry|meat|fish_seafood)$/.test(added),
];

const IN_IT: readonly Case[] = [
  // "Cola with sugar" is no diet one.
  ({ whole, food, group, joint }) =>
    food.id === 'sugar-white' &&
    joint === 'with' &&
    group !== 'fruits' &&
    (whole.micros?.sugarG ?? 0) > SWEET_ANYWAY,
  // The milk of "tea with milk"
  ({ whole, roots, foods }) => {
    const told = roots.filter((root) => !isManner(root));
    return told.length > 0 && told.every((root) => namedBeside(whole, foods).roots.has(root));
  },
  // "Turkey sandwich, brown bread"
  isItsBread,
  // "Wrap with chicken" is one of chicken.
  ({ whole, group, joint, words, foods }) =>
    /^(?:sandwich|fast_food)$/.test(group) &&
    joint === 'with' &&
    words.every((word) => isCalled(whole, word, foods)),
  // The olives of "سندوتش لبنة بالخيار والزيتون" are in it anyway.
  ({ whole, group, added, words, foods }) =>
    group === 'sandwich' &&
    /^(?:vegetables|condiments)$/.test(added) &&
    words.every((word) => holds(whole, word, foods)),
  // Whatever cheese is said to be in a cheese sandwich or omelette is its own, as in "بيض بالجبنة الشيدر".
  ({ whole, group, added, joint, typed, foods }) =>
    /^(?:sandwich|eggs)$/.test(group) &&
    added === 'cheese' &&
    (joint !== undefined || /^ال/.test(typed.rest)) &&
    isCalled(whole, 'cheese', foods),
  // The omelette of "بلاليط مع بيض" lies on it.
  ({ whole, added, joint }) =>
    added === 'eggs' && joint === 'with' && / with .*(?:omelette|eggs?)\b/i.test(whole.names.en),
  // "اومليت باللبن" is made with it.
  ({ group, food, typed }) =>
    MILK.test(food.id) && /^ب/.test(typed.rest) && /^(?:eggs|dessert|main|soup|pastry)$/.test(group),
  // "Wafers with hazelnut"
  ({ whole, added, joint }) => joint === 'with' && added === 'nuts_seeds' && /^wafer/.test(whole.id),
  // "Ice cream, vanilla and chocolate"
  ({ whole, food, added, joint, typed }) =>
    /^ice-cream|^sorbet/.test(whole.id) &&
    ((/^(?:sweets|nuts_seeds)$/.test(added) && !POURED_ON.test(food.id)) ||
      /^(?:vanilla|فانيليا)$/.test(typed.rest) ||
      (added === 'fruits' && joint !== 'with' && FLAVOURS.test(food.id) && !isOneFruit(typed.rest))),
  // "Overnight oats with low-fat milk"
  ({ whole, food, joint }) => /^overnight-oats/.test(whole.id) && joint === 'with' && MILK.test(food.id),
  // A stew's own broth
  ({ food, isDish, joint, typed }) =>
    /^broth-|^eg-chicken-soup$/.test(food.id) &&
    isDish &&
    joint === 'with' &&
    /مرق|broth|stock/.test(typed.rest),
  // "Ful with corn oil"
  ({ whole, group, added, isDish, joint, foods }) =>
    added === 'oils_fats' &&
    isDish &&
    joint === 'with' &&
    !/^(?:salad|dessert)$/.test(group) &&
    holds(whole, 'oil', foods),
  // "قريش بالطماطم وزيت زيتون" is called after its oil, where a soup gets some more.
  ({ whole, added, isDish, joint, foods }) =>
    isDish && joint === 'and' && added === 'oils_fats' && isCalled(whole, 'oil', foods),
  // "Greek salad with olives"
  ({ whole, group, added, joint, words, foods }) =>
    group === 'salad' &&
    joint === 'with' &&
    added !== 'oils_fats' &&
    words.every((word) => holds(whole, word, foods)),
  // "Greek salad with olive oil" is dressed with it, where a plain one has next to none.
  ({ whole, food, group, joint, foods }) =>
    group === 'salad' &&
    joint !== undefined &&
    /^oil-|dressing/.test(food.id) &&
    holds(whole, 'oil', foods) &&
    (whole.nutrientsPer100g.fatG ?? 0) >= DRESSED_FAT,
  ({ whole, food, group, added, joint, words, foods }) =>
    group === 'soup' &&
    joint === 'with' &&
    ((/^pasta_noodles?$/.test(added) && food.meta?.kind !== 'dish') ||
      words.every((word) => holds(whole, word, foods))),
  ({ whole, food, added, joint }) =>
    /vegetable-soup/.test(whole.id) &&
    joint === 'with' &&
    (added === 'soup' || (food.meta?.kind !== 'dish' && /^(?:vegetables|legumes)$/.test(added))),
  // "مسقعة بالصلصة"
  ({ whole, food, isDish, foods }) => food.id === 'tomato-sauce' && isDish && holds(whole, 'tomato', foods),
  // "كشري عليه عدس زيادة وحمص" has no soup and no dip beside it.
  ({ whole, words, foods }) =>
    /koshary/.test(whole.id) && words.every((word) => word === 'زياده' || holds(whole, word, foods)),
  // Couscous is served with its vegetables.
  ({ whole, food, isDish, joint }) =>
    food.id === 'mixed-vegetables-boiled' &&
    isDish &&
    joint === 'with' &&
    /couscous|tajine|maftoul|saloona|margoog/.test(whole.id),
  // "Dates stuffed with almonds"
  ({ whole, added, joint }) =>
    joint === 'with' && added === 'nuts_seeds' && /-nuts$|stuffed-dates|zarda|cone$/.test(whole.id),
  // "Chili with kidney beans"
  ({ whole, added, isDish, joint, foods }) =>
    added === 'legumes' && isDish && joint === 'with' && isCalled(whole, 'beans', foods),
  // "Latte and vanilla"
  ({ group, typed }) => /^drinks?$/.test(group) && /^(?:vanilla|ب?فانيليا|بالفانيليا)$/.test(typed.rest),
  // A pinch of herbs
  ({ group, added, isDish }) => added === 'spices_herbs' && (isDish || /^drinks?$/.test(group)),
  // "أساي بول بالجرانولا والموز"
  ({ whole, added, joint, typed }) =>
    added === 'fruits' &&
    (whole.id === 'fruit-salad' ||
      (/fruit|acai|parfait/.test(whole.id) && (joint === 'with' || /^ال/.test(typed.rest)))),
  ({ whole, food, group, added, joint, words, foods }) =>
    group === 'dessert' &&
    !(joint === 'with' ? /^(?:drinks?|eggs)$/ : /^(?:drinks?|eggs|dairy|fruits|rice_grain|bread)$/).test(
      added,
    ) &&
    !(joint !== 'with' && /^dates/.test(food.id)) &&
    !/^(?:cream|butter)-|half-and-half/.test(food.id) &&
    words.every((word) => holds(whole, word, foods)),
  // "Steak with fries" comes with them.
  ({ whole, food }) => {
    const [served] = /fries|bread|garlic sauce|yogurt sauce/.exec(food.names.en.toLowerCase()) ?? [];
    return served !== undefined && / with .*$/.exec(whole.names.en)?.[0].includes(served) === true;
  },
  ({ whole, food }) => /^(?:(?:almond|coconut)-)?milk/.test(food.id) && MILKY.test(whole.id),
  // "عصير برتقان وجزر" is one of both, where "orange juice and grapes" are two foods; a whole guava isn't in it either.
  ({ whole, food, added, joint, typed }) =>
    isJuice(whole) &&
    (joint === 'with' ||
      (joint === 'and' && isArabicWord(typed.rest.charAt(0))) ||
      (joint === undefined && /smoothie|cocktail/.test(whole.id))) &&
    /^(?:fruits|vegetables|spices_herbs)$/.test(added) &&
    food.state !== 'cooked' &&
    !/potato/.test(food.id) &&
    !isOneFruit(typed.rest),
  // Fried shrimps beside a soup of them are others, and so are an onion beside one of lentils and tripe beside mombar.
  ({ whole, group, added, isDish, joint, roots, foods }) =>
    isDish &&
    DISHES.test(group) &&
    MADE_OF.test(added) &&
    (joint === 'with' || !/^(?:vegetables|meat|side)$/.test(added)) &&
    roots.every(
      (root) =>
        mainRoots(whole, foods).has(root) ||
        (group === 'rice_grain' && joint === 'with' && isManner(root) && !roots.every(isManner)),
    ),
];
