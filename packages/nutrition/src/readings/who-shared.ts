import { bareOf, isJoint, type Word } from './joints';
import { numberOf } from './numbers-said';
import { PEOPLE } from './spoken-words';

const ME = /^(?:انا|بيني|me|i|myself)$/;
const SOMEBODY = new RegExp(`^(?:${PEOPLE.replaceAll('*', '\\S*').replace('|us', '')})$`);
const BETWEEN_PEOPLE = /^(?:و|and|مع|with|بين|plus)$/;
const WHOSE = /^(?:my|the|a|our|his|her)$/;

/** "Me, my wife and two friends" are "4 of us", and "my mum and my brother" are "2 friends": who shared is counted once. */
export function withPeopleCounted(words: readonly Word[]): readonly Word[] {
  for (const [start, word] of words.entries()) {
    const people = peopleFrom(words, start);
    if (!people) continue;
    const { count, end, isWithMe } = people;
    const between = word.text === 'بيني' ? ['بين'] : [];
    const said = [...between, String(count), ...(isWithMe ? ['of', 'us'] : ['friends'])];
    const until = words[end - 1]?.place ?? word.place;
    return [
      ...words.slice(0, start),
      ...said.map((text) => ({ ...word, text, until })),
      ...withPeopleCounted(words.slice(end)),
    ];
  }
  return words;
}

/** Several people who are told in a row from a place on. */
function peopleFrom(words: readonly Word[], start: number) {
  let count = 0;
  let told = 0;
  let end = start;
  let isWithMe = false;
  for (let at = start; at < words.length; at += 1) {
    const text = words[at]?.text ?? '';
    const next = words[at + 1]?.text ?? '';
    const isBegun =
      at === start || BETWEEN_PEOPLE.test(words[at - 1]?.text ?? '') || WHOSE.test(words[at - 1]?.text ?? '');
    const several = numberOf(text);
    if (ME.test(text) && isBegun) isWithMe = true;
    else if (isBegun && several > 1 && SOMEBODY.test(bareOf(next))) {
      count += several - 1;
      continue;
    } else if (SOMEBODY.test(bareOf(text)) && (isBegun || numberOf(words[at - 1]?.text ?? '') > 1))
      count += 0;
    else if (at > start && BETWEEN_PEOPLE.test(text)) continue;
    else if (WHOSE.test(text) && SOMEBODY.test(next)) continue;
    else break;
    count += 1;
    told += 1;
    end = at + 1;
  }
  // "انا وصحابي التلاتة", where "انا واخويا 3 سندوتشات" counts what they had
  const behind = words[end]?.text ?? '';
  const isOfThings = !behind.startsWith('ال') && !isJoint(words[end + 1]?.text);
  const isCountedBehind = numberOf(bareOf(behind)) > 1 && !isOfThings;
  return told > 1 && !isCountedBehind ? { count, end, isWithMe } : undefined;
}
