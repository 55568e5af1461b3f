import { MEASURE_WORDS } from '../search/amount-words';
import { isArabicWord } from '../search/normalize-food-search';
import { AND_A_PART, oneOfTwo } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodNames, foodWordKind } from './food-names';
import { AND, bareOf, startOf, WITH, type Word } from './joints';
import { SIZE_WORDS } from './meal-text-words';
import { numberOf, partOf } from './numbers-said';
import { shared } from './own-share';
import { countedAnew } from './some-apart';
import {
  BEGINNING,
  DEED,
  deedIn,
  FIRST_DEED,
  GONE,
  MORE,
  OTHERWISE,
  type Role,
  roleOf,
} from './told-of-food';

const BUT = /^(?:but|though|yet|بس|لكن)$/;
const isEdge = (word: string | undefined): boolean =>
  word === undefined || word === ',' || AND.has(word) || BUT.test(word);

const LITTLE: ReadonlyMap<string, number> = new Map([
  ['لقمه', 0.1],
  ['شويه', 0.25],
]);
const PART_OF_ONE = 0.5;
const HARDLY_ANY = 0.2;

/** What a clause tells of the foods before it. */
type Told = {
  readonly start: number;
  readonly end: number;
  /** Of which of them; of what was told last where it names none. */
  readonly named: readonly Word[];
  /** Whether it tells what oneself ate; others and what was left only tell what one didn't. */
  readonly isOwn?: boolean;
  /** The share that oneself ate. */
  readonly eaten?: number;
  /** So many of them were left, or were for others. */
  readonly left?: number;
  /** So many of them were one's own. */
  readonly own?: number;
  /** So many more there were. */
  readonly more?: number;
  /** The rest was eaten too. */
  readonly isAll?: boolean;
  /** "Didn't finish it", "hardly any": nobody says how much. */
  readonly isVague?: boolean;
  /** It is about the last of several. */
  readonly isOfLast?: boolean;
  /** It says "of it" as one does of the nearest food alone. */
  readonly isOfOne?: boolean;
  /** It is about the other part, which oneself may have eaten later. */
  readonly isRest?: boolean;
};

/** "Pizza, my son had half of it": the pizza is what was there, and the rest tells who ate how much of it. */
export function withWhatBecameOfIt(words: readonly Word[], pantry: Pantry): readonly Word[] {
  let said = words;
  for (let start = 1; start < said.length; start += 1) {
    const all = allToldAt(said, start, pantry);
    const ofIt = all.filter(({ named }) => named.length === 0);
    // "Half for lunch, the rest for dinner" is all of it. What somebody tells to have eaten says more than what they
    // left or others had, and that more than "couldn't finish it".
    const needless =
      (ofIt.some(({ isAll }) => isAll) && ofIt[0]) ||
      (ofIt.some(({ isOwn }) => isOwn) && ofIt.find(({ isOwn }) => !isOwn)) ||
      (ofIt.some(({ eaten, isVague }) => eaten !== undefined && !isVague) &&
        ofIt.find(({ isVague }) => isVague));
    if (needless) {
      said = [...said.slice(0, needless.start), ...said.slice(needless.end)];
      start -= 1;
      continue;
    }
    const [told] = all;
    const eaten = told && asTold(said, told, pantry);
    if (!told || !eaten) continue;
    start = eaten.length - (said.length - told.end) - 1;
    said = eaten;
  }
  return said;
}

/** All that is told there in a row. */
function allToldAt(words: readonly Word[], start: number, pantry: Pantry): readonly Told[] {
  const told = toldAt(words, start, pantry);
  return told ? [told, ...allToldAt(words, told.end, pantry)] : [];
}

function asTold(words: readonly Word[], told: Told, pantry: Pantry): readonly Word[] | undefined {
  const { start, end, eaten, left, isOwn, isOfLast, isRest, named } = told;
  const rest = [...words.slice(0, start), ...words.slice(end)];
  if (left !== undefined) return countedAnew(words, told, 'left', left);
  if (told.own !== undefined) return countedAnew(words, told, 'own', told.own);
  if (told.more !== undefined) return countedAnew(words, told, 'more', told.more);
  if (eaten === undefined) return isOwn ? undefined : rest;
  if (isOfLast) return countedAnew(words, told, 'less', eaten);
  const comma = words.slice(0, start).findLastIndex(({ text }) => text === ',');
  const isToldBefore = ({ text, share }: Word) =>
    share !== undefined || ((isRest || !isOwn) && (partOf(text) !== undefined || AND_A_PART.test(text)));
  if (named.length === 0 && words.slice(comma + 1, start).some(isToldBefore)) return rest;
  const [first] = named;
  if (eaten === 0) {
    const leftOut = isArabicWord(first?.text ?? '') ? [',', 'سبت'] : [',', 'left', 'the'];
    return (
      first && [
        ...words.slice(0, start),
        ...leftOut.map((text) => ({ ...first, text })),
        ...named,
        ...words.slice(end),
      ]
    );
  }
  const meant = [told.isVague ? 'about' : 'part', String(eaten), ...(first ? ['it'] : [])];
  return shared(words, { start, end, kept: [[], named] }, meant, pantry, told.isOfOne);
}

/** What the words of a clause tell, each by itself. */
type Heard = {
  readonly end: number;
  readonly roles: ReadonlySet<Role>;
  readonly named: readonly Word[];
  readonly part: number | undefined;
  /** The part is "a little". */
  readonly isLittle: boolean;
  readonly count: number | undefined;
  readonly isRest: boolean;
  readonly isOfOne: boolean;
  /** It tells of a bowl or a slice. */
  readonly isMeasured: boolean;
  /** It names "the rice", and not "rice". */
  readonly isDefinite: boolean;
};

/** Reads a clause about the foods before it; nothing where it is about others, or has words that tell something else. */
function toldAt(words: readonly Word[], start: number, pantry: Pantry): Told | undefined {
  const heard = start > 0 && isBegunAt(words, start) ? heardFrom(words, start, pantry) : undefined;
  if (!heard) return undefined;
  const { end, roles, named, part, count, isRest, isOfOne, isLittle: isVague } = heard;
  const has = (role: Role) => roles.has(role);
  const told = { start, end, named, isOfOne, isVague };
  // "رز ومحشي كلت من كله شوية"
  if (has('all') && part !== undefined) return undefined;
  if (has('more')) {
    const isSame = words.slice(start, end).some(({ text }) => text === 'same');
    const more = part ?? count ?? (isSame ? 1 : undefined);
    const isOfOthers = named.length > 0 || has('left') || has('others') || has('it');
    return isOfOthers || more === undefined ? undefined : { ...told, isOwn: true, more };
  }
  if (has('rest')) {
    const isEatenToo = has('tonight') && !has('later') && !has('left') && !has('others');
    return { ...told, isAll: isEatenToo };
  }
  const isOthers = has('others') && !has('me') && !has('for');
  const isDone = has('ate') || has('finished');
  const isLost =
    has('left') ||
    (isOthers && (isDone || part !== undefined)) ||
    (!isDone && !has('me') && (has('for') || has('later')));
  const isNot = (has('not') || has('hardly')) && !has('except');
  // "واحد ليا وواحد لاخويا"
  if (!isDone && !isLost && has('me') && count !== undefined && named.length === 0)
    return { ...told, isOwn: true, own: count };
  if (!isLost && !isDone && !isPartOfIt(words, start, heard)) return undefined;
  if (has('last') || (has('it') && count === 1 && part !== undefined)) {
    const ofOne = part ?? (isNot && has('finished') ? PART_OF_ONE : Number(!isNot && !isLost));
    return { ...told, isOfLast: true, eaten: isLost && part !== undefined ? 1 - ofOne : ofOne };
  }
  if (part === undefined && count !== undefined) {
    if (isLost) return { ...told, left: count };
    return isNot ? undefined : { ...told, isOwn: true };
  }
  if (isLost) return { ...told, isRest, eaten: 1 - (part ?? 1) };
  if (has('hardly')) return { ...told, isVague: part === undefined, eaten: part ?? HARDLY_ANY };
  if (isNot && part === undefined)
    return { ...told, isVague: has('finished'), eaten: has('finished') ? PART_OF_ONE : 0 };
  if (part === undefined) return undefined;
  return { ...told, isRest, isOwn: true, eaten: isNot && !has('finished') ? 1 - part : part };
}

function isBegunAt(words: readonly Word[], start: number): boolean {
  const first = words[start]?.text ?? '';
  if (isEdge(first)) return !isEdge(words[start - 1]?.text);
  // "Fries i left half of them"
  const next = words.slice(start + 1).find(({ text }) => !/^(?:just|only)$/.test(text))?.text ?? '';
  const isMine = first === 'i' && /^(?:ate|finished|left|not)$/.test(roleOf(next) ?? '');
  const isOthers = roleOf(first) === 'others' && DEED.test(next);
  return isMine || isOthers || DEED.test(first) || BEGINNING.test(first);
}

/** "Half of it" and "half the rice" without a word of what was done to it. */
function isPartOfIt(words: readonly Word[], start: number, { part, named, ...heard }: Heard): boolean {
  const first = words[start]?.text ?? '';
  const isAboutIt =
    named.length === 0 ? heard.isOfOne || heard.roles.has('it') || first === ',' : heard.isDefinite;
  // "Ate the steak and half the fries" tells of both.
  const isGoingOn =
    AND.has(first) &&
    named.length > 0 &&
    words.slice(startOf(words, start), start).some(({ text }) => roleOf(text) === 'ate' || DEED.test(text));
  return part !== undefined && !heard.isMeasured && isAboutIt && !isGoingOn;
}

const DONE: readonly Role[] = ['ate', 'finished', 'left'];
const isDone = (text: string): boolean => !!deedIn(text)?.some((role) => DONE.includes(role));

/** The words from a place on to the next comma or "and", or to what somebody did next: "مقدرتش اخلصه، اكلت نصه". */
function clauseFrom(words: readonly Word[], from: number): readonly Word[] {
  const length = words.slice(from).findIndex(({ text }, at) => {
    const isNext = FIRST_DEED.test(text) && words.slice(from, from + at).some((word) => isDone(word.text));
    const isBut = BUT.test(text) && !isEdge(words[from + at + 1]?.text);
    return text === ',' || AND.has(text) || isBut || isNext;
  });
  return words.slice(from, length < 0 ? words.length : from + length);
}

/** "منه", "نصها" and "كلته" */
const isOfIt = ({ text }: Word): boolean =>
  /^(?:من|(?!ال)..+)(?:ه|ها)$/.test(text) &&
  (text.startsWith('من') || partOf(text) !== undefined || !!deedIn(text)?.includes('it'));

/** The words of a clause; nothing where one of them is neither known here nor everyday talk. */
function heardFrom(words: readonly Word[], start: number, { foods }: Pantry): Heard | undefined {
  const { rootOf } = foodNames(foods);
  const isFood = ({ text }: Word) => !EVERYDAY_WORDS.has(text) && foodWordKind(text, foods) === 'food';
  const measureOf = ({ text }: Word) => MEASURE_WORDS.get(bareOf(text));
  const before = words.slice(0, start);
  const known = new Set(before.filter(isFood).map(({ text }) => rootOf(text)));
  const length = words.slice(start).findIndex(({ text }) => !isEdge(text));
  if (length < 0 || known.size === 0) return undefined;
  const clause = clauseFrom(words, start + length);
  const roles = new Set<Role>();
  const named: Word[] = [];
  let part: number | undefined;
  let isLittle = false;
  let count: number | undefined;
  for (const [at, word] of clause.entries()) {
    const { text } = word;
    const next = words[start + length + at + 1]?.text ?? '';
    const last = clause[at - 1]?.text ?? '';
    const role = roleOf(text);
    const measure = measureOf(word);
    const isThe = /^ال../.test(text) || roles.has('the');
    if (MORE.test(text)) roles.add('more');
    else if (OTHERWISE.test(text)) return undefined;
    else if (roles.has('for')) {
      if (role) roles.add(role);
      else if (isFood(word)) return undefined;
    } else if (WITH.has(text) || (text === 'رجعت' && DEED.test(next))) return undefined;
    else if (DEED.test(text)) for (const one of deedIn(text) ?? []) roles.add(one);
    else if (text === 'got') {
      if (next !== 'through' && !roles.has('others')) return undefined;
      roles.add('ate');
    } else if (role === 'last' && (partOf(next) ?? (/^ال/.test(last) && partOf(last)))) continue;
    else if (partOf(text) !== undefined) part = partOf(text);
    else if (measure && LITTLE.has(measure)) {
      part = LITTLE.get(measure);
      isLittle = true;
    } else if (numberOf(text) > 0) {
      if (!(roles.has('last') && numberOf(text) === 1)) count ??= numberOf(text);
    } else if (measure) {
      if (!isThe && !before.some((one) => MEASURE_WORDS.get(one.text) === measure)) return undefined;
      if (!isThe && part === undefined) count ??= oneOfTwo(text) ? 2 : 1;
    } else if (role) {
      roles.add(role);
      // "One fell on the floor"
      if (GONE.test(text)) roles.add('for');
    } else if (/^لل?(?=..)/.test(text) && roleOf(text.replace(/^لل?/, ''))) roles.add('for');
    else if (isFood(word)) {
      if (!known.has(rootOf(text)) || !(isThe || named.length > 0 || at === 0)) return undefined;
      named.push(word);
    } else if (!isTalk(text) && !(SIZE_WORDS.has(text) && roles.has('others'))) return undefined;
  }
  const isPart = ({ text }: Word) => partOf(text) !== undefined;
  return {
    end: start + length + clause.length,
    roles,
    named: named.map((word) => ({ ...word, text: bareOf(word.text) })),
    part,
    isLittle,
    count,
    isRest: clause.some(
      (word, at) => isPart(word) && (/^ال/.test(word.text) || clause[at - 1]?.text === 'other'),
    ),
    isOfOne: clause.some(isOfIt),
    isMeasured: clause.some((word) => {
      const measure = measureOf(word);
      return measure !== undefined && !LITTLE.has(measure) && !isPart(word) && numberOf(word.text) === 0;
    }),
    isDefinite: roles.has('the') || named.some(({ text }) => /^ال../.test(text)),
  };
}

const isTalk = (text: string): boolean => EVERYDAY_WORDS.has(text) || /^(?:an?|of|t|in|at|من|في)$/.test(text);
