import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { animalOf } from '../foods/plate-traits';
import { isArabicWord, normalizeFoodSearch } from '../search/normalize-food-search';
import { isBare } from '../search/typed-amount';
import { type Beside, lastChanged, type Rule, sizedGrams } from './beside';
import { foodWithId, type Pantry } from './food-named';
import { foodWords, holds, isCalled } from './food-names';
import { doubted } from './how-sure';
import type { Joint } from './joints';
import { amountIn, itemOf, type MealTextItem } from './match-food';
import { CONTAINERS } from './measures';
import { MILK, MILK_AND_OATS, OTHER_MILK } from './milk-and-oats';
import { asTold, hasMeatUntold, isLacking, sameWith } from './told-and-found';
import { isIn, isJuice } from './what-is-in';
import { withoutSaid } from './without';
import { isMeat, TURNING, unjoined } from './word-kinds';

/**
 * What people put on, in or beside another food, and how much of it where they don't say: its id, the groups
 * of what it is added to, and grams.
 */
const ADDED: readonly (readonly [addition: RegExp, to: RegExp, grams: number])[] = [
  [/^(?:coconut-)?milk(?:-|$)/, /^drinks?$/, 50],
  [/^sugar-/, /^drinks?$/, 10],
  [/^milk-/, /^breakfast_cereals$/, 150],
  [/^cream-(?:eshta|whipping|cooking)/, /^drinks?$/, 15],
  [/^honey$|caramel-sauce|syrup$/, /^drinks?$/, 10],
  [/^(?:lime|lemon)$/, /./, 8],
  [/^(?:peanut|almond)-butter/, /^(?:bread|fruits|dried_fruit|grains|breakfast)$/, 20],
  [/^chocolate-(?:milk|dark|hazelnut)/, /^(?:bread|pastry|breakfast|fruits|dried_fruit|nuts_seeds)$/, 15],
  [/hummus-(?:tahini|meat)/, /^bread$/, 50],
  [/^(?:eg-)?tahini|hummus-(?:tahini|meat)/, /./, 20],
  [/^turkey-breast/, /^bread$/, 60],
  [/^(?:luncheon|salami|basterma|turkey-smoked|pastrami)/, /^sandwich$/, 30],
  [/salad-(?:baladi|green|no-oil)/, /^(?:bread|breakfast|eggs|sandwich|fast_food)$/, 50],
  [/dukkah/, /^street_food$/, 4],
  [/garlic-sauce|toum/, /^(?:sandwich|fast_food)$/, 20],
  [/^chili-con/, /^(?:sandwich|fast_food)$/, 60],
  [/pickle|amba$|^olives-/, /^(?:sandwich|fast_food)$/, 12],
  [/^cheese-(?:cottage|qarish|ricotta)/, /^(?!bread|pastry|vegetables|drinks?|cheese|fruits|sweets)/, 60],
  [/^(?:cheese-|paneer$)/, /^(?!bread|pastry|vegetables|drinks?|cheese|fruits|sweets)/, 30],
  [
    /^(?:(?:mixed-|pine-|brazil-)?[a-z]*nuts|almonds|pistachios|cashews|macadamia)(?:-|$)/,
    /^(?:dairy|grains|breakfast|dessert|salad|dried_fruit)$/,
    15,
  ],
  [
    /^(?:[a-z]+berries|mulberry|cape-gooseberry)$/,
    /^(?:vegetables|salad|dairy|grains|breakfast|breakfast_cereals|dessert|sweets)$/,
    50,
  ],
  [/^granola$/, /^dairy$/, 35],
  [/syrup$/, /^(?:dairy|grains|breakfast|breakfast_cereals)$/, 15],
  [
    /^(?:mango|pineapple|papaya|cantaloupe|pomegranate)$/,
    /^(?:dairy|cheese|grains|breakfast|breakfast_cereals|dessert|sweets)$/,
    80,
  ],
  [/^tuna-canned/, /^(?:salad|vegetables|side)$/, 80],
  [
    /^(?:eg-)?corn-(?!nuts|creamed)|^chickpeas-|beans-(?:boiled|canned)|^mung-/,
    /^(?:salad|vegetables|side|fish_seafood|sandwich|soup|pasta_noodles?)$/,
    40,
  ],
  [
    /^(?:tomato|cucumber|lettuce|(?:eg-)?(?:pepper|spinach)|mushroom|mixed-vegetables)(?:-(?!raita|dip|quiche|burger)|$)/,
    /^(?:legumes|protein_products|bread|eggs|breakfast|sandwich|fast_food|cheese)$/,
    50,
  ],
  [/^(?:onion-raw|garlic)$/, /./, 25],
  [/^(?:eg-fried-)?eggplant(?:-|$)/, /^sandwich$/, 50],
];

/** A meal with one more food, and with what that tells of the food before it. */
export function withFood(
  items: readonly MealTextItem[],
  said: MealTextItem,
  joint: Joint | undefined,
  pantry: Pantry,
): readonly MealTextItem[] {
  const before = items.at(-1);
  if (!before) return [said];
  const item = joint === 'with' && isInWithLast(before, said) ? { ...said, isIn: true } : said;
  // "Fish with onions and potatoes" has both in it.
  // The milk of "coffee with sugar and milk" is in the cup too.
  const isInCup = MILK.test(item.food.id) && before.food.id === SUGAR && before.joint === 'with';
  // Nobody drinks a second cup to a bowl of corn flakes.
  const isOnCereal = MILK.test(item.food.id) && before.food.meta?.group === 'breakfast_cereals';
  if (joint !== 'with' && isOnCereal) return withFood(items, item, 'with', pantry);
  const isWith = joint === 'with' || (isInCup && isBare(amountIn(item.phrase).amount));
  const holder = items.findLast((other) => other.joint !== 'with') ?? before;
  // The roll of "a cheese sandwich with cucumber, white roll" is its own.
  const isOfSandwich = holder.food.meta?.group === 'sandwich' && item.food.meta?.group === 'bread';
  const base = isWith || isOfSandwich ? holder : before;
  const plainer =
    brothOf(item, before.phrase, pantry) ??
    plainerBeside(isOfSalad(base) ? base.food : before.food, item, joint, pantry);
  if (plainer) {
    // There is as much rice as on the plate with its chicken.
    const plain = itemOf(item.phrase, plainer, 0);
    const grams = plainer.id === RICE_OF_BIRDS ? Math.round(RICE_SHARE * item.grams) : plain.grams;
    return withFood(items, { ...item, isFoodInDoubt: false, ...plain, grams }, joint, pantry);
  }
  const beside: Beside = {
    item,
    amount: amountIn(item.phrase).amount,
    joint,
    items,
    before,
    base,
    pantry,
  };
  for (const rule of RULES) {
    const told = rule(beside);
    if (told) return told;
  }
  return withOneMore(beside);
}

/** The chicken of "مكرونة بالمشروم والفراخ" is in the pasta as the mushrooms are, and none beside it. */
const isInWithLast = (before: MealTextItem, { phrase }: MealTextItem): boolean =>
  /^(?:pasta|salad)/.test(before.food.meta?.group ?? '') && / بال/.test(before.phrase) && /^ال/.test(phrase);

/** "Bukhari rice with 200 g of chicken" has no other chicken in it, and neither has one with half a chicken or a grilled one. */
const birdOfRice: Rule = (beside) => {
  const { item, amount, joint, before, pantry } = beside;
  const isItsBird =
    joint !== undefined &&
    (amount.grams !== undefined ||
      (amount.quantity < 1 && item.grams >= HALF_A_BIRD) ||
      (isBare(amount) &&
        (amount.rest.includes(' ') || !isMeat(amount.rest)) &&
        hasMeatUntold(before.food, before.phrase.split(' ')))) &&
    (isBird(item.food) || (joint === 'with' && isMainMeat(item.food))) &&
    before.food.meta?.group === 'rice_grain' &&
    /chicken/.test(before.food.id);
  const rice = before.food.id === SALEEG ? PLAIN_RICE : RICE_OF_BIRDS;
  const food = isItsBird ? foodWithId(rice, pantry) : undefined;
  return (
    food && [
      ...lastChanged(beside, { food, grams: Math.round(RICE_SHARE * before.grams) }),
      { ...item, joint },
    ]
  );
};

/** "كبسة مع كباب" */
const isMainMeat = (food: FoodRecord): boolean =>
  animalOf(food) !== undefined && /^(?:meat|fish_seafood|main)$/.test(food.meta?.group ?? '');

/** "فتة وربع فرخة" is a plain one with that meat. */
const meatOfFatta: Rule = (beside) => {
  const { item, amount, joint, before, pantry } = beside;
  const isItsMeat =
    joint !== undefined &&
    before.food.id === FATTA_WITH_MEAT &&
    !before.phrase.split(' ').some(isMeat) &&
    !isBare(amount) &&
    /^(?:meat|poultry)$/.test(animalOf(item.food) ?? '');
  const food = isItsMeat ? foodWithId(PLAIN_FATTA, pantry) : undefined;
  return food && [...lastChanged(beside, itemOf(before.phrase, food, 0)), { ...item, joint }];
};
const FATTA_WITH_MEAT = 'eg-fatta-meat';
const PLAIN_FATTA = 'eg-fatta-plain';

/** The legs counted behind a tray of potatoes with chicken are the chicken of it. */
const birdOfTray: Rule = (beside) => {
  const { item, amount, joint, before, pantry } = beside;
  const isItsBird =
    before.food.id === TRAY_WITH_CHICKEN &&
    animalOf(item.food) === 'poultry' &&
    (joint === 'and' || !isBare(amount));
  const food = isItsBird ? foodWithId(PLAIN_TRAY, pantry) : undefined;
  return food && [...lastChanged(beside, itemOf(before.phrase, food, 0)), { ...item, joint }];
};
const TRAY_WITH_CHICKEN = 'eg-potato-tray-chicken';
const PLAIN_TRAY = 'eg-potato-tray-plain';

/** "Kabsa with lamb" is the one with it, where the usual one has chicken in it. */
const ofAnotherMeat: Rule = (beside) => {
  const { item, amount, joint, before, pantry } = beside;
  const { kind, group = '' } = before.food.meta ?? {};
  const said = before.phrase.split(' ');
  const inside = amount.rest.split(' ');
  const isOfIt =
    joint === 'with' &&
    isBare(amount) &&
    kind === 'dish' &&
    hasMeatUntold(before.food, said) &&
    (item.isIn ||
      (inside.every((word) => isMeat(unjoined(word))) &&
        !(BAKED.test(before.food.id) && isArabicWord(amount.rest.charAt(0))) &&
        (ONE_POT.test(group) || CURRY.test(before.food.id)))) &&
    inside.some((word) => isLacking(before.food, word, said, pantry));
  return isOfIt ? lastChanged(beside, asTold(before, inside, pantry)) : undefined;
};

/** "Pad thai with tofu" has it instead of the usual chicken, of which nobody knows one without. */
const insteadOfMeat: Rule = (beside) => {
  const { item, amount, joint, before } = beside;
  const isInstead =
    joint === 'with' &&
    TURNING.test(amount.rest) &&
    !before.isFoodInDoubt &&
    ONE_POT.test(before.food.meta?.group ?? '') &&
    hasMeatUntold(before.food, before.phrase.split(' '));
  return isInstead ? [...lastChanged(beside, doubted(before, 'changed')), { ...item, joint }] : undefined;
};

/** "Okra stew with chicken" has no beef in it too. */
const meatOfStew: Rule = (beside) => {
  const { item, amount, joint, before, pantry } = beside;
  const said = before.phrase.split(' ');
  const isAnyMeat = isMeat(unjoined(amount.rest.split(' ')[0] ?? ''));
  // "بسلة بالكفتة"
  const isMadeOfIt = item.isIn === true && isMainMeat(item.food);
  const isItsMeat =
    joint === 'with' &&
    (isAnyMeat || isMadeOfIt) &&
    hasMeatUntold(before.food, said) &&
    (!isAnyMeat || animalOf(item.food) !== animalOf(before.food) || !isBare(amount));
  const food = isItsMeat ? withoutSaid(before.food, 'meat', pantry) : undefined;
  return food && [...lastChanged(beside, itemOf(before.phrase, food, 0)), { ...item, joint }];
};

/** Its meat is cooked in it or lies on it; a stew may have a chicken beside. */
const ONE_POT = /^(?:rice_grain|sandwich|fast_food|street_food|pasta_noodles?)$/;
/** "مكرونة بشاميل مع فراخ" has the chicken beside it. */
const BAKED = /bechamel-pasta|lasagna/;
const CURRY = /curry|bowl|couscous|berkoukes|seffa|moghrabieh/;

/** "كبسة ولحم" and "فتة وفراخ" have one meat: who says the dish alone tells behind it which one was in it. */
const meatOfPot: Rule = (beside) => {
  const { amount, joint, before, pantry } = beside;
  const inside = amount.rest.split(' ');
  const isOfIt =
    joint === 'and' &&
    isBare(amount) &&
    inside.every(isMeat) &&
    (before.food.meta?.group === 'rice_grain' || SERVED_WITH_MEAT.test(before.food.id)) &&
    hasMeatUntold(before.food, before.phrase.split(' '));
  const told = isOfIt ? asTold(before, inside, pantry) : undefined;
  // What nobody cooks so lies beside it.
  return told && !(told.isFoodInDoubt && !before.isFoodInDoubt) ? lastChanged(beside, told) : undefined;
};
const SERVED_WITH_MEAT = /fatta|mansaf/;

/** The broth of what was boiled: "لحمة مسلوقة وشوربتها". */
const brothOf = (soup: MealTextItem, meat: string, pantry: Pantry): FoodRecord | undefined =>
  soup.food.meta?.group === 'soup' && hasMeatUntold(soup.food, soup.phrase.split(' '))
    ? sameWith(soup, meat.split(' ').find(isMeat) ?? '', pantry)
    : undefined;

/** "صيادية وسمك بوري" has one fish. */
const fishOfRice: Rule = (beside) => {
  const { item, joint, before, pantry } = beside;
  const isItsFish =
    joint !== undefined &&
    before.food.id === RICE_WITH_FISH &&
    animalOf(item.food) === 'fish' &&
    !before.phrase.split(' ').some(isMeat);
  const food = isItsFish ? foodWithId(RICE_OF_FISH, pantry) : undefined;
  return food && [...lastChanged(beside, itemOf(before.phrase, food, 0)), { ...item, joint }];
};
const RICE_WITH_FISH = 'eg-sayadeya-fish';
const RICE_OF_FISH = 'eg-sayadeya-rice';

const ofItsBroth: Rule = (beside) => {
  const food = brothOf(beside.before, beside.item.phrase, beside.pantry);
  return food && withFood(lastChanged(beside, { food }), beside.item, beside.joint, beside.pantry);
};

/** "فراخ محمرة حتة صدر" and "بط، خدت منه الورك" tell which part of the bird it was. */
const partOfBird: Rule = (beside) => {
  const { item, amount, joint, items, before } = beside;
  const isOfIt =
    (joint === undefined || (joint === 'with' && /^ال/.test(amount.rest))) &&
    PART_ALONE.test(amount.rest) &&
    animalOf(before.food) === 'poultry' &&
    isBare(amountIn(before.phrase).amount);
  // A plate of potatoes with a thigh is no smaller for it.
  if (isOfIt && before.food.meta?.kind === 'dish') return items;
  return isOfIt ? lastChanged(beside, { grams: item.grams }) : undefined;
};
const PART_ALONE = /^(?:ال)?(?:صدر|ورك|جناح|دبوس|فخد|فخذ|breast|leg|thigh|drumstick)(?: -\S+)*$/;

/** "Tuna salad with a tin of tuna" is a salad with one. */
const measuredInSalad: Rule = ({ item, amount, joint, items, base, pantry }) => {
  const isOfIt =
    isOfSalad(base) && joint === 'with' && !isBare(amount) && isCalled(base.food, amount.rest, pantry.foods);
  const food = isOfIt && base.food.id !== GREEN_SALAD ? foodWithId(GREEN_SALAD, pantry) : undefined;
  if (!food) return undefined;
  const plain = { ...base, food, grams: defaultServingGrams(food) };
  return [...items.map((other) => (other === base ? plain : other)), { ...item, joint }];
};

const isOfSalad = ({ food }: MealTextItem): boolean => food.meta?.group === 'salad';

/** "Scrambled eggs, 2 eggs" tells how many are in it. */
const eggsCounted: Rule = ({ amount, joint, items }) => {
  const isCount = joint === undefined && amount.amount === 'count' && EGGS.test(amount.rest);
  const made = isCount ? items.findLast(isOfEggs) : undefined;
  if (!made) return undefined;
  // The eggs of a dish with more in it are in its plate.
  if (!made.food.id.startsWith('egg-')) return items;
  const phrase = `${amount.quantity} egg ${normalizeFoodSearch(made.food.names.en)}`;
  const { grams } = itemOf(phrase, made.food, 0);
  return items.map((other) => (other === made ? { ...made, grams } : other));
};

/** "2 eggs with spinach, scrambled" are those eggs. */
const eggsMade: Rule = ({ item, items }) => {
  const isMade = HOW_EGGS_ARE.test(item.phrase) && item.food.meta?.group === 'eggs';
  const plain = isMade ? items.findLast(({ food }) => food.id === PLAIN_EGG) : undefined;
  if (!plain) return undefined;
  const { food, grams } = itemOf(`${plain.grams / EGG_GRAMS} ${item.phrase} egg`, item.food, 0);
  return items.map((other) => (other === plain ? { ...plain, food, grams } : other));
};
const HOW_EGGS_ARE = /^(?:scrambled|fried|poached)$/;
const PLAIN_EGG = 'egg-hard-boiled';
const EGG_GRAMS = 50;

const EGGS = /^(?:eggs?|بيض\S*)(?: -\S+)*$/;
const isOfEggs = ({ food, amount, quantity }: MealTextItem) =>
  /^egg-(?:omelette|scrambled|fried(?!-rice)|poached)|omelette$/.test(food.id) &&
  amount === 'serving' &&
  quantity === 1;

/** Spaghetti with meatballs has no other sauce, whichever of them is said first. */
const plainSpaghetti = (
  { food, phrase }: MealTextItem,
  { meta }: FoodRecord,
  joint: Joint | undefined,
  pantry: Pantry,
): FoodRecord | undefined =>
  joint &&
  food.id === 'spaghetti-bolognese' &&
  !/bolog|بولون/.test(phrase) &&
  /^(?:main|meat|poultry|fish_seafood)$/.test(meta?.group ?? '')
    ? foodWithId('spaghetti-cooked', pantry)
    : undefined;

const spaghettiBefore: Rule = (beside) => {
  const { item, joint, before, pantry } = beside;
  const food = plainSpaghetti(before, item.food, joint, pantry);
  return food && withFood(lastChanged(beside, itemOf(before.phrase, food, 0)), item, joint, pantry);
};

/** Half a loaf with shawarma in it is half a sandwich of it. */
const inItsBread: Rule = (beside) => {
  const { item, amount, joint, before } = beside;
  const isIn = joint === 'with' && isBare(amount) && item.food.meta?.group === 'sandwich';
  if (!isIn || before.food.meta?.group !== 'bread') return undefined;
  return lastChanged(beside, {
    ...item,
    joint: before.joint,
    grams: Math.round(before.quantity * item.grams),
  });
};

/** A plate of sausage is more than a roll holds. */
const heldInBread: Rule = (beside) => {
  const { item, joint, items, before } = beside;
  const isHeld =
    item.isIn &&
    item.food.meta?.group === 'bread' &&
    PUT_IN_BREAD.test(before.food.meta?.group ?? '') &&
    isBare(amountIn(before.phrase).amount);
  const grams = Math.round(MOST_IN_BREAD * item.grams);
  return isHeld && before.grams > grams
    ? [...items.slice(0, -1), { ...before, grams }, { ...item, joint }]
    : undefined;
};
const PUT_IN_BREAD = /^(?:meat|poultry|fish_seafood|main|street_food|breakfast)$/;
const PUT_IN_IT = /^(?:meat|poultry|fish_seafood|main|street_food|breakfast|legumes|vegetables|side)$/;
/** Beside its own weight */
const MOST_IN_BREAD = 1.6;

/** "Without potatoes and carrots" */
const leftOutToo: Rule = (beside) => {
  const { amount, joint, before, pantry } = beside;
  const isLeftOut = joint === 'and' && isBare(amount) && WITHOUT_MORE.test(before.phrase);
  return isLeftOut && foodWords(amount.rest).every((word) => holds(before.food, word, pantry.foods))
    ? lastChanged(beside, doubted(before, 'changed'))
    : undefined;
};

const WITHOUT_MORE = /(?:من غير|بدون|بلا|without|no) \S+$/;

/** "Peanut butter sandwich on brown bread" has no white toast. */
const itsOtherBread: Rule = (beside) => {
  const { item, joint, before } = beside;
  const areBreads = [before, item].every(({ food }) => food.meta?.group === 'bread');
  return areBreads && joint === 'with' && before.confidence === 'low'
    ? lastChanged(beside, { ...item, joint: before.joint })
    : undefined;
};

const cheeseOnBurger: Rule = (beside) => {
  const { item, amount, before, pantry } = beside;
  const isOnIt =
    before.food.id === 'beef-burger' &&
    item.food.meta?.group === 'cheese' &&
    isBare(amount) &&
    !/بيض|white|قريش|areesh/.test(item.phrase);
  const food = isOnIt ? foodWithId('cheeseburger', pantry) : undefined;
  return (
    food && lastChanged(beside, { food, grams: Math.round(before.quantity * defaultServingGrams(food)) })
  );
};

const inBase: Rule = ({ item, amount, joint, items, before, base, pantry }) => {
  // The butter behind "soup with bread" is on the bread.
  const isOnBread = before.food.meta?.group === 'bread';
  // "Greek salad with feta and olives", "قريش بالطماطم والخيار وزيت زيتون"
  const whole =
    joint === 'and' && before.joint === 'with' ? items.findLast((one) => one.joint !== 'with') : undefined;
  const isOfWhole = whole && (isOfSalad(whole) || /^oil-/.test(item.food.id));
  if (isOfWhole && isIn(whole.food, item.food, amount, isOfSalad(whole) ? 'with' : joint, pantry))
    return items;
  return base !== before && !isOnBread && isIn(base.food, item.food, amount, joint, pantry)
    ? items
    : undefined;
};

const inLast: Rule = (beside) => {
  const { item, amount, joint, before, pantry } = beside;
  // "Juice and a banana", where "orange juice and carrots" is one of both
  const isKindAlone = KIND_ALONE.test(before.phrase);
  const isItsFlavour = isKindAlone && joint === undefined;
  if (isKindAlone && joint === 'and') return undefined;
  // "Chocolate ice cream, a kiwi", where "ايس كريم شوكولاته ومانجا" are two flavours of it
  const isListed = joint === 'and' && !/(?:cream|كريم)$/.test(before.phrase);
  const isFlavoured = ICES.test(before.food.id) && before.phrase.split(' ').length > 2 && !isListed;
  if (isFlavoured && item.food.meta?.group === 'fruits' && joint !== 'with') return undefined;
  if (!isIn(before.food, item.food, amount, isItsFlavour ? 'and' : joint, pantry)) return undefined;
  return lastChanged(beside, {
    // A mocha isn't known without its milk.
    ...(OTHER_MILK.test(item.food.id) && doubted(before, 'changed')),
    // "لاتيه مع حليب شوفان وسط" is a medium latte.
    ...(amount.size && { grams: sizedGrams(before.food, amount.size) }),
    ...(isItsFlavour && { phrase: `${before.phrase} ${item.phrase}` }),
  });
};

const ICES = /^(?:ice-cream|sorbet)/;
const KIND_ALONE = /^(?:عصير|ايس كريم|juice|ice cream)$/;

/** The spoons said behind a sweet tea are its sugar. */
const sugarMeasured: Rule = (beside) => {
  const { item, joint, before, pantry } = beside;
  const food = item.food.id === SUGAR ? withoutSaid(before.food, 'sugar', pantry) : undefined;
  const grams = Math.max(before.grams - item.grams, before.grams / 2);
  return food && [...lastChanged(beside, { food, grams }), { ...item, joint }];
};

/** The cheese that is measured behind a cheese omelette is the one in it. */
const cheeseMeasured: Rule = (beside) => {
  const { item, amount, joint, items, before, pantry } = beside;
  const isOfIt = joint !== undefined && item.food.meta?.group === 'cheese' && !isBare(amount);
  // "A cheese toastie with 30 g cheddar" weighs no more.
  const isItsOwn = before.food.meta?.group === 'sandwich' && isCalled(before.food, 'cheese', pantry.foods);
  if (isOfIt && joint === 'with' && isItsOwn && item.grams <= before.grams / 2) return items;
  const food =
    isOfIt && before.food.meta?.group === 'eggs' ? withoutSaid(before.food, 'cheese', pantry) : undefined;
  const grams = Math.max(before.grams - item.grams, before.grams / 2);
  return food && [...lastChanged(beside, { food, grams }), { ...item, joint }];
};

/** What a food may tell of those before it; the first that knows has its way. */
const RULES: readonly Rule[] = [
  birdOfRice,
  fishOfRice,
  meatOfFatta,
  birdOfTray,
  partOfBird,
  ofAnotherMeat,
  meatOfStew,
  insteadOfMeat,
  meatOfPot,
  ofItsBroth,
  measuredInSalad,
  eggsCounted,
  eggsMade,
  spaghettiBefore,
  inItsBread,
  heldInBread,
  leftOutToo,
  itsOtherBread,
  cheeseOnBurger,
  ...MILK_AND_OATS,
  inBase,
  inLast,
  sugarMeasured,
  cheeseMeasured,
];

function withOneMore(beside: Beside): readonly MealTextItem[] {
  const { item, amount, joint, items, before, base, pantry } = beside;
  // Nobody puts milk into a Turkish coffee.
  const large = MILK.test(item.food.id) && TINY_COFFEE.test(base.food.id) && foodWithId(LARGE_COFFEE, pantry);
  const others = large
    ? items.map((one) => (one === base ? { ...one, food: large, grams: defaultServingGrams(large) } : one))
    : items;
  // The nuts of "yogurt with honey and nuts" are on the yogurt.
  const holder = before.food.meta?.group === 'bread' ? before : base;
  // "A little milk" in a coffee is no half a cup of it.
  const isLittle = amount.measure === A_LITTLE;
  const usual = isLittle ? { ...item, grams: defaultServingGrams(item.food) } : item;
  const added = isBare(amount) || isLittle ? gramsAdded(holder, usual, joint) : item.grams;
  const isSecondFilling =
    joint === 'and' &&
    isBare(amount) &&
    before.joint === 'with' &&
    items.at(-2)?.food.meta?.group === 'bread' &&
    [before, item].every(isSliced);
  const grams = Math.min(
    added,
    isLittle ? item.grams : added,
    isSecondFilling ? SECOND_FILLING_GRAMS : added,
  );
  return [...others, { ...item, joint, grams }];
}

/** "توست بجبنة ولانشون" holds less of each. */
const isSliced = ({ food }: MealTextItem): boolean => food.meta?.group === 'cheese' || COLD_CUT.test(food.id);
const SECOND_FILLING_GRAMS = 30;

/** Spinach with eggs is no stew of it, and "حمص" in a salad no dip. */
function plainerBeside(beside: FoodRecord, item: MealTextItem, joint: Joint | undefined, pantry: Pantry) {
  const { food, phrase } = item;
  const { id, meta } = beside;
  if (food.id === TAHINI_DIP && /honey/.test(id)) return foodWithId('tahini', pantry);
  // Nobody grills the corn of a salad, a pasta or a rice.
  if (
    food.id === 'eg-corn-grilled' &&
    (/^(?:salad|pasta|rice_grain)/.test(meta?.group ?? '') || /canned|pizza/.test(id))
  )
    return foodWithId('corn-canned', pantry);
  // The potatoes of "kofta with a tray of potatoes" come without a second meat.
  if (
    food.id === TRAY_WITH_CHICKEN &&
    /^(?:meat|poultry|fish_seafood|main)$/.test(meta?.group ?? '') &&
    !/فراخ|دجاج|chicken/.test(phrase)
  )
    return foodWithId(PLAIN_TRAY, pantry);
  // Half a chicken with its rice is no second chicken, and neither is "سمك ورز بخاري".
  if (
    (isBird(beside) || (isMainMeat(beside) && /(?:^| )(?:ا?رز|rice)(?= |$)/.test(phrase))) &&
    food.meta?.group === 'rice_grain' &&
    /chicken/.test(food.id) &&
    isBare(amountIn(phrase).amount) &&
    (joint === 'with' || !phrase.split(' ').some(isMeat))
  )
    return foodWithId(RICE_OF_BIRDS, pantry);
  if (food.id === RICE_WITH_FISH && animalOf(beside) === 'fish') return foodWithId(RICE_OF_FISH, pantry);
  // "Lamb chops with couscous"
  if (
    joint &&
    food.meta?.kind === 'dish' &&
    /couscous/.test(food.id) &&
    /^(?:meat|poultry|fish_seafood|main)$/.test(meta?.group ?? '') &&
    !phrase.includes(' ')
  )
    return foodWithId('couscous-cooked', pantry);
  const spaghetti = plainSpaghetti(item, beside, joint, pantry);
  if (spaghetti) return spaghetti;
  const isWithGrains =
    joint !== undefined && (/koshary/.test(id) || /^(?:salad|grains|legumes)$/.test(meta?.group ?? ''));
  const { measure, rest } = amountIn(phrase).amount;
  // "Tabbouleh and a plate of hummus" are two plates.
  const isOfMezze = /^lev-/.test(id) || measure === 'طبق';
  if (isWithGrains && !isOfMezze && food.id !== CHICKPEAS && rest === 'حمص')
    return foodWithId(CHICKPEAS, pantry);
  if (joint && isJuice(beside) && !phrase.includes(' ')) return foodWithId(STEWED.get(food.id), pantry);
  if (joint !== 'with') return undefined;
  // "ويكا بالموزة" is cooked with a shank, and no banana.
  if (
    item.isIn &&
    food.id === 'banana' &&
    /موزه$/.test(phrase) &&
    /^(?:stew|soup|rice_grain|street_food)$/.test(meta?.group ?? '')
  )
    return foodWithId('beef-boiled', pantry);
  // On another dish it is the sauce alone.
  if (food.id === 'eg-bechamel-pasta' && !/مكرون|pasta/.test(phrase))
    return foodWithId('eg-bechamel-sauce', pantry);
  // "رز بالبسلة" is cooked with peas, and no stew of them.
  const isCookedWith = item.isIn && /^(?:rice_grain|salad|pasta)/.test(meta?.group ?? '');
  return isCookedWith || /^(?:eggs|meat|poultry)$/.test(meta?.group ?? '')
    ? foodWithId(STEWED.get(food.id), pantry)
    : undefined;
}

/** Who has a chicken to their peas has no beef in them. */
export const withMeatOnce = <Item extends MealTextItem>(
  items: readonly Item[],
  pantry: Pantry,
): readonly Item[] =>
  items.map((item, place) => {
    const start = items.findLastIndex(({ joint }, at) => at <= place && joint === undefined);
    const next = items.findIndex(({ joint }, at) => at > place && joint === undefined);
    const isBesideMeat = items
      .slice(Math.max(0, start), next < 0 ? undefined : next)
      .some(({ food }) => food.meta?.group === 'meat' || isBird(food) || GRILLED.test(food.id));
    const food =
      isBesideMeat && hasMeatUntold(item.food, item.phrase.split(' '))
        ? withoutSaid(item.food, 'meat', pantry)
        : undefined;
    const serving = defaultServingGrams(item.food);
    const plain = food ? defaultServingGrams(food) : 0;
    // Green beans without meat are a side dish, and no plate of them.
    return food && plain > serving / 2
      ? { ...item, food, grams: Math.round((item.grams / serving) * plain) }
      : item;
  });

const GRILLED = /^eg-(?:kofta|kebab)-grilled$/;

const isBird = ({ id, meta }: FoodRecord): boolean =>
  meta?.group === 'poultry' ||
  /chicken-(?:grilled|boiled|oven|fried\S*)$|charcoal-chicken|^fried-chicken/.test(id);

const HALF_A_BIRD = 250;
const RICE_OF_BIRDS = 'eg-rice-yellow-basmati';
/** Its rice is white. */
const SALEEG = 'sa-saleeg-chicken';
const PLAIN_RICE = 'eg-white-rice';
const RICE_SHARE = 0.75;
const GREEN_SALAD = 'eg-salad-baladi';
const TAHINI_DIP = 'eg-tahini-dip';
const CHICKPEAS = 'chickpeas-boiled';
const STEWED: ReadonlyMap<string, string> = new Map([
  ['eg-spinach-meat', 'spinach-boiled'],
  ['eg-peas-meat', 'peas-boiled'],
  ['eg-zucchini-tomato', 'zucchini-boiled'],
]);

const SUGAR = 'sugar-white';
const A_LITTLE = 'شويه';
const TINY_COFFEE = /^coffee-turkish|^gulf-arabic-coffee/;
const LARGE_COFFEE = 'coffee-americano';

const BREWED = /coffee|tea|latte|chocolate/;
const SEASONING = /^(?:oils_fats|condiments|spices_herbs)$/;
const HELD_IN_BREAD = /^(?:bread|sandwich|fast_food)$/;
/** "خيارة" */
const ONE_OF_THEM = /(?:^| )(?:خيار|جزر|بصل|طماطماي|بندوراي|فلفلاي)ه(?= |$)/;
const ROLL = 'bread-fino';
const EATEN_BESIDE = /^(?:bread|drinks?)$/;
const BESIDE_ANY = /^(?:rice_grain|drinks?)$/;
/** What goes on each of several breads. */
const SPREAD: readonly (readonly [spread: RegExp, grams: number])[] = [
  [/^(?:honey$|black-honey|jam)/, 10],
  [/^(?:cashew-)?butter/, 5],
  [/^chocolate-spread$/, 10],
];

/** What goes between two slices, beside what the sandwich is called after. */
const FILLING_GRAMS = 60;
const OFF_A_PLATE = /fatta|mahshi|stuffed|stew|tray|dolma|vine-leaves|artichoke/;
/** Nobody eats it beside a sandwich. */
const COLD_CUT = /luncheon|basterma|pastrami|salami|smoked/;

/** What is in a few spoons of rice or half a sandwich is less than what is in a plate or a whole one. */
function gramsAdded(before: MealTextItem, item: MealTextItem, joint: Joint | undefined): number {
  const { food } = item;
  const group = before.food.meta?.group ?? '';
  const isFilling =
    (group === 'sandwich' || /pizza/.test(before.food.id)) &&
    /^(?:meat|poultry|main)$/.test(food.meta?.group ?? '') &&
    !OFF_A_PLATE.test(food.id) &&
    (joint === 'with' || COLD_CUT.test(food.id));
  const onPlate = gramsOnPlate(before, item, joint);
  // "نص رغيف بالتونة" holds no whole tin.
  if (group === 'bread' && item.isIn && PUT_IN_IT.test(food.meta?.group ?? ''))
    return Math.min(onPlate, Math.round(MOST_IN_BREAD * before.grams));
  const grams = isFilling ? Math.min(onPlate, FILLING_GRAMS) : onPlate;
  const isMixed = isFilling || (item.isIn && /^(?:rice_grain|grains|pasta)/.test(group));
  const share = isMixed ? Math.min(1, before.grams / defaultServingGrams(before.food)) : 1;
  return Math.max(1, Math.round(grams * share));
}

/** What one adds of a food where no amount was said. */
function gramsOnPlate(before: MealTextItem, item: MealTextItem, joint: Joint | undefined): number {
  const { food, grams, phrase } = item;
  const { meta } = before.food;
  const group = meta?.group ?? '';
  const isSpreadOn = group === 'bread' || /^(?:pancakes|waffle)/.test(before.food.id);
  const [, spread = 0] = (isSpreadOn && SPREAD.find(([form]) => form.test(food.id))) || [];
  if (spread) return Math.max(grams, spread * before.quantity);
  // Sausage in a pasta is no plate of sausage.
  const isDish = [meta, food.meta].some((one) => one?.kind === 'dish');
  // "A spoon of ghee in the rice" lies in a whole plate of it.
  if ((SEASONING.test(group) || before.food.id === SUGAR) && !SEASONING.test(food.meta?.group ?? ''))
    return grams;
  // Bread is dipped into a whole plate of it.
  const isDipped = group === 'bread' && before.food.id !== ROLL && food.meta?.group === 'stew';
  if (
    item.isIn &&
    isDish &&
    !isDipped &&
    !BESIDE_ANY.test(group) &&
    !EATEN_BESIDE.test(food.meta?.group ?? '')
  )
    return Math.round(grams / 2);
  const isSaidSo =
    grams !== defaultServingGrams(food) ||
    ONE_OF_THEM.test(phrase) ||
    (food.meta?.kind === 'dish' && food.meta.group !== 'stew' && !HELD_IN_BREAD.test(group));
  // "رز بلبن ومكسرات" has them on it.
  const isOnDessert = group === 'dessert' && food.meta?.group === 'nuts_seeds';
  if (isSaidSo || (joint !== 'with' && !isOnDessert && !/^drinks?$/.test(group))) return grams;
  // Each of several loaves has cheese of its own.
  if (group === 'bread' && food.meta?.group === 'cheese')
    return Math.round(Math.max(grams, Math.min(grams * before.quantity, before.grams / 2)));
  // Who drinks a cola and a milk has a glass of each.
  if (MILK.test(food.id) && /^drinks?$/.test(group) && !BREWED.test(before.food.id)) return grams;
  // "Orange juice and tea with milk" are two cups, and chicken in coconut milk is in none.
  const isOther = /^drinks?$/.test(food.meta?.group ?? '') || food.meta?.kind === 'dish';
  if (isOther && !MILK.test(food.id) && /^drinks?$/.test(group)) return grams;
  const [, , added] = ADDED.find(([addition, to]) => addition.test(food.id) && to.test(group)) ?? [];
  if (added === undefined) return grams;
  const several = Math.max(1, before.quantity);
  const ofSlices = (grams * Math.max(2, several)) / 2;
  // Half a bowl of cereal has half of the milk.
  const bowls = amountIn(before.phrase).amount;
  if (group === 'breakfast_cereals' && MILK.test(food.id) && CONTAINERS.has(bowls.measure))
    return Math.round(added * bowls.quantity);
  // Each cup has its own sugar and milk, and several toasts share a box of tuna.
  return /^drinks?$/.test(group)
    ? Math.min(added, grams) * several
    : Math.min(group === 'bread' ? added * several : added, /butter/.test(food.id) ? ofSlices : grams);
}
