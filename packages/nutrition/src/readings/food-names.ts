import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { spelledOut } from '../search/query-words';
import { searchTexts } from '../search/search-text';
import { FOOD_SYNONYMS } from '../search/synonyms';
import { NAMED_AS } from './meal-text-words';
import { JOINING_WORDS, MANNERS } from './word-kinds';

/** One of the names of a food, taken apart. Roots are what words for one thing have in common. */
export type FoodName = {
  readonly food: FoodRecord;
  readonly text: string;
  readonly words: readonly string[];
  /** Roots of what it is. */
  readonly core: readonly string[];
  /** Roots of how it is. */
  readonly manners: readonly string[];
  /** The commonest foods, and their own names before other ones, have the least. */
  readonly rank: number;
  /** It is what a product is called, and is said in full: "quality time" is no chocolate. */
  readonly isProduct: boolean;
};

export type FoodNames = {
  /** By all that it says, the commonest food of each name. */
  readonly byText: ReadonlyMap<string, FoodName>;
  /** By all of their core, whatever its order. */
  readonly byCore: ReadonlyMap<string, readonly FoodName[]>;
  /** By each word of it. */
  readonly byRoot: ReadonlyMap<string, readonly FoodName[]>;
  readonly rootOf: (word: string) => string;
  /** The roots of all that a dish has in it, by its names and its recipe. */
  readonly rootsIn: (dish: FoodRecord) => ReadonlySet<string>;
};

const PLACE = 1e-5;
const RARE = 0.04;
const OTHER_NAME = 0.03;

export const foodNames = onceEach((foods: readonly FoodRecord[]): FoodNames => {
  const texts = searchTexts(foods).map((text) =>
    text.split('\n').flatMap((names, isOther) =>
      names
        .split('|')
        .filter(Boolean)
        .map((name) => ({ text: name, words: foodWords(name), isOther })),
    ),
  );
  const rootOf = rootsBy(new Set(texts.flat().map(({ words: [first = ''] }) => plainWord(first))));
  const byText = new Map<string, FoodName>();
  const byCore = new Map<string, FoodName[]>();
  const byRoot = new Map<string, FoodName[]>();
  for (const [at, names] of texts.entries()) {
    const food = foods[at];
    if (!food) continue;
    const products = new Set(food.meta?.products?.flatMap(({ names }) => names));
    const rank = at * PLACE + (3 - (food.meta?.popular ?? 3)) * RARE;
    for (const { text, words, isOther } of [...names, ...explainedNames(food)]) {
      const roots = [...new Set(words.map(rootOf))];
      const told = roots.filter((root) => !isManner(root));
      const core = told.length > 0 ? told : roots;
      const manners = roots.filter((root) => !core.includes(root));
      const name = {
        food,
        text,
        words,
        core,
        manners,
        rank: rank + isOther * OTHER_NAME,
        isProduct: products.has(text),
      };
      if (isOther < EXPLAINED && name.rank < (byText.get(text)?.rank ?? Number.POSITIVE_INFINITY))
        byText.set(text, name);
      put(byCore, coreKey(core), name);
      for (const root of core) put(byRoot, root, name);
    }
  }
  const rootsIn = onceEach(({ names: { ar, en, arEG = '' }, meta }: FoodRecord): ReadonlySet<string> => {
    const ingredients = (meta?.ingredients ?? []).flatMap(({ names }) => [names.ar, names.en]);
    const told = [ar, en, arEG, ...ingredients];
    return new Set(told.flatMap((text) => foodWords(normalizeFoodSearch(text)).map(rootOf)));
  });
  return { byText, byCore, byRoot, rootOf, rootsIn };
});

/** "Shakshuka (eggs with tomato)" is called shakshuka, and "pad thai with chicken" pad thai. */
const explainedNames = ({ names: { ar, en, arEG = '' }, state }: FoodRecord) =>
  (state === 'raw' || state === 'dry' ? [] : [ar, en, arEG]).flatMap((name) => {
    const plain = name.replace(/ ?\([^)]*\)/, '');
    const shorter = [plain, plain.replace(WITH_MORE, '')].filter((text) => text !== name);
    return [...new Set(shorter)].map((said) => {
      const text = normalizeFoodSearch(said);
      return { text, words: foodWords(text), isOther: said === plain ? EXPLAINED - 1 : EXPLAINED };
    });
  });
/** A plate of several foods is called after all of them. */
const WITH_MORE = / with (?!.*(?:rice|potato|vegetable|toast|bread|fries|milk|sugar|water|egg)).*$/;
const EXPLAINED = 9;

function put(map: Map<string, FoodName[]>, key: string, name: FoodName): void {
  const others = map.get(key);
  if (others) others.push(name);
  else map.set(key, [name]);
}

export const coreKey = (core: readonly string[]): string => [...new Set(core)].sort().join(' ');

/** Whether a root tells how a food is, and not which it is. */
export const isManner = (root: string): boolean => MANNERS.has(root) || root.startsWith('-');

/** Who can have none of it asks for another food. */
const NEVER = /gluten|جلو|lactos|لاكتوز/;
const LEFT_OUT = 0.5;

/** How far a food is from one that was said to be without something. */
export const leftOutCost = (word: string): number => (NEVER.test(word) ? 3 : LEFT_OUT);

const WITHOUT = /(?:^| )(?:من غير|بدون|بلا|منزوعه?|without|no) (?:اي |any )?(?:ال|the )?(?=\S)/g;
const LEAN = /(قليل|خالي|منزوع)ه? (?:ال)?(?:دهو?ن|دسم)(?= |$)/g;
const FREE = /(?:^| )(\S+) free(?= |$)/g;

/** "من غير سكر" is one word here, "-سكر". */
export const withoutAsOne = (phrase: string): string =>
  phrase.replace(LEAN, '$1 دسم').replace(FREE, ' -$1').replace(WITHOUT, ' -').trim();

/** The words of a name but for those that only join them. */
export const foodWords = (phrase: string): string[] =>
  withoutAsOne(phrase)
    .split(' ')
    .filter((word) => word && !JOINING_WORDS.has(word));

/** Labneh is no milk, a tray not Chinese, vermicelli no fish, and full cream no ful. */
const OWN_ENDING = /^(?:وال|بال|ال|ب|و)?(لبنه|صينيه|شعريه|full)$/;

const groups = new Map(
  FOOD_SYNONYMS.flatMap((group) =>
    group.map((word) => [plainWord(word), plainWord(group[0] as string)] as const),
  ),
);

const COLOURS: ReadonlyMap<string, string> = new Map(
  Object.entries({
    ابيض: 'بيضا بيضاء white',
    احمر: 'حمرا حمره حمراء red',
    اسمر: 'سمرا سمره سمراء brown بني',
    اخضر: 'خضرا خضره خضراء green',
    اصفر: 'صفرا صفره صفراء yellow',
    اسود: 'سودا سوده سوداء black',
    ازرق: 'زرقا زرقاء blue',
  }).flatMap(([colour, forms]) => forms.split(' ').map((form) => [form, colour] as const)),
);

/** Names never begin with a letter that joins them to the word before. */
function rootsBy(heads: ReadonlySet<string>): (word: string) => string {
  const roots = new Map<string, string>();
  const rootOf = (typed: string): string => {
    const word = NAMED_AS.get(typed) ?? typed;
    if (word.startsWith('-')) return `-${rootOf(word.slice(1))}`;
    const colour = COLOURS.get(word.replace(/^ال/, ''));
    if (colour) return colour;
    const whole = plainWord(word);
    const bare = plainWord(word.replace(/^[بول](?=...)/, ''));
    const plain = !heads.has(whole) && heads.has(bare) ? bare : whole;
    return groups.get(plain) ?? plain;
  };
  return (word) => {
    const known = roots.get(word);
    if (known !== undefined) return known;
    const root = rootOf(word);
    roots.set(word, root);
    return root;
  };
}

/** Without "the", and without what tells one from several or him from her. */
function plainWord(word: string): string {
  const own = OWN_ENDING.exec(word)?.[1];
  if (own) return own;
  return spelledOut(word)
    .replace(/([a-z])\1+/g, '$1')
    .replace(/^(?:وال|بال|لل|ال)(?=..)/, '')
    .replace(/(?<=^..+)(?:ايتين|ايات|ايه|تين|تان|ات|ين|ه|aya|ayat|s)$/, '')
    .replace(/(?<=^...+)اء?$/, '');
}

/** Whether a word alone names a food, or only tells which of them: "sticks" are none. */
export function foodWordKind(
  word: string,
  foods: readonly FoodRecord[],
): 'food' | 'detail' | 'manner' | undefined {
  const { byCore, byRoot, rootOf } = foodNames(foods);
  const root = rootOf(word);
  if (isManner(root)) return 'manner';
  if (byCore.has(root)) return 'food';
  return byRoot.has(root) ? 'detail' : undefined;
}

/** "بصله" is one of the onions, where "كوسه" and "باميه" are any amount. */
export function isWholeOne(word: string, foods: readonly FoodRecord[]): boolean {
  const [, many = ''] = /^(\S{3,}?)(?:اي)?ه$/.exec(word) ?? [];
  return /^(?:vegetables|fruits)$/.test(foodNames(foods).byText.get(many)?.food.meta?.group ?? '');
}

/** "بالجبنة", where cheese is a food and "بجبنه" none. */
export function isJoinedOn(word: string, foods: readonly FoodRecord[]): boolean {
  const { rootOf } = foodNames(foods);
  return /^(?:بال|لل)/.test(word) || (/^ب/.test(word) && rootOf(word) === rootOf(word.slice(1)));
}

/** Whether a word stands in a food's own names: mozzarella is a cheese. */
export function isCalled(
  { names: { ar, en, arEG = '' } }: FoodRecord,
  word: string,
  foods: readonly FoodRecord[],
): boolean {
  const { rootOf } = foodNames(foods);
  const root = rootOf(word);
  return [ar, arEG, en].some((text) =>
    foodWords(normalizeFoodSearch(text)).some((one) => rootOf(one) === root),
  );
}

/** Whether a word stands in any name of a food, such as the sushi of "salmon sushi". */
export function isKnownAs(food: FoodRecord, word: string, foods: readonly FoodRecord[]): boolean {
  const { byRoot, rootOf } = foodNames(foods);
  return byRoot.get(rootOf(word))?.some((name) => name.food === food) === true;
}

const CALLED_SO = 0.4;
const HAS_LESS = /خال|منزوع|قليل/;

/** What it costs that a food is called after something that was said to be left out: tea with sugar is none without it. */
export const calledAfter = (food: FoodRecord, leftOut: string, foods: readonly FoodRecord[]): number =>
  !HAS_LESS.test(food.names.ar) && isCalled(food, leftOut.replace(/^-/, ''), foods) ? CALLED_SO : 0;

/** The roots of what a dish mostly consists of. */
export const mainRoots = (dish: FoodRecord, foods: readonly FoodRecord[]): ReadonlySet<string> => {
  const { rootOf } = foodNames(foods);
  const ingredients = dish.meta?.ingredients ?? [];
  const all = ingredients.reduce((sum, { g }) => sum + g, 0);
  const main = ingredients.filter(({ names, g }) => g > MAIN_SHARE * all && !BROTH.test(names.en));
  return new Set(
    main.flatMap(({ names }) =>
      [names.ar, names.en].flatMap((name) => foodWords(normalizeFoodSearch(name)).map(rootOf)),
    ),
  );
};

const MAIN_SHARE = 0.1;
const BROTH = /broth|stock/i;

/** What a food's names say that is in it or beside it: the oil and lemon of "فول بالزيت والليمون", the milk of "tea with milk". */
export function namedBeside({ names }: FoodRecord, foods: readonly FoodRecord[]) {
  const { rootOf } = foodNames(foods);
  const words = [names.ar, names.arEG ?? '', names.en].map(normalizeFoodSearch).flatMap((name) => {
    if (WITHOUT_IT.test(name)) return [];
    const joined = [...name.matchAll(/ (?:بال|وال|ب|و)([^ ]+)/g)].map(([, word = '']) => word);
    return [
      ...joined,
      ...foodWords(
        name
          .split(/ (?:with|and) /)
          .slice(1)
          .join(' '),
      ),
    ];
  });
  return { roots: new Set(words.map(rootOf)), rootOf };
}

const WITHOUT_IT = /من غير|بدون|without/;

/** Whether a dish has something in it, by its names or its recipe. */
export function holds(food: FoodRecord, word: string, foods: readonly FoodRecord[]): boolean {
  const { rootOf, rootsIn } = foodNames(foods);
  return rootsIn(food).has(rootOf(word));
}
