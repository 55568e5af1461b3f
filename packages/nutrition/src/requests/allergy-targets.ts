import { allergensMeant, isAllergenOfTwo, namesAllergen } from './allergen-words';
import {
  ALLERGY_JOINERS,
  ALLERGY_LEADS,
  ALLERGY_TRAILERS,
  CAUSES_ALLERGY,
  EXCEPTIONS,
  FOODS_IN_LAM,
  isAllergyWord,
  NEW_CLAUSES,
  NO_FOODS,
} from './allergy-words';
import { LIKED } from './disliked-foods';
import { foodPhraseAt, wordForms } from './food-phrases';
import type { MarkedWords } from './marked-words';

/** Words that name what somebody is allergic to, `end` not included, and those foods among them that are no allergen. */
export type Target = { readonly start: number; readonly end: number; readonly foods: readonly string[] };

/** How far back "it" in "eggs, I am allergic to it" may reach. */
const WORDS_BACK = 6;
/** How soon "except" follows "no allergies". */
const EXCEPTION_WITHIN = 4;

/** What the allergy word at this place speaks of. */
export function targetOf(sentence: MarkedWords, at: number): Target | undefined {
  const { words, marks } = sentence;
  const isFollowed = /^(?:to|من|ل.*)$/.test(words[at + 1] ?? '') || marks[at + 1] === ':';
  const isEnglish = /^[a-z]/.test(words[at] ?? '');
  const before = isFollowed
    ? undefined
    : ((isEnglish ? targetBefore(sentence, at) : undefined) ?? targetOfCause(words, at));
  return before ?? targetAfter(sentence, at) ?? targetOfCause(words, at) ?? targetFarBefore(words, at);
}

/** "معنديش حساسية غير من السمك" is an allergy to fish. */
export function exceptionAfter(sentence: MarkedWords, at: number): Target | undefined {
  const next = sentence.words.slice(at + 1, at + 1 + EXCEPTION_WITHIN);
  const place = next.findIndex((word) => EXCEPTIONS.has(word));
  return place === -1 ? undefined : targetAfter(sentence, at + 1 + place);
}

/** What follows "allergy": the first food, and each that is joined to the one before. */
export function targetAfter(sentence: MarkedWords, at: number): Target | undefined {
  const { words } = sentence;
  const start = afterLeads(words, at + 1);
  const foods: string[] = [];
  let end = start;
  for (;;) {
    const place = afterJoiners(words, end);
    const next = end > start && isAsked(sentence, place) ? undefined : foodAt(words, place);
    if (!next || (!next.isAllergen && end > start && !continuesList(sentence, end, place, next.length))) {
      // One word that names no allergen may stand between two that do.
      if (isNewClause(words[place]) || !namesAllergen(words[place + 1])) break;
      end = place + 2;
    } else {
      if (!next.isAllergen) foods.push(next.name);
      end = afterAll(words, place + next.length, ALLERGY_TRAILERS);
    }
  }
  return end > start ? { start, end, foods } : undefined;
}

function afterLeads(words: readonly string[], from: number): number {
  let place = from;
  while (ALLERGY_LEADS.has(words[place] ?? '') && !isAllergenOfTwo(words, place)) place += 1;
  return place;
}

function afterJoiners(words: readonly string[], from: number): number {
  let place = from;
  // "وعندي برضه من اللبن"
  if (words[place] === 'وعندي' && words.slice(place + 1, place + 3).includes('من')) place += 1;
  return afterAll(words, place, ALLERGY_JOINERS);
}

/**
 * "حساسية سمك، اللبن كويس؟" asks about the second, and so does "حساسية سمك واللبن كويس ليا؟". "من البيض والسمك ينفع اكل ايه؟"
 * names two allergies: in doubt, a food stays out.
 */
const isAsked = ({ words, marks }: MarkedWords, place: number): boolean => {
  const [before = '', word = '', next = '', after = ''] = words.slice(place - 1, place + 3);
  const isSaidOf =
    /^وال/.test(word) && !/^(?:و?ال|لل)/.test(before) && IS_FINE.test(next) && FOR_ME.test(after);
  return !marks[place + 1] && (isSaidOf || (Boolean(marks[place]) && LIKED.test(next)));
};
const FOR_ME = /^(?:ليا?|عليا|معايا)?$/;
const IS_FINE = /^(?:كويسه?|تمام|عادي|[يت]نفع|صحيه?|امان|مناسبه?|مسموحه?|ماشي)$/;

/** Whether a food that is no allergen still belongs to the allergies before it, and isn't the first that is at hand. */
function continuesList({ words, marks }: MarkedWords, end: number, place: number, length: number): boolean {
  // "حساسية من السمك، الفراخ كويسة؟" asks about the second.
  if (!marks[place + length] && LIKED.test(words[place + length] ?? '')) return false;
  if (place > end) return words[place - 1] !== 'و';
  const word = words[place] ?? '';
  if (!word.startsWith('و') && !/[,،\n]/.test(marks[place] ?? '')) return false;
  // "حساسية من البيض والموز" goes on, "حساسية من البيض وموز" begins anew.
  return /^و?ال/.test(word) || !/^(?:وال|ال|لل)/.test(words[end - 1] ?? '');
}

type NamedFood = { readonly name: string; readonly length: number; readonly isAllergen: boolean };

function foodAt(words: readonly string[], at: number): NamedFood | undefined {
  const word = words[at];
  if (word === undefined || isNewClause(word)) return undefined;
  if (isAllergenOfTwo(words, at)) return { name: word, length: 2, isAllergen: true };
  if (namesAllergen(word)) return { name: word, length: 1, isAllergen: true };
  // "زلال البيض" is egg, "الفراولة والبيض" are two.
  const next = words[at + 1] ?? '';
  if (!word.startsWith('ال') && next.startsWith('ال') && namesAllergen(next)) {
    return { name: word, length: 2, isAllergen: true };
  }
  if (isNoFood(word)) return undefined;
  const known = foodPhraseAt(words, at);
  const name = known?.phrase ?? bareName(word);
  return { name, length: known?.words.length ?? 1, isAllergen: allergensMeant(name).length > 0 };
}

const othersIn = ({ name, isAllergen }: NamedFood): string[] => (isAllergen ? [] : [name]);

const isNewClause = (word = ''): boolean =>
  wordForms(word.replace(/^ف(?=ب)/, '')).some((form) => NEW_CLAUSES.has(form));

const isNoFood = (word: string): boolean =>
  /^\d/.test(word) || isAllergyWord(word) || wordForms(word).some((form) => NO_FOODS.has(form));

/** A food as one would look it up: "للفراولة" is "فراولة", but "لوبيا" stays. */
function bareName(word: string): string {
  const alone = word.replace(/^و(?=...)/, '');
  const known = [alone, alone.replace(/^ل/, ''), alone.replace(/^ال/, '')].find((form) =>
    FOODS_IN_LAM.has(form),
  );
  return known ?? alone.replace(/^(?:ال|لل)(?=..)|^ل(?=...)/, '');
}

/** "Milk and egg allergy". */
function targetBefore({ words, marks }: MarkedWords, at: number): Target | undefined {
  if (marks[at]) return undefined;
  const start = listStart(words, at);
  if (start < at) return { start, end: at, foods: [] };
  // "Strawberry allergy", but not "highly allergic".
  const isNoun = /^allerg(?:y|ies)/.test(words[at] ?? '') && /^[a-z]{3}/.test(words[at - 1] ?? '');
  const food = isNoun && !ALLERGY_LEADS.has(words[at - 1] ?? '') ? foodAt(words, at - 1) : undefined;
  return food && { start: at - 1, end: at, foods: othersIn(food) };
}

/** Where the allergens begin that are listed right up to `end`. */
function listStart(words: readonly string[], end: number): number {
  let start = end;
  for (;;) {
    const isJoined = start < end && ALLERGY_JOINERS.has(words[start - 1] ?? '');
    const last = isJoined ? start - 2 : start - 1;
    const first = isAllergenOfTwo(words, last - 1) ? last - 1 : last;
    if (first === last && !namesAllergen(words[last])) return start;
    start = first;
  }
}

/** "الفراولة بتعملي حساسية": the food stands before what it does. */
function targetOfCause(words: readonly string[], at: number): Target | undefined {
  const nearby = words.slice(Math.max(0, at - 4), at);
  const verb = at - nearby.length + nearby.findLastIndex((word) => CAUSES_ALLERGY.test(word));
  if (verb < at - nearby.length) return undefined;
  const start = Math.min(listStart(words, verb), verb - 1);
  const food = foodAt(words, start);
  return food && { start, end: verb, foods: othersIn(food) };
}

/** "السمك عندي منه حساسية", "الموز عندي حساسية منه". */
function targetFarBefore(words: readonly string[], at: number): Target | undefined {
  const first = Math.max(0, at - WORDS_BACK);
  for (let end = at; end > first; end -= 1) {
    const start = listStart(words, end);
    if (start < end) return { start, end, foods: [] };
  }
  if (!/^منه/.test(words[at + 1] ?? '')) return undefined;
  for (let place = at - 1; place >= first; place -= 1) {
    const food = foodAt(words, place);
    if (food) return { start: place, end: place + 1, foods: othersIn(food) };
  }
  return undefined;
}

/** The first place from here whose word isn't one of these. */
export function afterAll(words: readonly string[], from: number, passed: ReadonlySet<string>): number {
  let place = from;
  while (passed.has(words[place] ?? '')) place += 1;
  return place;
}
