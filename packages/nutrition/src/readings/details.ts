/*
 * Moves the words of a typed meal so that each amount ends up beside the food it belongs to, and
 * puts commas where one food ends and the next begins. The exported passes take a list of words
 * and return a list, leaving the given words as they are. What a pass finds out travels as
 * inserted or dropped comma words, as a changed order, or as `share` and `gramsOfAll` on the
 * words. Comma words also carry the marks `isBracket`, `isBracketEnd` and `isLine`, which later
 * steps read, so a comma has to be moved along with its marks. Foods are looked up in the pantry
 * to settle doubtful cases.
 */
import { defaultServingGrams, type FoodRecord } from '../foods/food';
import {
  MEAL_TEXT_NUMBER_WORDS,
  MEASURE_WORDS,
  PART_WORDS,
  VOLUME_WORDS,
  WEIGHT_WORDS,
} from '../search/amount-words';
import { isArabicWord } from '../search/normalize-food-search';
import { isUnit, oneOfTwo, saysHowMany } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import { isFilling } from './fillings';
import { foodNamed, type Pantry } from './food-named';
import { foodNames, foodWordKind, holds, isCalled, isJoinedOn } from './food-names';
import { AND, bareOf, endOf, isJoint, startOf, textOf, WITH, type Word } from './joints';
import { breadUntold } from './lists-inside';
import { amountIn, itemOf } from './match-food';
import { MEAL_TEXT_LOAF_WORDS, SIZE_WORDS } from './meal-text-words';
import { BALL, FINGER, ONE, PIECE, PIECES, SLICE } from './measures';
import { MILK } from './milk-and-oats';
import { comesIn, type NamedPortion, namedPortions } from './named-portions';
import { isAmountWord, isCountOrMeasure } from './phrase-words';
import { isFood, isHaram } from './read-phrase';
import { matchIn, saidIn, sayings } from './sayings';
import { DEEDS, HOT_DRINK } from './spoken-words';
import { FILLED, HEADS } from './word-kinds';

/** "رز ١٥٠ فراخ ٢٠٠ سلطة": who begins with a food tells behind each what it weighs. */
export function withWeightsApart(words: readonly Word[], pantry: Pantry): readonly Word[] {
  const { foods } = pantry;
  // A leading "ب" is taken off for the amount test only; the kind is looked up with the word as it
  // was typed.
  const isNamed = (word: Word | undefined) =>
    word && !isAmountWord(word.text.replace(/^ب/, '')) && foodWordKind(word.text, foods) !== undefined;
  // Commas go into the result alone, while every test looks at `words` as given. A split made
  // earlier in the clause is therefore not seen by the tests for later words.
  return words.flatMap((word, place) => {
    // The first amount or food of the clause shows the writer's habit. In "150 g rice 200 g
    // chicken" it is 150, an amount, so the tests for amounts behind their food may not split
    // here; `isNextLed` does that work.
    const [first] = words
      .slice(startOf(words, place), place)
      .filter(({ text }) => isAmountWord(text) || foodWordKind(text, foods) === 'food');
    const next = words[place + 1];
    // "Toast x2 butter"
    const isNext = foodWordKind(next?.text ?? '', foods) === 'food' || isHaram(next?.text ?? '');
    if (words[place - 1]?.text === 'x' && first && isNext) return [word, { ...word, text: ',' }];
    // "شيبسي كبير كولا"
    const isSized =
      SIZE_WORDS.has(word.text) &&
      isArabicWord(word.text) &&
      foodWordKind(next?.text ?? '', foods) === 'food' &&
      !isFilling(next?.text ?? '', words[place - 1]?.text ?? '', pantry);
    // "بروكلي ٢٠٠ جرام حتتين كنافة"
    const isWeight =
      (WEIGHT_WORDS.has(word.text) || VOLUME_WORDS.has(word.text)) &&
      /^\d/.test(words[place - 1]?.text ?? '');
    // Here the comma goes before the amount, because the amount belongs to the food that follows
    // it.
    if (isOfNext(words, place, pantry) || isNextLed(words, place, foods))
      return [{ ...word, text: ',' }, word];
    // The number before this unit has just been given its comma. One more behind the unit would
    // part "50 g" from its oats.
    if (isWeight && isOfNext(words, place - 1, pantry)) return word;
    const behind = firstNamed(words.slice(place + 1), foods);
    // "زيت 5 فراخ 150"
    const isNumberLast = /^\d/.test(word.text) && /^\d/.test(words[endOf(words, place) - 1]?.text ?? '');
    // "رز ٥ معالق زيت معلقة", "توست ٢ جبنة شريحة"
    const last = words[endOf(words, place) - 1]?.text ?? '';
    // With a count before a measure, the food stands two words back: in "رز ٥ معالق زيت معلقة" the
    // word before "معالق" is ٥, and "رز" comes before that. For a bare number, as in "توست ٢ جبنة
    // شريحة", it is one word back.
    const isCounted = /^\d/.test(words[place - 1]?.text ?? '');
    const isMeasureLast =
      isAmountWord(last) &&
      !SIZE_WORDS.has(last) &&
      (isMeasure(word.text) || /^\d/.test(word.text)) &&
      !isAmountWord(next?.text ?? '1') &&
      foodWordKind(next?.text ?? '', foods) === 'food' &&
      foodWordKind(words[place - (isCounted && isMeasure(word.text) ? 2 : 1)]?.text ?? '', foods) === 'food';
    // Any one of these signs is enough to end the food here. A plain number needs 50 or more, or a
    // clause that closes with a number too, and a known word on both sides.
    const isBehind =
      isMeasureLast ||
      isCountOfLast(words, place, pantry) ||
      ((isGrams(word.text) || isNumberLast || isSized) && isNamed(words[place - 1]) && isNamed(next)) ||
      (isWeight &&
        isNamed(words[place - 2]) &&
        (HEADS.test(behind) || foodWordKind(behind, foods) === 'food'));
    // A clause that opens with an amount, or with a word that means two of something, has its
    // amounts in front, so nothing is cut behind them. Where the next word is one that is joined
    // on, "مع" takes the comma's place and keeps the two together.
    return isBehind && first && !isAmountWord(first.text) && oneOfTwo(first.text) === undefined
      ? [word, { ...word, text: next && isJoinedOn(next.text, foods) ? 'مع' : ',' }]
      : word;
  });
}

/** "طعمية ٤ موزة", "كفتة ٣ رز": what follows is one of them, or nothing that anybody counts. */
function isCountOfLast(words: readonly Word[], place: number, pantry: Pantry): boolean {
  const said = words[place]?.text ?? '';
  // A word that is no number becomes NaN, which fails both comparisons below, so it ends as false
  // without a test of its own.
  const count = MEAL_TEXT_NUMBER_WORDS.get(said) ?? Number(said);
  const { text = '' } = words[place + 1] ?? {};
  if (!(count > 1 && count <= MOST_COUNTED) || isNewAmount(text)) return false;
  const named = (name: string) => foodNamed(amountIn(name).query, pantry)?.food;
  const before = words.slice(startOf(words, place), place);
  // "سندوتشين سجق ٥ توست" begins with how many.
  if (oneOfTwo(before[0]?.text ?? '') !== undefined) return false;
  // The name starts after the last amount in the clause. Without an amount the index is -1, and
  // the whole clause is the name.
  const told = before.slice(before.findLastIndex((word) => isAmountWord(word.text)) + 1);
  const last = told.length > 0 ? named(textOf(told)) : undefined;
  // All that follows in the clause is tried as a name first, and the next word alone only if that
  // finds nothing.
  const next = last && (named(textOf(words.slice(place + 1, endOf(words, place)))) ?? named(text));
  if (!next || !namedPortions(last).some(isOnePiece)) return false;
  // A word in "ه" that names the same food without this ending is a single piece, so the count
  // cannot be of it: "موزه" and "موز" are both bananas, and ٤ stays with what came before. At
  // least two letters must stand before the ending.
  const isOne = /..ه$/.test(text) && named(text.slice(0, -1)) === next;
  // Two are as many eggs as one eats, and as many slices of toast.
  const { grams } = itemOf(`${count} ${textOf(told)}`, last, 0);
  // Counts below three need this second sign: that many pieces weigh just what is served of the
  // food by default. It does not hold where the next food comes in slices, since the count could
  // be of those.
  const isAsEaten = grams === defaultServingGrams(last) && !comesIn(SLICE, next);
  // "قطايف ٣ شاي" passes with its 3 alone. With 2 in its place, the weight of two pieces would
  // have to equal the default serving.
  const isOneEach = (count >= MORE_THAN_ONE_HAS || isAsEaten) && HAD_ONCE.test(next.meta?.group ?? '');
  return isOne || isOneEach || UNCOUNTED.test(next.meta?.group ?? '') || /fries/.test(next.id);
}
/**
 * Ten is still taken as a count of pieces and eleven is not. `isGrams` starts at 50, so numbers
 * between them need some other sign.
 */
const MOST_COUNTED = 10;
/** Of what one has with the rest, as in "قطايف ٣ شاي" */
const HAD_ONCE = /^(?:drinks?|dairy|bread)$/;
const MORE_THAN_ONE_HAS = 3;
const UNCOUNTED = /^(?:rice_grain|grains|pasta_noodles?|salad|soup|stew|side|legumes|cheese)$/;
/**
 * Half a piece, or a portion of several, does not show that a food is counted one by one.
 */
const isOnePiece = ({ measure, quantity }: NamedPortion): boolean => quantity === 1 && COUNTED.has(measure);
const COUNTED: ReadonlySet<string | undefined> = new Set([...PIECES, FINGER, SLICE, BALL, 'قرص', 'سيخ']);

/** "150 g rice 200 g chicken", "رغيف عيش كوباية شاي": who begins with an amount tells each before its food. */
function isNextLed(words: readonly Word[], place: number, foods: readonly FoodRecord[]): boolean {
  const [word = '', unit = ''] = words.slice(place, place + 2).map(({ text }) => text);
  const isWeighed = /^\d/.test(word) && (WEIGHT_WORDS.has(unit) || VOLUME_WORDS.has(unit));
  // An amount before the measure word rules it out, as a comma here would cut "٣" from its
  // "معالق".
  const isMeasured = isArabicWord(word) && isMeasure(word) && !isAmountWord(words[place - 1]?.text ?? '');
  if (!isWeighed && !isMeasured) return false;
  const before = words.slice(startOf(words, place), place);
  // Behind a measure a word of detail is enough to go by; behind a weight it has to be a food.
  const isFood = ({ text }: Word) =>
    !isAmountWord(text) && (isMeasured ? /food|detail/ : /food/).test(foodWordKind(text, foods) ?? '');
  // A weight takes up two words, number and unit, and a measure one. The search for the food
  // starts behind them and steps over "of" and "من".
  const behind = place + (isWeighed ? 2 : 1);
  const next = words.slice(behind, endOf(words, behind)).find(({ text }) => !/^(?:of|من)$/.test(text));
  const first = before[0]?.text ?? '';
  const isLed = isAmountWord(first) || isMeasure(first) || oneOfTwo(first) !== undefined;
  // In "150 g rice 200 g chicken" the clause before 200 opens with an amount and has rice in it,
  // and chicken follows, so the split comes before 200. At 150 nothing stands before, so there is
  // no split.
  return isLed && before.some(isFood) && next !== undefined && isFood(next);
}

/**
 * Loaves are kept in a list of their own, so both have to be asked.
 */
const isMeasure = (word: string): boolean => MEASURE_WORDS.has(word) || MEAL_TEXT_LOAF_WORDS.has(word);

/** "Overnight oats 50 g oats 150 ml milk" tells what is in them. */
function isOfNext(words: readonly Word[], place: number, pantry: Pantry): boolean {
  const next = words[place + 2]?.text ?? '';
  const unit = words[place + 1]?.text ?? '';
  const isWeight = /^\d/.test(words[place]?.text ?? '') && (WEIGHT_WORDS.has(unit) || VOLUME_WORDS.has(unit));
  // "رز 100 جم زيت 5" weighs both.
  const isToldBehind = /^\d/.test(words[place + 3]?.text ?? '') && !isUnit(words[place + 4]?.text ?? '');
  // A number behind the next food that has no unit is that food's own amount, which leaves this
  // weight to the food before. In "50 g oats 150 ml milk" the 150 has its unit and starts the next
  // pair, so 50 g may still be of the oats.
  if (!isWeight || isToldBehind || foodWordKind(next, pantry.foods) !== 'food') return false;
  const { query } = amountIn(textOf(words.slice(startOf(words, place), place)));
  const dish = query && foodNamed(query, pantry)?.food;
  // The dish has to hold the next food. Otherwise the weight is not taken as one of its
  // ingredients.
  return !!dish && holds(dish, next, pantry.foods);
}

/** The food that an amount is of, as in "1 boiled egg"; how it is made is no other food. */
const firstNamed = ([first, ...others]: readonly Word[], foods: readonly FoodRecord[]): string =>
  (first && (isAmountWord(first.text) || others[0]?.text === 'of')
    ? others.find(
        ({ text }) => !isAmountWord(text) && !OF.has(text) && foodWordKind(text, foods) !== 'manner',
      )
    : first
  )?.text ?? '';

/** What tells of the food before a comma, put beside it: "eggs, fried", "pizza, 1 slice", "new potatoes (200 g)". */
export function withDetails(words: readonly Word[], pantry: Pantry): readonly Word[] {
  const { foods } = pantry;
  // All that has been read so far, mostly ending in the comma of the last segment. Each turn of
  // the loop either adds its segment to this or rebuilds the end of it.
  let said: readonly Word[] = [];
  /** Where the clause before began. */
  let clause = 0;
  // The order matters: "و" between manners goes first, then the commas cut the text, and then an
  // amount behind something left out moves up to its food. The loop can thus look at just the
  // segment before.
  for (const segment of withAmountsFirst(segmentsOf(withManners(words, foods)))) {
    const comma = segment.filter(({ text }) => text === ',');
    const detail = segment.filter(({ text }) => text !== ',');
    // The comma is set aside so that a detail can join the food before it. Its marks are still
    // read from `said`, as they tell whether a bracket or a new line began there.
    const before = said.at(-1)?.text === ',' ? said.slice(0, -1) : said;
    // A bare number weighs something only as the last word and from 50 up: "rice, 150" is a
    // weight, "eggs, 3" a count.
    const isWeight = detail.some(
      ({ text }, at) =>
        WEIGHT_WORDS.has(text) || VOLUME_WORDS.has(text) || (isGrams(text) && at === detail.length - 1),
    );
    const isCount = !isWeight && detail.some(isNumber) && !detail.some(({ text }) => MEASURE_WORDS.has(text));
    // Who says how many means the first food, who says how much or which the last.
    const last = startOf(before, before.length);
    // "A bowl of pasta with pesto and chicken, 350 g"
    // "Pasta with tomato sauce, 80 g uncooked"
    const isDry = detail.some(({ text }) => DRY.test(text));
    // "Toast with peanut butter - 2 slices"
    const isSliced = detail.some(({ text }) => MEASURE_WORDS.get(text) === 'شريحه');
    // "Tea with milk, 4 cups"
    const isInCups = detail.some(({ text }) => CUPS.has(MEASURE_WORDS.get(text) ?? ''));
    // Cups look for a hot drink or a staple, slices for bread or pizza, and dry weights for pasta
    // or rice. Without such a hint the amount looks for a plate or bowl. The cases are tried in
    // this order, so cups win over slices.
    const isOfPlate = ({ text }: Word) =>
      isInCups
        ? HOT_DRINKS.test(text) || STAPLE.test(text)
        : isSliced
          ? SLICED.test(text)
          : isDry
            ? STAPLE.test(text)
            : isPlate(text);
    // The search begins at `clause`, so an amount does not reach back to a food told in an earlier
    // clause. With -1 no word was found, and the last food is taken.
    const plate =
      isWeight || isSliced || isInCups
        ? before.findIndex((word, place) => place >= clause && isOfPlate(word))
        : -1;
    // "Cheese and crackers (6)"
    const isBracket = said.at(-1)?.isBracket;
    // A count goes to the last food only when that food is eaten by the piece and what stands
    // before it is not. A bracket goes to the last of foods joined by "and", unless "with" makes
    // them one meal.
    const isOfLast = isBracket
      ? AND.has(before[last - 1]?.text ?? '') && !before.slice(clause).some(({ text }) => WITH.has(text))
      : isCount &&
        last > clause &&
        !isEatenByPiece(before.slice(clause, last - 1), pantry) &&
        isEatenByPiece(before.slice(last), pantry);
    // "Pasta with chicken and cheese, a bowl"
    // "Kunafa with cream, a small piece"
    const isCut = !isCount && detail.some(isPiece) && !isEatenByPiece(before.slice(last), pantry);
    const isPlateful =
      (isCut || detail.some(isOnPlate)) && before.slice(clause).some(({ text }) => WITH.has(text));
    // The start of the food that the detail is about. For "Pasta with tomato sauce, 80 g uncooked"
    // `plate` is 0, the place of pasta, so the 80 g goes in front of pasta; the last food would
    // have been the sauce.
    const first =
      (isCount && !isOfLast) || isPlateful
        ? clause
        : plate < 0
          ? Math.max(clause, last)
          : startOf(before, plate);
    // Everyday words ahead of the food are passed over, so the amount lands right before the food.
    // If there are no others, -1 becomes 0 and nothing is passed over.
    const talk = before.slice(first).findIndex(({ text }) => !EVERYDAY_WORDS.has(text));
    const at = first + Math.max(0, talk);
    const isTold = before
      .slice(at)
      .some(({ text }) => /^(?:food|detail)$/.test(foodWordKind(text, foods) ?? ''));
    // "Soup (tomato)", "coke, diet"
    if (isBracket && isItsFilling(before.slice(last), detail, pantry)) {
      // The words in the bracket are dropped, since the sandwich already counts its filling. Kept,
      // they would add the sausages a second time.
      said = [...before, ...comma];
      continue;
    }
    const isSame = isBracket && isToldAgain(before.slice(last), detail, pantry);
    // "Eggs (2 eggs)"
    if (isSame && detail.some(isNumber)) {
      // The bracket takes the place of the food before it, as it names the same food and tells how
      // many as well.
      said = [...before.slice(0, last), ...detail, ...comma];
      continue;
    }
    // "Potato and leek soup, 200 g"
    const whole = nameOfAll(before, pantry);
    const isHowMuch =
      (isWeight || isBracket) &&
      detail.length > 0 &&
      detail.every(({ text }) => isAmountWord(text) || EVERYDAY_WORDS.has(text));
    if (whole && isHowMuch) {
      // `whole` is always the tail of `before`, so its length tells where the name starts. The
      // amount goes ahead of the full name: "200 g potato and leek soup". Put before the last
      // part, it would split the name at "and".
      said = [...before.slice(0, before.length - whole.length), ...detail, ...whole, ...comma];
      continue;
    }
    // "Potato and leek soup, homemade"
    const isManner = detail.length > 0 && detail.every(({ text }) => foodWordKind(text, foods) === 'manner');
    if (isManner && whole?.some(({ text }) => isJoint(text))) {
      // Only the comma is kept, so the dish's name stays as it was found, with no word added
      // behind it.
      said = [...before, ...comma];
      continue;
    }
    // "Chocolate" and "milk", a line each
    const isOther = said.at(-1)?.isLine && isFood(textOf(detail), pantry);
    // "Pizza (chicken)" is a chicken pizza.
    const [noun] = before.slice(-1);
    const isLed =
      isBracket && noun && !detail.some(isNumber) && FILLED.test(noun.text) && !isArabicWord(noun.text);
    if (isLed && isFood(textOf([...detail, noun]), pantry)) {
      // The words in the bracket go before the noun, as English puts them: "chicken pizza". This
      // is done only if the joined name is a food.
      said = [...before.slice(0, -1), ...detail, noun, ...comma];
      continue;
    }
    // Foods on lines of their own stay apart even if their names would make one together.
    // Otherwise the detail must be in a bracket or be no food by itself, and the joined words must
    // name a food.
    const isKind =
      isSame ||
      (!isOther &&
        (isBracket || isKindAlone(before.slice(last), detail, pantry)) &&
        isFood(textOf([...before.slice(last), ...detail]), pantry));
    if (isBracket && !isKind && detail.some(isNumber) && isOneOfThem(before.slice(last), detail, pantry)) {
      // The kind in the bracket replaces the general word, so "nuts (20 g almonds)" goes on as "20
      // g almonds" and not as two foods.
      said = [...before.slice(0, last), ...detail, ...comma];
      continue;
    }
    const bread = isBracket && !isKind ? breadUntold(before.slice(at), detail) : undefined;
    if (bread) {
      // The added words take the place number of the word they stand in for.
      const { place = 0 } = before[at] ?? {};
      clause = said.length;
      said = [
        ...before.slice(0, at),
        ...bread.map((text) => ({ text, place })),
        { text: ',', place },
        ...segment,
      ];
      continue;
    }
    // "Mushrooms (handful)"
    const isMeasure = isBracket && detail.length > 0 && detail.every(({ text }) => isAmountWord(text));
    // With no food before it, or with words that are more than a detail, the segment is a food of
    // its own. `clause` then moves to its start, so the amounts that follow look there first.
    if (!isTold || !(isKind || isMeasure || isDetail(detail, foods))) {
      clause = said.length;
      said = [...said, ...segment];
      continue;
    }
    const isMeasured = detail.some(isNumber) && detail.some(({ text }) => MEASURE_WORDS.has(text));
    // A new weight, or a measured number in a bracket, replaces the old amount. The filter below
    // takes that out, or the food would be told two amounts.
    const isToldAnew = isWeight || (isBracket && isMeasured);
    // The bar of "protein bar (60 g)" is its name.
    const named = before
      .slice(at)
      .filter(
        ({ text }, place, all) =>
          !isToldAnew ||
          !(isAmountWord(text) || text === 'of') ||
          (text === 'bar' && !isAmountWord(all[place - 1]?.text ?? '1')),
      );
    // A new count pushes out the numbers that led the old name: "2 eggs" followed by "3" goes on
    // as "3 eggs".
    const food = isCount
      ? named.slice(named.findIndex((word) => !isNumber(word) && !WEIGHT_WORDS.has(word.text)))
      : named;
    // "3 eggs in the morning, 2 at noon" are five.
    if (isCount && detail.some(({ isAnew }) => isAnew) && before.slice(at).some(isNumber)) {
      const same = food.filter((word) => !isNumber(word));
      // The first count stays and the food's name is repeated for the second: "3 eggs, 2 eggs".
      // `said` is used here and not `before`, because its comma must still part the two.
      said = [...said, ...detail, ...same, ...comma];
      continue;
    }
    const isAmount = detail.some(({ text }) => isCountOrMeasure(text));
    // "Half a pack of rice (250 g pack)"
    const ofPack = detail.some(({ text }) => MEASURE_WORDS.has(text)) ? partIn(before.slice(at)) : undefined;
    // Half of a pack of 250 g becomes `share` 0.5 on the words of the food, beside the 250 g. A
    // share that a word already has wins, as it is spread after this one.
    const told = isWeight && ofPack ? food.map((word) => ({ share: ofPack, ...word })) : food;
    // Amounts go before the food and other details behind it: "2 slices toast", but "milk
    // skimmed".
    said = [...before.slice(0, at), ...(isAmount ? [...detail, ...told] : [...told, ...detail]), ...comma];
  }
  return said;
}

/** "Tea with biscuits, 4" has four of them, where "burger with cheese, 2" are two burgers. */
function isEatenByPiece(words: readonly Word[], pantry: Pantry): boolean {
  // Only the first clause is looked at, without its amount. Where no name is left, nothing is
  // eaten by the piece.
  const { query } = amountIn(textOf(words.slice(0, endOf(words, 0))));
  const food = query ? foodNamed(query, pantry)?.food : undefined;
  return !!food && [undefined, ONE, PIECE, FINGER, SLICE].some((piece) => comesIn(piece, food));
}

/** The words of the last clause where all of them are the name of one dish, such as "beef noodles with soy sauce". */
function nameOfAll(words: readonly Word[], pantry: Pantry): readonly Word[] | undefined {
  const clause = words.slice(words.findLastIndex(({ text }) => text === ',') + 1);
  // Leading amounts, everyday words and "of" are no part of the name. With nothing else in the
  // clause, -1 becomes 0 and all of it is tried.
  const told = clause.slice(
    Math.max(
      0,
      clause.findIndex(({ text }) => !isAmountWord(text) && !EVERYDAY_WORDS.has(text) && !OF.has(text)),
    ),
  );
  // A lone "و" is written onto the word behind it, since names are looked up with the two as one
  // word. The lone one is then left out of the text.
  const name = told.map(({ text }, at) => (told[at - 1]?.text === 'و' ? `و${text}` : text));
  const text = name.filter((word) => word !== 'و').join(' ');
  // The words come back as typed, not in the form used for the lookup, so the caller can cut them
  // off by their number.
  return told.length > 1 && foodNames(pantry.foods).byText.has(text) ? told : undefined;
}

/** "Chicken breast (200 g) grilled, with salad" */
export function withMannersBefore(words: readonly Word[], pantry: Pantry): readonly Word[] {
  const end = words.findIndex(({ isBracketEnd }) => isBracketEnd) + 1;
  // The index is -1 without a closed bracket, which makes `end` 0. This is also where the
  // recursion stops.
  if (end === 0) return words;
  const start = words.slice(0, end).findLastIndex(({ isBracket }) => isBracket);
  const isOfIt = (text: string) => foodWordKind(text, pantry.foods) === 'manner' || isAmountWord(text);
  const length = words.slice(end).findIndex(({ text }) => !isOfIt(text));
  const next = length < 0 ? words.length : end + length;
  // The order changes only if a joint follows the manners and something stands before the bracket.
  // "Chicken breast (200 g) grilled" then has "grilled" beside the breast and the bracket behind
  // it. Otherwise the pieces go back together as they were.
  const isBehind = start > 0 && isJoint(words[next]?.text);
  return [
    ...words.slice(0, isBehind ? start : end),
    ...words.slice(end, next),
    ...(isBehind ? words.slice(start, end) : []),
    ...withMannersBefore(words.slice(next), pantry),
  ];
}

/**
 * Only values between 0 and 1 are parts. Words that are no number give NaN, which fails both
 * comparisons, and whole counts are passed over.
 */
const partIn = (words: readonly Word[]): number | undefined =>
  words.map(({ text }) => PART_WORDS.get(text) ?? Number(text)).find((part) => part > 0 && part < 1);

const CUPS = new Set(['كوبايه', 'مج', 'فنجان']);
const HOT_DRINKS = new RegExp(`^(?:${HOT_DRINK})$`);
const SLICED = /^(?:toast|bread|pizza|توست|عيش|خبز|بيتزا)$/;
const DRY = /^(?:dry|dried|uncooked|raw|ناشفه?|نيه?)$/;
const STAPLE = /^(?:pasta|spaghetti|noodles|rice|مكرونه|اسباجتي|رز|ارز)$/;

const isOnPlate = ({ text }: Word): boolean => isPlate(text);
const isPiece = ({ text }: Word): boolean => [PIECE, SLICE].includes(MEASURE_WORDS.get(text) ?? '');
const isPlate = (word: string): boolean => /^(?:طبق|سلطانيه)$/.test(MEASURE_WORDS.get(word) ?? '');

/** Nobody eats as many of anything. */
const isGrams = (word: string): boolean => Number(word) >= 50;

const isNumber = ({ text }: Word): boolean => saysHowMany(text);

/** Whether a word is no other food by itself: "milk, skimmed" is one, and "toast, jam" two. */
function isKindAlone(food: readonly Word[], detail: readonly Word[], pantry: Pantry): boolean {
  const kind = textOf(detail);
  // "Tea, tea" are two.
  if (kind === textOf(food)) return false;
  // A single word that is no food, such as "skimmed", can only tell of the food before it. Several
  // words are not taken as a kind here.
  if (detail.length !== 1 || foodWordKind(kind, pantry.foods) !== 'food') return detail.length === 1;
  const named = foodNamed(kind, pantry)?.food;
  // "Milk, yogurt" is a glass of milk too.
  const first = foodNamed(amountIn(textOf(food)).query, pantry)?.food;
  if (first && named && isDrunk(first) && !isDrunk(named)) return false;
  // A food's name is a kind of the one before only if joining the two names still finds that same
  // food. Where "toast jam" finds something other than jam, jam stays a food of its own.
  return named === foodNamed(textOf([...food, ...detail]), pantry)?.food;
}

const isDrunk = ({ id, meta }: FoodRecord): boolean => MILK.test(id) || /^drinks?$/.test(meta?.group ?? '');

/** "Sausage sandwich (2 sausages)" */
function isItsFilling(food: readonly Word[], detail: readonly Word[], pantry: Pantry): boolean {
  // Some word in the bracket has to be one that the sandwich is called by, and the bracket must
  // not name a sandwich itself, which would be another one and not a filling.
  const sandwich = foodNamed(amountIn(textOf(food)).query, pantry)?.food;
  const { query } = amountIn(textOf(detail));
  return (
    sandwich?.meta?.group === 'sandwich' &&
    query !== '' &&
    query.split(' ').some((word) => isCalled(sandwich, word, pantry.foods)) &&
    foodNamed(query, pantry)?.food.meta?.group !== 'sandwich'
  );
}

/** "Nuts (20 g almonds)", "cereal (shreddies 45 g)" */
function isOneOfThem(food: readonly Word[], detail: readonly Word[], pantry: Pantry): boolean {
  const groupOf = (words: readonly Word[]) =>
    foodNamed(amountIn(textOf(words)).query, pantry)?.food.meta?.group;
  return food.some(({ text }) => OF_MANY_KINDS.test(text)) && groupOf(food) === groupOf(detail);
}
const OF_MANY_KINDS =
  /^(?:cereal|cheese|nuts|fish|meat|biscuits?|bread|fruit|جبنه?|مكسرات|سمك|لحمه?|بسكو[يت]*ت|عيش|خبز|فاكهه)$/;

/** "Cereal (cornflakes)" */
function isToldAgain(food: readonly Word[], detail: readonly Word[], pantry: Pantry): boolean {
  const named = foodNamed(amountIn(textOf(detail)).query, pantry)?.food;
  // The first test is needed because two unknown names would both be undefined and so count as the
  // same food.
  return named !== undefined && foodNamed(amountIn(textOf(food)).query, pantry)?.food === named;
}

const GRILLS = 'مشويات';

/** "متبلة ومشوية" are two things that are told of one food. */
const withManners = (words: readonly Word[], foods: readonly FoodRecord[]): readonly Word[] =>
  words.filter(({ text }, place) => {
    // The "و" goes only if all that follows in its clause is manner or amount. At least one manner
    // is asked for, as `every` is true for an empty list and would drop a "و" at the end.
    const next = words.slice(place + 1, endOf(words, place + 1));
    // "رز ومشويات" are two foods.
    const isManner = (word: Word) => word.text !== GRILLS && foodWordKind(word.text, foods) === 'manner';
    return (
      text !== 'و' || !next.some(isManner) || !next.every((word) => isManner(word) || isAmountWord(word.text))
    );
  });

/** "مكرونة بالفراخ والخضار ٣٠٠ جم" weighs 300 g with all that is in it. */
export function withAmountOfAll(words: readonly Word[]): readonly Word[] {
  // Both signs are needed: a word with "ال" behind the "و", and a "بال" word earlier in the
  // clause. Together they show a list of what is in the dish, and not a second food.
  const and = words.findIndex(
    ({ text }, place) => text === 'و' && /^ال../.test(words[place + 1]?.text ?? '') && isListed(words, place),
  );
  if (and < 0) return words;
  const [start, end] = [startOf(words, and), endOf(words, and + 1)];
  const part = words.slice(and + 1, end);
  // The last part is cut behind its last word that is no amount. What is left is the amount for
  // the whole dish, and without one the words go back unchanged.
  const named = part.findLastIndex(({ text }) => !isAmountWord(text)) + 1;
  const amount = part.slice(named);
  const [first, ...others] = part.slice(0, named);
  if (!first || amount.length === 0) return words;
  const isCounted = amount.some(({ text }) => isCountOrMeasure(text) && !MEASURE_WORDS.has(text));
  const isSize = amount.every(({ text }) => SIZE_WORDS.has(text));
  // "٣٠٠ جم" moves from the end to before "مكرونة". A size stays behind the list. Where the amount
  // is a count, "و" and its word become one "بال" word, which ties the last part to the dish as
  // the others are.
  return [
    ...words.slice(0, start),
    ...(isSize ? [] : amount),
    ...words.slice(start, and),
    ...(isCounted ? [{ ...first, text: `بال${bareOf(first.text)}` }] : words.slice(and, and + 2)),
    ...others,
    ...(isSize ? amount : []),
    ...withAmountOfAll(words.slice(end)),
  ];
}

/**
 * The number has to be the first bracketed part of each pattern, as `withWeightOfAll` reads it
 * from there.
 */
const IN_ALL = sayings(`
  ,? about|around|maybe|probably|roughly|like|حوالي|تقريبا? (#) (g|gr|gm|grams|جم|جرام|غرام) in? total|altogether|combined|overall = x
  ,? about|around|maybe|probably|roughly|like? (#) (g|gr|gm|grams) all in|together = x
  ,? about|around|maybe|probably|roughly? total|totalling (#) (g|gr|gm|grams) = x
  ,? اجمالي|المجموع|كلهم|كله (#) (جم|جرام|غرام) = x
  ,? حوالي|تقريبا? (#) (جم|جرام|غرام) كله|كلهم|الكل|اجمالي علي|مع? بعض*? = x
`);

/** "Chilli with rice, about 400 g altogether": each word tells what they weigh together. */
export function withWeightOfAll(words: readonly Word[]): readonly Word[] {
  for (const saying of saidIn(words, IN_ALL)) {
    const match = matchIn(words, saying);
    const gramsOfAll = Number(match?.kept[0]?.[0]?.text);
    // A number that is missing, unreadable or zero is passed over, and the next saying is tried.
    if (!match || !gramsOfAll) continue;
    // Commas right before the saying are left out along with it.
    const end = words.slice(0, match.start).findLastIndex(({ text }) => text !== ',') + 1;
    let start = words.slice(0, end).findLastIndex(({ text }) => text === ',') + 1;
    // "Rice, chicken and vegetables, 400 g in total"
    while (start > 0 && !words[start - 1]?.isLine) {
      const before = words.slice(0, start - 1).findLastIndex(({ text }) => text === ',') + 1;
      // Going back stops at a clause with an amount of its own, since that food is weighed
      // already. In "Rice, chicken and vegetables, 400 g in total" no clause has one, so all three
      // get 400. A new line stops it too.
      if (words.slice(before, start - 1).some(({ text }) => isAmountWord(text))) break;
      start = before;
    }
    // The saying itself is dropped, and its grams stay on the words as `gramsOfAll`. Each word
    // holds the full total, not its part of it.
    return [
      ...words.slice(0, start),
      ...words.slice(start, end).map((word) => ({ ...word, gramsOfAll })),
      ...withWeightOfAll(words.slice(match.end)),
    ];
  }
  return words;
}

/**
 * A word that means two of something is tested by its single form.
 */
const isNewAmount = (word: string): boolean => isAmountWord(word) || isMeasure(oneOfTwo(word) ?? word);

const MIXED = /^(?:مشكل|مكس|ميكس|mixed)$/;

/** "Half a kilo of mixed kebab and kofta" are a quarter of each; what is known as one food stays it. */
export function withMixWeighed(words: readonly Word[], pantry: Pantry): readonly Word[] {
  const mixed = words.findIndex(({ text }) => MIXED.test(text));
  if (mixed < 0) return words;
  const from = words.slice(0, mixed).findLastIndex(({ text }) => text === ',') + 1;
  // The mix ends at a comma, at "with", or at an "and" behind the mixing word that begins a new
  // amount. An "and" without an amount only joins the foods of the mix.
  const isEnd = ({ text }: Word, place: number) =>
    place >= from &&
    (text === ',' ||
      WITH.has(text) ||
      // "كبدة وسجق مشكل ربع كيلو ورغيفين عيش"
      (place > mixed && AND.has(text) && isNewAmount(words[place + 1]?.text ?? '')));
  const found = words.findIndex(isEnd);
  const end = found < 0 ? words.length : found;
  const told = words.slice(from, end).filter(({ text }) => !MIXED.test(text));
  const isWeight = ({ text }: Word) => isAmountWord(text) || text === 'of';
  const amount = told.filter(isWeight);
  const named = told.filter((word) => !isWeight(word) && !DEEDS.has(word.text));
  const joints = named.filter(({ text }) => AND.has(text));
  // One joint more than there are gives the first part its start: two foods have one joint and
  // three have two. Each part ends at the next joint, and the last one at the end.
  const foods = [undefined, ...joints].map((joint, at) => {
    const start = joint ? named.indexOf(joint) + 1 : 0;
    const next = joints[at];
    return named.slice(start, next && named.indexOf(next));
  });
  // "Mixed fruit and 150 g of yogurt" is no mix of them.
  const groups = foods.map((part) =>
    foodNamed(textOf(part), pantry)?.food.meta?.group.replace(/^(?:poultry|fish_seafood|main)$/, 'meat'),
  );
  // A weight must be told, and all parts must be foods of one group, with poultry, fish and main
  // dishes counted as meat above. If one part fails, nothing is split.
  const isTold =
    joints.length > 0 &&
    amount.some(({ text }) => WEIGHT_WORDS.has(text)) &&
    groups.every((group) => group === groups[0]) &&
    foods.every((part) => isFood(textOf(part), pantry));
  if (!isTold) return words;
  const whole = foodNamed(textOf(named), pantry);
  // Below this cost the joined names are taken as one known dish. Only the mixing word is taken
  // out, and the weight stays whole.
  if (whole && whole.cost < 0.5 && whole.food.meta?.kind === 'dish')
    return [...words.slice(0, from), ...told, ...words.slice(end)];
  const share = 1 / foods.length;
  // Each food gets the full amount with a share beside it: half a kilo of two foods is "half a
  // kilo" twice with `share` 0.5, which is 250 g each. For the first food `slice(-1, 0)` is empty,
  // so no joint stands before it.
  return [
    ...words.slice(0, from),
    ...foods.flatMap((part, at) => [
      ...joints.slice(at - 1, at),
      ...[...amount, ...part].map((word) => ({ share, ...word })),
    ]),
    ...words.slice(end),
  ];
}

/**
 * The search starts one word into the clause, so a "بال" word that opens it does not count: it has
 * no dish before it.
 */
const isListed = (words: readonly Word[], place: number): boolean =>
  words.slice(startOf(words, place) + 1, place).some(({ text }) => /^بال./.test(text));

function segmentsOf(words: readonly Word[]): readonly (readonly Word[])[] {
  const segments: (readonly Word[])[] = [];
  let start = 0;
  for (const [place, { text }] of words.entries())
    if (text === ',') {
      // The comma stays at the end of its own segment, along with its marks; the last segment may
      // have none. A segment of nothing but a comma is kept only if that comma is a bracket's.
      segments.push(words.slice(start, place + 1));
      start = place + 1;
    }
  // What stood between two commas may be gone.
  return [...segments, words.slice(start)].filter((segment) =>
    segment.some(({ text, isBracket }) => text !== ',' || isBracket),
  );
}

const LEFT_OUT = /^(?:no|without|بدون|بلا)$/;

/** "Chicken breast, no skin, 6 oz": the amount is of the food, and of nothing that was left out. */
function withAmountsFirst(segments: readonly (readonly Word[])[]): readonly (readonly Word[])[] {
  const told = (at: number) => (segments[at] ?? []).filter(({ text }) => text !== ',');
  const isLeftOut = (at: number) => LEFT_OUT.test(told(at)[0]?.text ?? '');
  const isAmount = (at: number) => told(at).length > 0 && told(at).every(({ text }) => isAmountWord(text));
  // There has to be a segment before, as the amount needs a food to move to.
  const isMoved = (at: number) => at > 0 && isLeftOut(at) && isAmount(at + 1);
  const commas = (at: number) => (segments[at] ?? []).filter(({ text }) => text === ',');
  return segments.map((segment, at) => {
    // The two segments trade their words and keep their commas: "chicken breast, no skin, 6 oz"
    // becomes "chicken breast, 6 oz, no skin". The marks on the commas therefore stay where they
    // were typed.
    if (isMoved(at)) return [...told(at + 1), ...commas(at)];
    return isMoved(at - 1) ? [...told(at - 1), ...commas(at)] : segment;
  });
}

const isDetail = (words: readonly Word[], foods: readonly FoodRecord[]): boolean => {
  const isManner = (word: string) => foodWordKind(word, foods) === 'manner';
  // All words must be of the kinds that tell about a food, and a measure word alone is not enough.
  // Words that are a food's name as a whole are no detail, even if each of them could be one.
  return (
    words.every(
      ({ text }) => isAmountWord(text) || isManner(text) || EVERYDAY_WORDS.has(text) || OF.has(text),
    ) &&
    words.some(({ text }) => isManner(text) || (isAmountWord(text) && !MEASURE_WORDS.has(text))) &&
    !foodNames(foods).byText.has(textOf(words))
  );
};
const OF = new Set(['of', 'من', 'and']);
