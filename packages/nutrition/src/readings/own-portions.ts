import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { ALIKE, CONTAINERS, CUP, FINGER, HANDFUL, ONE, PIECE, PIECES, SLICE, SPOON } from './measures';
import { type NamedPortion, type SizedAmount, WHOLE } from './named-portions';
import { HALF_A_BIRD, OF_BIRDS, PART_OF_A_BIRD } from './whole-birds';

/** Of what is so small a few are more. */
export const A_BERRY = 3;

/** Two crackers are two of them, though they come in packets. */
export function isCountedSo(phrase: string, portions: readonly NamedPortion[]): boolean {
  const said = new Set(phrase.split(' ').map(oneOf));
  return portions.some(({ measure, rest }) => !CONTAINERS.has(measure) && !!rest && said.has(oneOf(rest)));
}

/** Two roast potatoes are no two plates of them. */
export const comesInPieces = (portions: readonly NamedPortion[], usual: number): boolean =>
  portions.some(
    ({ measure, quantity, one, size }) =>
      quantity === 1 && !size && PIECES.has(measure) && one >= A_BERRY && one <= usual / 2,
  );

/** Half a chocolate is none of a square. */
const SQUARES: ReadonlySet<string | undefined> = new Set(['مربع', 'مكعب']);
const A_PART: ReadonlySet<string | undefined> = new Set([PIECE, SLICE, 'شقه']);
/** A box with more of them is for several days. */
const MOST_SERVINGS = 4;

/** Which of a food's portions is meant by an amount of it. */
export function portionFor(
  phrase: string,
  { measure, quantity }: SizedAmount,
  portions: readonly NamedPortion[],
  usual: number,
): NamedPortion | undefined {
  // Half a melon is half of a whole one, "two melons" are two slices.
  const isWholeMeant = quantity < 1 || WHOLE.test(phrase);
  const eaten = portions.filter(
    (portion) =>
      (isWholeMeant || !portion.isWhole) &&
      !/^(?:حشو|filling)/.test(portion.name) &&
      (portion.quantity >= 1 || quantity < 1 || !OF_BIRDS.test(phrase)) &&
      // "Half a chicken" is no part of a breaded one, nor is half a breast.
      (portion.quantity >= 1 || !PART_OF_A_BIRD.test(phrase) || (quantity < 1 && HALF_A_BIRD.test(phrase))) &&
      // A piece of chicken is no wing.
      !(
        (measure === PIECE || (!measure && quantity >= 1)) &&
        !portion.measure &&
        portion.all !== usual &&
        PART_OF_A_BIRD.test(portion.name) &&
        !PART_OF_A_BIRD.test(phrase)
      ),
  );
  // A piece of lettuce is no head of it.
  const isWithin = (portion: NamedPortion) =>
    portion.measure === measure || !A_PART.has(measure) || portion.one <= usual;
  const inMeasure = [measure, ...(ALIKE.get(measure) ?? [])]
    .map((wanted) => eaten.filter((portion) => portion.measure === wanted && isWithin(portion)))
    .find((found) => found.length > 0);
  // Three nuts are no three handfuls, and no three cups.
  const isHeap = portions.some((portion) => portion.measure === HANDFUL);
  const isBar = portions.some((portion) => portion.measure === 'قالب');
  const isPart = (portion: NamedPortion) =>
    portion.measure === SPOON || (SQUARES.has(portion.measure) && (quantity < 1 || isBar));
  // Two creams are no two boxes of it.
  const isStock = (portion: NamedPortion) =>
    CONTAINERS.has(portion.measure) && portion.one > MOST_SERVINGS * usual;
  // Six blackberries are no six cups, and two juices are two of them.
  const isScooped = (portion: NamedPortion) => portion.measure === CUP && portion.one !== usual;
  const countable =
    measure || isHeap
      ? []
      : portions.filter((portion) => !isPart(portion) && !isStock(portion) && !isScooped(portion));
  const said = new Set(phrase.split(' ').map(oneOf));
  const sized = preferring(inMeasure ?? countable, (portion) => !portion.size);
  const named = preferring(sized, ({ rest }) => said.has(oneOf(rest.split(' ', 1)[0] ?? '')));
  const counted = preferring(named, (portion) => portion.quantity === quantity);
  return preferring(counted, (portion) => !portion.size || portion.all === usual)[0];
}

/** "بيضة" is one of the eggs. "كوسة" says no amount of a dish that is called so. */
export function isSaid(phrase: string, { name }: NamedPortion, { names }: FoodRecord): boolean {
  const isIn = (text: string) => name.split(' ').every((word) => text.split(' ').includes(word));
  return (
    isIn(phrase) && ![names.ar, names.arEG ?? '', names.en].some((known) => isIn(normalizeFoodSearch(known)))
  );
}

/** "فايشه" is one of the fayesh, where "كبده" is a name. */
export function oneOfMany(
  phrase: string,
  food: FoodRecord,
  portions: readonly NamedPortion[],
): NamedPortion | undefined {
  const { names, meta } = food;
  const [, many = ''] = /^(\S{3,})ه(?= |$)/.exec(phrase) ?? [];
  const called = normalizeFoodSearch(`${names.ar} ${names.arEG ?? ''} ${names.en}`).split(' ');
  // "A breadstick"
  const one = phrase.split(' ').at(-1) ?? '';
  const isMany =
    (called.includes(many) && !called.includes(`${many}ه`)) ||
    (/[a-z]{3}$/.test(one) && called.includes(`${one}s`));
  // "لحمه" is no piece of it.
  if (!isMany || !COMES_IN_SEVERAL.test(meta?.group ?? '')) return undefined;
  const usual = defaultServingGrams(food);
  const isOne = ({ size, measure, one }: NamedPortion) => !size && one < usual && COUNTED.has(measure);
  // "عنبه" is one of "10 grapes".
  return (
    portions.find((portion) => portion.quantity === 1 && isOne(portion)) ??
    (SMALL_ONES.test(meta?.group ?? '') ? portions.find(isOne) : undefined)
  );
}
const COUNTED: ReadonlySet<string | undefined> = new Set([undefined, ONE, PIECE, FINGER]);
const SMALL_ONES = /^(?:fruits|nuts_seeds)$/;
const COMES_IN_SEVERAL =
  /^(?:fruits|nuts_seeds|snacks?|dessert|sweets|pastry|breakfast|street_food|dried_fruit)$/;

function preferring<Item>(items: readonly Item[], isWanted: (item: Item) => boolean): readonly Item[] {
  const wanted = items.filter(isWanted);
  return wanted.length > 0 ? wanted : items;
}

/** The word for one of what a word names, cut to what one and several share. */
export const oneOf = (word: string): string =>
  normalizeFoodSearch(word)
    .replace('فراخ', 'فرخ')
    .replace(/(?<=^..+)(?:ايتين|ايات|ايه|تين|ات|ين|ه|es|[es])$/, '');
