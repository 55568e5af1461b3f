import { haramReason } from '../guards/halal';
import { WEIGHT_WORDS } from '../search/amount-words';
import { isArabicWord, normalizeFoodSearch } from '../search/normalize-food-search';
import { isBare, oneOfTwo } from '../search/typed-amount';
import { isSurelyRead } from './as-called';
import { isFilling, SIDE } from './fillings';
import { foodNamed, isMadeOtherwise, type Pantry } from './food-named';
import { calledAfter, foodNames, holds, isCalled, isManner, leftOutCost, withoutAsOne } from './food-names';
import { doubted } from './how-sure';
import { amountIn, itemOf, type MealTextItem } from './match-food';
import { MEAL_TEXT_LOAF_WORDS, MEAL_TEXT_RAW_WORDS } from './meal-text-words';
import { FLAVOUR, OTHER_FLAVOUR, type Piece, pieceOf, WORD_UNKNOWN } from './phrase-pieces';
import { GUESSED, isAmountWord, isUnknownDish, type PhraseWord, phraseWords } from './phrase-words';
import { ATE } from './spoken-words';
import { asTold } from './told-and-found';
import { isWithoutAnyway, withoutSaid } from './without';
import { ANYHOW, FILLED, HEADS, isOneFruit, PROTEINS, SPREADS, TURNING, unjoined } from './word-kinds';

/** One way to cut words into foods. */
type Way = { readonly pieces: readonly Piece[]; readonly cost: number };

const MOST_WORDS = 30;
const MOST_IN_A_NAME = 9;
const A_FOOD = 1;
const AMOUNT_LOST = 0.9;
const FOOD_LOST = 2.6;
const KIND_LOST = 4;
const MANNER_LOST = 0.4;
const MANNER_INSIDE = 0.35;
/** More than that a dry food lacks the word in its name. */
const RAW_UNHEARD = 0.55;
const RAW_LOST = 0.65;
const LEFT_OUT_LOST = 0.4;
const JOINING_LOST = 0.05;
const IN_THE_FOOD = 0.25;
const PLAIN_SLIP = 0.1;
const MISSPELT = 0.5;
const SHORT = 6;
const SHORT_MISSPELT = 0.8;
/** More than this beside each food, and nobody can tell what was meant. */
const MOST_UNSURE = 2;

const POT = new RegExp(`^(?:(?:${ATE}) )?(?:طاجن|طاجين|برام|صينيه) (?=\\S)`);
const COOKED = /^(?:stew|main|side|meat|poultry|fish_seafood|vegetables|legumes|rice_grain|pasta_noodle)/;
const SANDWICH = /^(.*?)سندوتش\S* (?=\S)(.+)$/;
const SANDWICHES = /سندوتش(?:ين|ات)(?= )| (?:sandwiches|toasties|wraps)(?= |$)/;
const SANDWICH_OF = /(?<=\S) (?:sandwich(?:es)?|toasties?)(?=$| (?:no|without) )/;
const WRAP_OF = /(?<=\S) wraps?$/;

/** Between two slices there is less of it than on a plate. */
const AS_A_FILLING = /^(?:meat|poultry|fish_seafood)$/;
const FILLING_GRAMS = 75;

export type PhraseReading = {
  readonly items: readonly MealTextItem[];
  /** Words that say nothing that is known, such as a brand. */
  readonly unheard: readonly string[];
};

const NOTHING: PhraseReading = { items: [], unheard: [] };

/**
 * The foods of a phrase: of all ways to cut it into known names and amounts the one that leaves least unsaid and unheard.
 */
export function readPhrase(phrase: string, pantry: Pantry): PhraseReading {
  const whole = bestReading(phrase, pantry);
  // What a dish was cooked in makes no other of it.
  const inside = phrase.replace(POT, '');
  if (inside !== phrase && !isSurelyRead(whole.items, [])) {
    const cooked = readPhrase(inside, pantry);
    if (whole.items.length === 0 || COOKED.test(cooked.items[0]?.food.meta?.group ?? '')) return cooked;
  }
  if (whole.items.length > 0) return whole;
  // An unknown one is bread, and what is in it; of several each has its own.
  const { quantity, rest } = amountIn(phrase).amount;
  const isSeveral = SANDWICHES.test(phrase) && quantity > 1;
  const one = isSeveral ? rest : phrase;
  const filled = one
    .replace(SANDWICH, '$1فينو ب $2')
    .replace(SANDWICH_OF, ' in 2 toast')
    .replace(WRAP_OF, ' in tortilla');
  const parts = filled === one ? NOTHING : bestReading(filled, pantry);
  if (parts.items.length < 2) return NOTHING;
  const times = isSeveral ? quantity : 1;
  const most = ({ food, phrase: said }: MealTextItem) =>
    AS_A_FILLING.test(food.meta?.group ?? '') && isBare(amountIn(said).amount) ? FILLING_GRAMS : undefined;
  return {
    ...parts,
    items: parts.items.map((item) => ({
      ...doubted(item, 'portion'),
      grams: times * Math.min(item.grams, most(item) ?? item.grams),
    })),
  };
}

function bestReading(phrase: string, pantry: Pantry): PhraseReading {
  const words = phraseWords(phrase, pantry);
  if (words.length > MOST_WORDS || isUnknownDish(words)) return NOTHING;
  const known = words.filter(({ kind }) => kind !== 'unknown' && kind !== 'idle');
  const { pieces: all, cost } = bestWay(known, pantry);
  const pieces = all.filter((piece) => !all.some((other) => isMakerOf(piece, other, pantry)));
  const notThere = words.filter(
    ({ kind, text }) =>
      kind === 'left out' &&
      pieces.length > 0 &&
      pieces.every(({ food }) => isWithoutAnyway(food, text, pantry) || withoutSaid(food, text, pantry)),
  );
  const certain = notThere.reduce((sum, { text }) => sum + leftOutCost(text), 0);
  const unsure = Math.max(
    0,
    words.reduce((sum, word) => sum + doubtIn(word), cost - all.length * A_FOOD) - certain,
  );
  // What isn't there makes the rest no less known.
  const leftOut = words.filter(({ kind }) => kind === 'left out').length * LEFT_OUT_LOST;
  if (pieces.length === 0 || unsure > MOST_UNSURE + leftOut + (pieces.length - 1) * FLAVOUR) return NOTHING;
  // "Beer" is no misspelt beef.
  const eaten = withoutAsOne(phrase).replace(/-\S+/g, '');
  // A pizza is known as "pepperoni" alone, and may be said in any order.
  const { byText } = foodNames(pantry.foods);
  const doubted = eaten
    .split(' ')
    .filter((word) => isHaram(word) && !pieces.some(({ food }) => food === byText.get(word)?.food));
  if (unsure > MANNER_LOST && isHaram(eaten) && (doubted.length > 0 || !eaten.split(' ').some(isHaram)))
    return besideHaram(eaten, pantry);
  const unheard = words.flatMap(({ kind, text }) => (kind === 'unknown' ? text : []));
  const isLight = pieces.some(({ food }) => WITH_LESS.test(food.names.en));
  const isUsual = !isLight && words.some(({ text }) => LIGHT.test(text));
  const isGuess = isUsual || isOneOfBoth(pieces) || words.some(({ text }) => text === GUESSED);
  // Words that nobody knows are told apart, and need no second doubt.
  const untold = unsure - unheard.length * WORD_UNKNOWN;
  const items = itemsOf(pieces, isGuess ? Math.max(untold, FOOD_LOST) : untold);
  // What a dish is of may stand before or behind its name: "chicken okra".
  const told =
    items.length === 1
      ? known.flatMap(({ kind, text }) => (kind === 'food' || kind === 'manner' ? text : []))
      : undefined;
  return { items: items.map((item) => asTold(item, told ?? item.phrase.split(' '), pantry)), unheard };
}

/** Who says "زبادي يوناني دانون" or "danone fruit yogurt" has one yogurt, and tells who made it. */
function isMakerOf({ food, words, amount, joined }: Piece, other: Piece, { foods }: Pantry): boolean {
  const [word = '', ...more] = words;
  const isSaidAlone = more.length === 0 && amount.length === 0 && joined === undefined;
  const isOfIts = other.food !== food && other.food.meta?.group === food.meta?.group;
  return (
    isSaidAlone &&
    isOfIts &&
    MADE_UNDER_A_NAME.test(food.meta?.group ?? '') &&
    !isCalled(food, word, foods) &&
    isCalled(other.food, other.words[0] ?? '', foods)
  );
}
const MADE_UNDER_A_NAME = /^(?:dairy|cheese)$/;

/** "فتة عدس" may be a dish of its own that nobody knows: what a thing is stands first in Arabic and last in English. */
function isOneOfBoth(pieces: readonly Piece[]): boolean {
  const isInARow =
    pieces.length > 2 &&
    pieces.every(({ joined, amount }, at) => joined === undefined && (at === 0 || amount.length === 0));
  const mains = pieces.filter(({ food }) => MAINS.test(food.meta?.group ?? ''));
  // "Chicken broccoli rice casserole", "beef chilli jacket potato"
  const isOfAll = isInARow && (MADE_OF_ALL.test(pieces.at(-1)?.words[0] ?? '') || mains.length > 1);
  return (
    isOfAll ||
    pieces.some((piece, at) => at > 0 && isOneWith(pieces[at - 1] as Piece, piece, pieces.length > 2))
  );
}

function isOneWith(first: Piece, second: Piece, isInARow: boolean): boolean {
  const isJoined =
    second.joined !== undefined ||
    second.amount.length > 0 ||
    first.inside.length > 0 ||
    // "كبدة اسكندراني رغيفين"
    MEAL_TEXT_LOAF_WORDS.has((second.words[0] ?? '').replace(/ين$/, ''));
  if (isJoined) return false;
  const isArabic = isArabicWord(first.words[0] ?? '');
  const [head, other] = isArabic ? [first, second] : [second, first];
  const groupOf = ({ food }: Piece) => food.meta?.group ?? '';
  // Nobody has strawberries beside a "strawberry tea".
  const isFlavour =
    /^drinks?$/.test(groupOf(head)) &&
    /^(?:fruits|sweets)$/.test(groupOf(other)) &&
    !other.words.some(isOneFruit);
  // "استيك لحمة", "سمان محشي": nobody lists one meat behind the other.
  const areMains = [head, other].every((piece) => MAINS.test(groupOf(piece)));
  // "Burger chips", "korma rice"
  const isBeside =
    !isArabic &&
    A_SIDE.test(head.food.id) &&
    EATEN_WITH_SIDES.test(groupOf(other)) &&
    !other.words.some(isHaram);
  if (isBeside) return false;
  return (
    isFlavour ||
    areMains ||
    (!isInARow && head.food.meta?.kind === 'dish' && !(isArabic && EATEN_BESIDE.test(groupOf(other))))
  );
}
const MAINS = /^(?:meat|poultry|fish_seafood|main)$/;
const EATEN_BESIDE = /^(?:salad|drinks?)$/;
const A_SIDE = /fries|white-rice/;
const EATEN_WITH_SIDES = /^(?:meat|poultry|fish_seafood|main|stew|eggs|fast_food|sandwich|pasta_noodles?)$/;

const MADE_OF_ALL = /^(?:casserole|hotpot|bake|gratin|skillet|traybake|risotto|wrap|soup|stew|salad)$/;

export const isHaram = (text: string): boolean =>
  haramReason({ names: { en: text, ar: text }, dietaryTags: [] }) !== null;

/** "Bread cheese ham" are two known foods; a ham sandwich is none without its ham. */
function besideHaram(phrase: string, pantry: Pantry): PhraseReading {
  const words = phrase.split(' ').filter(Boolean);
  const unheard = words.filter(isHaram);
  // The two of "2 bacon beans" go with the bacon.
  const isOfHaram = (place: number) => isHaram(words.slice(place).find((word) => !isAmountWord(word)) ?? '');
  const others = words.filter((word, place) => !isHaram(word) && !(isAmountWord(word) && isOfHaram(place)));
  const rest = unheard.length > 0 && others.length > 1 ? bestReading(others.join(' '), pantry) : NOTHING;
  return rest.items.length > 1 ? { ...rest, unheard: [...rest.unheard, ...unheard] } : NOTHING;
}

/** Who says so doesn't mean the usual one. */
const LIGHT = /^(?:لايت|قليله?|دايت|زيرو|light|low|reduced|skim\S*|diet|zero)$/;
const WITH_LESS = /light|low|free|diet|skim|half-cream|no sugar|unsweetened|lean|cottage|areesh/i;

/** What a word takes from the trust in a reading, beside what the reading makes of it. */
function doubtIn({ text, kind, isMeant, isPlainSlip }: PhraseWord): number {
  if (isPlainSlip) return PLAIN_SLIP;
  // A misspelt word that names no food by itself may be any.
  if (isMeant && kind === 'detail') return WORD_UNKNOWN;
  if (isMeant) return text.length < SHORT && !isArabicWord(text) ? SHORT_MISSPELT : MISSPELT;
  return kind === 'unknown' ? WORD_UNKNOWN : 0;
}

function bestWay(words: readonly PhraseWord[], pantry: Pantry): Way {
  const ways: Way[] = [];
  ways[words.length] = { pieces: [], cost: 0 };
  for (let start = words.length - 1; start >= 0; start -= 1) {
    const rest = ways[start + 1] as Way;
    let best = { ...rest, cost: rest.cost + costLost(words, start, rest.pieces[0], pantry) };
    const name = Math.max(
      start,
      words.findIndex(({ kind }, place) => place >= start && kind !== 'amount'),
    );
    const last = words[start]?.kind === 'joining' ? start : Math.min(words.length, name + MOST_IN_A_NAME);
    for (let end = start + 1; end <= last; end += 1) {
      const piece = pieceOf(words, start, end, pantry);
      let cost = A_FOOD + (piece?.cost ?? 0);
      for (let at = end; piece && at <= words.length; at += 1) {
        const behind = ways[at] as Way;
        if (cost + behind.cost < best.cost) {
          const told = words.slice(end, at).map(({ text }) => text);
          best = { pieces: [{ ...piece, inside: told }, ...behind.pieces], cost: cost + behind.cost };
        }
        const next = words[at];
        // "Cottage pie 1 tomato"
        const isNext = words[at - 1]?.kind === 'amount' && next?.kind === 'food' && !/^ب/.test(next.text);
        if (isNext && !isCalled(piece.food, next.text, pantry.foods)) break;
        const isBare = words[at - 1]?.kind !== 'joining';
        // "كشري بالبصل المحمر" tells how its onions are made.
        const isOfInside = at > end && next?.kind === 'manner' && words[at - 1]?.kind === 'food';
        const inside = next && costInside(next, piece, pantry, isBare);
        const more = isOfInside && inside !== undefined ? JOINING_LOST : inside;
        if (more === undefined) break;
        cost += more;
      }
    }
    ways[start] = best;
  }
  return ways[0] as Way;
}

const RAW_WORDS: ReadonlySet<string> = new Set(MEAL_TEXT_RAW_WORDS);

/** What lies under a food or beside it. */
const EATEN_WITH =
  /^(?:ب|بال|ال)?(?:عيش|خبز|توست\S*|رغيف|بقسماط|رز|ارز|toast|bread|crackers|rice|fries|bun|roll|naan|pitta|pita|chapati|نان|شباتي)$/;
/** The juice of a lemon is in a salad, and nobody calls it so. */
const DRINK = /^(?:عصير|شاي|قهوه|juice|tea|coffee)$/;
const ICES = /^(?:ice-cream|sorbet|milkshake)/;
const FRIES = /^(?:بطاطس|بانيه)$/;
/** These come with potatoes or a breaded chicken in them. */
const FILLED_SO = /^(?:سندوتش|كريب|سمبوس|فطير|باتيه|طاجن|صينيه|محشي)/;
const STAPLE = /^(?:رز|ارز|مكرونه|rice|pasta|noodles)$/;
const MILK = /^(?:ب|بال|ال)?(?:لبن|حليب|milk)$/;
const WITH_MILK = /كابتشينو|كابوتشينو|لاتيه|فلات وايت|موكا|كرك|مخفوق|نسكافيه|سموذي|قهوة|سموثي/;

const LISTED = /^(?:زبادي|بطاطس|yogurt|yoghurt|fries|chips)$/;

/** "باللحمة الضاني" */
const KIND_OF_MEAT = /^(?:ال)?(?:ضاني|خروف|غنم|بتلو|كندوز|جملي|بقري|عجالي|عجل)$/;
/** What is boiled or grilled of them is no beef. */
const OTHER_ANIMAL = /^(?:ال)?(?:ضاني|جملي)$/;

/** It lies on a dish as a whole. */
const WHOLE = /^(?:ب|بال|ال)?(?:حمام|سمان|ارنب|ارانب)$/;

/** What a further word costs that tells of what is in the food, or nothing. */
function costInside(
  { text, kind }: PhraseWord,
  { food, words }: Piece,
  pantry: Pantry,
  isBare: boolean,
): number | undefined {
  const { foods } = pantry;
  if (kind === 'amount') return undefined;
  if (kind === 'joining' || kind === 'aside') return JOINING_LOST;
  if (kind === 'left out') return leftOutCost(text) + calledAfter(food, text, foods);
  if (kind === 'manner' && isMadeOtherwise(food, text)) return undefined;
  if (kind === 'manner' && ANYHOW.has(text)) return JOINING_LOST;
  if (kind === 'manner') return RAW_WORDS.has(text) ? RAW_UNHEARD : MANNER_INSIDE;
  if (DRINK.test(text) && !isCalled(food, text, foods)) return undefined;
  // Who lists fries behind a shawarma had some beside what is in it.
  if (isBare && LISTED.test(text) && !isCalled(food, text, foods)) return undefined;
  const isHeld = isCalled(food, text, foods) || (food.meta?.kind === 'dish' && holds(food, text, foods));
  // "منسف بلحم خروف" tells of its one meat twice.
  if (isHeld && KIND_OF_MEAT.test(text)) return JOINING_LOST;
  if (isHeld || (MILK.test(text) && WITH_MILK.test(food.names.ar))) return IN_THE_FOOD;
  if (OTHER_ANIMAL.test(text) && food.meta?.group === 'meat') return undefined;
  if (KIND_OF_MEAT.test(text) && (food.meta?.group === 'meat' || / (?:meat|beef)/.test(food.names.en)))
    return IN_THE_FOOD;
  if (TURNING.test(text) || WHOLE.test(text)) return undefined;
  if (SIDE.test(text) || (FRIES.test(text) && !FILLED_SO.test(words[0] ?? ''))) return undefined;
  const isFilled = [...words, ...normalizeFoodSearch(food.names.ar).split(' ')].some((one) =>
    FILLED.test(one),
  );
  if (!isFilled || SPREADS.test(text) || EATEN_WITH.test(text) || FILLED.test(text)) return undefined;
  const isJoinedOn = !isBare || /^بال?/.test(text);
  // English says it before: "tuna pizza".
  const isOther = isArabicWord(text)
    ? !isFilling(text, words[0] ?? '', pantry)
    : !(ICES.test(food.id) && isFilling(text, 'ice', pantry));
  if (!isJoinedOn && isOther) return undefined;
  // "مكرونة بالكفتة" has meat in it, and no pasta is of kofta.
  if (/^pasta/.test(food.meta?.group ?? '') && proteinOf(text) && !isOtherProtein(text, food))
    return undefined;
  return isOtherProtein(text, food) ? OTHER_FLAVOUR : FLAVOUR;
}

const proteinOf = (word: string): string | undefined => PROTEINS.get(unjoined(word));

/** A burrito of beans is no beef. */
function isOtherProtein(word: string, { names: { ar, en } }: Piece['food']): boolean {
  const said = proteinOf(word);
  if (!said) return false;
  const held = normalizeFoodSearch(`${ar} ${en}`)
    .split(' ')
    .flatMap((one) => proteinOf(one) ?? []);
  return held.length > 0 && !held.includes(said);
}

function costLost(
  words: readonly PhraseWord[],
  place: number,
  next: Piece | undefined,
  pantry: Pantry,
): number {
  const { foods } = pantry;
  const { text = '', kind } = words[place] ?? {};
  if (kind === 'joining' || kind === 'aside') return JOINING_LOST;
  if (kind === 'left out') return leftOutCost(text) + LEFT_OUT_LOST;
  if (kind === 'amount') return AMOUNT_LOST;
  if (kind === 'manner' && ANYHOW.has(text)) return JOINING_LOST;
  if (kind === 'manner') return RAW_WORDS.has(text) ? RAW_LOST : MANNER_LOST;
  if (TURNING.test(text)) return KIND_LOST;
  if (kind === 'detail') return isHead(words, place) ? FOOD_LOST : WORD_UNKNOWN;
  // "Cheese pizza", "رز مندي"; the kind of "سمكتين بلطي بالردة" says how many too.
  const isBeforeNext =
    next !== undefined && next.words[0] === words[place + 1]?.text && oneOfTwo(text) === undefined;
  const isItsKind = () =>
    isCalled(next?.food as Piece['food'], text, foods) ||
    (STAPLE.test(text) && holds(next?.food as Piece['food'], text, foods));
  if (isBeforeNext && isItsKind()) return IN_THE_FOOD;
  // "Prawn pad thai"
  const isOfMeat =
    !isArabicWord(text) && / with /.test(next?.food.names.en ?? '') && PROTEINS.get(text) !== 'beans';
  if (isBeforeNext && isOfMeat && isOtherProtein(text, next.food)) return FLAVOUR;
  const filled = isBeforeNext && !isArabicWord(text) && next.words.find((word) => FILLED.test(word));
  if (filled && isFilling(text, filled, pantry))
    return isOtherProtein(text, next.food) ? OTHER_FLAVOUR : FLAVOUR;
  return HEADS.test(text) ? KIND_LOST : FOOD_LOST;
}

/** What a thing is stands first in Arabic and last in English: "فطيرة مشلتتة بعسل" is no honey. */
function isHead(words: readonly PhraseWord[], place: number): boolean {
  const isArabic = isArabicWord(words[place]?.text ?? '');
  const others = isArabic ? words.slice(0, place) : words.slice(place + 1);
  const isAlone = !words.some(({ kind }) => kind === 'food');
  const until = isArabic ? others.findLastIndex(isJoining) + 1 : others.findIndex(isJoining);
  const told = isArabic ? others.slice(until) : others.slice(0, until === -1 ? undefined : until);
  return isAlone || !told.some(({ kind }) => kind === 'food');
}

const isJoining = ({ kind }: PhraseWord) => kind === 'joining';

/** "4 duck pancakes" are so many pancakes, and no four ducks. */
const withCountsLast = (pieces: readonly Piece[]): readonly Piece[] =>
  pieces.map((piece, place) => {
    const isCounted = (one: Piece | undefined, next: Piece | undefined) =>
      one?.amount.length === 1 &&
      one.words.filter((word) => !isManner(word)).length === 1 &&
      Number(one.amount[0]) > 1 &&
      /^[a-z]+(?<!s)$/.test(one.words.at(-1) ?? '') &&
      next?.amount.length === 0 &&
      next.joined === undefined &&
      /^[a-z]+s$/.test(next.words.at(-1) ?? '');
    const before = pieces[place - 1];
    if (before && isCounted(before, piece)) return { ...piece, amount: before.amount };
    return isCounted(piece, pieces[place + 1]) ? { ...piece, amount: [] } : piece;
  });

/** "كبدة بالرمان ١٠٠ جرام" weighs so much as a whole, where "رز بسمنة ١٠ جرام" tells of the ghee. */
const withWeightsFirst = (pieces: readonly Piece[]): readonly Piece[] => {
  const isOfWhole = (piece: Piece | undefined, before: Piece | undefined) =>
    piece?.joined === 'in' &&
    before?.amount.length === 0 &&
    /^ب/.test(piece.words[0] ?? '') &&
    !SPREADS.test(piece.words[0] ?? '') &&
    piece.amount.some((word) => WEIGHT_WORDS.has(word));
  return pieces.map((piece, place) => {
    const next = pieces[place + 1];
    if (next && isOfWhole(next, piece)) return { ...piece, amount: next.amount };
    return isOfWhole(piece, pieces[place - 1]) ? { ...piece, amount: [] } : piece;
  });
};

function itemsOf(pieces: readonly Piece[], doubt: number): readonly MealTextItem[] {
  const items: MealTextItem[] = [];
  for (const { food, amount, words, inside, joined } of withCountsLast(withWeightsFirst(pieces))) {
    const phrase = [...amount, ...words, ...inside].join(' ');
    const item = {
      ...itemOf(phrase, food, doubt),
      joint: joined && ('with' as const),
      isIn: joined === 'in',
    };
    const twin = items.findIndex((other) => other.food === food);
    if (twin === -1) items.push(item);
    else if (amount.length > 0) items[twin] = item;
  }
  return items;
}

/** Whether some food is called so. */
export function isFood(phrase: string, pantry: Pantry, most = EXACT): boolean {
  const named = foodNamed(amountIn(phrase).query, pantry);
  return named !== undefined && named.cost < most;
}

const EXACT = 0.5;
