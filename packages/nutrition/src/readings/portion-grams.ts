import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { MEASURE_WORDS } from '../search/amount-words';
import { eatenShare } from './bought-weight';
import { LARGE_SPOON_ML, SMALL_SPOON_ML, usualGrams } from './cups-and-spoons';
import { SIZE_WORDS } from './meal-text-words';
import {
  A_LITTLE,
  ALIKE,
  BALL,
  CONTAINERS,
  CUP,
  FINGER,
  HANDFUL,
  ONE,
  PIECE,
  PIECES,
  PLATES,
  SERVED,
  SLICE,
  SPOON,
} from './measures';
import { type NamedPortion, namedPortions, type SizedAmount, typedSize } from './named-portions';
import { A_BERRY, comesInPieces, isCountedSo, isSaid, oneOf, oneOfMany, portionFor } from './own-portions';
import { BIRD, isOfABird } from './whole-birds';

/** Edible grams, and whether the food tells them of such an amount. */
export type Weight = { readonly grams: number; readonly isKnown: boolean };

/** Of nuts or cheese, where one of salt is a pinch. */
const SPRINKLE_GRAMS = 10;
const SPRINKLED = /(?:^| )(?:رشه|sprinkle)(?= |$)/;
const VENTI_ML = 590;
const MOST_EATEN = 5000;
/** Of what nobody weighed, and nobody drinks */
const MOST_SERVED = 2500;
/** Beside the usual one, of what has no sizes of its own. */
export const SMALL = 0.7;
export const LARGE = 1.35;
const SIZE_SHARES: ReadonlyMap<string | undefined, number> = new Map([
  ['صغير', SMALL],
  ['small', SMALL],
  ['كبير', LARGE],
  ['large', LARGE],
  ['عايلي', 2],
  ['family', 2],
  ['mini', 0.4],
]);

/** What one has of one's own is small, and is no medium one to share. */
const PIZZAS: ReadonlyMap<string | undefined, number> = new Map([
  [undefined, 480],
  ['صغير', 300],
  ['small', 300],
  ['وسط', 690],
  ['medium', 690],
  ['كبير', 950],
  ['large', 950],
  ['عايلي', 1200],
  ['family', 1200],
]);

/** More are grams. */
const MOST_PIZZAS = 10;

const MEDIUM: ReadonlySet<string | undefined> = new Set(['وسط', 'medium']);

/** Less is no meal on a plate of its own. */
const PLATEFUL = 140;
/** What is otherwise eaten by the piece or the spoon, by its group. */
const LEAST_ON_A_PLATE: ReadonlyMap<string, number> = new Map([
  ['breakfast_cereals', 40],
  ['cheese', 100],
  ['condiments', 80],
  ['dried_fruit', 80],
  ['fruits', 180],
  ['legumes', 200],
  ['nuts_seeds', 60],
  ['sweets', 50],
]);
const LEAST_OF_COOKED_VEGETABLES = 150;
/** Servings of what one eats little of */
const MOST_ON_A_PLATE = 4;
const MOST_PLATES_EATEN = 10;

/** Fewer are no grams. */
const LEAST_WEIGHED = 50;
const BREWED = /coffee|tea|hot-chocolate/;

/** What a typed amount of a food weighs: its own portions tell what a cup, a handful or a half of it is. */
export function weightOf(phrase: string, typed: SizedAmount, food: FoodRecord): Weight {
  const weight = weightSaid(phrase, typed, food);
  const isWeighed = typed.grams !== undefined || typed.ml !== undefined;
  return isWeighed || weight.grams <= MOST_EATEN
    ? weight
    : { grams: defaultServingGrams(food), isKnown: false };
}

function weightSaid(phrase: string, typed: SizedAmount, food: FoodRecord): Weight {
  const { quantity, grams, ml, measure, size } = typed;
  if (SPRINKLED.test(phrase) && !/^(?:spices_herbs|condiments)$/.test(food.meta?.group ?? ''))
    return { grams: SPRINKLE_GRAMS * Math.max(1, quantity), isKnown: false };
  if (grams !== undefined) {
    // "Soup, weighed 70 kg today"
    if (grams > MOST_EATEN) return { grams: defaultServingGrams(food), isKnown: false };
    const share = eatenShare(phrase, food);
    return { grams: grams * share, isKnown: share === 1 };
  }
  if (ml !== undefined) return { grams: ml * (food.densityGPerMl ?? 1), isKnown: true };
  // Two spoons of coffee are in one cup of it.
  if (measure === SPOON && food.meta?.group === 'drinks' && BREWED.test(food.id))
    return { grams: defaultServingGrams(food), isKnown: false };
  const sold = soldWeight(phrase, typed, food);
  if (sold) return { grams: sold, isKnown: true };
  // The largest of a café's cups
  if (size === 'venti') return { grams: VENTI_ML * quantity, isKnown: true };
  // A small one is eaten whole, and slices are told.
  const pizza = size || typed.amount === 'count' || quantity < 1 ? PIZZAS.get(size) : undefined;
  if (pizza && !measure && quantity < MOST_PIZZAS && /pizza/.test(food.id))
    return { grams: pizza * quantity, isKnown: size !== undefined };
  const plain = unsizedWeight(typedSize(phrase).rest, { ...typed, size: undefined }, food);
  // "A small cola 250" tells what is in it.
  const isWeighed = quantity >= LEAST_WEIGHED && plain.grams === quantity;
  return size && !isWeighed ? sizedWeight(plain, typed, food) : plain;
}

/** What is sold under a name weighs what it does: a bar, a bag of small ones, or so many of them. */
function soldWeight(
  phrase: string,
  { amount, measure, quantity, size }: SizedAmount,
  { meta }: FoodRecord,
): number | undefined {
  const said = new Set(phrase.split(' ').map(oneOf));
  const called = (meta?.products ?? [])
    .flatMap(({ names, ...grams }) => names.map((name) => ({ ...grams, words: name.split(' ') })))
    .filter(({ words }) => words.every((word) => said.has(oneOf(word))))
    .sort((one, other) => other.words.length - one.words.length)[0];
  if (!called) return undefined;
  // The bar of "a mars bar" is its name.
  const isNamed = measure !== undefined && called.words.some((word) => MEASURE_WORDS.get(word) === measure);
  const isPacket = !isNamed && (CONTAINERS.has(measure) || (!measure && amount === 'serving'));
  if (measure && !isNamed && !isPacket && !SINGLE.has(measure)) return undefined;
  // A "mini" one is called so.
  const isSizeNamed = called.words.some((word) => SIZE_WORDS.get(word) === size);
  const share = isSizeNamed ? 1 : (SIZE_SHARES.get(size) ?? 1);
  return ((isPacket && called.packet) || called.one) * quantity * share;
}

const SINGLE = new Set([ONE, PIECE, 'قالب']);

/** A large one is heavier than the usual one, whatever sizes the food comes in. */
function sizedWeight(plain: Weight, { quantity, measure, size }: SizedAmount, food: FoodRecord): Weight {
  const portions = namedPortions(food);
  const share = SIZE_SHARES.get(size) ?? 1;
  const isInOrder = (grams: number) =>
    share === 1 ||
    measure === SPOON ||
    (share < 1 ? grams <= plain.grams : grams > plain.grams && grams <= MOST_LARGER * plain.grams);
  const usual = defaultServingGrams(food);
  const ofSize = portions.filter(
    (portion) => portion.size === size && portion.quantity === 1 && (measure || portion.measure !== SPOON),
  );
  const own = [measure, ...(ALIKE.get(measure) ?? [])]
    .flatMap((wanted) => ofSize.filter((portion) => portion.measure === wanted))
    .concat(measure ? [] : ofSize)
    .find(({ one }) => isInOrder(one * quantity));
  if (own) return { grams: own.one * quantity, isKnown: true };
  // A small latte is the usual one, where there are medium and large ones too.
  const isSmallest =
    share < 1 &&
    food.meta?.group === 'drinks' &&
    portions.some((portion) => MEDIUM.has(portion.size) && portion.all > usual);
  if (isSmallest) return plain;
  const isSmallSpoon = measure === SPOON && share < 1;
  return { ...plain, grams: plain.grams * (isSmallSpoon ? SMALL_SPOON_ML / LARGE_SPOON_ML : share) };
}

const MOST_LARGER = 4;
/** Pieces, without their number. */
const SEVERAL =
  /^(?:علب|صوابع|اصابع|شرايح|شرائح|قطع|حبات|اقراص|مكعبات|مربعات|مثلثات|حلقات|slices|pieces|fingers|cubes|rings)(?= )/;
/** "Toast with a poached egg", where scrambled ones are two. */
const ONE_EGG = /^(?:.* )?(?<!scrambled )egg$/;
const EGG_SAID = /egg|بيض/;
/** Of the cuts; one of celery is a whole stalk. */
const STICKS = /(?:^| )(?<!celery )(?:sticks?|batons?)(?= |$)/;

function unsizedWeight(phrase: string, typed: SizedAmount, food: FoodRecord): Weight {
  const { quantity } = typed;
  const ofOne = weightOfPieces(phrase, typed, food);
  if (ofOne) return ofOne;
  const usual = defaultServingGrams(food);
  // "4 carrot sticks"
  if (typed.amount === 'count' && !typed.measure && food.meta?.group === 'vegetables' && STICKS.test(phrase))
    return unsizedWeight(phrase.replace(STICKS, ''), { ...typed, measure: FINGER }, food);
  const { measure } = typed;
  if (measure === SERVED) return { grams: quantity * usual, isKnown: true };
  const portions = namedPortions(food);
  if (measure === A_LITTLE) return { grams: littleOf(food, portions), isKnown: false };
  // "One omelette" is no omelette of one egg.
  const isOfEggs = !measure && (typed.amount === 'count' || quantity < 1) && /omelette|eggah/.test(food.id);
  if (isOfEggs && !EGG_SAID.test(phrase)) return { grams: quantity * usual, isKnown: true };
  const isOneEgg = ONE_EGG.test(phrase) && food.meta?.group === 'eggs';
  const served =
    typed.amount === 'serving' && quantity === 1 && !isOneEgg
      ? servedAs(phrase, measure, food, portions)
      : undefined;
  if (served !== undefined) {
    const isUnsaid = !measure && served === usual && isEatenWholeToo(food, portions);
    return { grams: served, isKnown: !isUnsaid };
  }
  if ((!measure || measure === ONE) && isOfABird(phrase, quantity, food, portions))
    return { grams: BIRD * quantity, isKnown: true };
  if (!measure && isOfAKilo(phrase, quantity, food)) return { grams: 1000 * quantity, isKnown: false };
  // Nobody who had a part of a whole joint had a part of a slice.
  const isOfAJoint =
    !measure && quantity < 1 && JOINTS.test(phrase) && /^(?:meat|poultry)$/.test(food.meta?.group ?? '');
  if (isOfAJoint) return { grams: usual, isKnown: false };
  const onAPlate = PLATES.has(measure) ? plateOf(measure, food, portions) : undefined;
  // "كشري طبق ٣٠" is what it cost.
  if (onAPlate) return { ...onAPlate, grams: onAPlate.grams * (quantity > MOST_PLATES_EATEN ? 1 : quantity) };
  const one = weightOfOne(phrase, typed, food, portions);
  if (!measure && isWeight(quantity, food, portions))
    return { grams: quantity, isKnown: quantity > usual / MOST_OFF && quantity < usual * MOST_OFF };
  const grams = quantity * one.grams;
  return grams > mostOf(measure, food) ? { grams: usual, isKnown: false } : { ...one, grams };
}

/** What one eats of a food, where nobody said how many or how much. */
function servedAs(
  phrase: string,
  measure: string | undefined,
  food: FoodRecord,
  portions: readonly NamedPortion[],
): number | undefined {
  const usual = defaultServingGrams(food);
  // "صوابع بطاطس" are as many as one eats, and "فول علب" is canned.
  if (SEVERAL.test(phrase)) return usual;
  const said = portions.filter(
    (portion) =>
      (!measure || portion.measure === measure) && isSaid(phrase.replace(/^ال(?=...)/, ''), portion, food),
  );
  const longest = said.sort((one, other) => other.name.length - one.name.length)[0];
  if (longest || measure) return longest?.all;
  // "فطيرة كاملة", of which one usually eats half
  const whole = /(?:^| )كامله?(?= |$)/.test(phrase) ? portions.find(({ isWhole }) => isWhole) : undefined;
  return oneOfMany(phrase, food, portions)?.one ?? whole?.all ?? usual;
}

/** "Pizza" may be a few slices or all of it. */
function isEatenWholeToo({ meta }: FoodRecord, portions: readonly NamedPortion[]): boolean {
  const usual = meta?.servingG ?? 0;
  return (
    SOLD_WHOLE.test(meta?.group ?? '') &&
    portions.some(({ isWhole, all }) => isWhole && all > usual && all <= MOST_ALONE * usual)
  );
}
const SOLD_WHOLE = /^(?:fast_food|street_food|pastry)$/;
const MOST_ALONE = 3;

/** What a piece weighs of foods that don't tell it themselves, by their group and state. */
const CUTS: readonly (readonly [foods: RegExp, pieces: readonly (string | undefined)[], grams: number])[] = [
  [/^vegetables raw/, [FINGER], 10],
  [/^dessert/, [FINGER], 40],
  [/^bread/, [PIECE, SLICE, 'شقه'], 40],
];

/** "3 pcs naan" are three of them, where two pieces of bread were torn off one. */
const PIECES_OF_A_KIND = /^(?:\S+ )?(?:pcs|pieces) (?:of )?(?!(?:of )?bread$)/;

const HELD_IN_A_HAND = /^(?:fruits|dried_fruit|nuts_seeds|snacks?|breakfast_cereals|sweets)$/;
const SCOOPED_DISH = /^(?:rice_grain|pasta_noodle|soup|stew|salad|sauce_dip|dairy|breakfast|dessert|fruits)$/;

/** One of what was said: the food's own portion, what such a piece or measure of its kind weighs, or what one eats of it. */
function weightOfOne(
  phrase: string,
  typed: SizedAmount,
  food: FoodRecord,
  portions: readonly NamedPortion[],
): Weight {
  const { quantity, measure } = typed;
  const usual = defaultServingGrams(food);
  const { group = '' } = food.meta ?? {};
  const isServed = portions.some(
    ({ all, measure: served }) => all === usual && (CONTAINERS.has(served) || served === BALL),
  );
  // Five of what is served by the plate are pieces of it.
  const isWhole =
    !measure &&
    isServed &&
    quantity <= FEW_SERVINGS &&
    !isCountedSo(phrase, portions) &&
    !(quantity < 1 && portions.some((portion) => portion.isWhole)) &&
    !(quantity >= 2 && comesInPieces(portions, usual));
  // "٣ بامية" may be plates or pods.
  if (isWhole) return { grams: usual, isKnown: quantity <= 1 || group !== 'stew' };
  const cut = portions.some((own) => own.measure === measure)
    ? undefined
    : CUTS.find(([foods, pieces]) => foods.test(`${group} ${food.state}`) && pieces.includes(measure))?.[2];
  const portion = portionFor(phrase, typed, portions, usual);
  const isTorn = cut !== undefined && !(quantity > 1 && PIECES_OF_A_KIND.test(phrase));
  if (isTorn && (portion?.one ?? usual) > cut * 1.5) return { grams: cut, isKnown: true };
  // Half of the shrimps is more than half a one, and "نص سمبوسكه" is half of one.
  const isOfMany =
    !measure &&
    quantity < 1 &&
    (portion?.one ?? usual) <= usual / 3 &&
    !oneOfMany(phrase.replace(/^\S+ /, ''), food, portions);
  if (isOfMany) return { grams: usual, isKnown: true };
  if (portion) return { grams: portion.one, isKnown: !isOfManySizes(portion, portions, usual) };
  const measured = usualGrams(typed, food, portions);
  // A cup or a spoon of what is scooped is known, and none of a sandwich.
  const isScooped =
    measure === HANDFUL
      ? HELD_IN_A_HAND.test(group)
      : SCOOPED_DISH.test(group) && (measure === CUP || measure === SPOON || measure === 'كبشه');
  const isDrunk = measure === CUP && group === 'drinks';
  if (measured !== undefined)
    return { grams: measured, isKnown: isScooped || isDrunk || food.densityGPerMl !== undefined };
  const isMultiple =
    (measure ? quantity < 1 : quantity <= FEW_SERVINGS) || CONTAINERS.has(measure) || portions.length === 0;
  return {
    grams: isMultiple ? usual : usual / quantity,
    isKnown:
      (quantity < 1 && !CONTAINERS.has(measure)) ||
      (isMultiple && !measure && portions.length === 0) ||
      (quantity === 1 && (measure === SLICE || measure === PIECE) && CUT_DISH.test(group)),
  };
}

/** "A packet" of what comes in small and in large ones, where neither is the usual one */
const isOfManySizes = (
  { measure, size, all }: NamedPortion,
  portions: readonly NamedPortion[],
  usual: number,
): boolean =>
  measure === PACKET &&
  size !== undefined &&
  all !== usual &&
  portions.some((other) => other.measure === PACKET && other.size !== undefined && other.all !== all);
const PACKET = 'كيس';

/** What is baked whole, and served by the piece */
const CUT_DISH = /^(?:main|pasta_noodle|pastry|dessert|fast_food|fish_seafood)$/;

/** A bare number that is no count weighs it if it is near what one eats. */
const MOST_OFF = 2.5;
const MOST_COUNTED = 50;
const MOST_SPOONS = 5;
const MOST_SLICES = 15;
/** What doesn't tell of pieces */
const SCOOPED: ReadonlySet<string | undefined> = new Set([SPOON, CUP, HANDFUL, ...CONTAINERS]);
const SPREAD = /^(?:condiments|sauce_dip|sweets)$/;

/** "رز 200", "زيت 5", "جبنة 30": nobody eats 200 plates, and who tells a number of what isn't counted has weighed it. */
function isWeight(quantity: number, { meta }: FoodRecord, portions: readonly NamedPortion[]): boolean {
  const group = meta?.group ?? '';
  const piece = portions.find((portion) => portion.quantity >= 1 && !SCOOPED.has(portion.measure))?.one;
  if (piece === undefined && quantity >= MOST_SLICES) return true;
  if (quantity >= MOST_COUNTED) return piece === undefined || piece > A_BERRY;
  if (group === 'cheese') return quantity >= MOST_SLICES && piece !== undefined && piece > SMALL_PIECE;
  return quantity >= MOST_SPOONS && (group === 'oils_fats' || (SPREAD.test(group) && piece === undefined));
}

/** More of it nobody eats at once, and something else was meant. */
function mostOf(measure: string | undefined, { meta, densityGPerMl }: FoodRecord): number {
  const group = meta?.group ?? '';
  const isFilled = measure === CUP || measure === HANDFUL || CONTAINERS.has(measure);
  const isPoured = group === 'oils_fats' || (measure === CUP && densityGPerMl === undefined);
  if (isFilled && isPoured && SPOONED.has(group)) return MOST_SPOONED;
  return measure && group.startsWith('drink') ? MOST_EATEN : MOST_SERVED;
}
const SPOONED: ReadonlySet<string> = new Set(['sweets', 'spices_herbs', 'oils_fats']);
const MOST_SPOONED = 150;

/** A plate of what comes on none, or only on large or small ones. */
function plateOf(
  measure: string | undefined,
  food: FoodRecord,
  portions: readonly NamedPortion[],
): Weight | undefined {
  const plates = portions.filter((portion) => PLATES.has(portion.measure));
  const own = plates.filter((portion) => portion.measure === measure);
  if (own.some(({ size }) => !size) || (own.length === 0 && plates.length > 0)) return undefined;
  const usual = defaultServingGrams(food);
  const { group = '', kind } = food.meta ?? {};
  const isBoiled = group === 'vegetables' && food.state === 'cooked';
  const least = isBoiled ? LEAST_OF_COOKED_VEGETABLES : (LEAST_ON_A_PLATE.get(group) ?? 0);
  // Nor is a plate less than a small one.
  const small = own.find(({ size, one }) => SIZE_SHARES.get(size) === SMALL && one > usual);
  const grams = small ? small.one / SMALL : Math.max(usual, Math.min(least, MOST_ON_A_PLATE * usual));
  // "طبق مكرونة بشاميل" is what one eats of it, though it is told by the piece.
  const isUsual = (kind === 'dish' && usual >= PLATEFUL) || (least > 0 && grams <= 2 * usual);
  return { grams, isKnown: own.length > 0 || isUsual };
}

/** What holds several pieces, so that many of it are of them, unless it says itself that there were several. */
const SERVED_ON: ReadonlySet<string | undefined> = new Set([
  'طبق',
  'سلطانيه',
  'علبه',
  'كيس',
  HANDFUL,
  SERVED,
]);
const MOST_PLATES = 3;
const MOST_PIECES = 50;
const PLATES_SAID =
  /(?:^| )(?:اطباق|صحون|علب|اكياس|باكوهات|باكيتات|حصص|حفنات|handfuls|plates|bowls|boxes|tins|cans|pots|tubs|cartons|bags|packs|packets|portions|servings)(?= |$)/;

/** "A bowl of grapes, about 20" */
function weightOfPieces(phrase: string, typed: SizedAmount, food: FoodRecord): Weight | undefined {
  const { measure, quantity } = typed;
  const isCounted = quantity > MOST_PLATES && quantity < MOST_PIECES && !PLATES_SAID.test(phrase);
  if (!SERVED_ON.has(measure) || !isCounted) return undefined;
  const { grams, isKnown } = unsizedWeight(phrase, { ...typed, measure: ONE, amount: 'count' }, food);
  return isKnown && grams / quantity < defaultServingGrams(food) / 2 ? { grams, isKnown } : undefined;
}

const JOINTS = /(?:^| )(?:فخده?|موزه|ديك|leg of|turkey|lamb leg)(?= |$)/;

/** More of what isn't counted are no servings. */
const FEW_SERVINGS = 3;

/** A few crackers, or half a plate of rice; nuts are eaten by the handful anyway. */
function littleOf(food: FoodRecord, portions: readonly NamedPortion[]): number {
  const usual = defaultServingGrams(food);
  if (food.meta?.group === 'nuts_seeds') return usual;
  const one = portions.find(
    ({ measure, one: grams }) => PIECES.has(measure) && grams >= A_BERRY && grams <= SMALL_PIECE,
  )?.one;
  const least = food.meta?.group === 'fruits' ? SOME_FRUIT * usual : 0;
  return one ? Math.min(usual, Math.max(least, A_FEW * one)) : usual / 2;
}

const A_FEW = 4;
/** "شوية عنب" are more than four of them. */
const SOME_FRUIT = 0.4;
const SMALL_PIECE = 25;

/** "ربع كفتة", "نص كباب" and "ربع جمبري" are what a shop weighs; "نص الكفتة" is said of a plate, "ربع ستيك" of one. */
function isOfAKilo(phrase: string, quantity: number, { meta, portions }: FoodRecord): boolean {
  if (quantity >= 1 || /[a-z]/.test(phrase) || PART_OF_THE.test(phrase)) return false;
  const isQuarter = quantity === 0.25 && /ربع/.test(phrase);
  const isWeighed = WEIGHED.has(meta?.group ?? '') || WEIGHED_TOO.test(phrase);
  return portions.some(({ names }) => names.ar === 'ربع كيلو') && meta?.kind === 'dish'
    ? isQuarter || meta.group !== 'dessert'
    : isQuarter && isWeighed && !ONE_OF_IT.test(phrase);
}

const PART_OF_THE = /(?:^| )(?:نصف?|ربع|تلت|ثلث) ال/;

const WEIGHED = new Set(['meat', 'fish_seafood', 'cheese', 'nuts_seeds', 'sweets']);
const WEIGHED_TOO = /كبده|قوانص|بانيه|زيتون|طعميه|فلافل|محشي|ورق عنب|بسكو/;
const ONE_OF_IT = /سندوتش|سمكه|ستيك|برجر|شوكولا|مثلث|لوح/;
