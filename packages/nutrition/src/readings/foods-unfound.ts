import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { animalOf } from '../foods/plate-traits';
import { isArabicWord, normalizeFoodSearch } from '../search/normalize-food-search';
import { EVERYDAY_WORDS } from './everyday-words';
import { foodNamed, type Pantry } from './food-named';
import { coreKey, foodNames, foodWordKind, foodWords, holds, isCalled, isKnownAs } from './food-names';
import { doubted } from './how-sure';
import { isJoint, WITH, type Word } from './joints';
import { isAmountWord } from './phrase-words';
import { isHaram } from './read-phrase';
import { isLacking } from './told-and-found';
import type { ReadItem } from './weights-of-all';
import { isMeat, unjoined } from './word-kinds';

/**
 * Doubts a food where something was told of it that nothing in the meal is or has in it, however that was lost: "turkey
 * chilli" may be read as the one with beef, and "mango ice cream" as vanilla.
 */
export function withUnfoundDoubted(
  items: readonly ReadItem[],
  heard: readonly Word[],
  unmatched: readonly (readonly Word[])[],
  pantry: Pantry,
): readonly ReadItem[] {
  const told = heard.map(({ text }) => text);
  const unread = new Set(unmatched.flat().map(({ place }) => place));
  const unfound = heard.filter(({ text, place: typed }, place) => {
    if (unread.has(typed) || isAside(told, place)) return false;
    const named = ingredientIn(text, pantry);
    const beside = itemsBeside(heard, place, items);
    // "A tray of potatoes with chicken, I took a leg of it"
    const taken = heard.find((word, at) => at > place && /^من(?:ه|ها|هم)$/.test(word.text));
    if (taken && beside.every(({ from }) => from?.every((word) => word.place > taken.place))) return false;
    // "Chicken and bacon pasta" is none without it.
    if (isHaram(text)) return !beside.some(({ food }) => isKnownAs(food, text, pantry.foods));
    if (ONLY_NEAR.test(text)) return !beside.some(({ food }) => isCalled(food, text, pantry.foods));
    if (!named)
      return (
        !beside.some(({ food }) => isToldBy(food, heard, place, pantry)) &&
        !isPutOtherwise(heard[place], items)
      );
    const isFoundIn = ({ food }: ReadItem) =>
      isMeat(unjoined(text))
        ? !isLacking(food, text, told, pantry) || (ANY_FISH.test(food.id) && animalOf(named) === 'fish')
        : has(food, text, named, pantry);
    return !beside.some(isFoundIn);
  });
  const doubtful = unfound.map((word) => itemOf(word, told[heard.indexOf(word) - 1], items));
  return items.map((item) => (doubtful.includes(item) ? doubted(item, 'changed') : item));
}

/** Whether a table knows what was meant by a word. */
const isPutOtherwise = (word: Word | undefined, items: readonly ReadItem[]): boolean =>
  items.some(({ from }) =>
    from?.some(
      ({ text, place, until = place }) =>
        word !== undefined && place <= word.place && word.place <= until && text !== word.text,
    ),
  );

/** Whether a food accounts for a word: it is called so, has it in it, or the word names none that matters. */
function isToldBy(food: FoodRecord, heard: readonly Word[], place: number, pantry: Pantry): boolean {
  const text = heard[place]?.text ?? '';
  const { byText } = foodNames(pantry.foods);
  const named = foodOf(text, pantry);
  // A pinch of zaatar weighs nothing, and has sesame in it.
  const isOfAllergens = named && containedIn(named).some((allergen) => !containedIn(food).includes(allergen));
  if (!named || !(isOfAllergens || COUNTS.test(named.meta?.group ?? ''))) return true;
  if (food === named || holds(food, text, pantry.foods) || isKnownAs(food, text, pantry.foods)) return true;
  if (food.meta?.group === named.meta?.group) return true;
  // "شاورما من الكشك"
  if (/^(?:من|عند)$/.test(heard[place - 1]?.text ?? '')) return true;
  // "Olive oil" is no olive, and "سلطة حارة" no salad.
  const beside = [heard[place - 1]?.text, heard[place + 1]?.text].flatMap((other = '') => [
    byText.get(`${other} ${text}`)?.food,
    byText.get(`${text} ${other}`)?.food,
  ]);
  return beside.some((one) => one !== undefined && (one === food || one.meta?.group === 'oils_fats'));
}
/** What is known by the name of something much like it: crumpets as English muffins, pomfret as mullet. */
const ONLY_NEAR =
  /^(?:وال|بال|ال|[بو])?(?:crumpets?|souvlaki|cornbread|cobbler|cannelloni|rendang|dhansak|nihari|massaman|pasty|pasties|battenberg|teacakes?|udon|kulfi|rarebit|سوفلاكي|كانيلوني|زبيدي|شعري|ناجل|نويبي|شعم|صافي|هامور|انجيرا)$/;
const COUNTS = /^(?!spices_herbs|condiments|pickle)/;

/** The foods that were read from the words around one between the same joints, or else those before it in its clause. */
function itemsBeside(heard: readonly Word[], place: number, items: readonly ReadItem[]): readonly ReadItem[] {
  const between = (isEdge: (text: string) => boolean): readonly [number, number] => {
    const end = heard.findIndex(({ text }, at) => at > place && isEdge(text));
    return [
      heard.slice(0, place).findLastIndex(({ text }) => isEdge(text)) + 1,
      end < 0 ? heard.length : end,
    ];
  };
  const [start, end] = between((text) => text === ',');
  for (const range of [between(isJoint), [start, place], [place, end]]) {
    const places = new Set(heard.slice(...range).map((word) => word.place));
    const beside = items.filter(({ from }) => from?.some((word) => places.has(word.place)));
    if (beside.length > 0) return beside;
  }
  return items;
}

/** The food that a word tells of: in Arabic it stands behind it, in English before, if not behind "with". */
function itemOf(
  { place, text }: Word,
  last: string | undefined,
  items: readonly ReadItem[],
): ReadItem | undefined {
  const startOf = ({ from = [] }: ReadItem) => Math.min(...from.map((word) => word.place));
  const endOf = ({ from = [] }: ReadItem) => Math.max(...from.map((word) => word.until ?? word.place));
  const before = items.findLast((item) => startOf(item) <= place);
  const next = items.find((item) => startOf(item) > place);
  const isBehind = isArabicWord(text) || WITH.has(last ?? '');
  const isOfNext = before === undefined || (!isBehind && endOf(before) < place);
  return isOfNext ? (next ?? before) : before;
}

/** What was left out, and what a place is called after. */
function isAside(told: readonly string[], place: number): boolean {
  const clause = told.slice(told.slice(0, place).findLastIndex(isJoint) + 1, place);
  return clause.some((word) => ASIDE.test(word)) || told[place + 1] === 'free';
}
const ASIDE = /^(?:غير|بدون|بلا|without|no|not|free|from|at)$/;

/** What makes another food of a dish that has it in it; a leek or a pinch of cumin doesn't. */
const MATTERS =
  /^(?:meat|poultry|fish_seafood|cheese|dairy|eggs|legumes|fruits|dried_fruit|nuts_seeds|sweets|protein_products|rice_grain|bread)$/;

/** They are in many foods whose names don't tell, or weigh next to nothing. */
const ANYWHERE = /^(?:sugar|jam|broth)|lemon|^lime/;

/** "Ice latte", "3 strips of turkey bacon", the shank of "ويكا بالموزة" */
const NO_FOOD = /^(?:محشي\S*|chill?i|ice|buffalo|strips?|سودانيه|(?:بال|ال)موزه)$/;

/** Known as a dish, or only with another word beside them */
const ALWAYS = /^(?:halloumi|حلوم|chorizo)$/;

function foodOf(text: string, pantry: Pantry): FoodRecord | undefined {
  const isFood =
    !NO_FOOD.test(text) &&
    !ASIDE.test(text) &&
    !isAmountWord(text) &&
    !EVERYDAY_WORDS.has(text) &&
    foodWordKind(text, pantry.foods) === 'food';
  return isFood ? foodNamed(text, pantry)?.food : undefined;
}

/** The food that a word names by itself, if a dish with it is another than one without. */
function ingredientIn(text: string, pantry: Pantry): FoodRecord | undefined {
  if (ALWAYS.test(text)) return foodNamed(text, pantry)?.food;
  const food = foodOf(text, pantry);
  const isOne = food?.meta?.kind !== 'dish' && MATTERS.test(food?.meta?.group ?? '');
  return isOne && !ANYWHERE.test(food?.id ?? '') ? food : undefined;
}

/** Whether a food is what a word names, or has it in it. */
function has(food: FoodRecord, word: string, named: FoodRecord, { foods }: Pantry): boolean {
  const { byRoot, byCore, rootOf, rootsIn } = foodNames(foods);
  const inside = rootsIn(food);
  const called = [named.names.en, named.names.ar, ...named.aliases].map((name) =>
    foodWords(normalizeFoodSearch(name)),
  );
  if (food === named || holds(food, word, foods)) return true;
  if (called.some(([one = '', ...more]) => more.length === 0 && inside.has(rootOf(one)))) return true;
  const group = named.meta?.group ?? '';
  const { group: own = '', kind } = food.meta ?? {};
  if (animalOf(named) && animalOf(named) === animalOf(food)) return true;
  const allergens = containedIn(named);
  if (allergens.length > 0 && allergens.every((allergen) => containedIn(food).includes(allergen)))
    return true;
  // What a drink or a jam tastes of makes no other of it.
  const isTaste = group === 'fruits' || (FLAVOURS.test(group) && COFFEE.test(food.id));
  if (OF_ANY.test(food.id) || (isTaste && /^drinks?$/.test(own))) return true;
  if (group === SWEETENED_WITH) return isKnownAs(food, word, foods);
  if (!FLAVOURS.test(group)) return group === own || isKnownAs(food, word, foods);
  // Some names tell more than there is in it: "رز بلبن بالمكسرات" is known as a plain one.
  const root = rootOf(word);
  const isSaidBeside = (core: readonly string[]) =>
    (kind === 'dish' || own === 'sweets') &&
    byCore.get(coreKey(core.filter((one) => one !== root)))?.some((name) => name.food === food) === true;
  return byRoot.get(root)?.some((name) => name.food === food && !isSaidBeside(name.core)) === true;
}
const COFFEE = /coffee|latte|mocha|flat-white/;
const FLAVOURS = /^(?:fruits|dried_fruit|nuts_seeds|sweets)$/;
const SWEETENED_WITH = 'sweets';
/** They are made of whichever fruit, nut or chocolate. */
const OF_ANY =
  /(?:^|-)fruit|^jam|brownie|veggie|^wafer|khoshaf|sorbet|smoothie|cocktail|acai|ice-pop|parfait/;
const ANY_FISH = /fish|kedgeree|samke/;

const containedIn = onceEach(({ allergens }: FoodRecord): readonly string[] =>
  Object.entries(allergens).flatMap(([allergen, status]) => (status === 'contains' ? allergen : [])),
);
