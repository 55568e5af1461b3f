import type { FoodRecord } from '../foods/food';
import { EVERYDAY_WORDS } from './everyday-words';
import { foodNamed, type Pantry } from './food-named';
import { foodNames, foodWordKind, holds } from './food-names';
import { AND, startOf, textOf, type Word } from './joints';
import { amountIn } from './match-food';
import { isAmountWord } from './phrase-words';
import { breadOf } from './word-kinds';

/** "Koshary (rice, lentils, pasta)" tells what is in it; a list with amounts is one of foods. */
export function withListsInside(words: readonly Word[], pantry: Pantry): readonly Word[] {
  const start = words.findIndex(({ isBracket }) => isBracket);
  const length = words.slice(start).findIndex(({ isBracketEnd }) => isBracketEnd);
  if (start < 0 || length < 0) return words;
  const end = start + length;
  const listed = words.slice(start + 1, end);
  // "محشي (كوسة وفلفل)"
  const told = listed.some(({ text }) => isAmountWord(text))
    ? listed
    : listed.filter(({ text }) => !AND.has(text));
  // "Salad (cucumber tomatoes carrots)", and no "latte (oat milk)"
  const isRow =
    !foodNames(pantry.foods).byText.has(textOf(listed)) &&
    new Set(told.map(({ place }) => place)).size > 1 &&
    told.every(({ text }) => !isAmountWord(text) && foodWordKind(text, pantry.foods) === 'food');
  // "90 g (dry) pasta"
  const before = words.slice(startOf(words, start), start);
  const isKind = told.length > 0 && told.every(({ text }) => foodWordKind(text, pantry.foods) === 'manner');
  if (isKind && before.length > 0 && before.every(({ text }) => isAmountWord(text)))
    return [...words.slice(0, start), ...told, ...words.slice(end + 1)];
  // "Mixed grill (chop, sausage, egg)" is what lies on the plate.
  const dish = foodNamed(amountIn(textOf(before)).query, pantry)?.food;
  // "Grilled tilapia (bolti)" is said twice.
  const isSame = (name: string) => foodNamed(name, pantry)?.food === dish;
  const names = textOf(listed).split(/ ?, ?/);
  if (dish && !listed.some(({ text }) => isAmountWord(text)) && names.every(isSame))
    return [...words.slice(0, start), ...withListsInside(words.slice(end), pantry)];
  const isSeveral = listed.some(({ text }) => text === ',' || AND.has(text));
  const foods = listed.filter(({ text }) => foodWordKind(text, pantry.foods) === 'food');
  const isNoOther =
    dish && (BLENDED.test(dish.id) || (PLATES.test(dish.id) && !isOfDish(listed, dish, pantry)));
  if (isNoOther && foods.length > 1)
    return [
      ...words.slice(0, start - before.length),
      ...listed,
      ...withListsInside(words.slice(end), pantry),
    ];
  // "Sandwich: 2 slices of bread, tuna" tells its bread too.
  if (isSeveral && breadOf(textOf(before)) && listed.some(({ text }) => BREADS.test(text)))
    return [
      ...words.slice(0, start - before.length),
      ...listed,
      ...withListsInside(words.slice(end), pantry),
    ];
  const bread = isSeveral && breadUntold(before, listed);
  if (bread) {
    const { place = 0 } = words[start] ?? {};
    const count = before.filter(({ text }) => isAmountWord(text));
    return [
      ...words.slice(0, start - before.length),
      ...(bread.length > 1 ? [] : count),
      ...bread.map((text) => ({ text, place })),
      { text: ',', place },
      ...listed,
      ...withListsInside(words.slice(end), pantry),
    ];
  }
  // "Cheddar cheese and pickle" are two of them.
  const isApart = (place: number) => told.length === listed.length || AND.has(listed[place - 1]?.text ?? '');
  const inside = isRow
    ? listed.flatMap((word, place) => {
        if (AND.has(word.text)) return [];
        const comma = { ...word, text: ',', isBracket: place === 0 };
        return place === 0 || isApart(place) ? [comma, word] : word;
      })
    : words.slice(start, end);
  const next = inside.findIndex(({ text }, place) => place > 0 && text === ',');
  const isList = next > 0 && !inside.some(({ text }) => isAmountWord(text));
  const isPot = POT.test(before.at(-1)?.text ?? '');
  const group = isList ? (isPot ? 'stew' : dish?.meta?.group) : undefined;
  // "Veg curry (chickpea, spinach)"
  const isKnownPot = isPot && before.filter(({ text }) => !isAmountWord(text) && text !== 'of').length > 1;
  const withItsOwn = () => {
    // The tuna of a salad is more than its cucumber.
    if (group === 'salad')
      return inside.map((word) => (word.text === ',' ? { ...word, text: 'with' } : word));
    if ((isList && isKnownPot) || isOfDish(listed, dish, pantry) || MIXES.has(group ?? '')) return [];
    // The first may tell which one it is, as in "stir fry (chicken, onions)".
    return MADE_OF_MANY.has(group ?? '') ? inside.slice(0, next) : inside;
  };
  return [...words.slice(0, start), ...withItsOwn(), ...withListsInside(words.slice(end), pantry)];
}

/** Whether a list tells of no other food than the dish before it: most of what it names is in there anyway. */
function isOfDish(listed: readonly Word[], dish: FoodRecord | undefined, { foods }: Pantry): boolean {
  if (dish?.meta?.kind !== 'dish') return false;
  const named = listed.filter(
    ({ text }) => text !== ',' && !AND.has(text) && !EVERYDAY_WORDS.has(text) && !isAmountWord(text),
  );
  // The usual amount of a country stands where its food was typed.
  const isBare = listed.every(
    (word) => !isAmountWord(word.text) || named.some(({ place }) => place === word.place),
  );
  if (!isBare || named.length < 2) return false;
  const held = named.filter(({ text }) => holds(dish, text, foods));
  return held.length >= MOSTLY * named.length || (named.length > 2 && !dish.meta.ingredients);
}

const MOSTLY = 0.6;
/** They are nothing but what is named with them. */
const PLATES = /mixed-grill|breakfast/;
const BLENDED = /smoothie/;
/** Whatever is told of it is in it. */
const POT = /^(?:stew|casserole|curry|طاجن)$/;
const MIXES = new Set(['vegetables', 'side', 'nuts_seeds']);
const MADE_OF_MANY = new Set(['street_food', 'rice_grain', 'main', 'stew', 'soup', 'fast_food']);

/** "Sandwich (cheddar cheese, pickle)" is bread and all of it, unless the bread is told too. */
export function breadUntold(holder: readonly Word[], inside: readonly Word[]): readonly string[] | undefined {
  const [name, ...others] = holder.filter(({ text }) => !isAmountWord(text) && text !== 'of');
  return name && others.length === 0 && !inside.some(({ text }) => BREADS.test(text))
    ? breadOf(name.text)
    : undefined;
}
const BREADS = /^(?:tortilla|bread|toast|pitt?a|bun|roll|baguette|عيش|خبز|توست|فينو|رغيف)$/;
