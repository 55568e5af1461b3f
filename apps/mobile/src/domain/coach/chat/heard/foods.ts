/*
 * Finds the names of foods in a text, from the surest source to the least sure. The usual food
 * words are matched first and cut out; what is left is split into words, stripped of the Arabic
 * article, and tried against the pantry parser, a short list of names that are easily misspelled,
 * and, for words in a list, the nutrition reader. `foodsIn` guesses one word more when nothing
 * sure is found, so it suits only a text already known to speak of food.
 */
import { interpretNutritionRequest, parsePantryTextLocal } from '@velmo/nutrition';
import { FOODS } from '../actions/food-words';
import { everywhere } from '../phrases';
import { remembering } from '../remembering';

/** They stand in the names of foods, and name none. */
const NO_FOOD: ReadonlySet<string> = new Set(
  (
    'the and with food foods meal meals plan plate table dinner lunch breakfast snack please like dont cant eat keep away' +
    ' take more less never ever again from that this them it out off stop give want hate stand remove makes make' +
    ' spoon fork dish dishes bar bars barbell gym can could may might test came gone went back fine okay also bring let have has had get got' +
    ' el men bel bil fel lel msh mesh bas akl diet breakfast lunch dinner meals food' +
    ' ones one بعيش اعيش عايش عايشه نعيش تلاجه ثلاجه برادات كاتل كتلي غلايه صحن نص مره مرات صغيره كبيره طبق اطباق معلقه بار البار جيم اكل الاكل وجبه وجبات الوجبات وجبتي وجباتي وجباتنا اكله فطار غدا عشا تاني ابدا شيل شيله شيلها حاجه بحب احب ريحته طعم طعمه كل وكل من في مش'
  ).split(' '),
);
const SHORTEST = 3;

/** The foods that a text names which is known to speak of food. */
export const foodsIn = remembering((text): readonly string[] => {
  // The guess is the last word that fits some food's name, and just that one.
  const known = knownFoodsIn(text);
  return known.length > 0 ? known : wordsOf(text).filter(isInSomeName).slice(-1);
});

const wordsOf = (text: string): readonly string[] =>
  (text.match(/\p{L}+/gu) ?? []).map(plainly).filter((word) => word.length >= SHORTEST && !NO_FOOD.has(word));

/** Those beyond doubt. */
export const knownFoodsIn = remembering((text): readonly string[] => {
  // "I live" looks like "with bread".
  const usual = (text.match(everywhere(FOODS)) ?? []).filter((food) => !NO_FOOD.has(food));
  const words = wordsOf(text.replace(everywhere(FOODS), ' '));
  const listed = new Set(
    [...text.matchAll(LISTED)].flatMap(([, before = '', word = '']) => [plainly(before), word]),
  );
  // A leading "و" may belong to the word itself, so it is taken off only where the rest was seen
  // behind a joining word.
  const others = words.flatMap((typed) => {
    const word = typed.startsWith('و') && listed.has(typed.slice(1)) ? typed.slice(1) : typed;
    const known = [typed, word].find(isInKitchens);
    return known ?? rightlySpelled(word) ?? (listed.has(word) && isInSomeName(word) ? word : []);
  });
  // "بصل وتوم": no usual food begins with "and".
  const kinds = KINDS.flatMap(([words, foods]) => (words.test(text) ? foods : []));
  // Sorted by where they stand in the text. A corrected spelling is not found there, gets -1 and
  // comes first.
  const named = [...kinds, ...usual.map((food) => plainly(food).replace(/^و/, '')), ...others].sort(
    (a, b) => text.indexOf(a) - text.indexOf(b),
  );
  return [...new Set(named)];
});

/** No dish is called so. */
const KINDS: readonly (readonly [RegExp, readonly string[]])[] = [
  [/(?<!\p{L})(?:legumes?|[وب]?(?:ال)?بقول(?:يات)?)(?!\p{L})/u, ['legumes']],
];

/** "Mushrooms or olives": what stands behind a word that joins. */
const LISTED = /(?<!\p{L})(?:(\p{L}+) )?(?:(?:and|or|nor|ولا|او) |و(?!جب))(?:ال)?(\p{L}+)/gu;

const isInKitchens = remembering((word) => parsePantryTextLocal(word).intent.ingredients.length > 0);

/**
 * The shortest name in the list below has 7 letters, so a word one letter off has at least 6.
 */
const SHORTEST_MISSPELLED = 6;

/** "Mushroms": the food whose name differs by one letter. */
const rightlySpelled = remembering((word) =>
  word.length < SHORTEST_MISSPELLED ? undefined : EASILY_MISSPELLED.find((name) => isNearly(word, name)),
);
const EASILY_MISSPELLED =
  'mushrooms broccoli zucchini spinach potatoes tomatoes yoghurt lentils chickpeas avocado cauliflower eggplant sardines cucumber peppers'.split(
    ' ',
  );

/**
 * One letter may be changed, added or missing. "mushroms" parts from "mushrooms" at place 6, where
 * "ms" equals "oms" without its first letter. Two swapped letters are two differences and do not
 * match.
 */
function isNearly(word: string, name: string): boolean {
  if (Math.abs(word.length - name.length) > 1) return false;
  const start = [...word].findIndex((letter, place) => letter !== name[place]);
  if (start < 0) return true;
  const [rest, wanted] = [word.slice(start), name.slice(start)];
  return rest.slice(1) === wanted.slice(1) || rest.slice(1) === wanted || rest === wanted.slice(1);
}

/**
 * "البصل" becomes "بصل". At least two letters must be left, and words that begin with "البان" keep
 * theirs.
 */
const plainly = (word: string): string => word.replace(/^(?!البان)(?:[وفب]?ال|لل)(?=..)/, '').trim();

const NOBODY = {
  budget: { tier: 3, currency: 'EGP' },
  kitchen: 'full',
  snacks: 0,
  allergies: [],
  intolerances: [],
} as const;

/**
 * A word is in some food's name if "no" and that word would be read as a dislike. No reading at
 * all counts as no.
 */
const isInSomeName = remembering(
  (word): boolean =>
    interpretNutritionRequest(
      `no ${word}`,
      { ...NOBODY, allergies: [], intolerances: [] },
      FORMULA,
    )?.changes.some(({ field }) => field === 'dislike') ?? false,
);
const FORMULA = { proteinGPerKg: 1.8, rateKgPerWeek: 0.4 };
