import type { Allergen } from '@velmo/contracts';
import { FAVISM } from '../planning/disliked-words';
import { allergensMeant } from './allergen-words';
import { afterAll, exceptionAfter, type Target, targetAfter, targetOf } from './allergy-targets';
import {
  DENIED_ALLERGY,
  ILLNESSES,
  isAllergyWord,
  OWNS_ALLERGY,
  WORDS_FOR_IT,
  withAllergiesNamed,
} from './allergy-words';
import { type MarkedWords, markedWords } from './marked-words';

export type StatedAllergies = {
  /** In table order. */
  readonly allergens: readonly Allergen[];
  /** What else the user is allergic to. */
  readonly foods: readonly string[];
  /** The words that name all of it. */
  readonly named: string;
  /** The folded text without what was read. */
  readonly rest: string;
  /** The folded text up to the last "allergic" that speaks of what was said before it: "no eggs, no fish, I'm allergic". */
  readonly saidBefore: string;
  /** The folded text without allergies that it denies. */
  readonly affirmed: string;
  /** As it was written: what is said beside the allergies. */
  readonly beside: string;
};

/**
 * What somebody says to be allergic to, however they put it: "حساسية من البيض", "milk allergy", "السمك بيعملي حساسية".
 * In doubt a food counts, since one that is missed could end up on the plate.
 */
export function statedAllergies(text: string): StatedAllergies {
  const told = withAllergiesNamed(text);
  const sentence = markedWords(told);
  const { words } = sentence;
  const read = new Set<number>();
  const denied = new Set<number>();
  const targets: Target[] = [];
  let endBefore = 0;
  for (const at of words.keys()) {
    if (read.has(at)) continue;
    const mention = mentionAt(sentence, at);
    if (!mention) continue;
    if (mention.target) targets.push(mention.target);
    if (mention.target && mention.target.start < at) endBefore = at;
    for (let place = mention.start; place < mention.end; place += 1) {
      read.add(place);
      if (!mention.target) denied.add(place);
    }
  }
  const without = (places: ReadonlySet<number>) => words.filter((_, place) => !places.has(place)).join(' ');
  const named = targets.map(({ start, end }) => words.slice(start, end).join(' ')).join(' … ');
  return {
    // Who can't digest lactose still eats yogurt.
    allergens: allergensMeant(named.replace(LACTOSE, ' ')),
    foods: [
      ...new Set(targets.flatMap(({ foods }) => foods).map((food) => (food === 'فول' ? FAVISM : food))),
    ],
    named,
    rest: without(read),
    saidBefore: words.slice(0, endBefore).join(' '),
    affirmed: without(denied),
    beside: writtenBeside(told, words, read),
  };
}

const LACTOSE = /lactose|لاكتوز/g;

function writtenBeside(text: string, words: readonly string[], read: ReadonlySet<number>): string {
  const isRead = words.map((_, place) => read.has(place));
  // "I have a" belongs to the allergy after it.
  for (let place = words.length - 2; place >= 0; place -= 1) {
    if (isRead[place + 1] && OWNS_ALLERGY.has(words[place] ?? '')) isRead[place] = true;
  }
  let place = 0;
  return text
    .split(/\s+/)
    .filter((written) => {
      const first = place;
      place += markedWords(written).words.length;
      return first === place || !isRead[first];
    })
    .join(' ');
}

/** The words that speak of an allergy, and what it is to. */
type Mention = { readonly start: number; readonly end: number; readonly target?: Target | undefined };

function mentionAt(sentence: MarkedWords, at: number): Mention | undefined {
  const { words, marks } = sentence;
  const word = words[at] ?? '';
  const isAllergy = isAllergyWord(word, words[at + 1]);
  // Who is allergic to fava beans and lentils names more than an illness.
  const illness = isAllergy ? undefined : illnessAt(words, at);
  if (!illness && !isAllergy) return undefined;

  // "No, allergic to milk" denies nothing.
  const denial = marks[at] ? undefined : DENIED_ALLERGY.exec(words.slice(0, at).join(' '))?.[0].trim();
  if (illness)
    return denial === undefined
      ? { start: at, end: illness.end, target: illness }
      : { start: at - denial.split(' ').length, end: illness.end };
  if (denial !== undefined) {
    const target = exceptionAfter(sentence, at);
    const { end } = target ?? targetAfter(sentence, at) ?? { end: at + 1 };
    return { start: at - denial.split(' ').length, end, target };
  }
  const target = targetOf(sentence, at);
  if (!target) return undefined;
  // "I'm not lactose intolerant", but not "no eggs, I'm allergic".
  const isJoined = target.end === at && !marks[target.start] && !marks[at];
  const denied = isJoined
    ? DENIED_ALLERGY.exec(words.slice(0, target.start).join(' '))?.[0].trim()
    : undefined;
  if (denied !== undefined) return { start: target.start - denied.split(' ').length, end: at + 1 };
  const start = words[at - 1] === 'عندي' ? at - 1 : at;
  if (target.end > at) return { start: Math.min(start, target.start), end: target.end, target };
  return { start: target.start, end: afterAll(words, at + 1, WORDS_FOR_IT), target };
}

function illnessAt(words: readonly string[], at: number): Target | undefined {
  const said = words.slice(at, at + 4).join(' ');
  for (const [pattern, foods] of ILLNESSES) {
    const name = pattern.exec(said)?.[0];
    if (name) return { start: at, end: at + name.split(' ').length, foods };
  }
  return undefined;
}
