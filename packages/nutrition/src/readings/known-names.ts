import type { FoodRecord } from '../foods/food';
import { spelledOut } from '../search/query-words';
import { searchTexts } from '../search/search-text';

const calledBy = new WeakMap<readonly FoodRecord[], ReadonlyMap<string, readonly FoodRecord[]>>();

/** The foods that are called so, be it one or several of them, the commonest first. */
export function foodsCalled(name: string, foods: readonly FoodRecord[]): readonly FoodRecord[] {
  let called = calledBy.get(foods);
  if (!called) {
    called = byName(foods);
    calledBy.set(foods, called);
  }
  return (name && called.get(plainForm(name))) || [];
}

function byName(foods: readonly FoodRecord[]): ReadonlyMap<string, readonly FoodRecord[]> {
  const called = new Map<string, FoodRecord[]>();
  searchTexts(foods).forEach((text, place) => {
    const food = foods[place];
    if (!food) return;
    for (const name of new Set(text.split(/[|\n]+/).map(plainForm))) {
      const others = called.get(name);
      if (others) others.push(food);
      else called.set(name, [food]);
    }
  });
  return called;
}

const plainForm = (name: string): string =>
  name
    .replace(/(?<=.) (?:bel|bil|be|bi|bl|b)(?= )/g, '')
    .replace(/(?<=.) (?:بال|ب)(?=...)/g, ' ')
    .split(' ')
    .map(plainWord)
    .join(' ');

/** Without "the", and without what tells one from several or him from her. */
const plainWord = (word: string): string =>
  spelledOut(word)
    .replace(/([a-z])\1+/g, '$1')
    .replace(/^ال(?=...)/, '')
    .replace(/(?<=^..+)(?:ايتين|ايات|ايه|تين|ات|ين|ه|aya|ayat|s)$/, '');
