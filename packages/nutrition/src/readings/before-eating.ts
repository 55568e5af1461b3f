import type { Pantry } from './food-named';
import type { MealPhrase } from './meal-phrases';
import { phraseWords } from './phrase-words';
import { DEEDS } from './spoken-words';
import { isOfOthers } from './told-of-food';
import { isVerb } from './word-kinds';

/** "الشغل" and what it was, where "البيض المسلوق" is one thing. */
const HOW_IT_WAS = /^و?ال\S+ (?!(?:ال|ب|ل|مع|من|في|علي|ع |و))/;
/** "مقبلات" are none of their deeds. */
const WHAT_THEY_DID = /^و?(?!\S+ات(?: |$))(\S+)/;
const WAS = / (?:was|were|kept|started) /;
/** What stands behind it is a place or a time. */
const WENT =
  /^و?(?:نزل|طلع|رح|روح|رجع|صحي|نم|خرج|وصل|قعد|مشي|جي|سافر|زهق|تعب|جع|وقف|لف|دخل|اتاخر|استني)(?:ت|نا)(?: |$)/;
const WHAT_IT_DID =
  /^\S.* (?:was|were|kept|started) \S+ing(?: |$)|^(?:(?:i|we|he|she|they) )?(?:celebrated|walked|watched|worked|visited|missed|played|studied|waited|fell|felt|went|met|slept|woke|drove)(?: |$)/;

/** What somebody did that was no eating. */
export function isDoneBefore(plain: string): boolean {
  const done = WHAT_THEY_DID.exec(plain)?.[1] ?? '';
  return isVerb(done) && !DEEDS.has(done);
}

/** "الجو نار وشربت ليمون", "the dog was barking and I had toast": how things were before somebody ate. */
export function isCircumstance(plain: string, next: MealPhrase | undefined, pantry: Pantry): boolean {
  // "عزمنا حماتي"
  const [, ...others] = plain.split(' ');
  if (isDoneBefore(plain) && others.length > 0 && others.every(isOfOthers)) return true;
  const deed = next?.words.find(({ text }) => !/^(?:i|we|انا|احنا)$/.test(text))?.text ?? '';
  const isClause = HOW_IT_WAS.test(plain) || WHAT_IT_DID.test(plain) || isDoneBefore(plain);
  if (!isClause || !(DEEDS.has(deed) || isVerb(deed) || WHAT_IT_DID.test(deed))) return false;
  // "قليت زرزور" and "الزرزور جميل" tell of a food that nobody knows, "نزلت السوق" and "الجو نار" of none.
  const [subject = ''] = HOW_IT_WAS.test(plain) ? plain.split(' ', 1) : plain.split(WAS, 1);
  const mayBeFood = WENT.test(plain) ? [] : subject.split(' ');
  return phraseWords(plain, pantry).every(
    ({ text, kind }) =>
      !DEEDS.has(text) &&
      (isOfOthers(text) ||
        /^an?$/.test(text) ||
        (kind === 'unknown' ? !mayBeFood.includes(text) : kind !== 'food' && kind !== 'amount')),
  );
}

/** "وانا مستني زبون", "وانا بغسل المواعين" */
const MEANWHILE =
  /^(?:انا|احنا|هو|هي|هم) (?:(?:مستني|قاعد|واقف|سايق|راكب|رايح|راجع|ماشي|نازل|طالع|داخل|نايم)(?:ه|ين)?(?: |$)|ب(?!س |ين )\S{3})/;

/** What somebody did while they ate. */
export const isMeanwhile = (plain: string, pantry: Pantry): boolean =>
  MEANWHILE.test(plain) &&
  phraseWords(plain, pantry).every(
    ({ text, kind, isMeant }) => !DEEDS.has(text) && (isMeant || (kind !== 'food' && kind !== 'amount')),
  );
