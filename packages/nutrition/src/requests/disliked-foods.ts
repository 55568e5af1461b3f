import type { Allergen, LocalizedText } from '@velmo/contracts';
import { foldedNames } from '../foods/decode-food';
import { databaseFoods, foodsRead } from '../foods/food-database';
import { dislikeName } from '../planning/dislike-presets';
import { ONE_DISH, withoutArticles } from '../planning/disliked-words';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { wordIndex } from '../search/word-index';
import { allergensMeant, isAllergenOfTwo, namesAllergen } from './allergen-words';
import { foodPhraseAt, wordForms } from './food-phrases';
import type { Rule } from './nutrition-request';
import {
  NO_FOODS,
  NOT_TOLERATED,
  REFUSAL,
  tellsOfRefused,
  withFoodsAlone,
  withoutNotRefused,
  withoutTomorrow,
  withRefusalsFirst,
} from './refusal-words';

/** What may be refused in one request. */
const MAX_DISLIKES = 10;

const DISLIKE = new RegExp(
  `(?<![a-zء-ي])[وف]?(?:${REFUSAL}) (?:اكل |eat )?(?:لا |any |the |my )?(\\S+)(?! (?:alerg|allerg|intoler))(?= (\\S+(?: \\S+)?)|$)`,
  'g',
);

/** What other rules read. */
const NOT_DISLIKED: ReadonlySet<string> = new Set(
  `طبخ اطبخ سناك سناكس واي مكملات لحوم لحمه لحم cooking cook snack snacks whey supplement supplements meat حساسيه خطه
  red salt sodium ملح الملح spicy حار حراق حامي شطه gluten lactose جلوتين غلوتين قلوتين لاكتوز protein بروتين carb carbs كارب نشويات
  restaurant restaurants delivery takeaway مطاعم دليفري رمضان صيام take remove it شيله شيلها شيلهم شيلو شيلوه شيلوها`.split(
    /\s+/,
  ),
);

/** Groups under the names by which plans know all that belongs to them. */
const GROUPS: ReadonlyMap<string, readonly string[]> = new Map([
  ['البان', ['dairy']],
  ['الالبان', ['dairy']],
  ['dairy', ['dairy']],
  // Where plans know shellfish alone by it, people mean all that swims.
  ['seafood', ['fish', 'seafood']],
  ['shellfish', ['seafood']],
  ['offal', ['offal']],
  ...['legumes', 'legume', 'بقوليات', 'البقوليات', 'بقول', 'البقول'].map(
    (name): [string, readonly string[]] => [name, ['legumes']],
  ),
]);
const SEAFOOD = /^(?:sea food|سي فود|(?:ماكولات|اكلات|اكل|ثمار) (?:ال)?بحر\S*)$/;

/** "There's fish in my plan and I hate it": what is hated was named before. */
const HATED = new RegExp(
  [
    '(?:hate|(?:don|can) ?t (?:like|stand|eat)|never liked) (?:it|them|that)(?![a-z])|makes? me (?:sick|bloated|nauseous|gassy|ill)',
    '(?<![ء-ي])ب[يت](?:تعب|وجع|قلب|نفخ)(?:ني|لي)?(?: بطني| معدتي| القولون)(?![ء-ي])|(?<![ء-ي])مش ب[يت]ناسبني',
    '(?<![ء-ي])و?(?:مش (?:بحب|بطيق|باكل|عايز)|ما? ?(?:بحب|بطيق|باكل)|لا (?:احب|اطيق|اكل)|ما احب|بكره|اكره)(?:ه|ها|هم|و(?=ش))(?:و?ش)?(?![ء-ي])',
  ].join('|'),
);

const RED_MEATS: readonly string[] = ['beef', 'lamb'];
/** Chicken isn't called so. */
const LAHMA = /^(?:ال)?لحمه?$/;
const MEATS: readonly (readonly [RegExp, readonly string[]])[] = [
  [/^(?:ال)?(?:ضان|غنم|خروف)/, ['lamb']],
  [/^(?:ال)?(?:بقر|عجل|عجال|بتلو|كندوز|جاموس)/, ['beef']],
  // Who leaves these out eats all others.
  [/^(?:ال)?(?:خنزير|جمل|ارانب|مصنع|مجمد|معلب)/, []],
];
const RED_MEAT = new RegExp(`(?:${REFUSAL}) (?:eat )?(?:any )?red meat`);
const RED = /(?<![a-z])red (meat)(?![a-z])|((?<![ء-ي])(?:ال)?لحم\S*) (?:ال)?(?:حمرا|حمراء|احمر)(?![ء-ي])/g;
const LESS_SPICY =
  /(?:less|not (?:so |too |that )?|can ?t (?:eat|handle|stand)|no) spicy|(?:مش|ما|لا|من غير|بلاش|بدون|اقل) (?:\S+ ){0,3}(?:حراق|الحراق|حار|الحار|الحامي|شطه|الشطه)(?![ء-ي])/;

/** High blood pressure asks for the same. */
const LESS_SALT = new RegExp(
  [
    '(?<![a-z])(?:less|low|lower|no|without|cut(?: the)?) (?:salt|sodium)|salt free|high blood pressure|hypertension',
    '(?<![ء-ي])(?:قليل|اقل|قلل|خفف|نقص|من غير|بلاش|بدون) (?:ال)?ملح(?![ء-ي])|(?<![ء-ي])(?:ال)?ملح (?:اقل|قليل|خفيف)',
    '(?<![ء-ي])(?:ال)?ضغط\\S* (?:ال)?(?:عالي|مرتفع)|(?<![ء-ي])(?:عندي|مريض) (?:ال)?ضغط(?![ء-ي])',
  ].join('|'),
);

export const dislikes: Rule = ({ typed, prefs }) => {
  const eatsMeat = (prefs.diet ?? 'omnivore') === 'omnivore';
  const disliked = dislikedIn(typed).filter((food) => eatsMeat || !RED_MEATS.includes(food));
  return disliked.length > 0 ? { disliked, lines: [removalLine(disliked)] } : undefined;
};

/** "Without eggs, fish please", "no rice, potatoes instead." */
const ASKED_FOR = /[,،] *(?=\p{L}+ (?:please|pls|plz|instead|(?:بدال|مكان)(?:ه|ها|هم)) *$)/iu;

/** What a text asks to leave out. */
export function dislikedIn(typed: string): string[] {
  const listed = withoutTomorrow(typed).replace(ASKED_FOR, ' then ').replace(/[,،&]/g, ' and ');
  const said = withoutNotRefused(normalizeKeepingDecimals(withFoodsAlone(listed)));
  const text = withRefusalsFirst(said, isRefusable);
  // "No red meat or eggs" goes on behind both words.
  const ofMeat = text.replace(RED, '$1$2');
  const named = [...ofMeat.matchAll(DISLIKE)].flatMap((match) => {
    const [lead, word = '', next = ''] = match;
    const isOfLactose = MILK.test(word) && TOLERATES.test(lead);
    const first = isOfLactose ? [] : dislikedFood(word, next);
    return first.length > 0 || isOfLactose || isOfOtherRule(word)
      ? [...first, ...foodsAfter(behind(first, ofMeat.slice(match.index + lead.length)))]
      : [];
  });
  const hated = HATED.exec(text);
  if (RED_MEAT.test(text)) named.push(...RED_MEATS);
  if (LESS_SPICY.test(text)) named.push('spicy');
  if (LESS_SALT.test(text)) named.push('مخلل', 'جبنه مالحه');
  if (hated && named.length === 0) named.push(...lastFoodIn(text.slice(0, hated.index)));
  return [...new Set(named)].slice(0, MAX_DISLIKES);
}

/** The allergens among the foods that somebody can't have: "eggs make me sick", "ممنوع عليا السمك". */
export function allergensRefused(typed: string): readonly Allergen[] {
  const text = normalizeKeepingDecimals(typed);
  return tellsOfRefused(text) ? allergensDisliked(typed) : [];
}

/** The allergens among the foods that a text asks to leave out. */
export const allergensDisliked = (typed: string): readonly Allergen[] =>
  // The plan's word for shellfish alone.
  allergensMeant(dislikedIn(typed).join(' ').replace('seafood', 'shellfish'));

export function removalLine(foods: readonly string[]): LocalizedText {
  const named = foods.map(dislikeName);
  return {
    ar: `هنشيل: ${named.map(({ ar }) => ar).join('، ')}`,
    en: `Leaving out: ${named.map(({ en }) => en).join(', ')}`,
  };
}

const isRefusable = (name: string): boolean => {
  const [first = '', second] = name.split(' ').map(withoutArticle);
  if (second !== undefined)
    return isAllergenOfTwo([first, second], 0) || longFoodNameAt([first, second], 0) !== undefined;
  return isIntolerance(first) || GROUPS.has(first) || foodWord(first).length > 0;
};

function dislikedFood(word: string, rest: string): readonly string[] {
  const group = GROUPS.get(word);
  if (group) return group;
  const food = withoutArticle(word);
  const [next = '', ...others] = rest.split(' ');
  if (SEAFOOD.test(`${food} ${next}`)) return GROUPS.get('seafood') ?? [];
  if (isAllergenOfTwo([food, next], 0)) return [`${food} ${withoutArticle(next)}`];
  // Who leaves out cottage cheese still eats feta.
  const name = longFoodNameAt([food, next, ...others], 0);
  if (LAHMA.test(word)) return MEATS.find(([kind]) => kind.test(next))?.[1] ?? (name ? [name] : RED_MEATS);
  // Powders have a setting of their own.
  return name === undefined || food === 'واي' || food === 'whey' ? foodWord(food) : [name];
}

const TOLERATES = new RegExp(NOT_TOLERATED);
const MILK = /^(?:milk|dairy|(?:ال)?(?:لبن|حليب|البان))$/;

const MOST_WORDS = 3;

/** The name of a food that has several words, "cottage cheese", where it begins at this word of a folded text. */
export function longFoodNameAt(words: readonly string[], start: number): string | undefined {
  for (let length = MOST_WORDS; length > 1; length -= 1) {
    const last = words[start + length - 1];
    if (!last) continue;
    const said = words.slice(start, start + length);
    if (joinsFoods(said)) continue;
    const first = said.slice(0, -1).join(' ');
    const names = wordForms(last).map((form) => withoutArticles(`${first} ${form}`));
    const name = names.find((each) => namesOfFoods().has(each));
    if (name !== undefined) return name;
  }
  return undefined;
}

/** Dishes are called "فراخ ورز", but who refuses that eats neither. */
const joinsFoods = (words: readonly string[]): boolean =>
  !ONE_DISH.test(words.join(' ')) &&
  words.some((word, place) => {
    const isJoined = place > 0 && (word === 'and' || /^و(?=..)/.test(word));
    const other = word === 'and' ? (words[place + 1] ?? '') : withoutArticle(word).replace(/^و/, '');
    return isJoined && isNameOfFood(other);
  });

function lastFoodIn(text: string): string[] {
  const words = text.trim().split(' ').map(withoutArticle);
  const foods = words.flatMap((_, place) => foodPhraseAt(words, place)?.phrase ?? []);
  return foods.slice(-1);
}

/** What follows a food, of whose name only the first word has been read. */
const behind = ([named = '']: readonly string[], text: string): string =>
  named
    .split(' ')
    .slice(1)
    .reduce((rest) => rest.replace(/^ \S+/, ''), text);

/** Another rule reads it, but "no gluten or eggs" goes on with foods. */
const isIntolerance = (word: string): boolean =>
  /^(?:gluten|lactose|[جغق]لوتين|لاكتوز)$/.test(withoutArticle(word));

/** "Neither meat nor eggs." */
const isOfOtherRule = (word: string): boolean =>
  isIntolerance(word) || /^(?:meat|pork|لحوم|خنزير)$/.test(withoutArticle(word));

const withoutArticle = (word: string): string => word.replace(/^و?ال(?=..)/, '');

const AND = /^ (?:(?:and|or|nor|n|و|او|ولا)(?: (?:and|or|the))* |و(?=\S{2}))(\S+)(?= (\S+(?: \S+)?)|$)/;
/** "مش بحب السمك والفراخ بحبها": what is said of the second food is something else, or asked. */
export const LIKED =
  /^(?:ب?حب|ب?موت|عاد|ماشي|تمام|كويس|حلو|امان|صحي|مناسب|مسموح|[يت]نفع|عايز|عاوز|اه$|love|like|want|is|are|ok|okay|fine|good|yes)/;

/** "مش باكل سمك ومش باكل لحمة": there is a cheese called «مش». */
const REFUSES = new RegExp(`^(?:${REFUSAL})(?= )`);

/** They name no food alone, but several. */
const KINDS = /^(?:beans?|brains?|honey|مخ|مخاصي|فاصوليا)$/;

/** The foods that "and" joins to a refused one, as in "مش بحب السمك والبصل"; each must be the whole name of a food. */
function foodsAfter(text: string): string[] {
  const [lead, word = '', next = ''] = AND.exec(text) ?? [];
  if (lead === undefined || LIKED.test(next) || REFUSES.test(`${word} ${next}`)) return [];
  if (isOfOtherRule(word)) return foodsAfter(text.slice(lead.length));
  const food = withoutArticle(word);
  const isFood =
    GROUPS.has(word) ||
    LAHMA.test(food) ||
    (foodWord(food).length > 0 && (isNameOfFood(food) || namesAllergen(food) || KINDS.test(food)));
  if (!isFood) return [];
  const named = dislikedFood(word, next);
  return [...named, ...foodsAfter(behind(named, text.slice(lead.length)))];
}

let wholeNames: ReadonlySet<string> | undefined;

const namesOfFoods = (): ReadonlySet<string> =>
  (wholeNames ??= new Set(
    databaseFoods().flatMap((food) =>
      food.meta?.tier === 'curated'
        ? (foldedNames(food) ?? []).flatMap((names) => withoutArticles(names).split('|'))
        : [],
    ),
  ));

const isNameOfFood = (word: string): boolean => wordForms(word).some((form) => namesOfFoods().has(form));

/** Whether foods are called by each word of a name. */
export const isCalledFood = (name: string): boolean =>
  name.split(' ').every((word) => foodWord(word).length > 0);

/** The word, if foods are called by it; "مقليات" are what is called "مقلي". Nobody dislikes a food in "مش باكل كتير". */
function foodWord(word: string): string[] {
  if (word.length < 2 || NO_FOODS.has(word) || NOT_DISLIKED.has(word)) return [];
  return [word, word.replace(/(?<=...)ات$/, '')].filter(isInFoodNames).slice(0, 1);
}

function isInFoodNames(word: string): boolean {
  databaseFoods();
  const [curated] = foodsRead();
  const words = curated && wordIndex(curated.words).known();
  return wordForms(word).some((form) => words?.has(form) || words?.has(`ال${form}`));
}
