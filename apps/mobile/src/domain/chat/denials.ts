import { everywhere } from './phrases';

/** What takes back the word after it, with the small words that may stand between: "not that tired", "مش حاسس إني تعبان". */
const DENIED_BEFORE =
  /(?<!\p{L})(?:not|no|never|\p{L}+n't|dont|isnt|wasnt|without|مش|مو|مفيش|مافيش|من غير|بدون|بلاش|لا|لست|ليس|ليست|غير)(?: (?:so|that|too|very|really|feeling|at all|any|a|the|my|all|حاسس|حاسه|اني|انه|فيه|ال))*\s*$/u;
const FARTHEST = 40;

/** "متفكرنيش": an Arabic verb that is denied from both ends. */
const DENIED_AROUND = /^[وف]?ما?\p{L}+ش$/u;

/**
 * Whether a message says this without taking it back. Words of pain, injury and illness are never read so: one denial
 * too many would hide them.
 */
export function isSaid(text: string, phrase: RegExp): boolean {
  for (const found of text.matchAll(everywhere(phrase))) {
    if (!isDenied(text, found.index, found.index + found[0].length)) return true;
  }
  return false;
}

function isDenied(text: string, start: number, end: number): boolean {
  if (DENIED_BEFORE.test(text.slice(Math.max(0, start - FARTHEST), start))) return true;
  const wordStart = text.lastIndexOf(' ', start) + 1;
  const wordEnd = text.indexOf(' ', end);
  const word = text.slice(wordStart, wordEnd < 0 ? undefined : wordEnd);
  return wordStart < start && DENIED_AROUND.test(word);
}
